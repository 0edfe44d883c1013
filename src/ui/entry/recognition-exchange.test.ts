/*
 * Runs the recognition exchange against the platform's controller, with test workers and fake
 * timers. A test types a text, lets promises and timers run, and then looks at what was sent,
 * adopted or reported as a failure. Drawing is stubbed out, so the state of screen and page is
 * what gets checked. Engine and clock are shared between tests and are therefore set up before and
 * undone after each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests } from '../../ledger/engine-access/engine-for-tests'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { type WorkerForTests, workerForTests } from '../../platform/worker/worker-for-tests'
import { pageForTests } from '../shell/page-for-tests'
import { emptyEntry } from './entry-state'
import {
  handleRecognitionError,
  recognitionCallbacks,
  recognizeNow,
  resumeRecognitionRecovery,
  retryRecognition,
} from './recognition-exchange'

beforeEach(() => {
  connectEngine(engineForTests())
  vi.useFakeTimers()
})
afterEach(() => {
  connectEngine(undefined)
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

/** The screen with its controller; the workers answer unless `mood` says otherwise. */
async function openEntry() {
  const page = await pageForTests()
  const screen = emptyEntry(page, { show: () => {}, renderRecognized: () => {}, takeUpSharedText: () => {} })
  Object.assign(screen.recognized, { setAttribute: () => {} })
  const workers: WorkerForTests[] = []
  // createWorker reads this each time it is called. Workers that already exist keep their own
  // silent flag, so a test that wants silence at once has to set both.
  const mood = { silent: false, broken: false }
  const createWorker = () => {
    if (mood.broken) throw new Error('no worker')
    const worker = Object.assign(workerForTests(), { silent: mood.silent })
    workers.push(worker)
    return worker
  }
  const { create } = AndroidIntakeRecognitionController
  // The controller is attached last because its callbacks need the screen, and the screen needs
  // the page.
  Object.assign(page, { recognition: create({ ...recognitionCallbacks(screen), createWorker }) })
  return {
    ...{ page, screen, workers, mood },
    // Stands for an edit: text and revision change together, as the exchange compares both. The
    // answer of recognizeNow is passed on.
    type(text: string) {
      screen.source.textContent = text
      screen.sourceRevision += 1
      return recognizeNow(screen)
    },
    // The posted texts of all workers, in the order in which the workers were made.
    sent: () => workers.flatMap(({ posted }) => posted.map(({ text }) => text)),
    failure: () => screen.rawState.recognitionFailure,
  }
}

/**
 * Advancing by 0 ms lets waiting promises and timers already due run, without coming nearer to a
 * retry.
 */
const settled = () => vi.advanceTimersByTimeAsync(0)

test('a result is taken up for the text that it was made of, not for another', async () => {
  const { page, screen, type } = await openEntry()
  type('特码01')
  type('特码01各10')
  // Set without type, so the revision stays at 2 and the text alone shows that the answer is out
  // of date.
  screen.source.textContent = '特码01各100'
  await settled()
  expect([screen.recognizedSourceRevision, page.state.draft]).toEqual([-1, ''])

  screen.source.textContent = '特码01各10'
  type('特码01各10')
  await settled()
  expect([screen.recognizedSourceRevision, page.state.draft]).toEqual([3, '特码01各10'])
})

test('when the business has changed meanwhile, the text is read anew', async () => {
  const { page, screen, type, sent } = await openEntry()
  type('特码01各10')
  // The change falls between sending and answer. The first answer is dropped and the same text
  // goes out again under the same revision, with the new limits kept.
  page.adoptDomain({ ...page.state, riskLimits: { 新澳门六合彩: 100 } })
  await settled()
  expect(sent()).toEqual(['特码01各10', '特码01各10'])
  expect([screen.recognizedSourceRevision, page.state.riskLimits]).toEqual([1, { 新澳门六合彩: 100 }])
})

test('the same text is not sent twice, a blank one never, unless leftovers were deleted', async () => {
  const { page, screen, type, sent } = await openEntry()
  type('特码01各10')
  await settled()
  // Neither text nor revision has changed, so the earlier answer is handed back and nothing is
  // posted.
  recognizeNow(screen, { onlyChanged: true })
  expect(type(' \n')).toEqual({ mode: 'empty' })
  await settled()
  expect([sent(), page.state.draft]).toEqual([['特码01各10'], ' '])

  // With a continuation in the state even an empty text is sent, where the blank one before was
  // not.
  page.adoptDraft({ draftContinuation: { retained: '52各10' } as never })
  type('')
  expect(sent()).toEqual(['特码01各10', ''])
})

