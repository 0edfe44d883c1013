// Not built yet.
import type { DeclarantContext, SemanticRecognitionSession } from '../recognition/session-records'

/** 马各10: the zodiac itself, or each of its numbers, as agreed with the declarant. */
export function applyDeclarantZodiacPolicy(
  session: SemanticRecognitionSession,
  context: DeclarantContext | undefined,
): SemanticRecognitionSession {
  return session
}
