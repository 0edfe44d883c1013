import { HAN_NUMERALS } from '../numbers/han-numerals'
import { ANIMAL_PICTURES, ZODIAC_NUMBERS, ZODIAC_TEXT } from '../numbers/zodiac-table'
import { correctionsIn, LEAVES_OUT_OTHERS, otherStakes, STAKE_TOLD_AGAIN } from './corrections'
import { DRAW_SAID } from './draws'
import { EVERYDAY_UNIT } from './everyday-numbers'
import { placesIn } from './late-pattern'
import { isLead, PERSON, TITLE, TOLD } from './leads'
import { LEANING_OF_LINE, messageLeaningOf, tellsOfDailyLife } from './message-leaning'
import { matching, pattern, type SourceRange } from './source-text'
import { EARLIER, HEADS_SUMS, SUM_OR_NUMBER } from './sums-told'
import { CANCELS, CHARACTERS, holdsWordOfDailyLife, PLAY_NEXT, REFUSING_PICTURES } from './talk'
import { DOUBTS, LINKS, OF_ORDERING, THINGS_OF_SIGNS } from './talk-words'
import { SUMMED_UP } from './total-words'
import { WHO_OR_WHEN } from './who-and-when'
import { MISHEARD_SET, WHOLE_SET } from './written-plays'
import { NUMBER_FROM_ELEVEN, ONE_TO_NINE, PRICE_VERB, STAKE, SUM } from './written-prices'

/** What no remark tells: a number that may be a date or a sum, a sign that cannot be read, one more bet without a word for it. */
export const doubtsIn = (text: string): readonly SourceRange[] => [
  ...placesIn(text, DOUBT),
  ...otherStakes(text),
  ...placesIn(text, NUMBERS_TOLD).filter(
    (told) => !isLead(text.slice(told.start, told.end)) && !isPartOfTalk(told, text),
  ),
  ...placesIn(text, TALK_AMONG_NUMBERS).filter(({ start, end }) => isOfDailyLife(text.slice(start, end))),
  ...correctionsIn(text).filter(({ start }) => HOLDS_NUMBER.test(text.slice(0, start))),
]

/** 家里养狗 05 17各10 and 孩子发烧39 above 05 17各10 are known for talk. */
const isPartOfTalk = ({ start, end }: SourceRange, text: string): boolean =>
  [...ZODIAC_TEXT].includes(text.charAt(end))
    ? tellsOfDailyLife(text.slice(start, end + 1))
    : messageLeaningOf(text.slice(start, end + 2)) < LEANING_OF_LINE && !OMEN.test(text.slice(start, end))
/** 昨晚做梦28, 路上看到车牌28, 昨天的28: many play what they have seen. */
const OMEN = new RegExp(`[梦昨牌座${ZODIAC_TEXT}]|[看见碰遇]到`, 'u')

/** of a phrase */
const BEGINNING = '(?<![^\\s，,。；;！!])'
const PHRASE_END = '(?:$|[\\s，,。！!])'
const SIGN = `[${ZODIAC_TEXT}]`
const NUMERAL = `[\\d${HAN_NUMERALS}]`
const HOLDS_NUMBER = new RegExp(NUMERAL, 'u')

/** 🐼50, 🐤🐶各10, 🐷也要: a sign is played that cannot be read. */
export const holdsPricedPicture = (text: string): boolean => PICTURE.test(text)

const PRICED_PICTURE = `[${ANIMAL_PICTURES}]{1,12}(?:[各每=也要呢算]|[1-9]\\d*[05](?:[元块米斤]|$))`
const PICTURE = new RegExp(PRICED_PICTURE, 'mu')

/** Typed by voice, in haste or as a picture: nobody can read what is played, or where. */
const MISREAD = [
  // 平特鸡、洋、兔各50, 三连肖鸡苟猪兔50: in a list of signs, what cannot be read is one.
  pattern`
    (?<=${SIGN}(?<joint>[、，, ]?))
    [^\P{L}${CHARACTERS}${OF_ORDERING}${DOUBTS}${LINKS}${THINGS_OF_SIGNS}仔子骝公母婆叔姨嫂爷伯婶黄水山绵野家白黑花]
    (?=\k<joint>${SIGN}[${ZODIAC_TEXT}、，, ]*(?:[各每都]|${NUMERAL}))
  `,
  // 平特鸡和够各50, 平特牛，样，各50
  `(?<=${SIGN}(?:[、，,] ?|[和跟与及]))[^\\P{L}${CHARACTERS}${OF_ORDERING}${LINKS}对不没别先再均皆仔](?=[、，, ]{0,2}各)`,
  // 平特鸡鸭鱼各10, 平特机狗各50: no signs
  `(?<=(?:平特|特肖|连肖?) ?[${ZODIAC_TEXT}、，,]{0,12})[鸭鹅鱼虾鸟鸽猫熊象狼狮豹鹿驴苟够购洋样阳杨诸珠朱扭纽湖胡吐土图隆舌社射妈麻书树机吉级侯候]{1,4}(?=各|${SIGN}|\\d(?<!特..))`,
  // 平特小龙50: is it another sign?
  '(?<=平特|特肖)小(?=龙)',
  // 山中山08 19 25, 爱中爱05 17, 吴不中05 17 29 33 41, 特船08
  '(?!三中三|二中二)(?:[三山散伞][中众忠][三山散伞]|[二儿而爱耳][中众忠][二儿而爱耳])(?=[\\s:：]?\\d)',
  '(?:[吴武流刘]不中|特[船穿传川窜床创闯朋骂])(?=[\\s:：]?\\d)',
  // 平腾鸡狗各50, 平te鸡50
  `(?<!\\p{L})[平特][^\\P{L}${CHARACTERS}${OF_ORDERING}${DOUBTS}${LINKS}安时常日](?=${SIGN})|(?:平\\s?[tT]e?|ping\\s?特|平特及)(?=\\s?${SIGN})`,
  // 红播10, 3味各10
  `${MISHEARD_SET}(?=[大小单双]?[各每\\d])|(?<![\\d.])\\d[味位未伟为喂微威围维投偷透](?=[各每]\\d)`,
  // 老凹05各10, 捞澳05各10, 05各10，香刚
  pattern`
    (?:[新老][凹噢袄傲熬]|[捞劳牢][澳奥]|香[江岗刚缸钢])
    (?=门?\s?(?:[\d包${ZODIAC_TEXT}]|平特|特[码肖]|${PLAY_NEXT}|(?<=\d[元块]?[\s，,]{0,3}..门?)的?$))
  `,
  PRICED_PICTURE,
]

