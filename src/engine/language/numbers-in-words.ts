import { LAST_NUMBER } from '../numbers/draw-numbers'
import { decimalDigits, HAN_NUMERALS, hanNumeralValue } from '../numbers/han-numerals'
import { digitsApart, onlyCut } from '../numbers/spoken-numbers'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { DRAW_SAID } from './draws'
import { matching, pattern } from './source-text'
import { THINGS_WITH_NUMBERS } from './talk-words'
import {
  HIGH_STAKE,
  NUMBER_FROM_ELEVEN,
  NUMERALS,
  ONE_TO_NINE,
  PRICE_VERB,
  PRICE_WORDS,
  STAKE,
  SUM,
} from './written-prices'

/** 二十三号五十 as 23 号五十, 零五，十七，每个十块 as 05，17，每个十块: the numbers to play in digits, and the prices as they were said. The 1. of 1.五、十七各10 counts the row. */
export const withNumbersInDigits = (text: string): string =>
  text
    .replace(/^[1-9]\.(?=[零一二三四五六七八九十]+[、，,])/gmu, ([row]) => `${'①②③④⑤⑥⑦⑧⑨'.charAt(Number(row) - 1)} `)
    .replace(WORD_BEHIND_SUM, (word) => ' '.repeat(word.length))
    .replace(/(?<!老)幺(?=[零一二三四五六七八九])/gu, '一')
    .replace(/(?<![零一二三四五六七八九十百千两])一(?=十[一二三四五六七八九])/gu, ' ')
    .replace(MISHEARD, (said) => (ALL_NUMERALS.test(said) ? said : '七'.repeat(said.length)))
    .replace(EACH_BEHIND_TEN, '每')
    .replace(NUMBER_OR_STAKE, (_, number: string) => `${decimalDigits(number)}或`)
    .replace(ALL_OF_THEM, (all, count: string) =>
      `${decimalDigits(count)}个${all.length > 3 ? '号' : ''}各`.padEnd(all.length),
    )
    .replace(LINES_IN_WORDS, numbersInDigits)
    .replace(EACH_BY_EAR, '各')
    .replace(SPOKEN_LIST, spokenInDigits)
    .replace(NUMERAL_BEHIND_SUM, (numeral) => inDigits(numeral).trimEnd().padStart(numeral.length))
    .replace(TEN_AND_STAKE, '拾买')
    .replace(TEN_AMONG_NUMBERS, '十，')
    .replace(LABELLED_NUMERAL, inDigits)
    .replace(/(?<!\d)(\d{1,2}) 号/gu, ' $1号')
    .replace(NUMBER_APART, inDigits)

/** 六号二十七号三十: 06 and 27 for 30 each, or 06 for 20 and 07 for 30? */
const NUMBER_OR_STAKE = matching('gmu')`
  (?<![${NUMERALS}])([${ONE_TO_NINE}])号(?=[二三四]?十(?!\1)[${ONE_TO_NINE}]号${SUM}[元块]?(?:$|[\s，,。；;]))
`

/** What joins two numbers or signs. */
export const AND = '[和跟与及同搭]'
const BEGINS_PHRASE = '(?:^|[\\s，,。；;！!])(?:我|那个?|还|就|再|也|只|然后|帮我){0,3}'
const JOINED = `(?:${AND}|、)`
const BUYS = `(?:${PRICE_VERB}|加)`
/**
 * 十九也要, 三十二换四十五, 只要十九, 漏了十九, and 香港三十六 on its line: beside a word that buys or changes, and nothing else, it is
 * played. But 我三十五了 and 一共二十 play nothing, and 05 17，二十 prices what it plays.
 */
