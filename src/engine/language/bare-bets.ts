import { ANIMAL_PICTURES, ZODIAC_TEXT } from '../numbers/zodiac-table'
import { DRAW_SAID } from './draws'
import { EVERYDAY_NUMBER } from './everyday-numbers'
import { placesIn } from './late-pattern'
import { PERSON, withoutLeadWords } from './leads'
import { messageLeaningOf } from './message-leaning'
import { masked, matching, pattern, type SourceRange } from './source-text'
import { sumsTold } from './sums-told'
import { EVERYDAY_WORD, holdsWordOfDailyLife } from './talk'
import { DECLARED_TOTAL_HEAD } from './total-words'
import { MISHEARD_SET, PLAY_NAME } from './written-plays'
import { ENDS_IN_STAKE, ONE_TO_NINE, PAID_OR_THANKS, PRICE_VERB, STAKE } from './written-prices'

/**
 * 龙必须500元, 今晚25号买一百: something to play and a stake, whatever is said between them. Only a word of daily life explains a
 * sign or an attribute away: 火锅100元.
 */
export function holdsBareBet(text: string): boolean {
  if (holdsSlurredBet(text)) return true
  if (!ASKS_TO_PLAY.test(text) || !TARGET.test(text)) return false
  const left = masked(text, placesIn(text, OF_DAILY_LIFE))
  return masked(left, sumsTold(text), '\n')
    .split(/[\r\n]/u)
    .some((said) => {
      const targets = targetsIn(said)
      return targets.length > 0 && ASKS_TO_PLAY.test(masked(said, targets))
    })
}

/** 70大寿, 双十一 */
export const OF_DAILY_LIFE = new RegExp(`${EVERYDAY_WORD}|${EVERYDAY_NUMBER}`, 'gu')

/** What stands between a target and its stake speaks of nothing else: 鸡腿饭15块, 24号球衣到了，两件250块. */
function targetsIn(text: string): readonly SourceRange[] {
  const targets = [...placesIn(text, NUMBER_OR_PLAY), ...placesIn(text, SIGNS), ...placesIn(text, ATTRIBUTES)]
  return targets.filter(({ end }) => {
    const behind = text.slice(end, end + LONGEST_EXPLANATION)
    const [said = ''] = behind.replace(NAME, '').split(NUMERAL, 1)
    return !/^(?:计|[哥姐总叔姨嫂](?!\d))/u.test(behind) && !holdsWordOfDailyLife(withoutLeadWords(said))
  })
}

const LONGEST_EXPLANATION = 12
const NAME = new RegExp(PERSON, 'u')
const ATTRIBUTE = '大小单双红蓝绿金木水火土'
const NUMERAL = /[=\d一二两三四五六七八九十百千]/u
const SIGNS = new RegExp(`(?:[${ZODIAC_TEXT}${ANIMAL_PICTURES}]\\uFE0F?|家禽|野兽|家畜)+`, 'gu')
/** 水 and 红 are part of many words, such as 流水 and 口红: they are played where an order may begin, and in 两面大50, 总单100 and 波红50. */
const ATTRIBUTES = matching('gu')`
  (?<=^|\P{L}|[买来要打押下写压投包搞各是和跟与加的个新${ZODIAC_TEXT}]|两面|^[总波]|七码|${DRAW_SAID})(?:[${ATTRIBUTE}]色?)+(?![哥姐姨叔伯妈爷师弟妹])
`
const NUMBER_OR_PLAY = new RegExp(
  [
    '(?<![\\d.]|\\d[:：])0[1-9](?![\\d:：])',
    '(?<!\\d|[xX×*+]\\s?)[1-4]?\\d(?:\\s?[号尾头=]|或)',
    `(?<=^|[\\s,，])(?:[一二三四][${ONE_TO_NINE}](?=$|[\\s,，])|[二三四]?十[${ONE_TO_NINE}](?=[!！或]))`,
    `(?:[二三四]?十)?[${ONE_TO_NINE}][号尾头=]|十=|十两号|[零〇][${ONE_TO_NINE}]`,
    '(?:特码|[二三]中[二三]|[五六七八九十]不中)[\\s:：]?\\d{1,2}(?!\\d)',
  ].join('|'),
  'gu',
)
const TARGET = new RegExp(`[${ZODIAC_TEXT}${ANIMAL_PICTURES}${ATTRIBUTE}]|家[禽畜]|野兽|${NUMBER_OR_PLAY.source}`, 'u')
/** 大的随便来点 names no sum, but wants to play. */
const ASKS_TO_PLAY = new RegExp(`[来买玩打下写]一?[点些]|(?<![\\d./-]|\\d[:：])${STAKE}`, 'u')

