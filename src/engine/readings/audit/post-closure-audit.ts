import { listsByKey } from '../../language/lists'
import type { SemanticGateLedgerEntry, SemanticGateStage } from './gate-audit'
import {
  areEqualSignatures,
  type SemanticBusinessResultSignature,
  type SignedOrder,
  semanticOrderResultSignature,
} from './result-signature'

/** One closed piece of business as a stage hands it on. */
export interface SemanticClosureItem {
  readonly closureId: string
  readonly businessSignature: SemanticBusinessResultSignature
}

export interface SemanticPostClosureCheckpoint {
  readonly stage: Extract<SemanticGateStage, 'projection' | 'adapter' | 'facade' | 'declarant-policy' | 'submission'>
  readonly items: readonly SemanticClosureItem[]
}

export interface SemanticPostClosureAudit {
  /** All blocking, all conflicts between stages. */
  readonly ledger: readonly SemanticGateLedgerEntry[]
  readonly adapterClosedOrderDeletionCount: number
  readonly adapterUnexpectedOrderAdditionCount: number
  readonly facadeClosedOrderDeletionCount: number
  readonly declarantPolicyClosedOrderDeletionCount: number
  readonly closedOrderSubmissionExclusionCount: number
  readonly postClosureBusinessSignatureDriftCount: number
  readonly postClosureOrderReorderingCount: number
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
  readonly closureIds: readonly string[]
  readonly projection: readonly SemanticClosureItem[]
  readonly adapter: readonly SemanticClosureItem[]
  readonly resultClosureIds: readonly string[]
  readonly mappingResults: readonly SemanticClosureItem[]
  readonly formalAdapter: readonly SemanticClosureItem[]
  readonly adapterResults: readonly SemanticClosureItem[]
  readonly facadeOrders: readonly AuditedOrder[]
  readonly policyOrders: readonly AuditedOrder[]
  readonly policyClassified: readonly AuditedReviewItem[]
}

/** Whether the stages keep each closure as often as expected, unchanged, in its order, and add none. */
export function auditSemanticPostClosureAuthority(input: {
  readonly closureIds: readonly string[]
  readonly checkpoints: readonly SemanticPostClosureCheckpoint[]
}): SemanticPostClosureAudit {
  const { closureIds, checkpoints } = input
  if (isUntouched(closureIds, checkpoints)) return NO_BREACH

  const expected = new Map<string, number>()
  for (const id of closureIds) expected.set(id, (expected.get(id) ?? 0) + 1)

  const signatures = firstSignatures(checkpoints)
  return auditOf(
    checkpoints.flatMap((checkpoint, place) => {
      const previous = checkpoints[place - 1]
      return [
        ...(previous ? reorderings(checkpoint, previous, expected) : []),
        ...lossesAndChanges(checkpoint, expected, signatures),
        ...additions(checkpoint, expected),
      ]
    }),
  )
}

const NO_BREACH = auditOf([])

/** Every stage has just the expected closures, in their order and as the first one signed them. */
function isUntouched(closureIds: readonly string[], checkpoints: readonly SemanticPostClosureCheckpoint[]): boolean {
  const [first] = checkpoints
  return checkpoints.every(
    ({ items }) =>
      items.length === closureIds.length &&
      items.every(({ closureId, businessSignature }, place) => {
        const signed = first?.items[place]?.businessSignature
        return closureId === closureIds[place] && signed !== undefined && areEqualSignatures(businessSignature, signed)
      }),
  )
}

type Expected = ReadonlyMap<string, number>
type Signatures = ReadonlyMap<string, readonly SemanticBusinessResultSignature[]>

const itemsByClosure = ({
  items,
}: SemanticPostClosureCheckpoint): ReadonlyMap<string, readonly SemanticClosureItem[]> =>
  listsByKey(items.map((item) => [[item.closureId], item]))

/** What each closure was when it was first seen; that is what it must stay. */
function firstSignatures(checkpoints: readonly SemanticPostClosureCheckpoint[]): Signatures {
  const signatures = new Map<string, readonly SemanticBusinessResultSignature[]>()
  for (const checkpoint of checkpoints) {
    for (const [closureId, items] of itemsByClosure(checkpoint)) {
      if (signatures.has(closureId)) continue
      signatures.set(
        closureId,
        items.map(({ businessSignature }) => businessSignature),
      )
    }
  }
  return signatures
}

/** One breach when closures that both checkpoints hold have changed places. */
function reorderings(
  checkpoint: SemanticPostClosureCheckpoint,
  previous: SemanticPostClosureCheckpoint,
  expected: Expected,
): readonly SemanticGateLedgerEntry[] {
  const ids = expectedIds(checkpoint, expected)
  const previousIds = expectedIds(previous, expected)
  const known = new Set(ids)
  const previouslyKnown = new Set(previousIds)

  const order = ids.filter((id) => previouslyKnown.has(id))
  const previousOrder = previousIds.filter((id) => known.has(id))
  const [first] = previousOrder
  const isKept = previousOrder.every((id, place) => id === order[place])
  return isKept || first === undefined ? [] : [breach(checkpoint, first, 'post-closure-order-reordering')]
}

const expectedIds = ({ items }: SemanticPostClosureCheckpoint, expected: Expected): readonly string[] =>
  items.map(({ closureId }) => closureId).filter((id) => expected.has(id))

