import { decimalText } from '../../gameplay/exact-amounts'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { LatePattern } from '../../language/late-pattern'
import { oncePer } from '../../language/once-per'
import { DECORATION, matching } from '../../language/source-text'
import { ANY_ZODIAC, ZODIACS } from '../lexicon/attribute-words'
import { TRAILING_CANCEL_COMMAND_PATTERN } from '../lexicon/command-words'
import { matchAllWhen, matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { COMPACT_POSTFIX_PING_ZODIAC_PATTERN } from '../lexicon/selection-phrases'
import { AMOUNT, chineseAmountValue, LOCAL_PRICE_END, UNIT_TEXT } from '../lexicon/written-amounts'
import { isNumberOfNextOrder } from '../roles/postfix-lines'
import { pricingRangeFrom, type Scan } from '../scan-setup'
import { type Captured, captured, overlaps } from '../scan-text'
import { distinctSelectionCount } from './linked-headings'
import { followsPricedOrder } from './shared-context'

/** 01 02 组10, 三连 鼠牛虎10: prices without a marker, told by 注, by 组 or by their place. */
export function impliedPrices(scan: Scan): void {
  notePrices(scan)
  groupPrices(scan)
  if (!scan.hasZodiacSurface) return

  amountsBehindZodiac(scan)
  if (scan.scanCharacters.has('连')) {
    amountsBehindZodiacRun(scan)
    amountsBehindLinkedCount(scan)
  }
  if (scan.scanCharacters.has('平')) pingBehindZodiacs(scan)
}

/** A piece of a pattern, with the group `amount`. It takes all of 1,000 or nothing, and never the 1 alone. */
export const WHOLE_AMOUNT = `(?=${AMOUNT})\\k<amount>`

/** 注10: for each bet that comes out. 共2注20 tells the sum of them, and in 重注 05 17各10 a list follows. */
function notePrices(scan: Scan): void {
  for (const match of matchAllWhen(scan.amountScanText, scan.scanCharacters.has('注'), NOTE_PRICE)) {
    markedPrice(scan, match, 'ontology.pricing.per-generated-combination.note', 'ontology.amount.contextual-note')
  }
}

const NOTE_PRICE = matching('dgu')`
  (?=注)(?<![每各单按分一个逐]|[共计]\s*[\d两二三四五六七八九十]+\s*)(?<marker>注)(?!\s*\d\d(?:[ .,，、]\d\d)*\s?[各每=])\s*${WHOLE_AMOUNT}
`

/** 01 02 组10: for each group that is written. 共三组60 tells the sum of them. */
function groupPrices(scan: Scan): void {
  for (const match of matchAllWhen(scan.amountScanText, scan.scanCharacters.has('组'), GROUP_PRICE)) {
    markedPrice(scan, match, 'ontology.pricing.per-source-group.shorthand', 'ontology.amount.group-shorthand')
  }
}

const GROUP_PRICE = matching('dgu')`
  (?=组)(?<![\d每各按一个逐]|共\s*[两二三四五六七八九十]+\s*)(?<marker>组)\s*${WHOLE_AMOUNT}(?=\s*(?:[元米.。;；,，#\n]|$))
`

/** Unless the character belongs to a play, to 下注 or to a marker that began before it. */
function markedPrice(scan: Scan, match: RegExpExecArray, markerId: KnowledgeId, amountId: KnowledgeId): void {
  const marker = captured(match, 'marker')
  const amount = captured(match, 'amount')
  if (overlaps({ start: marker.start, end: amount.end }, scan.gameplayMatches)) return
  if (overlaps(marker, scan.governedPlaceCommandRanges)) return
  if (overlaps({ start: marker.start, end: marker.start }, scan.lexicalPricingRanges)) return

  scan.board.push('介词', marker, '各组', [markerId])
  pushAmount(scan, amount, amountId)
}

function pushAmount({ board }: Scan, amount: Captured, knowledgeId: KnowledgeId): void {
  board.push('金额', amount, decimalText(chineseAmountValue(amount.text)), [knowledgeId])
}

/** 三连 鼠 牛 虎 10, 平特一肖 鼠 100: the last zodiac ends the order, so a price follows. */
function amountsBehindZodiac(scan: Scan): void {
  const plays = scan.board.tokens.filter(({ kind }) => kind === '玩法')
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, AMOUNT_BEHIND_ZODIAC)) {
    const amount = captured(match, 'amount')
    const start = orderStart(scan, match.index)
    const heading = scan.scanText.slice(start, captured(match, 'zodiac').end)
    const isLinked = LINKED_COUNT.test(heading) || heading.includes('四肖')
    const lastPlay = plays.findLast((play) => play.start >= start && play.end <= match.index)
    const isDirect = lastPlay?.normalized === '平特一肖'
    if ((!isLinked && !isDirect) || belongsToNext(scan, amount)) continue
    if (isLinked && followsPricedOrder(scan, start, match.index)) continue // 二连肖鼠牛各5，虎10
    if (isDirect ? isPossibleNumber(amount.text) : isFollowedByPlay(scan, heading, amount)) continue

    pushAmount(scan, amount, isLinked ? 'ontology.amount.linked-zodiac-terminal' : 'structure.compact-ping-zodiac')
  }
}

