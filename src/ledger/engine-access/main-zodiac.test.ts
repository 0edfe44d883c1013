/*
 * Checks how an order's main zodiac is found and remembered while the connected engine changes its
 * tables. The remembered signs belong to the module, so they outlast both a new connection and the
 * clean-up after each test.
 */
import { afterEach, expect, test } from 'vitest'
import { connectEngine } from './engine'
import { CONTEXT_FOR_TESTS, engineForTests } from './engine-for-tests'
import { mainZodiacForOrder } from './main-zodiac'

afterEach(() => connectEngine(undefined))

/** The stand-in, with the signs of another year for orders that name it or name none. */
function engineOfYear(id: string, signs: string) {
  const engine = engineForTests()
  connectEngine({
    ...engine,
    numberAttributes: (number, contextId) => {
      const row = engine.numberAttributes(number)
      // Number 49 falls on index 0 again, so the first of twelve different signs owns five
      // numbers.
      const zodiac2026 = [...signs][(Number(number) - 1) % 12] as NonNullable<typeof row>['zodiac2026']
      return row && (contextId || id) === id ? { ...row, zodiac2026 } : engine.numberAttributes(number, contextId)
    },
  })
}

test('an order keeps its main zodiac when the year turns; one without a table goes with the year', () => {
  engineOfYear('2027', '羊马蛇龙兔虎牛鼠猪狗鸡猴')
  const orders = [CONTEXT_FOR_TESTS, '2027', ''].map((attributeContextId) => ({ attributeContextId }))
  expect(orders.map(mainZodiacForOrder)).toEqual(['马', '羊', '羊'])

  // The sign for 2027 now comes from memory; only the order without an id is counted anew.
  engineOfYear('2028', '猴羊马蛇龙兔虎牛鼠猪狗鸡')
  expect(orders.map(mainZodiacForOrder)).toEqual(['马', '羊', '猴'])
})

test('a table without one is refused', () => {
  // Each sign stands twice, so 马 owns nine numbers and the others eight: none has five.
  engineOfYear('flat', '马蛇龙兔虎牛马蛇龙兔虎牛')
  expect(() => mainZodiacForOrder({ attributeContextId: 'flat' })).toThrow('订单年度主肖无法确定')
})
