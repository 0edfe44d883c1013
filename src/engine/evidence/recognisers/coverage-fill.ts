// Not built yet.
import type { Scan } from '../scan-setup'

/** A token for every character. */
export function coverageFill(scan: Scan): void {
  fillGaps(scan)
}

/** What no step has read becomes noise, so that from here on no text is lost. */
function fillGaps({ board, sourceText }: Scan): void {
  const fill = (start: number, end: number) =>
    board.append({ kind: '噪声', start, end, normalized: sourceText.slice(start, end) })

  let covered = 0
  for (const { start, end } of board.tokens.toSorted((a, b) => a.start - b.start || a.end - b.end)) {
    if (start > covered) fill(covered, start)
    covered = Math.max(covered, end)
  }
  if (covered < sourceText.length) fill(covered, sourceText.length)
}
