import type { WechatMessageEnvelope } from '../../intake/sender-envelopes'
import { countsOf } from '../../language/lists'
import type { PastedRange } from '../../language/source-text'
import { createOrderId } from '../../recognition/identity-hashes'
import type { ClassifiedMessage, DeferredDiagnosticTask } from '../../recognition/session-records'
import { movedOrder } from '../formal/moved-orders'
import { type CachedMessage, messageFingerprints } from './message-cache'

/** Finds the messages that are still there and moves what is known of them to their new place. */

/** By the index of the new message; nothing when there is too much to compare. */
export function lcsMatches(
  previous: readonly CachedMessage[],
  next: readonly WechatMessageEnvelope[],
): ReadonlyMap<number, CachedMessage> | undefined {
  const before = previous.map(({ fingerprint }) => fingerprint)
  const after = messageFingerprints(next)
  const prefix = countWhile(Math.min(before.length, after.length), (index) => before[index] === after[index])
  const suffix = commonSuffix(before.slice(prefix), after.slice(prefix))
  const pairs = commonSubsequence(
    before.slice(prefix, before.length - suffix),
    after.slice(prefix, after.length - suffix),
  )
  if (!pairs) return undefined

  const matches = new Map<number, CachedMessage>()
  const match = (newIndex: number, oldIndex: number): void => {
    const known = previous[oldIndex]
    if (known) matches.set(newIndex, known)
  }
  for (let index = 0; index < prefix; index += 1) match(index, index)
  for (const [newIndex, oldIndex] of pairs) match(prefix + newIndex, prefix + oldIndex)
  for (let left = suffix; left > 0; left -= 1) match(after.length - left, before.length - left)
  return matches
}

/** The place of a message in the new text, then in the old one. */
type Pair = readonly [newIndex: number, oldIndex: number]

function countWhile(limit: number, holds: (index: number) => boolean): number {
  let count = 0
  while (count < limit && holds(count)) count += 1
  return count
}

/**
 * How many messages at the end are taken as the same: those that are so beyond doubt, or all that look so
 * where the rest would be too much to compare.
 */
function commonSuffix(before: readonly string[], after: readonly string[]): number {
  const common = countWhile(
    Math.min(before.length, after.length),
    (index) => before.at(-1 - index) === after.at(-1 - index),
  )
  const certain = certainSuffix(before, after, common)
  return cellCount(before.length - certain, after.length - certain) > MOST_CELLS ? common : certain
}

/** None of them could as well be another. */
function certainSuffix(before: readonly string[], after: readonly string[], common: number): number {
  const [oldCounts, newCounts] = [countsOf(before), countsOf(after)]
  const nothingMoved =
    before.slice(0, before.length - common).every((message) => !newCounts.has(message)) &&
    after.slice(0, after.length - common).every((message) => !oldCounts.has(message))
  if (nothingMoved) return common

  return countWhile(common, (index) => {
    const message = before.at(-1 - index) ?? ''
    return oldCounts.get(message) === 1 && newCounts.get(message) === 1
  })
}

const MOST_CELLS = 250_000

const cellCount = (oldLength: number, newLength: number): number => (oldLength + 1) * (newLength + 1)

/** The longest one; of equally long ones that which leaves out old messages first. */
function commonSubsequence(before: readonly string[], after: readonly string[]): readonly Pair[] | undefined {
  const width = after.length + 1
  const size = cellCount(before.length, after.length)
  if (size > MOST_CELLS) return undefined

  // The length for the two rests that begin at these places.
  const lengths = new Uint16Array(size)
  const lengthAt = (oldIndex: number, newIndex: number): number => lengths[oldIndex * width + newIndex] ?? 0
  for (let oldIndex = before.length - 1; oldIndex >= 0; oldIndex -= 1) {
    for (let newIndex = after.length - 1; newIndex >= 0; newIndex -= 1) {
      lengths[oldIndex * width + newIndex] =
        before[oldIndex] === after[newIndex]
          ? lengthAt(oldIndex + 1, newIndex + 1) + 1
          : Math.max(lengthAt(oldIndex + 1, newIndex), lengthAt(oldIndex, newIndex + 1))
    }
  }

  const pairs: Pair[] = []
  let [oldIndex, newIndex] = [0, 0]
  while (oldIndex < before.length && newIndex < after.length) {
    if (before[oldIndex] === after[newIndex]) {
      pairs.push([newIndex, oldIndex])
      oldIndex += 1
      newIndex += 1
    } else if (lengthAt(oldIndex + 1, newIndex) >= lengthAt(oldIndex, newIndex + 1)) {
      oldIndex += 1
    } else {
      newIndex += 1
    }
  }
  return pairs
}

