import { DRAW_SAID } from '../language/draws'
import { placesIn } from '../language/late-pattern'
import { BLANK, COLON, escapeRegexSurface, LAYOUT_SPACE, matching, type SourceRange } from '../language/source-text'
import { PLAY_NAME } from '../language/written-plays'
import { HAN_NUMERALS } from '../numbers/han-numerals'
import {
  MESSAGE_TIME_GRAMMAR,
  messageTimestampGlyphView,
  SELF_IDENTIFYING_TIME_HINT,
  SELF_IDENTIFYING_TIMESTAMP_PATTERN,
} from './message-time'
import { isClockOverOrder } from './prices-to-come'

/** What the chat program put into a message: no part of an order. */
interface MessageMetadataRange extends SourceRange {
  /** A sticker or "收到"; an attachment; a line that is a time or a notice, or a link. */
  readonly reasonCode: 'reaction' | 'non-text' | 'ordinary-chat'
}

export const ACKNOWLEDGEMENT_LABEL: readonly string[] = ['收到', '已收', '确认', '好', '好的', 'OK']

export const REACTION_LABEL: readonly string[] = ['动画表情', '表情', '表情包', '表情/贴纸', '贴纸']

const DIGITS = '[0-9０-９]+'
const DURATION = `${DIGITS}(?:[.．]${DIGITS})?${BLANK}*(?:秒钟?|[″"”]|['’′]{2})`

const REACTION = new RegExp(
  inBrackets(`${LAYOUT_SPACE}*(?:${[...ACKNOWLEDGEMENT_LABEL, ...REACTION_LABEL].join('|')})${LAYOUT_SPACE}*`),
  'giu',
)
/** [图片], [语音] 3秒, [语音: 3秒] */
const ATTACHMENT = matching('gu')`
  ${inBrackets(`${BLANK}*(?:语音(?:消息)?(?:[ \\t:：]*${DURATION})?|语音消息[ \\t:：]*${DIGITS}|图片|附件|视频|文件)${BLANK}*`)}
  (?:${BLANK}*${DURATION})?
`
const NAMED_ATTACHMENT = new RegExp(`^${inBrackets(`${BLANK}*(?:图片|文件|附件)${BLANK}*`)}$`, 'u')

function inBrackets(content: string): string {
  const pairs = ['[]', '【】', '［］'].map((pair) => {
    const [opening, closing] = Array.from(pair, escapeRegexSurface)
    return `${opening}${content}${closing}`
  })
  return `(?:${pairs.join('|')})`
}

export const completeReactionRanges = (text: string): readonly SourceRange[] => placesIn(text, REACTION)

