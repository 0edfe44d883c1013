/** Sums of heights, of which one can change at a time. */
interface RowHeights {
  /** How high the rows before this one are together. */
  prefix(end: number): number
  /** A height that was never measured, such as that of a hidden row, changes nothing. */
  set(index: number, height: number): void
  /** The row that contains the offset; the count when it lies behind all of them. */
  find(offset: number): number
  total(): number
}

export function createHeights(count: number, estimate: number): RowHeights {
  const values = new Float64Array(count).fill(estimate)
  // A Fenwick tree: slot i holds the sum of the rows from i − lowbit(i) to i − 1.
  const tree = Float64Array.from({ length: count + 1 }, (_, slot) => estimate * lowbit(slot))

  const prefix = (end: number): number => {
    let sum = 0
    for (let slot = end; slot > 0; slot -= lowbit(slot)) sum += tree[slot] ?? 0
    return sum
  }

  return {
    prefix,
    total: () => prefix(count),
    set(index, height) {
      const known = values[index]
      if (known === undefined || !Number.isFinite(height) || height <= 0) return
      values[index] = height
      for (let slot = index + 1; slot <= count; slot += lowbit(slot)) tree[slot] = (tree[slot] ?? 0) + height - known
    },
    find(offset) {
      if (offset <= 0) return 0
      let row = 0
      let sum = 0
      for (let step = 2 ** Math.floor(Math.log2(count)); step >= 1; step /= 2) {
        const next = sum + (tree[row + step] ?? Number.POSITIVE_INFINITY)
        if (next > offset) continue
        row += step
        sum = next
      }
      return row
    },
  }
}

const lowbit = (slot: number): number => slot & -slot
