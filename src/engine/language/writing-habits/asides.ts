import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { PERSON } from '../leads'
import { pattern } from '../source-text'
import { EARLIER } from '../sums-told'
import { PLAY_NAME } from '../written-plays'
import { HIGH_STAKE, NUMERALS, ONE_TO_NINE, PAID_OR_THANKS, PRICE_VERB, PRICE_WORDS, SUM } from '../written-prices'
import { blanks, type WritingHabit } from './writing-habit'

/** What stands behind it is a stake, or one more number of a list. */
const STAKE_OR_LIST = `(?:[\\d号尾头波数大小单双各每=${ZODIAC_TEXT}](?:${PRICE_VERB})? ?|\\d[.,，、:：])`

/** 停车费15, 微信转20, 发烧39, 今晚8点, 6月18号, 周四18号, 人民路28号: the number belongs to the word in front of it. */
const TAKES_NUMBER = pattern`
    (?<![^\s，,。；;！!])
    [^\s，,。；;！!]{0,6}
    (?:
      (?:费|(?<![阿老小])钱|(?:转账?|[付花欠])了?(?:给?你)?)(?:[1-4][05]|5)[元块]?
      |(?:烧到?了?|[体气]温)[1-4]\d
      |(?:[早晚]上|[上中下]午|今[早晚]|凌晨)\d\d?点半?
      |(?:\d月|(?:周|星期|礼拜)[一二三四五六日天1-6])\d\d?[号日]
      |[路街巷村]\d{1,3}号
    )
  `

const NAMED = `(?:${PLAY_NAME}|${DRAW_SAID}|[${ZODIAC_TEXT}]|\\d{1,2})`
const DENIED = `不是${NAMED}[号哦啊 ]{0,2}`
const WISH = `[买要选跟来]个?([${ZODIAC_TEXT}]|\\d\\d)`
/** 小马说他要买猪 may only tell of it. */
const WISH_TOLD = `(?:[阿小]\\p{L}|[^\\P{L}不别没如或改换退昨港澳平特连想算备${ZODIAC_TEXT}]){0,8}${WISH}`
const WISH_OF_SOMEBODY = `(?:${PERSON}|[阿小]\\p{L}|[我他她]|我?[爸妈哥姐弟妹公婆]{1,2})也?${WISH}`

