import { PERSON, PERSONS, TITLE } from '../language/leads'
import { anyOf, matching } from '../language/source-text'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import {
  contextualBusinessColonHead,
  isContextualBusinessTitle,
  isOwnedRegionTitle,
  qualifiedOwnedRegionHead,
} from './business-colon-heads'
import { hasExplicitEnvelopeBusinessStructure, isBusinessSemanticHeader } from './business-headings'
import { type InlineWechatMessage, matchMessageStructuredInlineWechatMessage, messageOfPet } from './inline-heads'
import { holdsTracesOfOrder } from './order-traces'
import { matchRegisteredWechatHead, type RegisteredSenderHead } from './registered-heads'
import { isNumericNickname, isWechatNicknameCandidate } from './sender-names'
import { isTalkBeforeColon } from './words-before-colon'

/** One of several messages on a line. Offsets count from the start of the line. */
interface InlineMessageSegment extends InlineWechatMessage {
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
  const surface = line.trimEnd()
  if (surface.search(WIDE_GAPS) < 0) return []

  const first = messageBegunAt(surface, 0, registeredFirst)
  const messages = first ? [first] : []
  for (const { 0: gap, index } of first ? surface.matchAll(WIDE_GAPS) : []) {
    const start = index + gap.length
    // A head stands in the text before it, never in a name.
    const isInText = start >= (messages.at(-1)?.textStart ?? 0)
    const message = isInText ? furtherMessageBegunAt(surface, start, registeredKeys) : undefined
    if (message) messages.push(message)
  }
  if (messages.length < 2) return []
  return messages.flatMap((message, place) => {
    const text = surface.slice(message.textStart, messages[place + 1]?.headerStart).trimEnd()
    return text ? [{ ...message, text, textEnd: message.textStart + text.length }] : []
  })
}

const WIDE_GAPS = /[ \t]{2,}/gu

type BegunMessage = Omit<InlineMessageSegment, 'textEnd'>

function messageBegunAt(
  surface: string,
  headerStart: number,
  registeredHead: RegisteredSenderHead | undefined,
): BegunMessage | undefined {
  const rest = surface.slice(headerStart)
  const message = registeredHead?.text
    ? registeredHead
    : (matchMessageStructuredInlineWechatMessage(rest) ?? messageOfPet(rest))
  return (
    message && {
      ...message,
      headerStart,
      textStart: surface.length - message.text.length,
      ...(registeredHead &&
        registeredHead.registeredNames.length > 1 && { ambiguousRegisteredName: registeredHead.nickname }),
    }
  )
}

function furtherMessageBegunAt(
  surface: string,
  start: number,
  registeredKeys: ReadonlySet<string>,
): BegunMessage | undefined {
  const rest = surface.slice(start)
  // 门: 28号10斤 goes on with the message before it.
  if (contextualBusinessColonHead(rest)?.registered) return undefined
  const message = messageBegunAt(surface, start, matchRegisteredWechatHead(rest, undefined, registeredKeys))
  if (!message || (isNumericNickname(message.nickname) && hasExplicitEnvelopeBusinessStructure(rest))) return undefined

  const [beforeGap = '', ...afterGap] = message.nickname.split(WIDE_GAPS)
  const beginsWithOrder =
    afterGap.length > 0 && (isBusinessSemanticHeader(beforeGap) || hasExplicitEnvelopeBusinessStructure(beforeGap))
  return beginsWithOrder ? undefined : message
}

/** 张三：10号20元；小丽：11号30元 and 张三 20:15 10号20元 李四 20:16 11号30元 on lines of their own. */
export const withMessagesApart = (text: string): string =>
  text.replace(SEVERAL_HEADS, (line) =>
    otherSenders(line).reduce((apart, start) => {
      const [before, rest] = [apart.slice(0, start - 1), apart.slice(start)]
      return BEGINS_MESSAGE.test(apart.slice(start - 1)) ? `${before}\n${rest}` : apart
    }, line),
  )

