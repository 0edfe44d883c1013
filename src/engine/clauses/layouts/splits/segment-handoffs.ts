import {
  hasKnowledge,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
} from '../../../evidence/evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../../evidence/token-index'
import { decimalValue } from '../../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { semanticClauseBoundaryStrength } from '../../../language/language-ontology'
import { mapped } from '../../../language/lists'
import { isSemanticNeutralConnectorSurface } from '../../../language/neutral-connectors'
import { oncePer } from '../../../language/once-per'
import { ONLY_SPACE_OR_PUNCTUATION, type SourceRange } from '../../../language/source-text'
import { type CanonicalEvidenceTerm, type CanonicalEvidenceTerms, isPricingTerm } from '../../../terms/canonical-term'
import {
  resolveSemanticPostfixRegionReplicationFact,
  resolveSemanticRegionHandoffs,
  semanticParallelRegionHeadingTokenIds,
} from '../../../terms/region-replication'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import { amountRelationEnd } from '../../facts/clause-primitives'
import { boundaryTokensBetween } from '../../facts/clause-tokens'
import { amountTokens, gameplayTokens, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { canonicalScopePricingBasis } from '../../facts/selection-rules'
import { sourcesOf, termsOf } from '../pools/shared-system-pool'

/** A stretch that its amount closes. What stands between two stretches belongs to neither. */
export interface AmountSegment extends SourceRange {
  readonly amount: SemanticEvidence
  /** What parts it from the one before, where the message shows that. */
  readonly boundaryTokens: readonly SemanticEvidence[]
  /** The regions of the one before stand directly in front of it: 01各10新老 02各20. */
  readonly followsRegionRun: boolean
}

export interface SegmentedMessage {
  readonly message: ClauseMessage
  readonly segments: readonly AmountSegment[]
  /** The message shows where its segments part. Otherwise every amount was taken for the end of one. */
  readonly hasHandoffs: boolean
}

/** Cuts a message behind its amounts, where the next order begins. */
export function amountSegments(message: ClauseMessage): SegmentedMessage | undefined {
  if (!mayHoldSegments(message)) return undefined
  const handoffs = findHandoffs(message)
  const segments = handoffs.length > 0 ? segmentsBetween(message, handoffs) : segmentAtEachAmount(message)
  return segments && { message, segments, hasHandoffs: handoffs.length > 0 }
}

function mayHoldSegments(message: ClauseMessage): boolean {
  const regions = regionTokens(message)
  const [firstSelection] = selectionTokens(message)
  const regionsEnd = regions.at(-1)?.end ?? 0
  const isRegionList = regions.filter(({ end }) => end <= (firstSelection?.start ?? 0)).length > 1
  const endsWithRegions =
    regions.length > 1 &&
    ![...selectionTokens(message), ...amountTokens(message), ...gameplayTokens(message)].some(
      ({ start }) => start >= regionsEnd,
    )
  return positiveAmounts(message).length > 0 && !isRegionList && !endsWithRegions
}

const regionTokens = ({ tokens }: ClauseMessage): readonly SemanticEvidence[] => tokenIndex(tokens).ofKind('彩种')

/** Where one order has ended and the next begins. */
interface Handoff {
  /** Where the next begins. */
  readonly start: number
  /** Where the one before ends. */
  readonly end: number
  /** Closes the one before. */
  readonly amount: SemanticEvidence
  readonly boundaryTokens: readonly SemanticEvidence[]
  readonly followsRegionRun?: true
}

function findHandoffs(message: ClauseMessage): readonly Handoff[] {
  const [first, second] = positiveAmounts(message)
  if (!first) return []
  // Behind the only price, nothing but a region begins something new.
  if (!second && !regionTokens(message).some(({ start }) => start >= first.end)) return []

  const behindRegions = handoffsBehindRegionRuns(message)
  const regionStarts = new Set(behindRegions.map(({ start }) => start))
  const found = [
    ...handoffsBetweenAmounts(message),
    ...handoffsAtRegionHeadings(message),
    ...handoffAtUnpricedRegion(message),
    ...behindRegions,
  ]
  // The first that begins at a place holds.
  const byStart = new Map(found.toReversed().map((handoff) => [handoff.start, handoff]))
  return [...byStart.values()]
    .map((handoff): Handoff => (regionStarts.has(handoff.start) ? { ...handoff, followsRegionRun: true } : handoff))
    .sort((a, b) => a.start - b.start)
}

/** 01.02各10, then 03.04各20: another list with a price of its own. */
function handoffsBetweenAmounts(message: ClauseMessage): readonly Handoff[] {
  const amounts = positiveAmounts(message)
  const prices = perSelectionPrices(message)
  let place = 0
  return amounts.slice(1).flatMap((next, index) => {
    const amount = amounts[index]
    if (!amount) return []
    // No price counts for two pairs, so the walk never goes back.
    while (startOf(prices[place]) < amount.end) place += 1
    const first = place
    while (endOf(prices[place]) <= next.start) place += 1
    const price = place > first ? prices[place - 1] : undefined
    return (price && handoffBetween(message, { amount, price })) ?? []
  })
}

const startOf = (term: CanonicalEvidenceTerm | undefined): number =>
  term ? term.sourceRange.start : Number.POSITIVE_INFINITY

const endOf = (term: CanonicalEvidenceTerm | undefined): number =>
  term ? term.sourceRange.end : Number.POSITIVE_INFINITY

const perSelectionPrices = oncePer(
  ({ terms }: ClauseMessage): CanonicalEvidenceTerms =>
    terms
      .filter((term) => isPricingTerm(term) && canonicalScopePricingBasis(term.canonicalValue) === 'per-selection')
      .toSorted((a, b) => a.sourceRange.start - b.sourceRange.start),
)

/** An amount, and behind it the price word that belongs to the next one. */
interface AmountPair {
  readonly amount: SemanticEvidence
  readonly price: CanonicalEvidenceTerm
}

function handoffBetween(message: ClauseMessage, pair: AmountPair): Handoff | undefined {
  const { sourceText, tokens } = message
  const { amount, price } = pair
  const isPair = price.knowledgeIds.includes('structure.number-amount-pair') && !isCompeting(amount)
  if (isPair || !tokenIndex(tokens).before(amount.start, ...SELECTION_KINDS)) return undefined

  const list = lyingWithin(tokens, amount.end, price.sourceRange.start)
  const source = sourceOf(message, pair, list)
  if (!source || goesOnInGroups(message, pair, list)) return undefined

  const { region } = source
  const opensAtRegion =
    region !== undefined &&
    region.start > amount.end &&
    (isHeadingRegion(message, region) || isPunctuationGap(sourceText.slice(amount.end, region.start)))
  const start = opensAtRegion ? region.start : source.start
  const end = endBefore(sourceText, start)
  if (end === undefined) return undefined
  const boundaryTokens = boundaryTokensBetween(tokens, end, start).filter(({ raw }) => isConnector(raw))
  return { start, end, amount, boundaryTokens }
}

/** 01各10 20: a second price for the same selections, so what follows is a list of its own. */
const isCompeting = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'ontology.amount.competing-unpriced-followup')

