import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { LatePattern } from '../../language/late-pattern'
import { isSemanticNeutralConnectorSurface } from '../../language/neutral-connectors'
import { DECORATION, INLINE_SPACE, LINE_BREAK_CHARACTER } from '../../language/source-text'
import { HOLDS_ZODIAC } from '../../numbers/zodiac-table'
import { hasKnowledge, type SemanticEvidence } from '../evidence-token'
import { ZODIAC_SELECTION_ATOM_PATTERN, ZODIACS } from '../lexicon/attribute-words'
import { PLACE_COMMAND_PATTERN } from '../lexicon/command-words'
import { matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import {
  AMOUNT,
  AMOUNT_AND_UNIT,
  chineseAmountValue,
  LOCAL_PRICE_END,
  PRICE_TEXT,
  semanticAmountValue,
  UNIT_TEXT,
} from '../lexicon/written-amounts'
import { gameplayBefore, gameplayBegunBefore, pricingRangeBegunBefore, type Scan } from '../scan-setup'
import { captured, capturedIfAny, strongSegmentStart } from '../scan-text'
import { closesEarlierOrder, pushClosedPing, pushPingBehindPrice, pushPingPrice } from './compact-ping-orders'
import { isPrice, pushPrice } from './shared-context'

/** 鼠平10, 平鼠10, 鼠平特10: one zodiac, the play 平特一肖 and a price. */
export function compactPingPrices(scan: Scan): void {
  if (!scan.hasZodiacSurface || !scan.scanCharacters.has('平')) return

  pingBehindZodiac(scan)
  pingBeforeZodiac(scan)
  pingBehindOtherOrder(scan)
  pingTeBehindZodiac(scan)
}

/** 鼠平10，牛平20. In 鼠牛平10 the price may be that of both, so it is left to others. */
function pingBehindZodiac(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, PING_BEHIND_ZODIAC)) {
    const end = match.index + match[0].length
    if (!isPrice(semanticAmountValue(captured(match, 'amount').text))) continue
    if (!endsSlot(scan.sourceText.slice(end)) || !beginsSlot(scan, match.index)) continue

    pushClosedPing(scan, match)
    pushPingPrice(scan, match)
  }
}

const PING_BEHIND_ZODIAC = new LatePattern(
  `${ZODIAC_SELECTION_ATOM_PATTERN}\\s*(?<ping>平)\\s*(?:${PLACE_COMMAND_PATTERN}\\s*)?${AMOUNT_AND_UNIT}`,
  'dgu',
)

/** The message ends here, or a mark, a line or the next zodiac follows. */
const endsSlot = (rest: string): boolean => SLOT_END.test(rest) || isPlainConnector(rest)

const SLOT_END = new RegExp(`^(?:\\s*(?:[.,，、;；。!！?？${ZODIACS}]|$)|${INLINE_SPACE}*${LINE_BREAK_CHARACTER})`, 'u')

/** Whether a text only parts two orders. @ and & join what stands beside them. */
const isPlainConnector = (surface: string): boolean =>
  isSemanticNeutralConnectorSurface(surface) && !/[@&]/.test(surface)

/** No zodiac stands before this one in its clause, or it has its own price. */
function beginsSlot(scan: Scan, start: number): boolean {
  const clauseStart = strongSegmentStart(scan.sourceText, start)
  return (
    !HOLDS_ZODIAC.test(scan.scanText.slice(clauseStart, start)) ||
    followsMarkedPrice(scan, start) ||
    followsPingPrice(scan, start) ||
    followsDirectZodiac(scan, clauseStart, start)
  )
}

/** 鼠牛各10，虎平20. */
function followsMarkedPrice(scan: Scan, start: number): boolean {
  const marker = pricingRangeBegunBefore(scan, start)
  return marker !== undefined && PRICE_AND_COMMA.test(scan.scanText.slice(marker.end, start))
}

const PRICE_AND_COMMA = new RegExp(`^\\s*${PRICE_TEXT}\\s*(?:[,、]\\s*)?$`, 'u')

/** 鼠平10元，牛平20, 鼠平10牛平20 and 鼠10平 牛平20. */
function followsPingPrice({ sourceText, board }: Scan, start: number): boolean {
  const isRightBefore = (price: SemanticEvidence): boolean =>
    price.end <= start &&
    hasKnowledge(price, 'ontology.amount.compact-ping-local-structure') &&
    END_OF_PING_ORDER.test(sourceText.slice(price.end, start))
  return board.tokens.findLast(isRightBefore) !== undefined // mostly the last one that was found
}

const END_OF_PING_ORDER = new RegExp(`^(?:\\s*${UNIT_TEXT})?(?:\\s*平)?[\\s,，、]*$`, 'u')

