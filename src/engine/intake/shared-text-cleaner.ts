import { countsOf } from '../language/lists'
import { hasSemanticPotentialOpaqueBusinessRole } from '../language/residual-business-roles'
import { matching, type PastedRange } from '../language/source-text'
import { inlineMessageOfSender, lineHeads } from './line-heads'
import { hasSuspectedOrderEvidence, STICKER_LABELS } from './review-policy'
import { splitWechatMessageEnvelopes } from './sender-envelopes'
import { sourceLines } from './source-lines'

/** A shared chat without stickers, preface and dividers. A text that has none comes back as it is. */
export function cleanSharedWechatText(source: string): string {
  const removals = [
    ...(STICKER.test(source) ? [...stickerMessages(source), ...stickerLines(source)] : []),
    ...(EXPORT_TRIGGER.test(source) ? exportLines(source) : []),
  ]
  const images = NAMED_IMAGE_TRIGGER.test(source) ? namedImages(source) : []
  if (removals.length === 0 && images.length === 0) return source

  const units = source.split('')
  for (const { start, end } of removals) units.fill('', start, end)
  for (const { start, end } of images) {
    const isPartlyRemoved = units.slice(start, end).includes('')
    if (!isPartlyRemoved) units.fill('', start, end).fill('[图片]', start, start + 1)
  }
  return withoutLastLineBreaks(units.join(''))
}

/** Is it a chat, with 阿强 20:11, 阿强: or 阿强: 06各10 above all? 马：50, 特码：06各10 and 数：10 go on with an order. */
export function beginsWithSender(text: string): boolean {
  const [first = '', second = ''] = text.trimStart().split(LINE_BREAKS, 2)
  const { standaloneNickname, oneLineHead, twoLineHead } = lineHeads([first, second])
  const name = standaloneNickname(0) ?? (inlineMessageOfSender(first) ?? oneLineHead(0) ?? twoLineHead(0))?.nickname
  return name !== undefined && !SIGNS.test(name) && !hasSemanticPotentialOpaqueBusinessRole(name)
}

/** ➕：50 goes on with an order, too; 🌹：06各10 may be somebody's. */
const SIGNS = /^[\p{P}\p{Sm}➕➖✖➗\s]*$/u

const LINE_BREAKS = /[\r\n\u2028\u2029]+/u

function withoutLastLineBreaks(text: string): string {
  const contentEnd = text.trimEnd().length
  if (contentEnd === 0) return ''
  const breakAt = text.slice(contentEnd).search(/[\r\n\u2028\u2029]/u)
  return breakAt < 0 ? text : text.slice(0, contentEnd + breakAt)
}

const STICKER = new RegExp(`[[［](?:${STICKER_LABELS.join('|')})[\\]］]`, 'u')
const STICKER_ALONE = new RegExp(`^${STICKER.source}$`, 'u')
const STICKERS_ONLY = new RegExp(`^\\s*(?:${STICKER.source}\\s*)+$`, 'u')

/** Messages of nothing but stickers, with their heads and all blanks behind them. */
function stickerMessages(source: string): readonly PastedRange[] {
  const lines = sourceLines(source)
  const envelopes = splitWechatMessageEnvelopes(withPlainLineBreaks(source))
  const messagesOnLine = countsOf(envelopes.map(({ line }) => line))

  return envelopes
    .filter(
      ({ nickname, line, sourceStart, sourceEnd, ownershipReview }) =>
        !ownershipReview &&
        messagesOnLine.get(line) === 1 &&
        STICKERS_ONLY.test(source.slice(sourceStart, sourceEnd)) &&
        // 10号20元 张三: [表情] must not take the order along, nor 香港 [表情] above the time of a message.
        !STICKER.test(nickname) &&
        !hasSuspectedOrderEvidence(nickname),
    )
    .map(({ line, sourceStart, sourceEnd }) => ({
      start: lines[line - 1]?.start ?? sourceStart,
      end: source.length - source.slice(sourceEnd).trimStart().length,
    }))
}

/** Each break in as many characters as before, so that places and lines stay the same. */
function withPlainLineBreaks(source: string): string {
  return source.replace(/\r(?!\n)|[\u2028\u2029]/gu, '\n')
}

/** A sticker alone on a line leaves the line empty. */
function stickerLines(source: string): readonly PastedRange[] {
  return sourceLines(source).filter(({ raw }) => STICKER_ALONE.test(raw.trim()))
}

const DIVIDER = '[─━_=\\p{Pd}]'
const EXPORT_TRIGGER = new RegExp(`聊天记录如下|${DIVIDER}{3}\\s*20\\d{2}`, 'u')
const EXPORT_PREFACE = /^.{0,160}微信群?上的聊天记录如下[，,]\s*请查收[。.!！]?$/u
const EXPORT_DATE_DIVIDER = matching('u')`
  ^${DIVIDER}{3,}\s*20\d{2}[年./\-](?:0?[1-9]|1[0-2])[月./\-](?:0?[1-9]|[12]\d|3[01])日?\s*${DIVIDER}{3,}$
`

/** The preface over an exported chat and the lines between its days, each with one blank line behind it. */
function exportLines(source: string): readonly PastedRange[] {
  const lines = sourceLines(source)
  const firstLine = lines.find(({ raw }) => raw.trim() !== '')
  return lines.flatMap((line, index) => {
    const text = line.raw.trim()
    const isFirst = line === firstLine
    if (!EXPORT_DATE_DIVIDER.test(text) && !(isFirst && EXPORT_PREFACE.test(text))) return []
    const lineBehind = lines[index + 1]?.raw.trim() === '' ? lines[index + 2] : lines[index + 1]
    return [{ start: isFirst ? 0 : line.start, end: lineBehind?.start ?? source.length }]
  })
}

const NAMED_IMAGE_TRIGGER = /[[［]图片\s*[:：]/u
/** Where the bracket is not closed, all up to the end of the line is passed over. */
const NAMED_IMAGE = /[[［]图片\s*[:：][^\]］\r\n\u2028\u2029]*[\]］]?/gu

/** [图片: IMG_0001.jpg], but not where it is the name of a sender. */
function namedImages(source: string): readonly PastedRange[] {
  return Array.from(source.matchAll(NAMED_IMAGE), ({ 0: image, index }) => ({
    start: index,
    end: index + image.length,
  })).filter(({ end }) => /[\]］]/u.test(source.charAt(end - 1)) && !/^\s*[:：]/u.test(source.slice(end)))
}
