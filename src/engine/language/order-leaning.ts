import { ORDERS } from './order-weights'
import { inPlainWords, leaningBy } from './weighed-pieces'

export const saidAroundOrder = (text: string): string =>
  inPlainWords(text.replace(/◎(?:\P{L}*◎)*/gu, '◎').replace(/\d+/gu, ' '))

/** How far the talk around an order leans to leaving it open, at most 0 for talk that changes nothing. In the text ◎ stands for the order. */
export const orderLeaningOf = leaningBy(ORDERS, saidAroundOrder)
