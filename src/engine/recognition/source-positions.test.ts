/*
 * Pins the two lookups on source offsets: which line an offset is on, and which items lie wholly
 * inside given ranges. The items cover duplicates, an empty range, an endless one and one that is
 * not a number.
 */
import { expect, test } from 'vitest'
import { createSemanticSourceLineResolver, createSourceRangeContainmentIndex } from './source-positions'

test('a line break belongs to the line that it ends, and CR LF is one', () => {
  const text = 'a\r\nb\rc\u2028d\n'
  const lineNumber = createSemanticSourceLineResolver(text)
  expect(Array.from(`${text} `, (_, at) => lineNumber(at)).join('')).toBe('1112233445')
})

// What lies in the ranges comes once, as it stood in the list; an open end lies in none.
const items: readonly (readonly [name: string, start: number, end: number])[] = [
  ['late', 20, 25],
  ['early', 0, 5],
  ['early', 0, 5],
  ['crossing', 4, 12],
  ['empty', 10, 10],
  ['open', 3, Number.POSITIVE_INFINITY],
  ['nowhere', Number.NaN, 5],
]

test.each([
  ['nothing', [], []],
  ['edges count', [[0, 5]], ['early', 'early']],
  [
    'overlapping ranges',
    [
      [0, 12],
      [3, 30],
    ],
    ['late', 'early', 'early', 'crossing', 'empty'],
  ],
  [
    'an item that two ranges cover only together',
    [
      [0, 6],
      [6, 12],
    ],
    ['early', 'early', 'empty'],
  ],
] as const)('%s', (_, ranges, names) => {
  const within = createSourceRangeContainmentIndex(items, ([, start, end]) => ({ start, end }))
  // In the overlapping case both ranges find crossing and empty, yet each comes once, while the
  // two equal early items both stay.
  expect(within(ranges.map(([start, end]) => ({ start, end }))).map(([name]) => name)).toEqual(names)
})
