import { ZODIACS } from '../../evidence/lexicon/attribute-words'
import { GAMEPLAY_VOCABULARY_PATTERN } from '../../evidence/lexicon/gameplay-words'
import { semanticAmountValue } from '../../evidence/lexicon/written-amounts'
import { DRAW_SAID } from '../../language/draws'
import { LatePattern, matchesIn } from '../../language/late-pattern'
import { isLead, PERSON } from '../../language/leads'
import { grouped, mapped } from '../../language/lists'
import { oncePerText } from '../../language/once-per'
import { pattern, type SourceRange, SPACE_BUT_CR_LF } from '../../language/source-text'
import { CHARACTERS } from '../../language/talk'

/** The 1. and 2. of a list. */
interface RowNumber extends SourceRange {
  /** 1.13.25各10 above 2.14.26各10, or 1、05 17各10 alone: it may be played, too. */
  readonly turnsOrder: boolean
}

/** 1. 05.17各10 and 2. 平特鸡100, or 1）05 17. Those that are surely played are none. */
export function rowNumbersIn(text: string): readonly RowNumber[] {
  const marked = matchesIn(text, ROW)
  const rows =
    marked.length > 0
      ? mapped(marked, (row) => rowOf(row, text))
      : mapped(matchesIn(text, ROW_WITHOUT_MARK), (row) => rowOf(row, text)).filter(followsRow)
  // 1. and 2. below 一、特码, and again below 二、平特, are counted apart.
  const levels = [...grouped(rows, ({ start, end }) => formOf(text.slice(start, end))).values()]
  const isNested = levels.length > 1 && levels.every((level) => level.some(({ ordinal }) => ordinal === 1))
  return isNested ? levels.flatMap((level) => numbersOf(level, text)) : numbersOf(rows, text)
}

/** 12 24各10 is one only below an 11th row. */
const followsRow = ({ ordinal }: Row, place: number, rows: readonly Row[]): boolean =>
  ordinal < 10 || rows[place - 1]?.ordinal === ordinal - 1

/** Alike for 1、 and 2、, and for ① and ②. */
const formOf = (label: string): string =>
  label.replace(/[\d\s]/gu, '').replace(/[①-⑩]|\p{L}/u, (numeral) => (numeral < '一' ? '①' : '一'))

function numbersOf(rows: readonly Row[], text: string): readonly RowNumber[] {
  const counted = countedRows(rows)
  if (!counted)
    return rows
      .filter(({ isWrittenApart, isTitled, isNamed }) => isWrittenApart && (!isTitled || isNamed || rows.length === 1))
      .map((row) => numberOf(row, !row.isTitled && !(row.isClosed && rows.length === 1)))

  if (counted.every(({ isBehindTitle }) => isBehindTitle)) return []
  const isNumbered = counted.some(({ kind }) => kind === 'numbered')
  if (!isNumbered && counted.some(({ kind }) => kind === 'played')) return []
  // 33、34各10 between them is a list, and then 1、12各10 may be one too.
  const isLikely = rows.length === counted.length && counted.some(({ kind }) => kind === 'likely')
  // In 1.13.25, 2.14.26 and 3.15.27 it is always as far to the next number. Others hardly begin with 1, 2 and 3 by chance.
  const last = counted.at(-1)
  const isChance = counted.length < 3 || last?.ordinal === 1 || new Set(counted.map(({ toNext }) => toNext)).size === 1
  const isOpen = !isNumbered && ((!isLikely && isChance) || counted.some(({ isBehindTitle }) => isBehindTitle))
  return counted.map((row) =>
    numberOf(row, isOpen || row.kind === 'played' || (row === last && mayOpenList(row, text))),
  )
}

/** 1、12各10 below 2、平特狗50 may be a list of its own. But below 老澳 the rows are counted anew. */
function mayOpenList({ ordinal, kind, start }: Row, text: string): boolean {
  const lineAbove = text.lastIndexOf('\n', text.lastIndexOf('\n', start - 1) - 1)
  return ordinal === 1 && kind !== 'numbered' && /\d/u.test(text.slice(lineAbove + 1, start))
}

