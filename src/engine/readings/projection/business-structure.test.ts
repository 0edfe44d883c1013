import { expect, test } from 'vitest'
import { bundleOf } from './bundles-for-tests'
import { projectionFailure } from './business-structure'
import { projectScopedSemanticIntent } from './project-bundle'

test('a reason is told once', () => {
  expect(projectionFailure('a', 'b', 'a').reasonCodes).toEqual(['a', 'b'])
})

// A parent of its own names the structure; a price that clauses share only links its items.
test.each([
  [{ parentGroupingId: 'own', sharedParentGroupingId: 'shared' }, 'own', 'own', true],
  [{ sharedParentGroupingId: 'shared' }, undefined, 'shared', true],
  [{}, undefined, 'grouping-1', false],
])('%o', (parents, ofStructure, ofItem, isShared) => {
  const projection = projectScopedSemanticIntent({ ...bundleOf('特码01.02各10'), ...parents })
  if (!projection.ok) expect.fail(projection.reasonCodes.join())

  const { parentGroupingIntentId, businessItems, knowledgeIds } = projection.structure
  expect(parentGroupingIntentId).toBe(ofStructure)
  expect(businessItems[0]?.grouping.parentGroupingIntentId).toBe(ofItem)
  expect(knowledgeIds.at(-1) === 'scope.shared-parent').toBe(isShared)
})

test('the members of an item keep their order, for block ids are made of its text', () => {
  const projection = projectScopedSemanticIntent(bundleOf('三连肖复式鼠牛马虎各10'))
  const [item = {}] = projection.ok ? projection.structure.businessItems : []
  expect(Object.keys(item).join(' ')).toBe(
    'businessItemId sourceClauseId kind gameplay selections selectionPool chooseCount combinationCount ' +
      'perCombinationAmount amount unit sourcePricingBasis childBusinessCount totalAmount generatedCombinations ' +
      'generatedCombinationBetTypes grouping',
  )
})
