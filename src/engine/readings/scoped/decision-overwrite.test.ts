/*
 * Runs short orders through the scanner and solver, then checks the bundle that
 * `overwriteWithDecision` makes of the last decided clause. The helper `decided` can alter the
 * decision or the finished clause material in between. Removing a derived member from the material
 * shows that the overwrite restores it from the decision and the registry. Other cases alter
 * prices, play and region, or compare pools with the solver's own.
 */
import { expect, test } from 'vitest'
import type { SemanticIntentBundle } from '../intents/intent-bundle'
import type { SemanticClosedDecision } from '../solver/constraint-plan'
import type { ClauseMaterial } from './clause-material'
import { overwriteWithDecision } from './decision-overwrite'
import { lastMaterial, solved } from './scoped-for-tests'

type Change<Record> = (record: Record) => Record

/** The bundle of the last clause; the decision or the clause before it may be changed. */
function decided(
  text: string,
  decision: Change<SemanticClosedDecision> = (same) => same,
  clause: Change<ClauseMaterial> = (same) => same,
): SemanticIntentBundle {
  // The two changes act at different moments. A changed decision is in place before the material
  // is made and so shapes its evidence and intents, while a changed clause reaches the overwrite
  // only.
  return overwriteWithDecision(clause(lastMaterial(solved(text, decision))))
}

/** As if the builder had not seen what the selection stands for. */
const underived: Change<ClauseMaterial> = ({ selection: { derivation, ...selection }, ...clause }) => ({
  ...clause,
  selection,
})

// The registry gives what the builder gives where that has read the selection by itself.
test.each([
  ['红波各数5', 'attribute-expansion'],
  ['特码鼠牛各5', 'zodiac-expansion'],
  ['包红波100', 'package-attribute-reference'],
])('%s is an %s', (text, kind) => {
  const expected = decided(text).selection
  // Passing undefined keeps the default, so the decision stays as solved and only the derivation
  // is taken away.
  const { selection } = decided(text, undefined, underived)
  expect(selection.derivation?.kind).toBe(kind)
  expect(numbersOf(selection)).toEqual(numbersOf(expected))
})

/**
 * Derivations keep their numbers under different names. One without numbers, such as a package
 * reference, is compared as a whole.
 */
const numbersOf = ({ derivation }: SemanticIntentBundle['selection']): unknown => {
  if (derivation?.kind === 'attribute-expression') return derivation.resolvedValues
  return derivation && 'expandedValues' in derivation ? derivation.expandedValues : derivation
}

test.each([
  ['特码鼠牛各5', 'controlled-per-number'],
  ['特肖鼠5', undefined],
])('the price of %s is %s', (text, relationKind) => {
  // With the relation removed, only the overwrite can put it back. 特码鼠牛各5 has the play, signs and
  // 各 that this takes.
  const withoutRelation: Change<ClauseMaterial> = ({ pricing: { relationKind: _, ...pricing }, ...clause }) => ({
    ...clause,
    pricing,
  })
  expect(decided(text, undefined, withoutRelation).pricing.relationKind).toBe(relationKind)
})

test('several prices hold when they are the same', () => {
  // Each binding is followed by a copy with the given amount. For 各10 the amounts are 10 and 10,
  // or 10 and 20.
  const withSecondPrice =
    (amount: number): Change<SemanticClosedDecision> =>
    ({ pricing, ...decision }) => ({
      ...decision,
      pricing: {
        ...pricing,
        basis: 'per-order',
        target: 'order',
        bindings: pricing.bindings.flatMap((binding) => [binding, { ...binding, bindingId: 'second', amount }]),
      },
    })
  const same = decided('特码01各10', withSecondPrice(10)).pricing
  expect(same).toMatchObject({ amount: 10, basis: 'per-order', target: 'order' })

  // Two prices are none.
  const other = decided('特码01各10', withSecondPrice(20)).pricing
  expect(other).toMatchObject({ state: 'ambiguous', reasonCodes: ['amount-scope-conflict'] })
})

test('pools stand in the bundle as the solver cut them', () => {
  // The text is solved here and again inside `decided`, so comparing the pools relies on both runs
  // giving the same token ids.
  const message = solved('三连尾 1拖2.3拖4各5')
  const { clause, decision } = lastMaterial(message)
  const pools = decision.derivationFacts.selectionPools?.pools ?? []
  const { selection, grouping } = decided('三连尾 1拖2.3拖4各5')
  expect(selection.items.map(({ normalizedValue }) => normalizedValue)).toEqual(['1', '2', '3', '4'])
  expect(selection.derivation).toMatchObject({ tailMode: 'linked-tail-system', chooseCount: 3 })
  expect(grouping).toMatchObject({ selectionPools: pools, chooseCount: 3 })
  expect(grouping.groups.map(({ groupId }) => groupId)).toEqual([`pool-group:${clause.clauseId}`])
  // The two 拖 cut the tails into three pools, 1, then 2 and 3, then 4, yet the bundle holds them
  // in one group.
  expect(pools).toHaveLength(3)
})

test('play and region are those of the decision', () => {
  const decision = { gameplay: '平码', regions: ['香港六合彩'] }
  // 01各10 names neither play nor region, so both values can only come from the changed decision.
  expect(decided('01各10', (written) => ({ ...written, ...decision }))).toMatchObject({
    gameplay: '平码',
    region: '香港六合彩',
  })
})
