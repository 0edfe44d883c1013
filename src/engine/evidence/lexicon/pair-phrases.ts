// Not built yet.

// Around a pair of number and amount.

/** A text that ends with a price marker. */
export const LOCAL_PAIR_PRECEDED_BY_EACH_PATTERN = /(?!)/du

/** =10 at the start of a text. */
export const LOCAL_PAIR_FOLLOWED_BY_EQUAL_AMOUNT_PATTERN = /(?!)/du

/** -10 at the start of a text. */
export const LOCAL_PAIR_FOLLOWED_BY_COMPETING_AMOUNT_PATTERN = /(?!)/du

/** 号 or a price marker at the start of a text. */
export const NUMBER_LABEL_SELECTION_CONTINUATION_PATTERN = /(?!)/du

/** 斤 or 个 at the start of a text; group `unit`. */
export const TRAILING_UNIT_PATTERN = /(?!)/du

// Numbers in other writings, and their price.

/** l0元; groups `amount`, `unit`; the unit is no part of the match. */
export const CONTROLLED_TEN_AMOUNT_PATTERN = /(?!)/dgu

/** A text that ends with a price marker and separators. */
export const CONTROLLED_AMOUNT_PRECEDED_BY_EACH_PATTERN = /(?!)/du

/** Every number in another writing. */
export const CONTROLLED_NUMBER_ALIAS_REGEX = /(?!)/dgu

/** A text that ends with a number of a list. */
export const CONTROLLED_NUMBER_PREVIOUS_ITEM_PATTERN = /(?!)/du

/** The next number of a list, at the start of a text. */
export const CONTROLLED_NUMBER_NEXT_ITEM_PATTERN = /(?!)/du

/** 号, 03号各10: the rest of a list and its price, at the start of a text. */
export const CONTROLLED_NUMBER_TRAILING_PRICING_PATTERN = /(?!)/du

/** 各10 at the start of a text. */
export const CONTROLLED_NUMBER_CONTINUED_PRICE_PATTERN = /(?!)/du

/** The whole text is the rest of a list and its marker. */
export const CONTROLLED_NUMBER_TRAILING_UNPRICED_MARKER_PATTERN = /(?!)/du

/** 4802各10 is 48 and 02; group `numbers`. */
export const CONCATENATED_TWO_NUMBER_PATTERN = /(?!)/dgu

// Prices, counts and stray words.

/** A text that ends with what "=" may price. */
export const EQUALITY_LEFT_SELECTION_PATTERN = /(?!)/du

/** 、05号=10 at the start of a text. */
export const EQUALITY_FOLLOWING_OWNED_PRICE_PATTERN = /(?!)/du

/** The whole text is an amount with what belongs to it. */
export const COMPLETE_LOCAL_PRICE_OPERAND_PATTERN = /(?!)/du

/** 各10号: 号 means nothing here; group `label`. */
export const TRAILING_AMOUNT_NUMBER_LABEL_PATTERN = /(?!)/dgu

/** 各10abc; groups `amount`, `noise`. */
export const TRAILING_SLOT_NOISE_PATTERN = /(?!)/dgu

/** 共3组10; group `count`. */
export const DECLARED_FIXED_GROUP_COUNT_PATTERN = /(?!)/dgu

/** 三组各10; group `count`. */
export const CONTEXTUAL_DECLARED_FIXED_GROUP_COUNT_PATTERN = /(?!)/dgu

/** 05斤各10; group `number`. */
export const REVERSED_SELECTION_UNIT_BEFORE_PRICING_PATTERN = /(?!)/dgu

/** 各斤10; groups `unit`, `amount`. */
export const UNIT_BEFORE_AMOUNT_PATTERN = /(?!)/dgu

/** 各10件; groups `marker`, `amount`, `unit`. */
export const CONTEXTUAL_JIAN_UNIT_PATTERN = /(?!)/dgu

/** 门(新澳); group `region`. */
export const REGION_WRAPPER_PATTERN = /(?!)/dgu

/** 各12/50: the number behind a price marker is an amount. */
export function selectionConflictsWithExplicitPricingAmount(
  pair: { readonly selectionStart: number },
  scanText: string,
): boolean {
  return false
}
