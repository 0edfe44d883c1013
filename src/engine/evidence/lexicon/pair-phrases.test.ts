/*
 * Runs short sample texts through the phrase patterns around numbers, amounts and price markers,
 * and compares plain lists so that a failure shows which text went wrong. One table asks only
 * whether a text is accepted, the next reads the captured groups. After them come the function
 * that tells an amount from a selection, and long inputs that must be refused without a blow-up in
 * backtracking. Samples often differ by one character, so each pair marks the edge of a rule.
 */
import { expect, test } from 'vitest'
import type { Pattern } from '../../language/late-pattern'
import {
  COMPLETE_LOCAL_PRICE_OPERAND_PATTERN,
  CONCATENATED_TWO_NUMBER_PATTERN,
  CONTEXTUAL_DECLARED_FIXED_GROUP_COUNT_PATTERN,
  CONTEXTUAL_JIAN_UNIT_PATTERN,
  CONTROLLED_AMOUNT_PRECEDED_BY_EACH_PATTERN,
  CONTROLLED_NUMBER_CONTINUED_PRICE_PATTERN,
  CONTROLLED_NUMBER_NEXT_ITEM_PATTERN,
  CONTROLLED_NUMBER_PREVIOUS_ITEM_PATTERN,
  CONTROLLED_NUMBER_TRAILING_PRICING_PATTERN,
  CONTROLLED_NUMBER_TRAILING_UNPRICED_MARKER_PATTERN,
  CONTROLLED_TEN_AMOUNT_PATTERN,
  DECLARED_FIXED_GROUP_COUNT_PATTERN,
  EQUALITY_FOLLOWING_OWNED_PRICE_PATTERN,
  EQUALITY_LEFT_SELECTION_PATTERN,
  LOCAL_PAIR_FOLLOWED_BY_COMPETING_AMOUNT_PATTERN,
  LOCAL_PAIR_FOLLOWED_BY_EQUAL_AMOUNT_PATTERN,
  LOCAL_PAIR_PRECEDED_BY_EACH_PATTERN,
  NUMBER_LABEL_SELECTION_CONTINUATION_PATTERN,
  REVERSED_SELECTION_UNIT_BEFORE_PRICING_PATTERN,
  selectionConflictsWithExplicitPricingAmount,
  TRAILING_AMOUNT_NUMBER_LABEL_PATTERN,
  TRAILING_SLOT_NOISE_PATTERN,
  TRAILING_UNIT_PATTERN,
  UNIT_BEFORE_AMOUNT_PATTERN,
} from './pair-phrases'

// What a pattern accepts, and what it refuses.
test.each<[Pattern, string[], string[]]>([
  [LOCAL_PAIR_PRECEDED_BY_EACH_PATTERN, ['01各 ', '每个号'], ['01各10', '各,', '胆码', '']],
  [CONTROLLED_AMOUNT_PRECEDED_BY_EACH_PATTERN, ['01各,、 ', '各'], ['各10,', '01.']],
  [LOCAL_PAIR_FOLLOWED_BY_EQUAL_AMOUNT_PATTERN, [' = 10'], ['10=10', '=x']],
  [LOCAL_PAIR_FOLLOWED_BY_COMPETING_AMOUNT_PATTERN, ['-10', ' ~ 十'], ['/10']],
  [NUMBER_LABEL_SELECTION_CONTINUATION_PATTERN, ['、号', ' 各10', '号'], ['元', '05号', '、各5：08']],
  [CONTROLLED_NUMBER_PREVIOUS_ITEM_PATTERN, ['123,', '十二 号 、 ', '05.号 ', 'l5-'], ['05', '鼠,', '05 ']],
  [CONTROLLED_NUMBER_NEXT_ITEM_PATTERN, [' 、 05', '*十二'], [' 05', '、鼠']],
  [CONTROLLED_NUMBER_TRAILING_PRICING_PATTERN, [' 号, 03号 , 05各10', '0305各l0', '各 十'], ['05', '鼠各10', '各元']],
  [CONTROLLED_NUMBER_CONTINUED_PRICE_PATTERN, [' 各 10', '各组l0'], ['05各10', '每注10']],
  [CONTROLLED_NUMBER_TRAILING_UNPRICED_MARKER_PATTERN, ['、05号各 ', '各'], ['各10', '05']],
  [EQUALITY_FOLLOWING_OWNED_PRICE_PATTERN, ['、05号=10', '、7各5'], ['、123=5', '05=10', '、05']],
  [COMPLETE_LOCAL_PRICE_OPERAND_PATTERN, [' 10斤 ', '=10', ':十'], ['10斤5', '各10']],
])('%# accepts %j and refuses %j', (pattern, accepted, refused) => {
  // Both lists go through one filter, so an accepted text that fails and a refused text that
  // passes each change the result. The patterns of this table have no flag `g`; with it, `test`
  // would carry `lastIndex` from one text to the next.
  expect([...accepted, ...refused].filter((text) => pattern.test(text))).toEqual(accepted)
})

