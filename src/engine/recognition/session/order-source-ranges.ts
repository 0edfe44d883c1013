import { countWhile, joined, listsByKey } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { type PastedRange, rangeAround } from '../../language/source-text'
import type { SemanticClosureItem } from '../../readings/audit/post-closure-audit'
import {
  framesByTokenId,
  type SemanticFrameRole,
  type SemanticRoleFrameEntry,
} from '../../readings/message-understanding'
import { createOrderId } from '../identity-hashes'
import { contextTokenIds, isTitlePrefix, PRICE_ROLES, withOwnWords } from '../own-words'
import type { CompletedPrimaryRecognition, SemanticNonBusinessEntry } from '../recognition-records'
import { framesOfMessage } from '../review/review-frames'
import type { SemanticOrder } from '../session-records'
import { createSourceRangeContainmentIndex, type LineResolver, liesWithin } from '../source-positions'
import { mapSemanticFormalOrdersWithTrace, type PlacedOrder } from './order-mapping'

/** The orders for good: each with its own piece of the text, and the id that follows from it. */
export function formalOrders(
  result: CompletedPrimaryRecognition,
  sourceText: string,
  lineNumber: LineResolver,
): {
  readonly orders: readonly SemanticOrder[]
  /** The closed business of each. */
  readonly trace: readonly SemanticClosureItem[]
} {
  const { orders: mapped, trace } = mapSemanticFormalOrdersWithTrace(result)
  const { understood, nonBusiness } = result.pipeline
  const frames = joined(understood, ({ roleFrame }) => roleFrame)
  const business = frames.filter((frame) => BUSINESS_ROLES.has(frame.role) || isTitlePrefix(frame))
  const businessWithin = createSourceRangeContainmentIndex(business, ({ sourceRange }) => sourceRange)
  const chatWithin = createSourceRangeContainmentIndex(nonBusiness, ({ sourceRange }) => sourceRange)

  const statedRanges = rangesOfStatedSelections(mapped, frames)
  const ownRanges = ownRangesOfClauses(result)
  const orders = mapped.map((order, index) => {
    const stated = statedRanges.get(order) ?? ownRanges.get(clauseKey(order)) ?? rangeOf(order)
    const chat = chatWithin([stated])
    const withoutChat = cutOffChat(stated, chat, sourceText)
    const own = chat.length > 0 ? betweenPictures(withoutChat, businessWithin([withoutChat]), chat) : stated
    const words = businessWithin([own]).map(({ sourceRange }) => sourceRange)
    const { start, end } = trimmed(words.length > 0 ? rangeAround(words) : own, sourceText)
    const text = sourceText.slice(start, end)
    return {
      ...order,
      id: createOrderId(index, start, end),
      sourceLine: lineNumber(start),
      sourceStart: start,
      sourceEnd: end,
      sourceText: text,
    }
  })
  return { orders, trace }
}

const BUSINESS_ROLES: ReadonlySet<SemanticFrameRole> = new Set([
  'region',
  'gameplay',
  'selection',
  'pricing-basis',
  'amount',
  'unit',
  'command',
])

const rangeOf = ({ sourceStart, sourceEnd }: PlacedOrder): PastedRange => ({ start: sourceStart, end: sourceEnd })

// Several orders of one clause

/** 马牛 虎兔各10: two orders of one clause, each of which owns its zodiacs. Copies for other regions share them. */
function rangesOfStatedSelections(
  orders: readonly PlacedOrder[],
  frames: readonly SemanticRoleFrameEntry[],
): ReadonlyMap<PlacedOrder, PastedRange> {
  const sharing = ordersSharingClauses(orders)
  if (sharing.length === 0) return new Map()

  const unused = frames
    .filter(({ role }) => role === 'selection')
    .sort((a, b) => a.sourceRange.start - b.sourceRange.start)
  const stretches = new Map<string, StatedStretch[]>()
  const ranges = new Map<PlacedOrder, PastedRange>()

  for (const order of sharing) {
    const selections = statedSelections(order)
    if (selections.length === 0) continue

    const key = businessKey(order, selections)
    const equal = stretches.get(key) ?? []
    const copied = equal.find(({ regions }) => !regions.has(order.region))
    const range = copied?.range ?? takeStretch(unused, selections, rangeOf(order))
    if (!range) continue

    ranges.set(order, range)
    if (copied) copied.regions.add(order.region)
    else stretches.set(key, [...equal, { range, regions: new Set([order.region]) }])
  }
  return ranges
}

/** Selections that were found in the text, and the regions whose orders have them. */
interface StatedStretch {
  readonly range: PastedRange
  readonly regions: Set<string>
}

/** All orders of a clause hold the selections of the whole clause; of groups, each order has its own. */
function statedSelections({ selections, sourceSelectionSemantics }: PlacedOrder): readonly string[] {
  if (sourceSelectionSemantics?.groupingKind === 'fixed-groups') return selections
  return sourceSelectionSemantics?.sourceSelections ?? []
}