/** Which signs and numbers are played? */
const WHICH_BETS = [
  // 别漏了33：05 17各10: and the 33 for how much?
  `(?:别|不要)[漏忘][了记掉]?(?=(?<reminded>\\d\\d(?!\\d)|${SIGN})(?![^]{0,200}\\k<reminded>|[\\d .,，、]*[各每=]))`,
  // 特别是33哦：05 17各10, 33要写大点：05 17各10
  '(?<=\\d\\d)[哦啊呀](?=[:：] ?\\d\\d)|(?<=^\\d\\d号?)(?![个组注码肖尾头])[^\\d\\s，,:：各每=元块]{2,9}(?=[:：] ?\\d\\d)',
  // 特马鸡50: 特码鸡, or both signs?
  `(?<!平)特(?=马 ?${SIGN})`,
  // 狗36号20: no number of the 狗. 狗！05 17各10: is it played, or called out?
  `(?<![^\\s，,])${SIGN}(?= ?\\d\\d号[\\d${HAN_NUMERALS}]|[！!] ?\\d\\d)`,
  // 三十八来一百四十二来五十: 42, or 142?
  `(?<=[买打押来][^\\P{L}十]?百[^\\P{L}十]十[^\\P{L}十])[买打押来](?=${NUMERAL})`,
  // 鸡34: nobody stakes 34, and it is one of its numbers.
  ...Array.from(ZODIAC_NUMBERS, ([sign, own]) => {
    const numbers = own.filter((number) => number > 10 && number % 5 > 0).join('|')
    return `(?<![^\\s，,。；;])${sign}(?=(?:${numbers})(?:$|[\\s，,。；;](?!\\s?[\\d各每])))`
  }),
  // 40之上各5, >40各5, 40+各5: a bound, and others are played.
  '(?<=\\d)(?:之[上下]的?|(?<![+＋]\\d\\d)[+＋])(?=[各每])|[<>＜＞≥≤](?=\\d\\d?[各每])',
  // 大于25各5, 大过40各5, 个位5各10, 合数是5的各10, 尾巴5 五十, 带8的各5: a bound or a digit
  pattern`
    (?:[大小多少高低][于过]|超过|不到|(?:[个十末尾]位|尾号)[数是]{0,2}|(?:尾巴|开头|合数)是?|[带含](?=\d\D)|有(?=\d的))
    (?=\s?\d\d?[ \d号的码大小单双红蓝绿波数]{0,9}[各每${HAN_NUMERALS}])
  `,
  // 含5的各10: all numbers of this sort?
  '(?:含有?|包括)(?=[1-9](?:的|[各每]))',
  // 30几全买各5, 49个全买各5
  `(?:(?<=[1-4]0)[几多]|(?<=(?<![\\d${ZODIAC_TEXT}波数单双大小尾头禽兽畜共][ .,，、]{0,2})[1-4]\\d)个(?=[全都通]))(?=[^\\d\\s，,]{0,4}[各每])`,
  // 鸡狗以外的全部各5, 鸡各号10，22号除外: all but these?
  `(?<=[${ZODIAC_TEXT}波数\\d]号?)(?:[以之]?外的|[除以]外)`,
  // 全包不含鸡各5, 非红波各10, 鸡狗，少09各10
  `(?:(?<=[^\\s，,])(?:除了?|扣掉?)|[非少]|不[含带包])(?=(?:[${ZODIAC_TEXT}红蓝绿大小单双]|\\d\\d)[^\\s，,。]{0,9}[，,]?[各每])`,
  // 平特鸡50➡️平特狗50, 鸡→狗100: does the second stand for the first?
  pattern`
    (?<=[各每${ZODIAC_TEXT}] ?(?:\d{1,6}[元块]? ?)?)[➡→]\uFE0F?
    (?= ?(?:${SIGN}|平特|(?<!${SIGN} ?\S{1,2} ?)\d\d?[ .,，、各]))
  `,
  // 红波，还有大数各5, 3头，另外5尾各10: both, or what is in both?
  pattern`
    (?<=(?<family>[波数单双大小头尾禽畜兽])[，, ]?)
    (?:(?:还有|另外)再?[加来买要]?|再[加来买要]|(?<=[，, ])另?外?加)
    (?=(?:${WHOLE_SET}|\d[头尾])[各每])(?![红蓝绿\d]\k<family>)
  `,
  // 三个红波各10, 来2个号，红波50, 二十几红波各5, 老号码各10, 08 09随便买一个50: which of them?
  `[老旧牌]号码(?=[各每])|(?:十几|[半两三四五六七八九十几2-9]个)(?:的|[号数][，,:：])?(?=${WHOLE_SET}\\s?[各每\\d])`,
  `(?<=[\\d${ZODIAC_TEXT}]号?[，, ]?)(?:随[便机意]|任[选意]?)[选买挑打写来]?[一1两]个`,
  // 一只鸡一只狗各50: two signs, or two animals?
  `(?<!${SIGN})一[只条头匹]?${SIGN}[和跟，,、]?一[只条头匹]?(?=${SIGN}各)`,
  // 05 17 29，第一个20，别的各5
  pattern`
    (?<=^[^各每=\n]*(?:\d\d[ .、，,]\d\d|${SIGN}{2})[^各每=\n]{1,9}\d[元块]?[，, ]{0,2})
    (?:其[他它余]|剩下|别)的?(?=各?\d+[元块]?\s*(?:$|[，,。]))
  `,
  // 01 02 03...10各5: are those between them played, too?
  '(?<=\\d\\d[ .、，,]\\d\\d ?)(?:\\.{2,6}|…{1,2}|。{2,6})(?=\\d\\d?[各每])',
  // 金大数各5, 木蓝波各5: which of them is played?
  '(?<=^|[^\\p{L}]|[晚天买来要写])[金木水火土](?=[大小]数|[红蓝绿]波|家[禽畜]|野兽)',
  // 红波单数各10，双数各20: all even numbers, or those of 红波?
  ...['大小', '单双'].map((halves) => {
    const ofWave = `(?:[红蓝绿]波?|\\d头)[${halves}]数?各\\d{1,6}[元块]?[，, ]{0,2}`
    return `(?<=(?<!${ofWave})${ofWave})[${halves}]数(?=各)`
  }),
  // 单数-3头各5, 家禽-鸡各5, 平特鼠到马各5: how far does the list go?
  `(?<=${WHOLE_SET})-(?=(?:${SIGN}|\\d[\\d头尾]|${WHOLE_SET})+[各每])|(?<=${SIGN})[到至](?=${SIGN}[^\\s，,]{0,3}[各每\\d])`,
  // 01到10(-05)各5, 1-10各5，20-30各5, 01-10连号各5
  '(?<=\\d[（(])-(?=\\d\\d[)）])|(?<=(?<!\\d)\\d-\\d\\d各\\d+[元块]?[\\s，,]{1,2}\\d\\d)-(?=\\d\\d各)|(?<=\\d-\\d\\d?)连号',
  // 尾数5和8各10, 头：3各10
  '(?<=(?<!平特?)[头尾]数\\d)[、，,](?=\\d(?:[、，,]\\d)*[各每])|(?<!\\p{L})头[:：](?= ?\\d(?![\\d头]))',
  // 家、野兽各5, 家畜，大数各5
  '家(?=[、，,]野)|家畜(?=[、，, ]?[大小单双红蓝绿\\d])',
  // 看好05 17，先买05各20: are all played that he speaks of?
  pattern`
    ${BEGINNING}(?![开出]了?\d)(?:${TOLD}|\p{L}{0,2}尾号)
    (?= ?(?=\d\d[ .、])(?:\d\d[ .、]){0,48}(?<again>[0-4]\d)(?:[ .、]\d\d){0,48}
      [，,] ?[^\P{L}平特${ZODIAC_TEXT}]{0,3}\k<again>(?!\d))
  `,
  // 33加20 above 08 19各10: 20 more on the 33, or two numbers?
  `(?<=[\\d${ZODIAC_TEXT}]号?)[加再](?=\\d{1,2}[元块]?[^\\S\\n]*\\n[^\\S\\n]*[\\d${ZODIAC_TEXT}])`,
  // 05 17 三个号 10 22 34各20: does it count those before it, or those behind?
  '(?<=(?:^|[\\s.,，、])[0-4]\\d )[2-9]个号?(?= ?\\d\\d(?:[\\s.,，、]\\d\\d)+ ?[各每])',
  // 二中二05，17，28，33各10: two pairs, or all of them?
  pattern`
    (?<comma>[，,、])
    (?<=(?<!复[式试]? ?)[二三]中[二三][ :：]?\d\d.)
    (?=\d\d(?:\k<comma>\d\d){2,48} ?[各每](?![^\n]*(?:复|[\d两二三四五六七八九]组)))
  `,
  // 阿强20 龙各5: does he play the 20, or owe it?
  `(?<=(?<!\\p{L})(?:阿|小(?!数)|老(?![婆公]))\\p{L}买?)[1-4][05](?= (?:${SIGN}{1,9}|${WHOLE_SET})各)`,
  // 写单大数各5: are only the odd ones played, or is 单 the order that is written?
  '[写买打开出发记]单(?=\\s?(?:[大小]数|[红绿蓝]波))',
]

