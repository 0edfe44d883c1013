import { KEEPS_BOOKS } from '../../intake/keepers-and-players'
import { DRAW_SAID } from '../../language/draws'
import { CLOSING_TIME } from '../../language/everyday-numbers'
import { PERSON } from '../../language/leads'
import { refusesOrder } from '../../language/refusal-leaning'
import { matching } from '../../language/source-text'
import { CANCELS, REFUSING_PICTURES, speaksOfDailyLife, turnsOtherOrder } from '../../language/talk'
import { PLAY_NAME } from '../../language/written-plays'
import { HAN_NUMERALS, hanNumeralValue } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { costOf, type Exchange, type HeardMessage, hasOrdered, sendersOf, withoutNames } from './heard-messages'

/** Whether an answer refuses an order: 没写，过时间了 does, and 收到，封盘了 takes it. */
export function refuses(
  { nickname, text, sentAtMinute, isOfKeeper }: HeardMessage,
  before: readonly HeardMessage[],
): boolean {
  const closing = closingMinuteIn(text)
  if (closing > 0 && !(sentAtMinute >= closing)) return false
  const speaksOfOwn =
    SPEAKS_OF_HIMSELF.test(text) || PLAYS_NO_MORE.test(text) || (hasOrdered(nickname, before) && WITHDRAWS.test(text))
  if (ASKS_IF_CLOSED.test(text) || (speaksOfOwn && !isOfKeeper)) return false
  if (before.every(({ booked }) => booked.length === 0)) return false

  const names = sendersOf(before)
  // 鸡不收，狗收到 takes as much as it refuses.
  const said = TAKES.test(text) ? [text, ...answersIn(text, names)] : [text]
  return said.some((answer) => isRefusal(answer, names)) && !tellsOfSlip(text, before) && !deniesTalk(text, before)
}

/** 九点半截止，过时不收 in good time refuses nothing yet. */
function closingMinuteIn(text: string): number {
  const time = HOUR_AND_MINUTE.exec(CLOSES_AT.exec(text)?.[0] ?? '') ?? []
  const [, hour = 0, minute = 0] = time.map((told) => (told === '半' ? 30 : Number(told) || hanNumeralValue(told) || 0))
  return time.length > 0 ? (12 + (hour % 12)) * 60 + minute : 0
}
const CLOSES_AT = new RegExp(`^[^，,。]{0,9}?${CLOSING_TIME}(?![了的])`, 'u')
const HOUR_AND_MINUTE = new RegExp(`([\\d${HAN_NUMERALS}]{1,2})[:：点.](半|[\\d${HAN_NUMERALS}]*)`, 'u')

/** 没有52这个号 below 40 52各10 */
function tellsOfSlip(text: string, before: readonly HeardMessage[]): boolean {
  const slips = text.match(/(?<!\d)[5-9]\d(?=[^\d，,]*号)/gu) ?? []
  return before.some((message) => message.booked.length === 0 && slips.some((number) => message.text.includes(number)))
}

/** A no to what was said last, where that is no order. */
function deniesTalk(text: string, before: readonly HeardMessage[]): boolean {
  const last = before.at(-1)
  return last?.booked.length === 0 && ANSWERS_TO_TALK.some((answers) => answers(text, last))
}

const ANSWERS_TO_TALK: readonly ((text: string, last: HeardMessage) => boolean)[] = [
  (text, last) =>
    ASKS_TO_CHANGE.test(last.text) && turnsOtherOrder(last.text) && KEEPS_ORDER.test(text.replace(NO_REFUND, '')),
  (text, last) => SHOWS_NO_BET.test(last.text) && ASKS_FOR_TEXT.test(text),
  (text, last) =>
    HAS_NO_MORE.test(text) && (asksOfOther(last.text) || (ASKS_FOR_REST.test(last.text) && last.isOfKeeper)),
]

/** 截了没, 封盘了吗, 撤了什么, 晚了一步，还能写不, 你怎么不写，平时最积极的, 发什么呢你们: whoever asks refuses nothing. */
const ASKS_IF_CLOSED =
  /^[^，,。\n]{1,6}了(?:没有?|[吗么啥]|什么)[啊呀呢]?[?？]*\s*$|^[^，,。\n]{0,6}你们?(?:今[天晚])?(?:怎么|咋|为[啥何]|干嘛)[也还]?不[写买玩打](?![^，,。\n]*[我他她])|^[^，,。\n]{1,4}(?:什么|啥)呢(?:你们?)?[?？]*\s*$|还(?:[能可来赶]|行)[^，,。\n]{0,5}[不吗么没][?？]*\s*$/u

