import { hasKnowledge, idsOf, isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import { countCombinations } from '../../../evidence/roles/banker-drag-groups'
import { semanticSelectionSourceMembers } from '../../../evidence/roles/selection-sources'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isPositiveAmount, relationSelectionKind } from '../../../evidence/token-questions'
import { spanOf } from '../../../evidence/token-ranges'
import type { SelectionKind } from '../../../gameplay/capability-rules'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { mapped } from '../../../language/lists'
import { oncePer } from '../../../language/once-per'
import type { SourceRange } from '../../../language/source-text'
import type { CanonicalConcept, CanonicalEvidenceTerms } from '../../../terms/canonical-term'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import {
  type ClauseBoundaryStrength,
  type ClauseDraft,
  createBlockingIssue,
  createClause,
  createClauseScope,
  createNote,
  createPricingBinding,
  type PricingBindingDraft,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
  type SemanticParentGrouping,
  type SemanticScopeIssue,
} from '../../clause-scope'
import { pricingTerms, sole } from '../../facts/clause-primitives'
import { boundaryFromTokens, boundaryTokensBetween, followingUnit, standsAmong } from '../../facts/clause-tokens'
import { amountTokens, gameplayTokens, selectionTokens } from '../../facts/message-facts'

/** 三中三复式 01.02.03.04各10: one pool and one price, under one play or several. */
export const confirmedSharedSystemPoolScope: ClauseRecogniser = oncePer((message) => {
  const { tokens, terms } = message
  const gameplays = gameplayTokens(message)
  const amount = sole(amountTokens(message))
  if (!amount || systemTerms(message).length === 0) return undefined
  if (!isPriceBesideTitles(message, amount)) return undefined

  const plays = gameplays.flatMap((gameplay) => systemPlay(gameplay) ?? [])
  if (plays.length === 0 || plays.length < gameplays.length) return undefined
  if (!areDistinct(gameplays)) {
    return hasSelectionsBehindEachTitle(message, amount) ? undefined : systemPoolConflictScope(idsOf(gameplays))
  }

  const pool = selectionTokens(message)
  const pools = countedPools(message, plays)
  const kind = soleSelectionKind(pool)
  if (!kind || !pools.every(areDistinct)) return undefined
  const smallest = Math.min(...mapped(pools, ({ length }) => length))
  if (plays.some(({ kinds, chooseCount }) => !kinds.includes(kind) || smallest < chooseCount)) return undefined
  // 01.02.03 复式二中二10 三中三5: the 10 is no part of the pool, whatever it is read as.
  if (standsAmong(amount, pool) || gameplays.some((play) => standsAmong(play, pool))) return undefined

  const poolRange = spanOf(pool)
  const compounds = unresolvedSystemCompoundTokens(tokens, terms).filter(({ end }) => end <= poolRange.start)
  if (compounds.length > 0) {
    const issue = createBlockingIssue('unknown-business-surface', idsOf(compounds), [])
    return { ...systemPoolConflictScope([]), issues: [issue] }
  }
  const titles = spanOf(gameplays)
  const isPoolBesideTitles = poolRange.end <= titles.start || poolRange.start >= titles.end
  const isClosed = isPoolBesideTitles && isPositiveAmount(amount) && isInOneRegion(message)
  return isClosed ? ordersOnPools(message, pools, amount) : undefined
})

/** 03.12.25.38=4组 above 07.16.29=1组: each count closes its pool. Where one is missing or wrong, all is one pool. */
function countedPools(message: ClauseMessage, plays: readonly SystemPlay[]): readonly (readonly SemanticEvidence[])[] {
  const selections = selectionTokens(message)
  const counts = tokenIndex(message.tokens)
    .ofKind('期数')
    .filter((token) => hasKnowledge(token, 'ontology.declaration.physical-system-pool-count'))
  const pools = counts.flatMap(({ start, normalized }, place) => {
    const pool = lyingWithin(selections, counts[place - 1]?.end ?? 0, start)
    const isRight = plays.some(({ chooseCount }) => countCombinations(pool.length, chooseCount) === Number(normalized))
    return isRight ? [pool] : []
  })
  return pools.flat().length === selections.length ? pools : [selections]
}

