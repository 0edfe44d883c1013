import { LatePattern, matchesIn } from '../../language/late-pattern'
import type { SourceRange } from '../../language/source-text'
import { APPROVED_ANNOTATION, createEvidenceToken, hasKnowledge, type SemanticEvidence } from '../evidence-token'
import { LINKED_ZODIAC_PLAYS } from '../lexicon/gameplay-words'
import { EXPLICIT_PRICING_SIBLING_LEGAL_NUMBER as LEGAL_NUMBER } from '../lexicon/priced-siblings'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT_TEXT } from '../lexicon/written-amounts'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { captured } from '../scan-text'
import { tokenIndex } from '../token-index'
import { areDistinct, isPositiveAmount } from '../token-questions'
import { tokensWithin } from '../token-ranges'

// Numbers beside labels and place words

/** 5号20以上各10: two numbers, of which only the first bears its label. */
export function numbersBeforeAbove(
  tokens: readonly SemanticEvidence[],
  { scanText }: Scan,
): readonly SemanticEvidence[] {
  if (!scanText.includes('以上')) return tokens

  const index = tokenIndex(tokens)
  const tokenOn = ({ start, end }: SourceRange) => index.startingAt(start).find((token) => token.end === end)
  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const match of matchesIn(scanText, NUMBERS_BEFORE_ABOVE)) {
    const written = captured(match, 'number')
    const label = tokenOn(captured(match, 'label'))
    const number = tokenOn(written)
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

const NUMBERS_BEFORE_ABOVE = new LatePattern(
  `(?<!\\d)${LEGAL_NUMBER}(?<label>号)(?<number>${LEGAL_NUMBER})号?以上` +
    `(?=\\s*${EACH_MARKER}\\s*(?:买\\s*)?${AMOUNT_TEXT})`,
  'dgu',
)

const MISSING_DELIMITER = 'ontology.boundary.missing-list-delimiter'

// Words behind a price

/** 【鼠牛】【虎兔】各10一组连: the brackets tell how many signs are linked. */
export function linkedShorts(tokens: readonly SemanticEvidence[], { sourceText }: Scan): readonly SemanticEvidence[] {
  const shorts = tokenIndex(tokens)
    .ofKind('噪声')
    .filter((token) => token.raw === '连' && hasKnowledge(token, 'ontology.gameplay.linked-short'))
  if (shorts.length === 0) return tokens

  const index = tokenIndex(tokens)
  const groups = bracketedZodiacs(tokens, sourceText)
  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const linked of shorts) {
    const price = index.before(linked.start, '金额')
    if (!price || !isPositiveAmount(price)) continue
    const behindPrice = tokensWithin(tokens, { start: price.end, end: linked.start })
    if (!behindPrice.some(({ kind, normalized }) => kind === '介词' && normalized === '一组')) continue

    const priced = groups.filter(({ end }) => end <= price.start)
    const [first] = priced
    const play = LINKED_ZODIAC_PLAYS.get(first?.size ?? 0)
    if (!play || priced.length < 2 || priced.some(({ size }) => size !== first?.size)) continue

    const gameplay = createEvidenceToken({
      ...linked,
      kind: '玩法',
      normalized: play.gameplay,
      knowledgeIds: ['ontology.gameplay.linked', play.knowledgeId, 'ontology.gameplay.bracketed-group-cardinality'],
      coverage: { classification: 'consumed', reason: 'registered-structural-evidence' },
    })
    rewritten.set(linked, gameplay)
  }
  return withRewritten(tokens, rewritten)
}

/** The groups in 【 】 with the number of their signs, which is 0 where one stands twice. */
function bracketedZodiacs(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly { readonly end: number; readonly size: number }[] {
  return Array.from(sourceText.matchAll(/【[^【】]+】/g), ({ index, 0: group }) => {
    const end = index + group.length
    const zodiacs = tokensWithin(tokens, { start: index + 1, end: end - 1 }).filter(({ kind }) => kind === '生肖')
    const isDistinct = areDistinct(zodiacs)
    return { end, size: isDistinct ? zodiacs.length : 0 }
  })
}
