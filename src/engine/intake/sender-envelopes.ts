// Not built yet.
import type { PastedRange } from '../language/source-text'
import { bareNumericHeadRoles, repeatedNumericMessageHeads, type SenderHeadRoles } from './head-roles'
import type { RegisteredSenderHead } from './registered-heads'
import { type SourceLine, sourceLines } from './source-lines'
import { provenQqTimestampedHeaders, standaloneNicknameMessageEvidence, type TimestampProof } from './timestamp-proof'
import type { TimestampedSenderHead } from './timestamped-heads'

/** The version of how messages are cut; it changes the recognition fingerprint. */
export const WECHAT_MESSAGE_ENVELOPE_LOGIC_VERSION = 'wechat-message-envelope-v87'

/** The nickname of a message whose sender nobody can tell. */
export const UNPROVEN_SENDER_NICKNAME = '待确认'

/** Why nobody can tell whose message it is. */
export type OwnershipReviewReason =
  'nickname-or-business-heading' | 'unproven-sender' | 'nickname-or-period' | 'missing-sender'

export interface OwnershipReview {
  readonly reason: OwnershipReviewReason
  /** The disputed head. */
  readonly headerRange: PastedRange
}

/** One message of one sender, cut from the pasted text. Its time is forgotten. */
export interface WechatMessageEnvelope {
  /** As written in the head; of the sender before where only he is likely; "待确认" where nobody is. */
  readonly nickname: string
  /** What he wrote, as it stands in the pasted text from `sourceStart` to `sourceEnd`. */
  readonly text: string
  readonly sourceStart: number
  readonly sourceEnd: number
  /** The line of the head, counted from 1. */
  readonly line: number
  readonly ownershipReview?: OwnershipReview
  readonly envelopeId: string
  readonly nicknameOwnerId: string
}

/**
 * The messages of a pasted text in their order. Names that the books know come as their keys. A text
 * without any head has no message: the caller then reads it whole.
 */
export function splitWechatMessageEnvelopes(
  sourceText: string,
  registeredNicknameKeys: readonly string[] = [],
): readonly WechatMessageEnvelope[] {
  const lines = sourceLines(sourceText)
  const lineTexts = lines.map(({ raw }) => raw)
  const registeredKeys = new Set(registeredNicknameKeys)
  const registeredCandidates = registeredHeadCandidates(lineTexts, registeredKeys)
  const proof = provenQqTimestampedHeaders(lineTexts, registeredCandidates)
  const roles = senderHeadRoles(lineTexts, proof, registeredCandidates)
  const qqHeaders = withoutRefusedHeads(proof.proven, registeredCandidates, roles)
  const confirmedHeads = standaloneNicknameMessageEvidence(
    lineTexts,
    linesWithoutSender(roles),
    roles.ownedContextualBusinessHeads,
    qqHeaders,
  )
  return cutMessages({
    ...proof,
    sourceText,
    lines,
    registeredKeys,
    registeredCandidates,
    roles,
    qqHeaders,
    confirmedHeads,
  })
}

/** All that is known of the lines before the first message is cut. */
interface PreparedText extends Pick<TimestampProof, 'unprovenTimestampHeads'> {
  readonly sourceText: string
  readonly lines: readonly SourceLine[]
  readonly registeredKeys: ReadonlySet<string>
  readonly registeredCandidates: ReadonlyMap<number, RegisteredSenderHead>
  readonly roles: SenderHeadRoles
  readonly qqHeaders: ReadonlyMap<number, TimestampedSenderHead>
  readonly confirmedHeads: ReadonlySet<number>
}

/** Known names at the start of the text or behind a blank line that have something under them. */
function registeredHeadCandidates(
  lines: readonly string[],
  registeredKeys: ReadonlySet<string>,
): ReadonlyMap<number, RegisteredSenderHead> {
  return new Map()
}

