import { isTarget } from '../language/bare-bets'
import { opensCorrection, otherStakes, STANDS_INSTEAD } from '../language/corrections'
import { DRAW_SAID } from '../language/draws'
import { CLOSING_TIME } from '../language/everyday-numbers'
import { PERSON, TITLES_AROUND } from '../language/leads'
import { tellsOfDailyLife } from '../language/message-leaning'
import { oncePer } from '../language/once-per'
import { orderLeaningOf } from '../language/order-leaning'
import { matching } from '../language/source-text'
import { IF, LAST_TIME } from '../language/sums-told'
import {
  asksAboutGame,
  CHANGES_NOTHING,
  holdsTalk,
  holdsWordOfDailyLife,
  leavesOrderOpen,
  OTHER_DAY,
  turnsOtherOrder,
  withoutLeadsAndThanks,
} from '../language/talk'
import { FOR_OTHER_DAY } from '../language/who-and-when'
import { PLAY_BEGINS } from '../language/written-plays'
import { SUM } from '../language/written-prices'
import { codesWhere, numbersForZodiac } from '../numbers/attribute-contexts'
import { decimalDigits, hanNumeralValue } from '../numbers/han-numerals'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import {
  ASKS_FOR_DRAWN,
  answersFact,
  CONFIRMS,
  IS_CONTENT_WITH,
  KEEPS_BOOKS,
  MOST_BETWEEN,
  NAMES_DRAW,
  ORDERS_TOO,
  ordersFor,
  SPEAKS_OF_RECEIPT,
  TAKES_ORDER,
} from './keepers-and-players'

export interface SentText {
  readonly nickname: string
  readonly text: string
}

/** A message with what it says of an order. */
interface ToldOrder extends SentText {
  readonly isOrder: boolean
  readonly keepsBooks: boolean
  readonly parts: readonly string[]
  readonly wording: string
  readonly content: string
  readonly selection: string
}

function toldOrder(sent: SentText): ToldOrder {
  const parts = partsOfOrder(sent.text)
  return {
    ...sent,
    isOrder: parts.length > 1,
    keepsBooks: KEEPS_BOOKS.test(sent.nickname),
    parts,
    wording: ` ${parts.join(' ')} `,
    // 01=10 02=10 repeats 01 02各10.
    content: [...new Set(parts)].sort().join(' '),
    // 好的，猴150 repeats 平特猴100 with its new price.
    selection: parts.slice(0, -1).join(' '),
  }
}

/** Whether a message speaks of an order before it. */
type SpeaksOfOrder = (message: ToldOrder, before: readonly ToldOrder[], next: ToldOrder | undefined) => boolean

/**
 * The messages that speak of an order before them: 01各10 收到, 改200. Whether they only confirm it, change it or are bets of
 * their own, nobody can tell.
 */
export function remarksOnOrders<Message extends SentText>(messages: readonly Message[]): ReadonlySet<Message> {
  const said = messages.map(toldOrder)
  const bookkeepers = bookkeepersAmong(said)
  const told = said.map((message) => (bookkeepers.has(message.nickname) ? { ...message, keepsBooks: true } : message))
  return new Set(
    messages.filter((_, index) => {
      const [message, next] = told.slice(index, index + 2)
      const before = told.slice(Math.max(0, index - MOST_BETWEEN), index)
      return message && WAYS_TO_SPEAK.some((speaksOfOrder) => speaksOfOrder(message, before, next))
    }),
  )
}

