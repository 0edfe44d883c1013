/** What lists have learned with ES2023. Web views before Chrome 110 lack it, and the app runs from 98 on. */
const LIST_METHODS = {
  toReversed(this: readonly unknown[]) {
    return [...this].reverse()
  },
  toSorted(this: readonly unknown[], compare?: (one: unknown, other: unknown) => number) {
    return [...this].sort(compare)
  },
  toSpliced(this: readonly unknown[], ...change: [start: number, deleteCount: number, ...items: unknown[]]) {
    const copy = [...this]
    copy.splice(...change)
    return copy
  },
  with(this: readonly unknown[], index: number, value: unknown) {
    const place = index < 0 ? this.length + index : index
    if (place < 0 || place >= this.length) throw new RangeError('Invalid index')
    const copy = [...this]
    copy[place] = value
    return copy
  },
}

for (const [name, method] of Object.entries(LIST_METHODS)) {
  if (name in Array.prototype) continue
  // Defined, not assigned: a loop over the members of a list must not meet them.
  Object.defineProperty(Array.prototype, name, { value: method, writable: true, configurable: true })
}

export {}
