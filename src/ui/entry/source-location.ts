// Not built yet.
import type { EntryScreen, LocationLabel } from './entry-state'

/** A place shown in the source. */
export function locateSourceRange(screen: EntryScreen, start: number, end: number, label: LocationLabel): void {}
