// Not built yet.
import type { DetailScreen } from './detail-state'

/** The detail or a card as pictures, from top to bottom; with `fullOrders` every order is on them. */
export async function captureDetailLongImage(
  screen: DetailScreen,
  source: HTMLElement,
  fullOrders = false,
): Promise<readonly HTMLCanvasElement[]> {
  return []
}

/** 分享表单图片 below the detail. */
export function startDetailImages(screen: DetailScreen): void {}
