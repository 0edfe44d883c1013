// Not built yet.
import type { DetailScreen } from './detail-state'

/** Copy, water, share: every tap inside the settlement pane. */
export function startSettlementActions(screen: DetailScreen): void {}
