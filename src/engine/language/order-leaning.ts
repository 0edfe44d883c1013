import { ORDERS } from './order-weights'
import { IF } from './sums-told'
import { inPlainWords, leaningBy } from './weighed-pieces'

export const saidAroundOrder = (text: string): string =>
  inPlainWords(text.replace(/◎(?:\P{L}*◎)*/gu, '◎').replace(/\d+/gu, ' '))

/** How far the talk around an order leans to leaving it open, at most 0 for talk that changes nothing. In the text ◎ stands for the order. */
export const orderLeaningOf = (text: string): number =>
  CONDITION.test(text) || WAS_JOKE.test(text) ? 1 : leaningOf(text)

const leaningOf = leaningBy(ORDERS, saidAroundOrder)
/** 如果发工资就加◎, 要是下雨不去爬山，就帮我打◎, whatever the condition is. But 要是中了就好了，◎ only hopes. */
const CONDITION = new RegExp(`(?:${IF})(?:[^，,。◎]{1,30}[就才再加]|[^就。◎]{1,30}[就才])(?!好了)[^，,。◎]{0,4}◎`, 'u')
/** 哈哈开玩笑的，◎: the order, or what was said before it? But 不开玩笑，◎ is meant. */
const WAS_JOKE = /^(?:\P{L}|哈|我|刚才|跟你)*开玩笑[的啦哈呢]*[^\p{L}◎]*◎/u
