import { holdsBareBet } from '../language/bare-bets'
import { tellsOfDailyLife } from '../language/message-leaning'
import { matching } from '../language/source-text'
import { EARLIER } from '../language/sums-told'
import { CANCELS, holdsWordOfDailyLife, speaksOfOtherThing } from '../language/talk'
import { WHOLE_SET } from '../language/written-plays'
import { HAN_NUMERALS } from '../numbers/han-numerals'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { KEEPS_BOOKS } from './keepers-and-players'
import type { SentText } from './remarks-on-orders'

/**
 * 没写，老师没布置 below 作业写完没, 二十五 below 头发多少钱剪的, and 退票吧 from whoever has asked 航班取消没: it speaks of no order, also
 * where others have ordered between.
 */
export function answersThing(message: SentText, before: readonly SentText[]): boolean {
  const { nickname, text } = message
  const hasAsked = before.slice(-MOST_BETWEEN).some((own) => own.nickname === nickname && speaksOfOtherThing(own.text))
  const goesOn = hasAsked && !KEEPS_BOOKS.test(nickname) && !SPEAKS_OF_TRADE.test(text) && holdsWordOfDailyLife(text)
  return goesOn || answerIn(message, before) === text.trimEnd()
}

/** The 没写 of 没写，平特鸡50 below 作业写完没, and the 要得不 of 平特鸡50，要得不 above 要得. But in 17，29各10 below 几岁了 the 17 may be played. */
export const withAnswersAside = <Message extends SentText>(messages: readonly Message[]): readonly Message[] =>
  messages.map((message, place) => {
    const before = messages.slice(Math.max(0, place - MOST_BETWEEN), place)
    if (isAgreedTo(message, messages[place + 1], before))
      return { ...message, text: message.text.replace(ASKS_FOR_CONSENT, (question) => ' '.repeat(question.length)) }
    const isOther = (other: SentText) => other.nickname !== message.nickname && speaksOfOtherThing(other.text)
    if (PRAISES_MEAL.test(message.text) && before.slice(-2).some(isOther))
      return { ...message, text: ` ${message.text.slice(1)}` }
    const { length } = answerIn(message, before)
    const behind = message.text.slice(length + 1)
    // 配了，180块，贵。买04 09各10 tells more before its bet.
    const isBeforeBet = length > 0 && holdsBareBet(/[^\n，,。！!]+/u.exec(behind)?.[0] ?? '')
    return isBeforeBet && !GOES_ON.test(message.text) ? { ...message, text: ' '.repeat(length + 1) + behind } : message
  })
/** 香。给爹写上13、25 below 中午吃饺子 names no draw. */
const PRAISES_MEAL = /^香[。！!]/u

/** The 38号 of 38号 and 08 18 38各20 on the next line, below 门牌多少, and the 14 of 14，鸡狗各50 below 今天几号: an answer, or one more number to play? */
export const mayPlayAnswer = (message: SentText, before: readonly SentText[]): boolean =>
  APART_FROM_LIST.test(message.text) && answerIn(message, before, tellsOfDailyLife) !== ''
const APART_FROM_LIST = matching('u')`
  ^(?<told>\d\d?|[${HAN_NUMERALS}]+)
  (?:
    号[，,。\n](?!\S+号)
    |(?<pause>[，,。\n])\s*(?:\k<told>(?!\d)|\d+(?!\k<pause>)(?:尾|[\s.、，,]\d|号?[各每]))
    |[，,。\s]+(?:[${ZODIAC_TEXT}]|${WHOLE_SET}|\d头)
  )
`

/** What answers a question of somebody else, with the reason. */
function answerIn({ nickname, text }: SentText, before: readonly SentText[], asksForOther = asksForTime): string {
  const { 0: said = '', groups: { answer = '' } = {} } = ANSWER_AND_REASON.exec(text) ?? {}
  const { verb } = TELLS_WHETHER.exec(answer)?.groups ?? {}
  const isCount = COUNT.test(answer) && !holdsBareBet(answer)
  if (KEEPS_BOOKS.test(nickname) || OF_KEEPER.test(answer) || (verb === undefined && !isCount)) return ''
  // 不要了 right below his own bet may take that back, whatever was asked before.
  const near = before.slice(-MOST_BETWEEN)
  const ownBet = near.findLastIndex((own) => own.nickname === nickname && holdsBareBet(own.text))
  const isAnswered = near.slice(ownBet + 1).some((message, place, all) => {
    const [asked = ''] = LAST_PHRASE.exec(message.text) ?? []
    if (message.nickname === nickname) return false
    // 涨多少 below 房东要涨租
    const isOfThing = [asked, all[place - 1]?.text ?? ''].some(speaksOfOtherThing)
    if (verb === undefined) return ASKS_FOR_COUNT.test(asked) && (isOfThing || asksForOther(asked))
    const isOther =
      !MAY_REFUSE.test(verb) && tellsOfDailyLife(asked) && !SPEAKS_OF_TRADE.test(asked) && !CANCELS.test(asked)
    return asked.includes(verb) && (isOther || isOfThing)
  })
  // 没发，减半 and 发了，香港，平特狗50 tell more than a reason.
  const [, ...reasons] = said.split(/[，,]/u)
  return isAnswered ? (reasons.every(tellsOfDailyLife) ? said : answer) : ''
}
const MOST_BETWEEN = 4