const repeatsOrder: SpeaksOfOrder = (message, before) => {
  // Whoever sends a ticket with other numbers plays it, sum and all.
  const total = message.text.search(TOTAL)
  const sumsUp =
    total === 0 || (total > 0 && before.some(({ parts }) => message.parts.every((part) => parts.includes(part))))
  const isReceipt =
    (SPEAKS_OF_RECEIPT.test(message.text) && !PLAYS_THE_SAME.test(message.text)) ||
    ASKS_IF_HEARD.test(message.text) ||
    // In a list that goes round, each sends all rows above once more and his own below.
    (message.text.includes('\n') &&
      before.some(
        ({ text }) => message.text.startsWith(`${text.trim()}\n`) && (text.includes('\n') || holdsTalk(text)),
      )) ||
    ((message.keepsBooks || sumsUp) && !ORDERS_TOO.test(message.text)) ||
    // 平特虎100 from 阿珍 below 帮阿珍报平特虎100
    before.some(({ text, content }) => content === message.content && ordersFor(message.nickname, text)) ||
    answersLast(message, before)
  const repeated = before.filter(
    (order) =>
      (order.isOrder || isPieceOf(message, order)) &&
      (isReceipt || !GRANTS_LESS.test(order.text)) &&
      // Who sends the very words of another plays the same, and 王会计 may play himself.
      (message.nickname === order.nickname
        ? !ONLY_ASKS.test(order.text) && !message.keepsBooks
        : message.text !== order.text || message.keepsBooks) &&
      (message.wording.includes(order.wording) ||
        message.content === order.content ||
        (message.isOrder &&
          (message.selection === order.selection || (isReceipt && namesWhatWasSaid(message, order, before))))),
  )
  // The 虎100，记好了 and 你妈要虎100 of the keeper take what was told him elsewhere.
  if (message.keepsBooks && message.isOrder && TOLD_ELSEWHERE.test(message.text) && !ORDERS_TOO.test(message.text))
    return true
  // So does @阿芬 虎100收到, and 虎100收到了 what somebody else has ordered.
  if (message.isOrder && !message.text.includes('\n') && TAKES_BET.test(message.text))
    return message.text.startsWith('@') || repeated.length > 0 || before.some(({ isOrder }) => isOrder)
  // 我家狗咬坏了3双拖鞋 is no order that 小凤 来个狗，平特，30 repeats.
  const players = before.filter(({ keepsBooks }) => !keepsBooks)
  const mayBeBet = ({ text }: SentText): boolean => isTarget(text) || !tellsOfDailyLife(text)
  if (isReceipt || addressesSender(message, players)) return repeated.some(mayBeBet)
  // 平特虎100 齐了, 雄哥平特虎100, 记单: 38号50. But who says 刚到家，平特虎100 or names another price orders, too.
  const price = message.parts.at(-1)
  const ofOthers = repeated.filter((order) => order.nickname !== message.nickname)
  if (!ORDERS_TOO.test(message.text) && ofOthers.some((order) => tellsCost(message, order))) return true
  // Whoever adds a number of his own plays them all.
  const isSaid = message.parts.every((part) => before.some(({ parts }) => parts.includes(part)))
  const isOfOther =
    isSaid &&
    ofOthers.some((order) => (order.parts.at(-1) === price || order.content === message.content) && mayBeBet(order))
  const { talk = '' } = TALK_AND_PAUSE.exec(message.text)?.groups ?? {}
  const isAnswer = holdsTalk(message.text.replace(WORDS_OF_BET, ''))
  const ordersToo = ORDERS_TOO.test(message.text) && !TELLS_WHOSE.test(message.text)
  return isOfOther && !ordersToo && !holdsWordOfDailyLife(talk) && isAnswer
}

/** But 好，那我也 鼠50 and 收到200。我平特龙50 are orders. */
const PLAYS_THE_SAME = new RegExp(
  `我(?:也(?!\\p{L}{0,3}[写记收录登看核])|[来再]?[跟加]一?[个份注]|[买要]?(?=平特|特[肖码]|${PLAY_BEGINS}|[${ZODIAC_TEXT}\\d]))`,
  'u',
)
const TOLD_ELSEWHERE =
  /^\s*[阿小老](?![板新澳港鼠虎])\p{L} ?(?=平特|特[码肖]|.中|\d\d[ 各])|^\s*收到(?!了?[红钱转])|接龙|(?:收到|[记写录登](?:好了?|[上下]?了)|对[吧吗]?|ok|[√✓✔✅👌])[哈啦哦?？]?\s*$|你家?[老大小表]?[爸妈爹娘公婆哥姐弟妹]\p{L}{0,8}[要买打报的]了?(?=平特|特[码肖]|.中|\d\d|.(?:\d|各))/iu

/** 33号50 below 33号 and 50: a bet that came in pieces is told back whole. */
const isPieceOf = ({ selection, nickname, keepsBooks }: ToldOrder, piece: ToldOrder): boolean =>
  piece.parts.length === 1 &&
  piece.nickname !== nickname &&
  !piece.keepsBooks &&
  (keepsBooks || isTarget(piece.text)) &&
  ` ${selection} `.includes(piece.wording)

/** 1、05 10元 and 2、17 10元 below 05 17各10, 07 19 31 43各5=20 below 鼠各号5: the keeper says the same in other words. */
const repeatsNumbers: SpeaksOfOrder = (message, before, next) =>
  message.keepsBooks && repeatsOrder(inNumbers(message), before.map(inNumbers), next)

const inNumbers = oncePer(
  ({ nickname, text, keepsBooks }: ToldOrder): ToldOrder => ({
    ...toldOrder({ nickname, text: text.replace(NUMBER_OF_ROW, '').replace(GROUP_OF_NUMBERS, numbersOf) }),
    keepsBooks,
  }),
)
const NUMBER_OF_ROW = /^ *(?:[①-⑩]|[1-9]\d?(?:[.、。)）:：] ?| (?=\d\d|\p{L})))/gmu
const GROUP_OF_NUMBERS = matching('gu')`
  (\d\d?)[到至](\d\d)|(\d)尾|(?<![平连][^\n]{0,12})[${ZODIAC_TEXT}](?=[^\n，,]{0,12}[各每])
`
function numbersOf(group: string, first?: string, last?: string, tail?: string): string {
  const isMeant = ({ number }: { readonly number: number }): boolean =>
    tail ? number % 10 === Number(tail) : number >= Number(first) && number <= Number(last)
  return ` ${(first || tail ? codesWhere(isMeant) : numbersForZodiac(group)).join(' ')} `
}

