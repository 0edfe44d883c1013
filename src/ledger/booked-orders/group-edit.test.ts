/*
 * Checks what happens when newly typed text replaces a booked message: which places and ids the
 * new orders take, when the edit is refused, and that submitting the old text again brings nothing
 * back. Many cases start from `evening`, where the orders of one message do not stand side by
 * side. An edit needs two calls, one that opens it and gives a snapshot and one that books the
 * text with that snapshot; `edited` makes both on the same state.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { booksInWords, lineReaderForTests, stateOf } from '../submission/leftovers-for-tests'
import { submitSource } from '../submission/submit-source'
import { createState } from '../workspace/workspace-state'
import { editOrderGroup, getOrderGroupEdit } from './group-edit'

beforeEach(() => connectEngine(lineReaderForTests()))
afterEach(() => connectEngine(undefined))

const CHAT = '甲:\n01各10\n02各5\n\n乙:\n03各5'

/** 甲's message, with 乙's between its two orders. */
function evening(change: (order: LedgerOrder) => Partial<LedgerOrder> = () => ({})): WorkspaceState {
  const state = stateOf(submitSource(createState(), CHAT))
  // `change` lets a case alter fields of all three orders before they are put in their new places.
  const [first, second, other] = state.ledger.orders.map((order) => ({ ...order, ...change(order) }))
  if (!first || !second || !other) throw new Error('three orders')
  // 甲's 01 stands at place 0, 乙's 03 at 1 and 甲's 02 at 2, so a replacement has to fill places
  // that are apart.
  return { ...state, ledger: { ...state.ledger, orders: [first, other, second] } }
}

function edited(state: WorkspaceState, text: string) {
  // Place 2 holds 甲's second order: any member opens the whole message, not just its first.
  const orderId = state.ledger.orders[2]?.id ?? ''
  const plan = getOrderGroupEdit(state, orderId)
  if (!plan.ok) throw new Error(plan.reason)
  // The plan itself serves as the options, of which only `expectedSnapshot` is read.
  return editOrderGroup(state, orderId, text, plan)
}

// One order for two fills place 0 and leaves nothing at place 2. Four for two put 04 at place 0
// and 05, 06 and 07 together at place 2, while 乙's 03 stays between them.
test.each([
  ['01各20', '甲1 01各20, 乙2 03各5'],
  ['04各1\n05各2\n06各3\n07各4', '甲1 04各1, 乙2 03各5, 甲1 05各2, 甲1 06各3, 甲1 07各4'],
])('%j in place of the old text', (text, books) => {
  const state = evening()
  const [first, , second] = state.ledger.orders
  const result = edited(state, text)
  const next = stateOf(result)
  expect(booksInWords(next)).toBe(books)
  expect(result).toMatchObject({ replacedOrderIds: [first?.id, second?.id] })
  expect(next.draft).toBe(state.draft)

  const { id, createdAt, submissionOrderId, submissionFactKey, originalCreatedAt } = first ?? {}
  // The first new order inherits these from the old first one, so whoever holds its id still finds
  // the message.
  const kept = { id, createdAt, submissionOrderId, submissionFactKey, originalCreatedAt }
  // Counted in the typed text alone, without the head that is put above it for reading: '01各20'
  // runs from 0 to 5.
  const sourceGroupRange = { start: 0, end: text.length }
  expect(next.ledger.orders[0]).toMatchObject({ ...kept, start: 0, sourceGroupText: text, sourceGroupRange })

  // The old text again: nothing of an edited message comes back.
  expect(booksInWords(stateOf(submitSource(next, CHAT)))).toBe(books)
  const again = getOrderGroupEdit(next, id ?? '')
  expect(again).toMatchObject({ ok: true, sourceText: text })
})

test('the same text changes nothing', () => {
  const state = evening()
  const ids = [state.ledger.orders[0]?.id, state.ledger.orders[2]?.id]
  // Both lists hold the old ids, and the books come back as they were.
  expect(edited(state, '01各10\n02各5')).toEqual({ ok: true, state, orderIds: ids, replacedOrderIds: ids })
})

