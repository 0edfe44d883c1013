import { expect, test } from 'vitest'
import { nothingFound } from '../findings'
import { setUpScan } from '../scan-setup'
import { beginsList, independentPriceMarkers, priceValue, sharedContext } from './shared-context'

test.each([
  ['复二三肖 鼠牛虎', '复二三肖'],
  ['复三,四、5 鼠牛虎兔', '复三,四、5'],
  ['复2,3尾', '复2'], // 3尾 is a tail
  ['复三连肖', ''], // 三连肖 is a play with a name of its own
  ['6复三', ''], // a pool of six
  ['三连尾复 2.3.4.5尾', ''], // the tails of the play
  ['鼠各5 复三', '复三'], // 5 is a price
  ['复二三 四复五', '复二三 四 复五'], // 四 is a rank
])('headings of ranks in %s: %s', (text, headings) => {
  const found = nothingFound(sharedContext(setUpScan(text))).typedSystemHeadings
  expect(found.map(({ start, end }) => text.slice(start, end)).join(' ')).toBe(headings)
})

test.each([
  ['家禽、野兽各10', '家禽 野兽'],
  ['三中三合10', ''], // 三合 begins inside 三中三
  ['特码家禽10', '家禽'],
])('words for several zodiacs in %s: %s', (text, words) => {
  const found = nothingFound(sharedContext(setUpScan(text))).zodiacAttributeAliasRanges
  expect(found.map(({ start, end }) => text.slice(start, end)).join(' ')).toBe(words)
})

test('a price is above zero and has an end', () =>
  expect(['10', '千五', '0', '五五', '9'.repeat(400)].map(priceValue)).toEqual([
    '10',
    '1500',
    undefined,
    undefined,
    undefined,
  ]))

test('一个 is a marker behind 三中三 only because of that play', () =>
  expect(independentPriceMarkers(setUpScan('三中三一个10 鼠各5')).map(({ surface }) => surface)).toEqual(['各']))

// A number behind 平尾7尾 or 包红波 that is no price.
test.each([
  ['包红波\n', '18', ' 19各20', true],
  ['包红波\n', '18', '各20', true],
  ['包红波', '09', '', true],
  ['包红波\n', '18', '元', false],
  ['包红波\n', '50', ' 19各20', false],
  ['包红波 ', '18', ' 19各20', false],
])('%j %s%s', (before, number, behind, isListed) => {
  const range = { start: before.length, end: before.length + number.length }
  expect(beginsList(before + number + behind, range)).toBe(isListed)
})
