import { SEMANTIC_DEFAULT_REGION } from '../language/draws'
import { PERSON, withoutLeadWords } from '../language/leads'
import { enter } from '../language/lists'
import { resolveSemanticDirectRegionTerm, semanticBarePeriodNumber } from '../language/region-and-place-surfaces'
import { COLON, matching } from '../language/source-text'
import { PLAY_NAME } from '../language/written-plays'
import { LEGAL_NUMBER } from '../numbers/draw-numbers'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import {
  isComposedAmbiguousBusinessHead,
  isNumberedBusinessHead,
  isOwnedRegionTitle,
  qualifiedOwnedRegionHead,
} from './business-colon-heads'
import { hasExplicitEnvelopeBusinessStructure, isBusinessSemanticHeader } from './business-headings'
import { type InlineWechatMessage, matchInlineWechatMessage } from './inline-heads'
import { KEEPS_BOOKS } from './keepers-and-players'
import { firstVisibleLine, headingWords, type LineHeads, lineHeads, opensBlock, speakers } from './line-heads'
import { SELF_IDENTIFYING_TIME_HINT } from './message-time'
import { mixesMessages } from './messages-on-one-line'
import { isPetName, PERSON_BEHIND_TITLE } from './names-like-bets'
import { holdsTracesOfOrder } from './order-traces'
import { isClockOverOrder, isExplicitlyUnpriced, isPriceWord, pricedColonChains } from './prices-to-come'
import { isRegisteredSenderName, type RegisteredSenderHead } from './registered-heads'
import { ENDS_IN_TITLE, isNumericNickname, withoutFinalColon } from './sender-names'
import { standaloneNicknameMessageEvidence } from './timestamp-proof'
import { matchSplitTimestampedWechatHeader, type TimestampedSenderHead } from './timestamped-heads'
import { hardlyLeads, isLabel, isSentence, mayBeLabel, mayLead, QUOTES } from './words-before-colon'

/** What each line that looks like a head is. Lines are named by their place, counted from 0. */
export interface SenderHeadRoles {
  /** Bare numbers that name a draw: part of the message. */
  readonly periods: ReadonlySet<number>
  /** Bare numbers that may be a sender or a draw. */
  readonly ownershipReviews: ReadonlySet<number>
  /** Titles of a region under their sender. */
  readonly ownedRegionHeads: ReadonlySet<number>
  /** Heads that may be a sender or a heading, with the sender before them, if any. */
  readonly ambiguousBusinessHeads: ReadonlyMap<number, string | undefined>
  readonly acceptedRegisteredHeads: ReadonlySet<number>
  /** Lines that look like heads and belong to the message. */
  readonly ownedContextualBusinessHeads: ReadonlySet<number>
  /** Disputed heads whose review takes in all lines under them. */
  readonly contextualOwnershipReviews: ReadonlySet<number>
  /** Second heads under one without a message; their review bears its name. */
  readonly provisionalOwnerHeads: ReadonlySet<number>
  /** Numbers that may prove to be senders because they come again; in the order in which they were found. */
  readonly numericMessageCandidates: ReadonlySet<number>
}

/** What the pass knows of the text besides its lines. */
interface KnownHeads {
  readonly qqHeaders: ReadonlyMap<number, TimestampedSenderHead>
  readonly repeatedNumericHeads?: ReadonlySet<number>
  readonly protectedPeriodHeads?: ReadonlySet<number>
  readonly registeredHeads?: ReadonlyMap<number, RegisteredSenderHead>
  readonly unprovenTimestampHeads?: ReadonlySet<number>
  readonly emptyHeads?: ReadonlySet<number>
}

/** One walk over the lines that remembers who speaks and whether he has said anything yet. */
export function bareNumericHeadRoles(lines: readonly string[], known: KnownHeads): SenderHeadRoles {
  const pass = beginPass(lines, known)
  let index = 0
  while (index < lines.length) {
    if (pass.owner !== undefined || !pass.isUnresolved) pass.isUnderUnprovenTime = false
    index = nextLine(pass, index)
  }
  return pass.roles
}

function nextLine(pass: RolePass, index: number): number {
  for (const rule of ROLE_RULES) {
    const next = rule(pass, index)
    if (next !== undefined) return next
  }
  return index + 1
}

