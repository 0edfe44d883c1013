import { holdsBareBet, isStake, isTarget } from '../language/bare-bets'
import { DRAW_SAID } from '../language/draws'
import { CLOSING_TIME, SCORE } from '../language/everyday-numbers'
import { LatePattern, placesIn } from '../language/late-pattern'
import { COLON, matching, SPACE_OR_PUNCTUATION, TIME_OF_DAY, VISIBLE_DECORATION } from '../language/source-text'
import { DECLARED_TOTAL_HEAD } from '../language/total-words'
import { ONE_TO_NINE } from '../language/written-prices'
import { LEGAL_NUMBER } from '../numbers/draw-numbers'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import {
  isComposedAmbiguousBusinessHead,
  isContextualBusinessTitle,
  isNumberedBusinessHead,
  isOwnedRegionTitle,
} from './business-colon-heads'
import { hasExplicitEnvelopeBusinessStructure, isBusinessSemanticHeader } from './business-headings'
import { HEADING_VOCABULARY } from './heading-surfaces'
import { completeMessageMetadataRanges, unresolvedMessageMetadataRanges } from './message-metadata'
import { FORM_OF_ADDRESS, isPetName } from './names-like-bets'
import {
  COMPACT_ORDER_AMOUNT,
  COMPLETE_ENVELOPE_AMOUNT_PATTERN,
  holdsOnlyKnownParts,
  punctuatedInlineContainsPricedBusiness,
} from './order-structure'
import { holdsPricedPlay, holdsTracesOfOrder } from './order-traces'
import {
  isInlineWechatNicknameCandidate,
  isNumberWithPrice,
  isStandaloneNicknameMessageEvidenceCandidate,
  isWechatNicknameCandidate,
  standaloneWechatNicknameSurface,
} from './sender-names'
import { matchQqTimestampedHeader } from './timestamped-heads'
import { isTalkBeforeColon } from './words-before-colon'

/** 张三: 10号20元, cut at its colon. */
export interface InlineWechatMessage {
  readonly nickname: string
  /** The message up to the end of the line, without blanks around it. */
  readonly text: string
}

/** A whole name without blanks. */
const COMPACT_WECHAT_NICKNAME_PATTERN = /^[\p{L}\p{N}\p{S}\p{M}\p{P}]{1,24}$/u

/** The last colon that parts a name from such a text. */
const compactForm =
  (fits: (text: string, nickname: string) => boolean) =>
  (line: string): InlineWechatMessage | undefined =>
    compactInlineWechatMessageCandidates(line).find(
      ({ nickname, text }) =>
        COMPACT_WECHAT_NICKNAME_PATTERN.test(nickname) &&
        isInlineWechatNicknameCandidate(nickname, text) &&
        fits(text, nickname),
    )

/** The forms of a head that are told by name and text alone; the first that fits counts. */
const COMPACT_FORMS = [
  compactForm((text) => COMPACT_NUMBER_ORDER_PATTERN.test(text)),
  compactForm((text) => COMPACT_INCOMPLETE_NUMBER_LIST_PATTERN.test(text)),
  compactForm(isBusinessSemanticHeader),
  compactForm((text, nickname) => !hasEmbeddedBusinessHeader(nickname) && hasExplicitEnvelopeBusinessStructure(text)),
  // 张三:😀 鼠牛各10
  compactForm(
    (text, nickname) =>
      isWechatNicknameCandidate(nickname) &&
      !hasEmbeddedBusinessHeader(nickname) &&
      ROLE_FREE_INLINE_PREFIX.test(text) &&
      punctuatedInlineContainsPricedBusiness(text),
  ),
]

/** 张三: 10号20元, behind the first colon with a blank that parts a name from a message. */
function matchSpacedInlineWechatMessage(line: string): InlineWechatMessage | undefined {
  for (const { 0: separator, index } of line.matchAll(COLON_AND_BLANKS)) {
    const nickname = line.slice(0, index).trim()
    if (nickname.length > LONGEST_NAME) break
    const text = line.slice(index + separator.length).trim()
    if (nickname && text && isInlineWechatNicknameCandidate(nickname, text) && !hasEmbeddedBusinessHeader(nickname)) {
      return { nickname, text }
    }
  }
  return undefined
}

const COLON_AND_BLANKS = /[:：][ \t]+/gu

