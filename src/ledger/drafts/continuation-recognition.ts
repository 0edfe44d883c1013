import { presentationForOrders } from '../engine-access/order-presentations'
import { sameEditableFacts } from '../facts/order-plays'
import {
  type ContinuationGroup,
  type DocumentRange,
  type DraftContinuation,
  overlaps,
  type Slot,
} from '../records/continuation-records'
import { jsonOf } from '../records/frozen-records'
import type { LedgerOrder, RecognisedOrder } from '../records/order-records'
import { continuationFailure, type Outcome, type Plan } from '../records/outcome'
import type { Books, DraftPendingItem, RecognitionView, WorkspaceState } from '../records/workspace-records'
import { operation } from '../workspace/workspace-state'
import { continuationDisplayItem } from './carried-items'
import { isDeleted, remainingText, updateDraftContinuation } from './continuation-edits'
import { type Recognition, type RecognitionOptions, recognizeFreshSource } from './fresh-recognition'
import { withShownDraws, withShownPlays } from './shown-headings'

/** Leftovers read together with their message. */
export interface ContinuationReading {
  /** With the message as it was read: without the heads under which nothing is left. */
  readonly continuation: DraftContinuation
  /** Without what the user has deleted. */
  readonly view: RecognitionView
  readonly deleted: readonly Slot[]
  readonly recognitionSignature: string
  readonly rulesVersion: string
  /** Which booked order each recognised one stands for. */
  readonly matched: ReadonlyMap<RecognisedOrder, LedgerOrder>
  readonly newFacts: readonly RecognisedOrder[]
  /** Messages of which a part is still open; their booked orders must not change. */
  readonly protectedGroupIds: ReadonlySet<string>
}

/** The text counts as new once only names are left, or nobody's words were given a sender. */
type ContinuationRecognition = Outcome<ContinuationReading> | { readonly fresh: Books }

/** Reads the whole message with the corrected leftovers in it, and proves that all that was booked reads as before. */
export function continuationRecognition(workspace: Books, text: string): ContinuationRecognition {
  const edited = updateDraftContinuation(workspace, text)
  if (!edited.ok) return edited
  const { draftContinuation: continuation } = edited.state
  if (!continuation) return { fresh: edited.state }

  const booked = snapshotOrders(continuation)
  if (!booked) return continuationFailure(workspace)
  const openGroups = continuation.groups.filter((group) => isPartlyOpen(group, continuation))
  const protectedGroupIds = new Set(openGroups.map(({ id }) => id))
  if (!areUnchanged(booked, openGroups, workspace, continuation)) {
    return continuationFailure(workspace, '原单已被编辑、删除或重新分配，待确认内容未另建散单')
  }

  const remaining = withShownDraws({ ...continuation, document: remainingText(continuation) })
  const read = readMessage(edited.state, remaining, booked)
  // 鼠牛30 was booked by a word of the part before it: 二连肖虎兔龙20 鼠牛30. So what was deleted is read, too.
  const deleted = read.ok ? [] : deletedParts(continuation)
  const reading = deleted.length ? readMessage(edited.state, continuation, booked, deleted) : read
  if (!reading.ok) return { ...reading, state: workspace }

  const withPlays = withShownPlays(reading.continuation, reading.newFacts)
  const isAsShown = withPlays === reading.continuation
  const shown = isAsShown
    ? reading
    : readMessage(edited.state, withPlays, booked, deleted.length ? deletedParts(withPlays) : [])
  return shown.ok ? { ...shown, protectedGroupIds } : { ...shown, state: workspace }
}

type MessageReading = Omit<ContinuationReading, 'protectedGroupIds'>

function readMessage(
  state: Books,
  continuation: DraftContinuation,
  booked: readonly LedgerOrder[],
  deleted: readonly Slot[] = [],
): Outcome<MessageReading> {
  const { document, originalContext } = continuation
  const recognised = recognizeFreshSource({ ...state, draftContinuation: null }, document, { originalContext })
  if (!recognised.ok) return recognised

  const { recognitionSignature, rulesVersion } = recognised
  const view = withHiddenOrders(withoutDeleted(recognised.view, deleted, continuation), booked, continuation)
  const traced = tracedOrders(booked, view.orders, continuation)
  if (!traced.ok) return continuationFailure(state, traced.reason)

  const { matched } = traced
  const newFacts = view.orders.filter((fact) => !matched.has(fact))
  if (!newFacts.every((fact) => isInOnePart(fact, continuation))) {
    return continuationFailure(state, '新增投注无法唯一对应待确认来源位置')
  }
  if ([...newFacts, ...view.pending].some((item) => isNewMessage(item, continuation))) {
    return continuationFailure(state, OTHER_MESSAGES)
  }
  return {
    ok: true,
    state,
    continuation,
    deleted,
    view,
    recognitionSignature,
    rulesVersion,
    matched,
    newFacts,
  }
}