/** What the walk knows at a line. */
interface RolePass {
  readonly lines: readonly string[]
  readonly heads: LineHeads
  readonly known: Required<KnownHeads>
  readonly pricedColonChains: ReadonlySet<number>
  readonly lastVisibleLine: number
  /** Who speaks. */
  owner: string | undefined
  /** What he has said so far. */
  businessContent: string[]
  /** Nothing more need come before the next head with a time: he has given a heading, or his own head has one. */
  mayBeDone: boolean
  /** A head before this line may have been a sender. */
  isUnresolved: boolean
  isUnderUnprovenTime: boolean
  /** Numbers that have been accepted as senders, as they are written. */
  readonly numericOwners: Set<string>
  /** The bare numbers whose role is open, as they are written. */
  readonly disputedNumbers: Set<string>
  readonly roles: { readonly [Role in keyof SenderHeadRoles]: Writable<SenderHeadRoles[Role]> }
}

type Writable<Role> = Role extends ReadonlyMap<infer Key, infer Value> ? Map<Key, Value> : Set<number>

function beginPass(lines: readonly string[], known: KnownHeads): RolePass {
  return {
    lines,
    heads: lineHeads(lines),
    known: {
      repeatedNumericHeads: new Set(),
      protectedPeriodHeads: new Set(),
      registeredHeads: new Map(),
      unprovenTimestampHeads: new Set(),
      emptyHeads: new Set(),
      ...known,
    },
    pricedColonChains: pricedColonChains(lines),
    lastVisibleLine: lines.findLastIndex((line) => line.trim() !== ''),
    owner: undefined,
    businessContent: [],
    mayBeDone: false,
    isUnresolved: false,
    isUnderUnprovenTime: false,
    numericOwners: new Set(),
    disputedNumbers: new Set(),
    roles: {
      periods: new Set(),
      ownershipReviews: new Set(),
      ownedRegionHeads: new Set(),
      ambiguousBusinessHeads: new Map(),
      acceptedRegisteredHeads: new Set(),
      ownedContextualBusinessHeads: new Set(),
      contextualOwnershipReviews: new Set(),
      provisionalOwnerHeads: new Set(),
      numericMessageCandidates: new Set(),
    },
  }
}

/** Answers the line with which the walk goes on, or nothing when the next rule is to judge this one. */
type RoleRule = (pass: RolePass, index: number) => number | undefined

/** The first rule that fits a line decides on it. */
const ROLE_RULES: readonly RoleRule[] = [
  unprovenTimestampedHead,
  ambiguousRegisteredHead,
  severalSenders,
  acceptedRegisteredHead,
  noticeHeading,
  numericColonChain,
  qualifiedRegionHeading,
  contextualBusinessColonHeading,
  colonWithoutName,
  inlineHead,
  timestampedHead,
  standaloneNicknameHead,
  contentLine,
]

/** From here on somebody else speaks. */
function hearSender(pass: RolePass, nickname: string, ...content: readonly string[]): void {
  pass.owner = nickname
  pass.businessContent = [...content]
  pass.mayBeDone = false
  pass.isUnresolved = false
}

/** A head that may be a sender or the first word of the one before it. */
function holdUnprovenSender(pass: RolePass, index: number, previousOwner: string | undefined): void {
  pass.roles.ambiguousBusinessHeads.set(index, previousOwner)
  pass.roles.contextualOwnershipReviews.add(index)
  pass.roles.provisionalOwnerHeads.add(index)
  pass.owner = undefined
  pass.businessContent = []
  pass.isUnresolved = true
  pass.isUnderUnprovenTime = false
}

/** A number that may be a sender or a draw. What was said before stays in mind. */
function disputeNumber(pass: RolePass, index: number): void {
  const number = pass.heads.standaloneSurface(index)
  if (number !== undefined) pass.disputedNumbers.add(number)
  pass.roles.ownershipReviews.add(index)
  pass.owner = undefined
  pass.isUnresolved = true
}

/** A sender has been named and has said nothing yet. */
const isAwaitingContent = ({ owner, businessContent }: RolePass): boolean =>
  owner !== undefined && businessContent.length === 0

/** Another name right under a sender who has said nothing yet. Below a blank line or his answer somebody else speaks. */
const interruptsSender = (pass: RolePass, index: number, nickname: string): boolean =>
  isAwaitingContent(pass) &&
  nickname !== pass.owner &&
  !opensBlock(pass.lines, index) &&
  !answersWithDraw(pass, pass.lines[index - 1] ?? '')

