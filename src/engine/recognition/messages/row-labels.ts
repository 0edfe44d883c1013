import { ZODIACS } from '../../evidence/lexicon/attribute-words'
import { GAMEPLAY_VOCABULARY_PATTERN } from '../../evidence/lexicon/gameplay-words'
import { semanticAmountValue } from '../../evidence/lexicon/written-amounts'
import { overlaps } from '../../evidence/scan-text'
import { timesOfRows } from '../../language/everyday-numbers'
import { LatePattern, matchesIn, type Pattern } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import type { SourceRange } from '../../language/source-text'
import { matching, pattern, WEEKDAY } from '../../language/source-text'
import { WHOLE_SET } from '../../language/written-plays'
import { resolveAttributeFromRegistry, resolveZodiacSelectionFromRegistry } from '../../numbers/attribute-registry'
import { HAN_DIGITS } from '../../numbers/han-numerals'
import { BLANKS, rowNumbersIn } from './row-numbers'

/** What only names the rows of an order: the 1. and 2. of a list, and 6月14日. */
export const rowLabelsIn = (text: string): readonly CountLabel[] => [
  ...rowNumbersIn(text),
  ...mapped(
    [...matchesIn(text, KIND_OF_LIST), ...text.matchAll(DATE), ...timesOfRows(text)],
    ({ index: start, 0: label }) => ({ start, end: start + label.length, turnsOrder: false }),
  ),
]

const DAY = '(?:20\\d\\d[年./-]\\d{1,2}[月./-]\\d{1,2}日?|\\d{1,2}月\\d{1,2}[日号])'
const CLOCK = '[上下中早晚]?[午上]?\\d{1,2}[:：]\\d\\d(?:[:：]\\d\\d)?'
/** 2026-06-14 周日 20:15. But 6月14号各10 has a price. */
const DATE = new RegExp(`^${BLANKS}${DAY}(?![\\d各每、])(?:${BLANKS}${WEEKDAY})?(?:${BLANKS}${CLOCK})?[:：]?`, 'gmu')

/** Tells how many are listed, and is none of them. */
interface CountLabel extends SourceRange {
  /** It does not fit the list, so nobody knows what is missing. */
  readonly turnsOrder: boolean
}

/** 3码各10：05 17 29, 四个数每个5块：08 17 26 35, 3个号各10，08 15 22, 3个：05 17 29各10, 五个号05.17.29.06.18各5, 鼠牛虎兔四个肖复式三连 */
export const countLabelsIn = (text: string): readonly CountLabel[] => [
  ...rowNumbersIn(text),
  ...countsIn(text),
  ...[SIGN_OF_NUMBERS, SIGN_BEHIND_PRICE].flatMap((pattern) =>
    mapped(matchesIn(text, pattern), ({ index: start, 0: label, groups = {} }) => ({
      start,
      end: start + label.length,
      turnsOrder: !areOfSet(groups),
    })),
  ),
  ...matchesIn(text, SET_AND_NUMBERS).flatMap(({ index: start, 0: label, groups = {} }) =>
    areOfSet(groups) ? { start, end: start + label.length, turnsOrder: false } : [],
  ),
  ...[PLAY_BEHIND_SIGNS, WHOSE_NUMBERS].flatMap((pattern) =>
    mapped(matchesIn(text, pattern), ({ index, 0: orders, groups: { doubt = '' } = {} }) => {
      const end = index + orders.length
      return { start: end - doubt.length, end, turnsOrder: true }
    }),
  ),
]

/** 四个号每个24 below 08 18 28 38 counts nothing of what follows. */
function countsIn(text: string): readonly CountLabel[] {
  const counts = [COUNT_AND_PRICE, COUNT_AND_LIST, LIST_AND_COUNT].flatMap((pattern) => countsOf(text, pattern))
  const fitting = counts.filter(({ turnsOrder }) => !turnsOrder)
  return [...fitting, ...counts.filter((count) => !overlaps(count, fitting))]
}

