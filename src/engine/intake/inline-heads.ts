// Not built yet.
import { HEADING_TESTS, type HeadingTests } from './business-headings'
import { NAME_TESTS, type NameTests } from './sender-names'

/** 张三: 10号20元, cut at its colon. */
export interface InlineWechatMessage {
  readonly nickname: string
  /** The message up to the end of the line, without blanks around it. */
  readonly text: string
  readonly registeredNames?: readonly string[]
}

/** A whole name without blanks. */
export const COMPACT_WECHAT_NICKNAME_PATTERN = /(?!)/u

/** The forms in which name and message touch the colon. The shared text is read with tests of its own. */
export interface CompactInlineHeads {
  compactInlineWechatMessageCandidates(line: string): readonly InlineWechatMessage[]
  matchCompactWechatOrder(line: string): InlineWechatMessage | undefined
  matchCompactWechatBoundary(line: string): InlineWechatMessage | undefined
  matchCompactWechatContextBoundary(line: string): InlineWechatMessage | undefined
  matchCompactWechatBusinessBody(line: string): InlineWechatMessage | undefined
  hasEmbeddedBusinessHeader(nickname: string): boolean
}

export function createCompactInlineHeads(headings: HeadingTests, names: NameTests): CompactInlineHeads {
  return {
    compactInlineWechatMessageCandidates: () => [],
    matchCompactWechatOrder: () => undefined,
    matchCompactWechatBoundary: () => undefined,
    matchCompactWechatContextBoundary: () => undefined,
    matchCompactWechatBusinessBody: () => undefined,
    hasEmbeddedBusinessHeader: () => false,
  }
}

export const { hasEmbeddedBusinessHeader, ...COMPACT_INLINE_HEADS } = createCompactInlineHeads(
  HEADING_TESTS,
  NAME_TESTS,
)

/** The head and message of a line, by its words alone. */
export function matchInlineWechatMessage(line: string): InlineWechatMessage | undefined {
  return undefined
}

/** The same where the structure of the message must bear the head out. */
export function matchMessageStructuredInlineWechatMessage(line: string): InlineWechatMessage | undefined {
  return undefined
}