/** Where the list between two amounts begins, and the region that it opens with; nothing where it is no plain list. */
function sourceOf(
  message: ClauseMessage,
  { amount }: AmountPair,
  list: readonly SemanticEvidence[],
): { readonly start: number; readonly region: SemanticEvidence | undefined } | undefined {
  const selections = list.filter(isSelectionToken)
  const [gameplay, ...otherGameplays] = tokenIndex(list).ofKind('玩法')
  const [first] = selections
  if (!first || otherGameplays.length > 0) return undefined
  if (gameplay && resolveSemanticGameplayCapability(gameplay.normalized)?.family !== 'number-single') return undefined
  if (list.some(({ id, kind }) => kind === '命令' || groupingTokenIds(message).has(id))) return undefined

  const isTitled = gameplay !== undefined && selections.some(({ start }) => start >= gameplay.end)
  const start = isTitled ? gameplay.start : Math.min(first.start, gameplay?.start ?? first.start)
  const regions = tokenIndex(list).ofKind('彩种')
  const region =
    regions.find((token) => isHeadingRegion(message, token)) ?? regions.findLast(({ end }) => end === start)
  const isApart = region !== undefined || isCompeting(amount) || list.some((token) => isCompetingBefore(token, start))
  const isPlain = selections.every(({ kind, normalized }) => {
    const value = decimalValue(normalized)
    return kind === '号码' ? !(value < 1 || value > 49) : isApart
  })
  return isPlain ? { start, region } : undefined
}

const isCompetingBefore = (token: SemanticEvidence, start: number): boolean =>
  token.kind === '金额' && token.end <= start && isCompeting(token)

const groupingTokenIds = oncePer(
  ({ terms }: ClauseMessage): ReadonlySet<string> => new Set(sourcesOf(terms.filter(isGroupingTerm))),
)

/** 复式, 胆, 拖 */
export const isGroupingTerm = ({ concept }: CanonicalEvidenceTerm): boolean => concept.startsWith('grouping.')

const isHeadingRegion = ({ tokens }: ClauseMessage, { id }: SemanticEvidence): boolean =>
  semanticParallelRegionHeadingTokenIds(tokens).has(id)

