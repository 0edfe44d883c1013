import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { grouped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import {
  resolveAttributeFromRegistry,
  resolveAttributeIntersectionFromRegistry,
} from '../../numbers/attribute-registry'
import { hanNumeralValue } from '../../numbers/han-numerals'
import { zodiacsOfAttribute } from '../../numbers/zodiac-aliases'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { atomicAttributesForToken } from '../../terms/attribute-terms'
import { selectionSource } from '../../terms/selection-operands'

/** Which bet a remark means: 鸡不要了 names it, 第二条不要了 counts it. */

export const namesDrawOrPlay = ({ kind }: SemanticEvidence): boolean => kind === '彩种' || kind === '玩法'

export const namesBet = (token: SemanticEvidence): boolean =>
  isSelectionToken(token) || namesDrawOrPlay(token) || namesLinkedPlays(token)

/** 连肖不写了 speaks of 二连肖 and 三连肖, 连尾 of 二连尾. */
export const namesLinkedPlays = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && /连[肖尾]/u.test(raw)

/** 鸡 plays its numbers, too. */
export const plays = (token: SemanticEvidence, bet: SemanticEvidence): boolean =>
  includesBet([token.normalized, ...numbersOf(token)], bet)

/** What a bet may be called by: its draw, its play as orders are told and as people say it, and all that it plays. */
export const namesOfBet = (region: string, play: string, selections: readonly string[]): readonly string[] => [
  region,
  play,
  play === '号码' ? '特码' : play === '平尾' ? '平特一肖' : play.replace('包', ''),
  ...selections,
]

/** 老澳的鸡 names what plays the 鸡 for that draw. */
export const isNamed = (played: readonly string[], bets: readonly SemanticEvidence[]): boolean =>
  [...grouped(bets, (bet) => (isSelectionToken(bet) ? '' : namesLinkedPlays(bet) ? '玩法' : bet.kind)).values()].every(
    (named) => named.some((bet) => includesBet(played, bet)),
  )

/** 鸡 among 鸡狗, and among the numbers of 家禽; 绿小 as its numbers, and as some of 绿波; 3尾 as the 3 of 平尾; and 生肖 is any sign. */
export const includesBet = (selections: readonly string[], bet: SemanticEvidence): boolean =>
  [bet.normalized, bet.raw, bet.normalized.replace(/尾$/u, '')].some((name) => selections.includes(name)) ||
  (namesLinkedPlays(bet) && selections.some((name) => /连[肖尾]$/u.test(name) && bet.raw.includes(name.slice(-2)))) ||
  (bet.normalized === '生肖' && selections.some((selection) => ZODIAC_TEXT.includes(selection))) ||
  expansionsOf(bet).some((values) => values?.every((value) => selections.includes(value))) ||
  (bet.kind === '属性' && playsSomeOf(selections, bet))

const expansionsOf = oncePer((bet: SemanticEvidence) => [
  zodiacsOfAttribute(bet.normalized),
  selectionSource(bet)?.expandedValues,
])

function playsSomeOf(selections: readonly string[], bet: SemanticEvidence): boolean {
  const numbers = selections.filter((selection) => /^\d\d$/u.test(selection))
  return numbers.length > 1 && numbers.every((number) => numbersOf(bet).includes(number))
}

/** 马不要 takes the 01 and the 13 out of 红波各5, and 不要07 one number out of 包红波100. */
export const sharesNumbers = (
  { gameplay, selections }: { readonly gameplay: string; readonly selections: readonly string[] },
  bets: readonly SemanticEvidence[],
): boolean => {
  const set = resolveAttributeFromRegistry(gameplay.replace('包', ''))
  const played = gameplay.startsWith('包') && set.ok ? set.expandedValues : selections
  return bets.some((bet) => numbersOf(bet).some((number) => played.includes(number)))
}

const numbersOf = oncePer((bet: SemanticEvidence): readonly string[] => {
  const both = resolveAttributeIntersectionFromRegistry(atomicAttributesForToken(bet))
  return selectionSource(bet)?.expandedValues ?? (both.ok ? both.resolvedValues : [])
})

// By their place

/** But 这单 is all that he sends, and 这个月 none of it. */
export const THIS_ONE = /这(?:[行组注]|个(?![月周礼星]))/u

/** 前面三条, 最后一单, 第二组, 以上三单, 中间那条 */
export const COUNTED =
  /(?<side>[前后第]|中(?=间)|(?:以上|上面|刚才)(?=[的那这]?[两二三四五六七八九][条单份注组行]))[面间]?[的那这]?(?<count>[一两二三四五六七八九1-9])?[条单个份注组行笔]/u

/** Those that are counted, as in 第二条、第三条. */
export const countedAmong = <Order>(said: string, orders: readonly Order[]): readonly Order[] =>
  Array.from(said.matchAll(EVERY_COUNTED), ({ groups }) => {
    const { side, count = '一' } = groups ?? {}
    const number = hanNumeralValue(count)
    if (side === '中') return orders.length === number + 2 ? orders.slice(1, -1) : []
    return orders.slice(...(side === '前' ? [0, number] : side === '第' ? [number - 1, number] : [-number]))
  }).flat()
const EVERY_COUNTED = new RegExp(COUNTED, 'gu')