/** Each pool under each of the plays, with the price for each of its combinations. */
function ordersOnPools(
  message: ClauseMessage,
  pools: readonly (readonly SemanticEvidence[])[],
  amount: SemanticEvidence,
): SemanticClauseScope {
  const { sourceText, tokens } = message
  const gameplays = gameplayTokens(message)
  const pool = selectionTokens(message)
  const source = tokens.some(isUnknownSurface)
    ? semanticSelectionSourceMembers(sourceText, pool, tokens)
    : { unknown: [], sourceRange: spanOf(pool) }
  const unit = followingUnit(tokens, amount, sourceText.length)
  const shared = [
    ...idsOf(source.unknown),
    ...sourcesOf(systemTerms(message)),
    ...idsOf([...relationTokens(message), amount, unit, lastRegion(message)]),
  ]
  const rangeWith = ({ end }: SemanticEvidence): SourceRange => ({
    start: source.sourceRange.start,
    end: Math.max(end, source.sourceRange.end, (unit ?? amount).end),
  })
  const orders = gameplays.flatMap((gameplay, place) => {
    const previous = gameplays[place - 1]
    return mapped(
      pools,
      (selections): SiblingOrder => ({
        gameplay,
        selections,
        sourceRange: pools.length > 1 ? spanOf(selections) : rangeWith(gameplay),
        evidenceTokenIds: [gameplay.id, ...idsOf(selections), ...shared],
        boundaryTokens: boundaryTokensBetween(tokens, previous ? rangeWith(previous).end : 0, gameplay.start),
        price: { basis: 'per-generated-combination', amount, unit, sourceRole: 'shared-parent-suffix' },
      }),
    )
  })
  const model = siblingOrders('semantic-shared-system', orders, {
    laterStrength: 'medium',
    grouping: 'multi-tier-linked-zodiac',
  })

  const index = tokenIndex(tokens)
  const counts = index.ofKind('期数').filter((token) => hasKnowledge(token, 'ontology.declaration.fixed-group-count'))
  const declared = [...counts, ...index.ofKind('合计')]
  const unknown = createBlockingIssue('unknown-business-surface', idsOf(source.unknown), model.childScopeIds)
  return { ...model, issues: [...(source.unknown.length > 0 ? [unknown] : []), ...ignoredTotals(declared)] }
}

/** Behind all titles, or marked and written before them with nothing but titles to follow: 01.02.03各10 二中二 三中三. */
function isPriceBesideTitles(message: ClauseMessage, amount: SemanticEvidence): boolean {
  const gameplays = gameplayTokens(message)
  const [first] = gameplays
  const last = gameplays.at(-1)
  if (!first || !last || first === last || amount.start >= last.end) return true

  const price = sole(pricingTerms(message.terms, 0, message.sourceText.length))
  const between = lyingWithin(message.tokens, first.end, last.start)
  return (
    price !== undefined &&
    price.sourceRange.end <= amount.start &&
    !between.some((token) => token.kind === '金额' || token.kind === '介词' || isSelectionToken(token))
  )
}

/** Whether the message names one region at most, and not in the middle of its order. */
function isInOneRegion({ tokens }: ClauseMessage): boolean {
  const regions = tokenIndex(tokens).ofKind('彩种')
  const isInside = ({ start, end }: SemanticEvidence): boolean =>
    tokenIndex(tokens).before(start, ...BUSINESS_KINDS) !== undefined &&
    tokenIndex(tokens).after(end, ...BUSINESS_KINDS) !== undefined
  return new Set(regions.map(({ normalized }) => normalized)).size <= 1 && !regions.some(isInside)
}

const BUSINESS_KINDS = ['玩法', '金额', '号码', '生肖', '属性', '尾数'] as const

/** Price markers, commands, and noise that says something. */
function relationTokens({ tokens, terms }: ClauseMessage): readonly SemanticEvidence[] {
  const sources = new Set(sourcesOf(terms))
  return tokens.filter(({ kind, id }) => kind === '介词' || kind === '命令' || (kind === '噪声' && sources.has(id)))
}

