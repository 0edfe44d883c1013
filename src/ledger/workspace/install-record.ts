// Not built yet.

import { createDefaultProfile } from '../facts/pricing-rows'
import type { PricingProfile, ReplacementPreset } from '../records/workspace-records'

/** With what a new device starts. */
export interface InstallConfig {
  readonly format: 'vorlik-install-config.v1'
  readonly applicationId: string
  readonly defaultPricingProfile: PricingProfile
  readonly replacements: readonly ReplacementPreset[]
}

export const AndroidInstallConfig: InstallConfig = {
  format: 'vorlik-install-config.v1',
  applicationId: 'com.vorlik.app',
  defaultPricingProfile: createDefaultProfile(),
  replacements: [],
}
