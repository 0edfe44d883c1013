/*
 * Checks the rows of the orders pane as a reader sees them: numbers, plays, verdicts and totals.
 * The markup is turned into text and cut into one string per row, so an expectation lists the rows
 * in order. One person with two messages, of three orders and of one, serves the tests of rows.
 */
import { expect, test } from 'vitest'
import type { SettlementOutcome } from '../../ledger/records/settlement-records'
import { viewText } from '../controls/view-for-tests'
import { detailOrdersMarkup, detailWinningText } from './detail-rows'
import { personForTests, wonForTests } from './order-rows-for-tests'

/** Of each row what is seen: the number, the play, what came of it, the text, the total; `|` ends a message. */
function seen(markup: string): string[] {
  // What stands before the first row is dropped by the slice.
  return markup
    .split('<div class="detail-order')
    .slice(1)
    .map((row) => {
      // Hidden numbers go first, together with their digits; stripping tags alone would leave the
      // digits in the text. The second pattern also removes the rest of the opening tag that the
      // split cut through.
      const text = row
        .replace(/<span class="detail-sequence" aria-hidden.*?<\/span>/, '')
        .replace(/^[^>]*>|<[^>]*>/g, ' ')
      return `${text.replace(/\s+/g, ' ').trim()}${row.startsWith(' detail-message-end') ? ' |' : ''}`
    })
}

const order = (groupId: string, gameplay: string, totalAmount: number) => ({ groupId, gameplay, totalAmount })

/**
 * Message a comes to 0.1 + 0.2 + 5, shown as ¥5.3.
 */
const person = personForTests([
  ...[order('a', '特码', 0.1), order('a', '特码', 0.2), order('a', '平特', 5)],
  order('b', '平特', 7),
])

test('a message has one number and one total, and names a play where it changes', () => {
  // The last order is not in the map and falls back to number 1. Its row also has no end mark,
  // because no row follows it.
  const numbers = new Map(['0', '1', '2'].map((id) => [id, 3]))
  expect(seen(viewText(detailOrdersMarkup(person, new Map(), numbers)))).toEqual([
    '3 特码 特码01各10',
    '特码01各10',
    '平特 特码01各10 ¥5.3 |',
    '1 平特 特码01各10 ¥7',
  ])
})

test('rows from the middle know those before them', () => {
  // The total of 9 differs from the real sum, which proves that it is taken from the range. Row 1
  // repeats neither number nor play, as it can see row 0.
  const groups = new Map([['a', { total: 9, lastIndex: 2 }]])
  const rows = detailOrdersMarkup(person, new Map(), new Map(), { start: 1, end: 3, groups })
  expect(seen(viewText(rows))).toEqual(['特码01各10', '平特 特码01各10 ¥9 |'])
})

test('below the play stands what won, or why nobody can tell', () => {
  // Order 1 only waits for its draw and says nothing; order 2 has a further reason, and only that
  // one is told.
  const gates = [
    { code: 'missing-draw', reason: '未开奖' },
    { code: 'missing-odds', reason: '缺赔率' },
  ]
  const outcomes = new Map<string, SettlementOutcome>([
    ['0', wonForTests('01')],
    ['1', { ok: false, gates: gates.slice(0, 1) }],
    ['2', { ok: false, gates }],
  ])
  const markup = viewText(detailOrdersMarkup(person, outcomes, new Map()))
  expect(seen(markup)).toEqual([
    '1 特码 中10特码 特码 01 各10',
    '特码01各10',
    '平特 缺赔率 特码01各10 ¥5.3 |',
    '1 平特 特码01各10 ¥7',
  ])
  expect(markup).toContain('<mark class="detail-order-hit">01</mark>')
})

test('what the play tells already is not told again', () => {
  expect(detailWinningText('中10平特 · 带主肖', '带主肖')).toBe('中10平特')
  expect(detailWinningText('中10平特 · 其他', '其他')).toBe('中10平特 · 其他')
})
