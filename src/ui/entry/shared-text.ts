// Not built yet.
import type { EntryScreen } from './entry-state'

/** Text from another app takes the place of what stands in the editor, as soon as that may be. */
export function acceptSharedText(screen: EntryScreen, text: string, id?: string): void {}
