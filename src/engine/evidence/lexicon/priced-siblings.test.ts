/*
 * Checks how lists are joined to the price behind them, which pairs inside a list carry their own
 * price, and whether a price already stands in a text. Each text of the first table passes through
 * both list patterns, and a hit is written as its five groups, with nothing between the bars for a
 * missing one. The last test guards against slow scans.
 */
import { expect, test } from 'vitest'
import {
  EXPLICIT_PRICING_SIBLING_PATTERNS,
  EXPLICIT_PRICING_SIBLING_PRECEDING_PRICE,
  EXPLICIT_PRICING_SIBLING_PRICED_PAIR,
} from './priced-siblings'

// Numbers first, then all other lists: selections, play, marker, amount and unit.
test.each([
  ['01.02.03各10', ['01.02.03||各|10|']],
  ['01/20 05.06各10', ['01/20 05.06||各|10|']],
  ['100 05各10', ['05||各|10|']], // a list never begins inside a number
  ['三中三01.02各10', []],
  ['三中三 01.02各10', ['01.02||各|10|']],
  ['01各 10 02各5', ['01||各|10|', '02||各|5|']], // 10 is no number of the second list
  ['01 02 03 04各5', ['01 02 03 04||各|5|']],
  ['01.02三中三各10', ['01.02|三中三|各|10|']],
  ['01@02 @=各10 元', ['01@02||各|10|元']],
  ['虎.狗各5 1.2尾各10 红波各5', ['虎.狗||各|5|', '1.2尾||各|10|', '红波||各|5|']],
  ['特肖、虎狗各5', ['虎狗|特肖|各|5|']],
  ['01.02各10共20 03各5', ['01.02||各|10|', '03||各|5|']],
  ['01各1003', ['01||各|1003|']],
  ['01各10斤03各5', ['01||各|10|斤']],
  ['01各10门 02各10x', ['01||各|10|']],
])('%s', (text, siblings) => {
  const groups = ['selections', 'gameplay', 'marker', 'amount', 'unit']
  const found = EXPLICIT_PRICING_SIBLING_PATTERNS.flatMap((pattern) =>
    Array.from(text.matchAll(new RegExp(pattern.source, pattern.flags)), (match) =>
      groups.map((name) => match.groups?.[name]).join('|'),
    ),
  )
  // In 01各10斤03各5 the unit lets the first price end before a digit, but 03 touches the letter 斤
  // and so begins no list.
  expect(found).toEqual(siblings)
})

test.each([
  ['01/20 05', ['01/20 ']],
  ['01/20;\n 05', ['01/20;\n ']],
  ['01/50 05', null],
  ['01/20 050', null],
  ['01/20.05', null],
])('a pair with its own price in %j', (text, pairs) => {
  // With the flag `g`, `match` returns whole matches, or null for none. The next number is only
  // looked at, so the result ends with the blanks before it.
  expect(text.match(EXPLICIT_PRICING_SIBLING_PRICED_PAIR)).toEqual(pairs)
})

test('a price stands in the text', () => {
  const texts = ['三中三01各10', '按组:5', '组各=5', '三中三01.02', '10元']
  expect(texts.filter((text) => EXPLICIT_PRICING_SIBLING_PRECEDING_PRICE.test(text))).toEqual(texts.slice(0, 3))
})

test('long lists do not hang the scan', () => {
  for (const list of ['01 ', '01.02 ', '1 ', '1 @ ', '鼠 ', '1', ' ', ',']) {
    for (const pattern of EXPLICIT_PRICING_SIBLING_PATTERNS) {
      // A failed `exec` sets `lastIndex` back to 0, so the same global pattern reads the next list
      // from its start.
      expect(pattern.exec(`${list.repeat(5000)}各x`)).toBeNull()
    }
  }
})