const NUMBER_APART = new RegExp(
  pattern`
    (?=[二三四十])
    (?:
      ${[
        pattern`
          (?<=${BEGINS_PHRASE}(?:${NUMBER_FROM_ELEVEN}${JOINED}){0,9})
          ${NUMBER_FROM_ELEVEN}
          (?=
            (?:${JOINED}${NUMBER_FROM_ELEVEN}){0,9}
            (?:[也都还]{0,2}${BUYS}[上点倍]?|同样|呢|[换改][成为]?${NUMBER_FROM_ELEVEN})<end>
          )
        `,
        pattern`
          (?<=
            ${BEGINS_PHRASE}
            (?:
              [漏忘少]了|除了|(?:(?<!我)不)?是|然后|(?:${NUMBER_FROM_ELEVEN}|\d\d)[换改][成为]?|${BUYS}[个上]?
            )
          )
          ${NUMBER_FROM_ELEVEN}(?=<end>)
        `,
        `(?<=(?:^|\\n)${DRAW_SAID})${NUMBER_FROM_ELEVEN}(?=<end>)`,
      ].join('|')}
    )
  `.replaceAll('<end>', `(?:[吧啊呀]?(?:$|[\\s，,。；;！!])|买${STAKE})`),
  'gu',
)

const SPAN = '(?:分钟|个?小时|天[后内])'
/** 鸡五十一起转, 鸡一百万事如意, 鸡五十九点给你, 鸡五十三姐的, 各10万分感谢, 各10.8点半转: the price ends where a word begins. */
const WORD_BEHIND_SUM = matching('gu')`
  (?<=
    (?:[各每买打押下来号尾${ZODIAC_TEXT}]|[差欠]你?)\s?
    (?:[1-9]\d{0,4}|[${ONE_TO_NINE}两]?[百千](?:[${ONE_TO_NINE}]十)?|[${ONE_TO_NINE}]?十)
  )
  (?:
    (?<=[十百])(?:一(?=[共起定直切路下会把手](?![各每]))|[${ONE_TO_NINE}两](?=[哥姐叔姨嫂]|${SPAN}))
    |万(?=[事分]\p{L})|千万(?=[别不要记])|\.(?=\d{1,2}(?:点\p{L}|${SPAN}))
    |(?:十[一二]?|[${ONE_TO_NINE}两])(?=点[^\P{L}${NUMERALS}])
  )
`

/** 三号和五号各二十, 二六号, 四个号. But 三四号 may be two, 05 17一号10 tells the price of each, and 五块一号十九号 does not. */
const LABELLED_NUMERAL = new RegExp(
  `(?<![\\d月第]|(?<!中)[${NUMERALS}])(?:${[
    `(?:${NUMBER_FROM_ELEVEN}|(?!一二|二三|三四|四五)[一二三四][${ONE_TO_NINE}](?!号[楼院线])|[二三四五六七八九]|(?<![这那前后])两(?!号人))(?=号(?!码))`,
    `${NUMBER_FROM_ELEVEN}(?=百[二三四五六七八九])`,
    // The 10 is longer than 十: it takes the blank before it, or else the 号 behind it.
    ' 十(?=号(?!码))',
    '(?<!号)十号(?!码)',
    `(?:(?<![\\d元块${ZODIAC_TEXT}]\\s?)|(?<=:\\d\\d\\n)|(?=一号[\\s，,、]?[\\d${HAN_NUMERALS}]{1,3}号))一(?=号(?!码))`,
    '(?<![这那])[二两三四五六七八九](?=个[号数])',
    `(?<![元块点从${ZODIAC_TEXT}])[零〇][${ONE_TO_NINE}](?![年分秒度毛角前后]|\\d{2,}\\s*(?:$|[，,。；;]))`,
  ].join('|')})`,
  'gu',
)

/** 狗五十，还有四十九 plays one more, and 转了一百，还有二十五 none. 14 12/十五 has its price behind the slash. */
const NUMERAL_BEHIND_SUM = matching('gu')`
  (?<=
    (?:(?:^|[\n◆◇])\s?|(?:[各每平特买${ZODIAC_TEXT}]|[元块]钱?一个)[^\n]{1,99})
    (?:还有|再[来加要]个?)
  )
  [二三四]?十[${ONE_TO_NINE}](?=\s*(?:$|[\n，,。；;](?!\s?[${NUMERALS}])))|(?<=\d\d ?/ ?)${NUMBER_FROM_ELEVEN}(?=[元块]?\s*(?:$|[\n，,。；;]))
`

