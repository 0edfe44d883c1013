import type { SemanticEvidence, SemanticEvidenceKind } from '../../../evidence/evidence-token'
import { projectSemanticCapabilityTailSelections } from '../../../evidence/roles/selection-checks'
import { tokenIndex } from '../../../evidence/token-index'
import { isNoise, isPending, isUnresolvedNoise } from '../../../evidence/token-questions'
import { executableCapability, resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { sole } from '../../../language/lists'
import { oncePer } from '../../../language/once-per'
import type { CanonicalEvidenceTerms } from '../../../terms/canonical-term'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import type { ScopePricingBasis } from '../../clause-scope'
import { pricingTerms } from '../../facts/clause-primitives'
import type { SemanticTerminalPricing } from '../../facts/content-pricing'
import { gameplayTokens } from '../../facts/message-facts'
import { acceptsSelection, canonicalScopePricingBasis, takesPricedList } from '../../facts/selection-rules'
import { explicitGameplayTerminalPricing } from '../../facts/terminal-pricing'
import {
  type BusinessLine,
  businessLines,
  gameplaysOf,
  hasExplicitPerNumberPrice,
  isBracketNoise,
  isLegalNumberSelection,
  isLegalPerNumberSource,
  lastBefore,
  positiveAmountsOf,
  selectionsOf,
} from './business-lines'

/** Whether the line has selections and a price of its own. */
export const isLocallyClosableLine = oncePer(
  (line: BusinessLine, message: ClauseMessage): boolean =>
    selectionsOf(line).length > 0 && (holds(line, '金额') || localCapabilityPricing(line, message) !== undefined),
)

/** 二连尾3尾5尾100: the play tells which number is the amount. */
function localCapabilityPricing(line: BusinessLine, message: ClauseMessage): SemanticTerminalPricing | undefined {
  const [own] = gameplaysOf(line)
  const pricing = own && explicitGameplayTerminalPricing(line.tokens)
  if (pricing) return pricing

  const gameplay = own ?? headingInParagraph(line, message)
  if (executableCapability(gameplay?.normalized)?.family !== 'linked-tail') return undefined
  const tokens = projectSemanticCapabilityTailSelections(line.tokens, SINGLE_TAILS)
  return explicitGameplayTerminalPricing(own || !gameplay ? tokens : [gameplay, ...tokens])
}

/** 100 must stay a number here: only single digits are tails. */
const SINGLE_TAILS = resolveSemanticGameplayCapability('平尾')

function headingInParagraph({ range }: BusinessLine, message: ClauseMessage): SemanticEvidence | undefined {
  const heading = lastBefore(gameplayTokens(message), range.start)
  const isParted = heading && lyingWithin(paragraphBarriers(message), heading.end, range.start).length > 0
  return isParted ? undefined : heading
}

/** Blank lines and stops, which may end what a heading governs. */
const paragraphBarriers = oncePer(({ tokens }: ClauseMessage) =>
  tokens.filter((token) => isNoise(token) && /\n\s*\n|[。；;]/.test(token.raw)),
)

export const hasLocalRegion = (line: BusinessLine): boolean => holds(line, '彩种')

export const startsWithLocalRegion = (line: BusinessLine | undefined): boolean =>
  line?.tokens.find((token) => !isNoise(token))?.kind === '彩种'

// Lines without a price, which go on with a list

/** 03.04 between 01.02 and 05各10. The first line of a list may name its play. */
export function isCompatibleSelectionContinuationLine(line: BusinessLine, { mayNamePlay = false } = {}): boolean {
  return (
    isCompatibleNumberContinuationLine(line, { mayNamePlay }) ||
    isCompatibleTailAttributeContinuationLine(line) ||
    (selectionsOf(line).length > 0 &&
      line.tokens.every((token) => isLegalPerNumberSource(token) || (isPlainNoise(token) && !isBracketNoise(token))))
  )
}

function isCompatibleNumberContinuationLine(line: BusinessLine, { mayNamePlay = false } = {}): boolean {
  const [first] = selectionsOf(line)
  const [gameplay] = gameplaysOf(line)
  if (!first || !selectionsOf(line).every(isLegalNumberSelection) || line.tokens.some(isBracketNoise)) return false
  if (!line.tokens.every((token) => isNumberContinuationSurface(token) || token === gameplay)) return false
  return (
    !gameplay ||
    (mayNamePlay && gameplay.end <= first.start && takesPricedList(executableCapability(gameplay.normalized)))
  )
}

/** 1.2.3尾: the digits are tails too. */
export function isCompatibleTailAttributeContinuationLine(line: BusinessLine): boolean {
  const digits = selectionsOf(line).slice(0, -1)
  const suffix = selectionsOf(line).at(-1)
  return (
    digits.length > 0 &&
    suffix?.kind === '属性' &&
    /^\d尾$/.test(suffix.normalized) &&
    digits.every((digit) => digit.kind === '号码' && /^\d$/.test(digit.raw) && digit.line === suffix.line) &&
    line.tokens.every((token) => token === suffix || isNumberContinuationSurface(token))
  )
}

/** What a bare list of numbers is written with. An @ counts even where nothing explains it. */
export const isNumberContinuationSurface = (token: SemanticEvidence): boolean =>
  token.kind === '号码' || isPlainNoise(token) || (isNoise(token) && token.raw === '@')

/** Whether only white space parts the lines, and nothing doubtful opens the second. */
export function hasOnlyWhitespaceBetweenLines(
  left: BusinessLine,
  right: BusinessLine,
  { sourceText }: ClauseMessage,
): boolean {
  const gap = sourceText.slice(left.range.end, right.range.start)
  const contentStart = selectionsOf(right)[0]?.start ?? right.range.start
  const opensDoubtfully = right.tokens.some((token) => isUnresolvedNoise(token) && token.end <= contentStart)
  return gap.trim() === '' && !opensDoubtfully
}

// Lines whose price holds for the lines around them

/** 05.06各10 below 01.02 */
export function isCompatibleNumberTerminalLine(line: BusinessLine, message: ClauseMessage): boolean {
  const selections = selectionsOf(line)
  const amount = priceOfEach(line, message)
  const hasZodiac = selections.some(({ kind }) => kind === '生肖')
  return (
    amount !== undefined &&
    !holds(line, '玩法') &&
    selections.length > 0 &&
    selections.every(isLegalPerNumberSource) &&
    (!hasZodiac || hasExplicitPerNumberPrice(message, localPricingTerms(line, message))) &&
    tokenIndex(line.tokens)
      .ofKind('彩种')
      .every(({ start }) => start >= amount.end)
  )
}

/** 各10元 below 01.02 */
export const isCompatibleNumberPricingOnlyTerminalLine = (line: BusinessLine, message: ClauseMessage): boolean =>
  priceOfEach(line, message) !== undefined && holdsOnly(line, ['金额', '介词', '单位', '合计'])

/** 老澳各10 above 01.02, or 各10 where such prices stand above their lists. */
export function isCompatibleNumberPricingHeadingLine(line: BusinessLine, message: ClauseMessage): boolean {
  const [region, ...others] = tokenIndex(line.tokens).ofKind('彩种')
  if (others.length > 0 || !holdsOnly(line, ['彩种', '金额', '介词', '单位'])) return false
  const amount = priceOfEach(line, message)
  return amount !== undefined && (region ? region.end <= amount.start : isFreeForListBelow(line, message))
}

/** A price without an open list above it holds for what follows, unless the last list is priced below as well. */
function isFreeForListBelow(line: BusinessLine, message: ClauseMessage): boolean {
  const lines = businessLines(message)
  const above = lines[lines.indexOf(line) - 1]
  const last = lines.at(-1)
  const isFirst = !above || isLocallyClosableLine(above, message)
  return isFirst && last !== undefined && !isCompatibleNumberPricingOnlyTerminalLine(last, message)
}

/** 各10：01.02 above 03.04 */
export function isCompatibleNumberPrefixLine(line: BusinessLine, message: ClauseMessage): boolean {
  const [first] = selectionsOf(line)
  const [amount] = positiveAmountsOf(line)
  if (!first || !amount || amount.end > first.start || !priceOfEach(line, message)) return false
  if (!selectionsOf(line).every(isLegalNumberSelection)) return false

  const [gameplay, ...others] = gameplaysOf(line)
  const capability = executableCapability(gameplay?.normalized)
  return (
    others.length === 0 &&
    (!gameplay || (takesPricedList(capability) && acceptsSelection(capability, first))) &&
    tokenIndex(line.tokens)
      .ofKind('彩种')
      .every(({ end }) => end <= amount.start)
  )
}

/** The lines that the price at the place holds for as well: bare numbers, one line right below the other. */
export const prefixContinuationLinesAfter = (
  place: number,
  lines: readonly BusinessLine[],
  message: ClauseMessage,
): readonly BusinessLine[] => runFrom(place + 1, lines, (line, previous) => goesOnWithNumbers(line, previous, message))

const goesOnWithNumbers = oncePer(
  (line: BusinessLine, previous: BusinessLine, message: ClauseMessage): boolean =>
    isCompatibleNumberContinuationLine(line) &&
    !isLocallyClosableLine(line, message) &&
    hasOnlyWhitespaceBetweenLines(previous, line, message),
)

/** The lines from the place on, as long as each goes on with the one before it. */
export function runFrom(
  place: number,
  lines: readonly BusinessLine[],
  goesOn: (line: BusinessLine, previous: BusinessLine) => boolean,
): readonly BusinessLine[] {
  let end = place
  let previous = lines[place - 1]
  for (let line = lines[end]; line && previous && goesOn(line, previous); line = lines[end]) {
    previous = line
    end += 1
  }
  return lines.slice(place, end)
}

// Prices of a line

export const localPricingTerms = oncePer(
  ({ range }: BusinessLine, { terms }: ClauseMessage): CanonicalEvidenceTerms =>
    pricingTerms(terms, range.start, range.end),
)

/** What the price words of the line say, each basis once. */
export function localBases(line: BusinessLine, message: ClauseMessage): readonly ScopePricingBasis[] {
  const bases = localPricingTerms(line, message).flatMap(
    ({ canonicalValue }) => canonicalScopePricingBasis(canonicalValue) ?? [],
  )
  return [...new Set(bases)]
}

/** The only amount of the line, where its words say that each selection has it. */
function priceOfEach(line: BusinessLine, message: ClauseMessage): SemanticEvidence | undefined {
  const amount = sole(positiveAmountsOf(line))
  return amount && sole(localBases(line, message)) === 'per-selection' ? amount : undefined
}

const holds = ({ tokens }: BusinessLine, kind: SemanticEvidenceKind): boolean =>
  tokenIndex(tokens).ofKind(kind).length > 0

const holdsOnly = ({ tokens }: BusinessLine, kinds: readonly SemanticEvidenceKind[]): boolean =>
  tokens.every((token) => kinds.includes(token.kind) || isPlainNoise(token))

const isPlainNoise = (token: SemanticEvidence): boolean => isNoise(token) && !isPending(token)