/** How much is it, and where does the price end? */
const HOW_MUCH = [
  // 再加20，凑50 below 03号30: the 20 is added to a stake, and is no number.
  '(?<=(?:^|[\\s，,])[再又]?[加来补要添][上个]?\\s?\\d+[元块]?[\\s，,]{1,2})(?:凑|够|变)[够成]?(?=\\d)',
  // 单位百 below 平特羊2
  '单位[:：是]? ?[十百千万]',
  // 36 20，24号30, 36 20，24也20: has each its price, or are three played?
  pattern`
    (?<=(?:^|[，,。；;])\s?(?:0[1-9]|[1-4]\d|${NUMBER_FROM_ELEVEN}) {0,2})
    (?:[1-4]0|[二三四]?十)[，,]
    (?=\s?(?:\d\d|${NUMBER_FROM_ELEVEN})[号买]${NUMERAL}+[元块]?(?:$|[\s，,。；;]))
  `,
  // 鸡二十期没出 来五十: for twenty draws it has not come.
  pattern`
    (?<=[${ZODIAC_TEXT}波尾号\d])
    ${NUMERAL}{1,3}期
    (?=[都也还]{0,2}[没不未冷][^\d${ZODIAC_TEXT}${HAN_NUMERALS}]{1,12}${NUMERAL}+[元块]?${PHRASE_END})
  `,
  // 20一个 45: 45 for 20, or 20 for 45?
  '(?<=^[1-4]0)一个(?= (?:0[1-9]|[1-4][1-9])(?![\\d元块]))',
  // 三十六 30: 36 for 30, or 30 for 36?
  `(?<=^|[，,。；;码]\\s?)${NUMBER_FROM_ELEVEN}(?= [1-4][05]\\s*(?:$|[，,。；;]))`,
  // 各五百二十六号二十: does the 26 or the 06 follow?
  `(?<=[百千][${ONE_TO_NINE}]?|十)[二三四]?十(?=[${ONE_TO_NINE}]号(?!码))`,
  // 08 19各二。十, 各1。0, 各10o元: a slip, or the end of the price?
  `(?<=\\d0)[oO○](?=[元块米])|(?<=[各每]\\s?${NUMERAL})[.。](?=(?:[十拾百千]|0+)[元块]?\\s*(?:$|[，,](?!\\s?${NUMERAL})))`,
  // 05各10.05 17各10: a price with cents, or does the next list begin with 05?
  '(?<=[各每=]\\d{1,4})\\.(?=(?:0[1-9]|[1-4][1-9])[ .,，、]\\d\\d|(?<=\\d\\d.)[1-4]0\\s*(?:$|[，,。；;]))',
  // 各1，000
  '(?<=\\d)(?:，|, )(?=000(?!\\d))',
  // 各5,200转你
  '(?<=\\D\\d),(?=\\d{3}[元块]?[已先都刚]?[转付欠])',
  // 05 17 特18 50, 特05 10 特17 20: the price of those in front, or one more number?
  pattern`
    (?<=(?:^|[，,。])\s?(?:特码?)?\d\d(?:[ .、][0-4]\d){0,48} ?)
    特码?(?=\d\d (?:(?:[5-9]\d|[1-9]\d{2,5})[元块]?(?!\d| ?[各每])|\d0\s*(?:$|[，,。；;特平])))
  `,
  // 吃不下就300, 吃一半, 写少点, 能吃多少吃多少 behind 平特鸡500
  '(?<=\\d[元块]?[\\s，,]{1,3})(?:吃不[下完了起]|[吃接]一半|[吃接]?能[吃接收]多少|[写买打下吃接收]少一?[点些](?![^\\P{L}吧啊哈]))',
  // 平特鸡50，再补个狗, 剩的钱全买鸡
  `(?:再补个?|[剩余]下?的|钱)[全都]?部?[买押下打补追]?(?<!的|钱[全都部]{0,2})(?=(?:${SIGN}|[0-4]\\d号?)\\s*(?:$|[，,。！!]))`,
  // 我妈给的20买33
  `(?<=[^\\s，,])[剩给]的(?=[1-9]\\d*[元块]?[买押](?:${SIGN}|[0-4]\\d))`,
  // 少写个0
  '[多少漏加减删掉][买打写]?了?一?个[0零](?![\\d尾头])',
  // 余额够就100
  '够[了钱]?就[买打写来下押]?(?=\\d)',
  // 平特鸡2千多, 平特鸡十来块吧, 平特鸡500起, 平特鸡50左右
  pattern`
    (?:(?:[十百千万]|,000)[多几]|0[来多](?=[元块])|(?<=(?:[各每${ZODIAC_TEXT}]|\d[ 号])\d{1,6}[元块]?)(?:起|左右|上下|出头))
    (?=[元块]?(?:就|[吧啊呀嘛哈]?${PHRASE_END}))
  `,
  // 平特鸡一两百
  '一两(?=[十百千万])',
  // 平特鸡大概50, 鸡最多给我写50
  `(?<=[各每${ZODIAC_TEXT}])(?:大[概约]|差不多|[顶最]多|约)(?:给我)?[写来]?(?=\\d+(?![\\d岁斤]))`,
  // 18号买两张, 平特鸡一张, 兔子一个大洋, 05 17各2条, 05 17各2叠: are they two hundred? But 鱼30一条 tells what it costs.
  `(?<=[\\d${ZODIAC_TEXT}][号子]?\\s?[买来打要押=各]?)[一两二三1-9](?:张|[个块]大洋|(?<!\\d.)[条刀手]|[棵叠沓旧])(?=$|[\\s，,。])`,
  // 平特鸡50美金, 50u, HKD50: what is that in yuan?
  '(?<=\\d)(?:刀(?![片具])|美[金元刀]|[uU](?:[sS][dD][tT]?)?(?![a-zA-Z])|[hH][kK][dD])|[hH][kK][dD](?=\\d)',
  // 家里鸡狗各3只: does he count them?
  pattern`
    (?<=[^\d ]各\s?${NUMERAL}{1,3})
    (?![件次遍])(?:${EVERYDAY_UNIT}|[只头窝对群名位套根片本支副罐袋箱包桶笼口句种样家户队])
    (?=${PHRASE_END}|${SIGN}(?![\d各]))
  `,
  // 08 19 10 above 05 06 07 50: does each row end with its price?
  pattern`
    [ .、](?=(?:[5-9]\d|[1-9]\d{2,5})[元块]?\s*(?:\n|$))
    (?<=(?:^|\n) *\d\d(?:[ .、]\d\d){1,20}[ .、][1-4][05] *\n *\d\d(?:[ .、]\d\d){1,20}.)
  `,
]

