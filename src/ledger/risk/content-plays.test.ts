/*
 * Checks how bets on linked signs, tails and numbers are gathered into one row per combination,
 * with its stake and whether it won. Orders go through workspaceOf into books with a single draw,
 * contentPlays reads them, and told flattens the answer to short lines. The order ids in those
 * lines are the places of the orders in the call, counted from 0.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { engineForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { booksForTests, DRAW_FOR_TESTS } from '../workspace/books-for-tests'
import { contentPlays, linkedZodiacFrequencies } from './content-plays'

const REGION = '新澳门六合彩'

beforeEach(() => {
  vi.setSystemTime('2026-10-17T21:35:00+08:00')
  connectEngine(engineForTests())
})
afterEach(() => connectEngine(undefined))

/** 马 to 鼠 are drawn, and the tails 1 to 7. */
const workspaceOf = (...orders: Partial<LedgerOrder>[]): WorkspaceState =>
  booksForTests(
    orders.map((order) => ({ totalAmount: 10, ...order })),
    { draws: [DRAW_FOR_TESTS] },
  )

/** `二连肖 马-猪 20 (0,1) won` */
function told(state: WorkspaceState, selectedTypes?: readonly string[]): readonly string[] {
  return contentPlays(state, REGION, selectedTypes).flatMap(({ betType, rows }) =>
    rows.map(
      ({ selections, contentStake, orderIds, won }) =>
        `${betType} ${selections.join('-')} ${contentStake} (${orderIds})${won ? ' won' : ''}`,
    ),
  )
}

/**
 * Three pairs at 10 each. The two with 马 bear another bet type than 蛇-猪, yet all three count as
 * 二连肖.
 */
const system = {
  gameplay: '平特二连肖',
  mode: '复式',
  selections: ['马', '蛇', '猪'],
  combinationCount: 3,
  generatedCombinations: [
    ['马', '蛇'],
    ['马', '猪'],
    ['蛇', '猪'],
  ],
  generatedCombinationBetTypes: ['二连肖带主肖', '二连肖带主肖', '二连肖'],
  totalAmount: 30,
} as const

test('equal combinations share a row, whatever their order and the name of the play', () => {
  const state = workspaceOf(
    { gameplay: '三连肖', selections: ['猪', '鼠', '马'] },
    { gameplay: '三连肖带主肖', selections: ['鼠', '马', '猪'], amount: 5, totalAmount: 5 },
    { gameplay: '二连平肖带主肖', selections: ['猪', '马'], amount: 7, totalAmount: 7 },
    system,
    { gameplay: '二连尾带零尾', selections: ['5', '0'] },
    { gameplay: '二连尾', selections: ['6', '5'] },
    { gameplay: '二中二', selections: ['10', '09'], region: '香港六合彩' },
  )
  // 马-猪 holds 7 from order 2 and 10 from the system, hence 17. Within a play the higher stake
  // comes first. 0-5 loses because tail 0 was not drawn, and order 6 is left out because it
  // belongs to another region.
  expect(told(state)).toEqual([
    '二连肖 马-猪 17 (2,3)',
    '二连肖 蛇-马 10 (3) won',
    '二连肖 蛇-猪 10 (3)',
    '三连肖 鼠-马-猪 15 (0,1)',
    '连尾 0-5 10 (4)',
    '连尾 5-6 10 (5) won',
  ])
  expect(told(state, ['三连肖'])).toHaveLength(1)
  expect(told({ ...state, draws: [] }).join()).not.toContain('won')
})

test('what the house keeps of a play', () => {
  // The holes skip to places 9 and 12 of CONTENT_PLAYS, so a play inserted before them shifts what
  // is read.
  const [pairs, , , , , , , , , tails, , , unplayed] = contentPlays(
    workspaceOf(system, { gameplay: '连尾', selections: ['8', '9'] }),
    REGION,
  )
  expect(pairs).toMatchObject({ betType: '二连肖', playTotal: 30 })
  // Of the three pairs only 马-蛇 wins, and the house is left with a loss of 7.4.
  expect(pairs?.actualHousePL).toBeCloseTo(30 - 2.4 - 35)
  expect(tails).toMatchObject({ betType: '连尾', playTotal: 10, actualHousePL: null })
  expect(unplayed).toEqual({ betType: '五连尾', rows: [], unresolvedOrders: [], playTotal: 0, actualHousePL: 0 })
})

test('an order that cannot be verified is listed apart', () => {
  const state = workspaceOf(
    { gameplay: '三中三', selections: ['01', '02'] },
    { gameplay: '三中三', selections: ['01', '02', '03'] },
  )
  // Two numbers make no triple, so order 0 gets no row. Its 10 still count in playTotal, which is
  // 20 against 10 in the rows, and the profit becomes null.
  expect(contentPlays(state, REGION, ['三中三'])).toMatchObject([
    {
      playTotal: 20,
      actualHousePL: null,
      rows: [{ contentStake: 10 }],
      unresolvedOrders: [{ orderId: '0', selections: ['01', '02'], totalAmount: 10 }],
    },
  ])
})

test('the stake that hangs on each linked sign', () => {
  const state = workspaceOf(
    system,
    { gameplay: '二连平肖', selections: ['猪', '狗'] },
    { gameplay: '特肖', selections: ['狗'] },
  )
  const frequencies = linkedZodiacFrequencies(state, REGION, contentPlays(state, REGION))
  // 猪 stands in three pairs of 10, two of the system and one with 狗. The 特肖 bet links no signs, so
  // 狗 stays at 10.
  expect(frequencies.map(({ zodiac, includedStake, won }) => `${zodiac} ${includedStake}${won ? ' won' : ''}`)).toEqual(
    ['猪 30', '马 20 won', '蛇 20 won', '狗 10'],
  )
})

test('all triples of the 49 numbers', () => {
  const selections = Array.from({ length: 49 }, (_, index) => String(index + 1).padStart(2, '0'))
  const order = {
    gameplay: '三中三',
    mode: '复式',
    selections,
    combinationCount: 18_424,
    amount: 1,
    totalAmount: 18_424,
  } as const
  const [triples] = contentPlays(workspaceOf(order), REGION, ['三中三'])
  expect(triples?.rows).toHaveLength(18_424)
  // Seven numbers are drawn, but 20 is the count of triples out of six: the special number does
  // not help a 三中三. With seven it would be 35.
  expect(triples?.rows.filter(({ won }) => won)).toHaveLength(20)
})
