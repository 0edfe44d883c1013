// Not built yet.
import type { PendingNavigationItem } from '../../engine/orders/wire-records'
import type { EntryScreen } from './entry-state'

export function pendingNavigationTargets(screen: EntryScreen): readonly PendingNavigationItem[] {
  return []
}

export function syncPendingNavigationState(screen: EntryScreen): void {}

/** 上一条, 下一条, and every tap on a place in the result. */
export function startPendingNavigation(screen: EntryScreen): void {}
