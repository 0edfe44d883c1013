import { countsOf } from '../language/lists'
import type { PastedRange } from '../language/source-text'
import { ASKS_FOR_REPLY } from '../language/talk'
import { UNPROVEN_SENDER_NICKNAME, type WechatMessageEnvelope } from './sender-envelopes'

/** Every "1" that was asked for, or whose sender wrote it more than once, for he confirms and does not bet. */
export function confirmationReplyRanges(envelopes: readonly WechatMessageEnvelope[]): readonly PastedRange[] {
  const disputedLines = new Set(envelopes.filter(({ ownershipReview }) => ownershipReview).map(({ line }) => line))
  const replies = envelopes.filter(
    ({ nickname, text, line }) =>
      text.trim() === '1' &&
      nickname.trim() !== '' &&
      nickname !== UNPROVEN_SENDER_NICKNAME &&
      !disputedLines.has(line),
  )
  const counts = countsOf(replies.map(({ nickname }) => nickname))
  const areAskedFor = envelopes.some(({ text }) => ASKED_FOR.test(text))
  return replies
    .filter(({ nickname }) => areAskedFor || (counts.get(nickname) ?? 0) > 1)
    .map(({ sourceStart, sourceEnd }) => ({ start: sourceStart, end: sourceEnd }))
}

const ASKED_FOR = new RegExp(ASKS_FOR_REPLY, 'u')
