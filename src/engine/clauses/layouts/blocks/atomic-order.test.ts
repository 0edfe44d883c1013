/*
 * Runs the recogniser for one play with one price over sample messages and compares the result, in
 * the short form that inShort writes, with the expected text. The first table starts from plain
 * texts read by orderOf, the second from token notes read by messageOf, where a token's raw text
 * and knowledge are stated outright. A row that expects undefined is a message the recogniser must
 * leave alone. The last two blocks look at details the rows do not show: how far the first clause
 * reaches in the text, and which term the price is bound to.
 */
import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { resolveCapabilityAtomicGraphScope } from './atomic-order'

const THREE = '三中三: 01 02 03 = 10 per-source-group'
const PAIRS = '二连肖: 鼠 牛 = 10 per-source-group | 二连肖: 虎 兔 = 10 per-source-group | [multi-tier-linked-zodiac]'

test.each([
  // in whatever order the parts stand
  ['三中三01 02 03 10元', THREE],
  ['01 02 03 10元三中三', THREE],
  ['10元三中三01 02 03', THREE],

  ['三中三01 02 03 100', undefined], // only an amount is a price here
  ['三中三01 02 10元 03', undefined], // 03 is no part of what is priced
  ['01 02三中三03 10元', undefined],
  ['三中三01 02 03 10元5元', undefined],
  ['三中三01 02 03 10元0元', THREE],
  ['三中三01 02 03 -10元', undefined],
  ['三中三01 02 03 10元共10', `${THREE} | declared-total-ignored〈共10〉`],
  ['三中三01 02 03各10每组', undefined],

  // a region may lead
  ['香港三中三01 02 03 10元', THREE],
  ['三中三01 02 03 10元香港', undefined],
  ['香港老澳三中三01 02 03 10元', undefined],

  // groups only where the message parts them
  ['三中三01 02 03 04 05 06 10元', undefined],
  ['三中三01 02 03/04 05 06 10元', `${THREE} | 三中三: 04 05 06 = 10 per-source-group`],
  ['三中三01 02 02 10元', undefined],
  ['二连肖鼠牛 虎兔10元', PAIRS],
  ['二连肖鼠牛虎兔10元', undefined],
  ['二连肖鼠牛，虎兔各10', undefined], // read as groups under a shared parent

  ['特码01鼠各10', '特码: 01 鼠 = 10 per-selection'],
  ['特码01+鼠各10', undefined], // a union of numbers, each of which has the price
  ['特肖鼠10元牛', undefined],
  ['特码', undefined],

  // what nobody can read, before and behind the order
  ['三中三01 02 03甲乙10元', undefined],
  ['三中三01 02 03 10元甲乙', THREE],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = resolveCapabilityAtomicGraphScope(message, NO_NESTED_BUILDS)
  // The && passes a refusal on as undefined, so it is compared as such and never reaches inShort.
  expect(model && inShort(message, model)).toBe(expected)
})

/**
 * One note token for each sign: 鼠牛 becomes 生肖〈鼠〉 生肖〈牛〉.
 */
const SIX = (signs: string) => [...signs].map((sign) => `生肖〈${sign}〉`).join(' ')
const SIX_OF_SIX =
  '六肖中特: 鼠 牛 虎 兔 龙 蛇 = 10 per-source-group | 六肖中特: 马 羊 猴 鸡 狗 猪 = 10 per-source-group'

// The same twelve signs are two groups of six over a line break but nothing over a comma, because
// between signs a comma may also part the selections of one group.
test.each([
  [`玩法〈六肖中特〉 ${SIX('鼠牛虎兔龙蛇')} 噪声〈\n〉 ${SIX('马羊猴鸡狗猪')} 金额〈10〉`, SIX_OF_SIX],
  [`玩法〈六肖中特〉 ${SIX('鼠牛虎兔龙蛇')} 噪声〈，〉 ${SIX('马羊猴鸡狗猪')} 金额〈10〉`, undefined],
  ['玩法〈三中三〉 号码〈01〉 噪声〈拖〉{selection-role.drag} 号码〈02〉 噪声〈.〉 号码〈03〉 金额〈10〉', undefined],
  ['生肖〈鼠〉 玩法〈特肖〉{ontology.gameplay.postfix-zodiac-classifier} 金额〈10〉', undefined],
])('%j', (note, expected) => {
  const message = messageOf(note)
  const model = resolveCapabilityAtomicGraphScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test.each([
  ['三中三01 02 03 10元', '01 02 03'],
  ['特码01 02各10元', '特码01 02各10元'],
  ['鼠特肖10元', '鼠特肖10元'],
  ['包红波红波10元', '包红波红波10元'],
])('%j reaches as far as %j', (text, expected) => {
  const message = orderOf(text)
  // Only the first clause is looked at; the texts here are expected to give one group each.
  const [clause] = resolveCapabilityAtomicGraphScope(message, NO_NESTED_BUILDS)?.clauses ?? []
  expect(text.slice(clause?.sourceRange.start, clause?.sourceRange.end)).toBe(expected)
})

test('the price word belongs to the price', () => {
  const message = orderOf('三中三01 02 03每组10')
  const [term] = message.terms.filter(({ concept }) => concept.startsWith('pricing.'))
  expect(resolveCapabilityAtomicGraphScope(message, NO_NESTED_BUILDS)).toMatchObject({
    pricingBindings: [{ canonicalTermId: term?.termId, sourceRole: 'canonical-pricing-marker' }],
  })
})