const AMOUNT_BEHIND_ZODIAC = new RegExp(
  `(?<zodiac>${ANY_ZODIAC})\\s*${WHOLE_AMOUNT}` +
    `(?=\\s*(?:[,，.。;；/\\n${ZODIACS}]|${TRAILING_CANCEL_COMMAND_PATTERN}|$))`,
  'dgu',
)

/** 三连 鼠牛虎10、: the same where the zodiacs stand together, whatever ends the price. */
function amountsBehindZodiacRun(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, AMOUNT_BEHIND_ZODIAC_RUN)) {
    const amount = captured(match, 'amount')
    const heading = scan.scanText.slice(orderStart(scan, match.index), match.index)
    if (!LINKED_COUNT.test(heading) || belongsToNext(scan, amount)) continue
    if (heading.includes('平特') && isPossibleNumber(amount.text)) continue
    if (isFollowedByPlay(scan, heading, amount)) continue

    pushAmount(scan, amount, 'ontology.amount.linked-zodiac-terminal')
  }
}

const AMOUNT_BEHIND_ZODIAC_RUN = new LatePattern(`[${ZODIACS}]{2,5}\\s*${WHOLE_AMOUNT}${LOCAL_PRICE_END}`, 'dgu')

const LINKED_COUNT = /[二三四五2-5]连/u

/** Where the order around a place begins. */
const orderStart = (scan: Scan, place: number): number => orderStarts(scan).findLast((start) => start <= place) ?? 0

const orderStarts = oncePer(({ scanText }: Scan) =>
  Array.from(scanText.matchAll(/[;；#\n]/gu), ({ index }) => index + 1),
)

/** 10各, 10元: those who read markers and units know better what the amount is. */
function belongsToNext(scan: Scan, amount: Captured): boolean {
  const { end } = amount
  const marker = pricingRangeFrom(scan, end)
  return (
    isNumberOfNextOrder(scan.scanText, amount) ||
    UNIT_NEXT.test(scan.scanText.slice(end)) ||
    (marker !== undefined && scan.scanText.slice(end, marker.start).trim() === '')
  )
}

const UNIT_NEXT = new RegExp(`^\\s*${UNIT_TEXT}`, 'u')

const isPossibleNumber = (amount: string): boolean => /^\d+$/.test(amount) && Number(amount) <= 49

/** 三连 鼠牛虎10 平特 狗20: with a play behind it the amount may be anything, unless the order is numbered: 3连. */
const isFollowedByPlay = (scan: Scan, heading: string, amount: Captured): boolean =>
  lastPlayWord(scan) >= amount.end && !/^\s*[2-5]连/u.test(heading)

const lastPlayWord = oncePer(
  ({ scanText }: Scan) => Array.from(scanText.matchAll(/平特|[二三四五]连/gu)).at(-1)?.index ?? -1,
)

/** 鼠牛虎三连10. */
function amountsBehindLinkedCount(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, AMOUNT_BEHIND_LINKED_COUNT)) {
    const amount = captured(match, 'amount')
    const zodiacs = distinctSelectionCount(captured(match, 'zodiacs').text)
    if (zodiacs < chineseAmountValue(captured(match, 'count').text)) continue
    if (!Number.isFinite(chineseAmountValue(amount.text)) || isNumberOfNextOrder(scan.scanText, amount)) continue

    pushAmount(scan, amount, 'ontology.amount.linked-zodiac-terminal')
  }
}

const AMOUNT_BEHIND_LINKED_COUNT = new LatePattern(
  `(?<zodiacs>[${ZODIACS}](?:[\\s,，、.。・‧]*[${ZODIACS}]){1,11})\\s*(?<count>[二三四五])连肖?\\s*${WHOLE_AMOUNT}` +
    `(?=$|[${ZODIACS}]|${DECORATION})`,
  'dgu',
)

/** 鼠牛平各10: 平 behind the zodiacs that it is played on. */
function pingBehindZodiacs({ board, scanText }: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scanText, COMPACT_POSTFIX_PING_ZODIAC_PATTERN)) {
    board.push('玩法', captured(match, 'ping'), '平特一肖', ['gameplay.ping-te-zodiac'])
  }
}
