import { confirmationReplyRanges } from '../../intake/confirmation-replies'
import { splitWechatMessageEnvelopes, type WechatMessageEnvelope } from '../../intake/sender-envelopes'
import { countWhile } from '../../language/lists'
import { type HeadingsInForce, headingInForce, walkRegionHeadings } from '../../recognition/messages/region-headings'
import type { MessageHeadingFact } from '../../recognition/recognition-records'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../../recognition/session-records'
import { createSemanticSourceLineResolver } from '../../recognition/source-positions'

/** What is kept of every message until the text is read again. */

export interface CachedMessage {
  readonly fingerprint: string
  /** The region heading that the message went by. */
  readonly incomingContextFingerprint: string
  /** What it adds to the headings of the messages behind it. */
  readonly headingFact?: MessageHeadingFact
  readonly envelope: WechatMessageEnvelope
  readonly bodyLine: number
  /** How many orders the messages before it hold: ids count on from there. */
  readonly ordersBefore: number
  readonly orders: readonly SemanticOrder[]
  readonly classified: readonly ClassifiedMessage[]
  /** Two stages of the engine disagree about it. */
  readonly isContradictory: boolean
}

export interface IncrementalRecognitionCache {
  readonly sourceText: string
  readonly registeredNicknameSignature: string
  readonly contextSignature: string
  readonly session: SemanticRecognitionSession
  readonly messages: readonly CachedMessage[]
}

/** Equal for messages in which the same sender says the same. */
export function messageFingerprint({ nickname, text }: WechatMessageEnvelope): string {
  return `${nickname}\0${text}`
}

/** That of a message that is not read: like none of those that are. */
export const unreadFingerprint = ({ text }: WechatMessageEnvelope): string => `\0${text}`

export function messageFingerprints(envelopes: readonly WechatMessageEnvelope[]): readonly string[] {
  const unread = unreadMessages(envelopes)
  return envelopes.map((envelope) => (unread.has(envelope) ? unreadFingerprint : messageFingerprint)(envelope))
}

/** Nobody can tell whose they are, or their 1 only confirms. */
export function unreadMessages(envelopes: readonly WechatMessageEnvelope[]): ReadonlySet<WechatMessageEnvelope> {
  const confirmations = new Set(confirmationReplyRanges(envelopes).map(({ start }) => start))
  return new Set(
    envelopes.filter(({ ownershipReview, sourceStart }) => ownershipReview || confirmations.has(sourceStart)),
  )
}

/** The headings as their sender wrote them, in an order in which they can be said again. */
export const headingBodies = (headings: HeadingsInForce | undefined): readonly string[] =>
  [...new Set([headingInForce(headings)?.body, headings?.play?.body])].filter((body) => body !== undefined)

/** 香港 that may rule an order is not 香港 that does. */
export function contextFingerprint(headings: HeadingsInForce | undefined): string {
  const heading = headingInForce(headings)
  // Most messages stand under none.
  if (!heading && !headings?.play) return ''
  return [...headingBodies(headings), ...(heading?.regions.length === 0 ? ['?'] : [])].join('\0')
}

/** The session taken apart; its messages must be cut as they were when it was made. */
export function cacheMessages(
  sourceText: string,
  session: SemanticRecognitionSession,
  envelopes: readonly WechatMessageEnvelope[] = splitWechatMessageEnvelopes(sourceText),
): readonly CachedMessage[] {
  const { semanticMessageHeadings } = session
  const ownerIndexById = new Map(envelopes.map(({ envelopeId }, index) => [envelopeId, index]))
  const orders = indexEnvelopeFacts(session.orders, envelopes, ownerIndexById, ({ groupId }) => groupId)
  const classified = indexEnvelopeFacts(session.classified, envelopes, ownerIndexById)
  const contradictions = indexEnvelopeFacts(session.contradictoryMessages, envelopes, ownerIndexById)

  const fingerprints = messageFingerprints(envelopes)
  const bodyLines = envelopeBodyLines(sourceText, envelopes)
  const headings = walkRegionHeadings(semanticMessageHeadings)
  let orderCount = 0
  return envelopes.map((envelope, index) => {
    const headingFact = semanticMessageHeadings[index]
    const ordersBefore = orderCount
    orderCount += orders[index]?.length ?? 0
    return {
      fingerprint: fingerprints[index] ?? '',
      incomingContextFingerprint: contextFingerprint(headings[index]),
      ...(headingFact && { headingFact }),
      envelope,
      bodyLine: bodyLines[index] ?? envelope.line,
      ordersBefore,
      orders: orders[index] ?? [],
      classified: classified[index] ?? [],
      isContradictory: Boolean(contradictions[index]?.length),
    }
  })
}

interface PlacedFact {
  readonly sourceStart?: number
  readonly sourceEnd?: number
}

/** The facts of each message: of the one that they name, else of the one that they lie in. Never of two. */
function indexEnvelopeFacts<Fact extends PlacedFact>(
  facts: readonly Fact[],
  envelopes: readonly WechatMessageEnvelope[],
  ownerIndexById: ReadonlyMap<string, number>,
  explicitOwner: (fact: Fact) => string | undefined = () => undefined,
): readonly (readonly Fact[])[] {
  const factsByEnvelope = envelopes.map((): Fact[] => [])
  for (const fact of facts) {
    const index = ownerIndexById.get(explicitOwner(fact) ?? '') ?? placeOf(fact, envelopes)
    factsByEnvelope[index]?.push(fact)
  }
  return factsByEnvelope
}

/** -1 for what lies in no message. */
function placeOf(
  { sourceStart = -1, sourceEnd = sourceStart }: PlacedFact,
  envelopes: readonly WechatMessageEnvelope[],
): number {
  const index = countWhile(envelopes, (envelope) => envelope.sourceStart <= sourceStart) - 1
  const envelope = envelopes[index]
  return envelope && sourceEnd <= envelope.sourceEnd ? index : -1
}

/** The line on which each message's own text begins. */
export function envelopeBodyLines(sourceText: string, envelopes: readonly WechatMessageEnvelope[]): readonly number[] {
  const lineNumber = createSemanticSourceLineResolver(sourceText)
  return envelopes.map(({ sourceStart }) => lineNumber(sourceStart))
}
