/*
 * Cuts texts into lines and checks that content, offsets and numbers agree.
 */
import { expect, test } from 'vitest'
import { sourceLines } from './source-lines'

// \n\r is two breaks, so an empty line stands between a and b.
test.each([
  ['', []],
  ['张三:\r\n10号20元\n', ['张三:', '10号20元']],
  ['a\n\rb\u2028c\u2029\r\n', ['a', '', 'b', 'c', '']],
])('%j', (text, raws) => {
  const lines = sourceLines(text)
  expect(lines.map(({ raw }) => raw)).toEqual(raws)
  expect(lines.map(({ start, end }) => text.slice(start, end))).toEqual(raws)
  expect(lines.map(({ line }) => line)).toEqual(raws.map((_, index) => index + 1))
})
