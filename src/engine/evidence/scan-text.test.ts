import { expect, test } from 'vitest'
import type { SourceRange } from '../language/source-text'
import {
  buildAmountScanText,
  captured,
  capturedIfAny,
  lineFeedLine,
  lineForOffset,
  normalizedText,
  overlaps,
  strongSegmentEnd,
  strongSegmentStart,
} from './scan-text'

test('the scan texts keep every place, and the amount text keeps 。 and ，', () => {
  const message = '12：5.0，买三连·01。x=/'
  expect(normalizedText(message)).toBe('12:5.0,买三连.01.x=/')
  expect(buildAmountScanText(message, normalizedText(message))).toBe('12:5.0，买三连.01。x=/')
})

// Digit by digit, 01各1️⃣0️⃣ would be booked for 1.
test('digits on keycaps are no digits', () => expect(normalizedText('各1️⃣0\u20E3 10')).toBe('各①️⃣⓪\u20E3 10'))

// The replacements turn 下 and 买 into 各. What stands before the numbers of an order is no price marker.
test.each([
  ['帮我各05 12各50', '帮我买05 12各50'],
  ['05各10元，各12.24各20', '05各10元,买12.24各20'],
  ['01 02\n各10 04 05各20', '01 02\n各10 04 05各20'], // here it prices the line above
  ['各10 01 02', '各10 01 02'],
  ['家禽各10，06各5', '家禽各10,06各5'], // here it prices the birds
  ['各三中三01.02.03各10', '买三中三01.02.03各10'],
  ['05 12共各150', '05 12共为150'], // 150 for both
  ['二连肖 鼠牛 1组50', '二连肖 鼠牛 一组50'],
  ['三中三 01.02 1组50', '三中三 01.02 一组50'],
  ['三中三 01 02 1组50', '三中三 01 02 1组50'], // perhaps the third number
  ['01。02。03各2。5', '01.02.03各2.5'],
])('%j', (message, scanText) => expect(normalizedText(message)).toBe(scanText))

test.each([
  ['a\r\nb', [1, 1, 1, 2]],
  ['a\rb', [1, 1, 2]],
  ['a\n\rb', [1, 1, 2, 3]],
  ['a\u2028\u2029b', [1, 1, 2, 3]],
])('lines of %j', (text, lines) => expect(lines.map((_, offset) => lineForOffset(text, offset))).toEqual(lines))

test.each([
  ['鼠10。牛20？虎;兔', 5, '牛20？虎'],
  ['鼠10。牛20', 3, '鼠10'], // a stop ends the segment before it
  ['。鼠', 0, ''],
  ['鼠10', 3, '鼠10'],
])('the segment of %s around %i', (text, offset, segment) =>
  expect(text.slice(strongSegmentStart(text, offset), strongSegmentEnd(text, offset))).toBe(segment),
)

test('a line between line feeds may hold other breaks', () => {
  const text = '鼠\n牛\r虎\n兔'
  expect([0, 1, 3, 6].map((offset) => lineFeedLine(text, offset))).toEqual([
    { start: 0, end: 1 },
    { start: 0, end: 1 },
    { start: 2, end: 5 },
    { start: 6, end: 7 },
  ])
})

test('ranges that touch do not overlap; one without width does inside another', () => {
  const ranges = [{ start: 3, end: 5 }]
  expect(
    [
      [4, 7],
      [5, 7],
      [4, 4],
      [3, 3],
    ].map(([start = 0, end = 0]) => overlaps({ start, end }, ranges)),
  ).toEqual([true, false, true, false])
})

test('a long list overlaps as its members do, in whatever order and however long they are', () => {
  const signs = Array.from({ length: 40 }, (_, index) => ({ start: (index * 7) % 40, end: ((index * 7) % 40) + 1 }))
  const list = [...signs.filter(({ start }) => start % 4 === 0), { start: 9, end: 9 }, { start: 20, end: 31 }]
  const places = Array.from({ length: 42 }, (_, start) => [0, 1, 3].map((length) => ({ start, end: start + length })))
  const apart = (place: SourceRange) => list.some((range) => overlaps(place, [range]))
  expect(places.flat().map((place) => overlaps(place, [...list, ...list]))).toEqual(places.flat().map(apart))
})

test('groups of a match with their places', () => {
  const match = /(?<sign>鼠)(?<unit>元)?(?<again>鼠)/du.exec('牛鼠鼠')
  expect(match && captured(match, 'again')).toEqual({ text: '鼠', start: 2, end: 3 })
  expect(match && capturedIfAny(match, 'unit')).toBeUndefined()
  expect(() => match && captured(match, 'unit')).toThrow()
})
