/*
 * Tests the recogniser that makes each selection under one play an order of its own when one price
 * holds for them all. The first table starts from plain texts. The second uses notes, put together
 * by the small helpers above it, in which the knowledge of each token is stated. Both compare
 * short forms, with undefined for a refusal, and the last test looks at the evidence, ranges and
 * price roles that the orders carry.
 */
import { expect, test } from 'vitest'
import { inShort, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { clausesOf } from '../../passes/clauses-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { confirmedIndependentSelectionChildrenScope } from './distributive-list'

/**
 * Each character is one selection: 特肖 with 鼠牛 gives "特肖: 鼠 = 5 per-clause | 特肖: 牛 = 5 per-clause".
 */
const each = (gameplay: string, selections: string, amount = 5): string =>
  [...selections].map((selection) => `${gameplay}: ${selection} = ${amount} per-clause`).join(' | ')

// 各 prices every selection, whereas 每组 or a bare amount does not and refuses the list. Commas and
// spaces may part the signs, but a plus, a dash or a full stop may not.
test.each([
  ['特肖鼠牛虎各5', each('特肖', '鼠牛虎')],
  ['特肖各5鼠牛虎', each('特肖', '鼠牛虎')],
  ['特肖鼠，牛 虎各5元共15', `${each('特肖', '鼠牛虎')} | declared-total-ignored〈共15〉`],
  ['特肖鼠鼠各5', each('特肖', '鼠鼠')], // the same sign may be played twice
  ['特码鼠牛各5', undefined], // one order with several signs
  ['特肖鼠各5', undefined],
  ['特肖鼠各5牛', undefined], // nobody has priced the last one
  ['特肖鼠牛每组5', undefined],
  ['特肖鼠牛5元', undefined],
  ['特肖鼠牛各0', undefined],
  ['特肖鼠01各5', undefined],
  ['特肖鼠+牛各5', undefined],
  ['特肖鼠-牛各5', undefined],
  ['特肖鼠。牛各5', undefined],
  ['特肖鼠组牛各5', undefined],
  ['特肖鼠甲乙牛各5', each('特肖', '鼠牛')], // a word that can mean no business
  ['香港特肖鼠牛各5老澳', undefined],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = confirmedIndependentSelectionChildrenScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

/**
 * The second argument goes between the signs only, not behind the last one.
 */
const signs = (text: string, between = ''): string => [...text].map((sign) => `生肖〈${sign}〉`).join(` ${between} `)
const EACH = '介词〈各〉{pricing.per-selection}'
/**
 * Carries the knowledge of a strong boundary, so it parts a list unless the layout explains it.
 */
const BREAK = '噪声〈\n〉{ontology.boundary.strong}'
const CONNECTOR = '噪声〈=〉{ontology.pricing.explicit-connector-candidate}'
const BRACKET = '噪声〈)〉{ontology.boundary.group}'

const TAIL = '{structure.compact-ping-tail}'
/**
 * Unlike in signs, the part between also follows the last digit: tails('27', DASH) has a dash
 * behind the 7, right before the price.
 */
const tails = (digits: string, between = `噪声 tail-slot-suffix〈尾〉${TAIL}`): string =>
  [...digits].map((digit) => `尾数〈${digit}〉${TAIL} ${between}`).join(' ')
const DASH = `噪声 role-free-compact-ping-tail-topology〈-〉${TAIL}`

// The rows without a written play show that 各肖 can tell the play by itself, which leaves the short
// form without a play name, while a bare 各 tells none.
test.each([
  // One line break may part the list from its play or price, but not one selection from the next.
  [`玩法〈特肖〉 ${BREAK} ${signs('鼠牛')} ${EACH} 金额〈5〉`, each('特肖', '鼠牛')],
  [`玩法〈特肖〉 ${signs('鼠牛')} ${BREAK} ${EACH} 金额〈5〉`, each('特肖', '鼠牛')],
  [`玩法〈特肖〉 ${BREAK} ${signs('鼠牛')} ${BREAK} ${EACH} 金额〈5〉`, undefined],
  [`玩法〈特肖〉 ${signs('鼠牛', BREAK)} ${EACH} 金额〈5〉`, undefined],

  [`玩法〈平尾〉 ${tails('27')} ${EACH} 金额〈5〉`, each('平尾', '27')],
  [`玩法〈平尾〉 ${BREAK} ${tails('27')} ${EACH} 金额〈5〉`, each('平尾', '27')],
  [`玩法〈平尾〉 ${tails('27')} ${BREAK} ${EACH} 金额〈5〉`, undefined],
  [`玩法〈平尾〉 ${tails('2')} ${BREAK} ${tails('7')} ${BREAK} ${tails('35')} ${EACH} 金额〈5〉`, undefined],

  // signs that belong to the list or to its price
  [`玩法〈平尾〉 ${tails('27', DASH)} ${EACH} 金额〈5〉`, each('平尾', '27')],
  ['玩法〈平尾〉 尾数〈2〉 噪声〈-〉 尾数〈7〉 介词〈各〉{pricing.per-selection} 金额〈5〉', each('平尾', '27')],
  [`玩法〈特肖〉 ${signs('鼠牛')} ${EACH} 噪声〈-〉 金额〈5〉`, each('特肖', '鼠牛')],
  [`玩法〈特肖〉 ${signs('鼠牛')} ${CONNECTOR} ${EACH} 金额〈5〉`, each('特肖', '鼠牛')],
  [`玩法〈特肖〉 ${signs('鼠牛')} ${BRACKET} ${EACH} 金额〈5〉`, each('特肖', '鼠牛')],
  [`玩法〈特肖〉 噪声〈(〉{ontology.boundary.group} ${signs('鼠牛')} ${EACH} 金额〈5〉`, undefined],

  [`玩法〈特肖〉 ${signs('鼠牛')} 介词〈各号〉{pricing.per-selection} 金额〈5〉`, undefined], // for each number of a sign
  [`${signs('鼠牛')} 介词〈各肖〉{pricing.per-selection} 金额〈5〉`, '鼠 = 5 per-clause | 牛 = 5 per-clause'],
  [`${signs('鼠牛')} ${EACH} 金额〈5〉`, undefined],
])('%j', (note, expected) => {
  const { message } = clausesOf(note)
  const model = confirmedIndependentSelectionChildrenScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('each order owns its selection, the noise before it and all that the list shares', () => {
  const message = orderOf('香港特肖鼠，牛各5元')
  const model = confirmedIndependentSelectionChildrenScope(message, NO_NESTED_BUILDS)
  // Joins the raw texts in the order of the ids, so the expected strings fix that order too:
  // selection, play, price, amount, unit, noise, region.
  const rawsOf = (ids: readonly string[] = []) =>
    ids.map((tokenId) => message.tokens.find(({ id }) => id === tokenId)?.raw).join('')
  const [term] = message.terms.filter(({ concept }) => concept === 'pricing.per-selection')
  expect(model?.clauses.map(({ evidenceTokenIds }) => rawsOf(evidenceTokenIds))).toEqual([
    '鼠特肖各5元香港',
    '牛特肖各5元，香港',
  ])
  // The empty object asks only that a second price binding exists. The offsets follow from
  // 香港特肖鼠，牛各5元, where 鼠 stands at 4 and 牛 at 6.
  expect(model).toMatchObject({
    clauses: [{ sourceRange: { start: 4, end: 5 }, boundaryStrength: 'weak' }, { sourceRange: { start: 6, end: 7 } }],
    pricingBindings: [{ canonicalTermId: term?.termId, sourceRole: 'shared-parent-suffix' }, {}],
  })
  // The comma stands before 牛 and so belongs to the second order alone.
  expect(rawsOf(model?.clauses[1]?.boundaryEvidence.tokenIds)).toBe('，')
})
