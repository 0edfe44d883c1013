import { MESSAGES } from './message-weights'
import { inOneWriting } from './one-writing'
import { leaningBy } from './weighed-pieces'

/**
 * How far a message without an order leans to saying something that the bookkeeper must know, at most 0 for talk that he can pass
 * over: 再80，280 and 又是牛 against 再加80 and 要牛.
 */
export function messageLeaningOf(message: string): number {
  leaning ??= leaningBy(MESSAGES)
  return leaning(saidInMessage(message))
}

let leaning: ((said: string) => number) | undefined

/** Of a number it matters whether it can be drawn. ◆ tells that the sender has ordered right above, ◇ that somebody else has. */
export const saidInMessage = (message: string): string =>
  ` ${inOneWriting(message).toLowerCase()} `
    .replace(/\d+/gu, (number) => (Number(number) > 49 ? '9' : number.length > 1 ? '4' : '1'))
    .replace(/[^\p{L}\d◆◇]+/gu, ' ')
