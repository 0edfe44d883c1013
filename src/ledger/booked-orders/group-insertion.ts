/*
 * Books a newly typed message directly before or behind a booked one. Opening the insertion gives
 * a plan with a snapshot of the message beside it and a new batch id. Booking takes these back,
 * finds that message again and first answers a repeated call from its receipt; only then does it
 * compare snapshots, read the text and put the orders in. The new books are audited before they
 * are returned, and a refusal hands back the old ones.
 */
import { recognizeFreshSource } from '../drafts/fresh-recognition'
import { sameEditableFacts } from '../facts/order-plays'
import { auditOrderIntegrity } from '../integrity/integrity-audit'
import { ledgerWriteIssue } from '../integrity/normalization-review'
import { id, now } from '../records/clock-and-ids'
import type { Declarant, DraftContext, LedgerOrder, RecognisedOrder, SubmissionSource } from '../records/order-records'
import { type Outcome, type Plan, type PlanRefusal, refuse } from '../records/outcome'
import type { Books } from '../records/workspace-records'
import { bookedOrder, shortKey, submissionFactKey } from '../submission/submission-facts'
import { nicknameAcceptanceScope, trimmed } from '../workspace/nickname-ownership'
import { operation } from '../workspace/workspace-state'
import { isOneWholeMessage, type OrderMessageGroup, orderMessageGroup } from './message-group'

export type InsertionPosition = 'before' | 'after'

export interface OrderInsertion {
  readonly orderId: string
  readonly position: InsertionPosition
  /**
   * The group of the message beside the new one; the new message gets its own group when it is
   * booked.
   */
  readonly groupId: string
  readonly orderIds: readonly string[]
  /**
   * The first order of the neighbouring message, and below it the last; both are the same if it
   * has only one.
   */
  readonly beforeOrderId: string
  readonly afterOrderId: string
  readonly declarantId: string
  readonly declarantName: string
  readonly pricingProfileId: string
  readonly expectedSnapshot: string
  /** New for each opened insertion, so that it is booked once. */
  readonly batchId: string
}

/** 插入订单: a message of its own beside another one, for the same person at the same odds. */
export const getOrderInsertion = operation(
  (books, orderId: string, position: InsertionPosition = 'after'): Plan<OrderInsertion> => {
    // The type no longer exists at run time, so a value from untyped code is checked here.
    if (!isPosition(position)) return { ok: false, reason: NO_POSITION }

    const found = orderInsertionAnchor(books, orderId)
    if (!found.ok) return found

    const { anchor, declarant, groupId, orderIds, expectedSnapshot } = found
    return {
      ok: true,
      orderId,
      position,
      groupId,
      orderIds,
      beforeOrderId: orderIds[0] ?? orderId,
      afterOrderId: orderIds.at(-1) ?? orderId,
      declarantId: declarant.id,
      declarantName: declarant.name,
      pricingProfileId: anchor.pricingProfileId,
      expectedSnapshot,
      batchId: id('android-order-insertion'),
    }
  },
)

const isPosition = (value: unknown): value is InsertionPosition => value === 'before' || value === 'after'

const NO_POSITION = '请选择在整条原单前面或后面插入'

/** The message beside which another one is booked. Its snapshot also holds the person and the odds. */
interface InsertionAnchor extends OrderMessageGroup {
  readonly declarant: Declarant
  /** Who holds which nickname. */
  readonly owners: ReadonlyMap<string, Declarant>
}

function orderInsertionAnchor(books: Books, orderId: string): Plan<InsertionAnchor> {
  const group = orderMessageGroup(books, orderId)
  // Keeps the reason of the lookup but sets the conflict code, since a message that cannot be
  // found again makes an opened insertion outdated.
  if (!group.ok) return { ...group, code: CONFLICT }

  // Audits the whole ledger, not just this message: an issue in an order elsewhere blocks the
  // insertion too.
  const { issues } = auditOrderIntegrity(books)
  if (issues[0]) return { ok: false, reason: issues[0].reason, issues }
  const writeIssue = ledgerWriteIssue(books)
  if (writeIssue !== null) return { ok: false, reason: writeIssue, code: 'normalization-review-required' }

  const { anchor } = group
  const scope = nicknameAcceptanceScope(books, anchor.declarantId)
  if (!scope.ok) return scope
  const declarant = books.declarants.find((person) => person.id === anchor.declarantId)
  if (!declarant) return { ok: false, reason: '申报人无效' }

  const profile = books.pricingProfiles.profiles.find(({ id: profileId }) => profileId === anchor.pricingProfileId)
  // Person and profile go in whole, so a new name or new odds make an opened insertion outdated
  // even if no order has moved. A profile that is not found is written as null.
  const expectedSnapshot = JSON.stringify([group.expectedSnapshot, anchor.id, declarant, profile])
  return { ...group, declarant, owners: scope.owners, expectedSnapshot }
}