const PER_ITEM = '(?:(?:各|每个)[号数字]?|[号数字]各|一个[号数字])'
/** 新澳01.02.03各10元 */
const COMPACT_NUMBER_ORDER_PATTERN = new LatePattern(
  `^${DRAW_SAID}?${LEGAL_NUMBER}(?:${SPACE_OR_PUNCTUATION}+${LEGAL_NUMBER})*\\s*${PER_ITEM}` +
    `\\s*${COMPACT_ORDER_AMOUNT}\\s*[元米块支注]?[.!！。;,，；]*$`,
  'u',
)
/** 01.02.03/各10 */
const COMPACT_INCOMPLETE_NUMBER_LIST_PATTERN = new LatePattern(
  `^${LEGAL_NUMBER}(?:${SPACE_OR_PUNCTUATION}+${LEGAL_NUMBER})+(?:\\s*[/／]\\s*\\S.*)?$`,
  'u',
)

const ROLE_FREE_INLINE_PREFIX = new LatePattern(`^${VISIBLE_DECORATION}`, 'u')

/** The line cut at each colon that the message touches, from the last one back. */
function compactInlineWechatMessageCandidates(line: string): readonly InlineWechatMessage[] {
  return /\s$/u.test(line) ? [] : messagesBehindNames(line, /[:：](?=\S)/gu)
}

/** The line cut at each such colon, from the last one back. Colons too far from its start have no name before them. */
function messagesBehindNames(line: string, colons: RegExp): readonly InlineWechatMessage[] {
  const timesAndScores = placesIn(line, TIME_OR_SCORE)
  const messages: InlineWechatMessage[] = []
  for (const { index } of line.matchAll(colons)) {
    const nickname = line.slice(0, index).trim()
    if (nickname.length > LONGEST_NAME) break
    // 张三:: 10号20元, 5元：05 17, 今晚9:25封盘, 比分3:2，32号50, 闹钟06:30。05各10, 巴西2:1, 皇马3:1赢了, 女排25:18, 湖人108:99, 今晚等到21:30
    const endsName =
      !/[:：]$|^\d{1,6}[元块]$|共\d{1,6}[元块]?$/u.test(nickname) &&
      !timesAndScores.some(({ start, end }) => start < index && index < end) &&
      !(MINUTES.test(line.slice(index + 1)) && HOUR.test(nickname) && !FORM_OF_ADDRESS.test(nickname))
    if (endsName) messages.push({ nickname, text: line.slice(index + 1).trim() })
  }
  return messages.reverse()
}

/** 医生约了10:20，平特羊60. But 【张三】20:05 above an order heads it, 阿强9:30，鸡50 may come from 阿强9, and B2：33买50 and K7：33号50 from B2 and K7. */
const HOUR = /(?<![\da-z])(?:[01]?\d|2[0-3])$/iu
const MINUTES = /^[0-5]\d(?![买打押号]\d)[^\s\d\]:：/.、各每]/u

const TIME_OR_SCORE = matching('gu')`
  ${CLOSING_TIME}|${SCORE}|(?:2[5-9]|到\d\d?)[:：]\d\d\s*$|\d[:：](?:\d\d?[。！!]|(?:\d|(?<=(?:[3-9]\d|1\d\d).)(?:[5-9]\d|1\d\d))\s*(?:$|[，,]?(?![号各每尾头元块])\p{Script=Han}))
`

/** In UTF-16 units: 128 characters may take two each. */
const LONGEST_NAME = 256

/** 三中三5: a name with a number and a heading in it is rather an order. */
function hasEmbeddedBusinessHeader(nickname: string): boolean {
  return /\d/u.test(nickname) && HEADINGS_OF_SEVERAL_CHARACTERS.some((heading) => nickname.includes(heading))
}

const HEADINGS_OF_SEVERAL_CHARACTERS = Array.from(HEADING_VOCABULARY.businessSemanticHeaders).filter(
  (heading) => heading.length > 1,
)

/** The head and message of a line, by its words alone. */
export function matchInlineWechatMessage(line: string): InlineWechatMessage | undefined {
  if (!mayHaveInlineHead(line)) return undefined
  return lexicalInlineMessage(line.trimEnd())
}

/** The same where the structure of the message must bear the head out. */
export function matchMessageStructuredInlineWechatMessage(line: string): InlineWechatMessage | undefined {
  if (!mayHaveInlineHead(line) || beginsWithNumbersOfOrder(line)) return undefined
  const surface = line.trimEnd()
  const lexical = lexicalInlineMessage(surface)
  const message = lexical && !belongsToOrder(lexical) ? lexical : messageBehindName(surface)
  return message && (talkBehindFirstName(surface, message) ?? message)
}

