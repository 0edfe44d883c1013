import type { PastedRange } from '../language/source-text'

/** A line as it is pasted, without its break. */
export interface SourceLine extends PastedRange {
  readonly raw: string
  /** Counted from 1. */
  readonly line: number
}

/** The lines of a text, empty ones included; a break at the very end begins no line. */
export function sourceLines(sourceText: string): readonly SourceLine[] {
  const lines: SourceLine[] = []
  for (const match of sourceText.matchAll(LINE_WITH_BREAK)) {
    const raw = match[1] ?? match[0]
    lines.push({ raw, start: match.index, end: match.index + raw.length, line: lines.length + 1 })
  }
  return lines
}

const LINE_WITH_BREAK = /([^\r\n\u2028\u2029]*)(?:\r\n|[\r\n\u2028\u2029])|[^\r\n\u2028\u2029]+$/g
