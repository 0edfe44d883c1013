/*
 * Recognises a changed text by taking over results from the cache of the previous run and
 * recognising only the rest. An unchanged text gives back its cached session at once. Otherwise
 * messages are matched with the cached ones and the region headings are walked over all of them in
 * order. A message is taken over if its text and the headings above it are the same; if not, it is
 * recognised in a small text of its own and moved to its real place. The results are merged into
 * one session and kept as the next cache. Where a check on this path fails, the whole text is
 * recognised.
 */
import { splitWechatMessageEnvelopes, type WechatMessageEnvelope } from '../../intake/sender-envelopes'
import { isStandaloneWechatNicknameHeader } from '../../intake/sender-names'
import { CANCELS, TAKES_BACK } from '../../language/talk'
import { scanningOnce, segmentMessage } from '../../recognition/messages/message-segments'
import {
  type HeadingsInForce,
  messageHeadingFact,
  walkRegionHeadings,
} from '../../recognition/messages/region-headings'
import type { EvidenceScanner } from '../../recognition/recognition-records'
import { ownershipReviewItem } from '../../recognition/session/session-adapter'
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
  unreadFingerprint,
  unreadMessages,
} from './message-cache'
import { lcsMatches, type MessagePlace, rebaseDiagnosticTask, rebaseMessage } from './message-reuse'
import { hasGlobalIntegrityFailure, mergeSession } from './session-merge'

/** Reads again only what changed. */

interface IncrementalRecognitionInput {
  readonly sourceText: string
  /** Equal where zodiac table and known senders are equal. */
  readonly contextSignature: string
  readonly registeredNicknameKeys?: readonly string[]
  readonly previous?: IncrementalRecognitionCache
  /**
   * Called with the whole text or with a small text built for one message, so the positions in its
   * result count from the start of whatever it was given.
   */
  readonly recognizeSource: (text: string, options: SourceRecognitionOptions) => SemanticRecognitionSession
  readonly onPendingDiagnosticTask?: (task: DeferredDiagnosticTask) => void
}

interface SourceRecognitionOptions {
  readonly onPendingDiagnosticTask?: (task: DeferredDiagnosticTask) => void
  readonly semanticEvidenceScanner?: EvidenceScanner
}

interface IncrementalRecognitionResult {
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
  // With no previous cache the first comparison already differs, so previous.session is not
  // touched. A different signature rules out all cached results, even those of messages whose text
  // is the same.
  if (previous?.contextSignature !== contextSignature || hasGlobalIntegrityFailure(previous.session)) return undefined
  // One message without a heading fact spoils the whole cache, because the headings over later
  // messages are worked out from the facts of those before them.
  return previous.messages.every(({ headingFact }) => headingFact) ? previous : undefined
}

