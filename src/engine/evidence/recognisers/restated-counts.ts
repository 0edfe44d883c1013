import { matching } from '../../language/source-text'
import { HAN_DIGITS } from '../../numbers/han-numerals'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import { AMOUNT_CHARACTER, AMOUNT_TEXT, semanticAmountValue, UNIT_TEXT } from '../lexicon/written-amounts'
import { countCombinations } from '../roles/banker-drag-groups'
import { gameplayBefore, pricingRangeBegunBefore, type Scan } from '../scan-setup'
import { captured } from '../scan-text'
import { countMembers, SYSTEM_WORDS } from './declared-group-counts'

/** 三中三复式01.02.03.04各10元，4组, 四组40元, 4组共40: how many groups were priced, and what they cost together. */
export function restatedCounts(scan: Scan): void {
  const { board, scanText, scanCharacters } = scan
  for (const match of matchAllWhen(scanText, scanCharacters.has('组'), COUNT_BEHIND_ORDER)) {
    const count = captured(match, 'count')
    const order = pricedGroups(scan, count.start)
    const { sum } = match.groups ?? {}
    if (order?.count !== semanticAmountValue(count.text)) continue
    if (sum !== undefined && order.count * order.price !== semanticAmountValue(sum)) continue

    board.push('期数', count, count.text, ['ontology.declaration.generated-combination-count'])
    board.push('噪声', captured(match, 'unit'), '组', ['ontology.declaration.generated-combination-count-suffix'])
    if (sum !== undefined) board.push('合计', captured(match, 'total'), sum)
  }
}

const COUNT_BEHIND_ORDER = matching('dgu')`
  (?<![共${AMOUNT_CHARACTER}])
  (?<count>[1-9]\d{0,5}|(?!一组)[${HAN_DIGITS}十]{1,3})(?<unit>组)
  (?<total>[共=]?(?<sum>${AMOUNT_TEXT})${UNIT_TEXT}?)?(?=\s*(?:[,.;；\n]|$))
`

/** What the order right before a place plays and stakes; nothing where that takes more than counting. */
function pricedGroups(scan: Scan, end: number): { readonly count: number; readonly price: number } | undefined {
  const { scanText } = scan
  const marker = pricingRangeBegunBefore(scan, end)
  const title = gameplayBefore(scan, end)
  const groupSize = title?.capability?.grouping.fixedGroupSize
  if (!marker || !title || !groupSize || end - marker.end > LONGEST_PRICE) return undefined

  const { price } = PRICE.exec(scanText.slice(marker.end, end))?.groups ?? {}
  if (price === undefined) return undefined

  const orderStart = pricingRangeBegunBefore(scan, marker.start)?.end ?? 0
  const order = scanText.slice(orderStart, marker.start).replace(EARLIER_PRICE, '')
  const [before = '', behind = before] = order.split(title.surface)
  const list = countMembers(behind) > 0 ? behind : before
  if (/[拖托]/u.test(list)) return undefined

  const members = countMembers(list)
  const isSystem = SYSTEM_WORDS.some((word) => order.includes(word))
  const count = isSystem ? countCombinations(members, groupSize) : members / groupSize
  return { count, price: semanticAmountValue(price) }
}

const PRICE = new RegExp(`^\\s*(?<price>${AMOUNT_TEXT})(?:${UNIT_TEXT}[\\s,]*|[\\s,]+)$`, 'u')
const LONGEST_PRICE = 20
const EARLIER_PRICE = /^\s*\d+/
