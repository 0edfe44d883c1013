import { HAN_NUMERALS } from '../numbers/han-numerals'
import { ANIMAL_PICTURES, ZODIAC_TEXT } from '../numbers/zodiac-table'
import { correctionsIn, LEAVES_OUT_OTHERS, otherStakes, STAKE_TOLD_AGAIN } from './corrections'
import { DRAW_SAID } from './draws'
import { placesIn } from './late-pattern'
import { isLead, PERSON, TITLE, TOLD } from './leads'
import { tellsOfDailyLife } from './message-leaning'
import { matching, pattern, type SourceRange } from './source-text'
import { EARLIER, HEADS_SUMS, SUM_OR_NUMBER } from './sums-told'
import { CANCELS, CHARACTERS, PLAY_NEXT, REFUSING_PICTURES } from './talk'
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
    (told) => !isLead(text.slice(told.start, told.end)) && !isSignInTalk(told, text),
  ),
  ...correctionsIn(text).filter(({ start }) => HOLDS_NUMBER.test(text.slice(0, start))),
]

/** 家里养狗 05 17各10 is known for talk. */
const isSignInTalk = ({ start, end }: SourceRange, text: string): boolean =>
  [...ZODIAC_TEXT].includes(text.charAt(end)) && tellsOfDailyLife(text.slice(start, end + 1))

/** of a phrase */
const BEGINNING = '(?<![^\\s，,。；;！!])'
const HOLDS_NUMBER = new RegExp(`[\\d${HAN_NUMERALS}]`, 'u')

/** 🐼50, 🐤🐶各10, 🐷也要: a sign is played that cannot be read. */
export const holdsPricedPicture = (text: string): boolean => PICTURE.test(text)

const PRICED_PICTURE = `[${ANIMAL_PICTURES}]{1,12}(?:[各每=也要呢算]|[1-9]\\d*[05](?:[元块米斤]|$))`
const PICTURE = new RegExp(PRICED_PICTURE, 'mu')

/** Typed by voice, in haste or as a picture: nobody can read what is played, or where. */
const MISREAD = [
  // 平特鸡、洋、兔各50, 三连肖鸡苟猪兔50: in a list of signs, what cannot be read is one.
  pattern`
    (?<=[${ZODIAC_TEXT}](?<joint>[、，, ]?))
    [^\P{L}${CHARACTERS}${OF_ORDERING}${DOUBTS}${LINKS}${THINGS_OF_SIGNS}仔子骝公母婆叔姨嫂爷伯婶黄水山绵野家白黑花]
    (?=\k<joint>[${ZODIAC_TEXT}][${ZODIAC_TEXT}、，, ]*(?:[各每都]|[${HAN_NUMERALS}\d]))
  `,
  // 平特鸡和够各50, 平特牛，样，各50
  `(?<=[${ZODIAC_TEXT}](?:[、，,] ?|[和跟与及]))[^\\P{L}${CHARACTERS}${OF_ORDERING}${LINKS}对不没别先再均皆仔](?=[、，, ]{0,2}各)`,
  // 平特鸡鸭鱼各10, 平特小龙50: no signs, or another one?
  `(?<=(?:平特|特肖|连肖?) ?[${ZODIAC_TEXT}]{1,12})[鸭鹅鱼虾鸟鸽猫熊象狼狮豹鹿驴苟够购洋样阳杨诸珠朱扭纽湖胡吐土图隆舌社射妈麻书树机侯候]{2,4}(?=各|\\d)|(?<=平特|特肖)小(?=龙)`,
  // 山中山08 19 25, 爱中爱05 17
  '(?!三中三|二中二)(?:[三山散伞][中众忠][三山散伞]|[二儿而爱耳][中众忠][二儿而爱耳])(?=[\\s:：]?\\d)',
  '[吴武流刘]不中(?=[\\s:：]?\\d)',
  // 特船08, 平腾鸡狗各50, 平te鸡50
  '特[船穿传川窜床创闯朋骂](?=[\\s:：]?\\d)',
  `(?<!\\p{L})[平特][^\\P{L}${CHARACTERS}${OF_ORDERING}${DOUBTS}${LINKS}安时常日](?=[${ZODIAC_TEXT}])`,
  `(?:平\\s?[tT]e?|ping\\s?特|平特及)(?=\\s?[${ZODIAC_TEXT}])`,
  // 红播10, 3味各10
  `${MISHEARD_SET}(?=[大小单双]?[各每\\d])`,
  '(?<![\\d.])\\d[味位未伟为喂微威围维投偷透](?=[各每]\\d)',
  // 老凹05各10, 捞澳05各10, 05各10，香刚
  `(?:[新老][凹噢袄傲熬]|[捞劳牢][澳奥]|香[江岗刚缸钢])(?=门?\\s?(?:[\\d包${ZODIAC_TEXT}]|平特|特[码肖]|${PLAY_NEXT}|(?<=\\d[元块]?[\\s，,]{1,3}..门?)的?$))`,
  PRICED_PICTURE,
]

