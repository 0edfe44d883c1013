// Not built yet.

/** [图片] stands where the chat had something that is no text. */

export type NonTextSubtype =
  '图片' | '视频' | '语音' | '文件' | '附件' | '表情/贴纸' | '表情' | '贴纸' | '名片' | '位置'

export interface NonTextSourceLocator {
  readonly kind: 'non-text-placeholder'
  readonly placeholder: string
  readonly subtype: NonTextSubtype
  /** Counted from 1 among the placeholders of its subtype. */
  readonly occurrenceIndex: number
  readonly occurrenceCount: number
  readonly sourceStart: number
  readonly sourceEnd: number
  readonly sourceLine: number
  readonly sourceFingerprint: string
  readonly nickname: string
  readonly nearbyMessageSummary: readonly string[]
}

export function extractNonTextSourceLocators(sourceText: string): readonly NonTextSourceLocator[] {
  return []
}

export function containsOnlyNonTextPlaceholders(text: string): boolean {
  return false
}

/** ［图片］ as [图片]. */
export function canonicalPlaceholder(text: string): string {
  return text
}