/** Has each bet this price, or do they share it? */
const FOR_EACH_OR_ALL = [
  // 平特鸡狗100平分, 平特鸡100，新澳香港平分, 红波170元平均. But 05 17平均各10 tells the price of each.
  `(?<=${NUMERAL}[元块]?|${DRAW_SAID}(?:各自?| )?)平[分均](?![每各一])`,
  // 鸡100，老澳香港各一半
  `(?<=${DRAW_SAID}(?:各自?| )?)(?:一[人边])?(?:一|对)半`,
  // 08 19各一半100, 平特鸡狗100，一人一半
  `各一半|(?<=${SIGN}{2} ?\\d{1,6}[元块]?[，, ]?)一人一半`,
  // 平特鸡100两边分, 平特鸡100分两边
  '[两三]边平?分|分[两三]边',
  // 平特鸡狗加一起100
  `(?<=${SIGN}|${WHOLE_SET})(?:加?在?一起|平均分?|凑)(?=\\d)`,
  // 05和17，一个20一个30
  `一个(?=${SUM}[元块]?[，,、 ]?一个${SUM}[元块]?(?:$|[，,。；;](?! ?各)))`,
  // 鸡狗各一个，20
  `(?<=[\\d${ZODIAC_TEXT}] ?)各[来要买 ]{0,2}一个(?=\\s*(?:$|[，,。；;]))`,
  // 05 17 28 33 41 10×5: five numbers for 10 each, or six for 5? And 05 17 29 4*20 counts one more than there are.
  ...[2, 3, 4, 5, 6, 7, 8].map(
    (count) =>
      `(?<=^(?:\\d\\d[\\s.,，、]{1,2}){${count}}(?:[1-4]0(?=x${count}(?!\\d))|(?!${count})[1-9]))(?:x(?=\\d)|各(?=\\d+共))`,
  ),
  // 平特鸡50+30=80
  `(?<=[各每${ZODIAC_TEXT}]\\d{1,6}[元块]?)[+＋](?=[1-9]\\d{0,5}[05]=)`,
  // 05 17 29各5*20=300, 包牛各10: of what is it the price?
  `(?<=[各每]\\d{1,6}[元块]?)[*x×](?=\\d{1,6}(?:=|[元块]?\\s*(?:$|[，,。；;])))|(?<=包${SIGN}子?[，, ]?)各(?=\\d)`,
  // 05号17号 一号五块, 05 17，一号10元: the price of each, or one more number?
  `(?<=^\\D{0,9}(?:(?:\\d\\d? ?号[、.，, ]{0,2}){1,48}(?<!、)|(?:\\d\\d?[.，, ]{1,2}){1,48}))1号(?=${SUM}[元块])`,
  // (05 17)10=20
  '(?<=\\d\\d)[)）\\]】] ?(?=\\d{1,6} ?=\\d)',
  // 家禽 10 22 34 46各5: is the 10 its price?
  '(?<=(?:家[禽畜]|野兽|(?<!\\p{L})[^\\P{L}平特正合连]肖) ?)[1-4]0(?: \\d\\d){1,48}(?= ?各)',
  // 5码100元：05 17 29 33 44
  '^\\d{1,2}(?:个[号数]?码?|码)(?=\\d{1,6}[元块][:：])',
  // 特码30：05 17 29各10
  '(?<=^特码)[1-4]0(?=[:：] ?\\d\\d[^\\d\\n][^\\n]*[各每])',
  // 鸡狗8个号40块, 鸡4个号：22 20 其余10
  `(?<=[${ZODIAC_TEXT}波](?:[的这]|[一总]?共)?)(?:\\d\\d?|[两四五])个[号数]码?(?=\\s?${NUMERAL}+(?!${NUMERAL}|[元块]?一?个)|[:：]\\s?\\d\\d[元块]?[ ，,]{1,2}\\d[^各每=\\n]*$)`,
  // 平特鼠牛虎平分90, 三中三复式05 17 29 41总共买40元. But one group has one stake: 三中三05 17 29一共买50.
  pattern`
    (?=[平一总拢合共加算夹])
    (?<=\d\d[ .,，、]\d\d ?|${SIGN}{2} ?)
    (?<!(?:中[二三]|不中|特串|连肖?)[:： ]?[\d${ZODIAC_TEXT} .,，、]{2,40})
    (?:平均?分|${SUMMED_UP}(?:花|${PRICE_VERB}))(?=\s?\d)
  `,
  // 特码 above 鸡狗都50: the signs, or their numbers?
  `(?<=特码[\\s:：]{0,3}[${ZODIAC_TEXT}，,、 ]{1,30})都是?(?=\\d)`,
  // 特码 龙10 蛇10 每个号, 龙10蛇20每个号: are the numbers of the 龙 priced, too?
  pattern`
    (?<=(?<!平特?)${SIGN}\s?\d{1,6}[元块]?[\s，,]{0,3}${SIGN}\s?\d{1,6}[元块]?[\s，,]{0,3})
    (?:[每各]个?|一个)[号数](?=$|[\s，,。])
  `,
  // 二中二 05 17，28 33，一共两组，60元
  '[一总]?共?[两二三四五六七八九2-9]组[，,](?<=^[^各每=\\n]{0,99}\\d[ ，,]{1,3}\\S{3,5})(?=\\d+[元块]?\\s*(?:$|[，,。]))',
  // =60 below 05 10 and 17 20: what they come to, or a price for each?
  '=(?=\\d{1,6}\\s*(?![^]))(?<=^(?:\\d\\d? \\d{0,5}[05] ?\\n){2,50}=)',
]

