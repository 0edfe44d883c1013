// Not built yet.
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { SourceRange } from '../../language/source-text'
import type { ScopedNonBusinessRange } from '../recognition-records'

/** [图片], 没关系 and the like are chat inside a message; what is masked keeps its length. */

export function semanticScopedAttachmentRanges(text: string): readonly ScopedNonBusinessRange[] {
  return []
}

export function semanticScopedNonBusinessRanges(
  text: string,
  evidence: readonly SemanticEvidence[],
): readonly ScopedNonBusinessRange[] {
  return []
}

export function maskSemanticScopedNonBusinessRanges(text: string, ranges: readonly SourceRange[]): string {
  return text
}

/** 开奖以官方为准: talk about results. */
export function isSemanticCommunicationNotice(text: string, evidence: readonly SemanticEvidence[]): boolean {
  return false
}

/** 3条消息: a number that counts messages. */
export function isSemanticQuantityMessageChat(text: string, evidence: readonly SemanticEvidence[]): boolean {
  return false
}

/** 马上到: a zodiac character that is part of an ordinary word. */
export function isSemanticEmbeddedZodiacWordChat(text: string, evidence: readonly SemanticEvidence[]): boolean {
  return false
}
