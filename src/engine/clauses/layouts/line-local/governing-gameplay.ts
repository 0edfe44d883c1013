import { hasKnowledge, type SemanticEvidence } from '../../../evidence/evidence-token'
import { matchedSemanticGroupRanges } from '../../../evidence/roles/bracket-groups'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../../evidence/roles/per-number-pricing'
import { projectSemanticCapabilityTailSelections } from '../../../evidence/roles/selection-checks'
import { tokenIndex } from '../../../evidence/token-index'
import { isNoise } from '../../../evidence/token-questions'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { executableCapability, validateSemanticCapabilitySelectionCount } from '../../../gameplay/gameplay-capabilities'
import { oncePer } from '../../../language/once-per'
import { BLANK, COLON, LINE_BREAK_BUT_LONE_CR, LINE_END_BUT_CR, type SourceRange } from '../../../language/source-text'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import type { ScopePricingBasis } from '../../clause-scope'
import { sole } from '../../facts/clause-primitives'
import { indexGameplayPrefixModes } from '../../facts/clause-tokens'
import { type SemanticTerminalPricing, uniqueLocalContentPricing } from '../../facts/content-pricing'
import { gameplayTokens } from '../../facts/message-facts'
import { resolveCapabilityPricingBasis } from '../../facts/pricing-basis'
import { isLocallyOwnedPostfixGameplay } from '../../facts/selection-rules'
import { explicitGameplayTerminalPricing } from '../../facts/terminal-pricing'
import {
  acceptsSelection,
  type BusinessLine,
  businessLines,
  gameplaysOf,
  hasExplicitPerNumberPrice,
  lastBefore,
  positiveAmountsOf,
  selectionsOf,
} from './business-lines'
import { hasLocalRegion, localBases, localPricingTerms, paragraphBarriers } from './line-classes'

/** A line whose play is sought, and the lines around it. */
export interface LineInMessage {
  readonly message: ClauseMessage
  readonly line: BusinessLine
  readonly previous: BusinessLine | undefined
  readonly next: BusinessLine | undefined
  /** The last line before it with selections and a price of its own. */
  readonly latestPreviousClosableLine: BusinessLine | undefined
}

/** The play on the line, or the one above that still holds; none where the price tells all. */
export function gameplayForPricing(at: LineInMessage): SemanticEvidence | undefined {
  const [own] = gameplaysOf(at.line)
  if (own || isPackage(at)) return own
  if (isOneStepDirectZodiacContinuation(at)) return previousGameplay(at)
  return ownsIndependentDefaultGameplay(at) ? undefined : inheritedHeading(at)
}

/** 包大100 names its play in two words. */
const isPackage = ({ message, line }: LineInMessage): boolean =>
  lyingWithin(message.terms, line.range.start, line.range.end).some(({ concept }) => concept === 'gameplay.package')

/** 复式 words that belong to the play; on its own line, only those that stand there too. */
export function groupingContextOf(
  gameplay: SemanticEvidence | undefined,
  { message, line }: LineInMessage,
): readonly SemanticEvidence[] {
  const modes = (gameplay && indexGameplayPrefixModes(message.tokens).get(gameplay.id)) ?? []
  return gameplay === gameplaysOf(line)[0] ? modes.filter(({ start }) => start >= line.range.start) : modes
}

/** 01 50 on the line: its content alone tells the price, where no word does. */
export const localContentPricing = oncePer(
  (line: BusinessLine, message: ClauseMessage): SemanticTerminalPricing | undefined =>
    localPricingTerms(line, message).length > 0 ? undefined : uniqueLocalContentPricing(line.tokens, message.terms),
)

// What the play above has still to say

/** The play of the last priced line, or else of whatever stands above. */
const previousGameplay = oncePer(
  ({ message, line, latestPreviousClosableLine: previous }: LineInMessage): SemanticEvidence | undefined =>
    (previous && gameplaysOf(previous).find(mayGovernOtherLines)) ??
    lastBefore(gameplayTokens(message), line.range.start, mayGovernOtherLines),
)

/** 鼠10平 has closed with its play, and 包红波 has its selection in the word. */
const mayGovernOtherLines = (gameplay: SemanticEvidence): boolean =>
  !isLocallyOwnedPostfixGameplay(gameplay) && executableCapability(gameplay.normalized)?.family !== 'package-attribute'

/** 特肖鼠10, then 牛10 or 牛各10 on the very next line. */
function isOneStepDirectZodiacContinuation(at: LineInMessage): boolean {
  const { message, line, previous, latestPreviousClosableLine } = at
  const selections = selectionsOf(line)
  return (
    previous !== undefined &&
    previous === latestPreviousClosableLine &&
    executableCapability(previousGameplay(at)?.normalized)?.family === 'direct-zodiac' &&
    selections.length > 0 &&
    selections.every(({ kind }) => kind === '生肖') &&
    (localContentPricing(line, message) !== undefined || isPricedBySign(line, message)) &&
    !hasLocalRegion(line) &&
    ONE_LINE_END.test(message.sourceText.slice(previous.range.end, line.range.start))
  )
}