/** A pool that is seen and cannot be priced safely: the message stays open. */
export function systemPoolConflictScope(
  evidenceTokenIds: readonly string[],
  clauses: readonly SemanticClause[] = [],
  pricingBindings: readonly ScopePricingBinding[] = [],
): SemanticClauseScope {
  const clauseIds = clauses.map(({ clauseId }) => clauseId)
  return createClauseScope({
    parentScopeId: 'semantic-family-system-parent-1',
    clauses,
    pricingBindings,
    issues: [createBlockingIssue('amount-scope-conflict', evidenceTokenIds, clauseIds)],
  })
}

/** 复X01.02.03: a word that nobody knows, glued to a 复 that stands alone. */
function unresolvedSystemCompoundTokens(
  evidence: readonly SemanticEvidence[],
  canonicalTerms: CanonicalEvidenceTerms,
): readonly SemanticEvidence[] {
  const sources = new Set(sourcesOf(termsOf(canonicalTerms, 'grouping.system-combination')))
  if (sources.size === 0) return []
  const markers = evidence.filter(({ id, raw }) => sources.has(id) && [...raw].length === 1)
  const markerEnds = new Set(markers.map(({ end }) => end))
  return evidence.filter(
    (token) =>
      markerEnds.has(token.start) &&
      /[\p{L}\p{N}]/u.test(token.raw) &&
      (isUnknownSurface(token) || hasKnowledge(token, 'ontology.command.unresolved-business-modifier')),
  )
}

const isUnknownSurface = ({ coverage }: SemanticEvidence): boolean => coverage?.reason === 'unknown-business-surface'

// What the layouts of pools and groups share.

/** One of the orders that a layout finds in a message. */
export interface SiblingOrder
  extends Pick<ClauseDraft, 'sourceRange' | 'evidenceTokenIds' | 'residualRelationCandidateTokenIds'> {
  readonly gameplay: SemanticEvidence
  readonly selections: readonly SemanticEvidence[]
  /** What parts it from the order before it, where that is not all the noise between them. */
  readonly boundaryTokens?: readonly SemanticEvidence[]
  /** Without it the order stays open. */
  readonly price: Pick<PricingBindingDraft, 'term' | 'basis' | 'amount' | 'unit' | 'sourceRole'> | undefined
}

/** A price that several orders have, and all that it is written with. */
interface SharedPrice {
  readonly price: NonNullable<SiblingOrder['price']>
  readonly priceIds: readonly string[]
}

export function sharedPrice(
  message: ClauseMessage,
  price: Omit<SharedPrice['price'], 'unit'>,
  terms: CanonicalEvidenceTerms,
  markers: readonly SemanticEvidence[] = [],
): SharedPrice {
  const { amount } = price
  const unit = followingUnit(message.tokens, amount, message.sourceText.length)
  return {
    price: { unit, ...price },
    priceIds: [...sourcesOf(terms), ...idsOf([...markers, amount, unit, lastRegion(message)])],
  }
}

export interface SiblingFrame {
  readonly firstStrength?: ClauseBoundaryStrength
  readonly laterStrength: ClauseBoundaryStrength
  /** The message, where the noise between two orders parts them. */
  readonly tokens?: readonly SemanticEvidence[]
  /** From where on noise parts the first order from what precedes it. */
  readonly opening?: number | undefined
  /** What the orders are together, where they are one business. */
  readonly grouping?: SemanticParentGrouping['kind']
}

