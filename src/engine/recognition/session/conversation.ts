import { ordersFor, SPEAKS_OF_RECEIPT, TAKES_ORDER } from '../../intake/keepers-and-players'
import { grouped } from '../../language/lists'
import { oncePerText } from '../../language/once-per'
import { inStandardCharacters } from '../../language/standard-characters'
import { asksAboutGame, CANCELS, speaksOfDailyLife } from '../../language/talk'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { messageIndexAt } from '../source-positions'
import { keepersIn } from './heard-messages'

/** Who says what in the messages of a paste, who orders there, and what is asked about. A place counts the messages. */
export type Conversation = ReturnType<typeof conversationIn>

export function conversationIn(session: SemanticRecognitionSession, ordered: readonly SemanticOrder[]) {
  const { classified, orderGroups: messages, semanticMessageHeadings: headings } = session
  const sourceText = inStandardCharacters(session.sourceText)
  const placeIn = ({ sourceStart }: { readonly sourceStart?: number }): number => messageIndexAt(messages, sourceStart)
  const firstOrders = new Map(ordered.toReversed().map((order) => [order.nickname, placeIn(order)]))
  const questions = classified.filter(({ reviewStatus }) => reviewStatus)
  const asked = grouped(questions, placeIn)
  const placesAsked = [...asked.keys()].toSorted((one, other) => other - one)
  const firstQuestions = new Map(placesAsked.map((place) => [headings[place]?.nickname, place]))
  const saidAt = (place: number): string =>
    sourceText.slice(messages[place]?.sourceStart ?? 0, messages[place]?.sourceEnd ?? 0)
  return {
    sourceText,
    headings,
    ordered,
    /** What is left of the orders, once the answers to them are heard. */
    booked: session.orders,
    placeIn,
    startOf: (place: number): number | undefined => messages[place]?.sourceStart,
    saidAt,
    keepers: keepersIn(session),
    sentAt: (place: number) => ({ nickname: headings[place]?.nickname ?? '', text: saidAt(place) }),
    /** Who orders in each message with orders. */
    senders: new Map(ordered.map((order) => [placeIn(order), order.nickname])),
    asked,
    hasOrdered: (said: ClassifiedMessage): boolean => (firstOrders.get(said.nickname) ?? Infinity) < placeIn(said),
    /** Whether the sender is asked about something that he has said before. */
    hasQuestion: (said: ClassifiedMessage): boolean => (firstQuestions.get(said.nickname) ?? Infinity) < placeIn(said),
  }
}

/** ◆ where the sender has ordered right above or somebody for him, as in 帮阿珍报平特虎100, ◇ where somebody else has. */
export function orderAbove(said: ClassifiedMessage, talk: Conversation): '◆' | '◇' | '' {
  const { headings, senders, placeIn, hasOrdered, saidAt } = talk
  const above = placeAbove(said, talk)
  // 换成100, 搞错了 and 今晚不买了 speak of his last order, wherever that stands, and 开玩笑的 of the one above 你疯了.
  const isOfRemark = senders.get(above - 1) === said.nickname && JOKE_OR_SLIP.test(said.text)
  const speaksOfOrder = isOfRemark || namesBetOrCancels(said.text) || givesUp(said, talk)
  const isOwn = senders.get(above) === said.nickname || (senders.has(above) && ordersFor(said.nickname, saidAt(above)))
  if (isOwn || (speaksOfOrder && hasOrdered(said))) return '◆'
  // 33订50 above the 收到 of a third: whoever is answered so plays himself.
  const [player, next] = [senders.get(placeIn(said) - 1), placeIn(said) + 1]
  const isOfThird = ![undefined, player, said.nickname].includes(headings[next]?.nickname)
  return player === undefined || (isOfThird && TAKES_ORDER.test(saidAt(next).trim())) ? '' : '◇'
}

export const JOKE_OR_SLIP = /玩笑|[逗骗]你|手[滑抖误]/u
const namesBetOrCancels = oncePerText((said) => NAMES_BET_OR_SLIP.test(said) || CANCELS.test(said))

/** Behind the 收到 of the keeper, 少买点 speaks of the order above that, too. But 明天再买 and 老澳收不收 change nothing there. */
export function placeAbove(said: ClassifiedMessage, { asked, senders, saidAt, placeIn }: Conversation): number {
  const above = placeIn(said) - 1
  const isTaken = !senders.has(above) && !asked.has(above) && SPEAKS_OF_RECEIPT.test(saidAt(above))
  return isTaken && !/再[买来打写发报玩]\s*$/u.test(said.text) && !asksAboutGame(said.text) ? above - 1 : above
}

/** 那算了, wherever his order stands. But where something of his is held, that is no news, and below 酱油有吗 he gives up that. */
function givesUp(said: ClassifiedMessage, { hasQuestion, headings, placeIn, saidAt }: Conversation): boolean {
  if (!/^\s*(?:那|还是)?算了/u.test(said.text)) return false
  const asked = placeIn(said) - 2
  // But 多少钱, 中了赔多少 and 几点开 are asked of his order.
  const question = saidAt(asked).replace(/^[一总共要]*多少.*|.*(?:赔|[点么]开).*/u, '')
  const asksForThing = headings[asked]?.nickname === said.nickname && speaksOfDailyLife(question)
  return !hasQuestion(said) && !asksForThing
}

/** 换成100, 搞错了. But 19那个在吧 changes nothing. */
export const NAMES_BET_OR_SLIP = new RegExp(`[\\d${ZODIAC_TEXT}错倍](?!.*在[吧吗])`, 'u')