/** 老澳. But where nobody has spoken before, it may head what he passes on. */
function answersWithDraw({ lines, owner }: RolePass, line: string): boolean {
  const draw = resolveSemanticDirectRegionTerm(line.trim())?.normalizedValue
  const isAnswer = withoutFinalColon(lines[firstVisibleLine(lines, 0)] ?? '') !== owner
  return draw !== undefined && (isAnswer || draw === SEMANTIC_DEFAULT_REGION)
}

/** 王五：05各10 in the message of 张三 12:30: where heads have a time, a colon makes no sender. */
function isAmongTimes(pass: RolePass, index: number, nickname: string, order = ''): boolean {
  const { known, lines, owner, isUnresolved } = pass
  const haveTimes = known.qqHeaders.size > 0 || (isUnresolved && known.emptyHeads.size > 0)
  return haveTimes && nickname !== owner && !opensBlock(lines, index) && holdsTracesOfOrder(order)
}

/** 张三 <12:30> */
function unprovenTimestampedHead(pass: RolePass, index: number): number | undefined {
  if (!pass.known.unprovenTimestampHeads.has(index)) return undefined
  holdUnprovenSender(pass, index, isAwaitingContent(pass) ? pass.owner : undefined)
  pass.isUnderUnprovenTime = true
  const twoLineHead = matchSplitTimestampedWechatHeader(pass.lines, index, isRegisteredSenderName)
  return index + (twoLineHead?.bodyLineOffset ?? 1)
}

/** The books know both "张三" and "张三:". */
function ambiguousRegisteredHead(pass: RolePass, index: number): number | undefined {
  const head = pass.known.registeredHeads.get(index)
  if (!head || head.registeredNames.length < 2) return undefined
  holdUnprovenSender(pass, index, undefined)
  pass.isUnderUnprovenTime = head.timestamped !== undefined
  return index + (head.timestamped?.bodyLineOffset ?? 1)
}

/** 张三：10号20元，李四：11号30元 */
function severalSenders(pass: RolePass, index: number): number | undefined {
  if (pass.known.qqHeaders.has(index) || !mixesMessages(pass.lines[index] ?? '')) return undefined
  holdUnprovenSender(pass, index, isAwaitingContent(pass) ? pass.owner : undefined)
  return index + 1
}

function acceptedRegisteredHead(pass: RolePass, index: number): number | undefined {
  const head = pass.known.registeredHeads.get(index)
  // 23: under a name may be a draw, whoever bears that name. A head with a time is none.
  if (!head || (isAwaitingContent(pass) && !head.timestamped)) return undefined
  const { nickname, text, timestamped } = head
  pass.roles.acceptedRegisteredHeads.add(index)
  hearSender(pass, nickname, ...(text ? [text] : contentBehindTime(pass, index, timestamped)))
  return index + (timestamped?.bodyLineOffset ?? 1)
}

function contentBehindTime(pass: RolePass, index: number, head?: TimestampedSenderHead): readonly string[] {
  return head?.bodyStart === undefined ? [] : [(pass.lines[index] ?? '').slice(head.bodyStart)]
}

/** 通知: over a line on how the draw counts. */
function noticeHeading(pass: RolePass, index: number): number | undefined {
  const isNotice =
    /^(?:通知|通告|公告)(?:客户|大家)?\s*[:：]$/u.test((pass.lines[index] ?? '').trim()) &&
    /开奖/u.test(pass.lines[index + 1] ?? '') &&
    /为准|依据/u.test(pass.lines[index + 1] ?? '')
  if (!isNotice) return undefined
  pass.roles.ownedContextualBusinessHeads.add(index)
  return index + 1
}

/** 01:05:12各10: numbers with their price, and not the message of 01. */
function numericColonChain(pass: RolePass, index: number): number | undefined {
  const line = pass.lines[index] ?? ''
  const isPriced = pass.pricedColonChains.has(index)
  const message = isPriced ? matchInlineWechatMessage(line) : undefined

  const firstNumber = message ? undefined : THREE_COLON_PARTS.exec(line)?.[1]
  if (firstNumber && pass.disputedNumbers.has(firstNumber) && !pass.numericOwners.has(firstNumber)) {
    disputeNumber(pass, index)
    pass.businessContent = []
    return index + 1
  }

  const mayBeContent = pass.owner !== undefined || pass.isUnderUnprovenTime
  if (!isPriced || !mayBeContent || (message && pass.numericOwners.has(message.nickname))) return undefined
  if (message) pass.roles.numericMessageCandidates.add(index)
  pass.roles.ownedContextualBusinessHeads.add(index)
  pass.businessContent.push(line)
  return index + 1
}

