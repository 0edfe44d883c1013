import { isTarget } from '../language/bare-bets'
import { isLead, PAUSES } from '../language/leads'
import { oncePer } from '../language/once-per'
import { numbersOfThings } from '../language/talk'
import { PLAY_NAME, WHOLE_SET } from '../language/written-plays'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { type ContextualBusinessColonHead, contextualBusinessColonHead } from './business-colon-heads'
import { hasExplicitEnvelopeBusinessStructure, isBusinessSemanticHeader } from './business-headings'
import { type InlineWechatMessage, matchMessageStructuredInlineWechatMessage, messageOfPet } from './inline-heads'
import { isPetName, PERSON_BEHIND_TITLE } from './names-like-bets'
import { holdsTracesOfOrder } from './order-traces'
import {
  isNumericNickname,
  isStandaloneNicknameMessageEvidenceCandidate,
  isStandaloneWechatNicknameHeader,
  standaloneWechatNicknameSurface,
  withoutFinalColon,
} from './sender-names'
import {
  matchQqTimestampedHeader,
  matchSplitTimestampedWechatHeader,
  type TimestampedSenderHead,
} from './timestamped-heads'
import { isSmallTalk, isTalkBeforeColon, mayLead, mayNameGuest, namesGuest } from './words-before-colon'

/** What each line may be the head of, by its words alone. Lines are named by their place, counted from 0. */
export interface LineHeads {
  /** Whether the chat program has copied the messages, each with 张三: alone on its line above it and a blank line below. */
  readonly isCopied: boolean
  /** Whether somebody of that name says more than his orders. */
  isChatting(name: string): boolean
  /** The same where he has come back so often that the words of his name lead to no order. */
  isKnownToChat(name: string): boolean
  /** Whether it may be the name of somebody who speaks but once, where a name stands before each message. */
  mayBeGuest(name: string): boolean
  hasColon(index: number): boolean
  /** 张三: the text before the colon of a line that ends with one. */
  standaloneSurface(index: number): string | undefined
  /** The same where it may be a name. */
  standaloneNickname(index: number): string | undefined
  /** 张三: 10号20元 */
  inlineMessage(index: number): InlineWechatMessage | undefined
  /** 张三 12:30 */
  oneLineHead(index: number): TimestampedSenderHead | undefined
  /** 张三, and 12:30 on the next line. */
  twoLineHead(index: number): TimestampedSenderHead | undefined
  /** 特: 10号20元 */
  businessColonHead(index: number): ContextualBusinessColonHead | undefined
}

