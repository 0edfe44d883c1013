import { countWhile } from '../../language/lists'
import type { PastedRange } from '../../language/source-text'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'

export function placeOf(item: SemanticOrder | ClassifiedMessage): PastedRange {
  const { sourceStart: start = 0, sourceEnd: end = start } = item
  return ('businessSourceRange' in item && item.businessSourceRange) || { start, end }
}

/** The place of the message that holds it, among all; -1 for what stands before the first. */
export const messageIndexAt = (messages: SemanticRecognitionSession['orderGroups'], start = 0): number =>
  countWhile(messages, ({ sourceStart }) => sourceStart <= start) - 1

/** Each question in a line reads it whole. */
export const LONGEST_LINE = 500
