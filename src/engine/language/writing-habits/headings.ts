import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { PERSON, SURNAME } from '../leads'
import { matching } from '../source-text'
import { LINKS, OF_ORDERING } from '../talk-words'
import { PLAY_BEGINS, PLAY_NAME, WHOLE_SET } from '../written-plays'
import { NUMERALS, PRICE_VERB, SUM } from '../written-prices'
import { blanks, type WritingHabit } from './writing-habit'

/** 以下, 来几个 */
const OPENS_ROWS = `(?:今[晚天]|[以如]下|下面|随便|${PRICE_VERB}|[我要再]|[几两三四五六七八九十][个注]|几组)`
/** 稳的, 加单, 最后一组, 走起. But 太贵了, 收吗 and 特码吧 speak of the play, and 特码单 may play the odd ones. */
const SAID_OF_ROWS = `(?:(?<=[加补一跟这])单|(?![都全以上前单了太很贵亏赢赔收在去到看变号码数没吗呢吧两二三四五六七八九十哥姐叔姨嫂伯])[冲${OF_ORDERING}${LINKS}])`

/** 二全中 is a play that nobody can read, and the rows below 连肖 tell how many signs it links. */
const TITLE = `(?:${PLAY_NAME}|[二三四]全中|连[肖尾])`
const SHORT_TITLE = `(?:[新老港]|${TITLE})`
const PLAYED = `(?:${PLAY_NAME}|平[码尾])`
const BRACKETED = `(?:${TITLE}|[新老港](?=. *$))`
const TITLE_OR_OTHER = new RegExp(`${TITLE}|${DRAW_SAID}|(.)`, 'gu')

const TARGET = `(?:\\d\\d(?![\\d元块])|[${ZODIAC_TEXT}])`
const BET = `(?:${TARGET}|${TITLE}|${WHOLE_SET}|\\d[头尾])`
/** A line, or what stands behind its sender. */
const LINE = '^(?:[^\\d\\n:：]{1,8}[:：] ?)?'
const ROW = `[ :：]{0,2}${TARGET}(?:[ .,，、-]{0,2}${TARGET}){0,48} *`
const LISTED = `\\n *${TARGET}(?:[ .,，、。；;/+-]{0,2}${TARGET}){0,48}。? *$`
const HOLDS_GROUP = new RegExp(`${TARGET}[^。]{0,2}${TARGET}`, 'u')
/** What 小会20 says: one bet, which comes to another sum. */
const BET_OF_PERSON = matching('u')`
  ^\D+(\d+)[:：，, ] ?(?:平特|特[肖码])?((?:${TARGET}[ .,，、]{0,2}){1,48})[各每=]?(\d+)[元块]?\s*$
`
const DATE = '(?:[1-9]|1[0-2])[./月-](?:0?[1-9]|[12]\\d|3[01])[日号]?'
const TIME_OF_DRAW = '(?:[89]|2[0-2])(?:[:：][0-5]\\d|点(?:半|[0-5]\\d分|(?!\\d)))'

