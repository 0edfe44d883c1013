// Not built yet.
import type { EntryScreen } from './entry-state'

/** Odds for this batch. */
export function renderBatchPricing(screen: EntryScreen): void {}

export function startBatchPricing(screen: EntryScreen): void {}