const KIN = '我老?[公婆妈爸爹娘爷奶叔姨姑舅哥姐弟妹]'
/** 老板，我妈写平特狗20 below the 平特狗20 of 外婆, 梅姐这个05 17各10是帮我买的 below hers */
const TELLS_WHOSE = new RegExp(`${KIN}[写买要]|[帮给替]我[买写报打下]的|\\d[元块]?[这那个]*是?我的`, 'u')

/** 嗲嗲，是平特鼠五十块吧 */
const ASKS_IF_HEARD = /^(?:[^\n，,我]{1,6}[，,])?\s?[你您那]?就?是[^\n我]*[吧咯嘛][?？]?\s*$/u

/** 那就平特鸡50 below 鸡最多50 or 鸡还能下50 orders what is granted. */
const GRANTS_LESS =
  /^[^\n，,]{0,6}(?:最[多高]|封顶|上?限|[只还][能收接剩可])[以再买打下]*\s?[1-9]\d*[元块额度]*\s*(?:$|[，,])/u

/** Who says 收到 below the order of another, or is told 对 by him, and has ordered nothing before that others had not said. */
function bookkeepersAmong(messages: readonly ToldOrder[]): ReadonlySet<string> {
  const bookkeepers = new Set<string>()
  const [players, said] = [new Set<string>(), new Set<string>()]
  for (const [place, { nickname, text, isOrder, parts }] of messages.entries()) {
    const [last, next] = [messages[place - 1], messages[place + 1]]
    const isTold = isOrder && next !== undefined && players.has(next.nickname) && CONFIRMS.test(next.text)
    const takesOrder = TAKES_ORDER.test(text) && last?.isOrder && last.nickname !== nickname
    if (!players.has(nickname) && (isTold || takesOrder)) bookkeepers.add(nickname)
    else if (isOrder && !parts.slice(0, -1).every((part) => said.has(part))) players.add(nickname)
    for (const part of parts) said.add(part)
  }
  return bookkeepers
}
/** 虎100收到了, 虎100记上了, @阿珍 平特鸡50收到. But 平特鸡50，红包100收到 orders. */
const TAKES_BET = /\d[元块]?(?:收到|[写记录登][上好])了\s*$|^[^，,。；;红转付]*\d[元块]? ?(?:收到?|好)\s*$/u
/** 兔100 below 还是换成兔吧, and 猪100, but not 香港猪100, below 平特猪100. 兔子 may also be somebody who pays for it, whoever says 收到 between. */
const answersLast = ({ nickname, text, parts, wording, keepsBooks }: ToldOrder, before: readonly ToldOrder[]) => {
  const last = MAY_NAME_PAYER.test(text) ? before.findLast((other) => !TAKES_ORDER.test(other.text)) : before.at(-1)
  if (last === undefined || last.nickname === nickname || text.search(TOTAL) >= 0) return false
  // Whoever names a new price plays himself, as does who is not the one that takes the orders.
  return CHANGES_BET.test(last.text)
    ? parts.includes(last.parts.at(-1) ?? '') && before.some((other) => other.parts.includes(parts.at(-1) ?? ''))
    : (keepsBooks || before.every((other) => !other.keepsBooks)) &&
        /平特/u.test(last.text) &&
        /^[^特连]+$/u.test(text) &&
        HOLDS_SIGN.test(text) &&
        last.text.includes(NAMES_DRAW.exec(text)?.[0] ?? '') &&
        last.wording.includes(wording)
}
const MAY_NAME_PAYER = new RegExp(`^[${ZODIAC_TEXT}]子\\s?\\d+\\s*$`, 'u')
const CHANGES_BET = new RegExp(`[改换][成为]?[\\d${ZODIAC_TEXT}]`, 'u')

/**
 * 平特猴能买2000吗, 48 500 可以不, 平特牛50还是平特虎50？, 想买平特虎50, 要是赢了，我就上平特虎50 and 昨天买的平特虎50中了没 book nothing, so
 * 好，平特猴2000 and 决定了，平特虎50 below them are the orders.
 */
const ONLY_ASKS = matching('u')`
  ^(?:[^\n，,。\d]{0,9}(?:${IF})[^\n\d]*|[我也还本来]{0,3}(?:想要?|打算|准备|考虑)再?[买写打押搞上][^\n，,。\d]*)\d+[元块]?\s*$
  |^[^\n\d]*${LAST_TIME}[我你]?[买写打押下报]?[的了过](?=平|特|[\d${ZODIAC_TEXT}])[^\n，,。]*$
  |^[^\n，,。]*(?:(?:能|可以)[还再]?[买写打下][^\n，,。]{0,12}[吗?？]|[\d${ZODIAC_TEXT}][元块]?还是[^\n，,。]*
  |\d[元块]?[\s，,]{0,2}(?:可以|[行成中得好])(?:不\p{L}?|[吗么])[?？]?)\s*$
`

