import { timesOfRows } from '../language/everyday-numbers'
import { COMPANIONS } from '../language/leads'
import { normalizeNicknameKey } from '../language/nickname-key'
import { oncePer } from '../language/once-per'
import { inOneWriting } from '../language/one-writing'
import { resolveSemanticDirectRegionTerm } from '../language/region-and-place-surfaces'
import { anyOf } from '../language/source-text'
import { longestFirst } from '../numbers/surface-order'
import { isBusinessSemanticHeader, isComposedSelectionHeader } from './business-headings'
import { chatInOneWriting } from './chat-in-one-writing'
import { bareNumericHeadRoles, repeatedNumericMessageHeads, type SenderHeadRoles } from './head-roles'
import type { InlineWechatMessage } from './inline-heads'
import {
  firstVisibleLine,
  headingWords,
  inlineMessageOfSender,
  type LineHeads,
  lineHeads,
  opensBlock,
} from './line-heads'
import { holdsTracesOfOrder } from './order-traces'
import { matchRegisteredWechatHead, type RegisteredSenderHead } from './registered-heads'
import {
  holdsTitle,
  isContextOnlyStandaloneNicknameHead,
  standaloneWechatNicknameSurface,
  withoutFinalColon,
} from './sender-names'
import { type SourceLine, sourceLines } from './source-lines'
import { provenQqTimestampedHeaders, standaloneNicknameMessageEvidence, type TimestampProof } from './timestamp-proof'
import {
  beginsMessage,
  isNumericColonBody,
  nextHeaderContentLine,
  type TimestampedSenderHead,
} from './timestamped-heads'
import { hardlyLeads, isTalkBeforeColon, leadsToOrder } from './words-before-colon'

/** All that is known of the lines before the first message is cut. */
export interface PreparedText extends Pick<TimestampProof, 'unprovenTimestampHeads' | 'emptyHeads'> {
  /** In simplified characters, like the lines. */
  readonly sourceText: string
  /** A name as it was pasted above its message. */
  readonly nameAsWritten: (name: string, bodyStart: number) => string
  readonly lines: readonly SourceLine[]
  readonly lineTexts: readonly string[]
  readonly heads: LineHeads
  readonly registeredKeys: ReadonlySet<string>
  readonly registeredCandidates: ReadonlyMap<number, RegisteredSenderHead>
  readonly roles: SenderHeadRoles
  readonly qqHeaders: ReadonlyMap<number, TimestampedSenderHead>
  readonly confirmedHeads: ReadonlySet<number>
}

export function prepareText(pastedText: string, registeredNicknameKeys: readonly string[]): PreparedText {
  // 阿拉要 is 我们要 in dialect. But 阿拉丁 and 俺老孙 are names.
  const sourceText = chatInOneWriting(pastedText).replace(/^我\p{L}{1,24}(?=[:：])/gmu, (said, start: number) =>
    isTalkBeforeColon(said) ? said : pastedText.slice(start, start + said.length),
  )
  const registeredKeys = new Set(registeredNicknameKeys.flatMap((key) => [key, inOneWriting(key)]))
  const visibleText = withoutControlCharacters(sourceText)
  const lines = sourceLines(visibleText)
  const lineTexts = withoutColonsOfLeads(lines.map(({ raw }) => raw))
  const registeredCandidates = registeredHeadCandidates(lineTexts, registeredKeys)
  const proof = provenQqTimestampedHeaders(lineTexts, registeredCandidates)
  const roles = senderHeadRoles(lineTexts, proof, registeredCandidates)
  const qqHeaders = withoutRefusedHeads(proof.proven, registeredCandidates, roles)
  const confirmedHeads = standaloneNicknameMessageEvidence(
    lineTexts,
    linesWithoutSender(roles),
    roles.ownedContextualBusinessHeads,
    qqHeaders,
  )
  return {
    sourceText,
    nameAsWritten: (name, bodyStart) => {
      let start = sourceText === pastedText ? -1 : visibleText.lastIndexOf(name, bodyStart - name.length)
      if (start < 0) return name
      // The 钱 of 一块钱 and the 马 of 马骝仔 are blanks in the one writing.
      const isHidden = (at: number) => visibleText.charAt(at) === ' ' && /\S/u.test(pastedText.charAt(at))
      let end = start + name.length
      while (isHidden(end)) end++
      while (isHidden(start - 1)) start--
      return withoutControlCharacters(pastedText.slice(start, end))
    },
    lines,
    lineTexts,
    heads: lineHeads(lineTexts),
    registeredKeys,
    registeredCandidates,
    unprovenTimestampHeads: proof.unprovenTimestampHeads,
    emptyHeads: proof.emptyHeads,
    roles,
    qqHeaders,
    confirmedHeads,
  }
}

