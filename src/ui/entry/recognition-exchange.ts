/*
 * Sends the text of the editor to the recognition controller and takes its answers into page and
 * screen. Results and errors come back through callbacks and count only while revision and text
 * still match the editor, so a late answer changes nothing. A failure of the worker opens a
 * recovery, kept on the screen, which retries by timer and then rests until the page returns or
 * somebody asks again. Refusals of the text or the booking are shown and not retried.
 */
import type { Recognition } from '../../ledger/drafts/fresh-recognition'
import { intakeClock } from '../../ledger/records/clock-and-ids'
import type {
  ControllerOptions,
  IntakeRequest,
  RecognitionErrorMode,
} from '../../platform/worker/recognition-controller'
import type { RecognitionAnswer } from '../shell/page-state'
import { plain } from './editor-text'
import { type EntryScreen, NOTHING_RECOGNISED, type Recovery, type SentText } from './entry-state'
import { stepPending } from './pending-navigation'

/** Sends the text; with `onlyChanged` not a second time. */
export function recognizeNow(
  screen: EntryScreen,
  { onlyChanged = false }: { readonly onlyChanged?: boolean } = {},
): RecognitionAnswer {
  const { page, sourceRevision: revision, sourceWorkStartedAt: startedAt } = screen
  const text = plain(screen)
  const { classList } = page.section('entry')
  if (text.trim()) classList.remove('is-blank')
  else classList.add('is-blank')
  // Leftovers that were deleted are sent: their message has to hear of it.
  if (!text.trim() && !page.state.draftContinuation) return forgetRecognition(screen, text)

  const { sent } = screen
  // The same text under the same revision gets the answer of the first request; the controller is
  // only told to flush.
  if (onlyChanged && sent && isSameText(sent, { revision, text })) {
    page.recognition.flush()
    return sent.answer
  }

  // During automatic retries the notice of the failure stays up. A failure without counted
  // attempts is over as soon as a new request goes out, also after a retry by hand, which resets
  // the count first.
  const isRetriedByItself = Boolean(screen.recovery?.attempts)
  const isRefusalOver = screen.rawState.recognitionFailure && !isRetriedByItself
  // Cleared before the request, because the controller can report a failure while the request is
  // being made, and clearing afterwards would wipe that out.
  if (isRefusalOver) screen.rawState = NOTHING_RECOGNISED
  const answer = page.recognition.request({
    state: page.state,
    context: page.intake.capture(),
    text,
    revision,
    ...(startedAt !== undefined && { startedAt }),
  })
  screen.sent = { revision, text, answer }
  if (isRefusalOver) screen.renderRecognized()
  return answer
}

function forgetRecognition(screen: EntryScreen, text: string): RecognitionAnswer {
  // The recovery goes first so that no timer sends the old text later. Forgetting what was sent
  // means that the same text, typed again, counts as new.
  resetRecognitionRecovery(screen)
  screen.sent = undefined
  screen.page.recognition.invalidate()
  // The draft keeps the blanks as they were typed; context, questions and continuation are emptied
  // with it.
  screen.page.adoptDraft({ draft: text, draftContext: null, pending: [], draftContinuation: null })
  screen.rawState = NOTHING_RECOGNISED
  screen.show()
  screen.takeUpSharedText()
  return { mode: 'empty' }
}

const isSameText = (one: SentText, other: SentText): boolean =>
  one.revision === other.revision && one.text === other.text

/** Whether the editor still holds what was sent. */
const isCurrent = (screen: EntryScreen, sent: SentText): boolean =>
  isSameText(sent, { revision: screen.sourceRevision, text: plain(screen) })

/** What the controller calls. */
export function recognitionCallbacks(
  screen: EntryScreen,
): Pick<ControllerOptions, 'onResult' | 'onError' | 'onBusyChange' | 'onWorkerUnavailable'> {
  const { recognized } = screen
  const showMode = (mode: string): void => recognized.setAttribute('data-recognition-mode', mode)
  return {
    onResult({ request, result, mode }) {
      showMode(mode)
      applyRecognition(screen, request, result)
    },
    onError: ({ request, error, mode }) => handleRecognitionError(screen, request, error.message, mode),
    onBusyChange(busy) {
      // The attribute is written before any drawing, since the pane reads it to decide whether
      // work is going on.
      recognized.setAttribute('aria-busy', String(busy))
      const { orders, pending, recognitionFailure } = screen.rawState
      // Where there is nothing else to see, the pane tells that it is being worked on.
      if (orders.length === 0 && pending.length === 0 && (busy || !recognitionFailure)) screen.renderRecognized()
    },
    onWorkerUnavailable: () => showMode('worker-unavailable'),
  }
}

function applyRecognition(screen: EntryScreen, request: IntakeRequest, result: Recognition): void {
  const { page } = screen
  // Three checks come before anything is adopted: the text is still the current one, the business
  // has the version captured with the request, and the result is not a refusal. A request without
  // context skips the second.
  if (!isCurrent(screen, request)) return
  if (request.context && request.context.version !== page.intake.capture().version) {
    recognizeNow(screen) // meanwhile something was booked or changed, and the text may read otherwise
    return
  }
  if (!result.ok) {
    handleRecognitionError(screen, request, result.reason, 'domain')
    return
  }

  // Taken before the result is adopted, so renderMs covers adopting as well as drawing.
  const startedAt = intakeClock()
  // A success ends the recovery, so a later failure of the same text starts again with both
  // retries.
  resetRecognitionRecovery(screen)
  page.adoptDraft(result.state)
  screen.rawState = result.view
  // Must precede show: an empty result with the attribute still true would be drawn as work in
  // progress.
  screen.recognized.setAttribute('aria-busy', 'false')
  screen.recognizedSourceRevision = request.revision
  screen.activeComparisonNumber = undefined
  screen.show()
  // Comes after show, so that the step which was waiting meets the new result.
  if (screen.waitingStep) stepPending(screen, screen.waitingStep)
  recordRecognitionPublication(screen, request, startedAt)
}

