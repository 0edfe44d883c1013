// Not built yet.

/** 虎狗买特肖10: groups `selections`, `action`, `gameplay`, `amount` and, where written, `unit`. */
export const DIRECT_ZODIAC_SELECTION_BEFORE_ACTION_PATTERN = /(?!)/dgu

/** 买特肖虎狗10: the same groups. */
export const DIRECT_ZODIAC_ACTION_BEFORE_SELECTION_PATTERN = /(?!)/dgu

/** 虎狗特肖买10: the same groups. */
export const DIRECT_ZODIAC_SELECTION_GAMEPLAY_BEFORE_ACTION_PATTERN = /(?!)/dgu

/** Does an action hold 再 or the like? */
export const REPEAT_PLACE_MODIFIER_TEST_PATTERN = /(?!)/du

/** Does an action hold 包? */
export const DIRECT_ZODIAC_COVER_VERB_TEST_PATTERN = /(?!)/du