test('an order that was taken out stays out, also when the others read as at first', () => {
  const text = '甲:\n01各10\n02各5'
  const edit = (state: WorkspaceState, newText: string) => {
    const orderId = state.ledger.orders[0]?.id ?? ''
    const plan = getOrderGroupEdit(state, orderId)
    return stateOf(editOrderGroup(state, orderId, newText, plan.ok ? plan : {}))
  }
  // The blanks put 01 where it stood under its head.
  const state = edit(edit(stateOf(submitSource(createState(), text)), '   01各10'), '   01各10\n03各5')
  // The first edit drops 02, the second adds 03 under a key of its own. 01 reads just as it did at
  // first, and still the old text must not book 02 again.
  expect(booksInWords(stateOf(submitSource(state, text)))).toBe('甲1 01各10, 甲1 03各5')
})

test('a draw that the sender named in the message before counts for the new text', () => {
  const reader = lineReaderForTests()
  const recognize: typeof reader.recognize = (text = '', ...more) => {
    const result = JSON.parse(reader.recognize(text, ...more))
    // The draw is set only if the text begins with 甲's head, 香港 and 甲's head again, so the edit
    // has to rebuild exactly this beginning above '02各10'.
    if (text.startsWith('甲:\n香港\n甲:\n')) for (const order of result.orders) order.region = '香港六合彩'
    return JSON.stringify(result)
  }
  connectEngine({ ...reader, recognize })

  const state = stateOf(submitSource(createState(), '甲:\n香港\n甲:\n01各10'))
  const orderId = state.ledger.orders[0]?.id ?? ''
  const plan = getOrderGroupEdit(state, orderId)
  const next = stateOf(editOrderGroup(state, orderId, '02各10', plan.ok ? plan : {}))
  // `start` is 0 because the whole head of nine characters is taken off, not just the sender's
  // last line.
  expect(next.ledger.orders).toMatchObject([{ region: '香港六合彩', selections: ['02'], start: 0 }])
})

const NOT_ONE_MESSAGE = '修改必须完整识别为同一条原单，不能包含其他消息或待确认内容'

// Blank text is refused before it is read. The others fail after reading: a number without an
// amount, an order under another nickname, and a second message behind the first.
test.each([
  [' \n', '修改内容不能为空'],
  ['01', NOT_ONE_MESSAGE],
  ['乙:\n01各10', NOT_ONE_MESSAGE],
  ['01各10\n乙:\n02各5', NOT_ONE_MESSAGE],
])('%j is refused', (text, reason) => {
  const state = evening()
  // `toEqual` also holds that these refusals carry no code, unlike an outdated edit.
  expect(edited(state, text)).toEqual({ ok: false, state, reason })
})

test('an edit that was opened before something changed is refused', () => {
  const state = evening()
  const orderId = state.ledger.orders[0]?.id ?? ''
  const { ledger } = state
  // The same orders in reverse, 02, 03, 01: no content differs, but the snapshot must notice the
  // new sequence.
  const moved = { ...state, ledger: { ...ledger, orders: ledger.orders.toReversed() } }
  const plan = getOrderGroupEdit(state, orderId)
  const options = plan.ok ? plan : {}
  expect(editOrderGroup(moved, orderId, '01各20', options)).toMatchObject({ ok: false, code: 'order-group-conflict' })
  // A call without a snapshot counts as outdated, not as leave to skip the check.
  expect(editOrderGroup(state, orderId, '01各20')).toMatchObject({ ok: false, code: 'order-group-conflict' })
})

test('without its text a message opens only if its source still gives the same orders', () => {
  // With no stored text on the orders, the source has to be read again to find it.
  const old = evening(() => ({ sourceGroupText: null }))
  const orderId = old.ledger.orders[0]?.id ?? ''
  expect(getOrderGroupEdit(old, orderId)).toMatchObject({ ok: true, sourceText: '01各10\n02各5' })

  // Now the ledger says 11 and 6 where the source gives 10 and 5, so the source no longer proves
  // the text.
  const changed = evening(({ amount }) => ({ sourceGroupText: null, amount: amount + 1 }))
  const reason = '无法核实完整原单原文，未生成或拼接替代内容；请先核对来源'
  expect(getOrderGroupEdit(changed, changed.ledger.orders[0]?.id ?? '')).toEqual({ ok: false, reason })
})
