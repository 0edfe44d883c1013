import { HEADS } from './head-weights'
import { inPlainWords, leaningBy } from './weighed-pieces'

/** 阿强 is called like 小强, and 张三8 like 张三9. */
export const saidBeforeColon = (words: string): string =>
  inPlainWords(words.replaceAll('阿', '小').replace(/\d+/gu, '9'))

/** How far words before a colon lean to talk that leads to an order, at most 0 where they name who speaks: 今晚图个吉利 against 霞姐. */
export const headLeaningOf = leaningBy(HEADS, saidBeforeColon)