/** 张三：通知：明天停水 comes from 张三. But of 张三：李四：05各10 nobody can tell whose order it is. */
function talkBehindFirstName(surface: string, { nickname }: InlineWechatMessage): InlineWechatMessage | undefined {
  const colon = surface.length > LONGEST_TALK ? -1 : nickname.search(/[:：]/u)
  if (colon < 0) return undefined
  const [name, text] = [nickname.slice(0, colon).trim(), surface.slice(surface.search(/[:：]/u) + 1).trim()]
  return isWechatNicknameCandidate(name) && !holdsTracesOfOrder(text) ? { nickname: name, text } : undefined
}

const LONGEST_TALK = 200

/** 香香：平特狗40, 羊羊：平特鸡50 and 牛二：平特虎50, where others speak too. */
export function messageOfPet(line: string): InlineWechatMessage | undefined {
  const [, nickname = '', text = ''] = /^\s*(\p{L}+)[:：]\s*(.*(?:\p{L}|\d=\d).*)$/u.exec(line) ?? []
  return (isPetName(nickname) && !isTalkBeforeColon(nickname)) || SIGN_AND_NUMERAL.test(nickname)
    ? { nickname, text }
    : undefined
}

const belongsToOrder = (message: InlineWechatMessage): boolean =>
  isDeclaredTotal(message) ||
  hasContextualTitleSegment(message) ||
  isTargetWithPrice(message) ||
  // 虎50：兔30, 牛二：平特虎50. But 大牛88 and 201阿虎 are names.
  (!FORM_OF_ADDRESS.test(message.nickname) &&
    (SIGN_AND_NUMERAL.test(message.nickname) || holdsBareBet(message.nickname.replace(PART_OF_NAME, ''))) &&
    holdsBareBet(message.text))

/** A stake is round. But 老牛50 may be one for 老澳. */
const PART_OF_NAME = new RegExp(`[阿小老][${ZODIAC_TEXT}](?<!老.(?=\\d+0$))|(?<=\\p{L})\\d*(?:[1-46-9]|520)$`, 'gu')
const SIGN_AND_NUMERAL = new RegExp(`^[${ZODIAC_TEXT}][${ONE_TO_NINE}]$`, 'u')

/** 小2号：20元, 蓝：50元谢谢, 还有32+44各：120: nobody is called so and says only an amount. */
const isTargetWithPrice = ({ nickname, text }: InlineWechatMessage): boolean =>
  isNumberWithPrice(nickname, text) ||
  (isStake(text) && [isTarget, holdsTracesOfOrder, holdsPricedPlay].some((isOrder) => isOrder(nickname)))

function mayHaveInlineHead(line: string): boolean {
  return (
    /[:：]/u.test(line) &&
    !beginsWithMetadata(line) &&
    unresolvedMessageMetadataRanges(line).length === 0 &&
    !isAnnouncement(line) &&
    !isStandaloneHead(line) &&
    !matchQqTimestampedHeader(line.trimEnd())
  )
}

function beginsWithMetadata(line: string): boolean {
  return completeMessageMetadataRanges(line).some(({ start }) => line.slice(0, start).trim() === '')
}

/** 通知：明天停水, 各位好！通知大家：今晚开奖以官方为准: nobody is called so. But 公告：05各10 holds an order. */
function isAnnouncement(line: string): boolean {
  const { before, said = '' } = NOTICE.exec(line)?.groups ?? {}
  if (before === undefined) return false
  const draw = said.indexOf('开奖')
  return (draw >= 0 && /为准|依据/u.test(said.slice(draw))) || (before === '' && !holdsTracesOfOrder(said))
}

const NOTICE = /(?<before>^|[。！!；;])\s*(?:通知|通告|公告)(?:客户|大家)?\s*[:：](?<said>.*)/u

function isStandaloneHead(line: string): boolean {
  const name = standaloneWechatNicknameSurface(line)
  return name !== undefined && (isStandaloneNicknameMessageEvidenceCandidate(name) || isBusinessSemanticHeader(name))
}

function lexicalInlineMessage(surface: string): InlineWechatMessage | undefined {
  for (const match of [matchSpacedInlineWechatMessage, ...COMPACT_FORMS]) {
    const message = match(surface)
    if (message) return message
  }
  return undefined
}

