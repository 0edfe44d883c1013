// Not built yet.
import type { EntryScreen } from './entry-state'

/** What every change of the text sets off. */
export function scheduleSourceWork(screen: EntryScreen, text: string, startedAt?: number): void {}

/** Typing, pasting and leaving the editor. */
export function startSourceWork(screen: EntryScreen): void {}
