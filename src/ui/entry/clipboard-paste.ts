// Not built yet.
import type { EntryScreen } from './entry-state'

/** One attempt by itself. */
export async function pasteFromClipboard(screen: EntryScreen): Promise<void> {}

/** Two attempts, 250 and 900 ms from now. */
export function scheduleClipboardPaste(screen: EntryScreen): void {}

/** 粘贴 and 清空. */
export function startClipboardPaste(screen: EntryScreen): void {}
