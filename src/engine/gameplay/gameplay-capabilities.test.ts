/*
 * Checks how a play is found by its names, which shape its rules must have, and how many
 * selections it takes. One test runs over every capability of the catalog, so a new play is held
 * to the same shape without a row of its own.
 */
import { expect, test } from 'vitest'
import type { GameplayCapability } from './capability-rules'
import {
  resolveSemanticGameplayCapability,
  SEMANTIC_GAMEPLAY_CAPABILITIES,
  semanticGameplayCapabilityTerms,
  validateSemanticCapabilitySelectionCount,
} from './gameplay-capabilities'
import type { GroupingKind } from './pricing-contracts'

// toBe asks for the very same object, so the names must share one record and not merely equal
// ones.
test('all names of a play lead to one record', () => {
  const linkedTail = resolveSemanticGameplayCapability('连尾')
  expect(linkedTail).toMatchObject({ capabilityId: 'gameplay-catalog:连尾', canonicalGameplay: '二连尾' })
  for (const name of ['二连尾', '两连尾', '2连尾']) expect(resolveSemanticGameplayCapability(name)).toBe(linkedTail)
})

test.each([[undefined], [''], [' 特码'], ['平特']])('"%s" is no play', (surface) =>
  expect(resolveSemanticGameplayCapability(surface)).toBeUndefined(),
)

// Whoever reads an order asks for one of these and takes the others for granted.
test.each(SEMANTIC_GAMEPLAY_CAPABILITIES)(
  '$canonicalGameplay is played in one way',
  ({ grouping, pricing, selection }) => {
    // A missing chooseCount takes the group size, so the comparison below can fail only where a
    // play states a chooseCount of its own.
    const { defaultKind, allowedKinds, fixedGroupSize, chooseCount = fixedGroupSize } = grouping
    const isInGroups = fixedGroupSize !== undefined
    // A fixed group size, the default grouping and the allowed groupings must agree: all three
    // speak of fixed groups, or none does.
    expect([defaultKind === 'fixed-groups', allowedKinds.includes('fixed-groups')]).toEqual([isInGroups, isInGroups])
    expect(chooseCount).toBe(fixedGroupSize)
    if (isInGroups) expect(pricing.defaultBasis).toBe('per-source-group')
    if (allowedKinds.includes('banker-drag')) expect(pricing.allowedBases).toContain('per-generated-combination')
    if (!grouping.independentSelectionChildrenAllowed) return
    expect(defaultKind).toBe('single-selection-list')
    expect(selection).toMatchObject({ uniqueness: 'not-applicable', acceptedKinds: [expect.any(String)] })
  },
)

test('names are listed longest first, those of ignored plays too', () => {
  const terms = semanticGameplayCapabilityTerms()
  expect(terms[0]).toBe('平特一肖带主肖')
  expect(terms).toContain('特碰')
})

// Six selections make two groups of 三中三, while seven leave one over. Without a grouping kind the
// same rule applies as for fixed groups. 五不中 refuses ten because its count holds for the whole
// list, not for each group.
test.each<[string, number, GroupingKind | undefined, boolean]>([
  ['三中三', 20, 'system-combination', true],
  ['三中三', 21, 'system-combination', false],
  ['三中三', 2, 'system-combination', false],
  ['三中三', 6, 'fixed-groups', true],
  ['三中三', 7, 'fixed-groups', false],
  ['三中三', 6, undefined, true],
  ['二中二', 30, 'system-combination', true], // a pool without a limit
  ['二中二', 1, 'banker-drag', false],
  ['二连肖带主肖', 4, 'fixed-groups', true], // as 二连肖
  ['连尾', 4, 'fixed-groups', false],
  ['平特一肖', 0, 'single-selection-list', false],
  ['特码', 5, 'single-selection-list', true],
  ['包大数', 2, 'single-selection-list', false],
  ['平尾零尾', 2, 'single-selection-list', false],
  ['五不中', 10, 'fixed-groups', false],
  ['特串', 3, 'system-combination', true], // whether it may be grouped so is asked elsewhere
  ['特碰', 2, 'fixed-groups', false],
])('%s with %i selections under %s: %s', (play, count, groupingKind, told) => {
  expect(validateSemanticCapabilitySelectionCount(capabilityOf(play), count, groupingKind).ok).toBe(told)
})

/**
 * Throwing here makes a misspelt play in the table fail under its own name.
 */
function capabilityOf(play: string): GameplayCapability {
  const capability = resolveSemanticGameplayCapability(play)
  if (!capability) throw new Error(`no play ${play}`)
  return capability
}