/** 特肖鼠10，牛平20 and 鼠特肖10，牛平20. */
function followsDirectZodiac(scan: Scan, clauseStart: number, start: number): boolean {
  const gameplay = lastGameplay(scan, clauseStart, start)
  if (gameplay?.family !== 'direct-zodiac') return false

  const order = DIRECT_ZODIAC_ORDER.exec(scan.sourceText.slice(gameplay.end, start))?.groups
  if (!order) return false
  const { zodiac, amount = '', boundary = '' } = order
  return (
    (zodiac !== undefined || ONE_ZODIAC.test(scan.sourceText.slice(clauseStart, gameplay.start))) &&
    isPrice(semanticAmountValue(amount)) &&
    isPlainConnector(boundary)
  )
}

const DIRECT_ZODIAC_ORDER = new LatePattern(
  `^\\s*(?:(?<zodiac>[${ZODIACS}])\\s*)?${AMOUNT_AND_UNIT}(?<boundary>${DECORATION}*)$`,
  'u',
)
const ONE_ZODIAC = new RegExp(`^\\s*[${ZODIACS}]\\s*$`, 'u')

/** The last play of a clause before a place, as a word or as an earlier step has read it. */
function lastGameplay(scan: Scan, clauseStart: number, start: number) {
  const word = gameplayBefore(scan, start)
  const token = scan.board.tokens.findLast(
    (candidate) => candidate.kind === '玩法' && candidate.start >= clauseStart && candidate.end <= start,
  )
  if (token && !(word && word.start >= token.start)) {
    return { start: token.start, end: token.end, family: resolveSemanticGameplayCapability(token.normalized)?.family }
  }
  return word && word.start >= clauseStart
    ? { start: word.start, end: word.end, family: word.capability?.family }
    : undefined
}

/** 平鼠10 牛20. */
function pingBeforeZodiac(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.scanText, PING_BEFORE_ZODIAC)) {
    const ping = captured(match, 'ping')
    const gameplay = gameplayBegunBefore(scan, ping.end)
    const endsLongerWord = gameplay !== undefined && gameplay.end >= ping.end
    if (endsLongerWord || closesEarlierOrder(scan, ping)) continue
    if (!isPrice(semanticAmountValue(captured(match, 'amount').text))) continue

    pushClosedPing(scan, match)
    pushPingPrice(scan, match)
  }
}

const PING_BEFORE_ZODIAC = new LatePattern(
  `(?<ping>平)\\s*[${ZODIACS}]\\s*${AMOUNT_AND_UNIT}(?=\\s*(?:[,;；!！?？\\n${ZODIACS}]|$))`,
  'dgu',
)

/**
 * 01各10平马牛各50, 01=10平马: right behind the price of another order 平 begins the next one. In 鼠各10平马各50平 the
 * last 平 shows that each of them ends its own.
 */
function pingBehindOtherOrder(scan: Scan): void {
  const { scanText } = scan
  const lastPing = scanText.lastIndexOf('平')
  const endsOrders = !LETTER_OR_NUMBER.test(scanText.slice(lastPing + 1, lastPing + 2))
  for (const match of matchAllWithLexicalPreflight(scanText, PING_BEHIND_OTHER_ORDER)) {
    const ping = captured(match, 'ping')
    const marker = pricingRangeBegunBefore(scan, ping.start)
    const isMarked = marker !== undefined && ONLY_PRICE.test(scanText.slice(marker.end, ping.start))
    if (!isMarked && !capturedIfAny(match, 'equals')) continue

    if (endsOrders) pushPingBehindPrice(scan, match, true)
    else pushClosedPing(scan, match)
  }
}

const LETTER_OR_NUMBER = /[\p{L}\p{N}]/u
const PING_BEHIND_OTHER_ORDER = new LatePattern(
  `(?=平)(?<=[\\p{L}\\p{N}])(?:(?<=(?<equals>=)\\s*${PRICE_TEXT})|)(?<ping>平)(?=[${ZODIACS}])`,
  'dgu',
)
const ONLY_PRICE = new LatePattern(`^\\s*${PRICE_TEXT}$`, 'u')

/** 鼠平特10: the play has its own word, only the price is open. */
function pingTeBehindZodiac(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, PING_TE_BEHIND_ZODIAC)) {
    pushPrice(scan, match, chineseAmountValue(captured(match, 'amount').text), 'structure.compact-ping-zodiac')
  }
}

const PING_TE_BEHIND_ZODIAC = new LatePattern(`[${ZODIACS}]\\s*(?:平特一肖|平特)\\s*${AMOUNT}${LOCAL_PRICE_END}`, 'dgu')
