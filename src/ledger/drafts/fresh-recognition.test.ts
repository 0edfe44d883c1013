import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { PendingItem } from '../../engine/orders/wire-records'
import { connectEngine } from '../engine-access/engine'
import {
  type AnswersForTests,
  bookedOrderForTests,
  CONTEXT_FOR_TESTS,
  engineForTests,
  orderForTests,
} from '../engine-access/engine-for-tests'
import { type SemanticReadRecord, withIntakeScope } from '../engine-access/intake-scope'
import type { DraftContext } from '../records/order-records'
import type { Books, WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { recognizeSource } from './continuation-recognition'
import { draftContext, readSemantic, recognizeFreshSource } from './fresh-recognition'

const order = orderForTests()
const TEXT = order.sourceText
const context = { createdAt: '2026-06-15T04:00:00.000Z', attributeContextId: CONTEXT_FOR_TESTS }

const recognize = vi.fn<(text?: string, contextId?: string, keys?: readonly string[]) => string>()
const auditFormalOrder = vi.fn<(encoded: string) => string>()

function connect(answers: AnswersForTests): void {
  const engine = engineForTests(answers)
  recognize.mockReset().mockImplementation(engine.recognize)
  auditFormalOrder.mockReset().mockImplementation(engine.auditFormalOrder)
  connectEngine({ ...engine, recognize, auditFormalOrder })
}

beforeEach(() => connect({ [TEXT]: { orders: [order] } }))
afterEach(() => connectEngine(undefined))

function recognised(state: Books, source: string) {
  const result = recognizeFreshSource(state, source)
  if (!result.ok) throw new Error(result.reason)
  return result
}

/** A question as the engine asks it. */
function asked(start: number, end: number, more: Partial<PendingItem> = {}): PendingItem {
  const range = { start, end, line: 1 }
  const told = { reason: '?', suggestion: '?', sourceRange: range, blockedOrderIds: [], preservedSiblingOrderIds: [] }
  return {
    ...{ id: `question-${start}`, groupId: '', groupOrderIndex: 1, nickname: '甲', start, end, sourceText: '' },
    ...{ processingKind: 'unknown', reasonCode: 'unknown-content', ...told },
    presentation: {
      text: '',
      beforeIssue: '',
      issueText: '',
      afterIssue: '',
      segments: [],
      sourceRange: null,
      issueRange: null,
    },
    review: { ...told, code: 'unknown-content', issues: [], businessSourceRange: range },
    ...more,
  }
}

test('a text becomes the draft of the workspace, and nothing else changes', () => {
  const before = createState()
  const { state, view, rulesVersion } = recognised(before, TEXT)

  expect(view.orders).toEqual([{ ...order, originalCreatedAt: context.createdAt }])
  expect(view.presentation.groups).toHaveLength(1)
  expect(state).toEqual({ ...before, draft: TEXT, draftContext: context, pending: [] })
  expect(rulesVersion).toBe(engineForTests().recognitionIdentity.rulesVersion)
  expect(recognised(state, ' \n').state).toEqual({ ...before, draft: ' \n' })
})

test('an order that the ledger would not book is a question, unless there is one about it', () => {
  const source = Array(4).fill(TEXT).join('\n')
  const orders = [0, 8, 16, 24].map((start) => orderForTests({ start, region: start ? '新澳门六合彩' : '澳门' }))
  const pending = [asked(24, 31), asked(20, 21, { blockedOrderIds: ['order-16'] })]
  connect({ [source]: { orders, pending } })
  auditFormalOrder.mockReturnValue('{"ok":false,"reason":"订单总额与正式计价基数不一致"}')

  const { view, state } = recognised(createState(), source)
  expect(view.orders).toEqual([])
  expect(state.pending).toBe(view.pending)
  expect(view.pending.map(({ id, reasonCode, reason }) => `${id} ${reasonCode} ${reason}`)).toEqual([
    'order-0 invalid-region 订单彩种不合法',
    'order-8 invalid-formal-contract 订单总额与正式计价基数不一致',
    'question-20 unknown-content ?',
    'question-24 unknown-content ?',
  ])
})

test('nobody is asked about a sticker', () => {
  const text = '[动画表情]［贴纸］[表情］[表情包]'
  const places = [...text.matchAll(/.+?[\]］]/g)].map(({ 0: word, index }) => [index, index + word.length] as const)
  const pending = places.map(([start, end], index) =>
    asked(start, end, { processingKind: index < 3 ? 'non-text' : 'unknown' }),
  )
  connect({ [text]: { pending } })

  const { view } = recognised(createState(), text)
  expect(view.nonBusiness?.map(({ sourceText }) => sourceText)).toEqual(['[动画表情]', '［贴纸］'])
  expect(view.pending.map(({ sourceText }) => sourceText)).toEqual(['[表情］', '[表情包]'])
})

