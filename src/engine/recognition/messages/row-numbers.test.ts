import { expect, test } from 'vitest'
import { rowNumbersIn } from './row-numbers'

test.each([
  ['1. 05.17各10\n2. 平特鸡100', '1.|2.'],
  ['香港\n1、平特鸡100\n2、05.17各20', '1、|2、'],
  ['1.13.25各10\n2.14.26各10', ''],
  ['1. 平特鸡100\n3. 平特狗100', ''],
])('%j is counted by %j', (text, numbers) =>
  expect(
    rowNumbersIn(text)
      .map(({ start, end }) => text.slice(start, end))
      .join('|'),
  ).toBe(numbers),
)
