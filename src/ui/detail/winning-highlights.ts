import { html, nothing, type TemplateResult } from 'lit-html'
import { attributes } from '../../ledger/engine-access/engine'
import type { LedgerOrder } from '../../ledger/records/order-records'
import type { SettlementOutcome } from '../../ledger/records/settlement-records'
import { breakable } from '../controls/line-breaks'
import type { OrderRow } from '../shell/page-state'

export interface TextPart {
  readonly text: string
  readonly won: boolean
}

type Range = readonly [start: number, end: number]

/** What won, marked in the text of one order. */
export function selectionHighlightRanges(
  text: string,
  order: LedgerOrder,
  outcome: SettlementOutcome | undefined,
): readonly Range[] {
  if (!outcome?.ok || !outcome.detail?.won) return []
  const selections = new Set(order.selections.map(plainValue))
  const matched = outcome.detail.matchedSelections.map(plainValue).filter((value) => selections.has(value))
  if (!matched.length) return []

  const won = new Set([...matched, ...writtenZodiacs(order, matched)])
  const marks = Array.from(text.replace(PRICE, blanked).matchAll(VALUE))
    .filter(([value]) => won.has(plainValue(value)))
    .map(({ 0: value, index }) => [index, index + value.length] as const)
  // Behind a price more amounts may stand, which look like numbers that won; 平特各50 has its selections there.
  const price = text.search(PRICE)
  const beforePrice = marks.filter(([start]) => start < price)
  return beforePrice.length ? beforePrice : marks
}

const PRICE = /(?:各[数组号]?|每组|共)\s*(?:-?\d+(?:\.\d+)?|[一二三四五六七八九十百]+)/gu

const blanked = (price: string): string => ' '.repeat(price.length)

// 10 in 100 is no number.
const VALUE = /(?<!\d)\d{1,2}(?!\d)号?|[鼠牛虎兔龙蛇马羊猴鸡狗猪]/gu

/** 5 and 5号 are the number 05. */
const plainValue = (value: string): string =>
  /^\d{1,2}号?$/.test(value) ? value.replace('号', '').padStart(2, '0') : value

/** The signs through which numbers won, where the sender wrote signs: 马各10 wins by 01. */
function writtenZodiacs(order: LedgerOrder, matched: readonly string[]): readonly string[] {
  const { sourceSelectionSemantics: source, attributeContextId } = order
  if (source?.kind !== 'zodiac' || !source.sourceSelections || !attributeContextId) return []
  const written = new Set(source.sourceSelections)
  try {
    const signs = matched
      .filter((value) => /^\d\d$/.test(value))
      .map((number) => attributes(number, attributeContextId).zodiac2026)
    return signs.filter((sign) => written.has(sign))
  } catch {
    return [] // the row is worth more than its marks
  }
}

/** Of ranges that overlap the first one counts. */
export function highlightedTextParts(text: string, ranges: readonly Range[]): readonly TextPart[] {
  const parts: TextPart[] = []
  let cursor = 0
  const add = (end: number, won: boolean): void => {
    if (end > cursor) parts.push({ text: text.slice(cursor, end), won })
    cursor = end
  }
  for (const [start, end] of [...ranges].sort((left, right) => left[0] - right[0] || left[1] - right[1])) {
    if (start < cursor) continue
    add(start, false)
    add(end, true)
  }
  add(text.length, false)
  return parts
}

/** What won, marked in the text of the whole message. */
export function originalWinningParts(
  text: string,
  entries: readonly OrderRow[],
  outcomes: ReadonlyMap<string, SettlementOutcome>,
): readonly TextPart[] {
  const ranges = entries.flatMap(({ id, order }) => {
    const own = selectionHighlightRanges(order.sourceText, order, outcomes.get(id))
    const place = own.length ? placeInMessage(text, order) : -1
    return place < 0 ? [] : own.map(([start, end]) => [place + start, place + end] as const)
  })
  return highlightedTextParts(text, ranges)
}

/** Where the order stands in its message, or −1 when that is not certain. */
function placeInMessage(text: string, { sourceText, start, sourceGroupRange }: LedgerOrder): number {
  const place = start - (sourceGroupRange?.start ?? Number.NaN)
  if (Number.isInteger(place) && place >= 0 && text.startsWith(sourceText, place)) return place
  const first = text.indexOf(sourceText)
  return first === text.lastIndexOf(sourceText) ? first : -1
}

/** The parts as a row shows them. */
export const markedText = (parts: readonly TextPart[], hitClass: string): readonly TemplateResult[] =>
  parts.map(({ text, won }, index) => {
    const mayBreak = index < parts.length - 1 && /[-+=×]$/.test(text)
    return html`${won ? html`<mark class=${hitClass}>${text}</mark>` : breakable(text)}${mayBreak ? html`<wbr>` : nothing}`
  })