/** Which signs and numbers are played? */
const WHICH_BETS = [
  // 别漏了33：05 17各10, 33要写大点：05 17各10: for how much?
  `(?:别|不要)[漏忘][了记掉]?(?=(?<reminded>\\d\\d(?!\\d)|[${ZODIAC_TEXT}])(?![^]{0,200}\\k<reminded>|[\\d .,，、]*[各每=]))|(?<=\\d\\d)[哦啊呀](?=[:：] ?\\d\\d)|(?<=^\\d\\d号?)(?![个组注码肖尾头])[^\\d\\s，,:：各每=元块]{2,9}(?=[:：] ?\\d\\d)`,
  // 特马鸡50: 特码鸡, or both signs? 狗36号20: no number of the 狗
  `(?<!平)特(?=马 ?[${ZODIAC_TEXT}])|(?<![^\\s，,])[${ZODIAC_TEXT}](?= ?\\d\\d号[\\d${HAN_NUMERALS}])`,
  // 三十八来一百四十二来五十: 42, or 142?
  `(?<=[买打押来][^\\P{L}十]?百[^\\P{L}十]十[^\\P{L}十])[买打押来](?=[${HAN_NUMERALS}\\d])`,
  // 大于25各5, 大过40各5, 40之上各5, 个位5各10, 合数是5的各10, 带8的各5: a bound or a digit, and others are played.
  '(?<=\\d)之[上下]的?(?=[各每])',
  '(?:[大小多少高低][于过]|超过|不到|[个十末尾]位[数是]{0,2}|(?:尾巴|开头|合数)是?|[带含](?=\\d\\D)|有(?=\\d的))(?=\\s?\\d\\d?[号的码大小单双红蓝绿波数]{0,4}[各每])',
  // 含5的各10, 30几全买各5, >40各5, 40+各5: all numbers of a sort?
  '(?:含有?|包括)(?=[1-9](?:的|[各每]))',
  '(?<=[1-4]0)[几多](?=[^\\d\\s，,]{0,4}[各每])',
  '[<>＜＞≥≤](?=\\d\\d?[各每])',
  '(?<=\\d)(?<![+＋]\\d\\d)[+＋](?=[各每])',
  // 鸡狗以外的全部各5, 全包不含鸡各5, 非红波各10, 鸡狗，少09各10: all but these?
  `(?<=[${ZODIAC_TEXT}波数\\d])[以之]?外的`,
  `(?:(?<=[^\\s，,])(?:除了?|扣掉?)|[非少]|不[含带包])(?=(?:[${ZODIAC_TEXT}红蓝绿大小单双]|\\d\\d)[^\\s，,。]{0,9}[，,]?[各每])`,
  // 平特鸡50➡️平特狗50, 鸡→狗100: does the second stand for the first?
  `(?<=[各每${ZODIAC_TEXT}] ?(?:\\d{1,6}[元块]? ?)?)[➡→]\\uFE0F?(?= ?(?:[${ZODIAC_TEXT}]|平特|(?<![${ZODIAC_TEXT}] ?\\S{1,2} ?)\\d\\d?[ .,，、各]))`,
  // 红波，还有大数各5: both, or what is in both?
  `(?<=${WHOLE_SET}[，, ]?)(?:还有|再[加来])(?=${WHOLE_SET}[各每])(?![红蓝绿]波(?<=波[，, ]?.{4}))`,
  // 三个红波各10, 来2个号，红波50, 二十几红波各5, 08 09随便买一个50: which of them?
  `(?:十几|[半两三四五六七八九十几2-9]个)(?:的|[号数][，,:：])?(?=${WHOLE_SET}\\s?[各每\\d])`,
  `(?<=[\\d${ZODIAC_TEXT}]号?[，, ]?)(?:随[便机意]|任[选意]?)[选买挑打写来]?[一1两]个`,
  // 金大数各5, 木蓝波各5: which of them is played?
  '(?<=^|[^\\p{L}]|[晚天买来要写])[金木水火土](?=[大小]数|[红蓝绿]波|家[禽畜]|野兽)',
  // 红波单数各10，双数各20: all even numbers, or those of 红波?
  ...['大小', '单双'].map((halves) => {
    const ofWave = `(?:[红蓝绿]波?|\\d头)[${halves}]数?各\\d{1,6}[元块]?[，, ]{0,2}`
    return `(?<=(?<!${ofWave})${ofWave})[${halves}]数(?=各)`
  }),
  // 01到10(-05)各5, 1-10各5，20-30各5, 单数-3头各5, 家禽-鸡各5, 01-10连号各5, 尾数5和8各10, 家、野兽各5, 家畜，大数各5: how far does the list go?
  `(?<=${WHOLE_SET})-(?=(?:[${ZODIAC_TEXT}]|\\d[\\d头尾]|${WHOLE_SET})+[各每])|(?<=\\d[（(])-(?=\\d\\d[)）])|(?<=(?<!\\d)\\d-\\d\\d各\\d+[元块]?[\\s，,]{1,2}\\d\\d)-(?=\\d\\d各)`,
  '(?<=\\d-\\d\\d?)连号',
  '(?<=(?<!平特?)[头尾]数\\d)[、，,](?=\\d(?:[、，,]\\d)*[各每])',
  '家(?=[、，,]野)|家畜(?=[、，, ]?[大小单双红蓝绿\\d])',
  // 看好05 17，先买05各20: are all played that he speaks of?
  `${BEGINNING}(?![开出]了?\\d)(?:${TOLD}|\\p{L}{0,2}尾号)(?= ?(?=\\d\\d[ .、])(?:\\d\\d[ .、]){0,48}(?<again>[0-4]\\d)(?:[ .、]\\d\\d){0,48}[，,] ?[^\\P{L}平特${ZODIAC_TEXT}]{0,3}\\k<again>(?!\\d))`,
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
  // 写单大数各5: are only the odd ones played, or is 单 the order that is written? 阿强20 龙各5: does he play the 20, or owe it?
  `(?<=(?<!\\p{L})(?:阿|小(?!数)|老(?![婆公]))\\p{L}买?)[1-4][05](?= (?:[${ZODIAC_TEXT}]{1,9}|${WHOLE_SET})各)`,
  '[写买打开出发记]单(?=\\s?(?:[大小]数|[红绿蓝]波))',
]