/** 十五二十块, 十七8, 三中三五十七二十九50, 十五十六二十块, 老板三十八一百, 十二二十五三十六五块, 红播10. One numeral, 三百二, is a sum. */
export const holdsSlurredBet = (text: string): boolean => GLUED.test(text)

const DIGIT = `[${ONE_TO_NINE}]`
const NUMBER_IN_WORDS = `[二三四]?十${DIGIT}`
const SLURRED_BET = [
  // 四十七、二十八，三十五
  `${NUMBER_IN_WORDS}(?:[、，, ]{1,2}[二三四]?十${DIGIT}?){1,48}`,
  // 二十五五块, 十二二十五三十六五块
  `(?:${NUMBER_IN_WORDS}){1,9}${DIGIT}[元块]`,
  // 三十八一百, 二十五号两百
  `(?:${NUMBER_IN_WORDS}){1,9}(?:号|一个)?[${ONE_TO_NINE}两]?[十百千](?:${DIGIT}十?)?[元块]?`,
  // 十七50, 五十七二十九50
  `${DIGIT}?(?:[零〇一二三四幺]${DIGIT}|${NUMBER_IN_WORDS}){1,9} ?\\d{1,6}[元块]?`,
  // 二五一百
  `(?:一十|[一二三四])?${DIGIT}号?[${ONE_TO_NINE}两][十百千]${DIGIT}?[元块]?`,
  // 八100
  '[二三四五六七八九](?:[5-9]\\d|[1-9]\\d0+)[元块]?',
  // 17廿, 五廿块
  `(?:[0-4]?\\d|${DIGIT})号?[廿卅卌]${DIGIT}?[元块]?`,
  // 狗五石, 29五时, 33五毛
  `(?:(?:平特|特肖)?[${ZODIAC_TEXT}]|(?:特码)?[0-4]\\d号?)${DIGIT}(?:[石时食实]|[毛角]钱?)`,
  // 55号50: no number is that high.
  '[5-9]\\d号[买打]?[1-9]\\d{0,4}0[元块]?',
  // 0850, but not in 6222 0210 0118 2345 678
  '(?!(?<=62\\d\\d [\\d ]{0,15})\\d{4} \\d{3})0[1-9][1-9]\\d{1,2}[元块]?',
  // 4720块，1630块
  '(?:[1-4]\\d[1-9]0[元块][，, ]{1,2}){1,9}[1-4]\\d[1-9]0[元块]',
  // 红波备10, 5尾刷10: one character that nobody knows, where 各 may have stood
  '(?:[红蓝绿]波|[大小][单双]|家[禽畜]|野兽|\\d[尾头])(?![鱼虾肉车据])\\p{Script=Han}\\d{1,6}[元块]?',
  // 红播10, 包霜五十, 平特5味10
  `(?:${MISHEARD_SET}|平特\\d[味位未伟])(?:\\d{1,6}|${DIGIT}?[十百])[元块]?`,
].join('|')
const GLUED = matching('mu')`
  (?:^|[\s,，.。;；、]|中[二三]|特尾|[买要来写打](?=[0二三四十红蓝绿])|\p{L}(?=${NUMBER_IN_WORDS}${DIGIT}[十百元块]))(?:${SLURRED_BET})
  (?=$|[\s,，.。;；、]|${PAID_OR_THANKS}|(?<=[十百千元块])[二三四]?十?${DIGIT})
`

/** 鸭五十, 长虫五十, 我孙子的生肖一百: whatever it names, it has a stake. But 再加20 and 一起50 name nothing, and 二连肖各5元 prices what stands beside it. */
export const pricesSomething = (phrase: string): boolean =>
  ENDS_IN_STAKE.test(phrase) &&
  /\p{L}{2}|[鸭鹅鱼猫熊狼]/u.test(withoutLeadWords(phrase.replace(PLAY_OR_STAKE, ''))) &&
  messageLeaningOf(phrase) > LEANING_OF_STAKED
const LEANING_OF_STAKED = 3
const PLAY_OR_STAKE = new RegExp(`${PLAY_NAME}|${ENDS_IN_STAKE.source}`, 'gu')

