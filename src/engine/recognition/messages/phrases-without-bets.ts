import { isSelectionToken } from '../../evidence/evidence-token'
import { lineFeedLine } from '../../evidence/scan-text'
import { isRegion, isUnresolvedNoise } from '../../evidence/token-questions'
import { isTarget } from '../../language/bare-bets'
import { EVERYDAY_UNIT, UNIT_BUT_MONEY } from '../../language/everyday-numbers'
import { isLead, PERSON } from '../../language/leads'
import { LEANING_OF_LINE, messageLeaningOf, tellsOfDailyLife } from '../../language/message-leaning'
import { oncePerText } from '../../language/once-per'
import { matching } from '../../language/source-text'
import { holdsTalk, holdsWordOfDailyLife } from '../../language/talk'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { countsSomething, isPricedBehind, opensList, sharesPrice } from './lists-in-talk'
import { TALK_OF_GAME } from './region-headings'
import {
  asksForTerms,
  ENDS_IN_PERSON,
  holdsSelection,
  holdsTarget,
  isOnlyDraws,
  isPriced,
  isStake,
  leavesRoomForBet,
  mayBePlayOf,
  PAUSE,
  type Phrase,
  speaksOfOther,
  tokensOf,
  wordingOf,
} from './spoken-phrases'

/** 我今年57属鸡 plays no 鸡. */
export function playsNothing(phrase: Phrase, above: Phrase = [], below: Phrase = [], sent: string): boolean {
  const start = phrase[0]?.start ?? 0
  // The 今晚来 of 今晚来6-8个人 has gone as a lead.
  const [lead = ''] = sent.slice(above.at(-1)?.end, start).split(PAUSE).slice(-1)
  const named = sent.slice(start, phrase.at(-1)?.end)
  const said = lead + named
  // 我也是37, 所以 20号5块
  if (lead !== '' && isLead(lead) && /^[0-4]?\d(?:号\d+[元块])?$/u.test(named)) return false
  if (BY_WEIGHT.test(said) && [above, below].some((beside) => beside[0] && beside.every(speaksOfOther))) return true
  // 05 18，100 晚点转你 begins with the price.
  const endsOrder = BEGINS_WITH_NUMERAL.test(said) && (above.at(-1)?.tokens ?? []).some(isSelectionToken)
  const known = tokensOf(phrase.filter(({ isStrange }) => !isStrange))
  // Only who plays writes 05, 小数100, 0头各3 or 红波每个号2块.
  if (known.some(({ kind, raw }) => /玩法|彩种|撤销|否定/u.test(kind) || /^0\d/u.test(raw))) return false
  if (leavesNumberOver(phrase, below, sent)) return false
  if (ENDS_IN_PAIR.test(said) && !isOfThing(said)) return false
  if (
    /(?:[大小单双]数|[红蓝绿][波大小单双]|家[禽畜]|野兽)(?:[各每]\D{0,2})?\d|(?:\d[头尾]|[大小][单双])各\d{1,3}[元块]?(?![\d\p{L}])/u.test(
      said,
    )
  )
    return false
  if (BET_BEFORE_TALK.test(said) || (isPriced(above) && MAY_JOIN.test(said))) return false
  // 阿强 鸡 小美 狗 各50
  const strange = phrase.filter(({ isStrange }) => isStrange)
  if (strange.length > 0 && strange.every(({ said }) => isName(said)) && phrase.some(holdsSelection)) return false
  if (isLineOfTalk(sent, start) && !opensList(phrase, below[0], sent)) return true
  // 平特鸡50，狗20去接孩子. But 兔50一只卖不卖 tells what an animal costs.
  if (isPriced(above) && isPriced(phrase.slice(0, 1)) && !/\d[元块]?[钱 ]?一[只头条]/u.test(said)) return false
  return (
    !sharesPrice(phrase, sent) &&
    // The 野兽 of 野兽，大数各5 is nothing but a selection, and so is the 10号到15号 of 10号到15号，20号各5.
    !(phrase.every(holdsSelection) && /^\D+$|[到至]/u.test(said)) &&
    holdsTalk(said) &&
    !endsOrder &&
    (countsSomething(sent, phrase.at(-1)?.start ?? sent.length) ||
      !(opensList(phrase, below[0], sent) || PRICED_SIGNS.test(sent.slice(phrase.at(-1)?.start)))) &&
    !PRICED_LIST.test(said) &&
    tellsOfDailyLife(said + (isPricedBehind(phrase, below) ? sent.slice(phrase.at(-1)?.end, below.at(-1)?.end) : ''))
  )
}

