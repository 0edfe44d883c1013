/*
 * Checks when groups that share one price become separate orders, one order for all numbers, or
 * nothing. The first table starts from plain texts and the second from hand-written tokens, which
 * fixes how the words are read. The last test looks at what evidence and boundary each clause
 * receives.
 */
import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { confirmedFixedGroupsWithSharedSuffixScope } from './suffix-priced-groups'

const GROUPED = '[multi-tier-linked-zodiac]'
const THREES = `三中三: 01 02 03 = 10 per-source-group | 三中三: 04 05 06 = 10 per-source-group | ${GROUPED}`
/**
 * One clause with all six numbers and no grouping mark, unlike THREES, which has a clause for each
 * three.
 */
const ALL = '三中三: 01 02 03 04 05 06 = 10 per-source-group'
const PAIRS = `二连肖: 鼠 牛 = 10 per-source-group | 二连肖: 虎 兔 = 10 per-source-group | ${GROUPED}`
const FIVES = ['01 02 03 04 05', '06 07 08 09 10'].map((five) => `五不中: ${five} = 10 per-source-group`)

// In 01.01.01/01.01.01 there are six selections, which divide by three, but only one distinct
// value, so no group of three can be meant. The row 01.02.03/04.05 fails earlier, because five
// does not divide by three.
test.each([
  ['三中三01.02.03/04.05.06每组10', THREES],
  ['三中三01 02 03\n04 05 06各10', THREES],
  ['每组10三中三01.02.03/04.05.06', THREES],
  ['三中三01.02.03.04.05.06每组10', undefined], // one list: a pool, or groups that nobody wrote
  ['三中三01.02.03/04.05每组10', undefined],
  ['三中三01.02.03/04.05.06每组0', undefined],
  ['三中三01.01.01/01.01.01每组10', undefined],
  ['三中三复01.02.03/04.05.06每组10', undefined],
  ['三中三01.02.03/04.05.06每组10三中二', undefined],
  ['特码01.02/03.04各10', undefined],

  // Brackets may hold the groups of one order. Under 不中 they are orders.
  ['三中三(01.02.03)(04.05.06)每组10', ALL],
  ['五不中(01.02.03.04.05)(06.07.08.09.10)每组10', [...FIVES, GROUPED].join(' | ')],
  // A number that stands twice in its group: only a clear separator proves the cut.
  ['三中三01.02.02/04.05.06每组10', '三中三: 01 02 02 04 05 06 = 10 per-source-group'],
  [
    '三中三01.02.02，04.05.06每组10',
    `三中三: 01 02 02 = 10 per-source-group | 三中三: 04 05 06 = 10 per-source-group | ${GROUPED}`,
  ],

  ['每组10三中三01.02.03', '三中三: 01 02 03 = 10 per-source-group'],
  ['三中三01.02.03每组10', undefined],

  ['二连肖鼠牛  虎兔各10', PAIRS],
  ['二连肖鼠牛，虎兔各10', undefined], // read as groups under a shared parent
  ['二连肖鼠牛虎兔各10', undefined],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = confirmedFixedGroupsWithSharedSuffixScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

/**
 * Each number is written out as a token of its own, so that the separators between them can be
 * swapped in the table below.
 */
const NUMBERS = ['01', '02', '03', '04', '05', '06'].map((number) => `号码〈${number}〉`)
const ONE_GROUP = '介词〈一组〉{ontology.pricing.per-source-group}'

// The dots are the same between all numbers and show no cut. The wording 一组 alone makes groups of
// them, and 拖 in place of the dots takes that away.
test.each([
  [`玩法〈三中三〉 ${NUMBERS.join(' 噪声〈.〉 ')} 金额〈10〉 ${ONE_GROUP}`, THREES], // 10一组 says that there are groups
  [`玩法〈三中三〉 ${NUMBERS.join(' 噪声〈拖〉 ')} 金额〈10〉 ${ONE_GROUP}`, undefined],
])('%s', (note, expected) => {
  const message = messageOf(note)
  const model = confirmedFixedGroupsWithSharedSuffixScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('a group owns what parts it from the one before, and the price that all share', () => {
  const message = orderOf('三中三:01.02.03/04.05.06各10元')
  const model = confirmedFixedGroupsWithSharedSuffixScope(message, NO_NESTED_BUILDS)
  // Joining the raw texts makes the order of the ids visible: play, numbers, separators inside the
  // group, what stands before the group, then amount and unit.
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  expect(model?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.map(rawOf).join(''))).toEqual([
    '三中三010203..:10元',
    '三中三040506../10元',
  ])
  // The first clause starts weakly at the parent, and the one after it has a strong boundary,
  // since a separator was found there.
  expect(model).toMatchObject({
    parentScopeId: 'semantic-confirmed-fixed-zodiac-parent-1',
    clauses: [
      { boundaryEvidence: { kind: 'parent-start' }, boundaryStrength: 'weak' },
      { boundaryEvidence: { kind: 'shared-child-boundary' }, boundaryStrength: 'strong' },
    ],
    pricingBindings: [{ sourceRole: 'shared-parent-suffix' }, { sourceRole: 'shared-parent-suffix' }],
  })
})
