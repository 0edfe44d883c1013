import type { KeyValueStorage } from './host-storage'
import type { TextClipboard } from './native-platform'

const STORAGE_KEY = 'orvelle-android-copied-text-v1'

export interface RememberedCopies {
  readonly clipboard: TextClipboard
  /** Whether the app itself has copied this text last, also before a restart. It is nobody's order. */
  hasCopied(text: string): boolean
}

export function rememberCopies(clipboard: TextClipboard, storage: KeyValueStorage): RememberedCopies {
  const copied = knownTexts(storage, STORAGE_KEY, 1)
  return {
    clipboard: {
      readText: () => clipboard.readText(),
      async writeText(text) {
        await clipboard.writeText(text)
        copied.add(text)
      },
    },
    hasCopied: copied.has,
  }
}

export interface KnownTexts {
  has(text: string): boolean
  add(text: string): void
}

/** The latest texts of a kind, known again after a restart. Only marks are kept: texts hold the customers' business. */
export function knownTexts(storage: KeyValueStorage, storageKey: string, mostTexts: number): KnownTexts {
  let marks = storedMarks(storage, storageKey)
  return {
    has: (text) => marks.includes(markOf(text)),
    add(text) {
      const mark = markOf(text)
      marks = [...marks.filter((known) => known !== mark), mark].slice(-mostTexts)
      storeMarks(storage, storageKey, marks)
    },
  }
}

function storedMarks(storage: KeyValueStorage, storageKey: string): readonly string[] {
  try {
    return storage.getItem(storageKey)?.split(' ') ?? []
  } catch {
    return []
  }
}

function storeMarks(storage: KeyValueStorage, storageKey: string, marks: readonly string[]): void {
  try {
    storage.setItem(storageKey, marks.join(' '))
  } catch {
    // The text is copied or pasted all the same.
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