/** The steps of the splitter ask the same about a line again and again, so each line answers once. */
export const lineHeads = oncePer((lines: readonly string[]): LineHeads => {
  const hasColon = lines.map((line) => line.includes(':') || line.includes('：'))

  function oncePerLine<Head>(match: (line: string, index: number) => Head | undefined) {
    // Null for a line that is no such head.
    const heads = new Array<Head | null | undefined>(lines.length)
    return (index: number): Head | undefined => {
      const line = lines[index]
      if (line !== undefined && heads[index] === undefined) heads[index] = match(line, index) ?? null
      return heads[index] ?? undefined
    }
  }

  /** Every head on one line holds a colon, behind its name or in its time. */
  function oncePerLineWithColon<Head>(match: (line: string, index: number) => Head | undefined) {
    const headAt = oncePerLine(match)
    return (index: number): Head | undefined => (hasColon[index] ? headAt(index) : undefined)
  }

  // A few senders head all messages of a chat.
  const names = new Map<string, boolean>()
  function mayBeName(name: string): boolean {
    // 兔兔: may be meant for the 兔, but not where several people speak under such heads.
    const isSignAmongNames = () =>
      isPetName(name) &&
      ZODIAC_TEXT.includes(name.charAt(0)) &&
      new Set(lines.filter(isStandaloneWechatNicknameHeader)).size > 1
    const answer = names.get(name) ?? (isStandaloneNicknameMessageEvidenceCandidate(name) || isSignAmongNames())
    names.set(name, answer)
    return answer
  }

  let haveOthers: boolean | undefined
  /** 香香：平特狗40 among the messages of others, also below their heads */
  function messageAmongOthers(line: string): InlineWechatMessage | undefined {
    const message = messageOfPet(line)
    haveOthers ??=
      message &&
      lines.some(
        (said, index) =>
          (matchMessageStructuredInlineWechatMessage(said) ?? oneLineHead(index) ?? twoLineHead(index)) !== undefined,
      )
    return haveOthers ? message : undefined
  }

  const { chatting, known, guests } = namesOfChatting(lines)
  /** 等风来：今天几号 and 等风来：那就06 05各15: who says more than his orders is called so, whatever the words mean. */
  function messageOfChatting(line: string): InlineWechatMessage | undefined {
    const [, nickname = '', text = ''] = WORDS_BEFORE_MESSAGE.exec(line) ?? []
    return text && chatting.has(nickname) ? { nickname, text } : undefined
  }

  const isCopied =
    lines.every((line, index) => !opensBlock(lines, index) || /^\s*$|[:：]\s*$/u.test(line)) &&
    lines.some((line, index) => opensBlock(lines, index) && isStandaloneWechatNicknameHeader(line))
  const standaloneSurface = oncePerLineWithColon((line, index) => {
    const name = withoutFinalColon(line)
    if (name !== line.trim() && chatting.has(name)) return name
    const below = lines[firstVisibleLine(lines, index + 1)]
    const isTalk = () => isSmallTalk(name) || (mayLead(name) && holdsTracesOfOrder(below ?? ''))
    return isCopied && opensBlock(lines, index) && isTalk() ? name : standaloneWechatNicknameSurface(line, below)
  })
  // 陈姐: 20:30 above 阿强: 05 17各10 is what she says.
  const saysTime = (line: string, index: number): boolean => {
    const [, name] = NAME_AND_TIME_SAID.exec(line) ?? []
    const next = name === undefined ? undefined : matchMessageStructuredInlineWechatMessage(lines[index + 1] ?? '')
    return next !== undefined && next.nickname !== name
  }
  // 明天上班 08:30 17:30
  const tellsTimes = (line: string): boolean =>
    numbersOfThings(line).some(({ start, end }) => start === 0 && end === line.length)
  const oneLineHead = oncePerLineWithColon((line, index) =>
    saysTime(line, index) || tellsTimes(line) ? undefined : matchQqTimestampedHeader(line, mayBeName),
  )
  const twoLineHead = oncePerLine((_, index) => matchSplitTimestampedWechatHeader(lines, index, mayBeName))
  return {
    isCopied,
    isChatting: (name) => chatting.has(name),
    isKnownToChat: (name) => known.has(name),
    mayBeGuest: (name) => guests.has(name),
    hasColon: (index) => hasColon[index] ?? false,
    standaloneSurface,
    standaloneNickname: (index) => {
      const surface = standaloneSurface(index)
      return surface && (chatting.has(surface) || isSmallTalk(surface) || mayLead(surface) || mayBeName(surface))
        ? surface
        : undefined
    },
    // A head with a time holds no message behind a colon, and most heads of a long chat have one.
    inlineMessage: oncePerLineWithColon((line, index) =>
      oneLineHead(index) || tellsTimes(line)
        ? undefined
        : (messageOfChatting(line) ?? matchMessageStructuredInlineWechatMessage(line) ?? messageAmongOthers(line)),
    ),
    oneLineHead,
    twoLineHead,
    businessColonHead: oncePerLineWithColon((line) => contextualBusinessColonHead(line)),
  }
})

const NAME_AND_TIME_SAID = /^([^\s\d:：]{1,12}): ?\d{1,2}:\d\d\s*$/u
const WORDS_BEFORE_MESSAGE = /^\s*([^\s:：][^:：]{1,23})[:：]\s*(.*)$/u

/**
 * What stands before several messages and not only before orders, between those of others if it may also lead to an order. Nobody
 * plays 三中三老李：在吗 or 三中三老李：平特虎50, either.
 */
function namesOfChatting(
  lines: readonly string[],
): Readonly<Record<'chatting' | 'known' | 'guests', ReadonlySet<string>>> {
  const [begun, returning, talking] = [new Set<string>(), new Set<string>(), new Set<string>()]
  const known = new Set<string>()
  let last = ''
  for (const [index, line] of lines.entries()) {
    const [, name = '', said = ''] = WORDS_BEFORE_MESSAGE.exec(line) ?? []
    if (!begun.has(name) && !mayChat(name)) continue
    const text = said || (lines[firstVisibleLine(lines, index + 1)] ?? '')
    const comesAgain = returning.has(name)
    if (PERSON_BEHIND_TITLE.test(name) || (begun.has(name) && !(last === name && isTalkBeforeColon(name))))
      returning.add(name)
    const isOrder = holdsTracesOfOrder(text) || isTarget(text) || isBusinessSemanticHeader(text)
    if (returning.has(name) && ((last !== name && comesAgain) || (!isOrder && talking.has(name)))) known.add(name)
    if (!isOrder || (OPENS_WITH_PLAY.test(name) && NAMES_PLAY.test(text))) talking.add(name)
    begun.add(name)
    last = name
  }
  const guests = guestsOfChat(lines)
  const speaking = [...guests].flatMap(([name, isProven]) => (isProven ? [name] : []))
  return {
    chatting: new Set([...[...returning].filter((name) => talking.has(name)), ...speaking]),
    known: new Set([...known, ...speaking]),
    guests: new Set(guests.keys()),
  }
}

