import { holdsBareBet, isTarget } from '../language/bare-bets'
import { semanticBarePeriodNumber } from '../language/region-and-place-surfaces'
import { mayHeadOrders } from './business-colon-heads'
import { isBusinessSemanticHeader, isComposedSelectionHeader } from './business-headings'
import { firstVisibleLine, headingWords, inlineMessageOfSender, lineHeads, opensBlock } from './line-heads'
import { SELF_IDENTIFYING_TIME_HINT } from './message-time'
import { mixesMessages } from './messages-on-one-line'
import { isPetName, PERSON_BEHIND_TITLE } from './names-like-bets'
import { holdsOnlyKnownParts } from './order-structure'
import { holdsPricedPlay, holdsTracesOfOrder, PLAY } from './order-traces'
import { isRegisteredSenderName, type RegisteredSenderHead } from './registered-heads'
import { isContextOnlyStandaloneNicknameHead, isNumberWithPrice } from './sender-names'
import {
  matchQqTimestampedHeader,
  matchSplitTimestampedWechatHeader,
  nextHeaderContentLine,
  type TimestampedSenderHead,
} from './timestamped-heads'

/** By the place of their line, counted from 0. */
export interface TimestampProof {
  readonly proven: ReadonlyMap<number, TimestampedSenderHead>
  readonly unprovenTimestampHeads: ReadonlySet<number>
  /** 李四 12:30 over the head of somebody else, where heads are written so: he has said nothing. */
  readonly emptyHeads: ReadonlySet<number>
}

/** A head with a time owns a message only where something stands under it before the next sender. */
export function provenQqTimestampedHeaders(
  lines: readonly string[],
  registeredHeads: ReadonlyMap<number, RegisteredSenderHead> = new Map(),
): TimestampProof {
  const candidates = new Map<number, TimestampCandidate>()
  for (const index of lines.keys()) {
    const candidate = timestampCandidate(lines, index, registeredHeads.get(index))
    if (candidate) candidates.set(index, candidate)
  }

  const proven = new Map<number, TimestampedSenderHead>()
  const unprovenTimestampHeads = new Set<number>()
  const withoutMessage: number[] = []
  for (const [index, { head, isUnproven }] of candidates) {
    const contentLine = firstVisibleLine(lines, index + (head.bodyLineOffset ?? 1))
    const ownsMessage =
      head.bodyStart !== undefined ||
      (contentLine < lines.length &&
        !candidates.has(contentLine) &&
        !registeredHeads.has(contentLine) &&
        !isHeadOfSender(lines, contentLine))
    if (!ownsMessage) withoutMessage.push(index)
    else if (isUnproven) unprovenTimestampHeads.add(index)
    else proven.set(index, head)
  }

  // 李四 12:30 may also be a bet, but not above all other lines, nor where heads are written so.
  const heads = new Set([...candidates].filter(([, { head }]) => head.bodyStart === undefined).map(([index]) => index))
  const emptyHeads = withoutMessage.filter(
    (index) =>
      heads.has(index) &&
      (heads.size > 1 || opensBlock(lines, index) || SELF_IDENTIFYING_TIME_HINT.test(lines[index] ?? '')),
  )
  return { proven, unprovenTimestampHeads, emptyHeads: new Set(emptyHeads) }
}

interface TimestampCandidate {
  readonly head: TimestampedSenderHead
  /** The name may also be a heading or a part of the message. */
  readonly isUnproven: boolean
}

function timestampCandidate(
  lines: readonly string[],
  index: number,
  registeredHead: RegisteredSenderHead | undefined,
): TimestampCandidate | undefined {
  const line = lines[index] ?? ''
  const heads = lineHeads(lines)
  const mayBearAnyName = opensBlock(lines, index)

  const oneLineHead = registeredHead?.timestamped ?? heads.oneLineHead(index)
  if (oneLineHead) {
    const { ambiguousIdentity = false, bodyStart } = oneLineHead
    const isUnproven = ambiguousIdentity || (bodyStart !== undefined && holdsMessageOfOther(line.slice(bodyStart)))
    return { head: oneLineHead, isUnproven }
  }
  const oneLineHeading = heads.hasColon(index) && matchQqTimestampedHeader(line, isRegisteredSenderName)
  if (oneLineHeading) {
    const { nickname, bodyStart } = oneLineHeading
    const isNext = isNextInTime(lines, index, nickname)
    // 记 20:15 above 收到 books nothing.
    const below = lines[firstVisibleLine(lines, index + 1)] ?? ''
    const isTalk = !/\d/u.test(below) && !holdsTracesOfOrder(below)
    const isName = isNameAtTime(nickname, line) || (isNext && (isTalk || !mayBePlayed(nickname, line)))
    if (isName && (bodyStart === undefined || isPetName(nickname))) return { head: oneLineHeading, isUnproven: false }
    const mayBeSender =
      (mayBearAnyName && (isBusinessSemanticHeader(nickname) || isTarget(nickname))) ||
      (bodyStart === undefined &&
        (isNext ||
          isComposedSelectionHeader(nickname) ||
          isDatedWord(nickname, line) ||
          // 必中 19:41 below 张三 20:40: whoever took it for talk would give its order to 张三.
          (!isTalk && !holdsOnlyKnownParts(nickname) && lines.slice(0, index).some((_, at) => heads.oneLineHead(at)))))
    if (mayBeSender) return { head: oneLineHeading, isUnproven: true }
  }

  const twoLineHead = heads.twoLineHead(index)
  if (twoLineHead) return { head: twoLineHead, isUnproven: twoLineHead.ambiguousIdentity ?? false }
  const twoLineHeading = matchSplitTimestampedWechatHeader(lines, index, isRegisteredSenderName)
  if (!twoLineHeading) return undefined
  const { nickname } = twoLineHeading
  const time = lines[nextHeaderContentLine(lines, index)] ?? ''
  if (isNameAtTime(nickname, time)) return { head: twoLineHeading, isUnproven: false }
  const mayBeSender = (mayBearAnyName && isBusinessSemanticHeader(line.trim())) || isDatedWord(nickname, time)
  return mayBeSender ? { head: twoLineHeading, isUnproven: true } : undefined
}

