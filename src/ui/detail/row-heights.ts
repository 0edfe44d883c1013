// Not built yet.

/** Sums of heights, of which one can change at a time. */
export interface RowHeights {
  prefix(end: number): number
  set(index: number, height: number): void
  find(offset: number): number
  total(): number
}

export function createHeights(count: number, estimate: number): RowHeights {
  return { prefix: () => 0, set: () => {}, find: () => 0, total: () => 0 }
}