function recognizeAll(input: IncrementalRecognitionInput): IncrementalRecognitionResult {
  const { sourceText, registeredNicknameKeys, recognizeSource, onPendingDiagnosticTask } = input
  const session = recognizeSource(sourceText, { ...(onPendingDiagnosticTask && { onPendingDiagnosticTask }) })
  const envelopes = splitWechatMessageEnvelopes(sourceText, registeredNicknameKeys)
  // The envelopes are passed on because cacheMessages, left to split the text itself, would do so
  // without the registered nicknames.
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

/**
 * The order of the keys counts, while no keys and an empty list both give []. A difference only
 * rules out the shortcut for equal text; the messages can still be matched one by one.
 */
const nicknameSignature = (keys: readonly string[] = []): string => JSON.stringify(keys)

function sameText(
  { sourceText, registeredNicknameKeys }: IncrementalRecognitionInput,
  previous: IncrementalRecognitionCache,
): IncrementalRecognitionResult | undefined {
  const isSame =
    previous.sourceText === sourceText &&
    previous.registeredNicknameSignature === nicknameSignature(registeredNicknameKeys)
  if (!isSame) return undefined

  // The cache goes back as the same object, and no diagnostic task is announced, since nothing was
  // recognised.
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
  if (envelopes.length === 0 || previous.messages.length === 0) return undefined
  // Undefined means too much to compare and ends the attempt. An empty map is an answer like any
  // other: a short text that is wholly new can still be read message by message.
  const matches = lcsMatches(previous.messages, envelopes)
  const readsApart = matches && !isMostlyNew(envelopes.length, matches) && !missesMessage(previous.messages, matches)
  const read = readsApart && readMessages(input, envelopes, matches)
  if (!read) return undefined

  const messages = read.map(({ message }) => message)
  // Only messages that were recognised now have a local session. If messages were merely removed
  // or moved the list is empty, and the previous session goes into the merge instead.
  const localSessions = read.map(({ localSession }) => localSession).filter((local) => local !== undefined)
  const session = mergeSession(sourceText, localSessions.at(-1) ?? previous.session, messages)
  if (hasGlobalIntegrityFailure(session)) return undefined

  // Tasks are handed out only after the last check. Any earlier, a fall back to whole recognition
  // would announce tasks for the same messages again.
  if (onPendingDiagnosticTask)
    for (const task of read.flatMap(({ tasks }) => tasks ?? [])) onPendingDiagnosticTask(task)
  // With 10 messages of which one was edited this gives 1 changed and 9 reused. Messages that are
  // not read for orders count as reused too, as they need no recognition.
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

/** Read one by one, messages cost almost twice as much as all together. */
function isMostlyNew(messageCount: number, { size: knownCount }: ReadonlyMap<number, CachedMessage>): boolean {
  const newCount = messageCount - knownCount
  // Both must hold: 55 new among 100 messages is mostly new (55 > 50 and 55 > 45), but 50 new with
  // none known is not, nor are 60 new beside 60 known.
  return newCount > FEW_MESSAGES && newCount > knownCount
}

const FEW_MESSAGES = 50

/** Whether a message is gone of which others may speak. */
function missesMessage(previous: readonly CachedMessage[], matches: ReadonlyMap<number, CachedMessage>): boolean {
  // Compared by identity, which works because the matches hold the very objects of the previous
  // list.
  const kept = new Set(matches.values())
  const before = previous.map(({ envelope }) => envelope)
  return previous.some((message) => !kept.has(message) && isTied(message.envelope, before))
}

/** 08 19各10, and 平特兔50 合计70 or 手滑 08 18各10 in the next message: it speaks of what its sender has ordered before. */
function isTied({ nickname, text }: WechatMessageEnvelope, messages: readonly WechatMessageEnvelope[]): boolean {
  // The list includes the message itself, so a sender with one message has a length of 1 and no
  // others to speak of.
  const sent = messages.filter((message) => message.nickname === nickname)
  return TURNS_EARLIER.test(text) || (sent.length > 1 && sent.some((other) => SPEAKS_OF_OTHERS.test(other.text)))
}

const TURNS_EARLIER = new RegExp(`${TAKES_BACK.source}|${CANCELS.source}`, 'u')
/**
 * In 合计70 the match is 计 followed by 7. Up to three characters that are not digits may stand
 * between the word and the amount. Neither pattern has the g flag, so test keeps no position
 * between calls.
 */
const SPEAKS_OF_OTHERS = new RegExp(`[共总计]\\D{0,3}[\\d一二两三四五六七八九十百千]|${TURNS_EARLIER.source}`, 'u')

// Message by message

interface ReadMessage {
  readonly message: CachedMessage
  /** Present when the message had to be recognised. */
  readonly localSession?: SemanticRecognitionSession
  readonly tasks?: readonly DeferredDiagnosticTask[]
}

/** Nothing when one of them cannot be read alone. */
function readMessages(
  input: IncrementalRecognitionInput,
  envelopes: readonly WechatMessageEnvelope[],
  matches: ReadonlyMap<number, CachedMessage>,
): readonly ReadMessage[] | undefined {
  const { sourceText } = input
  const bodyLines = envelopeBodyLines(sourceText, envelopes)
  const unread = unreadMessages(envelopes)
  // Unread messages are built afresh even if a match exists. A readable message without a match
  // stays undefined here and is recognised below.
  const known = envelopes.map((envelope, index) =>
    unread.has(envelope) ? unreadMessage(sourceText, envelope, bodyLines[index]) : matches.get(index),
  )
  // A new message is scanned for its heading; what was found serves its recognition too.
  const evidenceScanner = scanningOnce()
  // This must run over all messages before any is read: a heading added or removed above can
  // change what stands over a message whose own text is the same.
  const headings = walkRegionHeadings(
    envelopes.map(
      (envelope, index) =>
        known[index]?.headingFact ?? messageHeadingFact(segmentMessage(envelope, { evidenceScanner })),
    ),
  )

  const messages: ReadMessage[] = []
  let ordersBefore = 0
  for (const [index, envelope] of envelopes.entries()) {
    const place = { envelope, bodyLine: bodyLines[index] ?? envelope.line, ordersBefore }
    const message = known[index]
    // An unread message carries an empty context whatever stands above it, so comparing it would
    // wrongly send it to recognition. For the others a changed heading is enough to have them read
    // again.
    const isReusable =
      unread.has(envelope) || message?.incomingContextFingerprint === contextFingerprint(headings[index])
    const read =
      message && isReusable
        ? { message: rebaseMessage(message, place) }
        : !isTied(envelope, envelopes) && recognizeMessage(place, headings[index], input, evidenceScanner)
    // One message that cannot be read alone gives up the whole attempt; partial results are not
    // used.
    if (!read) return undefined

    messages.push(read)
    // After messages with 2 and 3 orders the next one starts at 5, from which its order ids are
    // made.
    ordersBefore += read.message.orders.length
  }
  return messages
}

/** It holds no orders; at most the question who sent it. */
function unreadMessage(
  sourceText: string,
  envelope: WechatMessageEnvelope,
  bodyLine: number = envelope.line,
): CachedMessage {
  const { sourceStart: start, sourceEnd: end } = envelope
  const review = ownershipReviewItem({ ...envelope, sourceRange: { start, end } }, sourceText, () => bodyLine)
  return {
    fingerprint: unreadFingerprint(envelope),
    incomingContextFingerprint: '',
    headingFact: messageHeadingFact(segmentMessage(envelope, { isConfirmation: !envelope.ownershipReview })),
    envelope,
    bodyLine,
    ordersBefore: 0,
    orders: [],
    classified: review ? [review] : [],
    isContradictory: false,
  }
}

/** One message alone, under its headings; nothing when the text around it made it what it is. */
function recognizeMessage(
  place: MessagePlace,
  headings: HeadingsInForce | undefined,
  { sourceText, recognizeSource, registeredNicknameKeys, onPendingDiagnosticTask }: IncrementalRecognitionInput,
  semanticEvidenceScanner: EvidenceScanner,
): ReadMessage | undefined {
  const { envelope } = place
  const { nickname, text } = envelope
  // A nickname that would not be taken for a header on its own line would break the split of the
  // small text, so a fixed name stands in and sentIn puts the true one back.
  const sender = isStandaloneWechatNicknameHeader(`${nickname}:`) ? nickname : '增量消息'
  // For 01各5 from 张三 under the heading 香港 this gives four lines: 张三:, 香港, 张三:, 01各5. The message
  // comes last, which is why the code below takes the last envelope and the last cached message.
  const localSource = [...headingBodies(headings), asWritten(envelope, sourceText)]
    .map((body) => `${sender}:\n${body}`)
    .join('\n')
  const localEnvelopes = splitWechatMessageEnvelopes(localSource, registeredNicknameKeys)
  const last = localEnvelopes.at(-1)
  // If the body was cut in two or otherwise changed by the split, the last envelope no longer
  // holds the full text and the result would cover only part of it.
  if (last?.text !== text || last.ownershipReview) return undefined

  // Held back with their local positions; they are moved below and announced once the merged
  // session has passed its check.
  const localTasks: DeferredDiagnosticTask[] = []
  const localSession = recognizeSource(localSource, {
    semanticEvidenceScanner,
    ...(onPendingDiagnosticTask && { onPendingDiagnosticTask: (task) => localTasks.push(task) }),
  })
  if (hasGlobalIntegrityFailure(localSession)) return undefined

  const local = cacheMessages(localSource, localSession, localEnvelopes).at(-1)
  // The repeated headings must have the same effect here as in the whole text, or the orders would
  // be read under another region or play.
  if (!local?.headingFact || local.incomingContextFingerprint !== contextFingerprint(headings)) return undefined

  return {
    localSession,
    message: rebaseMessage(sentIn(envelope, local), place),
    tasks: localTasks.map((task) => rebaseDiagnosticTask(task, local, place)),
  }
}

/** The questions about a message quote it. 某 stands in it for the sign in the name of another sender. */
const asWritten = ({ text, sourceStart, sourceEnd }: WechatMessageEnvelope, sourceText: string): string =>
  sourceText.slice(sourceStart, sourceEnd).replace(/./gsu, (written, place) => (text[place] === '某' ? '某' : written))

/** Under the name of its true sender, for whom another may have stood in. */
function sentIn(envelope: WechatMessageEnvelope, message: CachedMessage): CachedMessage {
  const { nickname } = envelope
  const { headingFact, orders, classified } = message
  // The fingerprint is made from the true sender, or the message would not be matched next time.
  // The envelope keeps its local positions, since rebaseMessage takes the distance from them: from
  // 11 to 40 is 29.
  return {
    ...message,
    fingerprint: messageFingerprint(envelope),
    ...(headingFact && { headingFact: { ...headingFact, nickname } }),
    envelope: { ...message.envelope, nickname },
    orders: orders.map((order) => ({ ...order, nickname })),
    classified: classified.map((item) => ({ ...item, nickname })),
  }
}
