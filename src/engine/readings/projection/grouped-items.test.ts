/*
 * Projects lists, fixed groups, 复式 and 胆拖 from short messages and compares their summaries.
 * Further tests alter a solved bundle by hand to reach cases such as split groups, a banker with
 * several numbers or a lost selection. The last ones call the derivation of odds categories
 * directly, without a bundle.
 */
import { expect, test } from 'vitest'
import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import { bundleOf, inShort, withIntent } from './bundles-for-tests'
import { deriveGeneratedCombinationBetTypes } from './grouped-items'
import { projectScopedSemanticIntent } from './project-bundle'

// The clock stands in 2026: 马 is the main zodiac, 鼠 has 07 19 31 43 and 牛 06 18 30 42.
test.each([
  ['特码01.02.03各0.1', '特码 01 02 03: 3 × 0.1 = 0.3'],
  ['特肖马10', '特肖带主肖 马: 1 × 10 = 10'],
  ['特肖鼠10', '特肖 鼠: 1 × 10 = 10'],

  ['二连肖鼠马10', '二连肖带主肖 鼠 马: 1 × 10 = 10'],
  ['五不中01.02.03.04.05=10', '五不中 01 02 03 04 05: 1 × 10 = 10'],

  ['三中三复式01.02.03.04各组10', '三中三 01 02 03 04: 4 × 10 = 40'],
  ['三连肖复式鼠牛马虎各10', '三连肖 鼠 牛 马 虎: 4 × 10 = 40'],

  ['二中二01拖02.03各组10', '二中二 01 02 03: 2 × 10 = 20'],
  ['二中二01拖鼠各组5', '二中二 01 07 19 31 43: 4 × 5 = 20'],
  ['二中二鼠拖牛各组10', '二中二 07 19 31 43 06 18 30 42: 16 × 10 = 160'],
])('%s: %s', (text, items) => expect(inShort(projectScopedSemanticIntent(bundleOf(text)))).toBe(items))

test('each group is an item with odds of its own', () => {
  const order = bundleOf('二连肖鼠马10')
  const [rat, horse] = order.bundle.selection.items
  const [group] = order.bundle.grouping.groups
  if (!rat || !horse || !group) expect.fail('two signs in a group')

  // Splits the one group into two of one sign each. A fixed group is refused only when it is
  // empty, so single signs pass.
  const groups = [rat, horse].map(({ sourceTokenIds }) => ({ ...group, selectionTokenIds: sourceTokenIds }))
  const projection = projectScopedSemanticIntent(withIntent(order, 'grouping', { groups }))
  expect(inShort(projection)).toBe('二连肖 鼠: 1 × 10 = 10 | 二连肖带主肖 马: 1 × 10 = 10')
  // The structure keeps the play of the order although its second item is 二连肖带主肖; the total is 10
  // + 10 = 20.
  expect(projection).toMatchObject({ structure: { gameplay: '二连肖', childBusinessCount: 2, totalAmount: 20 } })
})

// The drag side holds 07 as well, so the test also shows that no number is paired with itself.
test('the numbers of a sign are bankers one by one, written numbers all together', () => {
  const side = { sourceTokenIds: [] }
  const zodiac = { ...side, sourceKind: 'zodiac', sourceValues: ['鼠'], expandedValues: ['07', '19'] } as const
  const numbers = { ...side, sourceKind: 'number', sourceValues: ['07'], expandedValues: ['07'] } as const
  const drag = { ...side, sourceKind: 'attribute', sourceValues: ['7尾'], expandedValues: ['07', '17'] } as const

  const drawnBy = (banker: typeof zodiac | typeof numbers) => {
    const derivation = {
      kind: 'authority-banker-drag-expansion',
      banker,
      drag,
      sourceTokenIds: [],
      pricingTarget: 'generated-combinations',
    } as const
    // The message lends its play, its chooseCount of 2 and its price. Its own numbers 01 02 03 are
    // not drawn, because the derivation brings both sides.
    const order = withIntent(bundleOf('二中二01拖02.03各组10'), 'selection', { derivation })
    return combinationsOf(order)
  }
  // Banker 07 meets only 17, since 07 is taken out of its drags; banker 19 meets both 07 and 17.
  expect(drawnBy(zodiac)).toBe('07.17 19.07 19.17')
  expect(drawnBy(numbers)).toBe('07.17')
})

test.each([
  ['二中二01拖02.03各组10', 'banker-drag-structure-conflict'],
  ['三中三复式01.02.03.04各组10', '三中三 01 02 03 04: 4 × 10 = 40'],
])('%s under a shared parent: %s', (text, items) => {
  // Only 胆拖 is refused under a shared parent; 复式 gives the same 4 bets as without one.
  const order = { ...bundleOf(text), sharedParentGroupingId: 'shared' }
  expect(inShort(projectScopedSemanticIntent(order))).toBe(items)
})

test('a group that has lost a selection is no order', () => {
  for (const text of ['特码01.02各10', '三中三复式01.02.03.04各组10']) {
    const order = bundleOf(text)
    const groups = order.bundle.grouping.groups
    // The group loses its first token while the selection keeps all its items, so the two counts
    // differ. The list is refused at once; 复式 is given an empty pool, from which nothing can be
    // drawn.
    const shorter = groups.map((group) => ({ ...group, selectionTokenIds: group.selectionTokenIds.slice(1) }))
    const projection = projectScopedSemanticIntent(withIntent(order, 'grouping', { groups: shorter }))
    expect(inShort(projection)).toBe('invalid-selection-group')
  }
})

function combinationsOf(order: ScopedClauseBundle): string {
  const projection = projectScopedSemanticIntent(order)
  const [item] = projection.ok ? projection.structure.businessItems : []
  // A failed projection has no item, so the error carries its reason codes.
  if (item?.kind !== 'banker-drag') throw new Error(inShort(projection))
  return item.generatedCombinations?.map((combination) => combination.join('.')).join(' ') ?? ''
}

// In June 2026 the main zodiac is 马. What the order is called decides for none of its combinations.
test.each([
  ['三连肖带主肖', '鼠牛虎 马牛虎', '三连肖 三连肖带主肖'],
  ['二连肖', '鼠马 鼠牛', '二连肖带主肖 二连肖'],
  ['连尾', '05 12', '二连尾带零尾 连尾'],
  ['二连尾带零尾', '12', '连尾'],
  ['四连尾', '0123 1234', '四连尾带零尾 四连尾'],
  ['五连肖', '', ''],
])('%s: %s', (gameplay, combinations, categories) =>
  expect(
    deriveGeneratedCombinationBetTypes(
      gameplay,
      words(combinations).map((combination) => [...combination]),
    ),
  ).toEqual(words(categories)),
)

// The combination holds both the main zodiac and the tail 0, so a play matched by mistake would
// show up. 二连尾 is among them because the catalog says 连尾. Plain objects inherit a member named
// constructor, which a lookup by name could find.
test.each(['二连尾', '平二连肖', '平尾', '特肖', '特码', '三中三', '六连肖', 'constructor'])(
  '%s has one category for all',
  (gameplay) => expect(deriveGeneratedCombinationBetTypes(gameplay, [['马', '0']])).toBeUndefined(),
)

/**
 * Splitting an empty text gives one empty word; without the filter the row of 五连肖 would hold one
 * empty combination instead of none.
 */
const words = (text: string): readonly string[] => text.split(' ').filter((word) => word !== '')