// The groups of each match, in their order.
test.each<[Pattern, string, string[]]>([
  [TRAILING_UNIT_PATTERN, '。斤', ['斤']],
  [TRAILING_UNIT_PATTERN, ' 个', ['个']],
  [CONTROLLED_TEN_AMOUNT_PATTERN, '各l0 元 l0 l0号', ['l0|元', 'l0|']],
  [CONCATENATED_TWO_NUMBER_PATTERN, '4802 03.05 各10', ['4802']],
  [CONCATENATED_TWO_NUMBER_PATTERN, '14802各10 4803各10 1022', []],
  [EQUALITY_LEFT_SELECTION_PATTERN, '01.02 ', ['02']],
  [EQUALITY_LEFT_SELECTION_PATTERN, '01 虎.狗', ['虎.狗']],
  [EQUALITY_LEFT_SELECTION_PATTERN, '01 1.2尾', ['01 1.2尾']],
  [EQUALITY_LEFT_SELECTION_PATTERN, '特码', []],
  [TRAILING_AMOUNT_NUMBER_LABEL_PATTERN, '各10号, 各5号05', ['号']],
  [TRAILING_SLOT_NOISE_PATTERN, '各10元abc. =5去; 各5a1', ['10|abc', '5|去']],
  [DECLARED_FIXED_GROUP_COUNT_PATTERN, '共3组10 共3组', ['3']],
  [CONTEXTUAL_DECLARED_FIXED_GROUP_COUNT_PATTERN, '二十三组各组10 12组三中三( 5组', ['二十三', '12']],
  [CONTEXTUAL_DECLARED_FIXED_GROUP_COUNT_PATTERN, '两十组，各10', ['十']],
  [REVERSED_SELECTION_UNIT_BEFORE_PRICING_PATTERN, '05斤 各10 105斤各10 60斤各10', ['05']],
  [UNIT_BEFORE_AMOUNT_PATTERN, '各斤10, 各元5个', ['斤|10']],
  [CONTEXTUAL_JIAN_UNIT_PATTERN, '各10件. 各10件衣服', ['各|10|件']],
])('%# in %s', (pattern, text, groups) => {
  // `matchAll` throws without the flag `g`, so other patterns take the path through `exec`, where
  // no match becomes an empty list. The global ones are built anew and start at 0, whatever
  // `lastIndex` the exported pattern holds.
  const matches = pattern.global ? text.matchAll(new RegExp(pattern.source, pattern.flags)) : [pattern.exec(text) ?? []]
  // The whole match is dropped and its groups are joined. A group that took no part gives an empty
  // piece: `l0|` is an amount without a unit. The filter removes the empty string that a failed
  // `exec` leaves.
  expect(Array.from(matches, ([, ...found]) => found.join('|')).filter(Boolean)).toEqual(groups)
})

// The length of `before` is where the selection 12/50 starts. After `01各 ` only a blank parts it
// from the marker; in `01各10,` the marker already has its 10, and 一号 behind 01 is no marker.
test('a number behind a price marker is an amount', () => {
  const conflicts = (before: string) => selectionConflictsWithExplicitPricingAmount(before.length, `${before}12/50`)
  expect(['01各 ', '01各10,', '', '01 一号'].map(conflicts)).toEqual([true, false, false, false])
})

// The closing x leaves the list without a marker, so the pattern must give up every reading of it.
// With digits taken in ones or twos, 5000 of them could be cut in exponentially many ways and the
// call would not come back.
test('long lists of numbers do not hang the scan', () => {
  for (const list of ['1', ' ', '、', '03 号', '一']) {
    expect(CONTROLLED_NUMBER_TRAILING_PRICING_PATTERN.test(`${list.repeat(5000)}x`)).toBe(false)
  }
})
