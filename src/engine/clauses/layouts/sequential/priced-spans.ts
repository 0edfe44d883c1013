import { hasKnowledge, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { familyOf, isNoise, isPlaceCommand } from '../../../evidence/token-questions'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { decimalValue } from '../../../gameplay/exact-amounts'
import { executableCapability, validateSemanticCapabilitySelectionCount } from '../../../gameplay/gameplay-capabilities'
import { sole } from '../../../language/lists'
import { isSemanticNeutralConnectorSurface } from '../../../language/neutral-connectors'
import { oncePer } from '../../../language/once-per'
import { ONLY_COLON, ONLY_SPACE_OR_PUNCTUATION, SENTENCE_MARK, type SourceRange } from '../../../language/source-text'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import { changedToken } from '../../equal-copies'
import { indexGameplayPrefixModes, playsMeant } from '../../facts/clause-tokens'
import { selectionsBehindPrice } from '../../facts/lists-behind-prices'
import { gameplayTokens, onlyGameplay, selectionTokens } from '../../facts/message-facts'
import { acceptsSelection, isLocallyOwnedPostfixGameplay } from '../../facts/selection-rules'
import { isPairMarker, isPostfixSequence, markersBefore, type PricedAmount, pricingMarkers } from './priced-amounts'

/** What one price closes. */
export interface PricedSpan extends SourceRange {
  readonly amount: SemanticEvidence
  readonly unit: SemanticEvidence | undefined
  /** With the words that group the span, which may stand outside it. */
  readonly tokens: Tokens
  readonly selections: Tokens
  /** Selections before the price that no earlier span has claimed. */
  readonly precedingSelections: Tokens
  readonly gameplay: SemanticEvidence | undefined
  readonly localGameplayCount: number
  readonly isNumberAmountPair: boolean
  readonly amountFirst: boolean
  readonly explicitBracketGroup?: true
}

/** A message as one priced span after another. */
export interface PricedSequence {
  readonly spans: readonly PricedSpan[]
  /** The region of all spans, where it stands before or behind them. */
  readonly region: SemanticEvidence | undefined
  /** Business behind the last span. */
  readonly trailingCore: Tokens
}

/** Cuts a message where its prices end; nothing when plays, regions or gaps tell that it is no such row. */
export function pricedSequence(message: ClauseMessage, prices: readonly PricedAmount[]): PricedSequence | undefined {
  const row = priceRow(message, prices)
  if (!hasClearRegions(row)) return undefined

  const spans = cutSpans(row)
  const end = spans.at(-1)?.end ?? 0
  const trailingCore = message.tokens.filter((token) => token.start >= end && !belongsToSpans(token))
  const isParted =
    trailingCore.length === 0 || SENTENCE_OR_LINE_END.test(message.sourceText.slice(end, trailingCore[0]?.start))
  const isAccepted = isParted && spans.every((span) => isWhole(row, span)) && hasCleanGap(row, spans)
  return isAccepted ? { spans, region: sharedRegion(row), trailingCore } : undefined
}

/** 马15，三中三01.02.03各5，1组: the count of the last order opens none. */
const belongsToSpans = (token: SemanticEvidence): boolean =>
  token.kind === '彩种' ||
  token.kind === '噪声' ||
  token.kind === '合计' ||
  hasKnowledge(token, 'ontology.declaration.generated-combination-count')

const SENTENCE_OR_LINE_END = new RegExp(`[\\r\\n]|${SENTENCE_MARK}`, 'u')

// The row of prices

interface PriceRow {
  readonly message: ClauseMessage
  readonly prices: readonly PricedAmount[]
  /** 买 somewhere, or 01=10 without a play that takes more than single numbers. */
  readonly extendedLocalSequence: boolean
  /** 三中三01.02.03各10 04.05.06各20: the play has its first order, and only numbers follow. */
  readonly prefixGameplayThenDefaultNumberSiblings: boolean
  /** A price has no unit. */
  readonly hasMarkerOnlyPrice: boolean
}

function priceRow(message: ClauseMessage, prices: readonly PricedAmount[]): PriceRow {
  return {
    message,
    prices,
    extendedLocalSequence: message.tokens.some(isPlaceCommand) || hasNumberSingleEquals(message),
    prefixGameplayThenDefaultNumberSiblings: hasNumberSiblings(message, prices),
    hasMarkerOnlyPrice: prices.some(({ unit }) => !unit),
  }
}

/** 01=10 */
const hasNumberSingleEquals = (message: ClauseMessage): boolean =>
  gameplayTokens(message).length <= 1 &&
  gameplayTokens(message).every((gameplay) => familyOf(gameplay) === 'number-single') &&
  [...pricingMarkers(message)].some((marker) => marker.raw.trim() === '=' && isPairMarker(marker))

function hasNumberSiblings(message: ClauseMessage, prices: readonly PricedAmount[]): boolean {
  const capability = executableCapability(onlyGameplay(message)?.normalized)
  const firstSelections = lyingWithin(selectionTokens(message), 0, prices[0]?.amount.start ?? 0)
  if (!capability || firstSelections.length === 0) return false

  const later = lyingWithin(selectionTokens(message), prices[0]?.end ?? 0, message.sourceText.length)
  return (
    firstSelections.every((selection) => acceptsSelection(capability, selection)) &&
    takesCount(capability, firstSelections.length) &&
    later.length > 0 &&
    later.every(({ kind }) => kind === '号码')
  )
}

/** Whether the play takes so many selections without a word on their grouping. */
function takesCount(capability: GameplayCapability, count: number): boolean {
  const { defaultKind } = capability.grouping

  return (
    validateSemanticCapabilitySelectionCount(capability, count, defaultKind).ok ||
    (defaultKind === 'single-selection-list' && capability.pricing.allowedTargets.includes('selection-items'))
  )
}

// Regions

/** One region for the whole row, or one for each title behind a price. */
function hasClearRegions(row: PriceRow): boolean {
  const { message, prices } = row
  const regions = tokenIndex(message.tokens).ofKind('彩种')
  const [region, ...others] = regions
  if (!region) return true
  if (others.length === 0) {
    return region.start <= (selectionTokens(message)[0]?.start ?? 0) || sharedRegion(row) !== undefined
  }

  const owned = prices.map(({ start, end }) => lyingWithin(regions, start, end))
  const isLeading = ({ start, amount }: PricedAmount): boolean => {
    const [selection] = lyingWithin(selectionTokens(message), start, amount.start)
    return selection !== undefined && lyingWithin(regions, start, selection.start).length === 1
  }
  return isPostfixSequence(prices) && new Set(owned.flat()).size === regions.length && prices.every(isLeading)
}

function sharedRegion({ message, prices }: PriceRow): SemanticEvidence | undefined {
  const region = sole(tokenIndex(message.tokens).ofKind('彩种'))
  const [selection] = selectionTokens(message)
  if (!region || !selection) return undefined

  const end = prices.at(-1)?.end ?? 0
  const isTerminal = region.start >= end && ONLY_SPACE_OR_PUNCTUATION.test(message.sourceText.slice(end, region.start))
  return isTerminal || region.end <= selection.start ? region : undefined
}

// Spans

function cutSpans(row: PriceRow): readonly PricedSpan[] {
  const spans: PricedSpan[] = []
  for (const price of row.prices) spans.push(cutSpan(row, price, spans.at(-1)))
  return spans
}

function cutSpan(row: PriceRow, price: PricedAmount, previous: PricedSpan | undefined): PricedSpan {
  const { message } = row
  const { amount, unit } = price
  const marker = markersBefore(message, amount).find(({ start }) => start >= price.start)
  const markerStart = (marker ?? amount).start
  // A price that stands first has taken its list.
  const from = previous?.amountFirst ? Math.max(price.start, previous.end) : price.start
  const precedingSelections = lyingWithin(selectionTokens(message), from, markerStart)
  const upToNext = lyingWithin(selectionTokens(message), price.end, price.nextAmountStart)
  // 各8元：26.02.04，特码21各5: the colon tells that the price stands first, so its list may end before the next price.
  const hasColon = ONLY_COLON.test(message.sourceText.slice(price.end, upToNext[0]?.start))
  const following = hasColon ? selectionsBehindPrice(message, amount) : upToNext
  const amountFirst = isAmountFirst(amount, precedingSelections, following)

  const selections = amountFirst ? following : precedingSelections
  const start = amountFirst ? amount.start : from
  const end = amountFirst ? (following.at(-1)?.end ?? price.end) : price.end
  const tokens = lyingWithin(message.tokens, start, end)

  const localStart =
    lyingWithin(message.tokens, from, markerStart).findLast(
      (token) => isNoise(token) && hasKnowledge(token, 'ontology.boundary.weak'),
    )?.end ?? from
  const isUnpaid = unit !== undefined && decimalValue(amount.normalized) === 0
  const locallyBound = isUnpaid ? selections : selections.filter((selection) => selection.start >= localStart)
  const ownsAll =
    amountFirst ||
    row.extendedLocalSequence ||
    row.prefixGameplayThenDefaultNumberSiblings ||
    hasKnowledge(amount, 'ontology.amount.single-zodiac-local-bare')

  const coreStart = selections[0]?.start ?? markerStart
  const { gameplay, localGameplayCount } = playOf({
    row,
    price,
    previous,
    marker,
    start,
    end,
    tokens,
    selections,
    coreStart,
  })
  const systemWords = indexGameplayPrefixModes(message.tokens).get(gameplay?.id ?? '') ?? []
  return {
    start,
    end,
    amount,
    unit,
    tokens: [...new Set([...tokens, ...systemWords])],
    selections: ownsAll ? selections : locallyBound,
    precedingSelections,
    gameplay,
    localGameplayCount,
    isNumberAmountPair: marker !== undefined && isPairMarker(marker) && locallyBound.length === 1,
    amountFirst,
  }
}

/** 10元01.02: the price stands before its selections. */
function isAmountFirst(amount: SemanticEvidence, preceding: Tokens, following: Tokens): boolean {
  const value = amount.roleCandidates?.find(({ role }) => role === 'amount-value')
  return value?.relationDirection === 'left-amount-right-content' || (preceding.length === 0 && following.length > 0)
}

// The play of a span

/** A span whose play is looked for. */
interface OpenSpan extends SourceRange {
  readonly row: PriceRow
  readonly price: PricedAmount
  readonly previous: PricedSpan | undefined
  readonly marker: SemanticEvidence | undefined
  readonly tokens: Tokens
  readonly selections: Tokens
  /** Where its selections begin. */
  readonly coreStart: number
}

function playOf(span: OpenSpan): Pick<PricedSpan, 'gameplay' | 'localGameplayCount'> {
  const { row, price, tokens, coreStart, start, end } = span
  const boundary = tokens.findLast(
    (token) => isNoise(token) && token.end <= coreStart && hasKnowledge(token, 'ontology.boundary.strong'),
  )
  const localStart = boundary?.end ?? price.start
  const written = tokens.filter((token) => token.kind === '玩法' && token.start >= localStart)
  if (written.length > 0) return { gameplay: written.at(-1), localGameplayCount: written.length }

  // 平特 above 鼠50 虎100: under a play that takes it, the bare sign names none.
  const inherited = inheritedGameplay(span)
  const sources = inherited ? tokens.filter(({ kind }) => kind !== '生肖') : tokens
  const terms = playsMeant(sources, lyingWithin(row.message.terms, start, end))
  const values = new Set(terms.map(({ canonicalValue }) => canonicalValue))
  const [normalized] = values
  const source = values.size === 1 ? tokens.find(({ id }) => terms[0]?.sourceTokenIds.includes(id)) : undefined
  const meant = source && normalized !== undefined ? changedToken(source, { normalized }) : undefined
  return { gameplay: inherited ?? meant, localGameplayCount: values.size }
}

/** The play before the span, where it takes these selections. */
function inheritedGameplay(span: OpenSpan): SemanticEvidence | undefined {
  const { row, selections, coreStart } = span
  const titles = titlesOfPrices(row.prices)
  const gameplay = gameplayTokens(row.message).findLast(
    (token) => token.end <= coreStart && !isLocallyOwnedPostfixGameplay(token) && !titles.has(token),
  )
  const capability = executableCapability(gameplay?.normalized)
  // 包红波100元 包单50元: such a play names all that it takes.
  if (!gameplay || !capability || capability.family === 'package-attribute') return undefined

  const isTaken =
    (takesCount(capability, selections.length) || capability.grouping.defaultKind === 'fixed-groups') &&
    selections.every((selection) => acceptsSelection(capability, selection))
  return isTaken && !pricesZodiacNumbers(span) ? gameplay : undefined
}

const titlesOfPrices = oncePer((prices: readonly PricedAmount[]) => new Set(prices.map(({ title }) => title)))

/** 鼠各号10: a price for the numbers of a sign leaves the play behind. */
const pricesZodiacNumbers = ({ row, tokens }: OpenSpan): boolean =>
  tokens.some(
    (token) =>
      pricingMarkers(row.message).has(token) &&
      (PER_NUMBER_MARKERS.has(token.raw) || PER_NUMBER_MARKERS.has(token.normalized)),
  )

const PER_NUMBER_MARKERS: ReadonlySet<string> = new Set(
  '各数 各号 各码 数各 号各 码各 各个数 各个号 各个码 每个数 每个号 每个码 每数各 每号各 每码各'.split(' '),
)

/** 各 */
export const pricesEachSelection = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'pricing.per-selection', 'ontology.pricing.per-selection')

