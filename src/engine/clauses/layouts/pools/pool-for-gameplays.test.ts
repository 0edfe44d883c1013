import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { confirmedSharedPoolMultipleGameplaysScope } from './pool-for-gameplays'

const GROUPED = '[multi-tier-linked-zodiac]'

test.each<[text: string, expected: string | undefined]>([
  [
    '01.02.03三中三各10三中二各5',
    `三中三: 01 02 03 = 10 per-source-group | 三中二: 01 02 03 = 5 per-source-group | ${GROUPED}`,
  ],
  ...['复01.02.03三中三各10三中二各5', '01.02.03三中三各10三中二各5复。'].map((text): [string, string] => [
    text,
    `三中三: 01 02 03 = 10 per-generated-combination | 三中二: 01 02 03 = 5 per-generated-combination | ${GROUPED}`,
  ]),
  [
    '01.02.03三中三各10复三中二各5', // 复 at a play is for that play
    `三中三: 01 02 03 = 10 per-source-group | 三中二: 01 02 03 = 5 per-generated-combination | ${GROUPED}`,
  ],
  [
    '01.02.03三中三复各10三中二复各5',
    `三中三: 01 02 03 = 10 per-generated-combination | 三中二: 01 02 03 = 5 per-generated-combination | ${GROUPED}`,
  ],
  [
    '01.02.03三中三各10三中二',
    `三中三: 01 02 03 = 10 per-source-group | ? 三中二: 01 02 03 | ${GROUPED} | ! missing-amount〈三中二〉`,
  ],
  [
    '01.02.03三中三各10三中二各',
    `三中三: 01 02 03 = 10 per-source-group | ? 三中二: 01 02 03 | ${GROUPED} | ! missing-amount〈各〉`,
  ],
  ['01.02.03三中三 三中二各10', undefined], // nobody priced the first play
  ['01.02.03三中三各10各5三中二各5', undefined],
  ['01.02.03三中三各10三中二04各5', undefined],
  ['01.02.03三中三各10', undefined],
  ['01.02.03三中三各10二连肖各5', undefined],
  ['01.02.03特码各10三中三各5', undefined], // 特码 takes no groups
  ['复01.02.03三中三 三中二各10', undefined], // one price for both is another layout
])('%s', (text, expected) => {
  const message = orderOf(text)
  const model = confirmedSharedPoolMultipleGameplaysScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('二三连 has one price, behind the last rank', () => {
  const rank = '{ontology.gameplay.linked-zodiac-system-ordinal-run.context-closed}'
  const message = messageOf(
    `生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉 生肖〈兔〉 噪声〈复式〉{grouping.system-combination} 玩法 二连肖〈二〉${rank} ` +
      `玩法 三连肖〈三〉${rank} 噪声〈连〉 金额〈10〉 噪声〈 〉 玩法〈四连肖〉 金额〈5〉`,
  )
  const model = confirmedSharedPoolMultipleGameplaysScope(message, NO_NESTED_BUILDS)
  expect(model?.clauses.map(({ sourceRange }) => sourceRange.end)).toEqual([11, 11, 16])
  expect(model?.pricingBindings.map(({ amount }) => amount)).toEqual([10, 10, 5])
})