/** 晚上好 8-100, 下班了 8-100, 报单 5/50 3/50. But 进度 5/50 and 打卡了 5/50 tell of something else. */
const ENDS_IN_PAIR = /(?:[\s\p{So}]+(?:[1-9]|[1-4]\d)[-/=*](?:[5-9]\d|[1-9]\d{2,4})[元块]?)+\s*$/u
const isOfThing = (said: string): boolean =>
  holdsWordOfDailyLife(said.replace(ENDS_IN_PAIR, '')) && !/好[\s\p{So}]|了\s[^/]+$/u.test(said)

const isName = (said: string): boolean => said.length < 4 && ENDS_IN_PERSON.test(said)

/** 刚下班12，05 17各10, 买了25，05 17各10: only what is known to count or cost something needs the number itself. */
export const leavesNumberOver = (phrase: Phrase, below: Phrase, text: string): boolean =>
  isPriced(below) &&
  phrase.slice(-1).some(holdsTarget) &&
  below[0]?.tokens[0]?.kind === '号码' &&
  /\p{L}(?<!\d月|梦到)[1-4][1-9] *[，,\n]\s*$/u.test(text.slice(phrase[0]?.start, below[0].start)) &&
  !countsSomething(text, phrase.at(-1)?.start ?? 0)

/** 他100 and 老王出50 behind 平特鸡我50: on the same bet? */
const MAY_JOIN = new RegExp(`^(?:[我你他她]|${PERSON})出?\\d+[元块]?$`, 'u')

/** 33 等下去接孩子 above 05 17各10, 7号20块 谢谢老板 祝你发财. But 12 路公交没来 counts. */
export const BET_BEFORE_TALK = new RegExp(
  `^(?:(?:[0-4]\\d ){1,49}|\\d+[号=]\\d+.? )(?!${UNIT_BUT_MONEY})\\p{L}{2}`,
  'u',
)

/** 早上称了一下，又重了3斤，138了 on a line of its own: the rest of it tells what the 138 is. But 一个50, 下10块 and =10块 may price what stands above. */
function isLineOfTalk(sent: string, start: number): boolean {
  const place = lineFeedLine(sent, start)
  const line = sent.slice(place.start, place.end)
  return line !== sent && tellsOfOther(line)
}

/** Each phrase of a line asks. */
const tellsOfOther = oncePerText(
  (line) => !isTarget(line.trim()) && !MAY_PRICE.test(line) && messageLeaningOf(line) < LEANING_OF_LINE,
)

const MAY_PRICE = new RegExp(
  `各|每(?!${EVERYDAY_UNIT})|一个\\d|^[^\\p{L}\\d]*[\\d${HAN_NUMERALS}]*[元块米]?钱?\\s*$`,
  'u',
)

/** 橘子，10斤28 and 6斤8，女孩. But alone it may be a bet on 28. */
const BY_WEIGHT = /^\d{1,3}斤\s?\d{1,4}[元块]?$/u

const BEGINS_WITH_NUMERAL = new RegExp(`^[\\d${HAN_NUMERALS}]`, 'u')

