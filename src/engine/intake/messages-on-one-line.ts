// Not built yet.
import type { InlineWechatMessage } from './inline-heads'
import type { RegisteredSenderHead } from './registered-heads'

/** One of several messages on a line. Offsets count from the start of the line. */
export interface InlineMessageSegment extends InlineWechatMessage {
  readonly headerStart: number
  readonly textStart: number
  readonly textEnd: number
  /** The name where two senders bear it. */
  readonly ambiguousRegisteredName?: string
}

/** 张三: 10号20元  李四: 11号30元. Nothing where the line does not hold two messages. */
export function matchMultipleInlineWechatMessages(
  line: string,
  registeredFirst?: RegisteredSenderHead,
  registeredKeys: ReadonlySet<string> = new Set(),
): readonly InlineMessageSegment[] {
  return []
}
