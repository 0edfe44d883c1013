/*
 * Checks how a message is split into blocks of lines that are each read under their own play. A
 * table runs texts through the recogniser and compares a short form of the model, while a second
 * test looks at ids, source ranges and boundary evidence. Both use the same nested builders, so a
 * block can itself hold a shared parent with groups.
 */
import { expect, test } from 'vitest'
import type { ClauseBuilders } from '../../clause-message'
import { inShort, nestedBuilds } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { orderOf } from '../../segmentation/orders-for-tests'
import { sharedParent } from '../../whole-message-models'
import { explicitGameplayPhysicalBlocksScope } from './gameplay-blocks'

/**
 * The callback names BUILD itself, which works only because it runs after the constant is set.
 * Shared parents are tried first, and generic segmentation takes what they decline.
 */
const BUILD: ClauseBuilders = nestedBuilds(
  (message) => sharedParent(message, BUILD) ?? genericClauseSegmentation(message),
)

test.each([
  ['特码01各10\n三中三01.02.03每组5', '特码: 01 = 10 per-selection | 三中三: 01 02 03 = 5 per-source-group'],
  ['特码01各10\n二连肖01.02每组5', undefined], // numbers are no zodiacs
  ['特码01各10\n02各20元三中三03', undefined], // a number without a price

  // Groups that leave their play to a shared parent get it back.

  // What the heading cannot govern is built apart. Only orders that are closed without it are free of it.
  [
    '三中三\n01.02.03每组10\n04.05每组20',
    '三中三: 01 02 03 = 10 per-source-group | 三中三: 04 05 = 20 per-source-group',
  ],
  ['二连肖\n鼠牛每组10\n01.02各20', '二连肖: 鼠 牛 = 10 per-source-group | 01 02 = 20 per-selection'],
  [
    '二连肖\n鼠牛每组10\n01.02各20各30',
    '二连肖: 鼠 牛 = 10 per-source-group | ? 二连肖: 01 02 | ! amount-scope-conflict〈各 20 各 30〉',
  ],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = explicitGameplayPhysicalBlocksScope(message, BUILD)
  // A refused text gives undefined, which passes through && and so matches the undefined rows.
  expect(model && inShort(message, model)).toBe(expected)
})

test('clauses stand in the order of the text, from their selections to their price', () => {
  const text = '二连肖\n鼠牛每组10元\n01.02各20元\n\n特码03各5'
  const { clauses, childScopeIds } = explicitGameplayPhysicalBlocksScope(orderOf(text), BUILD) ?? {}
  // Ids follow the order of building: both line blocks come first and take 1 and 2, then the
  // residual lines take 3, though they stand between them.
  expect(childScopeIds).toEqual([
    'semantic-explicit-physical-block-clause-1',
    'semantic-explicit-physical-residual-clause-3',
    'semantic-explicit-physical-block-clause-2',
  ])
  expect(clauses?.map(({ sourceRange: { start, end } }) => text.slice(start, end))).toEqual([
    '鼠牛每组10元',
    '01.02各20元',
    '03各5',
  ])
  // The evidence spans the line ends at 11, 21 and 22, up to 特码 at 23, so the residual line lies
  // inside it.
  expect(clauses?.[2]).toMatchObject({
    pricingBindingIds: ['semantic-explicit-physical-block-pricing-2'],
    boundaryEvidence: { kind: 'independent-strong-boundary', sourceRange: { start: 11, end: 23 } },
    boundaryStrength: 'strong',
  })
})
