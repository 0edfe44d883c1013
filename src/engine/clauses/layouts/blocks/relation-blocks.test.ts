import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { resolveSemanticRelationScope } from './relation-blocks'

const GROUPED = '[multi-tier-linked-zodiac]'
const LINKED = `二连肖: 鼠 牛 = 10 per-source-group | 二连肖: 虎 兔 = 10 per-source-group | 二连肖: 鼠 虎 = 20 per-source-group | ${GROUPED}`

test.each([
  ['二连肖鼠牛，虎兔各10二连肖鼠虎各20', LINKED],
  ['二连肖鼠牛，虎兔各10二连肖鼠虎各20共40', `${LINKED} | declared-total-ignored〈共40〉`],

  // Numbers are cut into groups only where the message parts them.
  ['三中三01 02 03\n04 05 06买10元', '三中三: 01 02 03 = 10 per-source-group | 三中三: 04 05 06 = 10 per-source-group'],
  ['三中三01 02 03 04 05 06买10元', undefined],
  ['特码(01)(02)买10元', '特码: 01 = 10 per-selection | 特码: 02 = 10 per-selection'],
  ['特码01 02买10元', undefined],
  ['特码鼠牛买10元', '特码: 鼠 = 10 per-selection | 特码: 牛 = 10 per-selection'],
  ['特码01鼠买10元', undefined],
  ['三中三复01 02 03 04买10元', '三中三: 01 02 03 04 = 10 per-generated-combination'],
  ['二连肖鼠鼠买10元', undefined],

  // Several plays need a price word, or a command before an amount.
  ['特码01 10元三中三02 03 04 20元', undefined],
  ['特码01各10三中三02 03 04 20元', '特码: 01 = 10 per-selection | 三中三: 02 03 04 = 20 per-source-group'],

  // A list without a play goes on with the play before it, unless it is a business of its own.
  [
    '二连肖鼠牛10元。虎兔20元',
    `二连肖: 鼠 牛 = 10 per-source-group | 二连肖: 虎 兔 = 20 per-source-group | ${GROUPED}`,
  ],
  ['二连肖鼠牛10元。虎兔各20', undefined],

  // A number that cannot be drawn may be the price.
  ['五不中01 02 03 04 05 100', '五不中: 01 02 03 04 05 = 100 per-source-group'],
  ['五不中01 02 03 04 05(100)', undefined],
  ['买01 02 03 100三中三', '三中三: 01 02 03 = 100 per-source-group'],
  ['买01 100特码', undefined],
  ['三中三01 02 03买0元', '三中三: 01 02 03 = 0 per-source-group'],

  // Behind the last price
  ['三中三01 02 03买10元。香港', '三中三: 01 02 03 = 10 per-source-group'],
  ['三中三01 02 03买10元04', undefined],
  ['鼠10元牛特肖', '特肖: 鼠 = 10 per-selection | ? 特肖: 牛'],
  ['鼠各10牛特肖', undefined],

  ['三中三香港01 02老澳03买10元', undefined],
  ['特肖鼠10元老澳牛10元', '特肖: 鼠 = 10 per-selection | 特肖: 牛 = 10 per-selection'],
  ['特肖鼠各10老澳牛各10', undefined], // the list behind the region is priced as a business of its own
  ['01 02 03买10元', undefined],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = resolveSemanticRelationScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

const DRAG = '噪声〈拖〉{selection-role.drag}'

test.each([[`玩法〈二中二〉 生肖〈鼠〉 ${DRAG} 生肖〈牛〉 生肖〈虎〉 生肖〈兔〉`, undefined]])(
  '%s',
  (note, expected) => {
    const message = messageOf(`${note} 命令 place-order〈买〉{ontology.command.place} 金额〈10〉`)
    const model = resolveSemanticRelationScope(message, NO_NESTED_BUILDS)
    expect(model && inShort(message, model)).toBe(expected)
  },
)

test('one sign with its play and price behind it is one stretch', () => {
  const message = orderOf('鼠特肖各10二连肖鼠牛各20')
  const { clauses = [] } = resolveSemanticRelationScope(message, NO_NESTED_BUILDS) ?? {}
  expect(clauses.map(({ sourceRange: { start, end } }) => message.sourceText.slice(start, end))).toEqual([
    '鼠特肖各10',
    '鼠牛',
  ])
})

test('an order owns the price and the region of its block, and what parts it from the one before', () => {
  const message = orderOf('香港二连肖鼠牛，虎兔各10元。老澳二连肖鼠虎各20')
  const model = resolveSemanticRelationScope(message, NO_NESTED_BUILDS)
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  expect(model?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.map(rawOf).join(''))).toEqual([
    '鼠牛二连肖各10元香港',
    '虎兔二连肖各10元香港',
    '鼠虎二连肖各20老澳',
  ])
  expect(model?.clauses.map(({ boundaryEvidence }) => boundaryEvidence.tokenIds.map(rawOf).join(''))).toEqual([
    '',
    '，',
    '。',
  ])
  expect(model).toMatchObject({
    clauses: [{ boundaryStrength: 'weak' }, { boundaryStrength: 'medium' }, { boundaryStrength: 'strong' }],
    parentGrouping: { childClauseIds: model?.childScopeIds },
  })
})
