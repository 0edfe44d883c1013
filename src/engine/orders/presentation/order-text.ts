import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { displayPlayName, pricingRuleGroup } from '../../gameplay/play-names'
import { HONG_KONG, NEW_MACAU, OLD_MACAU } from '../../language/draws'
import { numbersForZodiac } from '../../numbers/attribute-contexts'
import { zodiacsOfAttribute } from '../../numbers/zodiac-aliases'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { SemanticOrder } from '../../recognition/session-records'
import { normalizeSpecialNumberOrderTitle } from '../formal/gameplay-naming'
import { oncePerOrder } from '../formal/moved-orders'

/** One order in words: 新澳/特码 01-02各数10. */

export interface PresentationLine {
  readonly displayText: string
  readonly canonicalText: string
  /** Null when the line before has the same one. */
  readonly prefixText: string | null
  readonly bodyText: string
}

export interface OrderWords {
  /** 新澳/特码: where and what is played. */
  readonly prefix: string
  readonly mode: PricingPresentationMode
  readonly formattedAmount: string
  readonly compactBody: string
  readonly pricing: string
  /** 01-02各数10: what is played, and for how much. */
  readonly body: string
  /** Prefix and body. */
  readonly line: string
}

type PricingPresentationMode = 'per-selection' | 'per-group' | 'total'

export const wordsOfOrder = oncePerOrder((order): OrderWords => {
  const zodiacs = sourceZodiacPresentation(order)
  const play = recognizedOrderDisplayPlayName(order.betType)
  const region = REGION_SHORT_NAMES.get(order.region) ?? '彩种待确认'
  const title =
    packagedWave(order) ?? (zodiacs?.sourceKind === 'attribute' ? recognizedOrderDisplayPlayName('号码') : play)
  const prefix = `${region}/${title}`

  const mode = pricingPresentationMode(order, zodiacs)
  const formattedAmount = formatSourceAmount(order.amountPerSelection)
  // 包红波 says by its name what is played.
  const compactBody = mode === 'total' && play.startsWith('包') ? '' : structuredContent(order, zodiacs)
  const pricing = amountWord(mode, order, play) + formattedAmount
  const body = compactBody + pricing
  return { prefix, mode, formattedAmount, compactBody, pricing, body, line: `${prefix} ${body}` }
})

const REGION_SHORT_NAMES: ReadonlyMap<string, string> = new Map([
  [NEW_MACAU, '新澳'],
  [OLD_MACAU, '老澳'],
  [HONG_KONG, '香港'],
])

/** The numbers of a wave that was bought as a package stand under its name. */
function packagedWave({ betType, sourceSelectionSemantics: semantics }: SemanticOrder): string | undefined {
  if (betType !== '号码' || semantics?.sourceSelectionKind !== 'package-attribute') return undefined
  const [stated = '', ...others] = semantics.sourceSelections ?? []
  return others.length === 0 && WAVES.has(stated) ? stated : undefined
}

const WAVES: ReadonlySet<string> = new Set(['红波', '绿波', '蓝波'])

// Prices

function pricingPresentationMode(
  order: SemanticOrder,
  zodiacs: SourceZodiacPresentation | undefined,
): PricingPresentationMode {
  if (zodiacs?.sourceKind === 'attribute') return 'per-selection'
  if (order.mode === '复式' || isFixedCombination(order) || order.amountMarker === '每组') return 'per-group'
  if (order.amountMarker) return 'per-selection'

  switch (resolveSemanticGameplayCapability(order.betType)?.pricing.defaultBasis) {
    case 'per-order':
      return 'total'
    case 'per-source-group':
    case 'per-generated-combination':
      return 'per-group'
    default:
      return 'per-selection'
  }
}

const isFixedCombination = ({ mode, betType }: SemanticOrder): boolean =>
  mode === '胆拖' || /连肖|连尾|中/.test(betType)

function amountWord(mode: PricingPresentationMode, order: SemanticOrder, play: string): string {
  switch (mode) {
    case 'per-group':
      return '每组'
    case 'total':
      return '共'
    case 'per-selection':
      return perSelectionAmountMarker(order, play)
  }
}

function perSelectionAmountMarker({ selections }: SemanticOrder, play: string): string {
  const areNumbers = selections.length > 0 && selections.every((selection) => /^\d\d$/.test(selection))
  return areNumbers || play.startsWith('特码') ? '各数' : '各'
}

function formatSourceAmount(value: number | null): string {
  return value === null || !Number.isFinite(value) ? '待确认' : String(value)
}

// Selections

