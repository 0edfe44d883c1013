import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { lineReaderForTests, stateOf } from '../submission/leftovers-for-tests'
import { submitSource } from '../submission/submit-source'
import { createState } from '../workspace/workspace-state'
import { recognizeSource } from './continuation-recognition'

beforeEach(() => connectEngine(lineReaderForTests()))
afterEach(() => connectEngine(undefined))

const leftoversOf = (text: string) => stateOf(submitSource(createState(), text))

/** What the editor shows in the end, when the leftovers become one text after the other: orders, then questions. */
function read(leftovers: WorkspaceState, ...texts: readonly string[]): string {
  let shown = ''
  let state = leftovers
  for (const text of texts) {
    const result = recognizeSource(state, text)
    if (!result.ok) return result.reason

    const { orders, pending } = result.view
    state = result.state
    expect(state).toMatchObject({ draft: text, pending, ledger: leftovers.ledger })
    for (const { start, end, sourceText } of [...orders, ...pending]) expect(text.slice(start, end)).toBe(sourceText)
    shown = [
      ...orders.map(({ nickname, region, sourceText }) => `${nickname} ${region} ${sourceText}`),
      ...pending.map(({ nickname, sourceText }) => `${nickname} ${sourceText}?`),
    ].join(', ')
  }
  return shown
}

const CHAT = '甲:\n香港\n01各10\n02\n03各5\n\n乙:\n04\n05\n\n丙:\n06各5'

test.each([
  // 02 is of 香港 also without that word above it.
  [['甲:\n香港\n02各5\n\n乙:\n04\n\n乙:\n05'], '甲 香港六合彩 02各5, 乙 04?, 乙 05?'],
  [['甲:\n香港\n\n\n乙:\n04\n\n乙:\n05'], '乙 04?, 乙 05?'],
  // The head of 乙 must stay for 05, and must go once nothing is left below it: 丙 is no word of his.
  [['甲:\n香港\n02\n\n乙:\n05', '甲:\n香港\n02\n\n乙:\n05各5'], '乙 新澳门六合彩 05各5, 甲 02?'],
  [['甲:\n香港\n02\n\n乙:\n05', '甲:\n香港\n02\n\n乙:\n'], '甲 02?'],
])('%j is read within its message', (texts, view) => expect(read(leftoversOf(CHAT), ...texts)).toBe(view))

test.each([
  [
    'a draw above an order that was booked',
    '甲:\n02\n01各10\n\n乙:\n03',
    '甲:\n香港\n02各5\n\n乙:\n03',
    '修改影响已提交投注，未覆盖原单；请从原单修改入口处理',
  ],
  [
    'a head above an order that was booked',
    '甲:\n02\n01各10\n\n乙:\n03',
    '甲:\n02各5\n丙:\n\n乙:\n03',
    '修改改变了原消息边界，未生成新的散单',
  ],
  [
    'another message of the sender',
    '甲:\n01各10\n\n乙:\n03',
    '乙:\n03\n好\n乙:\n04各5',
    '修改改变了原消息边界，未生成新的散单',
  ],
  [
    'another sender',
    '甲:\n01各10\n02\n\n乙:\n03',
    '甲:\n02\n\n乙:\n03各5\n丙:\n04各5',
    '新增投注无法唯一对应待确认来源位置',
  ],
])('%s is refused', (_what, chat, text, reason) => {
  const state = leftoversOf(chat)
  expect(recognizeSource(state, text)).toEqual({ ok: false, state, reason, code: 'continuation-conflict' })
})

test('a first part that is deleted takes no head away from the orders below it', () => {
  const state = leftoversOf('丙:\n04各5\n\n甲:\n02\n01各10\n\n乙:\n03')
  expect(read(state, '甲:\n\n\n乙:\n03')).toBe('乙 03?')
})

test.each<[what: string, index: number, change: Partial<LedgerOrder>, view: string]>([
  [
    'a message with an open part',
    0,
    { pricingProfileId: 'other' },
    '原单已被编辑、删除或重新分配，待确认内容未另建散单',
  ],
  ['a message that was booked as a whole', 1, { pricingProfileId: 'other' }, '甲 新澳门六合彩 02各5'],
])('the books have changed %s since', (_what, place, change, view) => {
  const { ledger, ...state } = leftoversOf('甲:\n01各10\n02\n\n乙:\n03各5')
  const orders = ledger.orders.map((order, index) => (index === place ? { ...order, ...change } : order))
  expect(read({ ...state, ledger: { ...ledger, orders } }, '甲:\n02各5')).toBe(view)
})

test('without the orders to compare with nothing is read', () => {
  const { draftContinuation, ...state } = leftoversOf('甲:\n01各10\n02')
  if (!draftContinuation) throw new Error('nothing is left')
  for (const snapshot of ['', '{}', '[]', '[null]']) {
    const damaged = { ...state, draftContinuation: { ...draftContinuation, snapshot } }
    expect(recognizeSource(damaged, '甲:\n02各5')).toMatchObject({ reason: '待确认原单关系已改变，请恢复原单后重试' })
  }
})

test('the message keeps its time and zodiac table, and a failing engine takes nothing away', () => {
  const state = leftoversOf('甲:\n01各10\n02')
  vi.setSystemTime(new Date('2027-06-15T12:00:00+08:00'))
  const result = recognizeSource({ ...state, draftContext: null }, '甲:\n02各5')
  expect(result.ok && result.view.orders[0]?.originalCreatedAt).toBe(state.draftContext?.createdAt)

  connectEngine({ ...lineReaderForTests(), recognize: () => '{}' })
  expect(recognizeSource(state, '甲:\n02各5')).toEqual({ ok: false, state, reason: 'Semantic输出协议不兼容' })
})

test('with only names left, or when asked to, the text is read by itself', () => {
  const state = leftoversOf('甲:\n01各10\n02')
  expect(recognizeSource(state, '甲:\n').state.draftContinuation).toBeNull()
  const alone = recognizeSource(state, '乙:\n03各5', { ignoreContinuation: true })
  expect(alone.ok && alone.view.orders).toMatchObject([{ nickname: '乙', start: 3 }])
})
