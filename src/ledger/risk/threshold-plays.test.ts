import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { engineForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import type { RiskAdjustment, ThresholdPlay, ThresholdPlayRisk } from '../records/risk-records'
import { booksForTests, DRAW_FOR_TESTS } from '../workspace/books-for-tests'
import { thresholdPlay } from './threshold-plays'

const REGION = '新澳门六合彩'

beforeEach(() => {
  vi.setSystemTime('2026-10-17T21:35:00+08:00')
  connectEngine(engineForTests())
})
afterEach(() => connectEngine(undefined))

/** Of the signs 马 to 鼠 are drawn, of the tails 1 to 7. */
function riskOf(
  play: ThresholdPlay,
  orders: Partial<LedgerOrder>[],
  ...hedges: Partial<RiskAdjustment>[]
): ThresholdPlayRisk {
  const riskAdjustments = hedges.map((hedge) => ({ region: REGION, family: play, ...hedge }) as RiskAdjustment)
  return thresholdPlay(booksForTests(orders, { draws: [DRAW_FOR_TESTS], riskAdjustments }), REGION, play)
}

/** `马 30 won` */
const told = ({ selections }: ThresholdPlayRisk) =>
  selections.map(({ selection, effectiveStake, won }) => `${selection} ${effectiveStake}${won ? ' won' : ''}`)

const plain = { gameplay: '平特', selections: ['马'], amount: 10 }
const named = { gameplay: '平特带主肖', selections: ['马'], amount: 20 }
const changes = [{ selection: '马', amount: 4 }]
const allocations = [{ orderId: '0', selectionIndex: 0, selection: '马', amount: 4, family: '平特' }] as const
const UNKNOWN = '调单选择包含不同具体玩法，现有记录未确定扣减归属'

test('stakes of both names of a play, the highest first', () => {
  const risk = riskOf('平特', [{ ...plain, selections: ['狗', '马', '猴'] }, named, { ...plain, gameplay: '特肖' }])
  expect(told(risk)).toEqual(['马 30 won', '狗 10', '猴 10'])
  expect(risk.effectiveTotal).toBe(50)
})

const kept = (stake: number) => stake - stake * 0.05 - stake * 1.76

test.each<[string, Partial<LedgerOrder>[], Partial<RiskAdjustment>[], readonly string[], number | null]>([
  ['no hedge', [plain, named], [], ['马 30 won'], kept(30)],
  ['a hedge of one order', [plain, named], [{ changes, allocations }], ['马 26 won'], kept(26)],
  ['an old hedge, all paid alike', [plain, plain], [{ changes }], ['马 16 won'], kept(16)],
  ['an old hedge, paid by different odds', [plain, named], [{ changes }], ['马 26 won'], null],
  ['all is hedged', [plain], [{ changes: [{ selection: '马', amount: 15 }] }], ['马 0 won'], 0],
  ['hedged, though nobody bets on it', [], [{ changes }], ['马 0'], 0],
  ['a hedge of another play', [plain], [{ changes, family: '平尾' }], ['马 10 won'], kept(10)],
])('%s', (_, orders, hedges, selections, housePL) => {
  const risk = riskOf('平特', orders, ...hedges)
  expect(told(risk)).toEqual(selections)
  expect(risk.profitUnavailableReason).toBe(housePL === null ? UNKNOWN : null)
  if (housePL === null) expect(risk.housePL).toBeNull()
  else expect(risk.housePL).toBeCloseTo(housePL)
})

test.each([
  ['the order is written down as its only combination', ['5', '8'], 20 - 0.6 - 17.5],
  ['a tail that was bet on twice', ['5', '5'], 20 - 0.6 - 35],
])('%s', (_, selections, housePL) => {
  const order = { gameplay: '平尾', selections, generatedCombinations: [selections] }
  expect(riskOf('平尾', [order]).housePL).toBeCloseTo(housePL)
})
