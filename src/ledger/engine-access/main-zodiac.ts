import type { Zodiac } from '../../engine/numbers/zodiac-table'
import type { FormalOrder } from '../../engine/orders/wire-records'
import { attributes } from './engine'

/** By zodiac table. An id never means another table, so what was counted once stays true. */
const mainZodiacByContext = new Map<string, Zodiac>()

/** The sign that owns five numbers under the order's own zodiac table. Raises when there is none. */
export function mainZodiacForOrder({ attributeContextId }: Pick<FormalOrder, 'attributeContextId'>): Zodiac {
  const known = mainZodiacByContext.get(attributeContextId)
  if (known) return known

  const zodiac = findMainZodiac(attributeContextId)
  if (!zodiac) throw new Error('订单年度主肖无法确定')

  // An order without an id goes by the table in force, which changes with the year.
  if (attributeContextId) mainZodiacByContext.set(attributeContextId, zodiac)
  return zodiac
}

function findMainZodiac(contextId: string): Zodiac | undefined {
  const owned = new Map<Zodiac, number>()
  for (let number = 1; number <= 49; number++) {
    const zodiac = attributes(number, contextId).zodiac2026
    owned.set(zodiac, (owned.get(zodiac) ?? 0) + 1)
  }
  return [...owned].find(([, count]) => count === 5)?.[0]
}
