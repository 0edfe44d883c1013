/*
 * Runs short messages through the solver and the projection and compares the one-line summary of
 * packages, tails, unions, zodiacs and attributes. Other tests take a bundle the solver has
 * closed, spoil one part of its derivation and expect a reason code where the item would have
 * been.
 */
import { expect, test } from 'vitest'
import type { SemanticSelectionDerivation } from '../intents/intent-bundle'
import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import { bundleOf, inShort, withIntent } from './bundles-for-tests'
import { projectScopedSemanticIntent } from './project-bundle'

// The clock stands in 2026: 鼠 has 07 19 31 43, 牛 06 18 30 42.
test.each([
  ['包红波100', '包红波 红: 1 × 100 = 100'],

  ['平尾5尾10', '平尾 5: 1 × 10 = 10'],
  ['平尾0尾10', '平尾零尾 0: 1 × 10 = 10'],
  ['三连尾1尾2尾3尾10', '三连尾 1 2 3: 1 × 10 = 10'],
  ['连尾0尾1尾10', '二连尾带零尾 0 1: 1 × 10 = 10'],
  ['二连尾复式0尾1尾2尾各10', '二连尾 0 1 2: 3 × 10 = 30'],

  ['01加鼠各数10', '号码 01 07 19 31 43: 5 × 10 = 50'],
  ['1到10各数5', '号码 01 02 03 04 05 06 07 08 09 10: 10 × 5 = 50'],
  ['红波大数加鼠各数10', '号码 29 30 34 35 40 45 46 07 19 31 43: 11 × 10 = 110'],

  ['特码鼠牛各数0.1', '特码 07 19 31 43 06 18 30 42: 8 × 0.1 = 0.8'],
  ['二中二复式鼠牛各组1', '二中二 07 19 31 43 06 18 30 42: 28 × 1 = 28'],

  ['红波的大数各数10', '号码 29 30 34 35 40 45 46: 7 × 10 = 70'],
  ['5尾各数10', '号码 05 15 25 35 45: 5 × 10 = 50'],
])('%s: %s', (text, items) => expect(inShort(projectScopedSemanticIntent(bundleOf(text)))).toBe(items))

test('of linked tails each combination has its own odds', () => {
  const projection = projectScopedSemanticIntent(bundleOf('二连尾复式0尾1尾2尾各10'))
  // Types and combinations run in parallel by index. Two of three tails make 3 pairs: 0 1 and 0 2
  // hold the tail 0 and become 二连尾带零尾, 1 2 does not and stays 连尾.
  expect(projection).toMatchObject({
    structure: {
      businessItems: [
        {
          generatedCombinations: [
            ['0', '1'],
            ['0', '2'],
            ['1', '2'],
          ],
          generatedCombinationBetTypes: ['二连尾带零尾', '二连尾带零尾', '连尾'],
        },
      ],
    },
  })
})

// What the solver closes is never so; a stage between may still lose something.
test.each([
  ['二连尾复式0尾1尾2尾各10', { chooseCount: 3 }, 'invalid-selection-group'],
  ['01加鼠各数10', { sources: [] }, 'unsupported-structure'],
  ['特码鼠牛各数10', { expandedValues: [] }, 'unsupported-structure'],
  ['红波的大数各数10', { resolvedValues: [] }, 'attribute-expression-empty-intersection'],
  ['5尾各数10', { expandedValues: [] }, 'attribute-expansion-unavailable'],
])('%s with %o: %s', (text, changes, reason) => {
  // The spread keeps the kind, so the order still reaches the same branch of the projection and
  // only the named member is off. A chooseCount of 3, for example, no longer agrees with the one
  // in the grouping.
  const order = withDerivation(bundleOf(text), (derivation) => ({ ...derivation, ...changes }))
  expect(inShort(projectScopedSemanticIntent(order))).toBe(reason)
})

// The word between two attributes that intersect is said once.
test('a part of a union in doubt keeps the order open', () => {
  const order = withDerivation(bundleOf('红波大数加鼠各数10'), (derivation) =>
    derivation.kind === 'parallel-selection-expansion'
      ? { ...derivation, sources: derivation.sources.map((source) => ({ ...source, isDoubtful: true })) }
      : derivation,
  )
  // The sources and the union keep their numbers here; the doubt alone is enough to refuse the
  // order.
  expect(inShort(projectScopedSemanticIntent(order))).toBe('unsupported-structure')
})

/**
 * Replaces only the derivation. Items, grouping and pricing stay as the solver left them, and
 * withIntent copies, so the order passed in is not changed.
 */
function withDerivation(
  order: ScopedClauseBundle,
  change: (derivation: SemanticSelectionDerivation) => SemanticSelectionDerivation,
): ScopedClauseBundle {
  const derivation = order.bundle.selection.derivation
  if (!derivation) throw new Error('Nothing is derived')
  return withIntent(order, 'selection', { derivation: change(derivation) })
}
