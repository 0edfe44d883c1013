import { expect, test } from 'vitest'
import { inShort, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { groupedOrderOf } from './groups-for-tests'
import { postfixFixedGroupTiersScope } from './postfix-tiers'

const read = (text: string) => {
  const message = groupedOrderOf(text)
  const model = postfixFixedGroupTiersScope(message, NO_NESTED_BUILDS)
  return { message, model, short: model && inShort(message, model) }
}

const tier = (play: string, stake: number, ...groups: readonly string[]): string =>
  groups.map((group) => `${play}: ${group} = ${stake} per-source-group`).join(' | ')

const TIED = '[multi-tier-fixed-groups]'
const THREE_AND_PAIR = `${tier('三中三', 10, '01 02 03')} | ${tier('二连肖', 20, '鼠 牛', '虎 兔')} | ${TIED}`
const THREES = `${tier('三中三', 10, '01 02 03')} | ${tier('三中三', 20, '04 05 06')} | ${TIED}`

test.each([
  ['01.02.03\n三中三各10\n鼠牛\n虎兔\n二连肖各20', THREE_AND_PAIR],
  ['01.02.03三中三10元\n鼠牛，虎兔二连肖每组20', THREE_AND_PAIR],
  ['01.02.03三中三各10 04.05.06三中三各20', THREES],
  ['01.02.03各10三中三\u202804.05.06=各20元三中三', THREES],
  ['01.02.03\n07.08\n三中三各10\n04.05.06\n三中三各20', THREES], // two numbers are no group
  [
    '01.02.03\n07.08\n04.05.06\n三中三各10\n09.10.11\n三中三各20',
    `${tier('三中三', 10, '04 05 06')} | ${tier('三中三', 20, '09 10 11')} | ${TIED}`,
  ],
  ['01.02.03\n三中三各10\n04.05\n鼠牛，虎兔\n二连肖各20', THREE_AND_PAIR], // 二连肖 takes no numbers
  ['01.02.03各5各6三中三各10\n04.05.06三中三各20', THREES],

  ['01.02.03\n三中三各10', undefined],
  ['30.40各号50二中二\n22.03各30二中二', undefined], // each number has the price, so the play is the next one's
  ['30.40各50二中二22.03各30二中二05.06各30', undefined], // the last play stands in front, and so do the others
  ['01.02.03三中三\n04.05.06三中三各20', undefined],
  ['01.02.03三中三各10各5\n04.05.06三中三各20', undefined],
  ['01.02.02三中三各10\n04.05.06三中三各20', undefined],
  ['三中三01.02.03各10\n三中三04.05.06各20', undefined],
  ['01.02.03\n三中三各10\n04\n特码各20', undefined],
  ['01.02.03\r07.08\r三中三各10\r04.05.06\r三中三各20', undefined], // one line of five numbers
  ['01.02.03拖三中三各10\n04.05.06三中三各20', undefined],
  ['复01.02.03三中三各10\n04.05.06三中三各20', undefined],
])('%j', (text, expected) => expect(read(text).short).toBe(expected))

test('a group owns its title, price and region, not those of another tier', () => {
  const { message, model } = read('香港\n01.02.03三中三:10元\n老澳04.05.06各20三中三')
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  expect(model?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.map(rawOf).join(''))).toEqual([
    '三中三010203:10元香港',
    '三中三04050620老澳',
  ])
  expect(model).toMatchObject({
    clauses: [
      {
        sourceRange: { start: 3, end: 11 },
        boundaryEvidence: { tokenIds: [message.tokens.find(({ start }) => start === 2)?.id] },
      },
      { sourceRange: { start: 21, end: 29 }, boundaryStrength: 'strong' },
    ],
    pricingBindings: [{ sourceRole: 'contextual-terminal-amount' }, { sourceRole: 'contextual-terminal-amount' }],
  })
})
