import { SELECTION_KINDS, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { oncePer } from '../../language/once-per'
import { STRONG_MARK } from '../../language/source-text'
import { type ClauseMessage, lyingWithin } from '../clause-message'
import { hasClosedBusinessSide, pricingTerms } from '../facts/clause-primitives'
import { isSeparator, isStrongMark, type SegmentBoundary } from './gameplay-boundaries'

/** 特码01各10香港: a region behind a closed order ends it; one with an order of its own opens the next. */
export function regionBoundaries(message: ClauseMessage): readonly SegmentBoundary[] {
  const { sourceText, tokens } = message
  const regions = tokenIndex(tokens).ofKind('彩种')
  const boundaries: SegmentBoundary[] = []
  let segmentStart = 0
  for (const [place, region] of regions.entries()) {
    if (!hasClosedBusinessSide(tokens, segmentStart, region.start)) continue

    const isSecond = lyingWithin(regions, segmentStart, region.start).some((token) => token !== region)
    const isSwitch = isSecond && hasOrderBehind(region, regions[place + 1]?.start ?? sourceText.length, message)
    segmentStart = isSwitch ? region.start : region.end
    const kind = isSwitch ? 'region-prefix-switch' : 'region-postfix-boundary'
    boundaries.push({ start: segmentStart, kind, tokens: [region] })
  }
  return boundaries
}

/** Up to the next strong mark; a mark right behind the region is passed over, for there it only closes a heading. */
function hasOrderBehind(region: SemanticEvidence, nextRegion: number, { sourceText, tokens }: ClauseMessage): boolean {
  const length = sourceText.slice(region.end, nextRegion).search(SENTENCE_END)
  if (hasClosedBusinessSide(tokens, region.end, length < 0 ? nextRegion : region.end + length)) return true

  const strongMarks = tokenIndex(strongNoise(tokens))
  const mark = strongMarks.after(region.end)
  if (!mark || sourceText.slice(region.end, mark.start).trim() !== '') return false
  const headingEnd = Math.min(strongMarks.after(mark.end)?.start ?? sourceText.length, nextRegion)
  return hasClosedBusinessSide(tokens, mark.end, headingEnd)
}

const SENTENCE_END = new RegExp(`${STRONG_MARK}|\\n`, 'u')

const strongNoise = oncePer((tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] =>
  tokens.filter((token) => token.kind === '噪声' && isStrongMark(token)),
)

/** 特码01各10，02各20: behind the last play, a second order with its own price. */
export function implicitPricingBoundaries(message: ClauseMessage): readonly SegmentBoundary[] {
  const { sourceText, tokens, terms } = message
  const gameplays = tokenIndex(tokens).ofKind('玩法')
  const lastStart = gameplays.at(-1)?.start ?? 0

  return tokens.filter(isSeparator).flatMap((separator) => {
    const gameplay = gameplays.findLast(({ end }) => end <= separator.start)
    if (!gameplay || lastStart >= separator.end || !mayPartOrdersOf(gameplay, separator)) return []

    const selection = tokenIndex(tokens).after(separator.end, ...SELECTION_KINDS)
    const isParted =
      selection !== undefined &&
      isBehindPrice(separator, tokens) &&
      hasClosedBusinessSide(tokens, gameplay.start, separator.start) &&
      hasClosedBusinessSide(tokens, selection.start, sourceText.length) &&
      pricingTerms(terms, selection.start, sourceText.length).length === 1
    return isParted ? [{ start: selection.start, kind: 'independent-strong-boundary', tokens: [separator] }] : []
  })
}

/** Groups are parted by commas and blanks themselves. */
function mayPartOrdersOf(gameplay: SemanticEvidence, separator: SemanticEvidence): boolean {
  const { defaultKind } = resolveSemanticGameplayCapability(gameplay.normalized)?.grouping ?? {}
  return defaultKind !== 'fixed-groups' || isStrongMark(separator)
}

/** Noise and regions may stand between them. */
function isBehindPrice({ start }: SemanticEvidence, tokens: readonly SemanticEvidence[]): boolean {
  const last = tokens.findLast(({ kind, end }) => end <= start && kind !== '噪声' && kind !== '彩种')
  return last?.kind === '金额' || last?.kind === '单位'
}
