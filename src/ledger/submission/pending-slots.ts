import { issueRange } from '../drafts/carried-items'
import { withoutDraws } from '../drafts/continuation-edits'
import { recognizeFreshSource } from '../drafts/fresh-recognition'
import { withIntakeScope } from '../engine-access/intake-scope'
import { type DocumentRange, overlaps } from '../records/continuation-records'
import { DEFAULT_REGION, shortRegionName } from '../records/draw-regions'
import type { DraftContext, RecognisedOrder } from '../records/order-records'
import type { Plan } from '../records/outcome'
import type { DraftPendingItem, WorkspaceState } from '../records/workspace-records'

/** A part of the text that stays behind, before it has a place in the editor. */
export interface PendingSlot extends DocumentRange {
  readonly nickname: string
  readonly contextText: string
  /** 二中二各20 without a number: it rules the lists below it. */
  readonly isTitle: boolean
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
    // 三中三各 has lost its price to the order below.
    const contextText = /[\p{L}\p{N}]/u.test(heading) && !/各\s*$/.test(heading) ? heading : ''
    const isTitle = item.review?.issues?.some(({ code }) => code === 'missing-selection') ?? false
    for (const gap of gaps.filter((part) => overlaps(part, issue))) {
      const { start, end } = wholeWords(document, withoutSeparators(document, gap, issue), accepted)
      if (start < end) parts.push({ start, end, nickname: item.nickname || '未注明', contextText, isTitle })
    }
  }
  return merged(
    document,
    parts.toSorted((one, other) => one.start - other.start),
  )
}

/** 三中三11.12.13各10 for two draws ends behind its numbers. Its price was booked, too. */
export function withItsPrice(document: string, order: RecognisedOrder): DocumentRange {
  PRICE.lastIndex = order.end
  const [{ length } = '', amount] = PRICE.exec(document) ?? []
  return { start: order.start, end: Number(amount) === order.amount ? order.end + length : order.end }
}

const PRICE = /[^\S\n]*(?:[各每][^\d\s]{0,2}[^\S\n]*)?(\d+(?:\.\d+)?)[元块]?/uy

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
  // The draw on the last line is that of the order below.
  const lastLine = document.lastIndexOf('\n', end - 1)
  const isDraw = lastLine >= issue.end && !withoutDraws(document.slice(lastLine, end))
  return isDraw ? withoutSeparators(document, { start, end: lastLine }, issue) : { start, end }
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

/** Parts that overlap become one, and so do a list whose numbers are asked about one by one and a title with its lists. */
function merged(document: string, parts: readonly PendingSlot[]): Plan<{ slots: readonly PendingSlot[] }> {
  const slots: PendingSlot[] = []
  for (const part of parts) {
    const last = slots.at(-1)
    const isOneSender = last?.nickname === part.nickname
    const isList = isOneSender && (last.isTitle ? TITLE_ENDS : LIST_GOES_ON).test(document.slice(last.end, part.start))
    if (!last || !(overlaps(last, part) || isList)) {
      slots.push(part)
      continue
    }
    if (!isOneSender) return { ok: false, reason: '待确认来源重叠' }
    const end = Math.max(last.end, part.end)
    const isTitle = last.isTitle || part.isTitle
    slots[slots.length - 1] = { ...last, end, contextText: last.contextText || part.contextText, isTitle }
  }
  return { ok: true, slots }
}

const LIST_GOES_ON = /^[ \t,，、]*$/
const TITLE_ENDS = /^[ \t,，、:：]*\n?[ \t]*$/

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

  const pieces = parts.map((part, index): Piece => {
    const above = document.slice(parts[index - 1]?.end ?? 0, part.start)
    return [above, namesDraw(part) ? document.slice(part.start, part.end) : ORDER]
  })
  const found = ordersAt(state, [...pieces, [document.slice(parts.at(-1)?.end), '']], originalContext)
  return parts.map((part, index) => {
    const regions = (found[index] ?? []).map(({ region }) => region)
    if (namesDraw(part) || regions.every((region) => region === DEFAULT_REGION)) return part
    return { ...part, contextText: `${regions.map(shortRegionName).join('、')}\n${part.contextText}` }
  })
}

