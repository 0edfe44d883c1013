import { hanNumeralValue } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { matching } from '../source-text'
import { PLAY_BEGINS, PLAY_NAME, SIGNS_PLAYED, WHOLE_SET } from '../written-plays'
import { NUMERALS, ONE_TO_NINE, PRICE_VERB, STAKE, SUM, UNCOUNTED } from '../written-prices'
import { blanks, type WritingHabit } from './writing-habit'

const PRICED = `(?:[\\d号]|${SIGNS_PLAYED})\\s{0,2}`
const GROUP = `(?:[0-4]\\d(?:[ .、-][0-4]\\d){1,11}|[${ZODIAC_TEXT}]{2,5})`
const PLAY_OR_SIGN = `\\s?(?:复[式试]|平特|特[肖码]|${PLAY_BEGINS}|[${ZODIAC_TEXT}]{1,12}\\s?[各每]?\\d{2})`

/** What stands behind 两个平特, with one price for each or their own up to the end. */
const COUNTED_LIST = matching('u')`
  (?<![^])(?:平特|特[肖码])?[:：，,\s]{0,2}
  ((?:(?:[${ZODIAC_TEXT}]|\d\d(?!\d))[.、，,\s]{0,2})+(?=[各每][^${ZODIAC_TEXT}]*?(?:${PLAY_NAME}|(?![^])))|(?:[${ZODIAC_TEXT}]${SUM}[元块]?[，,\s]{0,2})+(?=\s*(?![^])))
`
const TARGETS = new RegExp(`[${ZODIAC_TEXT}]|(?<![\\d${ZODIAC_TEXT}])\\d\\d?(?!\\d)`, 'gu')
const LONGEST_LIST = 300
const PRICES = /(?:[各每]组?|[=/])[元块]?\d+|\d+[元块]/gu
const NEXT_PLAY = new RegExp(PLAY_NAME, 'u')
/** The 三 of 三中二. But 二连尾 may be told as 12，34. */
const SIZE_OF_GROUP = /[二三四五六七八九十](?=\p{L}{1,2}(?<!尾)[，, ]?$)/u
const numberIn = (count: string): number => {
  const [numeral = ''] = /[\d一二两三四五六七八九十]+(?=[只个组])/u.exec(count) ?? []
  return Number(numeral) || hanNumeralValue(numeral)
}