/** How much is it, and where does the price end? */
const HOW_MUCH = [
  // 再加20，凑50 below 03号30: the 20 is added to a stake, and is no number.
  '(?<=(?:^|[\\s，,])[再又]?[加来补要添][上个]?\\s?\\d+[元块]?[\\s，,]{1,2})(?:凑|够|变)[够成]?(?=\\d)',
  // 单位百 below 平特羊2
  '单位[:：是]? ?[十百千万]',
  // 36 20，24号30, 36 20，24也20: has each its price, or are three played?
  `(?<=(?:^|[，,。；;])\\s?(?:0[1-9]|[1-4]\\d|${NUMBER_FROM_ELEVEN}) {0,2})(?:[1-4]0|[二三四]?十)[，,](?=\\s?(?:\\d\\d|${NUMBER_FROM_ELEVEN})[号买][${HAN_NUMERALS}\\d]+[元块]?(?:$|[\\s，,。；;]))`,
  // 20一个 45: 45 for 20, or 20 for 45?
  '(?<=^[1-4]0)一个(?= (?:0[1-9]|[1-4][1-9])(?![\\d元块]))',
  // 三十六 30: 36 for 30, or 30 for 36?
  `(?<=^|[，,。；;码]\\s?)${NUMBER_FROM_ELEVEN}(?= [1-4][05]\\s*(?:$|[，,。；;]))`,
  // 各五百二十六号二十: does the 26 or the 06 follow?
  `(?<=[百千][${ONE_TO_NINE}]?|十)[二三四]?十(?=[${ONE_TO_NINE}]号(?!码))`,
  // 08 19各二。十, 各1。0: a slip, or the end of the price?
  `(?<=[各每]\\s?[${HAN_NUMERALS}\\d])[.。](?=(?:[十拾百千]|0+)[元块]?\\s*(?:$|[，,](?!\\s?[${HAN_NUMERALS}\\d])))`,
  // 05各10.05 17各10: a price with cents, or does the next list begin with 05?
  '(?<=[各每=]\\d{1,4})\\.(?=(?:0[1-9]|[1-4][1-9])[ .,，、]\\d\\d)',
  // 各1，000, 各5,200转你
  '(?<=\\d)(?:，|, )(?=000(?!\\d))|(?<=\\D\\d),(?=\\d{3}[元块]?[已先都刚]?[转付欠])',
  // 05 17 特18 50: the price of those in front, or one more number?
  '(?<=(?:^|[，,。])\\s?\\d\\d(?:[ .、]\\d\\d){0,48} ?)特码?(?=\\d\\d (?:[5-9]\\d|[1-9]\\d{2,5})[元块]?(?!\\d| ?[各每]))',
  // 吃不下就300, 吃一半, 写少点, 能吃多少吃多少 behind 平特鸡500
  '(?<=\\d[元块]?[\\s，,]{1,3})(?:吃不[下完了起]|[吃接]一半|[吃接]?能[吃接收]多少|[写买打下吃接收]少一?[点些](?![^\\P{L}吧啊哈]))',
  // 少写个0, 余额够就100
  '[多少漏加减删掉][买打写]?了?一?个[0零](?![\\d尾头])|够[了钱]?就[买打写来下押]?(?=\\d)',
  // 平特鸡2千多, 平特鸡十来块吧, 平特鸡一两百, 平特鸡500起, 平特鸡50左右, 平特鸡大概50
  `(?:(?:[十百千万]|,000)[多几]|0[来多](?=[元块])|(?<=(?:[各每${ZODIAC_TEXT}]|\\d[ 号])\\d{1,6}[元块]?)(?:起|左右|上下|出头))(?=[元块]?(?:就|[吧啊呀嘛哈]?(?:$|[\\s，,。！!])))`,
  `一两(?=[十百千万])|(?<=[各每${ZODIAC_TEXT}])(?:大[概约]|差不多|顶多|约)(?=\\d+(?![\\d岁斤]))`,
  // 18号买两张, 平特鸡一张, 05 17各2条, 各2叠: are they two hundred? But 鱼30一条 tells what it costs.
  `(?<=[\\d${ZODIAC_TEXT}]号?\\s?[买来打要押=各]?)[一两二三1-9](?:张|(?<!\\d.)[条刀手]|[棵叠沓旧])(?=$|[\\s，,。])`,
  // 08 19 10 above 05 06 07 50: does each row end with its price?
  pattern`
    [ .、](?=(?:[5-9]\d|[1-9]\d{2,5})[元块]?\s*(?:\n|$))
    (?<=(?:^|\n) *\d\d(?:[ .、]\d\d){1,20}[ .、][1-4][05] *\n *\d\d(?:[ .、]\d\d){1,20}.)
  `,
]

