import { expect, test } from 'vitest'
import { withCapturedAnnualAttributeContext } from './attribute-contexts'
import { numberAttributeRecognitionNames, resolveNumbersForCanonicalAttribute } from './number-groups'
import { BASE_NUMBER_ATTRIBUTES } from './number-rows'

const codesOf = (name: string) => resolveNumbersForCanonicalAttribute(name)?.join(' ')

test.each([
  ['金数', '04 05 12 13 26 27 34 35 42 43'],
  ['金', '04 05 12 13 26 27 34 35 42 43'],
  ['绿双', '06 16 22 28 32 38 44'],
  ['小', '01 02 03 04 05 06 07 08 09 10 11 12 13 14 15 16 17 18 19 20 21 22 23 24'],
  ['4余3', '03 07 11 15 19 23 27 31 35 39 43 47'],
  ['7段', '43 44 45 46 47 48 49'],
  ['3门', '19 20 21 22 23 24 25 26 27'],
  ['5门', '38 39 40 41 42 43 44 45 46 47 48 49'],
  ['0头双', '02 04 06 08'],
  ['2合尾', '02 11 20 39 48'],
  ['12合', '39 48'], // two numbers, so 12合各10 costs 20
  ['01合', '01 10'],
  ['0合尾', '19 28 37 46'],
  ['七赤', '03 05 09 10 13 17 23 24 25 27 29 32 34 35 36 37 38 40 42 43 46'],
  ['1合尾', undefined],
  ['合单', undefined],
  ['toString', undefined],
])('%s: %s', (name, codes) => expect(codesOf(name)).toBe(codes))

// Each half is a list of its own, so a slip in one shows against the other.
test.each([
  ['前落码', '后落码'],
  ['内围码', '外围码'],
  ['楼上码', '楼下码'],
  ['左边码', '右边码'],
  ['高码', '底码'],
  ['天玄码', '地机码'],
])('%s and %s share out the 49 numbers', (one, other) => {
  const codes = `${codesOf(one)} ${codesOf(other)}`.split(' ').sort()
  expect(codes).toEqual(BASE_NUMBER_ATTRIBUTES.map(({ code }) => code))
})

test('every name that is read in messages has numbers', () => {
  const names = numberAttributeRecognitionNames()
  expect(new Set(names.slice(-5))).toEqual(new Set('金木水火土'))
  expect(names.filter((name) => !codesOf(name))).toEqual([])
})

const NUMBERS = Object.fromEntries(
  BASE_NUMBER_ATTRIBUTES.map(({ code, zodiac2026, numberElement }) => {
    const numberAttributes = code === '07' || code === '10' ? ['红波', '好码'] : []
    return [code, { zodiac: zodiac2026, fiveElement: numberElement, waveColor: '蓝', numberAttributes } as const]
  }),
)
const CONTEXT = { attributeContextId: 'a', canonical: { year: 2031, canonicalSha256: '', numbers: NUMBERS } }

test('the lists of a context come before the groups', () => {
  withCapturedAnnualAttributeContext(CONTEXT, () => {
    expect(codesOf('红波')).toBe('07 10')
    expect(codesOf('绿波')).toBe('')
    expect(numberAttributeRecognitionNames()).toContain('好码')
  })
})