/** 三中三01.02.03各10 04.05.06各20: just one more group of the play before it. */
function goesOnInGroups(
  { tokens, terms }: ClauseMessage,
  { amount, price }: AmountPair,
  list: readonly SemanticEvidence[],
): boolean {
  const gameplay = tokenIndex(tokens).before(amount.start, '玩法')
  const { grouping, selection } = resolveSemanticGameplayCapability(gameplay?.normalized) ?? {}
  const isGroup =
    grouping?.allowedKinds.includes('fixed-groups') &&
    selection?.acceptedKinds.includes('number') &&
    grouping.fixedGroupSize === list.filter(isSelectionToken).length &&
    !list.some(({ kind }) => kind === '玩法' || kind === '彩种')
  if (!gameplay || !isGroup) return false

  // Behind banker and drag, a price for each number opens a list.
  const hasDrag = termsOf(terms, 'grouping.drag-boundary').some(
    ({ sourceRange: { start, end } }) => start >= gameplay.end && end <= amount.start,
  )
  const priceWords = price.sourceTokenIds.map((id) => tokenIndex(tokens).withId(id))
  return !(
    hasDrag &&
    hasSemanticExplicitPerNumberPricingRelation(priceWords.filter((word) => word && word.start >= amount.end))
  )
}

/** 新老港, on a line of its own behind a priced order. */
function handoffsAtRegionHeadings(message: ClauseMessage): readonly Handoff[] {
  const { sourceText, tokens } = message
  const regions = regionTokens(message)
  return regions.flatMap((region, place) => {
    const { start } = region
    const amount = lastAmountBefore(message, start)
    const end = blanksBefore(sourceText, start)
    if (!amount || end === start || !isHeadingRegion(message, region)) return []

    const previous = regions[place - 1]
    if (previous?.line === region.line && isHeadingRegion(message, previous)) return []
    return [{ start, end, amount, boundaryTokens: boundaryTokensBetween(tokens, end, start) }]
  })
}

/** 01各10，老澳02.03: behind the last amount, a region opens a list that nobody priced. */
function handoffAtUnpricedRegion(message: ClauseMessage): readonly Handoff[] {
  const { sourceText, tokens } = message
  const index = tokenIndex(tokens)
  const amount = positiveAmounts(message).at(-1)
  if (!amount || !index.before(amount.start, ...SELECTION_KINDS)) return []

  const region = regionTokens(message).find(
    ({ start, end }) =>
      start > amount.end &&
      isPunctuationGap(sourceText.slice(amount.end, start)) &&
      index.startingAt(end).some(isSelectionToken),
  )
  const end = region && endBefore(sourceText, region.start)
  if (!region || end === undefined || amount.end > end) return []
  return [{ start: region.start, end, amount, boundaryTokens: boundaryTokensBetween(tokens, end, region.start) }]
}

/** 01各10新老 02各20: regions close the order before them. */
function handoffsBehindRegionRuns(message: ClauseMessage): readonly Handoff[] {
  if (regionTokens(message).length < 2) return []
  return perSelectionPrices(message).flatMap(({ sourceRange: price }) => {
    const amount = lastAmountBefore(message, price.start)
    const selections = amount ? lyingWithin(selectionTokens(message), amount.end, price.start) : []
    const [first] = selections
    if (!amount || !first || selections.some(({ kind }) => kind !== '号码')) return []

    const run = lyingWithin(regionTokens(message), amount.end, first.start)
    const end = run.at(-1)?.end ?? first.start
    const isApart = end < first.start && isPunctuationGap(message.sourceText.slice(end, first.start))
    if (!isApart || !closesOrder(message, run, end)) return []
    return [
      { start: first.start, end, amount, boundaryTokens: boundaryTokensBetween(message.tokens, end, first.start) },
    ]
  })
}

/** The order before the regions counts once for each of them, and none of them opens what follows. */
function closesOrder(message: ClauseMessage, run: readonly SemanticEvidence[], end: number): boolean {
  if (run.length < 2 || run.some((region) => isHeadingRegion(message, region) || opensRegion(message, region))) {
    return false
  }
  const fact = resolveSemanticPostfixRegionReplicationFact(
    message.sourceText.slice(0, end),
    message.tokens.filter((token) => token.end <= end),
  )
  return (
    fact !== undefined &&
    !fact.unresolvedTrailingSurface &&
    fact.regionTokens.length === run.length &&
    run.every(({ id }) => fact.regionTokens.some((region) => region.id === id))
  )
}

