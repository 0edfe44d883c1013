/*
 * Checks that searching with a form of the pattern chosen for the text gives the same matches as
 * the full pattern. The tests share one global expression, so its lastIndex carries over between
 * calls and matters to the results.
 */
import { expect, test } from 'vitest'
import {
  execWithLexicalPreflight,
  matchAllWhen,
  matchAllWithLexicalPreflight,
  selectLexicalPattern,
} from './lexical-preflight'
import { EACH_MARKER } from './pricing-markers'
import { AMOUNT_TEXT } from './written-amounts'

const PRICE = new RegExp(`(?<marker>${EACH_MARKER})\\s*/?(?<amount>${AMOUNT_TEXT})`, 'dgu')

// The flag says whether another expression is chosen; when false, the very same object comes back.
test.each([
  ['01.02各10，鼠肖每个号五十 胆码各5组 =3组各5', true],
  ['01各/10', true],
  ['01各一个10 各1个10', false],
  ['鼠一号10', false],
  ['1个号20', false],
])('%s: the form that is chosen finds the same', (text, small) => {
  expect(selectLexicalPattern(text, PRICE) !== PRICE).toBe(small)
  expect(matchAllWithLexicalPreflight(text, PRICE)).toEqual([...text.matchAll(PRICE)])
})

test('a pattern without a marker has one form', () => {
  const amount = new RegExp(AMOUNT_TEXT, 'gu')
  expect(selectLexicalPattern('各10', amount)).toBe(amount)
})

// Starting at 5 skips the marker at 2 and finds those at 8 and 14, leaving lastIndex alone.
test('one match after another, from the place of the pattern on', () => {
  const text = '01各10 02各20 03各30'
  PRICE.lastIndex = 5
  expect(matchAllWithLexicalPreflight(text, PRICE).map(({ index }) => index)).toEqual([8, 14])
  expect(PRICE.lastIndex).toBe(5)

  // Each exec call moves lastIndex on; the failing third one resets it to 0.
  expect(execWithLexicalPreflight(text, PRICE)?.[2]).toBe('20')
  expect(execWithLexicalPreflight(text, PRICE)?.[2]).toBe('30')
  expect(execWithLexicalPreflight(text, PRICE)).toBeUndefined()
  expect(PRICE.lastIndex).toBe(0)
})

// The emoji fills two code units, so the second empty match lies at 2.
test('empty matches do not stop the search, not even at an emoji', () => {
  expect(matchAllWithLexicalPreflight('😀各', /(?=各|😀)/gu).map(({ index }) => index)).toEqual([0, 2])
})

test('what cannot be found is not looked for', () => {
  expect(matchAllWhen('各10', false, PRICE)).toEqual([])
  expect(matchAllWhen('各10', true, PRICE)).toHaveLength(1)
})
