import { recognizeFreshSource } from '../drafts/fresh-recognition'
import { attributeContexts } from '../engine-access/engine'
import { sameEditableFacts } from '../facts/order-plays'
import { auditOrderIntegrity } from '../integrity/integrity-audit'
import { ledgerWriteIssue } from '../integrity/normalization-review'
import { engineRefusal } from '../integrity/order-facts'
import { isWrittenText } from '../integrity/workspace-shape'
import { id } from '../records/clock-and-ids'
import { shortRegionName } from '../records/draw-regions'
import type { LedgerOrder, RecognisedOrder } from '../records/order-records'
import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { Books } from '../records/workspace-records'
import { bookedOrder, shortKey, submissionFactKey } from '../submission/submission-facts'
import { operation } from '../workspace/workspace-state'
import { isOneWholeMessage, type OrderMessageGroup, orderEditGroup } from './message-group'

export interface OrderGroupEdit {
  readonly sourceText: string
  readonly groupId: string
  readonly orderIds: readonly string[]
  readonly expectedSnapshot: string
}

/** 修改原单: the message as it was written, to be typed anew. */
export const getOrderGroupEdit = operation((books, orderId: string): Plan<OrderGroupEdit> => {
  const group = orderEditGroup(books, orderId)
  if (!group.ok) return group

  const sourceText = messageText(books, group)
  if (sourceText === undefined) return { ok: false, reason: UNPROVEN_TEXT }

  const { groupId, orderIds, expectedSnapshot } = group
  return { ok: true, sourceText, groupId, orderIds, expectedSnapshot }
})

const UNPROVEN_TEXT = '无法核实完整原单原文，未生成或拼接替代内容；请先核对来源'

/** The text that all orders of the message keep. Old orders keep none; then reading the source again must prove it. */
function messageText(books: Books, { orders, source }: OrderMessageGroup): string | undefined {
  const stored = orders[0]?.sourceGroupText
  if (isWrittenText(stored)) return stored

  const replay = recognizeFreshSource(books, source.originalText, { originalContext: source.originalContext })
  if (!replay.ok) return undefined

  const texts = orders.map((order) => replay.view.orders.find((fact) => isSameFact(fact, order))?.sourceGroupText)
  const [text] = texts
  return isWrittenText(text) && texts.every((other) => other === text) ? text : undefined
}

const isSameFact = (fact: RecognisedOrder, order: LedgerOrder): boolean =>
  fact.id === order.submissionOrderId &&
  fact.groupId === order.submissionGroupId &&
  submissionFactKey(fact) === shortKey(order.submissionFactKey) &&
  sameEditableFacts(fact, order)

/** Books what the new text means in place of the old. The message keeps its sender, its odds and its zodiac table. */
export const editOrderGroup = operation(
  (books, orderId: string, text: string, { expectedSnapshot }: Opened = {}): Edited => {
    const writeIssue = ledgerWriteIssue(books)
    if (writeIssue !== null) return refuse(books, writeIssue, { code: 'normalization-review-required' })

    const conflict = { code: 'order-group-conflict' }
    const group = orderEditGroup(books, orderId)
    if (!group.ok) return refuse(books, group.reason, expectedSnapshot === undefined ? {} : conflict)
    if (group.expectedSnapshot !== expectedSnapshot) {
      return refuse(books, '原单成员已改变或修改预览已失效，请重新打开修改', conflict)
    }

    const oldText = messageText(books, group)
    if (oldText === undefined) return refuse(books, UNPROVEN_TEXT)
    if (!text.trim()) return refuse(books, '修改内容不能为空')

    const read = readAnew(books, group, { oldText, text })
    if (!read.ok) return refuse(books, read.reason)

    const { facts } = read
    const { orders, orderIds: replacedOrderIds } = group
    const isSame = facts.length === orders.length && orders.every((order, place) => isUnchanged(order, facts[place]))
    if (text === oldText && isSame) {
      const { issues } = auditOrderIntegrity(books, { orderIds: replacedOrderIds })
      if (issues[0]) return refuse(books, issues[0].reason, { issues })
      return { ok: true, state: books, orderIds: replacedOrderIds, replacedOrderIds }
    }

    const contexts = attributeContexts()
    if (facts.some((fact) => engineRefusal(fact, contexts) !== null)) {
      return refuse(books, '修改后的正式投注事实契约不完整')
    }

    const replacements = facts.map((fact, place) => replacementOf(orders[place], fact, group))
    const state = withReplacements(books, group, replacements)
    const orderIds = replacements.map((order) => order.id)
    const { issues } = auditOrderIntegrity(state, { orderIds })
    if (issues[0]) return refuse(books, issues[0].reason, { issues })
    return { ok: true, state, orderIds, replacedOrderIds }
  },
)

