/*
 * Checks dragged rows that each carry a price of their own under one play. Texts run through the
 * recogniser and are compared by short form, with undefined for a declined layout. A last test
 * reads ranges, evidence and boundaries from the model.
 */
import { expect, test } from 'vitest'
import { inShort, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { groupedOrderOf } from '../groups/groups-for-tests'
import { locallyPricedMultiSourceBankerDragScope } from './priced-banker-drag-rows'

const read = (text: string) => {
  const message = groupedOrderOf(text)
  const model = locallyPricedMultiSourceBankerDragScope(message, NO_NESTED_BUILDS)
  return { message, model, short: model && inShort(message, model) }
}

const ROWS =
  '三中二: 鼠 牛 虎 = 5 per-generated-combination | 三中二: 龙 蛇 马 = 10 per-generated-combination | [multi-source-banker-drag]'

// The accepted texts part the rows by a space, a comma or a line separator, and put the play
// ahead, behind or inside the first row. The last group shows that a region may be repeated at the
// outer ends, but not between rows, and may not change.
test.each([
  // However the rows are parted
  ['三中二鼠拖牛虎各5 龙拖蛇马各10', ROWS],
  ['三中二鼠拖牛虎各5，龙拖蛇马各10', ROWS],
  ['三中二\n鼠拖牛虎每组5\u2028龙拖蛇马各10', ROWS],
  ['鼠拖牛虎各5元，龙拖蛇马各10元三中二共50', `${ROWS} | declared-total-ignored〈共50〉`],
  ['鼠拖牛三中二虎各5，龙拖蛇马各10', ROWS],

  ['三中二01拖02.03各5 04拖05.06各10', undefined], // mere numbers
  ['三中二鼠拖牛虎各5', undefined],
  ['三中二鼠拖牛虎，龙拖蛇马各10', undefined],
  ['三中二鼠拖牛虎各5各6，龙拖蛇马各10', undefined],
  ['三中二鼠拖牛虎各羊5元，龙拖蛇马各10', undefined],
  ['三中二鼠拖牛虎各0，龙拖蛇马各10', undefined],
  ['二中二鼠羊拖牛虎各5，龙拖蛇马各10', undefined],
  ['三中二鼠拖牛虎各5，龙拖蛇马各10，羊', undefined],
  ['鼠拖牛虎各5，三中二龙拖蛇马各10', undefined],

  ['香港三中二鼠拖牛虎各5，龙拖蛇马各10香港', ROWS],
  ['香港三中二鼠拖牛虎各5，香港龙拖蛇马各10', undefined],
  ['香港三中二鼠拖牛虎各5，龙拖蛇马各10老澳', undefined],
])('%j', (text, expected) => expect(read(text).short).toBe(expected))

// The first range is 3 to 8, from 鼠 to 虎, without 各5元. The colon before 各 is noise owned by the
// second row, while the comma at 11 is the boundary and belongs to neither row's evidence.
test('a row ends before its price and owns no other row', () => {
  const { message, model } = read('三中二鼠拖牛.虎各5元，龙拖蛇马：各10')
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  expect(model?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.map(rawOf).join(''))).toEqual([
    '三中二鼠牛虎拖.各5元',
    '三中二龙蛇马拖：各10',
  ])
  expect(model).toMatchObject({
    clauses: [
      { sourceRange: { start: 3, end: 8 }, contextBindingSource: 'explicit-local', boundaryStrength: 'medium' },
      {
        sourceRange: { start: 12, end: 16 },
        contextBindingSource: 'inherited-parent',
        boundaryEvidence: { kind: 'shared-child-boundary', sourceRange: { start: 11, end: 12 } },
        boundaryStrength: 'strong',
      },
    ],
    pricingBindings: [{ sourceRole: 'canonical-pricing-marker' }, { sourceRole: 'canonical-pricing-marker' }],
  })
})
