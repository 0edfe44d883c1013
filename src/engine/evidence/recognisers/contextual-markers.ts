import { decimalText } from '../../gameplay/exact-amounts'
import { HONG_KONG, NEW_MACAU } from '../../language/draws'
import { LatePattern } from '../../language/late-pattern'
import { CLAUSE_END_CHARACTER, matching } from '../../language/source-text'
import { ZODIACS } from '../lexicon/attribute-words'
import { matchAllWhen, matchAt } from '../lexicon/lexical-preflight'
import { TRAILING_AMOUNT_NUMBER_LABEL_PATTERN } from '../lexicon/pair-phrases'
import { REGION_WORD } from '../lexicon/region-words'
import { AMOUNT, chineseAmountValue, semanticAmountValue, UNIT } from '../lexicon/written-amounts'
import { gameplayBefore, type Scan } from '../scan-setup'
import { captured, capturedIfAny, strongSegmentStart } from '../scan-text'
import { WHOLE_AMOUNT } from './implied-prices'
import { isPrice, pushPrice } from './shared-context'

/** 01.02各10斤1个数, 01.02名10, 鼠牛吝数10: what stands for 各, and what repeats it. */
export function contextualMarkers(scan: Scan): void {
  misreadMarkers(scan)
  misreadNumberMarkers(scan)
  flagsOfDraws(scan)
}

/** 鼠牛号10, 各10号; 澳特 as a heading. They yield to the prices of linked groups. */
export function contextualNumberLabels(scan: Scan): void {
  zodiacNumberMarkers(scan)
  labelsBehindAmounts(scan)
  macauSpecialHeadings(scan)
}

/** 01.02名10: 名 is 各, misread from a picture. One number needs a unit behind the amount: 05名10斤. */
function misreadMarkers(scan: Scan): void {
  const { board, scanText } = scan
  let from = 0
  for (const match of matchAllWhen(scanText, scan.scanCharacters.has('名'), NAME_BEFORE_AMOUNT)) {
    const listMatch = NUMBERS_AT_END.exec(scanText.slice(from, match.index))
    const numbers = listMatch && captured(listMatch, 'numbers')
    const listStart = from + (numbers?.start ?? 0)
    from = match.index + match[0].length // the amount is no number of the next list

    const value = semanticAmountValue(captured(match, 'amount').text)
    const isPriced = numbers && (/\D/u.test(numbers.text) || capturedIfAny(match, 'unit'))
    if (!isPriced || !isPrice(value) || isPlayedInGroups(scan, listStart)) continue

    board.push('介词', captured(match, 'marker'), '各', [
      'ontology.pricing.per-selection.slot-ocr-ming',
      'pricing.per-selection',
    ])
    board.push('金额', captured(match, 'amount'), decimalText(value))
  }
}

const NAME_BEFORE_AMOUNT = matching('dgu')`
  (?<marker>名)\s*${WHOLE_AMOUNT}(?:\s*${UNIT})?(?=\s*(?:${CLAUSE_END_CHARACTER}|$))
`
const NUMBER = '(?:[1-4]\\d|0?[1-9])'
const NUMBERS_AT_END = new RegExp(`$(?<=(?<numbers>${NUMBER}(?:[\\s.,，、/-]+${NUMBER})*)\\s*)`, 'du')

/** 三中三 01.02名10: the numbers before 名 are a group, not played one by one. */
function isPlayedInGroups(scan: Scan, offset: number): boolean {
  const { scanText, sourceText } = scan
  const gameplay = gameplayBefore(scan, offset)
  if (!gameplay || gameplay.capability?.grouping.defaultKind === 'single-selection-list') return false

  const clauseBefore = scanText.slice(strongSegmentStart(sourceText, gameplay.start), gameplay.start)
  return !/[\r\n]/u.test(scanText.slice(gameplay.end, offset)) || SYSTEM_AT_END.test(clauseBefore)
}

const SYSTEM_AT_END = /复(?:式号?|试)?\s*$/u

/** 鼠牛吝数10: the same for 各数. */
function misreadNumberMarkers({ board, scanText }: Scan): void {
  for (const match of matchAllWhen(scanText, scanText.includes('吝数'), MISREAD_NUMBER_MARKER)) {
    const amount = captured(match, 'amount')
    board.push('介词', captured(match, 'marker'), '各', ['ontology.pricing.per-selection.contextual-near-form'])
    board.push('金额', amount, decimalText(chineseAmountValue(amount.text)))
  }
}

const MISREAD_NUMBER_MARKER = new RegExp(`(?<marker>吝数)(?<=[${ZODIACS}]\\s*吝数)\\s*${AMOUNT}`, 'dgu')

