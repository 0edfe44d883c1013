/*
 * Checks how the stake of an order is divided among bet types before odds are known. `slicesOf`
 * judges the order first, hands the outcome to `pricingOutcomeSlices` with the same draw and
 * scope, and writes each slice as won over paid. On the way it checks two rules that hold for
 * every case here, so the tables need only list the slices.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import type { DrawRecord, ImpactScope } from '../records/workspace-records'
import { orderOutcome } from './order-outcome'
import { pricingOutcomeSlices } from './pricing-slices'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

/** `平特一肖 10/20`: of 20 paid for a bet type, 10 won. */
function slicesOf(order: Partial<LedgerOrder>, scope?: ImpactScope): readonly string[] {
  const booked = bookedOrderForTests(order)
  const draw = { numbers: [1, 2, 3, 4, 5, 6, 7] } as unknown as DrawRecord
  const outcome = orderOutcome(booked, draw, scope)
  // A refused order fails the test with its reason, as only a decided outcome can be split.
  if (!outcome.ok) throw new Error(outcome.reason)

  const slices = pricingOutcomeSlices(booked, draw, outcome, scope)
  expect(slices.every(({ won, winningStakeAmount }) => won === winningStakeAmount > 0)).toBe(true)
  // The 平特 and 三中二 slices are worked out anew from the draw, so this catches a split that
  // disagrees with the judgement.
  expect(slices.reduce((sum, slice) => sum + slice.winningStakeAmount, 0)).toBe(outcome.winningStake)
  return slices.map((slice) => `${slice.betType} ${slice.winningStakeAmount}/${slice.validStakeAmount}`)
}

const pairs = [
  ['马', '蛇'],
  ['马', '猪'],
  ['蛇', '猪'],
]
/**
 * Against 1 to 7 these have three, two and one hits. The first becomes 三中二全中 with 10/10; the other
 * two share 三中二, where one of them wins, 10/20.
 */
const triples = [
  ['01', '02', '03'],
  ['01', '02', '30'],
  ['01', '30', '31'],
]

// Where all selections have one bet type, extra money stays with it: 羊 and 蛇 need 20, 30 was paid,
// and the slice is 10/30.
test.each<[string, Partial<LedgerOrder>, ImpactScope, readonly string[]]>([
  ['an order as a whole', { selections: ['07', '08'] }, undefined, ['特码 10/20']],
  [
    'the main zodiac apart',
    { gameplay: '平特', selections: ['羊', '马'] },
    undefined,
    ['平特一肖 0/10', '平特一肖带主肖 10/10'],
  ],
  ['a sign that only the special number has', { gameplay: '平特', selections: ['鼠'] }, 'regular', ['平特一肖 0/10']],
  [
    'more paid than needed',
    { gameplay: '平特', selections: ['羊', '蛇'], totalAmount: 30 },
    undefined,
    ['平特一肖 10/30'],
  ],
  [
    'three hits apart from two',
    {
      gameplay: '三中二',
      selections: ['01', '02', '03', '30', '31'],
      combinationCount: 3,
      generatedCombinations: triples,
      totalAmount: 30,
    },
    undefined,
    ['三中二全中 10/10', '三中二 10/20'],
  ],
  [
    'the special number as the third hit',
    { gameplay: '三中二', selections: ['01', '02', '07'], totalAmount: 10 },
    'all',
    ['三中二全中 10/10'],
  ],
  [
    'a slice for each combination',
    {
      gameplay: '二连肖',
      selections: ['马', '蛇', '猪'],
      combinationCount: 3,
      generatedCombinations: pairs,
      generatedCombinationBetTypes: ['二连肖带主肖', '二连肖带主肖', '二连肖'],
      totalAmount: 30,
    },
    undefined,
    ['二连肖带主肖 10/10', '二连肖带主肖 0/10', '二连肖 0/10'],
  ],
])('%s', (_, order, scope, slices) => expect(slicesOf(order, scope)).toEqual(slices))

// 马 is the main zodiac and 羊 is not, so there are two bet types with 10 each. The remaining 10 of
// the 30 could belong to either, hence the error.
test('money that belongs to no bet type is not shared out by guess', () => {
  expect(() => slicesOf({ gameplay: '平特', selections: ['马', '羊'], totalAmount: 30 })).toThrow(
    '这组订单的总额与各项金额不一致，请核对后兑奖',
  )
})
