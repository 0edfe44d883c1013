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