/** Titles above the rows of orders, and what stands below them. */
export const HEADINGS: readonly WritingHabit[] = [
  // ------ below 香港, 老澳——, *特码*, 【老】, 港↓, 香港9:30 above its orders: when it is drawn. But 老澳11:50 is a bet. 【6/12 新澳】, —— 6.12 ——,
  // （1）05各10（2）17各20, 1: 05各10 2: 17各20, （1）05 各50 where no （2） follows, 第一部分 特码, P1 新澳, 连肖 above - 二连肖 鸡狗50, 香港如下： and 香港补几个 above 05 17各20, 特码 above →07/10元, 特码A：05 17各10, 独胆49 500元, 老澳单, 香港3注, 都是10块一个 above 06 18, 全部各10：06 18
  matching('gmu')`
    ^ *[\p{Pd}_━─]{3,}(?= *$)|(?<=${LINE})- (?=${BET})
    |→(?= ?${TARGET})(?<=(?:(?<![^])|^(?:[^\d\n]*|→.*)\n)→)
    |(?<=^[①-⑩]? {0,20}[*♦=<(（\p{Pd}]{0,9} ?(?:${DRAW_SAID}|${SHORT_TITLE})) ?[\p{Pd}━─*♦=>)）↓]{1,9}(?= *$)
    |(?<=^[①-⑩]? {0,20})[【[](?=${BRACKETED}[】\]](?! ?\d\d[:：]))|(?<=^[①-⑩]? {0,20}[【[]${BRACKETED})[】\]](?! ?\d\d[:：])
    |(?<=^[①-⑩]? {0,20})[*♦=<(（\p{Pd}]{1,9}(?= ?(?:${DRAW_SAID}|${SHORT_TITLE}) ?[*♦=>)）\p{Pd}]{1,9} *$)
    |(?<=(?<!${TIME_OF_DRAW}\s*)^${DRAW_SAID})(?:今晚|晚上?|${TIME_OF_DRAW}|1?\d月\d\d?[日号]?|开奖(?=[:：]? *\n.*[各每=]\d)){1,4}(?=[:：]? *\n(?!.*(?:[:：]\d\d|点半?) *$)\D*\d)
    |(?<=^${DRAW_SAID})${OPENS_ROWS}{1,4}(?=[:：]? *\n *${BET}.*\d)
    |^(?:[\p{Pd}━─]{1,9} ?${DATE} ?[\p{Pd}━─]{1,9}|日期[:：] ?${DATE}|期[数号][:：] ?\d{3,7}期?)(?= *$)
    |(?<=^[【[])${DATE} ?(?=${DRAW_SAID}[】\]] *$)|^${DATE} (?=${DRAW_SAID} *\n *${TITLE})
    |(?<=${LINE})[(（](?:1[)）](?= ?${BET})(?!.*\n\s*[(（]2)|(?=[1-9][)）] ?${BET}))
    |(?<=${LINE})(?:[[【]1[\]】]|(?:订?单)?1[:：])(?= ?${BET}.*[\d元块][ ，,；;]{0,2}(?:[[【]2[\]】]|(?:订?单)?2[:：]))
    |(?=[(（[【订单2-9])(?<=${LINE}(?:[(（[【]1[)）\]】]|(?:订?单)?1[:：]).{1,200}[\d元块][ ，,；;]{0,2})(?:[(（[【][2-9][)）\]】]|(?<=[ ，,；;])(?:订?单)?[2-9][:：])(?= ?${BET})
    |(?<=^(?:\p{L}[到了录下] )?)(?:第[一二三四五六]部分|P[1-9]) ?(?=${DRAW_SAID}|${TITLE})|^序号 *玩法[^\d\n]*(?= *$)
    |^独胆(?=[:： ]?\d\d[ =各]{1,2}\d+[元块]?$)|^不中(?=[:：* ]*\n[- ]*[五六七八九十]不中)|^连(?:[肖尾](?=[:：* ]*\n[- ]*[二三四五]连[肖尾])|(?= [${ZODIAC_TEXT}]{2,5} ?[二三四五]连肖))|(?<=^${PLAY_NAME})[A-Z](?=[:：])
    |(?<=(?<![^])|:\d\d *\n) ?(?:(?:[以如]下|下面)的?)?(?:[都全]部?是?|统一|一律)(?=(?:各\d{1,6}[元块]?|\d{1,6}[元块]?一[个组])[:：，,\s]+(?:${TARGET}|[二三四]中))
    |(?<=^\s?${DRAW_SAID}彩?)(?:的?单子?)?(?:[（(]?共?\d{1,2}[注单条笔组][）)]?)?(?=[:：]?\s*$)
  `,
  // 特码（香港） above 10元档：03 09
  [
    new RegExp(`^ *(${PLAY_NAME}) ?[（(](${DRAW_SAID})[）)](?= *$)`, 'gmu'),
    (heading, play, draw) => `${draw}${play}`.padStart(heading.length),
  ],
  // 香港特码 above 平特鸡50 names only the draw of what follows.
  new RegExp(`(?<=^ *${DRAW_SAID} ?)特码(?=[:：]? *\\n *(?!特码)${PLAY_NAME})`, 'gmu'),
  // 特码部分：16 28 40各10, 平特专区：鸡50, 生肖类 above 平特：虎50, 平特汇总 above 鸡 - 80元, 特码 10元档：02 14
  matching('gmu')`
    ^(?:生肖|连码)[类区](?=[:： ]*\n)|(?<=^ ?${TITLE})(?:(?:部分|汇总|清单|明细|[类区])(?=[:：\s\d])|(?:专?[区场栏类]|系列|套餐)(?=[:：]))|(?<=^ ?${PLAY_NAME} ?${SUM}[元块])的?档(?=[:：])
  `,
  // 05 17各10，下一个打香港，鸡50: then for that draw
  [
    new RegExp(
      `(?<=\\d[元块]?[，,\\n] ?)(?:[下后]面|下|还有)[这那]?一?[个单注条]?的?[打买写是]?(?<=..)(?=${DRAW_SAID}(?!的?[，,\\n].{1,99}[，,\\n].{0,99}\\d)的?[，,:：\\s]{1,3}\\D{0,9}\\d)`,
      'gu',
    ),
    (lead) => '然后'.padStart(lead.length),
  ],
  // 特码→ 05 17 →各20, 平特→牛→150
  [new RegExp(`^ *${PLAY_NAME} ?→[^→\\n]+→(?= ?各?\\d)`, 'gmu'), (list) => list.replaceAll('→', ' ')],
  // 包家禽：100, 包蓝波×100
  /(?<=包(?:[红蓝绿][波大小单双]?|[大小单双]数?|家禽|野兽) ?)[:：x→](?= ?\d)/gu,
  // 二中二一组20, 二中二（5一组）, 20一个 45 46, 三个号，10块一个：07 08 09 and 平尾100一个：3.5 price their rows, 每组10 also 03。35 and 05 17 29。08 19 31 below it.
  [
    matching('gmu')`
      (?<=^ *|${PLAY_NAME} ?|平尾 ?|${DRAW_SAID} ?|个(?:号码?|数)?[，, ])
      [（(]?(?:[各每]个?号?\d{1,6}[元块米]?|[每一]组\d{1,6}[元块米]?|\d{1,6}[元块米]?[每一][组个])[）)]?
      (?=(?:[:：]| *\n|(?<=尾 ?\d{1,6}一个) |(?<=(?:(?<![^])|:\d\d *\n)\d{1,6}一个) (?=\d\d(?: \d\d)+\s*$))\s?[\d${ZODIAC_TEXT}])(?:[:：]? *(?:${LISTED})+)?
    `,
    (rows) =>
      rows
        .replace(/^.*(?:组|一个).*/u, (price) =>
          `每${/[组个]/u.exec(price)}${/\d+[元块米]?/u.exec(price)}`.padEnd(price.length),
        )
        .replace(/^.*。.+$/gmu, (row) => row.replace(/。(?! *$)/gu, HOLDS_GROUP.test(row) ? '；' : ' ')),
  ],
  // 二中二 07 19 above 二中二 19 31 and 以上两组各80, 平特鸡 above 平特狗 and 各50: each row names the play of all.
  [
    matching('gmu')`
      ^ *(${PLAY_NAME})${ROW}(?:\n\1${ROW}){1,50}(?=\n(?:(?:以上|全部)?(?:[两三四五六七八九2-9][组注个条])?[各每]|都是?\d))
    `,
    (rows, play) => rows.replaceAll(`\n${play}`, (named) => `\n${blanks(named.slice(1))}`),
  ],
  // 特码(30)： and 特码20元： above or before what comes to so much
  [
    matching('gmu')`
      (?<=^ *${PLAY_NAME})(?:[(（]${SUM}[元块]?[)）]|共?${SUM}[元块]|共${SUM})
      (?:[:：](?= *\n)|(?=[:：] *\S))
      (?=[:：]?\s*[\d${ZODIAC_TEXT}][^各每=\n]*(?:[各每=]|(?<=[${ZODIAC_TEXT}]))\d)
    `,
    (sum) => `共${sum.replace(/[()（）共元块:：]/gu, '')}`,
  ],
  // 老王70：05 17各10，平特鸡50 and 小李20元：08 19: what his bets come to, or the price of each. But 小会20：平特狗50 comes from 小会20, and the 40 of 老张 40 05 17各20 may be played.
  [
    new RegExp(`^${PERSON}(?:\\d{0,4}[05][元块]?[:：]| \\d*0[，, ]).*[各每=${ZODIAC_TEXT}] ?\\d.*`, 'gmu'),
    (row) => {
      const [, sum, list, price] = BET_OF_PERSON.exec(row) ?? []
      const isSum = Number(sum) === Number(price) * (list?.match(/\d\d|\p{L}/gu)?.length ?? 0)
      if (/^\p{L}+ /u.test(row)) return isSum ? row.replace(/(?<=\d)\D/u, '或') : row
      return list && !isSum ? row : row.replace(/^\D+/u, (name) => '共'.padStart(name.length))
    },
  ],
  new RegExp(`^(?:${PERSON}|${SURNAME}\\p{Script=Han}) ?(?=\\d+[元块][:：])`, 'gmu'),
  // 老陈：20的：08 29，10的：05 11, 50块：平特鼠 平特牛: the price that heads a list. But below 10的：05 17 a line of numbers may go on with it.
  [
    matching('gmu')`
      (?<![\d.${NUMERALS}${ZODIAC_TEXT}]|[各每共费价]\p{L}{0,2})(?:${SUM}[元块米]钱?|[1-9]\d{0,3}[05]|5)
      (?:
        的[:：] ?\d\d(?!\d)(?:[ .,，、-]{1,2}\d\d(?!\d|[元块米]?钱?的)){0,48}
        |的?[:：] ?(?:平[特尾]|特肖)(?:[ 、，,]?(?:平[特尾]|特肖)?(?:[${ZODIAC_TEXT}]|(?<![${ZODIAC_TEXT}])\d尾?(?!\d))){1,12}
      )
      (?=号?\s*(?:$|[。；;]|[，, ] ?${SUM}[元块米]?钱?的[:：]))(?!\s*\n[\d .,，、-]+$)
    `,
    (priced) => priced.replace(/^(.+?)[元块米]?钱?的?[:：] ?(.+)/u, '$2各$1'),
  ],
  // 红：01 07各20 above 蓝：03 09各10: what colour they have. 甲：平特鸡50 above 乙：05 17各10, below their sender
  [
    matching('gmu')`
      ^(?:[红蓝绿][:：] ?\d.*(?:\n|$)){2,3}
      |(?<=^(?!.*(?:[天日午]|星期|周.|晚上|凌晨) ?\d?\d:)\p{L}.{0,40} \d?\d:\d\d ?\n)
       [甲A一][:：].+(?:\n[乙丙丁戊B-E二三四五][:：].+)+
    `,
    (rows) => rows.replace(/^.[:：]/gmu, blanks),
  ],
  // 大伯今天要的： and 惜娥那份： tell for whom the order is that was passed on.
  matching('gmu')`
    ^(?:${PERSON}(?:今[晚天](?:的|要的)?|[那这]边)|(?!${TITLE}|${DRAW_SAID}|[${ZODIAC_TEXT}]{2})[^\P{Script=Han}明昨上下]{2,4}那份)
    [:：](?=\s*[\d${ZODIAC_TEXT}平特包二三四五六七八九])
  `,
  // 平特来几个, 以下三中三, 老澳买几个特码, 二中二这些, 平特单子, 特码单, 五不中稳的, 加单三中三 above their rows
  [
    matching('gmu')`
      ^(?:${OPENS_ROWS}|${SAID_OF_ROWS}){0,4}(?:${DRAW_SAID})?${OPENS_ROWS}{0,4}${TITLE}
      (?:
        ${OPENS_ROWS}|[这那]?(?:些|几[个组注])
        |的?单(?:子|(?=[:：]? *\n *[\d${ZODIAC_TEXT}]))
        | ?${SAID_OF_ROWS}
      ){0,4}
      (?=[:：]? *\n\s*(?!${TITLE})\S)
    `,
    (heading) => heading.replace(TITLE_OR_OTHER, (known, other) => (other ? ' ' : known)),
  ],
  // （以上平特） below 鼠=100 and 牛=50: not only the last is played so.
  [
    new RegExp(`(?<=\\n)[（(【[](?:以上|[上前]面)${PLAY_NAME}[)）】\\]](?= *$)`, 'gmu'),
    (said) => said.replace(/\P{L}/gu, ' '),
  ],
  // 鸡狗各50块钱平特, and 鸡狗各50平特 二连30, where the second play opens an order of its own
  [
    matching('gu')`
      (?<=[各每=${ZODIAC_TEXT}]${SUM}[元块])钱(${PLAYED}(?:一肖)?)(?![\d${ZODIAC_TEXT}])
      |(?<=[各每=${ZODIAC_TEXT}]${SUM}[元块]? ?${PLAYED}) (?=${PLAYED}(?:复.)? ?[各每]?[\d${ZODIAC_TEXT}])
    `,
    (_, play) => (play ? `${play} ` : '，'),
  ],
  ...playBehind(`(?:[${ZODIAC_TEXT}][、 ]?){1,6}`, '平特(?:一?肖)?|特肖|[二三四五]连肖'),
  ...playBehind('(?:\\d尾[、 ]?){1,5}', '平特尾?|平尾|[二三四五]连尾'),
  ...playBehind('\\d\\d(?:[ .,，、-]\\d\\d){1,9}(?= ?(?:[各每=]|\\d+[元块]))', `(?:${PLAY_BEGINS})[二三]?`),
  ...playBehind('\\d\\d(?:[ .,，、-]\\d\\d){0,9}(?= ?[各每=])', '独平|平码'),
  // 以上平特, 上面二中二 and 这些是二中二 below their orders, 香港同号
  [
    matching('gmu')`
      (?<=\n\s?(?:以上)?)(?:以上|[上前]面|这些|全部)(?:的?[都全]?部?[是买打])?(?=[买打写]?的?${PLAY_NAME}[肖尾]?\s*$)
    `,
    (said) => '都是'.padStart(said.length),
  ],
  [new RegExp(`(?<=${DRAW_SAID}[:：]?\\s?)同号(?=\\s*(?:$|[，,。；;\\n]))`, 'gu'), () => '同样'],
  // 特码头：4头各10, 特:红单各5
  [
    /(?<=^|[:：] ?)特(?:码?(?:[头尾]数?|单双|大小|五行|波色|半波)(?=[:：])|[:：](?= ?[红蓝绿大小单双]))/gmu,
    () => '特码',
  ],
  // 特码 above 01 20, 13 20, 香港, 11 30 and 23 30: below the next draw, too, each row is a number and its price.
  [
    matching('gmu')`
      ^特码[:：]? ?\n
      (?:(?:(?:[1-9][.．、] ?)?(?:0[1-9]|[1-4]\d)[ =][1-9]\d{0,3}[05]|[一总合]?[共计]\d+|${DRAW_SAID}) ?(?:\n|$)){3,99}
      (?!\n*[\d各每])
    `,
    (table) =>
      /\p{L}\n\d|^\d\D.*=/mu.test(table.slice(3))
        ? table.replace(/(?<=^(?:\d\D{1,2})?\d\d) (?=\d+ ?$)/gmu, '=')
        : table,
  ],
  // 二中二 above 05 17 50 and 06 18 30: behind whole groups that no 50 can join, each row has its price. So it has behind dots: 05.17 20.
  [
    matching('gmu')`
      ^(?:(?:二中二|特串)[:：]? *\n(?:[①-⑩]? *\d\d[ .]\d\d \d*[05] *(?:\n|$)){2,48}
      |三中[三二][:：]? *\n(?:[①-⑩]? *\d\d[ .]\d\d[ .]\d\d \d*[05] *(?:\n|$)){2,48}
      |特码[:：]? *\n(?:[①-⑩]? *\d\d(?:\.\d\d)+ \d*[05] *(?:\n|$)){2,48})
      (?![\d各每])
    `,
    (rows) => (/^特码| (?:[5-9]\d|\d{3,}) *$/mu.test(rows) ? rows.replace(/ (?=\d+ *$)/gmu, '=') : rows),
  ],
  // 10个号，每个号20： above so many numbers
  [
    /^(?:[一总]?共)?(\d{1,2})个[号码][，, ]{0,2}(?:[每一]个|各)[号码]?(?=\d{1,4}[元块]?[:：]\s*\d\d[ .,，、-])/gmu,
    (each, count) => `${count}个号各`.padStart(each.length),
  ],
  // 平特鸡 above 香港50
  matching('gmu')`
    (?<=(?:平特|特肖|[二三四五]连肖?)[${ZODIAC_TEXT}，、 ]{1,24})\n(?=${DRAW_SAID} ?[1-9]\d{0,5}[元块]?\s*$)
  `,
  // 05各10 20:12 above 06各10 20:13: when each was sent
  /(?<=[\p{L}=] ?\d{1,5}[元块]? )(?:([12]\d):\d\d(?= ?\n.{1,80} \1:\d\d ?$)|(?<=([12]\d):\d\d ?\n.{1,80})\2:\d\d(?= ?$))/gmu,
  // So does 05各10 20:13 anywhere below 阿强 20:11. But 老王88 20:13 is a sender, and 20:15 may be a stake.
  matching('gmu')`
    (?<=(?:[各每=号]|平特[${ZODIAC_TEXT}]) ?\d{1,5}[元块]? )
    (?<=([12]\d):\d\d ?\n(?:.{1,80}\n){1,9}.{1,80})
    \1:\d[1-46-9](?= ?$)
  `,
]

