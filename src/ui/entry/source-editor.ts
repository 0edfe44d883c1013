// Not built yet.
import type { EntryScreen } from './entry-state'

/** Inserts at the caret; false when the editor did not take it. */
export function insertPlainSourceText(screen: EntryScreen, text: string): boolean {
  return false
}

/** Draws the text anew, with the mark of the located range. */
export function markSource(screen: EntryScreen, text: string, keepCaret = true): void {}
