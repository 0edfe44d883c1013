// Not built yet.
import type { ManagedLists } from './selection-mode'

/** Odds files out and in. */
export function startPricingExchange(lists: ManagedLists): void {}