/**
 * 虎50 鸡50 平特, 鸡50狗30都平特，05各10: the play of all stands behind them. Only on a line of its own it rules other lines, too, as in
 * 05 17各50 above 08 19各30 and 香港二中二, whatever their draws: 老澳鸡30 above 香港狗30 and 平特. But it may head what stands below it.
 */
function playBehind(list: string, plays: string): readonly WritingHabit[] {
  const isOfNumbers = !plays.includes('平特')
  const lists = new RegExp(list, 'gu')
  const bet = `${list}[ .]?[各每=]?\\d{1,6}[元块]?`
  // The 平特 of 鸡20，狗10，平特，猴50 may rule either.
  const behind = isOfNumbers
    ? ''
    : `(?!(?<=\\d[元块]?[^\\d\\p{L}]{0,2}${list}\\d+[元块]?[^\\d\\p{L}]{0,2}..[，,]) ?${list}\\d+(?![\\d元块]*[平特]))| (?:\\d\\d(?!\\d)|\\d头|${WHOLE_SET}|[${ZODIAC_TEXT}]{1,5}(?:.连|[各每][号数]|各?\\d+[元块]?[平特]))`
  const below = isOfNumbers
    ? `(?:[^\\d\\n共计]{0,4}\\d+[元块]?[:：]? *\\n)?(?!.*(?:${TITLE}|[共计])).*\\d\\d(?:[ .,，、/-]{1,2}\\d\\d${plays.includes('平码') ? '|[各每=]' : ''})`
    : `(?!.*(?:${TITLE}|[共计]))(?:[各每]|.*(?:[${ZODIAC_TEXT}]|\\d尾)(?=.*\\n?.*\\d))`
  return [
    { blank: isOfNumbers ? '\\s' : '\\s/|+\\-', line: '(?<=\\n *)[(（]?', draw: `(?:${DRAW_SAID}[:： ]{0,2}\\n? *)?` },
    { blank: isOfNumbers ? ' ' : ' /|+\\-', line: '[(（]?', draw: '' },
  ].map(({ blank, line, draw }) => {
    const further = `(?:[${blank}，,、；;。]{0,2}${draw}${bet}${draw && `(?:${DRAW_SAID}(?= *\\n))?`})`
    const bets = isOfNumbers ? `${draw}${bet}(?:${further}+|(?=\\s?${DRAW_SAID}))` : `${draw}${bet}${further}*`
    return [
      matching('gmu')`
        (?<=
          ^(?:(?!${TITLE}|${DRAW_SAID})[^\d\n，,。${ZODIAC_TEXT}]{1,8}[，, ]?|[【(（]?\d{1,2}[】)）.、]|[①-⑩])? ?
          |[各每号]\d{1,6}[元块]?[ ，,；;。]|[^特码肖尾][:：]|[^\d元块][。！!]
        )
        (?<!${bet}[${blank}，,；;。]{1,3})(?= *${draw}${list})(?:(?<!${TITLE}.*\n *)|(?=.*(?:${plays}))) *
        (${bets}[${blank}，,、；;。]{0,2}${line}(?:${DRAW_SAID} ?)?)(?:以上)?(?:[都全拢尽]部?(?:是|(?<=[\d元块].|全)[买打写]了?)?|[我就要]{0,2}[买打写要做下押按算是就] ?)?(${plays})
        (?= *(?:${DRAW_SAID})?[)）的]?[哈哦噢喔啊呀嘛哟咯啦嘞]{0,2}(?:$| *(?:谢|辛苦|麻烦)|[，,。；;]${behind}))(?!\s*\n\s*${below})
      `,
      (said, bets, play) => {
        // In 鸡狗各50，猪100平特 it may be only the last, and 05 17各10 above is too short for 三中三.
        const isOfLast =
          /[各；;。]/u.test(said) &&
          /\d[元块]?[^\d元块尾].*\d[元块]?[(（]?$/su.test(`${bets}`) &&
          said.includes(`${bets}${play}`)
        const size = '二三四五六七八九'.indexOf(`${play}`.charAt(0)) + 2
        const fits = `${bets}`.match(lists)?.every((listed) => (listed.match(/\d\d|\p{L}/gu)?.length ?? 0) >= size)
        return isOfLast || !fits ? said : `${bets}`.replace(/^(.*\S)(\s*)$/su, `${play}$2$1`)
      },
    ]
  })
}