// What makes a row of the spans

/** The span has its selections, one play at most, and no price for groups without a play. */
function isWhole({ message, hasMarkerOnlyPrice }: PriceRow, span: PricedSpan): boolean {
  const { tokens, selections, precedingSelections, gameplay, localGameplayCount } = span
  if (selections.length === 0 || localGameplayCount > 1) return false
  if (!gameplay && tokens.some((token) => pricingMarkers(message).has(token) && /[组注]/.test(token.raw))) return false

  const leavesAttributes =
    precedingSelections.some(({ kind }) => kind === '属性') && precedingSelections.length > selections.length
  return !hasMarkerOnlyPrice || !leavesAttributes
}

/** One pair of neighbours with nothing between them is enough. */
function hasCleanGap(row: PriceRow, spans: readonly PricedSpan[]): boolean {
  const isMarked = row.extendedLocalSequence || row.hasMarkerOnlyPrice || row.prefixGameplayThenDefaultNumberSiblings
  return spans.some((span, place) => {
    const next = spans[place + 1]
    const gap = next && row.message.sourceText.slice(span.end, next.start)
    return gap !== undefined && ((isMarked ? LIST_GAP : BLANK_GAP).test(gap) || isNeutralGap(gap))
  })
}

const LIST_GAP = /^[\s.,，。、;；:：*＊\\]*$/
const BLANK_GAP = /^\s*$/

/** Says nothing, not even 01@10 or 01&02. */
export const isNeutralGap = (text: string): boolean => isSemanticNeutralConnectorSurface(text) && !/[@&]/.test(text)