const CONFLICT = 'order-insertion-conflict'

export const insertOrderSource = operation((books, orderId: string, text: string, opened: Opened = {}): Inserted => {
  const { expectedSnapshot, position, batchId: givenBatchId } = opened
  // Keeps the code of the cause if it has one and otherwise gives the general one; `issues` is
  // added only where there are some.
  const rejected = ({ reason, code = 'order-insertion-rejected', issues }: Omit<PlanRefusal, 'ok'>) =>
    refuse(books, reason, { code, ...(issues && { issues }) })

  const anchor = orderInsertionAnchor(books, orderId)
  if (!anchor.ok) return rejected(anchor)
  if (typeof expectedSnapshot !== 'string') {
    return rejected({ reason: '原单预览已失效，请重新打开插入', code: CONFLICT })
  }
  if (!isPosition(position)) return rejected({ reason: NO_POSITION })
  const batchId = trimmed(givenBatchId)
  // Blanks alone are no batch id. Without one, a repeated call could not be told from a new one.
  if (!batchId) return rejected({ reason: '插入批次无效，请重新打开插入' })
  if (!text.trim()) return rejected({ reason: '插入内容不能为空' })

  // Ties the batch id to what was asked for: order, snapshot, side and text. If a call with '04各1'
  // is followed by one with '04各9' under the same batch id, the fingerprints differ and the second
  // is refused.
  const fingerprint = shortKey(JSON.stringify(['order-insertion', orderId, expectedSnapshot, position, text]))
  const receipts = books.ledger.submissionSources.filter((source) => source.batchId === batchId)
  // Has to come before the snapshot check. An insertion in front moves the neighbouring message
  // back, so a repeat of the very same call would otherwise be refused as outdated although its
  // orders are booked.
  if (receipts.length) {
    const repeat = repeatedInsertion(books, orderId, receipts, { fingerprint, expectedSnapshot })
    return repeat.ok ? { ok: true, state: books, inserted: 0, orderIds: repeat.orderIds } : rejected(repeat)
  }
  if (anchor.expectedSnapshot !== expectedSnapshot) {
    return rejected({ reason: '原单成员、位置、来源、申报人或赔率已改变，请重新打开插入', code: CONFLICT })
  }

  const message = readMessage(books, anchor, text)
  if (!message.ok) return rejected({ reason: message.reason })

  const { state, orderIds } = withMessage(books, anchor, message, { position, batchId, fingerprint })
  // The new state exists only here so far; if the audit finds an issue, `rejected` returns the
  // untouched `books`.
  const { issues } = auditOrderIntegrity(state)
  if (issues[0]) return rejected({ reason: issues[0].reason, issues })
  return { ok: true, state, inserted: orderIds.length, orderIds }
})

type Opened = Partial<Pick<OrderInsertion, 'expectedSnapshot' | 'position' | 'batchId'>>
type Inserted = Outcome<{ inserted: number; orderIds: readonly string[] }>

/** The orders of an insertion that was booked before, if it was this one and nothing else has changed since. */
function repeatedInsertion(
  books: Books,
  orderId: string,
  [receipt, ...twins]: readonly SubmissionSource[],
  { fingerprint, expectedSnapshot }: { readonly fingerprint: string; readonly expectedSnapshot: string },
): Plan<{ orderIds: readonly string[] }> {
  // Exactly one receipt must carry the batch id, and with the same fingerprint.
  if (!receipt || shortKey(receipt.fingerprint) !== fingerprint || twins.length) {
    return { ok: false, reason: '插入批次内容已改变，请重新打开插入', code: 'batch-conflict' }
  }

  const { ledger } = books
  const isOwn = (order: LedgerOrder) => order.submissionSourceId === receipt.id
  // Takes the inserted orders out again, to compare the rest with the snapshot from before the
  // insertion. If two orders went in front of a message at places 1 and 2, it now stands at 3 and
  // 4, and without them at 1 and 2 again.
  const orders = ledger.orders.filter((order) => !isOwn(order))
  const before = orderInsertionAnchor({ ...books, ledger: { ...ledger, orders } }, orderId)
  if (!before.ok || before.expectedSnapshot !== expectedSnapshot) {
    return { ok: false, reason: '原单成员、位置或来源已改变，请重新打开插入', code: CONFLICT }
  }
  // The ids come from the full ledger, in the sequence in which the orders stand there now.
  return { ok: true, orderIds: ledger.orders.filter(isOwn).map((order) => order.id) }
}

/** A message as it is booked: its text with the head of its sender, and what was read in it. */
interface InsertedMessage {
  /**
   * This and the context go into the receipt; a later edit can read the source again from the two.
   */
  readonly document: string
  readonly context: DraftContext | null
  readonly facts: readonly RecognisedOrder[]
}

/**
 * Reads the text by itself, as if it had just come in. Without a head of its own it is then read once more under that of
 * the message beside it, and must mean the same.
 */