/** 今晚执返身彩：05各10 under 发哥 19:31 or 发哥: alone on its line. Whoever is called so would have such a head, too. */
function withoutColonsOfLeads(lines: readonly string[]): readonly string[] {
  const { oneLineHead, twoLineHead, standaloneNickname: headAlone, inlineMessage, isChatting } = lineHeads(lines)
  const timed = lines.flatMap((_, index) => (oneLineHead(index) ?? twoLineHead(index))?.nickname ?? [])
  const names = new Set(timed[0] ? timed : lines.flatMap((_, at) => (headAlone(at - 1) ? [] : (headAlone(at) ?? []))))
  if (names.size === 0) return lines
  // 老婆：平特兔30 above 我：14 26各10 tells for whom he plays. Nobody is called 我妈. But a single 老公 may speak himself, as may one beside 阿珍.
  const speaking = lines.flatMap((_, index) => inlineMessage(index)?.nickname ?? [])
  const isCompany =
    (speaking.length > 1 || /^我./u.test(speaking[0] ?? '')) && speaking.every((name) => COMPANION.test(name))
  const times = timesOfRows(lines.join('\n'))
  return lines.map((line, index) => {
    const [words = ''] = line.split(/[:：]/u)
    const isRow = times.some(([time]) => line.startsWith(time)) || (isCompany && COMPANION.test(words))
    const leads =
      isRow || (leadsToOrder(words) && !(/[:：]\s*$/u.test(line) && hardlyLeads(words))) || GUEST.test(words)
    const isLead = words !== line && leads && !names.has(words) && !isChatting(words) && !opensBlock(lines, index)
    const opensLetter = SALUTATION.test(line) && oneLineHead(index - 1) !== undefined && !holdsTracesOfOrder(line)
    return isLead || opensLetter ? line.replace(/[:：]/u, ' ') : line
  })
}

/** 小吴同志：你好。 right below 郑老师 19:00 */
const SALUTATION = /^\s*\p{L}{1,12}[:：]\s*(?:[你您]们?|大家|[早晚]上|[上中下]午)好/u

/** 1号客, 客人2, 三楼 */
const GUEST = /^\s*(?:\d{1,2}号?[客桌][人户]?|客[人户]\d{1,2}|[一二三四五六七八九]楼)$/u
const COMPANION = new RegExp(`^我?(?:自己|${anyOf(longestFirst(COMPANIONS))}|(?<=我)[爸妈哥姐弟妹]?)的?$`, 'u')

/** A name may hold a control character that nobody sees. Another unseen one in its place keeps all offsets. */
const withoutControlCharacters = (text: string): string =>
  text.replace(/[\v\f]/gu, ' ').replace(/[^\P{Cc}\t\r\n]/gu, '\u200B')

/** Known names at the start of the text or behind a blank line that have something under them. */
function registeredHeadCandidates(
  lines: readonly string[],
  registeredKeys: ReadonlySet<string>,
): ReadonlyMap<number, RegisteredSenderHead> {
  const candidates = new Map<number, RegisteredSenderHead>()
  if (registeredKeys.size === 0) return candidates
  for (const [index, line] of lines.entries()) {
    if (!opensBlock(lines, index)) continue
    const nextLine = nextHeaderContentLine(lines, index)
    const head = matchRegisteredWechatHead(line, lines[nextLine], registeredKeys)
    if (!head) continue
    const isMessage = head.timestamped?.bodyLineOffset !== undefined && beginsMessage(line, lines[nextLine])
    candidates.set(index, isMessage ? withoutTime(head) : withBodyBehindTime(head, nextLine - index + 1))
  }

  for (const [index, head] of candidates) {
    const { text, timestamped } = head
    if (text || timestamped?.bodyStart !== undefined) continue
    const bodyIndex = index + (timestamped?.bodyLineOffset ?? 1)
    if (!isNextSender(lines, firstVisibleLine(lines, bodyIndex), candidates, registeredKeys)) continue

    const isTimeOrder = timestamped?.bodyLineOffset !== undefined && isNumericColonBody(lines[bodyIndex - 1] ?? '')
    if (isTimeOrder && !timestamped.ambiguousIdentity) candidates.set(index, withoutTime(head))
    else candidates.delete(index)
  }
  return candidates
}

