// Not built yet.
import type { EntryScreen } from './entry-state'

/** Works out what of the result is shown, and draws the right half of the screen with it. */
export function applyFilter(screen: EntryScreen): void {}

export function renderRecognized(screen: EntryScreen): void {}