const numberOf = ({ start, end }: Row, turnsOrder: boolean): RowNumber => ({ start, end, turnsOrder })

/** Those that count up from 1, once or more often. The last ① may stand alone, below ①, ② and 老澳. */
function countedRows(rows: readonly Row[]): readonly Row[] | undefined {
  const counted: Row[] = []
  let last = 0
  for (const row of rows) {
    // The 1. of 1.2.3.5尾各10 above them counts nothing.
    if (row.ordinal === 1 && last === 1 && counted.at(-1)?.kind !== 'likely' && !row.isNamed) counted.pop()
    if (row.ordinal === 1 || row.ordinal === last + 1 || (last === 0 && goesOnFromBefore(rows))) {
      counted.push(row)
      last = row.ordinal
    } else if (row.ordinal < 10) return undefined // 21.43.08 below 1. 三中三 is a list.
  }
  return counted.length > 1 ? counted : undefined
}

/** 9、05 17各10 above 10、06 18各20, and 第三条，平特鸡80 above 第四条，平特马50, go on with the list of an earlier message. */
const goesOnFromBefore = ([first, second]: readonly Row[]): boolean =>
  first !== undefined &&
  second !== undefined &&
  [first, second].every(({ kind }) => kind === 'likely' || kind === 'numbered') &&
  second.ordinal === first.ordinal + 1 &&
  (first.isWrittenApart || second.isWrittenApart)

interface Row extends SourceRange {
  readonly ordinal: number
  /** Whether its number is one of the row, or of those that it plays; it may be either. */
  readonly kind: 'numbered' | 'likely' | 'open' | 'played'
  readonly toNext: number
  /** 1、平特鸡50, 2. 香港 05 17各10 */
  readonly isTitled: boolean
  /** 12. 阿强 05 17各10: nobody plays a number in front of a name. */
  readonly isNamed: boolean
  /** 1）3尾各10, 1）05 17各10, ① 17各10 */
  readonly isClosed: boolean
  /** The 1 of 特码1、13各10 and 10元：1、13 is played like the 13. But 特码1、05各10 would play a 01. */
  readonly isBehindTitle: boolean
  /** Alone, too, the 1 of 1、05, 1. 05.17 and 1、鸡各号10, or above 05 17各10, may number the row: who writes 05 would write 01. */
  readonly isWrittenApart: boolean
}

