// Not built yet.
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { SemanticNonBusinessReason } from '../recognition-records'

/** Messages that are chat as a whole. */

/** 港彩: written alone, these name the draw of the messages that follow. */
export const REGION_HEADING_SHORTHANDS: ReadonlySet<string> = new Set([
  '新',
  '新澳',
  '新澳门',
  '老澳',
  '老澳门',
  '港',
  '香港',
  '港彩',
  '澳门',
])

/** 港： is still the heading 港. */
export function withoutHeadingMarks(text: string): string {
  return text.replace(HEADING_MARKS, '')
}

const HEADING_MARKS = /[\s:：,，、;；。.!！?？]+/gu

/** Nothing when the message is business. */
export function semanticNonBusinessReasonCode(
  text: string,
  evidence: readonly SemanticEvidence[],
): SemanticNonBusinessReason | undefined {
  return undefined
}
