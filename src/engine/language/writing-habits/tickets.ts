/*
 * Rewrites the parts of a written ticket that are no bets, such as row numbers, headings, field
 * labels and owners' names, into blanks, neutral words or the signs 各 (for each) and 共 (in all).
 * TICKETS pairs patterns with the functions that rewrite what they match; a bare pattern is
 * blanked. inKnownWords hands a function the match, its place and the text, pads a shorter answer
 * and drops a longer one, so an answer that outgrows its match has no effect. The functions share
 * only constants and carry nothing from one call to the next.
 */
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { PERSON } from '../leads'
import { grouped } from '../lists'
import { matching } from '../source-text'
import { PLAY_NAME } from '../written-plays'
import { ONE_TO_NINE, SUM } from '../written-prices'
import { blanks, type WritingHabit } from './writing-habit'

/**
 * A character's index in its group plus one is its count, so a group must start at one and have no
 * gaps.
 */
const ORDINALS =
  'ABCDEFGH abcdefgh 一二三四五六七八九十 甲乙丙丁戊己庚辛 ❶❷❸❹❺❻❼❽❾❿ ⅠⅡⅢⅣⅤⅥⅦⅧⅨⅩ ⑴⑵⑶⑷⑸⑹⑺⑻⑼⑽ ⒈⒉⒊⒋⒌⒍⒎⒏⒐⒑ ①②③④⑤⑥⑦⑧⑨⑩'.split(
    ' ',
  )
/**
 * Without the g flag, exec starts at the front of every label instead of where the last match
 * ended.
 */
const ORDINAL = new RegExp(`(?:00)?\\d\\d?|[${ORDINALS.join('')}]`, 'u')
const ROW = '(?:号?[单栏行项票表注组张条笔份]|#)'
/** 第01行：, 序号1, 单一：, No.1, 甲单, 1号单, 1#, 【1】, 01）, a., ❶, 1：特码, 01. 平特. The 10 of 01）10 is a price, unless one stands below all rows. */
const ROW_NUMBER = matching('gmu')`
  (?:^|(?<=^[^\d\n:：]{1,8}[:：] ?)(?=第|订?单\d))(?:
    (?:
      (?:第|序号?|编号|[订票注]?单|栏|表|行|排|项目?|票|No\.?|[#＃]) ?(?:${ORDINAL.source})${ROW}?
      |(?:${ORDINAL.source})${ROW}|[❶-❿Ⅰ-Ⅹ]
    )
    (?: ?[:：.、，,]|(?![\d\p{L}])|(?<=^[1-9]#)(?!各))
    |(?:[【[〔](?:\d\d?|[一二三四五六七八九十])[】\]〕]|0\d[)）】]|[⑴-⑽⒈-⒑]|[a-h][.、)）])(?! *(?:$|[各每=买]))
    |00\d[-:：.．、 ]|\d\d?(?:[-:：]|…(?!\d\d…)|/(?= )|(?<=0.)(?:[.．、]| (?=${PERSON} )))|[一二三四五六七八九](?= (?:${DRAW_SAID} ?)?${PLAY_NAME})
  )
  [ ]?(?!\d+[元块]? *$(?![^]{0,999}\n\D{0,4}[各每]))
`

/** 01、22各10. But nobody plays the 02 of 02、平特狗50 or the 01 of 01. 22各10 and 01、05 17各10, and so none of them. */
const MAY_BE_PLAYED = matching('u')`
  ^\d\d?[-:：.．、]
  (?!
    [ ]?(?:${DRAW_SAID} ?)?${PLAY_NAME}(?!各)
    |(?<=^0?1[^-])(?: \d\d[各每=x*]| ?\d\d \d\d(?![元块]))
  )
`

