import { intakeClock } from '../../ledger/records/clock-and-ids'
import { BATCH_CHANGED, isBatchBooked } from '../../ledger/submission/submission-facts'
import type { IntakeCapture } from '../../platform/worker/intake-context'
import type { SubmissionAnswer } from '../../platform/worker/worker-replies'
import { pageElement } from '../shell/page-state'
import { saveWorkspace } from '../shell/saving'
import { refreshDomainViewsInBackground } from '../shell/view-refresh'
import { holdsTypedText } from './attachment-entry'
import { renderBatchPricing } from './batch-pricing'
import { retireComparison } from './comparison-numbers'
import { plain, restoreCaret } from './editor-text'
import type { EntryScreen } from './entry-state'
import { handleRecognitionError, recognizeNow } from './recognition-exchange'
import { drainSharedText } from './shared-text'
import { markSource } from './source-editor'
import { recognizeWithoutDelay } from './source-work'

/** What the second tap saw. */
interface SubmitCommand {
  readonly startedAt: number
  readonly revision: number
  readonly text: string
  readonly batchId: string
  /** Declarant to odds profile. */
  readonly pricing: Readonly<Record<string, string>>
}

const DOUBLE_TAP_MS = 1200

interface Tap {
  readonly at: number
  readonly revision: number
}

const isSoonAfter = (earlier: Tap | undefined, { at, revision }: Tap): boolean =>
  earlier?.revision === revision && at - earlier.at <= DOUBLE_TAP_MS

/** What a tap on 双击提交 does: the second one prepares and saves. */
export function batchSubmission(screen: EntryScreen): (tap: MouseEvent) => Promise<void> {
  let submitTap: Tap | undefined
  let booked: Tap | undefined

  return async ({ detail }) => {
    const { store, showToast } = screen.page
    if (screen.submitting) return
    const first = submitTap
    submitTap = undefined
    if (!store.writable) {
      showToast(store.reason || '当前页面暂不可保存，请稍后重试')
      return
    }
    if (holdsTypedText(screen)) return
    const tap = { at: intakeClock(), revision: screen.sourceRevision }
    if (isSoonAfter(booked, tap)) return // the hand went on tapping, and what it reads is that all is booked
    if (isSoonAfter(first, tap)) {
      await runSubmission(screen, submitCommand(screen))
      const isBooked = screen.sourceRevision !== tap.revision
      if (isBooked) booked = { at: intakeClock(), revision: screen.sourceRevision }
      const byKeyboard = detail === 0 // a finger does not want the keyboard to rise
      takeUpFocus(screen, isBooked && byKeyboard ? screen.source : pageElement('submitMain'))
      return
    }
    submitTap = tap
    showToast('请再点一次确认提交')
  }
}

/** The button lost the focus when it could not be pressed. */
function takeUpFocus(screen: EntryScreen, place: HTMLElement): void {
  if (document.activeElement !== document.body) return
  place.focus({ preventScroll: true })
  if (place === screen.source) restoreCaret(screen, plain(screen).length)
}

const submitCommand = (screen: EntryScreen): SubmitCommand => ({
  startedAt: intakeClock(),
  revision: screen.sourceRevision,
  text: plain(screen),
  batchId: screen.intakeBatchId,
  pricing: Object.fromEntries(screen.batchPricingChoices),
})

async function runSubmission(screen: EntryScreen, command: SubmitCommand): Promise<void> {
  const { store, feedback, showToast } = screen.page
  showSubmitting(screen, true)
  try {
    await nextFrame()
    await nextFrame() // by now the button is seen to be busy
    if (screen.sourceRevision !== command.revision) return
    const refusal = await store.transact(() => submitOrders(screen, command))
    if (refusal) showToast(refusal.reason || '提交未完成，原文已保留')
  } catch (error) {
    console.error(error) // the user is only told that something was not saved
    feedback.failure('submit', 'write-failed')
    showToast('提交未完成，原文已保留；请核对后再操作')
  } finally {
    showSubmitting(screen, false)
    await drainSharedText(screen) // before the next tap: whoever goes on tapping has not read it yet
  }
}

const nextFrame = (): Promise<unknown> => new Promise((painted) => requestAnimationFrame(painted))

function showSubmitting(screen: EntryScreen, isRunning: boolean): void {
  screen.submitting = isRunning
  screen.source.contentEditable = isRunning ? 'false' : 'plaintext-only'
  document.getElementById('attachmentText')?.toggleAttribute('readonly', isRunning)
  const button = pageElement('submitMain')
  button.textContent = isRunning ? '正在提交' : '双击提交'
  button.toggleAttribute('disabled', isRunning)
  if (isRunning) button.setAttribute('data-mutation-busy', 'true')
  else button.removeAttribute('data-mutation-busy')
}

