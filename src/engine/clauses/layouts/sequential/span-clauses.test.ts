import { expect, test } from 'vitest'
import { classifySemanticEvidenceCoverage } from '../../../evidence/roles/coverage'
import { type ClauseMessage, withTokens } from '../../clause-message'
import { inShort, messageOf } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { completeSequentialUnitPricedScope } from './span-clauses'

const UNKNOWN = { classification: 'diagnostic-pending', reason: 'unknown-business-surface' } as const

const scopeOf = (message: ClauseMessage) => completeSequentialUnitPricedScope(message)

function clausesOf(message: ClauseMessage): string | undefined {
  const model = scopeOf(message)
  return model && inShort(message, model)
}

/** An order of the play for each selection. */
const each = (play: string, price: number, ...selections: readonly string[]): string =>
  selections.map((selection) => `${play}${selection} = ${price} per-selection`).join(' | ')

const TWO_ORDERS = `${each('', 10, '01')} | ${each('', 20, '02')}`
const group = (numbers: string, price: number): string => `三中三: ${numbers} = ${price} per-source-group`

test.each([
  ['01各10 02各20', TWO_ORDERS],
  ['01.02各10 03各20', '01 02 = 10 per-selection | 03 = 20 per-selection'],
  ['01//10 02//20', `${TWO_ORDERS} | [number-amount-pairs]`],
  ['01各10 02各20 共30', `${TWO_ORDERS} | declared-total-ignored〈共30〉`],
  ['三中三01.02.03各10 04.05.06各20', `${group('01 02 03', 10)} | ${group('04 05 06', 20)}`],
  ['01各10 02各20\n03', `${TWO_ORDERS} | ? 03 | ! missing-amount〈03〉`],
  ['特肖鼠牛各10 虎各20', `${each('特肖: ', 10, '鼠', '牛')} | ${each('特肖: ', 20, '虎')}`],
  ['特肖鼠牛10元 虎20元', `特肖: 鼠 牛 = 10 per-selection | ${each('特肖: ', 20, '虎')}`],
  [
    '三中三(01.02.03)(04.05.06)各10 07.08.09各20',
    [group('01 02 03', 10), group('04 05 06', 10), group('07 08 09', 20)].join(' | '),
  ],
  ['三中三(01.02.03)04.05.06各10 07.08.09各20', `${group('01 02 03 04 05 06', 10)} | ${group('07 08 09', 20)}`],
  ['三中三(01.02.03)各10 (04.05.06各20', `${group('01 02 03', 10)} | ${group('04 05 06', 20)}`],
])('a clause for every price, and for every selection or group that is an order: %j', (text, clauses) => {
  expect(clausesOf(orderOf(text))).toBe(clauses)
})

test('a bare price buys an attribute as a whole, but each number of a tail', () => {
  const message = messageOf('属性〈红波〉 金额〈100〉 单位〈元〉 属性〈3尾〉 金额〈10〉 单位〈元〉')
  expect(clausesOf(message)).toBe('红波 = 100 per-clause | 3尾 = 10 per-selection')
})

test('包红波 takes nothing but its colour, and a price that touches a colour needs no word', () => {
  const message = messageOf('玩法〈包红波〉 属性〈红波〉 金额〈100〉 属性〈绿波〉 金额〈50〉')
  expect(clausesOf(message)).toBe('包红波: 红波 = 100 per-clause | 绿波 = 50 per-clause')
})

test('a price for the numbers of the signs keeps them together', () => {
  const note = (marker: string) =>
    `玩法〈特肖〉 生肖〈鼠〉 生肖〈牛〉 介词〈${marker}〉{pricing.per-selection} 金额〈10〉 玩法〈特肖〉 生肖〈虎〉 介词〈各〉 金额〈20〉`
  expect(clausesOf(messageOf(note('各')))).toMatch(/^特肖: 鼠 = 10 per-selection \| 特肖: 牛/)
  expect(clausesOf(messageOf(note('各个')))).toMatch(/^特肖: 鼠 = 10 per-selection \| 特肖: 牛/)
  expect(clausesOf(messageOf(note('各只号')))).toMatch(/^特肖: 鼠 牛 = 10 per-selection/)
})

