// Not built yet.

// Zodiacs.

/** The zodiac characters, for use inside [ ]. */
export const ZODIACS: string = ''

/** Characters that people take for a zodiac, for use inside [ ]: 免 for 兔. */
export const CONTROLLED_ZODIAC_ALIAS_CHARACTERS: string = ''

/** A look-alike of a zodiac. */
export const CONTROLLED_ZODIAC_ALIAS_PATTERN: string = '(?!)'

/** A zodiac or a look-alike. */
export const ZODIAC_SELECTION_ATOM_PATTERN: string = '(?!)'

// Attributes.

/** 红波, 大单, 家禽: an attribute of more than one character. */
export const ATTRIBUTE_DIRECT_PATTERN: string = '(?!)'

/** 大, 单, 红: an attribute of one character. Empty when there is none. */
export const SINGLE_ATTRIBUTE_PATTERN: string = '(?!)'

/** 家禽, 野兽: a word for several zodiacs. */
export const ZODIAC_ATTRIBUTE_ALIAS_PATTERN: string = '(?!)'

/** 大号, 小号. */
export const PACKAGE_NUMBER_SIZE_CLASSIFIER_PATTERN: string = '(?!)'

/** 全部 before an attribute. */
export const ATTRIBUTE_FULL_SET_QUANTIFIER_PATTERN: string = '(?!)'

/** All numbers of what stands before it. */
export const PACKAGE_EXPLICIT_SELECTION_PATTERN = '包号|包数|包码'

/** An attribute, or a number with 尾 or 头. */
export const NUMBER_ATTRIBUTE_SLOT_PATTERN = /(?!)/dgu

// Numbers in other writings, and words with a role.

/** 十二, l5: what may be a number. */
export const CONTROLLED_NUMBER_CANDIDATE_PATTERN: string = '(?!)'

/** Every word with a business role of its own, longest first: none of them merely connects. */
export const IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES: readonly string[] = []
