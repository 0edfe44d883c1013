import { isSelectionToken } from '../../evidence/evidence-token'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { CONFIRMS, KEEPS_BOOKS, NAMES_DRAW, SPEAKS_OF_RECEIPT } from '../../intake/remarks-on-orders'
import { OF_DAILY_LIFE } from '../../language/bare-bets'
import { DRAW_SAID } from '../../language/draws'
import { TITLE, TITLES } from '../../language/leads'
import { countWhile, grouped, mapped } from '../../language/lists'
import { inOneWriting } from '../../language/one-writing'
import { refusesOrder } from '../../language/refusal-leaning'
import type { PastedRange } from '../../language/source-text'
import { matching } from '../../language/source-text'
import { CANCELS, OTHER_DAY, REFUSING_PICTURES, turnsOtherOrder } from '../../language/talk'
import { PLAY_BEGINS, PLAY_NAME } from '../../language/written-plays'
import { NUMBER_FROM_ELEVEN, ONE_TO_NINE } from '../../language/written-prices'
import { LAST_NUMBER } from '../../numbers/draw-numbers'
import { hanNumeralValue } from '../../numbers/han-numerals'
import { HOLDS_ZODIAC, ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { NAMED_LIKE_SIGN, playedBy } from '../messages/bets-of-persons'
import { COUNTED, countedAmong, includesBet, isNamed, namesDrawOrPlay, namesOfPlay } from '../messages/remarks-on-bets'
import type { SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { placeOf } from '../source-positions'

const NUMBER_OR_SIGN = `(?:[${ZODIAC_TEXT}]|[0-4]\\d号?)`

interface Message {
  readonly envelopeId: string
  readonly nickname: string
  readonly sourceRange: PastedRange
  readonly text: string
  readonly sentAtMinute: number
  readonly booked: readonly SemanticOrder[]
}

/** An answer with the orders above it that it refuses. */
export interface Refusal extends Message {
  readonly refused: readonly SemanticOrder[]
}

/** 没写，过时间了, 龙满了: what somebody else than the player says to orders that he does not take. */
export function refusalsIn(session: SemanticRecognitionSession): readonly Refusal[] {
  const { orders, orderGroups, semanticMessageHeadings: headings, sourceText } = session
  const ofMessages = grouped(orders, (order) =>
    countWhile(headings, ({ sourceRange }) => sourceRange.start <= placeOf(order).start),
  )
  const messages = mapped(headings, ({ nickname, sourceRange }, place) => {
    const text = withSidesCounted(
      inOneWriting(sourceText.slice(sourceRange.start, sourceRange.end)).replace(QUOTED_LINES, '$1 '),
    )
    return {
      envelopeId: orderGroups[place]?.id ?? '',
      nickname,
      sourceRange,
      text,
      sentAtMinute: minuteIn(sourceText.slice(headings[place - 1]?.sourceRange.end ?? 0, sourceRange.start)),
      booked: ofMessages.get(place + 1) ?? [],
    }
  })
  return messages.flatMap((message, place) => {
    const before = messages.slice(Math.max(0, place - MOST_BETWEEN), place)
    const { start, end } = message.sourceRange
    const answer = asLimit(withRowsNamed(message, before), sourceText.slice(start, end), before)
    if (answer.booked.length > 0 || answer.text.length > LONGEST_ANSWER) return []
    const refusedAbove = refuses(answer, before) ? refusedBy(answer, before, sourceText) : []
    // 不收了，二中二满了 below an order says nothing to the next one, but 封盘 does.
    const isClosed = refusedAbove.length === 0 || !/不[收接]|满/u.test(answer.text)
    const refused = [
      ...refusedAbove,
      ...(isClosed ? orderedTooLate(answer, messages.slice(place + 1, place + MOST_BETWEEN)) : []),
      ...playedOtherwise(answer, before, messages[place + 1]),
      ...agreedOtherwise(answer, before, messages[place + 1]),
      ...answeredOtherwise(answer, messages[place - 1], messages[place + 1]),
    ]
    // Whoever grants 20 does not play them.
    const granted = answer.booked === message.booked ? [] : message.booked
    return refused.length > 0 ? [{ ...answer, refused: [...refused, ...granted] }] : []
  })
}

/** 2不收 below 1、05各10 and 2、17各20 refuses the second row, where no 02 is played. */
function withRowsNamed(message: Message, before: readonly Message[]): Message {
  const { text = '', booked = [] } = before.findLast((other) => other.booked.length > 0) ?? {}
  const isPlayed = (number: string): boolean => booked.some(({ selections }) => selections.includes(`0${number}`))
  if (message.booked.length > 0 || text.match(ROW)?.length !== booked.length) return message
  const inWords = (row: string) => (isPlayed(row) ? row : `第${ONE_TO_NINE.charAt(Number(row) - 1)}条`)
  return { ...message, text: message.text.replace(NAMED_ROW, inWords) }
}
const ROW = /^ *(?:[1-9][.、)）]|[①-⑩])/gmu
const NAMED_ROW = /(?<![\p{L}\d])[1-9](?=[、不没满爆超收写])/gu

/** 500可以，1000不行, 收到一半 and 减半 below 平特鸡1000, 17写20 below 05 17各50 and 鸡写50 狗写100 take less, if their sender plays nothing himself. */
function asLimit(message: Message, said: string, before: readonly Message[]): Message {
  const phrases = said.replace(SUM_IN_WORDS, (sum) => `${hanNumeralValue(sum)}`).split(BETWEEN_GRANTS)
  const isPlayer = hasOrdered(message.nickname, before) || /跟(?!你)/u.test(said)
  const [bet = '', least] = (phrases.at(-1) ?? '').split(LEAST_STAKE)
  const isTooLow = (order: SemanticOrder) =>
    (order.amountPerSelection ?? Infinity) < Number(least) && isNamed(playedIn(order), betsIn(bet))
  const isRefused = before.findLast(({ booked }) => booked.length > 0)?.booked.some(isTooLow)
  if (isRefused && !isPlayer) return { ...message, text: '不收', booked: [] }
  if (least && phrases.length === 1) return { ...message, text: '' }
  const grants = phrases.map((phrase) => GRANTED_STAKE.exec(phrase)).filter((grant) => grant !== null)
  // 各50 may also be the price of what its sender plays himself.
  const isPrice = /[各每]/u.test(grants[0]?.[0] ?? '') && !takesOrders(message.nickname, [...before, message])
  if (isPlayer || isPrice) return message

  const isLess = grants.some(({ groups: { bet = '', stake = '' } = {} }) => {
    const isMeant = (order: SemanticOrder) => isNamed(playedIn(order), betsIn(bet))
    const last = before.findLast(({ booked }) => booked.some(isMeant))
    // 09 21可以 below 09 21各300 takes both.
    const isTaken = (selection: string) => selection === stake || bet.includes(selection)
    if (last?.booked.some(({ selections }) => selections.includes(stake) && selections.every(isTaken))) return false
    return last?.booked.filter(isMeant).some(({ amountPerSelection, selections }) => {
      if (selections.includes(stake)) return true
      // 100，收你90 below 平特鸡100 takes it all, for less.
      const whole = amountPerSelection ?? 0
      return stake.endsWith('半') || (Number(stake) < whole && !phrases.includes(`${whole}`))
    })
  })
  const bets = grants.map(({ groups: { bet = '' } = {} }) => bet.replaceAll(' ', '、')).join('、')
  return isLess ? { ...message, text: `${bets}只写50`, booked: [] } : message
}
const BETWEEN_GRANTS = /[，,。]|(?<=\d0收|[写收接]\d{1,6}[元块]?)(?:\s+|(?=\p{L}[写收接]\d))/u

const betsIn = (said: string) =>
  scanOrderEvidence(said).filter((token) => isSelectionToken(token) || namesDrawOrPlay(token))

/** 最低20起 below 05各10. But 平特50起 takes it. */
const LEAST_STAKE =
  /(?:最[低少]|至少|起步价?|(?<![\d点:])(?=\d+[元块]?起))[写打买下]?\s?(\d+)[元块]?(?:起[步打写]?)?[的哦啊]?\s*$/u
const SUM_IN_WORDS = /[一二两三四五六七八九]?[十百千]/gu
/** 「老王：05 17各10 and more lines」 above 不收: all that 老王 has ordered. What stands above 李四的不收 is not refused by it. */
const QUOTED_LINES = /「([^\s:：」]{1,24})[:：][^\n」]*\n[^」]*」[\s-]*|^.*\n(?=\p{L}{2,4}的不[收写要接]了?\s*$)/su
/** But 收到17 takes a number, 收到50 tells what was paid, and 收到1 is nothing but the order. */
const GRANTED_STAKE = matching('u')`
  ^\s*(?:今[天日晚]的?|只有|就)?(?<bet>(?:平特?|特[肖码])?[${ZODIAC_TEXT}]+|[红蓝绿]波|${PLAY_NAME}|(?:\d\d ){0,9}\d\d?(?!\d)号?|)(?:[一每单这][组个注条])?\s?(?:还?(?:可以|能)?再?|[给帮]你|我(?:这边)?)
  (?:
    (?!收[到了]\d)[各只就]?(?:[写收吃食接减剩][到得了]?下?你?|最[多高][能可]?以?[写收吃食接]?|封顶|上?限|(?<=就)|只能|[不别]要?能?超过?|控制在)各?\s?
    (?=一?半|[1-9]\d*[05]\b|[2-9]\b)
    |(?=\d+[元块]?(?:可以|行|封顶|能?收|能写|[以之][内下]))|(?<!\S)[各每]个?
  )
  (?<stake>\d+|一?半)[元块]?(?:能?收|能写|[以之][内下]|额度)?(?:可以|行|封顶)?[了吧啊哈]?\s*$
`

/** 收前两条 takes only these, 收05 17各10，其他不收 is 05 17各10收了，其他不收, and 上面那个不收，下面的收 tells the first from the last. */
const withSidesCounted = (text: string): string =>
  text.includes('上面') && text.includes('下面')
    ? text.replace(SIDE, (_, side, counted = '个') => (side === '上' ? '前' : '后') + counted)
    : text.replace(TAKES_COUNTED, '只收$<counted>').replace(TAKES_BEFORE_REST, '$1收了')
const TAKES_BEFORE_REST = /^[写收]到?了?\s?([^，,]*\d[^，,]*)(?=[，,](?:其[他余它]|别的|剩))/u
const SIDE = /([上下])面([那这]?\p{Script=Han}?[个条单])?的?/gu
const TAKES_COUNTED = new RegExp(`^[写收]?到?了?(?<counted>${COUNTED.source})(?:[写收]到?了?)?(?=\\s*$)`, 'u')

function minuteIn(head: string): number {
  const [, hour, minute] = /(\d?\d):(\d\d)/u.exec(head) ?? []
  return Number(hour) * 60 + Number(minute)
}

/** A bookkeeper answers what was said last. */
const MOST_BETWEEN = 50
const LONGEST_ANSWER = 100

function refuses({ nickname, text }: Message, before: readonly Message[]): boolean {
  const isAnswer =
    !ASKS_IF_CLOSED.test(text) &&
    !(
      (SPEAKS_OF_HIMSELF.test(text) || (hasOrdered(nickname, before) && WITHDRAWS.test(text))) &&
      !takesOrders(nickname, before)
    ) &&
    before.some((message) => message.booked.length > 0)
  if (!isAnswer) return false

  const last = before.at(-1)
  // 没有52这个号 below 40 52各10
  const slips = text.match(/(?<!\d)[5-9]\d(?=[^\d，,]*号)/gu) ?? []
  const isOfLast = () =>
    before.some((message) => message.booked.length === 0 && slips.some((number) => message.text.includes(number))) ||
    (last?.booked.length === 0 &&
      ((ASKS_TO_CHANGE.test(last.text) &&
        turnsOtherOrder(last.text) &&
        KEEPS_ORDER.test(text.replace(NO_REFUND, ''))) ||
        ((ASKS_OF_OTHER.test(last.text) ? DENIES_ONLY : DENIES_YOURS).test(text) &&
          !hasOrdered(last.nickname, before)) ||
        (SHOWS_NO_BET.test(last.text) && ASKS_FOR_TEXT.test(text)) ||
        (ASKS_FOR_REST.test(last.text) && HAS_NO_MORE.test(text) && takesOrders(last.nickname, before)) ||
        (ASKS_IF_DRAWN.test(last.text) && /^开[奖了]*\s*$/u.test(text))))
  const names = sendersOf(before)
  // 鸡不收，狗收到 takes as much as it refuses.
  const said = TAKES.test(text) ? [text, ...answersIn(text, names)] : [text]
  return said.some((answer) => isRefusal(answer, names)) && !isOfLast()
}

/** 截了没, 封盘了吗, 撤了什么: whoever asks refuses nothing. */
const ASKS_IF_CLOSED = /^[^，,。\n]{1,6}了(?:没有?|[吗么啥]|什么)[啊呀呢]?[?？]*\s*$/u

const takesOrders = (name: string, sent: readonly Message[]): boolean =>
  KEEPS_BOOKS.test(name) ||
  sent.some(({ nickname, text, booked }) => nickname === name && booked.length === 0 && SPEAKS_OF_RECEIPT.test(text))

/** 我不写，最近穷, 我跳完舞再写. But 我不写这个 refuses. */
const SPEAKS_OF_HIMSELF = /^(?:今[天晚日])?我(?!.*[这那你收接先]).{0,8}[不再]写(?!不)/u

/** 取消 from one of the players takes back his own order, whoever has ordered since. */
const WITHDRAWS = /^[^收写记]*(?:取消|撤|作废|不[要买玩])[^收写记]*$/u

export const sendersOf = (sent: readonly { readonly nickname: string }[]): readonly string[] => [
  ...new Set(sent.map(({ nickname }) => nickname)),
]

const ASKS_TO_CHANGE = new RegExp(`${CANCELS.source}|[改换减]|[去划拿]掉`, 'u')
/** 晚了 or 取消了 below 撤单, 封了，换不了, 不行，已经报上去了: the order stands. */
const KEEPS_ORDER = /^(?!.*[写收记录登接撤退删算]).*(?:[晚迟封截]|来不及|过了|不[行能可]|取消|[改换]不|报[上出]|问)/su
/** 看不清，打字吧 below a picture, 啥号，再发一遍 below 昨天那几个号, 你自己写出来，我不猜 below 跟梅姐一样 */
const SHOWS_NO_BET = /^\s*\[\p{L}+\]\s*$|昨.{0,6}[号样]|^[我也买打要]*(?:同上|[跟和同照按][^\s\d]{1,8}一样)的?\s*$/u
const hasOrdered = (name: string, sent: readonly Message[]): boolean =>
  sent.some(({ nickname, booked }) => nickname === name && booked.length > 0)
/** 没 below 来晚了没. But below 收到没 it refuses. */
const ASKS_OF_OTHER = /^(?!.*[收写登记录报接赶及能可上]).*[没吗么嘛][?？]*\s*$/u
const DENIES_ONLY = /^\s*(?:还?没有?[过晚]?|不晚)[呢呀啊哦]?\s*$/u
/** 没看到你的 below 帮我看下写进去没有 says nothing of the orders of others. */
const DENIES_YOURS = /^\s*没\p{L}{0,4}你的/u
/** 没了 below the 还有吗 of the keeper. But whoever asks the keeper so is refused. */
const ASKS_FOR_REST = /还有(?:[吗么谁]|没有?)[?？]?\s*$/u
const HAS_NO_MORE = /^\s*我?没有?了?[啊哦呀]?\s*$/u
/** 开了 tells it to whoever has asked. */
const ASKS_IF_DRAWN = /开[奖了]{0,2}(?:没|吗)/u
const ASKS_FOR_TEXT = /^(?!.*没).*(?:[看听]不|打字|文字|[再重][发写]|写(?:出来|清)|猜)/su

/** 截了覃叔, 平特鸡50截了 and 香港截了 say no more than 截了, and 今天的退不了哦 keeps the order. */
const isRefusal = (said: string, names: readonly string[]): boolean =>
  [said, withoutNames(said, names), said.replace(REPEATED_BET, '')].some((answer) =>
    refusesOrder(answer.replace(NO_REFUND, '').replace(REFUSED, '不收，')),
  )
const REPEATED_BET = new RegExp(`^(?:[^，,。]*[各每号尾=${ZODIAC_TEXT}]\\s?\\d+[元块米]?|${DRAW_SAID}的?)`, 'u')
/** ❌, 香港今晚没开, 好，除了鸡, 除了三中三都收到, 除了小明都收到 without the name. But 除了鸡还有什么 asks for more. */
const REFUSED = new RegExp(
  `[${REFUSING_PICTURES}]+|(?<=${DRAW_SAID})今[天晚]没开(?=[啊哦的]?\\s*$)|除了?(?=(?:[\\d${ZODIAC_TEXT}]|${PLAY_NAME}|[的外]?[都全])(?!.*还))`,
  'u',
)
/** And 没有60号 tells of a slip, 红包就不收了 of a gift. */
const NO_REFUND =
  /[退撤]不[了到得成]了?|不[能给得]?退了?|[没哪]有?[5-9]\d号?|(?:红包|利[是市]|礼物?|[烟酒茶]叶?)\p{L}{0,3}不[收要]了?|不[收要]你?的?(?:红包|利[是市]|礼)/u

/** 封 above 忘了打 18号50, 今晚兔满了 above 平特兔50, and nobody takes it all the same. 收到 tells nobody for which draw. */
function orderedTooLate({ nickname, text, sentAtMinute }: Message, later: readonly Message[]) {
  // An earlier time is one of the next day.
  const isOther = (message: Message) => message.nickname !== nickname && !(message.sentAtMinute < sentAtMinute)
  return text.split(PAUSE).flatMap((said) => {
    if (!CLOSES.test(said)) return []
    const taken = later.findLastIndex((message) => message.nickname === nickname && answersOrders(message))
    const open = (NAMES_DRAW.test(said) ? later : later.slice(taken + 1)).filter(isOther)
    const ordered = open.flatMap((message) => message.booked)
    // But 封了，香港还收
    return ordersNamedIn(said, ordered, ordered) ?? (/[还只]/u.test(text) ? [] : ordered)
  })
}

/** 香港对吧, 陈姐二中二？, 老的？ and 哪个盘 between orders that are played otherwise and the 对 or 老澳 of their sender, 陈姐香港50收到 below them */
function playedOtherwise({ text: said }: Message, before: readonly Message[], next?: Message) {
  const speaksOfPlay = (words: string) => WRITTEN_FOR_DRAW.test(words) || ASKS_FOR_PLAY.test(words)
  const called = speaksOfPlay(said) ? undefined : sendersOf(before).find((name) => nameIn(said, name))
  const text = called === undefined ? said : withoutNames(said, [called]).replace(CALLED, '')
  const isWritten = WRITTEN_FOR_DRAW.test(text)
  const reply = isWritten ? { nickname: called ?? before.at(-1)?.nickname, text: '', booked: [] } : next
  if (reply?.booked.length !== 0 || (reply === next && !ASKS_FOR_PLAY.test(text))) return []
  const others = before.findLastIndex(({ nickname }) => nickname !== reply.nickname) + 1
  const own = called ? before.filter((message) => message.nickname === called).slice(-1) : before.slice(others)
  const [told = [], asked = []] = [reply.text, text].map((words) =>
    scanOrderEvidence(
      words.replace(SHORT_NAME, (name) => FULL_NAMES.find((full) => full.includes(name)) ?? name),
    ).filter(namesDrawOrPlay),
  )
  const named = told.length > 0 ? told : asked
  const isMeant = ({ selections }: SemanticOrder) =>
    !HOLDS_ZODIAC.test(text) || selections.some((bet) => text.includes(bet))
  const ordered = own.flatMap((message) => message.booked.filter(isMeant))
  const isPlayedSo = (order: SemanticOrder) => named.every((token) => includesBet(playedIn(order), token))
  // 平特吗 behind 特码05各10 and 平特蛇100 asks only about the last, and 鸡是平特吗 about the 鸡.
  const isOfLast = named === asked && named.every(({ kind }) => kind === '玩法') && ordered.slice(-1).some(isPlayedSo)
  // 香港收到 takes what was ordered there, whoever has ordered below it.
  const isTaken = text.endsWith('收到') && !called && before.some((message) => message.booked.some(isPlayedSo))
  return isOfLast || isTaken ? [] : ordered.filter((order) => !isPlayedSo(order))
}
const CALLED = /^[@\s，,:：]+/u

/** 狗吗, 陈姐是500吧, 一共50吧, 明天的？ and 要取消吗 between an order that says otherwise and the 对 of its sender */
function agreedOtherwise({ nickname, text }: Message, before: readonly Message[], next?: Message) {
  const own = before.filter((message) => message.nickname === next?.nickname)
  const last = own.at(-1)
  const isAgreed = next?.booked.length === 0 && CONFIRMS.test(next.text)
  if (!last || !isAgreed || last.nickname === nickname) return []
  const asked = ASKS_IF_SO.exec(withoutNames(text, [last.nickname]).replace(CALLED, ''))?.groups
  const { sign = '', sum = '' } = asked ?? {}
  const ordered = own.flatMap((message) => message.booked).reverse()
  let cost = 0
  const costs = ordered.map(({ totalAmount }) => (cost += totalAmount ?? 0))
  const stakes = last.booked.map(({ amountPerSelection }) => amountPerSelection)
  // 一共 may count what he still owes.
  const isTold = text.includes('共') ? Number(sum) > cost : stakes.includes(Number(sum))
  const isSaid = sum ? isTold || costs.includes(Number(sum)) : sign !== '' && last.text.includes(sign)
  return asked === undefined || isSaid ? [] : last.booked
}
const ASKS_IF_SO = new RegExp(
  `^(?:就?是|[打买写])?(?:(?<sign>[${ZODIAC_TEXT}])|(?:[一总]?共)?(?<sum>[5-9]\\d|\\d{3,})[元块]?|${OTHER_DAY}的?|要?(?:取消|撤单?)了?)[对是]?[吧吗嘛么?？]+\\s*$`,
  'u',
)

const FULL_NAMES = ['新澳', '老澳', '香港', '平特']
const SHORT_NAME = /(?<![^\s，,是打买要])[新老港平](?=的|[吗吧嘛么?？]|\s*$)/gu
const PLAY = `(?:${DRAW_SAID}|[新老平]|平特|特[肖码]|(?:${PLAY_BEGINS})[肖尾二三]?)的?`
/** But 三中三还收吗 asks for more. */
const ASKS_FOR_PLAY = new RegExp(
  `^[${ZODIAC_TEXT}]*[是打买写要]?(?:${PLAY}(?:还是${PLAY}[吗呢]?|[${ZODIAC_TEXT}\\d .,，、各每]{0,30}[元块]?[对是]?[吗吧嘛么?？])|(?:[哪啥]|什么)[个种一]?(?:盘|彩|玩法)的?)[吗呢?？]*\\s*$`,
  'u',
)
const WRITTEN_FOR_DRAW = new RegExp(
  `^(?:(?:[给帮]你|你的)?[写记报下][到在成了]?${DRAW_SAID}[了的](?<!^.{0,3})|${DRAW_SAID}\\s?(?:\\d+[元块]?\\s?)?收到)\\s*$`,
  'u',
)
const playedIn = (order: SemanticOrder) => [order.region, ...namesOfPlay(order.betType), ...order.selections]

/**
 * 确定？ between an order and the 算了 of its sender, and 一个50还是一共50？ between 26 38 50元 and 26 38各25, or 一共: what is told again
 * stands for what was asked about.
 */
function answeredOtherwise({ text }: Message, order?: Message, reply?: Message): readonly SemanticOrder[] {
  if (!order || order.nickname !== reply?.nickname) return []
  if (reply.booked.length === 0 && ASKS_IF_MEANT.test(text) && DENIES.test(reply.text)) return order.booked
  const isAsked = ASKS_WHAT_IS_MEANT.test(text)
  const cost = order.booked.reduce((sum, { totalAmount }) => sum + (totalAmount ?? 0), 0)
  if ((isAsked || /^[一总]?共\d/u.test(text)) && FOR_ALL.test(reply.text) && !reply.text.includes(`${cost}`))
    return order.booked
  const betOf = ({ region, betType, selections }: SemanticOrder) => [region, betType, ...selections].join(' ')
  const toldAgain = new Set(isAsked ? reply.booked.map(betOf) : [])
  return order.booked.filter((bet) => toldAgain.has(betOf(bet)))
}
/** But 还要吗 asks for more, and whoever says 不改了 stands by it. */
const ASKS_IF_MEANT =
  /^[你真的那这个单条都是]{0,6}(?:[确肯]定|[要写买记打下收]{1,3}|要不要[写买打记]?)(?:了?吗?[?？吗]|(?<=不要.?))\s*$/u
const DENIES = /^\s*(?:那|还是|先)*(?:算了|不(?!.?[改换变]|[急错好]))/u
const FOR_ALL = /^(?:不[是对]?[，,])?(?:[一总]?共|合计|加起来|[两三]个(?:一起|一共))/u
const ASKS_WHAT_IS_MEANT = matching('u')`
  ^(?!.*(?:还(?!是)|再[来买加要]|别的|其他))(?=.*[\d各共错多少]).*(?:[?？吗吧]|还是.+|多少)\s*$
  |[再重]新?[发写打报]一?[次遍下]
`

const CLOSES = matching('u')`
  ^[^\p{L}\d]*(?:已经?|都|今[晚天日]的?|现在|[后下]面的?|${DRAW_SAID}|${NUMBER_OR_SIGN}){0,9}
  (?:封[盘单]?[了线]?|以下[都全]?(?:无效|不算|作废|不收)|停(?:止?[收接]单?|止下注)了?|截[单止]?了?|不[收接]了|(?<=${NUMBER_OR_SIGN}都?)满了)
  (?!\p{L}|\s*[?？])
`

const answersOrders = ({ text }: Message): boolean => SPEAKS_OF_RECEIPT.test(text) || /\d/u.test(text)

/** All that the answer is said to, or only what it names: 老澳的不收，新澳写了, 17满了, 小骆的收了，秀琴晚了没写. */
function refusedBy(answer: Message, before: readonly Message[], sourceText: string): readonly SemanticOrder[] {
  const { nickname, text, sentAtMinute } = answer
  // 哎呀晚了一步 below the 收到 of another: whoever comes only now, or plays himself, speaks of himself.
  const isNew = !KEEPS_BOOKS.test(nickname) && before.every((message) => message.nickname !== nickname)
  const isPlayer = isNew || (/^[^收写]*[晚迟]了[^收写]*$/u.test(text) && hasOrdered(nickname, before))
  const isReceipt = (message: Message) => RECEIPT.test(withoutNames(message.text, sendersOf(before)))
  const justSaid = before.at(-1)
  const lastAnswer = before.findLastIndex((message, place) =>
    message.nickname === nickname
      ? answersOrders(message)
      : message.booked.length === 0 &&
        ((ASKS_FOR_MORE.test(message.text) && !asksForOwn(message, before[place - 1])) ||
          (isPlayer && isReceipt(message))),
  )
  const ordered = before.flatMap(({ booked }) => booked).filter((order) => order.nickname !== nickname)
  const open = before.slice(lastAnswer + 1).flatMap(({ booked }) => booked)
  const names = sendersOf(ordered)
  const answers = answersIn(text, names).map((said) => {
    const ofPerson = playedBy(said, open, sourceText, (order) => placeOf(order).start)
    const own = ofPerson && open.filter((order) => ofPerson.includes(order) !== TAKES_ONLY.test(said))
    const named = (NAMED_LIKE_SIGN.test(said) ? own : undefined) ?? ordersNamedIn(said, ordered, open) ?? own
    return { said, named, isRefusal: isRefusal(said, names) }
  })
  const speaksOfLater = ({ said }: { readonly said: string }): boolean => OF_LATER_ORDERS.test(said)
  const refusing = answers.filter((answer) => answer.isRefusal && !speaksOfLater(answer))
  const taking = answers.filter((answer) => !answer.isRefusal && TAKES.test(answer.said))
  const naming = refusing.filter(({ named }) => named)
  // 写了，今晚不收了, 截止了，后面发的都不算, and long after the last order also 封了
  const isGeneral =
    [...taking, ...answers.filter(speaksOfLater)].some(({ named }) => !named) ||
    (sentAtMinute - (before.findLast(({ booked }) => booked.length > 0)?.sentAtMinute ?? 0) > LONGEST_WAIT_MINUTES &&
      refusing.every(({ said }) => CLOSES.test(said)))
  if (naming.length === 0 && (isGeneral || !isRefusal(text, names))) return []

  // 05收了，另外一个没有 takes only one number of 05 17各50.
  const isTaken = (order: SemanticOrder, said: string): boolean =>
    new Set(order.selections.map((selection) => said.includes(selection))).size === 1
  const others = ordered.filter(
    (order) =>
      !(OF_LAST_MESSAGE.test(text) && order.groupId !== ordered.at(-1)?.groupId) &&
      !taking.some(({ named, said }) => named?.includes(order) && isTaken(order, said)),
  )
  return (
    naming.length > 0 ? naming : [...refusing.filter(({ said }) => TO_ALL.test(said)), ...refusing].slice(0, 1)
  ).flatMap(({ said, named = others }) => {
    const last = named.at(-1)
    // Whoever refuses a number or says 你们 speaks to all, and else to the last one.
    const isOfBet = named !== others && !NAMES_DRAW.test(said)
    const isToAll = isOfBet || (TO_ALL.test(said) && !/这[单条注]/u.test(text))
    const isMeant = ({ nickname, groupId }: SemanticOrder) =>
      isToAll || (text.includes('这条') ? groupId === last?.groupId : nickname === last?.nickname)
    const refused = named.filter((order) => open.includes(order) && isMeant(order))
    // What was answered before stays as it is, unless this very order is said not to be written, or 狗满了 is added to 收到.
    const isOfOrder =
      OF_THIS_ORDER.test(said) ||
      (justSaid?.nickname === nickname && justSaid.booked.length === 0 && TAKES_BACK_RECEIPT.test(said)) ||
      // 权哥先把上周的结了吧 below the 好，权哥160 of another
      (nameIn(said, last?.nickname ?? '') && !(isNew && before.some(isReceipt))) ||
      (isOfBet && justSaid?.nickname === nickname && !(sentAtMinute - justSaid.sentAtMinute > LONGEST_WAIT_MINUTES))
    return refused.length === 0 && isOfOrder ? named.filter(({ groupId }) => groupId === last?.groupId) : refused
  })
}

/** 收到, 好，160 */
const RECEIPT = /^\s*(?:收到了?(?!\p{L})|好的?[，,\s]*\d+[元块]?\s*$)/u

const BEFORE_LIST = new RegExp(`(?<=${PLAY_NAME})\\s+(?=\\d)`, 'gu')
/** 阿珍 stands apart in @阿珍 过了不收, 三中三05 in 收到 三中三 05 17 29, 22 in 22今天太多人买，写不了, and what refuses in 你上次还欠300，清了再写. */
function answersIn(text: string, names: readonly string[]): readonly string[] {
  const answers: string[] = []
  for (const phrase of text.replace(BEFORE_LIST, '').split(PAUSE)) {
    const last = answers.at(-1) ?? ''
    const isOpen = last !== '' && !isRefusal(last, names) && !TAKES.test(last)
    if (isOpen) answers[answers.length - 1] = `${last}${isRefusal(phrase, names) ? '，' : ' '}${phrase}`
    else answers.push(phrase)
  }
  return answers
}

/** 老澳26 names the bets on 26 for that draw, 小骆 all of his, 连肖 those on linked signs, 波色 those on colours, and 前两条 the first that are open. */
function ordersNamedIn(answer: string, ordered: readonly SemanticOrder[], open: readonly SemanticOrder[]) {
  const senders = ordered.map(({ nickname }) => nickname).filter((nickname) => nameIn(answer, nickname))
  const said = withoutNames(answer, senders)
  const isCounted = COUNTED.test(said)
  const bets = said
    .replace(isCounted ? COUNTED : LIMIT, '')
    .replace(LINKED_PLAYS, (_, of) =>
      of === '码' ? ' 三中三 二中二 三中二 特串 ' : ` 二连${of} 三连${of} 四连${of} 五连${of} `,
    )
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

const LINKED_PLAYS = /(?<![二两三四五\d])连([肖码尾])/gu

/** 只收小米的, 只能写小米的 */
const TAKES_ONLY = /只[能给]?[写收接做记]到?了?(?!\p{L}{0,2}\s?[\d半])/u
const NUMERAL = new RegExp(NUMBER_FROM_ELEVEN, 'gu')

export const withoutNames = (said: string, names: readonly string[]): string =>
  names.reduce((left, name) => left.replace(nameIn(left, name) ?? '', ''), said)

/** 廖二伯 is called 二伯, 阿伟水产 阿伟, and 阿强 强哥. */
function nameIn(text: string, nickname: string): string | undefined {
  const name = nickname.replace(TITLES_AROUND, '')
  const titled = text.includes(name) ? [...IN_FRONT, ...TITLES].flatMap((title) => [title + name, name + title]) : []
  const names = [nickname, nickname.slice(-2), nickname.slice(0, 2), ...titled]
  return names.find((known) => /\p{L}{2}/u.test(known) && text.includes(known))
}
const IN_FRONT = '阿小老'
const TITLES_AROUND = new RegExp(`^[${IN_FRONT}]|${TITLE}$`, 'gu')

const PAUSE = /[，,。；;！!\s]+/u
const TO_ALL = /以上|全|你们|大家|各位|后面|其[他余它]|剩下|别的|都(?!说)|今[晚天日]\P{N}{0,4}不[收写接](?![了你他她])/u
/** 封盘了，这个不收. But 这单 may be all that he has sent, and 这个点不收了 speaks of the time. */
const OF_LAST_MESSAGE = /^(?!.*[都全]).*这一?[个注条]我?[不没写收晚迟过超]/u
/** 没写上, 这单不收 */
const OF_THIS_ORDER = /[没忘漏](?!赶)|[这那刚]\P{N}{0,3}[单条注]|退/u
/** 哦不好意思，已经封了 below his own 收到 */
const TAKES_BACK_RECEIPT = /不好意思|抱歉|对不[起住]|^[哦啊哎]?不对/u
/** 来得及吗 below his own order */
const asksForOwn = ({ nickname, text }: Message, above?: Message): boolean =>
  above?.nickname === nickname && above.booked.length > 0 && !NAMES_DRAW.test(text)
/** 还收吗, 现在来得及吗 */
const ASKS_FOR_MORE = /(?:还[^没]|能|可以|得及).{0,9}(?:[吗么没不?？]|(\p{L})不\1)/u
/** 只收20, 给你写20 */
const LIMIT = /(?:多|只|先|你写)\P{N}*\d.*/u

const LONGEST_WAIT_MINUTES = 10
/** 封了，后头来的不写了, 以下无效, ——封盘线—— */
const OF_LATER_ORDERS = /[后再下]\p{L}{0,4}的(?![没过晚迟])|(?:时间|[点钟])的|以下|[封盘]线/u
/** But 不给你写了 and 写清楚点 */
const TAKES = matching('iu')`
  (?<!不(?:[给帮替]\p{L}{1,2})?)[写收记录登接补都][好上下到]?了
  |(?<!没)[写收]到|有了|有效|ok|(?:可以|好的|(?<!不)行|没问题)$
  |得及|为止|^[写收](?![不了清\d])
  |(?<!明[天晚].*|[不没别等再]\p{L}?)[写收]$
  |(?<![没不]\p{L}?)[写记登]好$
  |[✓✔✅]
`
