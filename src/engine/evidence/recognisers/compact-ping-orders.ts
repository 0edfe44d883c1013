import { LatePattern } from '../../language/late-pattern'
import { SEMANTIC_NEUTRAL_CONNECTOR_ATOM_PATTERN } from '../../language/neutral-connectors'
import { ANY_LINE_BREAK, LAYOUT_SPACE, ONLY_LAYOUT_SPACE } from '../../language/source-text'
import { hasKnowledge } from '../evidence-token'
import { ANY_ZODIAC, ZODIAC_SELECTION_ATOM_PATTERN } from '../lexicon/attribute-words'
import { PING_TE_ZODIAC_PATTERN } from '../lexicon/gameplay-words'
import { execWithLexicalPreflight, matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { NUMBER_LABEL_SELECTION_CONTINUATION_PATTERN } from '../lexicon/pair-phrases'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { SLOT_CONTROLLED_PING_ZODIAC_PATTERN } from '../lexicon/selection-phrases'
import { AMOUNT_AND_UNIT, LOCAL_PRICE_END, PRICE_TEXT, semanticAmountValue } from '../lexicon/written-amounts'
import { gameplayBegunBefore, pricingRangeFrom, type Scan } from '../scan-setup'
import { type Captured, captured, capturedIfAny, strongSegmentEnd } from '../scan-text'
import { isPrice, pushPrice } from './shared-context'

/** 鼠10平, 平鼠牛10, 10平鼠, 鼠马各平10: beside priced zodiacs 平 is the play 平特一肖. */
export function compactPingOrders(scan: Scan): void {
  if (!scan.hasZodiacSurface || !scan.scanCharacters.has('平')) return

  pingBehindPrice(scan)
  pingBeforeZodiacs(scan)
  pingBesidePrice(scan)
}

const ZODIAC = ZODIAC_SELECTION_ATOM_PATTERN
const NOT_INSIDE_WORD = '(?<![\\p{L}\\p{N}])'
const END = '(?:[,;；!！?？\\n]|$)'

/** 鼠10平, 鼠10平特, 鼠马各10平. Without a marker, 10 would be the price of the last zodiac alone. */
function pingBehindPrice(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.scanText, PING_BEHIND_PRICE)) {
    const hasMarker = capturedIfAny(match, 'marker') !== undefined
    const zodiacs = captured(match, 'zodiacs').text.match(ZODIAC_CHARACTERS) ?? []
    const value = semanticAmountValue(captured(match, 'amount').text)
    if ((zodiacs.length > 1 && !hasMarker) || !Number.isFinite(value)) continue

    pushPingBehindPrice(scan, match, value > 0)
    pushPingPrice(scan, match)
  }
}

const ZODIAC_CHARACTERS = new RegExp(ANY_ZODIAC, 'gu')

// Only the first zodiac begins a list, else a long one would be read again from each of them.
const PING_BEHIND_PRICE = new LatePattern(
  `(?=${ZODIAC})${NOT_INSIDE_WORD}(?<!${NOT_INSIDE_WORD}${ZODIAC}+[\\s,、]*)` +
    `(?<zodiacs>${ZODIAC}(?:[\\s,、]*${ZODIAC})*)(?:\\s*(?<marker>${EACH_MARKER}))?\\s*${AMOUNT_AND_UNIT}` +
    `(?:\\s*(?=平)|)(?<ping>平|(?<!\\s)${PING_TE_ZODIAC_PATTERN})(?![\\p{L}\\p{N}])`,
  'dgu',
)

/** 平鼠牛10, 平鼠平牛各10. */
function pingBeforeZodiacs(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, SLOT_CONTROLLED_PING_ZODIAC_PATTERN)) {
    const ping = captured(match, 'ping')
    const zodiacs = captured(match, 'zodiacs')
    const amount = captured(match, 'amount')
    if (closesEarlierOrder(scan, ping) || !isPrice(semanticAmountValue(amount.text))) continue
    if (isInsideGameplay(scan, amount)) continue

    if (!capturedIfAny(match, 'marker') && beginsNextList(scan, zodiacs, amount)) {
      const unresolved = ['structure.compact-ping-zodiac', 'ontology.gameplay.compact-ping-unresolved-price'] as const
      scan.board.push('玩法', ping, '平特一肖', unresolved)
      continue
    }
    if (hasSecondPrice(scan, match.index + match[0].length)) continue

    pushClosedPing(scan, match)
    for (const { index } of zodiacs.text.matchAll(/平/g)) {
      const start = zodiacs.start + index
      scan.board.push('噪声', { start, end: start + 1 }, 'redundant-compact-ping-zodiac', [
        'structure.compact-ping-zodiac',
        'ontology.annotation.repeated-direct-zodiac-gameplay.context-closed',
      ])
    }
    pushPingPrice(scan, match)
  }
}

