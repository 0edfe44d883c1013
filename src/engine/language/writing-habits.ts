import { decimalDigits, hanNumeralValue } from '../numbers/han-numerals'
import { ZODIAC_NUMBERS, ZODIAC_TEXT, ZODIAC_VALUES } from '../numbers/zodiac-table'
import { DRAW_SAID } from './draws'
import { AND } from './numbers-in-words'
import { SUMMED_UP } from './total-words'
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
} from './written-prices'

/** Signs whose play is named. */
const SIGNS_PLAYED = `[特肖][${ZODIAC_TEXT}尾\\d都各元块和跟与及同、，:：\\s-]{0,40}[${ZODIAC_TEXT}尾]`
const PRICED = `(?:[\\d号]|${SIGNS_PLAYED})\\s{0,2}`
const BEGINNING_OF_ORDER = `[\\d${ZODIAC_TEXT}平特包大小单双红蓝绿二三四五六七八九]`

/** How the name of a play begins. */
export const PLAY_BEGINS = '[二三四五]连|[二三四]中|[五六七八九十]不中|(?<!\\d)(?:[2-5]连|[2-4]中[23]|[5-9]不中)'
/** 平特, 三中三, 二连肖 and 五不中 */
export const PLAY_BY_SOUND = 'pt|[es]z[es]|[eswl]l[xw]|[wlqbjs]bz'
/** 红波, 单数, 家禽, 左肖, 蓝单. But 水2块1个 may be bought, and 水2/码 is played. */
const END_OF_SET = '(?:[波数禽兽畜]|(?<![特平连])肖|(?<=(?:^|[\\s，,红蓝绿])[大小单双])|[金木水火土](?=\\d{1,4}\\/码))'
/** 三中三, 二连肖, 平特, 特码 */
const PLAY_NAME = `(?:(?:${PLAY_BEGINS})[肖尾二三]?|平特|特[肖码串])`
/** 以下, 来几个 */
const OPENS_ROWS = `(?:[以如]下|下面|随便|${PRICE_VERB}|[我要再]|[几两三四五六七八九十][个组注])`
const PLAY_OR_SIGN = `\\s?(?:复[式试]|平特|特[肖码]|${PLAY_BEGINS}|[${ZODIAC_TEXT}]{1,12}\\s?[各每]?\\d{2})`

const SIGN = `(?:[${ZODIAC_TEXT}]|\\d尾)`
const SIGNS = `\\s?(?:${SIGN}(?:[\\s、，,]?${SIGN}){0,11}|\\d\\d号?)`
/** A title in front of its list. Behind a sign it closes an order, as in 鸡特肖50, and behind 50元 it has its price. */
const TITLE =
  `(?<![号尾${ZODIAC_TEXT}]\\s?|\\d\\s?(?=特码)|(?:^|[，,。；;\\n])\\s?\\d{1,6}[元块米]?钱?[买的]?\\s?)` +
  '(平特|(?<!平)特肖|特码)(?!(?<!码)\\s?\\d\\d|\\s?[5-9]\\d)'
const SIGNS_OF_PLAY = `(?:平特|特肖|[二三四五]连肖?)[${ZODIAC_TEXT}]+(?:[\\s，,。；;]|$)`
const PRICE = new RegExp(`${SUM}[元块米文]?`, 'u')
const blanks = (words: string): string => ' '.repeat(words.length)

const ARROW_UP = '[↑⬆👆☝]\\uFE0F?'
const TOTAL_TOLD = `(?:${SUMMED_UP}|共|总数?)`
/** 算一下对得上, 没错吧. But 你看看写对了没 asks for more than a sum. */
const CHECKS_SUM =
  '(?:[您你帮我]{0,3}(?:看看?|核对?|[数算对][数算]?)一?[下遍]?[，,]?){0,2}(?:[数算]?对(?:不对|得上吧?|[吗吧]|了[吗吧没])|没错吧?|是不是)(?![\\d\\p{L}]*[写报打])'