/** There may be blank lines between the name and the time. */
function withBodyBehindTime(head: RegisteredSenderHead, bodyLineOffset: number): RegisteredSenderHead {
  const { timestamped } = head
  return timestamped?.bodyLineOffset === undefined ? head : { ...head, timestamped: { ...timestamped, bodyLineOffset } }
}

/** 12:30 was no time but what he wrote. */
const withoutTime = ({ nickname, text, registeredNames }: RegisteredSenderHead): RegisteredSenderHead => ({
  nickname,
  text,
  registeredNames,
})

/** Whether the line under a head belongs to somebody else, or to nobody where the text ends. */
function isNextSender(
  lines: readonly string[],
  index: number,
  candidates: ReadonlyMap<number, RegisteredSenderHead>,
  registeredKeys: ReadonlySet<string>,
): boolean {
  const line = lines[index]
  if (line === undefined || candidates.has(index)) return true
  const heads = lineHeads(lines)
  const surface = heads.standaloneSurface(index)
  return (
    (surface !== undefined && registeredKeys.has(normalizeNicknameKey(surface))) ||
    inlineMessageOfSender(line) !== undefined ||
    heads.oneLineHead(index) !== undefined ||
    heads.twoLineHead(index) !== undefined ||
    heads.standaloneNickname(index) !== undefined
  )
}

/** A number that heads several messages is a sender, which only a second look at all lines can tell. */
function senderHeadRoles(
  lines: readonly string[],
  { proven, unprovenTimestampHeads, emptyHeads }: TimestampProof,
  registeredHeads: ReadonlyMap<number, RegisteredSenderHead>,
): SenderHeadRoles {
  const known = { qqHeaders: proven, registeredHeads, unprovenTimestampHeads, emptyHeads }
  const roles = bareNumericHeadRoles(lines, known)
  if (roles.ownershipReviews.size === 0) return roles

  const repeatedNumericHeads = repeatedNumericMessageHeads(lines, proven, roles)
  if (repeatedNumericHeads.size === 0) return roles
  return bareNumericHeadRoles(lines, { ...known, repeatedNumericHeads, protectedPeriodHeads: roles.periods })
}

/** A known name with a time that was not accepted as sender is no head with a time either. */
function withoutRefusedHeads(
  qqHeaders: ReadonlyMap<number, TimestampedSenderHead>,
  registeredCandidates: ReadonlyMap<number, RegisteredSenderHead>,
  { acceptedRegisteredHeads }: SenderHeadRoles,
): ReadonlyMap<number, TimestampedSenderHead> {
  const isRefused = (index: number) =>
    registeredCandidates.get(index)?.timestamped && !acceptedRegisteredHeads.has(index)
  return new Map([...qqHeaders].filter(([index]) => !isRefused(index)))
}

const linesWithoutSender = (roles: SenderHeadRoles): ReadonlySet<number> =>
  new Set([
    ...roles.periods,
    ...roles.ownershipReviews,
    ...roles.ownedRegionHeads,
    ...roles.ambiguousBusinessHeads.keys(),
    ...roles.ownedContextualBusinessHeads,
  ])

/** The known sender whose head the line is. */
export function acceptedRegisteredHead(
  { roles, registeredCandidates }: PreparedText,
  index: number,
): RegisteredSenderHead | undefined {
  return roles.acceptedRegisteredHeads.has(index) ? registeredCandidates.get(index) : undefined
}

/** 张三: with a message of his own under it. */
export function isStandaloneHead(text: PreparedText, index: number): boolean {
  const registeredHead = acceptedRegisteredHead(text, index)
  return text.confirmedHeads.has(index) || (registeredHead?.text === '' && !registeredHead.timestamped)
}

/** The head and message of a line that no step has given another role. */
export function inlineMessageAt(text: PreparedText, index: number): InlineWechatMessage | undefined {
  const registeredHead = acceptedRegisteredHead(text, index)
  if (registeredHead) return registeredHead.text ? registeredHead : undefined
  const { ownedContextualBusinessHeads, ambiguousBusinessHeads } = text.roles
  if (ownedContextualBusinessHeads.has(index) || ambiguousBusinessHeads.has(index)) return undefined
  return text.heads.inlineMessage(index)
}