/** How often is it played? */
const HOW_OFTEN = [
  // 平特兔50，两人份
  '(?<=[\\d元块米十百千][\\s，,]{0,3})(?:[我他咱]们)?(?:俩|[两二三四五六七八九几2-9]个?人)(?:份|[都也]?[要买])(?=$|[\\s，,。])',
  // 每人平特兔50, 我俩各买平特兔50, 我和老婆各买05 17 10块
  pattern`
    (?:(?:每|(?<=人)一)人|(?:俩|们(?:[两三四五]个)?|[两二三四五六七八九几]个?人|[和跟与、](?:${PERSON}|我\p{L}?))[各每])
    (?=[买打要来写下 ]{0,2}(?:${PLAY_NEXT}|${SIGN}|0\d|\d\d(?:号|[ .，、]\d\d)))
  `,
  // 平特兔 每人50, 平特兔50，我和我妈一人50
  `(?<=${SIGN}[，, ]?|\\d[元块]?[，, ]{0,2}\\p{L}{1,3}[和跟同]\\p{L}{1,3})[每各一]人(?=[买打要]?\\d)`,
  // 05 17各10，今天明天都买, 平特鸡50，今明两天
  `(?<=\\d[元块米]?[\\s，,]{0,3})今[天晚日]?[、和跟]?明[两天晚日]{0,3}(?:都(?:[买打写下押]|要(?!\\p{L}))|(?=${PHRASE_END}))`,
  // 平特鸡50两晚, 连续3期05各10
  pattern`
    (?:一?连续?|接下来|(?<=\d[元块米]?[\s，,]{0,3}))[买打]?[跟追]?(?:[两二三四五六七八九十几]|(?<!\d)[2-9])[期天晚场]
    (?=[都要买打]*$|[\s，,。都买打]*(?:\d|${PLAY_NEXT}|${SIGN}+[\s\d各每]))
  `,
  // 166期05 17各10，167期08 19各10
  pattern`
    (?=\d{3,7}期)
    (?<=(?<!\d)(?<draw>\d{3,7})期[:：]?\s?(?:${PLAY_NEXT}|[\d${ZODIAC_TEXT}])[^]{1,200}[\s，,。；;])
    (?!\k<draw>)\d{3,7}期
    (?=[:：]?\s?(?:${PLAY_NEXT}|[\d${ZODIAC_TEXT}]))
  `,
  // 平特鸡100，两注, 平特鸡50 买两注, 写两个平特鸡50, 来两注平特鸡，一注50
  pattern`
    (?<=(?<![^])[^\d${ZODIAC_TEXT}]*(?:${SIGN}|\d\d?)\D?\d{1,9}[元块米号]?[\s，,（(]{0,20})
    [买打写要来]?[二两三四五六七八九十][注个组把](?=[\s）)]*(?![^]))
    |[二两三四五六七八九十]个(?=(?:(?:平特|特肖)${SIGN}|(?<=(?:平特|特肖)${SIGN}[写来打整搞]?..)) ?\d+[元块]?\s*(?![^]))
    |[二两三四五六七八九十]注(?=[，,：: ]{0,2}(?:平特|特肖)${SIGN}[^\n${ZODIAC_TEXT}]*\d[^\n${ZODIAC_TEXT}]*$)
  `,
]

/** Which play is it? */
const WHICH_PLAY = [
  // 平特虎不要了，兔50: is the 兔 played so, too?
  pattern`
    (?<=(?<![^])[^\d\n]{0,20}
      (?:平特${SIGN}{1,6}\p{L}{0,2}(?:${CANCELS.source}|[算满])|不[要买打写玩]平特${SIGN}{1,6})了?[，, ]{1,2})
    ${SIGN}(?=${SIGN}*(?:各(?![号数])|\d))
  `,
  // 三码全中 05 17 29 20元, 二平 05 17 20元, 五空 05 17 29 33 41 20元: a play that nobody knows, told like 三中三 and 五不中
  pattern`
    (?<![^\s，,。；;:：])
    (?:
      (?:[二两双三四2-4](?:个?号|[个码粒])?(?:[全任]中?|[平星同]|(?<![二三四2-4])中)|连码[二三四])
      |[五六七八九十5-9]码?[空躲避杀]
      |[躲避杀][五六七八九十5-9]码
      |[全任]中(?!.*[各每])
    )
    (?=[\s:：]{0,2}\d\d?[ .,，、-]{1,2}\d|[:：] ?[平特])
  `,
  // 九肖中特 鸡狗猪羊牛马兔虎龙 100, 一中一05各10: one bet on nine signs, or nine bets? One of the first six?
  `(?![六6])[${ONE_TO_NINE}\\d]肖中特|[一任]中一(?=[\\s:：]{0,2}(?:\\d\\d|[各每]))`,
  // 老鼠牛各10: two animals, or two signs for 老澳?
  `(?<![^])\\s*老(?=[鼠虎](?:${SIGN}|各?\\d+[元块]?[\\s，,]{1,2}老(?![鼠虎])${SIGN}))`,
  // 港老鼠100
  '(?<=^港)老(?=[鼠虎])',
  // 稳如老狗 50
  `(?<=[如像家只头条])老(?=${SIGN}\\s?\\d)`,
  // 老马 鸡各10, 老牛 兔100, 05各10，老五，17各20: or a man called so?
  `(?<=^|[，, ])老(?=[马牛龙猪1-9${ONE_TO_NINE}][，, ]{1,2}(?:${SIGN}{1,12} ?[各\\d]|\\d\\d ?各))`,
  // 龙五平特鸡十块: is he called so, or is it the 龙 for 5?
  `(?<=^[帮替给]?)[马牛龙](?=[${ONE_TO_NINE}]\\s?(?:平特|\\d\\d[ 各]))`,
  // 05 17 29 特码、三中三各10, 鸡50/30 平特/特肖: which price is for which play?
  `(?<=特码)[、和跟与及加](?=${PLAY_NEXT})|(?<=${SIGN}\\d{1,6})/(?=\\d+ ?(?:平特|特[码肖])/)`,
  // 05 17 29三中三、特码各10
  '(?<=中[二三]|不中)[、和跟与及加](?=特码)',
  // 平特鸡连狗50, 平特鸡狗连一起50: each by itself, or both together?
  `(?<=(?<!连肖?[ :：]?[${ZODIAC_TEXT}连、，, ]{0,30})${SIGN})连(?:(?:着|在?一起)(?=\\d)|着?(?=${SIGN}))`,
  // 鸡平特50，特码各10
  '(?:特肖|平特)(?=[1-9]\\d{1,5}[元块]?[，, ]{1,2}特码[各每])',
  // 鸡50狗30平特羊20: are the others played so, too?
  `平特(?<=(?:^|[\\s，,。；;])(?:${SIGN}\\d{1,6}[元块]?){1,12}平特)(?=${SIGN}\\d)`,
  // 三中三太难，买05 17 29各10, 平特昨天中了，鸡再来100: for that play, or in its stead?
  pattern`
    (?<=中[二三]|不中|特串|平特)(?:太(?!好)|[好真]?难|没意思|${EARLIER})[^\d\s，,]{0,6}
    (?=[，,][^\d平特${ZODIAC_TEXT}]{0,4}(?:\d\d|${SIGN}))
  `,
]

