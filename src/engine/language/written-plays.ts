import { ZODIAC_TEXT } from '../numbers/zodiac-table'

// Parts of patterns: how plays and signs are written.

export const SIGN = `[${ZODIAC_TEXT}]`
/** Signs whose play is named. */
export const SIGNS_PLAYED = `[特肖](?:[，, ]{0,5}我?[就也想]?[买打要来写]一?[个只]?)?[${ZODIAC_TEXT}尾\\d都各元块和跟与及同、，:：\\s-]{0,40}[${ZODIAC_TEXT}尾]`
/** How the name of a play begins. */
export const PLAY_BEGINS = '[二三四五]连|[二三四]中|[五六七八九十]不中|(?<!\\d)(?:[2-5]连|[2-4]中[23]|[5-9]不中)'
/** 平特, 三中三, 二连肖 and 五不中, 平特一肖, 特肖, 连码 and 不中 */
export const PLAY_BY_SOUND = 'p|pt|[es]z[es]|[eswl]?l[xw]|[wlqbjs]?bz|ptyx|[pt]x|[plz]m'
/** 三中三, 二连肖, 平特, 特码 */
export const PLAY_NAME = `(?:(?:${PLAY_BEGINS})[肖尾二三]?|平特|特[肖码串])`
/** 红播, 绿坡, 包霜 */
export const MISHEARD_SET = '(?:[红蓝绿][播拨坡玻伯]|包[霜爽丹担旦])'
/** 蓝波, 双数, 野兽 */
export const WHOLE_SET = '(?:[红蓝绿][波大小单双]?|[大小单双]{1,2}数?|家[禽畜]|野兽)'
