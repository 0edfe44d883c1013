import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { PERSON } from '../leads'
import { matching } from '../source-text'
import { PLAY_NAME } from '../written-plays'
import { NUMERALS, ONE_TO_NINE } from '../written-prices'
import type { WritingHabit } from './writing-habit'

const PLACE = '(?:门牌|地址|小区|单元|公寓|楼栋?|房间?|[栋住到在送])[号是]?[:： ]?'
const FESTIVAL = '(?:\\p{Script=Han}{0,2}节|圣诞|元旦|平安夜|除夕|生日)'
/** Whoever writes 05 17各10 or 平特兔50 begins an order of his own. */
const ORDER = `(?:${DRAW_SAID}|${PLAY_NAME}|[${ZODIAC_TEXT}]+[各\\d]|\\d\\d(?:[ .,，、]\\d\\d)*(?:各|[买=-]\\d)|[红蓝绿]波|[大小单双]数)`
const SPOKEN_CLOCK = `(?:[${ONE_TO_NINE}两]|十[一二]?|1[0-2] ?)点(?:[0-5]\\d|[二三四五]?十[${ONE_TO_NINE}]?|零[${ONE_TO_NINE}])`

/** Numbers that are part of an address, a date, a result, a code: nothing is left of them to play. */
export const NUMBERS_OF_THINGS: readonly WritingHabit[] = [
  // 我住3-1201, 送到5-2-301, 3-2-1201: nobody stakes 1201. But 3-5-105 may be a bet.
  matching('gu')`
    (?:(?<=${PLACE})[1-9]\d?-(?:[1-9]\d?-)?[1-9]\d?[01][1-9]|(?<![\d.=/港澳码肖-] ?)[1-9]\d?-(?:[1-9]\d?-)?[1-3]\d0[1-9])
    (?![\d-]| ?[各每元块])
  `,
  // 12/25圣诞节, 12/30了 above an order
  matching('gmu')`
    (?<![\d.=/、-])(?:[1-9]|1[0-2])[/.-](?:[12]?\d|3[01])(?=${FESTIVAL})
    |(?<![^\s，,。])(?:[1-9]|1[0-2])\/(?:[12]?\d|3[01])了(?=[\s，,。]+${ORDER})
  `,
  // 3:2赢了, 25:20拿下 tell how a match went. But 33:50赢了请你 is a bet.
  /(?<![\d.])(?:\d[:：比]\d(?:[赢输胜负]了?|领先|落后|逆转|拿下)|(?:1[15][:：]\d|21[:：]1?\d|25[:：][12]?\d)(?=拿下|领先|落后|逆转|险胜))/gu,
  // 12.5元的盒饭
  matching('gu')`
    (?<![\d.、])[1-9]\d?\.\d\d?[元块]钱?(?=的(?!${DRAW_SAID}|${PLAY_NAME}|[码号数])[^\P{Script=Han}${ZODIAC_TEXT}]{2})
  `,
  // 平特兔50 1米8
  /(?<!\d)[12]米[4-9]\d?(?:的?个[子头])?(?![\d各每号尾头])/gu,
  // 航班MU28, 2楼B08, 粤B28, 红米K30, 4S店, U盘32G. But T28 and TM28 are 特码28, P is 平, and 3K or 2W a sum.
  /(?<=\p{Script=Han})(?!OK|TM|[TPX]\d)[A-Z]{1,3}\d{1,4}(?:(?<=[车班铁]\S{2,7}) \d?\d[:：][0-5]\d(?=\s))?(?![\d:：]|\s?[各每=]| \d+[元块]?\s*(?:$|[，,。]))|(?<![\d.])(?:[1-9](?=[ABDMS](?![各每])\p{Script=Han})|[1-9]\d{0,2}(?=G(?![a-z\d])))/gu,
  // 瓜3斤2 平特兔50, 菜价3块2 老澳05各10. But 小李3块2 and 各3块5 tell the price of something.
  matching('gu')`
    (?<=(?<![^\s，,。；;！!])(?!${PERSON}\d)(?:[${ZODIAC_TEXT}]肉|[^\P{Script=Han}各每个一买来要打下押写加投注码号波尾头数${ZODIAC_TEXT}]){1,6})
    \d{1,2}[斤块米]\d(?=[\s，,]+${ORDER}|(?<=肉\S+)\s*(?:$|[，,。]))
  `,
  // 七点二十 狗各20, 平特兔50，六点四十. But alone it may be a bet, and 七点二十，十八点五十 two that were spoken.
  matching('gu')`
    (?<![^\s，,。；;！!]|点[^\s，,]{1,3}[\s，,]{1,3})${SPOKEN_CLOCK}
    (?:(?=[\s，,。！!]+${ORDER})|(?<=\d[元块]?[\s，,。]{1,3}${SPOKEN_CLOCK})(?=\s*(?:$|[，,。！!])(?![\s，,]*[\d${NUMERALS}]{1,3} ?点[\d${NUMERALS}])))
  `,
  // 三十六计走为上
  /(?:36 ?|三十六)计[，, ]?走为上?/gu,
]
