/*
 * Loads the engine with a stored zodiac table and checks that both recognition and number
 * attributes follow it.
 */
import { expect, test } from 'vitest'
import { attributes, loadedEngine } from './engine'
import { loadEngine } from './load-engine'

// The table of a 蛇 year: 01 is 蛇, 02 龙 and so on.
const ZODIACS = '蛇龙兔虎牛鼠猪狗鸡猴羊马'
/**
 * Index 0 gets 01, 13, 25, 37 and 49. For index 1 the fifth would be 50, which the filter drops.
 */
const table = [...ZODIACS].map((zodiac, index) => {
  return [zodiac, [1, 13, 25, 37, 49].map((first) => first + index).filter((number) => number <= 49)]
})

test('orders are read by the table that the user stored, and say so', async () => {
  await loadEngine(JSON.stringify(Object.fromEntries(table)))

  const { orders } = JSON.parse(loadedEngine().recognize('新澳 特码 蛇各10'))
  expect(orders).toMatchObject([{ selections: ['01', '13', '25', '37', '49'], amount: 10 }])
  expect(orders[0].attributeContextId).toMatch(/^number-attributes:own-蛇龙兔虎/)
  expect(attributes(2).zodiac2026).toBe('龙')
}, 60_000)