/** 十号50, 十号三十九号, 十号20各10: the 10 is longer than 十, and would touch what stands behind it. */
const TEN = `(?<![\\d号月第${NUMERALS}])十号`
const TEN_AND_STAKE = new RegExp(`${TEN}(?=\\s?\\d)(?=\\s?${STAKE})`, 'gu')
const TEN_AMONG_NUMBERS = new RegExp(`${TEN}(?=\\d|[${NUMERALS}]{1,3}号)`, 'gu')

const SOUNDS_LIKE_ONE_TO_NINE = `[${ONE_TO_NINE}亿忆意宜易儿而尔山散世势死施狮物误悟务屋榴留刘期器气旗久酒]`
/** 零五，石榴，四时一，每个十块: the phone heard 十六 and 四十一. It may be wrong again, so they become numbers that nobody can read. */
const MISHEARD = matching('gmu')`
  (?:
    (?<=(?:[\d${NUMERALS}]|[石时食实]${SOUNDS_LIKE_ONE_TO_NINE})号?[，,、 ]{1,2})
    |(?<=^|[码串]|中[二三][，,、 ]?)(?=.{2,3}[，,、 ]{1,2}[\d${NUMERALS}]{1,3}(?![\d${NUMERALS}元块米文]))
  )
  (?:
    [二两而儿三山散四事][十石时食实事是失]${SOUNDS_LIKE_ONE_TO_NINE}?
    |[十石时食实事是失零领灵林凌另玲]${SOUNDS_LIKE_ONE_TO_NINE}
  )
  (?=号?[，,、 ]{1,2}[\d${NUMERALS}]|号?[，,、 ]{0,2}(?:[各每]|一个))
  |(?<![\d${NUMERALS}])(?:[二三四]?十[武巴]|[二三四][啊呃嗯][${ONE_TO_NINE}])(?=号)
`

const ALL_NUMERALS = new RegExp(`^[${NUMERALS}]+$`, 'u')

/** 三十 二十一个号十块: nobody says 个号十块. */
const EACH_BEHIND_TEN = new RegExp(`(?<=[\\d${NUMERALS}]号?[ ，,、][二三四]?十)一(?=个号?${SUM}[元块])`, 'gu')

/** 36号，48号，两个都是二十块 */
const ALL_OF_THEM = matching('gmu')`
  (?<=[\d${NUMERALS}号][，,、 ]{1,3})这?([2-9二两三四五六七八九])个都是?(?=${SUM}(?:[元块米文]|$))
`
/** 十二，二十四，个十块, 3尾5尾个5块: typed by voice. */
const EACH_BY_EAR = new RegExp(`(?<=[号尾${ZODIAC_TEXT}][，, ]?|[\\d${NUMERALS}][，, ])个(?=${STAKE})`, 'gu')

/** 一个 and 三个号 say more than a number. */
const RUN = `(?:(?!一个|.个[号数各每])[零〇${ONE_TO_NINE}十百千两])+`
const JOINT = `(?:[ ,，、.。]{0,3}(?:还有|然后|再来)|[ ,，、.。]{1,3}|(?<=[零〇][${NUMERALS}点]{1,40})点|[到至]|${AND} ?)`
/** 就零七和二十七, 买十五二十五. One number alone may count something, as in 这五各10. */
const BEHIND_WORDS =
  `(?<!(?<!不)中 ?|(?:(?<!写)一|[每两])个|[\\d${NUMERALS}第月点号元块尾波数各每=缺${ZODIAC_TEXT}])` +
  `(?=[零〇]|[${NUMERALS}]{4}|[${NUMERALS}]{1,3}号?${JOINT}[${NUMERALS}])`