/** With its price the list is complete, and has to fit. */
function countsOf(text: string, pattern: Pattern): readonly CountLabel[] {
  return matchesIn(text, pattern).flatMap(({ index, 0: label, groups = {} }) => {
    const { count = '', list = '', alone = '', price = alone } = groups
    // The list may end with its line, or go on below it, and its price may stand behind it.
    const isCounted = [
      list,
      ...list.split('\n', 1),
      price || 'alone' in groups ? list : list.replace(PRICE_BEHIND, ''),
    ].some((members) => members.match(MEMBERS)?.length === semanticAmountValue(count))
    return isCounted || price ? [{ start: index, end: index + label.length, turnsOrder: !isCounted }] : []
  })
}

const COUNT_AND_PRICE = new LatePattern(
  pattern`
    [这买]?
    (?<!\d[\s.]\d\d[ ，,]|[\d.、])
    (?!一个)(?<count>\d{1,2}|[${HAN_DIGITS}十]{1,3})(?:个?号?码|个[号数]?)
    (?=
      (?<price>
        (?:[各每]个?)?\d{1,6}[元块米]?[:：]
        |[各每]个?\d{1,6}[元块米]?(?:\n(?![^\n]*[各每=])|[，,](?!.*[^\d .、\n]))
      )
      \s*(?<list>(?:\d+(?!\d*[码个])[\s.,，、-]*)+)
    )
  `,
  'gu',
  /[个码]/u,
)

/** But the 五 of 五块 is a price. */
const NUMBER =
  '(?:\\d{1,2}(?![\\d元块])|(?:[二三四]?十[一二三四五六七八九]?|[一二三四五六七八九](?![共起个组注中连不]))(?![二三四五六七八九十百元块]))'
const SEPARATOR = '(?:号[\\s.。,，、]{0,3}|[\\s.。,，、]{1,3})'
const NUMBERS = `${NUMBER}(?:${SEPARATOR}${NUMBER})*`
const SIGNS = `[${ZODIACS}](?:[\\s.,，、和跟与及]{0,2}[${ZODIACS}])+`
/** 三中三五个号 counts five. */
const COUNT = `(?![1一][^\\d十])(?<count>(?<!\\d)[1-9]\\d?|(?:(?<=中[二三])|(?<![中${HAN_DIGITS}十]))[${HAN_DIGITS}十]{1,3})`
const UNIT = '(?:个(?:号码?|数字?|码|生?肖|(?=[:：，,\\s]|$|\\d\\d[\\s.,，、]))|码(?:中特)?)'
/** 三连肖复式四肖鼠牛虎兔, 四肖鼠牛虎兔各号5: no 四连肖 is played there. */
const SIGNS_COUNTED = `(?:(?<=连肖?(?:复[式试]?)?.)肖|肖(?=[:：\\s]?${SIGNS}\\s?[各每]个?[号数]))`
const COUNT_AND_LIST = new LatePattern(
  pattern`
    (?<!(?:(?<![各${ZODIACS}]\s?\d{0,5})\d|[${ZODIACS}])[ .、]{0,3}|[各每]\s?)
    (?:[一总]?共)?${COUNT}(?:${UNIT}|${SIGNS_COUNTED})[:：，,\s]{0,4}
    (?!(?<=^ *\d[、.][^\n]*\n)\d[、.])
    (?=(?:复[式试]|(?![各每])[^\d\s，,:：今${ZODIACS}]{1,7}(?:\d{1,5}[元块]?[:：]|[:：，,\s]{0,2}))??(?<list>${NUMBERS}|${SIGNS})(?:${SEPARATOR}?(?<price>[\d${HAN_DIGITS}十百]{1,6}[元块]|[各每一]))?)
  `,
  'gmu',
  /[个码肖]/u,
)
/** 05 17 29 and 平特鸡狗猪, with nothing before them that may belong to the list */
const WHOLE_LIST = `(?<![^\\n]|(?<![各每=]\\d{0,6})[\\d.、，, ]\\s*\\n)[^\\d\\n连中串波数尾头单双大小${ZODIACS}]{0,12}(?:(?:\\d\\d?\\k<joint>)*\\d\\d?(?<joint>号?[ .、，,]|号)\\d\\d?号?|[${ZODIACS}]{2,12})`
const ONLY = '(?:[只就先全都]?[要选挑留买打写这]?)'
const LIST_AND_COUNT = new LatePattern(
  pattern`
    ${COUNT}(?:${UNIT}|个(?=各)|肖(?=复)(?<=连肖?[\s:：]?${SIGNS}[\s\d]{1,3}肖))
    (?=
      (?<alone>(?<=${WHOLE_LIST}[\s，,。]{0,2}${ONLY}(?!(?<=\d)\d)\S\p{L}{1,3})[，,]?各)|(?<!个(?=各))[,，\s]?(?:(?:平特|特肖)?[各每复]|[二三四五][连中]|一[个组注])
      |(?<=个.{0,2})(?:[\s，,。啊吧没对](?!\s*\d)|$)
    )
    (?<=
      (?<list>(?<![各每=]\d{0,6})${NUMBERS}|${SIGNS})(?:(?<price>号?\s?[各每]\d{1,6}[元块米]?[\s，,]{1,2})|号?[\s.,，、。]?)${ONLY}
      \k<count>(?:${UNIT}|[个肖])
    )
  `,
  'gu',
  /[个码肖]/u,
)
const MEMBERS = new RegExp(`\\d+|[一二三四五六七八九十]+|[${ZODIACS}]`, 'gu')
const PRICE_BEHIND = /[\s.。,，、]+\d+$/u

