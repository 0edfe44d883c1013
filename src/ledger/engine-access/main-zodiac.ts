// Not built yet.

import type { Zodiac } from '../../engine/numbers/zodiac-table'
import type { FormalOrder } from '../../engine/orders/wire-records'

/** The sign that owns five numbers under the order's own zodiac table. Raises when there is none. */
export function mainZodiacForOrder(order: Pick<FormalOrder, 'attributeContextId'>): Zodiac {
  throw new Error('订单年度主肖无法确定')
}
