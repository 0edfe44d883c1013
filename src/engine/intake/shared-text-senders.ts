// Not built yet.
import type { WechatMessageEnvelope } from './sender-envelopes'

/** The messages of a shared text, cut with narrower tests: what is in doubt stays where it is. */
export function sharedTextEnvelopes(sourceText: string): readonly WechatMessageEnvelope[] {
  return []
}

/** The exported chat as these tests need it. */
export function sharedTextSemanticView(sourceText: string): string {
  return sourceText
}
