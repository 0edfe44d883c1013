import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import type { DraftContinuation } from '../records/continuation-records'
import type { WorkspaceState } from '../records/workspace-records'
import { lineReaderForTests, stateOf } from '../submission/leftovers-for-tests'
import { submitSource } from '../submission/submit-source'
import { createState } from '../workspace/workspace-state'
import { pendingOnlyHeaderRange, remainingText, updateDraftContinuation } from './continuation-edits'

beforeEach(() => connectEngine(lineReaderForTests()))
afterEach(() => connectEngine(undefined))

// In the editor stands 甲:\n02\n\n乙:\n03\n\n丙:\n04
const leftovers = () => stateOf(submitSource(createState(), '甲:\n02\n01各10\n\n乙:\n03\n\n丙:\n04\n\n丁:\n05各5'))

const continuationOf = ({ draftContinuation }: WorkspaceState): DraftContinuation => {
  if (!draftContinuation) throw new Error('nothing is left')
  return draftContinuation
}

/** What is read, without the blanks that stand for what was deleted. */
const readText = (state: WorkspaceState): string => remainingText(continuationOf(state)).replace(/^ +$/gm, '')

const OUTSIDE = '请只修改待确认内容；改动跨越来源片段或昵称，无法安全续接原单'
const BOOKED = '原文中已有订单提交，昵称不能再改；请按“待确认”提交，再到申报人设置中更正归属'

test.each([
  ['甲:\n02各5\n\n乙:\n03\n\n丙:\n04', '甲:\n02各5\n01各10\n\n乙:\n03\n\n丙:\n04\n\n丁:\n05各5'],
  ['甲:\n02\n06各5\n\n乙:\n03\n\n丙:\n04', '甲:\n02\n06各5\n01各10\n\n乙:\n03\n\n丙:\n04\n\n丁:\n05各5'],
  // What is left of a message may go: with the blank line behind or before it, or without its name.
  ['甲:\n\n\n乙:\n03\n\n丙:\n04', '甲:\n\n01各10\n\n乙:\n03\n\n丙:\n04\n\n丁:\n05各5'],
  ['乙:\n03\n\n丙:\n04', '甲:\n\n01各10\n\n乙:\n03\n\n丙:\n04\n\n丁:\n05各5'],
  ['甲:\n02\n\n丙:\n04', '甲:\n02\n01各10\n\n\n\n\n丙:\n04\n\n丁:\n05各5'],
  ['甲:\n02\n\n乙:\n03', '甲:\n02\n01各10\n\n乙:\n03\n\n\n\n\n丁:\n05各5'],
  ['甲:\n02\n\n乙:\n丙:\n04', '甲:\n02\n01各10\n\n\n\n\n丙:\n04\n\n丁:\n05各5'],
  // Names and what stands between the parts may not.
  ['甲甲:\n02\n\n乙:\n03\n\n丙:\n04', OUTSIDE],
  ['甲:\n023\n\n丙:\n04', OUTSIDE],
  // Nor may the next chat come behind them: it would be read with their draw, or as what their sender wrote.
  ['甲:\n02\n\n乙:\n03\n\n丙:\n04\n\n戊:\n05各5', OUTSIDE],
  ['甲:\n02\n\n乙:\n03\n\n丙:\n04\n\n05各5', OUTSIDE],
])('%j', (text, read) => {
  const edited = updateDraftContinuation(leftovers(), text)
  if (!edited.ok) {
    expect(edited.reason).toBe(read)
    return
  }
  const { document, anchors, groups } = continuationOf(edited.state)
  expect(readText(edited.state)).toBe(read)
  expect(edited.state.draft).toBe(text)
  expect(anchors.map(({ start, end }) => document.slice(start, end))).toEqual(['01各10', '05各5'])
  const message = document.slice(3, document.indexOf('\n\n乙'))
  expect(groups.map(({ start, end }) => document.slice(start, end))).toEqual([message, '05各5'])
  expect(updateDraftContinuation(edited.state, text)).toEqual(edited)
})