function structuredContent(order: SemanticOrder, zodiacs: SourceZodiacPresentation | undefined): string {
  const { mode, betType, selections, bankerSelections: bankers = [], dragSelections: drags = [] } = order
  const count = `${order.combinationCount ?? '待确认'}组`

  const pools = order.sourceSelectionSemantics?.selectionPools ?? []
  if (pools.length > 1 && pools.every(({ sourceSelections }) => sourceSelections.length > 0)) {
    const texts = pools.map((pool) => listed(pool.sourceSelections, pool.sourceKind === 'tail'))
    return `${texts.join('拖')}拖胆${count}`
  }
  if (mode === '胆拖' && bankers.length > 0 && drags.length > 0) return `${listed(bankers)}拖${listed(drags)}`
  if (mode === '复式') return `${zodiacs?.text ?? listed(selections)}复式${count}`
  return betType.includes('尾') ? listed(selections, true) : (zodiacs?.text ?? listed(selections))
}

function listed(selections: readonly string[], areTails = false): string {
  if (selections.length === 0) return '选择待确认'
  return selections.map((value) => (areTails && !value.endsWith('尾') ? `${value}尾` : value)).join('-')
}

/** The zodiacs that an order was written with, to be shown in place of their numbers. */
interface SourceZodiacPresentation {
  readonly text: string
  readonly sourceKind: 'zodiac' | 'attribute'
}

function sourceZodiacPresentation(order: SemanticOrder): SourceZodiacPresentation | undefined {
  const { kind, groupingKind, sourceSelections = [] } = order.sourceSelectionSemantics ?? {}
  if (kind === 'zodiac' && sourceSelections.length > 0) {
    // 二连肖 马牛 虎兔: both orders carry all four zodiacs as their source, and each has two of its own.
    return { text: listed(groupingKind === 'fixed-groups' ? order.selections : sourceSelections), sourceKind: 'zodiac' }
  }

  const named = kind === 'attribute' ? zodiacsNamed(sourceSelections) : []
  if (isExpansion(named, order)) return { text: listed(named), sourceKind: 'attribute' }

  const written = writtenZodiacs(order)
  return written && { text: listed(written), sourceKind: 'zodiac' }
}

/** The zodiacs of words such as 家禽, each once; none when a word stands for anything else. */
function zodiacsNamed(attributes: readonly string[]): readonly string[] {
  const named = attributes.map((attribute) => zodiacsOfAttribute(attribute))
  return named.includes(undefined) ? [] : [...new Set(named.flatMap((zodiacs) => zodiacs ?? []))]
}

/** 鼠牛各数10: the only zodiacs in the text whose numbers, in this order, are those of the order. */
function writtenZodiacs(order: SemanticOrder): readonly string[] | undefined {
  const { betType, ruleIds, sourceText, amountMarker } = order
  if (betType !== '号码' || ruleIds.some((id) => NUMBER_RULES.has(id))) return undefined
  if (!amountMarker && !/各|每[个组]|一个数/u.test(sourceText)) return undefined

  const runs = new Set(zodiacRuns(sourceText))
  const [only, ...others] = Array.from(runs, (run) => [...run]).filter((run) => isExpansion(run, order))
  return others.length === 0 ? only : undefined
}

/** Orders whose numbers are not simply those of their zodiacs. */
const NUMBER_RULES: ReadonlySet<string> = new Set(['bet-tail-number-expansion-001', 'bet-zodiac-wave-filter-001'])

/** 鼠、牛 and 鼠牛 are one run, 鼠和牛 are two. */
function zodiacRuns(text: string): readonly string[] {
  const runs: string[] = []
  let run = ''
  for (const written of text.replace(/[\s:：,，、.]+/g, '')) {
    const glyph = ZODIAC_DISPLAY_GLYPH_ALIASES.get(written) ?? written
    if (ZODIAC_TEXT.includes(glyph)) run += glyph
    else if (run !== '') {
      runs.push(run)
      run = ''
    }
  }
  return run === '' ? runs : [...runs, run]
}

const ZODIAC_DISPLAY_GLYPH_ALIASES: ReadonlyMap<string, string> = new Map([
  ['免', '兔'],
  ['㔫', '龙'],
])

function isExpansion(zodiacs: readonly string[], { selections }: SemanticOrder): boolean {
  const numbers = zodiacs.flatMap((zodiac) => numbersForZodiac(zodiac))
  return (
    numbers.length > 0 &&
    numbers.length === selections.length &&
    numbers.every((number, index) => number === selections[index])
  )
}

// Names

/** The play in a prefix: 特码单数 shows 特码. */
export function recognizedOrderDisplayPlayName(betType: string): string {
  const title = normalizeSpecialNumberOrderTitle(displayPlayName(betType))
  if (title.includes('连肖') && title.endsWith('带主肖')) return title.slice(0, -'带主肖'.length)
  if (title.includes('连尾') && title.endsWith('带零尾')) return title.slice(0, -'带零尾'.length)
  return title
}

/** The words of the screen for those of the order: a linked play costs 各组10. */
export function formatRecognizedOrderDisplayText(text: string, betType: string): string {
  return GROUPED_PLAYS.has(pricingRuleGroup(betType)) ? text.replace(/每组(?=-?\d)/g, '各组') : text
}

const GROUPED_PLAYS: ReadonlySet<string> = new Set(['连肖', '连码', '连尾'])
