import { HAN_NUMERALS } from '../numbers/han-numerals'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { UNIT_BUT_MONEY } from './everyday-numbers'
import { PRICE_VERBS } from './region-and-place-surfaces'
import { anyOf, pattern } from './source-text'

// Parts of patterns: how a price is written, and what leads to it.

export const ONE_TO_NINE = '一二三四五六七八九'
/** 十一 to 四十九, as they are said. A 十 may be part of another numeral. */
export const NUMBER_FROM_ELEVEN = `(?:[二三四]?十[${ONE_TO_NINE}]|[二三四]十)`
export const NUMERALS = `${HAN_NUMERALS}廿卅卌`
export const SUM = `(?:\\d{1,6}|[${NUMERALS}]{1,6})`

/** It is one more bet, or one of its own. */
const APART = '(?:再?多加?|再|(?:另外?|额外|单独?)(?:再?加(?!\\s?\\d{1,6}[\\s、.]\\d)|再)?|多[买来]?一?点|重点|主打)'
/** 押, 再来, 单买, 搞它, 来个, 顶满: what may lead from a bet to its price. */
export const PRICE_VERB = `(?:${APART}?(?:下注|[顶打拉]满|${anyOf(PRICE_VERBS)}[它个上]?)|${APART}(?<![再另单多])|(?<!(?<![肖特])马)上)`
export const PRICE_WORDS = `(?:(?:[我就也都先再]|给我|给老子|帮我|直接){0,2}${PRICE_VERB}|我?也[是跟]?|我跟|吧|就?给我?|一人(?<=(?:号|(?:\\d|[${ZODIAC_TEXT}])[ .、，,]?(?:\\d\\d|[${ZODIAC_TEXT}]))一人)|随便|[照老]样子?|直接|就(?<=那\\S{1,4})|继续|照旧|(?:给老子)?狠狠的?干)`
/** 05号-20 is a range. */
export const DASH = '[—–－>→-]{1,2}(?<!号\\s?.(?=\\s?[1-4]\\d(?![\\d元块米])))'
/** Behind 鼠拖牛 the verb 买 may tell that each bet has the price. */
export const END_OF_BET = `(?:(?:尾|(?<!拖)[${ZODIAC_TEXT}]子?)(?: ?平特?(?![—–－-])| ?-?[二三四五]连[肖尾]?)?|[红蓝绿][波大小单双]|[大小单双]数|家[禽畜]|野兽)`

const COUNTED = `(?:${UNIT_BUT_MONEY}|各(?!位)|每)`
/** 50 above 门诊 counts nothing, but 15 above 各10 is played. */
export const UNCOUNTED = `(?![\\d.:：=/-]| ?${COUNTED}|\\s[各每])`
/** 100, 50, 20元, 一百五, 五 at the end. 05要17 wants both: so small a number is a stake only if it is round. */
export const STAKE = pattern`
    (?:
      (?:[5-9]\d|[1-4][05]|5(?! \d\b)|[1-9]\d{2,5}|[1-9]\d{0,2},\d{3}|\d{1,2}(?=[元块米文斤]))${UNCOUNTED}
      |(?:
         [1-9${ONE_TO_NINE}两]?[十百千万][${ONE_TO_NINE}十百千零]{0,4}
         |[${ONE_TO_NINE}两](?=[元块米文毛角])|五(?=[^\S\n]*(?:[\n，,。；;！!]|$))
       )
       (?!${COUNTED})
    )
  `
export const ENDS_IN_STAKE = new RegExp(`(?:(?<![\\d.:：/-])${STAKE}|各${SUM})[元块毛角]?\\s*$`, 'u')
/** 50转你了, 50已付, 50谢谢, 50中了请你吃饭. But 12 50转机 is a time. */
export const PAID_OR_THANKS =
  '(?:谢|中了(?=[请发])|(?:[已刚都先]|马上|微信|支付宝|[晚等]一?[下点会])?[转付](?=[了你给过账款好完]|\\P{L}|$))'
/** No number is that high. */
export const HIGH_STAKE = '(?:[5-9]\\d|[1-9]\\d{2,5}|[五六七八九]十|[一二两三五]百)'
/** 05 17 +20, 05 17+50, 49号再加100. In 05 17+20 it may stand in front of one more number, as in 05+17+28, and 05 17 29 08 20 33 + 45 tells what was drawn. */
export const PLUS =
  '(?:➕|再加|(?<=(?<![+\\d])\\d\\d?[ .,，、-]{1,2}\\d\\d? ?)\\+)' +
  `(?=(?:(?<= .)\\s?\\d+(?:(?=[元块])|(?<!(?<!\\d[ .,，、-]{1,2})(?:\\d\\d[ .,，、-]{1,2}){6}. ?\\d\\d))|\\s?${HIGH_STAKE})[元块]?\\s*(?:$|(?<=再加\\s?\\S{2,7})[，,。！!]))`
