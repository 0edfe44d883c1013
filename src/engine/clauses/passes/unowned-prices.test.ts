/*
 * Pins down when a price that stands apart from the orders gets a clause of its own. The table
 * builds a message from notes, runs the pass and compares the short form of the clauses and
 * issues; the last test sets up a price binding by hand to show when a shared price counts as
 * owned. Identity checks with toBe matter here, because the pass hands back what it was given when
 * it has nothing to add.
 */
import { expect, test } from 'vitest'
import type { ScopePricingBinding, SemanticControlScope } from '../clause-scope'
import { inShort } from '../messages-for-tests'
import { clausesOf } from './clauses-for-tests'
import { addUnownedPriceClauses } from './unowned-prices'

const PER_SELECTION = '{ontology.pricing.per-selection}'
const STRONG = '~噪声〈。〉{ontology.boundary.strong}'
/**
 * The leading ~ keeps a note from becoming a clause; one table row cuts it off to join these
 * tokens to a note that already has one.
 */
const STRAY = `~介词〈各〉${PER_SELECTION} 金额〈5〉`
const ORDER = '号码〈01〉 介词〈各〉 金额〈10〉'

// Only a marked price in a sentence without any order becomes a clause.
test.each([
  [[ORDER, STRONG, STRAY], '01 = 10 per-selection | ?  | ! amount-scope-conflict〈各 5〉'],
  [[STRAY, STRONG, ORDER], '?  | 01 = 10 per-selection | ! amount-scope-conflict〈各 5〉'],
  [
    [ORDER, STRONG, `~彩种〈新澳〉 噪声〈 〉 号码〈02〉 ${STRAY.slice(1)}`],
    '01 = 10 per-selection | ? 02 | ! amount-scope-conflict〈02 各 5〉',
  ],
  [[ORDER, STRAY], '01 = 10 per-selection'],
  [[ORDER, STRONG, '~金额〈5〉'], '01 = 10 per-selection'],
])('%s', (notes, clauses) => {
  const { message, model } = clausesOf(...notes)
  expect(inShort(message, addUnownedPriceClauses(message, model))).toBe(clauses)
  expect(addUnownedPriceClauses(message, { ...model, controlScopes: [CONTROL] }).clauses).toBe(model.clauses)
})

const CONTROL: SemanticControlScope = {
  ownership: 'local-explicit-target',
  evidenceTokenIds: [],
  targetClauseIds: [],
}

test('a price that whole clauses share is owned though it stands in none of them', () => {
  const { message, model } = clausesOf('号码〈01〉 号码〈02〉', STRONG, STRAY)
  const clauses = model.clauses.map((clause) => ({ ...clause, relationsLinked: true, pricingBindingIds: ['shared'] }))
  // Tokens are numbered through all notes: 01, 02, the boundary and 各 come first, so evidence-5 is
  // the amount 5.
  const shared: ScopePricingBinding = {
    bindingId: 'shared',
    kind: 'shared-parent',
    targetClauseId: 'parent',
    targetChildClauseIds: ['clause-1'],
    basis: 'per-source-group',
    amount: 5,
    amountSourceTokenId: 'evidence-5',
    sourceRole: 'shared-parent-suffix',
  }
  const owned = { ...model, clauses, pricingBindings: [shared] }
  expect(addUnownedPriceClauses(message, owned)).toBe(owned)

  // With its only child unlinked the binding no longer covers the price, so the one clause is
  // joined by a second.
  const open = { ...owned, clauses: clauses.map((clause) => ({ ...clause, relationsLinked: false })) }
  expect(addUnownedPriceClauses(message, open).clauses).toHaveLength(2)
})