const TWO_DIGITS = '\\d\\d(?:[ .,，、]{1,3}\\d\\d){0,4}'
/** 05 17 29 41都是虎各10, 04 16 28 40，兔子的四个号，各10, 04 16 28 40四个兔各20, 09 21 33 45狗的四个号各10, 虎的05 17各10, 虎, 虎 谢谢 or 今晚重点打虎 above 05 17各10: whose numbers they are. */
const SIGN_OF_NUMBERS = matching('gmu')`
  (?:(?:[都全]是|(?<all>[三四五]个))(?<sign>[${ZODIACS}])|(?<named>[${ZODIACS}])子?的[3-5三四五]个[号数])
  (?=[\s，,]?[各每])
  (?<=(?<!\d)(?<numbers>${TWO_DIGITS})[\s，,]?(?:..[${ZODIACS}]|[${ZODIACS}]子?的..[号数]))
  |(?<owner>[${ZODIACS}])
   (?:
     [的 ]?(?:[3-5三四五](?:个[号数]?码?|码)|号码?)[:：，,\s]?
     |的
     |(?=.{0,18}\n)(?<=^(?:[^\d\n，,${ZODIACS}平特肖连]*[打买要冲压押追](?:[${ZODIACS}][和跟、]?)*)?.)(?<![买玩]马)(?:[，,！!\s]|谢谢|老板){0,9}\n
   )
   (?=(?<owned>${TWO_DIGITS}) ?[各每=])
`
/** 41 29 17 05各10，虎的号都要了, 02 14 26 38各10 蛇全了, 07 19 31 43各10 全鼠 */
const SIGN_BEHIND_PRICE = new LatePattern(
  pattern`
    (?<=(?<!\d)(?<numbers>${TWO_DIGITS})号?\s?[各每]\d{1,6}[元块]?[\s，,。]{1,2})
    (?:(?<all>(?<sign>[${ZODIACS}])(?:的(?:号码?|数字)?)?[都全]部?(?:[要买打]了?|包了?|来|了))|[都全]部?是?(?<named>[${ZODIACS}]|\d尾))
    (?=[哈啦吧\s]*(?:$|[，,。！!]))
  `,
  'gu',
  /[都全]/u,
)
/** 3尾：03 13 23 33 43各10, 鸡狗（10 22 34 46 09 21 33 45）各5: they are told twice. */
const SET_AND_NUMBERS = matching('gu')`
  (?<all>(?<owner>\d[头尾]|${WHOLE_SET}|(?<!肖 ?)[${ZODIACS}]{2,12}))[:：，,\s]{0,2}
  (?=[（(【]?(?<owned>(?:[0-4]\d[ .,，、]{0,3}){3,30})[）)】]?\s?[各每=])
`
function areOfSet(groups: Readonly<Record<string, string>>): boolean {
  const { named = '', all = named, sign = named, numbers = '', owner = sign, owned = numbers } = groups
  const sets = [resolveZodiacSelectionFromRegistry([...owner]), resolveAttributeFromRegistry(owner)]
  const ofSet = sets.flatMap((set) => (set.ok ? set.expandedValues : []))
  const listed = owned.match(/\d+/gu) ?? []
  const isWhole = listed.length === ofSet.length || (owner.endsWith('尾') && listed.length === 4)
  return (all === '' || isWhole) && listed.every((number) => ofSet.includes(number))
}

