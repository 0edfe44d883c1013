import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { CONFIRMS } from '../../intake/keepers-and-players'
import { DRAW_SAID } from '../../language/draws'
import { matching } from '../../language/source-text'
import { holdsWordOfDailyLife, OTHER_DAY } from '../../language/talk'
import { PLAY_BEGINS } from '../../language/written-plays'
import { HOLDS_ZODIAC, ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { includesBet, namesDrawOrPlay } from '../messages/bets-named'
import type { SemanticOrder } from '../session-records'
import { costOf, type Exchange, nameIn, playedIn, sendersOf, withoutNames } from './heard-messages'

/** What a bookkeeper asks about an order, and what its sender answers, may hold it. */

/** 香港对吧, 陈姐二中二？, 老的？ and 哪个盘 between orders that are played otherwise and the 对 or 老澳 of their sender, 陈姐香港50收到 or 平特已写 below them */
export function playedOtherwise({ answer: { text: said }, before, later: [next] }: Exchange): readonly SemanticOrder[] {
  const speaksOfPlay = WRITTEN_FOR_DRAW.test(said) || ASKS_FOR_PLAY.test(said)
  const called = speaksOfPlay ? undefined : sendersOf(before).find((name) => nameIn(said, name))
  const text = called === undefined ? said : withoutCall(said, called)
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
  // 记明天了 names neither draw nor play.
  const isPlayedSo = (order: SemanticOrder) =>
    (named.length > 0 || !isWritten) && named.every((token) => includesBet(playedIn(order), token))
  // 平特吗 behind 特码05各10 and 平特蛇100 asks only about the last, and 鸡是平特吗 about the 鸡.
  const isOfLast = named === asked && named.every(({ kind }) => kind === '玩法') && ordered.slice(-1).some(isPlayedSo)
  // 香港收到 takes what was ordered there, whoever has ordered below it.
  const isTaken =
    /收|已|[写记录][了好]|ok/iu.test(text) && !called && before.some((message) => message.booked.some(isPlayedSo))
  return isOfLast || isTaken ? [] : ordered.filter((order) => !isPlayedSo(order))
}

const FULL_NAMES = ['新澳门', '老澳', '香港', '平特']
const SHORT_NAME = /(?<![^\s，,是打买要])(?:[新老港平]|澳门)(?=的|[已收写记录]|[吗吧嘛么?？]|\s*$)/gu
const PLAY = `(?:${DRAW_SAID}|[新老平]|平特?尾|平[特码]|特[肖码]|(?:${PLAY_BEGINS})[肖尾二三]?)的?`
/** But 三中三还收吗 asks for more. */
export const ASKS_FOR_PLAY = matching('u')`
  ^(?:你?[这那][单条个注份]|[确肯]定)?[${ZODIAC_TEXT}]*[是打买写要]?(?:${PLAY}(?:还是${PLAY}[吗呢]?|[${ZODIAC_TEXT}\d .,，、各每]{0,30}[元块]?[对是]?[吗吧嘛么?？])|(?:[哪啥]|什么)[个种一]?(?:盘|彩|玩法)的?)[吗呢?？]*\s*$
`
const WRITTEN_FOR_DRAW = matching('iu')`
  ^(?:收到[，,\s]*)?我?(?:(?:[给帮]你|你的)?(?:[写记报下][到在成了]?|[算按当]你?的?)(?:(?!特码)${PLAY}|${OTHER_DAY})(?:[了的]|写的?|去了)(?<!^.{0,3})|写的${PLAY}|(?:(?!特码)${PLAY}|${OTHER_DAY}的)\s?(?:\d+[元块]?\s?)?(?:收到?|已[写记录]|[写记录][了好]|ok|(?<=收到.*)))[了哈哦啊]*\s*$
`

/** @陈姐，二中二？ */
const withoutCall = (said: string, name: string): string => withoutNames(said, [name]).replace(/^[@\s，,:：]+/u, '')

/** 狗吗, 陈姐是500吧, 一共50吧, 明天的？ and 要取消吗 between an order that says otherwise and the 对 of its sender */
export function agreedOtherwise({ answer, before, later: [next] }: Exchange): readonly SemanticOrder[] {
  const { nickname, text } = answer
  const own = before.filter((message) => message.nickname === next?.nickname)
  const last = own.at(-1)
  const isAgreed = next?.booked.length === 0 && (CONFIRMS.test(next.text) || /^\s*(?:[行好]|可以|ok)/iu.test(next.text))
  if (!last || !isAgreed || last.nickname === nickname) return []
  const asked = ASKS_IF_SO.exec(withoutCall(text, last.nickname))?.groups
  const { sign = '', sum = '' } = asked ?? {}
  const ordered = own.flatMap((message) => message.booked).reverse()
  let cost = 0
  const costs = ordered.map(({ totalAmount }) => (cost += totalAmount ?? 0))
  const isStake = last.booked.some(({ amountPerSelection }) => amountPerSelection === Number(sum))
  const isTold = text.includes('共') ? Number(sum) > cost : isStake // 一共 may count what he still owes.
  const isSaid = sum ? isTold || costs.includes(Number(sum)) : sign !== '' && last.text.includes(sign)
  return asked === undefined || isSaid ? [] : last.booked
}
const ASKS_IF_SO = matching('u')`
  ^(?:就?是|[打买写])?(?:(?<sign>[${ZODIAC_TEXT}])|(?:[一总]?共)?(?<sum>[5-9]\d|\d{3,})[元块]?|${OTHER_DAY}的?|要?(?:取消|撤单?)了?)(?:[对是行好]|可以)?[吧吗嘛么?？]+\s*$
`

/**
 * 确定？ between an order and the 算了 of its sender, 今天还是明天？ and 明天, and 一个50还是一共50？ between 26 38 50元 and 26 38各25,
 * or 一共: what is told again stands for what was asked about.
 */
export function answeredOtherwise({ answer: { text }, before, later: [reply] }: Exchange): readonly SemanticOrder[] {
  const order = before.at(-1)
  if (!order || order.nickname !== reply?.nickname) return []
  if (reply.booked.length === 0 && ASKS_IF_MEANT.test(text) && DENIES.test(reply.text)) return order.booked
  const question = withoutCall(text, order.nickname).replace(SPEAKS_OF_BET, '')
  const isAsked = ASKS_WHAT_IS_MEANT.test(text) && !holdsWordOfDailyLife(question)
  if ((isAsked || /^[一总]?共\d/u.test(text)) && FOR_ALL.test(reply.text) && !reply.text.includes(`${costOf(order)}`))
    return order.booked
  const betOf = ({ region, betType, selections }: SemanticOrder) => [region, betType, ...selections].join(' ')
  const toldAgain = new Set(isAsked ? reply.booked.map(betOf) : [])
  return order.booked.filter((bet) => toldAgain.has(betOf(bet)))
}
/** But 还要吗 asks for more, and whoever says 不改了 stands by it. */
export const ASKS_IF_MEANT = matching('u')`
  ^[你真的那这个单条都是]{0,6}(?:[确肯]定(?:[要写买打下]{0,2}这么[多大])?|[要写买记打下收]{1,3}|要不要[写买打记]?|(?:(?:还是)?[今明这下][天晚日期]的?){1,2})
  (?:了?吗?[?？吗]|(?<=不要.?|还是.+))\s*$
`
const DENIES = /^\s*(?:那|还是|先)*(?:算了|不(?!.?[改换变]|[急错好])|是?[明下][天晚日期]的?[吧啊哦]?\s*$)/u
const FOR_ALL = /^(?:不[是对]?[，,])?(?:[一总]?共|合计|加起来|[两三]个(?:一起|一共))/u
const SPEAKS_OF_BET = /什么(?:意思|情况)?|.*[\d各共错多少].*|.*[，,]/gu // but not 今晚吃什么
const ASKS_WHAT_IS_MEANT = matching('u')`
  ^(?!.*(?:还(?!是)|再[来买加要]|别的|其他)).*(?:[?？吗吧呢没]|还是.+|多少钱?的?|(?:什么|[啥哪])\p{L}{0,2})\s*$
  |(?:[再重]新?[发写打报说讲]一?[次遍下]|[发报](?:一下|来))
`
