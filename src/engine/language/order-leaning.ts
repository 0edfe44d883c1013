import { ORDERS } from './order-weights'
import { inPlainWords, leaningBy } from './weighed-pieces'

export const saidAroundOrder = (text: string): string =>
  inPlainWords(text.replace(/◎(?:\P{L}*◎)*/gu, '◎').replace(/\d+/gu, ' '))

const leaningOf = leaningBy(ORDERS, saidAroundOrder)

/** How far the talk around an order leans to leaving it open, at most 0 for talk that changes nothing. In the text ◎ stands for the order. */
export const orderLeaningOf = (text: string): number => Math.max(leaningOf(text), leaningBesideOrder(text))

/** 别写◎了 refuses it, whatever else is told. But a few words must be clearer than the whole. */
const leaningBesideOrder = (text: string): number =>
  Math.max(...text.split(PAUSE).filter(speaksOfOrder).map(leaningOf)) - LEANING_OF_FEW_WORDS

const speaksOfOrder = (phrase: string): boolean => phrase.includes('◎') && /\p{L}/u.test(phrase)
const PAUSE = /[，,。！!；;\n]|(?<=[?？])/u
const LEANING_OF_FEW_WORDS = 4