/** Books the text, unless anything changes while the worker prepares it. Only inside a store command. */
async function submitOrders(screen: EntryScreen, command: SubmitCommand): Promise<undefined> {
  const { page } = screen
  if (!command.text.trim()) {
    page.showToast('请先录入订单')
    return
  }
  renderBatchPricing(screen)
  const context = page.intake.capture()
  const baseline = page.store.prepareBaseline()
  const answer = await prepare(screen, command, context)
  if (!answer) return

  if (page.intake.capture().version !== context.version || !isUntouched(screen, command)) {
    page.feedback.failure('submit', 'stale-preparation')
    recognizeDropped(screen)
    return
  }
  if (!answer.ok || !answer.prepared) {
    const reason = answer.reason === BATCH_CHANGED ? BOOKED_BEFORE : answer.reason
    page.showToast(reason || '提交未完成，原文已保留')
    recognizeDropped(screen)
    return
  }
  const { prepared } = answer
  screen.unsavedBatches.set(command.text, command.batchId)
  const saved = await saveWorkspace(page, { prepared, expected: context.state, baseline }, 'submit')
  if (!saved.ok) {
    // An earlier save of this text has arrived late; so nothing is left to do but to say so.
    if (saved.code === 'conflict' && isBatchBooked(page.state, command.batchId)) return submitOrders(screen, command)
    page.showToast(saved.reason)
    if (saved.code !== 'conflict') recognizeDropped(screen) // else that was asked for
    return
  }

  page.adoptDomain(saved.state)
  page.adoptDraft(answer.liveDraft ?? {})
  startNextBatch(screen, command, answer.retainedSource)
  page.feedback.metric({
    link: 'submit',
    stage: 'complete',
    milliseconds: intakeClock() - command.startedAt,
    orders: page.state.ledger.orders.length,
    characters: command.text.length,
  })
  page.showToast(submittedText(answer))
}

const BOOKED_BEFORE = '这段原文的订单已经入账，之后又有改动；请核对原单，清空后只录入新增内容'

/** Nothing when the worker failed; then the result says so. */
async function prepare(
  screen: EntryScreen,
  { text, revision, batchId, pricing }: SubmitCommand,
  context: IntakeCapture,
): Promise<SubmissionAnswer | undefined> {
  const { recognition, feedback } = screen.page
  const options = { batchId, filterThreshold: 0, pricingProfileIdsByDeclarant: pricing }
  try {
    return await recognition.submit({ state: context.state, context, text, revision }, options)
  } catch {
    feedback.failure('submit', 'worker-failed')
    handleRecognitionError(screen, { text, revision }, '提交未完成，原文已保留；请核对订单后再操作。', 'submit')
    return undefined
  }
}

const isUntouched = (screen: EntryScreen, { revision, text }: SubmitCommand): boolean =>
  screen.sourceRevision === revision && plain(screen) === text

/** A submission ends the recognition that runs. Where the text stays, its result is still wanted. */
function recognizeDropped(screen: EntryScreen): void {
  if (screen.recognizedSourceRevision !== screen.sourceRevision) recognizeNow(screen)
}

/** What could not be booked is back in the editor, tied to its message. */
function startNextBatch(screen: EntryScreen, command: SubmitCommand, retained = ''): void {
  screen.page.device.noteEdited(command.text)
  for (const [text, batchId] of screen.unsavedBatches) {
    if (batchId === command.batchId) screen.unsavedBatches.delete(text)
  }
  screen.pendingAnchor = undefined
  screen.pendingCursor = -1
  screen.intakeBatchId = crypto.randomUUID()
  screen.batchPricingChoices.clear()
  screen.locatedRange = undefined
  markSource(screen, retained)
  retireComparison(screen)
  screen.sourceRevision += 1
  screen.sourceWorkStartedAt = undefined
  recognizeWithoutDelay(screen)
  // The whole workspace travels to the worker for it, so the user first sees that all is saved.
  nextFrame()
    .then(nextFrame)
    .then(() => refreshDomainViewsInBackground(screen.page, { activeOnly: true }))
}

function submittedText({ inserted, submittedGroupCount, retainedSource }: SubmissionAnswer): string {
  if (inserted) return `已提交${submittedGroupCount}条原单`
  return retainedSource?.trim() ? '请先处理待确认订单' : '已提交，无需重复操作'
}