/** Has each bet this price, or do they share it? */
const FOR_EACH_OR_ALL = [
  // 平特鸡狗100平分, 平特鸡100，新澳香港平分, 红波170元平均, 平特鸡狗加一起100, 08 19各一半100. But 05 17平均各10 tells the price of each.
  `(?<=[${HAN_NUMERALS}\\d][元块]?|${DRAW_SAID}(?:各自?| )?)平[分均](?![每各一])`,
  `(?<=[${ZODIAC_TEXT}]|${WHOLE_SET})(?:加?在?一起|平均分?|凑)(?=\\d)`,
  // 鸡狗各一个，20, 05和17，一个20一个30
  `一个(?=${SUM}[元块]?[，,、 ]?一个${SUM}[元块]?(?:$|[，,。；;](?! ?各)))|各一半|(?<=[\\d${ZODIAC_TEXT}] ?)各[来要买 ]{0,2}一个(?=\\s*(?:$|[，,。；;]))`,
  // 05 17 28 33 41 10×5: five numbers for 10 each, or six for 5?
  ...[3, 4, 5, 6, 7, 8].map((count) => `(?<=^(?:\\d\\d[\\s.,，、]{1,2}){${count}}[1-4]0)x(?=${count}(?!\\d))`),
  // 05号17号 一号五块, 05 17，一号10元: the price of each, or is the 01 played, too?
  `(?<=^\\D{0,9}(?:(?:\\d\\d? ?号[、.，, ]{0,2}){1,48}(?<!、)|(?:\\d\\d?[.，, ]{1,2}){1,48}))1号(?=${SUM}[元块])`,
  // 5码100元：05 17 29 33 44, 特码30：05 17 29各10, 鸡狗8个号40块
  '^\\d{1,2}(?:个[号数]?码?|码)(?=\\d{1,6}[元块][:：])|(?<=^特码)[1-4]0(?=[:：] ?\\d\\d[^\\d\\n][^\\n]*[各每])',
  `(?<=[${ZODIAC_TEXT}波](?:[的这]|[一总]?共)?)(?:\\d\\d?|[两四五])个[号数]码?(?=\\s?[${HAN_NUMERALS}\\d]+(?![${HAN_NUMERALS}\\d]|[元块]?一?个))`,
  // 平特鼠牛虎平分90, 三中三复式05 17 29 41总共买40元. But one group has one stake: 三中三05 17 29一共买50.
  pattern`
    (?=[平一总拢合共加算夹])
    (?<=\d\d[ .,，、]\d\d ?|[${ZODIAC_TEXT}]{2} ?)
    (?<!(?:中[二三]|不中|特串|连肖?)[:： ]?[\d${ZODIAC_TEXT} .,，、]{2,40})
    (?:平均?分|${SUMMED_UP}(?:花|${PRICE_VERB}))(?=\s?\d)
  `,
  // 特码 above 鸡狗都50: the signs, or their numbers?
  `(?<=特码[\\s:：]{0,3}[${ZODIAC_TEXT}，,、 ]{1,30})都是?(?=\\d)`,
  // 特码 龙10 蛇10 每个号, 龙10蛇20每个号: are the numbers of the 龙 priced, too?
  pattern`
    (?<=(?<!平特?)[${ZODIAC_TEXT}]\s?\d{1,6}[元块]?[\s，,]{0,3}[${ZODIAC_TEXT}]\s?\d{1,6}[元块]?[\s，,]{0,3})
    (?:[每各]个?|一个)[号数](?=$|[\s，,。])
  `,
  // 二中二 05 17，28 33，一共两组，60元
  '[一总]?共?[两二三四五六七八九2-9]组[，,](?<=^[^各每=\\n]{0,99}\\d[ ，,]{1,3}\\S{3,5})(?=\\d+[元块]?\\s*(?:$|[，,。]))',
  // =60 below 05 10 and 17 20: what they come to, or a price for each?
  '=(?=\\d{1,6}\\s*(?![^]))(?<=^(?:\\d\\d? \\d{0,5}[05] ?\\n){2,50}=)',
]

