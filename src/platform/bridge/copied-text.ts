import type { KeyValueStorage } from './host-storage'
import type { TextClipboard } from './native-platform'

const STORAGE_KEY = 'orvelle-android-copied-text-v1'

export interface RememberedCopies {
  readonly clipboard: TextClipboard
  /** Whether the clipboard held this text last, as far as is known, also before a restart. Then it is no new order. */
  hasCopied(text: string): boolean
  /** The clipboard holds this text now. */
  noteCopied(text: string): void
  /** It may hold this text as well, which stood in the editor: a keyboard pastes without saying so. */
  noteEdited(text: string): void
}

export function rememberCopies(clipboard: TextClipboard, storage: KeyValueStorage): RememberedCopies {
  let marks = storedMarks(storage)
  const note = (next: readonly string[]): void => {
    marks = next
    storeMarks(storage, marks)
  }
  const noteCopied = (text: string): void => note([markOf(text)])
  return {
    clipboard: {
      readText: () => clipboard.readText(),
      async writeText(text) {
        await clipboard.writeText(text)
        noteCopied(text)
      },
    },
    hasCopied: (text) => marks.includes(markOf(text)),
    noteCopied,
    noteEdited: (text) => note([...marks.slice(0, 1), markOf(text)]),
  }
}

function storedMarks(storage: KeyValueStorage): readonly string[] {
  try {
    return storage.getItem(STORAGE_KEY)?.split(' ') ?? []
  } catch {
    return []
  }
}

function storeMarks(storage: KeyValueStorage, marks: readonly string[]): void {
  try {
    storage.setItem(STORAGE_KEY, marks.join(' '))
  } catch {
    // The text is copied or pasted all the same.
  }
}

/** Texts hold the customers' business, so only marks are kept: FNV-1a over UTF-16 units. */
function markOf(copied: string): string {
  const text = copied.replace(/\r\n?/g, '\n').trim() // which a clipboard may change
  let hash = 2_166_136_261
  for (let index = 0; index < text.length; index += 1) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16_777_619)
  }
  return (hash >>> 0).toString(36)
}