/** 特码 20:13; and the 15 of 3-201 20:15 or 小肖 20:15 may be a stake. */
const mayBePlayed = (nickname: string, line: string): boolean =>
  isBusinessSemanticHeader(nickname) ||
  (PLAY.test(nickname) && holdsOnlyKnownParts(nickname)) ||
  (/[05]\s*$/u.test(line) && (!/\p{L}/u.test(nickname) || isComposedSelectionHeader(nickname) || isTarget(nickname)))

/** 小肖 20:13 and 3-201 20:13 between 老板 20:12 and 阿强 20:15. But 05 17各10 20:13 and 特码 20:50 are orders, and 到家要 20:50 tells when. */
function isNextInTime(lines: readonly string[], index: number, nickname: string): boolean {
  if (!/[^\d\s.,，、]/u.test(nickname) || holdsBareBet(nickname) || holdsPricedPlay(nickname)) return false
  const timeOf = (line: string) => TIME_AT_END.exec(line)?.[1] ?? []
  const above = lines.slice(Math.max(0, index - MOST_LINES_BETWEEN), index + 1).flatMap(timeOf)
  const below = lines.slice(index + 1, index + MOST_LINES_BETWEEN).flatMap(timeOf)
  const beside = [...above.slice(-2), ...below.slice(0, 1)]
  return beside.length > 1 && beside.every((time, at) => time >= (beside[at - 1] ?? ''))
}
const TIME_AT_END = /\s(\d\d:\d\d(?::\d\d)?)\s*$/u
const MOST_LINES_BETWEEN = 20

/** 牛牛 20:41 is a pet name, 老港, 小双 and 二中二小王 20:41 are people, 收单 20:41 whoever takes the orders, and 今晚必中 06-15 20:41 no part of an order. */
const isNameAtTime = (nickname: string, time: string): boolean =>
  isPetName(nickname) ||
  PERSON_BEHIND_TITLE.test(nickname) ||
  /^(?:老港|[大小][单双]|[收记]|代?[收接录记写下报][单数录]员?|[收接][号注]的?|代[收记写])$/u.test(nickname) ||
  (isDatedWord(nickname, time) && !holdsOnlyKnownParts(nickname))

/** 连连 06-15 20:41 is a sender with the name of a heading, but 特码 12:30 in the middle of a message is a bet. */
const isDatedWord = (nickname: string, time: string): boolean =>
  !/\d/u.test(nickname) && SELF_IDENTIFYING_TIME_HINT.test(time)

/** Behind 张三 12:30 also 10号20元 李四 12:31 11号30元. */
const holdsMessageOfOther = (text: string): boolean => isMessageOfOther(text) || mixesMessages(text)

/** 李四: 10号20元, where another sender is expected to speak. */
function isMessageOfOther(text: string): boolean {
  const message = inlineMessageOfSender(text)
  return message !== undefined && headingWords(message.nickname).length === 0
}

function isHeadOfSender(lines: readonly string[], index: number): boolean {
  const heads = lineHeads(lines)
  const nickname = heads.standaloneNickname(index)
  return (
    heads.twoLineHead(index) !== undefined ||
    (nickname !== undefined && !isOwnedHeading(nickname)) ||
    (heads.hasColon(index) && isMessageOfOther(lines[index] ?? ''))
  )
}

const isOwnedHeading = (surface: string): boolean =>
  semanticBarePeriodNumber(surface) !== undefined || isBusinessSemanticHeader(surface) || mayHeadOrders(surface)

/** The names alone on their line that have a message of their own. */
export function standaloneNicknameMessageEvidence(
  lines: readonly string[],
  excludedHeads: ReadonlySet<number>,
  ownedContextualBusinessHeads: ReadonlySet<number>,
  qqHeaders: ReadonlyMap<number, TimestampedSenderHead>,
): ReadonlySet<number> {
  const heads = lineHeads(lines)
  const confirmedHeads = new Set<number>()
  const namesWithMessage = new Set<number>()
  // Walking upwards, this is the first line below that is more than another name.
  let lineBelow: number | undefined

  const opensMessage = (index: number) =>
    confirmedHeads.has(index) ||
    (heads.inlineMessage(index) !== undefined && !ownedContextualBusinessHeads.has(index)) ||
    qqHeaders.has(index) ||
    heads.twoLineHead(index) !== undefined

  function hasMessage(nickname: string): boolean {
    if (lineBelow === undefined || opensMessage(lineBelow)) return false
    if (isNumberWithPrice(nickname, (lines[lineBelow] ?? '').trim())) return false
    // A sender who repeats his name has said nothing yet.
    return heads.standaloneNickname(lineBelow) !== nickname || namesWithMessage.has(lineBelow)
  }

  for (let index = lines.length - 1; index >= 0; index--) {
    const nickname = heads.standaloneNickname(index)
    if (nickname !== undefined && hasMessage(nickname)) {
      namesWithMessage.add(index)
      if (!excludedHeads.has(index)) confirmedHeads.add(index)
    }
    const isOnlyName = nickname !== undefined && isContextOnlyStandaloneNicknameHead(nickname, NOBODY)
    const isPassedOver = isOnlyName || !lines[index]?.trim()
    if (!isPassedOver || opensMessage(index)) lineBelow = index
  }
  return confirmedHeads
}

/** No name is empty. */
const NOBODY = ''