/** 鼠10 平 马20: this 平 belongs to 鼠. */
export const closesEarlierOrder = ({ board }: Scan, ping: Captured): boolean =>
  board.overlapsAny(ping) &&
  board.tokens.some(
    (token) =>
      token.start === ping.start &&
      token.kind === '玩法' &&
      hasKnowledge(token, 'ontology.gameplay.compact-ping-local-price-relation'),
  )

/** 平鼠 三中三: the numeral belongs to the next play. */
function isInsideGameplay(scan: Scan, amount: Captured): boolean {
  const gameplay = gameplayBegunBefore(scan, amount.start + 1)
  return gameplay !== undefined && gameplay.end > amount.start
}

/** 平鼠, and on the next line 05各10 or 05=10: 05 is a number and no price. */
function beginsNextList(scan: Scan, zodiacs: Captured, amount: Captured): boolean {
  const { scanText } = scan
  if (!ANY_LINE_BREAK.test(scanText.slice(zodiacs.end, amount.start))) return false

  const rest = scanText.slice(amount.end)
  const marker = pricingRangeFrom(scan, amount.end)
  return (
    (marker !== undefined && ONLY_LAYOUT_SPACE.test(scanText.slice(amount.end, marker.start))) ||
    EQUALS_SIGN.test(rest) ||
    execWithLexicalPreflight(rest, NUMBER_LABEL_SELECTION_CONTINUATION_PATTERN) !== undefined
  )
}

const EQUALS_SIGN = new RegExp(`^${LAYOUT_SPACE}*=`, 'u')

/** 平鼠10,20: nobody can say which of the two it is. */
const hasSecondPrice = ({ scanText }: Scan, end: number): boolean =>
  SECOND_PRICE.test(scanText.slice(end, strongSegmentEnd(scanText, end)))

const SECOND_PRICE = new LatePattern(`^${SEMANTIC_NEUTRAL_CONNECTOR_ATOM_PATTERN}*${PRICE_TEXT}(?=\\s*${END})`, 'u')

/** 10平鼠, 10元平鼠, 鼠马各平10. */
function pingBesidePrice(scan: Scan): void {
  for (const pattern of PING_BESIDE_PRICE) {
    for (const match of matchAllWithLexicalPreflight(scan.scanText, pattern)) {
      if (!isPrice(semanticAmountValue(captured(match, 'amount').text))) continue
      pushPingPrice(scan, match)
      pushClosedPing(scan, match)
    }
  }
}

const PING_BESIDE_PRICE = [
  `${NOT_INSIDE_WORD}${AMOUNT_AND_UNIT}\\s*(?<ping>平)\\s*${ZODIAC}(?=\\s*${END})`,
  `${[ZODIAC, ZODIAC, EACH_MARKER, '(?<ping>平)', AMOUNT_AND_UNIT].join('[\\s,、]*')}${LOCAL_PRICE_END}`,
].map((pattern) => new LatePattern(pattern, 'dgu'))

// For all who read a zodiac with its price. The groups of a match are `ping`, `amount` and, where written, `unit`.

/** 平 as a play that its surroundings have proved. */
export function pushClosedPing(scan: Scan, match: RegExpExecArray): void {
  scan.board.push('玩法', captured(match, 'ping'), '平特一肖', [
    'structure.compact-ping-zodiac',
    'structure.compact-ping-zodiac.context-closed',
  ])
}

/** 鼠10平: the same where it closes the order before it. */
export function pushPingBehindPrice(scan: Scan, match: RegExpExecArray, isProved: boolean): void {
  scan.board.push('玩法', captured(match, 'ping'), '平特一肖', [
    'structure.compact-ping-zodiac',
    'ontology.gameplay.compact-ping-local-price-relation',
    ...(isProved ? (['structure.compact-ping-zodiac.context-closed'] as const) : []),
  ])
}

/** The price of that play. */
export function pushPingPrice(scan: Scan, match: RegExpExecArray): void {
  const value = semanticAmountValue(captured(match, 'amount').text)
  pushPrice(scan, match, value, 'structure.compact-ping-zodiac', 'ontology.amount.compact-ping-local-structure')
}