const OTHER_MESSAGES = '修改改变了原消息边界，未生成新的散单'

/** The booked orders as they were when the leftovers were kept; nothing when that cannot be told any more. */
function snapshotOrders({ snapshot, sourceId, anchors }: DraftContinuation): readonly LedgerOrder[] | undefined {
  const orders = parsedOrders(snapshot)
  const ids = new Set(orders?.map((order) => order?.id))
  const anchorIds = new Set(anchors.map(({ id }) => id))
  const isWhole =
    orders?.every((order) => order?.submissionSourceId === sourceId) &&
    anchors.length === orders.length &&
    anchorIds.size === orders.length &&
    anchors.every(({ id }) => ids.has(id))
  return isWhole ? orders : undefined
}

function parsedOrders(snapshot: string): readonly LedgerOrder[] | undefined {
  try {
    const orders: unknown = JSON.parse(snapshot)
    return Array.isArray(orders) ? orders : undefined
  } catch {
    return undefined
  }
}

/** A part counts also once it is empty. */
function isPartlyOpen({ start = 0, end = 0 }: ContinuationGroup, { slots }: DraftContinuation): boolean {
  return slots.some((slot) => slot.start < end && slot.end > start)
}

/** Do the books still hold the same orders of the messages that are partly open? */
function areUnchanged(
  booked: readonly LedgerOrder[],
  openGroups: readonly ContinuationGroup[],
  { ledger }: WorkspaceState,
  { sourceId }: DraftContinuation,
): boolean {
  const groupIds = new Set(openGroups.map(({ id }) => id))
  const submissionGroupIds = new Set(openGroups.map(({ submissionGroupId }) => submissionGroupId))
  const before = booked.filter(({ groupId }) => groupIds.has(groupId))
  const ordersById = new Map(before.map((order) => [order.id, order]))
  const after = ledger.orders.filter(
    ({ id, groupId, submissionSourceId, submissionGroupId = '' }) =>
      groupIds.has(groupId) ||
      ordersById.has(id) ||
      (submissionSourceId === sourceId && submissionGroupIds.has(submissionGroupId)),
  )
  // Where an order counts for several draws, its message may be read in another order than it was booked in.
  const isSame = (order: LedgerOrder): boolean => jsonOf(order) === JSON.stringify(ordersById.get(order.id))
  return before.length === after.length && after.every(isSame)
}

/** Parts that stand in the message only for the orders beside them. */
const deletedParts = ({ slots, retained, document }: DraftContinuation): readonly Slot[] =>
  slots
    .filter((slot) => isDeleted(slot, retained) && document.slice(slot.start, slot.end).trim())
    .map((slot) => ({ ...slot, contextText: '', displayStart: 0, editorStart: 0, editorEnd: 0, isGone: true }))

/** What lies in deleted parts alone is no question any more. */
function withoutDeleted(
  view: RecognitionView,
  deleted: readonly Slot[],
  { slots, retained }: DraftContinuation,
): RecognitionView {
  const open = slots.filter((slot) => !isDeleted(slot, retained))
  const isLeft = (item: DocumentRange): boolean =>
    !deleted.some((slot) => overlaps(slot, item)) || open.some((slot) => overlaps(slot, item))
  return { ...view, orders: view.orders.filter(isLeft), pending: view.pending.filter(isLeft) }
}

/** An answer may put the order beside it in question, and what is open may take it in. It stands as it was booked. */
function withHiddenOrders(
  view: RecognitionView,
  booked: readonly LedgerOrder[],
  { document, slots, groups, anchors }: DraftContinuation,
): RecognitionView {
  const isAsked = (anchor: DocumentRange): boolean =>
    view.pending.some((item) => {
      const isOfPart = slots.some((slot) => overlaps(slot, item))
      return isOfPart ? overlaps(item.presentation?.sourceRange ?? item, anchor) : contains(anchor, item)
    })
  const hidden = anchors
    .filter((anchor) => !view.orders.some((fact) => overlaps(fact, anchor)) && isAsked(anchor))
    .flatMap(({ id, start, end }) => {
      const order = booked.find((candidate) => candidate.id === id)
      const message = groups.find((group) => group.id === order?.groupId)
      if (!order || message?.start === undefined || message.end === undefined) return []
      const sourceGroupRange = { start: message.start, end: message.end }
      const sourceGroupText = document.slice(message.start, message.end)
      const neighbour = view.orders.find((fact) => overlaps(fact.sourceGroupRange ?? fact, sourceGroupRange))
      const groupId = neighbour?.groupId ?? order.groupId
      return { ...order, start, end, sourceGroupRange, sourceGroupText, groupId }
    })
  if (!hidden.length) return view
  const orders = [...view.orders, ...hidden].toSorted((one, other) => one.start - other.start)
  const pending = view.pending.filter((item) => !hidden.some((order) => contains(order, item)))
  return { ...view, orders, pending }
}

