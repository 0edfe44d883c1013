import { expect, test } from 'vitest'
import { CHINESE_ORDER, longestFirst } from './surface-order'

test('the longest surface is tried first, equally long ones as they stand or by pinyin', () => {
  const surfaces = ['组', '各', '各组', '各组合', '按组']
  expect(longestFirst(surfaces)).toEqual(['各组合', '各组', '按组', '组', '各'])
  expect(longestFirst(surfaces, CHINESE_ORDER.compare)).toEqual(['各组合', '按组', '各组', '各', '组'])
})