test('a pair leaves the numbers before it open', () => {
  const pair = '介词〈/〉{structure.number-amount-pair}'
  const comma = '噪声〈，〉{ontology.boundary.weak}'
  const message = messageOf(`号码〈01〉 ${comma} 号码〈02〉 ${pair} 金额〈10〉 号码〈03〉 ${pair} 金额〈20〉`)
  expect(clausesOf(message)).toBe(
    `? 01 | ${each('', 10, '02')} | ${each('', 20, '03')} | [number-amount-pairs] | ! missing-amount〈01〉`,
  )
})

test('a comma inside a list leaves it whole', () => {
  const comma = '噪声〈，〉{ontology.boundary.weak}'
  const price = (amount: string) => `介词〈各〉{pricing.per-selection} 金额〈${amount}〉`
  const message = messageOf(
    `玩法〈特肖〉 生肖〈鼠〉 ${comma} 生肖〈牛〉 生肖〈虎〉 ${price('10')} 生肖〈兔〉 ${price('20')}`,
  )
  expect(clausesOf(message)).toBe('特肖: 鼠 牛 虎 = 10 per-selection | 特肖: 兔 = 20 per-selection')
})

test('01各10减02各5: the order behind the word stays open with it', () => {
  const operator = { knowledgeIds: ['ontology.relation.unresolved-operator'], coverage: UNKNOWN } as const
  const plain = orderOf('01各10减02各5')
  const message = withTokens(
    plain,
    plain.tokens.map((token) => (token.raw === '减' ? { ...token, ...operator } : token)),
  )
  const id = message.tokens.find(({ raw }) => raw === '减')?.id
  expect(scopeOf(message)?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.includes(id ?? ''))).toEqual([
    false,
    true,
  ])
})

/** What becomes of the tokens that nobody can read: the clauses in their order, each with its candidates. */
function leftoversOf(text: string) {
  const plain = orderOf(text)
  const message = withTokens(
    plain,
    plain.tokens.map((token) => ({ ...token, coverage: classifySemanticEvidenceCoverage(token) })),
  )
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  return scopeOf(message)?.clauses.map(({ clauseId, evidenceTokenIds, residualRelationCandidateTokenIds = [] }) =>
    [
      clauseId.replace('semantic-sequential-unit-', ''),
      evidenceTokenIds.map(rawOf).join(''),
      ...residualRelationCandidateTokenIds.map(rawOf),
    ].join(' '),
  )
}

test.each([
  ['01X02各10 03各20', ['clause-1 0102各10', 'diagnostic-2 X', 'clause-2 03各20']],
  ['X01各10 02各20', ['clause-1 01各10', 'diagnostic-2 X', 'clause-2 02各20']],
  ['X\n01各10 02各20', ['clause-1 01各10 X', 'clause-2 02各20']], // another line may say anything
  ['01各10+02各20', ['clause-1 01各10', 'clause-2 +02各20 +']],
  ['01各10♥02各20', ['clause-1 01各10', 'clause-2 02各20 ♥']],
  ['01各10@02各20', ['clause-1 01各10', 'clause-2 02各20', 'diagnostic-3 @']], // 10@02 may be a pair
  ['01(各10 02各20', ['clause-1 01(各10 (', 'clause-2 02各20']],
  ['01()各10 02各20', ['clause-1 01()各10', 'clause-2 02各20']],
  [
    '三中三(01.02.03)(04.05.06)各10 07.08.09各20',
    ['clause-1 (01.02.03)10各三中三 ( )', 'clause-2 (04.05.06)10各三中三 ( )', 'clause-3 07.08.09各20三中三'],
  ],
])('each token is placed, doubtful ones apart: %j', (text, clauses) => {
  expect(leftoversOf(text)).toEqual(clauses)
})
