// Not built yet.
import type { WechatMessageEnvelope } from '../../intake/sender-envelopes'
import type { MessageHeadingFact, SemanticMessageDiagnostic } from '../../recognition/recognition-records'
import type {
  ClassifiedMessage,
  SemanticOrder,
  SemanticOrderGroup,
  SemanticRecognitionSession,
} from '../../recognition/session-records'

/** What is kept of every message until the text is read again. */

export interface CachedMessage {
  readonly fingerprint: string
  /** The region headings that the message stood under. */
  readonly incomingContextFingerprint: string
  /** What it adds to the headings of the messages behind it. */
  readonly headingFact?: MessageHeadingFact
  readonly envelope: WechatMessageEnvelope
  readonly bodyLine: number
  readonly orders: readonly SemanticOrder[]
  readonly orderGroups: readonly SemanticOrderGroup[]
  readonly classified: readonly ClassifiedMessage[]
  readonly diagnostics?: readonly SemanticMessageDiagnostic[]
}

export interface IncrementalRecognitionCache {
  readonly sourceText: string
  readonly registeredNicknameSignature: string
  readonly contextSignature: string
  readonly session: SemanticRecognitionSession
  readonly messages: readonly CachedMessage[]
}

export function messageFingerprint(envelope: WechatMessageEnvelope): string {
  return `${envelope.nickname}\0${envelope.text}`
}

export function cacheMessages(
  sourceText: string,
  session: SemanticRecognitionSession,
  envelopes?: readonly WechatMessageEnvelope[],
): readonly CachedMessage[] {
  return []
}

/** The line on which each message's own text begins. */
export function envelopeBodyLines(sourceText: string, envelopes: readonly WechatMessageEnvelope[]): readonly number[] {
  return envelopes.map(({ line }) => line)
}
