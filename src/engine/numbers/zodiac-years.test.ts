import { beforeEach, expect, test, vi } from 'vitest'

const D = 'F9E88CF5FDA67E62CA06F60B620AF2D6BA2D3A4804DAE3AE32398CDDA860E8B0'
const HORSE = '马蛇龙兔虎牛鼠猪狗鸡猴羊马蛇龙兔虎牛鼠猪狗鸡猴羊马蛇龙兔虎牛鼠猪狗鸡猴羊马蛇龙兔虎牛鼠猪狗鸡猴羊马'
const OWN_ID = `number-attributes:own-${HORSE}:${D}`

/** The engine's numbers as page and worker load them. */
async function load(storedZodiacTable: string | null = null) {
  const { engineStartValues } = await import('./start-values')
  engineStartValues.storedZodiacTable = storedZodiacTable
  const { installZodiacYears } = await import('./zodiac-years')
  installZodiacYears()
  const provider = globalThis.VorlikAnnualContextRuntime
  if (!provider?.contextOf || !provider.contextAt || !provider.contexts) throw new Error('not installed')
  return {
    ...(await import('./attribute-contexts')),
    provider,
    contextOf: provider.contextOf,
    contexts: provider.contexts,
  }
}

beforeEach(() => {
  globalThis.VorlikAnnualContextRuntime = undefined
  vi.resetModules()
})

test('an open page reads by the new year from midnight on, an older order by its own', async () => {
  vi.setSystemTime(new Date(2027, 1, 5, 23, 59))
  const { numbersForZodiac, activeAnnualAttributeContextId, withAnnualAttributeContext, contexts } = await load()
  const orderId = activeAnnualAttributeContextId()
  expect(orderId).toBe(`number-attributes:2026:${D}`)
  expect(contexts()).toEqual([])

  vi.setSystemTime(new Date(2027, 1, 6))
  expect(numbersForZodiac('马')).toEqual(['02', '14', '26', '38'])
  expect(contexts()).toMatchObject([{ attributeContextId: `number-attributes:2027:${D}`, canonical: { year: 2027 } }])
  expect(withAnnualAttributeContext(orderId, () => numbersForZodiac('马'))).toEqual(['01', '13', '25', '37', '49'])
})

test('the own table is in force in every year, and its id spells it out', async () => {
  vi.setSystemTime(new Date(2027, 2, 10))
  const { zodiacTableOfYear } = await import('./zodiac-table')
  const horse = JSON.stringify(Object.fromEntries(zodiacTableOfYear(2026)))
  vi.resetModules()

  const { activeAnnualAttributeContextId, currentMainZodiac } = await load(horse)
  expect(activeAnnualAttributeContextId()).toBe(OWN_ID)
  expect(currentMainZodiac()).toBe('马')
})

test('tables never leak from one task into another', async () => {
  const { currentMainZodiac, withAnnualAttributeContext } = await load()
  const mainZodiacOf = (id: string) => withAnnualAttributeContext(id, currentMainZodiac)
  const ids = [`number-attributes:2027:${D}`, OWN_ID, `number-attributes:2024:${D}`]
  expect(ids.map(mainZodiacOf)).toEqual(['羊', '马', '龙'])
  expect(() =>
    withAnnualAttributeContext(`number-attributes:2027:${D}`, () => {
      mainZodiacOf(OWN_ID)
      expect(currentMainZodiac()).toBe('羊')
      throw new Error('broken')
    }),
  ).toThrow('broken')
  expect(currentMainZodiac()).toBe('马')
  expect(ids.reverse().map(mainZodiacOf)).toEqual(['龙', '马', '羊'])
})

test.each([
  `number-attributes:own-${HORSE.slice(1)}:${D}`,
  `number-attributes:own-${HORSE.replace('蛇', '马')}:${D}`,
  `number-attributes:own-${HORSE.replace('蛇', '龍')}:${D}`,
  `number-attributes:2027:${D.toLowerCase()}`,
  `number-attributes:27:${D}`,
  `number-attributes:2027:${D}\n`,
  '',
])('%j names no table', async (id) => {
  const { contextOf, provider } = await load()
  expect(() => contextOf(id)).toThrow('订单属性依据不可用，未改用当前属性')
  expect(() => provider.activate(id)).toThrow('订单引用的年度依据不可用，未改用当前年度')
})

test('a context is made once, and a provider of the host stays', async () => {
  const { contextOf, annualNumberAttributes, provider } = await load()
  expect(contextOf(OWN_ID)).toBe(contextOf(OWN_ID))
  expect(annualNumberAttributes()).toBe(annualNumberAttributes())
  await load()
  expect(globalThis.VorlikAnnualContextRuntime).toBe(provider)
})
