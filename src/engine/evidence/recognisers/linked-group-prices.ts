import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { LatePattern } from '../../language/late-pattern'
import { ZODIACS } from '../lexicon/attribute-words'
import { gameplayValue } from '../lexicon/gameplay-words'
import { matchAt, matchedPlaces } from '../lexicon/lexical-preflight'
import { DIRECT_REGION_PATTERN } from '../lexicon/region-words'
import { chineseAmountValue, LOCAL_PRICE_END, semanticAmountValue, UNIT, UNIT_TEXT } from '../lexicon/written-amounts'
import { isNumberOfNextOrder } from '../roles/postfix-lines'
import { pricingRangeFrom, type Scan } from '../scan-setup'
import { captured, type MarkerRange, strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { WHOLE_AMOUNT } from './implied-prices'
import { distinctSelectionCount } from './linked-headings'
import { isPrice, pushPrice } from './shared-context'

/** 01.02.03三中三澳10, 二连 鼠牛各10 虎兔各20, 鼠牛二连肖10: what a group costs, told beside its play. */
export function linkedGroupPrices(scan: Scan): void {
  pricesBehindRegion(scan)
  const gameplays = matchedPlaces(scan.scanText, LINKED_GAMEPLAY)
  pricesBehindGroups(scan, gameplays)
  pricesBehindGameplay(scan, gameplays)
}

/** 01.02.03三中三澳10: one whole group stands before the play. */
function pricesBehindRegion(scan: Scan): void {
  const { scanText, sourceText } = scan
  for (const { index, 0: gameplay } of scanText.matchAll(NUMBER_GROUP_GAMEPLAY)) {
    const clauseBefore = scanText.slice(strongSegmentStart(sourceText, index), index)
    const group = GROUP_BEFORE_GAMEPLAY.get(gameplay)
    if (!group || !matchAt(clauseBefore, clauseBefore.length, group)) continue

    const end = index + gameplay.length
    const price = matchAt(scanText.slice(0, strongSegmentEnd(sourceText, end)), end, REGION_AND_AMOUNT)
    if (!price) continue
    pushPrice(scan, price, chineseAmountValue(captured(price, 'amount').text))
  }
}

const NUMBER_GROUP_GAMEPLAY = /二中二|三中三|四中四/gu

/** For each of these plays, a text that ends with exactly as many numbers as it takes. Tried at the end. */
const GROUP_BEFORE_GAMEPLAY: ReadonlyMap<string, RegExp> = new Map(
  ['二中二', '三中三', '四中四'].flatMap((gameplay) => {
    const size = resolveSemanticGameplayCapability(gameplayValue(gameplay))?.grouping.fixedGroupSize
    if (size === undefined) return []
    const numbers = `\\d{1,2}(?:[\\s.,，、-]+\\d{1,2}){${size - 1}}`
    return [[gameplay, new RegExp(`(?<=(?:^|[,;；])\\s*${numbers}\\s*)`, 'uy')]]
  }),
)

const REGION_AND_AMOUNT = new LatePattern(
  `\\s*(?:${DIRECT_REGION_PATTERN}|[澳港香巷])\\s*${WHOLE_AMOUNT}(?=\\s*${UNIT_TEXT}?(?:[,;；]|$))`,
  'duy',
)

/** 二连, 3连肖. */
const LINKED_GAMEPLAY = /[二两三四五2-5]连肖?/gu

/** 二连 鼠牛各10 虎兔各20: each group up to the next play. */
function pricesBehindGroups(scan: Scan, gameplays: readonly MarkerRange[]): void {
  const { amountScanText, sourceText } = scan
  for (const [index, { end, surface }] of gameplays.entries()) {
    const size = chineseAmountValue(surface.charAt(0))
    const scopeEnd = gameplays[index + 1]?.start ?? strongSegmentEnd(sourceText, end)
    for (const group of amountScanText.slice(end, scopeEnd).matchAll(ZODIAC_GROUP)) {
      if (group[0].replace(NO_ZODIAC, '').length < size) continue

      const behindGroup = end + group.index + group[0].length
      const marker = pricingRangeFrom(scan, behindGroup)
      const place = marker?.start === behindGroup ? marker.end : behindGroup
      const price = matchAt(amountScanText.slice(0, scopeEnd), place, GROUP_PRICE)
      if (!price) continue
      const amount = captured(price, 'amount')
      if (place === behindGroup && isNumberOfNextOrder(amountScanText, amount)) continue
      const value = chineseAmountValue(amount.text)
      pushPrice(scan, price, value, 'ontology.amount.linked-group-terminal')
    }
  }
}

const ZODIAC_GROUP = new RegExp(`[${ZODIACS}](?:[\\s,，、]*[${ZODIACS}])*\\s*`, 'gu')
const NO_ZODIAC = new RegExp(`[^${ZODIACS}]+`, 'gu')

const UNIT_AND_END = `(?:\\s*${UNIT})?${LOCAL_PRICE_END}`
const GROUP_PRICE = new LatePattern(`\\s*${WHOLE_AMOUNT}(?!\\s*连)${UNIT_AND_END}`, 'duy')
const GAMEPLAY_PRICE = new LatePattern(`\\s*${WHOLE_AMOUNT}${UNIT_AND_END}`, 'duy')

/** 鼠牛二连肖10: nothing but one whole group stands before the play. */
function pricesBehindGameplay(scan: Scan, gameplays: readonly MarkerRange[]): void {
  const { scanText, sourceText } = scan
  for (const { start, end, surface } of gameplays) {
    const grouping = resolveSemanticGameplayCapability(gameplayValue(surface))?.grouping
    const group = scanText.slice(strongSegmentStart(sourceText, start), start)
    if (!grouping?.allowedKinds.includes('fixed-groups') || !ONLY_ZODIACS.test(group)) continue
    if (distinctSelectionCount(group) !== grouping.fixedGroupSize) continue

    const price = matchAt(scanText.slice(0, strongSegmentEnd(sourceText, end)), end, GAMEPLAY_PRICE)
    const value = price ? semanticAmountValue(captured(price, 'amount').text) : 0
    if (!price || !isPrice(value) || isNumberOfNextOrder(scanText, captured(price, 'amount'))) continue
    pushPrice(scan, price, value, 'ontology.amount.postfix-linked-group-terminal')
  }
}

const ONLY_ZODIACS = new RegExp(`^[\\s,、.${ZODIACS}]*$`, 'u')
