import { cleanSharedWechatText } from '../../engine/intake/shared-text-cleaner'
import { withoutUnseenCharacters } from '../../engine/language/unseen-characters'
import { intakeClock } from '../../ledger/records/clock-and-ids'
import { leaveOverlays, showScreen } from '../shell/navigation'
import { write } from '../shell/write-actions'
import { plain } from './editor-text'
import { type EntryScreen, NOTHING_RECOGNISED, type SharedText } from './entry-state'
import { recognizeWithoutDelay, replaceSource, scheduleSourceWork } from './source-work'

/** Text from another app comes into the editor as soon as that is free. */
export function acceptSharedText(screen: EntryScreen, sharedText: string, id?: string): void {
  const { sharing, page } = screen
  if (id !== undefined && id === sharing.receivedId) return // the host repeats what it has no receipt for

  const text = cleanSharedWechatText(withoutUnseenCharacters(sharedText))
  if (!text.trim() || (id !== undefined && page.device.hasSharedTextReceipt(id))) {
    acknowledge(screen, id)
    return
  }
  sharing.next = { startedAt: intakeClock(), text, id }
  if (!isFree(screen)) page.showToast('收到分享内容，提交或清空原文后自动录入')
  drainSharedText(screen)
}

/** Text that is not booked is never replaced. */
const isFree = (screen: EntryScreen): boolean => !screen.submitting && !screen.composing && !plain(screen).trim()

/** Once the editor is free, the text shared last is booked or cleared, and the one that waits may come in. */
export async function drainSharedText(screen: EntryScreen): Promise<void> {
  const { sharing, page } = screen
  if (!isFree(screen)) return
  acknowledge(screen, sharing.receivedId)
  sharing.receivedId = undefined
  if (!sharing.next) return

  const isRefused = (await write(page, () => takeOver(screen))) !== undefined
  if (!isRefused || !page.store.writable) return
  clearTimeout(sharing.retry)
  sharing.retry = setTimeout(() => drainSharedText(screen), RETRY_AFTER_MS)
}

const RETRY_AFTER_MS = 100

async function acknowledge({ page }: EntryScreen, id: string | undefined): Promise<void> {
  if (id === undefined) return
  try {
    await page.device.commitSharedText(id, '')
  } catch (error) {
    console.error(error)
    page.showToast('分享回执未完成，下次打开时会再次收到')
  }
}

function takeOver(screen: EntryScreen): void {
  const { sharing } = screen
  if (!sharing.next || !isFree(screen)) return
  replaceDraft(screen, sharing.next)
  sharing.receivedId = sharing.next.id
  sharing.next = undefined
}

function replaceDraft(screen: EntryScreen, { id, text, startedAt }: SharedText): void {
  const { page } = screen
  page.adoptDraft({
    draft: text,
    draftContext: null,
    pending: [],
    draftContinuation: null,
    draftCheckpointId: null,
    draftShareHandoffId: null,
  })
  screen.pendingAnchor = undefined
  screen.pendingCursor = -1
  screen.source.blur() // who has just emptied the editor may go on typing
  replaceSource(screen, text)
  screen.rawState = NOTHING_RECOGNISED
  screen.show()
  leaveOverlays(page)
  showScreen(page, 'entry')
  if (id !== undefined) screen.unsavedBatches.set(text, id) // without a receipt it comes again, and may be booked by then
  scheduleSourceWork(screen, text, startedAt)
  recognizeWithoutDelay(screen)
}
