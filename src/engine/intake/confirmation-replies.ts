import type { PastedRange } from '../language/source-text'
import { UNPROVEN_SENDER_NICKNAME, type WechatMessageEnvelope } from './sender-envelopes'

/** Whether a message is no more than a "1". */
function isConfirmationReplyCandidate({ nickname, text, ownershipReview }: WechatMessageEnvelope): boolean {
  return !ownershipReview && nickname.trim() !== '' && nickname !== UNPROVEN_SENDER_NICKNAME && text.trim() === '1'
}

/** Every "1" of a sender who wrote it more than once: he confirms and does not bet. */
export function repeatedConfirmationReplyRanges(envelopes: readonly WechatMessageEnvelope[]): readonly PastedRange[] {
  const disputedLines = new Set(envelopes.filter(({ ownershipReview }) => ownershipReview).map(({ line }) => line))
  const replies = envelopes.filter(
    (envelope) => isConfirmationReplyCandidate(envelope) && !disputedLines.has(envelope.line),
  )
  const counts = new Map<string, number>()
  for (const { nickname } of replies) counts.set(nickname, (counts.get(nickname) ?? 0) + 1)
  return replies
    .filter(({ nickname }) => (counts.get(nickname) ?? 0) > 1)
    .map(({ sourceStart, sourceEnd }) => ({ start: sourceStart, end: sourceEnd }))
}