// To a new place

/** Where a message stands in the text and among the orders. */
export type MessagePlace = Pick<CachedMessage, 'envelope' | 'bodyLine' | 'ordersBefore'>

interface Move {
  readonly offset: number
  readonly lines: number
  readonly orderId: (id: string) => string
  readonly reviewGroupId: (id: string) => string
}

function moveBetween({ envelope, bodyLine, orders }: CachedMessage, place: MessagePlace): Move {
  const offset = place.envelope.sourceStart - envelope.sourceStart
  const ids = new Map<string, string>()
  for (const { id, sourceStart = 0, sourceEnd = 0 } of orders) {
    ids.set(id, createOrderId(place.ordersBefore + ids.size, sourceStart + offset, sourceEnd + offset))
  }
  return {
    offset,
    lines: place.bodyLine - bodyLine,
    orderId: (id) => ids.get(id) ?? id,
    // It is that of the message, or of a clause, which begins with the place of its message.
    reviewGroupId: (id) =>
      id === envelope.envelopeId
        ? place.envelope.envelopeId
        : id.replace(/^\d+/, (messageStart) => String(Number(messageStart) + offset)),
  }
}

/** All that is known of a message, as a whole recognition would tell it at the new place. */
export function rebaseMessage(cached: CachedMessage, place: MessagePlace): CachedMessage {
  const { envelope, bodyLine, ordersBefore } = place
  const { envelopeId } = envelope
  const staysInPlace =
    cached.envelope.envelopeId === envelopeId && cached.bodyLine === bodyLine && cached.ordersBefore === ordersBefore
  if (staysInPlace) return cached

  const move = moveBetween(cached, place)
  const { headingFact, isContradictory } = cached
  return {
    fingerprint: cached.fingerprint,
    incomingContextFingerprint: cached.incomingContextFingerprint,
    ...(headingFact && { headingFact: { ...headingFact, sourceRange: movedRange(headingFact.sourceRange, move) } }),
    envelope,
    bodyLine,
    ordersBefore,
    orders: cached.orders.map((order) =>
      movedOrder(order, {
        id: move.orderId(order.id),
        groupId: envelopeId,
        sourceLine: order.sourceLine + move.lines,
        sourceStart: (order.sourceStart ?? 0) + move.offset,
        sourceEnd: (order.sourceEnd ?? 0) + move.offset,
      }),
    ),
    classified: cached.classified.map((item) => movedItem(item, move)),
    isContradictory,
  }
}

export function rebaseDiagnosticTask(
  task: DeferredDiagnosticTask,
  message: CachedMessage,
  place: MessagePlace,
): DeferredDiagnosticTask {
  const { nickname } = place.envelope
  const move = moveBetween(message, place)
  const sourceRange = movedRange(task.sourceRange, move)
  return {
    sourceRange,
    run: () => {
      const found = task.run()
      return (
        found && {
          sourceRange,
          reviewGroupIds: found.reviewGroupIds.map(move.reviewGroupId),
          classified: found.classified.map((item) => ({ ...movedItem(item, move), nickname })),
        }
      )
    },
  }
}

function movedItem(item: ClassifiedMessage, move: Move): ClassifiedMessage {
  const {
    sourceStart,
    sourceEnd,
    issueSourceStart,
    issueSourceEnd,
    businessSourceRange,
    reviewGroupId,
    linkedOrderIds,
  } = item
  return {
    ...item,
    line: item.line + move.lines,
    ...(sourceStart !== undefined && { sourceStart: sourceStart + move.offset }),
    ...(sourceEnd !== undefined && { sourceEnd: sourceEnd + move.offset }),
    ...(issueSourceStart !== undefined && { issueSourceStart: issueSourceStart + move.offset }),
    ...(issueSourceEnd !== undefined && { issueSourceEnd: issueSourceEnd + move.offset }),
    ...(businessSourceRange && {
      businessSourceRange: { ...movedRange(businessSourceRange, move), line: businessSourceRange.line + move.lines },
    }),
    ...(reviewGroupId !== undefined && { reviewGroupId: move.reviewGroupId(reviewGroupId) }),
    ...(linkedOrderIds && { linkedOrderIds: linkedOrderIds.map(move.orderId) }),
  }
}

const movedRange = ({ start, end }: PastedRange, { offset }: Move): PastedRange => ({
  start: start + offset,
  end: end + offset,
})
