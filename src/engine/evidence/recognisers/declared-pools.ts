import { decimalText } from '../../gameplay/exact-amounts'
import { matching } from '../../language/source-text'
import { HOLDS_ZODIAC } from '../../numbers/zodiac-table'
import { LINKED_ZODIAC_PLAYS } from '../lexicon/gameplay-words'
import { matchAllWhen, matchAt } from '../lexicon/lexical-preflight'
import { AMOUNT_TEXT, semanticAmountValue, UNIT_TEXT } from '../lexicon/written-amounts'
import { gameplayBefore, gameplayBegunBefore, type Scan } from '../scan-setup'
import { type Captured, captured, strongSegmentStart } from '../scan-text'
import { SYSTEM_WORDS } from './declared-group-counts'
import { followsPriceMarker, independentPriceMarkers } from './shared-context'

/** 6复3连, 复式…各10 共4组40: how many selections a pool has, how many combinations it gives. */
export function declaredPools(scan: Scan): void {
  linkedPools(scan)
  combinationCounts(scan)
}

/** 6复3连, 六肖复式三连: six zodiacs, linked in threes. */
function linkedPools(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.scanCharacters.has('复'), LINKED_POOL)) {
    const pool = captured(match, 'pool')
    const poolSize = semanticAmountValue(captured(match, 'size').text)
    const play = LINKED_ZODIAC_PLAYS.get(semanticAmountValue(captured(match, 'rank').text))
    // In 各6复3 the 6 is a price. 三中二复44.37 is no pool of two.
    if (!play || !Number.isInteger(poolSize) || followsPriceMarker(scan, pool.start)) continue

    scan.board.push('玩法', pool, play.gameplay, [
      play.knowledgeId,
      'grouping.system-combination',
      `ontology.grouping.declared-system-pool-size:${poolSize}`,
    ])
  }
}

const LINKED_POOL = matching('dgu')`
  (?<![\d零〇一二两三四五六七八九十中])
  (?<pool>
    (?<size>\d+|[零〇一二两三四五六七八九十]+)[^\S\n]*(?:复|肖复式?(?=[二三四五2-5]连))[^\S\n]*
    (?<rank>[二三四五2-5])(?!\d)(?:\s*连肖?)?
  )
`

/** 三中三复式01.02.03.04各10 共4组40: the count and the total restate the order before them. */
function combinationCounts(scan: Scan): void {
  for (const match of matchAllWhen(scan.amountScanText, scan.scanCharacters.has('共'), COMBINATION_COUNT)) {
    const price = priceOfSystemOrder(scan, match.index)
    if (!price) continue

    const count = captured(match, 'count')
    const unit = captured(match, 'unit')
    const total = captured(match, 'total')
    const countRange = { start: match.index, end: unit.start }
    scan.board.push('金额', price, decimalText(semanticAmountValue(price.text)))
    scan.board.push('期数', countRange, count.text, ['ontology.declaration.generated-combination-count'])
    scan.board.push('噪声', unit, '组', ['ontology.declaration.generated-combination-count-suffix'])
    scan.board.push('合计', total, total.text)
  }
}

const COMBINATION_COUNT = matching('dgu')`
  共\s*(?<count>\d+)\s*(?<unit>组)\s*(?<total>${AMOUNT_TEXT})(?=\s*${UNIT_TEXT}?(?:[,，。.;；\n]|$))
`

/** The price right before a place, when it closes an order whose combinations are drawn from one pool. */
function priceOfSystemOrder(scan: Scan, offset: number): Captured | undefined {
  const { scanText } = scan
  const orderStart = strongSegmentStart(scanText, offset)
  const marker = independentPriceMarkers(scan).findLast(({ end }) => end <= offset)
  if (!marker || marker.start < orderStart) return undefined

  const price = matchAt(scanText.slice(0, offset), marker.end, PRICE_AT_END)
  const isSystem = price && SYSTEM_WORDS.some((word) => scanText.slice(orderStart, offset).includes(word))
  return isSystem && hasSystemSelection(scan, orderStart, marker.start, offset) ? captured(price, 'price') : undefined
}

const PRICE_AT_END = new RegExp(`\\s*(?<price>${AMOUNT_TEXT})\\s*$`, 'duy')

/** Whether the play of the order takes a pool of what stands before the price. */
function hasSystemSelection(scan: Scan, orderStart: number, priceStart: number, orderEnd: number): boolean {
  const play = gameplayBefore(scan, orderEnd)
  const capability = play && play.start >= orderStart ? play.capability : undefined
  if (capability?.support !== 'executable' || !capability.grouping.allowedKinds.includes('system-combination')) {
    return false
  }

  const { acceptedKinds } = capability.selection
  const selection = scan.scanText.slice(orderStart, priceStart)
  return (
    (acceptedKinds.includes('zodiac') && HOLDS_ZODIAC.test(selection)) ||
    (acceptedKinds.includes('number') && holdsNumberOutsidePlays(scan, orderStart, selection))
  )
}

/** The digits of 3中3 are no selection. Mostly the first number answers, and there may be thousands. */
function holdsNumberOutsidePlays(scan: Scan, start: number, selection: string): boolean {
  for (const { index, 0: digits } of selection.matchAll(/\d+/g)) {
    const play = gameplayBegunBefore(scan, start + index + digits.length)
    if (!play || play.end <= start + index) return true
  }
  return false
}