type Traced = Plan<{ matched: ReadonlyMap<RecognisedOrder, LedgerOrder> }>

/** Finds every booked order again, in its message. */
function tracedOrders(
  booked: readonly LedgerOrder[],
  facts: readonly RecognisedOrder[],
  { document, groups, anchors }: DraftContinuation,
): Traced {
  const ordersById = new Map(booked.map((order) => [order.id, order]))
  const groupsById = new Map(groups.map((group) => [group.id, group]))
  const matched = new Map<RecognisedOrder, LedgerOrder>()
  for (const anchor of anchors) {
    const order = ordersById.get(anchor.id)
    const fact = facts.find(
      (candidate) => !matched.has(candidate) && order && sameContinuationAnchor(candidate, order, anchor),
    )
    if (!order || !fact) return { ok: false, reason: '修改影响已提交投注，未覆盖原单；请从原单修改入口处理' }

    if (!isSameMessage(groupsById.get(order.groupId), fact.sourceGroupRange, document)) {
      return { ok: false, reason: OTHER_MESSAGES }
    }
    matched.set(fact, order)
  }
  return { ok: true, matched }
}

/** An order may gain or lose the heading above it when its neighbour is corrected, but it may not move. */
function sameContinuationAnchor(fact: RecognisedOrder, order: LedgerOrder, anchor: DocumentRange): boolean {
  return (contains(fact, anchor) || contains(anchor, fact)) && sameContinuationFacts(fact, order)
}

const contains = (outer: DocumentRange, inner: DocumentRange): boolean =>
  outer.start <= inner.start && inner.end <= outer.end

/** What is booked must stay as it is; how it was read may change when a neighbour is corrected. */
export const sameContinuationFacts = (one: RecognisedOrder, other: RecognisedOrder): boolean =>
  sameEditableFacts({ ...one, sourceSelectionSemantics: null }, { ...other, sourceSelectionSemantics: null })

/** Blanks around a message are no part of it: they come and go with the parts at its ends. */
function isSameMessage(group: ContinuationGroup | undefined, message: DocumentRange | null, document: string): boolean {
  if (group?.start === undefined || group.end === undefined || !message) return false
  const [before, after] = [{ start: group.start, end: group.end }, message].map((range) =>
    withoutBlanks(document, range),
  )
  return before?.start === after?.start && before?.end === after?.end
}

function withoutBlanks(text: string, { start, end }: DocumentRange): DocumentRange {
  const written = text.slice(start, end)
  return { start: end - written.trimStart().length, end: start + written.trimEnd().length }
}

/** 虎 above a booked 平特兔50 must not be played for its 50. */
function isInOnePart(fact: RecognisedOrder, { slots, anchors }: DraftContinuation): boolean {
  const [slot, ...others] = slots.filter((part) => overlaps(part, fact))
  return slot?.nickname === fact.nickname && !others.length && !anchors.some((anchor) => overlaps(anchor, fact))
}

/** The next chat behind the leftovers. It would be read with their draw, and booked among their orders. */
function isNewMessage(item: RecognisedOrder | DraftPendingItem, { slots, document }: DraftContinuation): boolean {
  const { nickname, sourceGroupRange: message } = item
  const slot = slots.find((part) => overlaps(part, item))
  if (!slot) return false
  const isWithin = !!message && message.start < slot.end && !!document.slice(slot.start, message.start).trim()
  return nickname !== slot.nickname || isWithin
}

/** What the leftovers mean. Orders that are booked already are not shown again. */
function recognizeContinuation(workspace: Books, text: string): Recognition {
  const reading = continuationRecognition(workspace, text)
  if ('fresh' in reading) return recognizeFreshSource(reading.fresh, text)
  if (!reading.ok) return reading

  const { state, continuation, view, newFacts, recognitionSignature, rulesVersion } = reading
  const orders = newFacts.map((fact) => continuationDisplayItem(fact, continuation))
  const pending = view.pending.map((item) => continuationDisplayItem(item, continuation))
  return {
    ok: true,
    state: { ...state, pending },
    view: { orders, pending, presentation: presentationForOrders(orders) },
    recognitionSignature,
    rulesVersion,
  }
}

/** What the text in the editor means, whether it is new or left over from a message. */
export const recognizeSource = operation(
  (books, source: string, { ignoreContinuation = false, ...options }: RecognitionOptions = {}): Recognition =>
    books.draftContinuation && !ignoreContinuation
      ? recognizeContinuation(books, source)
      : recognizeFreshSource(books, source, options),
)
