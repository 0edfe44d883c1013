import { LatePattern, type Pattern } from '../../language/late-pattern'
import { SEMANTIC_NEUTRAL_CONNECTOR_ATOM_PATTERN } from '../../language/neutral-connectors'
import { surfacesOf } from '../../language/ontology/ontology-entry'
import { anyOf, BLANK, COLON, pattern } from '../../language/source-text'
import { longestFirst } from '../../numbers/surface-order'
import {
  COMPOSITION_PRICING_BY_SURFACE,
  EACH_MARKER,
  PER_SELECTION_MARKER,
  ZODIAC_POST_PRICE_CLASSIFIER,
} from './pricing-markers'
import {
  AMOUNT,
  AMOUNT_CHARACTER,
  AMOUNT_TEXT,
  NON_AMOUNT_QUANTITY_UNIT_TEXT,
  UNIT,
  UNIT_TEXT,
} from './written-amounts'

// Between marker and amount.

/** A sign that may lead from a marker to its amount. */
export const GOVERNED_PRICING_CONNECTOR_ATOM_PATTERN = '[=/]'

/** All that may stand between a marker and its amount. Each character fits in one place only, else long runs hang. */
export const PRICING_AMOUNT_BRIDGE_PATTERN = `(?:${[
  `(?:[\\s.,，]|${GOVERNED_PRICING_CONNECTOR_ATOM_PATTERN}|(?![\\s,，])${SEMANTIC_NEUTRAL_CONNECTOR_ATOM_PATTERN})*`,
  `${BLANK}*(?:${COLON}|[-—–])${BLANK}*`,
].join('|')})`

/** Is the whole text such a bridge? */
export const COMPLETE_PRICING_AMOUNT_BRIDGE_PATTERN = new LatePattern(`^${PRICING_AMOUNT_BRIDGE_PATTERN}$`, 'du')

/** 各1十: all that stands behind a marker; group `operand`. */
export const MIXED_PRICING_OPERAND_PATTERN = new LatePattern(
  `${EACH_MARKER}${SEMANTIC_NEUTRAL_CONNECTOR_ATOM_PATTERN}*(?<operand>[${AMOUNT_CHARACTER}]+(?:\\.\\d+)?)`,
  'dgu',
)

// Prices.

/** 5个 counts five things. In 5组各 组 belongs to the next marker, and 5个字给我 ends an order. */
const NON_PRICING_QUANTITY_AFTER_AMOUNT_PATTERN = `(?!个字给我)(?!${anyOf(
  [...COMPOSITION_PRICING_BY_SURFACE.keys()].filter((surface) => /^[个注组门]./u.test(surface)),
)})${NON_AMOUNT_QUANTITY_UNIT_TEXT}`

const GAP = '[\\s.,]*'

/** 各10: groups `amount` and, where written, `unit`. */
export const MARKED_AMOUNT_PATTERN = new LatePattern(
  pattern`
    ${EACH_MARKER}${PRICING_AMOUNT_BRIDGE_PATTERN}
    (?!${AMOUNT_TEXT}\s*${NON_PRICING_QUANTITY_AFTER_AMOUNT_PATTERN})
    ${AMOUNT}${GAP}${UNIT}?
  `,
  'dgu',
)

/** 10元, 10元各: the same groups. In 03元10 and 19#8 the first number is rather what is played. */
export const AMOUNT_AND_UNIT_PATTERN = new LatePattern(
  `(?<!0)(?!0\\d\\s*${UNIT_TEXT}[\\s,，]*\\d)${AMOUNT}${GAP}${UNIT}(?<!#(?=\\d))(?:${GAP}${EACH_MARKER})?`,
  'dgu',
)

/** 各10, 10元各, 买10: the same groups. */
export const AMOUNT_EVIDENCE_PATTERNS: readonly Pattern[] = [
  MARKED_AMOUNT_PATTERN,
  AMOUNT_AND_UNIT_PATTERN,
  new RegExp(`(?:买|下注)\\s*${AMOUNT}${GAP}${UNIT}?(?=[\\s，,。;；]|$)`, 'dgu'),
]

/** 各10 at the end of a text. */
export const TRAILING_PER_SELECTION_PRICE_PATTERN = new LatePattern(
  `${PER_SELECTION_MARKER}${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT_TEXT}\\s*$`,
  'du',
)

/** 各10肖 at the start of a text; groups `marker`, `amount`, `classifier`. */
export const ATTRIBUTE_POSTFIX_ZODIAC_PRICE_PATTERN = new LatePattern(
  `^\\s*(?<marker>${EACH_MARKER})\\s*${AMOUNT}\\s*` +
    `(?<classifier>${anyOf(longestFirst(surfacesOf(ZODIAC_POST_PRICE_CLASSIFIER)))})(?=$|[\\s,，;；。])`,
  'du',
)
