import { expect, test } from 'vitest'
import { inShort, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { groupedOrderOf } from '../groups/groups-for-tests'
import { confirmedBankerDragPairsScope } from './banker-drag-pairs'

const read = (text: string) => {
  const message = groupedOrderOf(text)
  const model = confirmedBankerDragPairsScope(message, NO_NESTED_BUILDS)
  return { message, model, short: model && inShort(message, model) }
}

const FIVE = '= 5 per-generated-combination'
const ALTERNATIVES = `二中二: 01 03 04 ${FIVE} | 二中二: 02 03 04 ${FIVE}`

test.each([
  ['二中二01.02拖03.04各5', `${ALTERNATIVES} | [banker-alternative-drag-pool]`],
  ['二中二01.02胆拖03.04各5', `${ALTERNATIVES} | [multi-tier-linked-zodiac]`], // two bankers are no pair: each has the drags
  ['三中三01.02拖03.04.05各5', `三中三: 01 02 03 04 05 ${FIVE}`],
  ['三中三01.02.03拖04.05各5', undefined], // three bankers leave no place for a drag
  ['三中三01拖02各5', undefined],
  ['二中二01拖02.03各5，07', `二中二: 01 02 03 ${FIVE}`],
  ['各5二中二01拖02.03', `二中二: 01 02 03 ${FIVE}`],

  ['二连肖鼠拖牛，虎拖兔各5', `二连肖: 鼠 牛 ${FIVE} | 二连肖: 虎 兔 ${FIVE} | [multi-tier-linked-zodiac]`],
  ['鼠拖牛龙，虎拖兔各5二连肖', `二连肖: 鼠 牛 龙 ${FIVE} | 二连肖: 虎 兔 ${FIVE} | [multi-tier-linked-zodiac]`],
  [
    '二中二01.02拖03，04拖05各5',
    `二中二: 01 03 ${FIVE} | 二中二: 02 03 ${FIVE} | 二中二: 04 05 ${FIVE} | [multi-tier-linked-zodiac]`,
  ],
  ['二连肖鼠牛拖虎，龙拖兔各5', undefined], // 鼠 belongs to no pair
  ['二中二各5，01拖02，03拖04', undefined],
  ['三中三01拖02拖03各5', undefined],
  ['二连肖鼠拖牛各5', undefined], // one 拖 is a pool of the play
  ['二中二01拖01.02各5', `二中二: 01 01 02 ${FIVE} | [multi-tier-linked-zodiac]`], // later stages judge the repeated number

  ['二中二01拖02各0', undefined],
  ['二中二01拖02各5各6', undefined],
  ['二中二01拖02 5元', undefined],
  ['二中二三中三01拖02各5', undefined],
  ['二中二复01拖02各5', undefined],
])('%s', (text, expected) => expect(read(text).short).toBe(expected))

test('each pair brings the pools that prove it', () => {
  const { model } = read('二连肖鼠拖牛龙，虎拖兔各5')
  expect(model?.clauses.map(({ poolCombinationFacts }) => poolCombinationFacts)).toMatchObject([
    { gameplay: '二连肖', facts: { pools: [{ values: ['鼠'] }, { values: ['牛', '龙'] }], reasonCodes: [] } },
    { gameplay: '二连肖', facts: { pools: [{ values: ['虎'] }, { values: ['兔'] }], reasonCodes: [] } },
  ])
})

test('a pair owns its own 拖, and the price that all share', () => {
  const { message, model } = read('香港二连肖：鼠拖牛，虎拖兔各5元')
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  expect(model?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.map(rawOf).join(''))).toEqual([
    '二连肖鼠牛拖各5元香港',
    '二连肖虎兔拖各5元香港',
  ])
  expect(model?.clauses.map(({ boundaryEvidence }) => boundaryEvidence.tokenIds.map(rawOf).join(''))).toEqual([
    '：',
    '，',
  ])
  expect(model).toMatchObject({
    parentScopeId: 'semantic-confirmed-banker-drag-parent-1',
    clauses: [{ sourceRange: { start: 6, end: 9 } }, { sourceRange: { start: 10, end: 13 } }],
    parentGrouping: { kind: 'multi-tier-linked-zodiac' },
  })
})
