// Not built yet.
import type { EntryScreen } from './entry-state'

/** 双击提交: double tap, prepare, save. */
export function startBatchSubmission(screen: EntryScreen): void {}