const NAMED_DRAW = /[港澳]/u

/** 老 on a line of its own is 老澳. */
const OTHER_DRAW = /[港澳老]/u

const ORDER = '特码01各1元'

/**
 * What is left of 三中三 11.12.13各10 14.15.16各 goes by the play of the order before it, and alone it would be one of 特码.
 * With a price put in, its message tells the play.
 */
export function withPlaysAbove(
  state: WorkspaceState,
  document: string,
  parts: readonly PendingSlot[],
  accepted: readonly RecognisedOrder[],
  originalContext: DraftContext | null,
): readonly PendingSlot[] {
  const lenders = accepted.filter(({ gameplay }) => gameplay !== '特码')
  const messageStart = ({ start }: PendingSlot): number | undefined =>
    lenders.find(({ sourceGroupRange: range }) => range && range.start <= start && start < range.end)?.sourceGroupRange
      ?.start
  const borrowers = parts.filter((part) => messageStart(part) !== undefined)
  if (!borrowers.length) return parts

  const playsOf = (textAbove: (part: PendingSlot, index: number) => string): readonly (string | undefined)[] => {
    const pieces = borrowers.map((part, index): Piece => {
      return [textAbove(part, index), withPrice(document.slice(part.start, part.end))]
    })
    return ordersAt(state, pieces, originalContext).map(([order]) => order?.gameplay)
  }
  const headOf = ({ nickname }: PendingSlot): string => `\n\n${nickname}:\n`
  const alone = playsOf((part) => headOf(part) + part.contextText)
  const inMessage = playsOf((part, index) => {
    const start = messageStart(part) ?? 0
    const { end = 0 } = borrowers[index - 1] ?? {}
    return end > start ? document.slice(end, part.start) : headOf(part) + document.slice(start, part.start)
  })
  return parts.map((part) => {
    const index = borrowers.indexOf(part)
    const above = accepted.findLast(({ end }) => end <= part.start)
    const play = inMessage[index] ?? (above?.gameplay === '特码' ? '特码' : undefined)
    if (!play || play === alone[index]) return part
    // 09 10 12 behind 二中二复式05.06.07各5 is a list of its own: the title rules it no more.
    return { ...part, contextText: play === '特码' ? '' : `${part.contextText}${play}\n` }
  })
}

/** 14.15.16各1元 for 14.15.16各, and 狗各1元 for 狗 五不中36.37 50元. 兔龙 30 has a price. */
function withPrice(text: string): string {
  const [clause = ''] = /^[^\n。；;]*/.exec(text) ?? []
  const [selections] = /^[鼠牛虎兔龙蛇马羊猴鸡狗猪]+(?=[\s,，、]+\D)/u.exec(clause) ?? []
  return selections || !HAS_PRICE.test(clause) ? `${selections ?? clause.replace(/[各=].*/, '')}各1元` : clause
}

const HAS_PRICE = /\d[元块]|各\d|[^\d\s.,，、]\s*\d+$/u

/** What stands above a part, and what is written in its place. */
type Piece = readonly [above: string, written: string]

/** The orders in the place of each part. */
function ordersAt(
  state: WorkspaceState,
  pieces: readonly Piece[],
  originalContext: DraftContext | null,
): readonly (readonly RecognisedOrder[])[] {
  let text = ''
  const places = pieces.map(([above, written]) => {
    const start = text.length + above.length
    text += above + written
    return start
  })
  // The session lends what was read of the text itself.
  const reading = withIntakeScope({ activeRecognitionReuse: undefined }, () =>
    recognizeFreshSource(state, text, { originalContext }),
  )
  const orders = reading.ok ? reading.view.orders : []
  return places.map((start) => orders.filter((order) => order.start <= start && start < order.end))
}
