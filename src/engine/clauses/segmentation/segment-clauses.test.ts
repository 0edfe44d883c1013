import { expect, test } from 'vitest'
import { clauseMessage } from '../clause-message'
import { inShort, messageOf } from '../messages-for-tests'
import { genericClauseSegmentation } from './generic-segmentation'
import { clausesOf, orderOf } from './orders-for-tests'

// Segments without a marker, or with one whose place does not matter.
test.each([
  ['三中三01 02 03 100', '三中三: 01 02 03 = 100 per-source-group'],
  ['红波100元', '红波 = 100 per-clause'],
  ['特码01 02', '? 特码: 01 02 | ! missing-amount〈特码 01 02〉'],
  ['01 02各10', '01 02 = 10 per-selection'],
  ['10元：01 02', '01 02 = 10 per-selection'],
  ['10元01 02', '? 01 02 | ! missing-amount〈01 02〉'],
  // signs behind their price
  ['三中二复每组10 鼠牛虎', '三中二: 鼠 牛 虎 = 10 per-generated-combination'],
  ['三中二复每组10\n鼠牛虎', '三中二:  = 10 per-generated-combination | ? 鼠 牛 虎 | ! missing-amount〈鼠 牛 虎〉'],
  ['三中二复每组10 鼠牛01', '三中二:  = 10 per-generated-combination | ? 鼠 牛 01 | ! missing-amount〈鼠 牛 01〉'],
  // a play holds for later segments only from a line without an order
  ['特码\n01各10香港02各20', '特码: 01 = 10 per-selection | 特码: 02 = 20 per-selection'],
  ['特码01各10香港02各20', '特码: 01 = 10 per-selection | 02 = 20 per-selection'],
])('%j: %s', (text, expected) => expect(clausesOf(text)).toBe(expected))

test('a run of digits is a selection under a play of tails', () => {
  const message = messageOf('玩法〈二连尾〉 噪声〈12〉')
  expect(inShort(message, genericClauseSegmentation(message))).toBe('? 二连尾: 12 | ! missing-amount〈二连尾 12〉')
})

test.each([
  ['一个号码各', '? 三中三: 01 02 03 | ! missing-amount〈三中三 01 02 03〉'],
  ['共计', '三中三: 01 02 03 = 20 per-source-group'],
])('no amount is taken behind a price word that no term explains: %s', (word, expected) => {
  const { sourceText, tokens } = messageOf(`玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 介词〈${word}〉 金额〈20〉`)
  const message = clauseMessage(sourceText, tokens, [])
  expect(inShort(message, genericClauseSegmentation(message))).toBe(expected)
})

test.each([
  ['01各10 元', true],
  ['01各10\n\n元', false],
])('a unit belongs to an amount of its paragraph: %j', (text, hasUnit) => {
  const [price] = genericClauseSegmentation(orderOf(text)).pricingBindings
  expect(price).toMatchObject({ amount: 10, sourceRole: 'canonical-pricing-marker' })
  expect(price?.unitSourceTokenId !== undefined).toBe(hasUnit)
})