/** All stickers, then all attachments, time lines, notices and links, each from left to right. */
export function completeMessageMetadataRanges(text: string): readonly MessageMetadataRange[] {
  const mayHoldTimes =
    MESSAGE_TIME_GRAMMAR.clockHint.test(text) &&
    (SELF_IDENTIFYING_TIME_HINT.test(text) || SECONDS.test(text) || CLOCK.test(text))
  const holdsBracket = /[[【［]/u.test(text)
  return [
    ...(holdsBracket ? knownAs('reaction', completeReactionRanges(text)) : []),
    ...(holdsBracket ? knownAs('non-text', attachments(text)) : []),
    ...(mayHoldTimes ? knownAs('ordinary-chat', timeLines(text)) : []),
    ...(NOTICE_HINT.test(text) ? knownAs('ordinary-chat', notices(text)) : []),
    ...knownAs('ordinary-chat', placesIn(text, LINK)),
  ]
}

const knownAs = (
  reasonCode: MessageMetadataRange['reasonCode'],
  ranges: readonly SourceRange[],
): readonly MessageMetadataRange[] => ranges.map(({ start, end }) => ({ start, end, reasonCode }))

/** https://example.com/12/24: nobody bets on the numbers of an address. */
const LINK = /(?<![a-z0-9])(?:https?:\/\/|www\.)[\x21-\x7E]+/giu

function attachments(text: string): readonly SourceRange[] {
  return Array.from(text.matchAll(ATTACHMENT), ({ 0: attachment, index }) => {
    const end = index + attachment.length
    const fileName = NAMED_ATTACHMENT.test(attachment) ? pictureAttachmentFilenameRange(text, end) : undefined
    return { start: index, end: fileName?.end ?? end }
  })
}

const SECONDS = /[:：]\d\d[:：]\d\d/u

function timeLines(text: string): readonly SourceRange[] {
  const lines = trimmedLines(text, /[^\r\n\u2028\u2029]+/gu)
  const above = lines.filter(({ surface, end }) => CLOCK.test(surface) && HEADING_BELOW.test(text.slice(end, end + 50)))
  // 20:11 above 特码： or 海哥 is a time, for nobody stakes 11. But 20:50 may be a bet, unless the next heading has its time, too.
  const times = new Set(above.some(({ surface }, place) => place > 0 || /[^05]$/u.test(surface)) ? above : [])
  return lines.filter(
    (line) =>
      SELF_IDENTIFYING_TIMESTAMP_PATTERN.test(messageTimestampGlyphView(line.surface)) ||
      (SECONDS.test(line.surface) && isClockOverOrder(line.surface, text.slice(line.end, line.end + 50))) ||
      times.has(line),
  )
}

const CLOCK = /^[^\S\n]*(?:1\d|2[0-3])[:：][0-5]\d\s*$/mu
const HEADING_BELOW = matching('u')`
  ^\s*\n\s*(?:${PLAY_NAME}|${DRAW_SAID}|[^\P{Script=Han}${HAN_NUMERALS}各每]{2,6})\s*(?:[:：]|\n)
`

/** 阿强撤回了一条消息: it speaks of a message that is no longer there, and cancels none that is. */
const notices = (text: string): readonly SourceRange[] =>
  trimmedLines(text, /[^\r\n]+/gu).filter(({ surface }) => NOTICE.test(surface))

const NOTICE_HINT = /撤回了一条|领取了|转账|红包|链接/u
const NOTICE = matching('u')`
  ^(?:(?:["“][^"”]{1,24}["”]|[^\s"“”:：各每=./]{0,24}) ?(?:撤回了一条(?:成员)?消息(?: ?重新编辑)?|领取了.{1,24}的红包)
  |${inBrackets('(?:微信)?(?:转账|红包)')} ?(?:[¥￥]? ?\d+(?:\.\d+)?元?)?|${inBrackets('链接')}.*)[。.]?$
`

/** Lines that look like such a thing and are not whole. */
export function unresolvedMessageMetadataRanges(text: string): readonly SourceRange[] {
  if (!/语音|上午|下午|秒|年[0-9０-９]/u.test(text)) return []
  const candidates = trimmedLines(text, /[^\r\n]+/gu).filter(
    ({ surface }) => BROKEN_TIME.test(surface) || BROKEN_ATTACHMENT.test(surface),
  )
  if (candidates.length === 0) return []

  const complete = completeMessageMetadataRanges(text)
  return candidates
    .filter(({ start, end }) => !complete.some((range) => range.start <= start && range.end >= end))
    .map(({ start, end }) => ({ start, end }))
}

const DAY_HALF = `(?:上午|下午)${BLANK}*`
const DATE = '[0-9０-９]{4}年[0-9０-９]{1,2}月[0-9０-９]{1,2}日'
/** 下午 123:45 */
const BROKEN_TIME = matching('u')`
  ^(?:${DATE}${BLANK}+(?:${DAY_HALF})?|${DAY_HALF})${DIGITS}(?:${COLON}${DIGITS}){1,2}${COLON}?$
`
/** [语音 3], [视频: 3秒 */
const BROKEN_ATTACHMENT = matching('u')`
  ^[[【［](?:语音(?:消息)?\s*(?:${COLON}\s*)?${DIGITS}(?:秒钟?)?
  |[^[\]【】［］:：0-9]{1,16}\s*${COLON}\s*${DIGITS}\s*秒钟?)[\]】］]?$
`

function trimmedLines(text: string, line: RegExp): readonly (SourceRange & { readonly surface: string })[] {
  return Array.from(text.matchAll(line), ({ 0: raw, index }) => {
    const surface = raw.trim()
    const start = index + raw.length - raw.trimStart().length
    return { surface, start, end: start + surface.length }
  })
}

/** The file name behind a picture or file whose placeholder ends there. */
export function pictureAttachmentFilenameRange(sourceText: string, placeholderEnd: number): SourceRange | undefined {
  FILE_NAME.lastIndex = placeholderEnd
  const [match, fileName] = FILE_NAME.exec(sourceText) ?? []
  if (match === undefined || fileName === undefined) return undefined
  const end = placeholderEnd + match.length
  return { start: end - fileName.length, end }
}

/** IMG_0815.jpg, 微信图片_2026.jpg, 订单08.xls, 6月14日.xlsx 12KB */
const FILE_NAME =
  /\s*([\p{Script=Han}A-Za-z0-9_.-]{1,60}\.[A-Za-z][A-Za-z0-9]{0,9}(?:\s\d{1,4}(?:\.\d+)? ?[KM]B?)?)(?=$|[\s,，;；。[［【])/uy

/** 👍, ❤️ 👏🏻 */
export function isCompleteEmojiReaction(text: string): boolean {
  return text.trim() !== '' && EMOJI_AND_BLANKS.test(text)
}

const EMOJI_AND_BLANKS = /^(?:[\p{Extended_Pictographic}\p{Regional_Indicator}\p{Emoji_Modifier}\s]|\uFE0F|\u200D)*$/u
