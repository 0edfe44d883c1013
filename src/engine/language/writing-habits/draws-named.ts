import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { PERSON } from '../leads'
import { matching } from '../source-text'
import { EARLIER } from '../sums-told'
import { PLAY_BEGINS, PLAY_NAME } from '../written-plays'
import { NUMERALS, PRICE_VERB } from '../written-prices'
import { blanks, type WritingHabit } from './writing-habit'

const BEGINNING_OF_ORDER = `[\\d${ZODIAC_TEXT}平特包大小单双红蓝绿二三四五六七八九]`
const INNER_DRAW = /(?:香港|[新老]?澳门|[新老]澳)(?=.)/gu
/** As one of several that stand together. */
const LISTED_DRAW = '(?:[新老](?:澳门?)?|(?<![新老])澳门?|香港?|(?<!香)港)'
const NAMES_DRAW = new RegExp(DRAW_SAID, 'u')
const LIST_AND_DRAW = `([\\d${ZODIAC_TEXT}][\\d${ZODIAC_TEXT}尾 .、-]{0,60}?)([ （(]{0,2})(${DRAW_SAID})([)）]?)`
const NOTHING = '(?:[—–－-]{1,3}|[无空]|没有?)'
const ARROW_UP = '[↑⬆👆☝]\\uFE0F?'

