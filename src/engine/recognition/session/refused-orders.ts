import { answersThing } from '../../intake/answers-to-talk'
import { KEEPS_BOOKS, MOST_BETWEEN, NAMES_DRAW, SPEAKS_OF_RECEIPT } from '../../intake/keepers-and-players'
import { OF_DAILY_LIFE } from '../../language/bare-bets'
import { DRAW_SAID } from '../../language/draws'
import { PERSON, TITLES_AROUND } from '../../language/leads'
import { grouped, mapped } from '../../language/lists'
import { tellsOfDailyLife } from '../../language/message-leaning'
import { matching } from '../../language/source-text'
import { speaksOfDailyLife, speaksOfOtherThing } from '../../language/talk'
import { PLAY_NAME } from '../../language/written-plays'
import { NUMBER_FROM_ELEVEN } from '../../language/written-prices'
import { LAST_NUMBER } from '../../numbers/draw-numbers'
import { hanNumeralValue } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { COUNTED, countedAmong, isNamed } from '../messages/bets-named'
import { NAMED_LIKE_SIGN, playedBy } from '../messages/bets-of-persons'
import type { SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { placeOf } from '../source-positions'
import { countsUp } from './costs-told'
import {
  betsIn,
  type Exchange,
  type HeardMessage,
  hasOrdered,
  keepersIn,
  nameIn,
  ordersByMessage,
  playedIn,
  sendersOf,
  tellsBet,
  withoutNames,
} from './heard-messages'
import { asRefusal, withoutQuotes } from './limited-answers'
import { agreedOtherwise, answeredOtherwise, playedOtherwise } from './orders-asked-about'
import { answersIn, asksForHimself, isRefusal, isTakenOncePaid, PAUSE, refuses, TAKES } from './refusals'

const NUMBER_OR_SIGN = `(?:[${ZODIAC_TEXT}]|[0-4]\\d号?)`

/** An answer with the orders above it that it refuses. */
export interface Refusal extends HeardMessage {
  readonly refused: readonly SemanticOrder[]
}

/** 没写，过时间了, 龙满了: what somebody else than the player says to orders that he does not take. */
export function refusalsIn(session: SemanticRecognitionSession): readonly Refusal[] {
  const messages = messagesIn(session)
  const { sourceText } = session
  return messages.flatMap((heard, place) => {
    const message = heard.booked.length > 0 ? onOtherOrder(heard, sourceText) : heard
    const before = messages.slice(Math.max(0, place - MOST_BETWEEN), place)
    const later = messages.slice(place + 1, place + MOST_BETWEEN)
    const { start, end } = message.sourceRange
    if (countsUp(message.text, start, session.orders, sourceText)) return []
    const answer = asRefusal(message, sourceText.slice(start, end), before)
    if (answer.booked.length > 0 || answer.text.length > LONGEST_ANSWER) return []
    const refused = WAYS_TO_HOLD.flatMap((ordersHeld) => ordersHeld({ answer, before, later, sourceText }))
    // Whoever grants 20 does not play them.
    const granted = answer.booked === message.booked ? [] : message.booked
    return refused.length > 0 ? [{ ...answer, refused: [...refused, ...granted] }] : []
  })
}

/** 别写他的，写我的，平特羊20, 他那个取消，我来33各10: whoever orders himself may still refuse the order of another. */
function onOtherOrder(message: HeardMessage, sourceText: string): HeardMessage {
  const { start, end } = message.sourceRange
  const { 0: text = '', index = 0 } = OF_OTHER.exec(sourceText.slice(start, end)) ?? {}
  const sourceRange = { ...message.sourceRange, start: start + index, end: start + index + text.length }
  return text ? { ...message, text, sourceRange, booked: [] } : message
}
const OF_OTHER = matching('u')`
  (?<![^\s，,])[^\s，,我]*(?:(?:[他她]|${PERSON})们?[的不别]|上面|刚才|那[个单份注条张])(?![${ZODIAC_TEXT}])[^\s，,\d]*
`

/** What an answer can do to the orders around it. */
const WAYS_TO_HOLD: readonly ((exchange: Exchange) => readonly SemanticOrder[])[] = [
  ordersRefused,
  playedOtherwise,
  agreedOtherwise,
  answeredOtherwise,
]

function messagesIn(session: SemanticRecognitionSession): readonly HeardMessage[] {
  const { orderGroups, semanticMessageHeadings: headings, sourceText } = session
  return mapped(headings, ({ nickname, sourceRange }, place) => ({
    envelopeId: orderGroups[place]?.id ?? '',
    nickname,
    sourceRange,
    text: withoutQuotes(sourceText.slice(sourceRange.start, sourceRange.end)),
    sentAtMinute: minuteIn(sourceText.slice(headings[place - 1]?.sourceRange.end ?? 0, sourceRange.start)),
    booked: ordersByMessage(session).get(place) ?? [],
    isOfKeeper: keepersIn(session).has(nickname),
  }))
}

function minuteIn(head: string): number {
  const [, hour, minute] = /(\d?\d):(\d\d)/u.exec(head) ?? []
  return Number(hour) * 60 + Number(minute)
}

const LONGEST_ANSWER = 100

function ordersRefused(exchange: Exchange): readonly SemanticOrder[] {
  const { answer, before, later } = exchange
  if (answersOtherTalk(exchange)) return []
  const isRefused = refuses(answer, before) && !isTakenOncePaid(exchange) && !isTalkOfPlayer(exchange)
  const above = isRefused ? refusedBy(exchange) : []
  // 不收了，二中二满了 below an order says nothing to the next one, but 封盘 does.
  const isOnlyForAbove = above.length > 0 && /不[收接]|满/u.test(answer.text)
  return isOnlyForAbove ? above : [...above, ...orderedTooLate(answer, later)]
}

/** 还没写 below 作业写了没, 不行 below 你那车卖不卖 and 六百. But 不收了 there and whatever the keeper says may refuse an order. */
function answersOtherTalk({ answer, before }: Exchange): boolean {
  const { nickname, text, isOfKeeper } = answer
  if (isOfKeeper) return false
  if (answersThing(answer, before)) return true
  const above = before.slice(before.findLastIndex(tellsBet) + 1).slice(-3)
  const last = above.at(-1)
  // 单写了没 and 先欠着行吗 from one who has ordered speak of that.
  if (!last || last.nickname === nickname || hasOrdered(last.nickname, before)) return false
  // 阿霞今天不写？ of the keeper
  if (KEEPS_BOOKS.test(last.nickname) && nameIn(last.text, nickname) !== undefined) return true
  const repeated = text.match(/[写记录停]/gu) ?? []
  const talk = /[写收记报单]/u.test(last.text) ? [last] : above
  return (
    !OF_KEEPER.test(text) &&
    repeated.every((verb) => last.text.includes(verb)) &&
    talk.some((message) => speaksOfOtherThing(message.text))
  )
}
const OF_KEEPER = /[收接登封截满爆晚迟过盘单报期]|到点/u

/** 今晚不吃了 and 你做个人吧, but not 报单通道关了, from one who orders himself, or between an order and the 收到 of whoever keeps the books */
function isTalkOfPlayer({ answer: { nickname, text, isOfKeeper }, before, later }: Exchange): boolean {
  const others = [...before, ...later]
  if (isOfKeeper || CLOSES.test(text)) return false
  // 刚洗完澡，来晚了 is clear enough where somebody else keeps the books.
  const isClear = tellsOfDailyLife(text)
  const isOfPlayer = hasOrdered(nickname, others) && !/[他她]|[报收接下写录]单/u.test(text)
  if (isOfPlayer && (isClear || others.some((message) => message.isOfKeeper))) return true
  if (!isClear) return false
  const players = [nickname, ...sendersOf(before.filter(tellsBet))]
  const next = later.find((message) => tellsBet(message) || isReceipt(message, before))
  return next !== undefined && !tellsBet(next) && !players.includes(next.nickname)
}

/** 封 above 忘了打 18号50, 今晚兔满了 above 平特兔50, and nobody takes it all the same. 收到 tells nobody for which draw. */
function orderedTooLate({ nickname, text, sentAtMinute }: HeardMessage, later: readonly HeardMessage[]) {
  // An earlier time is one of the next day.
  const isOther = (message: HeardMessage) => message.nickname !== nickname && !(message.sentAtMinute < sentAtMinute)
  const phrases = text.replace(REFUSES_BET, '').split(PAUSE)
  return phrases.flatMap((said) => {
    if (!CLOSES.test(said)) return []
    const taken = later.findLastIndex((message) => message.nickname === nickname && answersOrders(message))
    const open = (NAMES_DRAW.test(said) ? later : later.slice(taken + 1)).filter(isOther)
    const ordered = open.flatMap((message) => message.booked)
    // But 封了，香港还收
    return ordersNamedIn(said, ordered, ordered) ?? (/[还只]|报(?!的)|开始/u.test(text) ? [] : ordered)
  })
}

/** The 不收了 of 49满了，不收了 speaks of the 49 alone. */
const REFUSES_BET = new RegExp(`(?<=${NUMBER_OR_SIGN}都?满了?)[，, ]+不[收接]了?`, 'u')
/** 封盘了, 停止下注, 时间到了 */
export const CLOSED =
  '(?:封[盘单]?[了线]?|停(?:止?[收接]单?|止下注|售)?了?|截[单止盘]?了?|收盘了?|时间到了?|到点了|交单了)'
const CLOSES = matching('u')`
  ^[^\p{L}\d]*(?:已经?|都|今[晚天日]的?|现在|[后下]面的?|${DRAW_SAID}|${PLAY_NAME}|${NUMBER_OR_SIGN}){0,9}
  (?:${CLOSED}|以下[都全]?(?:无效|不算|作废|不收)|不[收接]单?了?
    |(?<=${DRAW_SAID}.{0,2})不开|(?<=${DRAW_SAID}|${PLAY_NAME}|${NUMBER_OR_SIGN}都?)[满爆]了)
  (?!\p{L}|\s*[?？])
`

/** 收到, 50. But 500？ asks. */
const answersOrders = ({ text }: HeardMessage): boolean =>
  SPEAKS_OF_RECEIPT.test(text) || (/\d/u.test(text) && !/[?？]/u.test(text))

/** All that the answer is said to, or only what it names: 老澳的不收，新澳写了, 17满了, 小骆的收了，秀琴晚了没写. */
function refusedBy(exchange: Exchange): readonly SemanticOrder[] {
  const { answer, before } = exchange
  const ordered = orderedAbove(exchange)
  const names = sendersOf(ordered)
  const phrases = answersIn(answer.text, names).map((said) => {
    const refuses = isRefusal(said, names) && !OF_LATER_ORDERS.test(said)
    return { said, named: ordersOfPersonOrBet(said, exchange), refuses, takes: !refuses && TAKES.test(said) }
  })
  const refusing = phrases.filter(({ refuses }) => refuses)
  if (refusing.some(({ named }) => named)) {
    return refusing.flatMap(({ said, named = [] }) => ordersMeant(said, named, !NAMES_DRAW.test(said), exchange))
  }

  // 写了，今晚不收了, and long after the last order also 封了
  const lastOrder = before.findLast(({ booked }) => booked.length > 0)
  const isForLaterOrders =
    phrases.some(({ named, takes }) => !named && takes) ||
    (isLongAfter(answer, lastOrder) && refusing.every(({ said }) => CLOSES.test(said)))
  const { said } = refusing.find(({ said }) => TO_ALL.test(said)) ?? refusing[0] ?? {}
  if (said === undefined || isForLaterOrders || !isRefusal(answer.text, names)) return []

  const taken = phrases.filter(({ takes }) => takes)
  const isTaken = (order: SemanticOrder) =>
    taken.some(({ said, named }) => named?.includes(order) && namesAllOrNone(said, order))
  const isOfEarlier = ({ groupId }: SemanticOrder) =>
    OF_LAST_MESSAGE.test(answer.text) && groupId !== ordered.at(-1)?.groupId
  const others = ordered.filter((order) => !isOfEarlier(order) && !isTaken(order))
  return ordersMeant(said, others, false, exchange)
}

/** 05收了，另外一个没有 takes only one number of 05 17各50. */
const namesAllOrNone = (said: string, { selections }: SemanticOrder): boolean =>
  new Set(selections.map((selection) => said.includes(selection))).size === 1

/** By others than whoever answers. */
const orderedAbove = ({ answer, before }: Exchange): readonly SemanticOrder[] =>
  before.flatMap(({ booked }) => booked).filter(({ nickname }) => nickname !== answer.nickname)

/** 小李的不要了 names 小李, and 小马的不收 no 马. */
function ordersOfPersonOrBet(said: string, exchange: Exchange): readonly SemanticOrder[] | undefined {
  const open = openOrders(exchange)
  const ofPerson = playedBy(said, open, exchange.sourceText, (order) => placeOf(order).start)
  const own = ofPerson && open.filter((order) => ofPerson.includes(order) !== TAKES_ONLY.test(said))
  const named = (NAMED_LIKE_SIGN.test(said) ? own : undefined) ?? ordersNamedIn(said, orderedAbove(exchange), open)
  // 马的没写, where nobody plays the 马 and 小马 has ordered
  const isCalled = ({ nickname }: SemanticOrder) => said.charAt(0) === nickname.replace(TITLES_AROUND, '')
  if (named?.length === 0 && !said.includes('满') && open.some(isCalled)) return open.filter(isCalled)
  // 阿霞的不收 and 阿霞今天不写？, where nothing of hers is booked
  const { answer, before, later } = exchange
  const isOther = (message: HeardMessage) =>
    message.nickname !== answer.nickname &&
    (said === answer.text || (message.booked.length === 0 && tellsBet(message))) &&
    nameIn(said, message.nickname) !== undefined
  return named ?? own ?? ([...before, ...later].some(isOther) ? [] : undefined)
}

/** Whoever refuses a number or says 你们 speaks to all, and else to the last one, or to whoever has asked about his own order. */
function ordersMeant(said: string, orders: readonly SemanticOrder[], isOfBet: boolean, exchange: Exchange) {
  const { nickname, text } = exchange.answer
  const open = openOrders(exchange)
  const isToAll = isOfBet || (TO_ALL.test(said) && !/这[单条注]/u.test(text))
  // 别给他写 and 这单不要了 answer nobody.
  const isAnswer = !isToAll && !/[他她]|不要/u.test(text)
  const before = exchange.before.filter((message) => isAnswer && message.nickname !== nickname)
  const asker = before.slice(-1).find(asksForHimself)
  // 没看见 below 我的写了没 and 自己选 below 鸡还是狗50 refuse nothing that others have ordered. But 封了 does.
  const player =
    ANSWERS_ONLY.test(text) || (asker && text.includes('你')) ? (asker ?? before.findLast(tellsBet)) : undefined
  const last = orders.findLast((order) => player?.booked.length !== 0 || order.nickname === player.nickname)
  const lastOther = orders.findLastIndex((order) => order.nickname !== last?.nickname)
  const isMeant = ({ groupId }: SemanticOrder, place: number) =>
    isToAll || (text.includes('这条') ? groupId === last?.groupId : place > lastOther)
  const refused = orders.filter((order, place) => open.includes(order) && isMeant(order, place))
  const isOfAnswered = !asker && refused.length === 0 && speaksOfAnswered(exchange, said, isOfBet, last?.nickname)
  const asked = speaksOfDailyLife(asker?.text ?? '') ? undefined : asker?.nickname
  const answered = isOfAnswered ? last : orders.findLast((order) => order.nickname === asked)
  return orders.filter((order) => refused.includes(order) || (answered && order.groupId === answered.groupId))
}

const ANSWERS_ONLY = /^(?!.*[封截停满超晚迟过及写记收接做撤退删这]).*(?:^开|没(?!空|时)|看|自己|不[能行可知])/u

/** What the keeper has not answered yet, or for others nobody: 哎呀晚了一步 below the 收到 of another speaks of oneself. */
function openOrders({ answer: { nickname, text, isOfKeeper }, before }: Exchange): readonly SemanticOrder[] {
  const isOfOthers = isOfKeeper || /[他她]/u.test(text)
  const lastAnswer = before.findLastIndex((message, place) =>
    message.nickname === nickname
      ? answersOrders(message)
      : message.booked.length === 0 &&
        ((ASKS_FOR_MORE.test(message.text) && !asksForOwn(message, before[place - 1])) ||
          (!isOfOthers && isReceipt(message, before))),
  )
  return before.slice(lastAnswer + 1).flatMap(({ booked }) => booked)
}

/** What was answered before stays as it is, unless this very order is said not to be written, or 狗满了 is added to 收到. */
function speaksOfAnswered({ answer, before }: Exchange, said: string, isOfBet: boolean, player = ''): boolean {
  const last = before.at(-1)
  const goesOn = last?.nickname === answer.nickname
  // 没座位了 from one of the players and 没了 below 酱油有吗 speak of something else.
  return (
    (answer.isOfKeeper && OF_THIS_ORDER.test(said) && (goesOn || !speaksOfDailyLife(last?.text ?? ''))) ||
    (goesOn && last.booked.length === 0 && TAKES_BACK_RECEIPT.test(said)) ||
    (goesOn && isOfBet && !isLongAfter(answer, last)) ||
    // 权哥先把上周的结了吧 below the 好，权哥160 of another
    (answer.isOfKeeper && nameIn(said, player) !== undefined)
  )
}

const isLongAfter = ({ sentAtMinute }: HeardMessage, earlier?: HeardMessage): boolean =>
  sentAtMinute - (earlier?.sentAtMinute ?? 0) > LONGEST_WAIT_MINUTES

const isReceipt = ({ nickname, text }: HeardMessage, before: readonly HeardMessage[]): boolean =>
  (KEEPS_BOOKS.test(nickname) ? SPEAKS_OF_RECEIPT : RECEIPT).test(withoutNames(text, sendersOf(before)))

/** 收到, 100收到, 写上了, 好，160 */
const RECEIPT = /^\s*(?:\d+[元块]?[，,\s]*)?(?:收到了?(?!\p{L})|[写记][上好]?了(?!\p{L})|好的?[，,\s]*\d+[元块]?\s*$)/u

/** 老澳26 names the bets on 26 for that draw, 小骆 all of his, 连肖 those on linked signs, 波色 those on colours, and 前两条 the first that are open. */
function ordersNamedIn(answer: string, ordered: readonly SemanticOrder[], open: readonly SemanticOrder[]) {
  const senders = ordered.map(({ nickname }) => nickname).filter((nickname) => nameIn(answer, nickname))
  const said = withoutNames(answer, senders)
  const isCounted = COUNTED.test(said)
  const bets = said
    .replace(isCounted ? COUNTED : LIMIT, '')
    .replace(/(?<![二两三四五\d])连码/gu, ' 三中三 二中二 三中二 特串 ')
    .replace(/包?波色/u, ' 红波 蓝波 绿波 ')
    .replace(/(?<!\d)尾数(?!\d)/u, ' 0尾 1尾 2尾 3尾 4尾 5尾 6尾 7尾 8尾 9尾 ')
    .replace(/包?(大小|单双)(?=[单双都的今先不满\s，,]|$)/gu, (_, [one, other]) => ` ${one}数 ${other}数 `)
    .replace(OF_DAILY_LIFE, ' ')
    .replace(NUMERAL, (numeral) => `${hanNumeralValue(numeral)}`)
  const tokens = betsIn(bets).filter(({ raw }) => !(Number(raw) > LAST_NUMBER))
  if (senders.length === 0 && tokens.length === 0 && !isCounted) return undefined
  // Several messages are counted, or else the orders in the only one.
  const messages = [...grouped(open, ({ groupId }) => groupId).values()]
  const rows = messages.length > 1 ? messages : open.map((order) => [order])
  const counted = countedAmong(said, rows).flat()
  const isMeant = (order: SemanticOrder): boolean =>
    (senders.length === 0 || senders.includes(order.nickname)) &&
    isNamed(playedIn(order), tokens) &&
    (!isCounted || counted.includes(order))
  return ordered.filter((order) => isMeant(order) !== TAKES_ONLY.test(answer))
}

/** 只收小米的, 只能写小米的 */
const TAKES_ONLY = /只[能给]?[写收接做记]到?了?(?!\p{L}{0,2}\s?[\d半])|^[^\d\s不]{1,4}可以\s*$/u
const NUMERAL = new RegExp(NUMBER_FROM_ELEVEN, 'gu')

const TO_ALL = /以上|全|你们|大家|各位|后面|其[他余它]|剩下|别的|都(?!说)|今[晚天日]\P{N}{0,4}不[收写接](?![了你他她])/u
/** 封盘了，这个不收. But 这单 may be all that he has sent, and 这个点不收了 speaks of the time. */
const OF_LAST_MESSAGE = /^(?!.*[都全]).*这一?[个注条]我?[不没写收晚迟过超]/u
/** 没写上, 这单不收 */
const OF_THIS_ORDER = /[没忘漏](?!赶|钱|办法|[网空电])|[这那刚]\P{N}{0,3}[单条注]|退/u
/** 哦不好意思，已经封了 below his own 收到 */
const TAKES_BACK_RECEIPT = /不好意思|抱歉|对不[起住]|^[哦啊哎]?不对/u
/** 来得及吗 below his own order */
const asksForOwn = ({ nickname, text }: HeardMessage, above?: HeardMessage): boolean =>
  above?.nickname === nickname && above.booked.length > 0 && !NAMES_DRAW.test(text)
/** 还收吗, 现在来得及吗 */
const ASKS_FOR_MORE = /(?:还[^没]|能|可以|得及).{0,9}(?:[吗么没不?？]|(\p{L})不\1)/u
/** 只收20, 给你写20 */
const LIMIT = /(?:多|只|先|你写)\P{N}*\d.*/u

const LONGEST_WAIT_MINUTES = 10
/** 封了，后头来的不写了, 以下无效, ——封盘线—— */
const OF_LATER_ORDERS = /[后再下]\p{L}{0,4}的(?![没过晚迟])|(?:时间|[点钟])的|以下|[封盘]线/u
