import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { matchesIn } from '../late-pattern'
import { PERSON, TOLD } from '../leads'
import { countWhile } from '../lists'
import { oncePerText } from '../once-per'
import { orderLeaningOf } from '../order-leaning'
import { matching } from '../source-text'
import { THINGS_OF_SIGNS, THINGS_WITH_NUMBERS } from '../talk-words'
import { PLAY_NAME } from '../written-plays'
import { HIGH_STAKE, NUMERALS, PRICE_VERB, PRICE_WORDS, STAKE, SUM } from '../written-prices'
import { blanks, type WritingHabit } from './writing-habit'

/** What stands behind it is a stake, or one more number of a list. */
const STAKE_OR_LIST = `(?:[\\d号尾头波数大小单双各每=${ZODIAC_TEXT}](?:${PRICE_VERB})? ?|\\d[.,，、:：]|(?:每|\\d一)个|共)`
const THINKING = '(?:(?:[嗯呃额啊诶哎欸唉对]|[那这]个)[，, ]{1,3})'
const NAMED = `(?:平特[${ZODIAC_TEXT}]|${PLAY_NAME}|连[肖尾]?|平码|${DRAW_SAID}|[${ZODIAC_TEXT}]|[0-4]?\\d(?!\\d))`
const PLAY_OR_DRAW = `(?:${PLAY_NAME}|平码|${DRAW_SAID})`
const DENIED = `不是${NAMED}[号哦啊哈 ]{0,2}`

export const WISH = `(?<!\\d号?)[买要选跟来]个?([${ZODIAC_TEXT}]|\\d\\d)`
/** 小马说他要买猪 may only tell of it. */
const WISH_TOLD = `(?:[阿小]\\p{L}|[^\\P{L}不别没如或改换退昨港澳平特连想算备${ZODIAC_TEXT}]){0,8}${WISH}`
const BET = `(?:0[1-9]|[1-4]\\d|(?<!\\d)\\d[尾头]|[红蓝绿]波|[大小单双]数|[${ZODIAC_TEXT}])`
const BETS = `${BET}(?:[号子]?[ .、和跟]{0,2}${BET}){0,19}[号子]?`
const AS_STAKE = `(?:[各每都=]|\\d一)个?号?(?:${PRICE_VERB})? ?`
const EACH_BET = new RegExp(`(?<!${AS_STAKE}\\d?|\\d(?=\\d))${BET}(?!(?<=\\d)[\\d元块米])`, 'gu')
const PRICED_BET = `(${BET})号?(?:${PRICE_VERB}|(?<=\\d号?)一个|[各=]|(?<=[${ZODIAC_TEXT}]))${SUM}[元块]?`
const EACH_PRICED_BET = new RegExp(PRICED_BET, 'gu')

const PAUSE = '，,。！!？?…:：'
const THOUGHT = /[别要][漏忘]|记得|重点|还是|哪个?好|要不要|想买|说|就/u
/** It has a price, a play or a draw, or is refused or put off. */
const SETTLED = '各每元块=改换撤删消退停等爆满百千昨明如港澳特肖码连串中'
const REFUSED = new RegExp(
  `(?:[${ZODIAC_TEXT}]|\\d\\d(?=号|\\D))[号就呢 ]{0,3}(?!${BET}(?!\\d))\\d|(?<!要)不(?!要[漏忘])|别(?![漏忘])|没[写记买了有]`,
  'u',
)

/** A phrase of talk, up to the next one */
const TALK = `[^\\s${PAUSE}${SETTLED}组加少]{1,20}(?:[，,。！!？?…]+ ?| )`
const NAMES_BET = `(?=[^\\s${PAUSE}]*[\\d红蓝绿${ZODIAC_TEXT}])`
/** Up to the first word of talk behind it */
const ORDER = `(?:${PLAY_NAME})? ?${BETS} ?(?:[各每买来=]|(?<!\\d)\\d)(?:[^\\p{L}\\n]|[${ZODIAC_TEXT}号头尾波数大小单双红蓝绿平特肖各每个元块]){0,200}`
const STAKES = new RegExp(`(?<=[各每=买来个号波数尾头${ZODIAC_TEXT}] ?)\\d+`, 'gu')
/** In talk 蓝的 is 蓝波. But 牛肉 and 15车厢 name no bet. */
const NAMED_BET = new RegExp(
  `(?:[红蓝绿]波?[大小单双]{0,2}数?|${BET})(?![${THINGS_OF_SIGNS}${THINGS_WITH_NUMBERS}])`,
  'gu',
)
const BEGINS_LIST = new RegExp(`[\\d号${ZODIAC_TEXT}] $|[\\d${NUMERALS}][^\\p{L}\\d]+$`, 'u')
const namedIn = (said: string): readonly string[] => said.replaceAll('波', '').match(NAMED_BET) ?? []

