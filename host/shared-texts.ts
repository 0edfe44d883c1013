import { createHash } from 'node:crypto'
import { mkdirSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs'
import { join } from 'node:path'

export interface SharedText {
  readonly id: string
  readonly text: string
}

/** An inbox, emptied on receipt. */
export interface SharedTexts {
  /** In order of arrival. */
  waiting(): readonly SharedText[]
  acknowledge(id: string): void
}

export function openSharedTexts(folder: string): SharedTexts {
  mkdirSync(folder, { recursive: true })
  const files = () =>
    filesByAge(folder).map(({ path, timeMs }) => {
      const text = readFileSync(path, 'utf8')
      // A file that is written anew under its old name is another text, and has a receipt of its own.
      const id = createHash('sha256').update(`${path}\n${timeMs}\n${text}`).digest('hex')
      return { id, text, path }
    })

  return {
    waiting: () => files().map(({ id, text }) => ({ id, text })),
    acknowledge(id) {
      const received = files().find((file) => file.id === id)
      if (received) rmSync(received.path)
    },
  }
}

/** What the user put into a folder, the oldest first. Hidden files are not his. */
export function filesByAge(folder: string): readonly { readonly path: string; readonly timeMs: number }[] {
  return readdirSync(folder, { withFileTypes: true })
    .filter((entry) => entry.isFile() && !entry.name.startsWith('.'))
    .map(({ name }) => ({ path: join(folder, name), timeMs: statSync(join(folder, name)).mtimeMs }))
    .sort((one, other) => one.timeMs - other.timeMs || (one.path < other.path ? -1 : 1))
}