/** Rows that are counted in any way are counted as ①, ② and ③, which nobody plays. */
function withPlainRowNumbers(text: string): string {
  const rows = Array.from(text.matchAll(ROW_NUMBER), ({ 0: label, index }) => {
    const [ordinal = ''] = ORDINAL.exec(label) ?? []
    // 01 gives 1 at once. 丙 gives NaN, so the groups are searched: its own answers 2, the others
    // -1, and the place is 3.
    const place = Number(ordinal) || Math.max(...ORDINALS.map((ordinals) => ordinals.indexOf(ordinal))) + 1
    const isPlayed = MAY_BE_PLAYED.test(text.slice(index, index + 20))
    // 第01行： and 第02行： both have the form 第行：, and only labels of one form are counted together.
    return { index, place, isPlayed, form: label.replace(ordinal, '').trim() }
  })
  const counted = new Map<number, string>()
  for (const alike of grouped(rows, ({ form }) => form).values()) {
    // One label that cannot be a played number is enough to go on with its form; if all may be
    // played, none is touched.
    if (alike.every(({ isPlayed }) => isPlayed)) continue
    for (const [at, { index, place }] of alike.entries()) {
      // A neighbour must continue the count: of 1, 2 and 7 only 1 and 2 are taken, and a lone
      // label stays.
      const isCounted = alike[at - 1]?.place === place - 1 || alike[at + 1]?.place === place + 1
      // Above ten charAt gives an empty string, which padEnd below turns into blanks.
      if (isCounted) counted.set(index, '①②③④⑤⑥⑦⑧⑨⑩'.charAt(place - 1))
    }
  }
  return text.replace(ROW_NUMBER, (label, at: number) => counted.get(at)?.padEnd(label.length) ?? label)
}
/** 第二张不要了 speaks of the second row. */
const SPEAKS_OF_ROW = new RegExp(`(?:${ORDINAL.source})${ROW}[不别删撤取作改换加减是的]`, 'u')

/**
 * Bare alternatives, as in COUNT and TOTAL: inside a larger pattern they need a group around them,
 * or their | would split it.
 */
const EACH = '单价|[每单]注|每[码个号组]|价格?|米数|下注'
const COUNT = '数量|[注个组码]数'
const TOTAL = `(?:${PLAY_NAME}|[下投]注)?金额|[下投]?注额|[合小总]计|总[价额]`
const GAP = '[ \\u3000|｜,，/]+'
const HEAD = matching('mu')`
  ^[ |｜]*(?<numbered>(?:[序编行]号|No\.?|客户|[姓人]名|昵称)${GAP})?(?:(?:地区|彩种|玩法|类[型别]|品名|项目|号码|选号|内容|生肖)${GAP})+
  (?<names>(?:(?:${EACH}|${COUNT}|${TOTAL})(?:${GAP}|(?=\n)))+)
`
/**
 * Each line below the heading needs a digit or is a ruled one, as |---|. A line ending in a time,
 * as 12:30, closes the table.
 */
const TABLE = new RegExp(`${HEAD.source}(?:\\n(?!.*\\d:\\d\\d *$)(?:.*\\d.*|[-|: ]+(?=\\n))){1,99}`, 'gmu')
/** 香港 特码 05, 三中三 05 17 29. The 20 of 05 17 | 20 may be the price of both. */
const ONE_BET = new RegExp(`^(?:${DRAW_SAID}|特码|[ |｜])*\\d\\d$|[中连串]`, 'u')

const NAMES_PRICE = new RegExp(`^(?:${EACH})`, 'u')
const isEach = (name: string): boolean => NAMES_PRICE.test(name)
const NAMES_COUNT = new RegExp(`^(?:${COUNT})`, 'u')
const isCount = (name: string): boolean => NAMES_COUNT.test(name)

/** 1 | 特码 | 05 17 | 10 | 2 | 20 below 序号 | 玩法 | 号码 | 单价 | 注数 | 金额: 特码 05 17各10 共20. */
function withPlainRows(table: string): string {
  const { numbered, names = '' } = HEAD.exec(table)?.groups ?? {}
  const columns = names.match(new RegExp(`(${EACH})|(${COUNT})|${TOTAL}`, 'gu')) ?? []
  const isPriced = columns.some(isEach)
  // Twice 平特鸡 50?
  if (columns.some(isCount) && columns.every((name) => isEach(name) || isCount(name))) return table
  // Groups 1 and 2 are the row number and the bet, then each column has two, its gap and its cell.
  // The parts built in must not capture, or the cells would shift. The match must reach the end of
  // the row, so with three columns 05 17 | 10 | 2 | 20 leaves 05 17 as the bet.
  const row = matching('u')`
    ^([ |｜]*${numbered ? `(?:\\d{1,2}[.、]?|(?!${DRAW_SAID}|${PLAY_NAME})\\p{L}{2,8})${GAP}` : ''})((?:${DRAW_SAID}|${PLAY_NAME}|${TARGET}).*?)${`(${GAP})([各每]?\\d{1,6}[元块]?)`.repeat(columns.length)}(?=[ |｜]*$)
  `
  return table.replace(/^.+/gmu, (line, place: number) => {
    if (place === 0) return line.replace(new RegExp(`(${PLAY_NAME})|.`, 'gu'), (_, play) => play ?? ' ')
    const [, number = '', bet, ...cells] = row.exec(line) ?? []
    // A row that does not fit keeps its words but loses its bars, and in a 合计 row also the figures
    // before the last, which could pass for prices.
    if (bet === undefined) return line.replace(BEFORE_SUM, blanks).replace(/^[-|: ]+$|[|｜]/gu, blanks)
    const prices = columns.map((name, column) => {
      const [gap = '', cell = ''] = cells.slice(column * 2)
      if (isCount(name)) return blanks(gap + cell)
      // A total is the price only if no column gives one and there is a single bet: 特码 05 | 20
      // ends in 各20, but 05 17 | 20 in a bare 20.
      const isPrice = isEach(name) ? bet.length > 1 : !isPriced && ONE_BET.test(bet)
      return (
        (/^\D/u.test(cell) ? '' : isPrice ? '各' : isPriced && !isEach(name) ? '共' : '').padStart(gap.length) + cell
      )
    })
    // A sign takes the last character of its gap, so nothing moves; padEnd makes up for bars
    // behind the last cell.
    return (blanks(number) + bet.replace(/[|｜]/gu, ' ') + prices.join('')).padEnd(line.length)
  })
}
const TARGET = `(?:\\d\\d(?!\\d)|[${ZODIAC_TEXT}])`
/** 合计 | 3 | | 80 */
const BEFORE_SUM = /(?<=^[ |｜]*(?:[合总小共]计?|总[计额数]))\D.*(?=(?<!\d)\d+[元块]?[ |｜]*$)/u

