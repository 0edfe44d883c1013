// Not built yet.
import type { PastedRange } from '../language/source-text'
import type { WechatMessageEnvelope } from './sender-envelopes'

/** Whether a message is no more than a "1". */
export function isConfirmationReplyCandidate(envelope: WechatMessageEnvelope): boolean {
  return false
}

/** Every "1" of a sender who wrote it more than once: he confirms and does not bet. */
export function repeatedConfirmationReplyRanges(envelopes: readonly WechatMessageEnvelope[]): readonly PastedRange[] {
  return []
}
