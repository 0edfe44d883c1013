/*
 * Drives the controller through a page whose workers are doubles and whose clock is fake. A test
 * types or gives commands, then decides when the newest worker answers, crashes or lets the time
 * run out. It then compares three records: what each worker was sent, what the callbacks heard,
 * and how each command's promise ended. Since nothing happens by itself, the order of the lines in
 * a test is the order of events, and promise results can be read only after settled has run.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import type { OrderMutationOptions, RiskRoundingOptions } from '../../ledger/session/prepared-transactions'
import { createState } from '../../ledger/workspace/workspace-state'
import type { IntakeRequestPacket, IntakeWorkerReply } from './intake-protocol'
import { AndroidIntakeRecognitionController, type ControllerOptions } from './recognition-controller'
import { type WorkerForTests, workerForTests } from './worker-for-tests'

const { createContext, create, consumePrepared } = AndroidIntakeRecognitionController

// The 250 ms before a worker is replaced and the 30 seconds of the timeout pass only when a test
// advances the clock.
beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

/** A page with its controller. Its workers answer when the test tells them to. */
function openPage(options: ControllerOptions = {}) {
  const intake = createContext(createState())
  const workers: WorkerForTests[] = []
  const heard: string[] = []
  const controller = create({
    createWorker() {
      const worker = workerForTests(() => answerTo({ id: 0, text: '' } as IntakeRequestPacket))
      // Without this the double could reply on its own, and no test could hold a request open
      // while others queue behind it.
      worker.silent = true
      workers.push(worker)
      return worker
    },
    // An answer is noted as "一 → [一]" and an error as "一 worker: message", so one list shows both
    // their order and their kind.
    onResult: ({ request, result }) => heard.push(`${request.text} → ${result.state.draft}`),
    onError: ({ request, error, mode }) => heard.push(`${request.text} ${mode}: ${error.message}`),
    ...options,
  })
  // The capture belongs to the page's own state. Passing a copy as the second argument therefore
  // gives a pair that does not fit, which some tests need. The revision stays 1, so equal text on
  // the same state counts as the same request.
  const input = (text: string, state: WorkspaceState = intake.state) => ({
    ...{ state, context: intake.capture(), text, revision: 1 },
  })
  // Looked up at each call, so after a crash or a replacement it means the new worker.
  const worker = () => workers.at(-1) as WorkerForTests
  return {
    ...{ intake, workers, heard, controller, input, worker },
    type: (text: string) => controller.request(input(text)),
    submit: () => outcome(controller.submit(input('订单'), { batchId: 'b' })),
    edit: () => outcome(controller.prepareOrderMutation(input('改'), EDIT)),
    look: () => outcome(controller.projectWorkspaceView(input(''), { list: { query: '甲' } })),
    /** The worker answers what it got last. */
    answer: (parts: object = {}) => worker().reply({ ...answerTo(last(worker())), ...parts }),
    /** What each worker got: the text or task, and whether the whole workspace came with it, or what has changed of it. */
    posted: () => workers.map(({ posted }) => posted.map(told).join(' ')),
  }
}

const EDIT: OrderMutationOptions = { mode: 'edit', orderId: 'o' }

const last = ({ posted }: WorkerForTests) => posted.at(-1) as IntakeRequestPacket

/**
 * For example, "一+" came with the whole workspace, "三~" with a change, "二" with the draft alone,
 * and "submit!" also told the worker to clear its caches.
 */
const told = (packet: IntakeRequestPacket) =>
  `${packet.task ?? packet.text}${'state' in packet ? '+' : 'change' in packet ? '~' : ''}${packet.resetRecognition ? '!' : ''}`

const PROJECTION = { health: { ok: true }, declarants: [], gameplays: [], pricing: {}, scope: {} }

/**
 * Echoes the number and the stamp of the packet. The draft is the text in brackets, so the log
 * shows which text was read; a task that has no entry in the table gets a prepared transaction.
 */
