import { LAST_NUMBER } from '../../numbers/draw-numbers'
import { hanNumeralValue } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { PERSON } from '../leads'
import { matching } from '../source-text'
import { SUMMED_UP } from '../total-words'
import { PLAY_NAME } from '../written-plays'
import { HIGH_STAKE, NUMERALS, ONE_TO_NINE, SUM } from '../written-prices'
import { blanks, type WritingHabit } from './writing-habit'

const DRAW_OR_PLAY = `(?:${DRAW_SAID}|${PLAY_NAME})`
const TOTAL_TOLD = `(?:${SUMMED_UP}|共|总数?)`
/** 算一下对得上, 没错吧. But 你看看写对了没 asks for more than a sum. */
const CHECKS_SUM =
  '(?:[您你帮我]{0,3}(?:看看?|核对?|[数算对][数算]?)一?[下遍]?[，,]?){0,2}(?:[数算]?对(?:不对|得上吧?|[吗吧]|了[吗吧没])|没错吧?|是不是)(?![\\d\\p{L}]*[写报打])'

const worth = (sum: string): number => Number.parseInt(sum, 10) || hanNumeralValue(sum.replace(/[元块)）]/gu, ''))

const ASKS_TO_CHECK = /(?:对[一下账]|[核算](?!了))[^，,]{0,3}[，,] ?$/u
const BET = `(?:(?<![${ZODIAC_TEXT}])\\d\\d|[${ZODIAC_TEXT}])`
const LIST_AND_PRICE = new RegExp(`((?:${BET}[ .,，、-]{0,2}){1,48})(?:[各每]个?号?|(?<=\\p{L}))(\\d+)`, 'gu')

const SUM_BEHIND_COMMA = /(?<=[各每]\d{1,4}[元块]?)[，,] ?\d+(?= *$)/gmu

/** How many the list counts that ends with its price, what they come to, and all lists of its line. */
function rowBefore(place: number, text: string) {
  const line = text.slice(Math.max(place - 200, text.lastIndexOf('\n', place - 1) + 1, 0), place)
  const lists = Array.from(line.matchAll(LIST_AND_PRICE), ([, listed = '', price]) => {
    const count = listed.match(/\d\d|\p{L}/gu)?.length ?? 0
    return { count, sum: count * Number(price) }
  })
  return { count: 0, sum: 0, ...lists.at(-1), total: lists.reduce((all, { sum }) => all + sum, 0) }
}