function readMessage(
  books: Books,
  { anchor, declarant, owners }: InsertionAnchor,
  text: string,
): Plan<InsertedMessage> {
  // Cleared so that an open draft has no say in how the text is read.
  const withoutDraft = { ...books, draftContext: null, draftContinuation: null }
  const first = recognizeFreshSource(withoutDraft, text)
  if (!first.ok) return unread(first)
  if (!isOneWholeMessage(first.view)) {
    return { ok: false, reason: '插入内容必须完整识别为一条独立原单，不能包含其他消息或待确认内容' }
  }

  const facts = first.view.orders
  // The range of the first order stands for the whole message. With no orders or no range `start`
  // is undefined, and the check below refuses the text.
  const { start, end } = facts[0]?.sourceGroupRange ?? {}
  if (start === undefined || !Number.isInteger(start) || !Number.isInteger(end)) {
    return { ok: false, reason: '无法核实新原单的来源范围' }
  }

  const context = first.state.draftContext
  const isOwn = ({ nickname }: RecognisedOrder) => owners.get(trimmed(nickname))?.id === declarant.id
  // Whatever stands in front of the range counts as a head, except blanks. '乙:\n04各1' has one if
  // its range begins at 04; '04各1' with a range from 0 has none.
  const hasHead = text.slice(0, start).trim() !== ''
  if (hasHead) {
    // The nickname may differ from that of the neighbouring message, as long as the same person
    // holds it.
    return facts.every(isOwn)
      ? { ok: true, document: text, context, facts }
      : { ok: false, reason: '新原单的昵称归属与所选申报人不同' }
  }

  const document = `${anchor.nickname}:\n${text}`
  // Gets the context of the first reading, so that the added head is the only difference between
  // the two.
  const second = recognizeFreshSource(withoutDraft, document, { originalContext: context })
  if (!second.ok) return unread(second)

  const { orders } = second.view
  // Compares order by order at the same place; the lengths are compared before this runs.
  const isSame = (order: RecognisedOrder, place: number) => {
    const fact = facts[place]
    return fact !== undefined && sameEditableFacts(order, fact)
  }
  // The head may only name the sender. If it changes the number of orders or what one of them
  // says, nothing is booked.
  return isOneWholeMessage(second.view) && orders.length === facts.length && orders.every(isOwn) && orders.every(isSame)
    ? { ok: true, document, context, facts: orders }
    : { ok: false, reason: '插入内容必须完整识别为该申报人的一条独立原单，不能包含其他消息或待确认内容' }
}

/**
 * Passes on the reason alone, without code or issues, and fills in a general one if it is empty.
 */
const unread = ({ reason }: PlanRefusal): PlanRefusal => ({ ok: false, reason: reason || '插入原单识别失败' })

/** Books a message as one block, with a receipt of its own. */
function withMessage(
  books: Books,
  { anchor, declarant, positions }: InsertionAnchor,
  { document, context, facts }: InsertedMessage,
  {
    position,
    ...batch
  }: { readonly position: InsertionPosition; readonly batchId: string; readonly fingerprint: string },
): { readonly state: Books; readonly orderIds: readonly string[] } {
  // One time for the receipt and all its orders.
  const time = now()
  const { pricingProfileId } = anchor
  // `batch` holds the batch id and the fingerprint, by which a repeated call finds this receipt.
  const source: SubmissionSource = {
    id: id('android-submission-source'),
    originalText: document,
    originalContext: context,
    pricingProfileIdsByDeclarant: { [declarant.id]: pricingProfileId },
    ...batch,
    createdAt: time,
  }

  // One new id shared by all the orders makes them a single message in the ledger, while
  // `submissionGroupId` keeps the one from the reading.
  const groupId = id('android-source-message')
  const orders = facts.map((fact): LedgerOrder => {
    const booking = {
      groupId,
      submissionSourceId: source.id,
      submissionOrderId: fact.id,
      submissionGroupId: fact.groupId,
      submissionFactKey: submissionFactKey(fact),
      declarantId: declarant.id,
      pricingProfileId,
    }
    // The times come after the spread, so they win over any that `bookedOrder` sets.
    return { ...bookedOrder(fact, booking), createdAt: time, updatedAt: time }
  })

  const { ledger } = books
  // The place of the first neighbouring order, or one behind the last: positions 1 and 2 give 1 or
  // 3. If other orders stand between its members, as with 0 and 2, the new block still goes behind
  // the last, at 3.
  const place = position === 'before' ? positions[0] : (positions.at(-1) ?? 0) + 1
  // `toSpliced` makes a new list, so the ledger in `books` stays as it was for a refusal after the
  // audit.
  const booked = ledger.orders.toSpliced(place ?? 0, 0, ...orders)
  const submissionSources = [...ledger.submissionSources, source]
  return {
    state: { ...books, ledger: { ...ledger, orders: booked, submissionSources } },
    orderIds: orders.map((order) => order.id),
  }
}
