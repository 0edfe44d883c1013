// Not built yet.
import type { PastedRange } from '../language/source-text'
import type { SourceLine } from './source-lines'
import type { TimestampedSenderHead } from './timestamped-heads'

/** A head that bears the name of a sender whom the books know. */
export interface RegisteredSenderHead {
  readonly nickname: string
  /** The message behind the colon; empty where the head stands alone or has a time. */
  readonly text: string
  readonly timestamped?: TimestampedSenderHead
  /** One spelling, or two that differ by a colon at the end: then nobody knows who it is. */
  readonly registeredNames: readonly string[]
}

/** Whether a name may be known at all: something of it can be seen. */
export function isRegisteredSenderName(value: string): boolean {
  return false
}

/** Whether only the books can say that this is a sender. */
export function needsRegisteredSenderEvidence(value: string): boolean {
  return false
}

export function matchRegisteredWechatTimestampHeader(
  line: string,
  nextLine: string | undefined,
  registeredKeys: ReadonlySet<string>,
): TimestampedSenderHead | undefined {
  return undefined
}

export function matchRegisteredWechatHead(
  line: string,
  nextLine: string | undefined,
  registeredKeys: ReadonlySet<string>,
): RegisteredSenderHead | undefined {
  return undefined
}

/** Where the disputed name stands on its line. */
export function colonHeadCandidateRange(line: SourceLine): PastedRange {
  return { start: line.start, end: line.end }
}