const THREE_COLON_PARTS = new RegExp(`^\\s*([0-9０-９]+)\\s*${COLON}\\s*[0-9０-９]+\\s*${COLON}`, 'u')

/** 门（新澳）: */
function qualifiedRegionHeading(pass: RolePass, index: number): number | undefined {
  const line = pass.lines[index] ?? ''
  const surface = pass.heads.standaloneSurface(index)
  const title = surface ?? TITLE_BEFORE_BODY.exec(line)?.[1]?.trim()
  const region = title === undefined ? undefined : qualifiedOwnedRegionHead(title)
  if (!region) return undefined

  if (region === 'ambiguous' || pass.owner === undefined) {
    pass.roles.ambiguousBusinessHeads.set(index, pass.owner)
    pass.roles.contextualOwnershipReviews.add(index)
  } else if (surface !== undefined) {
    pass.roles.ownedRegionHeads.add(index)
  } else {
    pass.roles.ownedContextualBusinessHeads.add(index)
    pass.businessContent.push(line)
  }
  return index + 1
}

const TITLE_BEFORE_BODY = /^([^:：]+)[:：]\s*\S/u

/** 特: 10号20元, and 特：08各10 above 平：猪50 */
function contextualBusinessColonHeading(pass: RolePass, index: number): number | undefined {
  const head = pass.heads.businessColonHead(index)
  if (!head || (!head.registered && pass.owner === undefined)) return undefined
  const surface = pass.heads.standaloneSurface(index)
  if (pass.owner === undefined && surface !== undefined && isBusinessSemanticHeader(surface)) return index + 1

  // Nobody is called 平, either.
  const isBesideTitle = [index - 1, index + 1].some((other) => {
    const line = pass.lines[other] ?? ''
    return TITLE_BEFORE_BODY.test(line) && !pass.heads.inlineMessage(other) && holdsTracesOfOrder(line)
  })
  if (isAwaitingContent(pass) || isBesideTitle) {
    pass.roles.ownedContextualBusinessHeads.add(index)
    if (head.body !== undefined) pass.businessContent.push(pass.lines[index] ?? '')
  } else {
    pass.roles.ambiguousBusinessHeads.set(index, pass.owner)
    if (head.registered) pass.roles.contextualOwnershipReviews.add(index)
  }
  return index + 1
}

/** 12:30 24各20, 「张三：10号20元」, 张三平特：鼠10, https://…: the colon ends no name, so nobody can tell who has written the line. */
function colonWithoutName(pass: RolePass, index: number): number | undefined {
  if (pass.known.qqHeaders.has(index)) return undefined
  const message = pass.heads.inlineMessage(index)
  const nickname = message?.nickname ?? pass.heads.standaloneNickname(index)
  const { isKnownToChat, isChatting } = pass.heads
  if (nickname !== undefined && (isKnownToChat(nickname) || (isChatting(nickname) && !mayLead(nickname))))
    return undefined
  const line = (pass.lines[index] ?? '').trim()
  const isNoName =
    nickname === undefined
      ? isTimeAboveOrder(pass, index) ||
        TRADE_WORD_TWICE.test(line) ||
        namesSignsOverOrder(pass, index) ||
        ordersBelowOther(pass, index)
      : QUOTED_NAME.test(nickname) ||
        (ENDS_IN_TITLE.test(nickname) && !isPetName(nickname)) ||
        mayLead(nickname) ||
        (isSentence(nickname) &&
          !headsMessages(pass, index, nickname) &&
          [nickname, message?.text ?? pass.lines.slice(index + 1, index + 3).join('\n')].some(holdsTracesOfOrder)) ||
        (message && isAnnouncedOverOrder(pass, index, message)) ||
        line.startsWith('://', nickname.length) ||
        cutsTimeOfDay(line, nickname) ||
        SCORE.test(line.slice(Math.max(0, nickname.length - 2)))
  if (!isNoName) return undefined
  holdUnprovenSender(pass, index, isAwaitingContent(pass) ? pass.owner : undefined)
  return index + 1
}