function lossesAndChanges(
  checkpoint: SemanticPostClosureCheckpoint,
  expected: Expected,
  signatures: Signatures,
): readonly SemanticGateLedgerEntry[] {
  const { stage } = checkpoint
  const loss = stage === 'submission' ? 'closed-order-submission-exclusion' : `${stage}-closed-order-deletion`
  const itemsById = itemsByClosure(checkpoint)
  return [...expected].flatMap(([id, count]) =>
    Array.from({ length: count }).flatMap((_, place) => {
      const item = itemsById.get(id)?.[place]
      if (!item) return [breach(checkpoint, id, loss)]

      const signature = signatures.get(id)?.[place] ?? item.businessSignature
      return areEqualSignatures(signature, item.businessSignature)
        ? []
        : [breach(checkpoint, id, 'post-closure-business-signature-drift')]
    }),
  )
}

function additions(checkpoint: SemanticPostClosureCheckpoint, expected: Expected): readonly SemanticGateLedgerEntry[] {
  const { stage } = checkpoint
  if (stage === 'projection') return []
  return [...itemsByClosure(checkpoint)].flatMap(([id, items]) =>
    items.slice(expected.get(id) ?? 0).map(() => breach(checkpoint, id, `${stage}-unexpected-order-addition`)),
  )
}

const breach = (
  { stage }: SemanticPostClosureCheckpoint,
  clauseId: string,
  reasonCode: string,
): SemanticGateLedgerEntry => ({ clauseId, stage, category: 'layer-contract-conflict', reasonCode, blocking: true })

function auditOf(ledger: readonly SemanticGateLedgerEntry[]): SemanticPostClosureAudit {
  const count = (code: string): number => ledger.filter(({ reasonCode }) => reasonCode === code).length
  return {
    ledger,
    adapterClosedOrderDeletionCount: count('adapter-closed-order-deletion'),
    adapterUnexpectedOrderAdditionCount: count('adapter-unexpected-order-addition'),
    facadeClosedOrderDeletionCount: count('facade-closed-order-deletion'),
    declarantPolicyClosedOrderDeletionCount: count('declarant-policy-closed-order-deletion'),
    closedOrderSubmissionExclusionCount: count('closed-order-submission-exclusion'),
    postClosureBusinessSignatureDriftCount: count('post-closure-business-signature-drift'),
    postClosureOrderReorderingCount: count('post-closure-order-reordering'),
  }
}

/** The same from the projection to the orders that would be submitted. */
export function auditSemanticRecognitionAuthorityChain(input: SemanticAuthorityChainInput): SemanticPostClosureAudit {
  const mapping = auditSemanticPostClosureAuthority({
    closureIds: input.closureIds,
    checkpoints: [
      { stage: 'projection', items: input.projection },
      { stage: 'adapter', items: input.adapter },
    ],
  })
  const formalAdapter = auditSemanticPostClosureAuthority({
    closureIds: input.resultClosureIds,
    checkpoints: [
      { stage: 'projection', items: input.mappingResults },
      { stage: 'adapter', items: input.formalAdapter },
    ],
  })
  return auditOf([...mapping.ledger, ...formalAdapter.ledger, ...downstreamAudit(input).ledger])
}

/** From the adapter on, each order is a closure of its own. */
function downstreamAudit(input: SemanticAuthorityChainInput): SemanticPostClosureAudit {
  const { adapterResults, facadeOrders, policyOrders } = input
  const replaced = replacedOrderIds(input)
  const isKept = (id: string): boolean =>
    !replaced.has(id) && !policyOriginIds(id).some((origin) => replaced.has(origin))
  const itemsOf = (orders: readonly AuditedOrder[]): readonly SemanticClosureItem[] =>
    orders
      .filter(({ id }) => isKept(id))
      .map((order) => ({ closureId: order.id, businessSignature: semanticOrderResultSignature(order) }))

  const expected = adapterResults.filter(({ closureId }) => !replaced.has(closureId))
  const closureIds = expected.map(({ closureId }) => closureId)
  const heldBack = heldBackOrderIds(input)
  const excluded = new Set(closureIds.filter((id) => heldBack.has(id)))
  const policyItems = itemsOf(policyOrders)
  return auditSemanticPostClosureAuthority({
    closureIds,
    checkpoints: [
      { stage: 'adapter', items: expected },
      { stage: 'facade', items: itemsOf(facadeOrders) },
      { stage: 'declarant-policy', items: policyItems },
      { stage: 'submission', items: policyItems.filter(({ closureId }) => !excluded.has(closureId)) },
    ],
  })
}

/** Orders in whose place the policy of a declarant put others, which is its right. */
function replacedOrderIds({ adapterResults, policyOrders }: SemanticAuthorityChainInput): ReadonlySet<string> {
  const origins = new Set(policyOrders.flatMap(({ id }) => policyOriginIds(id)))
  if (origins.size === 0) return origins

  const kept = new Set(policyOrders.map(({ id }) => id))
  return new Set(adapterResults.map(({ closureId }) => closureId).filter((id) => origins.has(id) && !kept.has(id)))
}

/** The orders that "order-1-policy-2" may stand for. */
function policyOriginIds(id: string): readonly string[] {
  if (!id.includes(POLICY_MARK)) return []
  const parts = id.split(POLICY_MARK)
  return parts.slice(1).map((_, place) => parts.slice(0, place + 1).join(POLICY_MARK))
}

const POLICY_MARK = '-policy-'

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
