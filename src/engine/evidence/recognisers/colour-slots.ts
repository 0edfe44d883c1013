import type { KnowledgeId } from '../../language/knowledge-ids'
import { LatePattern } from '../../language/late-pattern'
import { type SourceRange, SPACE_OR_SIGN } from '../../language/source-text'
import { normalizeSemanticSlotValue } from '../../numbers/slot-values'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import { EACH_MARKER, EQUIVALENT_PER_SELECTION_MARKER_RUN } from '../lexicon/pricing-markers'
import { AMOUNT_TEXT, UNIT_TEXT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured, capturedIfAny, strongSegmentEnd } from '../scan-text'

/** 兰大各10, 篮波10元一个: 兰 and 篮 are 蓝 where a price proves it. */
export function colourSlots(scan: Scan): void {
  orchidForBlue(scan)
  basketForBlue(scan)
}

/** A piece of a pattern: what may stand between a colour and the word that governs it. */
export const controlledColorNearShapeBridge = `${SPACE_OR_SIGN}*`

/** 兰大各10 is 蓝大. In 兰波大各10, 兰 is the wave and 大 an attribute of its own. */
function orchidForBlue(scan: Scan): void {
  const matches = matchAllWhen(scan.scanText, scan.scanCharacters.has('兰'), ORCHID_BEFORE_PRICE)
  for (const match of matches) {
    if (capturedIfAny(match, 'wave')) continue
    pushBlue(scan, captured(match, 'slot'), captured(match, 'property').text, 'ontology.attribute.compound-near-shape')
  }
  for (const match of matches) pushBlue(scan, captured(match, 'colour'), '波')
}

const ORCHID_BEFORE_PRICE = new LatePattern(
  `(?<slot>(?<colour>兰)(?<wave>波)?(?<property>[大小单双]))(?=[数号]?\\s*${EACH_MARKER})`,
  'dgu',
)

/** 篮大各10 and 篮大10元一个 are 蓝大; 篮球 is none. */
function basketForBlue(scan: Scan): void {
  const { scanText } = scan
  for (const match of matchAllWhen(scanText, scan.scanCharacters.has('篮'), BASKET)) {
    const slot = captured(match, 'slot')
    const rest = scanText.slice(slot.end, strongSegmentEnd(scanText, slot.end))
    const known = normalizeSemanticSlotValue('attribute', slot.text)
    if (!known || !PRICE_OF_COLOUR.test(rest)) continue

    pushBlue(scan, slot, captured(match, 'property').text, known.knowledgeId)
  }
}

const BASKET = /(?<slot>篮(?<property>[波大小单双]))/dgu

/** 各10, or 10元一个. */
const PRICE_OF_COLOUR = new LatePattern(
  `^${controlledColorNearShapeBridge}(?:` +
    `${EQUIVALENT_PER_SELECTION_MARKER_RUN}${controlledColorNearShapeBridge}${AMOUNT_TEXT}|` +
    `${AMOUNT_TEXT}(?:\\s*${UNIT_TEXT})?${controlledColorNearShapeBridge}一[个号数码只])`,
  'u',
)

function pushBlue(scan: Scan, range: SourceRange, property: string, ...proof: KnowledgeId[]): void {
  const knowledgeIds = [kindOfAttribute(property), 'ontology.attribute.controlled-color-slot', ...proof] as const
  scan.board.push('属性', range, `蓝${property}`, knowledgeIds)
}

function kindOfAttribute(property: string): KnowledgeId {
  if (property === '波') return 'ontology.attribute.wave'
  return /[单双]/u.test(property)
    ? 'attribute.intersection.compact-color-parity'
    : 'attribute.intersection.compact-color-size'
}
