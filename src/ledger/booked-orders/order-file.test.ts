/*
 * Takes orders through a whole journey: booked from text, written to a file, previewed and
 * confirmed in the same or another ledger. A line reader stands in as the engine for each test and
 * is disconnected afterwards. Most tests build a state with evening, turn it into a file with
 * everybody or fileOf, and either look at the preview alone or run both steps with imported.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests } from '../engine-access/engine-for-tests'
import type { WorkspaceState } from '../records/workspace-records'
import { booksInWords, lineReaderForTests, stateOf } from '../submission/leftovers-for-tests'
import { submitSource } from '../submission/submit-source'
import { createState } from '../workspace/workspace-state'
import { previewOrderGroupDeletion, removeOrderGroup } from './group-deletion'
import { editOrderGroup, getOrderGroupEdit } from './group-edit'
import { confirmImport, exportDeclarants, previewImport } from './order-file'

test('a file holds the orders of the chosen people, whatever became of them, and only their sources', () => {
  const order = bookedOrderForTests({ submissionSourceId: 'a', status: 'settled' })
  const other = bookedOrderForTests({ id: 'other', declarantId: 'declarant-乙', submissionSourceId: 'b' })
  const [source, otherSource] = ['a', 'b'].map((id) => ({ id, originalText: id }))
  const { ledger, ...rest } = createState()
  const books = { ...ledger, orders: [other, order], submissionSources: [otherSource, source] }
  const state = { ...rest, ledger: books } as unknown as WorkspaceState

  const head = { version: 'android-formal-orders.v2', contractVersion: 'android-ledger-facts.v1' }
  const file = { ...head, orders: [order], submissionSources: [source] }
  expect(exportDeclarants(state, ['declarant-甲'])).toBe(JSON.stringify(file, null, 2))
  expect(JSON.parse(exportDeclarants(state))).toEqual({ ...head, orders: [], submissionSources: [] })
})

beforeEach(() => connectEngine(lineReaderForTests()))
afterEach(() => connectEngine(undefined))

/**
 * One submission with two messages: it books three orders, two for 甲 and one for 乙, under a single
 * source. The counts in the tests below rest on this.
 */
const evening = () => stateOf(submitSource(createState(), '甲:\n01各10\n02各5\n\n乙:\n03各5'))

const everybody = (state: WorkspaceState) =>
  exportDeclarants(
    state,
    state.declarants.map(({ id }) => id),
  )

/**
 * Throws the reason of a refused preview, so that a test fails there and not later at a missing
 * token.
 */
function imported(state: WorkspaceState, file: string) {
  const preview = previewImport(state, file)
  if (!preview.ok) throw new Error(preview.reason)
  return confirmImport(state, preview.token)
}

/** A file with these orders, none of which has a source. */
const fileOf = (...orders: readonly unknown[]) =>
  JSON.stringify({ version: 'android-formal-orders.v2', contractVersion: 'android-ledger-facts.v1', orders })

test('orders go into another ledger with their messages, once', () => {
  const file = everybody(evening())
  const result = imported(createState(), file)
  expect(result).toMatchObject({ inserted: 3, duplicates: 0, rejected: 0, issues: [] })

  const state = stateOf(result)
  expect(booksInWords(state)).toBe('甲1 01各10, 甲1 02各5, 乙2 03各5')
  expect(state.declarants.map(({ name }) => name)).toEqual(['甲', '乙'])
  expect(state.ledger.submissionSources).toHaveLength(1)
  // The source is now found by its content and all three orders by their facts, so the state must
  // come out equal to the one that went in.
  expect(imported(state, file)).toMatchObject({ state, inserted: 0, duplicates: 3 })
})

test('what was edited or deleted here does not come back, and an edited message arrives whole', () => {
  const state = evening()
  const [first, , last] = state.ledger.orders.map(({ id }) => id)
  const plan = getOrderGroupEdit(state, first ?? '')
  const edited = stateOf(editOrderGroup(state, first ?? '', '04各1\n05各2', plan.ok ? plan : {}))
  const deletion = previewOrderGroupDeletion(edited, last ?? '')
  const changed = stateOf(removeOrderGroup(edited, deletion.ok ? deletion.token : ''))

  // The old file still has the three original orders. 甲's two belong to a message edited here and
  // 乙's one to a message deleted here, so all three count as duplicates although none of them is
  // in the ledger as it was.
  expect(imported(changed, everybody(state))).toMatchObject({ inserted: 0, duplicates: 3 })
  // Both edited orders must share message 1 in the empty ledger: the first gets a new group id,
  // and the second finds it under the same source and message.
  expect(booksInWords(stateOf(imported(createState(), everybody(changed))))).toBe('甲1 04各1, 甲1 05各2')
})

