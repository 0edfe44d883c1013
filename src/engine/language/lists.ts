/**
 * What is read from each item: `items.map(read)`, for lists that are handed on to many functions. When V8 compiles a
 * function, the lists that `map` makes there change their inner form. All code that was compiled for the old form is then
 * thrown away and compiled again, which took a fifth of the time of the first pastes. Lists from here have one form.
 */
export function mapped<Item, Result>(items: readonly Item[], read: (item: Item, place: number) => Result): Result[] {
  const results: Result[] = []
  let place = 0
  for (const item of items) {
    results.push(read(item, place))
    place += 1
  }
  return results
}

/** Puts an item behind those that stand under its key. */
export function enter<Key, Item>(lists: Map<Key, Item[]>, key: Key, item: Item): void {
  const list = lists.get(key)
  if (list) list.push(item)
  else lists.set(key, [item])
}

/** Under each key the items that have it, in their order. */
export function grouped<Key, Item>(
  items: Iterable<Item>,
  keyOf: (item: Item) => Key,
): ReadonlyMap<Key, readonly Item[]> {
  const lists = new Map<Key, Item[]>()
  for (const item of items) enter(lists, keyOf(item), item)
  return lists
}

/** Under each key the items that name it, in their order; one that names it twice stands there once. */
export function listsByKey<Item>(
  entries: readonly (readonly [keys: readonly string[], item: Item])[],
): ReadonlyMap<string, readonly Item[]> {
  const lists = new Map<string, Item[]>()
  for (const [keys, item] of entries) {
    for (const key of keys.length > 1 ? new Set(keys) : keys) enter(lists, key, item)
  }
  return lists
}

/** The lists of the items, one after another: `flatMap` in a fraction of its time. */
export function joined<Item, Member>(
  items: readonly Item[],
  membersOf: (item: Item) => readonly Member[],
): readonly Member[] {
  const first = items[0]
  if (first !== undefined && items.length === 1) return membersOf(first)

  const members: Member[] = []
  for (const item of items) for (const member of membersOf(item)) members.push(member)
  return members
}

/** In the order in which they first occur; the very same list where none occurs twice. */
export function eachOnce<Item>(items: readonly Item[]): readonly Item[] {
  if (items.length < 2) return items
  const once = new Set(items)
  return once.size < items.length ? [...once] : items
}

/** The list in stretches of one length; what is left over makes the last. */
export const inStretches = <Item>(items: readonly Item[], length: number): readonly (readonly Item[])[] =>
  Array.from({ length: Math.ceil(items.length / length) }, (_, place) =>
    items.slice(place * length, (place + 1) * length),
  )

/** `findLast` for lists that only grow: each question goes on where the one before has ended. */
export function lastSoFar<Item>(holds: (item: Item) => boolean): (list: readonly Item[]) => Item | undefined {
  const known = new WeakMap<readonly Item[], { count: number; last: Item | undefined }>()
  return (list) => {
    const seen = known.get(list) ?? { count: 0, last: undefined }
    if (seen.count === 0) known.set(list, seen)
    for (let item = list[seen.count]; item !== undefined; item = list[seen.count]) {
      if (holds(item)) seen.last = item
      seen.count += 1
    }
    return seen.last
  }
}

/** The item of a list that has no other. */
export const sole = <Item>(items: readonly Item[]): Item | undefined => (items.length === 1 ? items[0] : undefined)

/** How often each of them occurs. */
export function countsOf<Item>(items: readonly Item[]): ReadonlyMap<Item, number> {
  const counts = new Map<Item, number>()
  for (const item of items) counts.set(item, (counts.get(item) ?? 0) + 1)
  return counts
}

/** The value that all of them have; none where they differ. */
export function onlyValue<Item, Value>(items: readonly Item[], valueIn: (item: Item) => Value): Value | undefined {
  const values = mapped(items, valueIn)
  return values.every((value) => value === values[0]) ? values[0] : undefined
}

/** How many members of a list the test holds for, when it holds for none behind the first that fails. */
export function countWhile<Member>(list: readonly Member[], holds: (member: Member) => boolean): number {
  let low = 0
  let high = list.length
  while (low < high) {
    const middle = (low + high) >> 1
    const member = list[middle]
    if (member !== undefined && holds(member)) low = middle + 1
    else high = middle
  }
  return low
}
