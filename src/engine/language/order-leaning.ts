import { ORDERS } from './order-weights'
import { matching } from './source-text'
import { IF } from './sums-told'
import { inPlainWords, leaningBy } from './weighed-pieces'

export const saidAroundOrder = (text: string): string =>
  inPlainWords(text.replace(/◎(?:\P{L}*◎)*/gu, '◎').replace(/\d+/gu, ' '))

/** How far the talk around an order leans to leaving it open, at most 0 for talk that changes nothing. In the text ◎ stands for the order. */
export const orderLeaningOf = (text: string): number =>
  CONDITION.test(text) || WAS_JOKE.test(text) ? 1 : leaningOf(text)

const leaningOf = leaningBy(ORDERS, saidAroundOrder)
const TO_ORDER = '(?:[买打写押下玩来]个?)?◎'
/** The last word before what is done under a condition, now and then with 奢侈一下 between them */
const THEN = `[^，,。◎]{0,4}(?:(?<=一[下把次回])[，,])?◎`
const CONDITION = matching('u')`
  ${[
    // 如果发工资就加◎, 要是下雨不去爬山，就帮我打◎, whatever the condition is. But 要是中了就好了，◎ only hopes.
    `(?:${IF})(?:[^，,。◎]{1,30}[就才再加]|[^就。◎]{1,30}[就才])(?!好了)${THEN}`,
    // 假如我是富二代，直接◎, 退休金要是涨了，我也◎. But 万一中了呢，我也◎ hopes, too.
    `(?:${IF})[^。◎]{1,30}(?<!呢[，,]我?)(?:也|会|直接|[肯一]定)${TO_ORDER}`,
    // 如果国足赢了，◎. But 要是中了请你喝酒，◎ promises something else.
    `(?:如果|要是|假如)[^，,。◎请就]{1,12}了[，,]${TO_ORDER}`,
    // 发工资的话我也◎. But 方便的话 is polite.
    `(?<![方不]便|麻烦|[可能]以|得及)的话[，,]?我?[就也才]${THEN}`,
    // 谁借我100我就◎
    `谁[^，,。◎]{2,12}我就${THEN}`,
    // 彩票店关门了，不然我也◎. But 不然就◎吧 is a choice.
    `(?:不然|否则)我[也就早肯定会]{0,3}${TO_ORDER}`,
    // 要不是修车，我早◎, but not 要不是你提醒就忘了◎
    `要不是[^。◎]{2,30}[我就也早]${TO_ORDER}`,
    // 不到最后一刻我不会◎, 老公不给我◎, 阿妈唔畀我◎
    `(?<!会)不会${TO_ORDER}|[不唔](?:[让给准许畀俾])我${TO_ORDER}`,
  ].join('|')}
`
/** 哈哈开玩笑的，◎: the order, or what was said before it? But 不开玩笑，◎ is meant. */
const WAS_JOKE = /^(?:\P{L}|哈|我|刚才|跟你)*开玩笑[的啦哈呢]*[^\p{L}◎]*◎/u
