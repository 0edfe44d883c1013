// Not built yet.
import type { ManagedLists } from './selection-mode'

/** The workspace may have lost the profile that is open. */
export function syncPricingProfiles(lists: ManagedLists): void {}

/** The odds of one profile. */
export function renderPricingProfile(lists: ManagedLists): void {}

export function startPricingEditor(lists: ManagedLists): void {}