/** How often is it played? */
const HOW_OFTEN = [
  // 平特兔50，两人份, 每人平特兔50, 我俩各买平特兔50, 平特兔 每人50, 平特兔50，我和我妈一人50
  '(?<=[\\d元块米十百千][\\s，,]{0,3})(?:[我他咱]们)?(?:俩|[两二三四五六七八九几]个?人)(?:份|[都也]?[要买])(?=$|[\\s，,。])',
  `(?:每人|(?:俩|们(?:[两三四五]个)?|[两二三四五六七八九几]个?人|[和跟]我\\p{L}?)[各每])(?=[买打要]?(?:${PLAY_NEXT}|[${ZODIAC_TEXT}])|[买打要 ]\\d\\d \\d\\d)|(?<=[${ZODIAC_TEXT}] ?|\\d[元块]?[，, ]{0,2}\\p{L}{1,3}[和跟同]\\p{L}{1,3})[每各一]人(?=[买打要]?\\d)`,
  // 05 17各10，今天明天都买, 平特鸡50，今明两天, 平特鸡50两晚, 连续3期05各10
  '(?<=\\d[元块米]?[\\s，,]{0,3})今[天晚日]?[、和跟]?明[两天晚日]{0,3}(?:都(?:[买打写下押]|要(?!\\p{L}))|(?=$|[\\s，,。！!]))',
  `(?:一?连续?|接下来|(?<=\\d[元块米]?[\\s，,]{0,3}))[买打]?[跟追]?(?:[两二三四五六七八九十几]|(?<!\\d)[2-9])[期天晚场](?=[都要买打]*$|[\\s，,。都买打]*(?:\\d|${PLAY_NEXT}|[${ZODIAC_TEXT}]+[\\s\\d各每]))`,
  // 166期05 17各10，167期08 19各10
  `(?=\\d{3,7}期)(?<=(?<!\\d)(?<draw>\\d{3,7})期[:：]?\\s?(?:${PLAY_NEXT}|[\\d${ZODIAC_TEXT}])[^]{1,200}[\\s，,。；;])(?!\\k<draw>)\\d{3,7}期(?=[:：]?\\s?(?:${PLAY_NEXT}|[\\d${ZODIAC_TEXT}]))`,
  // 平特鸡100，两注, 平特鸡50 买两注
  `(?<=(?<![^])[^\\d${ZODIAC_TEXT}]*(?:[${ZODIAC_TEXT}]|\\d\\d?)\\D?\\d{1,9}[元块米号]?[\\s，,（(]{0,20})[买打写要来]?[二两三四五六七八九十]注(?=[\\s）)]*(?![^]))`,
]

