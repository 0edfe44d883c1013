import { isConfirmationReplyCandidate } from '../../intake/confirmation-replies'
import { splitWechatMessageEnvelopes, type WechatMessageEnvelope } from '../../intake/sender-envelopes'
import { isStandaloneWechatNicknameHeader } from '../../intake/sender-names'
import {
  type HeadingsInForce,
  headingsAfterMessage,
  headingsAtMessage,
  NO_HEADINGS,
  walkRegionHeadings,
} from '../../recognition/messages/region-headings'
import type { MessageHeadingFact } from '../../recognition/recognition-records'
import type { DeferredDiagnosticTask, SemanticRecognitionSession } from '../../recognition/session-records'
import type { IncrementalRecognitionCounts } from '../wire-records'
import {
  type CachedMessage,
  cacheMessages,
  contextFingerprint,
  envelopeBodyLines,
  headingBodies,
  type IncrementalRecognitionCache,
  messageFingerprint,
} from './message-cache'
import { lcsMatches, type MessagePlace, rebaseDiagnosticTask, rebaseMessage } from './message-reuse'
import { hasGlobalIntegrityFailure, mergeSession } from './session-merge'

/** Reads again only what changed. */

export interface IncrementalRecognitionInput {
  readonly sourceText: string
  /** Equal where zodiac table and known senders are equal. */
  readonly contextSignature: string
  readonly registeredNicknameKeys?: readonly string[]
  readonly previous?: IncrementalRecognitionCache
  readonly recognizeSource: (
    text: string,
    onPendingDiagnosticTask?: (task: DeferredDiagnosticTask) => void,
  ) => SemanticRecognitionSession
  readonly onPendingDiagnosticTask?: (task: DeferredDiagnosticTask) => void
}

export interface IncrementalRecognitionResult {
  readonly session: SemanticRecognitionSession
  readonly cache: IncrementalRecognitionCache
  readonly counts: IncrementalRecognitionCounts
}

/** Gives what a whole recognition would give, and is one wherever that is not certain. */
export function recognizeIntakeSourceIncrementally(input: IncrementalRecognitionInput): IncrementalRecognitionResult {
  const previous = reusableCache(input)
  if (!previous) return recognizeAll(input)
  return sameText(input, previous) ?? recognizeChanges(input, previous) ?? recognizeAll(input)
}

function reusableCache({
  previous,
  contextSignature,
}: IncrementalRecognitionInput): IncrementalRecognitionCache | undefined {
  if (previous?.contextSignature !== contextSignature || hasGlobalIntegrityFailure(previous.session)) return undefined
  return previous.messages.every(({ diagnostics, headingFact }) => diagnostics && headingFact) ? previous : undefined
}

function recognizeAll(input: IncrementalRecognitionInput): IncrementalRecognitionResult {
  const { sourceText, registeredNicknameKeys, recognizeSource, onPendingDiagnosticTask } = input
  const session = recognizeSource(sourceText, onPendingDiagnosticTask)
  const envelopes = splitWechatMessageEnvelopes(sourceText, registeredNicknameKeys)
  const cache = cacheOf(input, session, cacheMessages(sourceText, session, envelopes))
  const totalMessages = cache.messages.length
  return {
    session,
    cache,
    counts: { changedMessages: totalMessages, reusedMessages: 0, totalMessages, fullRecognitionFallbacks: 1 },
  }
}

const cacheOf = (
  { sourceText, contextSignature, registeredNicknameKeys }: IncrementalRecognitionInput,
  session: SemanticRecognitionSession,
  messages: readonly CachedMessage[],
): IncrementalRecognitionCache => ({
  sourceText,
  registeredNicknameSignature: nicknameSignature(registeredNicknameKeys),
  contextSignature,
  session,
  messages,
})

const nicknameSignature = (keys: readonly string[] = []): string => JSON.stringify(keys)

