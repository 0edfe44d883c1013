import { expect, test, vi } from 'vitest'
import { lunarYearAt, storedZodiacTable, validateZodiacTable, ZODIAC_TEXT, zodiacTableOfYear } from './zodiac-table'

test('the sign of the year holds 01 and four more, the sign before it 02', () => {
  const table = zodiacTableOfYear(2026)
  expect([...table.keys()].join('')).toBe('马蛇龙兔虎牛鼠猪狗鸡猴羊')
  expect(table.get('马')).toEqual([1, 13, 25, 37, 49])
  expect(table.get('羊')).toEqual([12, 24, 36, 48])
  expect([...zodiacTableOfYear(2027).keys()][0]).toBe('羊')
  expect([...zodiacTableOfYear(3).keys()][0]).toBe('猪')
})

test.each([
  [new Date(2026, 1, 16, 23, 59), 2025],
  [new Date(2026, 1, 17), 2026],
  [new Date(2028, 0, 25, 12), 2027],
  [new Date(2028, 0, 26), 2028],
  [new Date(2033, 11, 31), 2033],
  [new Date(2041, 0, 1), 2041], // no new-year day is known from here on
  [new Date(2023, 0, 1), 2023],
])('%s lies in the lunar year %i', (time, year) => expect(lunarYearAt(time)).toBe(year))

const OWN = {
  ...{ 鼠: [7, 19, 31, 43], 牛: [6, 18, 30, 42], 虎: [5, 17, 29, 41], 兔: [4, 16, 28, 40], 龙: [3, 15, 27, 39] },
  ...{ 蛇: [2, 14, 26, 38], 马: [49, 1, 13, 25, 37], 羊: [12, 24, 36, 48], 猴: [11, 23, 35, 47], 鸡: [10, 22, 34, 46] },
  ...{ 狗: [9, 21, 33, 45], 猪: [8, 20, 32, 44] },
}

test('a stored table keeps its order and holds from the next load on', async () => {
  const text = JSON.stringify(OWN)
  expect(storedZodiacTable(text)?.get('马')).toEqual([49, 1, 13, 25, 37])
  expect(ZODIAC_TEXT).toBe('马蛇龙兔虎牛鼠猪狗鸡猴羊')

  vi.resetModules()
  const { engineStartValues } = await import('./start-values')
  engineStartValues.storedZodiacTable = text
  const fresh = await import('./zodiac-table')
  expect(fresh.ZODIAC_TEXT).toBe('鼠牛虎兔龙蛇马羊猴鸡狗猪')
  expect(fresh.MAIN_ZODIAC).toBe('马')
})

test.each([
  [[OWN], '数据格式不对'],
  [{ ...OWN, 龍: [1, 2, 3, 4] }, '有未知生肖：龍'],
  [{ ...OWN, 猪: [8, 20, 32] }, '猪 需要 4 或 5 个号码'],
  [{ ...OWN, 猪: [8, 20, 32, '44'] }, '猪 里有无效号码：44'],
  [{ ...OWN, 猪: [8, 20, 32, 50] }, '猪 里有无效号码：50'],
  [{ ...OWN, 猪: [8, 20, 32, 0] }, '猪 里有无效号码：0'],
  [{ ...OWN, 猪: [8, 20, 32, 49] }, '号码 49 重复了'],
  [{ 马: OWN.马 }, '12 个生肖都要填'],
  [{ ...OWN, 马: [1, 13, 25, 37] }, '必须正好一个生肖带 5 个号（其余 4 个）'],
  [OWN, undefined],
])('%j: %s', (table, fault) => {
  expect(validateZodiacTable(table)).toBe(fault)
  expect(storedZodiacTable(JSON.stringify(table)) === undefined).toBe(fault !== undefined)
})

test.each([null, '', '{', 'null', '7'])('%j is no table', (text) => expect(storedZodiacTable(text)).toBeUndefined())