/** What the orders come to. */
export const SUMS: readonly WritingHabit[] = [
  // 气得我要买一百块，特肖猴100, 我要买20块，05 17各10: first what he spends, then on what.
  [
    matching('gmu')`
      (?<=^(?<!(?:[${ZODIAC_TEXT}号]|(?<![\p{L}\d])\d\d) *\n)[^\d\n，,。${ZODIAC_TEXT}各每港澳特平想算备不没别谁]{0,12})[买打下要来]个?(${HIGH_STAKE}|${SUM}(?=[元块]))[元块]?钱?的?吧?[，,]
      (?= ?(?:${PLAY_NAME})? ?((?:${BET}[ .,，、和]{0,2}){1,48}[各每]?个?\d+)[元块]?\s*$)
    `,
    (said, spent, order) => {
      const [bets = '', price = ''] = `${order}`.split(/[各每个]+|(?<=\p{L})(?=\d+$)/u)
      const count = bets.match(/\d\d|\p{L}/gu)?.length ?? 0
      return [1, count].some((times) => times * Number(price) === worth(`${spent}`)) ? blanks(said) : said
    },
  ],
  // 全部70 below 11号20. But 05号 17号，全部70 prices them.
  [/(?<=号\d{1,4}0[元块]?\s*\n *)(?:全[部都]?是?|都是)(?=\d{2,6}[元块]? *$)/gmu, (all) => '共'.padStart(all.length)],
  // 龙虎各数5。40元 below no other price, and 特码33 30 above 30元
  [
    /(?<=[各每][号数]?\d{1,5})。(?=\d+[元块]\s*$)|(?<=特码[:： ]?\d\d) (?=([1-4]0)[元块]?(?:\s*\n|[，,]) ?\1[元块]\s*$)/gmu,
    (mark) => (mark === ' ' ? '=' : '，'),
  ],
  // 共1,200, 转你1,200
  [
    new RegExp(
      `(?<=(?:${TOTAL_TOLD}|[转付给欠][了你您]?|收到|[刚正]好)是?[:：]? ?)[1-9]\\d{0,2},\\d{3}(?![\\d,]| ?[号各每])`,
      'gu',
    ),
    (sum) => sum.replace(',', ''),
  ],
  // 特码｜05 17 29｜各10｜30元 above 合计｜140元
  [new RegExp(`^(?:${PLAY_NAME}|${TOTAL_TOLD})[^|｜\\n]*[|｜].*$`, 'gmu'), (row) => row.replace(/[|｜]/gu, ' ')],
  // 【总数】60元, 鸡 50元 50 tells it twice, 平特 兔，计50元 is played for it. 香港小计 80 below 香港 and its orders, 虎 ……… 50元, 再30块平特龙，凑够60
  matching('gmu')`
    ^[【[〈<♦](?=${TOTAL_TOLD}[】\]〉>♦])|(?<=^[【[〈<♦]${TOTAL_TOLD})[】\]〉>♦]
    |(?<=(?<!\d)(?<price>\d{1,6})[元块]) \k<price>[元块]?(?=\s*$)
    |(?<=[^\s\d元块，,])(?:[，, ]+|(?<=平特 ?.))共?计(?= ?\d+[元块]?[。；;]? *$)
    |^(?<draw>${DRAW_SAID})彩?单?(?=[小合]计[:：]? ?\d+[元块]? *$)(?<=\k<draw>[^:：计]{3,300}\n *\k<draw>彩?单?)
    |(?<=^(?:[${ZODIAC_TEXT}]|${TOTAL_TOLD})) ?[….·]{1,20} ?(?=\d+[元块]? *$)
    |(?<=[再加][^\n，,]{0,20}[${ZODIAC_TEXT}各每](?:\d{1,6}[元块]?)?)[，, ]{1,2}凑[够成]?\d{1,6}[元块]?(?=\s*(?:$|[，,。；;]))
  `,
  // 05 17 29（10×3）: 10 for each, and what they come to
  [
    /(?<=\d[元块]?[ ，,]?)各?[（(][1-9]\d{0,4}x[1-9]\d?[)）](?=\s*(?:$|[，,。；;]))/gmu,
    (priced, place, text) => {
      const [price = 0, count = 0] = priced.match(/\d+/gu)?.map(Number) ?? []
      const isTold = /[各每]\d+[元块]?[ ，,]?$/u.test(text.slice(Math.max(0, place - 9), place))
      const known = `${isTold ? '' : `各${price}`}共${price * count}`
      return known.length > priced.length ? blanks(priced) : known
    },
  ],
  // 200元：05 17各100, 拿出200：05 17各100, 200块的：05 17各100, 那用60吧，21 33 45各20, 今晚玩100的，平特鸡50，05 17各25
  [
    matching('gmu')`
      (?<=^(?:[^\d\n${ZODIAC_TEXT}波数特平]{1,20}[，,。！!:：] ?)?)(?:今[晚天]|这期|[那就我先只]){0,3}
      (?:(?:[拿掏花出用]出?|预算|[玩写买打来搞整]个?(?=[5-9]\d|\d{3}|\d+[元块]))${SUM}[元块]?|${SUM}(?:[元块]|(?=的))(?=[^，,]{0,3}[:：]))钱?
      (?:买|的(?=[，,]|[:：] ?\d[\d .,，、]*各))?吧?(?:[:：]|[，,](?<=(?:(?<![^])|:\d\d *\n)[^\n]{1,60}))
      (?=[^。；;:：\n]*(?:[各每] ?[1-9]|[${ZODIAC_TEXT}] ?[1-9]\d*0(?!\d)))
    `,
    (said, place, text) => {
      const [sum = ''] = new RegExp(SUM, 'u').exec(said) ?? []
      const [, price = 0] = /[各每] ?(\d+)/u.exec(text.slice(place)) ?? []
      return `${Number(sum) < Number(price) ? '各' : '共'}${sum}：`
    },
  ],
  // 你数数是不是130, 05 17各10就这三个, 数一下190对得上, 平特 虎 50 牛 50 100元, A+B+C=160 below A组 05各10, 组数：4 between 每组：10 and 金额：40
  [
    matching('gmu')`
      (?:
        (?:[数算加][数算一]下?|${TOTAL_TOLD})是不是
        |(?<![大小单双])[数算核](?:[数算对]|[数算对]?了?一?下来?)是?
      )
      (?:有|一?共)?(?= ?\d{2,6}[元块]?(?:吧|${CHECKS_SUM})?\s*(?:$|[，,。?？]))
      |[ ](?=${HIGH_STAKE}[元块]?\s*$)(?<=(?:[${ZODIAC_TEXT}] ?\d{1,6}[元块]? ?){2,12} )
      |(?<=[各每]\d{1,5}[元块]?[，, ]?)[就只]这(?=[${ONE_TO_NINE}两\d]个[号数]?码?\s*$)
      |^(?:[A-Z①-⑨](?:\+[A-Z①-⑨]){1,9}=|组数[:：]) ?(?=\d{1,6}[元块组]?\s*$)
    `,
    () => '共',
  ],
  // 共240，算一下对得上, 加起来50，没错吧: whoever has the sum checked leaves the orders alone.
  new RegExp(`(?<=${TOTAL_TOLD} {0,5}\\d{1,6}[元块米]?[，,]? ?)${CHECKS_SUM}`, 'gu'),
  // 05 17各10，加橙子20元，一起40: what else he pays is added to no order.
  [
    matching('gmu')`
      加上?[^\P{L}${NUMERALS}${ZODIAC_TEXT}大小单双红蓝绿平特码肖各每]{2,6}${SUM}[元块]?[，,] ?
      (?:${TOTAL_TOLD}|一起)(?= ?\d+[元块]?\s*(?:$|[，,。]))
    `,
    (said) => said.replace(/^加上?/u, blanks).replace('一起', '一共'),
  ],
  // 新澳（3个）12 24 36各10, 老澳（1个）33 50元
  [
    matching('gu')`
      (?<=${DRAW_SAID}\s?)[（(]
      (?:1个[)）](?=\s?\d\d ?(?:[各=]|\d+[元块]))|[2-9]个号?码?[)）](?=\s?\d\d[ .,，、]{1,2}\d\d(?![元块])))
    `,
    (counted) => (counted.startsWith('1', 1) ? blanks(counted) : ` ${counted.slice(1, -1)}：`),
  ],
  // 两注150, 共3个60元, 共2组100, 以上三单，100元, 每盘70，三盘210, 两个盘各60，总120, 今晚就买波色，250 below their orders, 一样的两份，总共460 below those for two draws, 鸡50，狗17。两样67
  [
    matching('gmu')`
      (?<=(?:[\d元块]|[元块]一组)[)）]?(?:\s?\n(?: {3,40}\n)?|[，,。；;]| (?=[一总合]?[共计])))
      (?:
        (?:每[盘边个]\d+[元块]?[，,])?(?:以上|[一总]?共|合计)?[两二三四五六七八九2-9](?:[注单样条项笔盘边]|(?<=(?<!\d \d+[，,][一总合]?)[共计].)组|(?<=每个\d+[元块]?[，,].|[各每]\d{1,4}[元块]?[，,] ?(?:[一总]?共|合计)?.)个|张单|部分|个?[盘边彩]各\d+[元块]?(?=[，,][总共合]))[，,]?(?:${TOTAL_TOLD}计?)?
        |(?:今[晚天])?就[买打](?:波色|特码|这些)[，,]
        |(?:以上|(?<=(?:元|一组|[各=组]\d{1,6}) ?\n {0,9}))(?:\d{1,2}|(?<=组.*\n *)两|[三四五六七八九])组(?:x\d+[元块]?=|[一总]?共|合计)?|应[付收][:：…· ]*|(?<=计[^]{1,300})全部|(?:[注个]数[:：]? ?\d+[ ，,]+)?金额[:： ]*
        |一样的?[两二三]份[，,]?[一总]?共(?<=[港澳][\s\S]{9,300}[港澳][\s\S]{9,300})
      )
      (?=\d{2,6}[元块]?\s*(?:$|[，,。；;]))
    `,
    () => '一共',
  ],
  // 鼠猪各数5（8个号）40元: so many come to 40.
  [
    /[各每]个?[号数]?\d{1,4}[元块米]?[（(]共?\d{1,2}(?:个[号数码]?|码)[)）](?:\d{1,6})?(?![\d.、]|[元块米]?[\s，,]{0,3}[各每])/gu,
    (counted) => {
      const [price = 0, count = 0, sum = price * count] = counted.match(/\d+/gu)?.map(Number) ?? []
      const known = `${counted.split(/[（(]/u, 1).join('')}共${sum}`
      return sum === price * count && known.length <= counted.length ? known : counted
    },
  ],
  // 共计 80+60=140: only what it comes to is told.
  /(?<=(?:[共合总][计数]?|\n ?计)[\s:：]{0,2})\d+(?:\s?[+*×x]\s?\d+){1,48}\s?=(?=\s?\d)/gu,
  // 05 17 29各10——30, 各10元/30, 各10（3码30元）, 【30】 below 05 17 29各10: what the row comes to. But +20 may be one more number,
  // and the 20 of 05 17 29各10/20 another price.
  [
    matching('gmu')`
      (?<=[各每]\d{1,5}[元块]?)
      (?:
        [ ]?\n?(?:[—–-]{1,3}|[/|｜+]|[【[]) ?\d{1,6}[元块]?[】\]]?
        |[（(【，, ]{1,2}共?\d{1,2}[码号]共?\d{1,6}[元块][）)】]?
      )
      (?= *$)
    `,
    (told, place, text) => {
      const [sum = 0, count] = told.match(/\d+/gu)?.map(Number).reverse() ?? []
      const row = rowBefore(place, text)
      const isSum = sum === row.sum && (count ?? row.count) === row.count
      if (!isSum && count) return told
      const isOfGroups = /[中串连]/u.test(text.slice(Math.max(0, place - 200), place))
      const isOther = told.includes('+') || (!isSum && !isOfGroups && /^ ?[/-]/u.test(told))
      return told.replace(/\S.*/u, (words) => `${isOther ? '或' : '共'}${sum}`.padStart(words.length))
    },
  ],
  // 05 17 29各10，30 above 06 18各20，40
  [
    /^(?:.*[各每]\d{1,4}[元块]?[，,] ?\d{1,6} *(?:\n|$)){2,48}/gmu,
    (rows) => {
      const summed = rows.replace(SUM_BEHIND_COMMA, (told, place) =>
        Number(told.replace(/\D+/u, '')) === rowBefore(place, rows).sum
          ? told.replace(/\D+/u, (mark) => '共'.padStart(mark.length))
          : told,
      )
      return summed.search(SUM_BEHIND_COMMA) < 0 ? summed : rows
    },
  ],
  // 09 24 37 41，每个25，也是一百
  [
    new RegExp(`[，,]也?[就刚正]?好?是${SUM}[元块]?(?=\\s*(?:$|[，,。]))`, 'gmu'),
    (told, place, text) => (worth(told.replace(/^.+是/u, '')) === rowBefore(place, text).total ? blanks(told) : told),
  ],
  // 35 40各10，2个 counts them, and 05 17 29各2 6元 tells what they come to, as in 16各20，平特兔100，120块. In 35 40各10，20 above 06 49各10 the 20 may be played, but not above 50+20=70.
  [
    /(?<=\p{L}\d{1,4}[元块]?)[，,] ?\d{1,4}(?:个[号码]?(?=[，,]|\s*(?:\n|$))|(?=[^\S\n]*\n\s*\d|[元块]\s*(?:[\n，,]|$)))|(?<=[各每]\d) \d(?=[元块]?\s*(?:\n|$))/gu,
    (told, place, text) => {
      const { count, sum, total } = rowBefore(place, text)
      const number = Number.parseInt(told.slice(1), 10)
      if (told.includes('个')) return number === count ? blanks(told) : told
      const isTold = told.startsWith(' ') || /^(?:[元块]|\s*\d+\+[\d+]+=)/u.test(text.slice(place + told.length))
      const mark = isTold || number > LAST_NUMBER ? '共' : '或'
      return number === sum || number === total ? told.replace(/^./u, mark) : told
    },
  ],
  // 老板对一下，55+60=115, 54块加40块，九十四, 30×3+50=140: whoever adds up tells what the orders come to.
  [
    matching('gmu')`
      (?<=
        (?:算(?!了[，,])|[加对核数])[^\s，,\d]{0,3}[，,] ?|\d[元块]?\s{0,3}\n {0,3}
        |(?<![^\s，,：:])(?=[\dx]{1,9}\+[\d+]{0,99}x|\d{1,6}x\d{1,6}\+)
      )
      [1-9]\d*(?:x(?!1=)\d+(?=[=+])|(?=\+))(?:\+[1-9]\d*(?:x\d+)?){0,48}=
      (?=\d{1,6}[元块]?(?![\d.]|\s?[各每+]))
      |(?<![^\s，,])[1-9]\d*[元块](?:[+加][1-9]\d*[元块]){1,48}[，,=]?(?:等于|是|一?共)?
       (?=${SUM}[元块]?\s*$)
    `,
    (sum, place, text) => {
      const total = sum
        .match(/\d+(?:x\d+)?/gu)
        ?.reduce((all, part) => all + part.split('x').reduce((product, factor) => product * Number(factor), 1), 0)
      const isReckoned = sum.includes('x') || ASKS_TO_CHECK.test(text.slice(0, place).slice(-6))
      const other = isReckoned ? sum.replace('+', '或') : sum
      return total === worth(text.slice(place + sum.length).replace(/\s.*/su, '')) ? '共'.padStart(sum.length) : other
    },
  ],
  // 05 17 29一共30每个10, 05 17 29三个号30块，一个10块, 20元每组5: what they come to stands in front of the price. So does the 40 of 鸡狗40一个号5.
  [
    matching('gmu')`
      (?:
        (?:[一总]?共买?|(?<=\d号?)(?!一)[两${ONE_TO_NINE}]个号?码?)\d{1,6}[元块]?
        |(?<=(?<![各每=])\d\d[ ，,])\d{1,6}[元块]
        |(?<=[${ZODIAC_TEXT}])[1-9]\d{0,3}(?=[，,]?[每一]个号)
        |(?<=(?:^|[\s，,。；;])[${ZODIAC_TEXT}]{1,12})[1-9]\d{0,3}[元块](?=每个\d)
      )
      [，, ]?(?:[每一]个?[号组]?|各)\d{1,4}[元块]?(?=\s*(?:$|[。；;]))
    `,
    (told) => {
      const [sum = '', price = ''] = told.match(/\d+/gu) ?? []
      const each = `${/组/u.test(told) ? '每组' : '各'}${price}`
      return each + `共${sum}`.padStart(told.length - each.length)
    },
  ],
  // 平特共180：鸡100，狗50，兔30, 特码（30）：05 17 29各10, 平特共50 above 虎50: what they come to stands in front. 三中三复式 05 17 29 08（4组）各5
  matching('gmu')`
    [（(](?=\d{1,3}组[)）])|(?<=[（(]\d{1,3}组)[)）]
    |(?<=^(?<title>${PLAY_NAME}) ?)(?:[一总]?共计?|合计?|小计|(?=[（(](?!0)\d+\D{1,2}[:：]))[（(]?\d{1,6}[元块]?[)）]?(?=[:：\n][^\n]*(?:[各每=]|[${ZODIAC_TEXT}]\d))(?<!\k<title>[^\n]*\n[^\n]*)
  `,
  // 平特龙一百元（100元）, 平特鸡 100 (100), 平特虎50 50元
  [
    matching('gmu')`
      (?<![\d${NUMERALS}])(?:${SUM}[元块]|(?<=[${ZODIAC_TEXT}各每] ?)${SUM})(?: ?[（(]${SUM}[元块]?[)）]|(?<=[${ZODIAC_TEXT}] ?${SUM}[元块]?) {1,9}${SUM}(?:[元块]|(?<=[5-9]\d|\d{3}))(?=\s*$))
    `,
    (prices) => {
      const [price = '', again = ''] = prices.split(/ ?[（(]| +/u)
      return worth(price) === worth(again) ? price : prices
    },
  ],
  // 平特：鸡100，狗50，兔30（180）, 红波各5（85元）, 05 17 29各10 [30], 阿发（90元）18 30 42各30
  [
    matching('gmu')`
      (?<=^${PERSON} ?)[（(]\d{2,6}元[)）]
      |(?<=(?:[${ZODIAC_TEXT}]\d{1,6}[元块]?[ ，,、]{0,2}){2,12}|[各每]号?(\d{1,6})[元块]? ?)
      [（([【](?!\1[元块]?[)）\]】])
      \d{2,6}[元块]?[)）\]】](?=\s*(?:$|[，,。；;])| ?\d\d(?:[ .,，、]{1,2}\d\d){0,48} ?各)
    `,
    (sum) => `共${/\d+[元块]?/u.exec(sum)?.[0]} `,
  ],
  // 二连肖鸡狗、虎兔 2组x10=20: the price of each group, and what they come to
  [
    /(?<=(?:[二三四五]连[肖尾]|[二三四]中[二三四])[^各每=元块\n]{2,99}[ ，,])\d{1,2}组x(\d{1,5}) ?= ?(?=\d{1,6}[元块]?\s*(?:$|[，,。；;]))/gmu,
    (counted, price) => `每组${price}共`.padStart(counted.length),
  ],
  // 05 17 29/20=60, 05 17 29×10=30, 三中三复式 05 17 29 33/10=40, 08 20 32 44 4×25=100: each price, and what they come to
  [
    matching('gmu')`
      (?<!\d)\d\d
      (?:
        (?:[ .,，、-]{1,2}\d\d){0,48} ?/ ?|(?:[ .,，、/-]{1,2}\d\d){1,48}[ ，,]{1,2}共?\d{1,4}(?:[个组]号?)?x
      )
      \d{1,5} ?= ?\d{1,6}(?=[元块]?\s*(?:$|[，,。；;]))
    `,
    (priced, place, text) => {
      const [sum = 0, price = 0, counted = 0, ...others] = priced.match(/\d+/gu)?.map(Number).reverse() ?? []
      const isProduct = priced.includes('x') && sum !== price * (others.length + 1)
      const count = others.length + (isProduct ? 0 : 1)
      const play = text.slice(Math.max(0, place - 4), place)
      const isSystem = play.includes('复') && isProduct === priced.includes('组')
      const stake = isProduct && !isSystem && price === count ? counted : price
      const isSum = isSystem ? sum % stake === 0 : stake * count === sum && !(isProduct && /[中复串]/u.test(play))
      const listed = priced.replace(isProduct ? /[ ，,]{1,2}共?\d+\D{0,2}x.*/u : / ?[/x](?= ?\d+ ?=).*/u, '')
      return isSum ? `${listed}${isProduct && !isSystem ? '每个' : '各'}${stake}共${sum}` : priced
    },
  ],
  // 每组20，5组100, 10组，每组5，50元, 每组10元，共3组，30元, 绿波各10，160元，转了, 红波单各5 → 40元, =450 below 06 100 and 18 350, 平特龙100元×1=100元, 二中二每组10：05 17，28 33=20: what
  // they come to
  [
    matching('gmu')`
      (?<=[各每]组?\d{1,4}[元块米]?)[，, ]
      (?=(?:\d{1,2}|[两${ONE_TO_NINE}十]{1,3})组 ?${SUM}(?!\d)[元块米]?\s*(?:$|[，,。；;共👌]|(?<=[元块米] )\p{L}))
      |(?<=[各每]\p{L}?\d{1,4}[元块]? {0,9})
       (?:(?:→|…{1,3}|[，,]计|(?<=每.{1,9})计)(?= ?\d+[元块]?\s*$)|[，,](?=\d{2,6}[元块]?[，,] ?已?[转付]了))
      |(?:(?<=(?:\d组[，,]?每组|[各每]组?\d{1,4}[元块]?[，,]共)\d{1,4}[元块组个]?)[，,]|(?<=^\d\d=\d+ ?\n)=)(?=\d{1,6}[元块]?\s*$)|(?<=\d[元块]|[${ZODIAC_TEXT}]\d{2,6})x(?:1|(?<=、[^\n，,。]*x)[2-9]) ?=(?= ?\d{1,6}[元块]?\s*(?:$|[，,。；;]))
      |=(?<=^[^\d=\n]{2,4}每组\d+元?[:：][^=\n]{4,40}[，,][^=\n]{4,40}=)(?=\d+元?\s*$)
    `,
    (sign) => '共'.padStart(sign.length),
  ],
  // 12码120 below 鼠牛虎各10, 05 17 29各10，3码30元: so many numbers come to so much. But 33码50元 may play the 33.
  [
    /(?<=^ ?|[各每]\p{L}?\d{1,5}[元块]? ?[，,（(\s]{1,2}|^[^\d\n共]{1,9})[1-9]\d?(?:[码数]共?\d{1,6}[元块]?|个共?\d{1,6})(?=[元块]?[)）]?\s*(?:$|[，,。；;]))/gmu,
    (told, place, text) => {
      const [count = 0, sum = 0] = told.match(/\d+/gu)?.map(Number) ?? []
      const isCost = new RegExp(`[各每号]${sum / count}(?!\\d)`, 'u').test(text.slice(Math.max(0, place - 500), place))
      const mayCount = count < 10 || /(?:^|\n) ?$/u.test(text.slice(Math.max(0, place - 2), place))
      return isCost ? `共${sum}` : mayCount ? told.replace('码', '或') : told
    },
  ],
  // 老澳140 新澳280, 一共香港300，澳门400，700整, 特码20 平特50 共70 below the orders for both
  [
    matching('gu')`
      (?<=[各每=${ZODIAC_TEXT}] ?\d{1,6}[元块]?\s?\n {0,3})(?:[一总]?共|合计)?
      (?:${DRAW_OR_PLAY}[:：共]{0,2} ?\d{2,6}[元块]?[\s，,、]{0,3}){2,5}(?:${TOTAL_TOLD}?[:：]? ?(\d{2,6})[元块]?整?)?(?![^])
      (?<=${DRAW_OR_PLAY}[^]*\n[^\n]*)
    `,
    (sums, total = 0) => {
      const sum = sums.match(/\d+/gu)?.reduce((all, told) => all + Number(told), -total)
      return total && sum !== Number(total) ? sums : `共${sum}`
    },
  ],
  // 共5个25元, 共3项 140元 and 小计：2组，20元 below their rows
  /(?<=^(?:[一总]?共(?!\d{1,2}组)|[小合]计[:：]?) ?)\d{1,2}[个项组码][，,]? ?(?=\d{1,6}[元块米]?\s*$)/gmu,
]
