/*
 * Checks the way from a price marker to its amount: first what may stand between them, then which
 * amounts, units and operands are found in a text, and last the time taken on long runs.
 * `groupsIn` serves most of these tests. It rebuilds a pattern with the flag `g`, which `matchAll`
 * needs, leaves out groups that are not set, and matches nothing where an index has no pattern.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import type { Pattern } from '../../language/late-pattern'
import {
  AMOUNT_EVIDENCE_PATTERNS,
  ATTRIBUTE_POSTFIX_ZODIAC_PRICE_PATTERN,
  COMPLETE_PRICING_AMOUNT_BRIDGE_PATTERN,
  MIXED_PRICING_OPERAND_PATTERN,
  TRAILING_PER_SELECTION_PRICE_PATTERN,
} from './price-patterns'

/** The groups of every match, as `10 元`. */
const groupsIn = (pattern: Pattern | undefined, text: string): string =>
  Array.from(text.matchAll(new RegExp(pattern?.source ?? '(?!)', 'dgu')), ({ groups = {} }) =>
    Object.values(groups).filter(Boolean).join(' '),
  ).join(', ')

// A bridge is either a run of blanks, commas, dots, signs and neutral words, which may be empty,
// or a single colon or dash with blanks around it. `=:` mixes the two forms and `--` repeats the
// second.
test.each([
  ['', true],
  [' =,. ', true],
  ['//啊', true],
  [' : ', true],
  ['=:', false], // a colon stands alone
  ['::', false],
  [' - ', true],
  ['--', false],
  ['吧', false],
])('%j leads from a marker to its amount: %s', (bridge, complete) =>
  expect(COMPLETE_PRICING_AMOUNT_BRIDGE_PATTERN.test(bridge)).toBe(complete),
)

// In the last row 买10文5 is refused: after the unit, or after the amount if it has none, a blank, a
// clause mark or the end must follow.
test.each([
  [0, '01各=10.元，02各:20 03每号5', '10 元, 20, 5'],
  [0, '01各5个', ''], // five things
  [0, '01各5组各', '5'], // 组 belongs to the next marker
  [1, '10 元各 20', '10 元'],
  [2, '买10文，下注20 买10文5', '10 文, 20'],
])('amounts that pattern %i finds in %s', (index, text, amounts) =>
  expect(groupsIn(AMOUNT_EVIDENCE_PATTERNS[index], text)).toBe(amounts),
)

test.each([
  ['the whole operand', MIXED_PRICING_OPERAND_PATTERN, '01各1十 02各 20.5', '1十, 20.5'],
  ['肖 behind a price', ATTRIBUTE_POSTFIX_ZODIAC_PRICE_PATTERN, '各10生肖，', '各 10 生肖'],
  ['肖 with more behind it', ATTRIBUTE_POSTFIX_ZODIAC_PRICE_PATTERN, '各10肖鼠', ''],
])('%s', (_, pattern, text, groups) => expect(groupsIn(pattern, text)).toBe(groups))

// Only blanks may follow the amount, so 元 is refused. 各 before 组 does not price each selection.
test('a price at the end of a text', () => {
  expect(['01各10 ', '01各10元', '01各组10'].map((text) => TRAILING_PER_SELECTION_PRICE_PATTERN.test(text))).toEqual([
    true,
    false,
    false,
  ])
})

test.each([' ', ',', ' ,', '1', '五', '各', '各1', '1,111,', '一个'])('a long run of %j is soon given up', (piece) => {
  const text = `各${piece.repeat(20_000 / piece.length)}廿`
  const started = cpuMs()
  // The patterns are built anew in here, so the limit covers building as well as matching.
  for (const pattern of [...AMOUNT_EVIDENCE_PATTERNS, MIXED_PRICING_OPERAND_PATTERN]) groupsIn(pattern, text)
  expect(cpuMs() - started).toBeLessThan(2000)
})
