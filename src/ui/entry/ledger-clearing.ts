// Not built yet.
import type { EntryScreen } from './entry-state'

/** 清空账单, in two steps. */
export function startLedgerClearing(screen: EntryScreen): void {}