/** 牛各10, but not 牛各号10, which is for the numbers of the sign. */
const isPricedBySign = (line: BusinessLine, message: ClauseMessage): boolean =>
  sole(localBases(line, message)) === 'per-selection' &&
  !hasExplicitPerNumberPrice(message, localPricingTerms(line, message))

const ONE_LINE_END = new RegExp(`^[。.！!?？]?${BLANK}*${LINE_BREAK_BUT_LONE_CR}${BLANK}*$`, 'u')

/** 三中三01.02.03每组10, then 05各10: the line is priced by itself, and nothing above claims it. */
function ownsIndependentDefaultGameplay(at: LineInMessage): boolean {
  const { message, line, latestPreviousClosableLine: previous } = at
  const isPriced = localPricingTerms(line, message).length === 1 || localContentPricing(line, message) !== undefined
  if (!isPriced) return false

  const isParted = (previous !== undefined && isClosedByItself(previous, message)) || isBehindClosedPostfixGameplay(at)
  const interveningGameplayHeading =
    lyingWithin(gameplayTokens(message), previous?.range.end ?? 0, line.range.start).length > 0
  return (
    isParted &&
    !interveningGameplayHeading &&
    (!isUnderLiveNumberTitle(at) || hasIndependentNumberPriceTopology(at)) &&
    !isCompatiblePreviousGroupedSibling(at)
  )
}

/** Whether its play, its one price word or its content tells the price of the line. */
const isClosedByItself = oncePer((line: BusinessLine, message: ClauseMessage): boolean => {
  if (localPricingTerms(line, message).length === 1) return true
  if (uniqueLocalContentPricing(line.tokens, message.terms)) return true
  return gameplaysOf(line).length > 0 && explicitGameplayTerminalPricing(line.tokens) !== undefined
})

/** 鼠牛10平: the last play above stands behind its selections. */
function isBehindClosedPostfixGameplay({ message, line }: LineInMessage): boolean {
  const titled = linesWithGameplay(message).findLast(({ range }) => range.end <= line.range.start)
  const [gameplay] = titled ? gameplaysOf(titled) : []
  return (
    titled !== undefined &&
    gameplay !== undefined &&
    selectionsOf(titled).some(({ end }) => end <= gameplay.start) &&
    positiveAmountsOf(titled).length > 0
  )
}

const linesWithGameplay = oncePer((message: ClauseMessage): readonly BusinessLine[] =>
  businessLines(message).filter((line) => gameplaysOf(line).length > 0),
)

// Titles over numbers

/** The nearest play above, and the last amount between it and the line. */
interface Title {
  readonly capability: GameplayCapability | undefined
  readonly end: number
  readonly precedingOwnedAmount: SemanticEvidence | undefined
}

const titleAbove = oncePer(({ message, line }: LineInMessage): Title | undefined => {
  const gameplay = lastBefore(gameplayTokens(message), line.range.start)
  const amount = lastBefore(tokenIndex(message.tokens).ofKind('金额'), line.range.start)
  return (
    gameplay && {
      capability: executableCapability(gameplay.normalized),
      end: gameplay.end,
      precedingOwnedAmount: amount && amount.start >= gameplay.end ? amount : undefined,
    }
  )
})

/** 特码01各10, then 02各20: the title goes on, unless a stop or 10： ends it. */
export const isUnderLiveNumberTitle = oncePer((at: LineInMessage): boolean => {
  const { message, line } = at
  const title = titleAbove(at)
  if (!title) return false
  if (lyingWithin(paragraphBarriers(message), title.end, line.range.start).length > 0) return false

  const amount = title.precedingOwnedAmount
  const behindAmount = amount ? message.sourceText.slice(amount.end, line.range.start) : ''
  if (COLON_AT_LINE_END.test(behindAmount)) return false
  switch (title.capability?.family) {
    case 'number-single':
    case 'number-list':
      return true
    case 'number-combination':
      return LINE_END_BUT_CR.test(behindAmount) && selectionsOf(line).every(({ kind }) => kind === '号码')
    default:
      return false
  }
})

const COLON_AT_LINE_END = new RegExp(`${COLON}${BLANK}*${LINE_BREAK_BUT_LONE_CR}`, 'u')

/** 三中三01.02.03每组10, then 04.05各20: two numbers make no group, so each has the price. */
function hasIndependentNumberPriceTopology(at: LineInMessage): boolean {
  const { message, line } = at
  const { capability, precedingOwnedAmount } = titleAbove(at) ?? {}
  const selections = selectionsOf(line)
  return (
    precedingOwnedAmount !== undefined &&
    capability?.grouping.defaultKind === 'fixed-groups' &&
    selections.length > 0 &&
    !validateSemanticCapabilitySelectionCount(capability, selections.length, 'fixed-groups').ok &&
    observedBasis(line, message) === 'per-selection'
  )
}

/** What the only price word of the line says, or its content. */
const observedBasis = (line: BusinessLine, message: ClauseMessage): ScopePricingBasis | undefined =>
  sole(localBases(line, message)) ?? localContentPricing(line, message)?.basis