test.each([
  [['甲:\n02\n\n丙:\n04', '甲:\n02', '甲:\n02各5'], '甲:\n02各5\n01各10\n\n\n\n\n\n\n\n丁:\n05各5'],
  // Letter by letter a message leaves its blank lines behind. They can be deleted, too, or written under.
  [
    ['甲:\n02\n\n乙:\n03\n\n', '甲:\n02\n\n乙:\n03\n', '甲:\n02\n\n乙:\n03', '甲:\n02\n\n乙:\n03各5'],
    '甲:\n02\n01各10\n\n乙:\n03各5\n\n\n\n\n丁:\n05各5',
  ],
  [['甲:\n02\n\n乙:\n03\n\n', '甲:\n02\n\n乙:\n03\n06各5'], '甲:\n02\n01各10\n\n乙:\n03\n06各5\n\n\n\n\n丁:\n05各5'],
  [
    ['甲:\n02\n\n\n\n丙:\n04', '甲:\n02\n\n丙:\n04', '甲:\n02\n\n丙:\n04各5'],
    '甲:\n02\n01各10\n\n\n\n\n丙:\n04各5\n\n丁:\n05各5',
  ],
])('messages can be deleted, and what is left can be corrected still: %j', (texts, read) => {
  const state = texts.reduce((before, text) => stateOf(updateDraftContinuation(before, text)), leftovers())
  expect(readText(state)).toBe(read)
})

test('with nothing but names left the text is new, and the books stay as they are', () => {
  const before = leftovers()
  const text = '甲:\n\n乙: 丙:'
  const fresh = { draft: text, draftContext: null, pending: [], draftContinuation: null }
  expect(updateDraftContinuation(before, text)).toEqual({ ok: true, state: { ...before, ...fresh } })
})

test.each([
  ['待确认:\n02', '乙:\n02', undefined],
  ['待确认:\n02\n\n甲:\n03', '乙:\n02\n\n甲:\n03', undefined],
  ['待确认:\n02\n\n待确认:\n03', '乙:\n02\n\n甲:\n03', undefined],
  // By itself nobody's text would be booked for somebody called 待确认.
  ['待确认:\n02\n\n待确认:\n03', '乙:\n02\n\n待确认:\n03', '请将其余“待确认”也改为昵称'],
  ['待确认:\n02', '02', OUTSIDE],
  ['待确认:\n02', '乙:\n02\n\n丁:\n05各5', OUTSIDE], // with the message again it would be booked again
  ['待确认:\n02\n01各10', '乙:\n02', BOOKED],
  ['待确认:\n02\n\n甲:\n03\n01各10', '乙:\n02\n\n甲:\n03', '请先处理其他昵称的待确认内容并提交，再改昵称'],
  ['甲:\n02', '乙:\n02', OUTSIDE],
])('of %j is left what nobody claims; as %j it is new text unless: %s', (message, text, reason) => {
  const before = stateOf(submitSource(createState(), `${message}\n\n丁:\n05各5`))
  const edited = updateDraftContinuation(before, text)
  if (reason) expect(edited).toMatchObject({ ok: false, reason })
  else expect(stateOf(edited)).toMatchObject({ draft: text, draftContinuation: null, ledger: before.ledger })
})

test('leftovers that are out of step with their message are not edited', () => {
  const state = leftovers()
  const continuation = continuationOf(state)
  const damaged = { ...state, draftContinuation: { ...continuation, document: ` ${continuation.document}` } }
  const refusal = { ok: false, reason: '待确认原单关系已改变，请恢复原单后重试', code: 'continuation-conflict' }
  expect(updateDraftContinuation(damaged, '甲:\n02各5')).toEqual({ ...refusal, state: damaged })
  expect(updateDraftContinuation(state, '甲:\n03', '甲:\n03各5')).toEqual({ ...refusal, state })
})

test.each([
  ['乙:\n03', '乙:\n'],
  ['丙:\n04\n \t乙 ：  \r\n\r\n03', ' \t乙 ：  \r\n\r\n'],
  ['乙 9:30\n03', '乙 9:30\n'],
  ['乙: 03', '乙: '],
  ['乙 24:30\n03', undefined],
  ['小乙:\n03', undefined],
  ['乙:\n好\n03', undefined],
])('the head above 03 in %j', (document, head) => {
  const start = document.indexOf('03')
  const slot = { start, end: start + 2, nickname: '乙', contextText: '', editorStart: 0, editorEnd: 0 }
  const continuation = { ...continuationOf(leftovers()), document, groups: [], anchors: [] }
  const range = pendingOnlyHeaderRange(continuation, slot)
  expect(range && document.slice(range.start, range.end)).toBe(head)
})