/** 医生开了三盒药，86块。平特牛50, 吃面包，48块一个，贵 and 电费来了，138块，多了25 above 14 24各50: what the medicine cost prices no bet. */
export function isCost(place: number, phrases: readonly Phrase[], sent: string): boolean {
  const phrase = phrases[place] ?? []
  const words = tokensOf(phrase).filter((token) => !isStake(token) && token.kind !== '单位')
  if (place === 0 || !words.every(({ raw }) => /^(?:每个|一)$/u.test(raw))) return false
  const start = phrase[0]?.start ?? 0
  const behind = sent.slice(phrase.at(-1)?.end)
  const isBeside = phrases[place + 1]?.some(holdsTarget) === true && /^ *[，,]/u.test(behind)
  const endsSentence = /^ *(?:[，,][^\n，,。！!]+)?(?:[。！!\n]|$)/u.test(behind)
  if (!(isBeside || endsSentence)) return false
  const ordered = phrases.slice(0, place).findLast((other) => other.some(holdsTarget) && isPriced(other))
  const opening = Math.max(lineFeedLine(sent, start).start, ordered?.at(-1)?.end ?? 0)
  const before = sent.slice(opening, start)
  // Only the first sentence of a line, or behind an order, can have nothing played before it.
  if (!/^[^。！!\n]+[，,]\s?$/u.test(before)) return false
  const above = phrases.filter((other) => (other.at(-1)?.end ?? 0) <= opening)
  const told = phrases.slice(above.length, place)
  // A number, a sign or 我老婆生日 may be played for it.
  const mayBePlayed = told.flat().some((word) => holdsSelection(word) || /[号码数]|生日/u.test(word.said))
  // 老板，80块 below an order may change it, and what has no price yet waits for it. But 吃了个面，12块 does neither.
  const isOpen = above.some((other) => other.some(holdsTarget) && !isPriced(other))
  if (above.length > 0 && (isOpen || mayBePlayed || !TELLS_OF_PURCHASE.test(before))) return false
  const next = phrases.slice(place + 1).find((other) => other.some(holdsTarget)) ?? []
  return (
    (words.length === 0 || isPriced(next)) &&
    // 抢了个红包，66块，05 17各10
    ((isBeside && isPriced(next) && !mayBePlayed) ||
      (endsSentence && (!isBeside || playsNothing(next, undefined, undefined, sent)))) &&
    told.every((other) => playsNothing(other, undefined, undefined, sent))
  )
}

/** 买酱油一瓶, 开了三盒药. But 买码, 来两注 and 一共 speak of the order. */
const TELLS_OF_PURCHASE = /[买吃喝带](?!码|一?注|个)|[\d一两二三四五六七八九十][^\P{L}个注组份起共定]/u

/**
 * 这期我看好大数, 龙好还是蛇好, 五不中怎么买: without a price, only who says no more than 我要兔 may be about to order. But 平特鸡几倍 may
 * have its stake in the next message, and 老澳收不收 its orders.
 */
export const saysMoreThanLead = (phrase: Phrase, text: string): boolean =>
  phrase.some(({ isStrange, said, tokens }) => (isStrange || tokens.some(isUnresolvedNoise)) && !isLead(said)) &&
  phrase.some((word) => !word.isStrange && !isOnlyDraws(word)) &&
  !(phrase.some(holdsSelection) && asksForOdds(phrase, text))