/** Which play, or which draw? */
const WHICH_PLAY_OR_DRAW = [
  // 平特虎不要了，兔50: is the 兔 played so, too?
  `(?<=(?<![^])[^\\d\\n]{0,20}(?:平特[${ZODIAC_TEXT}]{1,6}\\p{L}{0,2}(?:${CANCELS.source}|[算满])|不[要买打写玩]平特[${ZODIAC_TEXT}]{1,6})了?[，, ]{1,2})[${ZODIAC_TEXT}](?=[${ZODIAC_TEXT}]*(?:各(?![号数])|\\d))`,
  // 三码全中 05 17 29 20元, 二平 05 17 20元, 五空 05 17 29 33 41 20元: a play that nobody knows, told like 三中三 and 五不中
  '(?<![^\\s，,。；;:：])(?:(?:[二两双三四2-4](?:个?号|[个码粒])?(?:[全任]中?|[平星]|(?<![二三四2-4])中)|连码[二三四])|[五六七八九十5-9]码?[空躲避杀]|[躲避杀][五六七八九十5-9]码)(?=[\\s:：]{0,2}\\d\\d?[ .,，、-]{1,2}\\d)',
  // 老鼠牛各10, 港老鼠100: two animals, or two signs for 老澳? 老马 鸡各10, 老牛 兔100, 05各10，老五，17各20: or a man called so? And 龙五平特鸡十块: the 龙 for 5?
  `(?<![^])\\s*老(?=[鼠虎](?:[${ZODIAC_TEXT}]|各?\\d+[元块]?[\\s，,]{1,2}老(?![鼠虎])[${ZODIAC_TEXT}]))|(?<=^港)老(?=[鼠虎])|(?<=^|[，, ])老(?=[马牛龙猪1-9${ONE_TO_NINE}][，, ]{1,2}(?:[${ZODIAC_TEXT}]{1,12} ?[各\\d]|\\d\\d ?各))`,
  `(?<=^[帮替给]?)[马牛龙](?=[${ONE_TO_NINE}]\\s?(?:平特|\\d\\d[ 各]))`,
  // 05 17 29 特码、三中三各10: is the price for both plays? And are the others of 鸡50狗30平特羊20 played so, too?
  `(?<=特码)[、和跟与及加](?=${PLAY_NEXT})|平特(?<=(?:^|[\\s，,。；;])(?:[${ZODIAC_TEXT}]\\d{1,6}[元块]?){1,12}平特)(?=[${ZODIAC_TEXT}]\\d)`,
  '(?<=中[二三]|不中)[、和跟与及加](?=特码)',
  // 三中三太难，买05 17 29各10, 平特昨天中了，鸡再来100: for that play, or in its stead?
  `(?<=中[二三]|不中|特串|平特)(?:太(?!好)|[好真]?难|没意思|${EARLIER})[^\\d\\s，,]{0,6}(?=[，,][^\\d平特${ZODIAC_TEXT}]{0,4}(?:\\d\\d|[${ZODIAC_TEXT}]))`,
  // 第一条香港, 前两个老澳, 后两个香港, 只这条香港, 下面的是香港, 香港新澳都行, 05各10香港、老澳17各20, 三家都买, 大姐的是香港 below orders: for which of them?
  `(?:第.|(?:[前后]面?|最后)的?[两二三四五六七八九几\\d]|只有?[这那])[条个单组注行](?=[都就是打买写要]?${DRAW_SAID})|(?<=\\n)下面的?[都全是]{0,2}${DRAW_SAID}的?(?=\\s*(?![^]))`,
  `(?<=${DRAW_SAID}[ 、和]?${DRAW_SAID})都行|(?<=\\d[元块]?${DRAW_SAID})、(?=${DRAW_SAID}\\d)|[两三几]家都[买要写打下]|${PERSON}的[都全]?[是写买打记]?(?=${DRAW_SAID}的?\\s*(?:$|[，,。]))`,
  // 台湾05 17各10, 平特鸡50，越南: no draw of ours. xg05 17各10
  `(?<=^|[\\s，,。])(?:台[湾彩]|越南|新加坡|泰国|澳洲|加拿大|福彩|体彩|大乐透|双色球|排列[三五])彩?(?=[\\s:：]{0,3}(?:\\d\\d|${PLAY_NEXT}|[${ZODIAC_TEXT}]+[各\\d])|\\s*$)`,
  '(?<!\\p{L})(?![aA][tT])[A-Za-z]{2,4}(?=\\d\\d[ .,，、]\\d\\d[^\\n]{0,99}[各每])',
  // 香港朋友要的，平特鸡50, 帮香港朋友买，新澳05 17各10, 香港快开了，05 17各10
  `${DRAW_SAID}(?:的?(?:朋友|同事|亲戚)[要买的]{1,3}[，,]|(?:还没|快要?)开[奖了吧吗啊]*[，,](?![^\\n]*${DRAW_SAID}))`,
  // 新澳    香港 above 05各10    06各10: a column for each draw
  `(?=  )(?<=^${DRAW_SAID} {2,}${DRAW_SAID} *\\n(?:[^\\n]+\\n){0,48}[^\\n]*\\S) {2,}(?=\\S)`,
  // 05各10，老澳：—
  `(?<=\\d[元块]?[\\s，,]{1,3})${DRAW_SAID}[:：] ?[—–－-]{1,3}(?=\\s*(?:$|[，,。；;]))`,
  // 两边各：05 17各10, 平特鸡50 双台, 05各10，两个台都要
  `(?<![^\\s，,]|${DRAW_SAID}[ ，,]?)(?:[两二2俩]个?[台盘彩]|双[台盘]|[两二2]边)(?=(?:[都各要买打写下]|同?一样)*(?:[\\s:：，,]|$|(?<=[台盘])${PLAY_NEXT}))`,
  // 平特鸡100，香港照旧: is it for that draw, as ever?
  `(?<=\\d[元块米]?[\\s，,]{1,3}${DRAW_SAID})(?:照旧|不变)(?=$|[\\s，,。])`,
  // 应该是香港，平特鸡100, 平特鸡100，别写成新澳
  `(?<![^])\\s*应该是?(?=${DRAW_SAID})|(?:[别莫]|不要?)[买打写放报下弄搞整]成?${DRAW_SAID}`,
  // 买香港，哦不，买新澳，平特鼠100, 香港，就新澳，平特鼠100
  `(?<=${DRAW_SAID}[^\\d\\n开截封收停满中]{0,20}[，,。！] ?)(?:[就只]|[哦啊呃]?不+[是对]?|[打写说搞弄]?[错反])[了啊，,是买要打写]{0,4}(?=${DRAW_SAID})`,
]

const FOOD = '买?(?:[鸭鹅鱼虾]|菜钱?)\\d+[元块]?'

