import { decimalValue } from '../../gameplay/exact-amounts'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import {
  EXPLICIT_SEPARATOR_CHARACTER,
  isWithin,
  LAYOUT_SPACE,
  ONLY_LAYOUT_SPACE,
  rangeKey,
  type SourceRange,
} from '../../language/source-text'
import type { EvidenceDraft, SemanticEvidence, SemanticEvidenceKind, Tokens } from '../evidence-token'
import type { Captured } from '../scan-text'
import { lineFeedLine, piecesOf } from '../scan-text'

/** 0 7.1 9.31各6: between visible separators a blank inside two digits is a slip, not a boundary. */
export function fragmentedNumberSpacingEvidence(
  scanText: string,
  evidence: Tokens,
  pricingRanges: readonly SourceRange[],
): readonly EvidenceDraft[] {
  if (!SPLIT_NUMBER.test(scanText)) return []

  const surroundings = evidence.filter(({ kind }) => SURROUNDINGS.has(kind))
  const known = new Set(evidence.filter(({ kind }) => kind === '号码').map(rangeKey))
  const found: EvidenceDraft[] = []
  for (const [index, marker] of pricingRanges.entries()) {
    const [numbers, ...others] = poolsOfPrice(scanText, surroundings, marker, pricingRanges.slice(index + 1))
      .map((pool) => findSplitNumbers(scanText, pool))
      .filter(({ length }) => length > 0)
    if (!numbers || others.length > 0) continue

    for (const number of numbers) {
      if (known.has(rangeKey(number))) continue
      known.add(rangeKey(number))
      found.push(splitNumberDraft(number))
    }
  }
  return found
}

const SURROUNDINGS: ReadonlySet<SemanticEvidenceKind> = new Set(['彩种', '玩法', '金额', '单位', '合计'])

/** Where the numbers of a price may stand: before its marker and behind its amount. Nowhere if it prices no plain list. */
function poolsOfPrice(
  text: string,
  evidence: Tokens,
  marker: SourceRange,
  laterMarkers: readonly SourceRange[],
): readonly SourceRange[] {
  const line = lineFeedLine(text, marker.start)
  const tokens = evidence.filter((token) => isWithin(token, line))
  const endWithUnit = (amount: SourceRange, limit: number): number =>
    tokens.find(
      ({ kind, start, end }) =>
        kind === '单位' && start >= amount.end && end <= limit && ONLY_LAYOUT_SPACE.test(text.slice(amount.end, start)),
    )?.end ?? amount.end

  const nextMarker = laterMarkers.find(({ start }) => start > marker.end && start < line.end)
  const amount = tokens.find(
    ({ kind, start }) =>
      kind === '金额' &&
      start >= marker.end &&
      start < (nextMarker ?? { start: line.end }).start &&
      BLANKS_AND_DASH.test(text.slice(marker.end, start)),
  )
  if (!amount || !(decimalValue(amount.normalized) > 0)) return []

  let previousAmount: SemanticEvidence | undefined
  for (const token of tokens) {
    const isBefore = token.kind === '金额' && token.end <= marker.start
    if (isBefore && token.end > (previousAmount?.end ?? -1)) previousAmount = token
  }
  const start = previousAmount ? endWithUnit(previousAmount, marker.start) : line.start
  const headings = tokens.filter((token) => HEADINGS.has(token.kind) && token.start >= start)
  if (headings.some(playsNoNumberList)) return []

  const headingEnds = headings.filter(({ end }) => end <= marker.start).map(({ end }) => end)
  // 05 17各10共20，3 4各5: the 20 is no number of a list, and what it closes is none either.
  const behindTotal = (from: number, end: number): SourceRange => {
    const totals = tokens.filter((token) => token.kind === '合计' && token.start >= from && token.end <= end)
    return { start: Math.max(from, ...totals.map((total) => total.end)), end }
  }
  return [
    behindTotal(Math.max(start, ...headingEnds), marker.start),
    behindTotal(endWithUnit(amount, line.end), line.end),
  ]
}

const BLANKS_AND_DASH = new RegExp(`^${LAYOUT_SPACE}*(?:[-—–]${LAYOUT_SPACE}*)?$`, 'u')

const HEADINGS: ReadonlySet<SemanticEvidenceKind> = new Set(['彩种', '玩法'])

/** 三中三 groups its numbers in its own way, and a blank may part them there. */
function playsNoNumberList({ kind, normalized }: SemanticEvidence): boolean {
  if (kind !== '玩法' || normalized === '号码') return false
  const capability = executableCapability(normalized)
  return !(
    capability?.selection.acceptedKinds.includes('number') &&
    capability.grouping.allowedKinds.join() === 'single-selection-list' &&
    capability.pricing.allowedBases.includes('per-selection')
  )
}

/** The split numbers of a pool, if all in it is numbers of one or two digits with a visible separator between them. */
function findSplitNumbers(text: string, { start, end }: SourceRange): readonly Captured[] {
  const pool = text.slice(start, end)
  if (!SEPARATED_NUMBERS.test(pool)) return []
  return piecesOf({ text: pool, start }, SPLIT_NUMBERS).filter(
    (number) => !COUNTED.test(text.slice(number.end, number.end + 2)),
  )
}

/** 7，23，1 3个各20: the 3 counts the numbers. */
const COUNTED = /^\s?[个码]/u

const SPLIT_NUMBER = new RegExp(`(?<!\\d)\\d${LAYOUT_SPACE}+\\d(?!\\d)`, 'u')
const SPLIT_NUMBERS = new RegExp(SPLIT_NUMBER, 'gu')

const NUMBER = `\\d(?:${LAYOUT_SPACE}*\\d)?`
const SEPARATOR = `${LAYOUT_SPACE}*${EXPLICIT_SEPARATOR_CHARACTER}+${LAYOUT_SPACE}*`
const SEPARATED_NUMBERS = new RegExp(`^\\D*${NUMBER}(?:${SEPARATOR}${NUMBER})+\\D*$`, 'u')

const splitNumberDraft = ({ start, end, text }: Captured): EvidenceDraft => ({
  kind: '号码',
  normalized: text.replace(/\D/gu, ''),
  start,
  end,
  knowledgeIds: ['structure.fragmented-number-spacing'],
})
