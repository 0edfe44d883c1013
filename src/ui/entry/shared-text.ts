import { cleanSharedWechatText } from '../../engine/intake/shared-text-cleaner'
import { withoutUnseenCharacters } from '../../engine/language/unseen-characters'
import { intakeClock } from '../../ledger/records/clock-and-ids'
import { leaveOverlays, showScreen } from '../shell/navigation'
import { type EntryScreen, NOTHING_RECOGNISED, type SharedText } from './entry-state'
import { recognizeWithoutDelay, replaceSource, scheduleSourceWork } from './source-work'

/** Text from another app takes the place of what stands in the editor, as soon as that may be. */
export function acceptSharedText(screen: EntryScreen, text: string, id?: string): void {
  screen.sharing.next = {
    startedAt: intakeClock(),
    text: cleanSharedWechatText(withoutUnseenCharacters(text)),
    id,
    hasOriginalText: text.trim() !== '',
  }
  drainSharedText(screen)
}

/** Takes over the text that waits, but never in the middle of a submission. */
export async function drainSharedText(screen: EntryScreen): Promise<void> {
  const { sharing } = screen
  const { next: shared, isRunning } = sharing
  if (screen.submitting || isRunning || !shared) return

  sharing.isRunning = true
  sharing.next = undefined
  const refusal = await screen.page.store.transact(() => takeOver(screen, shared), { includeState: false })
  sharing.isRunning = false
  if (refusal?.code !== 'queue-full') {
    drainSharedText(screen)
    return
  }
  sharing.next ??= shared
  clearTimeout(sharing.retry)
  sharing.retry = setTimeout(() => drainSharedText(screen), RETRY_AFTER_MS)
}

const RETRY_AFTER_MS = 100

async function takeOver(screen: EntryScreen, shared: SharedText): Promise<undefined> {
  const { device, showToast } = screen.page
  const { id, text, hasOriginalText } = shared
  try {
    const isRepeated = id !== undefined && device.hasSharedTextReceipt(id)
    if (!isRepeated && (text.trim() || hasOriginalText)) replaceDraft(screen, shared)
    if (id !== undefined) await device.commitSharedText(id, '')
  } catch (error) {
    console.error(error)
    showToast('分享内容已留在当前页面，回执未完成，请核对后再操作')
  }
}

function replaceDraft(screen: EntryScreen, { text, startedAt }: SharedText): void {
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
  replaceSource(screen, text)
  screen.rawState = NOTHING_RECOGNISED
  screen.show()
  leaveOverlays(page)
  showScreen(page, 'entry')
  scheduleSourceWork(screen, text, startedAt)
  recognizeWithoutDelay(screen)
}
