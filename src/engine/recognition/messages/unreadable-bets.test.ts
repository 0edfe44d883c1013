import { expect, test } from 'vitest'
import { segmentsOf } from './analyses-for-tests'
import { unreadableBets } from './unreadable-bets'

// A line that nobody can read holds no other, and the lists around it go on.
test.each([
  ['三中三01.02.03各10\n包紫波100\n04.05.06各10', ['包紫波100']],
  ['平特鸡100\n小三百', ['小三百']],
  ['包红波50\n单双各，二连肖鼠牛10', ['单双各']],
  ['05 17各10，单双各', ['单双各']],
  ['12各10 单各5 平特鸡50', ['单各5']],
  ['包蓝波\n12各10', ['包蓝波']],
  ['包蓝波\n50，12各10', []],
  ['正码05 17 29 10元', []],
  ['连肖\n鼠牛10', []], // may rule what stands below
])('%s', (text, bets) =>
  expect(
    segmentsOf(text)
      .flatMap(unreadableBets)
      .map(({ start, end }) => text.slice(start, end)),
  ).toEqual(bets),
)