/** Orders under one parent, whose ids begin with the name of their family. */
export function siblingOrders(
  family: string,
  orders: readonly SiblingOrder[],
  { firstStrength = 'weak', laterStrength, tokens = [], opening = 0, grouping }: SiblingFrame,
): SemanticClauseScope {
  const parentScopeId = `${family}-parent-1`
  const clauseId = (place: number): string => `${family}-clause-${place + 1}`
  // Prices are counted by themselves, for open orders have none.
  const priced = orders.filter(({ price }) => price)
  const bindingIds = new Map(priced.map((order, place) => [order, `${family}-pricing-${place + 1}`]))
  const noiseBefore = ({ sourceRange }: SiblingOrder, place: number): readonly SemanticEvidence[] =>
    boundaryTokensBetween(tokens, orders[place - 1]?.sourceRange.end ?? opening, sourceRange.start)
  const clauses = mapped(orders, (order, place) =>
    createClause({
      clauseId: clauseId(place),
      parentScopeId,
      sourceRange: order.sourceRange,
      evidenceTokenIds: order.evidenceTokenIds,
      gameplayTokenIds: [order.gameplay.id],
      selectionTokenIds: idsOf(order.selections),
      pricingBindingIds: [bindingIds.get(order) ?? []].flat(),
      boundaryEvidence: boundaryFromTokens(
        place === 0 ? 'parent-start' : 'shared-child-boundary',
        order.boundaryTokens ?? noiseBefore(order, place),
      ),
      boundaryStrength: place === 0 ? firstStrength : laterStrength,
      contextBindingSource: 'explicit-local',
      relationsLinked: order.price !== undefined,
      residualRelationCandidateTokenIds: order.residualRelationCandidateTokenIds,
    }),
  )
  const pricingBindings = orders.flatMap((order, place) => {
    const { price } = order
    const bindingId = bindingIds.get(order)
    if (!price || bindingId === undefined) return []
    return createPricingBinding({ bindingId, kind: 'local-clause', targetClauseId: clauseId(place), ...price })
  })
  return createClauseScope({
    parentScopeId,
    clauses,
    pricingBindings,
    parentGrouping: grouping && { kind: grouping, childClauseIds: mapped(clauses, (clause) => clause.clauseId) },
    issues: [],
  })
}

/** A note on declared totals, which price nothing. */
export const ignoredTotals = (declared: readonly SemanticEvidence[]): readonly SemanticScopeIssue[] =>
  declared.length > 0 ? [createNote('declared-total-ignored', idsOf(declared))] : []

/** What a play that takes pools asks of one. */
interface SystemPlay {
  readonly chooseCount: number
  readonly kinds: readonly SelectionKind[]
}

export function systemPlay({ normalized }: SemanticEvidence): SystemPlay | undefined {
  const { grouping, selection } = executableCapability(normalized) ?? {}
  const isSystem = grouping?.allowedKinds.includes('system-combination')
  return isSystem && grouping?.chooseCount && selection
    ? { chooseCount: grouping.chooseCount, kinds: selection.acceptedKinds }
    : undefined
}

/** Each title owns what follows it, the last one as far as the price. */
export function hasSelectionsBehindEachTitle(message: ClauseMessage, amount: SemanticEvidence): boolean {
  const titles = gameplayTokens(message)
  return titles.every(
    ({ end }, place) => lyingWithin(selectionTokens(message), end, titles[place + 1]?.start ?? amount.start).length > 0,
  )
}

/** What all selections are; nothing for a mixed list or none. */
export function soleSelectionKind(selections: readonly SemanticEvidence[]): SelectionKind | undefined {
  const [first] = selections
  return first && selections.every(({ kind }) => kind === first.kind) ? relationSelectionKind(first) : undefined
}

/** 复式 */
export const systemTerms = oncePer(
  ({ terms }: ClauseMessage): CanonicalEvidenceTerms => termsOf(terms, 'grouping.system-combination'),
)

export const termsOf = (
  terms: CanonicalEvidenceTerms,
  ...concepts: readonly CanonicalConcept[]
): CanonicalEvidenceTerms => terms.filter(({ concept }) => concepts.includes(concept))

export const sourcesOf = (terms: CanonicalEvidenceTerms): readonly string[] =>
  terms.flatMap(({ sourceTokenIds }) => sourceTokenIds)

export const lastRegion = ({ tokens }: ClauseMessage): SemanticEvidence | undefined =>
  tokenIndex(tokens).ofKind('彩种').at(-1)