/** The orders that must be told apart from others that have the range of their clause. */
function ordersSharingClauses(orders: readonly PlacedOrder[]): readonly PlacedOrder[] {
  const clauses = new Map<string, { orderCount: number; readonly regions: Set<string> }>()
  const clauseOfEach = orders.map((order) => {
    const key = clauseKey(order)
    const clause = clauses.get(key) ?? { orderCount: 0, regions: new Set() }
    clause.orderCount += 1
    clause.regions.add(order.region)
    clauses.set(key, clause)
    return clause
  })
  return orders.filter((order, index) => {
    const { orderCount = 0, regions } = clauseOfEach[index] ?? {}
    // Copies for other regions are the same order, but for groups.
    return orderCount > (order.sourceSelectionSemantics?.kind === 'fixed-group' ? 1 : (regions?.size ?? 0))
  })
}

const clauseKey = ({ groupId, sourceStart, sourceEnd }: PlacedOrder): string => `${groupId}:${sourceStart}:${sourceEnd}`

/** 平特鸡100 is one order, though its clause may be 鸡 alone. */
export const ownRangesOfClauses = oncePer(
  ({ pipeline }: CompletedPrimaryRecognition): ReadonlyMap<string, PastedRange> => {
    const ranges = new Map<string, PastedRange>()
    const messages = new Map(pipeline.understood.map((message) => [message.sourceMessageId, message]))
    for (const [id, clauses] of listsByKey(pipeline.clauses.map((clause) => [[clause.sourceMessageId], clause]))) {
      const frames = framesOfMessage(framesByTokenId(messages.get(id)?.roleFrame ?? []))
      const neededBehind = new Set<string>()
      for (const { sourceMessageGroupId, sourceRange, readTokenIds, failureDiagnostic } of clauses.toReversed()) {
        const read = new Set(readTokenIds)
        // A play by which an open clause goes stays behind with that.
        const isOwn = (frame: SemanticRoleFrameEntry): boolean => {
          const { tokenId, role } = frame
          if (isTitlePrefix(frame)) return frame.sourceRange.end <= sourceRange.start
          return read.has(tokenId) && (PRICE_ROLES.has(role) || (role === 'gameplay' && !neededBehind.has(tokenId)))
        }
        const { start, end } = sourceRange
        ranges.set(`${sourceMessageGroupId}:${start}:${end}`, withOwnWords(sourceRange, frames, isOwn))
        if (failureDiagnostic) for (const tokenId of contextTokenIds(failureDiagnostic)) neededBehind.add(tokenId)
      }
    }
    return ranges
  },
)

const businessKey = (order: PlacedOrder, selections: readonly string[]): string =>
  JSON.stringify([
    clauseKey(order),
    order.betType,
    order.mode,
    order.combinationCount,
    order.sourceSelectionSemantics?.kind,
    selections,
  ])

/** The first place in the clause that says these selections one after another. No other order gets it. */
function takeStretch(
  unused: SemanticRoleFrameEntry[],
  selections: readonly string[],
  { start, end }: PastedRange,
): PastedRange | undefined {
  const says = (place: number): boolean =>
    selections.every((value, index) => {
      const frame = unused[place + index]
      return frame !== undefined && frame.normalizedValue === value && frame.sourceRange.end <= end
    })

  const last = countWhile(unused, ({ sourceRange }) => sourceRange.start <= end) - selections.length
  for (let place = countWhile(unused, ({ sourceRange }) => sourceRange.start < start); place <= last; place += 1) {
    if (!says(place)) continue
    return rangeAround(unused.splice(place, selections.length).map(({ sourceRange }) => sourceRange))
  }
  return undefined
}

// What is no part of an order

/** Chat at the end or the start of a clause. */
function cutOffChat(
  range: PastedRange,
  messages: readonly SemanticNonBusinessEntry[],
  sourceText: string,
): PastedRange {
  const isBlank = (start: number, end: number): boolean => sourceText.slice(start, end).trim() === ''

  let { start, end } = range
  for (const { sourceRange: chat } of messages) {
    if (liesWithin(chat, { start, end }) && isBlank(chat.end, end)) end = chat.start
    if (liesWithin(chat, { start, end }) && isBlank(start, chat.start)) start = chat.end
  }
  return { start, end }
}

/** 特码 [图片] 01各10: the picture is still to be typed in, and an order that held it would be changed by that. */
function betweenPictures(
  { start, end }: PastedRange,
  words: readonly SemanticRoleFrameEntry[],
  messages: readonly SemanticNonBusinessEntry[],
): PastedRange {
  const selections = words.filter(({ role }) => role === 'selection').map(({ sourceRange }) => sourceRange)
  const pictures = messages.filter(({ reasonCode }) => reasonCode === 'non-text').map(({ sourceRange }) => sourceRange)
  if (selections.length === 0 || pictures.length === 0) return { start, end }

  const selected = rangeAround(selections)
  return {
    start: Math.max(
      start,
      ...pictures.filter((picture) => picture.end <= selected.start).map((picture) => picture.end),
    ),
    end: Math.min(end, ...pictures.filter((picture) => picture.start >= selected.end).map((picture) => picture.start)),
  }
}

function trimmed({ start, end }: PastedRange, sourceText: string): PastedRange {
  const text = sourceText.slice(start, end)
  const firstVisible = end - text.trimStart().length
  return { start: firstVisible, end: firstVisible + text.trim().length }
}
