import { hanNumeralValue } from '../../numbers/han-numerals'
import { longestFirst } from '../../numbers/surface-order'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { PERSON } from '../leads'
import { anyOf, matching, pattern } from '../source-text'
import { OF_ORDERING, WISHES } from '../talk-words'
import { PLAY_NAME, SIGNS_PLAYED } from '../written-plays'
import {
  DASH,
  END_OF_BET,
  HIGH_STAKE,
  NUMERALS,
  ONE_TO_NINE,
  PAID_OR_THANKS,
  PLUS,
  PRICE_VERB,
  PRICE_WORDS,
  STAKE,
  SUM,
  UNCOUNTED,
} from '../written-prices'
import type { WritingHabit } from './writing-habit'

/** 红波, 单数, 家禽, 左肖, 蓝单, 小单. But 水2块1个 may be bought, and 水2/码 is played. */
const END_OF_SET =
  '(?:[波数禽兽畜]|(?<![特平连])肖|(?<=(?:(?:^|[\\s，,])[大小]?|[红蓝绿])[大小单双])|[金木水火土](?=\\d{1,4}\\/码))'
const SIGNS_OF_PLAY = `(?:平特|特肖|[二三四五]连肖?)[${ZODIAC_TEXT}]+(?:[\\s，,。；;]|$)`
const PRICE = new RegExp(`${SUM}[元块米文]?`, 'u')
const BET = `(?:0[1-9]|[1-4]\\d|平特[${ZODIAC_TEXT}])`
const PRICE_AND_BET = `(${SUM}[元块]|${HIGH_STAKE}(?=的))钱?的?([${ZODIAC_TEXT}]|[红蓝绿]波|[大小单双]数)`
const EACH_PRICE_AND_BET = new RegExp(PRICE_AND_BET, 'gu')

/** As many prices as bets tell one for each, but 鸡狗50，100 sums them up. */
function eachWithItsPrice(said: string, size: number, signs: string): string {
  const bets = signs.match(new RegExp(`(?:[${ZODIAC_TEXT}][ 、，,]?){${size}}`, 'gu')) ?? []
  const prices = said.match(/\d+/gu) ?? []
  if (prices.length === 2 && Number(prices[1]) === bets.length * Number(prices[0])) return said
  if (bets.length !== prices.length) return said.replace(/(?<=\d)\D(?=\D?\d)/u, '或')
  const priced = bets.map((bet, place) => `${bet.replace(/\P{L}/gu, '')}${prices[place]}`).join(' ')
  return priced.length > said.length ? said : priced.padStart(said.length)
}

/** 属 and 水果: the 虎 and the 28 behind them are not played. But whoever says 感觉36 may play it, unless he speaks of 这衣服感觉45. */
const OTHER_WORD = `(?!(?<=(?<![^\\s，,。！!:：])我?感)觉)[^\\P{L}${OF_ORDERING}${ZODIAC_TEXT}港澳门要来我个的就也再先那有晚天老特肖和与及欢爱认准得]`
/** 鸡, 28号, 红双 and 6尾, but neither the 10 of 各10 nor the 20 of 05，也20，也30 */
const PLAYED = pattern`
  (?:
    ${END_OF_BET}|\d头|[大小][单双]|(?<![\d第]|今[天日])\d\d?号
    |(?<!\d[:：]?|${OTHER_WORD} ?|(?<![^\s，,也码])\d\d号?[，, ]{1,2}也(?=\d[05])|[各每=共x*第你尾头波数号单双大小${ZODIAC_TEXT}] ?(?:${PRICE_VERB})?)[0-4]\d
  )
`
/** 我也要, 给我来, 就好, 顶满, 呢. But behind 红波各5， the 也 of 蓝波也5 may mean each, and 鸡今天50块 may be what its meat costs. */
const WISH = pattern`
  (?<!各\d{1,4}[元块米]?[，, ]{1,2}(?:.波|[${ZODIAC_TEXT}]{1,3})\s{0,2}(?=也|[一同]样))
  (?:
    ${anyOf(longestFirst(WISHES))}|${PRICE_WORDS}|[我俺咱](?:们|这边)?(?:才|只(?=[要买来])|(?!给\d))|你?再?[给帮替](?:我|[他她](?=${PRICE_VERB}))|(?:再|单独|都){0,2}给它|[顶买打拉押下冲]到?满|还是|跟(?=一?[个上下把]|\s?(?:${HIGH_STAKE}|${SUM}[元块]))|那(?!个)
    |(?<![${ZODIAC_TEXT}][，, ]?)今天|[都还](?=各)|稳(?=一?点)|少[来买](?=点)|[也挺蛮]?[好行](?:了|吧)?|也有(?=[，,])|不错|一样|(?<!卖.)得了|可以|[呢啊哦哟嘛呗咯喽嘞哩哈呀啦嗯]|[的对](?=[，,])
  )(?:个|一?[点下把])?
`