/** Whoever calls himself 我爱发财 says more than one thing in a chat, or his name stands there as all others do; below 老板：收到 so does 香港小陈. */
const headsMessages = ({ lines, heads, owner = '', businessContent }: RolePass, index: number, nickname: string) =>
  (heads.isCopied && opensBlock(lines, index) && !SPEAKS_OF_ORDER.test(nickname)) ||
  (PERSON_BEHIND_TITLE.test(nickname) && KEEPS_BOOKS.test(owner) && !businessContent.some(holdsTracesOfOrder)) ||
  (/^我\p{L}+$/u.test(nickname) &&
    lines.filter((line, place) => opensBlock(lines, place) && line.trimStart().startsWith(nickname)).length > 1)

const SPEAKS_OF_ORDER = new RegExp(`[^\\p{L}]|[今明昨写买要报打补荐替单期的家牌号日]|${PERSON}`, 'u')

/** 12:30 above 24各20 is a time, or a number with its stake, or two numbers of the order. */
function isTimeAboveOrder(pass: RolePass, index: number): boolean {
  const { lines, pricedColonChains } = pass
  const below = lines[index + 1] ?? ''
  return (
    !isAwaitingContent(pass) &&
    TIME_OF_DAY.test((lines[index] ?? '').trim()) &&
    !pricedColonChains.has(index) &&
    !isClockOverOrder(lines[index] ?? '', below) &&
    !/[:：]/u.test(below) &&
    hasExplicitEnvelopeBusinessStructure(below)
  )
}

/** 牛牛: is no heading, for nobody names a sign or a draw twice, and too much like one for a sender. */
const TRADE_WORD_TWICE = /^(?!谢谢|试试|来了)(?<word>\p{L}{1,2})\k<word>\s*[:：]/u

/** 我：平特羊20, 期待：平特羊20 and 三中三老李：05 16 27各10 below 阿贵：平特猴50 may come from either. */
function ordersBelowOther({ lines, heads, known, businessContent }: RolePass, index: number): boolean {
  if (businessContent.length === 0 || known.qqHeaders.size > 0) return false
  const [, title = '', order = ''] = TITLE_AND_BODY.exec((lines[index] ?? '').trim()) ?? []
  // 地址：幸福路 and 老李说：明天来 are told by 阿贵, who orders again below them.
  const isTold = order !== '' && !holdsTracesOfOrder(order) && (isLabel(title) || /..[说讲]$/u.test(title))
  const isAnybody = title !== '' && !isTold && (ANYBODY.test(title) || hardlyLeads(title) || heads.mayBeGuest(title))
  return isAnybody && [order, `${order}\n${lines[index + 1] ?? ''}`].some(holdsTracesOfOrder)
}

/** 快递：已到 above 05 17各10 and below 阿贵：平特猴50: does 阿贵 tell of it, or is somebody called so? But 哈士奇：老板好 speaks himself. */
const isAnnouncedOverOrder = (
  { lines, heads, owner, businessContent }: RolePass,
  index: number,
  { nickname, text }: InlineWechatMessage,
): boolean =>
  owner !== undefined &&
  owner !== nickname &&
  businessContent.length > 0 &&
  mayBeLabel(nickname) &&
  !SPEAKS_TO_SOMEBODY.test(text) &&
  !opensBlock(lines, index) &&
  !holdsTracesOfOrder(text) &&
  !heads.inlineMessage(index + 1) &&
  holdsTracesOfOrder(lines[index + 1] ?? '')

const SPEAKS_TO_SOMEBODY = /老板|[我你您吗呢吧]|好[的了]?$/u

/** 我, 老李说, 三中三老李 */
const ANYBODY = new RegExp(
  `^(?:[我你他她]的?|本人|自己|\\p{L}{2,3}(?:[说讲]|[发转]来|发给?我的)|${PLAY_NAME}${PERSON})\\s*$`,
  'u',
)

/** 龙虎：08 19各20, 龙：平特虎50 and 今晚打老虎：平特狗50 are not for the sign alone, and may come from somebody who calls himself so. */
function namesSignsOverOrder({ lines }: RolePass, index: number): boolean {
  const [, title = '', order = ''] = TITLE_AND_BODY.exec(lines[index] ?? '') ?? []
  const body = order || lines[firstVisibleLine(lines, index + 1)] || ''
  return OWN_ORDER.test(body) && SIGNS_ONLY.test(withoutLeadWords(title).trim())
}

