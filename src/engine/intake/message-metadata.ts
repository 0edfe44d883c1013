// Not built yet.
import type { SourceRange } from '../language/source-text'

/** What the chat program put into a message: no part of an order. */
export interface MessageMetadataRange extends SourceRange {
  /** A sticker or "收到"; an attachment; a line that is a time. */
  readonly reasonCode: 'reaction' | 'non-text' | 'ordinary-chat'
}

export const ACKNOWLEDGEMENT_LABEL: readonly string[] = ['收到', '已收', '确认', '好', '好的', 'OK']

export const REACTION_LABEL: readonly string[] = ['动画表情', '表情', '表情包', '表情/贴纸', '贴纸']

export function completeReactionRanges(text: string): readonly SourceRange[] {
  return []
}

/** All stickers, then all attachments, then all time lines, each from left to right. */
export function completeMessageMetadataRanges(text: string): readonly MessageMetadataRange[] {
  return []
}

/** Lines that look like such a thing and are not whole. */
export function unresolvedMessageMetadataRanges(text: string): readonly SourceRange[] {
  return []
}

/** The file name behind a picture whose placeholder ends there. */
export function pictureAttachmentFilenameRange(sourceText: string, placeholderEnd: number): SourceRange | undefined {
  return undefined
}

export function isCompleteEmojiReaction(text: string): boolean {
  return false
}