function answerTo({ id, text, task, context }: IntakeRequestPacket): IntakeWorkerReply {
  const reply = { id, timings: {}, computeMs: 1, ...(context && { contextAck: context }) }
  const results: Record<string, object> = {
    recognition: { stateKind: 'draft-patch.v1', result: { ok: true, state: { draft: `[${text}]` } } },
    'workspace-view': { viewVersion: 'workspace-view.v1', projection: PROJECTION },
  }
  const transaction = {
    preparedVersion: 'intake-transaction.v1',
    next: createState(),
    result: { ok: true, projection: { workspace: { ok: true } } },
  }
  return { ...reply, ...(results[task ?? 'recognition'] ?? transaction) } as IntakeWorkerReply
}

/** How a command ends, for the test to look at in its own time. */
function outcome(promise: Promise<object>) {
  // The object is returned at once and filled in later. Both endings have a handler, so a refused
  // command does not become an unhandled rejection.
  const ended = { how: 'waits', answer: {} as { readonly prepared?: object } }
  promise.then(
    (answer) => Object.assign(ended, { how: 'ok', answer }),
    (error: Error) => Object.assign(ended, { how: error.message }),
  )
  return ended
}

/**
 * Advancing by 0 ms lets waiting promise callbacks run without bringing the longer timers any
 * nearer.
 */
const settled = () => vi.advanceTimersByTimeAsync(0)

test('the whole workspace travels once, then only what has changed', () => {
  const page = openPage()
  page.type('一')
  page.answer()
  page.intake.patchDraft({ draft: '一' })
  page.type('二')
  // Patching the draft leaves the version at 1, so the workspace held by the worker still fits and
  // the draft is enough.
  expect(last(page.worker())).toMatchObject({
    draft: { draft: '一', draftContinuation: null },
    context: { version: 1 },
  })
  page.answer()
  // This touches more than the draft, so the next text travels with a change.
  page.intake.adopt({ ...page.intake.state, riskLimits: { 新澳: 100 } })
  page.type('三')
  page.answer()
  page.controller.request(page.input('四', { ...page.intake.state })) // a workspace that the page does not hold
  // The copy is not the captured state, so the request gets no stamp and has to carry its whole
  // workspace.
  expect(last(page.worker())).not.toHaveProperty('context')
  expect(page.posted()).toEqual(['一+ 二 三~ 四+'])
  expect(page.heard).toEqual(['一 → [一]', '二 → [二]', '三 → [三]'])
})

test('a burst of letters stays with one worker, and only its last text is answered', () => {
  const page = openPage()
  const { generation } = page.type('一')
  // Same state, text and revision as the one that runs: the same generation comes back and nothing
  // is posted.
  expect(page.type('一').generation).toBe(generation)
  vi.advanceTimersByTime(100)
  // At 100 ms the running text has 150 ms left. The next text takes the waiting place of this one,
  // which is therefore never posted.
  page.type('一二')
  page.type('一二三')
  // Now it is 249 ms, one short of the limit, so the first worker can still answer and take the
  // last text.
  vi.advanceTimersByTime(149)
  page.answer()
  // Passing the old limit must not cost the worker its life, since it now works on the newest
  // text.
  vi.advanceTimersByTime(1000)
  page.answer()
  expect(page.posted()).toEqual(['一+ 一二三'])
  expect(page.heard).toEqual(['一二三 → [一二三]'])
  expect(page.controller.isBusy()).toBe(false)
})

test('the same text is read once more when the workspace has changed, for its presets may have', () => {
  const page = openPage()
  page.type('一')
  // The adopted state is another object, so the repeated text is no longer taken for the request
  // that runs. The first answer is dropped and only the second is heard.
  page.intake.adopt({ ...page.intake.state, replacements: [{ id: '1', source: '二', target: '三', enabled: true }] })
  page.type('一')
  page.answer()
  page.answer()
  expect([page.posted(), page.heard]).toEqual([['一+ 一~'], ['一 → [一]']])
})

