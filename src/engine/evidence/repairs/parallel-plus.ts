/*
 * Rewrites tokens whose role only their neighbours can prove: a plus left as noise becomes a
 * parallel connector, and a number behind a price marker and meaningless words becomes an amount.
 * Both repairs take the whole token list, return it as it is when a quick look finds no candidate,
 * and otherwise replace single tokens without moving their places. They share no state, and
 * neither calls the other.
 */
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import {
  isWithin,
  LINE_BREAK_BUT_LONE_CR,
  type SourceRange,
  SPACE_BUT_CR_LF,
  STRONG_MARK,
} from '../../language/source-text'
import {
  CONSUMED,
  createEvidenceToken,
  hasKnowledge,
  hasKnowledgeOf,
  isSelectionToken,
  type SemanticEvidence,
} from '../evidence-token'
import { isSemanticRoleFreeOpaqueResidual } from '../roles/role-free-residuals'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { hasToken, tokenIndex } from '../token-index'
import { withRepairs } from '../token-list'
import { isBlankNoise } from '../token-questions'
import { placeBeyond, tokensWithin } from '../token-ranges'

/** 特码 鼠+05各10: under a play on numbers, the plus joins the numbers of the zodiac with the others. */
export function parallelPlus(tokens: readonly SemanticEvidence[], { sourceText }: Scan): readonly SemanticEvidence[] {
  const pluses = tokenIndex(tokens).ofKind('噪声').filter(isPlus)
  if (pluses.length === 0) return tokens

  const gameplays = tokens.filter(isPlayedOnNumbers)
  const blocks = Array.from(sourceText.matchAll(BLOCK), ({ index, 0: text }) => ({
    start: index,
    end: index + text.length,
  }))
  // Exactly one play on numbers must govern the segment. Plays within the segment decide alone,
  // even when there are two and the answer is no; only a segment without any looks at its whole
  // block. So 特码 on the line above counts, but not across a blank line.
  const governs = (segment: SourceRange): boolean => {
    const local = tokensWithin(gameplays, segment)
    const block = blocks.find((candidate) => isWithin(segment, candidate))
    return (local.length > 0 || !block ? local : tokensWithin(gameplays, block)).length === 1
  }

  // Keyed by segment start, so a segment with several pluses is examined once.
  const segmentEnds = new Map(
    pluses.map(({ start, end }) => [strongSegmentStart(sourceText, start), strongSegmentEnd(sourceText, end)]),
  )
  const joined = [...segmentEnds].flatMap(([start, end]) => {
    const mixed = plusesOfMixture(tokensWithin(tokens, { start, end }))
    return mixed.length > 0 && governs({ start, end }) ? mixed : []
  })
  return withRewritten(tokens, new Map(joined.map((plus) => [plus, asParallelConnector(plus)])))
}

const isPlus = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && (raw === '+' || raw === '＋')

/**
 * A play that cannot be executed does not count, even if it would accept numbers.
 */
function isPlayedOnNumbers({ kind, normalized }: SemanticEvidence): boolean {
  const capability = kind === '玩法' ? resolveSemanticGameplayCapability(normalized) : undefined
  return capability?.support === 'executable' && capability.selection.acceptedKinds.includes('number')
}

/** As far as a play can reach: a hard stop or a blank line ends it. */
const BLOCK = new RegExp(
  `(?:(?!${STRONG_MARK}|${LINE_BREAK_BUT_LONE_CR}${SPACE_BUT_CR_LF}*?${LINE_BREAK_BUT_LONE_CR})[^])+`,
  'gu',
)

/** The pluses among zodiacs and numbers; none of them where one has nothing to join. */
function plusesOfMixture(segment: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  // Numbers alone, as in 01+05, are no mixture: both kinds must occur. One plus outside the first
  // and last selection spoils them all, so in 鼠+05+ the second plus starts behind 05 and the first
  // one stays noise too.
  const selections = segment.filter(({ kind }) => kind === '号码' || kind === '生肖')
  const first = selections[0]
  const last = selections.at(-1)
  if (!first || !last || new Set(selections.map(({ kind }) => kind)).size < 2) return []

  const pluses = segment.filter(isPlus)
  return pluses.every(({ start, end }) => first.end <= start && last.start >= end) ? pluses : []
}

