import { recognizeFreshSource } from '../drafts/fresh-recognition'
import { withIntakeScope } from '../engine-access/intake-scope'
import { type DocumentRange, overlaps } from '../records/continuation-records'
import { DEFAULT_REGION, shortRegionName } from '../records/draw-regions'
import type { DraftContext, RecognisedOrder } from '../records/order-records'
import type { Plan } from '../records/outcome'
import type { DraftPendingItem, WorkspaceState } from '../records/workspace-records'
import { issueRange } from './submission-facts'

/** A part of the text that stays behind, before it has a place in the editor. */
export interface PendingSlot extends DocumentRange {
  readonly nickname: string
  readonly contextText: string
}

/** The parts of a text that hold its open items, without the orders that were accepted around these. */
export function pendingSlots(
  document: string,
  pending: readonly DraftPendingItem[],
  accepted: readonly RecognisedOrder[],
): Plan<{ slots: readonly PendingSlot[] }> {
  const parts: PendingSlot[] = []
  for (const item of pending) {
    const range = item.presentation?.sourceRange ?? item.sourceRange ?? item
    const issue = issueRange(item)
    if (!isStretch(range, { start: 0, end: document.length })) return { ok: false, reason: '待确认来源位置无效' }
    if (!isStretch(issue, range)) return { ok: false, reason: '待确认问题位置无效' }

    const isPlaceholder = !item.presentation?.sourceRange && !item.formalFacts
    const { contextText, ...cut } = withoutSiblings(document, range, issue, accepted)
    const part = isPlaceholder ? withoutSiblings(document, wholeLines(document, cut), issue, accepted) : cut
    parts.push({ start: part.start, end: part.end, nickname: item.nickname || '未注明', contextText })
  }
  return merged(parts.toSorted((one, other) => one.start - other.start))
}

const isStretch = ({ start, end }: DocumentRange, within: DocumentRange): boolean =>
  Number.isInteger(start) && Number.isInteger(end) && within.start <= start && start < end && end <= within.end

/** Cuts away the accepted orders before and behind the issue, and keeps what is written above the first of them. */
function withoutSiblings(
  document: string,
  range: DocumentRange,
  issue: DocumentRange,
  accepted: readonly RecognisedOrder[],
): Pick<PendingSlot, 'start' | 'end' | 'contextText'> {
  const siblings = accepted.filter((order) => isStretch(order, range))
  const before = siblings.filter(({ end }) => end <= issue.start)
  const behind = siblings.filter(({ start }) => start >= issue.end)

  let { start, end } = range
  let contextText = ''
  if (before.length) {
    const above = document.slice(start, Math.min(...before.map((order) => order.start)))
    if (/[\p{L}\p{N}]/u.test(above)) contextText = above
    start = Math.max(...before.map((order) => order.end))
  }
  if (behind.length) end = Math.min(...behind.map((order) => order.start))
  while (start < issue.start && isSeparator(document, start)) start++
  while (end > issue.end && isSeparator(document, end - 1)) end--
  return { start, end, contextText }
}

const isSeparator = (text: string, offset: number): boolean => /[\s,，、;；。]/u.test(text.charAt(offset))

function wholeLines(document: string, { start, end }: DocumentRange): DocumentRange {
  const lineEnd = document.indexOf('\n', end)
  return {
    start: document.slice(0, start).lastIndexOf('\n') + 1,
    end: lineEnd < 0 ? document.length : lineEnd,
  }
}

/** Parts that overlap become one. They must be of one sender. */
function merged(parts: readonly PendingSlot[]): Plan<{ slots: readonly PendingSlot[] }> {
  const slots: PendingSlot[] = []
  for (const part of parts) {
    const last = slots.at(-1)
    if (!last || !overlaps(last, part)) {
      slots.push(part)
      continue
    }
    if (last.nickname !== part.nickname) return { ok: false, reason: '待确认来源重叠' }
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
