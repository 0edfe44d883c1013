import { listsByKey } from '../../language/lists'
import type { SemanticGateLedgerEntry } from './gate-audit'
import { type SignedOrder, semanticCoreOrderBusinessSignature, semanticOrderResultSignature } from './result-signature'

/** One closed piece of business as a stage hands it on. */
export interface SemanticClosureItem {
  readonly closureId: string
  readonly businessSignature: string
}

export interface SemanticPostClosureCheckpoint {
  readonly stage: 'adapter' | 'declarant-policy' | 'submission'
  readonly items: readonly SemanticClosureItem[]
}

/** An order of the session, as far as the audit reads it. */
export interface AuditedOrder extends SignedOrder {
  readonly id: string
}

/** A review item, as far as the audit reads it. */
export interface AuditedReviewItem {
  readonly reviewReasonCode?: string | undefined
  readonly nickname?: string | undefined
  readonly sourceStart?: number | undefined
  readonly sourceEnd?: number | undefined
}

/** What every stage behind the projection handed on in one recognition. */
export interface SemanticAuthorityChainInput {
  /** The closed business of each order. */
  readonly projection: readonly SemanticClosureItem[]
  readonly orders: readonly AuditedOrder[]
  readonly policyOrders: readonly AuditedOrder[]
  readonly policyClassified: readonly AuditedReviewItem[]
}

/** From the projection to the orders that would be submitted. Nothing in a sound recognition. */
export function auditSemanticRecognitionAuthorityChain(
  input: SemanticAuthorityChainInput,
): readonly SemanticGateLedgerEntry[] {
  const { projection, orders, policyOrders } = input
  const adapted = orders.map((order, place) => ({
    closureId: projection[place]?.closureId ?? order.id,
    businessSignature: semanticCoreOrderBusinessSignature(order),
  }))
  const mapping = auditSemanticPostClosureAuthority(projection, [{ stage: 'adapter', items: adapted }])
  // Without an agreement the policy hands on the very same orders.
  return policyOrders === orders ? mapping : [...mapping, ...policyAudit(input)]
}

/** From here on, each order is a closure of its own. */
function policyAudit(input: SemanticAuthorityChainInput): readonly SemanticGateLedgerEntry[] {
  const replaced = replacedOrderIds(input)
  const itemsOf = (orders: readonly AuditedOrder[]): readonly SemanticClosureItem[] =>
    orders
      .filter(({ id }) => !replaced.has(originalId(id)))
      .map((order) => ({ closureId: order.id, businessSignature: semanticOrderResultSignature(order) }))

  const heldBack = heldBackOrderIds(input)
  const items = itemsOf(input.policyOrders)
  return auditSemanticPostClosureAuthority(itemsOf(input.orders), [
    { stage: 'declarant-policy', items },
    { stage: 'submission', items: items.filter(({ closureId }) => !heldBack.has(closureId)) },
  ])
}

/** Where later stages do not keep each closure as often as expected, unchanged, in its order, or add one. */
export function auditSemanticPostClosureAuthority(
  closures: readonly SemanticClosureItem[],
  checkpoints: readonly SemanticPostClosureCheckpoint[],
): readonly SemanticGateLedgerEntry[] {
  const expected = itemsByClosure(closures)
  return checkpoints.flatMap((checkpoint, place) => [
    ...reorderings(checkpoint.items, checkpoints[place - 1]?.items ?? closures, expected),
    ...lossesAndChanges(checkpoint, expected),
    ...additions(checkpoint, expected),
  ])
}

type ItemsByClosure = ReadonlyMap<string, readonly SemanticClosureItem[]>

const itemsByClosure = (items: readonly SemanticClosureItem[]): ItemsByClosure =>
  listsByKey(items.map((item) => [[item.closureId], item]))

/** One breach when closures that both checkpoints hold have changed places. */
function reorderings(
  items: readonly SemanticClosureItem[],
  previousItems: readonly SemanticClosureItem[],
  expected: ItemsByClosure,
): readonly SemanticGateLedgerEntry[] {
  const ids = expectedIds(items, expected)
  const previousIds = expectedIds(previousItems, expected)
  const known = new Set(ids)
  const previouslyKnown = new Set(previousIds)

  const order = ids.filter((id) => previouslyKnown.has(id))
  const previousOrder = previousIds.filter((id) => known.has(id))
  const [clauseId] = previousOrder
  const isKept = previousOrder.every((id, place) => id === order[place])
  return isKept || clauseId === undefined ? [] : [{ clauseId, reasonCode: 'post-closure-order-reordering' }]
}

const expectedIds = (items: readonly SemanticClosureItem[], expected: ItemsByClosure): readonly string[] =>
  items.map(({ closureId }) => closureId).filter((id) => expected.has(id))

function lossesAndChanges(
  { stage, items }: SemanticPostClosureCheckpoint,
  expected: ItemsByClosure,
): readonly SemanticGateLedgerEntry[] {
  const loss = stage === 'submission' ? 'closed-order-submission-exclusion' : `${stage}-closed-order-deletion`
  const found = itemsByClosure(items)
  return [...expected].flatMap(([clauseId, closures]) =>
    closures.flatMap(({ businessSignature }, place) => {
      const item = found.get(clauseId)?.[place]
      if (!item) return [{ clauseId, reasonCode: loss }]
      const isKept = item.businessSignature === businessSignature
      return isKept ? [] : [{ clauseId, reasonCode: 'post-closure-business-signature-drift' }]
    }),
  )
}

const additions = (
  { stage, items }: SemanticPostClosureCheckpoint,
  expected: ItemsByClosure,
): readonly SemanticGateLedgerEntry[] =>
  [...itemsByClosure(items)].flatMap(([clauseId, found]) =>
    found
      .slice(expected.get(clauseId)?.length ?? 0)
      .map(() => ({ clauseId, reasonCode: `${stage}-unexpected-order-addition` })),
  )

/** Orders in whose place the policy of a declarant put others, which is its right. */
function replacedOrderIds({ orders, policyOrders }: SemanticAuthorityChainInput): ReadonlySet<string> {
  const kept = new Set(policyOrders.map(({ id }) => id))
  const origins = new Set(policyOrders.map(({ id }) => originalId(id)))
  return new Set(orders.map(({ id }) => id).filter((id) => origins.has(id) && !kept.has(id)))
}

/** "order-1-policy-2" stands in the place of "order-1". */
const originalId = (id: string): string => id.replace(/-policy-\d+$/, '')

/** Orders whose declarant has not yet said how they are meant. */
function heldBackOrderIds({ policyOrders, policyClassified }: SemanticAuthorityChainInput): ReadonlySet<string> {
  const open = policyClassified.filter(({ reviewReasonCode }) => reviewReasonCode === 'declarant-policy-unresolved')
  const isHeldBack = (order: AuditedOrder): boolean =>
    open.some((item) => item.nickname === order.nickname && areOverlapping(item, order))
  return new Set(policyOrders.filter(isHeldBack).map(({ id }) => id))
}

/** An end that is not known lies as far away as can be. */
const areOverlapping = (item: AuditedReviewItem, order: AuditedOrder): boolean =>
  (item.sourceStart ?? -Infinity) < (order.sourceEnd ?? Infinity) &&
  (item.sourceEnd ?? Infinity) > (order.sourceStart ?? -Infinity)