/** 张三：10号20元，李四：11号30元: nobody can tell whose the second order is. */
export function mixesMessages(line: string): boolean {
  if (otherSenders(line).length === 0) return false
  const messages = matchMultipleInlineWechatMessages(line)
  return messages.length === 0 || messages.some(({ text }) => otherSenders(text).length > 0)
}

/** Where a name with a colon or a time stands between two orders, or parted from talk by more than a comma. */
function otherSenders(text: string): readonly number[] {
  // The 平特: of 平特:鸡50 and the 46:60 of an order are no heads.
  const heads = Array.from(text.matchAll(TIME_OR_COLON), ({ 0: mark, index }) => {
    const [name = ''] = NAME_AT_END.exec(text.slice(Math.max(0, index - LONGEST_NAME), index)) ?? []
    return { name, isTimed: /\d/u.test(mark), start: index - name.length, end: index + mark.length }
  }).filter(({ name, isTimed }) => (isTimed ? name !== '' : isNameInText(name)))
  return heads.flatMap(({ isTimed, start, end }, place) => {
    const before = heads[place - 1]
    // 李四 20:16 收到 is a head like 张三 20:15, but in 张三：10号20元 约好 20:16 nobody else speaks.
    if (before && isTimed) return before.isTimed ? [start] : []
    const sides = [text.slice(before?.end ?? 0, start), text.slice(end, heads[place + 1]?.start)]
    const isApart = before !== undefined && ENDS_MESSAGE.test(sides[0] ?? '')
    return sides.slice(Number(isApart)).every(isWholeOrder) ? [start] : []
  })
}

/** 在吗；, [图片] and 收到 before a name. But 帮我写 小丽：11号30元 orders for her. */
const ENDS_MESSAGE = /[\];；|]\s*$|(?<![买要写报打下记帮替给代的].{0,2})\s$/u
const TIME_OR_COLON = /[ \t](?:\d[\d/-]+[ \t])?\d{1,2}:\d\d(?::\d\d)?(?:[:：]|(?=[ \t]))|[:：](?!\/\/)/gu
const LONGEST_NAME = 40
/** 下午3 is a time, and the 元 of 20元 no name. */
const NAME = '(?!号)[^\\s\\d:：,，、.。;；!！/／|]{2,24}(?:(?<![午晨上天])\\d{1,4}|(?<=\\()\\d{4,12}\\))?'
const NAME_AT_END = new RegExp(`(?:${NAME}|(?<=\\s)\\d{4,12}|(?<=[\\s,，、.。;；!！/／|])\\p{L})$`, 'u')
const SEVERAL_HEADS = new RegExp(`^[ \\t]*${NAME}[:： \\t].*[:：].+$`, 'gmu')
/** Behind a comma 小丽 may be whom 张三 plays for, and so may 老婆 anywhere. Without a time only who is plainly a person speaks: 合数 does not. */
const BEGINS_MESSAGE = matching('u')`
  ^[\s。;；|！!](?:[^:：]+\s[\d/\s-]*\d:|(?!(?:${anyOf(PERSONS)}|[大二三四]${TITLE})[:：])${PERSON}[:：])
`

const isNameInText = (name: string): boolean =>
  !/[[【「"“]/u.test(name) &&
  isWechatNicknameCandidate(name) &&
  !isTalkBeforeColon(name) &&
  // 平特虎50🙏特码：05各5
  !isBusinessSemanticHeader(name.replace(/^\p{Extended_Pictographic}+/u, '')) &&
  !isContextualBusinessTitle(name) &&
  !isOwnedRegionTitle(name) &&
  !qualifiedOwnedRegionHead(name)

/** 01各10, 鼠10. In 号码：01.02，金额：各10 neither side is one. */
const isWholeOrder = (text: string): boolean => SELECTION_AND_PRICE.test(text) && holdsTracesOfOrder(text)

const SELECTION_AND_PRICE = new RegExp(`(?:\\d\\D+|[${ZODIAC_TEXT}波大小单双]\\D*)\\d`, 'u')
