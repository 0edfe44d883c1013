// Not built yet.
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { splitWechatMessageEnvelopes, UNPROVEN_SENDER_NICKNAME } from '../../intake/sender-envelopes'
import { createNicknameOwnerId, createSourceMessageGroupId, createSourceMessageId } from '../identity-hashes'
import type {
  PrimaryRecognitionOptions,
  SemanticMessageSegment,
  SemanticNonBusinessEntry,
} from '../recognition-records'

/** The senders' messages, each scanned and freed of its chat; equal ones are scanned once. */

export interface SegmentedMessages {
  readonly segments: readonly SemanticMessageSegment[]
  readonly sourceScanCount: number
}

export function segmentMessages(sourceText: string, options: PrimaryRecognitionOptions): SegmentedMessages {
  const { evidenceScanner = scanOrderEvidence, registeredNicknameKeys } = options
  const segments = messagePlaces(sourceText, registeredNicknameKeys).map((place) => ({
    ...place,
    analysisText: place.text,
    scopedNonBusinessRanges: [],
    evidence: evidenceScanner(place.text),
  }))
  return { segments, sourceScanCount: segments.length }
}

type MessagePlace = Omit<SemanticMessageSegment, 'analysisText' | 'scopedNonBusinessRanges' | 'evidence'>

/** A text without any sender is one message. */
function messagePlaces(sourceText: string, registeredNicknameKeys?: readonly string[]): readonly MessagePlace[] {
  const envelopes = splitWechatMessageEnvelopes(sourceText, registeredNicknameKeys)
  if (envelopes.length === 0) return [wholeText(sourceText)]

  return envelopes.map((envelope, messageIndex) => ({
    text: envelope.text,
    sourceOffset: envelope.sourceStart,
    sourceEnd: envelope.sourceEnd,
    messageIndex,
    sourceMessageGroupId: envelope.envelopeId,
    sourceMessageId: `${envelope.envelopeId}-content`,
    nicknameOwnerId: envelope.nicknameOwnerId,
    nickname: envelope.nickname,
    ...(envelope.ownershipReview && { ownershipReview: envelope.ownershipReview }),
  }))
}

function wholeText(text: string): MessagePlace {
  const sourceMessageId = createSourceMessageId(0, 0, text.length)
  return {
    text,
    sourceOffset: 0,
    sourceEnd: text.length,
    messageIndex: 0,
    sourceMessageGroupId: createSourceMessageGroupId(0, 0, text.length),
    sourceMessageId,
    nicknameOwnerId: createNicknameOwnerId(sourceMessageId),
    nickname: UNPROVEN_SENDER_NICKNAME,
  }
}

/** Messages that are chat, then the chat inside the others. */
export function nonBusinessEntries(segments: readonly SemanticMessageSegment[]): readonly SemanticNonBusinessEntry[] {
  return []
}
