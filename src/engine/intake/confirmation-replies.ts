import type { PastedRange } from '../language/source-text'
import { ASKS_FOR_REPLY } from '../language/talk'
import { UNPROVEN_SENDER_NICKNAME, type WechatMessageEnvelope } from './sender-envelopes'

/** Whether a message is no more than a "1". */
function isConfirmationReplyCandidate({ nickname, text, ownershipReview }: WechatMessageEnvelope): boolean {
  return !ownershipReview && nickname.trim() !== '' && nickname !== UNPROVEN_SENDER_NICKNAME && text.trim() === '1'
}

/** Every "1" that was asked for, or whose sender wrote it more than once, for he confirms and does not bet. */
export function confirmationReplyRanges(envelopes: readonly WechatMessageEnvelope[]): readonly PastedRange[] {
  const disputedLines = new Set(envelopes.filter(({ ownershipReview }) => ownershipReview).map(({ line }) => line))
  const replies = new Set(
    envelopes.filter((envelope) => isConfirmationReplyCandidate(envelope) && !disputedLines.has(envelope.line)),
  )
  const counts = new Map<string, number>()
  for (const { nickname } of replies) counts.set(nickname, (counts.get(nickname) ?? 0) + 1)
  const areAskedFor = envelopes.some(({ text }) => ASKED_FOR.test(text))
  return [...replies]
    .filter(({ nickname }) => areAskedFor || (counts.get(nickname) ?? 0) > 1)
    .map(({ sourceStart, sourceEnd }) => ({ start: sourceStart, end: sourceEnd }))
}

const ASKED_FOR = new RegExp(ASKS_FOR_REPLY, 'u')
