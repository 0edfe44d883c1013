import { beginsWithSender, cleanSharedWechatText } from '../../engine/intake/shared-text-cleaner'
import { withoutUnseenCharacters } from '../../engine/language/unseen-characters'
import { OUTSIDE_OF_LEFTOVERS, updateDraftContinuation } from '../../ledger/drafts/continuation-edits'
import { intakeClock } from '../../ledger/records/clock-and-ids'
import type { Page } from '../shell/page-state'
import { retireComparison } from './comparison-numbers'
import { plain } from './editor-text'
import type { EntryScreen } from './entry-state'
import { syncPendingNavigationState } from './pending-navigation'
import { recognizeNow, resetRecognitionRecovery } from './recognition-exchange'
import { forgetLocatedRange, insertionOf, insertPlainSourceText, markSource } from './source-editor'

/** What every change of the text sets off. */
export function scheduleSourceWork(screen: EntryScreen, text: string, startedAt = intakeClock()): void {
  resetRecognitionRecovery(screen)
  retireComparison(screen)
  continueDraft(screen.page, text)
  if (!text.trim()) forgetPendingPlace(screen)
  screen.intakeBatchId = batchOf(screen, text)
  screen.sourceWorkStartedAt = startedAt
  screen.waitingStep = undefined // who types on wants the caret where it is
  screen.sourceRevision += 1

  clearTimeout(screen.waiting)
  if (screen.composing) return
  const revision = screen.sourceRevision
  const recognise = (): void => {
    if (screen.sourceRevision === revision) recognizeNow(screen, { onlyChanged: true })
  }
  screen.waiting = setTimeout(recognise, pauseMs(text))
}

/** What may be in the books already is no new batch when it is edited or comes back, or it would be booked twice. */
function batchOf({ unsavedBatches, intakeBatchId }: EntryScreen, text: string): string {
  const isUnsaved = text.trim() && [...unsavedBatches.values()].includes(intakeBatchId)
  return unsavedBatches.get(text) ?? (isUnsaved ? intakeBatchId : crypto.randomUUID())
}

/** Another text takes the place of the one in the editor. */
export function replaceSource(screen: EntryScreen, text: string): void {
  screen.locatedRange = undefined
  screen.attachmentEdit = undefined
  screen.intakeBatchId = crypto.randomUUID()
  markSource(screen, text)
}

/** A long chat is not read anew at every letter. */
function pauseMs({ length }: string): number {
  if (length >= 30_000) return 480
  return length >= 12_000 ? 300 : 160
}

/** Leftovers of a submission are tied to their message, and an edit of them must not cut the tie. */
function continueDraft({ state, adoptDraft }: Page, text: string): void {
  if (!state.draftContinuation) return
  if (!text.trim()) {
    adoptDraft({ draft: '', draftContext: null, draftContinuation: null })
    return
  }
  const edited = updateDraftContinuation(state, text)
  if (edited.ok) adoptDraft(edited.state) // else the recognition tells what is wrong
}

function forgetPendingPlace(screen: EntryScreen): void {
  screen.pendingAnchor = undefined
  screen.pendingCursor = -1
}

/** Waits for no pause. */
export function recognizeWithoutDelay(screen: EntryScreen): void {
  clearTimeout(screen.waiting)
  recognizeNow(screen, { onlyChanged: true })
}

/** Typing, pasting and leaving the editor. */
export function startSourceWork(screen: EntryScreen): void {
  const { source } = screen
  source.addEventListener('input', () => {
    forgetLocatedRange(screen)
    scheduleSourceWork(screen, plain(screen))
  })
  source.addEventListener('beforeinput', (event) => takeTypedLines(screen, event))
  source.addEventListener('paste', (event) => takePastedText(screen, event))
  source.addEventListener('compositionstart', () => startComposition(screen))
  source.addEventListener('compositionend', () => {
    screen.composing = false
    scheduleSourceWork(screen, plain(screen))
  })
  source.addEventListener('blur', () => {
    screen.composing = false
    recognizeWithoutDelay(screen)
  })
}

/** Some keyboards type what they have in their own clipboard. */
function takeTypedLines(screen: EntryScreen, event: InputEvent): void {
  const { inputType, data, cancelable } = event
  if (screen.composing || !cancelable || inputType !== 'insertText' || !data || !/[\r\n]/.test(data)) return
  if (takeText(screen, event, data)) screen.page.device.noteEdited(data)
}

function takePastedText(screen: EntryScreen, event: ClipboardEvent): void {
  const copied = event.clipboardData?.getData('text/plain')
  if (!copied) return
  const text = withoutUnseenCharacters(copied)
  if (text === screen.pasting.text && text === plain(screen)) {
    event.preventDefault() // it came in by itself while the user reached for it, and is not to be booked twice
    return
  }
  forgetPendingPlace(screen)
  syncPendingNavigationState(screen)
  if (takeText(screen, event, cleanSharedWechatText(text))) screen.page.device.noteCopied(text)
}

/** False when the text is refused. */
function takeText(screen: EntryScreen, event: Event, text: string): boolean {
  const refusal = leftoversRefusal(screen, text)
  if (refusal) screen.page.showToast(refusal)
  if (refusal || insertPlainSourceText(screen, text)) event.preventDefault()
  return !refusal
}

export const CLEAR_FIRST = '请先清空原文，避免覆盖未提交内容'

/** Whoever brings another text wants to hear what to do, not what leftovers are tied to. */
export const pasteRefusal = (reason: string): string => (reason === OUTSIDE_OF_LEFTOVERS ? CLEAR_FIRST : reason)

/** Leftovers are corrected, and not mixed with the next chat: that stays in the clipboard until they are done. */
function leftoversRefusal({ page, source }: EntryScreen, text: string): string | undefined {
  const { draftContinuation: leftovers } = page.state
  const insertion = insertionOf({ source }, text)
  if (!leftovers || !insertion) return undefined

  const { above, behind } = insertion
  const edited = updateDraftContinuation(page.state, above + insertion.text + behind)
  if (!edited.ok) return pasteRefusal(edited.reason)
  const isOtherChat = edited.state.draftContinuation && beginsWithSender(text) && edited.state !== page.state
  return isOtherChat ? CLEAR_FIRST : undefined
}

/** Half a word is not recognised, and what was asked before it comes too late. */
function startComposition(screen: EntryScreen): void {
  screen.composing = true
  screen.sourceRevision += 1
  screen.sourceWorkStartedAt = undefined
  resetRecognitionRecovery(screen)
  clearTimeout(screen.waiting)
}
