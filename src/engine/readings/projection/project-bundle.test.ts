import { expect, test } from 'vitest'
import { value } from '../intents/intent-bundle'
import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import { bundleOf, inShort, withIntent } from './bundles-for-tests'
import { projectScopedSemanticIntent } from './project-bundle'

type Fault = (order: ScopedClauseBundle) => ScopedClauseBundle

const unresolved = { state: 'unresolved' } as const
const codes =
  (slot: 'selections' | 'groupings', ...reasonCodes: string[]): Fault =>
  (order) =>
    withIntent(order, slot, { reasonCodes })

// Each fault hides all those below it.
const FAULTS: readonly (readonly [string, Fault])[] = [
  [
    'command-not-place-order',
    (order) => {
      const command = { ...order.bundle.command, action: value('resolved', 'query') }
      return { ...order, bundle: { ...order.bundle, command } }
    },
  ],
  ['region-unresolved', (order) => withIntent(order, 'regions', unresolved)],
  ['attribute-expansion-unavailable', codes('selections', 'tail-shape-unsupported', 'attribute-expansion-unavailable')],
  ['tail-shape-unsupported', codes('selections', 'attribute-expression-operator-unresolved', 'tail-shape-unsupported')],
  ['selection-incomplete', (order) => withIntent(order, 'selections', { items: [], reasonCodes: [] })],
  ['gameplay-unresolved', (order) => withIntent(order, 'gameplays', unresolved)],
  ['banker-drag-overlap', codes('groupings', 'group-boundary-unresolved', 'banker-drag-overlap')],
  ['grouping-incomplete', (order) => withIntent(order, 'groupings', { groups: [], reasonCodes: [] })],
  ['pricing-incomplete', (order) => withIntent(order, 'pricings', { amount: value('unresolved', 10) })],
  ['pricing-basis-mismatch', (order) => withIntent(order, 'pricings', { target: 'order' })],
]

test.each(FAULTS)('%s', (reason) => {
  const place = FAULTS.findIndex(([code]) => code === reason)
  const order = FAULTS.slice(place).reduceRight((changed, [, fault]) => fault(changed), bundleOf('特码01.02各10'))
  expect(inShort(projectScopedSemanticIntent(order))).toBe(reason)
})