test.each<[what: string, reason: string, answer: string | undefined, draft: Partial<WorkspaceState>]>([
  ['an engine of another kind', 'Semantic输出协议不兼容', '{"contractVersion":"android-recognition.v2"}', {}],
  [
    'a lost zodiac table',
    '原单年度依据不可验证，未改用当前年度',
    undefined,
    { draftContext: { ...context, attributeContextId: '?' } },
  ],
])('%s changes no draft', (_what, reason, answer, draft) => {
  if (answer !== undefined) recognize.mockReturnValue(answer)
  const state = { ...createState(), draft: '01各5', ...draft }
  expect(recognizeFreshSource(state, TEXT)).toEqual({ ok: false, state, reason })
})

test('an engine that fails keeps the text as a question', () => {
  const item = { ...asked(0, TEXT.length), reasonCode: 'android-semantic-runtime-error' }
  const failed = { contractVersion: 'android-recognition.v1', orders: [], pending: [item], error: '?' }
  recognize.mockReturnValue(JSON.stringify(failed))

  const { view, recognitionSignature } = recognised(createState(), TEXT)
  expect(view.pending).toMatchObject([{ sourceText: TEXT, reasonCode: 'android-semantic-runtime-error' }])
  expect(recognitionSignature).toBe('engine-for-tests')
})

test('a damaged workspace is not read into', () => {
  const state = { ...createState(), ledger: JSON.parse('[]') }
  expect(recognizeSource(state, TEXT)).toMatchObject({ ok: false, state })
  expect(recognize).not.toHaveBeenCalled()
})

test('while the user types the books are not audited', () => {
  const ledger = { ...createState().ledger, orders: [bookedOrderForTests()] }
  const state = { ...createState(), ledger }
  withIntakeScope({ activeRecognitionReadonly: true }, () => {
    expect(recognizeSource(state, '').state.ledger).toBe(ledger)
    expect(auditFormalOrder).not.toHaveBeenCalled()
    recognizeSource({ ...state, version: 'old' }, '')
    expect(auditFormalOrder).toHaveBeenCalled()
  })
})

test('what was just read is booked as it was seen, if time and zodiac table are the same', () => {
  const { state, ...seen } = recognised(createState(), TEXT)
  withIntakeScope({ activeRecognitionReuse: { ...seen, context } }, () => {
    expect(recognised(state, TEXT)).toEqual({ ...seen, state })
    expect(recognize).toHaveBeenCalledTimes(1)

    recognizeFreshSource(state, TEXT, { originalContext: { ...context, createdAt: 'when booked' } })
    expect(recognize).toHaveBeenCalledTimes(2)
  })
})

test('the engine is asked once for the same text, table and senders', () => {
  const activeSemanticCache: SemanticReadRecord = {}
  const ask = (...question: Parameters<typeof readSemantic>) =>
    withIntakeScope({ activeSemanticCache }, () => readSemantic(...question))

  const answer = ask(TEXT, undefined, ['甲'])
  expect(ask(TEXT, undefined, ['甲'])).toBe(answer)
  expect(recognize).toHaveBeenCalledTimes(1)
  ask(TEXT, CONTEXT_FOR_TESTS, ['甲'])
  ask(TEXT, CONTEXT_FOR_TESTS, [])
  ask('', CONTEXT_FOR_TESTS, [])
  expect(recognize).toHaveBeenCalledTimes(4)
})

const known = (createdAt: string): DraftContext => ({ createdAt, attributeContextId: CONTEXT_FOR_TESTS })
const lost: DraftContext = { createdAt: 'then', attributeContextId: 'number-attributes:2027:gone' }

test.each<[string, string, DraftContext | null, DraftContext | undefined, DraftContext | null]>([
  ['an empty editor', ' \n', null, undefined, null],
  ['a new text', '特码01各10', null, undefined, known('2026-06-15T04:00:00.000Z')],
  ['a text that goes on', '特码01各10', known('then'), undefined, known('then')],
  ['leftovers of a message', '特码01各10', lost, known('when booked'), known('when booked')],
])('%s', (_what, text, draft, override, expected) =>
  expect(draftContext({ ...createState(), draftContext: draft }, text, override)).toEqual(expected),
)

test('a text is never moved to the table of another year', () => {
  expect(() => draftContext({ ...createState(), draftContext: lost }, '')).toThrow(
    '原单年度依据不可验证，未改用当前年度',
  )
})