/** Numbers at the start of an order look like a name before their colon. */
function beginsWithNumbersOfOrder(line: string): boolean {
  if (COLON_AND_NUMBERS.test(line) && NUMBERS_ONLY.test(line)) return true
  if (STAKED_NUMBER.test(line) || (PRICED_NUMBERS.test(line) && !ONLY_TIMES.test(line))) return true
  const mayBeOrder =
    COLON_AND_NUMBERS.test(line) ||
    DECORATED_NUMBER.test(line) ||
    // 8号当铺：33各5 comes from 8号当铺.
    (LABELLED_NUMBER.test(line) && holdsOnlyKnownParts(line.slice(0, line.search(/[:：]/u))))
  return mayBeOrder && hasExplicitEnvelopeBusinessStructure(line)
}

/** 46:60，12各10. But 12:50 is a time, and whoever is called 46 may play 10 and 20 in 46:10，20各5. */
const STAKED_NUMBER = matching('u')`
  ^\s*(?!${TIME_OF_DAY}(?!\d))
  ${LEGAL_NUMBER}\s*${COLON}\s*(?:[5-9]\d|[1-9]\d{2,}|[1-9]\d*[元块米])(?:[\s,，、;；。]|$)
`
/** 45：30，32：20块 */
const PRICED_NUMBERS = new RegExp(`^\\s*(?:\\d{1,2}\\s*${COLON}\\s*\\d+[元块米]?(?:[\\s,，、;；。]+|$)){2,}$`, 'u')
const ONLY_TIMES = new RegExp(`^(?:[\\s,，、;；。]*${TIME_OF_DAY})+[\\s,，、;；。]*$`, 'u')
/** :01.02.03 */
const COLON_AND_NUMBERS = new RegExp(`^\\s*${COLON}\\s*\\d+[.．/／、]\\d`, 'u')
const NUMBERS_ONLY = /^[\s\d:：.．/／、]*$/u
/** #01: */
const DECORATED_NUMBER = new LatePattern(`^\\s*[^\\p{L}\\p{N}\\s:：]+\\s*\\d+\\s*${COLON}`, 'u')
/** 01号 */
const LABELLED_NUMBER = new RegExp(`^\\s*[0-4]?\\d ?(?:${HEADING_VOCABULARY.envelopeNumberLabelSurfaces.join('|')})`)

/** The longest name, whatever the message behind it says. */
function messageBehindName(surface: string): InlineWechatMessage | undefined {
  return messagesBehindNames(surface, /[:：]/gu).find(
    (message) =>
      message.text !== '' &&
      isStandaloneNicknameMessageEvidenceCandidate(message.nickname) &&
      (!/^\p{N}+$/u.test(message.nickname) || isNumberOfSender(message)) &&
      !isNumberedBusinessHead(message.nickname) &&
      !isComposedAmbiguousBusinessHead(message.nickname) &&
      !belongsToOrder(message) &&
      !endsWithNumbersOfMessage(message) &&
      !isTalkBeforeColon(message.nickname, message.text),
  )
}

/** 888:包野兽300. Nobody can bet on so high a number. */
function isNumberOfSender({ nickname, text }: InlineWechatMessage): boolean {
  return /^\d{3,}$/u.test(nickname) && isInlineWechatNicknameCandidate(nickname, text) && holdsTracesOfOrder(text)
}

/** kk:01:02 before 各10: the numbers belong to the message. */
function endsWithNumbersOfMessage({ nickname, text }: InlineWechatMessage): boolean {
  const numbers = /[:：]\s*([0-9０-９][0-9０-９\s:：]*)$/u.exec(nickname)?.[1]
  return numbers !== undefined && hasExplicitEnvelopeBusinessStructure(`${numbers}:${text}`)
}

/** kk:门 before 28号10斤: the name ends before the title. */
function hasContextualTitleSegment({ nickname, text }: InlineWechatMessage): boolean {
  const [, ...segments] = nickname.split(/[:：]/u).map((segment) => segment.trim())
  return segments.some(
    (segment) =>
      hasExplicitEnvelopeBusinessStructure(segment) ||
      isContextualBusinessTitle(segment) ||
      isOwnedRegionTitle(segment) ||
      isDeclaredTotal({ nickname: segment, text }),
  )
}

/** 合计: 200元 */
function isDeclaredTotal({ nickname, text }: InlineWechatMessage): boolean {
  return DECLARED_TOTAL_HEAD_PATTERN.test(nickname) && COMPLETE_ENVELOPE_AMOUNT_PATTERN.test(text)
}

const DECLARED_TOTAL_HEAD_PATTERN = new RegExp(`^${DECLARED_TOTAL_HEAD}$`, 'u')
