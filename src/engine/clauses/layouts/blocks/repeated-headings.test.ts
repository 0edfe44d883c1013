import { expect, test } from 'vitest'
import { inShort, NO_NESTED_BUILDS, nestedBuilds } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { orderOf } from '../../segmentation/orders-for-tests'
import { poolBetweenTitlesScope, repeatedFixedHeadingSharedPriceScope } from './repeated-headings'

const THREES = '三中三: 01 02 03 = 10 per-source-group | 三中三: 04 05 06 = 10 per-source-group'

test.each([
  ['三中三 01 02 03\n三中三 04 05 06\n各10元', THREES],
  ['三中三 01 02 03\n三中三 04 05 06各10元。', THREES],
  ['三中三01.02.03\n三中三04.05.06\n每组10', THREES],
  ['二连肖鼠牛\n二连肖虎兔\n各10', '二连肖: 鼠 牛 = 10 per-source-group | 二连肖: 虎 兔 = 10 per-source-group'],
  ['平特二连肖鼠牛，平特二连肖虎兔各10', '二连肖: 鼠 牛 = 10 per-source-group | 二连肖: 虎 兔 = 10 per-source-group'],
  ['三中三01.02.03\n三中二04.05.06\n各10', undefined], // different plays, unless they link zodiacs
  ['三中三01.02.03.04\n三中三04.05.06\n各10', undefined],
  ['三中三01.02.02\n三中三04.05.06\n各10', undefined],
  ['三中三01.02.50\n三中三04.05.06\n各10', undefined],
  ['三中三\n01.02.03\n三中三04.05.06\n各10', undefined],
  ['三中三01.02.03\n老澳三中三04.05.06\n各10', undefined],
  ['三中三01.02.03各10\n三中三04.05.06各10', undefined],
  ['三中三01.02.03每组10\n三中三04.05.06', undefined],
  ['三中三01.02.03\n三中三04.05.06\n各10 07', undefined],
  ['三中三01.02.03\n三中三04.05.06\n一个号10元', undefined],
  ['三中三复01.02.03\n三中三04.05.06\n各10', undefined],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = repeatedFixedHeadingSharedPriceScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('all groups share one price', () => {
  const model = repeatedFixedHeadingSharedPriceScope(
    orderOf('三中三01.02.03\n三中三04.05.06\n各10元'),
    NO_NESTED_BUILDS,
  )
  expect(model).toMatchObject({
    childScopeIds: ['semantic-repeated-fixed-child-1', 'semantic-repeated-fixed-child-2'],
    clauses: [
      { sourceRange: { start: 0, end: 11 }, boundaryEvidence: { kind: 'parent-start' }, boundaryStrength: 'weak' },
      { sourceRange: { start: 12, end: 23 }, boundaryEvidence: { kind: 'shared-child-boundary' } },
    ],
    pricingBindings: [
      {
        targetClauseId: 'semantic-repeated-fixed-shared-parent-1',
        targetChildClauseIds: ['semantic-repeated-fixed-child-1', 'semantic-repeated-fixed-child-2'],
      },
    ],
  })
})

// The upper of two equal titles is left out; a declared total prices nothing.
const OPEN_POOL = '? 三中三: 01 02 03 04 | ! missing-amount〈01 02 03 04 三中三〉'

test.each([
  ['复三中三01.02.03.04三中三', OPEN_POOL],
  [
    '复三中三01.02.03.04三中三共40',
    `${OPEN_POOL} | ! declared-total-not-bindable〈共40〉 | ! missing-amount〈复 01 . 02 . 03 . 04 三中三〉`,
  ],
  ['复三中三01.02.03.04三中三各10', undefined],
  ['三中三01.02.03.04三中三', undefined],
  ['复三中三01.02.03三中三04', undefined],
])('a pool between titles: %s', (text, expected) => {
  const message = orderOf(text)
  const titles = message.tokens.filter(({ kind }) => kind === '玩法')
  const model = poolBetweenTitlesScope(message, nestedBuilds(genericClauseSegmentation), titles)
  expect(model && inShort(message, model)).toBe(expected)
})
