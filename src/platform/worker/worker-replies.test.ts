/*
 * Checks how replies become answers for the page, feeding hand-made replies to the reading
 * functions without any worker. The shared constants make up a question and the parts of a good
 * reply; each case changes a part or two and expects a certain error, answer or ticket. Tickets
 * are then redeemed through `consumePrepared`, so the tests cover the way from reply to saved
 * workspace.
 */
import { expect, test } from 'vitest'
import { createState } from '../../ledger/workspace/workspace-state'
import { consumePrepared } from '../store/prepared-tickets'
import type { IntakeWorkerReply } from './intake-protocol'
import {
  type CommandQuestion,
  orderMutationAnswer,
  recognitionAnswer,
  replyTimings,
  riskRoundingAnswer,
  submissionAnswer,
  viewAnswer,
} from './worker-replies'

const stamp = { protocol: 'intake-context.v1', session: 'intake-1', version: 1, engine: 'E', annual: ['a'] } as const
const state = { ...createState(), draftCheckpointId: 'c' }
const asked: CommandQuestion = { state, stamp, isCurrent: () => true }
const late: CommandQuestion = { ...asked, isCurrent: () => false }

/**
 * Acknowledges the asked stamp unless `parts` overrides it, so a case fails for its own reason and
 * not for an unconfirmed context.
 */
const replied = (parts: object): IntakeWorkerReply =>
  Object.assign({ id: 1, computeMs: 0, contextAck: stamp } as unknown as IntakeWorkerReply, parts)
const next = { ...createState(), riskLimits: { 新澳: 100 } }
/**
 * Both parts are needed: `next` without its version counts as nothing prepared, which the row
 * 'nothing to save' relies on.
 */
const transaction = { preparedVersion: 'intake-transaction.v1', next }
const sound = { health: { ok: true }, declarants: [], gameplays: [], pricing: {}, scope: {} }
const view = (projection: object) => replied({ viewVersion: 'workspace-view.v1', projection })
const ok = { ok: true }

const noContext = 'Recognition context unavailable'
const noDraft = 'Recognition result is missing draft state'
/**
 * The result itself is ok, so this gets through `orderMutationAnswer` and fails only at the check
 * that `riskRoundingAnswer` adds.
 */
const noRiskPage = { ok: true, projection: { workspace: { ok: false } } }

// biome-ignore format: a table
test.each([
  ['the worker raised', recognitionAnswer, asked, replied({ error: '坏' }), '坏'],
  ['it lacks the workspace', submissionAnswer, asked, replied({ contextMissing: true }), noContext],
  ['it speaks of another one', viewAnswer, asked, replied({ contextAck: { ...stamp, annual: [] } }), noContext],
  ['no draft', recognitionAnswer, asked, replied({ stateKind: 'draft-patch.v1', result: ok }), noDraft],
  ['too late', orderMutationAnswer, late, replied({ ...transaction, result: ok }), '原单操作已失效，原文已保留'],
  ['nothing to save', orderMutationAnswer, asked, replied({ result: ok, next }), '原单事务准备失败，原文已保留'],
  ['no risk page', riskRoundingAnswer, asked, replied({ ...transaction, result: noRiskPage }), '风控投影准备失败，未修改数据'],
  ['a view too late', viewAnswer, late, view(sound), '显示上下文已失效，请重新核对'],
  ['a view that brings more', viewAnswer, asked, view({ ...sound, ledger: {} }), '工作区显示投影失败，请重新核对'],
  ['a view without odds', viewAnswer, asked, view({ ...sound, pricing: undefined }), '工作区显示投影失败，请重新核对'],
])('%s', (_, read, question, reply, message) => expect(() => read(question, reply)).toThrow(message))

test('a recognition changes the draft of the workspace that it was asked for', () => {
  // Only four draft fields are taken from the reply. So `ledger` is ignored, the checkpoint 'c' of
  // the asked workspace stays, and the absent `draftContinuation` becomes null.
  const result = { ok: true, view: {}, state: { draft: '马10', draftContext: null, pending: [{}], ledger: 'none' } }
  const answer = recognitionAnswer(asked, replied({ stateKind: 'draft-patch.v1', result }))
  expect(answer).toEqual({
    ok: true,
    view: {},
    state: { ...state, draft: '马10', pending: [{}], draftContinuation: null },
  })

  const refusal = recognitionAnswer(asked, replied({ result: { ok: false, reason: '不行' } }))
  expect(refusal).toEqual({ ok: false, reason: '不行', state })
})

test('a submission gives a ticket and the next workspace', () => {
  // `submissionAnswer` never calls `isCurrent`, so even the late question gets its ticket.
  const answer = submissionAnswer(late, replied({ ...transaction, result: { ok: true, inserted: 2 } }))
  expect([answer.inserted, answer.state]).toEqual([2, next])
  expect(consumePrepared(answer.prepared ?? {}, state)).toBe(answer.state)

  const refusal = { ok: false, reason: '不行' }
  expect(submissionAnswer(asked, replied({ result: refusal }))).toEqual(refusal)
})

test('an order mutation gives a ticket for as long as its workspace is the current one', () => {
  let isCurrent = true
  const question = { ...asked, isCurrent: () => isCurrent }
  const answer = orderMutationAnswer(question, replied({ ...transaction, result: { ok: true, orderIds: ['o'] } }))
  expect(answer).toEqual({ ok: true, orderIds: ['o'], prepared: {} })
  // The ticket carries the function and not its value at issue, so a change after the answer still
  // stops the save.
  isCurrent = false
  expect(() => consumePrepared(answer.prepared ?? {}, state)).toThrow('Invalid prepared transaction')
})

test('a sound view passes', () => {
  expect(viewAnswer(asked, view({ ...sound, detail: {} }))).toEqual({ ...sound, detail: {} })
})

// The round trip is 125 - 25 = 100 ms. With 40 ms of work 60 remain for transport; a negative or
// NaN figure counts as 0 and leaves all 100; 9e9 is cut to an hour, and the remainder stops at 0
// instead of going negative.
test.each([
  [40, { workerMs: 40, transportAndWaitMs: 60 }],
  [-1, { workerMs: 0, transportAndWaitMs: 100 }],
  [Number.NaN, { workerMs: 0, transportAndWaitMs: 100 }],
  [9e9, { workerMs: 3_600_000, transportAndWaitMs: 0 }],
])('a worker that says it took %s ms', (computeMs, expected) => {
  // Names ending in `Ms` are capped at 3,600,000 and others at 10,000,000. The negative
  // `contextMs` and the text are left out altogether, not set to 0.
  const timings = { semanticMs: 9e9, semanticCalls: 9e9, domainMs: 12, contextMs: -1, text: '马' }
  expect(replyTimings({ queuedAt: 5, started: 25 }, replied({ computeMs, timings }), 125)).toEqual({
    ...{ semanticMs: 3_600_000, semanticCalls: 10_000_000, domainMs: 12 },
    ...{ queueWaitMs: 20, roundTripMs: 100, ...expected },
  })
})
