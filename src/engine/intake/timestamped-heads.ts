// Not built yet.
import { isStandaloneNicknameMessageEvidenceCandidate } from './sender-names'

/** A sender's name with the time of the message, on one line or on two. */
export interface TimestampedSenderHead {
  readonly nickname: string
  /** The head may also be something else. */
  readonly ambiguousIdentity?: true
  /** Two lines: how many lines lie between the name and the message. */
  readonly bodyLineOffset?: number
  /** One line: where the message begins on it, if it does. */
  readonly bodyStart?: number
  /** The known spellings that fit the head, where one was asked for. */
  readonly registeredNames?: readonly string[]
}

export type AcceptsNickname = (value: string) => boolean

/** The next line under a name that is not blank. */
export function nextHeaderContentLine(lines: readonly string[], index: number): number {
  return index + 1
}

/** 12:30 alone on a line: a clock, or a number with its stake. */
export function isNumericColonBody(bodyLine: string): boolean {
  return false
}

/** A name line with the time on the next line. */
export function matchTimestampedWechatHeader(
  line: string,
  nextLine: string | undefined,
  acceptsNickname: AcceptsNickname = isStandaloneNicknameMessageEvidenceCandidate,
  registered = false,
): TimestampedSenderHead | undefined {
  return undefined
}

/** The same with blank lines between them. */
export function matchSplitTimestampedWechatHeader(
  lines: readonly string[],
  index: number,
  acceptsNickname: AcceptsNickname = isStandaloneNicknameMessageEvidenceCandidate,
): TimestampedSenderHead | undefined {
  return undefined
}

/** Name and time on one line. */
export function matchQqTimestampedHeader(
  line: string,
  acceptsNickname: AcceptsNickname = isStandaloneNicknameMessageEvidenceCandidate,
  registered = false,
): TimestampedSenderHead | undefined {
  return undefined
}
