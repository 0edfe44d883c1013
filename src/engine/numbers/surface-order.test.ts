import { expect, test } from 'vitest'
import { longestFirst } from './surface-order'

test('the longest surface is tried first, equally long ones as they stand', () => {
  expect(longestFirst(['组', '各', '各组', '各组合', '按组'])).toEqual(['各组合', '各组', '按组', '组', '各'])
})