/** 各10, 一个五十, 三个号各十, but 二十一个号 may be 20 or 21. */
const PRICE_BEHIND = pattern`
  号?吧?[\s,，、。]{0,3}(?:${DRAW_SAID}的?[\s,，]{0,2})?(?:这[两三四五六]个号码?)?
  (?:
    (?<!十)(?:一个|(?!(?<=\p{L})十)[这那]?.个[号数]?[各每])
    |[各每均=]|都(?!是?[二三四五六七八九平特][中不连特码肖])|分别|也?一样(?=[\s，,。]|$)|(?:一样|${PRICE_WORDS})\s?${STAKE}
  )
  |[ ,，、.:：/]{1,3}\d{1,6}[元块米文]
`
/** 五块钱一个，零二、十四, 每个十块：零三、十五 */
const PRICE_IN_FRONT = `(?:(?:${SUM}[元块米文]钱?一个号?的?|[各每][个组]?号?${SUM}[元块米文]?)[:：，,]|${SUM}[元块米文]钱?的有?[:：]?)\\s?`
/** 三中三五 十六 二十八，五十元, 零六，十八一个号五十, 零五十五各十, 零三二十块，十五二十块: numbers as typed by voice, in one list. */
const SPOKEN_LIST = matching('gu')`
  (?:
    (?<=
      (
        中[二三四]|不中|特[串码]|复[式试]|特码[呢:：，, ]{1,3}
        |(?:特码[呢:：，, ]{0,3}|零[${ONE_TO_NINE}])[${NUMERALS}]{1,6}[元块][，,]
         (?:[${NUMERALS}]{3,6}[元块][，,]){0,20}
      )
    )
    |(?<=(${PRICE_IN_FRONT}))
    |(?<=^|[\s,，、。；;：:！!]|[那这]个|(?:[那我]|今[天晚])(?=${NUMBER_FROM_ELEVEN}号?${PRICE_VERB}))(?<!(?<!不)中 )
    |${BEHIND_WORDS}
  )
  ${RUN}(?:号?${JOINT}${RUN}){0,48}(?=(${PRICE_BEHIND})|([元块米文])|[\s，,。；;！!谢]|$)
`
const SEPARATOR = new RegExp(`(号?${JOINT})`, 'u')
const JOINING_MARK = new RegExp(`(?<!号)(?:[.。、点]|${AND})|(?<=^号?)(?:还有|然后|再来)`, 'u')

/** In 12，一各5 and 05 十 12各5 the numeral only joins or parts. */
const HOLDS_NUMBERS = /[零〇二三四五六七八九]|十一/u
/** 二十五买五十，三十六买二十, 四十六，一百。三十四，一百: no number is that high, so the list begins behind it. */
const PRICED_IN_FRONT = new RegExp(`^(?:(?<number>${NUMBER_FROM_ELEVEN})${JOINT})?${HIGH_STAKE}${JOINT}`, 'u')

