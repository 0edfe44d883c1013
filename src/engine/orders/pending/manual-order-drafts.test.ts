import { expect, test } from 'vitest'
import { createManualOrderDrafts } from './manual-order-drafts'
import { messageAt, orderAt, sessionOf } from './sessions-for-tests'

const draftsOf = (...session: Parameters<typeof sessionOf>) =>
  createManualOrderDrafts(sessionOf(...session)).map(
    ({ processingKind, observed }) => `${processingKind} 〈${observed.sourceText}〉`,
  )

test('an order is looked at when something is missing or it cannot be settled', () => {
  const text = '01各10，02各0，03，04各10'
  const orders = [
    orderAt(text, '01各10'),
    orderAt(text, '02各0', { amountPerSelection: 0, totalAmount: 0 }),
    orderAt(text, '03', { amountPerSelection: null }),
    orderAt(text, '04各10', { region: '待确认' }),
  ]
  expect(draftsOf(text, { orders })).toEqual([
    'order-review 〈03〉',
    'order-review 〈04各10〉',
    'order-review 〈02各0〉',
  ])
  expect(createManualOrderDrafts(sessionOf(text, { orders }))[2]).toMatchObject({
    review: { code: 'formal-eligibility-denied', reason: '订单缺少有效金额' },
  })
})

test('the questions of a group are one draft, told by the gravest of them', () => {
  const text = '05x各10\n撤销'
  const classified = [
    messageAt(text, '05x', { reviewGroupId: 'clause' }),
    messageAt(text, '各10'),
    messageAt(text, '撤销', { reviewGroupId: 'clause', kind: '撤销待人工核查' }),
  ]
  expect(draftsOf(text, { classified })).toEqual(['cancellation 〈05x各10\n撤销〉', 'unknown 〈各10〉'])
})

const CHAT = '[语音] 收到'

// A picture may hold an order; a voice message that was found to be chat does not.
test.each([
  ['in chat', CHAT, messageAt(CHAT, CHAT, { kind: '聊天消息' }), []],
  ['in an order', CHAT, messageAt(CHAT, '收到', { kind: '聊天消息' }), ['non-text 〈[语音]〉']],
  [
    'in doubt',
    '［语音］',
    messageAt('［语音］', '［语音］', { kind: '图片占位', text: '[语音]' }),
    ['non-text 〈［语音］〉'],
  ],
  ['a picture', '[图片]', messageAt('[图片]', '[图片]', { kind: '图片占位' }), ['non-text 〈[图片]〉']],
  ['a question', '[图片]', messageAt('[图片]', '[图片]'), ['non-text 〈[图片]〉']], // asked once
])('no text: %s', (_, text, message, drafts) => expect(draftsOf(text, { classified: [message] })).toEqual(drafts))

test('drafts stand in text order, pictures last in their line', () => {
  const text = '[图片] 01\n[图片] [文件]'
  const classified = [messageAt(text, '01')]
  expect(draftsOf(text, { classified })).toEqual([
    'unknown 〈01〉',
    'non-text 〈[图片]〉',
    'non-text 〈[图片]〉',
    'non-text 〈[文件]〉',
  ])
})