const KIND_OF_BET = '区域|地区|盘口|玩法|类[型别]|彩种|号码|选号|生肖|内容'
const LABEL = `(?:${COUNT}|${EACH}|${TOTAL}|${KIND_OF_BET})[:：]`
const FIELD = matching('u')`
  ^ *(?:
    (?<besides>(?:[单票]号|期[号数]?|日期|时间)(?=[:：](?!.*[明昨后前上下])))
    |(?<count>${COUNT})|(?<price>${EACH})|(?<sum>${TOTAL})|${KIND_OF_BET}
  )[:：] *
`
/**
 * 号码：18 金额：30 gives two fields. The space goes to the second, which is why FIELD allows spaces in
 * front.
 */
const FIELDS = new RegExp(`[^\\n]+?(?= +${LABEL}|\\n|$)`, 'gu')
const OF_BETS = new RegExp(`${PLAY_NAME}|号码|生肖|玩法|类[型别]|彩种`, 'u')
const FORM = matching('gmu')`
  (?:${FIELD.source.replace(/\?<\w+>/gu, '?:')}.*(?:\n|$)|^ *(?:${DRAW_SAID}|${PLAY_NAME})[:：].*(?:\n|$)){2,99}
  |^ *(?:玩法|类[型别]|彩种)[:：] *(?=(?:${DRAW_SAID}|${PLAY_NAME}) *$)
`

/** 单号：0012, 特码：06 28 39, 单注：10, 注数：3, 金额：30: each in its line, or 号码：18 金额：30 in one. */
function withPlainFields(form: string): string {
  if (!OF_BETS.test(form)) return form
  // Both carry over from field to field, so the fields must be read in their order.
  let isPriced = false
  let bet = ''
  const isSummedUp = new RegExp(`^ *(?:${TOTAL})[:：]`, 'mu').test(form)
  return form.replace(FIELDS, (field) => {
    const { 0: label = '', groups: { besides, count, price, sum } = {} } = FIELD.exec(field) ?? {}
    if (besides || count) return besides || isSummedUp ? blanks(field) : field
    const value = field.slice(label.length)
    const isStake = /[金注]额/u.test(sum ?? '')
    // Behind 号码：18 the 金额：30 becomes 各30. Behind several numbers without a price it stays a bare
    // 30, and behind 单注：10 it becomes 共30.
    const isForOne = isStake && !isPriced && /^\d\d$/u.test(bet) && !/^\D/u.test(value)
    const sign = price || isForOne ? '各' : sum && (isPriced || !isStake) ? '共' : ''
    // A sum closes the bet, and the next one starts unpriced.
    isPriced = !sum && (isPriced || price !== undefined || /[各每]|元 *$/u.test(field))
    if (!price && !sum) bet = value.trim()
    return sign.padStart(label.length) + value
  })
}

