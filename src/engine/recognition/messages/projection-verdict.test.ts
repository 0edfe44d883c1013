/*
 * Checks when failed clauses may be tolerated in a pasted text. The verdict tests run notes
 * through segments, analyses and clause outcomes, while the two isolation tests need only a text
 * and a range, which they cut from a string with bars.
 */
import { expect, test } from 'vitest'
import type { SemanticNonBusinessEntry } from '../recognition-records'
import { analysed, pastedText, segmentsOf } from './analyses-for-tests'
import { clauseOutcomesOf } from './clause-outcomes'
import { hasClosedAngleGroupIsolation, hasStrongClauseIsolation, isProjected } from './projection-verdict'

function isProjectedText(...notes: readonly string[]): boolean {
  const segments = segmentsOf(...notes)
  const analyses = analysed(segments)
  // With no entries of chat passed in, a text without a single projection can only come out false.
  return isProjected(pastedText(segments), analyses, clauseOutcomesOf(analyses), [])
}

test.each([
  ['01各10', true],
  ['01各10。05', true], // an order without a price, with a strong mark before it, leaves the other alone
  ['01各10 05', false],
  ['01各10。三中三05.06各10', false],
  ['05', false],
  ['马上到', false],
])('%s: %s', (text, is) => expect(isProjectedText(text)).toBe(is))

test('an order without a price leaves the messages of others alone', () =>
  expect(isProjectedText('甲：01各10', '乙：05')).toBe(true))

const entry: SemanticNonBusinessEntry = {
  sourceMessageId: '',
  sourceRange: { start: 0, end: 2 },
  nickname: '甲',
  reasonCode: 'ordinary-chat',
}

test('a text of nothing but chat is done; one of which nothing is known is not', () => {
  expect(isProjected('哈哈', [], [], [entry])).toBe(true)
  expect(isProjected('哈哈', [], [], [])).toBe(false)
})

// The clause is what stands between the bars.
const placed = (marked: string) => {
  const [before = '', clause = '', after = ''] = marked.split('|')
  return { text: before + clause + after, range: { start: before.length, end: before.length + clause.length } }
}

// In the last row the range is empty at 3. The 。 at 2 closes its left side, but may not close the
// right one too, where ， follows.
test.each([
  ['|05|', true],
  ['01各10。|05|；02', true],
  ['01各10\n|05；|02', true],
  ['01各10，|05|', false],
  ['|05|，02', false],
  ['01。||，02', false],
])('%s stands apart: %s', (marked, stands) => {
  const { text, range } = placed(marked)
  expect(hasStrongClauseIsolation(text, range)).toBe(stands)
})

// In the last row the nearest opener before the range is at 0 and the closer at 6, but searching
// back from 6 finds the angle at 3, so the pair is not its own.
test.each([
  ['01<|05|>02', true],
  ['＜|05|＞', true],
  ['<01><|05|>', true],
  ['<|05|＞', false],
  ['<01>|05|<02>', false],
  ['<|05<|02>', false],
])('%s in its own angles: %s', (marked, stands) => {
  const { text, range } = placed(marked)
  expect(hasClosedAngleGroupIsolation(text, range)).toBe(stands)
})
