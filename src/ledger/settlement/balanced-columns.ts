// Not built yet.

/** A box of a card; without a count each win takes a line. */
export interface ColumnBox {
  readonly wins: readonly unknown[]
  readonly displayLineCount?: number
}

/** The boxes in order, in columns that are as even as they can be. */
export function columns<Box extends ColumnBox>(groups: readonly Box[], count: number): readonly (readonly Box[])[] {
  return groups.length ? [groups] : []
}
