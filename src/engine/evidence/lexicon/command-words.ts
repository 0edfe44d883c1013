// Not built yet.

// Place.

/** 买, 下注, 打, longest first. */
export const PLACE_COMMAND_SURFACES: readonly string[] = []

/** One of them. */
export const PLACE_COMMAND_PATTERN: string = '(?!)'

/** Every one of them in a text. */
export const PLACE_COMMAND_SCAN_PATTERN = /(?!)/dgu

/** 买01: a place word before what is played. */
export const PREFIX_PLACE_COMMAND_EVIDENCE_PATTERN = /(?!)/dgu

/** 买10元: a place word before the price. */
export const PRICE_PLACE_COMMAND_EVIDENCE_PATTERN = /(?!)/dgu

/** 继续, 再: the same once more. */
export const REPEAT_PLACE_MODIFIER_PATTERN: string = '(?!)'

/** 包: a place word for whole zodiacs. */
export const DIRECT_ZODIAC_COVER_VERB_PATTERN: string = '(?!)'

// Query, cancel, refuse.

/** 查询, 查下, in the order of the language. */
export const QUERY_COMMAND_SURFACES: readonly string[] = []

/** One of them. */
export const QUERY_COMMAND_PATTERN: string = '(?!)'

/** 查询订单: a question about an order. */
export const QUERY_COMMAND_EVIDENCE_PATTERN = /(?!)/dgu

/** 撤销, 取消. */
export const CANCEL_COMMAND_PATTERN: string = '(?!)'

/** 撤, 删: they cancel only behind an order. */
export const TRAILING_CANCEL_COMMAND_PATTERN: string = '(?!)'

/** 别买, 不想买: a refusal. */
export const NEGATED_PLACE_ACTION_PATTERN = /(?!)/dgu

/** 加倍, 改成: it changes an order, and nobody can be sure how. */
export const UNRESOLVED_BUSINESS_MODIFIER_PATTERN = /(?!)/du

/** At the start of a text: a refusal or such a word. */
export const REGISTERED_ACTION_AMOUNT_BOUNDARY = /(?!)/du