type Opened = Partial<Pick<OrderGroupEdit, 'expectedSnapshot'>>
type Edited = Outcome<{ orderIds: readonly string[]; replacedOrderIds: readonly string[] }>

const isUnchanged = (order: LedgerOrder, fact: RecognisedOrder | undefined): boolean =>
  fact !== undefined && sameEditableFacts(order, fact)

/** The orders of the new text, read under the head of its sender; their places count in the text alone. */
function readAnew(
  books: Books,
  { anchor, orders }: OrderMessageGroup,
  { oldText, text }: { readonly oldText: string; readonly text: string },
): Plan<{ facts: readonly RecognisedOrder[] }> {
  const sender = `${anchor.nickname}:\n`
  const { originalCreatedAt: createdAt = anchor.createdAt, attributeContextId } = anchor
  const readUnder = (above: string, body: string) =>
    recognizeFreshSource(books, above + body, { originalContext: { createdAt, attributeContextId } })

  // Who sends 香港 and then 01各10 names the draw in a message of its own, and it still counts for the new text.
  const alone = readUnder(sender, oldText)
  const told = new Set(alone.ok ? alone.view.orders.map(({ region }) => region) : [])
  const regions = [...new Set(orders.map(({ region }) => region))]
  const isToldAbove = regions.some((region) => !told.has(region))
  const head = isToldAbove ? `${sender}${regions.map(shortRegionName).join(' ')}\n${sender}` : sender

  const read = readUnder(head, text)
  if (!read.ok) return read
  if (!isOneWholeMessage(read.view) || read.view.orders.some(({ nickname }) => nickname !== anchor.nickname)) {
    return { ok: false, reason: '修改必须完整识别为同一条原单，不能包含其他消息或待确认内容' }
  }

  const placeInText = (offset: number) => Math.max(0, offset - head.length)
  const facts = read.view.orders.map((fact) => ({
    ...fact,
    start: placeInText(fact.start),
    end: placeInText(fact.end),
    sourceGroupText: text,
    sourceGroupRange: { start: 0, end: text.length },
  }))
  return { ok: true, facts }
}

/**
 * An order of the new text in the place of an old one, if there is one left. It keeps the key of what was first booked,
 * and any other gets one that fits no order: by them the message is known as edited when its text is submitted again.
 */
function replacementOf(
  old: LedgerOrder | undefined,
  fact: RecognisedOrder,
  { anchor, source, groupId, submissionGroupId }: OrderMessageGroup,
): LedgerOrder {
  const order = bookedOrder(fact, {
    groupId,
    submissionSourceId: source.id,
    submissionOrderId: old?.submissionOrderId ?? id('android-edited-fact'),
    submissionGroupId,
    submissionFactKey: old?.submissionFactKey ?? id('android-edited-fact'),
    declarantId: anchor.declarantId,
    pricingProfileId: anchor.pricingProfileId,
  })
  return old ? { ...order, id: old.id, createdAt: old.createdAt } : order
}

/** Each order takes the place of its old one, and what is more stands behind the last. Other messages stay put. */
function withReplacements(books: Books, { positions }: OrderMessageGroup, replacements: readonly LedgerOrder[]): Books {
  const last = positions.length - 1
  const placed = new Map(
    positions.map((position, place) => [position, replacements.slice(place, place === last ? undefined : place + 1)]),
  )
  const { ledger } = books
  const orders = ledger.orders.flatMap((order, position) => placed.get(position) ?? [order])
  return { ...books, ledger: { ...ledger, orders } }
}
