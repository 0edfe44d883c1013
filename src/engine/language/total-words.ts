import { HAN_NUMERALS } from '../numbers/han-numerals'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'

// Parts of patterns.

/** Words for a sum that stand before it or behind it. */
export const SUMMED_UP = '(?:[一总拢合]共|[总合共]计|[加合算]起来|算下来|夹埋)'

/** Behind any other character, 总, 合, 计 and 菜 end a word: 李总, 适合, 伙计, 买菜. */
const BEHIND_WORD = `(?<![^\\P{Script=Han}${HAN_NUMERALS}元块米文斤蚊钱注组个号码尾头肖${ZODIAC_TEXT}单双大小红绿蓝波总共统])`

/** 合计, 共, 总: what opens a total. */
export const DECLARED_TOTAL_HEAD = `(?:${SUMMED_UP}|总额|总金额|共金额|总数|共数|声明|小计|(?<!公)共|${BEHIND_WORD}(?:总(?!是)|[计菜]|(?<!组)合))`