/** Each with what the rules know in its place, in as many characters. */
export const WRITING_HABITS: readonly (readonly [
  habit: RegExp,
  known: (found: string, place: number, text: string) => string,
])[] = [
  // @3号 05各10, @小龙 08各10, @香港仔 05 17各10, @老板05各10: whoever is called is not played.
  [
    new RegExp(
      `(?<![\\d@])@(?:老板娘?(?=\\S)|所有人|(?!平特?[${ZODIAC_TEXT}]|特[肖码])(?=\\d*\\p{L})(?=[^\\s@]{0,23}[\\d港澳${ZODIAC_TEXT}])[^\\s@,，:：]{2,24}(?<![\\p{L}=]\\d{2,6}[元块]?)(?=\\s)(?![^\\n]*\\d:\\d\\d\\s*?(?:\\n|$)))`,
      'gu',
    ),
    blanks,
  ],
  // 新澳和老澳各来一份：19 29各20, 新澳、老澳、香港三边都写：05各10, 香港跟新澳一样：05各10
  [
    new RegExp(
      `(?<=(?:[香新老][港澳门老]{0,4}[ 、，,和跟]{0,2}[香新老]|港[ 、和跟]?(?=澳)|澳门?[ 、和跟]?(?=香?港))[香港澳门]{0,2}) ?(?:[两三]边)?(?:[都全][给帮我]{0,2}(?:${PRICE_VERB}|要)?[上了]?(?:一份)?|各(?:${PRICE_VERB}|要)?一[份注]|同?一?样)(?=[\\s:：，,]|$)`,
      'gu',
    ),
    blanks,
  ],
  // 澳门老的 特肖鸡100, 澳门新：05 17各10. But 澳门老虎50 plays the 虎.
  [/澳门([新老])(?=的|[\s，,:：]|$|\d\d|[平特])/gmu, (draw) => `${draw.slice(-1)}澳门`],
  // 香港六合17 15各15 names the game, 香港六合鼠牛虎兔龙蛇50 six signs.
  [new RegExp(`(?<=${DRAW_SAID})六合(?=[\\s:：]{0,3}(?:\\d|平特|特[码肖]|${PLAY_BEGINS}))`, 'gu'), blanks],
  // 生肖龙平特100, 尾数 平特3尾50: the play says what is played.
  [new RegExp(`(?<!\\p{L})(?:生肖(?=[${ZODIAC_TEXT}]平特)|(?:生肖|尾数)(?=[ :：]{0,2}平特))`, 'gu'), blanks],
  // 平特一尾 9 200 as in 平特一肖 羊 200. But 平特一尾 50 plays the tail 1.
  [/(?<=平特)一尾(?=[ :：]{0,2}\d(?:[ ，,、]{1,2}\d){0,8}[ ，,]{0,2}(?:各|(?<=[ ，,])\d\d))/gu, () => '尾 '],
  // 尾数5平特300
  [/尾数\d(?=平特\s?\d)/gu, (tail) => ` ${tail.slice(-1)}尾`],
  // 红波单80 as in 红单80
  [/[红蓝绿]波[大小单双](?=数?\s?\d)/gu, (set) => ` ${set.replace('波', '')}`],
  // 然后平特，嗯，平特鸡50: he begins anew.
  [new RegExp(`(?<=然后|还有)(?<play>${PLAY_NAME})[，, ]{1,3}(?:[嗯呃额啊][，, ]{1,3})?(?=\\k<play>)`, 'gu'), blanks],
  // 香港那边 05各10, 老澳那边：平特鸡50. But 我在香港那边 tells where somebody is.
  [new RegExp(`(?<=(?<!在)${DRAW_SAID})[那这]边(?=[\\s，,:：]{1,3}${BEGINNING_OF_ORDER})`, 'gu'), blanks],
  // 平特公鸡50, 二连肖兔子跟公鸡50. But 公鸡50 may tell what it costs.
  [
    new RegExp(`(?<=(?:平特|特肖|连肖)[${ZODIAC_TEXT}老子公母、，, 跟和]{0,12})[公母](?=[${ZODIAC_TEXT}])`, 'gu'),
    () => ' ',
  ],
  // 二中二胆拖 12胆 05 23 34拖各10
  [
    /(?<=中[二三]胆拖[ :：]{0,2}\d\d胆) (?=\d\d)[\d .,，、]{2,99}拖?(?=各)/gu,
    (dragged) => `拖${dragged.slice(1).replace('拖', ' ')}`,
  ],
  // 昨天14各50给我退了
  [/[给帮]我(?=[退撤删]|取消)/gu, blanks],
  // ------ below 香港, 香港9:30: when it is drawn
  [new RegExp(`^ *[\\p{Pd}_━─]{3,}(?= *$)|(?<=^${DRAW_SAID})\\d{1,2}[:：][0-5]\\d(?= *\\n)`, 'gmu'), blanks],
  // 这些是二中二, 上面是二中二 below their rows
  [
    new RegExp(`(?:这些|以上|[上前]面)(?<=\\S\\s*\\n *..)的?[都全]?部?[是买打](?=${PLAY_NAME} *$)`, 'gmu'),
    (said) => '都是'.padStart(said.length),
  ],
  // 特码(30)： and 特码20元： above or before what comes to so much
  [
    new RegExp(
      `(?<=^ *${PLAY_NAME})(?:[(（]${SUM}[元块]?[)）]|共?${SUM}[元块]|共${SUM})(?:[:：](?= *\\n)|(?=[:：] *\\S))(?=[:：]?\\s*[\\d${ZODIAC_TEXT}][^各每=\\n]*(?:[各每=]|(?<=[${ZODIAC_TEXT}]))\\d)`,
      'gmu',
    ),
    (sum) => `共${sum.replace(/[()（）共元块:：]/gu, '')}`.padEnd(sum.length),
  ],
  // 1：特码08 19各10 above 2：平特鸡50
  [
    new RegExp(`^1[:：](?=${PLAY_NAME}).*(?:\\n[2-9][:：]${PLAY_NAME}.*)+`, 'gmu'),
    (rows) => rows.replace(/(?<=^\d)[:：]/gmu, '、'),
  ],
  // 平特来几个, 以下三中三, 老澳买几个特码, 二中二这些, 平特单子 above their rows
  [
    new RegExp(
      `^${OPENS_ROWS}{0,4}(?:${DRAW_SAID})?${OPENS_ROWS}{0,4}${PLAY_NAME}(?:${OPENS_ROWS}|[这那]?(?:些|几[个组注])|的?单子){0,4}(?=[:：]? *\\n\\s*\\S)`,
      'gmu',
    ),
    (heading) =>
      heading.replace(new RegExp(`${PLAY_NAME}|${DRAW_SAID}|(.)`, 'gu'), (known, other) => (other ? ' ' : known)),
  ],
  // 05各10 在香港买
  [
    new RegExp(`(?<=\\d[元块]?[，, ]{0,2})在${DRAW_SAID}[买打写下](?=\\s*(?:$|[，,。；;]))`, 'gmu'),
    (said) => ` ${said.slice(1, -1)} `,
  ],
  // 05 1十8各10
  [/(?<=^|[\s，,、.])[1-4]十(?=[1-9](?!\d))/gmu, (tens) => ` ${tens.charAt(0)}`],
  // 老。澳08 19各10
  [/[新老][.。]澳门?/gu, (draw) => draw.replace(/[.。]/u, '').padEnd(draw.length)],
  // 三个彩都买 33各20, 两个澳门都要: in each of these draws.
  [
    new RegExp(
      '(?:[三3]个|全部|所有|每个)(?:彩种|彩(?![票金蛋民])|[边台](?![\\d电机的])|盘(?=都[写买下打要]))' +
        `|(?:[三3](?:[边彩盘场]|个?地方?)|每场)都(?:要?[写买下打]|要)(?!(?!${BEGINNING_OF_ORDER})\\p{L})`,
      'gu',
    ),
    (draws) => '新老港'.padEnd(draws.length),
  ],
  [/[两二2]个澳门?/gu, (draws) => '新老'.padEnd(draws.length)],
  // 那我新老 平特兔20
  [/[那就也我来买要]{1,4}(?=新老\s?(?:[平特\d]|[二三四五六七八九][中连不]))/gu, blanks],
  // 那买21，21号100, 我说买40，最后都买，39 40各20, 18好 18各100, 08！！！08买300, 18，18买200, 今天14号，就买14 50: only the second tells a bet.
  [
    /[买要来选]了?(\d\d)号?[，,。！!] ?(?=(?:(?<=说.{4,7})[^\d\n]{2,12}[，,] ?(?:\d\d[ .,，、]){0,9})?\1(?!\d))|(?<!\d[ .,，、]?)(\d\d)(?:[好吧]|号?[！!]+) ?(?=\2(?!\d| \d\d))|(?<!\d[ .,，、]?)(\d\d) ?[号好吧]?[，,！!] ?(?=(?:那|我?就)[就我买要来]{0,3} ?\3(?!\d)|(?<=[，,] ?)\3号?[，,]? ?(?:[买打押要来写]|(?<=号.?)[1-9]\d+(?!\d|号| ?[各每]| \d)))/gu,
    blanks,
  ],
  // 她买狗我买鸡 平特鸡50, 买牛啦！平特牛50
  [
    new RegExp(
      `(?<!\\p{L}|\\d)[^\\P{L}不别没昨港澳平特连想算备]*[买要跟选]([${ZODIAC_TEXT}])(?: +|[啦了吧咯]?[，,！!] ?)(?=[那就我买平特肖]{0,4}\\1)`,
      'gu',
    ),
    blanks,
  ],
  // 谢谢老马, 帮小马买05 17各10, 牛哥05 17各10, 龙老板，05 17各10: whoever is called so plays no sign.
  [
    new RegExp(
      `(?<=[谢帮替给][阿小老])[${ZODIAC_TEXT}](?=[买要打写下押][^\\n]{0,99}[各每${ZODIAC_TEXT}]|\\s*(?:[，,！!\\n]|$))|[${ZODIAC_TEXT}](?=(?:[哥姐叔姨嫂伯总]|老板(?<=[马牛龙]..))[\\s，,]{0,2}(?:0[1-9]|\\d\\d[ .,，、]\\d\\d|平特[${ZODIAC_TEXT}]))`,
      'gu',
    ),
    () => '某',
  ],
  // 50块买平特虎，剩下16块请你抽烟: what is left pays for something else. 用180里面的买平特虎100 tells whence the money comes.
  [
    new RegExp(
      `(?:剩下?|余下)的?${SUM}[元块]钱?(?=请|[给留还转存付](?!我))|[用拿从]那?${SUM}[元块]?钱?里面?的?(?=[买打写])`,
      'gu',
    ),
    blanks,
  ],
  // 伐要忘记特 ends in no play.
  [/(?<=忘记)特(?=\s*(?:[，,。！!]|$))/gu, () => '掉'],
  // 剩下五十买12号, 剩下20全买平特狗. But 剩下40买 35 47各20 tells the price of each.
  [
    new RegExp(`(?:剩下?|余下)的?${SUM}[元块]?[全都]?买(?=平特|特码| ?\\d)`, 'gu'),
    (said, place, text) =>
      /^[\d .,，、号]*[各每]/u.test(text.slice(place + said.length))
        ? blanks(said)
        : said.replace(/^[剩余下的]+/u, blanks).replace(/[元块全都买]+$/u, (bought) => '元'.padEnd(bought.length)),
  ],
  // 05 17各10快点写: here 快 is no money.
  [/(?<=[\d十百] ?)快点/gu, () => '赶紧'],
  // 晚上7点一块吃饭
  [new RegExp(`(?<![各每号尾波数\\d${ZODIAC_TEXT}${NUMERALS}] ?)一块(?=[儿吃喝咥去回玩看])`, 'gu'), () => '一起'],
  // 龙只要15和27，每个20, 龙：15 27各20 and 龙15 27各20 play two of its four numbers. But 龙的15和28 and 虎和龙的15 may want more.
  [
    new RegExp(
      `(?<!平特|特肖|[${ZODIAC_TEXT}][，, ])[${ZODIAC_TEXT}](?:[只就][要买打写]|的号?[只就]?[要买打写]?|(?<=(?:^|\\n) ?.)(?:[:：] ?(?=\\d\\d[^各每]{1,2}\\d)|(?=\\d\\d \\d\\d)))(?:\\d\\d(?:(?:[、，, ]|${AND})(?=\\d))?){1,4}(?=[号和、，, ]{0,2}(?:[各每]|[${ZODIAC_TEXT}]的)|[号，,]{1,2} ?${STAKE})`,
      'gu',
    ),
    (said, place, text) => {
      const named = text.slice(Math.max(0, place - 2), place + 1)
      const [sign, other] = ZODIAC_VALUES.filter((zodiac) => named.includes(zodiac))
      const isOfSign = (number: string) => sign && ZODIAC_NUMBERS.get(sign)?.includes(Number(number))
      return !other && said.match(/\d\d/gu)?.every(isOfSign)
        ? said.replace(/^\D+/u, blanks)
        : said.replace(/(?<=^.)[^\d:：]\D*/u, (words) => '或'.padEnd(words.length))
    },
  ],
  // 27号，廿蚊, 25号买廿, 廿五号, 各廿蚊
  [
    /(?<=[\d号一二三四五六七八九])[，, ][廿卅卌][元块]|(?<=号)[买打来要写][廿卅卌](?=\s*(?:$|[，,。；;]))|[廿卅卌][一二三四五六七八九1-9元块文]/gmu,
    (said) =>
      `${'廿卅卌'.indexOf(said.replace(/[^廿卅卌]/gu, '')) + 2}${decimalDigits(said.slice(-1)) ?? 0}`.padStart(
        said.length,
        '买',
      ),
  ],
  // 一四七尾各5, 三尾，也是平特，五十
  [
    new RegExp(
      `(?<![${NUMERALS}])(?:[${ONE_TO_NINE}]{3,9}(?=尾[各每])|[零${ONE_TO_NINE}](?=尾(?:[，,]?(?:也是)?平特|[，,、 ]{1,2}[零${ONE_TO_NINE}]尾)|(?<=尾[，,、 ]{1,2}.)尾))`,
      'gu',
    ),
    (tails) => decimalDigits(tails) ?? tails,
  ],
  [/(?<=\d尾)[，,]也是(?=平特)/gu, blanks],
  // 三肖各号8：猴鸡狗
  [new RegExp(`(?<![\\p{L}\\d])[${ONE_TO_NINE}两]肖(?=各[号数])`, 'gu'), () => '特码'],
  // 二连肖拖：狗拖鼠牛, 三连尾胆拖 1尾拖2尾3尾4尾: the list tells it, too.
  [new RegExp(`(?<=连[肖尾])胆?拖(?=[\\s:：]*[\\d尾${ZODIAC_TEXT}]{1,12}拖)`, 'gu'), blanks],
  // 平特狗=50，平尾=1尾30, 三中三=02.14.38=20元
  [new RegExp(`(?<=平[特尾]|特[肖码]|连[肖尾]|中[二三]|不中)=(?=${SIGN}|\\d\\d[ .,，、-]\\d\\d)`, 'gu'), () => '：'],
  // 02（30） 14（50） 共80, 平特 鸡【50】狗【30】
  [
    new RegExp(
      `(?<=^|(?:码|平特|特肖)[:：]?\\s?)(?:(?:0[1-9]|[1-4]\\d|[${ZODIAC_TEXT}])[（([【]\\d{1,6}[元块]?[）)\\]】][\\s，,、]{0,3}){2,48}`,
      'gmu',
    ),
    (pairs) => pairs.replace(/[（([【]/gu, '=').replace(/[）)\]】]/gu, ' '),
  ],
  // 平特羊八十，对，八十: said once more
  [
    new RegExp(
      `(?<=(?<![\\d${NUMERALS}])(${SUM})[元块]?钱?)[，,] ?对[，,]? ?就?是?\\1[元块]?钱?(?=$|[\\s，,。；;！!])`,
      'gmu',
    ),
    blanks,
  ],
  // 200元：05 17各100
  [
    new RegExp(`^${SUM}[元块]钱?[:：](?=[^。；;:：\\n]*(?:[各每] ?[1-9]|[${ZODIAC_TEXT}] ?[1-9]\\d*0(?!\\d)))`, 'gmu'),
    (sum) => `共${sum.replace(/[元块钱:：]+$/u, '')}：`.padEnd(sum.length),
  ],
  // 你数数是不是130, 数一下190对得上
  [
    new RegExp(
      `(?:(?:[数算加][数算一]下?|${TOTAL_TOLD})是不是|(?<![大小单双])[数算核](?:[数算对]|[数算对]?了?一?下来?)是?)(?:有|一?共)?(?= ?\\d{2,6}[元块]?(?:吧|${CHECKS_SUM})?\\s*(?:$|[，,。?？]))`,
      'gmu',
    ),
    (words) => '共'.padEnd(words.length),
  ],
  // 共240，算一下对得上, 加起来50，没错吧: whoever has the sum checked leaves the orders alone.
  [new RegExp(`(?<=${TOTAL_TOLD} {0,5}\\d{1,6}[元块米]?[，,]? ?)${CHECKS_SUM}`, 'gu'), blanks],
  // 新澳（3个）12 24 36各10, 老澳（1个）33 50元
  [
    new RegExp(
      `(?<=${DRAW_SAID}\\s?)[（(](?:1个[)）](?=\\s?\\d\\d ?(?:[各=]|\\d+[元块]))|[2-9]个号?码?[)）](?=\\s?\\d\\d[ .,，、]{1,2}\\d\\d(?![元块])))`,
      'gu',
    ),
    (counted) => (counted.startsWith('1', 1) ? blanks(counted) : ` ${counted.slice(1, -1)}：`),
  ],
  // 两注150, 以上三单，100元 below their orders, 一样的两份，总共460 below those for two draws, 鸡50，狗17。两样67
  [
    /(?<=[\d元块][)）]?(?:\s?\n|[，,。；;]))(?:(?:以上|一?共)?[两二三四五六七八九2-9][注单样][，,]?|一样的?[两二三]份[，,]?[一总]?共(?<=[港澳][\s\S]{9,300}[港澳][\s\S]{9,300}))(?=\d{2,6}[元块]?\s*(?:$|[，,。；;]))/gmu,
    (count) => '一共'.padEnd(count.length),
  ],
  // 鼠猪各数5（8个号）40元: so many come to 40.
  [
    /[各每]个?[号数]?\d{1,4}[元块米]?[（(]共?\d{1,2}(?:个[号数码]?|码)[)）](?:\d{1,6})?(?![\d.、]|[元块米]?[\s，,]{0,3}[各每])/gu,
    (counted) => {
      const [price = 0, count = 0, sum = price * count] = counted.match(/\d+/gu)?.map(Number) ?? []
      const known = `${counted.split(/[（(]/u, 1).join('')}共${sum}`
      return sum === price * count && known.length <= counted.length ? known.padEnd(counted.length) : counted
    },
  ],
  // 共计 80+60=140: only what it comes to is told.
  [/(?<=[共合总][计数]?[\s:：]{0,2})\d+(?:\s?[+*×x]\s?\d+){1,48}\s?=(?=\s?\d)/gu, blanks],
  // 老板对一下，55+60=115: whoever adds up tells what the orders come to.
  [
    /(?<=(?:算(?!了[，,])|[加对核数])[^\s，,\d]{0,3}[，,] ?)[1-9]\d*(?:\+[1-9]\d*){1,48}=(?=\d{1,6}[元块]?(?![\d.]|\s?[各每+]))/gu,
    (sum, place, text) => {
      const told = Number.parseInt(text.slice(place + sum.length), 10)
      const isRight = sum.split(/[+=]/u).reduce((total, part) => total + Number(part), 0) === told
      return isRight ? '共'.padStart(sum.length) : sum
    },
  ],
  // 05 17 29一共30每个10, 20元每组5: what they come to stands in front of the price. So does the 40 of 鸡狗40一个号5.
  [
    new RegExp(
      `(?:[一总]?共\\d{1,6}[元块]?|(?<=(?<![各每=])\\d\\d[ ，,])\\d{1,6}[元块]|(?<=[${ZODIAC_TEXT}])[1-9]\\d{0,3}(?=[，,]?[每一]个号))[，, ]?(?:[每一]个?[号组]?|各)\\d{1,4}[元块]?(?=\\s*(?:$|[。；;]))`,
      'gmu',
    ),
    (told) => {
      const [sum = '', price = ''] = told.match(/\d+/gu) ?? []
      const each = `${/组/u.test(told) ? '每组' : '各'}${price}`
      return each + `共${sum}`.padStart(told.length - each.length)
    },
  ],
  // 05.17.29=20/三中三02 08 19各30, 各20：36 48/05 17各10: the sign parts two bets.
  [
    new RegExp(
      `(?<=[各每=]\\d{1,6}[元块]?)/(?=${PLAY_NAME})|(?<=^各\\d{1,6}[元块]?[:：][\\d ]{2,99})/(?=[\\d ]{2,99}各)`,
      'gmu',
    ),
    () => '，',
  ],
  // 特：13=50, 平：05 17各10, 连：鸡猴50
  [
    new RegExp(`(?<=^|[\\s，,。；;港澳])(?:[特平][:：](?=\\s?\\d\\d)|连[:：](?=\\s?[${ZODIAC_TEXT}]{2}))`, 'gu'),
    ([play = '']) => (play === '连' ? '连肖' : `${play}码`),
  ],
  // 二联肖鸡狗50, 3联尾, 二链肖鸡狗50
  [new RegExp(`(?<=[二三四五2-5])[联链恋练莲](?=[肖尾]|\\s?[${ZODIAC_TEXT}]{2})`, 'gu'), () => '连'],
  // 特吗08 20各10, 二连消鼠牛50: typed by voice
  [/(?<=特)[吗嘛](?=\s?\d\d[\s.,，、])/gu, () => '码'],
  [new RegExp(`(?<=[二三四五]连)消(?=[\\s:：]{0,2}[${ZODIAC_TEXT}])`, 'gu'), () => '肖'],
  // 三中三05 17 28，06 18 30每注10
  [/(?<=(?:(?:[二三四]中[二三]|不中|特串)[^各每元块\n]{1,99}|连[肖尾][^\d各每\n]{1,40})每)注(?=\s?\d)/gu, () => '组'],
  // 平特马一旧水, 一嚿水平特狗, 平特鸡一旧, 33号两草嘢, 平特鸡半嚿水
  [
    new RegExp(`(?<=[${ONE_TO_NINE}两])(?:[旧嚿草][水嘢](?=[平特买]|\\P{L}|$)|[旧嚿草](?=\\P{L}|$))`, 'gu'),
    (sum) => (sum.startsWith('草') ? '十元' : '百元').slice(0, sum.length),
  ],
  [/半[旧嚿]水/gu, () => '50元'],
  // 平特共180：鸡100，狗50，兔30, 特码（30）：05 17 29各10: what they come to stands in front.
  [
    new RegExp(
      `(?<=^${PLAY_NAME} ?)(?:[一总]?共计?|合计?|小计|(?=[（(]))[（(]?\\d{1,6}[元块]?[)）]?(?=[:：][^\\n]*(?:[各每=]|[${ZODIAC_TEXT}]\\d))`,
      'gmu',
    ),
    blanks,
  ],
  // 平特龙一百元（100元）, 平特鸡100（100）
  [
    new RegExp(`(?<![\\d${NUMERALS}])(?:${SUM}[元块]|(?<=[${ZODIAC_TEXT}各每])${SUM})[（(]${SUM}[元块]?[)）]`, 'gu'),
    (prices) => {
      const [price = '', again = ''] = prices.split(/[（(]/u)
      const worth = (sum: string): number => Number.parseInt(sum, 10) || hanNumeralValue(sum.replace(/[元块)）]/gu, ''))
      return worth(price) === worth(again) ? price.padEnd(prices.length) : prices
    },
  ],
  // 香港照打 18 42各100
  [new RegExp(`(?<=${DRAW_SAID})照[买写打下](?=\\s?\\d\\d)`, 'gu'), blanks],
  // 平特兔甲羊各50, 鼠牛外加虎各10, 红波以及绿波各5
  [
    new RegExp(
      `(?<=[\\d${ZODIAC_TEXT}])甲(?=[\\d${ZODIAC_TEXT}])|(?:以及|外加)(?=(?<=[${ZODIAC_TEXT}]..)[${ZODIAC_TEXT}]|(?<=波..).波)`,
      'gu',
    ),
    (and) => '、'.padEnd(and.length),
  ],
  // 红、蓝波各5, 1、2段各5
  [
    /(?<=[红蓝绿])[、，,](?=(?:[红蓝绿][、，,])?[红蓝绿]波)|(?<=(?:^|[\s、，,；;])[1-7])[、，,](?=(?:[1-7][、，,]){0,5}[1-7]段)/gmu,
    (_, place, text) => (/\d/u.test(text.charAt(place - 1)) ? '段' : '波'),
  ],
  // 老澳单 above its orders
  [new RegExp(`(?<=^\\s?${DRAW_SAID}彩?)的?单(?=\\s*$)`, 'gmu'), blanks],
  // 波色 包蓝波 100
  [/波色[:： ]{0,2}(?=包?[红蓝绿][波大小单双])/gu, blanks],
  // 五行水100
  [/五行[:： ]?(?=[金木水火土]{1,4}[\s、，,]?[各每\d金木水火土])/gu, blanks],
  // 波色红 100, 波色：蓝各5
  [/波色([:： ]?)([红蓝绿])(?!波)/gu, (colour) => `${colour.at(-1)}波`.padStart(colour.length)],
  // 来2个号，7号20，19号30, 今天就一个，33，200块: the numbers have their own prices.
  [
    new RegExp(
      `[2-9]个[号码][：:，, ]{1,2}(?=\\d\\d?号${PRICE_VERB}?\\s?${SUM}[元块]?[，, ]{1,2}\\d\\d?号)` +
        `|(?<=[就只][买要来打写]?)一个号?码?[：:，,] ?(?=\\d\\d号?[，,= ]{1,2}${STAKE}[元块]?(?:$|[\\s，,。；;]))`,
      'gu',
    ),
    blanks,
  ],
  // 呃 我要05各10, 15号 呃 二十块. But 15号 呃 16号 二十块 may correct the 15.
  [new RegExp(`^呃(?=[\\s，,])|呃(?=[\\s，,]+(?:[各每]|${SUM}[元块]|${HIGH_STAKE}))`, 'gmu'), () => '嗯'],
  // 听得到不, 还收不
  [/(?<=得[到及见清]|[^不][收在行对有了])不(?=$|[\s，,。！!?？])/gu, () => '吗'],
  // 特码是02 14 26各10
  [new RegExp(`(?<=平特|特[码肖]|[二三四五]连[肖尾]|[二三]中[二三])是(?=\\s?[\\d${ZODIAC_TEXT}])`, 'gu'), blanks],
  // 鸡50，狗100，都买平特
  [/(?<=都)[买打写]了?(?=(?:平特|特[码肖])\s*(?:$|[，,。；;]))/gmu, (verb) => '是'.padEnd(verb.length)],
  // 以上平特 and 上面二中二 below their orders, 香港同号
  [
    new RegExp(
      `(?<=\\n\\s?(?:以上)?)(?:以上|[上前]面|全部)(?=[买打写]?的?(?:平特|特肖|${PLAY_BEGINS})[肖尾二三]?\\s*$)`,
      'gmu',
    ),
    () => '都是',
  ],
  [new RegExp(`(?<=${DRAW_SAID}[:：]?\\s?)同号(?=\\s*(?:$|[，,。；;\\n]))`, 'gu'), () => '同样'],
  // 包肖：兔狗各50, 兔狗各50包肖
  [
    new RegExp(
      `(?<=^|[\\s港澳，,。；;])包肖(?=[\\s:：]{0,2}[${ZODIAC_TEXT}])|(?<=[各每]\\d{1,6}[元块]?[，, ]?)包肖`,
      'gmu',
    ),
    () => '特肖',
  ],
  // 平特兔狗2肖各50: the 2 counts them.
  [
    new RegExp(
      `(?<=(?:平特|特肖)[:： ]?(?:${SIGN}{2}(?=[2二两])|${SIGN}{3}(?=[3三])|${SIGN}{4}(?=[4四])))[2-4二三四两]肖(?=[各每])`,
      'gu',
    ),
    blanks,
  ],
  // 鸡的话50，狗的话100, 三边合计60
  [
    new RegExp(`(?<=[${ZODIAC_TEXT}]|${DRAW_SAID}|平特|特[码肖])的话(?!费)|[两三]边(?=[一总]?共|合计|加起来)`, 'gu'),
    blanks,
  ],
  // 平特鸡仔三十, 兔仔同羊仔各50, 鸡公跟狗各50, 兔仔平特一百. But 龙仔95 may tell what 龙仔 has to pay.
  [
    new RegExp(
      `(?<=[${ZODIAC_TEXT}])[儿仔公子](?=[、和跟与及同] ?[${ZODIAC_TEXT}](?![哥姐总叔])|[ ，,]?[${ZODIAC_TEXT}][儿仔公子]|各(?!位)|(?:平特|特肖)(?:各|${STAKE})|(?<=儿|(?:平特|特肖)[，,]?[${ZODIAC_TEXT}].)${STAKE}|(?<=(?:平特|特肖)[，,]?[${ZODIAC_TEXT}].)[，,] ?${STAKE})`,
      'gu',
    ),
    blanks,
  ],
  // 平特：鸡100，狗50，兔30（180）, 红波各5（85元）, 05 17 29各10 [30]
  [
    new RegExp(
      `(?<=(?:[${ZODIAC_TEXT}]\\d{1,6}[元块]?[ ，,、]{0,2}){2,12}|[各每](\\d{1,6})[元块]? ?)[（([【](?!\\1[元块]?[)）\\]】])\\d{2,6}[元块]?[)）\\]】](?=\\s*(?:$|[，,。；;]))`,
      'gmu',
    ),
    (sum) => `共${/\d+[元块]?/u.exec(sum)?.[0]} `,
  ],
  // 三中三复式 05 17 29 08（4组）各5
  [/[（(](?=\d{1,3}组[)）])|(?<=[（(]\d{1,3}组)[)）]/gu, blanks],
  // 05 17 29 | 100
  [/(?<=\d \d\d) ?\| ?(?=\d{1,6}[元块]?\s*$)/gmu, (bar) => '/'.padStart(bar.length)],
  // 05 17 29 一 30, 05 17 29一100, 二连肖鼠牛 一 30: for text recognition, a dash is 一.
  [
    new RegExp(
      `(?<=(?:(?<![各每=] ?)\\d\\d|[${ZODIAC_TEXT}]) )一(?= ${STAKE}\\s*(?:$|[，,。；;]|[\\d${ZODIAC_TEXT}][\\d${ZODIAC_TEXT} ]*一 ))` +
        '|(?<=(?<![各每=] ?)\\d\\d ?)[一二](?= ?(?:[5-9]\\d|[1-9]\\d{2,5})(?!\\d|(?![元块米])\\p{L}))',
      'gmu',
    ),
    (_, place, text) => (/\d ?$/u.test(text.slice(place - 2, place)) ? '各' : '='),
  ],
  // 红的号各5, 牛的号一个5块, 蛇的号除了02
  [/(?<=[红蓝绿金木水火土波])的号?各/gu, (each) => '各'.padEnd(each.length)],
  [new RegExp(`(?<=[${ZODIAC_TEXT}])(?:的(?=号[，,]?一个)|的号(?=除|不要|去掉))`, 'gu'), blanks],
  // 33这个号100, 03 15 27这几个一共200
  [/(?<=(?:^|[，,。；;])\s?\d\d?)[ ，,]?这个号码?/gmu, (number) => '号'.padEnd(number.length)],
  [/(?<=\d\d) ?这几个号?码?(?=一?共)/gu, (those) => '全部'.padEnd(those.length)],
  // 红波，10蚊一只, 平特鸡狗50一只
  [
    new RegExp(
      `(?<=[波单双数号\\d][，, ]?(?<![\\d${NUMERALS}])${SUM}[元块]|(?:平特|特肖)[${ZODIAC_TEXT}、，, ]{1,24}${SUM}[元块]?)一只(?!\\p{L})`,
      'gu',
    ),
    () => '一个',
  ],
  // 兔5块1个
  [new RegExp(`(?<=[${ZODIAC_TEXT}]\\d{1,4}[元块])1(?=个(?![\\p{L}\\d]))`, 'gu'), () => '一'],
  // 20蚊一粒：09 21 33, 05 17 29，10块一个, 05 17 20/个, 家肖5块1个, 木5/码. But behind 05 17 20一个 the next line may hold the price.
  [
    new RegExp(
      `(?<=^|[\\s，,、.；;${ZODIAC_TEXT}]|${END_OF_SET})(?:(?<![${ZODIAC_TEXT}])${SUM}[元块米文]钱?|(?<=${END_OF_SET})\\d{1,4}|[1-4]?5|[1-4]0|[5-9]\\d|[1-9]\\d{2,3})(?:[一每/]个号?|/码|(?<=[元块])1个)的?(?=\\s*(?:$|[:：，,。；;])| [红蓝绿大小单双])(?!\\n\\d+[元块米]?$)`,
      'gmu',
    ),
    (price) => `每个${price.replace(/.(?:个号?|码)的?$/u, '')}`.padEnd(price.length),
  ],
  // 那先买50的：香港平特兔50, 20块的：05 17各20: the price is told once more.
  [
    new RegExp(
      `(?:那?${PRICE_WORDS})?(?<!\\d)([1-9]\\d{1,4})[元块]?的[:：，,](?=(?:[^\\d\\n，,。；;]{2,12}|[\\d .,，、]{2,99}各)\\1[元块]?\\s*(?:$|[，,。；;]))`,
      'gmu',
    ),
    blanks,
  ],
  // 全部猴各5, 5元的：全部猴
  [new RegExp(`全部(?=[${ZODIAC_TEXT}]{1,12}号?(?:[各每]|\\s*$))(?<!特肖?..)`, 'gmu'), () => '所有'],
  // 5块每个10 12, 20块各05 17, 20块的：05 33 41, 打10块的有02 14, 打50的就一个，33
  [
    new RegExp(
      `(?<=(?:^|[。；;]|[^\\d号尾波数${ZODIAC_TEXT}][，,]|[各每=]\\d{1,6}[，,]|[，,](?=${PRICE_VERB}\\d+[元块米]?的))\\s?)(?:(?:那?${PRICE_WORDS})?(?!0)${SUM}[元块米文]钱?|${PRICE_WORDS}[1-9]\\d{0,4}0(?=的)|[1-9]\\d{0,4}0(?=的[:：]))(?:[一每]个号?的?|各|的(?:只?有|[就只是]{0,2}(?:一个[，,]?)?))[:：]?(?=\\s?(?:\\d\\d?(?![\\d\\p{L}](?<![号和跟与及]))|(?<=[有是][:：]?)平特|所有))`,
      'gmu',
    ),
    (price) => `各${PRICE.exec(price)?.[0]}：`.slice(0, price.length).padEnd(price.length),
  ],
  // 平特蛇，来一百, 蛇鸡二连肖，来五十, 二连肖虎狗又五十. But 今天杀鸡，要一百 plays nothing.
  [
    new RegExp(`(?<=(?:${SIGNS_PLAYED}|连[肖尾]|平特|特肖) ?)(?:[，,] ?${PRICE_WORDS}|又)(?=\\s?${HIGH_STAKE})`, 'gu'),
    blanks,
  ],
  // 平特蛇打一百, 平特狗我也一百, 平特鸡买8 05各5, 虎——100元, 平特兔兔100: nothing needs to lead to the price. But behind 红波各5， the 也 of 蓝波也5 may mean each.
  [
    new RegExp(
      `(?<=${END_OF_BET}\\s{0,2})(?<!各\\d{1,4}[元块米]?[，, ]{1,2}(?:.波|[${ZODIAC_TEXT}]{1,3})\\s{0,2}(?=也))(?:[，,] ?我?也[是跟]?|${PRICE_WORDS}|${DASH}|\\p{L}(?<=特肖?\\1(.)))(?=\\s?(?:${STAKE}|[1-9]${UNCOUNTED}))`,
      'gu',
    ),
    blanks,
  ],
  // 05 17来100, 11我也要，50, 05 17 +50, and 08 19 41，买20 above 33 44各10: the 20 opens no list.
  [
    new RegExp(
      `(?<=(?<![\\d各])\\d{1,2} ?号? ?|(?<![\\d各每=${ZODIAC_TEXT}] ?)\\d{1,2}[，,] ?(?=也|${PRICE_VERB}\\s?${HIGH_STAKE})|(?:\\d[ .,，、-]{1,2}\\d{1,2}|\\d ?号)[，,] ?)(?:(?<!\\d)一个|${PRICE_WORDS}(?:[，,](?= ?${HIGH_STAKE}))?|(?<=号 ?)(?:${DASH}|=|[:：](?!\\s*\\n))|${PLUS})(?=\\s?(?:${STAKE}|[1-9](?=\\s*(?:$|[，,。；;]))))`,
      'gmu',
    ),
    (verb, place, text) => (/[，,]/u.test(text.slice(place - 2, place)) ? '各' : '买').padStart(verb.length),
  ],
  // 一个号60：08 18. But 一个20：30 may be a bet on 20.
  [
    new RegExp(`(?<=^|[。；;]\\s?)一(?=个号?${SUM}[元块米文]?[:：]\\s?\\d\\d(?:[ .，,、]\\d\\d){1,48}\\s*$)`, 'gmu'),
    () => '每',
  ],
  // 05 17 -> 各10
  [/[=-]>(?=\s?[\d各])/gu, () => '→ '],
  // 香港👆, ↑老澳 below their orders
  [
    new RegExp(`^(?:${ARROW_UP}${DRAW_SAID}|${DRAW_SAID}${ARROW_UP})(?=\\s*$)`, 'gmu'),
    (told) => {
      const draw = told.replace(/\P{Script=Han}/gu, '')
      return `${'以上'.slice(draw.length - told.length)}${draw}`
    },
  ],
  // 18→29, 平特兔→羊100: one in place of the other. But 01→10元 is a price.
  [new RegExp(`→(?=\\s?(?:[${ZODIAC_TEXT}]|\\d{1,2}(?![\\d元块米文])(?<![5-9]\\d)))`, 'gu'), () => '改'],
  // 05 17每个码10, 每个号码20元
  [/(?<=[每各]个)(?:号码|码)/gu, (number) => '号'.padEnd(number.length)],
  // 序号 号码 金额 above 1 05 10 and 2 17 20
  [
    /^序号[ /|，,]*号码.*(?:\n *\d{1,2}[ /|，,]+\d\d[ /|，,]+\d{1,6}[元块]? *$)+/gmu,
    (table) =>
      table
        .replaceAll('|', ' ')
        .replace(/^序号(.*?)号码/u, '号码$1  ')
        .replace(/(?<=\n *)\d{1,2}(?!\d)/gu, blanks),
  ],
  // 号码 金额 above the rows of a table, 生肖 金额 below 平特
  [/(?<![码中肖]\s*)^号码[\s/|，,]*(?:金额|下注|价格?|米数)(?=\s*\n)/gmu, (head) => '特码'.padEnd(head.length)],
  [/^(?:号码|生肖)[\s/|，,]*金额(?=\s*\n)/gmu, blanks],
  // 还有05。17。29。各10, 12各20 05。18/22。31特串各10, 46。22/29。18
  [
    /(?<=(?:^|[\n，,；;：:码港澳]|(?<![\d号都] ?)[有来加买要]|[各每=]\d{1,6}[元块米]?[。 ])\s?)(?:\d{1,2}(?:[。.，,、/]\d{1,2}){1,48}。?(?=号?\s?(?:[各每]|特串|[二三]中))|\d{1,2}。[\d。]{1,48}\/[\d。]{1,48}。\d{1,2}(?=\s*$))/gmu,
    // 01.02.03。04.05.06三中三各10 holds two groups.
    (numbers) => (numbers.includes('.') ? numbers : numbers.replaceAll('。', '.')),
  ],
  // 05门，12门 各10元, 6门/08/12门。各10元
  [
    /(?:(?<!\d)(?:[0-4]\d门?|[6-9]门)[\s，,、.。;；/]{0,3}){2,48}(?:每门|(?=[各每]|一个\d))/gu,
    (numbers) => (/门.*门/su.test(numbers) ? numbers.replaceAll('门', '号').replace(/[。/]/gu, '，') : numbers),
  ],
  // 兰大各10, 兰波双各5, 篮波10元一个. But 篮球 is none.
  [/[兰篮](?=[波色大小单双红绿]{0,4}[数号]?[\s,，、]{0,3}(?:[各每]|\d{1,6}[元块米]?一个))/gu, () => '蓝'],
  // 05号和17号各10, 三和五各二十, 08搭19各10, 27同个39各10. But 05 17同一个价 tells their price.
  [
    new RegExp(`(?<=[\\d${ONE_TO_NINE}十][号尾头]?)${AND}个?(?=\\s?(?!一个|.{1,4}哪)[\\d${ONE_TO_NINE}十])`, 'gu'),
    (and) => '、'.padEnd(and.length),
  ],
  // 08还有20各10, 08 12号还有20各10. But in 05 10还有20各10 the 10 may be a price.
  [
    /(?<=(?:^|[，,。；;：:我写要])\s?(?:\d\d号?[ .,，、]{1,2}){0,9}(?:\d\d号|0\d|[1-4][1-46-9])) ?还有(?= ?\d\d(?:号?[ .,，、]{1,2}\d\d){0,9}号?[，,]? ?[各每])/gmu,
    (and) => '、'.padEnd(and.length),
  ],
  // 三中三一组 09 18 27 30元, 第一组：05 16各10, 平特买一个羊30, 再来一个平特蛇50, 来一个鸡100: it counts the orders, and prices nothing.
  [
    new RegExp(
      `第[${ONE_TO_NINE}1-9](?:[组注个单份批]|(?=[，,、:：]))(?=[\\s:：，,、]{0,3}(?:\\d{1,2}(?:[\\s.,，、-]+\\d|号?\\s?[各每=])|${PLAY_OR_SIGN}))` +
        `|(?<=(?:平特|特肖)(?:[嘛呢啊]?[，,] ?)?(?:${PRICE_VERB})?)\\s?(?:[一两三四五六]只|一?条|一个|的?那个)(?=[\\s:：，,]{0,2}[${ZODIAC_TEXT}])|(?<=平特)一(?=尾[\\s:：]{1,3}\\d(?:[ .、，,]?\\d){0,9}尾)|(?<![\\d${NUMERALS}])(?:1?\\d|[${ONE_TO_NINE}两十几]{1,2})[只个](?=平特|特肖)|(?<=中[二三四]|不中|特[串肖码]|平[特码]|连[肖尾])(?:也?[要来买])?\\s?[一1几][组注个单份][，,]?(?=(?:[\\s:：]{1,3}|(?<=[，,]))\\d{1,2}[\\s.,，、-]{1,3}\\d|${PLAY_OR_SIGN})`,
      'gu',
    ),
    blanks,
  ],
  // 平特鼠、平特牛各50, 平特鼠平特牛，都50: the title is said twice.
  [
    new RegExp(
      `${TITLE}${SIGNS}(?:[ 、，,+和跟与及同]{0,2}\\1${SIGNS}){1,12}(?=[\\s，,]{0,2}(?:各(?!位)|每|都是?\\s?[\\d${NUMERALS}]))`,
      'gu',
    ),
    (list) => list.replace(/(?<=.)(?:平特|特[肖码])/gsu, '  ').replace(/[+和跟与及同]/gu, '、'),
  ],
  // 2🀄2, 三 🀄️ 三, 三中3, and 三种三 05 16 27 as typed by voice
  [
    /(?:(?<![一二三四五六七八九十])[二三]|(?<![\d.])[23])\s?(?:[中种钟重终宗忠仲众衷]|🀄\uFE0F?)\s?(?:[二三]|[23](?!\d))(?=[\s\d:：，,、.。复胆拖各每组买来]|$)/gu,
    (play) => (/^[2二]/u.test(play) ? '二中' : '三中').concat(/[2二]$/u.test(play) ? '二' : '三').padEnd(play.length),
  ],
  // 买五十块平特龙
  [new RegExp(`(?<![^\\s，,。；;！!我])${PRICE_VERB}(?=${SUM}[元块]钱?的?\\s?(?:平特|特[肖码]|\\d))`, 'gu'), blanks],
  // 用20买38, 转账50买38, 昨天赢的50买38, 剩的10块38: where the money comes from says nothing of the bet.
  [
    /(?<=^|[\s，,。；;])[^\d\s，,。；;不别没]{0,4}(?:[用拿]|红包|转账?|(?:[找剩赢]|(?<![其当])中)的?)\d{1,6}(?:[元块]钱?[全都]?[买押打下]?|[全都]?[买押打下])(?=\s?(?:特码)?\d\d?号?[吧了]?\s*(?:$|[，,。；;！!]))/gmu,
    (said) => `${/\d+/u.exec(said)?.[0]}元`.padStart(said.length),
  ],
  // 那50买平特猪, 100买05, 五十块的特肖狗, 100块买05, 剩的20全买41: the price opens the order.
  [
    new RegExp(
      `(?<=(?<![\\d号尾波数单双大小${ZODIAC_TEXT}${NUMERALS}各每=特])${SUM})(?:(?:[元块米]钱?)?[全都]?(?:买|的[:：]?)(?=\\s?${SIGNS_OF_PLAY})|(?:[元块米]钱?[全都]?|全|(?<=(?<!\\d ?)${HIGH_STAKE}))买(?=\\s?(?:特码)?\\d))`,
      'gmu',
    ),
    (words) => '元'.padEnd(words.length),
  ],
  [new RegExp(`(?<=(?:^|[，,。；;])\\s?(?:[5-9]\\d|[1-9]\\d{2,5}))[^\\S\\n](?=${SIGNS_OF_PLAY})`, 'gmu'), () => '元'],
  // 14，50。26，50。02，20: behind a number with its price the others have theirs.
  [
    /(?<![\d.，,、]\s?)(?:0[1-9]|[1-4]\d)，(?:[5-9]\d|[1-9]\d{2,4})(?:[。；;]\s?(?:0[1-9]|[1-4]\d)，\d{1,4}[05]){1,48}(?![\d.、，,号各每]| ?\d)/gu,
    (pairs) => pairs.replaceAll('，', '='),
  ],
  // 05 17 29/20=60, 三中三复式 05 17 29 33/10=40: each price, and what they come to
  [
    /(?<!\d)\d\d(?:[ .,，、-]{1,2}\d\d){0,48} ?\/ ?\d{1,5} ?= ?\d{1,6}(?=[元块]?\s*(?:$|[，,。；;]))/gmu,
    (priced, place, text) => {
      const [sum = 0, stake = 0, ...played] = priced.match(/\d+/gu)?.map(Number).reverse() ?? []
      const isSystem = text.slice(Math.max(0, place - 4), place).includes('复')
      const isSum = stake * played.length === sum || (isSystem && sum % stake === 0)
      return isSum ? priced.replace('/', '各').replace('=', '共') : priced
    },
  ],
  // 05 17各10,200转你了: the comma parts what is paid from the price.
  [new RegExp(`(?<=\\d\\d),(?=\\d{3}[元块]?(?:${PAID_OR_THANKS}|[已先都]?[欠付]))`, 'gu'), () => '，'],
  // 收下红包 and 烟25一包 above 合单100: neither packs it.
  [/[红面钱一]包(?=\s)/gu, (pack) => (pack === '一包' ? '一盒' : '东西')],
  // 08-10字 20-5字: read from a picture, 元 becomes 字.
  [/(?<=\d-\d{1,4})字(?=\s[\d-]{1,7}字)|(?<=\d-\d{1,4}字\s[\d-]{1,7})字/gu, () => '元'],
  // 01各10一个号12-30: 各 has told it already, so the next bet begins.
  [/(?<=[各每]\d{1,6}[元块米]?)[一每]个[号数码]?(?=\s?\d{1,2}\s?[-/~～—–－#=])/gu, (each) => '，'.padEnd(each.length)],
  // 50块钱, 50元正
  [/(?<=\d\d)钱(?!\p{L})|(?<=[元块米])钱|(?<=[元圆块] ?)[正整](?![个理数体天])/gu, () => ' '],
  // 特肖狗，金额30元；尾数7的号码，每个2元
  [/(?<=[，,] ?)金额[:：]?(?=\d{1,6}[元块])|(?<=尾数\d)的号码/gu, blanks],
  // 五码不中05 17 29 33 41, 5个不中. But 买了五个不中 complains.
  [/(?<=(?:[五六七八九十]|(?<!\d)(?:[5-9]|1[0-2])) ?)(?:[码只粒]|个[号数码]?)(?=不中\s?[\d各每:：复])/gu, blanks],
  // 子鼠丑牛各5, 寅虎，卯兔各5: each sign with its branch
  [
    /子(?=鼠)|丑(?=牛)|寅(?=虎)|卯(?=兔)|辰(?=龙)|巳(?=蛇)|(?<![上中下])午(?=马)|未(?=羊)|申(?=猴)|酉(?=鸡)|戌(?=狗)|亥(?=猪)/gu,
    blanks,
  ],
  // 3z3 05 17 29, 2lx鸡狗, 5bz: plays by their sounds, like szs
  [
    /(?<![a-z\d.])(?:[23]z[23]|[2-5]l[xw]|[5-9]bz)(?![a-z\d])/giu,
    (play) => play.replace(/\d/gu, (digit) => 'esswlqbj'.charAt(Number(digit) - 2)),
  ],
  // 三肖连 牛虎兔50, 尾连3尾8尾50
  [
    new RegExp(`(?<=[二两三四五])([肖尾])连(?=[\\s:：]{0,2}[${ZODIAC_TEXT}\\d])`, 'gu'),
    (play) => `连${play.charAt(0)}`,
  ],
  [/(?<![\p{L}\d])尾连(?=\s?\d尾)/gu, () => '连尾'],
  // 鼠牛相连各50, 平特鼠牛虎三个连50, 平特鼠牛虎全中50
  [
    new RegExp(`(?<=[${ZODIAC_TEXT}]{2} ?)(?:[二两三四五]个连|相连|(?:全|同时|一起)中)(?=\\s?各?\\d)`, 'gu'),
    (linked) => '连肖'.padEnd(linked.length),
  ],
  // 五不出05 17 29 41 08各50, 不中五个 05 17 29 41 08 100元
  [/(?<=[五六七八九十])不出(?=[\s:：]{0,2}\d\d)/gu, () => '不中'],
  [/不中[五六七八九十]个(?=[\s:：]{0,2}\d\d)/gu, (play) => `${play.charAt(2)}不中 `],
  // 05 17各50块8 19 33各10: nobody adds eight tenths to so much, so the next list begins.
  [/(?<=[各每=]\p{L}?\d{2,4})[元块](?=[1-9](?:[ .,，、]{1,2}\d\d?){1,48}号?[，,]?\s?[各每])/gu, () => '，'],
  // 05 17各1块5, 每个1块半, 各8块8, 平特鸡8块8狗6块6. In 05 17各1块5 29各10 the number 5 would be 05.
  [
    new RegExp(
      `(?<=(?:[\\d号尾波${ZODIAC_TEXT}][\\s，,]{0,2}[各每]\\p{L}?|${SIGNS_PLAYED}) ?\\d{1,3}) ?块 ?(?:[5半](?=\\s*(?:$|[，,。；;！!](?!\\s?\\d(?!\\d))))|[1-9]毛?(?=\\s*(?:$|[，,。；;！!](?!\\s?\\d)|[${ZODIAC_TEXT}]\\d)|(?<=(?<!\\d)0[1-9][^\\d\\n][^块\\n]{0,60}块.毛?) \\d\\d(?!\\d)))`,
      'gmu',
    ),
    (part) => `.${Number.parseInt(part.replace(/\D+/u, ''), 10) || 5}`.padEnd(part.length),
  ],
  // 05 17各3百08 19各2百, 05 1百17 2百: the price ends where the next number begins. But 1百20 may be 120.
  [
    /(?:(?<=(?:^|[百千])\d\d) )?[1-9][百千](?=(?:0[1-9]|[1-4][1-9]|[1-4]0(?=\s?[各每=号]))(?!\d|[元块米]))/gmu,
    (price) => price.replace(' ', '=').replace(/\d/u, (digit) => ONE_TO_NINE.charAt(Number(digit) - 1)),
  ],
  // 38 50转你了, 鸡50已转, 44 100谢谢老板: what closes a whole bet stands apart from it.
  [
    new RegExp(
      `(?<=(?:^|[，,。；;])\\s?(?:(?:0[1-9]|[1-4]\\d)=|[${ZODIAC_TEXT}]|[大小单双]数)[1-9]\\d{0,4}[05][元块]?)${PAID_OR_THANKS}`,
      'gmu',
    ),
    blanks,
  ],
  // 马会 05各10, 香港赛马会, 买港马
  [/(?:香港赛?|(?<=^|[\s，,。；;]))马会(?=[\s:：\d]|$)|(?<=[买玩])港马/gu, (name) => '香港'.padEnd(name.length)],
  // 香港也要，香港 04号30, 看清楚：香港！香港！平特蛇50
  [
    /(?<=^\s?|[，,。：:！!]\s?)(?<draw>香港|[新老]澳)(?:[的也再还来要买写打有一点下个]{1,6}[ ，,]{1,3}|[，,！!] ?)(?=\k<draw>)/gmu,
    blanks,
  ],
  // 特码10元的：01 07 19, 三中三20一组的：02 14 26, 平特50：鼠 兔 羊
  [
    new RegExp(
      `(?<=${PLAY_NAME}\\s?${SUM}[元块米]?(?:一[个组])?)的(?=[:：])|(?<=${SUM}[元块米]?一[个组])的(?=${PLAY_NAME})|(?<=(?:平特|特肖)\\d{2,6})[:：](?=[${ZODIAC_TEXT} 、，,]+$)`,
      'gmu',
    ),
    (_, place, text) => (/\d/u.test(text.charAt(place - 1)) ? '元' : ' '),
  ],
  // 港的 11 12各20, 老的05 17各10, 平特的8尾100, 老澳的吧 双数各1, 鸡50香港的, 鸡50，买老的, 平特鸡50，另外香港，平特狗50. But 香港的 alone may speak of the orders above.
  [
    new RegExp(
      `(?<=(?:^|[\\s，,。；;买报写])(?:${DRAW_SAID}|[新老]|平特))(?<!^(?:香港|[新老]澳门?)(?=的吧?$))(?:的|[这那]边)(?=吧?[\\s,，。；;:：]|${BEGINNING_OF_ORDER}|$)` +
        `|(?<=\\d[元块]?[，,]?[买写下打投是]?(?:${DRAW_SAID}|[新老]))的(?!(?!吧)[\\p{L}\\d])` +
        `|(?<=(?:再来|另外|还有|接着|然后|最后)${DRAW_SAID})[，,](?=\\s?\\S)`,
      'gmu',
    ),
    blanks,
  ],
  [/(?<=\d[元块]?[，,]?)[买写下打投是](?=(?:香港|[新老]澳|[新老港] )(?![\p{L}\d]))/gu, () => ' '],
  // 这几只号一只五块：06 18, 08 19 2条各10, 12只：08 19
  [
    /(?<=[几两三四五六七八九十\d每])(?:只(?=号)|[只支枝颗条枚位样种款](?=[\s，,]{0,2}[各每])(?<=\d[\s.,，、号共]{1,4}[两三四五六七八九十\d]{1,3}.)|[只支枝颗条枚](?=[:：，,\s]{0,2}\d\d[\s.,，、]{1,2}\d\d)(?<=(?:^|[\s，,。；;码港澳式中买要打写来晚])[两三四五六七八九十\d]{1,3}.))/gmu,
    () => '个',
  ],
  // 特码 above 01 20, 13 20, 香港, 11 30 and 23 30: below the next draw, too, each row is a number and its price.
  [
    new RegExp(
      `^特码[:：]? ?\\n(?:(?:(?:0[1-9]|[1-4]\\d)[ =][1-9]\\d{0,3}[05]|[一总合]?[共计]\\d+|${DRAW_SAID}) ?(?:\\n|$)){3,99}(?!\\n*[\\d各每])`,
      'gmu',
    ),
    (table) => (/\p{L}\n\d/u.test(table.slice(4)) ? table.replace(/(?<=^\d\d) (?=\d+ ?$)/gmu, '=') : table),
  ],
  // 平特鸡 above 香港50
  [
    new RegExp(
      `(?<=(?:平特|特肖|[二三四五]连肖?)[${ZODIAC_TEXT}，、 ]{1,24})\\n(?=${DRAW_SAID} ?[1-9]\\d{0,5}[元块]?\\s*$)`,
      'gmu',
    ),
    blanks,
  ],
  // 特马23，50块, 特马33买50块, 特马 04 16各15, 特马15，27，39各10. But 特马30买50 may play the 马.
  [
    new RegExp(
      `(?<=(?<!平)特)马(?=(?:买个?|(?![1-4][05]))(?:0[1-9]|[1-4]\\d)(?:买|号?[，,] ?)${STAKE}[元块]?(?:[\\s，,。]|$)| ?\\d{1,2}号买?${STAKE}[元块]?(?:[\\s，,。]|$)|[ :：]{0,2}(?![1-4][05](?!([ .、，,-])\\d\\d\\1\\d\\d))(?:0[1-9]|[1-4]\\d)(?:[ .、，,-]{1,2}\\d\\d?){0,48}号?[ ，,]?[各每])`,
      'gmu',
    ),
    () => '码',
  ],
  // 每组20，5组100: what they come to
  [/(?<=[各每]组?\d{1,4}[元块米]?)[，, ](?=\d{1,2}组\d{1,6}[元块米]?\s*(?:$|[，,。；;]))/gmu, () => '共'],
  // 12码120 below 鼠牛虎各10: so many numbers come to so much. But 33码50元 may play the 33.
  [
    /(?<=^ ?)[1-9]\d?(?:码共?\d{1,6}[元块]?|个共?\d{1,6})(?=[元块]?\s*$)/gmu,
    (told, place, text) => {
      const [count = 0, sum = 0] = told.match(/\d+/gu)?.map(Number) ?? []
      const isCost = new RegExp(`[各每号]${sum / count}(?!\\d)`, 'u').test(text.slice(Math.max(0, place - 500), place))
      return (isCost ? `共${sum}` : told.replace(/[元块]/u, '')).padEnd(told.length)
    },
  ],
  // 共5个25元 below its rows
  [/(?<=^[一总]?共)\d{1,2}个(?=\d{1,6}[元块米]?\s*$)/gmu, blanks],
  // 今晚大单： and 大单来了 above its rows
  [
    /大(?=单(?:[:：][^\S\n]*\n|来[了啦][，,。！!]{0,3})\s*(?:[平特](?![码肖特]?\s*[各每])|\d\d?[\s.,，、]{1,2}\d|[二三四五六][连中不]))/gu,
    () => '的',
  ],
  // 平得鸡100, 拼特鸡100, 狗100，平的
  [
    new RegExp(
      `(?<![不水公太和])(?:平[得德的忒]|[拼评凭瓶苹屏萍频贫品坪聘]特)(?=[\\s，,:：]?[${ZODIAC_TEXT}]|(?<=[${ZODIAC_TEXT}]..)\\s?[各每\\d]|(?<=\\d[元块]?[，, ]..)\\s*$)`,
      'gu',
    ),
    () => '平特',
  ],
  // 平特免50，03 27各10
  [new RegExp(`(?<=平特|特肖)免(?=\\s?(?:[\\d各每]|[${ZODIAC_TEXT}]))`, 'gu'), () => '兔'],
  // 每样50：平特鸡、狗, 每条10，05 17
  [
    new RegExp(
      `(?<=(?:^|[。；;])\\s?每)[只样条种款](?=${SUM}[元块]?[:：，, ]\\s?(?:\\d\\d(?![\\d\\p{L}])|平特|特[肖码]))`,
      'gmu',
    ),
    () => '个',
  ],
  // 05 17每样10, 05 29，一注十块, 红波每样10. 鸡狗每只50 and 鸡狗都50 may price the signs.
  [
    new RegExp(
      `(?<=[每一])(?:[支枝颗]|[只样条种款](?<=(?:${PRICED}|波|平特|特肖)[，,]?\\s?..)|注(?<=(?:^|[。；;:：])\\s?\\d\\d?(?:[\\s.，,、]{1,2}\\d\\d?){0,48}号?[，,]?\\s?..))(?=${PRICE_VERB}?\\s?${STAKE})`,
      'gmu',
    ),
    () => '个',
  ],
  // 05 17各买10, 17 29一样来二十
  [new RegExp(`(?<=各|[每一]个号?)${PRICE_VERB}(?=[\\s:：]{0,2}[\\d${NUMERALS}])`, 'gu'), blanks],
  // 05 17，都是10, 平特鸡狗两个都50, 平特：猪，牛分别10. But 05 17分别10、20 tells two prices, and in 05 17都20 22各10 the 20 may be played.
  [
    new RegExp(
      `(?<=(?<![各每=${ZODIAC_TEXT}]\\d{0,5})${PRICED}|[${ZODIAC_TEXT}][，,、 ]{0,2}这?[二两三四五六七八九十]个|(?:(?:[\\s.、号]|还有|\\d\\d *[，,])\\d{1,2} *号?|${SIGNS_PLAYED})[，,] ?|(?:平特|特肖)[，,]? ?)(?:都是?|均|一律|一样|通通|统统|全[部都]|个个|只只|号号)(?=\\s?(?:\\d{1,2}${UNCOUNTED}|${STAKE})(?:[元块]|(?![号点月日年个]|[ 、.]\\d)))|` +
        `(?<=${PRICED})(?:各自|分别)(?=\\s?${STAKE}(?![元块]?[\\s,，、.和/]{0,2}\\d(?!\\d?(?: \\d\\d)*\\s?[各=])))`,
      'gu',
    ),
    (each) => '各'.padEnd(each.length),
  ],
  // 05各10 20:12 above 06各10 20:13: when each was sent
  [
    /(?<=[\p{L}=] ?\d{1,5}[元块]? )(?:([12]\d):\d\d(?= ?\n.{1,80} \1:\d\d ?$)|(?<=([12]\d):\d\d ?\n.{1,80})\2:\d\d(?= ?$))/gmu,
    blanks,
  ],
  // 05.06¥30, 04💰20, 24 36 each 10, 鸡 ¥30
  [/(?<=\d)(?:[¥￥💰💵]| ?each ?)(?=\d)/giu, (sign) => '各'.padEnd(sign.length)],
  [/(?:[¥￥]|HK\$)\d{1,6}(?!\.?\d)/giu, (price) => `${price.replace(/\D+/u, '')}元`.padEnd(price.length)],
]
