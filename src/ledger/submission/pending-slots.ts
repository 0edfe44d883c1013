import { issueRange } from '../drafts/carried-items'
import { recognizeFreshSource } from '../drafts/fresh-recognition'
import { withIntakeScope } from '../engine-access/intake-scope'
import { type DocumentRange, overlaps } from '../records/continuation-records'
import { DEFAULT_REGION, shortRegionName } from '../records/draw-regions'
import type { DraftContext } from '../records/order-records'
import type { Plan } from '../records/outcome'
import type { DraftPendingItem, WorkspaceState } from '../records/workspace-records'

/** A part of the text that stays behind, before it has a place in the editor. */
export interface PendingSlot extends DocumentRange {
  readonly nickname: string
  readonly contextText: string
}

/** The parts of a text that hold its open items, without the orders that were accepted around these. */
export function pendingSlots(
  document: string,
  pending: readonly DraftPendingItem[],
  accepted: readonly DocumentRange[],
): Plan<{ slots: readonly PendingSlot[] }> {
  const parts: PendingSlot[] = []
  const issues = pending.map(issueRange)
  for (const [index, item] of pending.entries()) {
    const range = item.presentation?.sourceRange ?? item.sourceRange ?? item
    const issue = issues[index] ?? range
    if (!isStretch(range, { start: 0, end: document.length })) return { ok: false, reason: '待确认来源位置无效' }
    if (!isStretch(issue, range)) return { ok: false, reason: '待确认问题位置无效' }

    const isPlaceholder = !item.presentation?.sourceRange && !item.formalFacts
    const gaps = gapsBetween(accepted, isPlaceholder ? wholeLines(document, range) : range)
    const [above = range] = gaps
    const isHeading = gaps.length > 1 && !isPlaceholder && !issues.some((other) => overlaps(other, above))
    const heading = isHeading ? document.slice(above.start, above.end) : ''
    const contextText = /[\p{L}\p{N}]/u.test(heading) ? heading : ''
    for (const gap of gaps.filter((part) => overlaps(part, issue))) {
      const { start, end } = wholeWords(document, withoutSeparators(document, gap, issue), accepted)
      if (start < end) parts.push({ start, end, nickname: item.nickname || '未注明', contextText })
    }
  }
  return merged(
    document,
    parts.toSorted((one, other) => one.start - other.start),
  )
}

const isStretch = ({ start, end }: DocumentRange, within: DocumentRange): boolean =>
  Number.isInteger(start) && Number.isInteger(end) && within.start <= start && start < end && end <= within.end

/** What lies between the accepted orders. What stands above the first of them may be a heading, which is needed on. */
function gapsBetween(accepted: readonly DocumentRange[], range: DocumentRange): readonly DocumentRange[] {
  const orders = accepted.filter((order) => overlaps(order, range)).toSorted((one, other) => one.start - other.start)
  const gaps: DocumentRange[] = []
  let { start } = range
  for (const order of orders) {
    gaps.push({ start, end: order.start })
    start = Math.max(start, order.end)
  }
  return [...gaps, { start, end: range.end }]
}

/** A question may be about a separator itself. */
function withoutSeparators(document: string, gap: DocumentRange, issue: DocumentRange): DocumentRange {
  const isAsked = (offset: number): boolean => isStretch(issue, gap) && issue.start <= offset && offset < issue.end
  const isNeedless = (offset: number): boolean =>
    /\s/.test(document.charAt(offset)) || (/[,，、;；。]/.test(document.charAt(offset)) && !isAsked(offset))
  let { start, end } = gap
  while (start < end && isNeedless(start)) start++
  while (end > start && isNeedless(end - 1)) end--
  return { start, end }
}

/** 41= keeps its sign, and 包蓝波 its 包, though nothing asks about these. */
function wholeWords(document: string, part: DocumentRange, accepted: readonly DocumentRange[]): DocumentRange {
  const isOpen = (offset: number): boolean =>
    /[^\s,，、;；。:：]/.test(document.charAt(offset)) &&
    !accepted.some((order) => order.start <= offset && offset < order.end)
  let { start, end } = part
  while (start < end && isOpen(start - 1)) start--
  while (start < end && isOpen(end)) end++
  return { start, end }
}

function wholeLines(document: string, { start, end }: DocumentRange): DocumentRange {
  const lineEnd = document.indexOf('\n', end)
  return {
    start: document.slice(0, start).lastIndexOf('\n') + 1,
    end: lineEnd < 0 ? document.length : lineEnd,
  }
}

/** Parts that overlap become one, and so does a list whose numbers are asked about one by one. */
function merged(document: string, parts: readonly PendingSlot[]): Plan<{ slots: readonly PendingSlot[] }> {
  const slots: PendingSlot[] = []
  for (const part of parts) {
    const last = slots.at(-1)
    const isOneSender = last?.nickname === part.nickname
    const isList = isOneSender && /^[ \t,，、]*$/.test(document.slice(last.end, part.start))
    if (!last || !(overlaps(last, part) || isList)) {
      slots.push(part)
      continue
    }
    if (!isOneSender) return { ok: false, reason: '待确认来源重叠' }
    const end = Math.max(last.end, part.end)
    slots[slots.length - 1] = { ...last, end, contextText: last.contextText || part.contextText }
  }
  return { ok: true, slots }
}

/**
 * 香港 above a part that names no draw itself, but goes by one that stands elsewhere: alone it would be one of 新澳. Which
 * draw that is tells an order in the place of the part.
 */
export function withDrawsAbove(
  state: WorkspaceState,
  document: string,
  parts: readonly PendingSlot[],
  originalContext: DraftContext | null,
): readonly PendingSlot[] {
  const namesDraw = ({ start, end, contextText }: PendingSlot): boolean =>
    NAMED_DRAW.test(contextText + document.slice(start, end))
  if (!OTHER_DRAW.test(document) || parts.every(namesDraw)) return parts

  let text = ''
  let place = 0
  const places = parts.map((part) => {
    text += document.slice(place, part.start)
    place = part.end
    const start = text.length
    text += namesDraw(part) ? document.slice(part.start, part.end) : ORDER
    return start
  })
  text += document.slice(place)
  // The session lends what was read of the text itself.
  const reading = withIntakeScope({ activeRecognitionReuse: undefined }, () =>
    recognizeFreshSource(state, text, { originalContext }),
  )
  const orders = reading.ok ? reading.view.orders : []
  return parts.map((part, index) => {
    const start = places[index] ?? 0
    const regions = orders.filter((order) => order.start <= start && start < order.end).map(({ region }) => region)
    if (namesDraw(part) || regions.every((region) => region === DEFAULT_REGION)) return part
    return { ...part, contextText: `${regions.map(shortRegionName).join('、')}\n${part.contextText}` }
  })
}

const NAMED_DRAW = /[港澳]/u

/** 老 on a line of its own is 老澳. */
const OTHER_DRAW = /[港澳老]/u

const ORDER = '特码01各1元'
