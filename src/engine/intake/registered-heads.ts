import { normalizeNicknameKey } from '../language/nickname-key'
import { oncePer } from '../language/once-per'
import type { PastedRange } from '../language/source-text'
import { mayHeadOrders } from './business-colon-heads'
import {
  isNumericNickname,
  isStandaloneNicknameMessageEvidenceCandidate,
  isVisibleName,
  standaloneWechatNicknameSurface,
  withoutFinalColon,
} from './sender-names'
import type { SourceLine } from './source-lines'
import {
  type AcceptsNickname,
  matchQqTimestampedHeader,
  matchTimestampedWechatHeader,
  type TimestampedSenderHead,
} from './timestamped-heads'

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
  return isVisibleName(value)
}

/** Whether only the books can say that this is a sender. */
export function needsRegisteredSenderEvidence(value: string): boolean {
  return !isStandaloneNicknameMessageEvidenceCandidate(value) || isNumericNickname(value) || mayHeadOrders(value)
}

function matchRegisteredWechatTimestampHeader(
  line: string,
  nextLine: string | undefined,
  registeredKeys: ReadonlySet<string>,
): TimestampedSenderHead | undefined {
  if (registeredKeys.size === 0) return undefined
  const isRegistered = registeredTest(registeredKeys)
  const oneLineHead = matchQqTimestampedHeader(line, isRegistered, true)
  if (oneLineHead) return oneLineHead

  const head = matchTimestampedWechatHeader(line, nextLine, isRegistered, true)
  return head && { ...head, bodyLineOffset: 2, registeredNames: spellingsOf(head.nickname).filter(isRegistered) }
}

export function matchRegisteredWechatHead(
  line: string,
  nextLine: string | undefined,
  registeredKeys: ReadonlySet<string>,
): RegisteredSenderHead | undefined {
  if (registeredKeys.size === 0) return undefined
  const timestamped = matchRegisteredWechatTimestampHeader(line, nextLine, registeredKeys)
  if (timestamped) {
    const { nickname, registeredNames = [nickname] } = timestamped
    return { nickname, text: '', timestamped, registeredNames }
  }

  const candidates = colonHeadCandidates(line, longestKey(registeredKeys)).filter(({ nickname }) =>
    registeredTest(registeredKeys)(nickname),
  )
  const [head] = candidates
  if (!head) return undefined
  const names = new Set(candidates.map(({ nickname }) => nickname))
  return { ...head, registeredNames: spellingsOf(head.nickname).filter((name) => names.has(name)) }
}

/** The whole line where it ends with a colon, then the text before each colon, the longest first. */
function colonHeadCandidates(
  line: string,
  longestName: number,
): readonly Pick<RegisteredSenderHead, 'nickname' | 'text'>[] {
  const surface = line.trim()
  const heads: Pick<RegisteredSenderHead, 'nickname' | 'text'>[] = []
  for (const { index } of surface.matchAll(/[:：]/gu)) {
    const nickname = surface.slice(0, index).trim()
    if (nickname.length > longestName) break
    heads.push({ nickname, text: surface.slice(index + 1).trim() })
  }
  if (surface.length <= longestName && /[:：]$/u.test(surface)) heads.push({ nickname: surface, text: '' })
  return heads.reverse()
}

/** Nothing but a colon at the end may part two spellings of one head. */
const spellingsOf = (nickname: string): readonly string[] => [...new Set([nickname, withoutFinalColon(nickname)])]

function registeredTest(registeredKeys: ReadonlySet<string>): AcceptsNickname {
  const lengths = keyLengths(registeredKeys)
  // A key is as long as its name, so a line full of colons costs no more than its length.
  return (name) =>
    lengths.has(name.length) && isRegisteredSenderName(name) && registeredKeys.has(normalizeNicknameKey(name))
}

const keyLengths = oncePer(
  (keys: ReadonlySet<string>): ReadonlySet<number> => new Set(Array.from(keys, (key) => key.length)),
)

const longestKey = (keys: ReadonlySet<string>): number => Math.max(0, ...keyLengths(keys))

/** Where the disputed name stands on its line. */
export function colonHeadCandidateRange(line: SourceLine): PastedRange {
  const name =
    matchQqTimestampedHeader(line.raw)?.nickname ??
    standaloneWechatNicknameSurface(line.raw) ??
    /^([^:：]+)[:：]/u.exec(line.raw)?.[1]?.trim()
  const offset = name ? line.raw.indexOf(name) : -1
  if (!name || offset < 0) return { start: line.start, end: line.end }
  return { start: line.start + offset, end: line.start + offset + name.length }
}
