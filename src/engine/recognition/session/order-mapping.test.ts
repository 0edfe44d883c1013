/*
 * Checks the mapping on recognised texts: how single orders are filled in, and in what sequence
 * several of them come out. The first test covers one kind of play per row, the other two cover
 * ties and copied clauses, where the sequence is easily broken.
 */
import { expect, test } from 'vitest'
import type { SemanticClauseOutcome } from '../recognition-records'
import { recognised } from '../results-for-tests'
import { mapSemanticFormalOrdersWithTrace, type PlacedOrder } from './order-mapping'

/** 三中三 复式 01 02 03 04: 4 × 各10 = 40 */
function inWords(order: PlacedOrder): string {
  const { betType, mode, bankerSelections, dragSelections, selections, amountMarker = '' } = order
  const dragged = bankerSelections && dragSelections && [...bankerSelections, '拖', ...dragSelections]
  const played = [betType, mode, ...(dragged ?? selections)].filter(Boolean).join(' ')
  return `${played}: ${order.combinationCount} × ${amountMarker}${order.amountPerSelection} = ${order.totalAmount}`
}

// 鼠牛 is spread over eight numbers and still counts as zodiac, because the kind of the selection as
// written goes before the kind of the item.
test.each([
  ['特码01.02各10', '号码 01 02: 2 × 各10 = 20', 'number', 'selection-items'],
  ['鼠牛各数10', '号码 07 19 31 43 06 18 30 42: 8 × 各数10 = 80', 'zodiac', 'selection-items'],
  [
    '三中三复式01.02.03.04各10',
    '三中三 复式 01 02 03 04: 4 × 各10 = 40',
    'system-combination',
    'generated-combinations',
  ],
  ['二中二01拖02.03各10', '二中二 胆拖 01 拖 02 03: 2 × 各10 = 20', 'banker-drag', 'generated-combinations'],
  ['三中三01.02.03每组10', '三中三 01 02 03: 1 × 每组10 = 10', 'fixed-group', 'selection-items'],
  ['平尾5尾100', '平尾 5: 1 × 100 = 100', 'number', 'selection-items'],
])('%s', (text, order, kind, pricingTarget) => {
  const { orders } = mapSemanticFormalOrdersWithTrace(recognised(text))
  expect(orders.map(inWords)).toEqual([order])
  expect(orders[0]?.sourceSelectionSemantics).toMatchObject({ kind, pricingTarget })
})

// These plays share their words, so their places may tie. Ids compared as text would not help:
// semantic-display-10 comes before semantic-display-9.
test('several plays of the same words keep their order wherever they stand', () => {
  const text = `${'01各5\n'.repeat(8)}鼠牛虎兔，复试，2连每组10元、三四连各5`
  const { orders } = mapSemanticFormalOrdersWithTrace(recognised(text))
  expect(orders.slice(-3).map(({ betType }) => betType)).toEqual(['二连肖', '三连肖', '四连肖'])
})

test('orders stand as in the text, but copies for other regions stay together', () => {
  const text = '01各10\n02各20\n05\n'
  const [first, second, failed] = recognised(text).pipeline.clauses
  if (!first || !second || !failed) throw new Error('three clauses expected')
  const copy = (region: string): SemanticClauseOutcome => ({ ...first, region, replicationGroupingId: 'copies' })
  // The failed clause gives no order but still uses up index 0, so the ids begin at 1. The copies
  // stand at 1 and 3, around the second clause, and must come out side by side.
  const clauses = [failed, copy('香港六合彩'), second, copy('老澳门六合彩')]

  const { orders } = mapSemanticFormalOrdersWithTrace(recognised(text, { clauses }))
  const told = orders.map(({ id, region, selections, groupOrderIndex, groupOrderCount }) =>
    [id, region, ...selections, `${groupOrderIndex}/${groupOrderCount}`].join(' '),
  )
  expect(told).toEqual([
    'semantic-display-1-0 香港六合彩 01 1/3',
    'semantic-display-3-0 老澳门六合彩 01 2/3',
    'semantic-display-2-0 新澳门六合彩 02 3/3',
  ])
})
