import { semanticBusinessLanguageTerms, surfacesWithId } from '../../language/language-ontology'
import { LatePattern } from '../../language/late-pattern'
import { anyOf, SPACE_BUT_CR_LF } from '../../language/source-text'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { numberAttributeRecognitionNames } from '../../numbers/number-groups'
import { normalizeSemanticSlotValue, semanticControlledAliasSurfaces } from '../../numbers/slot-values'
import { longestFirst } from '../../numbers/surface-order'
import { ZODIAC_ATTRIBUTE_WORDS } from '../../numbers/zodiac-aliases'

const hasOneCharacter = (surface: string): boolean => surface.length === 1
const hasSeveralCharacters = (surface: string): boolean => !hasOneCharacter(surface)

// Zodiacs. The pieces of patterns in this file are one unit each and capture nothing.

/** The zodiac characters, for use inside [ ]. */
export const ZODIACS = semanticBusinessLanguageTerms('selection-entity', 'direct')
  .filter((surface) => surface.length === 1)
  .join('')

const ZODIAC_LOOK_ALIKES = semanticControlledAliasSurfaces('zodiac')

/** Characters that people take for a zodiac, for use inside [ ]: 免 for 兔. */
export const CONTROLLED_ZODIAC_ALIAS_CHARACTERS = ZODIAC_LOOK_ALIKES.filter(hasOneCharacter).join('')

/** A look-alike of a zodiac. */
export const CONTROLLED_ZODIAC_ALIAS_PATTERN = anyOf(ZODIAC_LOOK_ALIKES)

/** A zodiac or a look-alike. */
export const ZODIAC_SELECTION_ATOM_PATTERN = `(?:${CONTROLLED_ZODIAC_ALIAS_PATTERN}|[${ZODIACS}])`

// Attributes.

const NUMBER_GROUPS = numberAttributeRecognitionNames()
const OTHER_SPELLINGS = semanticControlledAliasSurfaces('attribute')

/**
 * 红波, 大单, 家禽: an attribute of more than one character; 5门 not inside 05门. 篮波 is read where its place proves it.
 */
export const ATTRIBUTE_DIRECT_PATTERN = attributeDirectPattern()

function attributeDirectPattern(): string {
  const surfaces = longestFirst([
    ...semanticBusinessLanguageTerms('attribute', 'direct'),
    ...OTHER_SPELLINGS.filter((surface) => hasSeveralCharacters(surface) && !/^篮[波大小单双]$/u.test(surface)),
    ...NUMBER_GROUPS.filter(hasSeveralCharacters),
    ...ZODIAC_ATTRIBUTE_WORDS.filter(hasSeveralCharacters),
  ])
  const beginsWithDigit = (surface: string): boolean => /^\d/.test(surface)
  const others = surfaces.filter((surface) => !beginsWithDigit(surface))
  return `(?:(?<!\\d)${anyOf(surfaces.filter(beginsWithDigit))}|${anyOf(others)})`
}

/** 大, 单, 金: an attribute of one character. */
export const SINGLE_ATTRIBUTE_PATTERN = anyOf(
  [...NUMBER_GROUPS, ...ZODIAC_ATTRIBUTE_WORDS, ...surfacesWithId('ontology.attribute.short')].filter(hasOneCharacter),
)

/** 家禽, 野兽: a word for several zodiacs. */
export const ZODIAC_ATTRIBUTE_ALIAS_PATTERN = anyOf(longestFirst(ZODIAC_ATTRIBUTE_WORDS.filter(hasSeveralCharacters)))

/** 大号, 小号. */
export const PACKAGE_NUMBER_SIZE_CLASSIFIER_PATTERN = anyOf(
  OTHER_SPELLINGS.filter(
    (surface) =>
      /^[大小]号$/u.test(surface) &&
      /^[大小]数$/u.test(normalizeSemanticSlotValue('attribute', surface)?.normalizedValue ?? ''),
  ),
)

/** 全部 before an attribute. */
export const ATTRIBUTE_FULL_SET_QUANTIFIER_PATTERN = anyOf(
  longestFirst(surfacesWithId('ontology.selection.attribute-full-set-quantifier')),
)

/** All numbers of what stands before it. */
export const PACKAGE_EXPLICIT_SELECTION_PATTERN = anyOf(['包号', '包数', '包码'])

const NUMERAL = `[0-9${HAN_NUMERALS}]`

/** An attribute, or a number with 尾 or 头. */
export const NUMBER_ATTRIBUTE_SLOT_PATTERN = new LatePattern(
  `${ATTRIBUTE_DIRECT_PATTERN}|(?<!${NUMERAL})${NUMERAL}+${SPACE_BUT_CR_LF}*[尾头]`,
  'dgu',
)

// Numbers in other writings, and words with a role.

const HAN_NUMBER = new RegExp(`^[${HAN_NUMERALS}]+$`, 'u')
const NUMBER_LOOK_ALIKES = semanticControlledAliasSurfaces('number').filter((surface) => !HAN_NUMBER.test(surface))

/** 十二, l5: what may be a number. Han numerals count as a whole: 十二 is never 十. */
export const CONTROLLED_NUMBER_CANDIDATE_PATTERN = `(?:[${HAN_NUMERALS}]+(?![${HAN_NUMERALS}])|${anyOf(NUMBER_LOOK_ALIKES)})`

/** Every word with a business role of its own, longest first: none of them merely connects. */
export const IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES: readonly string[] = longestFirst(
  new Set([
    ...(
      ['region', 'gameplay', 'selection-entity', 'attribute', 'pricing-basis', 'amount-unit', 'command'] as const
    ).flatMap((category) => semanticBusinessLanguageTerms(category)),
    ...NUMBER_GROUPS,
    ...ZODIAC_ATTRIBUTE_WORDS,
    ...ZODIACS,
    ...'各每逐按数号肖尾元米斤枚百千万亿',
  ]),
)

/** A sign, also where it is written with another character. */
export const ANY_ZODIAC = `[${ZODIACS}${CONTROLLED_ZODIAC_ALIAS_CHARACTERS}]`
