import { expect, test } from 'vitest'
import { countLabelsIn, rowLabelsIn } from './row-labels'

test.each([
  ['1. 05.17各10\n2. 平特鸡100', '1.|2.'],
  ['香港\n1、平特鸡100\n2、05.17各20', '1、|2、'],
  ['1、05 17各10；2、平特鸡50', '1、|2、'],
  ['（一）平特鸡50\n（二）05 17各10', '（一）|（二）'],
  ['6月14日 05 17各10', '6月14日'],
  ['2026-06-14 20:15 星期三', '2026-06-14 20:15'],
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

test.each([
  ['3码各10：05 17 29', '3码'],
  ['2码各5：05 17\n3个号各10：06 18 30', '2码|3个号'],
  ['3码10元：\n05 17\n29', '3码'],
  ['36码各5：01 02 03', '36码?'],
  ['3个：01 02 03各10\n4个：01 02 03各10', '3个：|4个：?'],
  ['买3个数，5、十七、29，每个数20', '3个数，'],
  ['3码 05 17 29各10', ''],
])('%j counts its numbers with %j', (text, labels) =>
  expect(
    countLabelsIn(text)
      .map(({ start, end, turnsOrder }) => text.slice(start, end) + (turnsOrder ? '?' : ''))
      .join('|'),
  ).toBe(labels),
)
