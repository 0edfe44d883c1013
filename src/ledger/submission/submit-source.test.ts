import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests } from '../engine-access/engine-for-tests'
import type { WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { booksInWords, lineReaderForTests, stateOf } from './leftovers-for-tests'
import type { SubmissionOptions } from './submission-facts'
import { submitSource } from './submit-source'

beforeEach(() => connectEngine(lineReaderForTests()))
afterEach(() => connectEngine(undefined))

const CHAT = '甲:\n01各10\n02\n\n乙:\n03各5'
const LEFT = '甲:\n02'
const CORRECTED = '甲:\n02各5'

const submitted = () => stateOf(submitSource(createState(), CHAT, { batchId: 'first' }))
const continued = () => stateOf(submitSource(submitted(), CORRECTED, { batchId: 'second' }))

test.each<[what: string, state: () => WorkspaceState, text: string, options: SubmissionOptions, left: string]>([
  ['a text', submitted, CHAT, { batchId: ' first ' }, LEFT],
  ['a text whose leftovers were booked since', continued, CHAT, { batchId: 'first' }, ''],
  ['leftovers', continued, CORRECTED, { batchId: 'second' }, ''],
])('%s that comes twice is booked once', (_what, stateBefore, text, options, retainedSource) => {
  const state = stateBefore()
  expect(submitSource(state, text, options)).toEqual({
    ok: true,
    state,
    inserted: 0,
    submittedGroupCount: 0,
    retainedSource,
  })
})

// The page was told that the save had failed, and goes on with the draft that it had before.
test.each([
  ['a text', submitted, CHAT, 'first', createState, LEFT],
  ['leftovers', continued, CORRECTED, 'second', submitted, ''],
])('%s whose save arrived late is not offered again', (_what, stored, draft, batchId, drafted, retainedSource) => {
  const { ledger, declarants } = stored()
  const state = { ...drafted(), ledger, declarants, draft, pending: [] }
  const answer = submitSource(state, draft, { batchId })
  expect(answer).toMatchObject({ ok: true, inserted: 0, retainedSource })
  expect(booksInWords(stateOf(answer))).toBe(booksInWords(stored()))
})

test.each<[what: string, state: () => WorkspaceState, text: string, options: SubmissionOptions, code: string]>([
  ['leftovers are there', submitted, `${CHAT}0`, { batchId: 'first' }, 'batch-conflict'],
  ['nothing is left', continued, `${CHAT}0`, { batchId: 'first' }, 'batch-conflict'],
  [
    'and for one choice of odds',
    submitted,
    CHAT,
    { batchId: 'first', pricingProfileIdsByDeclarant: { somebody: 'odds' } },
    'batch-conflict',
  ],
  ['the batch was one of leftovers', continued, CHAT, { batchId: 'second' }, 'continuation-conflict'],
])('a batch stands for one text: %s', (_what, stateBefore, text, options, code) => {
  const state = stateBefore()
  const reason = '录入批次内容已改变，请新建批次'
  expect(submitSource(state, text, options)).toEqual({ ok: false, state, reason, code })
})

test('a batch with the same text may hold an order that is no longer too large', () => {
  const first = stateOf(submitSource(createState(), CHAT, { batchId: 'first', filterThreshold: 10 }))
  const state = { ...first, draftContinuation: null }
  expect(booksInWords(stateOf(submitSource(state, CHAT, { batchId: 'first' })))).toBe('乙1 03各5, 甲2 01各10')
})

test('a new batch is a new submission, whatever its text', () => {
  const state = stateOf(submitSource({ ...submitted(), draftContinuation: null }, CHAT, { batchId: 'second' }))
  expect(booksInWords(state)).toBe('甲1 01各10, 乙2 03各5, 甲3 01各10, 乙4 03各5')
  expect(state.ledger.submissionSources).toHaveLength(2)
})

test('nothing is booked beside orders that nobody can vouch for', () => {
  const orders = [bookedOrderForTests({ attributeContextId: 'lost' })]
  const state = { ...createState(), ledger: { ...createState().ledger, orders } }
  expect(submitSource(state, CHAT)).toMatchObject({ ok: false, state, code: 'normalization-review-required' })
})

test('nothing is booked while a nickname means two people', () => {
  const state = submitted()
  const declarants = state.declarants.map((declarant) => ({ ...declarant, nicknames: ['甲'] }))
  expect(submitSource({ ...state, declarants }, CHAT)).toMatchObject({ ok: false, code: 'invalid-accepted-pricing' })
})

test('a damaged ledger does not pass for a repeat', () => {
  const { ledger, ...state } = continued()
  const orders = ledger.orders.map((order, index) => (index ? order : { ...order, declarantId: 'nobody' }))
  const damaged = { ...state, ledger: { ...ledger, orders } }
  const reason = '订单申报人归属缺失或不唯一'
  expect(submitSource(damaged, CORRECTED, { batchId: 'second' })).toMatchObject({
    code: 'continuation-conflict',
    reason,
  })
  expect(submitSource(damaged, CHAT, { batchId: 'first' })).toMatchObject({ ok: false, reason, issues: [{ reason }] })
})
