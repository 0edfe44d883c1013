import { plain } from './editor-text'
import type { EntryScreen } from './entry-state'
import { markSource } from './source-editor'

/** Outlives a reload, but not the app. */
const STORAGE_KEY = 'entry-text-before-reload'

/** The text of a page that was loaded anew, by the app or by the user. */
export function takeUpKeptText(screen: EntryScreen): void {
  addEventListener('pagehide', () => keepText(screen))
  try {
    const kept = sessionStorage.getItem(STORAGE_KEY)
    sessionStorage.removeItem(STORAGE_KEY)
    if (kept === null) return
    const [batchId, text, receivedId]: [string, string, string | null] = JSON.parse(kept)
    if (!text) return
    markSource(screen, text)
    screen.intakeBatchId = batchId
    screen.unsavedBatches.set(text, batchId)
    screen.sharing.receivedId = receivedId ?? undefined
  } catch {
    // Then the page starts with an empty editor, as always.
  }
}

function keepText(screen: EntryScreen): void {
  try {
    // The text keeps its batch, since a save on its way may still arrive; and a shared one must not come in once more.
    const kept = [screen.intakeBatchId, plain(screen), screen.sharing.receivedId]
    sessionStorage.setItem(STORAGE_KEY, JSON.stringify(kept))
  } catch {
    // A browser that keeps nothing.
  }
}
