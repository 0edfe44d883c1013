/*
 * Runs written orders through genericClauseSegmentation and compares the resulting clauses in
 * short notation. Plain text goes through the small scanner behind orderOf, while orders whose
 * price does not stand behind its marker are given as hand-written tokens. The last table compares
 * the stretch of text that each clause covers instead of its content. In the notation a ? stands
 * before selections without a price and a ! before an issue, so a clause that lacks its amount
 * shows both.
 */
import { expect, test } from 'vitest'
import { inShort, messageOf } from '../messages-for-tests'
import { genericClauseSegmentation } from './generic-segmentation'
import { clausesOf, orderOf } from './orders-for-tests'

test.each([
  ['特码01 02各10 03各20', '特码: 01 02 = 10 per-selection | 03 = 20 per-selection'],
  ['01各10 各20', '? 01 | ! amount-scope-conflict〈各 10 各 20〉'],
  // attributes
  ['红波，绿波各10', '红波 = 10 per-selection | 绿波 = 10 per-selection'],
  ['红波01各10 02各20', '? 红波 01 | 02 = 20 per-selection | ! missing-amount〈红波 01 各〉'],
  ['红波加01各10 02各20', '红波 01 = 10 per-selection | 02 = 20 per-selection'],
  ['鼠的红波各10 02各20', '鼠 红波 = 10 per-selection | 02 = 20 per-selection'],
  ['1 2尾各10 02各20', '1 2尾 = 10 per-selection | 02 = 20 per-selection'],
  ['红波各10 20', '? 红波 | ? 20 | ! missing-amount〈红波 各〉 | ! missing-amount〈20〉'],
  // what stands behind the last price
  ['特码01各10 02 03', '特码: 01 = 10 per-selection | ? 02 03 | ! missing-amount〈02 03〉'],
  ['特码01各10。02-5元', '特码: 01 = 10 per-selection | 02 = 5 per-selection'],
  ['特码01各10 特码02 5元', '特码: 01 = 10 per-selection | 特码: 02 = 5 per-selection'],
  [
    '特码01各10 02二十 03三十 04',
    '特码: 01 = 10 per-selection | 02 = 20 per-selection | 03 = 30 per-selection | ? 04 | ! missing-amount〈04〉',
  ],
  ['特码01各10 02 03三十', '特码: 01 = 10 per-selection | 02 03 = 30 per-selection'],
])('%s: %s', (text, expected) => expect(clausesOf(text)).toBe(expected))

const EACH_GROUP = '介词〈每组〉{pricing.per-source-group}'
/**
 * The knowledge in braces matters as much as the number: an amount in front of 每组 is taken as its
 * stake only if it carries this entry.
 */
const STAKE = '金额〈10〉{ontology.amount.fixed-group-prefix-stake}'

// Prices that do not stand behind their marker.
test.each([
  [`玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 ${STAKE} ${EACH_GROUP}`, '三中三: 01 02 03 = 10 per-source-group'],
  ['生肖〈鼠〉 生肖〈牛〉 金额〈10〉 单位〈元〉 介词〈一个〉{pricing.per-selection}', '鼠 牛 = 10 per-selection'],
  [`噪声〈包〉 属性〈红波〉 ${EACH_GROUP} 金额〈10〉`, '? 红波 | ! missing-amount〈红波 每组〉'],
])('%s: %s', (note, expected) => {
  const message = messageOf(note)
  expect(inShort(message, genericClauseSegmentation(message))).toBe(expected)
})

// From the first word that belongs to a price to the last.
test.each([
  ['买特码01各10元 买02各20 03各30', ['买特码01各10元', '买02各20', '03各30']],
  ['三中三复01 02 03 04各10 复01 02 03 04各20', ['三中三复01 02 03 04各10', '复01 02 03 04各20']],
  ['鼠每组10 一个号 牛各20', ['鼠每组10 一个号', '牛各20']],
  ['鼠每组10，一个号 牛各20', ['鼠每组10', '牛各20']],
  ['01每组10 一个号 牛各20', ['01每组10', '牛各20']],
  ['01各10，一个号 牛各20', ['01各10，一个号', '牛各20']],
  ['特码01各10 02二十元，03三十', ['特码01各10', '02二十元，', '03三十']],
])('%s: %j', (text, expected) => {
  // Slicing by source range makes the compared strings literal pieces of the order, so a comma
  // taken into a clause, or a blank left out between two, is visible in the expectation.
  const { clauses } = genericClauseSegmentation(orderOf(text))
  expect(clauses.map(({ sourceRange: { start, end } }) => text.slice(start, end))).toEqual(expected)
})