/** 平特羊80，要得不 above 要得. But whoever has ordered before agrees to what the keeper offers him. */
const isAgreedTo = ({ nickname, text }: SentText, next: SentText | undefined, before: readonly SentText[]): boolean =>
  ASKS_FOR_CONSENT.test(text) &&
  next !== undefined &&
  CONSENTS.test(next.text) &&
  ![nickname, ...before.flatMap((other) => (holdsBareBet(other.text) ? other.nickname : []))].includes(next.nickname) &&
  !KEEPS_BOOKS.test(nickname)
const CONSENT = '(?:[要得]得|得行|可以|[行成中得好])'
const ASKS_FOR_CONSENT = new RegExp(
  `(?<=\\d[元块]?)[\\s，,]{1,3}(?:可不可以|${CONSENT}(?:不${CONSENT}?|[吗么啵]))[嘛啊呀?？\\s]*$`,
  'u',
)
/** 要得要得, 行，写上了. But 好像满了 and 没写 give none. */
const CONSENTS = /^\s*(?:没问题|要得|[得行可中成好收写记o])[要得行可以中成好的了啊吧哈呀嘞收到写记上k\s，,。！!]*$/iu
const asksForTime = (asked: string): boolean => /几[点号]了/u.test(asked)
/** 不收了 below 下雨了收衣服 may refuse an order all the same. */
const OF_KEEPER = /[收接登封截满]/u

/** 关了 below 关了没, 不行 below 明天给行不行 */
const MAY_REFUSE = /[关能行可]/u

const PAUSE = '\\s，,。！!？?'
const OF_TRADE = `港澳\\d${ZODIAC_TEXT}${HAN_NUMERALS}写记收接登截满盘报单注号平特各尾波买打押玩`
const SPEAKS_OF_TRADE = new RegExp(`[${OF_TRADE}]`, 'u')
const ANSWER_AND_REASON = new RegExp(
  `^(?<answer>[^${PAUSE}]{1,9})(?:[，,](?![先等别再])[^${PAUSE}${OF_TRADE}]+)*(?=[${PAUSE}]|$)`,
  'u',
)
const LAST_PHRASE = new RegExp(`[^${PAUSE}]+[${PAUSE}]*$`, 'u')
/** 没写, 不来了, 退不了, 关了 */
const TELLS_WHETHER = /^(?:[还都早刚已也]经?)?(?:[不没]有?)?(?<verb>\p{L})\p{L}?(?:(?<=[不没].+)\p{L}?|不?了)$/u
/** 二十五, 十六斤, 七斤二两, 95338. But 05 is played, and 28再加10 adds to a bet. */
const COUNT = matching('u')`
  ^[才就都有大概差不多约]{0,4}(?!0)[\d${HAN_NUMERALS}两半]+(?:[点块斤米度比个角毛][\d${HAN_NUMERALS}两半]+)?
  [^\P{L}${ZODIAC_TEXT}${HAN_NUMERALS}各每尾头波中连不肖买打写改换成加减再]{0,3}$
`
/** 昨晚开什么, too. But 今晚出几号 and 买多少 ask for a bet. */
const ASKS_FOR_COUNT = matching('u')`
  ^(?:(?!.*(?:[开出买下打写押选推]|[特号]码)).*(?:[几多谁哪]|怎么?样|咋样)|(?!.*[买打写押]).{0,9}${EARLIER}.{0,9}[开出].{0,9}(?:[几多啥]|什么))
`
const GOES_ON = new RegExp(`^(?:\\d+号?[${PAUSE}]+\\d|[${HAN_NUMERALS}]+号?[${PAUSE}]+[${HAN_NUMERALS}])`, 'u')