// Groups below groups

/** 二连肖鼠牛10, then 虎兔10: another group of the play above. */
function isCompatiblePreviousGroupedSibling(at: LineInMessage): boolean {
  const { message, line } = at
  const gameplay = previousGameplay(at)
  const capability = executableCapability(gameplay?.normalized)
  const basis = observedBasis(line, message)
  if (!gameplay || capability?.grouping.defaultKind !== 'fixed-groups') return false

  const price = localContentPricing(line, message)?.amount
  const selections = selectionsUnder(capability, line).filter(({ id }) => id !== price?.id)
  const isSystem = isSystemCombination(gameplay, capability, message)
  const { family } = capability
  const isWholeGroup =
    family === 'linked-zodiac' ||
    (family === 'linked-tail' && selectionsOf(line).every(({ kind }) => kind === '尾数')) ||
    validateSemanticCapabilitySelectionCount(
      capability,
      selections.length,
      isSystem ? 'system-combination' : 'fixed-groups',
    ).ok
  const isAccepted = selections.length > 0 && selections.every((token) => acceptsSelection(capability, token))
  if (!isWholeGroup || !isAccepted || isBehindClosedPostfixGameplay(at)) return false
  // 虎10 below it: without a price word it is rather half a group than the numbers of the sign.
  if (family === 'linked-zodiac' && localPricingTerms(line, message).length === 0) return true

  const isPerNumber = hasSemanticExplicitPerNumberPricingRelation(line.tokens)
  const inherited = isPerNumber ? basis : resolveCapabilityPricingBasis(gameplay, selections, basis, isSystem)
  return inherited !== undefined && (allowsBasis(capability, inherited) || (family === 'linked-tail' && isPerNumber))
}

/** As the play sees them, where that invents no selection. */
function selectionsUnder(capability: GameplayCapability, line: BusinessLine): readonly SemanticEvidence[] {
  const selections = selectionsOf(line)
  const projected = projectSemanticCapabilityTailSelections(selections, capability)
  const known = tokenIndex(selections)
  return projected.every(({ id }) => known.withId(id)) ? projected : selections
}

const isSystemCombination = (
  gameplay: SemanticEvidence,
  { grouping }: GameplayCapability,
  { tokens }: ClauseMessage,
): boolean =>
  grouping.allowedKinds.includes('system-combination') &&
  (hasKnowledge(gameplay, 'grouping.system-combination') ||
    (indexGameplayPrefixModes(tokens).get(gameplay.id) ?? []).length > 0)

/** Plays call the price of a whole clause the price of an order. */
export const allowsBasis = ({ pricing }: GameplayCapability, basis: ScopePricingBasis): boolean =>
  pricing.allowedBases.includes(basis === 'per-clause' ? 'per-order' : basis)

// Headings

/** The last play above that may govern other lines. A region or a stop in between takes its power. */
function inheritedHeading({ message, line }: LineInMessage): SemanticEvidence | undefined {
  const { start } = line.range
  const heading = lastBefore(gameplayTokens(message), start, mayGovernOtherLines)
  if (!heading) return undefined

  // An earlier play would have the same in its way, and this one besides.
  const regions = tokenIndex(message.tokens).ofKind('彩种')
  if (lyingWithin(regions, heading.end, selectionsOf(line)[0]?.start ?? start).length > 0) return undefined
  const barriers = lyingWithin(paragraphBarriers(message), heading.end, start)
  return barriers.every(({ end }) => hasUnconsumedHeadingLayout(heading, end, message)) ? heading : undefined
}

/** Whether the play stands alone up to there: with a region before it, brackets around it, a colon behind it at most. */
function hasUnconsumedHeadingLayout(gameplay: SemanticEvidence, sourceStart: number, message: ClauseMessage): boolean {
  const line = linesWithGameplay(message).find(({ tokens }) => tokens.includes(gameplay))
  if (!line) return false

  const { start } = line.range
  const { balanced, ranges } = matchedSemanticGroupRanges(message.sourceText.slice(start, sourceStart))
  const brackets = ranges
    .map((range): SourceRange => ({ start: start + range.start, end: start + range.end }))
    .filter((range) => range.start <= gameplay.start && range.end >= gameplay.end)
  const isLayout = (token: SemanticEvidence): boolean =>
    token === gameplay ||
    (token.kind === '彩种' && token.end <= gameplay.start) ||
    (isNoise(token) && (token.raw.trim() === '' || isHeadingMark(token, brackets)))
  return balanced && lyingWithin(message.tokens, start, sourceStart).every(isLayout)
}

function isHeadingMark(
  { start, end, knowledgeIds = [], coverage }: SemanticEvidence,
  brackets: readonly SourceRange[],
): boolean {
  if (coverage?.classification !== 'approved-annotation') return false
  const isColon = knowledgeIds.length > 0 && knowledgeIds.every((id) => id === 'ontology.boundary.colon')
  const isBracket = brackets.some((range) => end === start + 1 && (start === range.start || end === range.end))
  return isColon || isBracket
}
