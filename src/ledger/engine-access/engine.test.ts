import { afterEach, expect, test } from 'vitest'
import { attributes, connectEngine, gameplayNameLabel, knownContext } from './engine'
import { CONTEXT_FOR_TESTS, engineForTests } from './engine-for-tests'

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
