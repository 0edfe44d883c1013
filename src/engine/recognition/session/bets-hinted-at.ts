import { semanticAmountValue } from '../../evidence/lexicon/written-amounts'
import { IS_CONTENT_WITH, KEEPS_BOOKS } from '../../intake/keepers-and-players'
import { isTarget } from '../../language/bare-bets'
import { doubtsIn } from '../../language/doubts'
import { PERSON } from '../../language/leads'
import { oncePerText } from '../../language/once-per'
import { matching } from '../../language/source-text'
import { inStandardCharacters } from '../../language/standard-characters'
import { LAST_TIME } from '../../language/sums-told'
import { EARLIER_ORDER, holdsWordOfDailyLife, REFUSING_PICTURES } from '../../language/talk'
import { GIVES_AWAY } from '../../language/who-and-when'
import { SUM } from '../../language/written-prices'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { ClassifiedMessage } from '../session-records'
import { LONGEST_LINE, placeOf } from '../source-positions'
import { ASKS_IF_TWICE, IS_TWICE, ME_TOO, PRICE_ALONE } from './answers-to-questions'
import { type Conversation, NAMES_BET_OR_SLIP, placeAbove } from './conversation'
import { lastCosts } from './costs-told'
import { sendersOf } from './heard-messages'

/** Whether a message that names no whole bet means one all the same, by what was said before it. */
type HintsAtBet = (said: ClassifiedMessage, talk: Conversation, isOpen: IsOpen) => boolean
/** Whether the bookkeeper still has to read what is asked about. */
export type IsOpen = (question: ClassifiedMessage) => boolean

/** 60块 below 平特猴, 100 below 鸡？ and 还有鸡吗, 那就200嘛 below 特码19 500 that is refused: the same sender may price what is still open. */
const pricesOpenOrder: HintsAtBet = (said, { headings, placeIn, saidAt, asked }, isOpen) => {
  // Whoever types 555 weeps.
  if (!PRICE_ALONE.test(said.text) || /^\s*5{3,}\s*$/u.test(said.text)) return false
  const place = placeIn(said)
  const above = headings.findLastIndex(({ nickname }, other) => other < place && nickname === said.nickname)
  const before = saidAt(above)
  if (ASKS_IF_LEFT.test(before)) return true
  // The 47 and the 1.8 of whoever keeps the books are odds.
  if (KEEPS_BOOKS.test(said.nickname)) return false
  const isOfTarget = endsInTarget(saidAt(place - 1)) || (above >= place - 3 && endsInTarget(before))
  return isOfTarget || asked.get(above)?.some(isOpen) === true
}

/** 鸡？, 外卖到了，家禽 and 气得我要买猴 */
const endsInTarget = (said: string): boolean => {
  const last =
    said
      .replace(/[吗吧?？\s]+$/u, '')
      .split(/[\s，,。！!]+/u)
      .at(-1) ?? ''
  return isTarget(last) || isTarget(last.replace(/^.*(?=[买押])/u, ''))
}

const ASKS_IF_LEFT = new RegExp(
  `^[^\\n，,。]{0,6}(?:还?有[${ZODIAC_TEXT}\\d]{1,2}|[${ZODIAC_TEXT}\\d]号?(?:还?有|满了?|还?[能可]?以?[收写买]|今?[晚天]?(?:是?几|多少)[倍赔]))[吗么没有不啊呢?？]*\\s*$`,
  'u',
)

/** 就兔 above 100, and 多少钱 between them, and 05 above 各10, whatever it answers */
const isPricedBelow: HintsAtBet = (said, { headings, placeIn, saidAt }) => {
  const next = placeIn(said) + 1
  const isPrice = ({ nickname }: { readonly nickname: string }, place: number) =>
    nickname === said.nickname && PRICE_ALONE.test(saidAt(next + place).replace(/^\s*(?:各|每个?)/u, ''))
  return !KEEPS_BOOKS.test(said.nickname) && isTarget(said.text.trim()) && headings.slice(next, next + 2).some(isPrice)
}

/** 那就50吧, 说错了，200, 猪应该是鸡, 都不要了，老婆骂我 and 我妈说别让他买了, 师父说不行 below an order, 来100 and 我也 below that of another, and 一次 as the answer to 两次？ */
const changesOrder: HintsAtBet = (said, talk) => {
  const { text } = said
  const changesIt = changesBet(text)
  return talk.hasOrdered(said)
    ? changesIt ||
        CHANGES_OWN_BET.test(text) ||
        (IS_ONCE.test(text) && ASKS_IF_TWICE.test(talk.saidAt(talk.placeIn(said) - 1)))
    : talk.senders.has(placeAbove(said, talk)) && (changesIt || ME_TOO.test(text))
}

const changesBet = oncePerText((said) => IS_CONTENT_WITH.test(said.trim()) || FORBIDS_OR_CHANGES_BET.test(said))
const FORBIDS_OR_CHANGES_BET = matching('u')`
  (?<![你劝]|劝.)(?:[别莫甭]|不[让准许肯给要])再?[给帮替让]?[他她我]?们?[买写下卖]码?(?:给?[他她])?了?[啊吧啦。.!！\s]*$
  |[${ZODIAC_TEXT}](?:应该?|其实)是[${ZODIAC_TEXT}]
  |^\s*(?:[这那两三四几][个条单注份组些])?[都全]?部?不要了[，,]|^\s*(?:我?放弃了?|[${REFUSING_PICTURES}]+\uFE0F?)\s*$|${GIVES_AWAY}
`
/** 师父说不行, 不是三百！三十！谢谢提醒 */
const CHANGES_OWN_BET = matching('u')`
  ^\s*\p{L}{1,4}说不(?:行|可以)[了啦啊…。.!！\s]*$
  |(?<!\p{L})不是${SUM}[元块]?[，,。！!\s]{1,3}[是要]?${SUM}[元块]?(?![^\s，,。！!])
`
const IS_ONCE = /^(?!.*(?:一.+一|各一)).*[一1][次遍单份张条个注]|^\s*不/u

