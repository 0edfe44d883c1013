// Not built yet.
import type { DetailTab } from '../shell/page-state'
import type { DetailScreen } from './detail-state'

export function setDetailTab(screen: DetailScreen, name: DetailTab): void {}

export function closeDetail(screen: DetailScreen): void {}

/** Tabs, modes, search, closing. */
export function startDetailTabs(screen: DetailScreen): void {}