/** The first that is said, and all of a bet. */
export const BARE_BET = matching('u')`
  ^(?:买(?!单))?(?:[${ZODIAC_TEXT}]\d{2,4}(?=[${ZODIAC_TEXT}])){0,11}
  (?:
    ${[
      // 鸡100, 兔子50, 鼠50虎30, 新大100, 家畜100, 包水100, 鸡狗一共100, 鸡新澳50
      pattern`
        (?:平特?|特[码肖]|包)?
        (?:
          [${ZODIAC_TEXT}][子仔公哥]?|新?[${ATTRIBUTE}]的?|家[禽畜]|野兽
          |(?:[0-4]\d)?(?![大小][${ZODIAC_TEXT}])[${ZODIAC_TEXT}${ATTRIBUTE}](?:[和跟与]?[${ZODIAC_TEXT}${ATTRIBUTE}]){0,11}[波数]?
          |\d[尾头]
        )
        \s?(?:=|[都各加]|全家|${DECLARED_TOTAL_HEAD}要?|${PRICE_VERB}|${DRAW_SAID})?
      `,
      // 38 100, 38各5, 05新澳10, 05总共要100, 18号50, 18号 50, 特码18号，20
      `(?:特码)?(?:[0-4]\\d(?:[\\s=各]|\\s?${DRAW_SAID})|(?:[0-4]\\d|[0-4]?\\d号)${DECLARED_TOTAL_HEAD}要?|[0-4]?\\d号\\s?)`,
      // 三中三100
      '(?:老板[，,])?[我也就再买要来]{0,3}(?:[二三]中[二三]|[五六七八九十]不中)\\s?(?![^]*[中赔])',
    ].join('|')}
  )
  [，,]?${STAKE}[元块米]?(?=[\s，,、。]|${DRAW_SAID}|${PAID_OR_THANKS}|$)
`

/** 鸡100, and not a word more. */
export const isBareBet = (said: string): boolean => BARE_BET.exec(said)?.[0] === said

// Before and behind a colon

/** 今晚香港平 of 今晚香港平狗50 */
const OPENING = `(?:老板)?[今晚还有再就帮我买写来要麻烦]{0,6}\\s?${DRAW_SAID}?(?:平特?|特[码肖]?)?`
/** 红包一百 is a gift, and whoever says 买单 pays: neither buys. */
const SIGNS_OR_ATTRIBUTE = `(?!红包|买单|马上|双十[一二])(?:特肖|平)?[${ZODIAC_TEXT}大小单双红蓝绿包${ANIMAL_PICTURES}]{1,4}[肖波数]?`
const SPOKEN_OR_JOINED = pattern`
  (?:
    (?:[一二三四]?十|[一二三四])?${DIGIT}[号尾头]?
    |[0零〇oO][1-9${ONE_TO_NINE}](?:[\s.、]?\d\d){0,6}[号个]?
    |[1-4]?\d号|[①-⑳]
  )
`
const SUM_ALONE = pattern`
  (?:
    [¥￥]?[1-9]\d{1,5}|[1-9](?=[元块米斤])|\d?[百千]
    |[${ONE_TO_NINE}两]?[十百千万][${ONE_TO_NINE}十百千零]{0,6}
    |[伍壹贰叁][拾佰]
  )
  (?:[元块米文蚊斤圆园支快]|(?<=\d)[¥￥rk])?钱?
`
/** 蓝, 平狗, 香港14. But 小龙 is a name. */
export const isTarget = (text: string): boolean => ONLY_TARGET.test(text)

/** 50元谢谢, 50元，再来 */
export const isStake = (text: string): boolean => ONLY_STAKE.test(text)

const ONLY_TARGET = matching('u')`
  ^(?!(?:[大小][${ZODIAC_TEXT}]|买单)$)${OPENING}(?:${SIGNS_OR_ATTRIBUTE}|家[禽畜]|野兽|${SPOKEN_OR_JOINED}|\d{1,2}[号尾头]?)$
`
/** 香港 12:50 may be a time. */
const ONLY_STAKE = matching('u')`
  ^\s*(?!\d\d(?!\s?[\d元块米文斤]))${SUM_ALONE}(?:\P{N}{0,12}$|[^\d，,。；;]{0,4}[\s，,。；;]\D|(?<=[元块米文斤])[\s\p{P}])
`
