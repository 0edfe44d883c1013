import { idsOf, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { mapped } from '../../language/lists'
import { type CanonicalEvidenceTerms, sourcesOf } from '../../terms/canonical-term'
import type { ClauseMessage } from '../clause-message'
import {
  type ClauseBoundaryStrength,
  type ClauseDraft,
  createClause,
  createClauseScope,
  createNote,
  createPricingBinding,
  type PricingBindingDraft,
  type SemanticClauseScope,
  type SemanticParentGrouping,
  type SemanticScopeIssue,
} from '../clause-scope'
import { boundaryFromTokens, boundaryTokensBetween, followingUnit } from '../facts/clause-tokens'
import { lastRegion } from '../facts/message-facts'

/** One of the orders that a layout finds in a message. */
export interface SiblingOrder
  extends Pick<ClauseDraft, 'sourceRange' | 'evidenceTokenIds' | 'residualRelationCandidateTokenIds'> {
  readonly gameplay: SemanticEvidence
  readonly selections: Tokens
  /** What parts it from the order before it, where that is not all the noise between them. */
  readonly boundaryTokens?: Tokens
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
  markers: Tokens = [],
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
  readonly tokens?: Tokens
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
  const noiseBefore = ({ sourceRange }: SiblingOrder, place: number): Tokens =>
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
export const ignoredTotals = (declared: Tokens): readonly SemanticScopeIssue[] =>
  declared.length > 0 ? [createNote('declared-total-ignored', idsOf(declared))] : []
