import { oncePer } from '../../language/once-per'
import { EVERY_LINE_BREAK, LINE_BREAK, type SourceRange } from '../../language/source-text'
import type { ClauseMessage } from '../clause-message'

/** The lines of a message; a play word that a line break runs through keeps its lines together. */
export const gameplayAtomicPhysicalLineRanges = oncePer(
  ({ sourceText, tokens }: ClauseMessage): readonly SourceRange[] => {
    const brokenGameplays = tokens.filter(({ kind, raw }) => kind === '玩法' && ANY_LINE_BREAK.test(raw))
    const lines: SourceRange[] = []
    let start = 0
    for (const { index, 0: lineBreak } of sourceText.matchAll(EVERY_LINE_BREAK)) {
      const next = index + lineBreak.length
      if (brokenGameplays.some((gameplay) => gameplay.start < index && gameplay.end > next)) continue

      lines.push({ start, end: index })
      start = next
    }
    return [...lines, { start, end: sourceText.length }]
  },
)

const ANY_LINE_BREAK = new RegExp(LINE_BREAK, 'u')