test('a newer text waits 250 ms for the older one, then it gets a new worker', () => {
  const page = openPage()
  page.type('一')
  vi.advanceTimersByTime(249)
  // One millisecond of the 250 is left, so the worker stays for now.
  page.type('二')
  expect(page.workers).toHaveLength(1)
  vi.advanceTimersByTime(1)
  expect(page.posted()).toEqual(['一+', '二+'])
  vi.advanceTimersByTime(250)
  // The second text was posted at 250 ms and it is now 500 ms: nothing is left to wait, and the
  // worker is replaced within this very call.
  page.type('三')
  expect(page.posted()).toEqual(['一+', '二+', '三+'])
  // A reply from a worker that was already terminated must not reach the page.
  page.workers[0]?.reply(answerTo({ id: 3, text: 'late' } as IntakeRequestPacket))
  page.answer()
  expect([page.heard, page.workers.map(({ terminated }) => terminated)]).toEqual([['三 → [三]'], [true, true, false]])
})

test('a worker that has lost the workspace gets it once more', async () => {
  const page = openPage()
  page.type('一')
  page.answer()
  page.type('二')
  // After the first such reply the text is posted again with the whole workspace; after the second
  // the user gets an error, so this cannot go round without end.
  page.answer({ contextMissing: true, contextAck: undefined })
  page.answer({ contextMissing: true, contextAck: undefined })
  expect(page.posted()).toEqual(['一+ 二 二+'])
  expect(page.heard).toEqual(['一 → [一]', '二 worker: Recognition context unavailable'])
})

test('a submission drops the text that waits, a look at the workspace does not', async () => {
  const page = openPage()
  const look = page.look()
  page.type('一')
  page.answer()
  page.answer()
  const submission = page.submit()
  // The submission is still running, and each kind of command is refused with its own message.
  const refused = [page.submit(), page.edit(), page.look()]
  await settled()
  expect(refused.map(({ how }) => how)).toEqual([
    'Submission already running',
    'Formal transaction already running',
    'Workspace command already running',
  ])
  // Typed after the submission was placed, so it is not dropped but waits behind it.
  page.type('二')
  const { state } = page.intake
  page.intake.patchDraft({ draft: '二' })
  page.answer()
  await settled()
  expect([look.how, submission.how]).toEqual(['ok', 'ok'])
  // The prepared result is redeemed against the state it was made from, although the draft has
  // been patched since.
  expect(consumePrepared(submission.answer.prepared ?? {}, state)).toEqual(createState())
  expect(page.posted()).toEqual(['workspace-view+ 一 submit 二'])

  // Here 二 is already running. The submission raises the generation, so the answer to 二 is heard
  // by nobody.
  page.submit()
  page.answer()
  page.answer()
  expect([page.heard, page.posted()]).toEqual([['一 → [一]'], ['workspace-view+ 一 submit 二 submit']])
})

test('a submission waits for a look at the workspace that runs, and takes the place of one that waits', async () => {
  const page = openPage()
  const looks = [page.look()]
  const submissions = [page.submit()]
  // The look fails without a second try, and the submission behind it then brings the whole
  // workspace, because the worker has said that it holds none.
  page.answer({ contextMissing: true, contextAck: undefined })
  page.answer()
  looks.push(page.look())
  submissions.push(page.submit())
  // The look is not repeated after a crash; the waiting submission starts on a new worker.
  page.worker().crash('crashed')
  page.answer()
  page.type('一')
  looks.push(page.look())
  // The third look is still waiting behind 一, so this submission rejects it and takes its place.
  submissions.push(page.submit())
  page.answer()
  page.answer()
  await settled()
  expect(submissions.map(({ how }) => how)).toEqual(['ok', 'ok', 'ok'])
  expect(looks.map(({ how }) => how)).toEqual([
    'Recognition context unavailable',
    'crashed',
    '显示上下文已失效，请重新核对',
  ])
  expect(page.posted()).toEqual(['workspace-view+ submit+ workspace-view', 'submit+ 一 submit'])
})