/** 🇭🇰01各10 names its draw by the flag alone. Beside a name, as in 老🇲🇴, the flag says nothing more. */
function flagsOfDraws({ board, scanCharacters, scanText, sourceText }: Scan): void {
  const mayHoldFlag = scanCharacters.has('\u{1F1F2}') || scanCharacters.has('\u{1F1ED}')
  for (const { index, 0: flag } of matchAllWhen(sourceText, mayHoldFlag, FLAG_OF_DRAW)) {
    const place = { start: index, end: index + flag.length }
    if (matchAt(scanText, place.start, BEHIND_REGION) || matchAt(scanText, place.end, BEFORE_REGION)) {
      board.push('噪声', place, 'approved-region-decoration', ['ontology.annotation.region-decoration'])
    } else if (flag === HONG_KONG_FLAG) {
      board.push('彩种', place, HONG_KONG, ['ontology.region.hong-kong'])
    } else {
      board.push('彩种', place, NEW_MACAU, ['ontology.region.new-macau'])
    }
  }
}

const HONG_KONG_FLAG = '\u{1F1ED}\u{1F1F0}'
const FLAG_OF_DRAW = new RegExp(`\u{1F1F2}\u{1F1F4}|${HONG_KONG_FLAG}`, 'gu')
const BEHIND_REGION = new LatePattern(`(?<=${REGION_WORD}[ \\t]*)`, 'iuy')
const BEFORE_REGION = new LatePattern(`[ \\t]*${REGION_WORD}`, 'iuy')

/** 鼠牛号10, 羊的号每个5: for each of their numbers. */
function zodiacNumberMarkers(scan: Scan): void {
  for (const match of matchAllWhen(scan.amountScanText, scan.scanCharacters.has('号'), NUMBER_LABEL_BEHIND_ZODIAC)) {
    const value = semanticAmountValue(captured(match, 'amount').text)
    const marker = captured(match, 'marker')
    // 鼠号07 19各10 lists them.
    const isTold =
      /[各个]/u.test(marker.text) || matchAt(scan.amountScanText, match.index + match[0].length, END_OF_PRICE)
    if (!isPrice(value) || !isTold) continue

    scan.board.push('介词', marker, '各', [
      'ontology.pricing.per-selection',
      'pricing.per-selection',
      'ontology.pricing.zodiac-number-marker.context-closed',
    ])
    pushPrice(scan, match, value, 'ontology.amount.zodiac-number-marker')
  }
}

const NUMBER_LABEL_BEHIND_ZODIAC = new LatePattern(
  `(?<=[${ZODIACS}]\\s?)(?<marker>的?号码?(?:[,，]?\\s?(?:各|[每一]个)号?)?)\\s*${WHOLE_AMOUNT}(?:\\s*${UNIT})?`,
  'dgu',
)
const END_OF_PRICE = /\s*(?:[,，。;；!！?？共合总\n]|$)/uy

/** 01各10号 may leave a number out. Behind the price of tails nothing is missing: 5尾各号10号. */
function labelsBehindAmounts({ board, scanText, sourceText }: Scan): void {
  for (const match of matchAllWhen(scanText, scanText.includes('号'), TRAILING_AMOUNT_NUMBER_LABEL_PATTERN)) {
    const label = captured(match, 'label')
    // 各20。05号，12号各10: the label is that of the next order.
    if (sourceText.slice(match.index, label.start).includes('。')) continue
    const clauseBefore = scanText.slice(strongSegmentStart(sourceText, match.index), match.index)
    if (match[0].startsWith('各号') && /\d\s*尾\s*$/u.test(clauseBefore)) {
      board.push('噪声', label, 'redundant-number-label-after-tail-price', [
        'ontology.annotation.redundant-number-label-after-tail-price',
      ])
    } else {
      board.push('噪声', label, 'number-label-after-amount-unresolved', [
        'ontology.selection.number-label.trailing-amount-unresolved',
      ])
    }
  }
}

/** 澳特 三中三 01.02.03各10: the play is named behind it, so 特 is none. */
function macauSpecialHeadings({ board, scanText }: Scan): void {
  if (!scanText.includes('澳特')) return
  const lastPlay = [...scanText.matchAll(COMBINATION_PLAY)].at(-1)
  // 澳特码01各10 三中三 … names a play of its own, and 老澳 another draw.
  for (const { index } of scanText.matchAll(/澳特(?![码肖串碰])/gu)) {
    const special = { start: index + 1, end: index + 2 }
    if (!lastPlay || lastPlay.index < special.end) break
    if (!/[新老旧]/u.test(scanText.charAt(index - 1))) {
      board.push('彩种', { start: index, end: special.start }, NEW_MACAU)
    }
    board.push('噪声', special, 'ignored-aote-special-heading', ['ontology.annotation.aote-special-heading'])
  }
}

const COMBINATION_PLAY = /二中二|三中三|四中四|[二三四五]连肖/gu
