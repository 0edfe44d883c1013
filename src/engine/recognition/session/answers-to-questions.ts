import { semanticAmountValue } from '../../evidence/lexicon/written-amounts'
import { answersThing } from '../../intake/answers-to-talk'
import {
  ASKS_FOR_DRAWN,
  ASKS_FOR_PRICE,
  answersFact,
  KEEPS_BOOKS,
  SPEAKS_OF_RECEIPT,
} from '../../intake/keepers-and-players'
import { holdsBareBet, isTarget } from '../../language/bare-bets'
import { DRAW_SAID } from '../../language/draws'
import { isLead } from '../../language/leads'
import { tellsOfDailyLife } from '../../language/message-leaning'
import { oncePerPlace, oncePerText } from '../../language/once-per'
import { masked, matching } from '../../language/source-text'
import { EARLIER, sumsTold } from '../../language/sums-told'
import {
  CHARACTERS,
  speaksOfDailyLife,
  speaksOfOtherThing,
  turnsOtherOrder,
  withoutPictures,
} from '../../language/talk'
import { STAKE, SUM } from '../../language/written-prices'
import { HOLDS_ZODIAC, ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { isNamed } from '../messages/bets-named'
import type { SemanticOrder } from '../session-records'
import { LONGEST_LINE } from '../source-positions'
import type { Conversation } from './conversation'
import { countsUp, lastCosts } from './costs-told'
import { betsIn, playedIn, withoutNames } from './heard-messages'
import { ASKS_FOR_PLAY, ASKS_IF_MEANT } from './orders-asked-about'
import { canBePassedOver } from './plain-bets'

/** Whether what is said at this place, or asked there, is settled by the next message or the one before. */
export const isSettled = oncePerPlace(
  (place, talk: Conversation): boolean =>
    confirmsOrder(place, talk) ||
    confirmsOrder(place + 1, talk) ||
    insistsOnOrder(place, talk) ||
    declinesMore(place, talk) ||
    declinesMore(place + 1, talk) ||
    isAnswered(place, talk) ||
    tellsFact(place, talk) ||
    choosesBelow(place, talk) ||
    bargainsForOdds(place, talk) ||
    goesOnWithTalk(place, talk) ||
    announcesOrder(place, talk) ||
    LEAVES_BET_TO_TELL.test(talk.saidAt(place)) ||
    teasesPlayer(place, talk) ||
    countsUp(talk.saidAt(place), talk.startOf(place), talk.booked, talk.sourceText) ||
    answersThing(
      talk.sentAt(place),
      [4, 3, 2, 1].map((distance) => talk.sentAt(place - distance)),
    ),
)

/** 17跟29你看哪个顺眼 and 那29呢 from one who orders the 29 soon after: he has chosen himself. */
function choosesBelow(place: number, { headings, senders, saidAt, booked, placeIn }: Conversation): boolean {
  const asked = saidAt(place)
  if (senders.has(place) || asked.length > LONGEST_LINE) return false
  if (!ASKS_FOR_ADVICE.test(asked) || holdsBareBet(asked)) return false
  const isChosen = (order: SemanticOrder): boolean => {
    const distance = placeIn(order) - place
    const isOwn = order.nickname === headings[place]?.nickname
    return isOwn && distance > 0 && distance <= MOST_BETWEEN_TALK && isNamed(playedIn(order), named)
  }
  const named = betsIn(asked)
  return named.length > 0 && booked.some(isChosen)
}
const MOST_BETWEEN_TALK = 4
const ASKS_FOR_ADVICE =
  /^(?!.*(?:[改换撤退删加]|还有|不要)).*(?:哪.{1,4}|呢|[怎咋]么?样|如何|好不好|好吗)[啊呀?？\s]*$/u

/** The places above this one, the nearest first, as far as the talk goes: at most so many, up to the first that ends it. */
function talkBetween(place: number, most: number, endsTalk: (above: number) => boolean): readonly number[] {
  const above = Array.from({ length: most }, (_, distance) => place - 1 - distance)
  const end = above.findIndex(endsTalk)
  return end < 0 ? above : above.slice(0, end)
}

/** 47，全村一个价 and 48，咱俩各让一步 below 特码给49倍中不中, 2.05，再高我喝西北风去 below 平特现在几倍啊. But 33来一个 is played. */
function bargainsForOdds(place: number, { headings, senders, saidAt }: Conversation): boolean {
  const said = saidAt(place)
  if (!TELLS_ODDS.test(said)) return false
  const talk = talkBetween(place, MOST_BETWEEN_TALK, (above) => senders.has(above)).map(saidAt)
  const offered = talk.flatMap(numbersSaid)
  const isAnswer = headings[place - 1]?.nickname !== headings[place]?.nickname && ASKS_FOR_ODDS.test(talk[0] ?? '')
  if (!isAnswer && !/\p{L}{2}/u.test(said)) return false
  const isOffer = (odds: number) =>
    !Number.isInteger(odds) ||
    (isAnswer && odds >= LEAST_OF_NUMBERS) ||
    offered.some((other) => Math.abs(other - odds) <= MOST_BARGAINED)
  return talk.some((other) => SPEAKS_OF_ODDS.test(other)) && numbersSaid(said.replace(/\d倍/gu, '')).every(isOffer)
}
const MOST_BARGAINED = 2
/** What a number of 特码 pays at least */
const LEAST_OF_NUMBERS = 40
const ASKS_FOR_ODDS = /(?:赔率?|倍)[^\n\d]{0,6}(?:多少|几|[吗么?？])|[几多]少?倍/u
const numbersSaid = (said: string): readonly number[] => (said.match(/\d+(?:\.\d+)?/gu) ?? []).map(Number)
const SPEAKS_OF_ODDS = /赔率|[\d几多少]倍/u
/** Nothing has a stake, and only who plays writes 05. */
const TELLS_ODDS = matching('u')`
  ^(?![^\n]*(?:[买打写押下]\d|[各每]个?\d|[元块号]|(?<![\d.])(?:0\d|\d{3})|(?<!属)[${ZODIAC_TEXT}]))
  [^\n\d]*(?:\d{1,2}(?:\.\d{1,2})?(?!\d)[^\n\d]*){1,2}$
`

/** 还没写 below 作业写了没, 一人一半 below 水电一共多少 and 三百二, 16号 below 你生日几号. But 不要了 may take back his own order. */
function goesOnWithTalk(place: number, talk: Conversation): boolean {
  const { senders, headings, saidAt } = talk
  const { nickname } = headings[place] ?? {}
  const [said, last] = [saidAt(place), saidAt(place - 1)]
  if (headings[place - 1]?.nickname === nickname || senders.has(place - 1)) return false
  const mayHoldBet = (above: number): boolean => senders.has(above) || HOLDS_ZODIAC.test(saidAt(above))
  const goesOn = talkBetween(place, 3, mayHoldBet).some((above) => speaksOfOtherThing(saidAt(above)))
  const answersNumber =
    (NUMBER_ALONE.test(said) && /几|多少|取件码/u.test(last)) || (SUM_ALONE.test(said) && speaksOfOtherThing(last))
  if (!goesOn || (NAMES_BET.test(said) && !answersNumber)) return false
  return (
    answersNumber ||
    !hasSpokenOfBet(place, talk) ||
    (speaksOfOtherThing(last) && (said.match(CHANGES_ORDER) ?? ['']).every((word) => word && last.includes(word)))
  )
}
/** Whether the sender has ordered before, or was asked about it. */
const hasSpokenOfBet = (place: number, { senders, asked, headings }: Conversation): boolean =>
  [...senders.keys(), ...asked.keys()].some(
    (other) => other < place && headings[other]?.nickname === headings[place]?.nickname,
  )
/** 鸭五十, 大的随便来点, 老样子, 上期的再来. But 一人一半 and 来两份 name nothing that is played. */
const NAMES_BET = new RegExp(`(?!(?<=[一两])[人半份个]|[一两][人半份个])[${CHARACTERS}\\d样照昨上]`, 'u')
/** No such number is drawn. */
const SUM_ALONE = /^\s*(?:[5-9]\d|[1-9]\d{2,5})\s*$/u
const NUMBER_ALONE = /^\s*各?\w+(?:-\w+)*[号元块]?\s*$/u
const CHANGES_ORDER = /[写要买打加改换取消撤退减删]/gu

/** 你咋不把49也买了 below the order of another. But 你怎么不写我的 complains. */
const teasesPlayer = (place: number, { headings, senders, saidAt }: Conversation): boolean =>
  senders.has(place - 1) &&
  senders.get(place - 1) !== headings[place]?.nickname &&
  /^\s*你(?:咋|怎么|干嘛|为[啥什]么?)不[^我写记录登报收给帮改换]*$/u.test(saidAt(place))

/** 行，你们一起报过来, 等会儿，这边还有个客人的单 and 有一个没想好，等会儿再发: what is played is still to be told. */
const LEAVES_BET_TO_TELL = matching('u')`
  ^(?!.*不[买要玩跟写打])(?:[^\d${ZODIAC_TEXT}，,]*[，,])?
  (?:
    我[去来]?[帮替代]\p{L}{1,4}?[报发写](?:一?[个份下])?(?:行|可以|好)[不吗]
    |(?:可以|行|好)的?[，,]?你们?(?:[帮替代][他她]|一起|自己)们?[报发写](?:过来)?
    |(?:我?[这那]边?)?还有(?!\p{L}*[样同照刚昨上旧])(?:[一几两]?个)?(?:\p{L}{1,4}的)?(?:单子?|一[单个份](?:单子?)?)(?:[要没](?:[报发来]))?
    |你们?(?:[帮替代][他她]|一起|自己)们?[报发写]也?(?:可以|行)
    |还?有[一两几]个\p{L}{0,4}没[想选定]好[，,](?:等|过|晚)(?:一?[会下]儿?|一?点)再[发报]
  )
  [吧啊的。！!？?\s]*$
`

/**
 * 刚下班，我也来, 吃完饭了，接着发 and 等下，我数一下 soon before his order, 再发连肖的 where he plays that, and what he wishes for before he has
 * ordered anything. But 跟一个, 少买点 and 再来一份 speak of what was ordered before.
 */
function announcesOrder(place: number, talk: Conversation): boolean {
  const { senders, booked, placeIn } = talk
  const { nickname, text: said } = talk.sentAt(place)
  const distance = [1, 2, 3, 4].find((below) => senders.get(place + below) === nickname)
  if (distance === undefined || said.length > LONGEST_LINE) return false
  if (ANNOUNCES_PLAY.test(said)) {
    const [ordered, named] = [booked.filter((order) => placeIn(order) === place + distance), betsIn(said)]
    return named.length > 0 && ordered.length > 0 && ordered.every((order) => isNamed(playedIn(order), named))
  }
  const phrases = said.split(/[，,。]/u)
  const wish = phrases.filter((phrase) => !speaksOfDailyLife(phrase) && !WAITS.test(phrase)).join('')
  const isFirst = !hasSpokenOfBet(place, talk)
  // 帮老婆也写一份 copies nobody where nobody has ordered right above.
  const isAlone = isFirst && !senders.has(place - 1)
  if (wish === '' || SPEAKS_OF_OTHERS.test(isAlone ? wish.replace('一份', '') : wish)) return false
  if (GOES_ON_SENDING.test(wish) || (distance === 1 && isLead(wish.replaceAll('两', '')))) return true
  return isFirst && WISHES_TO_PLAY.test(wish) && betsIn(wish).length === 0 && !turnsOtherOrder(wish)
}
const SPEAKS_OF_OTHERS = /[跟同照旧样就只少重都全份这昨规常每]|上[期次回周]|加一?[点下]|(?:[也加]|(?<!^我也?)要)\s*$/u
const GOES_ON_SENDING =
  /^(?:[我再又先]|接着|继续|现在|马上|开始)+[发报](?:了|给?你|过来|[哈啊吧哦])*$|^我[再先]?[数对看]一?[下数]$/u
const WAITS = /^\s*稍?等[等一]?[下会]?儿?\s*$/u
// But 语音里报的写一下 names one that was told elsewhere.
const WISHES_TO_PLAY = /^(?!.*(?:[选挑随\d十百千]|的.*[写买报打])).*[买写下报打押来玩]/u

const ANNOUNCES_PLAY =
  /^\s*我?(?:先|[再又]|然后|接着|接下来|最后|下[面边]|还有|剩下)(?:就?是|[发报写来打]){1,2}[^\s\d，,]{2,6}[。：:\s]*$/u

/** 09是啥, 狗, and 你属什么, 晚上吃啥 or 吃鸡还是吃鱼, 狗, and 几号放假, 昨天开几号 or 前天呢, 27 */
export const tellsFact = oncePerPlace(
  (place, talk: Conversation): boolean =>
    TELLS_FACT.test(`${talk.saidAt(place - 1)}\n${talk.saidAt(place)}`) ||
    comesAlong(place, talk) ||
    tellsOrdersAgain(place, talk),
)
const TELLS_FACT = matching('u')`
  ^(?:
    [^\n买]{0,4}(?:(?:\d\d号?是|属|吃)(?:什么|啥).{0,3}|吃[^\n买]{1,4}还是[^\n买]{1,4})\n\s*[${ZODIAC_TEXT}]
    |[^\n买]{0,4}几号[^\n买写打要跟追开出中]{2,5}\n\s*\d\d?号?
    |\s*[那再]?(?:昨|大*前|上+)[天晚期次]的?(?:呢|(?:[开出]了?的?)?是?(?:[几多]少?号?|什么|啥)(?:来着)?)?[啊呀?？]*\s+(?=\S)(?:[0-4]?\d号?)?[${ZODIAC_TEXT}]?
  )\s*$
`

/** +1 below 今晚谁来打球 and 红薯我也要 below 谁要红薯, and the 我来 of others. But below 平特鸡50, or 有钱人啊 about that, it may play the same. */
function comesAlong(place: number, { saidAt, senders }: Conversation): boolean {
  const { thing = '', wish = saidAt(place) } = WANTS_THING.exec(saidAt(place))?.groups ?? {}
  if (!PLUS_ONE.test(wish) && !ME_TOO.test(wish)) return false
  const others = Array.from({ length: MOST_WHO_COME }, (_, between) => place - 1 - between)
  const above = others.find((other) => senders.has(other) || !COMES_ALONG.test(saidAt(other))) ?? place
  if (!saidAt(above).includes(thing)) return false
  if (ASKS_WHO_COMES.test(saidAt(above))) return true
  return !senders.has(above) && (thing !== '' || !senders.has(above - 1)) && speaksOfOtherThing(saidAt(above))
}
const WANTS_THING = /^\s*(?<thing>\p{L}{2,4}?)(?<wish>我也)[要来](?:一?[点些个份])?[啊呀哈。.!！\s]*$/u
const MOST_WHO_COME = 9
const PLUS_ONE = /^\s*我?也?[+＋]?1\s*$/u
const COMES_ALONG = new RegExp(
  `${PLUS_ONE.source}|^\\s*(?:我[来去也要].{0,2}|[算加带]上?我一[个份]|[+＋]1\\s.+)\\s*$`,
  'u',
)
const ASKS_WHO_COMES = new RegExp(
  `^(?!.*[${ZODIAC_TEXT}平特]).*(?:谁.{0,4}[来去]|[来去]几个|几个人|去不去|来不来|报名|走起|拼\\p{L}{1,4}[吗不])`,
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

/** 新澳的，谢谢, 上面都是香港的，别写到澳门去 and 就20块，玩玩 below orders of his own that are for that draw, or cost so much */
function tellsOrdersAgain(place: number, talk: Conversation): boolean {
  const said = talk.saidAt(place)
  if (said.length > LONGEST_LINE || !TELLS_DRAW_OR_SUM.test(said)) return false
  const { nickname } = talk.headings[place] ?? {}
  const own = talk.booked.filter((order) => order.nickname === nickname && talk.placeIn(order) < place)
  const isTrue = (phrase: string): boolean => {
    const { draw, sum = '' } = TELLS_DRAW_OR_SUM.exec(phrase)?.groups ?? {}
    if (draw) return own.every((order) => isNamed(playedIn(order), betsIn(draw)))
    return sum !== '' && lastCosts(own, talk.sourceText)(semanticAmountValue(sum), talk.startOf(place) ?? 0)
  }
  const phrases = masked(said, sumsTold(said)).match(/[^，,。！!\s]+/gu) ?? []
  const isClear = (phrase: string): boolean => isTrue(phrase) || canBePassedOver(phrase, '◆', LEANING_OF_REASON)
  return own.length > 0 && phrases.some(isTrue) && phrases.every(isClear)
}
/** 玩玩 */
const LEANING_OF_REASON = 3
const TELLS_DRAW_OR_SUM = matching('u')`
  (?<![^\s，,。！!])
  (?:(?:[以上前]面?|这些)?的?[都全]?部?[是买打]?(?<draw>${DRAW_SAID})的?|(?:也?[就才]|[一总]共)是?(?<sum>${SUM})[元块]钱?)
  [哈啊哦呀嘛啦呢]?(?![^\s，,。！!])
`

/** 27就27 and 不管，就单数，不改 where his only order says just that. */
function insistsOnOrder(place: number, { headings, saidAt, booked, placeIn }: Conversation): boolean {
  const { nickname } = headings[place] ?? {}
  const { said } = INSISTS.exec(saidAt(place))?.groups ?? {}
  if (said === undefined || !isTarget(said) || headings[place - 1]?.nickname === nickname) return false
  const [order, ...others] = booked.filter((bet) => bet.nickname === nickname && placeIn(bet) < place)
  const named = betsIn(said)
  return (
    order !== undefined &&
    others.length === 0 &&
    isNamed(playedIn(order), named) &&
    order.selections.every((selection) => named.some(({ normalized }) => normalized === selection))
  )
}
const INSISTS = matching('u')`
  ^\s*(?:(?:不管|不改|反正|没事|不怕)[了的他她它]*[，,\s]+)*
  (?:(?<twice>[^\s，,就]+)就(?=\k<twice>)|就[要买是]?)(?<said>[^\s，,。！!]+?)[了吧啊呗]?
  (?:[，,\s]+不[改换变管]了?)*[。！!\s]*$
`

/** 不要 below 还要别的吗 leaves his order as it is. But below 还要吗 it may give that up. */
const declinesMore = (answer: number, { headings, saidAt }: Conversation): boolean =>
  headings[answer]?.nickname !== headings[answer - 1]?.nickname &&
  DECLINES_MORE.test(`${saidAt(answer - 1)}\n${saidAt(answer)}`)
const DECLINES_MORE = matching('u')`
  ^(?!.*(?:[改换退撤错]|还是))
  .*(?:要不要[再多加].*|(?:别的|其[他它]|[再多][来加买写]|加[个点]).*[吗么不？?]\s*)\n
  \s*不[要用加买写]了?[。！!\s]*$
`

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
export function answersTalk(written: string, talk: string): boolean {
  if (talk === '') return false
  const line = withoutPictures(written)
  return (
    // 麻将昨天输了多少, 240
    SUM_ALONE.test(line) ||
    answersFact(line, talk) ||
    // 牛刚出过，你还买？ 买！
    (/(?:^|[\s，,])(?:你还|真的?)买[啊吗]?[?？]*\s*$/u.test(talk) && /^\s*买[!！。]*\s*$/u.test(line)) ||
    (ASKS_FOR_DRAWN.test(talk) && DRAWN.test(line)) ||
    (/几点|什么时候/u.test(talk) && /^\s*\d?\d[:：][0-5]\d\s*$/u.test(line)) ||
    (ME_TOO.test(line) && !SPEAKS_OF_RECEIPT.test(talk)) ||
    (PRICE_ALONE.test(line.replace(/[?？]\s*$/u, '')) && asksHowMuch(talk)) ||
    answersIfTwice(line, talk)
  )
}

/** 到哪了, 彩礼给多少. But 几号, 哪个 and 特码多少 may ask what he plays. */
const asksHowMuch = (talk: string): boolean =>
  ASKS_FOR_PRICE.test(talk) ||
  (/^[^特]*(?:几(?!多?号|个?[号码数])|多(?!少?号)|哪(?!个))/u.test(talk) && tellsOfDailyLife(talk))

/** 出什么, 30，牛, 上期开33，狗 and 龙, and 开几点, 21:32 */
const DRAWN = new RegExp(
  `^\\s*(?:${EARLIER})?(?:\\d?\\d[:：]\\d\\d|[开出特码的了是]{0,3}\\s?(?:[0-4]?\\d号?[\\s，,]{0,2}[${ZODIAC_TEXT}]?|[${ZODIAC_TEXT}]))\\s*$`,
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

/** 发了两次，都要？ 都要, 是两份吗 是的两份, 你发两次了 就是要两份 or 没重复，就是要两份, 是两单还是一单 两单 and 一样的两份？ 一个港一个澳. But 后面两条不要了 asks nothing. */
export const ASKS_IF_TWICE =
  /(?:两[次遍单份张条]|重复|[发写打]重)(?!.*(?:(?<!要)不[要买打写]|取消|撤)了).*(?:[吗么不了?？]|还是一[次遍单份张条])\s*$/u
export const IS_TWICE =
  /^(?:(?:没有?(?:重复|[发打写][重错])[，,\s]*)?(?:就?[是对]的?|嗯)?[，,\s]*[要买打写]?(?:两[次遍单份张条]|一个.{1,4}一个.{1,4}|[^\d，,]{0,9}(?:一人|各)一[单份])?|(?:没有?[，,\s]*)?一份.{1,4}一份.{1,4})(?:都[要算写])?的?[哦啊哈呀]?[\s。.!！]*$/u