function rowOf({ index, 0: label, groups = {} }: RegExpExecArray, text: string): Row {
  const { numeral = '', mark = '', play, list = '' } = groups
  const ordinal = ORDINALS.findIndex((ways) => ways.includes(numeral)) + 1 || Number(numeral)
  const [written = ''] = NUMBERS_AHEAD.exec(list.replace(OWN_PRICES, '')) ?? []
  const numbers = written.match(/\d+/gu) ?? []
  const [first = '', second] = numbers
  const goesOn = second !== undefined && written.trim().includes(mark.trim() || mark.charAt(0))
  const fillsGroup = (numbers.length + 1) % groupSizeBefore(text, index) === 0
  const isSame = (number: string): boolean => number.endsWith(String(ordinal)) && !number.startsWith('0')
  const isOfSign = (number: string): boolean => (Number(number) - ordinal) % 12 === 0

  const kindOf = (): Row['kind'] => {
    if (play || ONLY_CLOSED.test(label) || EACH.test(list) || PARTED.test(list)) return 'numbered'
    if (IN_WORDS.test(label) && first) return 'numbered'
    if (ONLY_PRICE.test(list)) return 'played'
    // 1、9号、40号各20: the 1 has no 号. But 1、12号各10 may play both.
    if (EACH_WITH_SUFFIX.test(list)) return 'numbered'
    if (/^\s?[1-9]\d?号/u.test(list)) return 'open'
    // 1、3尾 above 2、5尾: the tails 1 and 3, or the tail 3 in the first row?
    // 1、5 17 29各10 may play the 1.
    if (numbers.some((number) => number.length < 2))
      return /^\d[头尾]/u.test(list) || (second && mark.trim() && !goesOn) ? 'open' : 'played'
    if (GROUP_OF_SIGNS.test(list) && pricesGroups(text)) return 'played'
    if (!first || numbers.some((number) => number.startsWith('0'))) return 'likely'
    if (!second && !mark.trim() && !PRICE.test(list)) return 'played'
    // 1、27 39 100 below 三中三: a group, or a row that lacks a number?
    if (fillsGroup && second && !goesOn) return 'open'
    const isWholeSign = !mark.trim() || numbers.length === (ordinal === 1 ? 4 : 3)
    if (fillsGroup || (second && (numbers.every(isSame) || (isWholeSign && numbers.every(isOfSign))))) return 'played'
    return goesOn || (!second && !/[、)）]/u.test(mark) && !/^\s/u.test(list)) ? 'open' : 'likely'
  }
  const isClosed = OPENS_LIST.test(label.slice(-1) + list)
  const [name] = OPENING_NAME.exec(list) ?? []
  const isNamed = name !== undefined && !isLead(name)
  return {
    start: index,
    end: index + label.length,
    ordinal,
    isClosed,
    kind: kindOf(),
    toNext: (Number(first) - ordinal) % 12,
    isTitled: play !== undefined || isNamed,
    isNamed,
    isBehindTitle:
      /^[.,，、]/u.test(mark) &&
      /^[1-9]/u.test(first) &&
      (!second || goesOn) &&
      ENDS_TITLE.test(text.slice(Math.max(0, index - 3), index)),
    isWrittenApart:
      !/^\d[ \t]*$/u.test(label) &&
      (isNamed || ordinal < 10) &&
      /^\s*$/u.test(text.slice(text.lastIndexOf('\n', index - 1) + 1, index)) &&
      (isClosed ||
        isNamed ||
        (first.length === 2
          ? /^\s*[^\d\s]/u.test(label) ||
            Number(first) === ordinal ||
            (first.startsWith('0') && (/^\s/u.test(label) || !(goesOn || fillsGroup)))
          : play !== undefined || OTHER_SELECTION.test(list))),
  }
}

/** Under 二中二, 1.12 is a whole group, and none without its 1. But below 平特鸡50 no group is listed any more. */
function groupSizeBefore(text: string, index: number): number {
  const play = Math.max(0, text.lastIndexOf('中', index))
  if (/[平特连波包]/u.test(text.slice(play, index))) return 0
  return semanticAmountValue(text.slice(Math.max(0, play - 2), play).replace(/[^\d二三四五六七八九]/gu, ''))
}

