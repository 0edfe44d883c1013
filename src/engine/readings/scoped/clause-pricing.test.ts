/*
 * Checks how a clause is priced from small hand-written notes, where each token is given as its
 * kind, its text and its term ids. A note becomes a message, `lastMaterial` takes a clause from
 * it, and `priceClause` prices that clause. The answer is flattened into one string, so a table
 * row can state amount, unit, basis, target and reasons together. Cases that a note cannot express
 * are made by copying the message or the material with changed members.
 */
import { expect, test } from 'vitest'
import type { ScopePricingBinding } from '../../clauses/clause-scope'
import type { ScopedMessage } from './clause-material'
import { type PricedClause, priceClause } from './clause-pricing'
import { lastMaterial, undecided } from './scoped-for-tests'

const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection}'
const FIVE = '号码〈05〉 号码〈06〉 号码〈07〉 号码〈08〉 号码〈09〉'
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'

const priced = (message: ScopedMessage): PricedClause => priceClause(lastMaterial(message), message)

/** The last clause of the notes with another price. */
function pricedWith(note: string, change: Partial<ScopePricingBinding>): PricedClause {
  const message = undecided([note])
  // The change goes onto every binding of the message, so a note used here should carry one price
  // only.
  const pricingBindings = message.clauseScope.pricingBindings.map((binding) => ({ ...binding, ...change }))
  return priced({ ...message, clauseScope: { ...message.clauseScope, pricingBindings } })
}

/**
 * An undefined amount prints as the word "undefined" in the template, whereas `join` turns an
 * undefined basis or target into nothing. An unsettled price of 10 therefore reads "10元", three
 * spaces, then the reason.
 */
const inWords = ({ pricing: { amount, unit, basis, target, reasonCodes } }: PricedClause): string =>
  [`${amount.value}${unit}`, basis.value, target, ...reasonCodes].join(' ')

// A price for the whole clause, and what each play makes of it.
test.each([
  [`号码〈01〉 ${EACH} 金额〈10〉`, '10元 per-order order'],
  ['玩法〈特肖〉 生肖〈鼠〉 金额〈10〉', '10元 per-selection selection-items'],
  ['玩法〈特肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', '10元   pricing-basis-unresolved'],
  [`玩法〈三中三〉 ${SYSTEM} ${FIVE} 金额〈10〉`, '10元 per-generated-combination generated-combinations'],
  [
    `玩法〈二中二〉 号码〈01〉 噪声〈拖〉 号码〈02〉 ${EACH} 金额〈10〉`,
    '10元 per-generated-combination generated-combinations',
  ],
])('%s: %s', (note, price) => expect(inWords(pricedWith(note, { basis: 'per-clause' }))).toBe(price))

// The limit itself still passes: 1000000 is kept, and half a unit more is refused. A refused
// amount disappears, but basis and target stay as they were.
test.each([
  [1_000_000, '1000000元 per-selection selection-items'],
  [1_000_000.5, 'undefined元 per-selection selection-items amount-exceeds-limit'],
  [0, 'undefined元 per-selection selection-items non-positive-amount'],
])('an amount of %d', (amount, price) =>
  expect(inWords(pricedWith(`号码〈01〉 ${EACH} 金额〈10〉`, { amount }))).toBe(price),
)

test('a clause has one price', () => {
  const message = undecided([`号码〈01〉 ${EACH} 金额〈10〉`])
  const { clauses, pricingBindings } = message.clauseScope
  // Every clause gets the given ids, and each price is doubled under the id "second". The copy has
  // the same amount, so the conflict below comes from two bindings, not from two sums.
  const withPrices = (pricingBindingIds: readonly string[]): ScopedMessage => ({
    ...message,
    clauseScope: {
      ...message.clauseScope,
      clauses: clauses.map((clause) => ({ ...clause, pricingBindingIds })),
      pricingBindings: [...pricingBindings, ...pricingBindings.map((price) => ({ ...price, bindingId: 'second' }))],
    },
  })
  expect(inWords(priced(withPrices([])))).toBe('undefined元   missing-amount pricing-basis-unresolved')

  const several = priced(withPrices(['price-1', 'second']))
  expect(inWords(several)).toBe('undefined元   amount-scope-conflict pricing-basis-conflict')
  expect(several.pricing.state).toBe('ambiguous')
})

test.each([[`号码〈01〉 ${EACH} 金额〈10〉`, 'undefined元   missing-amount pricing-basis-unresolved']])(
  'without a bound price, %s: %s',
  (note, price) => {
    const material = lastMaterial(undecided([note]))
    // Only the material loses its price; the message still has it. The expected missing amount
    // shows that the kept bindings count.
    expect(inWords(priceClause({ ...material, keptBindings: [] }, undecided([note])))).toBe(price)
  },
)

test.each([
  ['单位〈块〉{ontology.amount.money-unit}', '10块'],
  ['单位〈个〉{ontology.selection.quantifiers}', '10元'],
])('the unit of %s is that of %s', (unit, price) => {
  const note = `号码〈01〉 ${EACH} 金额〈10〉 ${unit}`
  // The unit is the last token of the note. Reading its id from a separate run works only because
  // the same note yields the same ids.
  const unitSourceTokenId = undecided([note]).evidence.at(-1)?.id ?? ''
  // The space after the price makes the match cover the whole unit.
  expect(inWords(pricedWith(note, { unitSourceTokenId }))).toContain(`${price} `)
})

// Numbers without a play are 号码, unless something beside them may name another one.
test.each([
  ['噪声〈合〉', undefined],
  ['噪声〈大〉{ontology.attribute.short}', undefined],
  ['噪声〈+〉', undefined],
  ['属性〈大数〉', undefined],
  ['玩法〈特码〉', undefined],
])('05 06各10 beside %s is %s', (beside, gameplay) => {
  const message = undecided([`号码〈05〉 号码〈06〉 ${EACH} 金额〈10〉`])
  const material = lastMaterial(message)
  const missing = { state: 'unresolved', reasonCodes: ['missing-gameplay'] } as const
  const unnamed = { ...material.gameplay, ...missing, gameplay: missing }
  // The neighbours come from a message of their own, so their ids are renamed to keep them from
  // coinciding with those of the first.
  const gateEvidence = [...material.gateEvidence, ...undecided([beside || '噪声〈 〉']).evidence.map(moved)]
  expect(priceClause({ ...material, gateEvidence, gameplay: unnamed }, message).gameplay.gameplay.value).toBe(gameplay)
})

/**
 * Defined below its use, which works because test bodies run after the module has loaded.
 */
const moved = <Token extends { readonly id: string }>(token: Token): Token => ({ ...token, id: `beside-${token.id}` })
