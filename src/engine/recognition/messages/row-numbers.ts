import { GAMEPLAY_VOCABULARY_PATTERN } from '../../evidence/lexicon/gameplay-words'
import type { SourceRange } from '../../language/source-text'

/**
 * 1. 05.17各10 above 2. 平特鸡100: what counts the rows is no selection. Where no row begins with a play, each may also be a
 * list of numbers, and the scan decides.
 */
export function rowNumbersIn(text: string): readonly SourceRange[] {
  const rows = Array.from(text.matchAll(ROW))
  const isCounted = rows.length > 1 && rows.every(({ 1: ordinal }, place) => Number(ordinal) === place + 1)
  if (!isCounted || !rows.some(({ 2: play }) => play)) return []
  return rows.map(({ index, 0: opening }) => ({ start: index, end: index + opening.length }))
}

const ROW = new RegExp(
  `^[^\\S\\r\\n]*([1-9]\\d?)[.．、)）](?=[^\\S\\r\\n]*(?:((?:复式)?(?:${GAMEPLAY_VOCABULARY_PATTERN}|包))|\\S))`,
  'gmu',
)
