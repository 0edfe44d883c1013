/*
 * Runs startAnswering against a mocked session and checks both what it replies and which
 * workspaces reach recognize. Packets go in one after another: one brings the whole workspace, and
 * later ones bring a draft or a change that is laid over what is held. One hoisted session object
 * serves the whole module, so reply clears its recorded calls and starts a new answering function.
 * Several tests compare by identity, because the worker promises to hand on unchanged records as
 * the same objects.
 */
import { expect, test, vi } from 'vitest'
import { connectEngine } from '../../ledger/engine-access/engine'
import { bookedOrderForTests, CONTEXT_FOR_TESTS, engineForTests } from '../../ledger/engine-access/engine-for-tests'
import type { DraftContinuation } from '../../ledger/records/continuation-records'
import { isFrozen } from '../../ledger/records/frozen-records'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import type { IntakeSessionOptions } from '../../ledger/session/intake-session'
import { createState } from '../../ledger/workspace/workspace-state'
import { type ContextStamp, ENGINE_BUILD, type IntakeRequestPacket } from './intake-protocol'
import { startAnswering } from './packet-handling'
import { changeSince } from './workspace-change'

/** The workspaces that reach the session, and what it answers. */
const session = vi.hoisted(() => ({
  options: {} as IntakeSessionOptions,
  recognize: vi.fn(),
  prepare: vi.fn(),
  clear: vi.fn(),
}))
// Vitest moves this call above the imports, so the factory can only use something made by
// vi.hoisted; an ordinary constant would not be initialised yet.
vi.mock('../../ledger/session/intake-session', () => ({
  // The same object is returned for each session, with the newest options on it, which lets a test
  // call the onTiming of the answering function started last.
  createIntakeSession: (options: IntakeSessionOptions) => Object.assign(session, { options }),
}))

connectEngine(engineForTests())

const ledger = { ...createState().ledger, orders: [bookedOrderForTests()] }
const workspace: WorkspaceState = { ...createState(), ledger }
const context: ContextStamp = {
  ...({ protocol: 'intake-context.v1', session: 'intake-1', version: 1 } as const),
  ...{ engine: ENGINE_BUILD, annual: [CONTEXT_FOR_TESTS] },
}
/**
 * Differs from the first stamp in its version alone, so a mismatch in the tests below comes from
 * the version and not from the tables.
 */
const next: ContextStamp = { ...context, version: 2 }
const whole = { id: 1, text: '马10', context, state: workspace }
const draftOnly = { id: 2, text: '马10', context, draft: { draft: '马10' } }

/** What a new worker replies to the last of these packets, without the times. */
function reply(...packets: readonly IntakeRequestPacket[]) {
  // Calls recorded by an earlier test would otherwise come first in workspacesRead, which counts
  // from the first call.
  vi.clearAllMocks()
  session.recognize.mockImplementation((state) => ({ ok: true, view: 'seen', state }))
  const answer = startAnswering()
  // Cloning stands for the way between two threads: no object is shared between packets, so an
  // identity found later must come from what the worker held. The times are taken out because they
  // differ from run to run.
  const { timings, computeMs, ...last } = packets.map((packet) => answer(structuredClone(packet))).at(-1) ?? {}
  return last
}

const workspacesRead = (): WorkspaceState[] => session.recognize.mock.calls.map(([state]) => state)

test('a recognition answers with the draft and never with the ledger', () => {
  const state = { draft: '', draftContext: null, pending: [], draftContinuation: null }
  const result = { ok: true, view: 'seen', state }
  // The four draft fields are the whole expected state, so a ledger that slipped into the reply
  // would fail the comparison.
  expect(reply(whole)).toEqual({ id: 1, contextAck: context, stateKind: 'draft-patch.v1', result })
})

test('after the whole workspace the draft is enough', () => {
  reply(whole, draftOnly)
  const [first, second] = workspacesRead()
  // The draft packet names no leftovers, and the finder turns that into null instead of keeping
  // older ones.
  expect(second).toEqual({ ...workspace, draft: '马10', draftContinuation: null })
  expect(second?.ledger).toBe(first?.ledger)
  expect(isFrozen(first)).toBe(true)
})

test('after a change of the business only what is new travels', () => {
  const orders = [bookedOrderForTests({ id: 'new' }), ...ledger.orders]
  const changed = { ...workspace, ledger: { ...ledger, orders } }
  // The packet carries two stamps: since names version 1, which must be the one held, and context
  // names version 2, under which the result is held afterwards.
  reply(whole, { id: 2, text: '', context: next, since: context, change: changeSince(workspace, changed) })
  const [first, second] = workspacesRead()
  expect(second).toEqual(changed)
  // The new order stands in front, so the old one moves from place 0 to place 1 and must still be
  // the very same object.
  expect(second?.ledger.orders[1]).toBe(first?.ledger.orders[0])
})