/** What the rest of the line plays, or what its next price is for. */
function betsBehind(place: number, text: string, reach = /.*/u): readonly string[] {
  const end = place + (reach.exec(text.slice(place))?.[0].length ?? 0)
  const bets = betsIn(text)
  const [first, last] = [place, end].map((limit) => countWhile(bets, ({ index }) => index < limit))
  return bets.slice(first, last).map(([bet]) => bet)
}
const CLOSING_PLAY = new RegExp(`${PLAY_NAME} ?$`, 'u')
const betsIn = oncePerText((text) => matchesIn(text, EACH_BET))

/** Whoever says a play, a sign, a number or a price twice means it once: the bet is where it stands with the rest. */
export const SAID_AGAIN: readonly WritingHabit[] = [
  // 别漏了33哦：05 17各10，33 100, 鸡还是狗？狗！平特狗100, 我老公说33，我说45，那就都买，33 45各50: what is thought of first is what is then priced.
  [
    matching('gmu')`
      (?<![^\s${PAUSE}港澳门])(?=[^\n${PAUSE}]{0,19}(?:\d|[波数${ZODIAC_TEXT}]))(?:[^\n${PAUSE}${SETTLED}]{1,20}[，,。！!？?…]+ ?){0,3}?[^\n${PAUSE}${SETTLED}]{1,20}[${PAUSE}]+ ?
      (?=[那就我也今晚]{0,3}买?(?:${PLAY_NAME})? ?${BETS} ?(?:[各每买来=]|\d))
    `,
    (said, place, text) => {
      const played = betsBehind(place + said.length, text)
      const named = said.match(EACH_BET) ?? []
      const isChosen = /^[^都]*(?:还是|哪|最后|本来)[^都]*$/u.test(said)
        ? named.some((bet) => played.includes(bet))
        : named.every((bet) => played.includes(bet))
      return isChosen && named.length > 0 && THOUGHT.test(said) && !REFUSED.test(said) ? blanks(said) : said
    },
  ],
  // 老四也来一份, 二伯同上 and 阿美也要 below the row of another
  [
    matching('gu')`
      (?<=\d[元块]? *\n${PERSON} ?)(?:也?(?:同上|照[抄上]|[来要买跟]一?份|[是要买]这[个些])|也要)(?= *(?:(?![^])|\n${PERSON}))
    `,
    () => '一样',
  ],
  // 跟你一样，07 10各20 and 算我一个，07 10各20 below 07 10各20
  matching('gmu')`
    (?<=[:：\n] ?)(?:我?[要也]?(?:(?<=我也)|[跟和同照按][^\s，,]{1,6})一样的?|[算加带]上?我一[个份])[，, ]{1,2}(?=(?<bet>\S.*\d)[元块]? *$)(?<=\k<bet>[元块]? *\n[^]{1,300})
  `,
  // 平特鸡50，狗也是，猪30 and 05各50，17跟，29各30: what is like the bet before has its price, and nothing of the one behind it.
  [
    matching('gu')`
      (?<=[各每${ZODIAC_TEXT}](\d{1,6})[元块]?[，, ]{0,2}(?:([${ZODIAC_TEXT}]{1,5})|${BETS})) ?(?:也[是要来]|跟上|一起|跟[，,])(?=[，,]? ?(?:[${ZODIAC_TEXT}]{1,5}|\d\d号?)[各=]?(?<!\d)[1-9])
    `,
    (said, price, signs) => (signs && `${price}`.length <= said.length ? `${price}` : '同样'),
  ],
  // 还有平特，嗯，平特鸡50, 平特鸡，诶，平特鸡啊，五十块, 平特什么呢，平特鸡50, 平特还是要的，平特鸡50, 包绿波啦包绿波啦
  matching('gu')`
    (?<said>(?:${PLAY_NAME}|包.波)[${ZODIAC_TEXT}]?)(?:[啦呀][，, ]?|(?:买?什么呢?)?[，, ]{1,3})
    (?:${THINKING}{1,2}|(?<=[啦呀][，, ]?)|(?<=什么呢?[，, ]{1,3})|(?<=(?:然后|还有)${PLAY_NAME}[，, ]{1,3}))(?=\k<said>)
    |(?<title>${PLAY_NAME})(?:还是|肯定|一定|必须|[也还]|当然)?要[买来]?(?:一?[个点注])?的?[，,] ?(?=\k<title>)
  `,
  // 还差一个平特，平特狗40
  new RegExp(`(?<=[差要来买写加补有]|漏了)一?个(?<said>${PLAY_NAME})[，,](?= ?\\k<said>)`, 'gu'),
  // 平特兔啊，就是兔子那个兔，五十块, 平特马，马路的马，五十
  new RegExp(`(?<=([${ZODIAC_TEXT}])啊?)[，,](?:就是)?\\p{L}{0,2}\\1\\p{L}?[那的]个?\\1(?=[，,])`, 'gu'),
  // 平特兔吧，平特兔，三十块, 兔吧，平特兔30, 21吧，21各10, 漏了46，补个46 40块, 32？行 32各10, 加个29，好吧29也10
  matching('gmu')`
    (?<=(?:^|[，,。])[^\d\n，,。${ZODIAC_TEXT}]{0,20})
    (?:漏了(?=..[，,]补))?(?<bet>[${ZODIAC_TEXT}]|\d\d)号?
    (?:[吧啊呀嘛呢]{1,2}[，,]|[，,](?:好[吧的啊]?)?(?=\k<bet>号?也)|(?<=漏了..)[，,]补[个上]?|[?？](?:[行好]|那就)?)[，, ]?(?:(?<=${PLAY_NAME}.{1,6})${PLAY_NAME})?
    (?=(?:${PLAY_NAME})?\k<bet>(?!\k<bet>|(?<=\d)[\d元块]))
  `,
  // 我07和18 07 18各50, 买鸡和龙 平特鸡龙各50, 就07 18吧 07各50 18各20: all that is chosen is then priced. But 05 05各10 plays it twice.
  [
    new RegExp(
      `(?<=(?<![\\d号尾波数港澳门${ZODIAC_TEXT}] ?)[买要来选加我就看欢那]个?|(?<![^\\s，,。！!：:]|[中连串]..? ?))(?:${BET}(?!(?<=\\d)\\d)[号吧啊]{0,2}(?:[ 、，,和跟]{0,2}|[ ，,]${PLAY_NAME} ?)){2,40}(?=[各每=买来打/]|(?<=[${ZODIAC_TEXT}] ?)\\d)`,
      'gu',
    ),
    (run, place, text) => {
      const bets = [...run.matchAll(EACH_BET)]
      const all = [...bets.map(([bet]) => bet), ...betsBehind(place + run.length, text)]
      const { index = 0 } =
        bets.find(
          (_, count) => count > 0 && `${all.slice(0, count).sort()}` === `${all.slice(count, count * 2).sort()}`,
        ) ?? {}
      const [chosen = ''] = run.slice(0, index).split(CLOSING_PLAY)
      const isChosen =
        /[，, ]$/u.test(chosen) &&
        !/号\d+(?![\d号])/u.test(chosen) &&
        (/[号吧啊和跟]/u.test(chosen) || /[^\s，,。！!：:]$/u.test(text.slice(0, place)))
      return isChosen ? blanks(chosen) + run.slice(chosen.length) : run
    },
  ],
  // 买个38冲一冲，38各20, 还有猪，平特猪100, 猪，平特猪100, 今晚就买05和17，05 17 29各10, 买鸡和狗，平特鸡狗各50, 女儿12，儿子15，12 15各20, 看中05，05各20: what is chosen or told, and then the
  // bet.
  [
    matching('gu')`
      (?<![\d号尾头波数单双各每=不没别港澳${ZODIAC_TEXT}] ?|[昨前上][天晚日次期周]我?)
      (?:
        (?:[买要来选搞整弄冲加]|就(?=\d)|还有|另外)(?:[了下]|一?个)?(?:[两三四五六]个[号肖码数][，,])? ?
        ${BETS}(?:[两三四五六]个[号肖码数]?|(?![各每号肖尾头拖${NUMERALS}])[^\P{L}${ZODIAC_TEXT}]{2,6})?[，,] ?
        |(?<![^\n])[${ZODIAC_TEXT}](?:也[来要买])?[，,] ?(?=平特|特肖)
        |(?<![^\s，,。])(?:(?!阿)${TOLD}${BET}(?:[ 、]${BET}){0,9}号?(?:[，,] ?| *\n| (?=\p{L}))){1,9}(?:今晚|我|那)?[也就]?买?
      )
      (?=(?:${PLAY_NAME})? ?${BETS} ?(?:[各每买=]|(?<=\d ?)一个\d|，?\d\d))
    `,
    (said, place, text) => {
      const played = betsBehind(place + said.length, text, /.*?(?:$|[各每])/mu)
      // 买20号10，10号20 has its prices.
      const isPriced = /\d号\d/u.test(said)
      return !isPriced && said.match(EACH_BET)?.every((bet) => played.includes(bet)) ? said.replace(/./gu, ' ') : said
    },
  ],
  // 我要的是特码不是平码啊：05 17各50, 不是新澳，是香港，05各10: where nothing stands above, it corrects nothing.
  [
    matching('gu')`
      (?:(?<![^])|(?<=\d:\d\d *\n))(?:我?要的)?
      (?:是(${PLAY_OR_DRAW})[，, ]?不是${PLAY_OR_DRAW}|不是${PLAY_OR_DRAW}[，, ]{1,2}是(${PLAY_OR_DRAW}))[啊哦呀]?[，,：:]
    `,
    (_, one, other) => `${one ?? other}`,
  ],
  // 05 17，05买10，17买20, 平特鸡狗，鸡50狗100, 鸡狗平特，鸡50狗100: all that is named has its own price behind it.
  [
    matching('gmu')`
      (?<=(?:^|[。；;])\s?(?:(?:平特|特[码肖])[:： ]?)?)
      (${BETS})(?:平特|特肖)?[，,:：] ?(?=((?:${PRICED_BET}[，,、 ]{0,2}){2,20})(?:$|[。；;！!]))
    `,
    (said, named, priced) => {
      const bets = [...`${priced}`.matchAll(EACH_PRICED_BET)].map(([, bet]) => bet)
      const isAll = `${bets.sort()}` === `${`${named}`.match(EACH_BET)?.sort()}`
      return isAll ? said.replace(/[^平特肖]/gu, ' ') : said
    },
  ],
  // 47 48 49各10，但47要20, 鸡要平特 below 鸡50: another stake than it has with the others, or another play.
  [
    matching('gu')`
      要(?=${STAKE})(?<=\k<bet>[^\n]{0,99}各\D?\d+[元块]?[，,] ?(?:但是?|不过)?(?<bet>[0-4]\d|[${ZODIAC_TEXT}])要)
      |(?<=\k<played>\s?\d+[元块]?[，,]?[^\n]*\n(?:那个)?(?<played>[${ZODIAC_TEXT}]))[要买](?=平特的?\s*$)
    `,
    () => '改',
  ],
  // 鸡狗各号5，鸡再各加5
  [/再各加(?=\d)/gu, () => '再加'],
  // 梦见37，买37，20块, 那我7号 07各50, 他说7，那就07号20块, 18好 18各100, 44号啊44买30, 08！！！08买300, 18，18买200, 十七号，那个，十七号，二十块, 零九，对，零九买三十. But 17号，17号各10 plays it twice, and in
  // 05号10，10号20 the first 10 is a stake.
  [
    matching('gu')`
      (?<!${STAKE_OR_LIST})
      (?:[买要来选]了?)?["“]?(?<!\d)(\d\d?)(?! {0,2}号?[买就]\1)["”]? ?(?:[号好吧啊]{1,2}|[度路岁楼栋]\p{L}{0,2})?["”]?[，,！!。 ]{0,4}${THINKING}{0,2}
      (?=
        (?:那|我?就|我?买|对)[就我买要来是]{0,3} ?0?\1(?![\d元块]|[，,] ?${PLAY_NAME})
        |(?<=[买要来选加我][了个]?\d\d?号?[，,！!。 ]{1,2}|\d\d(?:[好吧]|号?[啊呀！!]+) ?|\d号[，, ]{1,2})0?\1(?![\d元块米]|[，, ]{1,2}\d\d)
        |(?<=[，, ])0?\1(?![\d元块])号?[啊呀哦]? ?[，,]? ?
         (?:
           (?:[给帮]我)?[买打押要来写]
           |(?<=号\D{0,8}(?:\d\d?\D{0,3})?)(?:[^\d\n各每]{1,15}[，,] ?买?)?
            (?:[1-9]\d+(?!\d|号| ?[各每]| \d)|(?!\d)${HIGH_STAKE}|${SUM}[元块])
         )
      )
    `,
    (said) => said.replace(/[^，,！!]/gu, ' '),
  ],
  // 她买狗我买鸡 平特鸡50, 买牛啦！平特牛50, 买蛇呗 above 她说行 平特蛇50, 宜买5，那就5尾各10, 兔兔兔！平特兔100
  matching('gu')`
    (?<!\p{L}|\d)[^\P{L}不别没昨港澳平特连想算备]*[买要跟选]个?([${ZODIAC_TEXT}]|\d(?=尾?[，,]\D{0,3}\d尾))尾?
    (?: +|[啦了吧咯呗]?(?:[，,！!] ?|(?=\n)))(?=\n?(?:听.的[，,] ?|.说[好行][，,]? ?)?[那就我买平特肖]{0,4}\1)
    |(?<![^\s，,。！!])([${ZODIAC_TEXT}])(?:[！!]?\2){1,9}[！!，,]+(?=(?:平特|买)?\2[\d一二两三五])
  `,
  // 老婆说买05，我说买17 above 05 17各10, 我说买40，最后都买，39 40各20. In 老李买猪，我买狗，平特各30 they are said once.
  matching('gu')`
    (?<![^\s，,。！!])
    (?:
      (?:${WISH_TOLD}(?=[^]{2,50}(?<!\d:)\1(?![:元块]))号?[\s，,]{0,2}){2,9}(?:\p{L}{2,10}(?=\s))?
      |\p{L}{0,3}说[买要选](\d\d)[，,](?=[^\d\n]{2,12}[，,] ?(?:\d\d[ .,，、]){0,9}\2(?!\d))
    )
    (?=[^中连串]{0,20}\d)
  `,
  // 平特羊八十，对，八十, 平特牛60，没写错，就是60, 平特狗，一百，一百块, 十七号二十块，啊对，十七号, 平特羊三十，羊啊
  // 特码，零九，五十，听清楚，是零九，不是十九, 特肖兔三十，不是平特哦，是特肖: what he does not play was never named. 平特羊50（是平特）
  matching('gmu')`
    [，,。（(] ?
    (?:
      (?:${DENIED}[，,] ?)?(?:就?是|(?<=[（(]))(?<play>${PLAY_NAME})[啊呀哦]?[)）]?(?<=\k<play>[^，,\n]{0,60}\d[元块]?[，,（(][^\d\n]{2,14})
      |(?:[啊嗯]?(?:对|没[写打说听]?错)[，,]? ?就?是?|就是)[各每]?(?<said>${SUM})[元块号]?
      (?<=(?<![\d${NUMERALS}])\k<said>(?![\d${NUMERALS}])[^\n]{2,24})
      |(?<=(?<![\d${NUMERALS}])(?<price>${SUM})[元块]?钱?[，,] ?)(?:(?<=[元块]钱?[，,] ?)|(?=${HIGH_STAKE}))\k<price>[元块]
      |(?:平特)?(?<bet>[${ZODIAC_TEXT}]|\d\d?)号?[啊呀哦](?![，, ]{0,2}${SUM})(?<=(?<!\d)\k<bet>(?!(?<=\d)\d)[^\n]{1,20}[，,。][^，,。]{2,5})
    )
    钱?(?=[啊呀吧哈]?\s?(?:$|[，,。；;！!](?! ?${SUM}[元块])))
    |(?<=(?:[各每${ZODIAC_TEXT}]\d{1,6}|[元块])(?:[，, ]?是?特肖)?) ?[，,（(]?不是各?(?<no>\d{1,6}|平特)[元块]?[)）]?[哦啊哈 ]{0,2}(?![^\s，,。；;！!]|[，, ]*(?:[就而]?是|改))(?<!\k<no>(?!\d)[^]{1,200}不是[^是]*)
    |[，,](?=(?:[^\d\s，,]{2,4}[，,])?(?:是[^\s，,]{1,4} ?[，,]?)?不是(?<other>${NAMED}))
    (?<!\k<other>[^]{1,200}|\k<played>[^]{1,200}(?<played>[${ZODIAC_TEXT}]|\d\d)[各=]?\d{1,6}[元块]?[，,])
    (?:[听看记][^\d\s，,]{1,3}[，,])?
    (?:${DENIED}[，,]是0?(?<same>${NAMED})|(?:是0?(?<one>${NAMED}) ?[，,]?|(?<=(?:[各每${ZODIAC_TEXT}]\d{1,6}|[元块]) *[，,]))${DENIED}(?![，, ]*(?:[就而]?是|改)))[号哦啊 ]{0,2}
    (?=$|[\s，,。；;！!])
    (?<=(?<!\d)0?\k<same>\k<one>(?!(?<=\d)\d)[^\n]{1,60}\k<same>\k<one>[^\n]{0,12})
  `,
  // 狗100，都是特肖，莫写成平特了, 08各10，别看成18, 平特兔100（不是上次那种特肖）
  matching('gmu')`
    (?<=[，,（( ])
    (?=\p{L}{2,8}?(?<other>${PLAY_NAME}|(?:${PLAY_NAME})?[${ZODIAC_TEXT}]|\d\d(?!\d))号?[了哈啊哦呀]{0,2}\s*(?:$|[，,。；;！!）)]))
    (?<!\k<other>[^]{1,99})
    (?:不是上次那[种个]|(?:[别莫甭]|不要)(?:[再又]|给我)?[写搞弄打记报看]成)\k<other>号?[了哈啊哦呀]{0,2}
  `,
  // 写错了，平特是狗 changes only what is played so.
  [new RegExp(`(?<=[错反]了[，,] ?${PLAY_NAME})是(?=[\\d${ZODIAC_TEXT}])`, 'gu'), () => '改'],
  // 蛇不要，马要 below 平特蛇30，平特马30; 那先买50的：香港平特兔50, 20块的：05 17各20
  matching('gmu')`
    [，,] ?([${ZODIAC_TEXT}])要(?=\s*(?:$|[，,。]))(?<=\1[^]{1,99}[${ZODIAC_TEXT}]不要了?[，,] ?..)
    |(?:那?${PRICE_WORDS})?(?<!\d)([1-9]\d{1,4})[元块]?的[:：，,]
     (?=(?:[^\d\n，,。；;]{2,12}|[\d .,，、]{2,99}各|\d\d[ ，,](?=[5-9]\d|\d{3}))\2[元块]?\s*(?:$|[，,。；;]))
  `,
  // 吃不起 买个羊吧 平特羊40, 蓝的都要 蓝波每个号2块, 鸡！平特鸡50: talk that names what is then played.
  [
    matching('gu')`
      (?<![^\s${PAUSE}])${NAMES_BET}${TALK}(?=(?:(?!${NAMES_BET})${TALK}){0,2}[那就我也今晚]{0,3}[买包]?(${ORDER}))
    `,
    (said, order) => {
      const played = namedIn(`${order}`.replace(STAKES, ''))
      const talk = said.replace(NAMED_BET, '◎')
      // The 05 of 买05 17各10 begins its list.
      const isSaidAgain =
        talk.includes('◎') &&
        !BEGINS_LIST.test(said) &&
        !REFUSED.test(said) &&
        namedIn(said).every((bet) => played.includes(bet))
      return isSaidAgain && /^\D*(?:[^\P{L}和跟号]|[!！])\D*$/u.test(talk) && orderLeaningOf(`${talk}◎`) < 0
        ? blanks(said)
        : said
    },
  ],
]
