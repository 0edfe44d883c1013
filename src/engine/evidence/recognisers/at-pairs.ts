import { decimalText } from '../../gameplay/exact-amounts'
import { rangeOf } from '../../language/late-pattern'
import { oncePer } from '../../language/once-per'
import { BLANK, matching, type SourceRange } from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { ZODIACS } from '../lexicon/attribute-words'
import { matchAllWithLexicalPreflight, matchAt, matchedPlaces } from '../lexicon/lexical-preflight'
import { AMOUNT_TEXT, PRICE_TEXT, semanticAmountValue, UNIT_TEXT } from '../lexicon/written-amounts'
import { type GameplayMatch, gameplayBefore, pricingRangeFrom, type Scan } from '../scan-setup'
import { captured, lineFeedLine } from '../scan-text'
import { WHOLE_AMOUNT } from './implied-prices'
import { dragRolePattern } from './selection-role-labels'

/** 01@10. In 01@02@03各10 and among dragged numbers @ only parts them. */
export function atPairs(scan: Scan): void {
  if (!scan.scanCharacters.has('@')) return

  const pools = numberPools(scan)
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, AT_PAIR)) {
    const pair = rangeOf(match)
    const isInPool = pools.some(({ start, end }) => start <= pair.start && end >= pair.end)
    if (isInPool || joinsDraggedNumbers(scan, pair)) continue

    const number = captured(match, 'number')
    const amount = captured(match, 'amount')
    scan.board.push('号码', number, number.text.padStart(2, '0'), ['structure.number-amount-pair'])
    scan.board.push('介词', captured(match, 'marker'), '各', ['structure.number-amount-pair'])
    scan.board.push('金额', amount, decimalText(semanticAmountValue(amount.text)), ['structure.number-amount-pair'])
  }
}

const AT_PAIR = matching('dgu')`
  (?<![\d${ZODIACS}])(?<number>${LEGAL_NUMBER})\s*(?<marker>@)\s*${WHOLE_AMOUNT}(?=[\s/,，。;；]|$)
`

/** 01@02@03各10. */
const numberPools = (scan: Scan): readonly SourceRange[] =>
  matchedPlaces(scan.scanText, AT_POOL).filter(({ end }) => pricingRangeFrom(scan, end)?.start === end)

const AT_SIGN = `${BLANK}*@${BLANK}*`

// Only the first number begins a pool, else a long one would be read again from each of them.
const AT_POOL = new RegExp(`(?=\\d)(?<![\\d@]|\\d${AT_SIGN})\\d+(?:${AT_SIGN}\\d+)+${BLANK}*(?:@${BLANK}*)?`, 'gu')

function joinsDraggedNumbers(scan: Scan, pair: SourceRange): boolean {
  const gameplay = gameplayBefore(scan, pair.start)
  if (gameplay?.capability?.family !== 'number-combination') return false
  return hasOneClosingPrice(gameplay, scan) || isDraggedUnderPriceLine(scan, gameplay, pair)
}

/** 三中三 01拖02@03@04各10: the one price at the end is that of the whole list. */
const hasOneClosingPrice = oncePer((gameplay: GameplayMatch, scan: Scan): boolean => {
  const { amountScanText, gameplayMatches, lexicalPricingRanges } = scan
  const next = gameplayMatches[gameplayMatches.indexOf(gameplay) + 1]
  const order = { start: gameplay.end, end: next?.start ?? amountScanText.length }
  const text = amountScanText.slice(order.start, order.end)
  if (text.includes('胆') || !DRAG.test(text)) return false

  const prices = lexicalPricingRanges.filter(
    ({ start, end }) => start >= order.start && end <= order.end && matchAt(amountScanText, end, AMOUNT_BEHIND),
  )
  const [price] = prices
  return price !== undefined && prices.length === 1 && CLOSING_AMOUNT.test(amountScanText.slice(price.end, order.end))
})

const DRAG = new RegExp(dragRolePattern, 'u')
const AMOUNT_BEHIND = new RegExp(`\\s*${AMOUNT_TEXT}`, 'uy')
const CLOSING_AMOUNT = new RegExp(`^\\s*${AMOUNT_TEXT}\\s*(?:${UNIT_TEXT}\\s*)?(?:[。;；]\\s*)?$`, 'u')

/** A line that says only 各10, below it 三中三 01拖02@03@04: the price has been told before. */
function isDraggedUnderPriceLine(scan: Scan, gameplay: GameplayMatch, pair: SourceRange): boolean {
  const { sourceText, board } = scan
  const lineBefore = sourceText.slice(lineFeedLine(sourceText, pair.start).start, pair.start)
  return (
    DRAG.test(lineBefore) &&
    priceLineEnds(scan).some((end) => end <= gameplay.start) &&
    !board.tokens.some(({ kind, start, end }) => kind === '金额' && start >= gameplay.end && end <= pair.start)
  )
}

const priceLineEnds = oncePer(({ amountScanText, lexicalPricingRanges }: Scan): readonly number[] =>
  lexicalPricingRanges
    .filter(({ start }) => matchAt(amountScanText, start, LINE_START))
    .flatMap(({ end }) => {
      const price = matchAt(amountScanText, end, AMOUNT_ALONE)
      return price ? [end + price[0].length] : []
    }),
)

const LINE_START = /(?<=(?:^|[\r\n])\s*)/uy
const AMOUNT_ALONE = new RegExp(`\\s*${PRICE_TEXT}[^\\S\\r\\n]*[\\r\\n]`, 'uy')
