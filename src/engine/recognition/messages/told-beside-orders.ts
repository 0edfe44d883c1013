import { holdsBareBet } from '../../language/bare-bets'
import { doubtsIn } from '../../language/doubts'
import { DRAW_SAID } from '../../language/draws'
import { placesIn } from '../../language/late-pattern'
import { messageLeaningOf } from '../../language/message-leaning'
import { orderLeaningOf } from '../../language/order-leaning'
import { masked, matching, type SourceRange } from '../../language/source-text'
import { EARLIER } from '../../language/sums-told'
import { holdsWordOfDailyLife } from '../../language/talk'
import { PLAY_NAME } from '../../language/written-plays'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'

/**
 * What stands before an order gives its numbers and signs to it when it is a list, a heading or a bet itself. A sentence never
 * does.
 */

/** 我家的鸡每天下5个蛋 above 33各20, 开了四十八小时，鸡狗各50: what would say nothing alone says nothing beside an order, either. */
export function withoutTalkBeforeOrders(text: string): string {
  const told = toldIn(text)
  if (told.length === 0 || doubtsIn(text).length > 0) return text
  const order = masked(text, told)
  return masked(
    text,
    told.filter(({ end }) => OPENS_WITH_BET.test(order.slice(end))),
  )
}

const LEANING_OF_TALK = -7

/** Of each line as much as tells of something else. */
const toldIn = (text: string): readonly SourceRange[] =>
  placesIn(text, LINE).flatMap(({ start, end }) => {
    const pauses = placesIn(text.slice(start, end), PAUSE).map((pause) => start + pause.start)
    const last = [end, ...pauses.reverse()].find((place) => isTold(text.slice(start, place)))
    return last === undefined ? [] : { start, end: last }
  })

const LINE = /\S[^\r\n]*/gu
/** The 23 of 我生日23，08，41各10 may be one of the list. */
const PAUSE = new RegExp(`[，,。！!？?；;](?!(?<=\\d.)\\s?\\d|(?<=[${ZODIAC_TEXT}].)\\s?[${ZODIAC_TEXT}])`, 'gu')

const isTold = (said: string): boolean =>
  holdsWordOfDailyLife(said) &&
  !MAY_BE_ORDER.test(said) &&
  !holdsBareBet(said) &&
  messageLeaningOf(said) < LEANING_OF_TALK &&
  orderLeaningOf(`${said}，◎`) < 0

/** 昨天中了，平特鸡照旧, 刚回来三中三050607十块, the last row of a list in 虎兔 晚点转你, the heading in 我去洗澡。平码 and 香港的，我去洗澡 */
const MAY_BE_ORDER = matching('u')`
  ^[\d${ZODIAC_TEXT}]\S*[\d${ZODIAC_TEXT}][ ]+\p{L}|${EARLIER}.{0,4}[中开买写打单差]
  |${PLAY_NAME}|平码|野兽|家[禽畜]|(?<!\d)0\d|中了|(?<![，,])香$|第.行|${DRAW_SAID}[的彩]{0,2}(?!\p{L})
`

/** Below 看中18号很久了, 买20 would have lost what it plays. */
const OPENS_WITH_BET = matching('u')`
  ^[^\d各每${ZODIAC_TEXT}]*?(?:[0-4]?\d(?![\d元块])|${PLAY_NAME}|[${ZODIAC_TEXT}红蓝绿大小单双]|家[禽畜]|野兽)[^\r\n?？]*[\d${HAN_NUMERALS}]
`