test('a worker that fails is tried twice more, then when the user comes back', async () => {
  const { screen, mood, workers, type, sent, failure } = await openEntry()
  // Answers the latest request of the latest worker with an error, then lets the exchange react.
  const failNow = async () => {
    workers
      .at(-1)
      ?.reply({ id: workers.at(-1)?.posted.at(-1)?.id ?? 0, error: '坏了', timings: {}, computeMs: 1 } as never)
    await settled()
  }
  // Silence keeps the workers from answering by themselves, so each failure comes from failNow at
  // a known moment.
  for (const worker of workers) worker.silent = true
  mood.silent = true
  type('特码01各10')
  for (const delayMs of [800, 2400]) {
    await failNow()
    expect(failure()).toEqual({ reason: '正在自动恢复识别…', canRetry: true })
    const before = sent().length
    // One millisecond before the delay nothing may have gone out; the next one brings exactly one
    // request.
    await vi.advanceTimersByTimeAsync(delayMs - 1)
    expect(sent()).toHaveLength(before)
    await vi.advanceTimersByTimeAsync(1)
    expect(sent()).toHaveLength(before + 1)
  }
  await failNow()
  expect(failure()?.reason).toBe('识别暂不可用，原文已保留；返回页面后会自动继续。')
  // The first request and two retries make three. After that a whole minute brings no more, as the
  // recovery is suspended.
  await vi.advanceTimersByTimeAsync(60_000)
  expect(sent()).toHaveLength(3)

  for (const worker of workers) worker.silent = false
  resumeRecognitionRecovery(screen)
  await settled()
  expect([failure(), screen.recognizedSourceRevision]).toEqual([undefined, 1])
})

test('a try that finds the worker at a command waits for its end', async () => {
  const { page, screen, type, workers } = await openEntry()
  type('特码01各10')
  await settled()
  // The error is handed in directly, which plans a retry in 800 ms without needing a broken
  // worker.
  handleRecognitionError(screen, { revision: 1, text: '特码01各10' }, '坏了')
  const isBusy = vi.fn(() => true)
  Object.assign(page, { recognition: { ...page.recognition, isBusy } })
  await vi.advanceTimersByTimeAsync(800)
  // Asking by hand does nothing either while the worker is busy, and leaves the planned retry in
  // place.
  retryRecognition(screen)
  expect(workers[0]?.posted).toHaveLength(1)
  isBusy.mockReturnValue(false)
  // The retry that met a busy worker was put off by the same 800 ms, so one more wait is enough.
  await vi.advanceTimersByTimeAsync(800)
  expect(workers[0]?.posted).toHaveLength(2)
})

test.each([
  ['domain', ' 替换预设有误 ', { reason: '替换预设有误', canRetry: false }],
  ['domain', ' ', { reason: '处理未完成，原文已保留。', canRetry: false }],
  ['submit', '提交未完成', { reason: '提交未完成', canRetry: false }],
  ['result-render', 'x is undefined', { reason: '识别结果显示失败，原文已保留；请重新识别。', canRetry: true }],
] as const)('a failure of %s is not tried again by itself', async (mode, reason, shown) => {
  const { screen, type, sent, failure } = await openEntry()
  type('特码01各10')
  await settled()
  // This error belongs to another text than the editor holds and must leave no trace.
  handleRecognitionError(screen, { revision: 1, text: '特码01各1' }, '来晚了')
  expect(failure()).toBeUndefined()

  handleRecognitionError(screen, { revision: 1, text: '特码01各10' }, reason, mode)
  // Ten seconds are longer than both retry delays together, so an automatic retry would show up in
  // the sent texts.
  await vi.advanceTimersByTimeAsync(10_000)
  expect([failure(), sent()]).toEqual([shown, ['特码01各10']])
})

test('without any worker the text waits as well', async () => {
  const { mood, page, type, failure } = await openEntry()
  page.recognition.destroy()
  mood.broken = true
  // Nothing is awaited before the check: the failure is reported while the request is still being
  // made.
  type('特码01各10')
  expect(failure()?.reason).toBe('正在自动恢复识别…')
})
