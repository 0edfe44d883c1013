import { expect, test } from 'vitest'
import { DECLARED_TOTAL_HEAD } from './total-words'

test.each([
  ['合计10', '合计'],
  ['总金额10', '总金额'],
  ['合10', '合'],
  ['组合', undefined],
])('%s opens a total with %s', (text, head) => {
  expect(new RegExp(DECLARED_TOTAL_HEAD, 'u').exec(text)?.[0]).toBe(head)
})
