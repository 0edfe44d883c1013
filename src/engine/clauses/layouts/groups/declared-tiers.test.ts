import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { confirmedFixedGroupDeclaredTiersScope } from './declared-tiers'
import { groupedOrderOf } from './groups-for-tests'

const read = (text: string) => {
  const message = groupedOrderOf(text)
  const model = confirmedFixedGroupDeclaredTiersScope(message, NO_NESTED_BUILDS)
  return { message, model, short: model && inShort(message, model) }
}

const groups = (play: string, stake: string, ...selections: readonly string[]): string =>
  selections.map((group) => `${play}: ${group} = ${stake} per-source-group`).join(' | ')

const TWO = groups('三中三', '10', '01 02 03', '04 05 06')
const THIRD = groups('三中三', '20', '07 08 09')
const TIED = '[multi-tier-linked-zodiac]'

test.each([
  ['三中三01.02.03/04.05.06共2组各10', `${TWO} | ${TIED} | declared-total-ignored〈共2组〉`],
  [
    '三中三01.02.03/04.05.06 2组各10 07.08.09 1组各20',
    `${TWO} | ${THIRD} | ${TIED} | declared-total-ignored〈2组 1组〉`,
  ],
  ['01.02.03/04.05.06三中三2组各10', `${TWO} | ${TIED} | declared-total-ignored〈2组〉`],
  ['2组三中三01.02.03/04.05.06各10', `${TWO} | ${TIED} | declared-total-ignored〈2组〉`],
  ['二连肖鼠牛，虎兔3组每组5', `${groups('二连肖', '5', '鼠 牛', '虎 兔')} | ${TIED} | declared-total-ignored〈3组〉`],
  ['三中三01一02一03 04一05一06共2组各10', `${TWO} | ${TIED} | declared-total-ignored〈共2组〉`],
  // Each tier has only the groups behind its own price.
  [
    '三中三2组各10:01.02.03/04.05.06\n1组各20:07.08.09',
    `${TWO} | ${THIRD} | ${TIED} | declared-total-ignored〈2组 1组〉`,
  ],

  ['三中三01.02.03/04.05.06各10', undefined],
  ['三中三01.02.03共1组各10 04.05.06各10', undefined],
  ['三中三01.02.03拖04共1组各10', undefined],
  ['三中三复01.02.03共1组各10', undefined],
  ['三中三二连肖01.02.03共1组各10', undefined],
  ['特码01.02.03共1组每组10', undefined],
])('%j', (text, expected) => expect(read(text).short).toBe(expected))

// A subtotal must be what the count of groups costs.
test.each([
  ['三中三01.02.03/04.05.06共2组各1.1元=2.2元', true],
  ['三中三01.02.03/04.05.06共2组各10, =30', false],
  ['三中三01.02.03/04.05.06共2组各10＝30', true], // no equals sign, so no subtotal
  ['三中三01.02.03/04.05.06共3组各1.1=3.3', true], // in binary fractions 3.3000000000000003
])('%s', (text, agrees) =>
  expect(read(text).model?.clauses.every(({ relationsLinked }) => relationsLinked)).toBe(agrees),
)

test('an amount inside a total is a subtotal, never the stake', () => {
  const tier = (stake: string) =>
    messageOf(
      `玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 期数 1〈1组〉{ontology.declaration.fixed-group-count} 介词〈每组〉{pricing.per-source-group} ${stake}合计〈共20〉 金额〈20〉`,
      `二连肖鼠牛1组每组${stake && '10'}共20`,
    )
  const issuesOf = (stake: string) =>
    confirmedFixedGroupDeclaredTiersScope(tier(stake), NO_NESTED_BUILDS)?.issues.map(({ code }) => code)
  expect(issuesOf('')).toEqual(['amount-scope-conflict', 'declared-total-ignored'])
  expect(issuesOf('金额〈10〉 ')).toEqual(['amount-scope-conflict', 'declared-total-ignored'])
})

// The scan makes one token of "=30".
test.each([
  ['=20', true],
  ['=10', false],
])('二连肖鼠牛1组每组20%s', (total, agrees) => {
  const message = messageOf(
    `玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 期数 1〈1组〉{ontology.declaration.fixed-group-count} 介词〈每组〉{pricing.per-source-group} 金额〈20〉 合计〈${total}〉`,
  )
  const [clause] = confirmedFixedGroupDeclaredTiersScope(message, NO_NESTED_BUILDS)?.clauses ?? []
  expect(clause?.relationsLinked).toBe(agrees)
})

test.each([
  '三中三01.02.03/04.05.06共2组各0',
  '三中三01.02.03.04.05.06共2组各10', // nothing parts the groups
  '三中三01.02.03/04.05共2组各10',
  '三中三01.02.鼠共1组各10',
  '三中三01.02.02共1组各10',
  '三中三共1组各10',
])('%s stays open', (text) => {
  expect(read(text).model).toMatchObject({
    clauses: [{ relationsLinked: false, pricingBindingIds: [] }],
    pricingBindings: [],
    issues: [
      { code: 'amount-scope-conflict', clauseIds: ['semantic-declared-fixed-tier-clause-1'], coreRelationFact: true },
      { code: 'declared-total-ignored' },
    ],
  })
})

test('a tier that contradicts itself leaves the next one closed', () => {
  const { message, model } = read('三中三01.02.03共1组各10=20，04.05.06共1组各5元')
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  expect(model).toMatchObject({
    clauses: [
      { sourceRange: { start: 3, end: 20 }, boundaryStrength: 'weak', pricingBindingIds: [] },
      {
        sourceRange: { start: 21, end: 29 },
        boundaryStrength: 'medium',
        boundaryEvidence: {
          kind: 'shared-child-boundary',
          tokenIds: [message.tokens.find(({ start }) => start === 20)?.id],
        },
        pricingBindingIds: ['semantic-declared-fixed-tier-pricing-1'],
      },
    ],
    pricingBindings: [
      {
        bindingId: 'semantic-declared-fixed-tier-pricing-1',
        targetClauseId: 'semantic-declared-fixed-tier-clause-2',
        sourceRole: 'canonical-pricing-marker',
      },
    ],
    parentGrouping: { childClauseIds: model?.childScopeIds },
  })
  expect(model?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.map(rawOf).join(''))).toEqual([
    '三中三010203共1组各1020',
    '三中三040506..共1组各5元',
  ])
})

test('slashes between the last group and its title belong to the group', () => {
  const { model } = read('01.02.03/04.05.06 / 三中三2组各10')
  expect(model?.clauses.map(({ sourceRange }) => sourceRange)).toEqual([
    { start: 0, end: 8 },
    { start: 9, end: 20 },
  ])
})
