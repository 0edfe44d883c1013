import { ORDERS } from './order-weights'
import { leaningBy } from './weighed-pieces'

/** 对？ asks like 对吗, and 阿强 is anybody. */
export const saidAroundOrder = (text: string): string =>
  ` ${text.toLowerCase()} `
    .replace(/(?<![吗么没呢])[?？]/gu, '吗')
    .replace(/@?阿\p{Script=Han}/gu, '他')
    .replace(/◎(?:\P{L}*◎)*/gu, ' ◎ ')
    .replace(/[^\p{L}◎]+/gu, ' ')

/** How far the talk around an order leans to leaving it open, at most 0 for talk that changes nothing. In the text ◎ stands for the order. */
export const orderLeaningOf = leaningBy(ORDERS, saidAroundOrder)