/** 01各10新 老02各10: 老 belongs to what follows it. */
export const opensRegion = (message: ClauseMessage, region: SemanticEvidence): boolean =>
  resolveSemanticRegionHandoffs(message.tokens).some(({ prefix }) => prefix === region) || leadsList(message, region)

/** 香港 01各10 老澳 02各20: the first region leads, so 老澳 does too. In 01各10，香港 02各20 the comma tells it. */
function leadsList({ sourceText, tokens }: ClauseMessage, region: SemanticEvidence): boolean {
  const index = tokenIndex(tokens)
  const [first] = index.ofKind('彩种')
  const amount = index.before(region.start, '金额', '单位')
  const next = index.after(region.end, '玩法', ...SELECTION_KINDS)
  const firstLeads = first !== region && first && !index.before(first.start, '玩法', ...SELECTION_KINDS)
  return (
    amount !== undefined &&
    amount.end < region.start &&
    (firstLeads || /[,，、]/.test(sourceText.slice(amount.end, region.start))) &&
    next?.line === region.line &&
    !/[,，、]/.test(sourceText.slice(region.end, next.start))
  )
}

const lastAmountBefore = (message: ClauseMessage, offset: number): SemanticEvidence | undefined =>
  positiveAmounts(message).findLast(({ end }) => end <= offset)

/** Where the text has ended before a new beginning: before the blanks, or before the one mark that parts them. */
function endBefore(sourceText: string, start: number): number | undefined {
  const blankStart = blanksBefore(sourceText, start)
  if (blankStart < start) return blankStart
  // A character may take two UTF-16 units.
  const mark = [...sourceText.slice(Math.max(0, start - 2), start)].at(-1) ?? ''
  return isConnector(mark) ? start - mark.length : undefined
}

const blanksBefore = (sourceText: string, offset: number): number => sourceText.slice(0, offset).trimEnd().length

const isConnector = (text: string): boolean => isSemanticNeutralConnectorSurface(text) || isStrongBoundary(text)

export const isStrongBoundary = (text: string): boolean => semanticClauseBoundaryStrength(text) === 'strong'

export const isPunctuationGap = (text: string): boolean => ONLY_SPACE_OR_PUNCTUATION.test(text)

function segmentsBetween(message: ClauseMessage, handoffs: readonly Handoff[]): readonly AmountSegment[] | undefined {
  const lastAmount = positiveAmounts(message).at(-1)
  return (
    lastAmount &&
    [...handoffs, undefined].map((next, place) => {
      const opening = handoffs[place - 1]
      return {
        start: opening?.start ?? 0,
        end: next?.end ?? message.sourceText.length,
        amount: next?.amount ?? lastAmount,
        boundaryTokens: opening?.boundaryTokens ?? [],
        followsRegionRun: opening?.followsRegionRun ?? false,
      }
    })
  )
}

/** 特肖鼠10牛20三中三01.02.03各5: plays of several kinds, where every amount may close an order. */
function segmentAtEachAmount(message: ClauseMessage): readonly AmountSegment[] | undefined {
  if (!leavesZodiacPlay(message)) return undefined
  const amounts = positiveAmounts(message)
  const hasSeveralRegions = amounts.some((amount, place) => {
    const next = amounts[place + 1]
    return next && lyingWithin(regionTokens(message), amount.end, next.start).length > 1
  })
  if (hasSeveralRegions) return undefined

  const ends = amounts.map((amount) => relationEnd(message, amount))
  return amounts.map((amount, place) => ({
    start: ends[place - 1] ?? 0,
    end: (place < amounts.length - 1 ? ends[place] : undefined) ?? message.sourceText.length,
    amount,
    boundaryTokens: [],
    followsRegionRun: false,
  }))
}

/** A play for single zodiacs, and later one of another family. */
function leavesZodiacPlay(message: ClauseMessage): boolean {
  const plays = mapped(gameplayTokens(message), ({ start, normalized }) => {
    const { family, support } = resolveSemanticGameplayCapability(normalized) ?? {}
    return { start, family, support }
  })
  const zodiacPlay = plays.find(({ family }) => family === 'direct-zodiac')
  return (
    zodiacPlay !== undefined &&
    plays.some(
      ({ start, family, support }) =>
        start > zodiacPlay.start && support === 'executable' && family !== zodiacPlay.family,
    )
  )
}

function relationEnd({ sourceText, tokens }: ClauseMessage, amount: SemanticEvidence): number {
  const unit = tokenIndex(tokens).after(amount.end, '单位')
  const hasUnit = unit && /^[\s.。]*$/.test(sourceText.slice(amount.end, unit.start))
  return amountRelationEnd(sourceText, tokens, amount, hasUnit ? unit.end : amount.end)
}