function spokenInDigits(
  list: string,
  play?: string,
  priceInFront?: string,
  priceBehind?: string,
  unit?: string,
): string {
  if (!HOLDS_NUMBERS.test(list)) return list
  const isPriced = Boolean(priceBehind || (priceInFront && !unit))
  const { 0: priced = '', groups: { number = '' } = {} } = PRICED_IN_FRONT.exec(list) ?? {}
  if (priced) {
    const sum = priced.slice(number.length)
    const rest = list.slice(priced.length)
    return spokenInDigits(number, play, '', sum) + sum + spokenInDigits(rest, play, priceInFront, priceBehind, unit)
  }

  const isStake = (numeral = ''): boolean => hanNumeralValue(numeral) > (unit === undefined ? LAST_NUMBER : 0)
  const saysZero = /[零〇]/u.test(list)
  const parts = list.split(SEPARATOR)
  // Whoever says 零五 says 二九 for 29, and so does who says 一七，二九.
  const saysDigits =
    saysZero || (parts.length > 1 && parts.every((part, place) => place % 2 === 1 || DIGIT_BY_DIGIT.test(part)))
  // 四十五，三十。十三，五十 may play 45 and 13, each with its own stake.
  const isPairs =
    parts.length % 4 === 3 && parts.length > 3 && parts.every((part, place) => place % 4 !== 2 || /[十百]$/u.test(part))
  const mayBePairs = isPairs && !isPriced && !play
  const cuts = parts.map((part, place, { length }) => {
    if (place % 2 === 1 && mayBePairs) return ['或'.padEnd(part.length)]
    if (place % 2 === 1) return [part.replace(JOINING_MARK, (joint) => '，'.padEnd(joint.length))]
    if (place === length - 1 && !isPriced) {
      const numbers = unit === undefined ? onlyCut(part) : undefined
      const cut = onlyCut(part, isStake)
      // 二十五十六 may be 25 16 or 20 for 56, and 十五二十块 any sum from 15 to 20.
      if (numbers) return cut || numbers.length === 1 ? undefined : numbers
      return cut?.length === 1 || play || saysZero ? cut : undefined
    }
    return part.length === 1 || (saysDigits && DIGIT_BY_DIGIT.test(part)) ? [part] : onlyCut(part)
  })
  const numerals = cuts.flatMap((cut) => cut ?? [])
  const stake = !isPriced && isStake(numerals.at(-1)) ? (numerals.pop() ?? '') : ''
  const written = cuts.includes(undefined) ? undefined : digitsApart(numerals)
  // The 10 takes the place of what stands between it and 号.
  return written === undefined ? list : written.replace(/(?<=号)\D拾|拾号/gu, '10') + stake
}

const DIGIT_BY_DIGIT = /^[一二三四][一二三四五六七八九]$/u

/** 零三 十二 above 十七 二十一，每个五块: where a price is told as such, what is none is a number to play. */
const IN_WORDS = `(?:[^\\d\\n]|(?<![\\d${NUMERALS}])\\d\\d+(?=[元块])|(?<=[各每=个号组注波数尾${ZODIAC_TEXT}])[1-9]\\d+)+`
const LINES_IN_WORDS = new RegExp(`^(?:${IN_WORDS}\\n){0,20}?(?=${IN_WORDS}$)[^\\n]*?[元块米文各每][^\\n]*`, 'gmu')
const NUMBER_SAID = matching('gmu')`
  (?<!(?<!中)[${NUMERALS}]|(?<!不)中|[第月从])(?:[零〇][${ONE_TO_NINE}]|${NUMBER_FROM_ELEVEN})
  (?![${NUMERALS}元块米文月岁${THINGS_WITH_NUMBERS}]|小时|个[^号]|(?<=[二三四五])[连中]|(?<=[五六七八九十])不中)
  |(?<=[，,、] ?)[${ONE_TO_NINE}](?=(?:[，,、] ?${NUMBER_FROM_ELEVEN}){2,9}号?\s*(?:$|[，,] ?[各每]|[各每]))
  |(?<=[元块米文][，,] ?)十(?=单独${STAKE})
  |(?<=^|[中码串]|中[二三]|[\d${NUMERALS}]号?${JOINT})十(?=[\s，,、。单]|${AND}|${PRICE_VERB}|$)
`

const numbersInDigits = (lines: string): string =>
  lines
    .replace(SPOKEN_LIST, spokenInDigits)
    .replace(NUMBER_SAID, (numeral) => (numeral === '十' ? '拾' : (decimalDigits(numeral) ?? inDigits(numeral))))

/** 零五 as 5, for the next number may touch it. */
function inDigits(numeral: string): string {
  return String(hanNumeralValue(numeral.replace(/[ 号零〇]/gu, '')) || decimalDigits(numeral)).padEnd(numeral.length)
}
