import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { KEEPS_BOOKS, SPEAKS_OF_RECEIPT } from '../../intake/keepers-and-players'
import { holdsBareBet } from '../../language/bare-bets'
import { TITLES, TITLES_AROUND } from '../../language/leads'
import { grouped, mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { CHARACTERS } from '../../language/talk'
import { DOUBTS, LINKS, OF_ORDERING } from '../../language/talk-words'
import { namesBet, namesOfBet } from '../messages/bets-named'
import type { SemanticMessageEnvelopeEntry } from '../recognition-records'
import type { SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { messageIndexAt, placeOf } from '../source-positions'

/** A message, and what is booked of it. */
export interface HeardMessage extends SemanticMessageEnvelopeEntry {
  readonly sentAtMinute: number
  readonly booked: readonly SemanticOrder[]
  /** Whether its sender takes the orders of the chat. */
  readonly isOfKeeper: boolean
}

/** What somebody says, between the messages around it. */
export interface Exchange {
  readonly answer: HeardMessage
  readonly before: readonly HeardMessage[]
  readonly later: readonly HeardMessage[]
  readonly sourceText: string
}

type Sent = Pick<HeardMessage, 'nickname' | 'text' | 'booked'>

/** Also where the bet is still asked about. */
export const tellsBet = oncePer(
  ({ booked, nickname, text }: Sent): boolean =>
    booked.length > 0 || (!KEEPS_BOOKS.test(nickname) && holdsBareBet(text)),
)

export const hasOrdered = (name: string, sent: readonly HeardMessage[]): boolean =>
  sent.some((message) => message.nickname === name && tellsBet(message))

/** The orders of each message that has any, by its place. */
export const ordersByMessage = oncePer(({ orders, orderGroups }: SemanticRecognitionSession) =>
  grouped(orders, (order) => messageIndexAt(orderGroups, placeOf(order).start)),
)

/**
 * Who keeps the books of a chat: whoever is called a bookkeeper, or says 收到 to what another has just ordered and never orders but in
 * such words.
 */
export const keepersIn = oncePer((session: SemanticRecognitionSession): ReadonlySet<string> => {
  const { semanticMessageHeadings: headings, sourceText } = session
  const sent = mapped(headings, ({ nickname, sourceRange: { start, end } }, place) => ({
    nickname,
    text: sourceText.slice(start, end),
    booked: ordersByMessage(session).get(place) ?? [],
  }))
  const ordering = sent.filter(({ text, booked }) => booked.length > 0 && !SPEAKS_OF_RECEIPT.test(text))
  const players = new Set(sendersOf(ordering))
  let player: string | undefined
  const keepers = sent.filter((message) => {
    const { nickname } = message
    const isAnswer = player !== undefined && player !== nickname
    // 就这些，90 belongs to the order above it.
    player = tellsBet(message) || nickname === player ? nickname : undefined
    return KEEPS_BOOKS.test(nickname) || (isAnswer && takesWhatWasSaid(message) && !players.has(nickname))
  })
  return new Set(sendersOf(keepers))
})

/** But 写了没 asks, and who says 好，05各10 may play that, too. */
const takesWhatWasSaid = ({ text, booked }: Sent): boolean =>
  booked.length === 0 &&
  (HAS_TAKEN.test(text) || (SPEAKS_OF_RECEIPT.test(text) && !/[吗么没呢?？]/u.test(text) && !holdsBareBet(text)))
export const HAS_TAKEN = /(?<![没钱款货件])收到(?![吗没么]|请?回)|(?<![没我])[记写录登][上好下住]?了(?![吗没么])/u

export const costOf = ({ booked }: HeardMessage): number =>
  booked.reduce((sum, { totalAmount }) => sum + (totalAmount ?? 0), 0)

// What a message names

/** What is said, as far as it names bets. */
export const betsIn = (said: string) => scanOrderEvidence(said).filter(namesBet)

export const playedIn = (order: SemanticOrder) => namesOfBet(order.region, order.betType, order.selections)

export const sendersOf = (sent: readonly { readonly nickname: string }[]): readonly string[] => [
  ...new Set(sent.map(({ nickname }) => nickname)),
]

export const withoutNames = (said: string, names: readonly string[]): string =>
  names.reduce((left, name) => left.replace(nameIn(left, name) ?? '', ''), said)

/** 廖二伯 is called 二伯, 阿伟水产 阿伟, and 阿强 强哥, or 强 in 强的没写. */
export function nameIn(text: string, nickname: string): string | undefined {
  const name = nickname.replace(TITLES_AROUND, '')
  const titled = text.includes(name) ? [...`阿小老${TITLES}`].flatMap((title) => [title + name, name + title]) : []
  const names = [nickname, name, nickname.slice(-2), nickname.slice(0, 2), ...titled]
  const isCalled = (known: string) => /\p{L}{2}/u.test(known) || SHORT_NAME.exec(text)?.[0] === known
  return names.find((known) => known !== '' && text.includes(known) && isCalled(known))
}
const SHORT = `[^\\P{L}${CHARACTERS}${OF_ORDERING}${DOUBTS}${LINKS}]`
const SHORT_NAME = new RegExp(`(?<=只[写收]|除了?)${SHORT}|(?<!\\p{L})${SHORT}(?=你|的?[没不写收])`, 'u')
