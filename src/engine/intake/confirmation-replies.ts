import type { PastedRange } from '../language/source-text'
import { ASKS_FOR_REPLY } from '../language/talk'
import { UNPROVEN_SENDER_NICKNAME, type WechatMessageEnvelope } from './sender-envelopes'

/** Whether a message is no more than a "1". */
function isConfirmationReplyCandidate({ nickname, text, ownershipReview }: WechatMessageEnvelope): boolean {
  return !ownershipReview && nickname.trim() !== '' && nickname !== UNPROVEN_SENDER_NICKNAME && text.trim() === '1'
}

/**
 * Every "1" that was asked for, or whose sender wrote it more than once, for he confirms and does not bet; and every receipt
 * by name.
 */
export function confirmationReplyRanges(envelopes: readonly WechatMessageEnvelope[]): readonly PastedRange[] {
  const disputedLines = new Set(envelopes.filter(({ ownershipReview }) => ownershipReview).map(({ line }) => line))
  const replies = new Set(
    envelopes.filter((envelope) => isConfirmationReplyCandidate(envelope) && !disputedLines.has(envelope.line)),
  )
  const counts = new Map<string, number>()
  for (const { nickname } of replies) counts.set(nickname, (counts.get(nickname) ?? 0) + 1)
  const areAskedFor = envelopes.some(({ text }) => ASKED_FOR.test(text))
  const names = new Set(envelopes.map(({ nickname }) => nickname))
  return envelopes
    .filter((envelope) =>
      replies.has(envelope)
        ? areAskedFor || (counts.get(envelope.nickname) ?? 0) > 1
        : isReceiptByName(envelope, names),
    )
    .map(({ sourceStart, sourceEnd }) => ({ start: sourceStart, end: sourceEnd }))
}

const ASKED_FOR = new RegExp(ASKS_FOR_REPLY, 'u')

/** 大头 500 收到 tells 大头 what his orders come to. */
function isReceiptByName(
  { nickname, text, ownershipReview }: WechatMessageEnvelope,
  names: ReadonlySet<string>,
): boolean {
  const { name } = RECEIPT_BY_NAME.exec(text.trim())?.groups ?? {}
  return !ownershipReview && name !== undefined && name !== nickname && names.has(name)
}

const RECEIPT_BY_NAME = /^@?(?<name>[^\s，,]{1,24}?)[\s，,]*\d{2,9}[元块]?[\s，,]*(?:收到|已收)[了啦\p{P}\s]*$/u