/** 05 17各10，20元 and 05=10 17=10 below 05 17各10, 平特鸡狗 100 below 平特鸡狗各50 */
function tellsCost({ wording, text, content }: ToldOrder, order: ToldOrder): boolean {
  const cost = (order.parts.length - 1) * Number(order.parts.at(-1))
  const [bet = '', ...price] = order.text.split(/[各每]/u)
  const isSum = price.length === 1 && text.startsWith(bet) && text.slice(bet.length).trim() === `${cost}`
  const isCopied = content === order.content && /=.*=/u.test(text) && !order.text.includes('=')
  return order.parts.length > 2 && (isSum || isCopied || wording.includes(`${order.wording}${cost} `))
}

/**
 * 虎100写好了 below 08 18各20 and 平特虎100, 好，13 15各50 below 13 14各50 and 14改15. Who begins with 收到 or 确认： plays nothing,
 * even where he has misread a number or says what they cost, as in 05 17 20元，收20.
 */
const namesWhatWasSaid = (
  { parts, nickname, text, keepsBooks: isOfAll }: ToldOrder,
  order: ToldOrder,
  before: readonly ToldOrder[],
): boolean => {
  // 王会计 may play his own numbers once more.
  const isMeant = (name: string): boolean =>
    name !== nickname && (isOfAll || name === order.nickname || text.includes(name))
  const said = before.flatMap((other) => (isMeant(other.nickname) ? other.parts : []))
  const sums = new Set(text.match(SUMS_OF_PARTS))
  const isSaid = (part: string): boolean => said.includes(part)
  return (
    nickname !== order.nickname &&
    (/^\s*(?:收到(?![红钱转])|收\s|确认[:：])|\d收到$/u.test(text) || (isOfAll && /\d[\s，,]收到$/u.test(text))
      ? parts.some(isSaid)
      : parts.slice(0, -1).every((part) => isSaid(part) || sums.has(part)))
  )
}
/** The 80 of 红波单80，绿双70 and the 20 of 05 17 20元 */
const SUMS_OF_PARTS = /(?<=[^\P{L}各每] ?)[1-9]\d*(?=[元块]? ?[，,；;\n]\D{1,8}\d)|(?<!\d)[1-9]\d*(?=元)/gu

/** 虎50，05十块，60 below 平特虎50 and 05各10 tells what others have ordered. Who wants the same says so, or sends their very words. */
const listsOrders: SpeaksOfOrder = ({ isOrder, text, nickname, wording }, before) => {
  const others = before.filter((order) => order.isOrder && order.nickname !== nickname)
  const said = others.reduce((left, order) => left.replace(order.wording, ' · '), wording)
  const isList = ONLY_ORDERS.test(said) && (said.startsWith(' · ·') || SEVERAL_SUMS.test(text))
  // 三中三 07 17 27 10元 below 07 17 27各10 is another bet.
  const [play = ''] = PLAY_OF_GROUPS.exec(text) ?? []
  const isOfThem = others.some((order) => order.text.includes(play)) && others.every((order) => order.text !== text)
  return isOrder && isList && !ORDERS_TOO.test(text) && isOfThem
}

const ONLY_ORDERS = /^ (?:· )+(?:·|\d+) $/u
const SEVERAL_SUMS = new RegExp(`(?:[各每${ZODIAC_TEXT}]\\s?\\d[^\\n]*?){2}|[\\s，,]\\d+[元块]?$`, 'u')
const PLAY_OF_GROUPS = /[二三四]中[二三]|.不中|特串/u

/** 大家对一下账 above 05 17各10: whoever has the orders checked plays none of them. */
const checksOrders: SpeaksOfOrder = (message, before) => {
  if (!message.isOrder) return false
  const others = before.findLastIndex(({ nickname }) => nickname !== message.nickname) + 1
  const hasOrders = before.slice(0, others).some(({ isOrder }) => isOrder)
  const announcesCheck = ({ text }: SentText): boolean =>
    ANNOUNCES_CHECK.test(text) && !asksAboutGame(text) && (hasOrders || CHECKS_ALL.test(text))
  return [...before.slice(others), message].some(announcesCheck)
}

/** 请核对：, 对一下单. But 对一下时间 speaks of no orders. */
const CHECKS_ALL = /各位|大家|(?:核对|对一?下)(?:一?下)?[单账数]?(?:[\s:：，,平特]|$)/u
const ANNOUNCES_CHECK = new RegExp(`^[^\\d${ZODIAC_TEXT}]{0,12}(?:对一?下|对[账数单]|核对(?!过)|汇总|念一?[遍下])`, 'u')

/** 我也来几注 only announces the order in the sender's next message, and 算上我 answers 明天去钓鱼吗. */
const wishesSame: SpeaksOfOrder = ({ isOrder, text, nickname }, before, next) =>
  !isOrder &&
  text.length <= 16 &&
  ONCE_MORE.test(text) &&
  !holdsWordOfDailyLife(text.replace(ONCE_MORE, '')) &&
  before.some((order) => order.isOrder) &&
  !(next?.nickname === nickname && next.isOrder) &&
  !before.slice(-1).some((last) => !last.isOrder && holdsWordOfDailyLife(last.text))

