import { ORDERS_TOO } from '../../intake/keepers-and-players'
import { isLead, PERSON } from '../../language/leads'
import { oncePerText } from '../../language/once-per'
import { matching } from '../../language/source-text'
import { holdsTalk, holdsWordOfDailyLife } from '../../language/talk'
import { SUMMED_UP } from '../../language/total-words'
import type { SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { messageIndexAt, placeOf } from '../source-positions'

/**
 * 总结：05 17各10，平特虎50 and 没错，05 17各10 below the same bets: whoever tells them again, and says neither that they are one more nor
 * for whom, may only confirm them. And 05 17各20 以此为准 may stand for whatever he has ordered before.
 */
export function ordersToldAgain({
  orders,
  orderGroups,
  sourceText,
}: SemanticRecognitionSession): ReadonlySet<SemanticOrder> {
  const toldAgain = new Set<SemanticOrder>()
  const known = new Set<string>()
  const firstOrders = new Map<string, number>()
  let repeated: readonly SemanticOrder[] = []
  for (const [place, order] of orders.entries()) {
    const above = orders[place - 1]
    const { nickname, region, betType, selections, amountPerSelection } = order
    const bet = [nickname, region, betType, ...selections, amountPerSelection].join(' ')
    const { start, end } = placeOf(order)
    const { sourceStart: messageStart = 0, sourceEnd } = orderGroups[messageIndexAt(orderGroups, start)] ?? {}
    if (!firstOrders.has(nickname)) firstOrders.set(nickname, start)
    const hasOrdered = (firstOrders.get(nickname) ?? start) < messageStart
    if (hasOrdered && standsForAll(sourceText.slice(messageStart, sourceEnd))) toldAgain.add(order)
    else if (known.has(bet)) {
      const endAbove = above ? placeOf(above).end : 0
      // What is said behind 平特猴、狗各20 speaks of both.
      repeated = [...(endAbove > messageStart ? repeated : []), order]
      const between = sourceText.slice(Math.max(messageStart, endAbove), start)
      const goesOn = above !== undefined && toldAgain.has(above) && endAbove > messageStart && !holdsTalk(between)
      const [restOfLine = ''] = REST_OF_LINE.exec(sourceText.slice(end)) ?? []
      const said = [between.split(FULL_STOP).at(-1) ?? '', restOfLine]
      if (goesOn || said.some((talk) => speaksOfOrder(talk) && !talk.includes(nickname)))
        for (const each of repeated) toldAgain.add(each)
    } else repeated = []
    known.add(bet)
  }
  return toldAgain
}

/** 以此为准, 最终版, 就按这个, 汇总, 别看上面的 */
const standsForAll = oncePerText((text) => STANDS_FOR_ALL.test(text))
const STANDS_FOR_ALL = matching('u')`
  以[这此下后最新我][^\d\s，,]{0,5}[为作]准|(?:最[新终后]|正确|完整|确定)版|[按用认](?:这[个条]|下面)|这次[才都]?对
  |汇总|整理|总[结单]|合并|合起来
  |别[管看理](?:[上前]面|刚才)|(?:[上前]面|刚才)[^\d\s，,]{0,4}不用?[管看理]|不用?[管看理](?:[上前]面|刚才)
`

const FULL_STOP = /[。！!？?；;]|\d[元块]?/u
const REST_OF_LINE = /^[^\d\n]*(?![^\n])/u

/** 就05 17各10 and 我的是05 17各10 lead to no other bet. */
const speaksOfOrder = (said: string): boolean =>
  SUMS_UP.test(said) ||
  (holdsTalk(said) && !holdsWordOfDailyLife(said) && !ONE_MORE.test(said) && (!isLead(said) || /[就是]/u.test(said)))
const SUMS_UP = new RegExp(`(?:${SUMMED_UP}|即[系是]|确[定认]|[别莫没]忘记?|发不?出去|快点)[了我的:：，,\\s]*$`, 'u')
const ONE_MORE = new RegExp(`[再又加另多两补追漏新替第下继]|[还也](?!就?是)|${PERSON}|${ORDERS_TOO.source}`, 'u')
