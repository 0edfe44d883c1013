import { expect, test } from 'vitest'
import {
  anyOf,
  escapeRegexSurface,
  LINE_BREAK,
  LINE_BREAK_BUT_LONE_CR,
  type PastedRange,
  PUNCTUATION_OR_SPACE,
  RESERVED_BUSINESS_SYMBOL,
  type SourceRange,
} from './source-text'

test('a written form matches itself and nothing else', () => {
  const surface = '1.(a|b)*[^$]{2}+?\\'
  expect(new RegExp(`^${escapeRegexSurface(surface)}$`, 'u').test(surface)).toBe(true)
  expect(new RegExp(escapeRegexSurface('1.5'), 'u').test('105')).toBe(false)
})

test('a piece of surfaces matches each of them, and nowhere without any', () => {
  expect('1.5 105'.match(new RegExp(anyOf(['05', '1.5']), 'gu'))).toEqual(['1.5', '05'])
  expect('01'.match(new RegExp(anyOf([]), 'u'))).toBeNull()
})

test('CR LF is one line break; a CR alone is one only where it counts', () => {
  const text = '一\r\n二\r三\u2028四'
  expect(text.split(new RegExp(LINE_BREAK, 'u'))).toEqual(['一', '二', '三', '四'])
  expect(text.split(new RegExp(LINE_BREAK_BUT_LONE_CR, 'u'))).toEqual(['一', '二\r三', '四'])
})

test.each([
  [' ，。… ', true, false],
  ['~ - /', true, true],
  ['{}', false, true], // calculates or groups, but is no common punctuation
  ['@', false, false],
  ['各', false, false],
])('"%s"', (text, punctuation, reserved) => {
  expect([PUNCTUATION_OR_SPACE.test(text), RESERVED_BUSINESS_SYMBOL.test(text)]).toEqual([punctuation, reserved])
})

test('a place in the whole text is not taken for one in a message', () => {
  const inMessage: SourceRange = { start: 0, end: 2 }
  // @ts-expect-error The offsets count from different starts.
  const inPastedText: PastedRange = inMessage
  expect(inPastedText).toBe(inMessage)
})
