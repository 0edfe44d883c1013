// Not built yet.
import type { PastedRange } from '../language/source-text'

/** How times are written in copied chats. All but the hint are asked on the glyph view of a text. */
export const MESSAGE_TIME_GRAMMAR = {
  /** The whole text is a time stamp, bare or in matching brackets. */
  timestamp: /(?!)/u,
  /** The whole text is a time stamp in brackets that do not match. */
  unprovenWrapped: /(?!)/u,
  /** The text begins with a date. */
  datePrefix: /(?!)/u,
  /** The whole text is a clock without date. */
  clockOnly: /(?!)/u,
  /** A digit before a colon: the cheap question that comes first, on the text as written. */
  clockHint: /(?!)/u,
} as const satisfies Readonly<Record<string, RegExp>>

/** Every time stamp behind a blank or in brackets that a blank or the end follows, from left to right. */
export function qqClocks(glyphView: string): readonly PastedRange[] {
  return []
}

/** 下午 3:20, 昨天 12:01: a whole text that nobody can take for a bet. */
export const SELF_IDENTIFYING_TIMESTAMP_PATTERN = /(?!)/u

/** The cheap question before that. */
export const SELF_IDENTIFYING_TIME_HINT = /(?!)/u

/** The text with digits, colons and strokes in their narrow form, place for place. */
export function messageTimestampGlyphView(value: string): string {
  return value
}