const countsOrder: SpeaksOfOrder = ({ text, parts: said }, before) => {
  const { count, unit } = COUNTS_BETS.exec(text)?.groups ?? {}
  // 马今年5个号哦，50 below 马各号10
  const [numbers = 0, sum = 0] = said.slice(-2).map(Number)
  const counted = text.includes(`${numbers}个`) ? [...said.slice(0, -2), sum / numbers].join(' ') : undefined
  // 3码各20 below 05 17 28各50 is a bet.
  const isCounted = (parts: readonly string[]): boolean =>
    parts.length === Number(count) + 1 && (unit !== undefined || parts.at(-1) === said.at(-1))
  return before.some(
    ({ isOrder, parts }) => isOrder && (parts.join(' ') === counted || unit === '个' || isCounted(parts)),
  )
}

const changesOrder: SpeaksOfOrder = ({ isOrder, text, nickname, parts, selection, content }, before, next) => {
  const order = before.findLast((other) => other.nickname === nickname && other.isOrder && !ONLY_ASKS.test(other.text))
  // 啊不是 right below 05 17各10, and then 05 18各10, and 那就05 18各10 right below it. But 30 31 32 has no price that could stand.
  const [above, last] = before.filter((other) => !TAKES_ORDER.test(other.text)).slice(-2)
  const isAbove = order && above === order && /[^\d\s\p{P}]/u.test(order.text)
  const isCorrected = isAbove && last?.nickname === nickname && takesBack(last.text)
  const isGranted = GRANTS_LESS.test(last?.text ?? '')
  return (
    order !== undefined &&
    (opensCorrection(text) ||
      isCorrected ||
      (isOrder && (REPLACES.test(text) || ((last ?? above) === order && /^\s*那就(?!.*[再加也还])/u.test(text)))) ||
      (selection === order.selection && content !== order.content && IS_ENOUGH.test(text) && !isGranted) ||
      (isOrder && EXPLAINS.test(text) && parts.slice(0, -1).every((part) => order.parts.includes(part))) ||
      otherStakes(`${order.text}\n${text}`).some(({ start }) => start > order.text.length) ||
      (!isOrder && namesOtherDraw(text, order.text, next?.nickname !== nickname)) ||
      (isOrder && content === order.content && (isSentAgain(text, order.text) || MAY_BE_LOST.test(last?.text ?? ''))) ||
      (!isOrder && changesWhatWasSaid(text)))
  )
}

/** 车票改了 takes back nothing. */
const takesBack = (said: string): boolean =>
  ONLY_TAKES_BACK.test(said) && (said.includes('错') || !holdsWordOfDailyLife(said))
/** 打错了, and 发错格式，重新发 */
const ONLY_TAKES_BACK =
  /^[哦噢喔啊哎呃呀，,\s]*(?:不不?[对是]|[打写说报发][错反]|[口手][滑误抖])了?[哦啊呀，,。！!…\s]*$|(?:重新?[发写打报来]|[更修]正|(?<!不)改)(?:一?[下遍次])?[了哈啊，,。！!…\s]*$/u
/** 平特鸡50够了, 05 17各50可以了, 平特鸡就50, 平特鸡50吧 and 那平特鸡50 below the same for 100 */
const IS_ENOUGH = /^\s*那(?!.*[再加也])|(?:够|可以)了\s*$|(?:就\s?\d+[元块]?|\d[元块]?吧)\s*$/u
/** 就是05 17各10, 即系05 17各10 and 我只要05各10 below 05 17各10 */
const EXPLAINS = /^[对嗯啊亦，,\s]*(?:[就即]是|我?只[要买打写])/u
/** 老板在吗，平特兔50 below 平特兔50. But 再来平特兔50 and 香港平特兔50 are one more. */
const isSentAgain = (text: string, before: string): boolean =>
  text !== before && text.includes(before) && !SENT_FOR_MORE.test(text)
/** 网卡, 发出去没 between two orders that are the same */
const MAY_BE_LOST =
  /^(?!.*[\d红]).*(?:网络?|信号|手机).?[卡差断慢不]|^[刚才]*[发看收][得出过去来到见了]{0,3}[没不吗]|没[发看收]/u
const SENT_FOR_MORE = new RegExp(`[再还也另加又补他她澳港]|[帮替给](?![我忙你您老])|${PERSON}|${KIN}`, 'u')
/** 上面那张作废，以这张为准, 平特兔50才是, 买平特狗50算了, 就这样吧，08 17各10 */
const REPLACES = matching('u')`
  ^[^\d\n]{2,12}(?:作废|不算|取消|不要)了?(?:[^\d\n]{0,6}(?:为准|重新?[写发来打]|[按看]这)|\s*\n)|\d[元块米]?(?:[ ，,]?${STANDS_INSTEAD}|(?:算了|拉倒|得了)\s*$)
  |^\s*[就那]?(?:还是)?这样[吧啊]?[，, ]?(?=[\d平特${ZODIAC_TEXT}])
`

