/*
 * Checks how lines of dragged numbers under one shared play and one shared price become sibling
 * orders. A text goes through the recogniser once, and the message, the model and its short form
 * are kept together. The table compares short forms, where undefined means that the layout was
 * declined. The later tests look into the model for ranges, evidence and pools.
 */
import { expect, test } from 'vitest'
import { inShort, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { groupedOrderOf } from '../groups/groups-for-tests'
import { multiSourceBankerDragScope } from './banker-drag-rows'

const read = (text: string) => {
  const message = groupedOrderOf(text)
  const model = multiSourceBankerDragScope(message, NO_NESTED_BUILDS)
  return { message, model, short: model && inShort(message, model) }
}

const FIVE = '= 5 per-generated-combination'
const ROWS = '[multi-source-banker-drag]'
const TWO = `二中二: 01 02 03 ${FIVE} | 二中二: 04 05 06 ${FIVE} | ${ROWS}`
/**
 * The short form lists bankers and drags in one run, so 01.02拖03拖04 shows as 01 02 03 04 and the
 * split into pools is not visible here.
 */
const POOLS = `三中三: 01 02 03 04 ${FIVE} | 三中三: 05 06 07 ${FIVE} | ${ROWS}`

test.each([
  ['二中二\n01拖02.03\n04拖05.06\n各5', TWO],
  ['二中二各5\r\n01拖02.03\u202804拖05.06', TWO],
  ['01拖02.03\n04拖05.06各5二中二共20', `${TWO} | declared-total-ignored〈共20〉`],
  ['二中二\n01拖02.03，04拖05.06\n各5', undefined], // on one line nothing parts the rows
  ['二中二\r01拖02.03\r04拖05.06\r各5', undefined],
  ['二中二\n01拖02.03\n07\n04拖05.06\n各5', undefined],
  ['二中二\n01拖02.03\n各5\n04拖05.06', undefined],
  ['01拖02.03\n二中二\n04拖05.06\n各5', undefined],
  ['二中二\n01拖02.03\n各5', undefined],

  ['三中三\n01.02拖03拖04\n05拖06拖07各5', POOLS],
  ['三中三\n01.02拖03拖04\n05拖06拖07每个号5', undefined], // a price for numbers is none for combinations
  ['三中三\n01.02拖03拖04\n05拖06.07各5', undefined],
  ['三中三\n01.02拖03拖02\n05拖06拖07各5', undefined],

  // Numbers behind the names: 01 is red, 05 is green.
  ['二中二\n01拖绿波\n04拖1尾各5', `二中二: 01 绿波 ${FIVE} | 二中二: 04 1 ${FIVE} | ${ROWS}`],

  ['香港二中二\n01拖02.03\n老澳04拖05.06各5', undefined],
  ['二中二\n01拖02.03\n04拖05.06各0', undefined],
  ['二中二复\n01拖02.03\n04拖05.06各5', undefined],
])('%j', (text, expected) => expect(read(text).short).toBe(expected))

// Both ranges end at 25, behind 元, because the price is shared; they overlap from 13 on. The line
// break at 12 parts the rows and is evidence of neither.
test('a row reaches to the price behind it and owns the marks inside it', () => {
  const { message, model } = read('二中二\n01拖02.03\n04拖05，06\n各5元')
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  expect(model?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.map(rawOf).join(''))).toEqual([
    '二中二010203拖.各5元',
    '二中二040506拖，各5元',
  ])
  expect(model).toMatchObject({
    clauses: [
      { sourceRange: { start: 4, end: 25 }, boundaryEvidence: { kind: 'parent-start' }, boundaryStrength: 'medium' },
      {
        sourceRange: { start: 13, end: 25 },
        boundaryEvidence: {
          kind: 'shared-child-boundary',
          tokenIds: [message.tokens.find(({ start }) => start === 12)?.id],
        },
        boundaryStrength: 'strong',
      },
    ],
    pricingBindings: [{ sourceRole: 'shared-parent-suffix' }, { sourceRole: 'shared-parent-suffix' }],
    parentGrouping: { kind: 'multi-source-banker-drag' },
  })
})

test('pools prove their row', () => {
  const { model } = read('三中三\n01.02拖03拖04\n05拖06拖07各5')
  expect(model?.clauses.map(({ poolCombinationFacts }) => poolCombinationFacts?.facts.pools.length)).toEqual([3, 3])
})