/** For which draw is it? */
const WHICH_DRAW = [
  // 第一条香港, 前两个老澳, 后两个香港, 只这条香港
  `(?:第.|(?:[前后]面?|最后)的?[两二三四五六七八九几\\d]|只有?[这那])[条个单组注行](?=[都就是打买写要]?${DRAW_SAID})`,
  // 下面的是香港 below orders
  `(?<=\\n)下面的?[都全是]{0,2}${DRAW_SAID}的?(?=\\s*(?![^]))`,
  // 香港新澳都行
  `(?<=${DRAW_SAID}[ 、和]?${DRAW_SAID})都行`,
  // 05各10香港、老澳17各20
  `(?<=\\d[元块]?${DRAW_SAID})、(?=${DRAW_SAID}\\d)`,
  // 05老澳17新澳各10, 平特鸡老澳狗新澳各10
  `(?<=(?<![各每=${ZODIAC_TEXT}\\d])\\d\\d号?|${SIGN})${DRAW_SAID}(?=[ ，,]?[\\d${ZODIAC_TEXT}][\\d${ZODIAC_TEXT} .、]{0,40}${DRAW_SAID}各)`,
  // 三家都买
  '[两三几][家边]?[都各][买要写打下来](?!\\d)',
  // 其他两个也要
  '(?:其他|另外|别的)[的两三个边家彩盘台种]{0,3}[都也][买要写打下来]一?份?(?=\\s*$)',
  // 05各10，也写老澳
  `(?<=\\d[元块]?[，, ]{1,2})(?:顺便|也)[买写打下来要]?(?=${DRAW_SAID}的?\\s*$)`,
  // 05各10，大姐的是香港
  pattern`
    (?<=\d[元块米]?[\s，,。]{1,3})
    (?:${PERSON}|[我你他她][妈爸爹娘哥姐弟妹婆公]|上[次期回]|昨[天晚])(?:那[个份单注条]的?|的|(?=是))[都全]?[是写买打记]?
    (?=${DRAW_SAID}的?\s*(?:$|[，,。]))
  `,
  // 上面香港，下面老澳, 05各10香港，下面老澳
  pattern`
    (?:
      (?:[上前左][面边者]?|上半场|先|平特|特[码肖]|\p{L}{1,3}(?=的))的?是?${DRAW_SAID}的?[，, ]{0,2}
      (?:[下后右][面边者]?|下半场|平特|特[码肖]|\p{L}{1,3}(?=的))
      |(?<=\d[元块]?[\s，,]{0,2})${DRAW_SAID}的?[，, ]{0,2}[下后]面
    )
    的?是?(?=${DRAW_SAID})
  `,
  // 台湾05 17各10, 平特鸡50，越南: no draw of ours
  pattern`
    (?<=^|[\s，,。])(?:台[湾彩]|越南|新加坡|泰国|澳洲|加拿大|福彩|体彩|大乐透|双色球|排列[三五])彩?
    (?=[\s:：]{0,3}(?:\d\d|${PLAY_NEXT}|${SIGN}+[各\d])|\s*$)
  `,
  // xg05 17各10
  '(?<!\\p{L})(?![aA][tT])[A-Za-z]{2,4}(?=\\d\\d[ .,，、]\\d\\d[^\\n]{0,99}[各每])',
  // 香港朋友要的，平特鸡50, 帮香港朋友买，新澳05 17各10, 香港快开了，05 17各10, 老澳哥 above 05 17各10
  `${DRAW_SAID}(?:(?:${TITLE}|[妹弟仔])(?=\\s*\\n)|的?(?:朋友|同事|亲戚)[要买的]{1,3}[，,]|(?:还没|快要?)开[奖了吧吗啊]*[，,](?![^\\n]*${DRAW_SAID}))`,
  // 新澳    香港 above 05各10    06各10: a column for each draw
  `(?=  )(?<=^${DRAW_SAID} {2,}${DRAW_SAID} *\\n(?:[^\\n]+\\n){0,48}[^\\n]*\\S) {2,}(?=\\S)`,
  // 新澳 香港 above 平特狗 20 10
  `(?<=${DRAW_SAID}[ |]+${DRAW_SAID} *\\n(?:[^\\n]+\\n){0,48}[^\\n]*[^\\d\\s|][ |]{0,3})[1-9]\\d{0,4}[05][ |]+(?=[1-9]\\d{0,4}[05][元块]?[ |]*$)`,
  // 05各10，老澳：—
  `(?<=\\d[元块]?[\\s，,]{1,3})${DRAW_SAID}[:：] ?[—–－-]{1,3}(?=\\s*(?:$|[，,。；;]))`,
  // 两边各：05 17各10, 平特鸡50 双台, 05各10，两个台都要
  pattern`
    (?<![^\s，,\d元块]|${DRAW_SAID}[ ，,]?|\d(?=\d))
    (?:[两二2俩三3]个?[台盘彩]|[双全][台盘边彩]|[两二2三3][边家])
    (?=(?:[都各要买打写下]|同?一样)*(?:[\s:：，,]|$|(?<=[台盘家])${PLAY_NEXT}))
  `,
  // 平特鸡100，香港照旧: is it for that draw, as ever?
  `(?<=\\d[元块米]?[\\s，,]{1,3}${DRAW_SAID})(?:照旧|不变)(?=$|[\\s，,。])`,
  // 应该是香港，平特鸡100
  `(?<![^])\\s*应该是?(?=${DRAW_SAID})`,
  // 平特鸡100，别写成新澳
  `(?:[别莫]|不要?)[买打写放报下弄搞整]成?${DRAW_SAID}`,
  // 买香港，哦不，买新澳，平特鼠100, 香港，就新澳，平特鼠100
  `(?<=${DRAW_SAID}[^\\d\\n开截封收停满中]{0,20}[，,。！] ?)(?:[就只]|[哦啊呃]?不+[是对]?|[打写说搞弄]?[错反])[了啊，,是买要打写]{0,4}(?=${DRAW_SAID})`,
]

/** Is it ordered at all, or refused, asked or only thought of? */
const WHETHER_ORDERED = [
  // 上期差一点，我买33 and 上期差一点，开32我买33 above 05 45各40
  `(?<=${EARLIER}[^\\n今中]{0,20}[，,]\\s?(?:[开出]了?\\d\\d号?[，,]?)?)我买的?(?=\\d\\d号?[^\\S\\n]*\\n)`,
  // 昨天那单退了没有，平特虎200那个, 平特鸡100的钱转你了: an order that both know
  '(?<=\\d[元块]?)(?:的钱|的?那[个单注条](?=\\s*(?:$|[，,。！!?？]|[收写记][到上好]?了?[吗没])))',
  // 平特鸡的200转我了吗
  `(?<=${SIGN})的(?=\\d+[元块]?转我)`,
  // 平特鸡50🚫
  `[${REFUSING_PICTURES}]`,
  // 平特鼠50（满）, 28各20 失败 in a ticket that comes back
  '(?<=\\d[元块米]? ?[（(]?)(?:满了?|爆了?|失败|拒绝?|叉)(?=[）)]?[^\\S\\n]*$)',
  // 17-20×, 05 17各10（错）
  `(?<=[各每=${ZODIAC_TEXT}-]\\s?\\d{1,6}[元块米]? ?[（(]?)[×xX错](?=[）)]?[^\\S\\n]*$)`,
  // 平特鸡50？
  `(?<=(?:[\\d元块米十百千]|${DRAW_SAID}) ?[好行对吧啊呀了]{0,2})[?？]`,
  // 给俺记上，03 30各5块，中不中, 05各10，写上好不好
  pattern`
    (?<=[\d元块米十百千][\s，,]{0,2}(?:[给帮]?[我俺]?[写记][上下]?)?)
    (?:可不可以|可以[不吗么]|(?<tag>[行成中得好])(?:不(?:\k<tag>|行)?|[吗么]))
    (?=[\s。！!?？]*$)
  `,
  // 打算买05各10, 想买个平特兔200, 准备平特羊100
  pattern`
    (?:打算|准备|计划|考虑|(?<![来始])想要?(?=买)|(?:[本原]来|一开始)(?:[要想]|(?=买))(?!\D{0,2}(?:\d\d|${SIGN})号?的?\s?[，,]\D))
    (?=[买打写押补来]?(?:一?[个注组]号?)?\s?(?:[\d平特包${ZODIAC_TEXT}]|[二三四五六七八九][连中肖不]))
  `,
  // 要不要来个平特鸡100
  `要不要[^\\d\\s，,?？]{0,4}?(?=(?:${PLAY_NEXT}|${SIGN})[^\\d\\n]{0,9}\\d|\\d)`,
  // 我再买平特鸡100我是狗
  `(?<=[\\d元块米][\\s，,]{0,3})我就?是${SIGN}(?=${PHRASE_END})`,
]

