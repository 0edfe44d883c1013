/*
 * Checks with random texts that a change, applied to the bytes of the first text, gives the
 * second.
 */
import { array, assert, constantFrom, property } from 'fast-check'
import { test } from 'vitest'
import { textChange } from './text-change'

/**
 * One to four bytes each in UTF-8. The emoji share their first UTF-16 half, so a common beginning
 * can end inside one.
 */
const texts = array(constantFrom('a', 'é', '马', '👍', '👎', '😀')).map((characters) => characters.join(''))

test('what stays of the first text and what is new make the second', () =>
  assert(
    property(texts, texts, texts, texts, (start, before, after, end) => {
      const bytes = Buffer.from(start + before + end)
      const { head, tail, middle } = textChange(start + before + end, start + after + end)
      const made = Buffer.concat([bytes.subarray(0, head), Buffer.from(middle), bytes.subarray(bytes.length - tail)])
      return made.toString() === start + after + end
    }),
  ))