function sameText(
  { sourceText, registeredNicknameKeys }: IncrementalRecognitionInput,
  previous: IncrementalRecognitionCache,
): IncrementalRecognitionResult | undefined {
  const isSame =
    previous.sourceText === sourceText &&
    previous.registeredNicknameSignature === nicknameSignature(registeredNicknameKeys)
  if (!isSame) return undefined

  const totalMessages = previous.messages.length
  return {
    session: previous.session,
    cache: previous,
    counts: { changedMessages: 0, reusedMessages: totalMessages, totalMessages, fullRecognitionFallbacks: 0 },
  }
}

function recognizeChanges(
  input: IncrementalRecognitionInput,
  previous: IncrementalRecognitionCache,
): IncrementalRecognitionResult | undefined {
  const { sourceText, registeredNicknameKeys, onPendingDiagnosticTask } = input
  const envelopes = splitWechatMessageEnvelopes(sourceText, registeredNicknameKeys)
  const matches = reusableMessages(input, previous, envelopes)
  const read = matches && readMessages(input, envelopes, matches)
  if (!read) return undefined

  const messages = read.map(({ message }) => message)
  const localSessions = read.map(({ localSession }) => localSession).filter((local) => local !== undefined)
  const scanCount = localSessions.reduce((sum, local) => sum + (local.semanticDiagnostics?.sourceScanCount ?? 0), 0)
  const metadata = localSessions.at(-1) ?? previous.session
  const session = mergeSession(sourceText, metadata, messages, scanCount)
  if (hasGlobalIntegrityFailure(session)) return undefined

  if (onPendingDiagnosticTask)
    for (const task of read.flatMap(({ tasks }) => tasks ?? [])) onPendingDiagnosticTask(task)
  return {
    session,
    cache: cacheOf(input, session, messages),
    counts: {
      changedMessages: localSessions.length,
      reusedMessages: envelopes.length - localSessions.length,
      totalMessages: envelopes.length,
      fullRecognitionFallbacks: 0,
    },
  }
}

// What may be reused

/** Known messages by the index of the new ones; nothing where messages depend on one another. */
function reusableMessages(
  { sourceText }: IncrementalRecognitionInput,
  previous: IncrementalRecognitionCache,
  envelopes: readonly WechatMessageEnvelope[],
): ReadonlyMap<number, CachedMessage> | undefined {
  const oldEnvelopes = previous.messages.map(({ envelope }) => envelope)
  if (envelopes.length === 0 || oldEnvelopes.length === 0) return undefined
  // Whether a 1 is a bet depends on how often its sender wrote it.
  if ([...envelopes, ...oldEnvelopes].some(isConfirmationReplyCandidate)) return undefined

  const matches = lcsMatches(previous.messages, envelopes)
  if (!matches) return undefined

  const reviewed = envelopes.filter(hasReview)
  const reviewEnd = reviewed.at(-1)?.sourceEnd ?? 0
  const isSameUpToReviews =
    reviewed.length === oldEnvelopes.filter(hasReview).length &&
    sourceText.slice(0, reviewEnd) === previous.sourceText.slice(0, reviewEnd) &&
    envelopes.every(
      (envelope, index) =>
        !hasReview(envelope) || JSON.stringify(envelope) === JSON.stringify(matches.get(index)?.envelope),
    )
  return isSameUpToReviews ? matches : undefined
}

/** Whether anyone sent it depends on the text around it. */
const hasReview = ({ ownershipReview }: WechatMessageEnvelope): boolean => ownershipReview !== undefined

// Message by message

interface ReadMessage {
  readonly message: CachedMessage
  /** Present when the message had to be recognised. */
  readonly localSession?: SemanticRecognitionSession
  readonly tasks?: readonly DeferredDiagnosticTask[]
}

