/** A stretch of one message: offsets into its text, in UTF-16 units. */
export interface SourceRange {
  readonly start: number
  readonly end: number
  /** Never written. It keeps this range and `PastedRange` apart for the compiler. */
  readonly [countedFrom]?: 'message'
}

/** A stretch of the whole pasted text, which holds the messages of many senders. */
export interface PastedRange {
  readonly start: number
  readonly end: number
  readonly [countedFrom]?: 'pasted-text'
}

declare const countedFrom: unique symbol

/** The stretch that holds them all, in whatever order they stand. */
export function rangeAround(ranges: readonly { readonly start: number; readonly end: number }[]) {
  let start = BEHIND_ALL_TEXT
  let end = BEFORE_ALL_TEXT
  for (const range of ranges) {
    if (range.start < start) start = range.start
    if (range.end > end) end = range.end
  }
  return { start, end }
}

interface Placed {
  readonly sourceRange: { readonly start: number; readonly end: number }
}

/** Sorts what stands in a text: by its start, then by its end. */
export const byPlace = ({ sourceRange: a }: Placed, { sourceRange: b }: Placed): number =>
  a.start - b.start || a.end - b.end

/**
 * Offsets that no text reaches. Infinity is no whole number: once it stands in one range, the engine keeps the offsets
 * of all ranges as floating-point numbers.
 */
export const BEHIND_ALL_TEXT = 0x3fffffff
export const BEFORE_ALL_TEXT = -BEHIND_ALL_TEXT

/** A written form as part of a pattern, where it matches only itself. Inside a class, put "-" last. */
export function escapeRegexSurface(surface: string): string {
  return surface.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
}

/** A piece that matches one of the surfaces, tried in their order. Without a surface it matches nowhere. */
export function anyOf(surfaces: Iterable<string>): string {
  const literals = Array.from(new Set(surfaces), escapeRegexSurface)
  return literals.length > 0 ? `(?:${literals.join('|')})` : '(?!)'
}

/** A long pattern, written as in a literal: line breaks, and the blanks that indent a line, are no part of it. */
export const pattern = ({ raw }: TemplateStringsArray, ...parts: readonly string[]): string =>
  String.raw({ raw: raw.map((text) => text.replace(/\n\s*/gu, '')) }, ...parts)

/** The same, ready to search with. */
export const matching =
  (flags: string) =>
  (text: TemplateStringsArray, ...parts: readonly string[]): RegExp =>
    new RegExp(pattern(text, ...parts), flags)

/*
 * The sets below are parts of patterns with the flag u. Which blank, line break or mark counts decides what an order
 * says, so sets that look alike stay apart; white space without a further word is \s.
 */

// Blanks. Each character is written out: patterns hold them hundreds of times, and \p{Zs} or [^\S\n] is slow to build.

const SPACE_SEPARATORS = ' \\u00A0\\u1680\\u2000-\\u200A\\u202F\\u205F\\u3000'

/** White space that stays on the line. */
export const INLINE_SPACE = `[\\t\\v\\f\\uFEFF${SPACE_SEPARATORS}]`
/** White space that stays on the line, where only CR and LF end one. */
export const SPACE_BUT_CR_LF = `[\\t\\v\\f\\uFEFF\\u2028\\u2029${SPACE_SEPARATORS}]`
/** Space or tab. */
export const BLANK = '[ \\t]'
/** Space, tab or the wide space of Chinese text. */
export const BLANK_OR_WIDE_SPACE = '[ \\t\\u3000]'
/** Any space of a layout, or a tab: the blanks of times, headings and pairs. */
export const LAYOUT_SPACE = `[\\t${SPACE_SEPARATORS}]`

export const WEEKDAY = '(?:星期|周)[一二三四五六日天]'
/** 8:05, 20：15 */
export const TIME_OF_DAY = '(?:[01]?\\d|2[0-3])[:：][0-5]\\d'

// Line breaks

/** One character that ends a line. */
export const LINE_BREAK_CHARACTER = '[\\r\\n\\u2028\\u2029]'
/** Where a line begins, but not below a blank one: white space behind it would go through each blank line again. */
export const ROW_START = '^(?<!^[^\\S\\n]*\\n)'
/** Found in a text of several lines. */
export const ANY_LINE_BREAK = new RegExp(LINE_BREAK_CHARACTER, 'u')
/** One line break; CR LF is one. */
export const LINE_BREAK = '(?:\\r\\n|[\\r\\n\\u2028\\u2029])'
/** One line break, where a CR alone is none. */
export const LINE_BREAK_BUT_LONE_CR = '(?:\\r?\\n|[\\u2028\\u2029])'
/** One line feed, with or without the CR before it. */
export const LINE_FEED = '(?:\\r?\\n)'
/** One character that ends a line, where CR is none. */
export const LINE_BREAK_CHARACTER_BUT_CR = '[\\n\\u2028\\u2029]'

// Marks

