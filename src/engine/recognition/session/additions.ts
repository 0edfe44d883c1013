import { lineFeedLine } from '../../evidence/scan-text'
import { holdsBareBet } from '../../language/bare-bets'
import { DRAW_SAID } from '../../language/draws'
import { inOneWriting } from '../../language/one-writing'
import type { PastedRange } from '../../language/source-text'
import { ruledByTime, turnsOtherOrder } from '../../language/talk'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { LONGEST_LINE, messageIndexAt, placeOf } from './places'
import { isAboutSender } from './session-adapter'

/** 狗多加20 below 平特狗50, 再加一组 11.22.33 below groups: who adds to an order of his own may mean its play. */
export function mayMeanPlayAbove(order: SemanticOrder, session: SemanticRecognitionSession): boolean {
  const { betType, selections, sourceText } = order
  if (betType === '特肖' && !sourceText.includes('特') && (wavered(order, session) || echoes(order, session)))
    return true
  const addition = /^(?:特肖|号码)$/u.test(betType) ? additionAt(order, session) : undefined
  if (!addition || (betType === '号码' ? /[特各每]/u : /特/u).test(addition.said)) return false
  const alike = addition.above.filter((other) => shapeOf(other.selections) === shapeOf(selections))
  const meant = alike.findLast((other) => selections.every((bet) => other.selections.includes(bet))) ?? alike.at(-1)
  if (meant?.betType.startsWith(betType) === false) return true
  // 25再加50 below 13 25 37各100: one more bet, or the stake of the first?
  const isPlayed = addition.above.some((other) => selections.every((bet) => other.selections.includes(bet)))
  return isPlayed && /[\d一二三四五六七八九十][再多]加/u.test(addition.said)
}

/** 就买兔吧 50 below 平特兔或者平特鸡 50 */
const wavered = ({ nickname, selections, sourceStart = 0 }: SemanticOrder, session: SemanticRecognitionSession) =>
  session.classified.some((asked) => {
    const isOpen = asked.reviewStatus !== undefined && asked.nickname === nickname
    return (
      isOpen && (asked.sourceStart ?? 0) < sourceStart && selections.some((bet) => asked.text.includes(`平特${bet}`))
    )
  })

/** 猪100 right below the 平特猪100 of somebody else */
const echoes = (
  { nickname, selections, amountPerSelection, sourceStart }: SemanticOrder,
  { orders, orderGroups }: SemanticRecognitionSession,
) =>
  orders.some(
    (above) =>
      above.betType.startsWith('平特') &&
      above.nickname !== nickname &&
      above.amountPerSelection === amountPerSelection &&
      above.selections.join() === selections.join() &&
      messageIndexAt(orderGroups, above.sourceStart) === messageIndexAt(orderGroups, sourceStart) - 1,
  )

/** 都不买了 below two bets, 还有牛羊30, 25那个改成100, 是香港的: who asks about a word shows all that it leaves open. */
export function withAllItHolds(question: ClassifiedMessage, session: SemanticRecognitionSession): ClassifiedMessage {
  if (question.reviewStatus === undefined || isAboutSender(question)) return question
  const held = placeOf(question)
  const { issueSourceStart = held.start, issueSourceEnd = held.end, issueText = '' } = question
  const isBooked = ({ start, end }: PastedRange) =>
    session.orders.some((order) => placeOf(order).start < end && placeOf(order).end > start)
  const isWord = !NUMBER_OR_SIGN.test(issueText)
  const beside = [
    [held.start, issueSourceStart],
    [issueSourceEnd, held.end],
  ]
  if (isWord && !isBooked(held) && beside.some((range) => holdsBareBet(session.sourceText.slice(...range))))
    return { ...question, sourceStart: held.start, sourceEnd: held.end }

  const line = lineOf(question, session)
  if (!line) return question
  const { start, said } = line
  // 以这条为准 asks about the order below it, too.
  const end = Math.max(line.end, question.sourceEnd ?? 0)
  if (isBooked({ start, end })) return question

  const speaksOfOrder =
    LEAVES_OPEN.test(said) ||
    ruledByTime(said).length > 0 ||
    (ADDS_OR_NAMES_DRAW.test(said) && ordersAbove(question, session).length > 0) ||
    (turnsOtherOrder(inOneWriting(said)) && session.orders.some((order) => placeOf(order).start < start))
  if (!speaksOfOrder) return question
  return { ...question, sourceStart: start, sourceEnd: end, issueSourceStart: start, issueSourceEnd: end }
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
const NUMBER_OR_SIGN = new RegExp(`[\\d${ZODIAC_TEXT}]`, 'u')
/** 换成各20, 每个打3倍, 各100还是各200, 想买, 500就500 */
const LEAVES_OPEN = /[改换倍]|还是|想[买要]|\d就\d/u
const ADDS = /[加追补漏改换另]|多(?![谢少])|再(?![见说])|还(?![是没钱])|也|少[一买打写]|就[买要]/u
const ADDS_OR_NAMES_DRAW = new RegExp(`${ADDS.source}|${DRAW_SAID}`, 'u')
