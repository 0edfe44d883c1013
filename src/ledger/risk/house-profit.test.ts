import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, CONTEXT_FOR_TESTS, engineForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { booksForTests, DRAW_FOR_TESTS, declarantForTests } from '../workspace/books-for-tests'
import { riskHouseProfit, riskJudges } from './house-profit'

const REGION = '新澳门六合彩'
const NEXT_YEAR = 'number-attributes:2027:for-tests'

beforeEach(() => {
  vi.setSystemTime('2026-10-17T21:35:00+08:00')
  const engine = engineForTests()
  // A year later every sign has the numbers after its own.
  const numberAttributes = (number: number | string, contextId?: string) =>
    contextId === NEXT_YEAR ? engine.numberAttributes(Number(number) - 1) : engine.numberAttributes(number, contextId)
  connectEngine({ ...engine, numberAttributes })
})
afterEach(() => connectEngine(undefined))

function evening(): WorkspaceState {
  const withoutImpact = declarantForTests('甲', { id: 'by the rule', drawImpactEnabled: false })
  return booksForTests([], { draws: [DRAW_FOR_TESTS], declarants: [withoutImpact] })
}

test.each<[string, readonly Partial<LedgerOrder>[], number | null]>([
  ['no stake', [{ totalAmount: 0 }], 0],
  [
    'the main zodiac has odds of its own',
    [{ gameplay: '平特', selections: ['马', '羊'], amount: 100 }],
    200 - 10 - 176,
  ],
  [
    'odds of the order itself do not count',
    [{ gameplay: '特肖', selections: ['鼠'], pricingProfileId: 'B' }],
    10 - 0.8 - 110,
  ],
  [
    'odds that nobody has set',
    [
      { gameplay: '特肖', selections: ['鼠'] },
      { gameplay: '波色', selections: ['红'] },
    ],
    null,
  ],
  ['an order that cannot be judged', [{ gameplay: '二中二', selections: ['01'] }], null],
  ['a total that does not fit', [{ gameplay: '平特', selections: ['马', '羊'], totalAmount: 30 }], null],
])('%s', (_, orders, profit) => {
  const found = riskHouseProfit(evening(), REGION, orders.map(bookedOrderForTests))
  if (profit === null) expect(found).toBeNull()
  else expect(found).toBeCloseTo(profit)
})

test('without a draw nothing is known, unless nothing was staked', () => {
  expect(riskHouseProfit(booksForTests(), REGION, [bookedOrderForTests()])).toBeNull()
  expect(riskHouseProfit(booksForTests(), REGION, [])).toBe(0)
})

test('a bet is judged by the zodiac table of its order, and once for all orders that are alike', () => {
  const judgeOf = riskJudges(evening(), REGION)
  const [judge, twin, later] = [CONTEXT_FOR_TESTS, CONTEXT_FOR_TESTS, NEXT_YEAR].map((attributeContextId) =>
    judgeOf(bookedOrderForTests({ gameplay: '特肖', attributeContextId })),
  )

  expect(judge).toBe(twin)
  expect([judge?.('特肖', ['鼠']), later?.('特肖', ['鼠'])]).toEqual([true, false])
  expect([judge?.('特肖', ['牛']), later?.('特肖', ['牛'])]).toEqual([false, true])
})

test('whether the special number counts is a matter of the play and of the declarant', () => {
  const state: WorkspaceState = {
    ...evening(),
    drawImpactSettings: { version: 'draw-impact-v1', scopes: { 二中二: 'all' } },
  }
  const judgeOf = riskJudges(state, REGION)
  const judges = ['by the setting', 'by the rule'].map((declarantId) =>
    judgeOf(bookedOrderForTests({ gameplay: '二中二', declarantId })),
  )
  expect(judges.map((judge) => judge('二中二', ['01', '07']))).toEqual([true, false])
})