const asParallelConnector = (plus: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...plus,
    kind: '介词',
    normalized: '加',
    knowledgeIds: ['ontology.relation.parallel'],
    coverage: { classification: 'consumed', reason: 'registered-structural-evidence' },
  })

/** 01 05各啊10: a bare number behind a price marker is the amount, though a word that means nothing parts them. */
export function amountsBehindWords(tokens: readonly SemanticEvidence[], _scan: Scan): readonly SemanticEvidence[] {
  // Every number repaired below has a marker with noise right behind it, so a list without such a
  // marker can be returned at once.
  const standsBeforeNoise = (marker: SemanticEvidence): boolean =>
    tokens[tokenIndex(tokens).placeOf(marker) + 1]?.kind === '噪声'
  if (!hasToken(tokens, '介词', standsBeforeNoise)) return tokens

  // The place of the first selection on each line, which tells whether a marker has anything
  // before it to price.
  const firstSelections = new Map<number, number>()
  for (const [place, token] of tokens.entries()) {
    if (isSelectionToken(token) && !firstSelections.has(token.line)) firstSelections.set(token.line, place)
  }

  // Amounts found earlier must be visible to later numbers. In 05各嗯20一个嗯10 the 20 becomes an
  // amount first; 一个 then belongs to it, and 10 stays a number.
  const repaired = [...tokens]
  for (const [place, operand] of tokens.entries()) {
    if (operand.kind !== '号码') continue

    const isNoiseOnLine = ({ kind, line }: SemanticEvidence): boolean => kind === '噪声' && line === operand.line
    const markerPlace = placeBeyond(isNoiseOnLine, tokens, place - 1, -1)
    const marker = tokens[markerPlace]
    if (marker?.kind !== '介词' || !tellsPrice(marker)) continue
    // The number may itself be the first selection of its line. Its place then lies behind the
    // marker, and it is left alone.
    if ((firstSelections.get(operand.line) ?? place) >= markerPlace) continue

    const words = tokens.slice(markerPlace + 1, place).filter((token) => !isBlankNoise(token))
    // Blanks alone are not enough, and one word that may carry meaning, such as =, keeps the
    // number as it was read.
    if (words.length === 0 || !words.every((word) => isSemanticRoleFreeOpaqueResidual(word, tokens))) continue
    if (countsWhatIsPriced(marker, markerPlace, repaired)) continue

    repaired[place] = createEvidenceToken({
      ...operand,
      kind: '金额',
      coverage: CONSUMED,
    })
  }
  return withRepairs(tokens, (_, place) => repaired[place])
}

/**
 * Connectors such as 加 are of the same kind as price markers, so only the knowledge attached to
 * them tells them apart.
 */
const tellsPrice = (marker: SemanticEvidence): boolean =>
  hasKnowledgeOf(marker, 'pricing.') || hasKnowledgeOf(marker, 'ontology.pricing.')

/** 各10一个: the quantity belongs to the amount before it and announces none. */
function countsWhatIsPriced(
  marker: SemanticEvidence,
  markerPlace: number,
  tokens: readonly SemanticEvidence[],
): boolean {
  if (!hasKnowledge(marker, 'ontology.pricing.distributive-quantity')) return false
  const isUnitOrBlank = (token: SemanticEvidence): boolean => token.kind === '单位' || isBlankNoise(token)
  // In 05 20元一个嗯10 the search steps back over 元 to the amount 20, so 10 is not taken for a second
  // price.
  return tokens[placeBeyond(isUnitOrBlank, tokens, markerPlace - 1, -1)]?.kind === '金额'
}
