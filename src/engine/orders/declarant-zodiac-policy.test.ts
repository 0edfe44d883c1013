import { expect, test } from 'vitest'
import type { DeclarantContext, SemanticRecognitionSession } from '../recognition/session-records'
import { applyDeclarantZodiacPolicy, createDeclarantPolicyResolver } from './declarant-zodiac-policy'
import { recognize } from './recognition-entry'

const agreed = (bareZodiacOrderMode?: string): DeclarantContext => ({
  declarants: [{ id: 'd1', name: '莫', ...(bareZodiacOrderMode && { bareZodiacOrderMode }) }],
  nicknameBindings: [{ id: 'b1', nickname: '小莫', declarantId: 'd1' }],
})

/** Orders and questions in words, and what of them did not survive. */
function told({ orders, orderGroups, classified, semanticDiagnostics }: SemanticRecognitionSession) {
  return {
    orders: orders.map(({ betType, selections, totalAmount }) => `${betType} ${selections.join(' ')}: ${totalAmount}`),
    totals: orderGroups.map(({ childOrderCount, totalAmount }) => `${childOrderCount} orders: ${totalAmount}`),
    questions: classified.map(({ reviewReason, candidateInterpretations = [] }) =>
      `${reviewReason} ${candidateInterpretations}`.trimEnd(),
    ),
    lost: semanticDiagnostics?.declarantPolicyClosedOrderDeletionCount,
    heldBack: semanticDiagnostics?.closedOrderSubmissionExclusionCount,
  }
}

const BARE_ZODIACS = '小莫：马鼠各0.1\n平特 鼠各10'
const NUMBERS = '号码 01 13 25 37 49 07 19 31 43: 0.9'

test('zodiacs are booked as zodiacs, the main one by itself', () => {
  const session = recognize(BARE_ZODIACS, agreed('zodiac'))
  expect(told(session)).toEqual({
    orders: ['特肖带主肖 马: 0.1', '特肖 鼠: 0.1', '平特一肖 鼠: 10'],
    totals: ['3 orders: 10.2'],
    questions: [],
    lost: 0,
    heldBack: 0,
  })
  expect(session.orderGroups[0]?.childOrderIds).toEqual(session.orders.map(({ id }) => id))
  expect(session.orders[1]?.id).toMatch(/^semantic-order-1-.*-policy-2$/)
})

test.each([
  ['their numbers', 'expanded-numbers', BARE_ZODIACS, [], 0],
  ['nothing yet', undefined, BARE_ZODIACS, ['“马鼠各0.1”申报人的裸生肖策略尚未确认 按各数下单,按生肖下单'], 1],
  [
    'nothing, for nobody knows the sender',
    'zodiac',
    BARE_ZODIACS.replace('小莫', '老王'),
    ['“马鼠各0.1”昵称未绑定申报人 按各数下单,按生肖下单', '“平特 鼠各10”昵称未绑定申报人'],
    2,
  ],
])('bare zodiacs mean %s', (_, mode, text, questions, heldBack) => {
  expect(told(recognize(text, agreed(mode)))).toMatchObject({
    orders: [NUMBERS, '平特一肖 鼠: 10'],
    questions,
    heldBack,
  })
})

test('numbers that the text prices one by one stay numbers', () => {
  expect(told(recognize('小莫：鼠各数10', agreed('zodiac'))).orders).toEqual(['号码 07 19 31 43: 40'])
})

test('an order whose source names more than zodiacs is kept whole', () => {
  const session = recognize('小莫：马鼠各10')
  const orders = session.orders.map((order) => ({
    ...order,
    ...(order.sourceSelectionSemantics && {
      sourceSelectionSemantics: { ...order.sourceSelectionSemantics, sourceSelections: ['家禽', '马'] },
    }),
  }))
  expect(told(applyDeclarantZodiacPolicy({ ...session, orders }, agreed('zodiac'))).orders).toEqual(
    told(session).orders,
  )
})

test('the signature says what is known of each sender', () => {
  const { businessContextSignature = '' } = recognize('小莫：马各10', agreed('zodiac'))
  expect(JSON.parse(businessContextSignature)).toEqual([
    ['\0registered-senders', '[]'],
    [
      '小莫',
      {
        status: 'resolved',
        snapshot: {
          declarantId: 'd1',
          nicknameBindingId: 'b1',
          bareZodiacOrderMode: 'zodiac',
          policyVersion: 'declarant-policy-v4',
        },
      },
    ],
  ])
  expect(recognize('小莫：马各10')).not.toHaveProperty('businessContextSignature')
})

const resolve = createDeclarantPolicyResolver({
  nicknameBindings: [
    { id: 'b1', nickname: 'Ａbc', declarantId: 'd1' },
    { id: 'b2', nickname: '小莫', declarantId: 'd1' },
    { id: 'b3', nickname: '小莫 ', declarantId: 'd1' },
    { id: 'b4', nickname: '老王', declarantId: 'twice' },
    { id: 'b5', nickname: '龙哥', declarantId: 'nobody' },
    { id: 'b6', nickname: '马总', declarantId: 'd2' },
    { id: 'b7', nickname: '大海', declarantId: 'd3' },
    { id: 'b8', nickname: ' ', declarantId: 'd1' },
  ],
  declarants: [
    { id: 'd1', name: '莫', bareZodiacOrderMode: 'zodiac', version: '' },
    { id: 'd2', name: '马', bareZodiacOrderMode: 'expanded-numbers', version: 'v9' },
    { id: 'd3', name: '海', bareZodiacOrderMode: 'pending' },
    { id: 'twice', name: '王', bareZodiacOrderMode: 'zodiac' },
    { id: 'twice', name: '王', bareZodiacOrderMode: 'zodiac' },
  ],
})

test('a nickname of one declarant has its policy', () => {
  // The text is part of the signature of a recognition, so the order of the members counts.
  expect(JSON.stringify(resolve(' Abc'))).toBe(
    '{"status":"resolved","snapshot":{"declarantId":"d1","nicknameBindingId":"b1","bareZodiacOrderMode":"zodiac","policyVersion":"declarant-policy-v4"}}',
  )
  expect(resolve('马总')).toMatchObject({ snapshot: { bareZodiacOrderMode: 'expanded-numbers', policyVersion: 'v9' } })
})

test.each([
  ['小莫', '昵称存在重复申报人绑定'],
  ['老王', '申报人配置缺失或重复'],
  ['龙哥', '申报人配置缺失或重复'],
  ['莫', '昵称未绑定申报人'],
  ['\u3000', '昵称未绑定申报人'],
])('%j: %s', (nickname, reason) => expect(resolve(nickname)).toEqual({ status: 'review', reason }))

test('an open choice has a code of its own, and without a context nobody is known', () => {
  expect(resolve('大海')).toEqual({
    status: 'review',
    reason: '申报人的裸生肖策略尚未确认',
    reasonCode: 'bare-zodiac-mode-pending',
  })
  expect(createDeclarantPolicyResolver(undefined)('Abc')).toEqual({ status: 'review', reason: '昵称未绑定申报人' })
})