/** 我不写，最近穷, 我跳完舞再写. But 我不写这个 refuses. */
const SPEAKS_OF_HIMSELF =
  /^(?:今[天晚日])?我(?!.*[这那你收接先])(?:[今天晚就也]*不要买|.{0,8}(?:[不再]写(?!不)|不[让准][写买]))/u

/** 老婆不让买了, 戒了，不玩了, 没钱跟: nobody refuses so what others have ordered. But 鸡不买 and 不能买了 may. */
export const PLAYS_NO_MORE = matching('su')`
  ^(?!.*[\d${ZODIAC_TEXT}港澳收写记接录登报单你他她这那都全])
  .*(?:不(?:[敢想再]|打算|准备)?|没[钱心情]{1,2}|[婆公妈爸妇人里]说?不[让许准给]我?)[买玩跟赌]了?(?!\p{L}?到)
`

/** 取消 from one of the players takes back his own order, whoever has ordered since. */
const WITHDRAWS = /^[^收写记]*(?:取消|撤|作废|不[要买玩])[^收写记]*$/u
const ASKS_TO_CHANGE = new RegExp(`${CANCELS.source}|[改换减]|[去划拿]掉`, 'u')
/** 晚了 or 取消了 below 撤单, 封了，换不了, 不行，已经报上去了: the order stands. */
const KEEPS_ORDER =
  /^(?!.*(?:[写收记录登接算]|[晚迟封截满不].*[撤退删划])).*(?:[晚迟封截撤退删划]|来不及|过了|不[行能可]|取消|作废|[改换]不|报[上出]|问)/su
/** 看不清，打字吧 below a picture, 啥号，再发一遍 below 昨天那几个号, 你自己写出来，我不猜 below 跟梅姐一样 */
const SHOWS_NO_BET = /^\s*\[\p{L}+\]\s*$|昨.{0,6}[号样]|^[我也买打要]*(?:同上|[跟和同照按][^\s\d]{1,8}一样)的?\s*$/u
/** 我那单写了没, 我能欠一下吗, 来晚了没, 开了没: the answer is for him alone. But 阿强的写了没 asks for another. */
export const asksForHimself = ({ nickname, text, booked }: HeardMessage): boolean =>
  booked.length === 0 && !KEEPS_BOOKS.test(nickname) && OF_HIMSELF.test(text)
const OF_HIMSELF =
  /^(?:(?!.*(?:[收写登记录报接赶及能可上]|还有))|.*我(?![们也老家爸妈爷奶哥姐弟妹])).*(?:[吗么没嘛呢?？]|没有|(\p{L})不\1)\s*$/u
/** 没了 below the 还有吗 of the keeper. But whoever asks the keeper so is refused. */
const ASKS_FOR_REST = /还有(?:[吗么谁]|没有?)[?？]?\s*$/u
/** 上期我中了没, 封了没, 你吃饭没. But 写了没 and 钱到了吗 ask about the order. */
const asksOfOther = (text: string): boolean =>
  /^(?!.*[写收记录登报接看见妥好行钱款账包]).*(?:[吗么嘛没]|没有)[?？]?\s*$/u.test(text) &&
  (/[中开封截晚迟]/u.test(text) || speaksOfDailyLife(text))
const HAS_NO_MORE = /^\s*我?没有?了?[啊哦呀]?\s*$/u
const ASKS_FOR_TEXT = /^(?!.*没).*(?:[看听]不|打字|文字|[再重][发写]|写(?:出来|清)|猜)/su

/** 先付款, the 转了 of the player and 收到100 below it */
export function isTakenOncePaid({ answer: { nickname, text }, before, later }: Exchange): boolean {
  const order = before.at(-1)
  const reply = later.findIndex((message) => message.nickname === nickname)
  const [receipt, ...said] = later.slice(0, reply + 1).reverse()
  const cost = order && costOf(order)
  if (!cost || !receipt || !ASKS_FOR_MONEY.test(text) || !TAKES.test(receipt.text)) return false
  const isOwn = said.every((message) => message.nickname === order?.nickname && message.booked.length === 0)
  return isOwn && said.some((message) => PAYS.test(message.text)) && Number(/\d+/u.exec(receipt.text) ?? cost) >= cost
}
const ASKS_FOR_MONEY = /^(?!.*[封截停满晚退]).*[钱款付转]/u
const PAYS = /^(?!.*[不没明晚]).*(?:转|付|红包)/u

