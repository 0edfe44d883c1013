// Not built yet.

import type { Declarant, LedgerOrder } from '../records/order-records'
import type { Plan } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'

/** Whom a declarant may accept, and who holds which nickname now. */
export interface NicknameAcceptance {
  readonly target: Pick<Declarant, 'id' | 'name' | 'nicknames'>
  readonly owners: ReadonlyMap<string, Declarant>
  readonly options: readonly string[]
}

/** Whose odds count for orders under an accepted nickname. */
export interface AcceptedPricing {
  readonly declarantId: string
  readonly pricingProfileId: string
}

export function nicknameAcceptanceScope(workspace: WorkspaceState, declarantId: string): Plan<NicknameAcceptance> {
  return { ok: false, reason: '尚未实现' }
}

export function acceptedNicknamePricingScope(
  workspace: WorkspaceState,
  declarantId: string,
): Plan<{ accepted: ReadonlySet<string>; primary: string }> {
  return { ok: false, reason: '尚未实现' }
}

export function acceptedPricingByNickname(
  workspace: WorkspaceState,
): Plan<{ owners: ReadonlyMap<string, AcceptedPricing> }> {
  return { ok: true, owners: new Map() }
}

/** Gives each accepted nickname, and the orders under it, to its holder. */
export function reconcileDeclarantOwnership(
  declarants: readonly Declarant[],
  orders: readonly LedgerOrder[],
): { readonly declarants: readonly Declarant[]; readonly orders: readonly LedgerOrder[] } {
  return { declarants, orders }
}
