/*
 * Tests the patterns for message times from three sides: a whole text as a time, a time that needs
 * no context, and the clocks inside a line that begins with a name. Look-alikes stand beside the
 * real ones, because a wrong hit would turn a number and its stake into a time. A last test bounds
 * the cost of long runs.
 */
import { describe, expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import {
  MESSAGE_TIME_GRAMMAR,
  messageTimestampGlyphView,
  qqClocks,
  SELF_IDENTIFYING_TIME_HINT,
  SELF_IDENTIFYING_TIMESTAMP_PATTERN,
} from './message-time'

/**
 * All cases share these patterns, so a g or y flag on one would carry lastIndex from one test into
 * the next.
 */
const { timestamp, unprovenWrapped, datePrefix, clockOnly, clockHint } = MESSAGE_TIME_GRAMMAR

describe('a whole text as a time', () => {
  // Shape alone counts, not the range: 99:99 and 13月45日 9:30 pass. Minutes may be missing behind a
  // date, as in 1月5日 9:, but 9: alone is none.
  test.each([
    ...['12:30', '9:05:33', '1 : 5', '99:99', '下午3:20', '上午 9:30', '１２：３０', '12:30pm', '6/5/2026 8:11 PM'],
    ...['2024年1月5日 上午9:30', '13月45日 9:30', '1月5日 9:', '今天 12:01', '星期天 8:00', '周日8:00'],
    ...['2024-01-05 09:30', '2024/1.5 9:30', '01-05 09:30', '2024-01-05T09:30', '1/5t9:30'],
    ...['2024/01/05 周五 9:30', '2024-01-05(星期五) 9:30', '1月5日 周五 9:30'],
    ...['[12:30]', '【下午 3:20】', '（12:30）', '［ 1月5日 9: ］'],
  ])('%s is one', (text) => {
    // The hint gets the raw text, the pattern below its glyph view, so the hint itself must know
    // full-width １２：３０. The metadata search asks it first and would look for no time where it
    // fails.
    expect(clockHint.test(text)).toBe(true)
    expect(timestamp.test(messageTimestampGlyphView(text))).toBe(true)
  })

  test.each([
    ...['12:30:45:10', '01.05 09:30', '12点30', '2024年1月5日', '9:', '01-0509:30', '123:30'],
    ...['张三 12:30', '[12:30', '(12:30]', '<12:30>'],
  ])('%s is none', (text) => expect(timestamp.test(messageTimestampGlyphView(text))).toBe(false))

  // An opening bracket is needed, whether its partner is missing or of another kind; 12:30] has
  // none.
  test.each([
    ['<12:30>', true],
    ['〔12:30〕', true],
    ['[12:30', true],
    ['(12:30]', true],
    ['12:30]', false],
    ['[12:30] 好', false],
  ])('%s is in doubtful brackets: %s', (text, expected) => expect(unprovenWrapped.test(text)).toBe(expected))

  // Only these are set aside inside a message; the others may be a number with its stake.
  test.each([
    ['下午 3:20', true],
    ['昨天 12:01:', true],
    ['[2024-01-05 9:30]：', true],
    ['1月5日 9:30', true],
    ['12:30', false],
    ['01-05 9:30', false],
  ])('%s speaks for itself: %s', (text, expected) => {
    expect(SELF_IDENTIFYING_TIMESTAMP_PATTERN.test(text)).toBe(expected)
    // Holds in one direction only: the hint may also be true for a text that the pattern then
    // refuses.
    if (expected) expect(SELF_IDENTIFYING_TIME_HINT.test(text)).toBe(true)
  })

  test('a bare clock has no date and a date no clock', () => {
    expect(['12:30', '下午3:20', '1月5日 9:30'].map((text) => clockOnly.test(text))).toEqual([true, false, false])
    // The match takes both blanks along, so the rest begins right at the clock.
    expect(datePrefix.exec('1月5日  9:30')?.[0]).toBe('1月5日  ')
    expect(datePrefix.test('12:30')).toBe(false)
  })
})

// A range includes the blanks before its clock, or starts at the bracket. Without either, as in
// 张三12:30, there is none, nor where a letter follows directly.
test.each([
  ['张三 12:30 10号20元', [' 12:30']],
  ['张三 12:30 李四  下午 1:45', [' 12:30', '  下午 1:45']],
  ['张三 12:30 13:45', [' 12:30', ' 13:45']],
  ['张三 01-05 9:30', [' 01-05 9:30']], // not the clock alone
  ['张三[12:30]', ['[12:30]']],
  ['张三〔12:30 好', ['〔12:30']],
  ['张三 1月5日 9: 好', [' 1月5日 9:']],
  ['张三12:30', []],
  ['张三 12:30好', []],
])('the clocks of %s', (line, clocks) =>
  expect(qqClocks(line).map(({ start, end }) => line.slice(start, end))).toEqual(clocks),
)

test('long runs of blanks, digits and colons cost no more than their length', () => {
  const lines = [
    ...['张三 12:', '张三 1月5日 9:', '[9:'].map((start) => `${start}${' '.repeat(50_000)}x`),
    ...['1 ', '1:', '('].map((unit) => unit.repeat(50_000)),
  ]
  const started = cpuMs()
  for (const line of lines) {
    qqClocks(line)
    // Goes through the whole grammar by its values, so a pattern added there is timed as well.
    for (const pattern of [...Object.values(MESSAGE_TIME_GRAMMAR), SELF_IDENTIFYING_TIMESTAMP_PATTERN])
      pattern.test(line)
  }
  expect(cpuMs() - started).toBeLessThan(500)
})
