/*
 * Leads the user through the places in the text that need an answer, and keeps the text, the
 * result and the buttons at the same question. `pendingWay` turns the questions into steps, and
 * `pendingCursor` on the screen is an index into them, with -1 for none. Steps and taps both set
 * the cursor through `moveTo`, then mark the text and scroll the row into view. Places are valid
 * only for the text they were read from, so neither goes on while a newer text is unread.
 */
import type { PendingNavigationItem } from '../../engine/orders/wire-records'
import { loadedEngine } from '../../ledger/engine-access/engine'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import { pageElement } from '../shell/page-state'
import { plain } from './editor-text'
import type { EntryScreen, PendingWay } from './entry-state'
import type { SourcePlace } from './recognised-pieces'
import { answerPlace, centreIn, locateSourceRange } from './source-location'

/** The way from question to question; an item can ask several. */
export function pendingWay(screen: EntryScreen): PendingWay {
  const { sourceRevision: revision, pendingWay: last } = screen
  const { pending } = screen.viewState
  // Reused while the list of questions is the same object and the text has the same revision. The
  // list must therefore be replaced, not changed in place, for new steps to be worked out.
  if (last?.pending === pending && last.revision === revision) return last

  const text = plain(screen)
  // With no questions the engine is not touched, so this also works before it is loaded.
  const found = pending.length ? loadedEngine().pendingNavigationItems(text, pending) : []
  // If a single target lacks a whole number, all are placed anew, and the target at index 2 is
  // taken to belong to item 2.
  const questions = found.every(isPlaced) ? found : found.map((target, index) => placedByItem(target, index, pending))
  screen.pendingWay = { pending, revision, ...stepsTo(questions, pending, text) }
  return screen.pendingWay
}

/** Questions that are answered at the same place are one step. */
function stepsTo(
  questions: readonly PendingNavigationItem[],
  pending: readonly DraftPendingItem[],
  text: string,
): Pick<PendingWay, 'targets' | 'stepOf'> {
  const targets: PendingNavigationItem[] = []
  const [byPlace, byQuestion] = [new Map<string, number>(), new Map<string, number>()]
  for (const question of questions) {
    const { pendingIndex, issueIndex } = question
    const item = pending[pendingIndex]
    const { start, end } = item ? answerPlace(item, question, text) : question
    // `push` returns the new length, so one less is the index of the new step. Questions answered
    // at 3-5, 3-5 and 9-11 get the steps 0, 0 and 1, and the first question at a place stands for
    // it.
    const step = byPlace.get(`${start}-${end}`) ?? targets.push(question) - 1
    byPlace.set(`${start}-${end}`, step)
    byQuestion.set(`${pendingIndex}.${issueIndex}`, step)
  }
  return { targets, stepOf: (pendingIndex, issueIndex) => byQuestion.get(`${pendingIndex}.${issueIndex}`) ?? -1 }
}

const isPlaced = ({ pendingIndex, issueIndex, start, end }: PendingNavigationItem): boolean =>
  [pendingIndex, issueIndex, start, end].every(Number.isInteger)

function placedByItem(
  target: PendingNavigationItem,
  pendingIndex: number,
  pending: readonly DraftPendingItem[],
): PendingNavigationItem {
  const item = pending[pendingIndex]
  // The doubtful part is preferred to the whole item; without either the place is 0-0.
  const { start = 0, end = 0 } = item?.presentation?.issueRange ?? item ?? {}
  return { ...target, pendingIndex, issueIndex: 0, start, end }
}

/**
 * Must run after each change of the cursor or the questions. With three steps, cursor -1 or 0
 * disables the way back and cursor 2 the way on. The count is of items, not steps, so one item
 * asking twice counts once.
 */
export function syncPendingNavigationState(screen: EntryScreen): void {
  const { pendingCursor, viewState } = screen
  const { length } = pendingWay(screen).targets
  setDisabled('previousPending', !length || pendingCursor <= 0)
  setDisabled('nextPending', !length || pendingCursor >= length - 1)
  const count = pageElement('pendingCount')
  count.textContent = `待确认 ${viewState.pending.length} 笔`
  count.hidden = !length
}

function setDisabled(id: string, isDisabled: boolean): void {
  const button = pageElement(id)
  button.toggleAttribute('disabled', isDisabled)
  button.setAttribute('aria-disabled', String(isDisabled))
}

/** 上一条, 下一条. The places of an earlier text would lead astray, so the step waits until this one is read. */
export function stepPending(screen: EntryScreen, delta: -1 | 1): void {
  // The wish is kept on the screen while the text is unread and dropped otherwise. A delta is
  // never 0, so the check below tells the two apart.
  screen.waitingStep = isRead(screen) ? undefined : delta
  if (screen.waitingStep) return

  const next = screen.pendingCursor + delta
  const target = pendingWay(screen).targets[next]
  // Beyond either end, say at -1 or at the length of the list, nothing moves and only the buttons
  // are brought up to date.
  if (!target) {
    syncPendingNavigationState(screen)
    return
  }
  moveTo(screen, next)
  locateSourceRange(screen, target.start, target.end, 'pending')
  revealRecognizedPending(screen, next)
}

const isRead = ({ recognizedSourceRevision, sourceRevision }: EntryScreen): boolean =>
  recognizedSourceRevision === sourceRevision

function moveTo(screen: EntryScreen, index: number): void {
  screen.pendingCursor = index
  // The question itself is kept beside its index, since an index means something else once the
  // list changes.
  screen.pendingAnchor = pendingWay(screen).targets[index]
  syncPendingNavigationState(screen)
}

/** What a tap in the result leads to. From a question on the way goes on. */
export function showPlace(screen: EntryScreen, { start, end, label, target }: SourcePlace): void {
  if (!isRead(screen)) {
    screen.page.showToast('正在识别…')
    return
  }
  // Step 0 is falsy, so this compares with undefined. A place without a target leaves the cursor
  // where it is.
  if (target !== undefined) {
    moveTo(screen, target)
    revealRecognizedPending(screen, target)
  }
  locateSourceRange(screen, start, end, label)
}

function revealRecognizedPending(screen: EntryScreen, index: number): void {
  const { recognized, recognizedPaper } = screen
  const pendingIndex = pendingWay(screen).targets[index]?.pendingIndex
  const rows = [...recognized.querySelectorAll('.pending-row')]
  // Rows carry the index of their item, not of the step, as several steps can belong to one row.
  const row = rows.find((one) => one.getAttribute('data-pending-index') === String(pendingIndex))
  if (!row) return

  requestAnimationFrame(() => {
    // By the next frame the user may have gone on, or the row may have been drawn anew; scrolling
    // then would lead to the wrong place.
    if (screen.pendingCursor !== index || !recognized.contains(row)) return
    const [shown, paper] = [row.getBoundingClientRect(), recognizedPaper.getBoundingClientRect()]
    // A row that is fully visible is left alone, so the result does not jump at each step.
    if (shown.top < paper.top || shown.bottom > paper.bottom) centreIn(recognizedPaper, row)
  })
}
