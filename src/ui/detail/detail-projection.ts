// Not built yet.
import type { SettlementProjection } from '../../ledger/settlement/settlement-projection'
import type { DetailProjection, DetailScreen } from './detail-state'

/** What both panes show, worked out of a settled scope. */
export function detailProjection(screen: DetailScreen, settled: SettlementProjection): DetailProjection | undefined {
  return undefined
}
