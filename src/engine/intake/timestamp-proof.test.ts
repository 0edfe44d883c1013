/*
 * Feeds the lines of short chats to both functions and compares the indices they return, counted
 * from 0: which heads own a message and which stay in doubt.
 */
import { expect, test } from 'vitest'
import { provenQqTimestampedHeaders, standaloneNicknameMessageEvidence } from './timestamp-proof'

// A head without a message is in neither list: 李四 12:31 right below leaves 张三 12:30 with nothing.
test.each([
  ['张三 12:30/10号20元', [0], []],
  ['张三/12:30//23:/10号20元', [0], []], // a draw over the orders
  ['张三/12:30/特码 李四: 10号20元', [0], []],
  ['张三/12:30/李四:/10号20元', [], []],
  ['张三/12:30/李四: 10号20元', [], []],
  ['张三 12:30/李四 12:31/好', [1], []],
  ['张三/12:30//', [], []],
  ['张三/<12:30>/好', [], [0]],
  ['张三 12:30 李四: 好', [], [0]],
  ['张三 12:30 特: 10号20元', [0], []],
  ['特码/12:30/好', [], [0]],
  ['平特猪 19:20/05 17各10', [], [0]],
  ['好/特码 12:30/好', [], []], // in the middle of a message, no sender
])('%s', (text, proven, unproven) => {
  const proof = provenQqTimestampedHeaders(text.split('/'))
  expect([[...proof.proven.keys()], [...proof.unprovenTimestampHeads]]).toEqual([proven, unproven])
})

test.each([
  ['张三:/好/李四:', [0]],
  ['张三:/李四://好', [1]],
  ['张三:/李四: 好', []],
  ['88:/88:/好', [1]],
  ['88:/89:', [0]], // a number may be what he says
  ['张三:/...:/^_^:', []],
])('%s', (text, confirmed) => {
  const heads = standaloneNicknameMessageEvidence(text.split('/'), new Set(), new Set(), new Map())
  expect([...heads].sort()).toEqual(confirmed)
})

test('a number that is no head of its own says no more than the lines under it', () => {
  const confirmed = (lines: string[]) => [
    ...standaloneNicknameMessageEvidence(lines, new Set([1]), new Set(), new Map()),
  ]
  // Index 1 is excluded and not confirmed, but it is still noted as having 好 under it, so the same
  // name at index 0 counts.
  expect(confirmed(['88:', '88:', '好'])).toEqual([0])
  expect(confirmed(['88:', '88:', ''])).toEqual([])
})