/** Words that count what is played, and words that give each of it the price. */
export const COUNTERS: readonly WritingHabit[] = [
  // 14 26 38 02 一个码30
  [new RegExp(`(?<=\\d[ ，,]?)一个码(?=\\s?${SUM})`, 'gu'), () => '一个号'],
  // 共三单：平特鸡50，05 17各10, 一共4样, 总共三支，06 18 30，一支五十
  [
    /(?<=(?<![^\s，,。])[一总]?共\s?[\d一二两三四五六七八九十]{1,2}个?)(?:[单笔样]|[支枝颗](?=[:：，,]))/gu,
    (unit) => (/[单笔]/u.test(unit) ? '条' : unit === '样' ? '组' : '个'),
  ],
  // 2笔：33 45各50, 2注33 45各50 and 2行 33 45各50 play no 02.
  [/(?<=(?:^|[，,。；;]) ?(?:[2-9]|1\d))[笔注行项样](?=[:： ]{0,2}\d\d(?:[ .,，、]\d\d)* ?各)/gmu, () => '个'],
  // 二中二 07拖18 29 40，每组20，三组60: what they come to
  [
    /每组\d{1,5}[元块]?[，, ]{1,2}[\d一二两三四五六七八九十]{1,2}组\d{1,6}(?=[元块]?\s*(?:$|[，,。；;]))/gmu,
    (said) => {
      const [each = '', count = '', sum] = said.split(/(?<=\d[元块]?[，, ]+)(\S+组)/u)
      return Number.parseInt(each.slice(2), 10) * numberIn(count) === Number(sum)
        ? `${each}${'共'.padStart(count.length)}${sum}`
        : said
    },
  ],
  // 【05】各【10】, 05 17 28（3个）各10
  [
    /(?<=[各每]) ?[【[（(]\d{1,6}[元块]?[】\]）)]|[（(]\d\d?个[号数]?码?[）)] ?各/gu,
    (told) => ` ${told.replace(/[^\d\p{L}]/gu, '')}`,
  ],
  // 这几个都是10元一个 and 上面的每个10元 below nothing but numbers
  [
    matching('gu')`
      (?=[以上这])(?<=(?:(?<![^])|[:：] *\n|\d:\d\d *\n)(?:[\d .,，、-]+\n)+ *)
      (?:以上|上面|这(?:[几两二三]?[排行]|几个|些))的?(?:号码?|数字?)?(?:都是?(?=\d)|(?=[各每]个?\d))
    `,
    (said) => (said.includes('都') ? '各' : ''),
  ],
  // 红波 above 蓝波 and 各5
  [new RegExp(`^(?:${WHOLE_SET} *\\n){2,9}(?= *各)`, 'gmu'), (sets) => sets.replace(/\n/gu, ' ')],
  // 最后一个43不要, 第二个07去掉: which number it is, not what each costs
  [
    matching('gu')`
      (?:第[${ONE_TO_NINE}]|(?<=最后|[前后上下中]面)一)个(?=(?:\d\d?号?|[${ZODIAC_TEXT}])[^\s\d各每]{0,3}[不别删撤取去改换错])
    `,
    (which) => '那个'.padStart(which.length),
  ],
  // 三中三一组 09 18 27 30元, 第一组：05 16各10, 三中三 05 12 38这三个号买20块, 平特买一个羊30, 再来一个平特蛇50, 来一个鸡100, 鸡也写一个，50块, 群主我写一个 特码23 十块, 今晚搞3组 above 二连肖 鼠牛、虎兔、龙蛇 各20, 三中三 05 17 29一组，17 29 41一组，一组50: it counts the orders, and prices nothing.
  matching('gu')`
    (?<![废消撤删除掉])第[${ONE_TO_NINE}1-9](?:[组注个单份批行条句排段]|(?=[，,、:：]))
    (?=[\s:：，,、]{0,3}(?:\d{1,2}(?:[\s.,，、-]+\d|[号头尾]?\s?[各每=买打]|号\d)|${PLAY_OR_SIGN}|\s?${WHOLE_SET}\s?[各每]))
    |(?<=(?:平特|特肖)(?:[嘛呢啊]?[，,] ?)?(?:${PRICE_VERB})?)
     \s?(?:[一两三四五六][只条](?:生?肖)?|条|一个|的?那个)(?=[\s:：，,]{0,2}[${ZODIAC_TEXT}])
    |(?<=中三[就是\s]{0,4}(?:\d\d?[\s.，,、]{1,3}){2}\d\d?\s{0,3})这三个[号数]?码?(?=[\s，,]?(?:${PRICE_VERB})?\s?${SUM}[元块])
    |(?<=二中二[就是\s]{0,4}\d\d?[\s.，,、]{1,3}\d\d?\s{0,3})这两个[号数]?码?(?=[\s，,]?(?:${PRICE_VERB})?\s?${SUM}[元块])
    |(?<=平特)(?:一(?=尾[\s:：]{1,3}\d(?:[ .、，,]?\d){0,9}尾)|一尾(?=\d尾))
    |(?<=(?:中[二三四]|不中|特串|连[肖尾])[^。]{0,199}${GROUP}\s?)再?一[组注]
     (?=[，,、；;\s]{1,2}(?:(?:再[来加]|还有)?${GROUP}\s?[，,]?再?[一每][组注]|[一每][组注]\s?\d|各))
    |(?:(?<![了第每各\d号元块${NUMERALS}${ZODIAC_TEXT}] ?)|(?<=一个[${ZODIAC_TEXT}] ?\d{1,6}[元块]?))一个(?=[${ZODIAC_TEXT}] ?${SUM}(?:[元块]|$|[\s，,。；;]|一个[${ZODIAC_TEXT}]))
    |(?<=(?<![${ZODIAC_TEXT}][、，, ]?)[${ZODIAC_TEXT}]也?${PRICE_VERB})一个(?=[，, ]?${SUM}(?:[元块]|$|[\s，,。；;]))
    |(?<=(?<![^\n，,。！!:：])[^\d\n，,。！!:：${ZODIAC_TEXT}波数头尾元块米蚊各每]{0,20}[写买打来要添凑补整搞记报])一[个注份]
     (?=[\s:：，,]{0,3}就?(?:特码|香港|[新老]澳)?\s?(?:\d\d?(?:号\s?|\s)(?:${PRICE_VERB})?${SUM}[元块]|\d\d号?(?:[=各 .、]|[，,] ?${SUM}[元块])|\d尾|${PLAY_BEGINS}|[${ZODIAC_TEXT}]子?[和跟]))
    |(?<=(?:^|\n)\d\d?号)再[加来]一?个(?=平码)
    |(?<=中[二三四]|不中|特[串肖码]|平[特码]|连[肖尾])
     (?:也?(?:[给帮替]我)?[也只就再单]?[要来买写打搞整弄加补])?\s?[一1几][组注个单份][，,]?
     (?=(?:[\s:：]{1,3}|(?<=[，,]|[要来买写打搞整弄加补]一个)|(?=0))\d{1,2}[\s.,，、各-]{1,3}\d|${PLAY_OR_SIGN})
    |(?<=(?:^|[\n，,。！!])[今晚天我来要搞买打写整弄下共]{0,5})
     (?:${SUM}[组注]|分${SUM}(?:[元块份批类]|部分))[:：]?(?=[^\S\n]?\n\s{0,3}${PLAY_NAME}[\s:：]{0,2}[\d${ZODIAC_TEXT}])
  `,
  // 平特龙50，平特虎50，两注: each of them is one
  [/(?<=平特\D{1,9}\d+.*平特\D{1,9}\d+[元块]?[，,\s]{1,2}[两三四五六七八九])注(?=[\s，,。]|$)/gsu, () => '单'],
  // 三中三两注 05 17 29，08 19 33各20
  [new RegExp(`(?<=${PLAY_NAME} ?[2-9两三四五六七八九])注(?=[ :：]{0,2}\\d\\d)`, 'gu'), () => '组'],
  // 二中二两组：05 17，06 18各50, 二中二两组，每组50：05 17、06 18, 三中三 两组 各20 above its rows. But a wrong count stays.
  [
    new RegExp(
      `(?<=${PLAY_NAME}[，, ]?)[来要买打写就]{0,2}[一总]?共?(?:[2-9两三四五六七八九]|(?<!中)二)组(?:(?<=^ *${PLAY_NAME} ?\\S+)的?(?=[:：]| *\\n)|[，, ](?=(?:每组|各)${SUM}[元块]?(?:[:：]| *\\n)))`,
      'gmu',
    ),
    (count, place, text) => {
      const [listed = ''] = text.slice(place + count.length, place + LONGEST_LIST).split(NEXT_PLAY)
      const size = hanNumeralValue(SIZE_OF_GROUP.exec(text.slice(Math.max(0, place - 4), place))?.[0] ?? '')
      const isClear = size > 0 && listed.match(PRICES)?.length === 1 && !/[复胆拖]/u.test(listed)
      const played = listed.replace(PRICES, ' ').match(TARGETS)?.length
      return isClear && played !== size * numberIn(count) ? count : blanks(count)
    },
  ],
  // 两个平特鸡狗各50, 平特三个：鸡50狗50猪50, 两个特码05 17各10. But a wrong count stays.
  [
    new RegExp(
      `(?<![\\d${NUMERALS}])(?:1?\\d|[${ONE_TO_NINE}两十几]{1,2})[只个](?:(?=平特|特[肖码])|(?<=(?:平特|特肖)...?)(?=[:： ]?[${ZODIAC_TEXT}]))`,
      'gu',
    ),
    (count, place, text) => {
      const [, listed] = COUNTED_LIST.exec(text.slice(place + count.length, place + LONGEST_LIST)) ?? []
      return listed && listed.match(TARGETS)?.length !== numberIn(count) ? count : blanks(count)
    },
  ],
  // 三中三 05 17 29，1组50元
  [new RegExp(`(?<=[\\d${ZODIAC_TEXT}]{2}[，, ]{1,2})1(?=组 ?\\d)`, 'gu'), () => '一'],
  // 连肖：鸡狗，狗猪，一组20. The 20 of 二中二一组20 05 17各10 is no number either.
  [
    matching('gu')`
      一(?=组\d)(?:(?<=连肖[:： ]{0,2}[${ZODIAC_TEXT}]{2,5}[${ZODIAC_TEXT}，,、 ]{2,60}一)|(?<=(?:中[二三]|不中|特串)一)(?=组\d+(?: \d\d){2,12} ?各))
    `,
    () => '每',
  ],
  // 五码不中05 17 29 33 41, 5个不中, 五个不中再来一组 and five numbers. But 买了五个不中 complains.
  /(?<=(?:[五六七八九十]|(?<!\d)(?:[5-9]|1[0-2])) ?)(?:[码只]|个[号数码]?)(?=不中(?:\s?[\d各每:：复]|[ \p{L}]{1,6}(?:\d\d[ .,，、-]{1,2}){4}\d\d))/gu,
  // 这几只号一只五块：06 18, 08 19 2条各10, 12只：08 19
  // 每样50：平特鸡、狗, 每条10，05 17, 每只码5：05 17, and 05 17每样10, 05 29，一注十块, 红波每样10. 鸡狗羊三肖各五十平特 counts them, too. 鸡狗每只50 and 鸡狗都50 may price the signs.
  [
    matching('gmu')`
      (?<=[几两三四五六七八九十\d每])
      (?:
        只(?=号)
        |[只支枝颗条枚位样种款](?=[\s，,]{0,2}[各每])(?<=\d[\s.,，、号共]{1,4}[两三四五六七八九十\d]{1,3}.)
        |[只支枝颗条枚](?=[:：，,\s]{0,2}\d\d[\s.,，、]{1,2}\d\d)
         (?<=(?:^|[\s，,。；;码港澳式中买要打写来晚]|[一总]共)[两三四五六七八九十\d]{1,3}.)
      )
      |(?<=(?:^|[。；;])\s?每)[只样条种款杂]码?(?=${SUM}[元块]?[:：，, ]\s?(?:\d\d(?![\d\p{L}])|平特|特[肖码]))
      |(?<=[每一])
       (?:
         [支枝颗]
         |[只样条种款杂家](?<=(?:${PRICED}|波|平特|特肖)[，,]?\s?..)
         |注(?<=(?:^|[。；;:：①-⑩])\s*\d\d?(?:[\s.，,、]{1,2}\d\d?){0,48}号?[，,]?\s{0,9}..)
       )
       [码肖]?(?=${PRICE_VERB}?\s?${STAKE})
      |(?<=[${ZODIAC_TEXT}][二两三四五六])肖(?=各${SUM}[元块]?平特)
    `,
    () => '个',
  ],
  // 05 17各买10, 17 29一样来二十
  new RegExp(`(?<=各|[每一]个号?)${PRICE_VERB}(?=[\\s:：]{0,2}[\\d${NUMERALS}])`, 'gu'),
  // 3尾的号再各5
  /(?<=的[号数]码?)[再也](?=[各每])/gu,
  // 第一个号05，第二个号17，各10
  new RegExp(`第[${ONE_TO_NINE}]个号(?=\\d\\d[，,])`, 'gu'),
  // 红波全买，每个5, 红波我全要，各5
  /(?<=[波数尾禽兽畜大小单双]的?)我?[全都]部?都?[买要打]?上?(?=[，,] ?(?:[每一]个|各))/gu,
  // 红波个个5块
  [/(?<=[波数禽兽畜])(?:个个|号号)(?=\s?\d)/gu, () => '每个'],
  // 05 17，都是10, 平特鸡狗两个都50, 平特：猪，牛分别10, 金额都是50：平特鸡. But 05 17分别10、20 tells two prices, and in 05 17都20 22各10 the 20 may be played.
  [
    matching('gu')`
      (?<=
        (?<![各每=${ZODIAC_TEXT}] ?\d{0,5})${PRICED}
        |[\d号${ZODIAC_TEXT}][，,、。\s]{0,2}这?[二两三四五六七八九十]个号?
        |(?:(?:[\s.、号]|还有|\d\d *[，,]|\d号[，,] ?)\d{1,2} *号?|${SIGNS_PLAYED})[，,。] ?
        |(?:平特|特肖)[，,]? ?
      )
      (?:(?:一样)?都(?:是|(?<![${ZODIAC_TEXT}]\D{0,9})[买打下押写来])?|[同一]样(?:[，,]?[给帮]我${PRICE_VERB})?|均|一律|全[部都]|个个|只只|号号)
      (?=\s?(?:\d{1,2}${UNCOUNTED}|${STAKE})(?:[元块]|(?![号点月日年个]|[ 、.]\d)))
      |(?<![^\n])(?:金额)?[都全]部?[是买打]?(?=\d{1,6}[元块]?[:：])
      |(?<=${PRICED})(?:各自|分别)(?=\s?${STAKE}(?![元块]?[\s,，、.和/]{0,2}\d(?!\d?(?: \d\d)*\s?[各=])))
    `,
    () => '各',
  ],
]
