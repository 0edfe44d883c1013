import { LatePattern } from '../../language/late-pattern'
import { DECORATION, EVERY_LINE_BREAK, INLINE_SPACE, LINE_BREAK_CHARACTER, pattern } from '../../language/source-text'
import { DECLARED_TOTAL_HEAD } from '../../language/total-words'
import { isFollowedByOwnNumbers } from '../finders/own-numbers'
import type { Findings } from '../findings'
import { ANY_ZODIAC } from '../lexicon/attribute-words'
import { TRAILING_CANCEL_COMMAND_PATTERN } from '../lexicon/command-words'
import { matchAllWhen, matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { DIRECT_REGION_PATTERN } from '../lexicon/region-words'
import {
  AMOUNT_AND_UNIT,
  AMOUNT_TEXT,
  LOCAL_PRICE_END,
  PRICE_TEXT,
  semanticAmountValue,
} from '../lexicon/written-amounts'
import { isNumberOfNextOrder } from '../roles/postfix-lines'
import type { Scan } from '../scan-setup'
import { type Captured, captured, lineForOffset } from '../scan-text'
import { familyOf } from '../token-questions'
import { followsPricedOrder, isPrice, pushPrice } from './shared-context'

/** 鼠10，牛20: the number behind a single zodiac is its price, and no number to bet on. */
export function singleZodiacAmounts(scan: Scan): Partial<Findings> {
  const gameplays = scan.board.tokens.filter(({ kind }) => kind === '玩法')
  if (scan.hasZodiacSurface) {
    bareAmounts(scan)
  }
  tailAmounts(scan)
  return { gameplayTokensForDirectZodiacAmount: gameplays }
}

const SINGLE_ZODIAC = `(?<!${ANY_ZODIAC})(?<zodiac>${ANY_ZODIAC})`
const MARK = `(?:[,，、。.;；!！?？]|${LINE_BREAK_CHARACTER})`

/** 鼠10, where the number ends as a price does. */
function bareAmounts(scan: Scan): void {
  const { amountScanText } = scan
  const numberedLines = linesWithNumberedZodiacs(scan)
  for (const match of matchAllWithLexicalPreflight(amountScanText, ZODIAC_AND_AMOUNT)) {
    const zodiac = captured(match, 'zodiac')
    const amount = captured(match, 'amount')
    const lineBreaks = amountScanText.slice(zodiac.end, amount.start).match(EVERY_LINE_BREAK) ?? []
    if (lineBreaks.length > 1 || numberedLines.has(lineForOffset(amountScanText, zodiac.start))) continue
    if (lineBreaks.length > 0 && OPENS_ROW.test(amountScanText.slice(amount.end, amount.end + 8))) continue
    if (isNumberOfNextOrder(amountScanText, amount)) continue
    if (amount.text === '一' && PRICE_BEHIND_ONE.test(amountScanText.slice(endOf(match)))) continue
    if (isRuledByEarlierWord(scan, zodiac)) continue
    if (isFollowedByOwnNumbers(amountScanText, { name: zodiac.text, end: zodiac.end })) continue

    pushZodiacPrice(scan, match)
  }
}

/** 平尾2尾 100，8尾 80: the same for tails that are played whole. */
function tailAmounts(scan: Scan): void {
  for (const match of matchAllWhen(scan.amountScanText, scan.scanCharacters.has('尾'), TAIL_AND_AMOUNT)) {
    const value = semanticAmountValue(captured(match, 'amount').text)
    const play = scan.board.tokens.findLast(({ kind, end }) => kind === '玩法' && end <= match.index)
    if (play?.normalized === '平尾' && isPrice(value)) {
      pushPrice(scan, match, value, 'ontology.amount.capability-terminal-bare')
    }
  }
}

const TAIL_AND_AMOUNT = new LatePattern(`(?<=\\d尾)[\\s=:：]*${AMOUNT_AND_UNIT}(?=\\s*(?:${MARK}|$|\\d尾))`, 'dgu')

const ZODIAC_AND_AMOUNT = new LatePattern(
  pattern`
    ${SINGLE_ZODIAC}子?\s*${AMOUNT_AND_UNIT}
    (?=
      $|${DECORATION}
      |\s*${DECLARED_TOTAL_HEAD}\s*${PRICE_TEXT}(?:\s|${MARK}|$)
      |(?:${ANY_ZODIAC}\s*${PRICE_TEXT}){1,11}${LOCAL_PRICE_END}
      |(?:${ANY_ZODIAC}\s*${PRICE_TEXT}){0,10}${ANY_ZODIAC}(?:\s*${ANY_ZODIAC})*\s*${EACH_MARKER}\s*${PRICE_TEXT}
       ${LOCAL_PRICE_END}
      |(?:${ANY_ZODIAC}\s*${PRICE_TEXT}){0,11}${DIRECT_REGION_PATTERN}(?:\s|${MARK}|$|${ANY_ZODIAC}|\d)
      |特肖(?:\s|${MARK}|$)
      |${TRAILING_CANCEL_COMMAND_PATTERN}\s*(?:${MARK}|$)
    )
  `, // 鼠10撤
  'dgu',
)

/** "1. 鼠" above "2. 牛": the number of the next row is no price. */
const OPENS_ROW = new RegExp(`^${INLINE_SPACE}*[.、)）]${INLINE_SPACE}*${ANY_ZODIAC}`, 'u')

/** 鼠一，20: the 一 only leads to the price. */
const PRICE_BEHIND_ONE = new RegExp(`^[\\s,，、:\\-−—–]*${PRICE_TEXT}(?=\\s*(?:${MARK}|$))`, 'u')

/** 1鼠2鼠各5, 鼠05 马12, but not 鼠20 猪30 马各号5: such numbers are no prices, and a line is written in one way. */
function linesWithNumberedZodiacs({ amountScanText }: Scan): ReadonlySet<number> {
  const runs = [NUMBERED_ZODIACS, ZODIAC_AND_ITS_NUMBER].flatMap((pattern) =>
    matchAllWithLexicalPreflight(amountScanText, pattern),
  )
  return new Set(runs.map(({ index }) => lineForOffset(amountScanText, index)))
}

const NUMBERED_ZODIACS = new LatePattern(
  pattern`
    (?<!(?:${ANY_ZODIAC}|\d)\s?)
    (?:\d{1,2}${INLINE_SPACE}*${ANY_ZODIAC}${INLINE_SPACE}*){2,12}${EACH_MARKER}${INLINE_SPACE}*${AMOUNT_TEXT}
  `,
  'dgu',
)

const ZODIAC_AND_ITS_NUMBER = new RegExp(
  `${SINGLE_ZODIAC}0\\d(?=${INLINE_SPACE}*(?:${ANY_ZODIAC}|${LINE_BREAK_CHARACTER}|$))`,
  'dgu',
)

/** 05鼠10 and 三连肖 鼠10: the word before the zodiac decides what the number is. */
function isRuledByEarlierWord(scan: Scan, zodiac: Captured): boolean {
  const { board } = scan
  const word = board.tokens.findLast(({ kind, end }) => end <= zodiac.start && kind !== '噪声' && kind !== '单位')

  return (
    word?.kind === '玩法' &&
    /^(?:linked-zodiac|number-combination)$/.test(familyOf(word) ?? '') &&
    !followsPricedOrder(scan, word.end, zodiac.start)
  )
}

function pushZodiacPrice(scan: Scan, match: RegExpExecArray): void {
  const value = semanticAmountValue(captured(match, 'amount').text)
  if (isPrice(value)) pushPrice(scan, match, value, 'ontology.amount.single-zodiac-local-bare')
}

const endOf = ({ index, 0: surface }: RegExpExecArray): number => index + surface.length
