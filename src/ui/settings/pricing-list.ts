// Not built yet.
import type { ManagedLists } from './selection-mode'

/** All odds profiles. */
export function renderPricingProfileList(lists: ManagedLists): void {}

export function startPricingList(lists: ManagedLists): void {}