function recordRecognitionPublication({ page }: EntryScreen, request: IntakeRequest, startedAt: number): void {
  const { queuedAt, inputStartedAt, text, timings } = request
  const now = intakeClock()
  const requestToViewMs = now - queuedAt
  // The time from the first input is reported if it is known, otherwise the time from queueing.
  // Input at 100, queued at 130 and shown at 180 gives 80 and 50, and 80 is reported.
  const inputToViewMs = inputStartedAt === undefined ? undefined : now - inputStartedAt
  page.feedback.metric({
    link: 'recognition',
    stage: 'complete',
    milliseconds: inputToViewMs ?? requestToViewMs,
    orders: page.state.ledger.orders.length,
    characters: text.length,
    timings: { ...timings, renderMs: now - startedAt, requestToViewMs, inputToViewMs },
  })
}

/** `domain`: the text was refused. `submit`: it could not be booked. */
type FailureMode = RecognitionErrorMode | 'domain' | 'submit'

/**
 * Indexed by the attempts made so far: the first failure waits 800 ms, the second 2400 ms, and the
 * third finds no entry and suspends the recovery.
 */
const RETRY_AFTER_MS = [800, 2400]

/** The text stays; in place of the result stands what went wrong. */
export function handleRecognitionError(
  screen: EntryScreen,
  request: SentText,
  reason: string,
  mode: FailureMode = 'worker',
): void {
  if (!isCurrent(screen, request)) return
  const recovery = recoveryOf(screen, request.revision)
  // Whatever the failure is, a retry already planned is cancelled, so there are never two timers
  // for one recovery.
  clearTimeout(recovery.timer)

  const isRetried = mode !== 'domain' && mode !== 'submit' && mode !== 'result-render'
  if (isRetried) {
    const delayMs = RETRY_AFTER_MS[recovery.attempts]
    if (delayMs === undefined) recovery.isSuspended = true
    else {
      // Counted when the retry is planned, not when it is sent, so recognizeNow already sees it
      // and leaves the notice standing.
      recovery.attempts += 1
      retryLater(screen, request, recovery, delayMs)
    }
  }
  // Built after the branch above, because the wording depends on whether this failure has just
  // suspended the recovery.
  const recognitionFailure = {
    reason: isRetried ? RECOVERY_TEXTS[recovery.isSuspended ? 'suspended' : 'retrying'] : failureText(reason, mode),
    canRetry: isRetried || mode === 'result-render',
  }
  // Orders and questions of an earlier result go as well, so the failure never stands beside a
  // result of another attempt.
  screen.rawState = { ...NOTHING_RECOGNISED, recognitionFailure }
  screen.show()
}

const RECOVERY_TEXTS = {
  retrying: '正在自动恢复识别…',
  suspended: '识别暂不可用，原文已保留；返回页面后会自动继续。',
}

const failureText = (reason: string, mode: FailureMode): string =>
  mode === 'result-render' ? '识别结果显示失败，原文已保留；请重新识别。' : reason.trim() || '处理未完成，原文已保留。'

function recoveryOf(screen: EntryScreen, revision: number): Recovery {
  // A recovery belongs to one revision. After an edit the old count and its timer are dropped and
  // the new text has all its attempts.
  if (screen.recovery?.revision !== revision) {
    resetRecognitionRecovery(screen)
    screen.recovery = { revision, attempts: 0, isSuspended: false }
  }
  return screen.recovery
}

function retryLater(screen: EntryScreen, request: SentText, recovery: Recovery, delayMs: number): void {
  // The text is checked when the timer fires, as it may have been edited meanwhile. Meeting a busy
  // worker uses up no attempt; it only waits the same delay again.
  recovery.timer = setTimeout(() => {
    if (!isCurrent(screen, request)) return
    // While a command has the worker the text waits on, or nobody would ever try again.
    if (screen.page.recognition.isBusy()) retryLater(screen, request, recovery, delayMs)
    else recognizeNow(screen)
  }, delayMs)
}

export function resetRecognitionRecovery(screen: EntryScreen): void {
  clearTimeout(screen.recovery?.timer)
  screen.recovery = undefined
}

export function resumeRecognitionRecovery(screen: EntryScreen): void {
  // Only a suspended recovery is resumed, since one with a timer goes on by itself. The hidden
  // test is needed because visibilitychange also fires when the page goes away.
  if (screen.recovery?.isSuspended && !document.hidden && plain(screen).trim()) retryRecognition(screen)
}

/** 重新识别 */
export function retryRecognition(screen: EntryScreen): void {
  // Leaves before the reset, so a retry already planned survives a tap while the worker is busy.
  if (screen.page.recognition.isBusy()) return
  resetRecognitionRecovery(screen)
  recognizeNow(screen)
}

/** The page is shown again: a recognition that gave up may go on. */
export function startRecognitionExchange(screen: EntryScreen): void {
  // Several of these events may come for one return. The first retry that goes through clears the
  // suspension, and the others then find nothing to do. The listeners are not removed here, so
  // this is to be called once for a screen.
  const resume = (): void => resumeRecognitionRecovery(screen)
  document.addEventListener('visibilitychange', resume)
  addEventListener('pageshow', resume)
  addEventListener('android-preview-bridge-ready', resume)
}