const MARK = '(?:[ ]?(?:[—–]{1,2}|[~～=→|｜]|一(?!肖)) ?| ?[②-⑤] ?)'
const LIST = `(?:\\d\\d|[${ZODIAC_TEXT}]|\\d尾)(?:[ .,，、·]{1,2}(?:\\d\\d|[${ZODIAC_TEXT}]|\\d尾))*`
const PLAY_OR_DRAW = `(?:${DRAW_SAID}|平尾|${PLAY_NAME})`
/** 香港—18—100, 鸡·狗=二连肖=30=香港, 老澳一平特一鸡一100, ①老澳 ②平特 ③猴 ④60元: what is played, where and for how much, in any order. */
const BET_IN_FIELDS = matching('gmu')`
  (?! {2})(?<=^ *(?:[(（]\d[)）] ?)?)[|｜①]? ?
  (?=[^\n]*${PLAY_OR_DRAW})(?:${PLAY_OR_DRAW}${MARK}){0,2}${LIST}${MARK}(?:${PLAY_OR_DRAW}${MARK}){0,2}
  [1-9]?\d{0,4}(?:[05]|\d[元块])(?:${MARK}${PLAY_OR_DRAW}){0,2}(?=[|｜]? *$)
`

function inUsualOrder(row: string): string {
  const [draw = '', otherDraw] = row.match(new RegExp(DRAW_SAID, 'gu')) ?? []
  const [play = '', otherPlay] = row.match(new RegExp(`平尾|${PLAY_NAME}`, 'gu')) ?? []
  // With two draws or two plays it is open which one the price belongs to.
  if (otherDraw || otherPlay) return row
  const [list = ''] = new RegExp(LIST, 'u').exec(row.replace(play, blanks)) ?? []
  // 老澳—鸡—50 is read as it stands.
  if (!play && /\p{L}/u.test(list)) return row
  const [price = ''] = /\d+[元块]?(?=\D*$)/u.exec(row) ?? []
  const bet = `${play}${list.replaceAll('·', ' ')}=${price}`
  // 鸡·狗=二连肖=30=香港 becomes 二连肖鸡 狗=30香港: a draw behind the price stays behind it.
  return row.indexOf(draw) > row.lastIndexOf(price) ? `${bet}${draw}` : `${draw}${bet}`
}

/** The 大牛 of 大牛 08 20各20 and the 老夫妻 of 五楼 老夫妻 14 41各10 play nothing else. */
const NICKNAME = `(?:[大小阿二三四五六][${ZODIAC_TEXT}]|香香|[老小两]夫妻)`
/** 猴子, 牛牛 and 小双 are called so beside 小胖 05各10 or each other. */
const MAY_BE_BET = `(?:[${ZODIAC_TEXT}][子仔]|老[虎鼠]|[大小][双单]|([${ZODIAC_TEXT}双单红蓝绿])\\1)`
const OWNS_ROW = `(?= +(?:\\d\\d(?![\\d:：元块])|平特|${PLAY_NAME}).*\\d)`
/**
 * withOwnersNamed relies on this order, sure names before doubtful ones.
 */
const OWNERS = [NICKNAME, MAY_BE_BET].map((name) => new RegExp(`(?<=^(?:\\S{1,3} {1,20})?)${name}${OWNS_ROW}`, 'gmu'))
const SURE_OWNER = matching('mu')`
  ^(?:${PERSON}|大(?![数单双码号注家波])\p{Script=Han}|(?![${ZODIAC_TEXT}双单红蓝绿])(\p{Script=Han})\1|${NICKNAME})${OWNS_ROW}
`

function withOwnersNamed(text: string): string {
  const [sure = [], others = []] = OWNERS.map((owner) => text.match(owner) ?? [])
  // 牛牛 may be a bet, so doubtful names count only if doubled ones own more than one row or a sure
  // owner is there.
  const isListed = others.filter((name) => /^(.)\1/u.test(name)).length > 1 || SURE_OWNER.test(text)
  const owners = isListed ? [...sure, ...others] : sure
  if (owners.length === 0) return text
  // Finds the names anywhere in the text, not just before their rows. 大牛各10 stays a bet, as 各
  // follows.
  const named = new RegExp(`(?<![^\\s，,。！!是跟给帮替])(?:${owners.join('|')})(?! *(?:$|[:：各]|\\d\\d?:))`, 'gmu')
  // 大牛 becomes 大佳, which is as long but holds no sign.
  return text.replace(named, (name) => name.replace(OF_BETS_IN_NAME, '佳'))
}
const OF_BETS_IN_NAME = new RegExp(`[${ZODIAC_TEXT}双单红蓝绿香夫妻]`, 'gu')

