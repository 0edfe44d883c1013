import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { matching, pattern } from '../source-text'
import { PLAY_NAME } from '../written-plays'
import { NUMERALS, ONE_TO_NINE, PRICE_VERB, STAKE, SUM } from '../written-prices'
import { blanks, type WritingHabit } from './writing-habit'

const SIGN = `(?:[${ZODIAC_TEXT}]|\\d尾)`
const SIGNS = `\\s?(?:${SIGN}(?:[\\s、，,]?${SIGN}){0,11}|\\d\\d?号?)`
/** A title in front of its list. Behind a sign it closes an order, as in 鸡特肖50, and behind 50元 it has its price. */
const TITLE =
  `(?<![号尾${ZODIAC_TEXT}]\\s?|\\d\\s?(?=特码)|(?:^|[，,。；;\\n])\\s?\\d{1,6}[元块米]?钱?[买的]?\\s?)` +
  '(平[特尾]|(?<!平)特肖|特码)(?!(?<!码)\\s?\\d\\d|\\s?[5-9]\\d)'

/** 01,02,03/10, 29-41——20, 05.17（15）, （05+17）：100 */
const GROUP_AND_PRICE = pattern`
  ([（(]?\d\d(?:[ .,，、+-]{1,2}\d\d){1,11})
  ([ ]?(?:[/=]|[—–-]{2}|[（(]|[)）] ?(?:[/x:：买]|[—–-]{2})) ?)
  ([1-9]\d{0,5}[元块]?[)）]?)
`
const EACH_GROUP_AND_PRICE = new RegExp(GROUP_AND_PRICE, 'gu')
const PLAY_OF_GROUPS = '(?:[二三四]中[二三四]|特串)'
const JOINED = '\\d\\d(?:x\\d\\d){1,3}(?:[ ，,、]\\d\\d(?:x\\d\\d){1,3}){0,9}(?!\\d)'
const PRICE = ' ?[=各]? ?\\d{1,6}[元块]?(?:$|[\\s，,。；;])'

/** 37, 1.5 and 4尾9尾: one group of 连尾. In 1尾6尾 30 it has its price. */
const TAILS = '(?:[1-9]{2,5}|(?:\\d(?:\\.\\d){1,4}|(?:\\d尾){2,5})(?! ?\\d))'
const tailsInRows = (rows: string): string =>
  Array.from(rows.matchAll(/(?:\d[.尾]?)+/gu), ([tails]) => tails.replace(/\D/gu, ''))
    .join('，')
    .padEnd(rows.length)