const TITLE_AND_BODY = /^([^:：]+)[:：]\s*(.*)$/su
const SIGNS_ONLY = new RegExp(`^(?:老?[${ZODIAC_TEXT}]+|单双|双单)$`, 'u')
const OWN_ORDER = matching('u')`
  ^\s*(?:\d{1,2}(?:[\s.,，、/-]+\d{1,2})*\s*[各每]|[^\P{L}各每]{2,4}[${ZODIAC_TEXT}]|[${ZODIAC_TEXT}]\d)
`

/** 香港 12:50 is a draw, a number and its stake. */
const cutsTimeOfDay = (line: string, nickname: string): boolean =>
  HOUR_AT_END.test(nickname) && MINUTES_AHEAD.test(line.slice(nickname.length)) && headingWords(nickname).length === 0

const MINUTES = `${COLON}[0-5]\\d(?:${COLON}[0-5]\\d)?`
const TIME_OF_DAY = new RegExp(`^(?:[01]?\\d|2[0-3])${MINUTES}$`, 'u')
/** 张三20 and 晚上8, but not 张三1, who may bear that name. */
const HOUR_AT_END = /(?<!\d)(?:[01]\d|2[0-3]|(?<=^|[上午晨早晚天]\s?)\d)$/u
const MINUTES_AHEAD = new RegExp(`^${MINUTES}(?:[\\s\\]】:：,，]|$)`, 'u')
/** 比分 3:2，12各10 */
const SCORE = new RegExp(`^\\s\\d${COLON}\\d(?=[\\s,，。]|$)`, 'u')

/** 「张三, 回复 张三, [引用 张三 */
const QUOTED_NAME = new RegExp(`[「『“][^」』”]*$|^[[【]?${QUOTES}`, 'u')

/** 张三: 10号20元 */
function inlineHead(pass: RolePass, index: number): number | undefined {
  const message = pass.known.qqHeaders.has(index) ? undefined : pass.heads.inlineMessage(index)
  if (!message) return undefined
  const { nickname, text } = message
  if (interruptsSender(pass, index, nickname) || isAmongTimes(pass, index, nickname, text)) {
    holdUnprovenSender(pass, index, pass.owner)
    return index + 1
  }

  if (isNumericNickname(nickname)) {
    pass.roles.numericMessageCandidates.add(index)
    const mayBeContent =
      pass.isUnresolved ||
      (pass.owner !== undefined && pass.owner !== nickname) ||
      TWO_NUMBERS_OF_ORDER.test(pass.lines[index] ?? '')
    if (mayBeContent && !isProvenNumber(pass, index, nickname)) {
      disputeNumber(pass, index)
      return index + 1
    }
    pass.numericOwners.add(nickname)
  }
  hearSender(pass, nickname, text)
  return index + 1
}

/** 12:30各20 */
const TWO_NUMBERS_OF_ORDER = new RegExp(`^\\s*${LEGAL_NUMBER}${COLON}\\d`, 'u')

/** 6688: is no draw and cannot be played, so beside two names it is the third. */
const isProvenNumber = (pass: RolePass, index: number, number: string): boolean =>
  pass.known.repeatedNumericHeads.has(index) ||
  pass.numericOwners.has(number) ||
  (/^[5-9]\d\d+$/u.test(number) && speakers(pass.lines).size > 2)

/** 张三 12:30 */
function timestampedHead(pass: RolePass, index: number): number | undefined {
  const head = pass.known.qqHeaders.get(index)
  if (!head) {
    if (pass.known.emptyHeads.has(index)) return emptyHead(pass, index)
    const twoLineHead = pass.heads.twoLineHead(index)
    return twoLineHead && index + (twoLineHead.bodyLineOffset ?? 1)
  }
  if (interruptsSender(pass, index, head.nickname) && !pass.mayBeDone) {
    holdUnprovenSender(pass, index, pass.owner)
    return index + 1
  }
  hearSender(pass, head.nickname, ...contentBehindTime(pass, index, head))
  return index + (head.bodyLineOffset ?? 1)
}

/** Right under 李四 12:30 he may pass on what 王五: has ordered. Below 张三: a head with a date has only lost its message. */
function emptyHead(pass: RolePass, index: number): number {
  const head = pass.heads.oneLineHead(index) ?? pass.heads.twoLineHead(index)
  if (head && !(pass.owner !== undefined && SELF_IDENTIFYING_TIME_HINT.test(pass.lines[index] ?? ''))) {
    hearSender(pass, head.nickname)
    pass.mayBeDone = true
  }
  return index + (head?.bodyLineOffset ?? 1)
}

