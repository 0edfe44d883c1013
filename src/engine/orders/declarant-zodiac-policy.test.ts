import { expect, test } from 'vitest'
import type { AdaptedSession, DeclarantContext } from '../recognition/session-records'
import { applyDeclarantZodiacPolicy } from './declarant-zodiac-policy'
import { recognize } from './recognition-entry'

const agreed = (bareZodiacOrderMode?: string): DeclarantContext => ({
  declarants: [{ id: 'd1', name: '莫', ...(bareZodiacOrderMode && { bareZodiacOrderMode }) }],
  nicknameBindings: [{ id: 'b1', nickname: '小莫', declarantId: 'd1' }],
})

/** Orders and questions in words, and what of them did not survive. */
function told({ orders, classified }: AdaptedSession) {
  return {
    orders: orders.map(({ betType, selections, totalAmount }) => `${betType} ${selections.join(' ')}: ${totalAmount}`),
    questions: classified.map(({ reviewReason, candidateInterpretations = [] }) =>
      `${reviewReason} ${candidateInterpretations}`.trimEnd(),
    ),
  }
}

const BARE_ZODIACS = '小莫：马鼠各0.1\n平特 鼠各10'
const NUMBERS = '号码 01 13 25 37 49 07 19 31 43: 0.9'

test('zodiacs are booked as zodiacs, the main one by itself', () => {
  const session = recognize(BARE_ZODIACS, agreed('zodiac'))
  expect(told(session)).toEqual({
    orders: ['特肖带主肖 马: 0.1', '特肖 鼠: 0.1', '平特一肖 鼠: 10'],
    questions: [],
  })
  expect(session.postClosureLedger).toEqual([])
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
  const session = recognize(text, agreed(mode))
  expect(told(session)).toEqual({ orders: [NUMBERS, '平特一肖 鼠: 10'], questions })
  expect(session.postClosureLedger).toHaveLength(heldBack)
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
