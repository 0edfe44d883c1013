/*
 * Checks which command words are recognised and what must stand around them. Place and query words
 * count only before something that proves them, while refusals need a place word at their end. The
 * last test compares words that change an order anywhere with those that open a text.
 */
import { expect, test } from 'vitest'
import {
  CANCEL_COMMAND_PATTERN,
  NEGATED_PLACE_ACTION_PATTERN,
  PLACE_COMMAND_SURFACES,
  PREFIX_PLACE_COMMAND_EVIDENCE_PATTERN,
  PRICE_PLACE_COMMAND_EVIDENCE_PATTERN,
  QUERY_COMMAND_EVIDENCE_PATTERN,
  REGISTERED_ACTION_AMOUNT_BOUNDARY,
  TRAILING_CANCEL_COMMAND_PATTERN,
  UNRESOLVED_BUSINESS_MODIFIER_PATTERN,
} from './command-words'

test('下注 is tried before 下', () =>
  expect(PLACE_COMMAND_SURFACES.join(' ')).toBe('买注 買注 下注 投注 打注 买 買 下 投 打'))

// 买菜 and 查询天气 fail the lookahead, and 买10个 fails because a price must end at white space,
// punctuation or the end.
test.each([
  ['query', QUERY_COMMAND_EVIDENCE_PATTERN, '查询 订单 核对01 查下红波 查询天气', ['查询', '核对', '查下']],
  ['place', PREFIX_PLACE_COMMAND_EVIDENCE_PATTERN, '买 ： 01 下注特码 投鼠 买 红波 买菜', ['买', '下注', '投', '买']],
  ['place for a price', PRICE_PLACE_COMMAND_EVIDENCE_PATTERN, '01买10元, 02下5 03买10个 04买二十', ['买', '下', '买']],
  ['refuse', NEGATED_PLACE_ACTION_PATTERN, '不想买 没有 下注 别 再 投 不想', ['不想买', '没有 下注', '别 再 投']],
  ['cancel', new RegExp(CANCEL_COMMAND_PATTERN, 'gu'), '撤单 取消 撤', ['撤单', '取消']],
  ['cancel behind an order', new RegExp(TRAILING_CANCEL_COMMAND_PATTERN, 'gu'), '01各10撤', ['撤']],
])('words that %s', (_, pattern, text, words) => expect(text.match(new RegExp(pattern.source, 'gu'))).toEqual(words))

test('words that change an order', () => {
  const texts = ['02改成10', '不打10', '加倍', '改5', '10改5', '买10']
  expect(texts.filter((text) => UNRESOLVED_BUSINESS_MODIFIER_PATTERN.test(text))).toEqual([
    '02改成10',
    '加倍',
    '改5',
    '10改5',
  ])
  // This pattern is anchored: 02改成10 and 10改5 drop out, while the refusal 不打10 comes in.
  expect(texts.filter((text) => REGISTERED_ACTION_AMOUNT_BOUNDARY.test(text))).toEqual(['不打10', '加倍', '改5'])
})
