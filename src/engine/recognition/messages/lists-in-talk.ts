import { isSelectionToken } from '../../evidence/evidence-token'
import { holdsNumeral } from '../../evidence/roles/role-free-residuals'
import { PERSON } from '../../language/leads'
import { matching } from '../../language/source-text'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { holdsSelection, holdsTarget, isStake, type Phrase, tokensOf } from './spoken-phrases'
import type { Word } from './spoken-words'

/** A list that goes on over a pause or a word of talk, and the price that it shares. */

/** 语音转的字08，23，41各10, 号码：23，08，41各10, 胖子 22，34各10, 老表 鸡，狗各50. But in 我生日23，08，41各10 the 23 may be the day. */
export function opensList(phrase: Phrase, next: Word | undefined, text: string): boolean {
  const last = phrase.at(-1)
  const behind = next?.tokens.slice(0, 1).find(isSelectionToken)
  if (!behind || !last?.tokens.every((token) => isSelectionToken(token) || token.raw === '号')) return false
  // 上期开了05啊 above 05 17各10
  if (last.tokens[0]?.normalized === behind.normalized) return false
  const said = text.slice(Math.max(0, last.start - 2), behind.start)
  // 你属 龙，狗各50 and 想吃 鸡，狗各50 play only the 狗.
  const isApart = /^[^吃属开养喂杀叫] (?:\S{1,12} ?[，,、。]|(?:[0-4]\d|\p{L}) ?\n) ?$/u.test(said)
  const isCount = countsSomething(text, last.start)
  const isNumber = isOnlyNumbers(next) && /(?:[:：]\s?[1-4]|(?<!\d)0)\d号?[^\p{L}\p{N}]*$/u.test(said)
  if (isApart || (isNumber && !isCount)) return true
  const isListed = !isCount && BEGINS_LIST.test(text.slice(last.start))
  return (
    last.tokens[0]?.kind === behind.kind &&
    (isListed || NAME_OR_GREETING.test(text.slice(Math.max(0, last.start - 20), last.start)))
  )
}

/** 刘哥12，24 36各10, 客户的鸡，狗各50, 晚上好鸡，狗各50: neither a name nor a greeting counts anything. */
export const NAME_OR_GREETING = new RegExp(`(?:${PERSON}的?|[你您家位早上午]好|在吗|数字|辛苦了?)$`, 'u')

const ONE_OF_LIST = `(?:\\d\\d?[号尾头]?|[${ZODIAC_TEXT}]|[红蓝绿]波|[大小单双]数|家[禽畜]|野兽)`

/** 刚下班12，24，36各10, 刚下班12号，24号各10, 胖子鸡，狗各50, 刚到家红波，蓝波各5 */
const BEGINS_LIST = new RegExp(
  `^0\\d号?[^\\p{L}\\p{N}]|^${ONE_OF_LIST}([，,] ?)${ONE_OF_LIST}(?:(?:\\1${ONE_OF_LIST})+|(?<=[号尾头波数禽畜兽${ZODIAC_TEXT}]))[，, ]?[各每=]`,
  'u',
)

/** What stands right before the place counts or costs something: 打车, 花了, 我今年, 开奖, 梦到一条 */
export const countsSomething = (text: string, place: number): boolean =>
  COUNTS_SOMETHING.test(text.slice(Math.max(0, place - 8), place))
const COUNTS_SOMETHING =
  /(?:[花用输赢付还欠收给借充卖送开出发交考]了?|[一了有][头只条匹]|差一?点|开奖|结果是?|(?<!钱)转了?|没中|中了|尾号|(?<![上下前后里外])面|(?<!下)[厢排费补余日龄岁度菜饭餐宵茶烟酒油果温站铁车位场市药次电款重高年你属吃养喂杀叫炖煮炒烤宰抓只肉腿翅蛋汤粥骨瓜饼针](?:[了的]|(?<![年你高])要)?)\s?$/u

/** 12，二是九，33各10: who knows which number it was, but it was one. */
export const mayBeListed = (phrase: Phrase, text: string, above: Word | undefined, below: Word | undefined): boolean =>
  isOnlyNumbers(above) &&
  below?.isStrange === false &&
  below.tokens[0]?.kind === '号码' &&
  phrase.some(({ isStrange }) => isStrange) &&
  phrase.some(({ tokens }) => tokens.some((token) => token.kind === '号码' || holdsNumeral(token))) &&
  !/[\r\n。！!？?；;]/u.test(text.slice(above?.end, below.start))

/** 单数去除13 17各5, 鼠牛垫着05各10: whatever stands between two parts of a list, nobody plays one of them alone. */
export function mayBeJoined(phrase: Phrase, place: number): boolean {
  const [list, link, next, ...others] = phrase.slice(Math.max(0, place), place + 4)
  if (place < 0 || !list || !link?.isStrange || /^[和跟与及]$/u.test(link.said) || !next || next.isStrange) return false
  const isList =
    list.tokens.every(({ kind }) => kind === '属性' || kind === '生肖') &&
    (list.tokens.length > 1 || list.tokens[0]?.kind === '属性')
  // The 10 of 鼠牛吝数10 is a price.
  const isPrice = isOnlyNumbers(next) && next.tokens.length === 1 && others.length === 0
  const isTouched = list.end === link.start && link.end === next.start
  return isList && isTouched && !isPrice && next.tokens.slice(0, 1).some(isSelectionToken)
}

/** 隔壁老孙头47，50块 */
export const isPricedBehind = (phrase: Phrase, below: Phrase): boolean =>
  isOnlyNumbers(phrase.at(-1)) &&
  phrase.slice(-1).some(holdsTarget) &&
  below.length === 1 &&
  tokensOf(below).every((token) => isStake(token) || token.kind === '单位')

const isOnlyNumbers = (word?: Word): boolean =>
  word?.isStrange === false && word.tokens.every(({ kind }) => kind === '号码')

/** 车牌13，31，各10, 车位3号和17号，这两个号各10: 各 speaks of more than one. */
export const sharesPrice = (phrase: Phrase, text: string): boolean =>
  phrase.some((word) => holdsSelection(word) && EACH_BEHIND_COMMA.test(text.slice(word.start)))

const BET = `(?:[0-4]\\d|\\d号|[${ZODIAC_TEXT}])`

export const EACH_BEHIND_COMMA = matching('u')`
  ^${BET}(?:\p{L}{0,7}[，,、]\s{0,3}\p{L}{0,7}|\p{L}{1,7})${BET}\p{L}{0,7}[，,]\s?(?:平特|这?两个号?)?[各每]个?[\d${HAN_NUMERALS}]
`
