/*
 * Pins the wording of signed profits, log times and summed hedge lines, each as an input against
 * its expected text. Views of lit-html pass through viewText, so that markup can be compared as a
 * string.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests } from '../../ledger/engine-access/engine-for-tests'
import type { RiskChange, RiskLogEntry, ThresholdPlay } from '../../ledger/records/risk-records'
import { viewText } from '../controls/view-for-tests'
import { playRiskLogText, profitView, riskLogTime } from './risk-texts'

// The label of a play comes from the connected engine, so one must be connected before a log line
// is built.
beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

test.each([
  [0.3, '<span class="won">+0</span>'],
  [-0.5, '<span class="lost">0</span>'],
  [-11951.2, '<span class="lost">-11951</span>'],
  [0, '<span class="">0</span>'],
  [null, '<span class="">—</span>'],
])('a profit of %s', (profit, text) => expect(viewText(profitView(profit))).toBe(text))

test('a time of the log', () => {
  // Month index 9 is October. The time is local, goes out as UTC and is formatted in local time
  // again.
  const midnight = new Date(2026, 9, 18, 0, 5, 9)
  expect(riskLogTime(midnight.toISOString())).toBe('2026/10/18 00:05:09')
  expect(riskLogTime('yesterday')).toBe('时间未知')
})

/**
 * A pair without a number gives a change with no `amount` key at all.
 */
const changes = (...pairs: [string, number?][]): RiskChange[] =>
  pairs.map(([selection, amount]) => ({ selection, ...(amount !== undefined && { amount }) }))

// The refused lines hold a missing amount, a negative one, and two that overflow to Infinity when
// added.
test.each<[ThresholdPlay, RiskChange[], string]>([
  ['平特', changes(['虎', 0.1], ['猴', 50], ['虎', 0.2]), '平特 虎=0.3 猴=50'],
  ['平尾', changes(['3', 20]), '平尾 3尾=20'],
  ['平特', changes(['虎', 10], ['猴']), '平特 调单明细待核对'], // an old record
  ['平特', changes(['虎', 10], ['虎', -5]), '平特 调单明细待核对'],
  ['平特', changes(['虎', Number.MAX_VALUE], ['虎', Number.MAX_VALUE]), '平特 调单明细待核对'],
])('%s %j', (family, hedged, text) =>
  expect(playRiskLogText({ family, changes: hedged } as unknown as RiskLogEntry)).toBe(text),
)