/** A number that heads several messages is a sender, which only a second look at all lines can tell. */
function senderHeadRoles(
  lines: readonly string[],
  { proven, unprovenTimestampHeads }: TimestampProof,
  registeredHeads: ReadonlyMap<number, RegisteredSenderHead>,
): SenderHeadRoles {
  const known = { qqHeaders: proven, registeredHeads, unprovenTimestampHeads }
  const roles = bareNumericHeadRoles(lines, known)
  if (roles.ownershipReviews.size === 0) return roles

  const repeatedNumericHeads = repeatedNumericMessageHeads(lines, proven, roles)
  if (repeatedNumericHeads.size === 0) return roles
  return bareNumericHeadRoles(lines, { ...known, repeatedNumericHeads, protectedPeriodHeads: roles.periods })
}

/** A known name with a time that was not accepted as sender is no head with a time either. */
const withoutRefusedHeads = (
  qqHeaders: ReadonlyMap<number, TimestampedSenderHead>,
  registeredCandidates: ReadonlyMap<number, RegisteredSenderHead>,
  { acceptedRegisteredHeads }: SenderHeadRoles,
): ReadonlyMap<number, TimestampedSenderHead> =>
  new Map(
    [...qqHeaders].filter(
      ([index]) => !registeredCandidates.get(index)?.timestamped || acceptedRegisteredHeads.has(index),
    ),
  )

const linesWithoutSender = (roles: SenderHeadRoles): ReadonlySet<number> =>
  new Set([
    ...roles.periods,
    ...roles.ownershipReviews,
    ...roles.ownedRegionHeads,
    ...roles.ambiguousBusinessHeads.keys(),
    ...roles.ownedContextualBusinessHeads,
  ])

/** What a check takes from the text, and the line that comes after it. */
interface CutMessages {
  readonly envelopes: readonly WechatMessageEnvelope[]
  readonly nextIndex: number
}

type HeadCheck = (text: PreparedText, index: number) => CutMessages | undefined

/** What a line may open. The first check that fits takes it, with the lines that belong to it. */
const HEAD_CHECKS: readonly HeadCheck[] = [
  disputedHead,
  numericHeadUnderReview,
  severalMessagesOnOneLine,
  provenTimestampedHead,
  inlineHead,
  standaloneOrTwoLineHead,
  orderTextWithoutSender,
]

function cutMessages(text: PreparedText): readonly WechatMessageEnvelope[] {
  const envelopes: WechatMessageEnvelope[] = []
  let index = 0
  while (index < text.lines.length) {
    const cut = firstCut(text, index)
    envelopes.push(...(cut?.envelopes ?? []))
    index = cut?.nextIndex ?? index + 1
  }
  return envelopes
}

function firstCut(text: PreparedText, index: number): CutMessages | undefined {
  for (const check of HEAD_CHECKS) {
    const cut = check(text, index)
    if (cut) return cut
  }
  return undefined
}

function disputedHead(text: PreparedText, index: number): CutMessages | undefined {
  return undefined
}

function numericHeadUnderReview(text: PreparedText, index: number): CutMessages | undefined {
  return undefined
}

function severalMessagesOnOneLine(text: PreparedText, index: number): CutMessages | undefined {
  return undefined
}

function provenTimestampedHead(text: PreparedText, index: number): CutMessages | undefined {
  return undefined
}

function inlineHead(text: PreparedText, index: number): CutMessages | undefined {
  return undefined
}

function standaloneOrTwoLineHead(text: PreparedText, index: number): CutMessages | undefined {
  return undefined
}

function orderTextWithoutSender(text: PreparedText, index: number): CutMessages | undefined {
  return undefined
}

export const messageEnvelopeIdentity = (line: number, sourceStart: number, sourceEnd: number): string =>
  `semantic-source-message-${line}-${sourceStart}-${sourceEnd}`

/** The message with its ids. */
export function completeEnvelope(
  envelope: Omit<WechatMessageEnvelope, 'envelopeId' | 'nicknameOwnerId'>,
): WechatMessageEnvelope {
  const envelopeId = messageEnvelopeIdentity(envelope.line, envelope.sourceStart, envelope.sourceEnd)
  return { ...envelope, envelopeId, nicknameOwnerId: `${envelopeId}-nickname-owner` }
}
