import { id } from '../records/clock-and-ids'
import { clone } from '../records/frozen-records'
import type { LedgerOrder, SubmissionSource } from '../records/order-records'

/** What the first step found, by kind. The second is refused when a snapshot no longer fits. */
export interface DestructivePlans {
  'clear-ledger': {
    readonly orderCount: number
    readonly sourceCount: number
    readonly riskAdjustmentCount: number
    readonly settlementCount: number
    readonly hasRecords: boolean
    readonly snapshot: string
  }
  'delete-declarants': {
    readonly ids: readonly string[]
    readonly deletionMode: 'declarants' | 'scoped-orders'
    readonly declarantCount: number
    readonly selectedDeclarantCount: number
    readonly declarantNames: readonly string[]
    readonly orderIds: readonly string[]
    readonly orderSnapshots: readonly string[]
    readonly orderCount: number
    readonly totalAmount: number
    readonly declarantSnapshot: string | null
  }
  'delete-order-group': {
    readonly orderId: string
    readonly groupId: string
    readonly orderIds: readonly string[]
    readonly orderCount: number
    readonly totalAmount: number
    readonly expectedSnapshot: string
  }
  'delete-pricing': {
    readonly profileId: string
    readonly profileName: string
    readonly affectedDeclarants: number
  }
  'import-orders': {
    readonly orders: readonly LedgerOrder[]
    readonly submissionSources: readonly SubmissionSource[]
    readonly rejected: number
    readonly issues: readonly ImportIssue[]
  }
}

/** Why an order of a file was not taken. */
export interface ImportIssue {
  readonly code: string
  readonly reason: string
  readonly orderId: string | null
  readonly declarantId?: string | null
  readonly sourceText: string
}

type PlanKind = keyof DestructivePlans

export type DestructivePlan<Kind extends PlanKind> = DestructivePlans[Kind] & {
  readonly ok: true
  readonly token: string
  readonly kind: Kind
}

const plans: { readonly [Kind in PlanKind]: Map<unknown, DestructivePlans[Kind]> } = {
  'clear-ledger': new Map(),
  'delete-declarants': new Map(),
  'delete-order-group': new Map(),
  'delete-pricing': new Map(),
  'import-orders': new Map(),
}

/** A plan can hold the text of the whole ledger, and most previews are never confirmed. */
const KEPT_PLANS = 64

/** Keeps a copy of what was found, under a token that serves once. */
export function createDestructivePlan<Kind extends PlanKind>(
  kind: Kind,
  payload: DestructivePlans[Kind],
): DestructivePlan<Kind> {
  const token = id('plan')
  const kept = plans[kind]
  kept.set(token, clone(payload))
  // Odds profiles hold no ledger text, and any number of them can be chosen and then deleted together.
  if (kind !== 'delete-pricing' && kept.size > KEPT_PLANS) kept.delete(kept.keys().next().value)
  return { ok: true, token, kind, ...clone(payload) }
}

/** What was found, if the token belongs to a plan of that kind; a token of another kind stays good for its own. */
export function consumeDestructivePlan<Kind extends PlanKind>(
  token: unknown,
  kind: Kind,
): DestructivePlans[Kind] | undefined {
  const payload = plans[kind].get(token)
  plans[kind].delete(token)
  return payload
}