test('commands send what they are asked for and nothing else', () => {
  const page = openPage()
  const { state } = page.intake
  const context = page.intake.capture()
  // A member that the controller does not know; it must not turn up in the options of any packet.
  const more = { secret: 1 }
  const sent = () => last(page.worker()).options
  page.controller.prepareOrderMutation(page.input('改'), { ...EDIT, ...more })
  expect(sent()).toEqual(EDIT)
  page.answer()
  const rounding: RiskRoundingOptions = { unit: null, region: '新澳门六合彩', page: 'special', scope: {} }
  page.controller.prepareRiskRounding({ state, context, revision: 1 }, { ...rounding, ...more })
  // A unit of null is a value and travels; only undefined members are left out.
  expect(sent()).toEqual(rounding)
  page.answer()
  page.controller.projectWorkspaceView({ state, context }, { detail: { scope: undefined }, ...more })
  expect(sent()).toStrictEqual({ detail: { scope: undefined } }) // a scope of everything is no query
})

test('commands need a capture of their workspace; a submission goes without', async () => {
  const page = openPage()
  // The capture is of the page's state and not of this copy, so the two do not belong together.
  const foreign = page.input('改', { ...page.intake.state })
  // This pair does fit, but the patch that follows makes the capture out of date, which is enough
  // to refuse a look.
  const old = page.input('')
  page.intake.patchDraft({ draft: '新' })
  const ended = [
    outcome(page.controller.prepareOrderMutation(foreign, EDIT)),
    outcome(page.controller.prepareRiskRounding(foreign, { unit: 10, region: '新澳门六合彩', page: 'special' })),
    outcome(page.controller.projectWorkspaceView(old, {})),
    outcome(page.controller.submit(foreign, {})),
  ]
  page.answer()
  await settled()
  expect(ended.map(({ how }) => how)).toEqual([
    '原单上下文无效，原文已保留',
    '风控上下文无效，未修改数据',
    '显示上下文已失效，请重新核对',
    'ok',
  ])
})

test('emptying the text ends what it was for, but no submission', async () => {
  const page = openPage()
  page.type('一')
  const edit = page.edit()
  // The edit is still waiting behind 一 and is rejected at once. The page is no longer busy,
  // although the worker has yet to answer.
  page.controller.invalidate()
  expect(page.controller.isBusy()).toBe(false)
  const submission = page.submit()
  // The submission waits in the same place as the edit did, but it is kept; its packet later
  // carries the reset, and the packet after it does not.
  page.controller.invalidate()
  page.answer()
  page.answer()
  const prepared = page.edit()
  page.answer()
  await settled()
  expect([edit.how, submission.how, prepared.how]).toEqual(['原单操作已失效，原文已保留', 'ok', 'ok'])
  expect([page.posted(), page.heard]).toEqual([['一+ submit! order-mutation'], []])

  const running = page.edit()
  // This edit is already with the worker, so it is rejected when its answer arrives and not
  // before.
  page.controller.invalidate()
  page.answer()
  await settled()
  expect(running.how).toBe('原单操作已失效，原文已保留')
  // The earlier edit had ended well, but its result was prepared before the last invalidate and
  // can no longer be redeemed.
  expect(() => consumePrepared(prepared.answer.prepared ?? {}, page.intake.state)).toThrow()
})

test('what a crash has cut short is sent once more', async () => {
  const page = openPage()
  page.type('一')
  page.worker().crash('first')
  // The newest worker is the one that got the text again, so this is the second crash for the same
  // text and it is reported.
  page.worker().crash('second')
  expect([page.posted(), page.heard]).toEqual([['一+', '一+'], ['一 worker-unavailable: second']])

  const submission = page.submit()
  page.type('二')
  // The submission runs and 二 waits: two crashes use up the submission, and a fifth worker then
  // takes the text.
  page.worker().crash('third')
  page.worker().crash('fourth')
  await settled()
  expect(submission.how).toBe('fourth')
  page.answer()
  expect(page.posted().slice(2)).toEqual(['submit+', 'submit+', '二+'])
  expect(page.heard.slice(1)).toEqual(['二 → [二]'])
})

