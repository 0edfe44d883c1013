/*
 * Takes two messages from submission through preview to deletion and checks what is left in the
 * books. The preview hands out a token, and only that token carries the deletion out. The line
 * reader is connected before each test and taken away after it, because the engine connection is
 * shared by all code that reads text.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { booksInWords, lineReaderForTests, stateOf } from '../submission/leftovers-for-tests'
import { submitSource } from '../submission/submit-source'
import { createState } from '../workspace/workspace-state'
import { previewOrderGroupDeletion, removeOrderGroup } from './group-deletion'

beforeEach(() => connectEngine(lineReaderForTests()))
afterEach(() => connectEngine(undefined))

const CHAT = '甲:\n01各10\n02各5\n\n乙:\n03各5'

test('a deleted message goes whole and does not come back with its text', () => {
  const state = stateOf(submitSource(createState(), CHAT))
  // The second order is named, yet the preview covers 甲's whole message: 2 orders, 10 + 5 = 15,
  // without 乙's 5.
  const preview = previewOrderGroupDeletion(state, state.ledger.orders[1]?.id ?? '')
  expect(preview).toMatchObject({ ok: true, orderCount: 2, totalAmount: 15 })

  const token = preview.ok ? preview.token : ''
  const result = removeOrderGroup(state, token)
  expect(result).toMatchObject({ ok: true, removedOrderCount: 2 })
  expect(booksInWords(stateOf(result))).toBe('乙1 03各5')
  expect(booksInWords(stateOf(submitSource(stateOf(result), CHAT)))).toBe('乙1 03各5')

  // `state` still holds the message unchanged, so this refusal can only come from the token, which
  // was used up above.
  expect(removeOrderGroup(state, token)).toMatchObject({ ok: false, state, code: 'order-group-conflict' })
})

test('a message that changed meanwhile stays', () => {
  const state = stateOf(submitSource(createState(), CHAT))
  const preview = previewOrderGroupDeletion(state, state.ledger.orders[0]?.id ?? '')
  const { ledger } = state
  // Ids and places stay as they were; a different amount alone must be enough to make the preview
  // outdated.
  const changed = { ...state, ledger: { ...ledger, orders: ledger.orders.map((order) => ({ ...order, amount: 7 })) } }
  expect(removeOrderGroup(changed, preview.ok ? preview.token : '')).toEqual({
    ok: false,
    state: changed,
    code: 'order-group-conflict',
    reason: '原单成员、位置或来源已改变，删除预览已失效，请重新确认',
  })
})