// Doubts that a label brings

const SIGN_PLAY = '(?:平特一?肖?|特肖)'
const PRICED_SIGN = `[${ZODIACS}]\\s?\\d+[元块]?`
const PRICED_SIGNS = `(?:${PRICED_SIGN}[ ，,、]*)`
const LAST_WORDS = '[吧的啊，,。！!？?\\s]*(?:$|谢|老板)'
/**
 * 鸡50 狗50 平特: is 平特 played on both? Above 虎兔各50 it may head that line instead, and surely does so where 特肖 rules the first.
 * On a line between others it heads those below. But 特肖 is what signs play anyway, where no other play stands above.
 */
const PLAY_BEHIND_SIGNS = new LatePattern(
  pattern`
    (?!特肖${LAST_WORDS}(?<![平连][^]{0,200}))
    (?<doubt>${SIGN_PLAY}(?:(?<=[ ，,、]${SIGN_PLAY})\n(?=[${ZODIACS}]))?)
    (?:
      (?=${LAST_WORDS})(?<=(?<!${SIGN_PLAY}[:： ]?)(?:${PRICED_SIGN}[\s，,、]*){2}${SIGN_PLAY})(?<!\k<doubt>[:： ]?${PRICED_SIGNS}{1,12}\k<doubt>)
      |(?:(?=\n)|(?<=\n))
       (?<=${PRICED_SIGNS}{2}${SIGN_PLAY}\n?)
       (?<!${SIGN_PLAY}[:： ]?${PRICED_SIGNS}{1,12}${SIGN_PLAY}\n?)
    )
  `,
  'gu',
  /特/u,
)
/** 05 17 都是昨天的，06各10: are they played with the others? */
const WHOSE_NUMBERS =
  /(?<doubt>都?是[^\d\n，,。]{1,8}的)(?=[，,。])(?<=^(?:\d{1,2}[\s.,，、]{1,3})+都?是[^\d\n，,。]{1,8}的)/gmu

/** 三中三号码05 17 29, 平特生肖：鸡, 生肖龙每个号8, 胆05拖06 07, 二中二拖 above 06拖18 30: which kind of selection follows, and no play. 生肖鸡狗各50 may price the signs. */
const KIND_OF_LIST = new LatePattern(
  pattern`
    (?:号码(?=[是:：]?\s?\d)|生肖(?=[是:：]?\s?[${ZODIACS}]))
    (?<=${GAMEPLAY_VOCABULARY_PATTERN}[:：，,\s]{0,2}..)
    [是:：]?
    |(?<![的我是属])生肖[:：]?
     (?=\s?[${ZODIACS}](?:[\s、]?[${ZODIACS}])*\s?(?:[各每]个?[号数]|\d+(?![\d各.、])))
    |(?<![\d${ZODIACS}]\s?)胆码?(?=\s?(?:${NUMBERS}|[${ZODIACS}])[\s，,]?拖)
    |(?<=拖)码|(?<=中二)拖(?=\s{1,3}${NUMBERS}\s?拖)
    |连码[:：，]?(?=\s?[二三四]中)|波色[:：]?(?=\s?[红绿蓝])
  `,
  'gu',
  /号码|生肖|胆|[拖连]码|中二拖|波色/u,
)