test('leftovers that did not change stay the same record', () => {
  const leftOver = (retained: string) => ({
    ...draftOnly,
    draft: { draftContinuation: { retained } as DraftContinuation },
  })
  reply(whole, leftOver('马'), leftOver('马'), leftOver('羊'), draftOnly)
  const [, one, same, other, none] = workspacesRead().map(({ draftContinuation }) => draftContinuation)
  // The second 马 arrives as a new clone; its JSON equals that of the held leftovers, so the held
  // object is handed on in its place.
  expect(same).toBe(one)
  expect([other, none]).toEqual([{ retained: '羊' }, null])
})

/**
 * The empty tables do not fit the workspace, and the check throws before anything is assigned, so
 * what was held stays held.
 */
const refused = { ...whole, context: { ...next, annual: [] } }
const plain = { id: 3, text: '', state: workspace }

// Each row gives the packets in order and a part of the last reply. In whole, plain, draftOnly the
// middle packet has no context and empties what is held, so the draft finds nothing. In whole,
// refused, draftOnly the middle one throws, version 1 stays, and the draft is answered.
test.each<[string, readonly IntakeRequestPacket[], object]>([
  ['nothing is held yet', [draftOnly], { contextMissing: true }],
  ['another version is held', [whole, { ...draftOnly, context: next }], { contextMissing: true }],
  [
    'a change of another version',
    [whole, { id: 2, text: '', context: next, since: next, change: changeSince(workspace, workspace) }],
    { contextMissing: true },
  ],
  ['a packet without context has made it forget', [whole, plain, draftOnly], { contextMissing: true }],
  ['a refused workspace leaves the one before', [whole, refused, draftOnly], { stateKind: 'draft-patch.v1' }],
  ['other zodiac tables', [refused], { error: 'Recognition annual context mismatch' }],
  ['another build', [{ ...whole, context: { ...context, engine: 'F' } }], { error: 'Recognition protocol mismatch' }],
  [
    'a draft of another build',
    [whole, { ...draftOnly, context: { ...context, engine: 'F' } }],
    { error: 'Recognition protocol mismatch' },
  ],
  ['no version', [{ ...whole, context: { ...context, version: 0.5 } }], { error: 'Recognition protocol mismatch' }],
])('%s', (_, packets, expected) => expect(reply(...packets)).toMatchObject(expected))

test('a refused packet clears the caches all the same, and does nothing else', () => {
  // The reset is carried out before the workspace is looked for, so one clear is counted although
  // recognize is not reached.
  expect(reply({ ...draftOnly, resetRecognition: true })).toEqual({ id: 2, contextMissing: true })
  expect([session.clear, session.recognize].map((call) => call.mock.calls.length)).toEqual([1, 0])
})

test('a command answers with its write; a refused one has none', () => {
  const submit: IntakeRequestPacket = { ...whole, task: 'submit', options: { batchId: 'b' } }
  const second = bookedOrderForTests({ id: 'second' })
  session.prepare.mockImplementationOnce((held) => {
    const orders = [second, ...held.ledger.orders]
    return { next: { ...held, ledger: { ...held.ledger, orders } }, result: { ok: true, inserted: 1 } }
  })
  // The new order travels whole, while the one booked before travels as 0, its place in the old
  // list.
  expect(startAnswering()(submit)).toMatchObject({
    ...{ contextAck: context, preparedVersion: 'intake-transaction.v1', next: { ledger: { orders: [second, 0] } } },
    result: { ok: true, inserted: 1 },
  })
  expect(session.prepare).toHaveBeenCalledWith(workspace, '马10', { batchId: 'b' })

  session.prepare.mockReturnValueOnce({ result: { ok: false, reason: '不行' } })
  const { timings, computeMs, ...refusal } = startAnswering()(submit)
  expect(refusal).toEqual({ id: 1, contextAck: context, result: { ok: false, reason: '不行' } })
})

test('the times are those of one packet', () => {
  // One answering function takes both packets, for the times live outside the single call and
  // could leak from one to the next.
  const answer = startAnswering()
  session.recognize.mockImplementationOnce(() => {
    session.options.onTiming?.({ semanticMs: 7, semanticCalls: 1 } as never)
    throw new Error('坏')
  })
  // The times reported before the error still reach the reply, because they are added after the
  // error has been caught.
  expect(answer(whole)).toMatchObject({ error: '坏', timings: { semanticMs: 7, semanticCalls: 1 } })

  const view = answer({ ...whole, task: 'workspace-view' })
  expect(view).toMatchObject({ viewVersion: 'workspace-view.v1', projection: { health: { orderCount: 1 } } })
  // The 7 ms of the failed packet are gone: the times go back to zero when a packet is received.
  expect(view.timings).toMatchObject({ semanticMs: 0, semanticCalls: 0, contextMs: expect.any(Number) })
})
