// Not built yet.

import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { PricingRegistry, PricingTierOption, WorkspaceState } from '../records/workspace-records'
import type { DestructivePlan } from '../workspace/two-step-plans'

export interface PricingSnapshot extends PricingRegistry {
  /** How each bet type is called on screen. */
  readonly labels: Readonly<Record<string, string>>
}

export function pricingSnapshot(state: WorkspaceState): PricingSnapshot {
  return { ...state.pricingProfiles, labels: {} }
}

/** A copy of a profile under a name that no other has. */
export function addPricing(
  state: WorkspaceState,
  sourceProfileId: string,
  name: string,
): Outcome<{ profileId: string }> {
  return refuse(state, '尚未实现')
}

export function renamePricing(state: WorkspaceState, profileId: string, name: string): Outcome {
  return refuse(state, '尚未实现')
}

export function updatePricing(
  state: WorkspaceState,
  profileId: string,
  betType: string,
  field: 'odds' | 'waterPercent',
  value: number | null,
): Outcome {
  return refuse(state, '尚未实现')
}

export function chooseSpecialTier(state: WorkspaceState, profileId: string, option: PricingTierOption): Outcome {
  return refuse(state, '尚未实现')
}

export function previewDeletePricing(
  state: WorkspaceState,
  profileId: string,
): Plan<DestructivePlan<'delete-pricing'>> {
  return { ok: false, reason: '尚未实现' }
}

export function confirmDeletePricing(state: WorkspaceState, token: string): Outcome {
  return refuse(state, '尚未实现')
}
