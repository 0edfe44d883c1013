import { matching } from '../language/source-text'
import { SUM } from '../language/written-prices'
import { numbersForZodiac } from '../numbers/attribute-contexts'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { BOOKKEEPER } from './words-before-colon'

/** How those who keep the books and those who play speak to each other. */

/** A bookkeeper answers what was said last. */
export const MOST_BETWEEN = 50

/** 收到, 已录, 写好了, 记住了; 好的 and ok only where a message begins or ends with them. But 好困 takes no order. */
export const SPEAKS_OF_RECEIPT = matching('iu')`
  ^确认[:：]|(?<!红包|[钱款账货件递花])收(?:到|(?=\s?\d)|(?<!\p{L}.)(?!\p{L}))
  |已[收录记写]|[写录记登][了好上]|(?:记住|看懂)[了啦]|明白|了解
  |知道|晓得|没毛病|没问题|妥|放心|刚发|发过|重发|[√✓✔✅👌]
  |^(?:[^\p{L}\p{N}]|[哈嗯哦])*(?:ok|好(?!(?![的了嘞咧勒哒滴啦吧哦平特${ZODIAC_TEXT}])\p{L})|行[，,])
  |(?:确认|(?<!\p{L})(?:好的?|行|收)|ok)[了啦]?[^\p{L}\p{N}]*$
`
export const KEEPS_BOOKS = new RegExp(`${BOOKKEEPER}|账房|会计|出纳|^(?:老板娘?|庄家|我)(?:\\(\\d+\\))?$`, 'u')

/** 收到, 已录, 好的, and nothing else */
export const TAKES_ORDER = /^(?:收到|已?[收录记写][了好]?|好的?)[^\p{L}\d]*$/u
/** 对, 是的, 没错, and more behind them */
export const CONFIRMS = /^\s*(?:(?:(?:对|是|没错)[的啊呀哦咯嘞滴头]?)+(?!\p{L})|嗯+\s*$)/u

/** 我也来平特虎100, 照旧平特虎100, 平特虎100，我信你, 平特虎100 谢谢: whoever takes orders does not speak so, but says 转一下. */
export const ORDERS_TOO =
  /谢|麻烦|辛苦|老板|发财|哈哈|在吗|不好意思|[上你家]好|[帮给]我|我(?:只?[也要买信]|这[单份注]|的(?!\p{L}{1,3}[上里])|(?:[就来]|还是)(?![记写收录登付转出]))|[到该]我了|再来|照旧(?!\s*$)|[跟🙏]|[和同]\p{L}{1,30}(?<!你.的)一样|[转付](?!我|[钱款]?(?:一?下|过?来|\s*$))/u

/** 帮阿珍报平特虎100, 阿珍说她要平特虎100, 阿珍的单：平特虎100, 阿珍你帮我报平特虎100 */
export function ordersFor(name: string, text: string): boolean {
  if (!text.includes(name.charAt(0))) return false
  const said = text.replaceAll(' ', '')
  return ORDERED_FOR.some((told) => said.includes(told.replace('_', () => name)))
}
const ORDERED_FOR = '帮_ 替_ _说 _的 _要 _帮我 _你帮我'.split(' ')

/** 老澳, 澳门, 香港, 港 */
export const NAMES_DRAW = /[澳港]/u
const CONTENT = '(?:得了|[吧嘛的]|就?(?:[行好够]|可以(?=了))了?吧?)'
/** 那就50, 那各20, 那我50, 来100, 要20的, 50块吧, 各50好了 and 说错了，200 below an order: another stake than was said there. */
export const IS_CONTENT_WITH = matching('u')`
  ^(?:不好意思)?(?:(?:那?我?[就各来要]|那我|[打写说报][错反]了?[，,\s]*是?)\s?${SUM}[元块米]?${CONTENT}?|那?${SUM}[元块米]?(?!的)${CONTENT})[。.!！]?$
`

/** 昨晚开什么, 狗33 or 特码是狗33; 鸡多少钱一只 or 鸡怎么卖, 鸡50; 比分多少, 2-1; 饭钱多少, 28 50; 属什么, 虎16. But 狗50 is no answer to what was drawn. */
export function answersFact(text: string, question: string): boolean {
  if (/比分|几比几/u.test(question)) return /^\s*\d{1,3}\s?[-:：比 ]\s?\d{1,3}\s*$/u.test(text)
  const asksForDrawn = ASKS_FOR_DRAWN.test(question)
  const { sign = '', number } =
    SIGN_AND_NUMBER.exec(asksForDrawn ? text.replace(/^特码?是?/u, '').trim() : text.trim())?.groups ?? {}
  if (number === undefined || question.includes('今')) return false
  if (asksForDrawn) return sign !== '' && numbersForZodiac(sign).includes(number)
  return ASKS_FOR_PRICE.test(question)
    ? question.includes(sign)
    : sign !== '' && /属(?:什么|啥)/u.test(question) && isAgeOf(sign, Number(number))
}

/** Numbers go round with the years: who is 16 now, or 17 as the old count has it, has the sign of 05. But 虎20 may be a bet. */
const isAgeOf = (sign: string, age: number): boolean =>
  age < 100 &&
  numbersForZodiac(sign).some((number) => [age, age + 1].some((years) => years % 12 === Number(number) % 12))

const SIGN_AND_NUMBER = new RegExp(`^(?<sign>[${ZODIAC_TEXT}]?) ?(?<number>\\d{1,3}(?:[ =]\\d\\d$)?)[元块号岁]?$`, 'u')
export const ASKS_FOR_DRAWN = /[开出][了的是]{0,2}(?:什么|[啥几哪咩乜]|多少)/u
export const ASKS_FOR_PRICE =
  /(?:多少钱?|几[块元多]钱?)(?:一?[斤只袋包瓶盒箱条]|一[打碗杯双件台])|怎么卖|多少钱?买|卖(?:多少|几[块元])|[斤只袋包瓶盒箱条](?:多少|几[块元多])|(?<!多少)钱多少|打多大/u
