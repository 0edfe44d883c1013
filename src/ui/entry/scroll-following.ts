// Not built yet.
import type { EntryScreen } from './entry-state'

/** Both sides stay level. */
export function startScrollFollowing(screen: EntryScreen): void {}
