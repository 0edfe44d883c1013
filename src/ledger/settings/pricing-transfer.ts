// Not built yet.

import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { PricingProfile, PricingRule, WorkspaceState } from '../records/workspace-records'

export const PRICING_TRANSFER_MAX_BYTES = 1024 * 1024
export const PRICING_TRANSFER_FORMAT = 'vorlik-pricing-profiles'

/** The file in which odds go from device to device. */
export interface PricingTransfer {
  readonly format: typeof PRICING_TRANSFER_FORMAT
  readonly version: 1
  readonly profiles: readonly {
    readonly name: string
    readonly rules: Readonly<Record<string, PricingRule>>
  }[]
}

/** Made once for each file, so that preview and confirmation give the same profiles. */
export interface PricingImportIdentity {
  readonly token: string
  readonly now: string
}

export function parsePricingProfilesTransfer(text: string): Plan<{ transfer: PricingTransfer }> {
  return { ok: false, reason: '尚未实现' }
}

export function exportPricingProfiles(
  state: WorkspaceState,
  profileIds: readonly string[],
): Plan<{ transfer: PricingTransfer }> {
  return { ok: false, reason: '尚未实现' }
}

export function preparePricingProfilesImport(
  state: WorkspaceState,
  transfer: PricingTransfer,
  identity: PricingImportIdentity,
): Outcome<{ added: readonly PricingProfile[]; renames: readonly { readonly from: string; readonly to: string }[] }> {
  return refuse(state, '尚未实现')
}