const LONGEST_GAP = 9
/** 龙虎斗！特肖龙100, 我也买猪，平特猪100: the order behind it plays what was spoken of, and so does 平特狗50 behind 本来想买鸡. But 猴 虎；猴 虎每组5 plays it twice. */
export function leadsToOrder(phrase: Phrase, next: Phrase = [], text: string, sent: string): boolean {
  const order = wordingOf(next, text)
  const named = tokensOf(phrase)
  const start = phrase[0]?.start ?? 0
  return (
    isPriced(next) &&
    !(phrase.every(holdsSelection) && !/\p{L}[^\S\n]*$/u.test(sent.slice(Math.max(0, start - LONGEST_GAP), start))) &&
    phrase.some(holdsTarget) &&
    (!named.some(({ kind }) => /玩法|彩种/u.test(kind)) || saysMoreThanLead(phrase, text)) &&
    (phrase.some(({ isStrange, said }) => isStrange && TALK_OF_GAME.test(said)) || !mayBePlayOf(phrase, next, text)) &&
    !named.some((token) => token.kind !== '尾数' && leavesRoomForBet(token)) &&
    (/[本原]来|一开始/u.test(wordingOf(phrase, text)) ||
      named
        .filter(isSelectionToken)
        .every(({ raw, normalized }) => [raw, normalized].some((bet) => order.includes(bet))))
  )
}

/** 平特鸡多少倍 turns no order around. But 平特鸡100多少倍 holds one itself, and so may 平特鸡多少倍，我买100. */
export const asksForOdds = (phrase: Phrase, text: string): boolean =>
  asksForTerms(phrase) &&
  phrase.some(({ isStrange }) => !isStrange) &&
  !isPriced(phrase) &&
  !STAKE_ALONE.test(text.slice(phrase.at(-1)?.end))

/** 二中二赔多少 and 还收三中三吗 beside 特码05各10. But above 05 17 50元 the play may be meant for it, and 香港赔多少 names its draw. */
export const asksOnlyForOdds = (phrase: Phrase, next: Phrase | undefined, text: string): boolean =>
  asksForOdds(phrase, text) &&
  !phrase.some((word) => holdsSelection(word) || word.tokens.some(isRegion)) &&
  !(next && mayBePlayOf(phrase, next))

export const STAKE_ALONE = /^[\s，,。！!？?我就买要来打下押]{1,8}[1-9]\d*(?![\d号.、,，各每= -])/u

/** 节日快乐鸡50，狗50 */
const PRICED_SIGNS = new RegExp(`^(?:[${ZODIAC_TEXT}][1-9]\\d{0,4}[05][元块]?(?:[，, ]+|\\s*$)){2,12}`, 'u')

/** 站了12个小时脚都肿了 36 48各10: however much is told in front of it */
const PRICED_LIST = new RegExp(`\\s(?:[0-4]\\d(?:[ .、]+[0-4]\\d)+|[${ZODIAC_TEXT}]{2,12}|[红蓝绿]波)各\\d`, 'u')

/** 香港等下发, 老澳没中, 香港几点开, 香港的钱收到了 */
export function isOfOtherOrders(phrase: Phrase, text: string): boolean {
  const [start = 0, end = start] = [phrase[0]?.start, phrase.at(-1)?.end]
  const said = text.slice(start, end)
  // 新澳赢了 between two orders. But 平特虎50, 中了 may tell of that very bet.
  const isBetween =
    /\d[元块]? ?\n\s*$/u.test(text.slice(Math.max(0, start - 5), start)) && /^ *\n.*\d/u.test(text.slice(end))
  return OTHER_ORDERS_OF_DRAW.test(said) || (isBetween && WON.test(said))
}

const WON = /^[香港新老澳门]*[又都也]?(?:[中赢输]了|没[中赢])$/u

const OTHER_ORDERS_OF_DRAW = matching('u')`
  ^(?!${PERSON}|.*[别不][写记收])
  (?:
    (?:等一?[下会]|晚点|[待过一]会)儿?(?:还有|再[来发报])[香港新老澳门]+的?
    |[香港新老澳门]+的?
     (?:
       我?(?:等一?[下会]|晚点|[待过一]会|另外)儿?再?[发报]你?
       |[又都也]?没中|(?:今[天晚])?(?:几点|[什啥]么?时候)
       |.{0,4}(?:(?:[几点时候]{2}|没|不)开|开盘?[了吗没]|[钱账]).{0,5}
     )
  )
  $
`