/** What is said besides the bets, or said twice: whoever is called, where the money comes from, what is thought aloud. */
export const ASIDES: readonly WritingHabit[] = [
  // @3号 05各10, @小龙 08各10, @香港仔 05 17各10, @老板05各10: whoever is called is not played.
  [
    new RegExp(
      pattern`
        (?<![\d@])@
        (?:
          老板娘?(?=\S)|所有人
          |(?!平特?[${ZODIAC_TEXT}]|特[肖码])
           (?=\d*\p{L})(?=[^\s@]{0,23}[\d港澳${ZODIAC_TEXT}])
           [^\s@,，:：]{2,24}
           (?<![\p{L}=]\d{2,6}[元块]?)
           (?=\s)(?![^\n]*\d:\d\d\s*?(?:\n|$))
        )
      `,
      'gu',
    ),
    blanks,
  ],
  // 小李08，小王19，小张33各10, 大姐鸡，二姐狗，平特各50, 孙女属兔，爷爷属牛，两个平特各10, 老王08，老李19，每人10块: whoever wants it, all are one order.
  [
    new RegExp(
      pattern`
        (?<![^\s，,。])(?:${PERSON}(?:(?:\d\d|属?[${ZODIAC_TEXT}])[ 、]?){1,48}[\s，,]{0,2}){2,48}
        (?:每人(?=\d)|(?=(?:[两三四五六]个)?(?:${PLAY_NAME})?各)|$(?<=0\d[^\n]{0,99}))
      `,
      'gmu',
    ),
    (list) => list.replace('每人', ' 各').replace(new RegExp(`${PERSON}属?`, 'gu'), blanks),
  ],
  // 一共180，扣我工资里, 扣掉上次赢的150, 转过来了，30，你查一下: how the orders are paid takes none of them back. Nor does 老孙又搞兔 above
  // 05 10 15各20 play anything, or the 十二生肖 of 十二生肖我就信狗，平特狗200.
  [
    new RegExp(
      pattern`
        扣[掉除]?我?的?(?:${EARLIER})?我?(?:[中赢存]的?(?:钱|${SUM}[元块]?)|工资|余额|[押奖]金|存款)里?
        (?=\s*(?:$|[，,。！!]))
        |(?<=[转付](?:过[来去]|账|给?你)?了)[，,](?=\d{1,6}[元块]?\s*(?:$|[，,。！!]\s?[^\d\s]))
        |十二个?生肖(?=[我就只])
        |(?<![^\s，,。])${PERSON}又[买搞打押写整玩下]了?[${ZODIAC_TEXT}](?=\s*(?:$|[，,。！!]))
         (?![\s，,。！!]*(?:[各每]|${SUM}[元块]?\s*(?:$|[，,。])))
      `,
      'gmu',
    ),
    blanks,
  ],
  // 停车费15 05 17各10: a pause parts what is told from the order.
  [new RegExp(`(?<=${TAKES_NUMBER}) (?=\\d\\d(?!:))`, 'gu'), () => '，'],
  // 18号一定中100, 15号一起50: the 一 is no price.
  [/(?<=\d号)一(?:定[要会中]?(?=\d)|[起定](?=各))|(?<=^\d\d?号)一起(?=\d)/gmu, blanks],
  // 然后平特，嗯，平特鸡50: he begins anew.
  [new RegExp(`(?<=然后|还有)(?<play>${PLAY_NAME})[，, ]{1,3}(?:[嗯呃额啊][，, ]{1,3})?(?=\\k<play>)`, 'gu'), blanks],
  // 5" above the words of a voice message tells how long it is.
  [/^ ?\d{1,2}(?:["″”]|'') ?$/gmu, blanks],
  // 昨天14各50给我退了
  [/[给帮]我(?=[退撤删]|取消)/gu, blanks],
  // 那买21，21号100, 我说买40，最后都买，39 40各20, 18好 18各100, 08！！！08买300, 18，18买200, 今天14号，就买14 50, 梦见37，买37，20块, 08号，对，08号，50: only the second tells a
  // bet. But in 05号10，10号20 and 兔买20，20买10 the first is a stake.
  [
    new RegExp(
      pattern`
        (?<!${STAKE_OR_LIST})
        (?:
          [买要来选]了?(\d\d)号?[，,。！!] ?
          (?=(?:(?<=说.{4,7})[^\d\n]{2,12}(?:\d\d[^\d\n]{2,12})?[，,] ?(?:\d\d[ .,，、]){0,9})?\1(?!\d))
          |(\d\d)(?:[好吧]|号?[！!]+) ?(?=\2(?!\d| \d\d))
          |(\d\d) ?(?:[号好吧]|[度路岁楼栋]\p{L}{0,2})?[，,！!]? ?
           (?=
             (?:(?:那|我?就|我?买)[就我买要来是]{0,3}|对[，,]?) ?\3(?!\d)
             |(?<=[，,] ?)\3号? ?[，,]? ?
              (?:(?:[给帮]我)?[买打押要来写]|(?<=号.?)(?:[1-9]\d+(?!\d|号| ?[各每]| \d)|(?!\d)${HIGH_STAKE}))
           )
        )
      `,
      'gu',
    ),
    (said) => said.replace(/[^，,！!]/gu, ' '),
  ],
  // 她买狗我买鸡 平特鸡50, 买牛啦！平特牛50, 宜买5，那就5尾各10
  [
    new RegExp(
      pattern`
        (?<!\p{L}|\d)[^\P{L}不别没昨港澳平特连想算备]*[买要跟选]([${ZODIAC_TEXT}]|\d(?=[，,]\D{0,3}\d尾))
        (?: +|[啦了吧咯]?[，,！!] ?)(?=[那就我买平特肖]{0,4}\1)
      `,
      'gu',
    ),
    blanks,
  ],
  // 老婆说买05，我说买17 above 05 17各10: each is ordered again. In 老李买猪，我买狗，平特各30 it is not.
  [
    new RegExp(
      `(?<![^\\s，,。！!])(?:${WISH_TOLD}(?=[^]{2,50}\\1)号?[\\s，,]{0,2}){2,9}(?:\\p{L}{2,10}(?=\\s))?(?=[^中连串]{0,20}\\d)`,
      'gu',
    ),
    blanks,
  ],
  [
    new RegExp(`(?<![^\\s，,。！!])(?:${WISH_OF_SOMEBODY}号?[\\s，,]{0,2}){2,9}(?=(?:${PLAY_NAME})?各\\s?\\d)`, 'gu'),
    (wishes) => wishes.replace(new RegExp(WISH_OF_SOMEBODY, 'gu'), (wish, bet) => bet.padStart(wish.length)),
  ],
  // 50块买平特虎，剩下16块请你抽烟: what is left pays for something else. 用180里面的买平特虎100 tells whence the money comes.
  [
    new RegExp(
      `(?:剩下?|余下)的?${SUM}[元块]钱?(?=请|[给留还转存付](?!我))|[用拿从]那?${SUM}[元块]?钱?里面?的?(?=[买打写])`,
      'gu',
    ),
    blanks,
  ],
  // 29还是41各20你看着办: 还是 has left it open already.
  [/(?<=(?:还是|或)[^\n，,。]{1,20}\d[元块]?)[，,]?你(?:看着办|[来定]|帮我[选挑])吧?(?=\s*(?:$|[，,。]))/gmu, blanks],
  // 剩下五十买12号, 剩下20全买平特狗. But 剩下40买 35 47各20 tells the price of each.
  [
    new RegExp(`(?:剩下?|余下)的?${SUM}[元块]?[全都]?买(?=平特|特码| ?\\d)`, 'gu'),
    (said, place, text) =>
      /^[\d .,，、号]*[各每]/u.test(text.slice(place + said.length))
        ? blanks(said)
        : said.replace(/^[剩余下的]+/u, blanks).replace(/[元块全都买]+$/u, (bought) => '元'.padEnd(bought.length)),
  ],
  // 平特羊八十，对，八十, 平特牛60，没写错，就是60, 平特狗，一百，一百块: said once more
  [
    new RegExp(
      pattern`
        (?<=(?<![\d${NUMERALS}])(${SUM})[元块]?钱?)
        [，,] ?(?:(?:(?:对|没[写打说听]?错)[，,]? ?就?是?|就是)[各每]?\1[元块]?|(?=${HIGH_STAKE})\1[元块])钱?
        (?=[啊呀吧哈]?(?:$|[\s，,。；;！!]))
      `,
      'gmu',
    ),
    blanks,
  ],
  // 十七号二十块，啊对，十七号: said once more
  [
    new RegExp(
      pattern`
        [，,] ?[啊嗯]?对[，,]? ?就?是?(${SUM})[元块号]?钱?(?=$|[\s，,。；;！!])
        (?<=(?<![\d${NUMERALS}])\1(?![\d${NUMERALS}])[^\n]{4,20})
      `,
      'gmu',
    ),
    blanks,
  ],
  // 十七号，那个，十七号，二十块: he only thinks aloud. But 17号，17号各10 plays it twice.
  [
    new RegExp(
      pattern`
        (?<!\d)(\d\d?)号[，, ]{1,3}(?:(?:[嗯呃额啊]|[那这]个)[，, ]{1,3})?
        (?=\1号?[，, ]{1,3}(?:[^\d\n各每]{1,15}[，,] ?)?买?(?:${SUM}[元块]|[${ONE_TO_NINE}]?[十百]))
      `,
      'gu',
    ),
    blanks,
  ],
  // 特码，零九，五十，听清楚，是零九，不是十九, 特肖兔三十，不是平特哦，是特肖: what he plays is said once more, and what he does not was never named.
  [
    new RegExp(
      pattern`
        [，,](?=(?:[^\d\s，,]{2,4}[，,])?(?:是[^\s，,]{1,4} ?[，,])?不是(?<other>${NAMED}))
        (?<!\k<other>[^\n]{1,60})
        (?:[听看记][^\d\s，,]{1,3}[，,])?
        (?:${DENIED}[，,]是0?(?<same>${NAMED})|是0?(?<one>${NAMED}) ?[，,]${DENIED})[号哦啊 ]{0,2}
        (?=$|[\s，,。；;！!])
        (?<=(?<!\d)0?\k<same>\k<one>(?!(?<=\d)\d)[^\n]{1,60}\k<same>\k<one>[^\n]{0,12})
      `,
      'gmu',
    ),
    blanks,
  ],
  // 呃 我要05各10, 15号 呃 二十块. But 15号 呃 16号 二十块 may correct the 15.
  [new RegExp(`^呃(?=[\\s，,])|呃(?=[\\s，,]+(?:[各每]|${SUM}[元块]|${HIGH_STAKE}))`, 'gmu'), () => '嗯'],
  // 那先买50的：香港平特兔50, 20块的：05 17各20: the price is told once more.
  [
    new RegExp(
      pattern`
        (?:那?${PRICE_WORDS})?(?<!\d)([1-9]\d{1,4})[元块]?的[:：，,]
        (?=(?:[^\d\n，,。；;]{2,12}|[\d .,，、]{2,99}各|\d\d[ ，,])\1[元块]?\s*(?:$|[，,。；;]))
      `,
      'gmu',
    ),
    blanks,
  ],
  // 用20买38, 转账50买38, 昨天赢的50买38, 剩的10块38, 捡到10块，全买07: where the money comes from says nothing of the bet.
  [
    new RegExp(
      pattern`
      (?<=^|[\s，,。；;])[^\d\s，,。；;不别没]{0,4}
      (?:
        (?:[用拿]|红包|转账?|欠[我你]的|(?:[找剩赢]|(?<![其当])中)的?)\d{1,6}
        (?:[元块]钱?[全都]?[买押打下]?|[全都]?[买押打下])
        |[^\d\s，,。；;不别没]{0,8}(?:[捡找剩赢有就]到?|红包|转[了你]{1,2})\d{1,6}[元块]?钱?[，,]全[部都]?
         (?:给你[，,])?[买押打下]
      )
      (?=\s?(?:特码)?\d\d?号?[吧了]?\s*(?:$|[，,。；;！!]))
    `,
      'gmu',
    ),
    (said) => `${/\d+/u.exec(said)?.[0]}元`.padStart(said.length),
  ],
  // 38 50转你了, 鸡50已转, 44 100谢谢老板: what closes a whole bet stands apart from it.
  [
    new RegExp(
      `(?<=(?:^|[，,。；;])\\s?(?:(?:0[1-9]|[1-4]\\d)=|[${ZODIAC_TEXT}]|[大小单双]数)[1-9]\\d{0,4}[05][元块]?)${PAID_OR_THANKS}`,
      'gmu',
    ),
    blanks,
  ],
]
