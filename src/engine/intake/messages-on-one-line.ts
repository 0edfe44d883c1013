import { contextualBusinessColonHead } from './business-colon-heads'
import { hasExplicitEnvelopeBusinessStructure, isBusinessSemanticHeader } from './business-headings'
import { type InlineWechatMessage, matchMessageStructuredInlineWechatMessage } from './inline-heads'
import { matchRegisteredWechatHead, type RegisteredSenderHead } from './registered-heads'
import { isNumericNickname } from './sender-names'

/** One of several messages on a line. Offsets count from the start of the line. */
export interface InlineMessageSegment extends InlineWechatMessage {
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
