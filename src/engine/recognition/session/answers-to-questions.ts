import { answersThing } from '../../intake/answers-to-talk'
import {
  ASKS_FOR_DRAWN,
  ASKS_FOR_PRICE,
  answersFact,
  KEEPS_BOOKS,
  SPEAKS_OF_RECEIPT,
} from '../../intake/keepers-and-players'
import { holdsBareBet } from '../../language/bare-bets'
import { isLead } from '../../language/leads'
import { tellsOfDailyLife } from '../../language/message-leaning'
import { oncePerText } from '../../language/once-per'
import { matching } from '../../language/source-text'
import { CHARACTERS, speaksOfOtherThing } from '../../language/talk'
import { STAKE, SUM } from '../../language/written-prices'
import { HOLDS_ZODIAC, ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { isNamed } from '../messages/bets-named'
import { LONGEST_LINE } from '../source-positions'
import type { Conversation } from './conversation'
import { betsIn, playedIn, withoutNames } from './heard-messages'
import { ASKS_FOR_PLAY, ASKS_IF_MEANT } from './orders-asked-about'

/** Whether what is said at this place, or asked there, is settled by the next message or the one before. */
export const isSettled = (place: number, talk: Conversation): boolean =>
  confirmsOrder(place, talk) ||
  confirmsOrder(place + 1, talk) ||
  isAnswered(place, talk) ||
  tellsFact(place, talk) ||
  goesOnWithTalk(place, talk) ||
  answersThing(
    talk.sentAt(place),
    [4, 3, 2, 1].map((distance) => talk.sentAt(place - distance)),
  )

/** 还没写 below 作业写了没, 一人一半 below 水电一共多少 and 三百二, 16号 below 你生日几号. But 不要了 may take back his own order. */
function goesOnWithTalk(place: number, { senders, asked, headings, saidAt }: Conversation): boolean {
  const { nickname } = headings[place] ?? {}
  const [said, last] = [saidAt(place), saidAt(place - 1)]
  if (headings[place - 1]?.nickname === nickname || senders.has(place - 1)) return false
  const above = [1, 2, 3].map((distance) => place - distance)
  const order = above.findIndex((other) => senders.has(other) || HOLDS_ZODIAC.test(saidAt(other)))
  const goesOn = above.slice(0, order < 0 ? undefined : order).some((other) => speaksOfOtherThing(saidAt(other)))
  const answersNumber = NUMBER_ALONE.test(said) && /几|多少|取件码/u.test(last)
  if (!goesOn || (NAMES_BET.test(said) && !answersNumber)) return false
  const hasSpokenOfBet = [...senders.keys(), ...asked.keys()].some(
    (other) => other < place && headings[other]?.nickname === nickname,
  )
  return (
    answersNumber ||
    !hasSpokenOfBet ||
    (speaksOfOtherThing(last) && (said.match(CHANGES_ORDER) ?? ['']).every((word) => word && last.includes(word)))
  )
}
/** 鸭五十, 大的随便来点, 老样子, 上期的再来. But 一人一半 and 来两份 name nothing that is played. */
const NAMES_BET = new RegExp(`(?![一两][人半份个])[${CHARACTERS}\\d样照昨上]`, 'u')
const NUMBER_ALONE = /^\s*各?\w+(?:-\w+)*[号元块]?\s*$/u
const CHANGES_ORDER = /[写要买打加改换取消撤退减删]/gu

/** 顺便下个单, 差点忘了，还有一个 right above his order. But 跟一个, 少买点 and 再来一份 speak of what was ordered before. */
export const announcesOrder = (place: number, { headings, senders, saidAt }: Conversation): boolean =>
  senders.get(place + 1) === headings[place]?.nickname &&
  isLead(saidAt(place).replace(/[两，,。]/gu, '')) &&
  !/[跟同照旧样就只少重都全份这]|加一?[点下]|(?:[也加]|(?<!^我也?)要)\s*$/u.test(saidAt(place))

/** 09是啥, 狗, and 你属什么, 晚上吃啥 or 吃鸡还是吃鱼, 狗, and 几号放假, 昨天开几号 or 前天呢, 27 */
export const tellsFact = (place: number, talk: Conversation): boolean =>
  TELLS_FACT.test(`${talk.saidAt(place - 1)}\n${talk.saidAt(place)}`) || comesAlong(place, talk)
const TELLS_FACT = matching('u')`
  ^(?:
    [^\n买]{0,4}(?:(?:\d\d号?是|属|吃)(?:什么|啥).{0,3}|吃[^\n买]{1,4}还是[^\n买]{1,4})\n\s*[${ZODIAC_TEXT}]
    |[^\n买]{0,4}几号[^\n买写打要跟追开出中]{2,5}\n\s*\d\d?号?
    |\s*[那再]?(?:昨|大*前|上+)[天晚期次]的?(?:呢|(?:[开出]了?的?)?是?(?:[几多]少?号?|什么|啥)(?:来着)?)?[啊呀?？]*\s+(?=\S)(?:[0-4]?\d号?)?[${ZODIAC_TEXT}]?
  )\s*$
`

/** +1 below 今晚谁来打球 and the 我来 of others. But below 平特鸡50 it may play the same. */
function comesAlong(place: number, { saidAt }: Conversation): boolean {
  if (!PLUS_ONE.test(saidAt(place))) return false
  const above = Array.from({ length: MOST_WHO_COME }, (_, others) => saidAt(place - 1 - others))
  return ASKS_WHO_COMES.test(above.find((said) => !COMES_ALONG.test(said)) ?? '')
}
const MOST_WHO_COME = 9
const PLUS_ONE = /^\s*我?[+＋]?1\s*$/u
const COMES_ALONG = new RegExp(`${PLUS_ONE.source}|^\\s*我[来去也].{0,2}\\s*$`, 'u')
const ASKS_WHO_COMES = new RegExp(
  `^(?!.*[${ZODIAC_TEXT}平特]).*(?:谁.{0,4}[来去]|[来去]几个|几个人|去不去|来不来|报名)`,
  'su',
)

/** 平特 as the answer to 平特还是特肖 below 平特狗40 changes nothing, nor does 对 below 平特吧 where the order still stands. */
function confirmsOrder(answer: number, { senders, headings, saidAt, booked, ordered, placeIn }: Conversation): boolean {
  if (senders.get(answer - 2) !== headings[answer]?.nickname) return false
  const exchange = `${saidAt(answer - 1)}\n${saidAt(answer)}`
  if ([ASKS_FOR_PLAY, ASKS_IF_MEANT].some((asks) => asks.test(saidAt(answer - 1))) && AGREES.test(exchange))
    return booked.some((order) => placeIn(order) === answer - 2)
  const { said } = answerIn(exchange)
  if (said === undefined) return false
  const [order, ...others] = ordered.filter((bet) => placeIn(bet) === answer - 2)
  return (
    others.length === 0 &&
    [order?.betType.replace('号码', '特码'), ...(saidAt(answer - 2).match(PARTS_OF_BET) ?? [])].includes(said)
  )
}

const AGREES = /^\D*\n\s*(?:(?:对|是|没错|嗯|[确肯]定)[的啊呀哦咯嘞滴]*)+[^\p{L}\d]*$/u
/** 平特还是特肖 or 平特吧？ above 平特. But 还要狗吗 offers one more. */
const ANSWERS_WHICH = matching('u')`
  ^(?!.*(?:[再加]|还[^是]))
  (?:.*还是.*|是?(?:[平特][肖码特]|\d+号?|[${ZODIAC_TEXT}])[吧吗?？]+ *)\n[是要就]*
  (?<said>[平特][肖码特]|\d+|[${ZODIAC_TEXT}])[号的啊呀吧哦嘛。]*(?:[，,]?写了的?)?\s*$
`
const answerIn = oncePerText((exchange) => ANSWERS_WHICH.exec(exchange)?.groups ?? {})
const PARTS_OF_BET = /[平特][肖码特]|\d+|\D/gu

/** 我那单记了没 where somebody else says 记了, and 发了两次，是两单吗 where 两单 follows */
function isAnswered(question: number, talk: Conversation): boolean {
  const { headings, saidAt } = talk
  const [asked, answer] = [saidAt(question), saidAt(question + 1)]
  if (headings[question]?.nickname === headings[question + 1]?.nickname || asked.length > LONGEST_LINE) return false
  return (
    ANSWERS_IF_WRITTEN.test(`${asked}\n${answer}`) || answersIfTwice(answer, asked) || isOrderedBelow(question, talk)
  )
}

/** 哈哈那买蛇不 of the keeper, 你那个平特还写不写 and 阿强还买05 17？ where the next one orders just that. But 蛇50行不 may be a bet. */
function isOrderedBelow(question: number, { senders, headings, saidAt, booked, placeIn }: Conversation): boolean {
  const player = senders.get(question + 1)
  const asked = saidAt(question)
  if (player === undefined || !ASKS_IF_PLAYED.test(asked) || holdsBareBet(asked)) return false
  const said = withoutNames(asked, [player])
  const isForPlayer = said !== asked || /你(?!.*吧)/u.test(asked)
  if (!isForPlayer && !KEEPS_BOOKS.test(headings[question]?.nickname ?? '')) return false
  const named = betsIn(said)
  return booked.some((order) => placeIn(order) === question + 1 && isNamed(playedIn(order), named))
}
const ASKS_IF_PLAYED =
  /^(?!.*(?:[我给改换退撤错漏]|(?<![写买要打收])不[写买要打收])).*(?:[吗么不吧呢?？]|(\p{L})不\1|多少|什么|啥|还是.{1,4})\s*$/u

const ANSWERS_IF_WRITTEN = new RegExp(
  `^[^\\n\\d${ZODIAC_TEXT}]*([记写报录登])[上好]?了?(?:没有?|吗|吧)[?？]*\\s*\\n(?:好的?|嗯|有)?[，,]?(?:早|都|已经?)?\\1[上好]?了`,
  'u',
)

/** What would be a bet alone, but only answers the talk above. */
export const answersTalk = (line: string, talk: string): boolean =>
  talk !== '' &&
  // 麻将昨天输了多少, 240
  (/^\s*(?:[5-9]\d|[1-9]\d{2,5})\s*$/u.test(line) ||
    answersFact(line, talk) ||
    // 牛刚出过，你还买？ 买！
    (/(?:^|[\s，,])(?:你还|真的?)买[啊吗]?[?？]*\s*$/u.test(talk) && /^\s*买[!！。]*\s*$/u.test(line)) ||
    (ASKS_FOR_DRAWN.test(talk) && DRAWN.test(line)) ||
    (/几点|什么时候/u.test(talk) && /^\s*\d?\d[:：][0-5]\d\s*$/u.test(line)) ||
    (ME_TOO.test(line) && !SPEAKS_OF_RECEIPT.test(talk)) ||
    (PRICE_ALONE.test(line.replace(/[?？]\s*$/u, '')) && asksHowMuch(talk)) ||
    answersIfTwice(line, talk))

/** 到哪了, 彩礼给多少. But 几号, 哪个 and 特码多少 may ask what he plays. */
const asksHowMuch = (talk: string): boolean =>
  ASKS_FOR_PRICE.test(talk) ||
  (/^[^特]*(?:几(?!多?号|个?[号码数])|多(?!少?号)|哪(?!个))/u.test(talk) && tellsOfDailyLife(talk))

/** 出什么, 30，牛 and 龙, and 开几点, 21:32 */
const DRAWN = new RegExp(
  `^\\s*(?:\\d?\\d[:：]\\d\\d|[开出特码的了是]{0,3}\\s?(?:[0-4]?\\d号?[\\s，,]{0,2}[${ZODIAC_TEXT}]?|[${ZODIAC_TEXT}]))\\s*$`,
  'u',
)
/** 我也 below 明天谁加班 speaks of that, and 阿强的我也50 or 也50 of a bet. */
export const ME_TOO =
  /^\s*(?:(?:那|还有)?我也是?|我?跟你|也?[算加带]我一[个份]|(?:给?我)?[来要][一两]份|(?:\S{1,4}[的个]我)?也\d+[元块]?)[啊呀哈嘿。.!！\s]*$/u
/** 那就50吧, 猜对了，50, 5块10块 */
export const PRICE_ALONE = new RegExp(
  `^\\s*(?:(?:猜?对|嗯+|是|没错)[的了啊呀]*[，,\\s]*(?=${STAKE}))?(?:[好行]的?[，,])?那?就?[来写买打下押上搞走]?(?:${SUM}[元块米]?就|${SUM}[元块到至])?(?<sum>\\d\\.\\d|(?!0)${SUM})[元块米]?(?:[上走]去?)?[吧嘛呗咯]?[。.!！]?\\s*$`,
  'u',
)

const answersIfTwice = (line: string, talk: string): boolean =>
  line !== '' && line.length <= LONGEST_LINE && ASKS_IF_TWICE.test(talk) && IS_TWICE.test(line)

/** 发了两次，都要？ 都要, 是两份吗 是的两份, 你发两次了 就是要两份, 是两单还是一单 两单 and 一样的两份？ 一个港一个澳. But 后面两条不要了 asks nothing. */
export const ASKS_IF_TWICE =
  /(?:两[次遍单份张条]|重复|[发写打]重)(?!.*(?:(?<!要)不[要买打写]|取消|撤)了).*(?:[吗么不了?？]|还是一[次遍单份张条])\s*$/u
export const IS_TWICE =
  /^(?:(?:就?[是对]的?|嗯)?[，,\s]*[要买打写]?(?:两[次遍单份张条]|一个.{1,4}一个.{1,4}|[^\d，,]{0,9}(?:一人|各)一[单份])?|(?:没有?[，,\s]*)?一份.{1,4}一份.{1,4})(?:都[要算写])?的?[哦啊哈呀]?[\s。.!！]*$/u