/**
 * 隔壁桌的：别吵了，平特兔30 where 阿俊： and 阿哲： stand before all other messages: whoever talks beside his order speaks himself. Of
 * 隔壁桌的：平特兔30 nobody can tell.
 */
function guestsOfChat(lines: readonly string[]): ReadonlyMap<string, boolean> {
  const guests = new Map<string, boolean>()
  const said = lines.filter((line) => line.trim() !== '')
  const messages = said.flatMap((line) => {
    const [, name = '', text = ''] = WORDS_BEFORE_MESSAGE.exec(line) ?? []
    return text === '' ? [] : [{ line, name, text }]
  })
  if (messages.length < said.length * SHARE_WITH_NAMES) return guests

  const unproven = messages.filter(({ name }) => mayNameGuest(name) && isTalkBeforeColon(name))
  if (unproven.length === 0) return guests
  const senders = messages.flatMap(({ line }) => matchMessageStructuredInlineWechatMessage(line)?.nickname ?? [])
  if (new Set(senders).size < 2) return guests

  for (const { name, text } of unproven) {
    const talks = text.split(PHRASE_ENDS).some((phrase) => TALK.test(phrase) && !isOrderOrLead(phrase))
    guests.set(name, (guests.get(name) ?? false) || (talks && namesGuest(name)))
  }
  return guests
}
const SHARE_WITH_NAMES = 0.8
const PHRASE_ENDS = new RegExp(`[${PAUSES}]`, 'u')
const TALK = /\p{L}{2}/u
const isOrderOrLead = (phrase: string): boolean =>
  isLead(phrase) || isTarget(phrase) || isBusinessSemanticHeader(phrase) || holdsTracesOfOrder(phrase)

/** 张三, 三中三老李, and 加班狂 or 老单, which speak of orders but hold none. */
const mayChat = (name: string): boolean =>
  PERSON_BEHIND_TITLE.test(name) ||
  (/\p{L}/u.test(name) &&
    !isLead(name) &&
    (isStandaloneNicknameMessageEvidenceCandidate(name) ||
      (/^\p{L}+$/u.test(name) && !hasExplicitEnvelopeBusinessStructure(name) && !isBusinessSemanticHeader(name))))
const OPENS_WITH_PLAY = new RegExp(`^${PLAY_NAME}`, 'u')
/** 特码05, 大数各2, 08=20, 羊50 牛50 */
const NAMES_PLAY = new RegExp(`${PLAY_NAME}|${WHOLE_SET}|\\d=|(?<![${ZODIAC_TEXT}])[${ZODIAC_TEXT}]\\d`, 'u')

/** The names that stand above all others or below a message, and not right under another name. */
export const speakers = oncePer((lines: readonly string[]): ReadonlySet<string> => {
  const heads = lineHeads(lines)
  const names = new Set<string>()
  let isUnderName = false
  for (const [index, line] of lines.entries()) {
    if (line.trim() === '' || isBusinessSemanticHeader(line)) continue
    const name = heads.standaloneNickname(index)
    if (name !== undefined && !isUnderName) names.add(name)
    isUnderName = (name ?? heads.oneLineHead(index)) !== undefined
  }
  return names
})

/** The head and message of a line, but for an order that only looks like one: 特: 10号20元, 8: 10号20元. */
export function inlineMessageOfSender(line: string): InlineWechatMessage | undefined {
  const message = matchMessageStructuredInlineWechatMessage(line)
  if (!message || contextualBusinessColonHead(line)?.registered) return undefined
  return isNumericNickname(message.nickname) && hasExplicitEnvelopeBusinessStructure(line) ? undefined : message
}

/** 特码 of 特码 李四: the words of a name that are headings. */
export function headingWords(nickname: string): readonly string[] {
  return nickname.split(/\s+/u).filter((word) => isBusinessSemanticHeader(word) && !isPetName(word))
}

/** Only here may a head bear a name that is no name otherwise. */
export function opensBlock(lines: readonly string[], index: number): boolean {
  return !lines[index - 1]?.trim()
}

/** The first line from a place on that is not blank; the number of lines where there is none. */
export function firstVisibleLine(lines: readonly string[], start: number): number {
  let index = start
  while (lines[index]?.trim() === '') index++
  return index
}
