import {
  APPROVED_ANNOTATION,
  hasKnowledge,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type Tokens,
} from '../../evidence/evidence-token'
import { matchedSemanticGroupRanges, type SemanticGroupRangeFacts } from '../../evidence/roles/bracket-groups'
import { semanticLocallyProvenPricingConnectorIds } from '../../evidence/roles/price-connectors'
import { isSemanticPeripheralRoleFreeResidual } from '../../evidence/roles/role-free-residuals'
import { tokenIndex } from '../../evidence/token-index'
import { isNoise, isPositiveAmount, isRegion, isSystemMark } from '../../evidence/token-questions'
import { decimalValue } from '../../gameplay/exact-amounts'
import {
  ANY_BRACKET,
  INLINE_SPACE,
  LINE_BREAK,
  LINE_BREAK_CHARACTER,
  masked,
  ONLY_INLINE_SPACE,
} from '../../language/source-text'
import {
  type CanonicalEvidenceTerm,
  type CanonicalEvidenceTerms,
  isPricingTerm,
  sourceIdsOf,
  termsOf,
} from '../../terms/canonical-term'
import {
  resolveSemanticPostfixRegionReplicationFact,
  type SemanticPostfixRegionReplicationFact,
} from '../../terms/region-replication'
import { type ClauseMessage, changedMessage, lyingWithin } from '../clause-message'
import type { SemanticClauseScope } from '../clause-scope'
import { changedToken } from '../equal-copies'
import { isAboveDraw } from '../facts/clause-primitives'
import {
  amountTokens,
  gameplayTokens,
  orderTokens,
  positiveAmounts,
  selectionTokens,
  tokensWithoutNoise,
} from '../facts/message-facts'
import { contradictingMarkers, type PricedMarker, pricedMarkers, repeatedMarkers } from './priced-markers'

/** A message, and what of it the layouts see. Worked out once; no pass refreshes it. */
export interface PrefilteredMessage {
  /** Every token and term. Connectors that a price proves are annotations here. */
  readonly message: ClauseMessage
  /** The tokens and terms that the model is built from. */
  readonly core: ClauseMessage
  readonly postfixRegionReplication?: SemanticPostfixRegionReplicationFact
  /** A last number above 49, which only declares a total. */
  readonly bareDeclarationTokenIds: ReadonlySet<string>
  /** Price markers with the amounts that they directly price. */
  readonly pricedMarkers: readonly PricedMarker[]
  /** Markers that share an amount and contradict one another. */
  readonly incompatibleSharedAmountPricing: readonly PricedMarker[]
  /** A price said twice: markers and amounts of the repetition. */
  readonly equivalentPricingEvidenceTokenIds: ReadonlySet<string>
}

/** Puts right what the layouts made of the core, with a look at the whole message. */
export type CorrectionPass = (filtered: PrefilteredMessage, model: SemanticClauseScope) => SemanticClauseScope

/** Takes out of a message what would mislead the layouts: repeated titles and prices, declarations, copied regions. */
export function prefilterMessage(given: ClauseMessage): PrefilteredMessage {
  const message = withProvenConnectors(given)
  const { sourceText, tokens } = message

  const postfixRegionReplication = resolveSemanticPostfixRegionReplicationFact(sourceText, tokens)
  const copiedRegionIds = new Set(postfixRegionReplication?.consumedTokenIds)
  const bareDeclarationTokenIds = idsOf(bareDeclarations(message))
  const repeatedTitleIds = idsOf([...titlesRepeatedAtOnce(message), ...titlesRepeatedAtEnd(message)])
  const kept = without(tokens, copiedRegionIds, bareDeclarationTokenIds, repeatedTitleIds)

  const parting = partingMarkers(message)
  const terms = keeping(
    message.terms,
    (term) => !parting.has(term) && !term.sourceTokenIds.some((id) => copiedRegionIds.has(id)),
  )
  const priced = changedMessage(message, { terms })
  const markers = pricedMarkers(priced)
  const repetitions = repeatedMarkers(priced, markers)
  const repeatedTerms = new Set(repetitions.map(({ term }) => term))
  const coreTerms = keeping(terms, (term) => !repeatedTerms.has(term))
  const repeatedPriceIds = new Set(repetitions.flatMap(({ term, amount }) => [...term.sourceTokenIds, amount.id]))
  const unitsOfLineAbove = idsOf(unitsBelowPrices(changedMessage(message, { terms: coreTerms }), kept))

  return {
    message,
    core: changedMessage(message, {
      tokens: without(kept, repeatedPriceIds, unitsOfLineAbove),
      terms: coreTerms,
    }),
    ...(postfixRegionReplication && { postfixRegionReplication }),
    bareDeclarationTokenIds,
    pricedMarkers: markers,
    incompatibleSharedAmountPricing: contradictingMarkers(priced),
    equivalentPricingEvidenceTokenIds: repeatedPriceIds,
  }
}

const idsOf = (tokens: Tokens): ReadonlySet<string> => new Set(tokens.map(({ id }) => id))