/** 截了覃叔, 平特鸡50截了 and 香港截了 say no more than 截了, and 今天的退不了哦 keeps the order. */
export const isRefusal = (said: string, names: readonly string[]): boolean =>
  [said, withoutNames(said, names), said.replace(REPEATED_BET, '')].some((answer) =>
    refusesOrder(answer.replace(NO_REFUND, '').replace(REFUSED, '，不收，')),
  )
const REPEATED_BET = new RegExp(`^(?:[^，,。]*[各每号尾=${ZODIAC_TEXT}]\\s?\\d+[元块米]?|${DRAW_SAID}的?)`, 'u')
/** 他, 我爸那个, 老王的单, 上面那个, 那单 */
const HIS = `(?:[他她]们?|[我他她][公爸妈爹娘爷奶哥姐弟妹]|我?${PERSON}|上面|刚才|(?<![^\\P{L}消撤退删要把])(?=那[个单份]))(?:[的那这][个单张条份注号]{0,2}){0,2}`
/** ❌, 小王×, 别买羊, 别给他写, 我老公的不要写, 取消他的, 香港今晚没开, 好，除了鸡, 除了小明都收到 without the name. But 除了鸡还有什么 asks for more, and that 500 in 那500别给他写 may be a loan. */
const REFUSED = matching('u')`
  [${REFUSING_PICTURES}]+|(?<!\d\s?)×(?!\s?\d)|(?<=${DRAW_SAID})今[天晚]没开(?=[啊哦的]?\s*$)|除了?(?=(?:[\d${ZODIAC_TEXT}]|${PLAY_NAME}|[的外]?[都全])(?!.*还))
  |(?:(?<![\d要]|我(?!不[准许让给][他她]))(?:[别莫]|不[要准许让用给])再?(?:买[\d号${ZODIAC_TEXT}]*(?![这那])|[给帮替让]?${HIS}再?[买写下落记玩]|[写收记接]${HIS})
    |(?:老板|${HIS})(?:说|今[天晚])?(?:[别莫]|不[要准许让用给]?)再?[写收记接买要玩](?!这)
    |(?:(?:取消|[撤退删])[了掉]?${HIS}|(?<!我)不要${HIS}(?<=[的个单份]))(?!\d)|[把帮给替]?${HIS}(?:说|[让叫]你?)?(?:取消|[撤退删]|不算)掉?)(?![^\P{L}了啊吧呢哦呀啦哒这那]|[了啊吧呢哦呀啦]*[?？])
`
/** And 没有60号 tells of a slip, 红包就不收了 of a gift, 你这5 9是忘不掉了 of a habit. */
const NO_REFUND =
  /[忘戒甩舍]不[掉了得]了?|[退撤]不[了到得成]了?|不[能给得]?退了?|[没哪]有?[5-9]\d号?|(?:红包|利[是市]|礼物?|[烟酒茶]叶?)\p{L}{0,3}不[收要]了?|不[收要]你?的?(?:红包|利[是市]|礼)/u

const BEFORE_LIST = new RegExp(`(?<=${PLAY_NAME})\\s+(?=\\d)`, 'gu')
/** 阿珍 stands apart in @阿珍 过了不收, 三中三05 in 收到 三中三 05 17 29, 22 in 22今天太多人买，写不了, and what refuses in 你上次还欠300，清了再写. */
export function answersIn(text: string, names: readonly string[]): readonly string[] {
  const answers: string[] = []
  for (const phrase of text.replace(BEFORE_LIST, '').split(PAUSE)) {
    const last = answers.at(-1) ?? ''
    const isOpen = last !== '' && !isRefusal(last, names) && !TAKES.test(last)
    if (isOpen) answers[answers.length - 1] = `${last}${isRefusal(phrase, names) ? '，' : ' '}${phrase}`
    else answers.push(phrase)
  }
  return answers
}

export const PAUSE = /[，,。；;！!\s]+/u

/** But 不给你写了 and 写清楚点 */
export const TAKES = matching('iu')`
  (?<!不(?:[给帮替]\p{L}{1,2})?)[写收记录登接补都][好上下到]?了
  |(?<!没)[写收]到|有了|有效|ok|(?:可以|好的|(?<!不)行|没问题)$
  |得及|为止|^[写收](?![不了清\d])
  |(?<!明[天晚].*|[不没别等再]\p{L}?)[写收]$
  |(?<![没不]\p{L}?)[写记登]好$
  |[✓✔✅]
`
