/*
 * Checks what becomes of amounts that no price uses: they open a clause that they touch, or get a
 * clause of their own, and raise an issue in both cases. The clauses are written in a notation
 * where a note that begins with ~ makes no clause, which is how an amount comes to be left over.
 */
import { expect, test } from 'vitest'
import type { ScopePricingBinding } from '../clause-scope'
import { closedClause, inShort, messageOf } from '../messages-for-tests'
import { prefilterMessage } from '../prefilter/evidence-prefilter'
import { clausesOf } from './clauses-for-tests'
import { placeLooseAmounts } from './loose-amounts'

const ORDER = '号码〈01〉 介词〈各〉 金额〈10〉'
const SYSTEM = '玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉 介词〈各〉 金额〈5〉'

function placed(notes: readonly string[], basis: ScopePricingBinding['basis'] = 'per-selection') {
  const { message, model } = clausesOf(...notes)
  // The basis is overwritten on each price, so that one notation serves for prices per combination
  // and per group as well.
  const pricingBindings = model.pricingBindings.map((price) => ({ ...price, basis }))
  const result = placeLooseAmounts(prefilterMessage(message), { ...model, pricingBindings })
  const texts = result.clauses.map(({ sourceRange: { start, end } }) => message.sourceText.slice(start, end))
  return { result, texts, short: inShort(message, result) }
}

// The order is priced at 10 to begin with. The ? before 01 shows that it has lost this price, even
// where the second amount is the same 10.
test.each([
  [[ORDER, '~噪声〈=〉 金额〈0〉'], '? 01 | ! amount-scope-conflict〈0〉'],
  [[ORDER, '~噪声〈,〉 金额〈10〉'], '? 01 | ! amount-scope-conflict〈10〉'],
  [
    [ORDER, '~噪声〈=〉 金额〈10〉 单位〈元〉{ontology.amount.controlled-unit-ocr}'],
    '? 01 | ! amount-scope-conflict〈10 元〉',
  ],
])('an amount that prices nothing leaves the order before it open: %s', (notes, expected) => {
  expect(placed(notes).short).toBe(expected)
})

// A play or a unit between the price and the later amount does not explain that amount either: one
// issue is expected, and no second one.
test.each([
  [
    'per-generated-combination',
    '~噪声〈,〉 金额〈20〉{ontology.amount.competing-unpriced-followup}',
    'amount-scope-conflict',
  ],
  ['per-generated-combination', '~玩法〈特码〉 噪声〈,〉 金额〈20〉', 'amount-scope-conflict'],
  ['per-source-group', '~单位〈元〉 噪声〈,〉 金额〈20〉', 'amount-scope-conflict'],
] as const)('behind a price %s, %s is %s', (basis, note, code) => {
  expect(placed([SYSTEM, note], basis).result.issues.map((issue) => issue.code)).toEqual([code])
})

// The clauses as their texts. An amount that nobody can explain opens the clause that it may belong to.
test.each([
  [[`号码〈01〉 金额〈5〉 介词〈各〉 金额〈10〉`], ['015各10'], '? 01 | ! amount-scope-conflict〈5〉'],
  [
    [ORDER, '~噪声〈。〉 噪声〈吧〉 金额〈20〉'],
    ['01各10', '吧20'],
    '01 = 10 per-selection | ?  | ! amount-scope-conflict〈20〉',
  ],
  [
    [ORDER, '~噪声〈,〉 玩法〈特码〉 号码〈02〉 号码〈03〉 金额〈20〉 单位〈元〉'],
    ['01各10', '020320元'],
    '01 = 10 per-selection | ? 02 03 | ! amount-scope-conflict〈20 元〉',
  ],
  [['~金额〈20〉'], ['20'], '?  | ! amount-scope-conflict〈20〉'],
])('%s', (notes, texts, short) => {
  // In 015各10 the 5 lies inside the clause, so that clause is opened. Behind 。 the new clause
  // begins at 吧, and with selections of its own it begins at the first of them, which leaves 特码
  // out.
  expect(placed(notes)).toMatchObject({ texts, short })
})

test('an amount that is part of a price word is explained', () => {
  // 10一个 covers the same characters as the amount 10. The prices are emptied, so only the price
  // word can account for the amount, and the model must come back as the same object.
  const message = messageOf('号码〈01〉 介词〈10一个〉 金额〈10〉', '0110一个')
  const model = { ...closedClause(message), pricingBindings: [] }
  expect(placeLooseAmounts(prefilterMessage(message), model)).toBe(model)
})
