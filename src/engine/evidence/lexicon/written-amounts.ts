// Not built yet.

// Sets of characters, for use inside [ ].

/** Han digits. */
export const CHINESE_AMOUNT_DIGITS = '零〇一二两兩三四五六七八九壹贰貳叁參肆伍陆陸柒捌玖'

/** Han magnitudes. */
export const AMOUNT_MAGNITUDE_CHARACTER = '十百千万萬京垓拾佰仟'

/** All of which an amount in Han numerals is made. */
export const CHINESE_AMOUNT_CHARACTER = `${CHINESE_AMOUNT_DIGITS}${AMOUNT_MAGNITUDE_CHARACTER}`

/** All of which an amount is made. */
export const AMOUNT_CHARACTER = `0-9${CHINESE_AMOUNT_CHARACTER}`

/** Numerals that no amount may hold: their value is not sure. */
export const UNSUPPORTED_AMOUNT_NUMERALS = '廿卅卌皕貮弍弐叄参'

/** All that looks like a part of an amount. */
export const AMOUNT_ATOM_CHARACTER = `${AMOUNT_CHARACTER}${UNSUPPORTED_AMOUNT_NUMERALS}`

// Pieces of patterns. None has a group of its own.

/** 10, 10.5, 1,000, 五十, 1.5万: an amount as people write it. */
export const AMOUNT_TEXT: string = '(?!)'

/** l0 for 10, 千五 for 1500. */
export const CONTROLLED_AMOUNT_ALIAS_PATTERN: string = '(?!)'

/** An amount, or else one of its look-alikes. */
export const CONTROLLED_AMOUNT_VALUE_PATTERN: string = '(?!)'

/** A look-ahead: here a price has ended. */
export const LOCAL_PRICE_END: string = '(?!)'

/** 合计, 共, 总: what opens a total. */
export const DECLARED_TOTAL_HEAD: string = '(?!)'

/** 元, 文, 斤: a money unit. */
export const UNIT_TEXT: string = '(?!)'

/** 个, 注, 组: they count things and never money. */
export const NON_AMOUNT_QUANTITY_UNIT_TEXT: string = '(?!)'

// Surfaces and tests.

/** The money units that the language knows. */
export const ONTOLOGY_MONEY_UNITS: readonly string[] = []

/** A unit behind a price only where the context says so. */
export const CONTEXTUAL_POSTFIX_PRICE_UNIT_SURFACES: ReadonlySet<string> = new Set(['门'])

/** At the start of a text: the amount before it has ended. */
export const GROUPED_AMOUNT_BOUNDARY = /(?!)/du

/** The value of a written amount; NaN where it has none. */
export function chineseAmountValue(text: string): number {
  return Number.NaN
}

/** The same, and 负20, l0 and 千五 too. */
export function semanticAmountValue(text: string): number {
  return chineseAmountValue(text)
}

/** 12 and 01.02.03 read like an amount and may be numbers. */
export function isPossibleNumberPoolAmount(raw: string): boolean {
  return false
}