/** How a draw is named, and what leads from it to its orders. */
export const DRAWS_NAMED: readonly WritingHabit[] = [
  // XG, LAM and AM above their orders, 05 17各10 XG
  [
    /(?=[xla])(?<=^ *|\d[元块]?[ ，,]{1,2})(?:xg|lam|(?<=^ *)am)(?= *(?:$|[:：])| (?:\d\d[ .,，、号各=]|平特|特[码肖]))/gimu,
    (name) => (/^x/iu.test(name) ? '香港' : /^l/iu.test(name) ? '老澳' : '澳门'),
  ],
  // 老澳：— and 老澳： between 香港：05各10 and 新澳：07各10: nothing is played there.
  matching('gmu')`
    (?<![^\s，,。；;])${DRAW_SAID}[:：]
    (?:
      [ ]?${NOTHING}(?=[\s，,。；;]{1,3}${DRAW_SAID}|(?<=${DRAW_SAID}[^]{3,300}${DRAW_SAID}..?${NOTHING})\s*$)
      |(?= *\n *${DRAW_SAID}[:：]? ?[^\s:：].*\d)
    )
  `,
  // 两边都来。新澳平特兔50，香港平特兔50: what is for each draw is told behind it.
  matching('gu')`
    [两二2]边都?[来买打要写下玩][\s，,。！!:：]{1,2}
    (?=(?<first>${DRAW_SAID})[^港澳]{1,60}\d[元块]?[\s，,。；;]{1,2}(?!\k<first>)${DRAW_SAID}[^港澳]{1,60}\d)
  `,
  // 不买香港买老澳，05 17各10, but not below 香港05各10
  [matching('gu')`(?<=不[买打玩](?<gone>${DRAW_SAID}))[买打玩](?=${DRAW_SAID})(?<!\k<gone>[^]*\k<gone>.)`, () => '，'],
  // 鸡50/香港 05 17各10: for which of them is it? But in 鸡50/香港 狗50/老澳 each has its own behind it.
  [
    new RegExp(`(?<=[\\d元块十百])/(${DRAW_SAID})[ ，,](?=\\S)(?!.*/${DRAW_SAID}\\s*$)`, 'gmu'),
    (_, draw) => `，${draw}，`,
  ],
  // 05 17各10，同香港
  [new RegExp(`(?<=\\d[元块]?[\\s，,]{1,2})[同跟和](${DRAW_SAID})(?=\\s*$)`, 'gu'), (_, draw) => `${draw}同`],
  // 老和港05 17各10, 平特鸡50，新澳+港都要, 05 17各10，澳门和香港: a list is written with 、.
  [
    matching('gmu')`
      (?<=(?:^|[\P{L}晚买要写打下来和跟与及])${LISTED_DRAW} ?)(?:[和跟与及加同+&]|还有|以及)
      (?= ?${LISTED_DRAW}(?:$|[^\p{L}]|[和跟与及加同都各两三一也的买要打写下]|${BEGINNING_OF_ORDER}))
    `,
    () => '、',
  ],
  // 新澳 10 20 30各10，别写成老澳: the draw is told already. Nor is that of 老罗买香港，我买老澳，08各10 or 平时都打香港，今天打新澳 meant.
  matching('gmu')`
    (?<![帮替给])(?:${PERSON}|大家|别人|人家|群里|你们|[他她]们?|平[时常]|往常|以前|一直|${EARLIER}|(?<![^])(?=都))[也都爱在]{0,2}(?:[买玩打]|(?<=[们家人里]都?)写)的?${DRAW_SAID}的?多?[啊呀吧哈嘛了]?(?=[，, ]{0,2}那?(?:我|今|现在)[^\d，,]{0,4}${DRAW_SAID})|
    (?:[别莫]|不要?)[给帮]?我?[买打写报放下弄搞整]成?(?<draw>香港|[新老]?澳)门?[了啊哦]*(?=[\s，,。！!]|$)
    (?:
      (?=[^]*(?!\k<draw>)(?:香港|[新老]澳))
      |(?<=(?!\k<draw>)(?:香港|[新老]澳)[^]*)(?:(?=[^]*\d)|(?<=(?:香港|[新老]澳)[^]*\d[^]*|\d[^\n]*(?:香港|[新老]澳)[^\n]*))
    )
  `,
  // 香港不用，平特鸡50, 平特鸡50，香港今晚不来 and 28各20，老澳另外发: no bet is for that draw.
  [
    matching('gmu')`
      (?<=(?:^|[\s，,。]|\d[元块]?)(?:香港|[新老]澳门?)[就先的]?(?:今[晚天])?)
      (?:不[用来跟](?=[了啦哈吧]?(?:$|[\s，,。！!]))|(?:另外|单独|分开)(?=[发报写][给你了吧]{0,2}\s*$))
    `,
    (said) => (said.startsWith('不') ? '不买' : '等下'),
  ],
  // 三个彩都买 33各20, 三个盘各：05 17各10, 平特鸡50，三个都要, 三个都加平特龙50 below 香港 and 老澳: in each of them.
  [
    matching('gmu')`
      (?<!${DRAW_SAID}[ 、，,]?)
      (?:
        (?:[三3]个|全部|所有|每个)
        (?:彩种|彩(?![票金蛋民])|[边台](?![\d电机的])|盘口?(?=都[写买下打要]|各|同?一样|[:：]))
        |(?:[三3](?:[边彩盘场]|个?地方?)|每场)
         (?:都(?:要?[写买下打]|要)(?!(?!${BEGINNING_OF_ORDER})\p{L})|(?:各|同?一样)(?=[\s:：，,]))
        |(?<![^\s，,。])三个都[再也]?[加买打写](?=平特|${PLAY_BEGINS})(?<=(?:港[^]{0,99}老澳?|老澳?[^]{0,99}港)[^]{0,99})
        |(?<=^ ?${DRAW_SAID}? ?(?:平特|特肖)?(?:[${ZODIAC_TEXT}]{1,2}|\d\d(?:[ .,，、]\d\d)?) ?[各=]?\d+[元块]?[，, ]{1,2})[三3]个都[买打要](?=\s*(?:$|[，,。！]))
      )
    `,
    () => '新老港',
  ],
  // 都是香港的哈, 香港的，不是澳门的: the first is meant. But 刚才那个是老澳的，不是新澳 corrects.
  // 新澳和老澳各来一份：19 29各20, 新澳、老澳、香港三边都写：05各10, 港澳两边：05各10, 香港跟新澳一样：05各10, 新老都要，一样的：05各10, 新老各：11 23各5, 香港、新澳 各落 14 26 每个10. But 新老各：50 prices what stands above.
  matching('gu')`
    (?<=${LISTED_DRAW}[ 、，,]{0,2}${LISTED_DRAW})
    [ ]?的?(?:[两三双][边个])?
    (?:
      (?<=边)|[都全][给帮我]{0,2}(?:${PRICE_VERB}|要)?[上了]?(?:一份)?(?:[，,] ?[一同]样的?(?=[:：]))?
      |各
       (?:
         (?:${PRICE_VERB}|要)?一[份注]
         |[落买打下写]?(?=\s(?:\d\d[\s.,，、-]{0,2}){1,49}[各每])
         |(?=[:：]\s?(?:${PLAY_NAME}|[${ZODIAC_TEXT}]|(?:\d\d[\s.,，、-]{0,2}){1,49}[各每=]))
       )
      |(?=[，, ]?都?[同一]模?一?样)
    )
    (?:[，, ]?都?(?:一模一|[同一]{1,2})样的?(?=[\s:：，,]|$|各\d|${BEGINNING_OF_ORDER}))?
    (?=[\s:：，,]|$|各\d|${BEGINNING_OF_ORDER}\D|\d\d[^\d元块])
    |(?<=(?:${DRAW_SAID}|${PLAY_NAME}|平码)的)[哈哦噢喔啊呀嘛哟咯吧啦嘞]{1,2}(?![^\s，,。！!])
    |(?<=(?:^|[\n，,。]|\d[元块]?) ?[都全是]{0,2}${DRAW_SAID}的?[哈哦噢喔啊呀嘛哟]{0,2})
     [，, ]{1,2}不是${DRAW_SAID}的?[哈哦噢喔啊呀嘛哟]{0,2}(?![^\s，,。！!])
  `,
  // 平特猴30 还是香港的: without another draw above, nobody chooses.
  [
    new RegExp(`(?<=[\\d元块米十百千][\\s，,]{1,3})还是(?=${DRAW_SAID}的?[哈啊哦]?\\s*(?:$|[，,。！!]))`, 'gmu'),
    (still, place, text) => (NAMES_DRAW.test(text.slice(0, place)) ? still : blanks(still)),
  ],
  // 特码里面的15号和27号各20, 香港里面的33号
  new RegExp(`(?<=特码|${DRAW_SAID})里[面边头]?的(?=\\s?\\d)`, 'gu'),
  // 平特鸡100 港澳都买
  [/(?<=\d[元块]?[\s，,]{1,2})港澳(?!门)/gu, () => '港新'],
  // 05香港10，澳门20
  [
    /(?<=(?<!(?:中[二三]|不中|串)\s*\n)^\d\d号?)(?:香港|澳门)[1-9]\d*[，,、 ](?:香港|澳门)[1-9]\d*(?=\s*$)/gmu,
    (stakes) => stakes.replace('香港', '港各').replace('澳门', '新各'),
  ],
  // 平特鸡50香港的话平特狗50: the draw belongs to what stands behind it.
  [new RegExp(`${DRAW_SAID}的话(?=${BEGINNING_OF_ORDER})`, 'gu'), (draw) => draw.slice(0, -2).padStart(draw.length)],
  // 05 17各10元香港17号50元老澳: where the last draw closes its order, the others do, too.
  [
    new RegExp(`^(?:[^\\n港澳]*\\d[元块]?${DRAW_SAID}){2,9}(?=\\s*(?:$|[，,。！!]\\D*$))`, 'gmu'),
    (orders) => orders.replace(INNER_DRAW, (draw) => `${draw.replace('香', '').charAt(0)}，`.padEnd(draw.length)),
  ],
  // 鸡狗 香港 above 猪牛 老澳 and 各20: each draw closes its own list.
  [
    new RegExp(`(?<=^|[\\s:：]|平特)(?:${LIST_AND_DRAW}(?:[，,] ?|\\s*\\n)){2,9}(?=[各每])`, 'gmu'),
    (lists) => lists.replace(new RegExp(LIST_AND_DRAW, 'gu'), `$3$2$1$4`).replace(/[()（）]/gu, ' '),
  ],
  // 05 17 above 香港各10, and 08 20 above 老澳各5
  [
    new RegExp(
      `^(?:[\\d${ZODIAC_TEXT}][\\d${ZODIAC_TEXT} .、-]{0,60}\\n${DRAW_SAID}各\\d{1,6}[元块]?(?:\\n|$)){2,9}`,
      'gmu',
    ),
    (rows) => rows.replace(new RegExp(`\\n(${DRAW_SAID})(?=各)`, 'gu'), '$1\n'),
  ],
  // 【香港】05 17各10【老澳】08 19各20
  [
    matching('gmu')`
      [【（(]${DRAW_SAID}[】）)](?=\s?[\d平特${ZODIAC_TEXT}])
      (?<=^[^\S\n]*(?:[【（(]${DRAW_SAID}[】）)][^\n]{1,200})?[【（(]${DRAW_SAID}.)
    `,
    (draw) => ` ${draw.slice(1, -1)} `,
  ],
  // 澳门老的 特肖鸡100, 澳门新：05 17各10. But 澳门老虎50 plays the 虎.
  [/澳门([新老])(?=的|[\s，,:：]|$|\d\d|[平特])/gmu, (draw) => `${draw.slice(-1)}澳门`],
  // 香港六合17 15各15 names the game, 香港六合鼠牛虎兔龙蛇50 six signs.
  new RegExp(`(?<=${DRAW_SAID})六合(?=[\\s:：]{0,3}(?:\\d|平特|特[码肖]|${PLAY_BEGINS}))`, 'gu'),
  // 平特鸡50（香港）05各10, 05 17各10（香港20）: the draw of what stands before it, and what that comes to
  [
    new RegExp(`(?<=\\d[元块]?)[（(【](${DRAW_SAID})(?:[)）】](?=\\s?\\S)|(\\d{1,6}[元块]?)[)）】])`, 'gu'),
    (told, draw, sum) => `${sum ? `共${sum}` : ''}${draw}，`.padStart(told.length),
  ],
  // 09/20（香港）, 05各30；17各30；（香港）, 05各10 在香港买, and （以上香港） below its orders
  [
    matching('gmu')`
      (?:(?<=\d[元块]?)[，,；;]? ?[（(【]在?|^[（(【](?:以上|[上前]面)[都全是]{0,2})${DRAW_SAID}[的买打写下]?[)）】](?=\s*$)
      |(?<=\d[元块]?[，, ]{0,2})在${DRAW_SAID}[买打写下](?=\s*(?:$|[，,。；;]))
    `,
    (told) => told.replace(/\P{L}|[在买打写下]/gu, blanks),
  ],
  // 老。澳08 19各10
  [/[新老][.。]澳门?/gu, (draw) => draw.replace(/[.。]/u, '')],
  // 两个澳门都要, 澳门两个都买
  [/(?<!第)[两二2]个澳门?|(?<!港[、和跟]?)澳门?[两二2][个边](?=都)/gu, () => '新老'],
  // 香港照打 18 42各100, 平特牛照打一百
  new RegExp(`(?<=${DRAW_SAID}|[${ZODIAC_TEXT}])照(?=[买写打下]\\s?[\\d${NUMERALS}])`, 'gu'),
  // 香港👆, ↑老澳 below their orders
  [
    new RegExp(`^(?:${ARROW_UP}${DRAW_SAID}|${DRAW_SAID}${ARROW_UP})(?=\\s*$)`, 'gmu'),
    (told) => {
      const draw = told.replace(/\P{Script=Han}/gu, '')
      return `${'以上'.slice(draw.length - told.length)}${draw}`
    },
  ],
  // 马会 05各10, 香港赛马会, 买港马
  [/(?:香港赛?|(?<=^|[\s，,。；;]))马会(?=[\s:：\d]|$)|(?<=[买玩])港马/gu, () => '香港'],
  // 香港也要，香港 04号30, 看清楚：香港！香港！平特蛇50, 我打香港这边，香港平特鸡50, 香港香港 平特鸡50
  /(?<=(?:^|[，,。：:！!])\s?[我今天晚打买玩]{0,5})(?<draw>香港|[新老]澳)(?:[的也再还来要买写打玩有一点下个注份那这边里我今晚呢]{1,9}[ ，,]{1,3}|[，,！!] ?|\k<draw>*)(?=\k<draw>)/gmu,
  // 港的 11 12各20, 老的05 17各10, 平特的8尾100, 平特一肖的那个鸡100, 老澳的吧 双数各1, 鸡50香港的, 鸡50，买老的, 打老的 05各10, 05各10 下在香港, 平特鸡50，另外香港，平特狗50, 香港也一样 平特鸡50. But 香港的 alone may speak of the orders above.
  matching('gmu')`
    (?<=(?:^|[\s，,。;；：:买要报写打下押投晚天])(?:${DRAW_SAID}|[新老]|${PLAY_NAME}|平码))
    (?<!(?:^(?:[^\d\n]*要)?(?:香港|[新老]澳门?)|[:：](?:香港|[新老]?澳门?))(?=的吧?$))
    (?:的|[这那][边头]的?)(?=也?[给帮]我|(?<=[边头])我?也[来买要](?:一?[个份注组]|${BEGINNING_OF_ORDER})|[吧啦哈哦呀嘛]?(?:[\s,，。；;:：]|$)|${BEGINNING_OF_ORDER})
    |(?<=\d[元块]?[，, ]?[买写下打投是要]?(?:${DRAW_SAID}|[新老]))的(?!(?!吧)[\p{L}\d])
    |(?<=平特一肖)的那个(?=[${ZODIAC_TEXT}])
    |(?<=(?:再来|另外|还有|接着|然后|最后)${DRAW_SAID})[，,](?=\s?\S)
    |(?<=^${DRAW_SAID})单(?=[，,:：])
    |[ ]?也?是?一样[:： ](?= ?(?<bet>(?:\d\d|${PLAY_NAME}).*))(?<=(?:(?<![^])|:\d\d *\n|\k<bet> *\n)${DRAW_SAID} ?也?是?一样.)
  `,
  /(?<=\d[元块]?[，,\s]?)[买写下打投放记是要][在到]?(?=(?:香港|[新老]澳|[新老港] )(?![\p{L}\d]))/gu,
]