/** How a play is named. */
export const PLAYS: readonly WritingHabit[] = [
  // 生肖龙平特100, 尾数 平特3尾50, 尾：6尾各5, 头：3头各2, 大小：大数各2, 波：蓝单各3, 不中：五不中 01 10 19 28 37 20元: the play or the tail says what is played.
  matching('gu')`
    (?<!\p{L})(?:生肖(?=[${ZODIAC_TEXT}]平特)|(?:生肖|尾数|(?<!\d)尾)(?=[ :：]{0,2}平(?:特|\d尾))|波色买(?<wave>.)[，,](?=包\k<wave>)|尾数?[:：](?= ?\d尾)|头[:：](?= ?\d头)|(?:单双|大小)[:： ](?= ?[单双大小]{1,2}数?[各每\d])|合数[:： ](?= ?合[单双大小])|[波色][:：](?= ?[红蓝绿])|不中[:：](?= ?[五六七八九十]不中))
  `,
  // 写个特肖，属兔的，二十块, 平特一肖，生肖是猪，五十元, 属鸡的50, 买属鸡的，平特50
  [
    matching('gmu')`
      (?<=(?:平特(?:一肖)?|特肖)[，, ]{0,2}|(?:^|[\s，,。；;])(?:今[晚天]|[^\d\s，,。；;不没别]{0,3}${PRICE_VERB}个?)?(?=属.的[，, ]?(?:平特(?! ?[${ZODIAC_TEXT}])|${STAKE})(?<!的[，, ]?\d*[1-46-9])))
      (?:属|生肖是)[${ZODIAC_TEXT}](?:的[，,]?)?
    `,
    (sign) => sign.replace(/属|生肖是|的[，,]?/gu, blanks),
  ],
  // 05x17 06x18 二中二各10, 特串05x17 50, 13x25 30元 below 二中二: beside such a play and its price, x joins a group. So it does in 05×17×29各10.
  [
    matching('gmu')`
      (?<![^\s，,。；;])${JOINED}(?= ?${PLAY_OF_GROUPS}${PRICE})
      |(?<=${PLAY_OF_GROUPS}[\s:：]{0,3}(?:${JOINED}${PRICE}\s?){0,9})${JOINED}(?=${PRICE})
      |(?<!\d)\d\d(?:[x×✕✖*]\d\d){2,48}(?=\s?[各每])
    `,
    (groups) => groups.replace(/[x×✕✖*]/gu, '-'),
  ],
  // In 05×17×29=10 and 05×10×2 nobody knows what the price is, as in 05x17x29=10.
  [/(?<![\d各每=])\d\d(?:[×✕✖]\d{1,6}){2,48}/gu, (chain) => chain.replace(/\D/gu, 'x')],
  // 平特一尾 9 200 as in 平特一肖 羊 200. But 平特一尾 50 plays the tail 1.
  [
    /(?<=平特)一尾(?=[ :：]{0,2}\d(?:[ ，,、]{1,2}\d){0,8}[ ，,]{0,2}(?:各|(?<=[ ，,])(?:\d\d|[二三四五六七八九]?十|.百))|[:：]? *\n.*\d尾)/gu,
    () => '尾 ',
  ],
  // 尾：3 5各100 below 平特, which is the title of signs as well
  [/(?<=平特[:：]?\s{1,2})尾[:：]?\d(?:[ .，,、]?\d){0,9}(?=各)/gu, (tails) => `${tails.slice(1)}尾`],
  // 平特每尾50：3.5.8, 平特每只50：鸡狗
  [/平[特尾]每尾(?=\s?\d)/gu, () => '平尾每个'],
  [/(?<=平特|特肖)每[只条样](?=\d{1,6}[元块]?[:：])/gu, () => '每个'],
  // 平特 1尾 100 2尾 50: each tail with its price
  [
    /(?<=平[特尾][:：\s]{0,3})(?:\d尾 [1-9]\d+[元块]?[ ，,]{1,2})+\d尾 (?=[1-9]\d)/gu,
    (tails) => tails.replace(/尾 /gu, '尾='),
  ],
  // 平尾：3=200 5=100, 三连尾358/100, 二连尾35 50，38 50, 二连尾14-50，25-100, 三连尾147一组20，258一组20, 三连尾(239) 100. But in 8=50 18=50
  // the 8 is a number, and the 40 of 6 40，2尾各15 may be played.
  [
    matching('gu')`
      (?<=[平特连]尾[:：\s]{0,3})
      (?:
        [（(]?(?:[1-9]\d{0,4}|\d(?:[.、]\d){0,4})[）)]?
        (?:(?:[=x]|(?<=\d\d[)）]?)各|[一每]组|(?<=[（(]\d[\d.、]{1,9}[)）]))[1-9]\d{0,5}|(?:[/ -]|(?<=\D\d)\n)[1-9]\d{0,4}0| [1-9]\d{0,5}(?=[元块]))[元块]?
        (?![\d.尾]|(?<![=/x各组)）-]\d{1,6}[元块]?|[元块]) \d|(?<=\s\d=\d{1,6}) \d\d=|[\s，,、；;]*(?:\d尾)?[各每])
        [，,、；;\s]{0,2}
      )+
    `,
    (rows) =>
      rows.replace(/[（(]?(\d(?:[.、]?\d)*)[）)]?(?:[=/x各\s-]|[一每]组|(?<=[)）]))(\d+)/gu, (row, tails, price) =>
        (tails + (tails.length > 1 ? '各' : '尾') + price).padStart(row.length),
      ),
  ],
  // 35/38/58 above 13/15 and 各100, and 45 above 5.8 and 23各20, below 二连尾
  [new RegExp(`(?<=连尾[:：\\s]{0,3})${TAILS}(?:[\\s/，,、]{1,4}${TAILS}){1,48}(?=\\s{0,3}各)`, 'gu'), tailsInRows],
  // 二连尾每组20 above 14, 2.5 and 4尾9尾, 三连尾一组20：147，258
  [
    matching('gmu')`
      (?<=连尾 ?)[（(]?(?:[每一]组|各)(\d{1,6})[元块]?[）)]?[:：\s]{1,3}(${TAILS}(?:[\s，,、]{1,2}${TAILS}){0,48})(?= *$)
    `,
    (_, price, tails) => `${tailsInRows(tails)}各${price}`,
  ],
  // 二连尾四六，三十块, 二连尾三五各20, 平特尾三，三十块
  [
    new RegExp(`(?<=[连平特]尾[:： ]?)[1-9${ONE_TO_NINE}]{1,5}(?:[，, ](?=${SUM}[元块])|(?=[各每]))`, 'gu'),
    (tails) => tails.replace(/\p{L}/gu, (tail) => `${ONE_TO_NINE.indexOf(tail) + 1}`).replace(/[，,]/u, ' '),
  ],
  // 四肖二连复式, as 四肖复式二连: so many signs, not a play of four.
  [/(?<=[三四五六七八九3-9]肖 ?)((?:[二三四五]连肖?){1,3})(复[式试])/gu, (_, linked, system) => `${system}${linked}`],
  // 我不跟龙，买鸡50
  [new RegExp(`(?<![跟选押投碰])不[跟选押投碰](?=${PLAY_NAME}|[${ZODIAC_TEXT}]|\\d\\d(?!\\d))`, 'gu'), () => '不买'],
  // 三中三 05 17 28，06 19 33各20 不用复式, 复式太贵: it is not played.
  /(?:不[用要打买是写]{0,2}|别[用打买写]?)复式|复式(?=太|不[打买要玩]|就?不[用必])/gu,
  // 二中二复式10 and 三中三复式5 below 05 17 29 06: it has its list, so that is the price.
  [
    matching('gmu')`
      (?<=^(?:(?:\d\d[ .,，、-]{0,2}){3,20}|[${ZODIAC_TEXT} 、，,]{3,24}) *\n(?:.{2,4}复[各式试]\d{1,6}[元块]? *\n){0,5}${PLAY_NAME})
      复[式试](?=\d{1,6}[元块]? *(?:\n\D|\s*(?![^])))
    `,
    () => '复各',
  ],
  // 特码05 17 29(50) 08 20(30), 二中二：02+11/20 11+29/20, 三中三01,02,03/10；04,05,06/10, 二中二29-41——20, 05.17（15） below 二中二, （05+17）：100 and
  // （46 43 39）买10: each group has its price. But in 05 17/28 19/20 the next group follows.
  [
    matching('gmu')`
      (?=[（(\d])(?<=(?:[二三]中[二三]|不中|特串|(?=特码[^\n]{0,200}[（(](?:[5-9]0|\d{3}))特码)[】\])）]?[:：]?\s{0,3})
      (?:${GROUP_AND_PRICE}(?:\s*[；;\n]\s*|[ ，,、]{1,2}(?=${GROUP_AND_PRICE}|[^\d\s])|(?= *$)))+
      (?!\s*[各每]|(?<=[ ，,、])\d)
    `,
    (rows) =>
      rows.replace(EACH_GROUP_AND_PRICE, (_, group, mark, price) =>
        `${group}${'='.padStart(mark.length)}${price}`.replace(/[（()）]/gu, ' '),
      ),
  ],
  // 尾数5平特300
  [/尾数\d(?=平特\s?\d)/gu, (tail) => ` ${tail.slice(-1)}尾`],
  // 二中二胆拖 12胆 05 23 34拖各10, 二中二胆拖 08胆，20 32 44拖，每组20, 二中二05胆17 28 39各10
  [
    /(?:(?<=中[二三]胆拖[ :：]{0,2}\d\d胆)[ ，,]|(?<=中[二三] ?\d\d)胆(?=\d\d\D))(?=\d\d)[\d .,，、]{2,99}(?:拖[ ，,]?)?(?=[各每])/gu,
    (dragged) => `拖${dragged.slice(1).replace('拖', ' ')}`,
  ],
  // 三肖各号8：猴鸡狗
  [new RegExp(`(?<![\\p{L}\\d])[${ONE_TO_NINE}两]肖(?=各[号数])`, 'gu'), () => '特码'],
  // 二连肖拖：狗拖鼠牛, 三连尾胆拖 1尾拖2尾3尾4尾: the list tells it, too.
  new RegExp(`(?<=连[肖尾])胆?拖(?=[\\s:：]*[\\d尾${ZODIAC_TEXT}]{1,12}拖)`, 'gu'),
  // 平特狗=50，平尾=1尾30, 三中三=02.14.38=20元
  [new RegExp(`(?<=平[特尾]|特[肖码]|连[肖尾]|中[二三]|不中)=(?=${SIGN}|\\d\\d[ .,，、/-]\\d\\d)`, 'gu'), () => '：'],
  // 【平】牛100, 【连】 above 虎猪 30
  [new RegExp(`[【[]([平连])[】\\]](?=\\s?[${ZODIAC_TEXT}])`, 'gu'), ([, play]) => (play === '平' ? '平特 ' : '连肖 ')],
  // 平特鸡50，鸡狗100块二连肖
  [
    new RegExp(`(?<!${SIGN})([${ZODIAC_TEXT}]{2,5}各?\\d{1,6}[元块]?)([二三四五]连肖)(?![^\\s，,。；;])`, 'gu'),
    (_, bet, play) => `${play}${bet}`,
  ],
  // 平特鸡50 连肖鸡狗20, 平：鸡50 连：鸡狗20, 连肖各100 above 蛇狗
  [
    matching('gmu')`
      (?<=\d[元块]? )连[肖:：](?= ?[${ZODIAC_TEXT}]{2} ?各?\d)
      |(?<=^ ?|${DRAW_SAID})连肖(?=[各每]组?\d{1,6}[元块]?[:：\s]{1,3}[${ZODIAC_TEXT}]{2}(?:[^${ZODIAC_TEXT}]|$))
    `,
    () => '二连',
  ],
  // 猪狗×50 below 连肖, 平特9尾*50
  [new RegExp(`(?<=(?:[${ZODIAC_TEXT}]{2}|[平连].{0,99}\\d尾) ?)x(?= ?[1-9]\\d*[05](?!\\d|尾))`, 'gu'), () => '='],
  // 特码马100, 特马100: the sign is played, and 马 has odds of its own. But 特码龙10各号 plays its numbers, and in 05各10特码 狗50平特 it closes an order.
  [
    matching('gu')`
      (?<!\d[元块]?(?=特码 .\d+[元块]?[平特]))特码(?=[:：]? ?[${ZODIAC_TEXT}] ?\d)(?!(?:[:：，,、 ]{0,2}[${ZODIAC_TEXT}] ?\d{1,6}[元块]?)+[ ，,]{0,2}[各每]个?[号数](?! ?\d))
    `,
    () => '特肖',
  ],
  /(?<!\p{L})特(?=马 ?(?:[5-9]\d|[1-9]\d{2,5})[元块]?(?:\s*$|[，,。；;]))/gmu,
  // 100包红波，50包蓝波
  [
    /(?<=^|[\s，,；;])([1-9]\d{1,5}[元块]?)包([红蓝绿]波?[大小单双]?|[大小单双]数?)(?=$|[\s，,；;。])/gmu,
    (_, price, set) => `包${set}${price}`,
  ],
  // 平（鸡50 狗50）
  [
    new RegExp(`(?<!\\p{L})([特平连]) ?[（(](?=[${ZODIAC_TEXT}\\d])([^\\n（()）]*)[）)]`, 'gu'),
    (_, title, bets) => `${title}：${bets}`,
  ],
  // 特：13=50, 平：05 17各10, 连：鸡猴50, 连 above 鸡猴50
  [
    new RegExp(`(?<=^|[\\s，,。；;港澳])(?:[特平][:：](?=\\s?\\d\\d)|连[:：\\n](?=\\s?[${ZODIAC_TEXT}]{2}))`, 'gu'),
    ([play = '']) => (play === '连' ? '连肖' : `${play}码`),
  ],
  // 二联肖鸡狗50, 3联尾, 二链肖鸡狗50
  [new RegExp(`(?<=[二三四五2-5])[联链恋练莲](?=[肖尾]|\\s?[${ZODIAC_TEXT}]{2})`, 'gu'), () => '连'],
  // 三中三05 17 28，06 18 30每注10, and rows of 05 17 28每注10 below 三中三
  [
    /(?<=(?:(?:[二三四]中[二三]|不中|特串)(?:[^各每元块\n]{1,99}|(?:[\d\s.,，、；;:：-]|[每一][注组]|[元块]){1,300})|连[肖尾][^\d各每\n]{1,40})[每一])注(?=\s?\d)/gu,
    () => '组',
  ],
  // 特码是02 14 26各10, 三中三同样两组 11 22 33，22 33 44各30, 平特就6尾50
  matching('gu')`
    (?<=平特|特[码肖]|[二三四五]连[肖尾]|[二三]中[二三])(?:是(?=\s?[\d${ZODIAC_TEXT}])|单(?=[买打押下]个?(?:[${ZODIAC_TEXT}]|\d\d?[^\d元块]))|同样(?=(?:[${ONE_TO_NINE}两]组)? ?\d\d[ .,，、]\d))
    |(?<=平特)(?:一尾[，, ]{1,2}就|[就只买要来]{1,2}个?)(?=\d尾)
  `,
  // 包肖：兔狗各50, 兔狗各50包肖, 兔狗包肖各50
  [
    matching('gmu')`
      (?<=^|[\s港澳，,。；;])包肖(?=[\s:：]{0,2}[${ZODIAC_TEXT}])|(?<=[各每]\d{1,6}[元块]?[，, ]?|^[${ZODIAC_TEXT}]{2,12} ?)包肖
    `,
    () => '特肖',
  ],
  // 平特兔狗2肖各50: the 2 counts them. 平特鸡狗猪肖各50 and 平特鸡/狗 每肖50 say the same.
  matching('gu')`
    (?<=(?:平特|特肖)[:： ]?(?:${SIGN}{2}(?=[2二两])|${SIGN}{3}(?=[3三])|${SIGN}{4}(?=[4四])))
    [2-4二三四两]肖(?=[各每])
    |(?<=平特[:： ]?${SIGN}{2,11})肖(?=[各每])
    |(?<=平特[:： ]{0,2}${SIGN}(?:[/-]${SIGN}){1,11} ?[各每])肖(?=\d)
  `,
  // 平特鼠、平特牛各50, 平尾2 平尾7各50, 平特鼠平特牛，都50, 各10，平特牛，平特羊: the title is said twice.
  [
    matching('gmu')`
      ${TITLE}${SIGNS}(?:[ 、，,+和跟与及同]{0,2}\1${SIGNS}){1,12}
      (?=
        [\s，,]{0,2}(?:各(?!位)|每|(?:都是?|一样|一家)\s?[\d${NUMERALS}])
        |\s*$(?<=^(?:各|每[个样])${SUM}[元块]?[:：，, ]{1,2}[^\d\n]{2,99})
      )
    `,
    (list) => list.replace(/(?<=.)(?:平[特尾]|特[肖码])/gsu, '  ').replace(/[+和跟与及同]/gu, '、'),
  ],
  // 2🀄2, 三 🀄️ 三, 三中3, and 三种三 05 16 27 as typed by voice
  [
    matching('gu')`
      (?:(?<![一二三四五六七八九十])[二三]|(?<![\d.])[23])\s?(?:[中种钟重终宗忠仲众衷]|🀄\uFE0F?)\s?
      (?:[二三]|[23](?!\d))(?=[\s\d:：，,、.。（(复胆拖各每组买来]|一组|$)
    `,
    (play) => (/^[2二]/u.test(play) ? '二中' : '三中').concat(/[2二]$/u.test(play) ? '二' : '三'),
  ],
  // 3z3 05 17 29, 2lx鸡狗, 5bz: plays by their sounds, like szs. tm05 17各10
  [
    /(?<![a-z\d.])(?:(?:[23]z[23]|[2-5]l[xw]|[5-9]bz)(?![a-z\d])|tm(?=\d\d))/giu,
    (play) => play.replace(/tm/iu, '特码').replace(/\d/gu, (digit) => 'esswlqbj'.charAt(Number(digit) - 2)),
  ],
  // 三肖连 牛虎兔50, 尾连3尾8尾50
  [
    new RegExp(
      `(?<=[二两三四五])[肖尾]连(?=的?[\\s:：，,]{0,2}[${ZODIAC_TEXT}\\d])|(?<![\\p{L}\\d])尾连(?=\\s?\\d尾)`,
      'gu',
    ),
    (play) => `连${play.charAt(0)}`,
  ],
  // 鼠牛相连各50, 平特鼠牛虎三个连50, 平特鼠牛虎全中50, 平特鼠牛各50，连着100
  [
    matching('gu')`
      (?<=[${ZODIAC_TEXT}]{2} ?)(?:[二两三四五]个连|相连|(?:全|同时|一起)中)(?=\s?各?\d)|(?<=[${ZODIAC_TEXT}\d] ?各\d+[元块]?[，, ]{1,2})连(?:着|起来)(?=\d)
    `,
    () => '连肖',
  ],
  // 五不出05 17 29 41 08各50, 不中五码 05 17 29 41 08 100元
  [/(?<=[五六七八九十])不出(?=[\s:：]{0,2}\d\d)/gu, () => '不中'],
  [/不中 ?([五六七八九十5-9])[个码](?=[\s:：]{0,2}\d\d)/gu, (_, count) => `${count}不中`],
]