/** 打车35, 体重49 */
const MEASURED = pattern`
  (?:
    (?<![吃喝下开小阿老大])[菜饭烟油酒温站费药车餐茶票宵啡瓜铁次鱼虾肉骨腐蛋钱][钱度子]?|外卖|[水苹]果|[座车摊]位
    |[剪洗理][头发]|[温湿]度|排名|第|[工学尾]号|成绩|梦[到见]|发烧|[花用考输赢亏跌涨给等坐排送搬卖]了
    |血[压糖]高?|尿酸|[工年]龄|体重|身高|[腰胸]围|鞋码|[一每][人家桌瓶包箱盒]|人均|生日(?= )
  )
`
const FOOD = '买?(?:[鸭鹅鱼虾蛋葱姜蒜]|[青白花生]?菜钱?|排骨|豆腐|土豆|水果|鸡蛋)\\s?\\d+[元块]?'

/** Is it a bet, or a count, a time, a sum, a price, an age or a name? */
const WHETHER_BET = [
  // 买了12个苹果，50一个, 买3双鞋，33 41各20: is the 12 played?
  pattern`
    (?<=(?<!\d)\d\d?)(?:个(?=\p{L}{1,5}[，,] ?每个\d)|[双袋色](?=\p{L}{1,5}[，,] ?\d\d? [\d ]*各))
    (?!.[号数码字特平生${ZODIAC_TEXT}])
  `,
  // 8点 05 17各10, 6.14 05 17各10, 12/15 05 17各10, 15号05 17各10, 周5 08各10, 5月 08各10: is that when, or are they played, too?
  pattern`
    (?<![^])1[0-2][./](?:[12]\d|3[01])(?= (?:\d\d )+\d\d各)|(?<=\d)号(?=0[1-9](?:[ .,，、]\d\d)+ ?各)
    |(?<![^\s，,。；;！!]|点 ?)
    (?:(?:1?[1-9]|2[0-3])点(?= (?:0?[1-9]|[1-4]\d)(?![\d点]))|(?:[1-9]\.\d\d?|周[1-7]|1?\d月)(?= +(?:[1-4]\d[ .、])*0\d))
  `,
  // 3:1, 2-1: a score, or the 03 for 1?
  '(?<=(?<![^])\\s*\\d)[:：-](?=[1-4](?![\\d元块米])\\D*(?![^]))',
  // 16米30: 16 for 30, or 30 for 16?
  '(?<=(?<!\\d)[0-4]\\d)米(?=[1-4]\\d(?!\\d| ?[号各每.、\\d]))',
  // 30买17: 30 for 17, or 17 for 30? But 20买08 10买33 pays first.
  '(?<=(?<![\\d的]|买\\d\\d )(?:[1-4][05]|5)|(?:^|[，,。；;] ?)[1-4]0 )[买打押下个](?= ?(?:0[1-9](?! \\d+买)|[1-4][1-46-9])(?![\\d元块米]| ?各))',
  // 05买17 29各10: 05 for 17, or three numbers for 10?
  '(?<=\\d号?)[买打押下](?=(?:0[1-9]|[1-4][1-46-9])(?:[ .、]\\d\\d){1,48} ?各)',
  // 应付：平特鸡180, 上周未结：平特鸡50, 中奖：05 10=470. But 早餐：豆浆2块 above an order plays nothing.
  `^\\s*${HEADS_SUMS}[:：](?!(?<=[餐饭价单表目结清水].)(?=.*\\p{L})[^\\n${ZODIAC_TEXT}特平各每=]+\\n)`,
  // 给20 05 17各10, 充值35 05 17各10, 转12，24各10: a sum, or the first number? Whoever pays pays a round sum.
  pattern`
    ${BEGINNING}
    (?:
      先?给(?:老板)?\s?[1-9]\d?(?!\s*[\r\n])
      |(?:还差|找我?|余额|发红包|充值?了?|提现?|借[我了]?|[扣抵]|[抽回]水|利息|差额|[尾定本]金|打底)\s?[1-9]\d?(?= )
      |${SUM_OR_NUMBER}
    )
    (?=[\s，,。！!]+(?:\d{1,2}(?:号[\s，,.、]*|[\s，,.、]+))*\d{1,2}号?(?:\s?[各每=]|\s\d+[元块]))
  `,
  // 阿牛 35: who has to pay so much?
  `${BEGINNING}阿(?=${SIGN} ?\\d)`,
  // 牛哥300, 牛哥50那个我付, 牛哥8，18各10, 23哥 05 17各10
  pattern`
    (?<=${BEGINNING}(?:${SIGN}|\d\d))
    ${TITLE}
    (?=\s?(?:[1-9]\d{1,5}[元块]?(?:$|[\s，,。！!那这])|\d[，,]|\d\d?号[1-9]|(?<=\d. ?)\d\d))
  `,
  // 阿强中19 50元: has he won or lost so much?
  `(?:[阿小老]\\p{L}|${TITLE})中了?(?=\\d\\d?号?[\\s=]\\d)`,
  // 昨晚输了平特鸡50, 赢了平特鸡50, 老王欠我平特鸡50
  pattern`
    (?:${EARLIER}|${BEGINNING}\p{L}{0,5})(?:[输赢亏赔中垫]了|(?<!先)[欠垫][了着我你]{0,2})
    (?=${PLAY_NEXT}[^\s，,]*\d|${SIGN}\d|0\d[ .、]|\d\d(?:各|号\d))
  `,
  // 牛肉涨了，牛45羊50, 猪蹄28一个 08 20各10: what they cost?
  pattern`
    ${SIGN}
    (?:
      肉[^\d\s，,]{0,3}[涨跌贵][^\d\s，,]{0,3}[，,](?=${SIGN}\d)
      |[${THINGS_OF_SIGNS}](?=[1-4]\d(?:一[个斤只])? \d\d[\d .，,、]{0,99}各)
    )
  `,
  // 买只鸡68
  `[买杀]了?只(?=${SIGN}\\d*[1-46-9](?!\\d))`,
  // 三只鸡各50块, 一人一只鸡，各50
  `[一两二三四五六七八九\\d]只(?=${SIGN}[，,]?各)`,
  // 10斤28，5斤15
  '(?<![^])(?:\\d{1,3}斤\\d{1,4}[元块]?(?:[\\s，,]+|(?![^])))+(?![^])',
  // 鸡18，鸭15, 买鸡50 买菜30
  `(?<=(?:^|[\\s，,买])${SIGN}\\s?\\d{1,3}[元块]?(?:一[只斤条])?[\\s，,]{1,2})${FOOD}`,
  // 排骨30，鸡50, 火锅200 牛100, 养殖场 猪800
  `(?:${FOOD}|(?<!\\p{L})(?:火锅|烧烤|\\p{L}?[殖宰农市]场)(?:\\s?\\d+[元块]?)?)(?=[\\s，,]{1,2}买?${SIGN}\\d)`,
  // 05 17各10，输20, 平特鸡50 派彩100, 21:19，赢了两局: is it told what came of it?
  `(?<=(?:[各每=${ZODIAC_TEXT}]|\\d\\d:)\\s?\\d{1,6}[元块米]?[ ，,]{1,3})(?:[输赢亏]了?|派彩|奖金)(?=(?:\\d*[元块]?|.局)\\s*(?:$|[，,。；;]))`,
  // 老婆36，我39 above 33各20: does he tell their ages?
  `${BEGINNING}(?:我|${PERSON}){1,2}(?=\\s?\\d\\d?[，,\\s]{1,2}(?:我|${PERSON}){1,2}\\s?\\d\\d?[，,\\s](?!各)[^]{0,99}[各每])`,
  // 我今年28，老婆26，各买50, 我今年28，老婆26，05 17各10: are their ages played?
  '今年(?=[1-4]\\d岁?[，,](?:[^\\d，,]{1,4}[1-4]\\d岁?[，,])*\\s?(?:[各都全]|每个|(?<=[，,]老[婆公][1-4]\\d[，,])\\d\\d[\\d .、]{0,99}各)[买打来要\\s]?\\d)',
  // 今晚开特08，20 31各10, 上期开了特码17 猪兔各10: is it told what came of it?
  `[开出]了?[！!，, ]{0,2}特码?(?= ?\\d\\d(?:[，,] ?\\d\\d|[啊呢了吧哈]{0,2} ${SIGN})[\\d${ZODIAC_TEXT} .，,、]{0,99}各)`,
  // 特码45开了，05 17各10
  '(?<=[特平]码 ?\\d\\d号?)[刚才都已]{0,2}[开出来走跑][奖来]?[了过]了?(?=[，, ]{1,2}\\d\\d)',
  // 我属狗 43, 昨晚梦见蛇 08 20各10
  `(?:属|梦[到见](?=. ?\\d\\d ?[ .，,、各]))(?=${SIGN} ?\\d)`,
  // 我四十八，05 17各10, 会员19 08各10, 编号12 08各10, 老李20，05各10, 老王5 08各10: an age, a name, a sum, or one more number?
  pattern`
    ${BEGINNING}
    (?:
      [我你他她](?=\s?[^\s，,]+[，,])
      |(?:会员|客[户人]?|[编序学床])号?
      |(?:${PERSON}|[补新]单)(?=\d0|\d(?:\s|号\n)0)
      |(?:我(?:${PERSON}|[爸妈爷奶哥姐弟妹])|今天|打的|尾号)(?=[^\s，,]+(?:[，,]|\s*\n)[^\n，,]+$)
    )
    (?=\s?(?:[1-4]\d|${NUMBER_FROM_ELEVEN}|(?<=${PERSON}|[补新]单)\d号?)[，,\s]\s?
      (?:\d\d?(?!\d)|[${ZODIAC_TEXT}红蓝绿])[\d${ZODIAC_TEXT}波 .,，、]{0,99}[各每=])
  `,
  // 打车35 05 17各10, 体重49 05 17各10, 一人15 33各10, 买菜 30，05 17各10, 孩子成绩38 42 above 08 18各50: what he has spent or measured?
  pattern`
    ${BEGINNING}\p{L}{0,4}${MEASURED}
    (?=(?:[1-4]\d |(?:(?<!车) [1-4]\d| ?\d\d(?: \d\d){1,9})[，,\n]) ?
      (?:\d\d?(?!\d)|${SIGN})[\d${ZODIAC_TEXT} .,，、]{0,99}[各每])
  `,
  // 中午吃面，12.50: what it costs, or the 12 for 50?
  `${BEGINNING}\\p{L}{0,4}(?:${MEASURED}|[吃喝]\\p{L}{1,3})(?=[，,] ?\\d\\d?\\.\\d0(?!\\d))`,
  // 马三 兔100, 龙五：08各10: is he called so?
  `(?<![^\\s，,。])${SIGN}[${ONE_TO_NINE}](?=[:：]|\\s+${SIGN}+(?:\\d|[二三四五]连))`,
  // 猴子，05 17各10, 猴子要05 17各10, 虎子要鼠各号10
  pattern`
    (?<![^])\s*${SIGN}子
    (?=(?:[，,]?\s?(?=\d))?[也的]?(?!加\d)[要买补打写加来]?个?
      (?:\d\d?(?!\d)[\d .,，、]{0,99}|${SIGN}[^${ZODIAC_TEXT}]{0,4})[各每])
  `,
]

