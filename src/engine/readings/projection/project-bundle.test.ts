import { expect, test } from 'vitest'
import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import { bundleOf, inShort, withIntent } from './bundles-for-tests'
import { projectScopedSemanticIntent } from './project-bundle'

type Fault = (order: ScopedClauseBundle) => ScopedClauseBundle

const unresolved = { state: 'unresolved' } as const
const codes =
  (...reasonCodes: string[]): Fault =>
  (order) =>
    withIntent(order, 'selection', { reasonCodes })

// Each fault hides all those below it.
const FAULTS: readonly (readonly [string, Fault])[] = [
  ['attribute-expansion-unavailable', codes('tail-shape-unsupported', 'attribute-expansion-unavailable')],
  ['tail-shape-unsupported', codes('attribute-expression-operator-unresolved', 'tail-shape-unsupported')],
  ['selection-incomplete', (order) => withIntent(order, 'selection', { items: [], reasonCodes: [] })],
  ['grouping-incomplete', (order) => withIntent(order, 'grouping', { groups: [] })],
  ['pricing-incomplete', (order) => withIntent(order, 'pricing', { amount: undefined })],
  ['pricing-basis-mismatch', (order) => withIntent(order, 'pricing', { target: 'order' })],
]

test.each(FAULTS)('%s', (reason) => {
  const place = FAULTS.findIndex(([code]) => code === reason)
  const order = FAULTS.slice(place).reduceRight((changed, [, fault]) => fault(changed), bundleOf('特码01.02各10'))
  expect(inShort(projectScopedSemanticIntent(order))).toBe(reason)
})

test('an attribute without a price of its own is told apart from other orders without a price', () => {
  const order = withIntent(bundleOf('5尾各数10'), 'pricing', unresolved)
  expect(inShort(projectScopedSemanticIntent(order))).toBe('attribute-pricing-unresolved')
})

test('an order that the solver had closed fails as a breach between stages', () => {
  const order = withIntent(bundleOf('特码01.02各10'), 'selection', unresolved)
  expect(projectScopedSemanticIntent(order)).toMatchObject({
    reasonCodes: ['selection-incomplete'],
    internalContractFailure: { code: 'solver-closed-projection-contract-failure' },
  })
})

test('pools count only as the solver decided them', () => {
  const order = bundleOf('三中三01拖02拖03.04各组10')
  expect(inShort(projectScopedSemanticIntent(order))).toBe('三中三 01 02 03 04: 2 × 10 = 20')

  const pools = order.bundle.grouping.selectionPools ?? []
  const numbers = order.bundle.selection.items
  const wrong = [
    withIntent(order, 'grouping', { selectionPools: pools.toReversed() }),
    withIntent(order, 'grouping', { chooseCount: 2 }),
    withIntent(order, 'selection', { items: numbers.toReversed() }),
  ]
  for (const changed of wrong) expect(inShort(projectScopedSemanticIntent(changed))).toBe('invalid-selection-group')
})

test('numbers that 特码 plays have to be told where only signs stand', () => {
  const { derivation: _, ...selection } = bundleOf('特码鼠各数10').bundle.selection
  const order = bundleOf('特码鼠各数10')
  const unexpanded = { ...order, bundle: { ...order.bundle, selection } }
  expect(inShort(projectScopedSemanticIntent(unexpanded))).toBe('attribute-expansion-unavailable')
})
