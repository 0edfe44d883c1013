/*
 * Checks the texts and figures of a settlement card. `project` shapes a sheet into boxes,
 * `winningLines` fits a win into its box, and the two water functions explain the water and place
 * that explanation among the card's lines. Sheets and rows hold only the fields the cases need,
 * and text width is a simple count of characters, so the results can be worked out by hand.
 */
import { expect, test } from 'vitest'
import type { SettlementSheet, WaterRow } from '../records/settlement-records'
import { project, textWithWaterBreakdown, waterBreakdownLines, winningLines } from './settlement-form'

/**
 * Two bet types share one label, and an unknown one gets an empty label.
 */
const label = (betType: string) => ({ 平特: '平特一肖', 平特一肖: '平特一肖', 三中二全中: '三中二全中' })[betType] ?? ''

/** `平特 10`: a slice that won 10. */
const detail = (parentOrderId: string, ...slices: readonly string[]) => ({
  parentOrderId,
  pricingSlices: slices.map((slice) => {
    const [betType, stake] = slice.split(' ')
    return { betType, winningStakeAmount: Number(stake), won: stake !== '0' }
  }),
})

test('a card has a box for each message, with what it won under the names of the screen', () => {
  // Boxes follow `parentOrders`, so b comes first although a leads the details. For b, 平特 10 and
  // 平特一肖 20 meet under one label as 30; a won 0 and lists no wins.
  const sheet = {
    declarantName: '甲',
    orderTotal: 150,
    totalWater: 6,
    houseProfitLoss: -326,
    parentOrders: [
      { parentOrderId: 'b', totalAmount: 100 },
      { parentOrderId: 'a', totalAmount: 50 },
    ],
    details: [detail('a', '平特 0'), detail('b', '平特 10', '三中二全中 5'), detail('b', '平特一肖 20')],
    payoutRows: [{ betType: '平特', winningStakeAmount: 30, effectiveOdds: 2, payoutAmount: 60 }],
  } as unknown as SettlementSheet

  expect(project(sheet, label)).toEqual({
    name: '甲',
    groups: [
      {
        id: 'b',
        sequence: 1,
        amount: 100,
        wins: [
          { betType: '平特一肖', amount: 30 },
          { betType: '三中二全中', amount: 5 },
        ],
      },
      { id: 'a', sequence: 2, amount: 50, wins: [] },
    ],
    total: 150,
    water: 6,
    payouts: [{ betType: '平特一肖', stake: 30, odds: 2, amount: 60 }],
    profit: -326,
  })
  expect(project(sheet, label, '甲 A').name).toBe('甲 A')
})

// Each character is 10 wide, a box 64.
test.each([
  ['100特码', [{ text: '100特码' }]],
  ['10000三中二', [{ text: '10000三' }, { text: '中二' }]],
  ['50平尾零尾吧吧', [{ text: '50平尾零尾吧吧', fontSize: 8.8 }]],
])('%s in its box', (value, lines) => {
  // Five characters take 50 and fit. Eight take 80: one text breaks after six, the other stays
  // whole and shrinks to 11 × 64 / 80 = 8.8.
  expect(winningLines(value, 64, (text) => text.length * 10, 11)).toEqual(lines)
})

test('a box too narrow for anything still gets a character a line', () => {
  expect(winningLines('特码', 0, (text) => text.length, 11)).toEqual([{ text: '特' }, { text: '码' }])
})

/** `特码 1000×4=40` */
const water = (row: string): WaterRow => {
  // 特码 1000×4=40 splits into the bet type, stake 1000, rate 4 percent and water 40.
  const [betType = '', ...numbers] = row.split(/[ ×=]/)
  const [validStakeAmount = 0, waterRatePercent = 0, waterAmount = 0] = numbers.map(Number)
  return { betType, pricingProfileId: 'A', validStakeAmount, waterRatePercent, waterAmount }
}

// Equal rates add their stakes, 100 + 200 = 300; different rates stay separate terms, and their
// water adds up, 40 + 30 = 70. The row with 0.1 and 0.2 expects a plain 0.3, which bare
// floating-point addition would not print.
test.each([
  [['特码 1000×4=40', '特码 500×6=30'], ['特码水:1000×0.04 + 500×0.06=70']],
  [
    ['特码 100×7=7', '三中二全中 10×10=1', '特码 200×7=14'],
    ['特码水:300×0.07=21', '三中二水:10×0.1=1'],
  ],
  [['特码 0.1×0=0', '特码 0.2×0=0'], ['特码水:0.3×0=0']],
  [[], []],
])('the water of %j', (rows, lines) => expect(waterBreakdownLines(rows.map(water), label)).toEqual(lines))

test('open water is told behind its line', () => {
  // The name line holds the same words as the water line, so the place must be found by `kind`; a
  // search by text would hit the name first.
  const lines = [
    { kind: 'name', text: '申报人:水钱:70' },
    { kind: 'water', text: '水钱:70' },
    { kind: 'result', text: '盈亏' },
  ] as const
  expect(textWithWaterBreakdown(lines, ['1', '2'], true)).toBe('申报人:水钱:70\n水钱:70\n1\n2\n盈亏')
  expect(textWithWaterBreakdown(lines, ['1', '2'], false)).toBe('申报人:水钱:70\n水钱:70\n盈亏')
})