/** 龙仔 100 behind the orders of 龙仔, and 马50 from the keeper behind those of 小马: what he has to pay, or a bet on the sign? */
const tellsSum: SpeaksOfOrder = ({ text, nickname, keepsBooks }, before) => {
  const names = before.flatMap(({ nickname: name }) => (name !== nickname && HOLDS_SIGN.test(name) ? [name] : []))
  const called = keepsBooks ? names.flatMap((name) => [name, name.replace(TITLES_AROUND, '')]) : names
  const parts = text.split(/[\n，,]/u).map((part) => part.trim())
  return called.some((name) => parts.some((part) => part.startsWith(name) && SUM_ALONE.test(part.slice(name.length))))
}

const HOLDS_SIGN = new RegExp(`[${ZODIAC_TEXT}]|\\d号`, 'u')
const SUM_ALONE = /^[\s:：]*\d+[元块]?(?:\s*收到)?$/u

/** 香港？ and 香港对吧 right behind an order that names no draw: nobody knows yet for which it is. */
const asksForDraw: SpeaksOfOrder = ({ text }, before) =>
  ASKED_DRAW.test(text) && before.at(-1)?.isOrder === true && !NAMES_DRAW.test(before.at(-1)?.text ?? '')

/** 平特狗50，一样, 跟阿强一样，平特虎100 and 同盘，平特狗50 below 平特虎50，香港: for that draw, too? */
const meansDrawAbove: SpeaksOfOrder = ({ isOrder, text }, before) =>
  isOrder && IN_SAME_DRAW.test(text) && /老澳|港/u.test(before.findLast((order) => order.isOrder)?.text ?? '')

const IN_SAME_DRAW =
  /^(?!.*[澳港])(?:我?[跟和同照][^\s\d]{1,6}一样|.*(?:同盘|一个盘|\d[元块]?[，, ]+(?:也是|[一同]样)的?\s*$))/su

const ASKED_DRAW = new RegExp(`^[是打买写]?${DRAW_SAID}的?[对是]?[吗吧嘛?？]{1,3}\\s*$`, 'u')

/** What follows 明晚的先给你, 下面这个先别写 or 以下平特, up to the next talk of its sender. */
const isRuledFromAbove: SpeaksOfOrder = ({ isOrder, nickname, text }, before) => {
  const { text: said = '' } = before.findLast((message) => message.nickname === nickname && !message.isOrder) ?? {}
  return (
    isOrder &&
    ((FOR_OTHER_DAY.test(said) && !/今[天日晚]/u.test(text)) ||
      (/下[面边]/u.test(said) && turnsOtherOrder(said)) ||
      (NAMES_PLAY_BELOW.test(said) && !/[平特连中]/u.test(text)))
  )
}

const NAMES_PLAY_BELOW = new RegExp(`^(?:[下后][面边]|以下)[的都全是买打写]{0,4}(?:平特|${PLAY_BEGINS})`, 'u')

/** 狗33 below 昨晚开什么 and 08 19各100 below 你昨天买了啥: nobody plays what he was asked for. */
const answersQuestion: SpeaksOfOrder = ({ nickname, text, keepsBooks }, before) => {
  const { nickname: asker = nickname, text: question = '' } = before.at(-1) ?? {}
  const asksForOther = asksForNoOrder(question) && !ONCE_MORE.test(before.at(-2)?.text ?? '')
  // 05 17各10，共20 below 我多少钱. But 05 17各10，一共多少 orders.
  const tellsCost =
    text.search(TOTAL) >= 0 && /^(?:[^\d各每]*(?:共|我的?|[算转给付])[下要是]?)?多少(?:钱|给你)?\P{L}*$/u.test(question)
  const explains =
    ASKS_FOR_MEANING.test(question) ||
    (ASKS_FOR_ODDS.test(question) && ODDS.test(text)) ||
    (keepsBooks && ASKS_KEEPER.test(question) && !ASKS_FOR_DRAWN.test(question))
  return (
    asker !== nickname &&
    (asksForOther || tellsCost || explains || answersFact(text.replace(MORE_PRICES, ''), question))
  )
}

/** 1.85 below 平特多少赔率 */
const ASKS_FOR_ODDS = /赔|几倍/u
const ODDS = /^\s*\d\.\d+\s*$/u
/** 就是05买10块 below 05 17各10是什么意思 */
const ASKS_FOR_MEANING = new RegExp(`(?:什么|啥)意思(?<=[\\d${ZODIAC_TEXT}][^\\n]{1,60})`, 'u')
/** 我的单呢, 怎么下单, 阿珍买了啥 and 帮我对下单: what the keeper answers is no order of his own. */
const ASKS_KEEPER = /(?:什么|[啥哪]|怎么|多少|几[个单注]).{0,5}$|呢[?？]*\s*$|[对核]一?下?[单账对]|[发报]一?下\s*$/u
const ASKED_BET = '(?:什么|啥|哪[些个单注组]?|几[个单注组]|(?<!中了?)多少)号?码?(?:[啊呢了?？]|来着)*$'
/**
 * 你昨天买了啥, 昨天哪些, 老王买的什么, 你会买什么, 有没有好料 and 单子怎么报: who answers tells what was played, or could be. But 昨天几度 asks for
 * no bet, and 昨天哪些 below 跟昨天一样 for the order.
 */
