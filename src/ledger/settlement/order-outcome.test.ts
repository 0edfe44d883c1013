/*
 * Judges orders of several combinations against one fixed draw and checks the outcome as a whole
 * as well as slice by slice. The helper `linked` builds three pairs out of three signs, while the
 * last table spells its combinations out as text. Expected stakes count 10 for each combination
 * that won, so they stay apart from the total that was paid.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import type { DrawRecord } from '../records/workspace-records'
import { orderOutcome, winningText } from './order-outcome'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

/**
 * The cast will do because judging an order reads only `numbers`: six regular ones and 7 as the
 * special one.
 */
const draw = { numbers: [1, 2, 3, 4, 5, 6, 7] } as unknown as DrawRecord

/** Three groups at 10 each. */
const linked = (selections: readonly [string, string, string], generatedCombinationBetTypes: readonly string[]) => {
  const [a, b, c] = selections
  // The bet types are matched to the pairs by position, so the order ab, ac, bc matters to every
  // caller.
  return bookedOrderForTests({
    gameplay: '二连肖',
    mode: '复式',
    selections,
    combinationSize: 2,
    combinationCount: 3,
    generatedCombinations: [
      [a, b],
      [a, c],
      [b, c],
    ],
    generatedCombinationBetTypes,
    totalAmount: 30,
  })
}

test('each combination is judged as an order of its own', () => {
  // 马 and 蛇 are drawn and 猪 is not, so only the first pair wins: 10 of the 30 paid.
  const order = linked(['马', '蛇', '猪'], ['二连肖带主肖', '二连肖带主肖', '二连肖'])
  const outcome = orderOutcome(order, draw)

  expect(outcome).toMatchObject({ won: true, winningStake: 10, detail: '组合命中', matchedCount: 1 })
  expect(outcome).toMatchObject({ matchedSelections: ['马', '蛇'] })
  expect(
    outcome.ok && outcome.slices?.map(({ fact, outcome }) => [fact.gameplay, fact.totalAmount, outcome.won]),
  ).toEqual([
    ['二连肖带主肖', 10, true],
    ['二连肖带主肖', 10, false],
    ['二连肖', 10, false],
  ])
  expect(winningText('二连肖', outcome)).toBe('中10二连肖')
})

test('when all combinations lose, what was drawn is told all the same', () => {
  // Each pair holds 狗 or 猪, which are not drawn. 蛇 is drawn and sits in two losing pairs, yet is
  // told once.
  const outcome = orderOutcome(linked(['狗', '蛇', '猪'], ['二连肖', '二连肖', '二连肖']), draw)

  expect(outcome).toMatchObject({ won: false, winningStake: 0, detail: '组合未中', matchedCount: 0 })
  expect(outcome).toMatchObject({ matchedSelections: ['蛇'], slices: [{}, {}, {}] })
  expect(winningText('二连肖', outcome)).toBe('未中')
})

/** 01 02 03 are drawn, 30 is not. */
test.each<[string, Partial<LedgerOrder>, string, number]>([
  ['a banker', { gameplay: '三中三', banker: ['01'], drag: ['02', '03', '30'] }, '01-02-03 01-02-30 01-03-30', 10],
  [
    'two pools',
    {
      gameplay: '二中二',
      banker: ['01', '30'],
      drag: ['02', '03'],
      formalFacts: { bankerMode: 'parallel-pools' },
      sourceSelectionSemantics: { groupingKind: 'banker-drag', pricingBasis: 'per-generated-combination' },
    } as unknown as Partial<LedgerOrder>,
    '01-02 01-03 30-02 30-03',
    20,
  ],
])('the combinations of %s are judged without it', (_, members, groups, winningStake) => {
  const generatedCombinations = groups.split(' ').map((group) => group.split('-'))
  const combinationCount = generatedCombinations.length
  // `members` comes last and brings banker and drag, which must not reach the single combinations.
  // For the two pools 01-02 and 01-03 win, 2 × 10 = 20, while both pairs with 30 lose.
  const order = bookedOrderForTests({
    mode: '胆拖',
    selections: ['01', '02', '03', '30'],
    generatedCombinations,
    combinationCount,
    totalAmount: combinationCount * 10,
    ...members,
  })
  expect(orderOutcome(order, draw)).toMatchObject({ ok: true, winningStake })
})
