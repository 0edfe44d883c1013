import { expect, test } from 'vitest'
import { rowLabelsIn } from './row-labels'

test.each([
  ['1. 05.17各10\n2. 平特鸡100', '1.|2.'],
  ['香港\n1、平特鸡100\n2、05.17各20', '1、|2、'],
  ['玩法：平特\n号码：鸡\n金额：100', '玩法：|号码：|金额：'],
  ['1.13.25各10\n2.14.26各10', ''],
  ['1. 平特鸡100\n3. 平特狗100', ''],
])('%j has the labels %j', (text, labels) =>
  expect(
    rowLabelsIn(text)
      .map(({ start, end }) => text.slice(start, end))
      .join('|'),
  ).toBe(labels),
)