function readMessages(
  input: IncrementalRecognitionInput,
  envelopes: readonly WechatMessageEnvelope[],
  matches: ReadonlyMap<number, CachedMessage>,
): readonly ReadMessage[] | undefined {
  const bodyLines = envelopeBodyLines(input.sourceText, envelopes)
  const messages: ReadMessage[] = []
  let left = NO_HEADINGS
  let ordersBefore = 0
  for (const [index, envelope] of envelopes.entries()) {
    const place = { envelope, bodyLine: bodyLines[index] ?? envelope.line, ordersBefore }
    const headings = headingsAtMessage(left, unreadMessage(envelope))
    const known = matches.get(index)
    const read: ReadMessage | undefined =
      known?.incomingContextFingerprint === contextFingerprint(headings)
        ? { message: rebaseMessage(known, place) }
        : recognizeMessage(place, headings, input)
    if (!read) return undefined

    messages.push(read)
    const { headingFact, orders } = read.message
    ordersBefore += orders.length
    left = headingFact ? headingsAfterMessage(headings, headingFact) : headings
  }
  return standUnderTheirHeadings(messages) ? messages : undefined
}

/** 香港 may also put the orders before it in doubt, which were read without it. */
function standUnderTheirHeadings(read: readonly ReadMessage[]): boolean {
  const facts = read.map(({ message: { headingFact, envelope } }) => headingFact ?? unreadMessage(envelope))
  const headings = walkRegionHeadings(facts)
  return read.every(
    ({ message }, index) => message.incomingContextFingerprint === contextFingerprint(headings[index] ?? NO_HEADINGS),
  )
}

/** Enough to tell whose headings it stands under. */
const unreadMessage = (envelope: WechatMessageEnvelope): MessageHeadingFact => ({
  sourceRange: { start: envelope.sourceStart, end: envelope.sourceEnd },
  nickname: envelope.nickname,
  ...(envelope.ownershipReview && { ownershipReason: envelope.ownershipReview.reason }),
  isBusiness: false,
})

/** One message alone, under its headings; nothing when the text around it made it what it is. */
function recognizeMessage(
  place: MessagePlace,
  headings: HeadingsInForce,
  { recognizeSource, registeredNicknameKeys, onPendingDiagnosticTask }: IncrementalRecognitionInput,
): ReadMessage | undefined {
  const { envelope } = place
  const { nickname, text } = envelope
  const sender = isStandaloneWechatNicknameHeader(`${nickname}:`) ? nickname : '增量消息'
  const localSource = [...headingBodies(headings), text].map((body) => `${sender}:\n${body}`).join('\n')
  const localEnvelopes = splitWechatMessageEnvelopes(localSource, registeredNicknameKeys)
  const last = localEnvelopes.at(-1)
  if (last?.text !== text || hasReview(last) || hasReview(envelope)) return undefined

  const localTasks: DeferredDiagnosticTask[] = []
  const localSession = recognizeSource(localSource, onPendingDiagnosticTask && ((task) => localTasks.push(task)))
  if (hasGlobalIntegrityFailure(localSession)) return undefined

  const local = cacheMessages(localSource, localSession, localEnvelopes).at(-1)
  if (!local?.headingFact || local.incomingContextFingerprint !== contextFingerprint(headings)) return undefined

  return {
    localSession,
    message: rebaseMessage(sentIn(envelope, local), place),
    tasks: localTasks.map((task) => rebaseDiagnosticTask(task, local, place)),
  }
}

/** Under the name of its true sender, for whom another may have stood in. */
function sentIn(envelope: WechatMessageEnvelope, message: CachedMessage): CachedMessage {
  const { nickname } = envelope
  const { headingFact, orders, orderGroups, classified } = message
  return {
    ...message,
    fingerprint: messageFingerprint(envelope),
    ...(headingFact && { headingFact: { ...headingFact, nickname } }),
    envelope: { ...message.envelope, nickname },
    orders: orders.map((order) => ({ ...order, nickname })),
    orderGroups: orderGroups.map((group) => ({ ...group, nickname })),
    classified: classified.map((item) => ({ ...item, nickname })),
  }
}
