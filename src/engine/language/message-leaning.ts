import { LAST_NUMBER } from '../numbers/draw-numbers'
import { hanNumeralValue } from '../numbers/han-numerals'
import { MESSAGES } from './message-weights'
import { inOneWriting } from './one-writing'
import { inPlainWords, leaningBy } from './weighed-pieces'

/** Of a number it matters whether it can be drawn. ◆ tells that the sender has ordered right above, ◇ that somebody else has. */
export const saidInMessage = (message: string): string =>
  inPlainWords(
    inOneWriting(message).replace(NUMBER_OR_SUM, (said) =>
      (Number(said) || hanNumeralValue(said)) > LAST_NUMBER ? '9' : said.length > 1 ? '4' : '1',
    ),
  )

/** 五号吃饭三百块 tells the same as 五号吃饭300块. But [666] is a picture. */
const NUMBER_OR_SUM =
  /(?<!\[\d*)\d+[百千万]?|(?<=[^\P{L}一二三四五六七八九十])[一二两三四五六七八九](?:[百千万][一二三四五六七八九十百千零]*|十[一二三四五六七八九]?)(?=[元块])/gu

/**
 * How far a message without an order leans to saying something that the bookkeeper must know, at most 0 for talk that he can pass
 * over: 再80，280 and 又是牛 against 再加80 and 要牛.
 */
export const messageLeaningOf = (message: string): number =>
  PRICES_EACH.test(message) ? Math.max(1, leaningOf(message)) : leaningOf(message)
const leaningOf = leaningBy(MESSAGES, saidInMessage)
/** okk 我自己的嘛 本命4头 每个号2块: so only bets are priced. */
const PRICES_EACH = /每个?号码?\s?\d/u

/** 花了168: whatever it counts, nothing of it is played. But a few characters say too little. */
export const tellsOfDailyLife = (said: string): boolean => messageLeaningOf(said) < LEANING_OF_DAILY_LIFE

const LEANING_OF_DAILY_LIFE = -10

/** 房间号12, 养了鸡和狗: it orders nothing, but who knows? */
export const mayTellOfDailyLife = (said: string): boolean => messageLeaningOf(said) < 0

/** So far leans a whole line that tells of something else, whatever stands below it. */
export const LEANING_OF_LINE = -12
