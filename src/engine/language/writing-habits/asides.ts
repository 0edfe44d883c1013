import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { PERSON } from '../leads'
import { PLAY_NAME } from '../written-plays'
import { HIGH_STAKE, NUMERALS, PAID_OR_THANKS, PRICE_VERB, PRICE_WORDS, SUM } from '../written-prices'
import { blanks, type WritingHabit } from './writing-habit'

/** What stands behind it is a stake, or one more number of a list. */
const STAKE_OR_LIST = `(?:[\\d号尾头波数大小单双各每=${ZODIAC_TEXT}](?:${PRICE_VERB})? ?|\\d[.,，、:：])`

/** 停车费15, 微信转20, 发烧39, 今晚8点, 6月18号, 周四18号, 人民路28号: the number belongs to the word in front of it. */
const TAKES_NUMBER =
  '(?<![^\\s，,。；;！!])[^\\s，,。；;！!]{0,6}(?:(?:费|(?<![阿老小])钱|(?:转账?|[付花欠])了?(?:给?你)?)(?:[1-4][05]|5)[元块]?|(?:烧到?了?|[体气]温)[1-4]\\d|(?:[早晚]上|[上中下]午|今[早晚]|凌晨)\\d\\d?点半?' +
  '|(?:\\d月|(?:周|星期|礼拜)[一二三四五六日天1-6])\\d\\d?[号日]|[路街巷村]\\d{1,3}号)'

/** What is said besides the bets, or said twice: whoever is called, where the money comes from, what is thought aloud. */
export const ASIDES: readonly WritingHabit[] = [
  // @3号 05各10, @小龙 08各10, @香港仔 05 17各10, @老板05各10: whoever is called is not played.
  [
    new RegExp(
      `(?<![\\d@])@(?:老板娘?(?=\\S)|所有人|(?!平特?[${ZODIAC_TEXT}]|特[肖码])(?=\\d*\\p{L})(?=[^\\s@]{0,23}[\\d港澳${ZODIAC_TEXT}])[^\\s@,，:：]{2,24}(?<![\\p{L}=]\\d{2,6}[元块]?)(?=\\s)(?![^\\n]*\\d:\\d\\d\\s*?(?:\\n|$)))`,
      'gu',
    ),
    blanks,
  ],
  // 小李08，小王19，小张33各10, 大姐鸡，二姐狗，平特各50, 老王08，老李19，每人10块: whoever wants it, all are one order.
  [
    new RegExp(
      `(?<![^\\s，,。])(?:${PERSON}(?:(?:\\d\\d|[${ZODIAC_TEXT}])[ 、]?){1,48}[\\s，,]{0,2}){2,48}(?:每人(?=\\d)|(?=(?:${PLAY_NAME})?各)|$(?<=0\\d[^\\n]{0,99}))`,
      'gmu',
    ),
    (list) => list.replace('每人', ' 各').replace(new RegExp(PERSON, 'gu'), blanks),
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
  // 那买21，21号100, 我说买40，最后都买，39 40各20, 18好 18各100, 08！！！08买300, 18，18买200, 今天14号，就买14 50: only the second tells a
  // bet. But in 05号10，10号20 and 兔买20，20买10 the first is a stake.
  [
    new RegExp(
      `(?<!${STAKE_OR_LIST})(?:[买要来选]了?(\\d\\d)号?[，,。！!] ?(?=(?:(?<=说.{4,7})[^\\d\\n]{2,12}(?:\\d\\d[^\\d\\n]{2,12})?[，,] ?(?:\\d\\d[ .,，、]){0,9})?\\1(?!\\d))|(\\d\\d)(?:[好吧]|号?[！!]+) ?(?=\\2(?!\\d| \\d\\d))|(\\d\\d) ?[号好吧]?[，,！!] ?(?=(?:那|我?就)[就我买要来]{0,3} ?\\3(?!\\d)|(?<=[，,] ?)\\3号?[，,]? ?(?:[买打押要来写]|(?<=号.?)[1-9]\\d+(?!\\d|号| ?[各每]| \\d))))`,
      'gu',
    ),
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
  // 50块买平特虎，剩下16块请你抽烟: what is left pays for something else. 用180里面的买平特虎100 tells whence the money comes.
  [
    new RegExp(
      `(?:剩下?|余下)的?${SUM}[元块]钱?(?=请|[给留还转存付](?!我))|[用拿从]那?${SUM}[元块]?钱?里面?的?(?=[买打写])`,
      'gu',
    ),
    blanks,
  ],
  // 剩下五十买12号, 剩下20全买平特狗. But 剩下40买 35 47各20 tells the price of each.
  [
    new RegExp(`(?:剩下?|余下)的?${SUM}[元块]?[全都]?买(?=平特|特码| ?\\d)`, 'gu'),
    (said, place, text) =>
      /^[\d .,，、号]*[各每]/u.test(text.slice(place + said.length))
        ? blanks(said)
        : said.replace(/^[剩余下的]+/u, blanks).replace(/[元块全都买]+$/u, (bought) => '元'.padEnd(bought.length)),
  ],
  // 平特羊八十，对，八十: said once more
  [
    new RegExp(
      `(?<=(?<![\\d${NUMERALS}])(${SUM})[元块]?钱?)[，,] ?对[，,]? ?就?是?\\1[元块]?钱?(?=$|[\\s，,。；;！!])`,
      'gmu',
    ),
    blanks,
  ],
  // 呃 我要05各10, 15号 呃 二十块. But 15号 呃 16号 二十块 may correct the 15.
  [new RegExp(`^呃(?=[\\s，,])|呃(?=[\\s，,]+(?:[各每]|${SUM}[元块]|${HIGH_STAKE}))`, 'gmu'), () => '嗯'],
  // 那先买50的：香港平特兔50, 20块的：05 17各20: the price is told once more.
  [
    new RegExp(
      `(?:那?${PRICE_WORDS})?(?<!\\d)([1-9]\\d{1,4})[元块]?的[:：，,](?=(?:[^\\d\\n，,。；;]{2,12}|[\\d .,，、]{2,99}各)\\1[元块]?\\s*(?:$|[，,。；;]))`,
      'gmu',
    ),
    blanks,
  ],
  // 用20买38, 转账50买38, 昨天赢的50买38, 剩的10块38: where the money comes from says nothing of the bet.
  [
    /(?<=^|[\s，,。；;])[^\d\s，,。；;不别没]{0,4}(?:[用拿]|红包|转账?|欠[我你]的|(?:[找剩赢]|(?<![其当])中)的?)\d{1,6}(?:[元块]钱?[全都]?[买押打下]?|[全都]?[买押打下])(?=\s?(?:特码)?\d\d?号?[吧了]?\s*(?:$|[，,。；;！!]))/gmu,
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
