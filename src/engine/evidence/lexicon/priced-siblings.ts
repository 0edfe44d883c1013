// Not built yet.

/** 01.02各10 and 虎.狗各5, in this order: groups `selections`, `marker`, `amount` and, where written, `gameplay` and `unit`. */
export const EXPLICIT_PRICING_SIBLING_PATTERNS: readonly RegExp[] = [/(?!)/dgu, /(?!)/dgu]

/** 虎.狗, 红波, 1.2尾: a list of all but numbers. */
export const EXPLICIT_PRICING_SIBLING_SELECTION: string = '(?!)'

/** What stands between two numbers of a list. */
export const EXPLICIT_PRICING_SIBLING_LIST_SEPARATOR: string = '(?!)'

/** 01/20 before 05: a pair with its own price inside a list. */
export const EXPLICIT_PRICING_SIBLING_PRICED_PAIR = /(?!)/dgu

/** A play before the list; group `gameplay`. */
export const EXPLICIT_PRICING_SIBLING_PRECEDING_GAMEPLAY = /(?!)/dgu

/** Does a text already hold a price? */
export const EXPLICIT_PRICING_SIBLING_PRECEDING_PRICE = /(?!)/du
