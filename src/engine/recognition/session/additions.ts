import { lineFeedLine, overlaps } from '../../evidence/scan-text'
import { rangeAround } from '../../language/source-text'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { LONGEST_LINE, messageIndexAt, placeOf } from './places'
import { isAboutSender } from './session-adapter'

/** 狗多加20 below 平特狗50, 再加一组 11.22.33 below groups: who adds to an order of his own may mean its play. */
export function mayMeanPlayAbove(order: SemanticOrder, session: SemanticRecognitionSession): boolean {
  const { betType, selections, sourceText } = order
  if (betType === '特肖' && !sourceText.includes('特') && wavered(order, session)) return true
  const addition = /^(?:特肖|号码)$/u.test(betType) ? additionAt(order, session) : undefined
  if (!addition || (betType === '号码' ? /[特各每]/u : /特/u).test(addition.said)) return false
  const alike = addition.above.filter((other) => shapeOf(other.selections) === shapeOf(selections))
  const meant = alike.findLast((other) => selections.every((bet) => other.selections.includes(bet))) ?? alike.at(-1)
  if (meant?.betType.startsWith(betType) === false) return true
  // 25再加50 below 13 25 37各100: one more bet, or the stake of the first?
  const isPlayed = addition.above.some((other) => selections.every((bet) => other.selections.includes(bet)))
  return isPlayed && /[\d一二三四五六七八九十]号?(?:单独[再多]?|[再多])加/u.test(addition.said)
}

/** 就买兔吧 50 below 平特兔或者平特鸡 50 */
const wavered = ({ nickname, selections, sourceStart = 0 }: SemanticOrder, session: SemanticRecognitionSession) =>
  session.classified.some((asked) => {
    const isOpen = asked.reviewStatus !== undefined && asked.nickname === nickname
    return (
      isOpen && (asked.sourceStart ?? 0) < sourceStart && selections.some((bet) => asked.text.includes(`平特${bet}`))
    )
  })

/**
 * 都不买了 below two bets, 还有牛羊30, 25那个改成100, 是香港的: whoever asks about a word shows its line and all that it leaves open, but
 * nothing that is booked or asked about apart.
 */
export function withAllItHolds(question: ClassifiedMessage, session: SemanticRecognitionSession): ClassifiedMessage {
  if (question.reviewStatus === undefined || isAboutSender(question)) return question
  const held = placeOf(question)
  const apart = session.classified.filter((other) => other.reviewStatus && isParted(question, other, session))
  const taken = [...session.orders, ...apart].map(placeOf)
  const whole = rangeAround([held, lineOf(question, session) ?? held])
  const shown = [whole, held].find((range) => !overlaps(range, taken))
  if (!shown) return question
  const { start: sourceStart, end: sourceEnd } = shown
  const { line } = question.businessSourceRange ?? question
  return { ...question, sourceStart, sourceEnd, businessSourceRange: { ...shown, line } }
}

/** 18各0。平特狗. But 鸡取消，那只鸡不要了 is one question, and 各二。十 one price. */
function isParted(
  one: ClassifiedMessage,
  other: ClassifiedMessage,
  { sourceText }: SemanticRecognitionSession,
): boolean {
  const [first, last] = [one, other]
    .map((item) => ({
      start: item.issueSourceStart ?? placeOf(item).start,
      end: item.issueSourceEnd ?? placeOf(item).end,
    }))
    .sort((a, b) => a.start - b.start)
  return /[。；;\r\n]./su.test(sourceText.slice(first?.end, last?.start))
}

/** The line that adds to orders or changes them, and what its sender has ordered before. */
function additionAt(order: SemanticOrder, session: SemanticRecognitionSession) {
  const { said } = lineOf(order, session) ?? {}
  return said && ADDS.test(said) ? { said, above: ordersAbove(order, session) } : undefined
}

type Heard = SemanticOrder | ClassifiedMessage

/** The line in which it stands, within its message. */
function lineOf(item: Heard, { orderGroups, sourceText }: SemanticRecognitionSession) {
  const place = placeOf(item).start
  const message = orderGroups[messageIndexAt(orderGroups, place)]
  if (!message) return undefined
  const line = lineFeedLine(sourceText, place)
  const [start, end] = [Math.max(line.start, message.sourceStart), Math.min(line.end, message.sourceEnd)]
  return end - start > LONGEST_LINE ? undefined : { start, end, said: sourceText.slice(start, end) }
}

/** On its own line, 17多加10块 behind 05 17各20 is one more bet. */
function ordersAbove(item: Heard, session: SemanticRecognitionSession): readonly SemanticOrder[] {
  const { start = 0 } = lineOf(item, session) ?? {}
  return session.orders.filter((order) => order.nickname === item.nickname && placeOf(order).start < start)
}

/** As many signs, or as many numbers. */
const shapeOf = (selections: readonly string[]): string =>
  selections.map((selection) => (SIGN.test(selection) ? '肖' : selection.replace(/^\d+$/u, '0'))).join('')

const SIGN = new RegExp(`^[${ZODIAC_TEXT}]$`, 'u')
const ADDS = /[加追补漏改换另]|多(?![谢少])|再(?![见说])|还(?![是没钱])|也|少[一买打写]|就[买要]/u
