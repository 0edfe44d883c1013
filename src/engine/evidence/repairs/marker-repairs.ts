/*
 * Corrects tokens whose reading depends on words further along: an amount that is really a second
 * number before 以上, and a 连 behind the price of bracketed groups. The first repair finds its
 * places by a pattern in the text and then looks up the tokens there; the second starts from the
 * token and looks back to the price and the brackets before it. Both replace tokens without
 * changing the text these cover, and leave a token as it is as soon as one condition fails.
 */
import { LatePattern, matchesIn } from '../../language/late-pattern'
import { oncePer } from '../../language/once-per'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import {
  APPROVED_ANNOTATION,
  createEvidenceToken,
  hasKnowledge,
  type SemanticEvidence,
  type Tokens,
} from '../evidence-token'
import { LINKED_ZODIAC_PLAYS } from '../lexicon/gameplay-words'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT_TEXT } from '../lexicon/written-amounts'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { captured } from '../scan-text'
import { tokenIndex } from '../token-index'
import { withRepairsOf } from '../token-list'
import { areDistinct, isPositiveAmount } from '../token-questions'
import { tokensWithin } from '../token-ranges'

// Numbers beside labels and place words

/** 5号20以上各10: two numbers, of which only the first bears its label. */
export function numbersBeforeAbove(tokens: Tokens, { scanText }: Scan): Tokens {
  if (!scanText.includes('以上')) return tokens

  const index = tokenIndex(tokens)
  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const match of matchesIn(scanText, NUMBERS_BEFORE_ABOVE)) {
    const written = captured(match, 'number')
    const label = index.on(captured(match, 'label'))[0]
    const number = index.on(written)[0]
    // The knowledge id limits this to a 7 that was read as the amount in 号7. Rewriting takes that
    // id away, so a second run would find nothing to do.
    if (!label || !number || !hasKnowledge(number, 'ontology.relation.number-hao-amount')) continue

    rewritten.set(
      label,
      createEvidenceToken({
        ...label,
        kind: '噪声',
        normalized: 'number-label',
        knowledgeIds: ['ontology.selection.number-label', MISSING_DELIMITER],
        coverage: APPROVED_ANNOTATION,
      }),
    )
    // The amount 7 turns into the number 07, padded to two digits; start and end stay those of the
    // single character.
    rewritten.set(
      number,
      createEvidenceToken({
        ...number,
        kind: '号码',
        normalized: written.text.padStart(2, '0'),
        knowledgeIds: ['ontology.selection.number', MISSING_DELIMITER],
      }),
    )
  }
  return withRewritten(tokens, rewritten)
}

/**
 * The lookbehind keeps a match from starting inside a longer run of digits, as at the 5 of 105号.
 * The lookahead demands a price behind 以上 without making it part of the match.
 */
const NUMBERS_BEFORE_ABOVE = new LatePattern(
  `(?<!\\d)${LEGAL_NUMBER}(?<label>号)(?<number>${LEGAL_NUMBER})号?以上` +
    `(?=\\s*${EACH_MARKER}\\s*(?:买\\s*)?${AMOUNT_TEXT})`,
  'dgu',
)

const MISSING_DELIMITER = 'ontology.boundary.missing-list-delimiter'

// Words behind a price

/** 【鼠牛】【虎兔】各10一组连: the brackets tell how many signs are linked. */
export function linkedShorts(tokens: Tokens, { sourceText }: Scan): Tokens {
  return withRepairsOf('噪声', tokens, (linked) => {
    if (linked.raw !== '连' || !hasKnowledge(linked, 'ontology.gameplay.linked-short')) return undefined
    // The nearest amount before 连 is the price in question; an amount that is not positive ends
    // the attempt.
    const price = tokenIndex(tokens).before(linked.start, '金额')
    if (!price || !isPositiveAmount(price)) return undefined

    const behindPrice = tokensWithin(tokens, { start: price.end, end: linked.start })
    if (!behindPrice.some(({ kind, normalized }) => kind === '介词' && normalized === '一组')) return undefined

    const priced = bracketedZodiacs(tokens, sourceText).filter(({ end }) => end <= price.start)
    const [first] = priced
    const play = LINKED_ZODIAC_PLAYS.get(first?.size ?? 0)
    // For 【鼠牛】【虎兔】各10一组连 the sizes are 2 and 2, so the play for two signs is taken. Sizes 2 and 3
    // differ and give nothing, and neither does a single group.
    if (!play || priced.length < 2 || priced.some(({ size }) => size !== first?.size)) return undefined

    return createEvidenceToken({
      ...linked,
      kind: '玩法',
      normalized: play.gameplay,
      knowledgeIds: ['ontology.gameplay.linked', play.knowledgeId, 'ontology.gameplay.bracketed-group-cardinality'],
      coverage: { classification: 'consumed', reason: 'registered-structural-evidence' },
    })
  })
}

/** The groups in 【 】 with the number of their signs, which is 0 where one stands twice. */
const bracketedZodiacs = oncePer((tokens: Tokens, sourceText: string) =>
  Array.from(sourceText.matchAll(/【[^【】]+】/g), ({ index, 0: group }) => {
    const end = index + group.length
    // The range leaves out both brackets: 【鼠牛】 at 0 ends at 4, and its signs are sought from 1 to
    // 3. Other kinds of token between the brackets are not counted.
    const zodiacs = tokensWithin(tokens, { start: index + 1, end: end - 1 }).filter(({ kind }) => kind === '生肖')
    const isDistinct = areDistinct(zodiacs)
    return { end, size: isDistinct ? zodiacs.length : 0 }
  }),
)