/** 张三: */
function standaloneNicknameHead(pass: RolePass, index: number): number | undefined {
  const nickname = pass.heads.standaloneNickname(index)
  if (nickname === undefined) return undefined
  const { owner, roles } = pass

  // 二马: below a blank line may be somebody else, with his own order.
  if (isNumberedBusinessHead(nickname) && index > 0 && opensBlock(pass.lines, index)) {
    holdUnprovenSender(pass, index, undefined)
    return index + 1
  }
  if (isNumberedBusinessHead(nickname) || (owner !== undefined && isComposedAmbiguousBusinessHead(nickname))) {
    roles.ambiguousBusinessHeads.set(index, owner)
    if (owner !== undefined) pass.businessContent.push(pass.lines[index] ?? '')
    return index + 1
  }
  if (owner !== undefined && owner !== nickname && isOwnedRegionTitle(nickname)) {
    roles.ownedRegionHeads.add(index)
    return index + 1
  }
  if (/^\d+$/u.test(nickname.normalize('NFKC')) && !isNumericSender(pass, index, nickname)) return index + 1

  // Whoever speaks elsewhere too is nobody whose order another passes on.
  const isDisputed =
    (interruptsSender(pass, index, nickname) && index < pass.lastVisibleLine && !speakers(pass.lines).has(nickname)) ||
    isAmongTimes(pass, index, nickname, pass.lines[index + 1])
  if (isDisputed) holdUnprovenSender(pass, index, owner)
  else hearSender(pass, nickname)
  return index + 1
}

/** 23: is a sender where nobody speaks, a draw over the orders of a sender, and in doubt behind them. */
function isNumericSender(pass: RolePass, index: number, number: string): boolean {
  const { owner, roles, businessContent } = pass
  if (pass.known.protectedPeriodHeads.has(index)) {
    roles.periods.add(index)
    return false
  }
  if (!isProvenNumber(pass, index, number)) {
    const isUnderOther = owner !== undefined && owner !== number
    const mayNameDraw = semanticBarePeriodNumber(number) !== undefined
    // Below a blank line the one who has said nothing has no draw either.
    const isPriceOpen = () =>
      businessContent.length === 0 ? !opensBlock(pass.lines, index) : isExplicitlyUnpriced(businessContent)
    if (pass.isUnresolved || (isUnderOther && !(mayNameDraw && isPriceOpen()))) {
      disputeNumber(pass, index)
      if (businessContent.length > 0) roles.numericMessageCandidates.add(index)
      return false
    }
    if (isUnderOther && businessContent.length === 0) {
      roles.periods.add(index)
      return false
    }
  }
  pass.numericOwners.add(number)
  roles.numericMessageCandidates.add(index)
  return true
}

/** All other lines: what a sender says. A heading alone is nothing said, a price word alone is. */
function contentLine(pass: RolePass, index: number): number | undefined {
  const line = pass.lines[index] ?? ''
  if (pass.owner === undefined || line.trim() === '') return undefined
  const surface = withoutFinalColon(line)
  if (isPriceWord(surface) || !isBusinessSemanticHeader(surface)) pass.businessContent.push(line)
  else pass.mayBeDone = true
  return undefined
}

/** Numbers that head at least two messages with content: that makes them senders. */
export function repeatedNumericMessageHeads(
  lines: readonly string[],
  qqHeaders: ReadonlyMap<number, TimestampedSenderHead>,
  roles: SenderHeadRoles,
): ReadonlySet<number> {
  const { periods, ownedRegionHeads, ambiguousBusinessHeads, ownedContextualBusinessHeads } = roles
  const structuralHeads = standaloneNicknameMessageEvidence(
    lines,
    new Set([...periods, ...ownedRegionHeads, ...ambiguousBusinessHeads.keys(), ...ownedContextualBusinessHeads]),
    ownedContextualBusinessHeads,
    qqHeaders,
  )

  const headsByNumber = new Map<string, number[]>()
  for (const index of roles.numericMessageCandidates) {
    const message = matchInlineWechatMessage(lines[index] ?? '')
    if (!message && !structuralHeads.has(index)) continue
    const number = message?.nickname ?? lineHeads(lines).standaloneSurface(index)
    if (number === undefined) continue
    enter(headsByNumber, number, index)
  }
  return new Set([...headsByNumber.values()].filter((heads) => heads.length > 1).flat())
}