test('orders without a source are known by id and facts', () => {
  const order = bookedOrderForTests({ id: 'a', status: 'cancelled' })
  const state = stateOf(imported(createState(), fileOf(order)))
  expect(state.ledger.orders).toMatchObject([{ id: 'a', status: 'active', createdAt: order.createdAt }])

  // The first order matches its twin by id and facts. The second has the same id but another
  // amount, so it is a new order and must get an id of its own.
  const result = imported(state, fileOf(order, { ...order, amount: 20, totalAmount: 20 }))
  expect(result).toMatchObject({ inserted: 1, duplicates: 1 })
  expect(stateOf(result).ledger.orders[1]?.id).toMatch(/^android-order-/)
})

test('orders that fail are told and left out, with all under the same id', () => {
  const sound = bookedOrderForTests({ id: 'sound' })
  const asText = { ...sound, id: 'twice', amount: '10' }
  // The text amount '10' passes the first look, since Number('10') is above zero, and fails at the
  // closer one. Its sound namesake is dropped with it but has no issue of its own, so four rows
  // are left out while rejected is 3. Incomplete rows are told before diagnosed ones, whatever
  // their place in the file.
  const preview = previewImport(createState(), fileOf(asText, null, { ...sound, id: 'twice' }, sound, { id: '' }))
  expect(preview).toMatchObject({
    ok: true,
    rejected: 3,
    orders: [{ id: 'sound' }],
    issues: [
      { code: 'invalid-import-order', orderId: null, declarantId: null, sourceText: 'null' },
      { code: 'invalid-import-order', sourceText: '{"id":""}' },
      { code: 'invalid-amount', reason: '订单缺少有效金额', orderId: 'twice', sourceText: '特码01各10' },
    ],
  })
})

test('a source whose receipts would stop later submissions is not taken', () => {
  const file = JSON.parse(everybody(evening()))
  // A receipt that is no record disqualifies the source, and then all three orders refer to a
  // source that the file does not have.
  file.submissionSources[0].continuationBatches = [null]
  expect(previewImport(createState(), JSON.stringify(file))).toMatchObject({ orders: [], rejected: 3 })
})

test.each([
  ['{', '订单导入文件格式错误'],
  ['null', '不支持的订单导入协议'],
  ['{"version":"android-formal-orders.v2","orders":[]}', '不支持的订单导入协议'],
])('%s is no file of orders', (file, reason) =>
  expect(previewImport(createState(), file)).toEqual({ ok: false, reason }),
)

test('an older file is only looked at', () => {
  // These files carry no contract version. They are refused in all three cases below, and just the
  // audit tells them apart.
  const older = (orders: readonly unknown[]) => JSON.stringify({ version: 'android-formal-orders.v1', orders })
  const problems = ['旧台账尚未确认字段升级']
  const audit = { requiresUpgrade: true, entries: [{ problems }] }
  expect(previewImport(createState(), older([bookedOrderForTests()]))).toMatchObject({ requiresReview: true, audit })
  expect(previewImport(createState(), older([]))).toMatchObject({ ok: false, audit: { requiresUpgrade: false } })
  expect(previewImport(createState(), older([null]))).toMatchObject({ audit: { ok: false, entries: [] } })
})

test.each([
  [{ pricingProfileId: 'gone' }, '导入订单引用的赔率配置不存在'],
  [{ nickname: '老板' }, '导入昵称与现有申报人显示名称冲突，未导入'],
])('an import with %j changes nothing, and its token is spent', (members, reason) => {
  const before = evening()
  // Only the first person, 甲, is renamed, so that the nickname 老板 in the second row meets a
  // display name that is taken.
  const declarants = before.declarants.map((person, place) => (place ? person : { ...person, name: '老板' }))
  const state = { ...before, declarants }
  const preview = previewImport(state, fileOf(bookedOrderForTests(members)))
  const token = preview.ok ? preview.token : ''
  expect(confirmImport(state, token)).toEqual({ ok: false, state, reason })
  // The token is consumed before the orders are looked at, so even a refused import needs a new
  // preview.
  expect(confirmImport(state, token)).toEqual({ ok: false, state, reason: '导入预览已失效' })
})
