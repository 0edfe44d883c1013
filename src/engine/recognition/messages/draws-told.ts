import { lyingWithin } from '../../clauses/clause-message'
import { isPlay } from '../../clauses/layouts/ruling-play'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { overlaps } from '../../evidence/scan-text'
import { isAmount, isNumberOrAmount, isRegion } from '../../evidence/token-questions'
import { NAMES_DRAW } from '../../intake/keepers-and-players'
import { DRAW_SAID } from '../../language/draws'
import { matchesIn, rangeOf } from '../../language/late-pattern'
import { withoutLeadWords } from '../../language/leads'
import type { SourceRange } from '../../language/source-text'
import { saysMoreThanRemark } from '../../language/talk'
import { decimalDigits } from '../../numbers/han-numerals'
import type { DrawsTold } from '../recognition-records'
import { pricedPieces } from './priced-pieces'
import { regionsSaid } from './region-headings'

/** 两样都买香港 below its orders, 上面是香港的 between them and others: for which draws those above it are. */
export function drawsToldIn(text: string, tokens: readonly SemanticEvidence[]): readonly DrawsTold[] {
  const told: DrawsTold[] = []
  const matches = matchesIn(text, DRAWS_OF_ORDERS)
  const last = matches.at(-1)
  if (!last) return []
  const lastSelection = tokens.findLast(isSelectionToken)?.start ?? 0
  // Below 都是香港的 in their midst, orders are in doubt, unless a draw of their own closes them.
  const isClosed = lastSelection < rangeOf(last).end
  for (const match of matches) {
    const { start, end } = rangeOf(match)
    const { isAbove, isOfLast, count = '一', unit, draws = '' } = match.groups ?? {}
    const isLast = lastSelection < end
    const orders = isClosed || isAbove ? lyingWithin(tokens, told.at(-1)?.end ?? 0, start) : []
    const regions = regionsSaid(draws)
    const isOther = (token: SemanticEvidence): boolean => isRegion(token) && !regions.includes(token.normalized)
    // 新澳05各10, 平特鸡50 and 都是香港的: which of them are all?
    if (!orders.some(isNumberOrAmount) || orders.some(isOther)) continue

    // 这单香港 or 上面香港，下面老澳 below two orders
    const isOfAll =
      !unit || [isAmount, isSelectionToken].some((is) => orders.filter(is).length === Number(decimalDigits(count)))
    const [row = [], ...above] = isOfLast ? pricedPieces({ text, evidence: orders }).toReversed() : []
    // 平特鸡50，兔50 has one play for both.
    const isApart = above.length > 0 && (row.some(isPlay) || !orders.some(isPlay)) && row.some(isAmount)
    const isClear = (isOfLast ? isApart : isOfAll) && !(isLast && lyingWithin(tokens, end, text.length).some(isOther))
    const from = row[0]?.start ?? 0
    told.push(isClear ? { start, end, regions, from } : { start, end: isLast ? text.length : end, regions: [] })
  }
  return told
}

/** 大的打老澳 and 香港一份，老澳一份 below orders that name no draw: whoever says more than 老澳 may not mean them all. */
export function drawOfSomeOrders(text: string, talk: readonly SourceRange[]): readonly SourceRange[] {
  const last = text.search(/\d\D*$/u)
  const start = last + text.slice(last).search(/(?<=[\s，,。！!])[^\s，,。！!]/u)
  const [above, line] = [text.slice(0, start), text.slice(start)]
  if (last < 0 || start < last || NAMES_DRAW.test(above)) return []
  const isOfSome = matchesIn(line, DRAW_IN_LINE).some(({ index, groups: { words = '', draw = '' } = {} }) => {
    const end = start + index + words.length + draw.length
    // The 香港 of 人在香港 was talk.
    if (overlaps({ start: end - draw.length, end }, talk)) return false
    const said = withoutLeadWords(words.replace(OF_ALL, '')).replace(DRAW_NAMES, '')
    return OF_SOME.test(words) || saysMoreThanRemark(/[平连中肖]/u.test(above) ? said : said.replace('特码', ''))
  })
  return isOfSome || PARTED.test(line) ? [{ start, end: text.length }] : []
}
const DRAW_IN_LINE = new RegExp(`(?<words>[^\\s，,。！!]{0,12}?)(?<draw>${DRAW_SAID})(?=的?(?:$|[\\s，,。！!]))`, 'gu')
/** 备注：香港, 老规矩香港, 小陈帮我写香港 */
const OF_ALL = /老(?:板娘|规矩|样子)|备注|彩种|地区|注意|确[定认]|大家|^\p{L}{2}(?=[帮替]我?[买打写])/gu
const DRAW_NAMES = /[新老香港澳门回]/gu
const OF_SOME = /^先|没(?!有)|听说|下次|[多贵单双]的|[前头后][两二三四五六七八九]/u
const PARTED = new RegExp(`${DRAW_SAID}一([份次半遍]).*${DRAW_SAID}一\\1|一半.*一半${DRAW_SAID}`, 'u')

/** 这单, 两样, 第二行 */
const UNIT = '[样单注个组笔行条]'
const ORDERS_MEANT =
  `(?<isOfLast>最后那?(?=[一1]?${UNIT}))?(?<isAbove>(?:以?上面?|前面)的?这?|这)?的?` +
  `(?:些|几${UNIT}|(?<count>第?[\\d一二两三四五六七八九])?(?<unit>${UNIT}))?的?`
const ARE_FOR = '(?:都|全部?|统统|通通|统一|一律|一起|[是要买打写下报在放算]){0,4}'

const DRAWS_OF_ORDERS = new RegExp(
  `(?<=[\\s，,。；;！!])(?=[^\\s，,。；;！!]{0,5}(?:以?上|前面|[都全统通一是]|${UNIT}))` +
    `(?:今[天晚]|我的?)?${ORDERS_MEANT}${ARE_FOR}` +
    `(?<draws>${DRAW_SAID}(?:[、和跟]?${DRAW_SAID}){0,2})(?:六合彩)?的?(?=[\\s，,。；;！!]|[下后]面|$)`,
  'gu',
)