const sumIn = (said: string): number => {
  const [sum = ''] = new RegExp(SUM, 'u').exec(said) ?? []
  return Number(sum) || hanNumeralValue(sum)
}

/** How a price is written, and what leads to it. */
export const PRICES: readonly WritingHabit[] = [
  // 平特鸡50.00, 平特5尾100.00元
  new RegExp(`(?<=[=${ZODIAC_TEXT}尾] ?[1-9]\\d{0,5})\\.00?(?=[元块]?(?:$|[\\s，,。；;]))`, 'gmu'),
  // 05 17 50 块, 07号 人民币50, 05 17 50￥
  [/(?<=\d) +[元块](?!\p{L}| *\d)/gu, (unit) => unit.trim()],
  [/人民币 ?(?=\d)|(?<=[\s，,各]\d{1,6})[¥￥](?!\s?\d)/gu, (unit) => (unit.startsWith('人') ? '' : '元')],
  // 05 17五十一个, 平特鸡二十一个: so much for each. Nobody stakes 51.
  [
    new RegExp(`(?<=\\d[号 ]{0,2}|${SIGNS_PLAYED} ?)[${ONE_TO_NINE}]?十一个(?=\\s*(?:$|[，,。；;！!]))`, 'gmu'),
    (price) => `每个${price.slice(0, -2)}`,
  ],
  // 换了手机 05-50 is no telephone number.
  [/(?<=\p{L} 0[1-9])-(?=(?:[5-9]|[1-9]\d{1,3})0[元块]?\s*$)/gmu, () => '='],
  // 05买20，17多买10块, 平特鸡50，狗多买20: is that the price, or what is added to the one before?
  [/(?<=\p{L}\d+[元块]?[，, ](?:\d\d|\p{L}))多[买打来下加](?=\d)/gu, () => '多到'],
  // 平特鸡狗猪：50，30，20, 二连肖 鸡狗 猪鼠 above 50 30
  [
    matching('gmu')`
      (?<=(?:平特|特肖|([二三四五])连肖?)[:： ]?)
      ((?:[${ZODIAC_TEXT}][ 、，,]?){2,12})[:：]?\s?
      [1-9]\d{0,4}(?:[，,、/ ]{1,2}[1-9]\d{0,4}(?<=[05])){1,11}
      (?=[元块]?\s*(?:$|[。；;])(?!\s*[各每]))
    `,
    (said, linked, signs) => eachWithItsPrice(said, hanNumeralValue(`${linked ?? '一'}`), signs),
  ],
  // 05 17 29分别10块、20块、30块, 平特鸡狗分别50和100
  [
    matching('gmu')`
      (?<!(?:平特|特?肖|中[二三]?|串) ?(?=\d))((?:(?:\d\d|[${ZODIAC_TEXT}])[ 、，,.]?){2,12})(?:分别|各自)[是买打来]?
      ((?:[1-9]\d{0,5}[元块]?(?:[，,、和/ ]{1,2}|(?=\s*(?:$|[。；;])))){2,12})
      (?=\s*(?:$|[。；;]))
    `,
    (said, list, sums) => {
      const bets = `${list}`.match(/\d\d|\p{L}/gu) ?? []
      const prices = sums.match(/\d+/gu) ?? []
      if (bets.length !== prices.length) return said
      return bets.map((bet, place) => `${bet}${/\d/u.test(bet) ? '=' : ''}${prices[place]}`).join(' ')
    },
  ],
  // 33平码也来20
  [
    new RegExp(`(?<=\\d号?[特平正]码)${PRICE_WORDS}([1-9]\\d{0,4}0)(?=\\s*(?:$|[，,。；;]))`, 'gmu'),
    (_, sum) => `${sum}元`,
  ],
  // 19米30，28米40，平特狗米60, 16井30, 二中二 06+16→50, 08 20：30 below 05 17 29：50: each bet has its price.
  [
    matching('gmu')`
      (?<!\d)(?:0[1-9]|[1-4]\d)井(?=[1-9]\d{0,5}(?![\d各每.、 ]))|(?<=\d(?:[+-]\d\d|尾) ?)→(?=\s?\d{2,6}(?!\d))
      |(?<![\d\p{L}])(?:${BET}米[1-9]\d{0,5}[，,、 ]{1,2}){1,48}${BET}米[1-9]\d{0,5}(?![\d各每])|(?<=^(?:\d\d[. ]){2,48}\d\d[:：]\d+ *\n\d\d(?:[. ]\d\d)+)[:：](?=\d{1,6}[元块]?\s*$)
    `,
    (list) => list.replace(/[米井→:：]/gu, '='),
  ],
  // 05.17.29=20/三中三02 08 19各30, 12=50/24=50, 各20：36 48/05 17各10, 平特鸡50=狗30, 鸡50/狗30/平特, 二中二05 17=50=06 18=30, 07.19各10.08.20各20: the sign parts two bets.
  // But the 10 of 01 02各5=10，03 04各10=20 is a sum.
  [
    matching('gmu')`
      (?<=[各每=]\d{1,6}[元块]?)/(?=${PLAY_NAME}|\d\d(?:[.、-]\d\d)*=\d)
      |(?<=^各\d{1,6}[元块]?[:：][\d ]{2,99})/(?=[\d ]{2,99}各)|(?<=\d\.\d\d各\d{1,5})\.(?=[0-4]\d\.\d\d)
      |(?<=[各每=尾${ZODIAC_TEXT}]\d{1,6}[元块]?)
       (?:[=/|+-](?=${PLAY_NAME}|(?:[${ZODIAC_TEXT}]{1,12}|\d尾) ?[各=]?\d)|=(?<==\d{1,6}[元块]?=)(?=\d\d(?:[ .、]\d\d)+ ?=))
    `,
    () => '，',
  ],
  // 来2个号，7号20，19号30, 来2个数，鸡50，狗50, 今天就一个，33，200块: the numbers have their own prices. And 鸡的话50，狗的话100, 三边合计60, 两个盘共200
  matching('gu')`
    (?<!\d)[2-9]个[号码数][^\P{L}各每都]{0,3}[：:]?(?=[，, ]{0,2}(?:(?:[${ZODIAC_TEXT}]|\d\d?(?:号?(?:${PRICE_VERB}|[各=])|号|(?=[${NUMERALS}])))\s?${SUM}[元块]?(?:[，, ]{1,2}|\s*$)){2})
    |(?<=[就只][买要来打写]?)一个号?码?[：:，,] ?(?=\d\d号?[，,= ]{1,2}${STAKE}[元块]?(?:$|[\s，,。；;]))
    |(?<=(?<![开出中])[${ZODIAC_TEXT}]|${DRAW_SAID}|平特|特[码肖])的话(?!费)|[两三](?:边|个?(?:盘|地方|彩种?))(?=[一总]?共|合计|加起来)
  `,
  // 虎我也来，50块, 28号我100, 三中三05 17 28，我出二十, 大单呢，各5, 6尾就好，各两块, 狗呢30: who wishes for a bet, and how, says nothing of
  // its price. But 兔就50 below 平特兔100 may change it.
  [
    matching('gmu')`
      (?<=${PLAYED} ?)(?<!(?<![帮给替])你\p{L}{0,2}[${ZODIAC_TEXT}])(?:(?<!${OTHER_WORD}[${ZODIAC_TEXT}]子?)[，,] ?)?(?:${WISH}[，,]? ?){1,6}
      (?=[各每]个?号?${SUM}|(?!(?<=[，,]\D{0,9})(?:\d\d \d|[1-4]\d[，,、.] ?(?:也|[\d ，,、.号也还有再要来]*[各每都])))(?:${STAKE}|[1-9]${UNCOUNTED})(?!\d*[元块]?(?:的[^\s，,。]|一?[只斤]|一个|(?<=[元块])钱?[\d${ZODIAC_TEXT}]|[，,] ?${PERSON}\d)))
    `,
    (said, place, text) => {
      const above = text.slice(Math.max(0, place - 100), place)
      const [bet = ''] = /(?:\d\d?|\p{L})(?=[子号]? ?$)/u.exec(above.slice(-5)) ?? []
      if (/就(?![好行这它是])|还是|[只才]/u.test(said) && above.indexOf(bet) < above.lastIndexOf(bet)) return said
      return /[\d号] ?$/u.test(above) && !/[各每]/u.test(text.charAt(place + said.length)) ? '买' : ''
    },
  ],
  // 买牛，50, 鸡，50，狗，50，谢谢, 阿珍：33号，20块
  matching('gmu')`
    (?<=(?<![\p{L}\d]|[^\P{L}元块] {1,2}|(?:\d\d|[${ZODIAC_TEXT}])[ .、]{1,2})(?:[我就想要今晚那再买来整写打一个还有另外加然后最接着]|[帮给]我){0,6} {0,2}(?:老[虎鼠]|[${ZODIAC_TEXT}]子?|\d\d?号))
    [，,！!、。](?= ?(?:${HIGH_STAKE}|${SUM}[元块])[元块]?钱?吧?(?:\s*$|[，,]再|(?<=[元块]钱?吧?)[^\p{L}\d](?! ?(?:平特|特[码肖])? ?(?:$|各))|[，,。！! ](?! ?[\d平特一各]))(?![^]{0,99}\n(?:平特|特肖)\s*$))
  `,
  // 我也20块，买29: the price stands in front.
  matching('gmu')`
    (?<=(?:(?<![^])|[:：]|\d:\d\d *\n) ?[我也就再今晚天]{0,4}[1-9]\d{0,4}[元块]钱?[，,] ?)[买打押](?=[0-4]\d号?\s*(?:$|[，,。！!]))
  `,
  // 平特鸡1k, 08，1k, 特码33/1k
  [
    new RegExp(
      `(?:(?<=[各每=买多概约${ZODIAC_TEXT}] ?)|(?<=(?<!\\d)[0-4]\\d号?)[，,/ ]{1,2})[1-9]k(?![a-z]|的\\p{L})`,
      'gimu',
    ),
    (price) => `${/^\d/u.test(price) ? '' : '='}${price.replace(/\D+/gu, '')}千`,
  ],
  // 平特鸡1 00, 05各7。5: the stake came apart.
  [
    new RegExp(`(?<=[各每${ZODIAC_TEXT}])[1-9]\\d?(?: 00?|(?<=[1-46-9])。5)(?=[元块]?\\s*(?:$|[，,。；;]))`, 'gmu'),
    (sum) => sum.replace('。', '.').replace(/ (0+)/u, '$1 '),
  ],
  // 100买05 50买17, 20买05，10买17: no number is 100 and no price 05, so all prices stand in front.
  [
    /(?<=^|[\s，,。；;：:])(?:(?:5|[1-9]\d{0,3}[05])[买打押下][0-4]\d(?:[ ，,、；;]{1,2}|\s*$)){2,48}/gmu,
    (bets) => (/\d{3}[买打押下]|[买打押下]0/u.test(bets) ? bets.replace(/(\d+)[买打押下](\d\d)/gu, '$2各$1') : bets),
  ],
  // 3码各10 05 17 29, 买3个20块的：05 17 29: so many numbers follow.
  [
    /(?<=^|[\s，,。；;])[买来要打写]?([1-9]\d?)(?:个[号数]?码?|码)[，, ]?(?:(?:各|每个)(?=\d+[元块]?[^\d元块])|(?=\d+[元块]?的))\d{1,5}[元块]?(?:的(?=\d)|的?[:：，, ]{1,2})(?=(\d\d(?:[ .、]\d\d){1,48})(?!\d| ?[各每=]))/gmu,
    (said, count, list) =>
      `${list}`.split(/\D/u).length === Number(count) ? `各${/\d+(?=\D*$)/u.exec(said)}：`.padStart(said.length) : said,
  ],
  // 我来三十块的，17 22 39，一个号十块: what they come to stands in front.
  [
    new RegExp(
      `(?<=^(?:[^\\d\\n:：]{1,12}[:：] ?)?)我?[买来要打写]${SUM}[元块]的[:：，,] ?(?=(\\d\\d(?:[ .，,、]\\d\\d){1,48})[，, ]{0,2}[各每一]个?号?码?(${SUM})[元块]?\\s*(?:$|[，,。！!；;]))`,
      'gmu',
    ),
    (said, list, each) => (sumIn(said) === `${list}`.split(/\D/u).length * sumIn(each) ? '' : said),
  ],
  // 我买27，100: no number is that high.
  [
    /(?<=(?:^ {0,4}|[，,。！!] ?)[我就只再也先今晚天]{0,4}[买打下押]\d\d)[，,](?= ?[1-9]\d{2,4}[元块]?\s*(?:$|[，,。！!]))/gmu,
    () => '=',
  ],
  // 05 17 29三中三来五十, 01 12 23 34 45五不中，来一百
  [
    matching('gmu')`
      (?<=\d ?(?:[二三四]中[二三]|[五六七八九]不中|特串)[，, ]?)${PRICE_WORDS}(?=${STAKE}[元块]?\s*(?:$|[，,。！!]))
    `,
    () => '买',
  ],
  // 05 17 29 | 100, 17/29/41——30
  [/(?<=\d[/.、 ]\d\d)(?: ?\| ?|[—–-]{2})(?=\d{1,6}[元块]?\s*$)/gmu, (mark) => '='.padStart(mark.length)],
  // 05 17 29 一 30, 05 17一30, 05一10 17一20, 二连肖鼠牛 一 30, 二连尾4.7尾一30: for text recognition, a dash is 一.
  [
    matching('gmu')`
      (?<=(?:(?<!\d|[各每=] ?)\d\d|\d尾|(?<!一)[${ZODIAC_TEXT}]) ?)
      一(?= ${STAKE}\s*(?:$|[，,。；;]|[\d${ZODIAC_TEXT}][\d${ZODIAC_TEXT} ]*一 )|(?:\d{1,4}[05]|\d+[元块])(?:(?: \d\d){1,12}一\d{1,4}[05])*\s*(?:$|[，,。；;]))
      |(?<=(?<![各每=] ?)\d\d ?)[一二](?= ?(?:[5-9]\d|[1-9]\d{2,5})(?!\d|(?![元块米])\p{L}))
    `,
    // 21一30 below 43 30 is priced like that.
    (_, place, text) =>
      new RegExp(`[${ZODIAC_TEXT}] ?$`, 'u').test(text.slice(Math.max(0, place - 2), place))
        ? ' '
        : /[^\n]\d\d ?$/u.test(text.slice(Math.max(0, place - 4), place)) ||
            / \d/u.test(text.slice(place).split('\n', 1)[0] ?? '')
          ? '各'
          : '=',
  ],
  // 那90接着买平特鸡, as 那90元全买平特鸡
  [new RegExp(`(?<=^那?${HIGH_STAKE})(?:接着|继续)(?=[买押](?:平特|特肖|0[1-9]))`, 'gmu'), () => '元全'],
  // 一百块鸡，五十块的狗，谢谢, 来50块的虎, 来30块红波
  [
    matching('gmu')`
      (?:
        (?<=(?:^|[。！!]|(?:老板|平特|特肖)[，,]) ?)(?:${PRICE_AND_BET}(?:[，,、 ]{1,2}|(?=\s*$))){2,12}
        |(?<=(?:(?<![^])|[各每=${ZODIAC_TEXT}]\d{1,6}[元块]?[，,。] ?)(?:老板|[给帮]我|今[晚天]|[我就再]){0,2}[来买要打下])(?:${PRICE_AND_BET}(?:[，,、 ]{1,2}[来买要]?|(?=\s*$))){1,12}
      )
      (?![\d各每平特])
    `,
    (bets) => bets.replace(EACH_PRICE_AND_BET, (said, sum, bet) => `${bet}${sum}`.padStart(said.length)),
  ],
  // 我也20块，买29, 我拿50买码，平特龙, 我也买10块33的: first the price, then the one bet that it is for.
  [
    matching('gmu')`
      (?<=^(?<!(?:[${ZODIAC_TEXT}号]|(?<![\p{L}\d])\d\d) *\n)(?:[^\d\n:：]{1,12}[:：] ?)?[我就也那先再今晚天给老板只有最后，]{0,6})
      [拿用出花买来要打玩个]{0,2}(${SUM}[元块]|${HIGH_STAKE}(?=[买打玩的]))钱?(?:出?来)?(?:(?:[买打玩]个?码?|的|(?:就[行好够])?了)?[，,] ?[我就]{0,2}[买打要来]?个?|(?=\d\d号?的))
      ((?:${PLAY_NAME})?(?:[${ZODIAC_TEXT}]|\d\d?))[子号]?的?(?=\s*(?:$|[。！!]|[，,](?![^\n]*[\d${ZODIAC_TEXT}])))
    `,
    (said, price, bet) => `${bet}${/\d$/u.test(`${bet}`) ? '=' : ''}${price}`.padStart(said.length),
  ],
  // 拿30打平特猴, 拿一百出来买包双, 两百块包单, 50块买鸡, 来50平特鸡: the price stands in front. But below 05 17 the 50 may be theirs.
  [
    matching('gmu')`
      (?:
        (?<=^|[\s，,。；;我就晚天])[拿用]${SUM}[元块]?钱?(?:出来)?[买打押下](?=包|平特|特肖)
        |(?<=(?<![^])\s{0,20}|[。！!]|[元块]包[单双大小][，,])(?:[给转付]你|先?买)?${SUM}[元块]钱?[买打押下]?(?=包)
        |(?<=(?:(?<![^])|[^\d\s号波数肖码尾个些${ZODIAC_TEXT}][:：，,]|:\d\d ?\n|(?:[各每=${ZODIAC_TEXT}]\d{1,6}[元块]?|[开出][${ZODIAC_TEXT}]|0平特.)[\s，,])\s?(?:今[晚天]|[帮给]我|还有|[我再先就]){0,2})
         (?:${PRICE_VERB}|要)?${HIGH_STAKE}(?=平特|特肖)
        |(?<=^[我再就今晚天]{0,3}|[元块]钱?买(?:[${ZODIAC_TEXT}]|\d\d?号?)[，,] ?)${SUM}[元块]钱?买(?=[${ZODIAC_TEXT}])
      )
      (?<bet>包[单双大小]数?|(?:平特|特肖)[${ZODIAC_TEXT}]|(?<=[元块]钱?买)[${ZODIAC_TEXT}](?=\s*$|[，,。；;] ?\d))
      (?=\s*(?:$|[，,。；;！!]))
    `,
    (said, bet) => `${bet}${PRICE.exec(said)}`.padStart(said.length),
  ],
  // 红波，10蚊一只, 平特鸡狗50一只, 兔5块1个
  [
    matching('gu')`
      (?<=[波单双数号\d][，, ]?(?<![\d${NUMERALS}])${SUM}[元块]|(?:平特|特肖)[${ZODIAC_TEXT}、，, ]{1,24}${SUM}[元块]?)一只(?!\p{L})
      |(?<=[${ZODIAC_TEXT}]\d{1,4}[元块])1个(?![\p{L}\d])
    `,
    () => '一个',
  ],
  // （05.17.29）各20（33）100
  [
    new RegExp(`(?<=^|[)）][各每]?${SUM})[(（][0-4]\\d[)）](?=[1-9]\\d+\\s*(?:$|[，,(（]))`, 'gmu'),
    (bet) => ` ${bet.slice(1, 3)}=`,
  ],
  // 20蚊一粒：09 21 33, 05 17 29，10块一个, 05 17 20/个, 家肖5块1个, 木5/码, 19 31买100一个, 买25一个，42 26, 搞十块钱一个号，07 19. But behind 05 17 20一个 the next line may hold the price,
  // and in 龙10蛇20每个号 the 龙 has another. In 05 17，2.5一个 and 1块5一个 no 02 and no 05 is played.
  [
    matching('gmu')`
      (?:
        (?<=^|[\s，,、.；;${ZODIAC_TEXT}]|${END_OF_SET}|[买来写打要搞整弄晚天:：](?=${SUM}[元块]?钱?一个号?的?[:：，,]\s?\d\d[ .、]\d))
        |(?<=\d\d[号 ]?)${PRICE_VERB}(?<!加)
      )
      (?:
        (?<![${ZODIAC_TEXT}])(?:${SUM}[元块米文]钱?|(?:0|[1-9]\d?)[.块][1-9][元块]?)|(?<=${END_OF_SET})\d{1,4}
        |(?<![${ZODIAC_TEXT}] ?\d{1,6}[元块]?[\s，,]{0,3}[${ZODIAC_TEXT}])(?:[1-4]?5|[1-4]0|[5-9]\d|[1-9]\d{2,3})
      )
      (?:[一每/]个号?|/码|(?<=[元块])1个)的?(?=\s*(?:$|[:：，,。；;])| [红蓝绿大小单双]|(?<=[元块].个) [0-4]\d(?!\d)|买\d\d[ .、]\d\d)
      (?!\n\d+[元块米]?$)
    `,
    (price) => `每个${price.replace(/.(?:个号?|码)的?$/u, '').replace(/块(?=\d)/u, '.')}`,
  ],
  new RegExp(`(?<![^\\s，,。；;])买(?=每个${SUM}[元块]?[:：，,] ?\\d\\d)`, 'gu'),
  // 买20的5号，30的8号33号, 买50的05，30一个的17, 50一个的鸡狗
  [
    matching('gmu')`
      (?<![\d各每号=/x*尾波数${ZODIAC_TEXT}]|[\d各每一][个组]|(?<!的.{0,40})\d[，, ]{1,2})(?:[1-9]\d{0,4}0(?:一个)?|[1-9]?5一个)的 ?(?:(?:(?:\d?\d号|\d\d(?!\d))[、 ]?){1,9}|(?<=个的)[${ZODIAC_TEXT}]+)
      (?=\s*(?:$|[，,。；;]|[1-9]\d{0,4}0(?:一个)?的\d))
    `,
    (bet) => bet.replace(/(\d+).*的(.*[^、 ])/u, '$2各$1').padStart(bet.length),
  ],
  // 5块每个10 12, （10元）03 13, 20块各05 17, 20块的：05 33 41, 打10块的有02 14, 老板给我拿10块钱的05, 打50的就一个，33, 10块的来33 41
  [
    matching('gmu')`
      (?<=
        (?:
          ^(?:[^\d\n:：]{1,8}[:：])?(?:老板娘? ?|今[晚天])?|[。；;]|[^\d号尾波数${ZODIAC_TEXT}][，,]
          |[各每=波数${ZODIAC_TEXT}]\d{1,6}[元块]?[，, ]|[，,](?=(?:[然最]后${PRICE_VERB}?|${PRICE_VERB})\d+[元块米]?钱?的)
        )
        \s?
      )
      (?:
        (?:[然最]后)?(?:[那你]?(?:[给帮]我拿|${PRICE_WORDS}))?(?!0)${SUM}[元块米文]钱?
        |${PRICE_WORDS}[1-9]\d{0,4}0(?=的)|(?:[1-9]\d{0,4}0|[${NUMERALS}]?[十百])(?=的[:：])|[（(【]${SUM}[元块](?=[)）】][\d .,，、]+$)
      )
      (?:[)）】]|[一每]个号?的?| ?各(?:个|${PRICE_VERB})?|的?档|的(?:只?有|[就只是来]{0,2}(?:一个[，,]?)?))(?:[:：]|(?<=一个号?的?)[，,](?=\s?\d\d[ .、]\d))?
      (?=\s{0,2}(?:\d\d?(?![\d\p{L}](?<![号和跟与及])|号?[，,] ?\d\d(?: \d\d)+ ?各)|(?<=[有是][:：]?)平特|所有|(?<=档[:：]?)[${ZODIAC_TEXT}]))
    `,
    (price) => `各${PRICE.exec(price)?.[0].replace(/[元块米文]$/u, '')}：`.slice(0, price.length),
  ],
  // 49号，对，最大的那个，给我来五十
  new RegExp(
    `(?<=(?:\\d号|平特[${ZODIAC_TEXT}])(?:[，,](?![${NUMERALS}])[^\\s\\d，,]{1,9}){1,2}[，,])${PRICE_WORDS}(?=\\s?${HIGH_STAKE})`,
    'gu',
  ),
  // 平特兔，一百，12 27各88, 平特兔子五十，05各10: the 一百 opens no list.
  [
    new RegExp(`[，, ](?<=${SIGNS_PLAYED}.) ?[${NUMERALS}]{0,3}[十百千](?=[，,] ?(?:还有|再[来加])? ?\\d)`, 'gu'),
    (stake) => `${stake.replace(/^\P{L}+/u, '')}元`,
  ],
  // 平特蛇打一百, 平特狗我也一百, 平特鸡买8 05各5, 虎——100元, 包红波=100, 包红波，一百, 平特兔兔100: nothing needs to lead to the price. But behind 红波各5， the 也 of 蓝波也5 may mean each.
  matching('gmu')`
    (?<=${END_OF_BET}\s{0,2})
    (?:${PLUS}|再加(?=\d+[元块]?\s*(?:$|[，,。！!](?! ?\d)))|${DASH}|[=，,](?<=包...)(?=${HIGH_STAKE})|\p{L}(?<=特(?:肖|[来整搞弄要]个?)?\1(.))[，,]?)
    (?=\s?(?:${STAKE}|[1-9]${UNCOUNTED}))
  `,
  // 05 17来100, 11我也要，来50, 05 17 +50, and 08 19 41，买20 above 33 44各10: the 20 opens no list. But 28号20，来50块的鸡 plays two.
  [
    matching('gmu')`
      (?<=
        (?<![\d各第])\d{1,2} ?号? ?
        |(?<![\d各每=${ZODIAC_TEXT}] ?|号|\d[买打])\d{1,2}(?: (?=.[ ]?也))?[，,] ?(?=也|${PRICE_VERB}\s?${HIGH_STAKE})
        |(?:\d[ .,，、-]{1,2}\d{1,2}|\d ?号)[，,] ?
      )
      (?:
        (?<!\d)一个
        |(?<=号 ?)(?:${DASH}|=|[:：](?!\s*\n))|${PLUS}
      )
      (?=\s?(?:${STAKE}|[1-9](?=\s*(?:$|[，,。；;]))))(?!\s?\d+[元块]的?(?:平特|特肖)?[${ZODIAC_TEXT}])
    `,
    (verb, place, text) => (/[，,]/u.test(text.slice(place - 2, place)) ? '各' : '买').padStart(verb.length),
  ],
  // 一个号60：08 18, 一个号10块，共2个号：08 18. But 一个20：30 may be a bet on 20.
  [
    new RegExp(
      `(?<=^|[。；;]\\s?)一(?=个号?${SUM}(?:[元块米文]?的?[:：]|[元块米文]的?[，,]买?)(?:[一总]?共?(\\d{1,2})个[号数]?码?[:：，,])?\\s?(\\d\\d(?:[ .，,、]\\d\\d){1,48})(?:这.个)?\\s*$)`,
      'gmu',
    ),
    (one, count, list) => (count && Number(count) !== list.match(/\d\d/gu)?.length ? one : '每'),
  ],
  // 05 17 -> 各10
  [/[=-]>(?=\s?[\d各])/gu, () => '→ '],
  // 买五十块平特龙, 买42买20，35买30
  matching('gmu')`
    (?<![^\s，,。；;！!我])
    ${PRICE_VERB}
    (?=
      ${SUM}[元块]钱?的?\s?(?:平特|特[肖码]|\d)
      |\d\d?号?\s?买\s?${STAKE}[元块]?\s*(?:$|[，,。；;])(?![^\n]{0,99}[各每])
    )
  `,
  // 那50买平特猪, 100买05, 五十块的特肖狗, 100块买05, 剩的20全买41: the price opens the order, and closes that of （二中二05-17）30，（香港41）20元. But 52买20 may play a 52.
  [
    matching('gmu')`
      (?<=(?<![\d号尾波数单双大小${ZODIAC_TEXT}${NUMERALS}各每=特])${SUM})
      (?:
        (?:[元块米]钱?)?[全都]?(?:[买押](?!\s?[平特].[${ZODIAC_TEXT}]{2})|的[:：]?)(?=\s?${SIGNS_OF_PLAY})
        |(?:[元块米]钱?[全都]?|全|(?<=(?<!\d ?)${HIGH_STAKE})(?!(?<=[^05])买\s?[1-4]0)|(?<=(?<!\d ?)[1-4][05]|十五?)(?=买0[1-9]号))买(?=\s?(?:特码)?\d)(?!\s?\d\d[ 、和]\d\d(?!\d|[元块买]))
      )
      |(?<=(?:^|[，,。；;])\s?(?:[5-9]\d|[1-9]\d{2,5}))[^\S\n](?=${SIGNS_OF_PLAY})|(?<=[（(]${PLAY_NAME}[^（()）\n]{1,99}[)）][1-9]\d{0,5})[，,](?=[（(])
    `,
    () => '元',
  ],
  // 14，50。26，50。02，20: behind a number with its price the others have theirs.
  [
    matching('gu')`
      (?<![\d.，,、]\s?)(?:0[1-9]|[1-4]\d)，(?:[5-9]\d|[1-9]\d{2,4})
      (?:[。；;]\s?(?:0[1-9]|[1-4]\d)，\d{1,4}[05]){1,48}(?![\d.、，,号各每]| ?\d)
    `,
    (pairs) => pairs.replaceAll('，', '='),
  ],
  // 05 17各10,200转你了, 05各10,100块平特兔, 三中三05 17 28各10,01 02 03 50元: the comma parts what is paid or played next from the price.
  [
    new RegExp(
      `(?<=[各每=]\\d{1,6}),(?=\\d\\d(?!\\d))|(?<=\\d\\d),(?=\\d{3}[元块]?(?:${PAID_OR_THANKS}|[已先都]?[欠付]|买?(?:[平特]|[${ZODIAC_TEXT}])))`,
      'gu',
    ),
    () => '，',
  ],
  // 08-10字 20-5字: read from a picture, 元 becomes 字.
  [/(?<=\d-\d{1,4})字(?=\s[\d-]{1,7}字)|(?<=\d-\d{1,4}字\s[\d-]{1,7})字/gu, () => '元'],
  // 01各10一个号12-30: 各 has told it already, so the next bet begins.
  [/(?<=[各每]\d{1,6}[元块米]?)[一每]个[号数码]?(?=\s?\d{1,2}\s?[-/~～—–－#=])/gu, () => '，'],
  // 50块钱, 50元正
  /(?<=\d\d)钱(?!\p{L})|(?<=[元块米])(?:钱|前(?!\p{L}))|(?<=[元圆块] ?)[正整](?![个理数体天])/gu,
  // 05 17各50块8 19 33各10: nobody adds eight tenths to so much, so the next list begins.
  [/(?<=[各每=]\p{L}?\d{2,4})[元块](?=[1-9](?:[ .,，、]{1,2}\d\d?){1,48}号?[，,]?\s?[各每])/gu, () => '，'],
  // 09九块九, 平特兔三块五, 05 17各十二块半
  [
    matching('gmu')`
      (?<=(?:[各每]个?号?|\d号|${SIGNS_PLAYED}) ?)(?:[${ONE_TO_NINE}]?十)?[两${ONE_TO_NINE}][块元文][半${ONE_TO_NINE}]
      (?=毛?(?:\s*(?:$|[，,。；;！!])| \d\d))
    `,
    (price) => price.replace(/[^块元文半]+/gu, (numeral) => `${hanNumeralValue(numeral)}`.padStart(numeral.length)),
  ],
  // 05 17各1块5, 9号8块8, 买菜花了38块5, 每个1块半, 各8块8, 平特鸡8块8狗6块6. In 05 17各1块5 29各10 the number 5 would be 05, and the 1 of 平特鸡50块 1 stands apart.
  [
    matching('gmu')`
      (?<=(?:[\d号尾波${ZODIAC_TEXT}][\s，,]{0,2}[各每]\p{L}?|\d号|${SIGNS_PLAYED}|[花费付卖][了你]?) ?\d{1,3})
      (?:[ ][块元文] ?|[块元文])
      (?:
        [5半](?=\s*(?:$|[，,。；;！!](?!\s?\d(?!\d))))
        |[1-9]毛?
         (?=
           (?:包邮)?\s*(?:$|[，,。；;！!](?!\s?\d)|[${ZODIAC_TEXT}]\d)
           |(?<=(?<!\d)0[1-9][^\d\n][^块\n]{0,60}块.毛?) \d\d(?!\d)
         )
      )
    `,
    (part) => `.${Number.parseInt(part.replace(/\D+/u, ''), 10) || 5}`,
  ],
  // 05 17各3百08 19各2百, 05 1百17 2百: the price ends where the next number begins. But 1百20 may be 120.
  [
    /(?:(?<=(?:^|[百千])\d\d) )?[1-9][百千](?=(?:0[1-9]|[1-4][1-9]|[1-4]0(?=\s?[各每=号]))(?!\d|[元块米]))/gmu,
    (price) => price.replace(' ', '=').replace(/\d/u, (digit) => ONE_TO_NINE.charAt(Number(digit) - 1)),
  ],
  // 特码10元的：01 07 19, 三中三20一组的：02 14 26, 平特50：鼠 兔 羊
  [
    matching('gmu')`
      (?<=${PLAY_NAME}\s?${SUM}[元块米]?(?:一[个组])?)的(?=[:：])
      |(?<=${SUM}[元块米]?一[个组])的(?=${PLAY_NAME})
      |(?<=(?:平特|特肖)\d{2,6})[:：](?=[${ZODIAC_TEXT} 、，,]+$)
    `,
    (_, place, text) => (/\d/u.test(text.charAt(place - 1)) ? '元' : ' '),
  ],
  // 05.06¥30, 04💰20, 24 36 each 10, 鸡 ¥30
  [/(?<=\d)(?:[¥￥💰💵]| ?each ?)(?=\d)/giu, () => '各'],
  [/(?:[¥￥]|(?:HK)?\$)\d{1,6}(?:\.00)?(?!\.?\d)/giu, (price) => `${price.replace(/\D+/u, '')}元`],
]
