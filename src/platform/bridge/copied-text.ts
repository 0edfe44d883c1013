import type { KeyValueStorage } from './host-storage'
import type { TextClipboard } from './native-platform'

const STORAGE_KEY = 'orvelle-android-copied-text-v1'

export interface RememberedCopies {
  readonly clipboard: TextClipboard
  /** Whether the app itself has copied this text last, also before a restart. It is nobody's order. */
  hasCopied(text: string): boolean
}

/** Only a mark of the text is kept, for the text holds the customers' business. */
export function rememberCopies(clipboard: TextClipboard, storage: KeyValueStorage): RememberedCopies {
  let lastMark = storedMark(storage)
  return {
    clipboard: {
      readText: () => clipboard.readText(),
      async writeText(text) {
        await clipboard.writeText(text)
        lastMark = markOf(text)
        storeMark(storage, lastMark)
      },
    },
    hasCopied: (text) => markOf(text) === lastMark,
  }
}

function storedMark(storage: KeyValueStorage): string | null {
  try {
    return storage.getItem(STORAGE_KEY)
  } catch {
    return null
  }
}

function storeMark(storage: KeyValueStorage, mark: string): void {
  try {
    storage.setItem(STORAGE_KEY, mark)
  } catch {
    // The text is copied all the same.
  }
}

/** FNV-1a over UTF-16 units. */
function markOf(text: string): string {
  let hash = 2_166_136_261
  for (let index = 0; index < text.length; index += 1) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16_777_619)
  }
  return (hash >>> 0).toString(36)
}