const ENDS_TITLE = /(?:(?<![元块米])\p{L}|[:：])[ \t]*$/u
const EACH_WITH_SUFFIX = /^\s?\d{1,2}号[\s.,，、]{0,2}\d{1,2}号/u
/** 1) and ① */
const ONLY_CLOSED = /^[^(（]+[)）]$|[①-⑩]|\u20E3/u
const OPENING_NAME = new RegExp(
  `^\\s?(?:${PERSON}|[^\\P{Script=Han}${CHARACTERS}防守追死抓捉搭配冲博赌磕必稳看押投补试主只]{2,3})\\s?(?=[\\d平特])`,
  'u',
)
const OPENS_LIST = new RegExp(`^(?:[)）]\\s?(?:0\\d|\\d[尾头]|[${ZODIACS}])|[①-⑩]\\s*[^\\s各每])`, 'u')
/** 1、各200 above 二连肖, 1、200块：二连肖兔猴 */
const EACH = /^\s?(?:[各每]|\d{1,6}[元块米]?[:：])/u
/** 一、05 17各10 */
const IN_WORDS = /^[^\d(（]/u
/** 1. 32-15=15, but not 1. 13. 25 */
const PARTED = /^ (?!.*[.、] ).*\d/u
/** 1. 鼠牛虎 above 每组10: the scan counts the groups. */
const GROUP_OF_SIGNS = new RegExp(`^\\s?[${ZODIACS}]{2,}\\s*$`, 'u')
const OTHER_SELECTION = new RegExp(`^\\s?(?:[${ZODIACS}]{1,12}|[大小单双]数?|[红蓝绿]波?|家禽|野兽)\\s?[各每]`, 'u')
const pricesGroups = oncePerText((text) => /[每各]组|组[各每]|连/u.test(text))
/** 1.50 above 2.20元 */
const ONLY_PRICE = /^\s?(?:\d{1,6}[元块米]|[5-9]\d|\d{3,6})\s*(?:$|[，,；;])/u
const PRICE = /^\d+\s?(?:[各每=号x*]|\/\d+[元块]?\s*$)/u
/** The 5 of 17/5, and in 08/30 15/5 both prices */
const OWN_PRICES = /(?<=(?:^|\s)\d\d)\/\d{1,4}[元块]?(?=\s|$)/gu
/** Up to the price in 27 39 50, and up to the next row in 1.05，2.17，3.29各10. */
const NUMBERS_AHEAD = /^\s*\d{1,2}(?!\d)(?:[\s.,，、。/-]{1,3}(?!\d[.、。]\d\d(?!\d)|[5-9]\d)\d{1,2}(?!\d))*/u

const ORDINALS = Array.from('一二三四五六七八九十', (numeral, place) => [
  numeral,
  String(place + 1),
  '①②③④⑤⑥⑦⑧⑨⑩'.charAt(place),
])

export const BLANKS = `${SPACE_BUT_CR_LF}*`
/** At the head of a line, behind its play or draw, behind a mark, or behind a price: 特码1、05 17各10, 05各10 2.平特鸡50, 平特鸡50(2)平特狗50. Also ①05 17 ②08 20. */
const ROW_BEGINS = pattern`
  (?<=
    ^${BLANKS}(?:(?:${DRAW_SAID}|[特港澳]|${GAMEPLAY_VOCABULARY_PATTERN})${BLANKS}(?=[\d①-⑩])(?!\d(?:、[1-9]\d*、|[.][1-9]\d*[.]|[：:]\d+\s*$)))?|\d\d[ 、]{0,3}(?=[①-⑩])|[:：；;，,。]${SPACE_BUT_CR_LF}{0,3}
    |(?:[各=号尾头买打${ZODIACS}](?:\d{1,6}|[一二两三四五六七八九十百]{1,4})|\d[元块米]|\d{3})(?:[ 、]{1,3}|(?=[(（①-⑩]))
  )
`
/** 1️⃣平特虎50, 1️⃣05 17各10. But 1️⃣各10 plays it. */
const KEYCAP = '\\uFE0F?\\u20E3(?=\\s?(?:(?![各每买])\\p{Script=Han}|\\d\\d(?!\\uFE0F?\\u20E3)))'
const LIST = `(?=${BLANKS}(?:(?<play>${DRAW_SAID}|(?:复式)?(?:${GAMEPLAY_VOCABULARY_PATTERN}|包)|${PERSON})|\\S|$))(?=(?<list>.{0,80}))`
const ROW = new LatePattern(
  pattern`
    (?=[(（\d一二三四五六七八九十①-⑩])
    ${ROW_BEGINS}[(（]?(?<numeral>[1-9]\d?|[一二三四五六七八九十①-⑩])
    (?<mark>[.,，、。;；)）]|(?<=[特码港澳]\d)[:：]|(?<=[①-⑩])|${KEYCAP})${LIST}
  `,
  'gmu',
  /(?<!\d)(?:[1-9一二三四五六七八九][.、。;；)）,，]|[1-9]\d[.、] ?\p{Script=Han})|[特码港澳]\d[:：]|[①-⑩]|\u20E3/u,
)
/** 1 02 03各10 above 2 05 06各10, also with its number above each, 一 05各10 above 二 06各10, 1平特鸡50 above 2平特狗50, 1鼠各号5 above 2牛各号5 */
const ROW_WITHOUT_MARK = new LatePattern(
  `^${BLANKS}(?<numeral>[1-9]\\d?|[一二三四五六七八九](?=\\s\\d\\d))(?<mark>[ \\t]+|-?(?=平|特[码肖串]|包|[${ZODIACS}])|\\n(?=(?:\\d\\d[ .,，、]*)+[各=]))${LIST}`,
  'gmu',
  new RegExp(`^[^\\S\\n]*[1一](?:\\s|-?[平特包${ZODIACS}])`, 'mu'),
)
