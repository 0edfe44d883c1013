import { holdsBareBet } from '../language/bare-bets'
import { CLOSING_TIME } from '../language/everyday-numbers'
import { masked } from '../language/source-text'
import { sumsTold } from '../language/sums-told'
import { containsOnlyExportPrefix } from './export-headers'
import { completeMessageMetadataRanges } from './message-metadata'
import { MESSAGE_TIME_GRAMMAR, messageTimestampGlyphView } from './message-time'
import { holdsOnlyKnownParts } from './order-structure'
import { reviewSubmissionPolicy } from './review-policy'
import { matchQqTimestampedHeader, NO_TIME_OF_DAY } from './timestamped-heads'

/** Whether a line that no sender heads holds an order, a part of one or its cancellation, however it is written. */
export function holdsTracesOfOrder(line: string): boolean {
  const said = withoutAttachments(line.normalize('NFKC')).replace(CLOSES, ' ')
  const text = masked(said, sumsTold(said))
  return !isDateOfChat(line) && (mustBeReviewed(text) || holdsBareBet(text) || isBetInWords(text))
}

/** 21:25截止下单, and 165期开奖结果：03 11 24 30 36 45 特码19 tells of none, either. */
export const CLOSES = new RegExp(CLOSING_TIME, 'gu')

/** 鸡二连肖/15文, 平特狗50 */
export const holdsPricedPlay = (text: string): boolean => PLAY.test(text) && AMOUNT.test(text.replace(PLAY, ''))

/** 平特, 三中三 */
export const PLAY = /平特?|特[肖码]|[二两三四五2-5]连[肖尾]?|[二三23]中[二三23]|[五六七八九十5-9]不中/u
const AMOUNT = /[\d十百千]|[一二两三四五六七八九]\s?[元块米文斤]/u

/** 05 [图片] 06: the numbers on both sides are one list. */
function withoutAttachments(text: string): string {
  if (!/[[【]/u.test(text)) return text
  const attachments = completeMessageMetadataRanges(text).filter(({ reasonCode }) => reasonCode === 'non-text')
  const gapStarts = [0, ...attachments.map(({ end }) => end)]
  return gapStarts.map((start, gap) => text.slice(start, attachments[gap]?.start)).join(' ')
}

/** 特码 alone is chat. */
function mustBeReviewed(text: string): boolean {
  const { isBlocking, reasonCode } = reviewSubmissionPolicy({ kind: '无法识别', text })
  return reasonCode === 'cancellation' || (isBlocking && /\d/u.test(text))
}

/** A time, the line between two days, or a head with nothing under it. But 26:10 is a bet. */
export function isDateOfChat(line: string): boolean {
  const time = messageTimestampGlyphView(line.trim())
  return (
    containsOnlyExportPrefix(line) ||
    (MESSAGE_TIME_GRAMMAR.timestamp.test(time) && !NO_TIME_OF_DAY.test(time)) ||
    matchQqTimestampedHeader(line) !== undefined
  )
}

/** 香港 12:50, 08/100 19/50 and no other word. */
const isBetInWords = (text: string): boolean =>
  /\d/u.test(text) && /\p{L}|\d\D+\d/u.test(text) && holdsOnlyKnownParts(text)