const without = (tokens: Tokens, ...withheld: readonly Pick<ReadonlySet<string>, 'has' | 'size'>[]): Tokens => {
  const lists = withheld.filter(({ size }) => size > 0)
  return lists.length > 0 ? keeping(tokens, ({ id }) => !lists.some((ids) => ids.has(id))) : tokens
}

/** The items that may stay; the very same list where all may. */
const keeping = <Item>(items: readonly Item[], mayStay: (item: Item) => boolean): readonly Item[] =>
  items.every(mayStay) ? items : items.filter(mayStay)

/** 01=各10: a connector that a price proves says nothing more. */
function withProvenConnectors(message: ClauseMessage): ClauseMessage {
  const proven = semanticLocallyProvenPricingConnectorIds(message.tokens, message.terms)
  if (proven.size === 0) return message
  const tokens = message.tokens.map((token) =>
    proven.has(token.id) ? changedToken(token, { coverage: APPROVED_ANNOTATION }) : token,
  )
  return { ...message, tokens }
}

/** 三中三:三中三01.02.03各10: all that a title says before the same title opens its order on the same line. */
function titlesRepeatedAtOnce(message: ClauseMessage): Tokens {
  const { tokens } = message
  const gameplays = gameplayTokens(message)
  const repeated = gameplays.filter((title, place) => {
    const next = gameplays[place + 1]
    if (next?.normalized !== title.normalized) return false
    if (next.line !== title.line) return isHeadingOfTitledLine(message, title, next)
    if (tokenIndex(tokens).before(title.start, '金额', ...SELECTION_KINDS)) return false

    const between = lyingWithin(tokens, title.end, next.start)
    if (between.some(({ kind }) => kind === '金额')) return false
    return (
      isPoolBeforeTitle(message, between, next, gameplays[place + 2]) ||
      isRegionRepeated(message, title, between) ||
      (between.every(isNoise) && /[:：]/.test(message.sourceText.slice(title.end, next.start)))
    )
  })
  return repeated.flatMap(({ start, end }) => lyingWithin(tokens, start, end))
}

/** 三连肖 above 鼠牛虎 三连肖各10: the only order of the heading names it once more, behind its selections. */
function isHeadingOfTitledLine(message: ClauseMessage, heading: SemanticEvidence, title: SemanticEvidence): boolean {
  const { tokens } = message
  const between = lyingWithin(tokens, heading.end, title.start)
  const order = between.filter((token) => !isNoise(token))
  return (
    gameplayTokens(message).length === 2 &&
    order.length > 0 &&
    order.every((token) => isSelectionToken(token) && token.line === title.line) &&
    tokenIndex(tokens).after(title.end, ...SELECTION_KINDS) === undefined
  )
}

/** 三中三，复式01.02.03.04三中三各10: the pool stands before the second title, which has no selections of its own. */
function isPoolBeforeTitle(
  message: ClauseMessage,
  between: Tokens,
  title: SemanticEvidence,
  nextTitle: SemanticEvidence | undefined,
): boolean {
  const isPool = between.some(isSelectionToken) && between.some(isSystemMark)
  if (!isPool) return false

  // What touches a price marker is rather its amount.
  const markerEnds = new Set(message.terms.filter(isPricingTerm).map(({ sourceRange }) => sourceRange.end))
  const behind = lyingWithin(selectionTokens(message), title.end, nextTitle?.start ?? message.sourceText.length)
  return behind.every(({ start }) => markerEnds.has(start))
}

/** 新澳特码新澳特码01各10 */
function isRegionRepeated({ tokens }: ClauseMessage, title: SemanticEvidence, between: Tokens): boolean {
  const region = tokenIndex(tokens).before(title.start, '彩种')
  const repetition = between.find(isRegion)
  return (
    region !== undefined &&
    region.normalized === repetition?.normalized &&
    between.every((token) => isRegion(token) || isNoise(token))
  )
}

/** 特码01各10，特码: a title said once more behind its order. */
function titlesRepeatedAtEnd(message: ClauseMessage): Tokens {
  const index = tokenIndex(message.tokens)
  const gameplays = gameplayTokens(message)
  return gameplays.filter((repetition, place) => {
    const title = gameplays.slice(0, place).findLast(({ normalized }) => normalized === repetition.normalized)
    if (!title || index.after(repetition.end, '金额', '彩种', '命令', ...SELECTION_KINDS)) return false
    return closesOrderOf(message, title, repetition)
  })
}

function closesOrderOf(message: ClauseMessage, title: SemanticEvidence, repetition: SemanticEvidence): boolean {
  const { sourceText, tokens } = message
  const between = lyingWithin(tokens, title.end, repetition.start)
  const price = between.findLast(isPositiveAmount)
  if (!price || HARD_STOP.test(sourceText.slice(title.end, repetition.start))) return false
  if (!ONLY_SOFT_SEPARATORS.test(sourceText.slice(price.end, repetition.start))) return false

  // 01各10特码，02各20特码: each title stands behind its own order.
  if (tokenIndex(tokens).before(title.start, '金额') && between.some(isSelectionToken)) return false

  const orderStart = sourceText.slice(0, title.start).search(LAST_STOP) + 1
  return lyingWithin(selectionTokens(message), orderStart, repetition.start).length > 0
}

