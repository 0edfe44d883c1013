// Not built yet.

// Between marker and amount.

/** A sign that may lead from a marker to its amount. */
export const GOVERNED_PRICING_CONNECTOR_ATOM_PATTERN = '[=＝/／]'

/** All that may stand between a marker and its amount. */
export const PRICING_AMOUNT_BRIDGE_PATTERN: string = '(?!)'

/** Is the whole text such a bridge? */
export const COMPLETE_PRICING_AMOUNT_BRIDGE_PATTERN = /(?!)/du

/** 各1十: all that stands behind a marker; group `operand`. */
export const MIXED_PRICING_OPERAND_PATTERN = /(?!)/dgu

/** 打10. */
export const CONTROLLED_PLAY_EMBEDDED_AMOUNT_PATTERN = /(?!)/du

// Prices.

/** 各买10, 各10, 10元各, 买10: groups `amount` and, where written, `unit`. */
export const AMOUNT_EVIDENCE_PATTERNS: readonly RegExp[] = [/(?!)/dgu, /(?!)/dgu, /(?!)/dgu, /(?!)/dgu]

/** 各10 at the end of a text. */
export const TRAILING_PER_SELECTION_PRICE_PATTERN = /(?!)/du

/** 各10肖 at the start of a text; groups `marker`, `amount`, `classifier`. */
export const ATTRIBUTE_POSTFIX_ZODIAC_PRICE_PATTERN = /(?!)/du

/** 各10门; groups `contextualPostfixPriceAmount`, `contextualPostfixPriceUnit`. */
export const CONTEXTUAL_POSTFIX_PRICE_UNIT_PATTERN = /(?!)/dgu

/** 05号10门; the same groups. */
export const CONTEXTUAL_NUMBER_LABEL_POSTFIX_PRICE_UNIT_PATTERN = /(?!)/dgu