const ASKS_FOR_OTHER_BET = matching('u')`
  ${LAST_TIME}[你我那的了是个单注]{0,4}[买打下写报押中]?[了的]?是?${ASKED_BET}|[买打下写报押中][了的]是?${ASKED_BET}|哪[个单注组]中
  |(?:会|${IF}|${OTHER_DAY}).{0,9}[买打押]${ASKED_BET}|(?:看好|梦[到见])了?${ASKED_BET}|(?:[有好]|什么|啥)料[啊吗没?？]*$|有推荐|推荐(?:一?[个下注]|几个)\p{L}?$
  |(?:怎么|咋|如何)[写报下打]单|(?:单子?|格式)[要是]?(?:怎么|咋|如何)[写报]
  |^(?:[^昨]{0,4}[我你])?[输赢]了多少$
  |[报念查看发]一?[下遍]?我(?:昨[天晚]|上[期次])?的?单|你[那这]边.{0,3}[买下收写]了?多少
  |还(?:[能可]以?[买打下写]|有(?=.*[能可])|剩)(?:什么|[啥哪]).{0,5}$
`
/** So does who answers 要是有钱你买什么 and 哪个写错了. */
const asksForNoOrder = (question: string): boolean =>
  ASKS_FOR_OTHER_BET.test(question) ||
  (ASKS_WHICH.test(question) && orderLeaningOf(`${question}，◎`) > LEANING_OF_QUESTION)
const ASKS_WHICH = /(?:什么|啥|哪[个单注条组]?(?=\p{L}{2}))[^\s，,]{0,6}$/u
const LEANING_OF_QUESTION = 5

/** The 羊50 of 牛45羊50 */
const MORE_PRICES = new RegExp(`(?<=^[${ZODIAC_TEXT}]\\d\\d)(?:[，, ]?[${ZODIAC_TEXT}]\\d\\d)+$`, 'u')
/** What the bookkeeper lets all know: a limit, what has come in so far, odds or who has won. Whoever speaks of them before his own bet pauses there. */
const announces: SpeaksOfOrder = ({ isOrder, text, keepsBooks }) =>
  isOrder && (ANNOUNCES.test(text) || (keepsBooks && (LISTS_WINNERS.test(text) || ODDS.test(text))))
/** 今晚中奖, 中奖的有 or 今晚没中的 above 平特鸡50 */
const LISTS_WINNERS = /^[^\d\n，,]*(?:中奖的?|没?中的)(?:有|名单)?[:：]?\s*\n/u
const ANNOUNCES = matching('u')`
  ^\s*(?:(?:今[晚天])?(?:限号?|(?:剩余)?额度)[:：\s]*\d\d|赔率[^，,\n]*\d\.\d|[上昨][期晚次]中奖[:：\s]*平?特[^，,。今]*$)
  |^\s*(?:目前|今晚)?(?:目前|已收了?|累计|统计|总单|还能收|剩余?|超了|转单|报给?上家)[:：\s]*(?:[${ZODIAC_TEXT}]|\d\d ) ?\d+[元块]?[\s，,]+(?:[${ZODIAC_TEXT}]|\d\d ) ?\d
  |平特1[:：]\d|(?:特码|平特|中[二三])\d+倍(?![吗吧])|[×x*]\d\.\d+=\d
  |\d\d[元块]? ?中(?:奖|了|\d{2,})[了啦哦！!]*\s*$|中奖\s*\n\p{L}{2,3} (?:平特|\d)
`

const WAYS_TO_SPEAK = [
  announces,
  answersQuestion,
  repeatsOrder,
  repeatsNumbers,
  listsOrders,
  checksOrders,
  wishesSame,
  countsOrder,
  changesOrder,
  tellsSum,
  asksForDraw,
  meansDrawAbove,
  isRuledFromAbove,
]

/** 先等等, 我要200的, 平的. But 六肖怎么选 asks about a play, and what 老澳收不收 means for the orders beside it, the headings tell. */
const changesWhatWasSaid = (text: string): boolean =>
  !asksAboutGame(text) &&
  !NAMES_DRAW.test(text) &&
  (PLAYS_OTHERWISE.test(text.replace(CHANGES_NOTHING, '')) ||
    FOR_OTHER_DAY.test(text) ||
    leavesOrderOpen([withoutLeadsAndThanks(text)]))

/**
 * 是新澳的 and 老澳也要 below 香港 08各20, and 那就新澳 as the last word of its sender. An order that names no draw goes by the
 * headings beside it.
 */
function namesOtherDraw(text: string, order: string, isLast: boolean): boolean {
  const { draw } = OF_DRAW.exec(text)?.groups ?? {}
  const speaksOfOrder = (isLast && draw !== text.trim()) || /[是改换也]|的$/u.test(text)
  return draw !== undefined && speaksOfOrder && NAMES_DRAW.test(order) && !order.includes(draw)
}

