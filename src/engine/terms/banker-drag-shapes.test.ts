/*
 * Checks which token lists resolve to one side, in what order its numbers come, and which lists
 * give undefined.
 */
import { expect, test } from 'vitest'
import { written } from '../evidence/tokens-for-tests'
import { resolveAuthorityBankerDragSide } from './banker-drag-shapes'

test.each([
  ['号码〈01〉 号码〈49〉', 'number', '01 49'],
  ['属性〈1尾〉 属性〈单数〉', 'attribute', '01 11 21 31 41 03 05'], // no number twice
  ['生肖〈鼠〉 生肖〈牛〉', 'zodiac', '07 19 31 43 06 18 30'],
])('%s is a side', (note, kind, firstNumbers) => {
  // Seven values are enough to show that 单数 adds 03 and 05 without repeating 01.
  const side = resolveAuthorityBankerDragSide(written(note))
  expect(side?.sourceKind).toBe(kind)
  expect(side?.expandedValues.slice(0, 7).join(' ')).toBe(firstNumbers)
})

test.each(['', '号码〈01〉 生肖〈鼠〉', '号码〈50〉', '号码〈1〉', '生肖〈猫〉', '属性〈1尾〉 属性〈紫波〉'])(
  '%s is none',
  (note) => expect(resolveAuthorityBankerDragSide(written(note))).toBeUndefined(),
)