/** Marks that close an order inside its line. */
export const STRONG_MARK = '[。;；!！]'
/** What parts a message into strong segments: no price reaches over it. */
export const STRONG_BOUNDARY_CHARACTER = '[。;；!！\\r\\n\\u2028\\u2029]'
/** Marks that end a sentence, questions included. */
export const SENTENCE_MARK = '[。;；!！?？]'
export const HOLDS_SENTENCE_MARK = new RegExp(SENTENCE_MARK)
/** Where a sentence or its line ends. */
export const SENTENCE_OR_LINE_END = new RegExp(`${SENTENCE_MARK}|${LINE_BREAK_CHARACTER}`)
/** What may end a clause behind its amount, besides the end of the text. */
export const CLAUSE_END_CHARACTER = '[,，。.;；!！?？\\n]'
export const COLON = '[:：]'
export const ONLY_COLON = new RegExp(`^\\s*${COLON}\\s*$`, 'u')
/** Between the two halves of a pair that is written out: 05.10. */
export const EXPLICIT_SEPARATOR_CHARACTER = '[.,，、/\\\\\\-]'
/** Between the selections of a list that has its own price. */
export const SOFT_SEPARATOR_CHARACTER = '[.．。、，,·・‧⋯~～—–－\\-]'
/** The same between numbers, which people also part with an at sign. */
export const LIST_SEPARATOR_CHARACTER = '[.．。、，,·・‧⋯~～—–－@\\-]'

// Characters without a meaning of their own

/** White space, punctuation, symbol. */
export const SPACE_OR_PUNCTUATION = '[\\s\\p{P}\\p{S}]'
/** The same with the marks that sit on a character, such as those of a keycap. */
export const SPACE_OR_SIGN = '[\\s\\p{P}\\p{S}\\p{M}]'
/** The same with the joiner, which emoji are made of. */
export const DECORATION = '[\\s\\p{P}\\p{S}\\p{M}\\u200D]'
/** Decoration without white space. */
export const VISIBLE_DECORATION = '[\\p{P}\\p{S}\\p{M}\\u200D]'

// Whole texts

const PUNCTUATION_OR_SPACE_SET = '[\\s.,;!?:=+*#~\\-\\\\/|()[\\]．·，、；。！？：＋～－—–…“”‘’／（）【】]'

/** A text of nothing but white space and common punctuation. */
export const PUNCTUATION_OR_SPACE = new RegExp(`^${PUNCTUATION_OR_SPACE_SET}+$`)
/** Every run of these characters, to delete it. */
export const PUNCTUATION_OR_SPACE_CHARACTERS = new RegExp(`${PUNCTUATION_OR_SPACE_SET}+`, 'g')
/** Every run of decoration, to delete it; flags and other emoji go too. */
export const UNICODE_DECORATION_CHARACTERS = new RegExp(`${DECORATION}+`, 'gu')
/** A text of nothing but visible decoration. */
export const ROLE_FREE_UNICODE_PUNCTUATION = new RegExp(`^${VISIBLE_DECORATION}+$`, 'u')
/** What may stand between an order and its subtotal. */
export const DECLARED_SUBTOTAL_SEPARATOR_NOISE = /^[\s.,;!?:．·，、；。！？：…“”‘’]+$/
/** A text that holds a sign with which people calculate, choose or group. */
export const RESERVED_BUSINESS_SYMBOL = /[+=*/\\|\-~()[\]{}<>＋×÷／｜－—–～（）【】｛｝＜＞《》「」『』]/
/** A text of nothing but curly brackets. */
export const DECORATIVE_CURLY_BRACE = /^[{}｛｝]+$/

export const ONLY_SPACE_OR_PUNCTUATION = new RegExp(`^${SPACE_OR_PUNCTUATION}*$`, 'u')

export const ONLY_DECORATION = new RegExp(`^${DECORATION}*$`, 'u')

export const ONLY_LAYOUT_SPACE = new RegExp(`^${LAYOUT_SPACE}*$`, 'u')

export const ONLY_INLINE_SPACE = new RegExp(`^${INLINE_SPACE}*$`, 'u')

export const ONLY_SPACE_OR_SIGN = new RegExp(`^${SPACE_OR_SIGN}+$`, 'u')

export const EVERY_LINE_BREAK = new RegExp(LINE_BREAK, 'gu')

export const LINE_END_BUT_CR = new RegExp(LINE_BREAK_CHARACTER_BUT_CR, 'u')

/** More than numbers, 各, 每 and the plainest signs, or 各10，20 above other lines, 各10.08.20各20, 05 17各10，666, or 05 17，05各10，17各20. Most messages that hold no more are lists with their price. */
export const HOLDS_WORDS =
  /[^\s\d.,，、;；!！/各每]|各\d+(?:[，,] ?\d+\s*\n|\s*\/\d+\s*(?:\n|$)|\.\d\d\.\d|[，,！!\n]\s*[2568]\d+\s*$)|^(?:001|01[.、](?: \d|\d\d ))|^\d\d(?:[ .、]\d\d)+[，,] ?\d\d各\d+[，,]/

export const ANY_BRACKET = /[()（）[\]【】]/

export const isBlank = (text: string): boolean => text.trim() === ''

export const COLON_AT_LINE_END = new RegExp(`${COLON}${INLINE_SPACE}*${LINE_BREAK_CHARACTER}`, 'u')

/** Ranges with the same key are the same. */
export const rangeKey = ({ start, end }: SourceRange): string => `${start}-${end}`

export const isWithin = (token: SourceRange, range: SourceRange): boolean =>
  token.start >= range.start && token.end <= range.end

/** The text with some stretches made blank, or filled with another sign, so that nothing is found there. */
export function masked(text: string, ranges: readonly (SourceRange | PastedRange)[], sign = ' '): string {
  let [filled, read] = ['', 0]
  for (const { start, end } of ranges.toSorted((one, other) => one.start - other.start)) {
    const from = Math.min(Math.max(start, read), text.length)
    const to = Math.max(from, Math.min(end, text.length))
    filled += text.slice(read, from) + sign.repeat(to - from)
    read = to
  }
  return filled + text.slice(read)
}
