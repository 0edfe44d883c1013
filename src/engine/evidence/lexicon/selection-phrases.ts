// Not built yet.

// Zodiacs.

/** Every zodiac of a text. */
export const ZODIAC_CHARACTER_PATTERN = /(?!)/dgu

/** Every look-alike of a zodiac. */
export const CONTROLLED_ZODIAC_ALIAS_REGEX = /(?!)/dgu

/** The rest of a list of zodiacs and its price, at the start of a text. */
export const CONTROLLED_ZODIAC_TRAILING_PRICING_PATTERN = /(?!)/du

/** 平鼠牛各10; groups `ping`, `zodiacs`, `amount` and, where written, `marker` and `unit`. */
export const SLOT_CONTROLLED_PING_ZODIAC_PATTERN = /(?!)/dgu

/** 平虎肖: a play written around its zodiac; groups `ping`, `zodiac`, `postfix`. */
export const PING_ZODIAC_POSTFIX_GAMEPLAY_PATTERN = /(?!)/dgu

/** 鼠牛平各10; groups `zodiacs`, `ping`. */
export const COMPACT_POSTFIX_PING_ZODIAC_PATTERN = /(?!)/dgu

/** 龙数字+05.06各10; groups `zodiacs`, `label`, `plus`. */
export const ZODIAC_ADD_EXPLICIT_NUMBER_PATTERN = /(?!)/dgu

// Colours that share a word.

/** 红绿单各10; groups `colours` and `property`. */
export const SHARED_COLOR_ATTRIBUTE_PATTERN = /(?!)/dgu

/** 单的红绿各10; groups `property`, `colours`. */
export const REVERSED_SHARED_COLOR_ATTRIBUTE_PATTERN = /(?!)/dgu

/** 红波,绿波的单各10; groups `waves`, `property`. */
export const EXPLICIT_SHARED_WAVE_ATTRIBUTE_PATTERN = /(?!)/dgu

/** 单双各10; group `pair`. */
export const COMPACT_OPPOSITE_ATTRIBUTE_PATTERN = /(?!)/dgu
