import { SPEAKS_OF_RECEIPT } from '../../intake/keepers-and-players'
import { grouped } from '../../language/lists'
import { messageLeaningOf } from '../../language/message-leaning'
import { oncePer } from '../../language/once-per'
import { refusesOrder } from '../../language/refusal-leaning'
import { HAN_NUMERALS, hanNumeralValue } from '../../numbers/han-numerals'
import { includesBet, namesOfBet } from '../messages/bets-named'
import type { SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { LONGEST_LINE, messageIndexAt, placeOf } from '../source-positions'
import type { Conversation } from './conversation'
import { betsIn, HAS_TAKEN, keepersIn, ordersByMessage, playedIn, sendersOf, withoutNames } from './heard-messages'

/**
 * 07五十，收到, 好，14号，66 and 那给你提到2000: whoever takes the orders of a chat speaks of them, and plays nothing. He is only to be
 * read where he asks or refuses, or names what nobody has ordered.
 */
export function speaksOfOrdersTaken(place: number, talk: Conversation): boolean {
  const { nickname, text } = talk.sentAt(place)
  if (text.length > LONGEST_LINE || ASKS_OR_CHANGES.test(text) || !talk.keepers.has(nickname)) return false
  const isReceipt = SPEAKS_OF_RECEIPT.test(text)
  if (!isReceipt && (PRICES_EACH.test(text) || messageLeaningOf(`◇${text}`) > LEANING_OF_KEEPER)) return false
  const said = withoutNames(text, namesIn(talk))
  const phrases = said.split(PHRASE_END)
  if ([text, ...phrases].some(refusesOrder)) return false
  if (numbersIn(said).length === 0 && betsIn(said).length === 0) return true
  if (PLAYS_TOO.test(said)) return false
  if (talk.asked.has(place - 1) && isReceipt && repeats(said, talk.saidAt(place - 1))) return true
  const above = talk.booked.filter((order) => talk.placeIn(order) < place)
  const costs = costsOf(above, talk.placeIn)
  const priced = [...grouped(above, ({ nickname, amountPerSelection }) => `${nickname} ${amountPerSelection}`).values()]
  return phrases.every((phrase) => {
    const bets = betsIn(phrase).filter((bet) => numbersIn(bet.raw).length === 0)
    const numbers = numbersIn(phrase)
    const isTold = (played: readonly string[], told: readonly number[]): boolean =>
      bets.every((bet) => includesBet(played, bet)) && numbers.every((number) => told.includes(number))
    return (
      isTold(
        above.flatMap(({ region, betType }) => namesOfBet(region, betType, [])),
        costs,
      ) ||
      priced.some((orders) =>
        isTold(orders.flatMap(playedIn), [...costsOf(orders, talk.placeIn), ...pricesIn(orders, numbers)]),
      )
    )
  })
}
const namesIn = oncePer(({ headings }: Conversation) => sendersOf(headings))
const PHRASE_END = /[，,。；;！!…\n]+/u
/** But 200+200+30 sums up. */
const ASKS_OR_CHANGES = /[吗么呢?？加改换]|(?<!\d)[+＋]|还是|多少|哪|几个/u
/** 收到，我平特龙50, 好，07再来50, 好，龙50跟你 */
const PLAYS_TOO = /[也再跟陪]|我(?![^\s，,]{0,4}[写记收录登算看留])/u
const PRICES_EACH = /[各每=]/u

/** What is staked on each, and the numbers that it is staked on: 05 below 05 17各20 leaves one out. */
const pricesIn = (orders: readonly SemanticOrder[], told: readonly number[]): readonly number[] =>
  orders.flatMap(({ selections, amountPerSelection }) => {
    const numbers = selections.map(Number)
    return [amountPerSelection ?? 0, ...(numbers.every((number) => told.includes(number)) ? numbers : [])]
  })

/** 好，猪五块收到 below 平特猪 伍元 that is still asked about: who tells it again may only take it. */
export function takesWhatIsAsked(order: SemanticOrder, session: SemanticRecognitionSession): boolean {
  const { orderGroups, semanticMessageHeadings: headings, sourceText } = session
  const place = messageIndexAt(orderGroups, placeOf(order).start)
  const [told = '', said = ''] = orderGroups
    .slice(Math.max(0, place - 1), place + 1)
    .map(({ sourceStart, sourceEnd }) => sourceText.slice(sourceStart, sourceEnd))
  if (place === 0 || headings[place - 1]?.nickname === order.nickname) return false
  if (said.length > LONGEST_LINE) return false
  // 好，平特狗50 below 平特鸡50: the keeper has misheard it.
  if (keepersIn(session).has(order.nickname) && SPEAKS_OF_RECEIPT.test(said) && !PLAYS_TOO.test(said)) return true
  if (ordersByMessage(session).has(place - 1)) return false
  // Another player writes the whole of it: 三中三 05 18 31 每组20 below 三中三 05 18 31 42 各20
  const isWhole = PRICES_EACH.test(said) || betsIn(said).some(({ kind }) => kind === '玩法')
  return (HAS_TAKEN.test(said) || !isWhole) && repeats(said, told)
}

function repeats(said: string, told: string): boolean {
  const numbers = numbersIn(told)
  return (
    numbersIn(said).every((number) => numbers.includes(number)) && betsIn(said).every(({ raw }) => told.includes(raw))
  )
}

/** Who hardly ever plays must speak clearly of a bet. */
const LEANING_OF_KEEPER = 13

const numbersIn = (said: string): readonly number[] =>
  (said.match(NUMERAL) ?? []).map((numeral) => Number(numeral) || hanNumeralValue(numeral) || 0)
/** But the 一 of 一个 counts. */
const NUMERAL = new RegExp(`\\d+(?:\\.\\d+)?|[${HAN_NUMERALS}]{2,}|[${HAN_NUMERALS}](?=[块元号])`, 'gu')

/** What each order costs, and what all of one player or one message do */
function costsOf(orders: readonly SemanticOrder[], placeIn: Conversation['placeIn']): readonly number[] {
  const sums = new Map<string | number, number>()
  const costs = orders.flatMap((order) => {
    const cost = order.totalAmount ?? 0
    for (const payer of ['', order.nickname, placeIn(order)]) sums.set(payer, (sums.get(payer) ?? 0) + cost)
    return [cost]
  })
  return [...costs, ...sums.values()]
}
