import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import {
  contextualBusinessColonHead,
  isContextualBusinessTitle,
  isOwnedRegionTitle,
  qualifiedOwnedRegionHead,
} from './business-colon-heads'
import { hasExplicitEnvelopeBusinessStructure, isBusinessSemanticHeader } from './business-headings'
import { type InlineWechatMessage, matchMessageStructuredInlineWechatMessage } from './inline-heads'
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

  const starts = Array.from(surface.matchAll(WIDE_GAPS), ({ 0: gap, index }) => index + gap.length)
  const first = messageBegunAt(surface, 0, registeredFirst)
  if (!first) return []

  const messages = [first]
  let textStart = first.textStart
  for (const start of starts) {
    if (registeredFirst && start < first.textStart) continue
    const message = furtherMessageBegunAt(surface, start, registeredKeys)
    if (!message) continue
    // A head stands in the text before it, never in a name.
    if (start >= textStart) messages.push(message)
    textStart = Math.max(textStart, message.textStart)
  }
  return messages.length < 2 ? [] : messages.flatMap((message, index) => segment(surface, message, messages[index + 1]))
}

const WIDE_GAPS = /[ \t]{2,}/gu

type BegunMessage = Omit<InlineMessageSegment, 'textEnd'>

function messageBegunAt(
  surface: string,
  headerStart: number,
  registeredHead: RegisteredSenderHead | undefined,
): BegunMessage | undefined {
  const message = registeredHead?.text
    ? registeredHead
    : matchMessageStructuredInlineWechatMessage(surface.slice(headerStart))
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

/** The message up to the next head. */
function segment(
  surface: string,
  message: BegunMessage,
  next: BegunMessage | undefined,
): readonly InlineMessageSegment[] {
  const text = surface.slice(message.textStart, next?.headerStart).trimEnd()
  return text ? [{ ...message, text, textEnd: message.textStart + text.length }] : []
}

/** 张三：10号20元，李四：11号30元: without a wide gap between them, nobody can tell whose the second order is. */
export function mixesMessages(line: string): boolean {
  if (!namesOtherSender(line)) return false
  const messages = matchMultipleInlineWechatMessages(line)
  return messages.length === 0 || messages.some(({ text }) => namesOtherSender(text))
}

/** Whether a name with a colon or a time stands between two orders. */
function namesOtherSender(text: string): boolean {
  const parts = text.split(TIME_OR_COLON).map((part, place, { length }) => {
    const [word = ''] = NAME_AT_END.exec(part) ?? []
    // 平特牛60 at the end of the line names nobody.
    const name = place === length - 1 && /\d/u.test(word) ? '' : word
    return { name, order: part.slice(0, part.length - name.length) }
  })
  return parts.some(({ name, order }, index) => {
    const next = parts[index + 1]
    return next !== undefined && isNameInText(name) && isWholeOrder(order) && isWholeOrder(next.order)
  })
}

const TIME_OR_COLON = /[ \t](?:\d[\d/-]+[ \t])?\d{1,2}:\d\d(?::\d\d)?(?=[ \t])|[:：](?!\/\/)/u
/** 下午3 is a time, and the 元 of 20元 no name. */
const NAME_AT_END =
  /(?:(?!号)[^\s\d,，、.。;；!！/／|]{2,24}(?:(?<![午晨上天])\d{1,2})?|(?<=[\s,，、.。;；!！/／|])\p{L})$/u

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