test('what took too long is not tried again, and what waited behind it goes on', async () => {
  const page = openPage()
  page.type('一')
  const look = page.look()
  // Unlike a crash, the timeout gives the text no second try; the look that waited gets a new
  // worker.
  vi.advanceTimersByTime(30_000)
  expect(page.heard).toEqual(['一 worker-timeout: Recognition worker timeout'])
  page.answer()
  const submission = page.submit()
  page.type('二')
  vi.advanceTimersByTime(30_000)
  await settled()
  expect([look.how, submission.how]).toEqual(['ok', 'Recognition worker timeout'])
  // The last text times out as well. Nothing waits any more, so no further worker is started.
  vi.advanceTimersByTime(30_000)
  expect([page.posted(), page.controller.hasWorker()]).toEqual([['一+', 'workspace-view+ submit', '二+'], false])
})

test('without a worker nobody is left waiting', async () => {
  const working = workerForTests()
  working.silent = true
  const unavailable = vi.fn()
  const createWorker = vi.fn((): WorkerForTests => {
    throw new Error('no thread')
  })
  // The first call, made when the controller is created, gets this worker; later calls fall back
  // to the function that throws.
  createWorker.mockReturnValueOnce(working)
  const { controller, submit, type, heard } = openPage({ createWorker, onWorkerUnavailable: unavailable })
  type('一')
  const submission = submit()
  // With the full 250 ms gone, the next text drops the worker immediately and the attempt to start
  // another one fails.
  vi.advanceTimersByTime(250)
  expect(type('二').mode).toBe('error')
  await settled()
  expect([submission.how, controller.isBusy(), controller.hasWorker()]).toEqual([
    'Recognition worker unavailable',
    false,
    false,
  ])
  expect(heard).toEqual(['二 worker-unavailable: Recognition worker unavailable'])
  expect(unavailable).toHaveBeenCalledWith(new Error('no thread'))
})

test('a closed controller says so', async () => {
  const page = openPage()
  const submission = page.submit()
  page.controller.destroy()
  // A command after closing is rejected with the same message as the one that was cut off.
  const edit = page.edit()
  expect([page.type('一').mode, page.controller.flush()]).toEqual(['error', { mode: 'destroyed' }])
  page.workers[0]?.reply(answerTo({ id: 1, text: '' } as IntakeRequestPacket))
  await settled()
  expect([submission.how, edit.how]).toEqual(['Recognition session closed', 'Recognition session closed'])
  expect([page.heard, page.workers.length]).toEqual([['一 worker-unavailable: Recognition worker unavailable'], 1])
})

test('callbacks that fail hinder nothing', () => {
  const fail = () => {
    throw new Error('坏')
  }
  const errors: string[] = []
  const page = openPage({
    ...{ onResult: fail, onBusyChange: fail, onMetric: fail },
    // Even the error callback throws, and the second text must still be served and the page become
    // idle again.
    onError: ({ mode }) => {
      errors.push(mode)
      fail()
    },
  })
  page.type('一')
  page.answer()
  page.type('二')
  page.answer()
  expect([errors, page.controller.isBusy()]).toEqual([['result-render', 'result-render'], false])
})

test('each request and each answer is measured', () => {
  const onMetric = vi.fn()
  const page = openPage({ onMetric })
  page.type('一')
  vi.advanceTimersByTime(20)
  page.submit()
  page.answer({ computeMs: 5 })
  const told = onMetric.mock.calls.map(([{ link, stage, characters, queue, timings }]) => [
    ...[link, stage, characters, queue, timings.queueWaitMs, timings.transportAndWaitMs],
  ])
  // The answer came after 20 ms, of which the worker counts 5 as its own, so 15 remain for
  // transport and waiting. It is measured although the submission had already dropped its text.
  // The submission was queued and sent at the same moment, so it waited 0 ms.
  expect(told).toEqual([
    ['recognition', 'request', 1, 0, 0, undefined],
    ['recognition', 'compute', 1, 1, 0, 15],
    ['submit', 'request', 2, 0, 0, undefined],
  ])
})