const OF_DRAW = /^[^\d下开中收停封吗]{0,8}(?<draw>[新老]澳|澳门|香?港)[^\d下开中收停封吗]{0,5}$/u
/** 我要200的, 再来100, 每个加到100, 50就好, 平的. But 收到300 and 转你300 pay. */
const PLAYS_OTHERWISE = matching('u')`
  ^是?[平特]的|^[+＋x×]\s?\d|(?<!剩)[要来加减改降写打买下压押补追][到成为个]?\s*\d|${SUM}[元块米]?就[行好够]|${IS_CONTENT_WITH.source}
`
/** 照他的来一份, 算上我, 还是昨天那单, 写两次, 一样的号，我要老澳. But 跟我一样 is no wish. */
const ONCE_MORE =
  /(?<![跟和同]我)[一同]样|照|(?:[算加带]上?|还有)我(?:一[个份]|\d+[元块]?)?\s*$|还是[昨上那]|也[来要买打整](?!晚)|要(?:[新老]澳|香?港)的|[来写买打要]\P{N}{0,3}[一两二三几多\d][份次遍倍]/u

/** 3个30, 3x10, 3码各10 and 那就是3个30 below 05 17 29各10: how many there are and what they cost, or the 03? */
const COUNTS_BETS =
  /^[^\d买打来要加写跟]{0,8}(?<count>[1-9]\d?)\s*(?:(?<unit>[个x×*])号?码?|码[各每])\s*\d+(?!\d|\s*[\d、.])/iu

/** 海哥 01各10=10, @海哥 01各10. But 海哥的号我也跟，01各10 plays the same. */
function addressesSender({ nickname, text }: SentText, before: readonly SentText[]): boolean {
  const lines = text.split('\n').map((line) => line.replace(LINE_OPENING, ''))
  const called = lines.map((line) => CALLED.exec(line)?.[1] ?? '\n')
  const opensLine = (name: string): boolean =>
    lines.some((line) => line.startsWith(name)) || called.some((part) => name.includes(part))
  // 12 and 我 are senders, too, but 12.24各10 and 我也没欠钱，平特虎100 do not speak to them.
  const isOther = (name: string): boolean => name !== nickname && !/^(?:\d*|我)$/u.test(name)
  return !/我[也跟]/u.test(text) && before.some(({ nickname: name }) => isOther(name) && opensLine(name))
}

/** 强哥 and 小强 are 阿强. But 强哥，我也08各10 orders, too. */
const CALLED = /^(?!.*[我谢帮])(?:[阿小老](?=\p{L}[\s，,:：])|(?=\p{L}[哥姐叔姨伯总嫂婶]))(\p{L})/u

/** 1、老蔡 平特鸡100 in a list of the evening */
const LINE_OPENING = /^\s*(?:老板[，,\s]*)?(?:@|\d{1,2}[、.．)）]\s*)?/u

const TALK_AND_PAUSE = new RegExp(`^(?<talk>[^\\d${ZODIAC_TEXT}]{1,40})[，,。！!？?]`, 'u')

/** 今晚08各100, 这期08各100, 那我08 100，必中, @小陈 08各100, 我写新澳的，08各100 */
const WORDS_OF_BET =
  /我(?:是(?=[^\s，,]*的)|写(?![了上好下到]))|的(?=[，,])|今[晚天期]|这一?期|本期|等等|必中|[下报]单|帮忙写?|[我买来要那下打押也冲]|^@\S+/gu

/** 1, 2 and 10 for 01.2各10 and for 特码1 02各10 共20, 22 and 50 for 50块22. */
const partsOfOrder = (text: string): readonly string[] =>
  text
    .normalize('NFKC')
    .replace(NOT_PLAYED, '')
    .replace(HAN_NUMERAL, inDigits)
    .replace(/^(\d+)[元块] ?(\d\d)(?=\D*$)/u, '$2 $1')
    .match(NUMBER_OR_SIGN) ?? []

/** 三号十五号各十, 平特鸡一百. But no 三中三, 二连肖, 一个, 一样 or 一共. */
const HAN_NUMERAL = /(?<!中)[一二三四五六七八九十百千]+(?![中连肖尾不个单样共起定下直])/gu
const inDigits = (numeral: string): string => ` ${decimalDigits(numeral) ?? hanNumeralValue(numeral)} `

const TOTAL = /(?:(?<=[\s，,])一)?(?:共计?|[合小]计|总[共计]?)[^\p{L}\p{N}]*\d+/gu
/** 05 17各10=20, 平特鸡50=50 */
const COST = new RegExp(`(?<=[各每${ZODIAC_TEXT}]\\D?\\d{1,5}[元块]?)=\\d+`, 'u')
/** Also the 1. of 1.特码05各10 */
const NOT_PLAYED = new RegExp(`${COST.source}|${TOTAL.source}|${CLOSING_TIME}|^ *\\d\\d?[.、)] ?(?=\\p{L})`, 'gmu')
/** A number counts without the zeros before it, and 红单 is 红波单. */
const NUMBER_OR_SIGN = matching('gu')`
  [1-9]\d*|[${ZODIAC_TEXT}]|[红蓝绿](?=波|[大小单双]也?[各加买打下]?\s*\d)|[大小单双头尾](?=[数单双]|也?[各加买打下]?\s*\d)
`
