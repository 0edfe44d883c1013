// Not built yet.
import type { ManagedLists } from './selection-mode'

/** Opens the card that deletes odds profiles, all or none. */
export function openPricingDeletion(lists: ManagedLists, profileIds: readonly string[]): void {}

export function startPricingDeletion(lists: ManagedLists): void {}