const HARD_STOP = new RegExp(`[;；。]|${LINE_BREAK_CHARACTER}`, 'u')
const LAST_STOP = /[\n；;。][^\n；;。]*$/
const ONLY_SOFT_SEPARATORS = new RegExp(`^(?:${INLINE_SPACE}|[,，、])*$`, 'u')

/** 特码01各100, then 100 alone on the last line. */
function bareDeclarations(message: ClauseMessage): Tokens {
  const order = orderTokens(message)
  const last = order.at(-1)
  if (!last || !isAboveDraw(last)) return []

  const earlier = order.slice(0, -1)
  const price = earlier.findLast((token) => isAboveDraw(token) || isAmountAboveDraw(token))
  if (!price || earlier.some(({ start }) => start >= price.end)) return []

  const index = tokenIndex(message.tokens)
  const endsOrder = index.before(price.start, '玩法') && index.before(price.start, ...SELECTION_KINDS)
  return endsOrder && message.sourceText.slice(price.end, last.start).includes('\n') ? [last] : []
}

const isAmountAboveDraw = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '金额' && decimalValue(normalized) > 49

/** 01各02各10: the first marker only parts two selections, for the price stands behind the second. */
function partingMarkers(message: ClauseMessage): ReadonlySet<CanonicalEvidenceTerm> {
  const lastAmount = amountTokens(message).at(-1)
  const markers = termsOf(message.terms, 'pricing.per-selection')
  const lastPriced = markers.findLast(({ sourceRange }) => lastAmount && sourceRange.end <= lastAmount.start)
  if (!lastPriced || markers.length < 2) return new Set()

  const visible = tokenIndex(tokensWithoutNoise(message))
  return new Set(
    markers.filter(({ sourceRange, knowledgeIds }) => {
      const follower = visible.after(sourceRange.end)
      return (
        follower !== undefined &&
        isSelectionToken(follower) &&
        follower.start < lastPriced.sourceRange.start &&
        !knowledgeIds.includes('ontology.pricing.per-selection.postfix-quantity')
      )
    }),
  )
}

/** 01各10, then 元02各20 on the next line: the unit belongs to the amount before it. */
function unitsBelowPrices(message: ClauseMessage, kept: Tokens): Tokens {
  const { sourceText, tokens, terms } = message
  const amounts = tokenIndex(positiveAmounts(message))
  return kept.filter((unit) => {
    const amount = unit.kind === '单位' ? amounts.before(unit.start) : undefined
    return (
      amount !== undefined &&
      ONE_LINE_BREAK.test(sourceText.slice(amount.end, unit.start)) &&
      isMarkedPrice(sourceText, terms, amount) &&
      opensBusinessLine(message, unit) &&
      lyingWithin(tokens, amount.end, unit.start).every(isNoise)
    )
  })
}

const ONE_LINE_BREAK = new RegExp(`^${INLINE_SPACE}*${LINE_BREAK}${INLINE_SPACE}*$`, 'u')

const isMarkedPrice = (sourceText: string, terms: CanonicalEvidenceTerms, { start }: SemanticEvidence): boolean =>
  terms.some(
    (term) =>
      isPricingTerm(term) &&
      term.sourceRange.end <= start &&
      ONLY_INLINE_SPACE.test(sourceText.slice(term.sourceRange.end, start)),
  )

/** 元02各20, 元特码 … */
function opensBusinessLine(message: ClauseMessage, unit: SemanticEvidence): boolean {
  const follower = tokenIndex(tokensWithoutNoise(message)).after(unit.end)
  if (follower?.line !== unit.line) return false
  return isRegion(follower) || follower.kind === '玩法' || isSelectionToken(follower)
}

// Brackets

/** The brackets of the message without those that only decorate it. */
export function explicitGroupTopology({ message, core }: PrefilteredMessage): SemanticGroupRangeFacts {
  const observed = matchedSemanticGroupRanges(message.sourceText)
  if (!observed.hasDelimiter) return observed

  const termSources = sourceIdsOf(core.terms)
  const order = orderTokens(message)
  const orderStart = order[0]?.start ?? Number.POSITIVE_INFINITY
  const orderEnd = order.reduce((latest, { end }) => Math.max(latest, end), Number.NEGATIVE_INFINITY)

  /** A bracket outside the order. One that opens in front of it may hold the whole order. */
  const standsApart = (token: SemanticEvidence): boolean =>
    ANY_BRACKET.test(token.raw) &&
    (token.start >= orderEnd || (token.end <= orderStart && !OPENING.test(token.raw))) &&
    !termSources.has(token.id) &&
    isSemanticPeripheralRoleFreeResidual(token)

  const decoration = message.tokens.filter((token) => {
    const isMatched = observed.ranges.some(({ start, end }) => token.start >= start && token.end <= end)
    const isWrapper = hasKnowledge(token, 'ontology.boundary.selection-surface-wrapper')
    return isMatched ? observed.balanced && isWrapper : isWrapper || standsApart(token)
  })
  return matchedSemanticGroupRanges(masked(message.sourceText, decoration))
}

const OPENING = /[(（[【]/