/** 特码 李四: 11号30元 ends the message before it, but nobody can tell whether 李四 has written it. */
export function isHeadingWithName(text: PreparedText, index: number): boolean {
  const message = acceptedRegisteredHead(text, index) ? undefined : inlineMessageAt(text, index)
  return message !== undefined && headingWords(message.nickname).length > 0
}

function isSenderLine(text: PreparedText, index: number): boolean {
  return (
    isStandaloneHead(text, index) ||
    inlineMessageAt(text, index) !== undefined ||
    text.qqHeaders.has(index) ||
    text.heads.twoLineHead(index) !== undefined
  )
}

/** The first line that a sender heads; -1 where there is none. Disputed heads do not count. */
export const firstSenderIndex = oncePer((text: PreparedText): number =>
  text.lines.findIndex((_, index) => isSenderLine(text, index)),
)

/**
 * 香港 above the first sender and 老澳 above a later one: headings of a list in which each name has its order behind it.
 * None belongs to the message before it.
 */
export const headingsOfList = oncePer((text: PreparedText): ReadonlySet<number> => {
  const { lineTexts, qqHeaders } = text
  const firstSender = firstSenderIndex(text)
  const isHeading = (index: number) => isBusinessSemanticHeader(titleOf(lineTexts[index]))
  const places = [...lineTexts.keys()]
  const isList = qqHeaders.size === 0 && places.slice(0, Math.max(0, firstSender)).some(isHeading)
  if (!isList) return new Set()
  return new Set(
    places.filter(
      (index) => index > firstSender && isHeading(index) && isSenderLine(text, firstVisibleLine(lineTexts, index + 1)),
    ),
  )
})

/** 今晚香港： */
const titleOf = (line = ''): string =>
  withoutFinalColon(line)
    .trim()
    .replace(/^今[晚天日]的?/u, '')

/** Its headings, where each part of such a list is headed by its draw. */
export const drawsOfList = oncePer((text: PreparedText): ReadonlySet<number> => {
  const { lineTexts } = text
  const first = firstVisibleLine(lineTexts, 0)
  const draws = [first, ...headingsOfList(text)]
  const isDraw = (index: number) => resolveSemanticDirectRegionTerm(titleOf(lineTexts[index])) !== undefined
  const isParted = draws.length > 1 && firstVisibleLine(lineTexts, first + 1) === firstSenderIndex(text)
  return new Set(isParted && draws.every(isDraw) ? draws : [])
})

/** The line where the message that holds this one ends. */
export function runEnd(text: PreparedText, start: number): number {
  const { ownershipReviews, ambiguousBusinessHeads } = text.roles
  const headings = headingsOfList(text)
  const opensMessage = (index: number) =>
    ownershipReviews.has(index) ||
    ambiguousBusinessHeads.has(index) ||
    headings.has(index) ||
    text.emptyHeads.has(index) ||
    isSenderLine(text, index)
  let end = start
  while (end < text.lines.length && !opensMessage(end)) end++
  return end
}

export function visibleLines({ lines }: PreparedText, start: number, end: number): readonly SourceLine[] {
  return lines.slice(start, end).filter(({ raw }) => raw.trim() !== '')
}

/** The lines with which a message of this sender may begin or end: not those that only name somebody. */
export function bodyLines(text: PreparedText, nickname: string, start: number, end: number): readonly SourceLine[] {
  const { ownedRegionHeads, ownedContextualBusinessHeads } = text.roles
  return visibleLines(text, start, end).filter(({ line }) => {
    const index = line - 1
    if (ownedRegionHeads.has(index) || ownedContextualBusinessHeads.has(index)) return true
    const surface = text.heads.standaloneSurface(index)
    return surface === undefined || !isContextOnlyStandaloneNicknameHead(surface, nickname)
  })
}

/** Order text or a heading, whoever may have written it. */
export function isUnownedBusinessLine(line: string): boolean {
  const surface = standaloneWechatNicknameSurface(line) ?? line.trim()
  return (
    surface !== '' &&
    (holdsTracesOfOrder(surface) ||
      isBusinessSemanticHeader(surface) ||
      holdsTitle(surface) ||
      isComposedSelectionHeader(surface))
  )
}
