import type { SemanticEvidence } from '../../evidence/evidence-token'
import { KEEPS_BOOKS } from '../../intake/keepers-and-players'
import { messageLeaningOf } from '../../language/message-leaning'
import { oncePer } from '../../language/once-per'
import { refusesOrder } from '../../language/refusal-leaning'
import { LAST_NUMBER } from '../../numbers/draw-numbers'
import { HAN_NUMERALS, hanNumeralValue } from '../../numbers/han-numerals'
import { includesBet } from '../messages/bets-named'
import type { SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { LONGEST_LINE, messageIndexAt, placeOf } from '../source-positions'
import type { Conversation } from './conversation'
import { betsIn, playedIn, sendersOf, withoutNames } from './heard-messages'

/**
 * 07五十，收到, 好，14号，66 and 那给你提到2000: whoever takes the orders of a chat speaks of them, and plays nothing. He is only to be
 * read where he asks or refuses, or names what nobody has ordered.
 */
export function speaksOfOrdersTaken(place: number, talk: Conversation): boolean {
  const { nickname = '' } = talk.headings[place] ?? {}
  const text = talk.saidAt(place)
  if (text.length > LONGEST_LINE || ASKS_OR_CHANGES.test(text) || !keepersIn(talk).has(nickname)) return false
  if (refusesOrder(text) || messageLeaningOf(`◇${text}`) > LEANING_OF_KEEPER) return false
  const said = withoutNames(text, namesIn(talk))
  const bets = betsIn(said).filter(canBePlayed)
  if (bets.length === 0) return true
  const above = talk.booked.filter((order) => talk.placeIn(order) < place)
  const played = above.flatMap(playedIn)
  const numbers = [...above.flatMap(({ selections }) => selections.map(Number)), ...costsOf(above, talk.placeIn)]
  const isTold = (bet: SemanticEvidence): boolean => numbersIn(bet.raw).length > 0 || includesBet(played, bet)
  return bets.every(isTold) && numbersIn(said).every((number) => numbers.includes(number))
}
const namesIn = oncePer(({ headings }: Conversation) => sendersOf(headings))
const ASKS_OR_CHANGES = /[吗么呢?？各每+加改换]|还是|多少|哪|几个/u

/** 好，猪五块收到 below 平特猪 伍元 that is still asked about: who tells it again may only take it. */
export function takesWhatIsAsked(order: SemanticOrder, session: SemanticRecognitionSession): boolean {
  const { orderGroups, semanticMessageHeadings: headings, sourceText } = session
  const place = messageIndexAt(orderGroups, placeOf(order).start)
  const [told = '', said = ''] = orderGroups
    .slice(Math.max(0, place - 1), place + 1)
    .map(({ sourceStart, sourceEnd }) => sourceText.slice(sourceStart, sourceEnd))
  if (place === 0 || headings[place - 1]?.nickname === order.nickname) return false
  if (said.length > LONGEST_LINE || placesWithOrders(session).has(place - 1)) return false
  const bets = betsIn(said)
  // Another player writes the whole of it: 三中三 05 18 31 每组20 below 三中三 05 18 31 42 各20
  if (!HAS_TAKEN.test(said) && (/[各每=]/u.test(said) || bets.some(({ kind }) => kind === '玩法'))) return false
  const numbers = numbersIn(told)
  return numbersIn(said).every((number) => numbers.includes(number)) && bets.every(({ raw }) => told.includes(raw))
}

const placesWithOrders = oncePer(
  ({ orders, orderGroups }: SemanticRecognitionSession): ReadonlySet<number> =>
    new Set(orders.map((order) => messageIndexAt(orderGroups, placeOf(order).start))),
)

/** Who hardly ever plays must speak clearly of a bet. */
const LEANING_OF_KEEPER = 13

/** Who never orders, and is called a bookkeeper or has taken the order of another. */
const keepersIn = oncePer(({ headings, senders, asked, saidAt }: Conversation): ReadonlySet<string> => {
  const players = new Set(senders.values())
  const isKeeper = ({ nickname }: { readonly nickname: string }, place: number): boolean => {
    const isBelowOrder = headings[place - 1]?.nickname !== nickname && (senders.has(place - 1) || asked.has(place - 1))
    return !players.has(nickname) && (KEEPS_BOOKS.test(nickname) || (isBelowOrder && HAS_TAKEN.test(saidAt(place))))
  }
  return new Set(headings.filter(isKeeper).map(({ nickname }) => nickname))
})
const HAS_TAKEN =
  /(?<![没钱款货件])收到(?![吗没么]|请?回)|(?<![没我])[记写录登][上好下住]?了(?![吗没么])|^\s*好的?[，,]\s?(?:收|\d+)[。！!]*\s*$/u

/** The 400 of 一共400 is no number that is drawn. */
const canBePlayed = ({ normalized }: SemanticEvidence): boolean => !(Number(normalized) > LAST_NUMBER)

const numbersIn = (said: string): readonly number[] =>
  (said.match(NUMERAL) ?? []).map((numeral) => Number(numeral) || hanNumeralValue(numeral) || 0)
/** But the 一 of 一个 counts. */
const NUMERAL = new RegExp(`\\d+(?:\\.\\d+)?|[${HAN_NUMERALS}]{2,}|[${HAN_NUMERALS}](?=[块元号])`, 'gu')

/** What is staked on each, what each order costs, and what all of one player or one message do */
function costsOf(orders: readonly SemanticOrder[], placeIn: Conversation['placeIn']): readonly number[] {
  const sums = new Map<string | number, number>()
  const costs = orders.flatMap((order) => {
    const cost = order.totalAmount ?? 0
    for (const payer of ['', order.nickname, placeIn(order)]) sums.set(payer, (sums.get(payer) ?? 0) + cost)
    return [cost, order.amountPerSelection ?? cost]
  })
  return [...costs, ...sums.values()]
}
