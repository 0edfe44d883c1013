// Not built yet.
import type { DetailScreen } from './detail-state'

/** True when the menu was open. */
export function closeOrderGroupActions(screen: DetailScreen, forget = true): boolean {
  return false
}

/** 修改, 插入订单, 删除: the menu of a row that was held. */
export function startOrderMenu(screen: DetailScreen): void {}