/** Is it a bet at all? It may be refused, asked or only thought of, or a sum, a price, an age or a name. */
const WHETHER_BET = [
  // 上期差一点，我买33 and 上期差一点，开32我买33 above 05 45各40
  `(?<=${EARLIER}[^\\n今中]{0,20}[，,]\\s?(?:[开出]了?\\d\\d号?[，,]?)?)我买的?(?=\\d\\d号?[^\\S\\n]*\\n)`,
  // 昨天那单退了没有，平特虎200那个, 平特鸡100的钱转你了, 平特鸡的200转我了吗: an order that both know
  `(?<=\\d[元块]?)(?:的钱|的?那[个单注条](?=\\s*(?:$|[，,。！!?？]|[收写记][到上好]?了?[吗没])))|(?<=[${ZODIAC_TEXT}])的(?=\\d+[元块]?转我)`,
  `[${REFUSING_PICTURES}]`,
  // 买了12个苹果，50一个: is the 12 played?
  `(?<=(?<!\\d)\\d\\d)个(?![号数码字特平生${ZODIAC_TEXT}])(?=\\p{L}{1,5}[，,] ?每个\\d)`,
  // 8点 05 17各10, 6.14 05 17各10, 周5 08各10, 5月 08各10: is that when, or are they played, too?
  '(?<![^\\s，,。；;！!]|点 ?)(?:(?:1?[1-9]|2[0-3])点(?= (?:0?[1-9]|[1-4]\\d)(?![\\d点]))|(?:[1-9]\\.\\d\\d?|周[1-7]|1?\\d月)(?= +(?:[1-4]\\d[ .、])*0\\d))',
  // 16米30: 16 for 30, or 30 for 16?
  '(?<=(?<!\\d)[0-4]\\d)米(?=[1-4]\\d(?!\\d| ?[号各每.、\\d]))',
  // 05买17 29各10: 05 for 17, or three numbers for 10?
  '(?<=\\d号?)[买打押下](?=(?:0[1-9]|[1-4][1-46-9])(?:[ .、]\\d\\d){1,48} ?各)',
  // 平特鼠50（满）, 28各20 失败 in a ticket that comes back, 17-20× and 05 17各10（错）
  '(?<=\\d[元块米]? ?[（(]?)(?:满了?|爆了?|失败|拒绝?|叉)(?=[）)]?[^\\S\\n]*$)',
  `(?<=[各每=${ZODIAC_TEXT}-]\\s?\\d{1,6}[元块米]? ?[（(]?)[×xX错](?=[）)]?[^\\S\\n]*$)`,
  `(?<=(?:[\\d元块米十百千]|${DRAW_SAID}) ?[好行对吧啊呀了]{0,2})[?？]`,
  // 给俺记上，03 30各5块，中不中, 05各10，写上好不好
  '(?<=[\\d元块米十百千][\\s，,]{0,2}(?:[给帮]?[我俺]?[写记][上下]?)?)(?:可不可以|可以[不吗么]|(?<tag>[行成中得好])(?:不(?:\\k<tag>|行)?|[吗么]))(?=[\\s。！!?？]*$)',
  // 打算买05各10, 想买个平特兔200, 准备平特羊100
  `(?:打算|准备|计划|考虑|(?<![来始])想要?(?=买)|(?:[本原]来|一开始)(?:[要想]|(?=买))(?!\\D{0,2}(?:\\d\\d|[${ZODIAC_TEXT}])号?的?\\s?[，,]\\D))(?=[买打写押补来]?(?:一?[个注组]号?)?\\s?(?:[\\d平特包${ZODIAC_TEXT}]|[二三四五六七八九][连中肖不]))`,
  // 要不要来个平特鸡100, 我再买平特鸡100我是狗
  `要不要[^\\d\\s，,?？]{0,4}?(?=(?:${PLAY_NEXT}|[${ZODIAC_TEXT}])[^\\d\\n]{0,9}\\d|\\d)`,
  `(?<=[\\d元块米][\\s，,]{0,3})我就?是[${ZODIAC_TEXT}](?=$|[\\s，,。！!])`,
  // 应付：平特鸡180, 中奖：05 10=470
  `^\\s*${HEADS_SUMS}[:：]`,
  // 给20 05 17各10, 充值35 05 17各10, 转12，24各10: a sum, or the first number? Whoever pays pays a round sum.
  pattern`
    ${BEGINNING}
    (?:先?给(?:老板)?\s?[1-9]\d?(?!\s*[\r\n])|(?:还差|找我?|余额|发红包|充值?了?|提现?|借[我了]?|[扣抵]|[抽回]水|利息|差额|[尾定本]金|打底)\s?[1-9]\d?(?= )|${SUM_OR_NUMBER})
    (?=[\s，,。！!]+(?:\d{1,2}(?:号[\s，,.、]*|[\s，,.、]+))*\d{1,2}号?(?:\s?[各每=]|\s\d+[元块]))
  `,
  // 阿牛 35, 牛哥300, 牛哥50那个我付, 牛哥8，18各10, 23哥 05 17各10, 阿强中19 50元, 昨晚输了平特鸡50, 赢了平特鸡50: who has to pay, or has won or lost so much?
  `${BEGINNING}阿(?=[${ZODIAC_TEXT}] ?\\d)|(?<=${BEGINNING}(?:[${ZODIAC_TEXT}]|\\d\\d))${TITLE}(?=\\s?(?:[1-9]\\d{1,5}[元块]?(?:$|[\\s，,。！!那这])|\\d[，,]|\\d\\d?号[1-9]|(?<=\\d. ?)\\d\\d))`,
  `(?:[阿小老]\\p{L}|${TITLE})中了?(?=\\d\\d?号?[\\s=]\\d)|(?:${EARLIER}|${BEGINNING})[又也就都]?[输赢亏赔]了(?=${PLAY_NEXT}|[${ZODIAC_TEXT}]\\d|0\\d[ .、]|\\d\\d各)`,
  // 买只鸡68, 三只鸡各50块, 牛肉涨了，牛45羊50, 猪蹄28一个 08 20各10, 10斤28，5斤15, 鸡18，鸭15, 买鸡50 买菜30: what they cost?
  `[${ZODIAC_TEXT}](?:肉[^\\d\\s，,]{0,3}[涨跌贵][^\\d\\s，,]{0,3}[，,](?=[${ZODIAC_TEXT}]\\d)|[${THINGS_OF_SIGNS}](?=[1-4]\\d(?:一[个斤只])? \\d\\d[\\d .，,、]{0,99}各))`,
  `[买杀]了?只(?=[${ZODIAC_TEXT}]\\d*[1-46-9](?!\\d))|[两二三四五六七八九\\d]只(?=[${ZODIAC_TEXT}]各)`,
  '(?<![^])(?:\\d{1,3}斤\\d{1,4}[元块]?(?:[\\s，,]+|(?![^])))+(?![^])',
  `(?<=(?:^|[\\s，,买])[${ZODIAC_TEXT}]\\d{1,3}[元块]?[\\s，,]{1,2})${FOOD}`,
  `${FOOD}(?=[\\s，,]{1,2}买?[${ZODIAC_TEXT}]\\d)`,
  // 05 17各10，输20, 平特鸡50 派彩100, 今晚开特08，20 31各10: is it told what came of it?
  `(?<=[各每=${ZODIAC_TEXT}]\\s?\\d{1,6}[元块米]?[ ，,]{1,3})(?:[输赢亏]|派彩|奖金)(?=\\d*[元块]?\\s*(?:$|[，,。；;]))`,
  '[开出]了?[！!，, ]{0,2}特码?(?= ?\\d\\d[，,] ?\\d\\d[\\d .，,、]{0,99}各)',
  // 我属狗 43, 昨晚梦见蛇 08 20各10, 我四十八，05 17各10, 会员19 08各10, 编号12 08各10, 老李20，05各10, 老王5 08各10: an age, a name, a sum, or one more number?
  `(?:属|梦[到见](?=. ?\\d\\d ?[ .，,、各]))(?=[${ZODIAC_TEXT}] ?\\d)`,
  pattern`
    ${BEGINNING}
    (?:[我你他她](?=\s?[^\s，,]+[，,])|(?:会员|客[户人]?|[编序学床])号?|(?:${PERSON}|[补新]单)(?=\d0|\d(?:\s|号\n)0)
      |(?:我${PERSON}|今天|打的|尾号)(?=[^\s，,]+(?:[，,]|\s*\n)[^\n，,]+$))
    (?=\s?(?:[1-4]\d|${NUMBER_FROM_ELEVEN}|(?<=${PERSON}|[补新]单)\d号?)[，,\s]\s?\d\d?(?!\d)[\d .,，、]{0,99}[各每])
  `,
  // 打车35 05 17各10: is the 35 what it cost?
  `${BEGINNING}\\p{L}{0,4}(?:(?<![吃喝下开])[菜饭烟油酒费药车餐茶票宵啡瓜铁]钱?|外卖|[水苹]果|[座车摊]位|[剪洗理][头发]|[温湿]度|排名|第)(?=[1-4]\\d \\d\\d?(?!\\d)[\\d .,，、]{0,99}[各每])`,
  // 买菜 30，05 17各10, 孩子成绩38 42 above 08 18各50: so does what he has spent or measured.
  `${BEGINNING}\\p{L}{0,4}(?:[菜饭烟油酒温站费药次]度?|[工学]号|生日|成绩|梦[到见]|发烧|[花用]了)(?=(?: [1-4]\\d[，,]| ?\\d\\d(?: \\d\\d){1,9}[，,\\n]) ?\\d\\d?(?!\\d)[\\d .,，、]{0,99}[各每])`,
  // 猴子，05 17各10, 猴子要05 17各10, 虎子要鼠各号10, 龙五：08各10, 马三 兔100: is he called so?
  `(?<![^\\s，,。])[${ZODIAC_TEXT}][${ONE_TO_NINE}](?=[:：]|\\s+[${ZODIAC_TEXT}]+(?:\\d|[二三四五]连))`,
  `(?<![^])\\s*[${ZODIAC_TEXT}]子(?=(?:[，,]?\\s?(?=\\d))?[也的]?(?!加\\d)[要买补打写加来]?个?(?:\\d\\d?(?!\\d)[\\d .,，、]{0,99}[各每]|[${ZODIAC_TEXT}][^${ZODIAC_TEXT}]{0,4}[各每]))`,
]

