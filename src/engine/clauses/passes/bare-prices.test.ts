/*
 * Pins down by example when a price whose relation to its selections is unclear raises an issue.
 * The notes are first built into clauses, then the pass runs on that message and model. Only the
 * presence or number of issues is compared, not their codes.
 */
import { expect, test } from 'vitest'
import { askAboutBarePrices } from './bare-prices'
import { clausesOf } from './clauses-for-tests'

// Whether it is asked what the price is for.
test.each([
  ['玩法〈特码〉 属性〈红波〉 金额〈100〉', true],
  ['玩法〈特码〉 号码〈01〉 属性〈大单〉 介词 各〈=〉{pricing.per-selection} 金额〈100〉', true],
  ['玩法〈特码〉 属性〈红波〉 介词〈各〉 金额〈100〉', false],
  ['生肖〈牛〉 生肖〈虎〉 金额〈30〉', true],
  ['生肖〈牛〉 生肖〈虎〉 介词〈各〉 金额〈30〉', false],
  ['生肖〈牛〉 介词〈压〉 金额〈30〉', true],
  ['属性〈红波〉 命令〈买〉 金额〈100〉', true],
  ['属性〈红波〉 介词 各〈=〉{pricing.per-selection} 金额〈100〉', true],
  ['属性〈3尾〉 介词 各〈=〉{pricing.per-selection} 金额〈100〉', false],
  ['属性〈大数〉 金额〈10〉', true],
  ['属性〈大数〉 噪声〈包〉 金额〈10〉', false],
  ['属性〈红波〉{ontology.attribute.wave} 金额〈10〉', false],
  ['命令〈买〉 属性〈红波〉 金额〈100〉', false],
  ['属性〈红波〉 金额〈100〉', false], // a bet on the colour as a whole
  ['玩法〈特码〉 号码〈01〉 号码〈02〉 金额〈100〉', false],
  ['玩法〈包红波〉 属性〈红波〉 金额〈100〉', false],
])('%s', (note, isAsked) => {
  const { message, model } = clausesOf(note)
  expect(askAboutBarePrices(message, model).issues.length > 0).toBe(isAsked)
})

test.each([
  ['，', 1],
  ['\n', 0],
])('12各50%j10三中三01.02.03: may the 10 go on with the order before it?', (between, count) => {
  // The notes differ only in the mark between them: after a comma the 10 raises one issue, after a
  // line break none.
  const { message, model } = clausesOf(
    '号码〈12〉 介词〈各〉 金额〈50〉',
    `~噪声〈${between}〉`,
    '金额〈10〉 玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉',
  )
  expect(askAboutBarePrices(message, model).issues).toHaveLength(count)
})

test('每组10 below rows of signs: the price is told outside their clauses', () => {
  const { message, model } = clausesOf('生肖〈牛〉 生肖〈虎〉 金额〈30〉')
  // The same note is asked about in the table above, so the changed basis alone must silence the
  // question here.
  const pricingBindings = model.pricingBindings.map((price) => ({ ...price, basis: 'per-source-group' as const }))
  expect(askAboutBarePrices(message, { ...model, pricingBindings }).issues).toEqual([])
})
