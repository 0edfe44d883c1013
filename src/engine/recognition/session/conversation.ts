import { grouped } from '../../language/lists'
import { inStandardCharacters } from '../../language/standard-characters'
import { CANCELS } from '../../language/talk'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { messageIndexAt } from '../source-positions'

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
  return {
    sourceText,
    headings,
    ordered,
    /** What is left of the orders, once the answers to them are heard. */
    booked: session.orders,
    placeIn,
    startOf: (place: number): number | undefined => messages[place]?.sourceStart,
    saidAt: (place: number): string =>
      sourceText.slice(messages[place]?.sourceStart ?? 0, messages[place]?.sourceEnd ?? 0),
    /** Who orders in each message with orders. */
    senders: new Map(ordered.map((order) => [placeIn(order), order.nickname])),
    asked,
    hasOrdered: (said: ClassifiedMessage): boolean => (firstOrders.get(said.nickname) ?? Infinity) < placeIn(said),
    /** Whether the sender is asked about something that he has said before. */
    hasQuestion: (said: ClassifiedMessage): boolean => (firstQuestions.get(said.nickname) ?? Infinity) < placeIn(said),
  }
}

/** ◆ where the sender has ordered right above, ◇ where somebody else has. */
export function orderAbove(said: ClassifiedMessage, talk: Conversation): '◆' | '◇' | '' {
  const { senders, placeIn, hasOrdered } = talk
  const sender = senders.get(placeIn(said) - 1)
  // 换成100, 搞错了 and 今晚不买了 speak of his last order, wherever that stands. But 明天再买 and 等下再发 change nothing there.
  const speaksOfOrder = NAMES_BET_OR_SLIP.test(said.text) || CANCELS.test(said.text) || givesUp(said, talk)
  if (sender === said.nickname || (speaksOfOrder && hasOrdered(said))) return '◆'
  return sender === undefined ? '' : '◇'
}

/** 那算了, wherever his order stands. But where something of his is held, that is no news. */
const givesUp = (said: ClassifiedMessage, { hasQuestion }: Conversation): boolean =>
  /^\s*(?:那|还是)?算了/u.test(said.text) && !hasQuestion(said)

/** 换成100, 搞错了. But 19那个在吧 changes nothing. */
export const NAMES_BET_OR_SLIP = new RegExp(`[\\d${ZODIAC_TEXT}错倍](?!.*在[吧吗])`, 'u')