/** 听说今晚28 38 above 我买18 48各50, 压岁钱20 above 25号50块, 门牌18号 05 17各10, 刚放完牛 05 17各10, 建国17 龙各5: are they played, too? */
const NUMBERS_TOLD = matching('gmu')`
  ${BEGINNING}(?!(?:${EARLIER}|最近)\D{0,3}[开出码]|[开出][了的]|合计|\p{L}*(?:[费欠付补收转借余]|生日)|\p{L}*(?:[好吗]|数字)\d|${PERSON}\d)(?:${TOLD}|${EARLIER}中了 ?)
  (?=
    [ ]?\d\d(?:[ .、]\d\d){1,48}(?:[，,] ?| *\n)(?:今[天晚]|我)[也就]?买? ?\d\d(?:[ .,，、]\d\d){0,48} ?[各=]
    |(?:(?:[1-4]\d|${NUMBER_FROM_ELEVEN})(?:号 |[，,] ?| *\n ?)|[${ZODIAC_TEXT}] )\d\d?(?!\d)(?:号${STAKE}|[\d .,，、]{0,99}号?[各每])
    |[1-4]\d(?<![年岁龄饭餐茶度温烧间房楼家铁班牌]..)[ ，,][${ZODIAC_TEXT}]{1,12}[各每]
  )
`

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
    WHICH_PLAY_OR_DRAW,
    WHO_OR_WHEN,
    WHETHER_BET,
  ]
    .flat()
    .join('|'),
  'gmu',
)
