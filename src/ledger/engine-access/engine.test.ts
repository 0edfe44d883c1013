import { afterEach, expect, test } from 'vitest'
import { attributes, checkedFormal, connectEngine, gameplayNameLabel, knownContext, mainZodiacForOrder } from './engine'
import { CONTEXT_FOR_TESTS, engineForTests, orderForTests } from './engine-for-tests'
import { type IntakeTiming, withIntakeScope } from './intake-scope'

afterEach(() => connectEngine(undefined))

test('before the engine has loaded a name is refused, not guessed', () => {
  expect(() => gameplayNameLabel('特码')).toThrow('Android共享玩法命名接口未加载，请同步当前离线Semantic制品')
  connectEngine(engineForTests())
  expect(gameplayNameLabel(undefined)).toBe('')
})

test('a zodiac table is known when it is listed or can be made from its id', () => {
  const lastYear = 'number-attributes:2025:for-tests'
  const engine = engineForTests()
  connectEngine({
    ...engine,
    numberAttributes: (number, id) => engine.numberAttributes(number, id === lastYear ? undefined : id),
  })

  const ids = [CONTEXT_FOR_TESTS, lastYear, 'number-attributes:2025:other-data', 'anything', undefined]
  expect(ids.map((id) => knownContext(id))).toEqual([true, true, false, false, false])
})

test('the stand-in knows the numbers as they are drawn', () => {
  connectEngine(engineForTests())
  const told = [1, 13, 20, 32, 49].map((number) => attributes(number))

  expect(told.map(({ code, zodiac2026, halfWave }) => `${code}${zodiac2026}${halfWave}`)).toEqual([
    '01马红单',
    '13马红单',
    '20猪蓝双',
    '32猪绿双',
    '49马绿单',
  ])
})

test('what the engine says or raises goes on to the caller, and is counted', () => {
  const timing = { formalAuditMs: 0, formalAuditCalls: 0 } as IntakeTiming
  withIntakeScope({ activeIntakeTiming: timing }, () => {
    expect(() => checkedFormal(orderForTests())).toThrow('Android Semantic制品未加载')
    connectEngine(engineForTests())
    expect(checkedFormal(orderForTests())).toBe('{"ok":true}')
  })
  expect(timing.formalAuditCalls).toBe(2)
})

/** The stand-in, with the signs of another year for orders that name it or name none. */
function engineOfYear(id: string, signs: string) {
  const engine = engineForTests()
  connectEngine({
    ...engine,
    numberAttributes: (number, contextId) => {
      const row = engine.numberAttributes(number)
      const zodiac2026 = [...signs][(Number(number) - 1) % 12] as NonNullable<typeof row>['zodiac2026']
      return row && (contextId || id) === id ? { ...row, zodiac2026 } : engine.numberAttributes(number, contextId)
    },
  })
}

test('an order keeps its main zodiac when the year turns; one without a table goes with the year', () => {
  engineOfYear('2027', '羊马蛇龙兔虎牛鼠猪狗鸡猴')
  const orders = [CONTEXT_FOR_TESTS, '2027', ''].map((attributeContextId) => ({ attributeContextId }))
  expect(orders.map(mainZodiacForOrder)).toEqual(['马', '羊', '羊'])

  engineOfYear('2028', '猴羊马蛇龙兔虎牛鼠猪狗鸡')
  expect(orders.map(mainZodiacForOrder)).toEqual(['马', '羊', '猴'])
})

test('a table without one is refused', () => {
  engineOfYear('flat', '马蛇龙兔虎牛马蛇龙兔虎牛')
  expect(() => mainZodiacForOrder({ attributeContextId: 'flat' })).toThrow('订单年度主肖无法确定')
})
