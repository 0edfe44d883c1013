/*
 * Takes the results of the runtime's own list methods as the standard, removes those methods,
 * loads the replacements and expects the same results.
 */
import { expect, test } from 'vitest'

test('an old web view gets the missing list methods, and they do what the real ones do', async () => {
  const names = ['toReversed', 'toSorted', 'toSpliced', 'with'] as const
  const real = names.map((name) => [name, Object.getOwnPropertyDescriptor(Array.prototype, name) ?? {}] as const)
  const use = () => {
    const list = [10, 9, 1]
    // `toSpliced(1)` gives [10], since a count that was left out removes the rest.
    return [
      list.toReversed(),
      list.toSorted(),
      list.toSorted((a, b) => a - b),
      list.toSpliced(1),
      list.toSpliced(-2, 1, 7, 8),
      list.with(-1, 5),
      list,
      Object.keys(Object.getPrototypeOf(list)),
    ]
  }
  const expected = use()

  for (const name of names) Reflect.deleteProperty(Array.prototype, name)
  try {
    expect(use).toThrow(TypeError)
    // Imported only after the deletion, because the module skips names that the prototype still
    // has.
    await import('./language-shims')
    expect(use()).toEqual(expected)
    expect(() => [1].with(1, 2)).toThrow(RangeError)
  } finally {
    for (const [name, descriptor] of real) Object.defineProperty(Array.prototype, name, descriptor)
  }
})
