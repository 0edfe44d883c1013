/*
 * Books a new message beside 甲's, which stands between those of 丙 and 乙, and checks its place, its
 * receipt, a repeated call and the refusals. `evening` gives the books and `opened` a plan for
 * them, which the insertion takes back together with the text.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { assignNickname } from '../declarants/nickname-acceptance'
import { connectEngine } from '../engine-access/engine'
import type { WorkspaceState } from '../records/workspace-records'
import { booksInWords, lineReaderForTests, stateOf } from '../submission/leftovers-for-tests'
import { submitSource } from '../submission/submit-source'
import { createState } from '../workspace/workspace-state'
import { getOrderInsertion, type InsertionPosition, insertOrderSource, type OrderInsertion } from './group-insertion'

// Like the real engine, a text without a head is a message from nobody in particular.
beforeEach(() => {
  const reader = lineReaderForTests()
  const recognize: typeof reader.recognize = (text = '', ...more) => {
    // Text with a head is read as it is. Other text gets one for the reading, and its range is
    // then set to the whole given text, because the insertion takes anything in front of the range
    // for a head.
    if (/^\s*\S+:\n/.test(text)) return reader.recognize(text, ...more)
    const result = JSON.parse(reader.recognize(`待确认:\n${text}`, ...more))
    for (const order of result.orders) order.sourceGroupRange = { start: 0, end: text.length }
    return JSON.stringify(result)
  }
  connectEngine({ ...reader, recognize })
})
afterEach(() => connectEngine(undefined))

const evening = () => stateOf(submitSource(createState(), '丙:\n09各1\n\n甲:\n01各10\n02各5\n\n乙:\n03各5'))

function opened(state: WorkspaceState, position?: InsertionPosition): OrderInsertion {
  // Order 1 is 甲's first. An undefined position falls back to the default, behind the message.
  const plan = getOrderInsertion(state, state.ledger.orders[1]?.id ?? '', position)
  if (!plan.ok) throw new Error(plan.reason)
  return plan
}

// The number behind a nickname counts messages: the new orders get one of their own instead of
// joining 甲's, and 乙 moves from 3 to 4.
test.each<[InsertionPosition, string]>([
  ['before', '丙1 09各1, 甲2 04各1, 甲2 05各2, 甲3 01各10, 甲3 02各5, 乙4 03各5'],
  ['after', '丙1 09各1, 甲2 01各10, 甲2 02各5, 甲3 04各1, 甲3 05各2, 乙4 03各5'],
])('a message is booked %s another one, once', (position, books) => {
  const state = evening()
  const plan = opened(state, position)
  const result = insertOrderSource(state, plan.orderId, '04各1\n05各2', plan)
  const next = stateOf(result)
  expect(result).toMatchObject({ inserted: 2 })
  expect(booksInWords(next)).toBe(books)
  // The receipt keeps the text with 甲's head, though it was typed without one.
  expect(next.ledger.submissionSources.at(-1)).toMatchObject({
    originalText: '甲:\n04各1\n05各2',
    batchId: plan.batchId,
    pricingProfileIdsByDeclarant: { [plan.declarantId]: plan.pricingProfileId },
  })

  const orderIds = result.ok && result.orderIds
  const repeat = insertOrderSource(next, plan.orderId, '04各1\n05各2', plan)
  // The same call on the new books adds nothing and returns the ids of the first booking.
  expect(repeat).toEqual({ ok: true, state: next, inserted: 0, orderIds })
  // The same batch id with other text is no repeat.
  expect(insertOrderSource(next, plan.orderId, '04各9', plan)).toMatchObject({ ok: false, code: 'batch-conflict' })
  const other = { ...plan, batchId: 'another' }
  // Under a new batch id the old snapshot is compared again. An insertion in front moved 甲 from
  // places 1 and 2 to 3 and 4; one behind left 甲 where it was.
  expect(insertOrderSource(next, plan.orderId, '04各9', other).ok).toBe(position === 'after')
})

test('a head of its own counts if the nickname belongs to the same person', () => {
  const state = evening()
  const plan = opened(state)
  const reason = '新原单的昵称归属与所选申报人不同'
  const refusal = { ok: false, state, reason, code: 'order-insertion-rejected' }
  expect(insertOrderSource(state, plan.orderId, '乙:\n04各1', plan)).toEqual(refusal)

  const accepted = stateOf(assignNickname(state, '乙', plan.declarantId))
  const text = '乙:\n04各1'
  const next = stateOf(insertOrderSource(accepted, plan.orderId, text, opened(accepted)))
  // Place 3 is right behind 甲's orders at 1 and 2. The nickname stays as written, while the person
  // is the one of the message beside it.
  expect(next.ledger.orders[3]).toMatchObject({ nickname: '乙', declarantId: plan.declarantId })
  expect(next.ledger.submissionSources.at(-1)?.originalText).toBe(text)
})

const NOT_ONE_MESSAGE = '插入内容必须完整识别为一条独立原单，不能包含其他消息或待确认内容'

// Each row spoils one thing in an otherwise valid call. The last snapshot is still a string, so it
// fails at the comparison and not at the type check.
test.each<[string, string, Partial<OrderInsertion>]>([
  [NOT_ONE_MESSAGE, '04', {}],
  [NOT_ONE_MESSAGE, '甲:\n04各1\n甲:\n05各1', {}],
  ['插入内容不能为空', ' ', {}],
  ['插入批次无效，请重新打开插入', '04各1', { batchId: ' ' }],
  ['原单成员、位置、来源、申报人或赔率已改变，请重新打开插入', '04各1', { expectedSnapshot: '' }],
])('%s: %j', (reason, text, change) => {
  const state = evening()
  const plan = { ...opened(state), ...change }
  expect(insertOrderSource(state, plan.orderId, text, plan)).toMatchObject({ ok: false, state, reason })
})