/** Whatever a neat ticket holds besides its bets: numbers of rows, columns, fields. */
export const TICKETS: readonly WritingHabit[] = [
  [/^.+$/su, withOwnersNamed],
  // 彬仔/特码/28/50元
  new RegExp(`(?<=^\\p{Script=Han}{2,4})/(?=${PLAY_NAME}/)`, 'gmu'),
  // 第2条写错了 and 第3项先不写 below their rows speak of no number 02 or 03.
  [
    matching('gmu')`
      第[1-9${ONE_TO_NINE}]
      (?:(?<=^ *..)[个条单行笔](?=\p{Script=Han})|[条项单组注行份笔个](?=[^\s\d:：，,、]*[不别删撤取作改换加减是]))
    `,
    (row) => row.replace('项', '条').replace(/\d/u, (ordinal) => ONE_TO_NINE.charAt(Number(ordinal) - 1)),
  ],
  [/^.+$/su, (text) => (SPEAKS_OF_ROW.test(text) ? text : withPlainRowNumbers(text))],
  // 三中三①05 17 29②06 18 30各20
  [
    new RegExp(`(?<=^ *${PLAY_NAME} ?)①[\\d .,，、]+(?:[②-⑩][\\d .,，、]+)+(?=[各每])`, 'gmu'),
    (groups) => groups.replace('①', ' ').replace(/[②-⑩]/gu, '，'),
  ],
  [TABLE, withPlainRows],
  [BET_IN_FIELDS, inUsualOrder],
  [FORM, withPlainFields],
  // 客户：阿东, 姓名：张建国, 单据抬头：荣记: whose ticket it is
  [
    matching('gmu')`
      ^ *(?:(?:客户|会员)?(?:姓?名|名字)|客户|会员|(?:联系|下单|发件)人|经手人?|(?:单据)?抬头|昵称|From)[:：] ?
      (?:${PERSON}|(?!${DRAW_SAID}|${PLAY_NAME}|.[波数])\p{L}{2,8}\d{0,4})(?= *(?:$|[，,]| (?:${PLAY_NAME}|\d\d[ 各])))
      |^ *(?:(?:编号|数量|订单号?|票号|单号(?=[:：] ?\d\s|\D{0,2}\d{4})|N[Oo]\.?)(?=\D{0,2}(?:(?:[1-9]|\d{3,9})\s|\d\d *\n))|[房桌台工座]号(?!\D?0))[:： ]?\d{1,9}
       (?=\s+(?:\d\d[ .,，、各]|${PLAY_NAME}))
    `,
    (field) => (field.includes('数量') ? `${field.replace(/\D/gu, '')}个号` : ''),
  ],
  // 特码 05 10 above 特码 17 20 and 特码 29 10: each row is a number and its price.
  [
    /^(?:特码 *[0-4]\d[ =]+[1-9]\d{0,3}[05] *(?:\n|$)){3,99}/gmu,
    (rows) => rows.replace(/(?<=码 *\d\d *) (?=\d+ *$)/gmu, '='),
  ],
  // 每组5元，4组，20元 and 每号5元 4号 20元, where so many are listed
  [
    /[各每]\p{L}?\d{1,4}[元块]?[，,\s]+\d{1,2}[组码注个号][，, ]+共?计?\d{1,6}(?=[元块]? *$)/gmu,
    (told, place, text) => {
      // The pattern must not capture, or place and text would no longer be the second and third
      // arguments.
      const [price = 0, count = 0, sum = 0] = told.match(/\d+/gu)?.map(Number) ?? []
      const above = text.slice(Math.max(0, place - 200), place).trimEnd()
      const bet = above.slice(above.lastIndexOf('\n') + 1)
      // The count is believed where 复 stands in or just above the last line, or where that line
      // has no two-digit numbers. Otherwise these are counted.
      const listed = /复[^\n]*(?:\n[^\n\p{L}]*)?$/u.test(above) ? count : (bet.match(/\d\d/gu)?.length ?? count)
      // 每组5元，4组，20元 below four numbers passes, as 5 * 4 = 20, and ，4组， becomes three blanks and 共.
      // If either check fails, the words stay.
      return price * count === sum && listed === count
        ? told.replace(/(?<=\d[元块]?\s?)(?:[，, ]|(?<=\n)\d).*\D(?=\d)/u, (words) => '共'.padStart(words.length))
        : told
    },
  ],
  // 10元区：03 09, 单注20：41, 各买10：05 17, 特码单价10：05 17
  [
    matching('gmu')`
      (?<=^ {0,3}[①-⑩]? {0,2}(?:${PLAY_NAME})?)
      (?:(?:单价|[每单]注|每码|[各每]个?[买打押下来]|(?<=[码特肖中二三]) ?x) ?${SUM}[元块]?|${SUM}[元块](?:[区组类档]|(?= ?→)))
      [ ]?[:：→] ?(?=${TARGET}(?!.*[各每]))
    `,
    (price) => `各${new RegExp(SUM, 'u').exec(price)?.[0]}：`,
  ],
]
