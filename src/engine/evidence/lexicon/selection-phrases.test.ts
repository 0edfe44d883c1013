/*
 * Runs the patterns for zodiac and colour selections over short orders and compares what their
 * groups capture. Most rows go through one helper, which rebuilds the pattern as a plain RegExp
 * and joins the groups of each match with a bar, so the order of groups in a pattern is part of
 * what is tested. An empty list means that nothing may match.
 */
import { expect, test } from 'vitest'
import type { Pattern } from '../../language/late-pattern'
import {
  COMPACT_OPPOSITE_ATTRIBUTE_PATTERN,
  COMPACT_POSTFIX_PING_ZODIAC_PATTERN,
  CONTROLLED_ZODIAC_TRAILING_PRICING_PATTERN,
  EXPLICIT_SHARED_WAVE_ATTRIBUTE_PATTERN,
  PING_ZODIAC_POSTFIX_GAMEPLAY_PATTERN,
  REVERSED_SHARED_COLOR_ATTRIBUTE_PATTERN,
  SHARED_COLOR_ATTRIBUTE_PATTERN,
  SLOT_CONTROLLED_PING_ZODIAC_PATTERN,
} from './selection-phrases'

/** The groups of each match in their order; an absent one is empty. */
const found = (pattern: Pattern, text: string) =>
  Array.from(text.matchAll(new RegExp(pattern.source, pattern.flags)), ([, ...groups]) =>
    groups.map((group) => group ?? '').join('|'),
  )

// Fields are ping, zodiacs, marker, amount, unit. A second 平 stays inside the list, as in 鼠,平牛,
// and 水平 fails because a letter stands before 平.
test.each([
  ['平鼠牛各10', ['平|鼠牛|各|10|']],
  ['平、鼠,平牛 10 元', ['平|鼠,平牛||10|元']],
  ['平兔子免、啊各=- 10', ['平|兔子免|各|10|']],
  ['平鼠，\n10', ['平|鼠||10|']],
  ['平鼠，\n各10', []], // the marker stands on the line of the list
  ['水平鼠牛各10', []],
])('平 before zodiacs: %j', (text, orders) => {
  expect(found(SLOT_CONTROLLED_PING_ZODIAC_PATTERN, text)).toEqual(orders)
})

// A trailing 平 needs two zodiacs before it and a marked price behind it, so neither 虎平各10 nor
// 鼠牛平10 counts.
test.each([
  ['平虎肖 平特 虎、特肖', PING_ZODIAC_POSTFIX_GAMEPLAY_PATTERN, ['平|虎|肖', '平特|虎|特肖']],
  ['和平虎肖', PING_ZODIAC_POSTFIX_GAMEPLAY_PATTERN, []],
  ['鼠，牛 平各10 虎平各10 鼠牛平10', COMPACT_POSTFIX_PING_ZODIAC_PATTERN, ['鼠，牛|平']],
])('%s', (text, pattern, groups) => expect(found(pattern, text)).toEqual(groups))

// Behind 波 without 的, only 单 and 双 may take 数, so 红绿波大数 fails where 红绿波单数 passes.
test.each([
  ['红绿大各10', SHARED_COLOR_ATTRIBUTE_PATTERN, ['红绿|大']],
  ['红绿大数各10', SHARED_COLOR_ATTRIBUTE_PATTERN, []], // 数 needs 波 or 的 before the property
  ['红绿波单数各10', SHARED_COLOR_ATTRIBUTE_PATTERN, ['红绿|单']],
  ['红绿蓝波 的 小数 各10', SHARED_COLOR_ATTRIBUTE_PATTERN, ['红绿蓝|小']],
  ['红绿波大数各10 红大各10 红绿单10', SHARED_COLOR_ATTRIBUTE_PATTERN, []],
  ['单数的红绿波各10', REVERSED_SHARED_COLOR_ATTRIBUTE_PATTERN, ['单|红绿']],
  ['红波, 绿波的单 、各10', EXPLICIT_SHARED_WAVE_ATTRIBUTE_PATTERN, ['红波, 绿波|单']],
  ['单双各10 大小 大单各10', COMPACT_OPPOSITE_ATTRIBUTE_PATTERN, ['单双']],
])('%s', (text, pattern, groups) => expect(found(pattern, text)).toEqual(groups))

test('the rest of a list of zodiacs and its price', () => {
  const texts = ['、牛/免 各,10', '各10', '、01各10', '牛10']
  expect(texts.filter((text) => CONTROLLED_ZODIAC_TRAILING_PRICING_PATTERN.test(text))).toEqual(texts.slice(0, 2))
})

// The closing x denies every gap a price, so the patterns must fail. If a blank fitted in two
// places, the engine would try each way to split the run.
test('long gaps do not hang the scan', () => {
  for (const gap of [' ', '\n', '，', ' ，']) {
    const text = `平鼠${gap.repeat(5000)}x`
    for (const pattern of [SLOT_CONTROLLED_PING_ZODIAC_PATTERN, PING_ZODIAC_POSTFIX_GAMEPLAY_PATTERN]) {
      expect(pattern.exec(text)).toBeNull()
    }
  }
})
