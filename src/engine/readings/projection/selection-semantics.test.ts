import { expect, test } from 'vitest'
import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import { bundleOf, withIntent } from './bundles-for-tests'
import type { ScopedProjectionResult } from './business-structure'
import { projectScopedSemanticIntent } from './project-bundle'
import { attachStructuredSourceSelectionSemantics } from './selection-semantics'

const finish = (order: ScopedClauseBundle): ScopedProjectionResult =>
  attachStructuredSourceSelectionSemantics(projectScopedSemanticIntent(order), order)

// The name under which an order is booked.
test.each([
  ['特码01.02各10', '号码'],
  ['特码鼠各数10', '号码'],
  ['特肖马10', '特肖带主肖'],
  ['5尾各数10', '号码'],
  ['单数各数10', '特码单数'],
  ['红波各数10', '号码'],
  ['平码01.02各10', '平码'],
])('%s is booked as %s', (text, gameplay) => {
  expect(finish(bundleOf(text))).toMatchObject({ structure: { gameplay, businessItems: [{ gameplay }] } })
})

// 特码 as a heading of numbers is 号码; what else it stands for keeps its name.
test.each([
  [['ontology.gameplay.basic'], false, '号码'],
  [[], true, '号码'],
  [[], false, '特码'],
  [['ontology.gameplay.basic', 'structure.special-number-amount'], true, '特码'],
])('特码 known by %j, its region written: %s, is booked as %s', (knowledgeIds, isRegionWritten, gameplay) => {
  const order = bundleOf('特码01.02各10')
  expect(finish({ ...order, bundle: { ...order.bundle, knowledgeIds, isRegionWritten } })).toMatchObject({
    structure: { gameplay },
  })
})

test.each([
  ['单数各数10', false, '单数'],
  ['红波各数10', false, '号码'],
  ['3头各数10', true, '号码'],
  ['3头各数10', false, '3头'],
])('%s with a price for each number (%s) is booked as %s', (text, explicitPerNumberPricing, gameplay) => {
  const order = bundleOf(text)
  const derivation = order.bundle.selection.derivation
  if (derivation?.kind !== 'attribute-expansion') expect.fail('no attribute')
  const told = withIntent(order, 'selection', { derivation: { ...derivation, explicitPerNumberPricing } })
  const { relationKind: _, ...pricing } = order.bundle.pricing
  expect(finish({ ...told, bundle: { ...told.bundle, pricing } })).toMatchObject({ structure: { gameplay } })
})

test.each([
  ['三中三01拖02拖03.04各组10', ['01', '02', '03', '04'], 'system-combination'],
  ['红波的大数各数10', ['红波', '大数'], 'single-selection-list'],
  ['01加鼠各数10', ['01', '鼠'], 'single-selection-list'],
])('%s was written as %j', (text, sourceValues, groupingKind) => {
  const sourceSelectionSemantics = { sourceValues, groupingKind }
  expect(finish(bundleOf(text))).toMatchObject({ structure: { businessItems: [{ sourceSelectionSemantics }] } })
})

test('pools are told as they were written', () => {
  const selectionPools = [
    { sourceKind: 'number', sourceSelections: ['01'], take: 1 },
    { sourceKind: 'number', sourceSelections: ['02'], take: 1 },
    { sourceKind: 'number', sourceSelections: ['03', '04'], take: 1 },
  ]
  expect(finish(bundleOf('三中三01拖02拖03.04各组10'))).toMatchObject({
    structure: { businessItems: [{ sourceSelectionSemantics: { selectionPools } }] },
  })
})

test('a failure stays as it is', () => {
  const order = withIntent(bundleOf('特码01.02各10'), 'selection', { state: 'unresolved' })
  const failure = projectScopedSemanticIntent(order)
  expect(attachStructuredSourceSelectionSemantics(failure, order)).toBe(failure)
})