/** 少20块, 别超过15, 是牛 right below his order: what would hold it in the same message. */
const turnsOrderAbove: HintsAtBet = (said, talk) => {
  const above = placeAbove(said, talk)
  const { nickname, text } = said
  if (talk.senders.get(above) !== nickname || text.length > LONGEST_LINE || TOTAL_ALONE.test(text)) return false
  const order = `${talk.saidAt(above).trimEnd()}\n`
  return NAMES_BET_OR_SLIP.test(text) && doubtsIn(order + text).some(({ end }) => end > order.length)
}

/** 总共30, 60块对吧 and 打多了，60 below 05 17各10, 200 as the answer to 1000？: whoever counts so may have meant another bet. */
const tellsWrongSum: HintsAtBet = (said, { ordered, sourceText, placeIn, saidAt }) => {
  const { nickname, text, sourceStart = 0 } = said
  const isAnswer = ASKS_FOR_STAKE.test(saidAt(placeIn(said) - 1))
  const { sum } = ((isAnswer && PRICE_ALONE.exec(text)) || TOTAL_ALONE.exec(text))?.groups ?? {}
  if (sum === undefined) return false

  const own = ordered.filter((order) => order.nickname === nickname && placeOf(order).start < sourceStart)
  return own.length > 0 && !lastCosts(own, sourceText)(semanticAmountValue(sum), sourceStart)
}

/** 多少, 1000？, 5块还是50块 */
const ASKS_FOR_STAKE = /^\s*[买打下写要]?(?:多少钱?|几[块元]钱?|\d+[元块]?(?:还是\d+[元块]?|(?=\D)))[吗呢啊呀?？]*\s*$/u

/** 就这些，合计130, 确定，300，不改 */
const TOTAL_ALONE =
  /^\s*(?:(?:今[晚天])?[就先]?(?:这[些样]|这么多|[好齐完])了?[，,\s]{0,3}(?=[一总合共计]))?(?:[一总合]?[共计]|是|(?:好的?|行|可以|确定|[打写买][多少错]了)[，,])?(?<sum>\d+)(?!\d)[元块]?(?:[对是][吧吗]|没错吧|对不对|(?<=[，,共计是]\d+[元块]?))(?:[，,]不[改变换]了?)?[?？。]?\s*$/u

/** 跟建国一样 and 同大宝, whoever has spoken since he ordered */
const repeatsOther: HintsAtBet = ({ nickname, text }, { ordered }) =>
  sendersOf(ordered).some((name) => {
    const named = name === nickname ? text : text.replace(inStandardCharacters(name), '老王')
    return named !== text && named.search(EARLIER_ORDER) >= 0
  })

/** 今晚跟老赵，他昨天中了 and 别跟他，跟我上次的, whatever they played. But 我跟老赵 are two, and 今晚跟老赵，去喝酒 tells of the evening. */
const followsBets: HintsAtBet = ({ text }) => {
  if (text.length > LONGEST_LINE || !FOLLOWS_BETS.test(text)) return false
  const beside = text.replace(FOLLOWS_BETS, '')
  return WINS.test(beside) || !(holdsWordOfDailyLife(beside) || beside.includes('不一样'))
}
const WINS = /中了|赢|准/u
const FOLLOWS_BETS = new RegExp(
  `(?<![^，,。！!])\\s*(?:今[晚天])?就?跟(?:${PERSON}走?|我?${LAST_TIME}的)(?=\\s*(?:$|[，,。！!]))`,
  'u',
)

/** 就是要两份 confirms what was sent twice, but below a single order it wants one more. */
const wantsTwice: HintsAtBet = ({ nickname, text, ...said }, { senders, asked, placeIn, saidAt }) => {
  if (text.length > LONGEST_LINE || !text.includes('两') || !IS_TWICE.test(text)) return false
  const sent = [...senders].flatMap(([place, sender]) => (sender === nickname ? [saidAt(place).trim()] : []))
  const above = placeIn(said) - 1
  const isOfOrder = senders.has(above) || asked.has(above) || !holdsWordOfDailyLife(saidAt(above))
  return sent.length > 0 && new Set(sent).size === sent.length && isOfOrder
}

/** 两边都一样 and 三边一样，480 where he has ordered for fewer draws */
const playsMoreDraws: HintsAtBet = ({ nickname, ...said }, { ordered, placeIn, saidAt }) => {
  const { count } = SAME_FOR_DRAWS.exec(saidAt(placeIn(said)))?.groups ?? {}
  if (count === undefined) return false
  const own = ordered.filter((order) => order.nickname === nickname && placeIn(order) < placeIn(said))
  return own.length > 0 && new Set(own.map(({ region }) => region)).size < (count === '三' ? 3 : 2)
}
const SAME_FOR_DRAWS = /^[\s那就我]*(?<count>[两三])边[都也全]?(?:一样|[要买写来打])/u

const HINTS = [
  pricesOpenOrder,
  isPricedBelow,
  changesOrder,
  turnsOrderAbove,
  tellsWrongSum,
  repeatsOther,
  followsBets,
  wantsTwice,
  playsMoreDraws,
]

export const hintsAtBet: HintsAtBet = (said, talk, isOpen) => HINTS.some((hints) => hints(said, talk, isOpen))
