// Not built yet.
import type { EntryScreen } from './entry-state'

/** The editor's text; every offset of the system counts in it. */
export function plain(screen: EntryScreen): string {
  return screen.source.textContent
}

export function esc(value: unknown): string {
  return ''
}

/** Nothing when the selection lies elsewhere. */
export function caretOffset(screen: EntryScreen): number | undefined {
  return undefined
}

export function restoreCaret(screen: EntryScreen, offset: number): void {}
