import { createHash } from 'node:crypto'
import { mkdirSync, readdirSync, rmSync, statSync } from 'node:fs'
import { basename, join } from 'node:path'
import { readTextFile } from './text-files'

export interface SharedText {
  readonly id: string
  readonly text: string
}

/** An inbox, emptied on receipt. */
export interface SharedTexts {
  /** In order of arrival. */
  waiting(): readonly SharedText[]
  /** Why other files stay where they are, a sentence each. */
  refused(): readonly string[]
  acknowledge(id: string): void
}

/** More than an evening of chats; the editor would take minutes over it. */
const MOST_CHARACTERS = 200_000

export function openSharedTexts(folder: string): SharedTexts {
  mkdirSync(folder, { recursive: true })
  const files = () => filesByAge(folder).map(({ path, timeMs }) => ({ path, timeMs, ...readShared(path) }))
  const texts = () =>
    files().flatMap(({ path, timeMs, text }) => {
      if (text === undefined) return []
      // A file that is written anew under its old name is another text, and has a receipt of its own.
      return [{ id: createHash('sha256').update(`${path}\n${timeMs}\n${text}`).digest('hex'), text, path }]
    })

  return {
    waiting: () => texts().map(({ id, text }) => ({ id, text })),
    refused: () =>
      files().flatMap(({ path, refusal }) =>
        refusal ? [`${basename(path)}${refusal}，未读取，文件仍在shared文件夹`] : [],
      ),
    acknowledge(id) {
      const received = texts().find((file) => file.id === id)
      if (received) rmSync(received.path)
    },
  }
}

/** A file that cannot be read holds back no other. */
function readShared(path: string): { readonly text?: string; readonly refusal?: string } {
  try {
    const text = readTextFile(path)
    if (text === undefined) return { refusal: '不是文本文件' }
    return text.length > MOST_CHARACTERS ? { refusal: '超过20万字' } : { text }
  } catch {
    return { refusal: '无法打开' }
  }
}

/** What the user put into a folder, the oldest first. Hidden files are not his. */
export function filesByAge(folder: string): readonly { readonly path: string; readonly timeMs: number }[] {
  return readdirSync(folder, { withFileTypes: true })
    .filter((entry) => entry.isFile() && !entry.name.startsWith('.'))
    .map(({ name }) => ({ path: join(folder, name), timeMs: statSync(join(folder, name)).mtimeMs }))
    .sort((one, other) => one.timeMs - other.timeMs || (one.path < other.path ? -1 : 1))
}
