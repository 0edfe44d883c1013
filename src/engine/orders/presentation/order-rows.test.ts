/*
 * Checks how lines and rows are formed from orders written in a small notation. Most cases go from
 * text to orders, lines and rows and compare the result with what a screen would show; the last
 * two pass lines by hand to reach the branches that generated lines do not.
 */
import { expect, test } from 'vitest'
import type { SemanticOrder } from '../../recognition/session-records'
import { orderAt } from '../pending/sessions-for-tests'
import type { OrderPresentationRow } from '../wire-records'
import { compactRows, formatRecognizedOrderGroupLines } from './order-rows'

/** 特码 01-02 10: play, selections and stake of each order. */
function ordersOf(text: string): readonly SemanticOrder[] {
  // Full-width commas separate orders, spaces their parts and hyphens the selections. A missing
  // third part gives a null amount, which is an open stake. The index serves as id, so equal
  // orders still differ.
  return text.split('，').map((words, index) => {
    const [betType = '', selections = '', amount] = words.split(' ')
    const amountPerSelection = amount === undefined ? null : Number(amount)
    return orderAt(text, words, { id: `${index}`, betType, selections: selections.split('-'), amountPerSelection })
  })
}

const rowsOf = (orders: readonly SemanticOrder[]): readonly OrderPresentationRow[] =>
  compactRows(orders, formatRecognizedOrderGroupLines(orders))

/** As the entry screen puts a row together. */
const shown = ({ prefix, segments }: OrderPresentationRow): string => {
  // Puts the text together from the items and not from the segment body. The table compares both
  // ways, so an item that loses its hyphen or its price is noticed.
  const texts = segments.map(({ items, sharedPricing }) => [...items.map((item) => item.compactBody), sharedPricing])
  return `${prefix} ${texts.map((parts) => parts.join('')).join(' ')}`
}

// Sharing a row takes the same prefix in direct succession, which is why 特码 opens a second row
// after 特肖. Sharing a price takes more: 二连肖 and 二连肖带主肖 pass, 二连尾 and 二连尾带零尾 do not.
test.each([
  ['特码 01-02 10，特码 03 10', '香港/特码 01-02 03各数10'],
  ['特码 01-02 10，特码 05 20', '香港/特码 01-02各数10 05各数20'],
  ['特码 01，特码 02', '香港/特码 01各数待确认 02各数待确认'], // an open stake is asked for order by order
  ['二连肖 鼠-牛 10，二连肖带主肖 虎-马 10', '香港/二连肖 鼠-牛 虎-马每组10'],
  ['二连尾 1-2 10，二连尾带零尾 0-3 10', '香港/二连尾 1尾-2尾每组10 0尾-3尾每组10'],
  ['平尾 1 10，平尾 2 10，平尾 3 10', '香港/平特尾 1尾-2尾-3尾各10'],
  ['平尾 1 10，平尾 2 20', '香港/平特尾 1尾共10 2尾共20'],
  ['包红波 红波 10，包红波 红波 10', '香港/包红波 共10 共10'],
  ['特码 01 10，特码 02 10，特肖 鼠 10，特码 03 10', '香港/特码 01 02各数10\n香港/特肖 鼠各10\n香港/特码 03各数10'],
])('%s', (text, screen) => {
  const rows = rowsOf(ordersOf(text))
  expect(rows.map(shown).join('\n')).toBe(screen)
  expect(rows.map(({ prefix, body }) => `${prefix} ${body}`).join('\n')).toBe(screen)
})

test('orders for regions that are both open do not share their price', () => {
  // Neither region is known, so both get the prefix 彩种待确认 and one row, yet the raw values 0 and 1
  // differ and keep the prices apart.
  const orders = ordersOf('特码 01 10，特码 02 10').map((order, index) => ({ ...order, region: `${index}` }))
  expect(rowsOf(orders).map(shown)).toEqual(['彩种待确认/特码 01各数10 02各数10'])
})

const LINE = { displayText: '', canonicalText: '香港/特码 01各数10', prefixText: null, bodyText: '01各数10' }

test('a first line without a prefix is refused', () => {
  const orders = ordersOf('特码 01 10')
  expect(() => compactRows(orders, [LINE])).toThrow('PRESENTATION_ROW_PREFIX_MISSING')
})

// One order against two lines: the prefix is cut from the canonical text, and the second row has a
// segment without items.
test('lines without an order each stay as they are', () => {
  const rows = compactRows(ordersOf('特码 01 10'), [LINE, LINE])
  expect(rows.map(({ prefix, body, segments }) => [prefix, body, segments[0]?.items.length])).toEqual([
    ['香港/特码', '01各数10', 1],
    ['香港/特码', '01各数10', 0],
  ])
})
