import { decimalText } from '../../gameplay/exact-amounts'
import { LatePattern } from '../../language/late-pattern'
import { resolveSemanticDirectRegionTerm } from '../../language/region-and-place-surfaces'
import type { SourceRange } from '../../language/source-text'
import { pattern } from '../../language/source-text'
import { ZODIACS } from '../lexicon/attribute-words'
import { matchAllWhen, matchAllWithLexicalPreflight, selectLexicalPattern } from '../lexicon/lexical-preflight'
import {
  COMPLETE_LOCAL_PRICE_OPERAND_PATTERN,
  EQUALITY_FOLLOWING_OWNED_PRICE_PATTERN,
  EQUALITY_LEFT_SELECTION_PATTERN,
  TRAILING_SLOT_NOISE_PATTERN,
} from '../lexicon/pair-phrases'
import { AMOUNT, chineseAmountValue, UNIT_TEXT } from '../lexicon/written-amounts'
import { gameplayBefore, pricingRangeBegunBefore, type Scan } from '../scan-setup'
import { captured, overlaps } from '../scan-text'

/** 01=10, 鼠x60 龙x40, 01各10AB: an amount behind "=" or another sign, and letters behind a price. */
export function equalityAmounts(scan: Scan): void {
  amountsBehindEquals(scan)
  if (scan.hasZodiacSurface) amountsOfZodiacs(scan)
  lettersBehindPrices(scan)
}

function amountsBehindEquals(scan: Scan): void {
  for (const match of matchAllWhen(scan.amountScanText, scan.scanCharacters.has('='), AMOUNT_BEHIND_EQUALS)) {
    const amount = captured(match, 'amount')
    const behind = scan.scanText.slice(amount.end)
    if (overlaps(amount, scan.gameplayMatches) || GROUPS_OR_HUNDRED_MILLIONS.test(behind)) continue

    const isAlone = !NEXT_ITEM.test(behind)
    if (!isAlone && !(isClosedBeforeNextItem(scan, behind) && pricesSelection(scan, match.index))) continue
    scan.board.push('金额', amount, decimalText(chineseAmountValue(amount.text)), ['ontology.amount.equals-operand'])
  }
}

/** 鼠x60 龙×40, 虎/200 兔/60, 羊:100 */
function amountsOfZodiacs({ amountScanText, board }: Scan): void {
  for (const match of matchAllWithLexicalPreflight(amountScanText, ZODIAC_AND_AMOUNT)) {
    const amount = captured(match, 'amount')
    board.push('介词', captured(match, 'connector'), '各', ['pricing.per-selection'])
    board.push('金额', amount, amount.text, ['ontology.amount.equals-operand'])
  }
}

const ZODIAC_AND_AMOUNT = new LatePattern(
  pattern`
    (?<=[${ZODIACS}]\s?)(?<connector>[xX×*/:])\s?(?<amount>[1-9]\d{1,5})
    (?=(?:${UNIT_TEXT})?(?:\s*[,，。;；\n]|\s+[${ZODIACS}]|$))
  `,
  'dgu',
)

const AMOUNT_BEHIND_EQUALS = new RegExp(`(?<!=)=(?!=)\\s*${AMOUNT}`, 'dgu')
const GROUPS_OR_HUNDRED_MILLIONS = /^(?:\s*组|亿)/u

/** A list goes on. */
const NEXT_ITEM = /^\s*[@※◇.、,/-]+\s*\d/u

/** In 01=10/02/03 the 10 may be a number as well. A comma, two dots or a price of the next number show that it is not. */
const isClosedBeforeNextItem = ({ scanText }: Scan, behind: string): boolean =>
  COMMA_OR_TWO_DOTS.test(behind) || selectLexicalPattern(scanText, EQUALITY_FOLLOWING_OWNED_PRICE_PATTERN).test(behind)

const COMMA_OR_TWO_DOTS = /^\s*(?:[@※◇.、/-]*,|\.{2})/u

/** 01=20,30 prices 01, while in 各10=20,30 what stands before "=" is a price itself. */
function pricesSelection(scan: Scan, equals: number): boolean {
  const selection = selectionBefore(scan, equals)
  if (!selection || holdsAmount(scan, selection)) return false

  const marker = pricingRangeBegunBefore(scan, selection.start)
  if (!marker || marker.end > selection.start) return true
  return !COMPLETE_LOCAL_PRICE_OPERAND_PATTERN.test(scan.scanText.slice(marker.end, selection.end))
}

const holdsAmount = ({ board }: Scan, range: SourceRange): boolean =>
  board.overlapsAny(range) && board.tokens.some((token) => token.kind === '金额' && overlaps(token, [range]))

/** What stands to the left of "=". Its play may stand between them. */
function selectionBefore(scan: Scan, equals: number): SourceRange | undefined {
  const { scanText } = scan
  const endBefore = (offset: number): number => scanText.slice(0, offset).trimEnd().length
  const prefixEnd = endBefore(equals)
  const gameplay = gameplayBefore(scan, prefixEnd)
  const end = gameplay?.end === prefixEnd ? endBefore(gameplay.start) : prefixEnd

  // No selection holds a "=", so a long list of prices is not read again for each of them.
  const from = scanText.slice(0, equals).lastIndexOf('=') + 1
  const match = EQUALITY_LEFT_SELECTION_PATTERN.exec(scanText.slice(from, end))
  return match ? { start: from + captured(match, 'selection').start, end } : undefined
}

/** 01各10AB, 01各10去. HK is a region. */
function lettersBehindPrices({ board, scanText }: Scan): void {
  for (const match of matchAllWhen(scanText, /[A-Za-z去]/u.test(scanText), TRAILING_SLOT_NOISE_PATTERN)) {
    const noise = captured(match, 'noise')
    if (resolveSemanticDirectRegionTerm(noise.text)) continue
    board.push('噪声', noise, 'approved-trailing-slot-noise', [
      'ontology.annotation.trailing-slot-noise.context-closed',
    ])
  }
}