/** 听说今晚28 38 above 我买18 48各50, 压岁钱20 above 25号50块, 门牌18号 05 17各10, 刚放完牛 05 17各10, 建国17 龙各5: are they played, too? */
const NUMBERS_TOLD = matching('gmu')`
  ${BEGINNING}
  (?!
    (?:${EARLIER}|最近)\D{0,3}[开出码]|[开出][了的]|合计|${PERSON}\d
    |\p{L}*(?:[费欠付补收转借余]|生日|(?:[好吗]|数字)\d)
  )
  (?:${TOLD}|${EARLIER}中了 ?)
  (?=
    [ ]?\d\d(?:[ .、]\d\d){1,48}(?:[，,] ?| *\n)(?:今[天晚]|我)[也就]?买? ?\d\d(?:[ .,，、]\d\d){0,48} ?[各=]
    |(?:(?:[1-4]\d|${NUMBER_FROM_ELEVEN})(?:号 |[，,] ?| *\n ?)|${SIGN} )\d\d?(?!\d)(?:号${STAKE}|[\d .,，、]{0,99}号?[各每])
    |[1-4]\d(?<![年岁龄饭餐茶度温烧间房楼家铁班牌]..)[ ，,]${SIGN}{1,12}[各每]
  )
`

/** 开了，46，没中 above 05 17各10, 12号，周五，05 17各10: is the number in front of the talk played, too? */
const TALK_AMONG_NUMBERS = matching('gu')`
  (?<=(?:^|[^\d\s${ZODIAC_TEXT}波尾头数单双大小码肖特]\s?[，,。！!\s])\s?[0-4]?\d(?:\.\d|号)?[，,。！!\n]\s?)
  [^\d\s，,。！!]\D{1,40}?
  (?=[，,。！!\s]\s?\d\d?(?:[ .，,、]\d\d?){0,48}号? ?[各每])
`
const isOfDailyLife = (said: string): boolean => tellsOfDailyLife(said) && holdsWordOfDailyLife(said)

/** Where two can begin at the same place, the first one tells how far the doubt reaches. */
const DOUBT = new RegExp(
  [
    MISREAD,
    WHICH_BETS,
    HOW_MUCH,
    FOR_EACH_OR_ALL,
    STAKE_TOLD_AGAIN,
    LEAVES_OUT_OTHERS,
    HOW_OFTEN,
    WHICH_PLAY,
    WHICH_DRAW,
    WHO_OR_WHEN,
    WHETHER_ORDERED,
    WHETHER_BET,
  ]
    .flat()
    .join('|'),
  'gmu',
)
