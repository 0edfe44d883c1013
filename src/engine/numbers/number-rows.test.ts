import { expect, test } from 'vitest'
import { BASE_NUMBER_ATTRIBUTES, buildNumberAttributes } from './number-rows'
import { zodiacTableOfYear } from './zodiac-table'

test('all that 49 is', () => {
  expect(BASE_NUMBER_ATTRIBUTES[48]).toEqual({
    ...{ number: 49, code: '49', zodiac2026: '马', numberElement: '火', waveColor: '绿' },
    ...{ numberSize: '大', parity: '单', halfWave: '绿单', head: 4, tail: 9, tailSize: '大' },
    ...{ digitSum: 13, digitSumTail: 3, digitSumParity: '单', digitSumSize: '大' },
    ...{ middleOrBorder: '边', segment: 7, remainders: { 3: 1, 4: 1, 5: 4, 6: 1, 7: 0 } },
  })
})

// Where a property changes from one number to the next.
test.each([
  ['numberSize', 24, 25, '小', '大'],
  ['middleOrBorder', 12, 13, '边', '中'],
  ['middleOrBorder', 37, 38, '中', '边'],
  ['digitSumSize', 15, 16, '小', '大'],
  ['tailSize', 4, 5, '小', '大'],
  ['segment', 7, 8, 1, 2],
] as const)('%s of %i and %i', (property, before, after, first, second) => {
  expect(BASE_NUMBER_ATTRIBUTES[before - 1]?.[property]).toBe(first)
  expect(BASE_NUMBER_ATTRIBUTES[after - 1]?.[property]).toBe(second)
})

test('a table without a number stops the load', () => {
  const table = new Map([...zodiacTableOfYear(2026)].filter(([zodiac]) => zodiac !== '鼠'))
  expect(() => buildNumberAttributes(table)).toThrow(/^2026 号码属性不完整：7$/)
})
