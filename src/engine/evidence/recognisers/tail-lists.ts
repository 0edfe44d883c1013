import { semanticBoundaryStrength } from '../../language/language-ontology'
import { LatePattern } from '../../language/late-pattern'
import { DECORATION, type SourceRange, VISIBLE_DECORATION } from '../../language/source-text'
import type { Findings } from '../findings'
import { matchAllWhen, selectLexicalPattern } from '../lexicon/lexical-preflight'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT, UNIT_TEXT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured, overlaps, piecesOf, strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { isPricedBefore } from './attribute-slots'
import {
  appendTail,
  areDistinctTails,
  gameplayAtEnd,
  holdsTailsOfOrder,
  matchFromLastMarker,
} from './compact-attribute-runs'
import { priceValue } from './shared-context'

/** 1.3.5尾各10: one 尾 for all digits of a list. */
export function tailLists(scan: Scan, { tailShapes }: Findings): void {
  const { board, scanText } = scan
  for (const match of matchAllWhen(scanText, scan.scanCharacters.has('尾'), TAIL_LIST)) {
    const list = captured(match, 'list')
    const trailing = captured(match, 'trailing')
    const span = { start: list.start, end: match.index + match[0].length }
    const tails = piecesOf(list, /\d/g)
    if (!areDistinctTails(tails.map(({ text }) => text))) continue
    if (holdsTailsOfOrder(tailShapes, list) || isPricedBefore(scan, list.start)) continue

    const gaps = tails.map(({ end }, index) => ({ start: end, end: tails[index + 1]?.start ?? trailing.end }))
    if (!gaps.every((gap) => isSoft(scan, gap)) || !isPricedTailPool(scan, span)) continue

    board.removeWhere((token) => token.kind === '属性' && overlaps(token, [span]))
    for (const tail of tails) appendTail(scan, tail)
    if (trailing.text) board.push('噪声', trailing, 'selection-separator', ['structure.compact-multiple-tails'])
    const suffix = { start: trailing.end, end: span.end }
    board.push('噪声', suffix, 'tail-slot-suffix', ['structure.compact-multiple-tails'])
  }
}

/** It begins at the first digit of a list, else a long one would be read again from each of them. */
const TAIL_LIST = tailList()

function tailList(): LatePattern {
  const item = `\\d\\s*${VISIBLE_DECORATION}+\\s*`
  return new LatePattern(
    `(?=\\d)(?<!\\d|(?<!\\d)${item})(?<list>(?:${item})+\\d)(?<trailing>\\s*${VISIBLE_DECORATION}*)尾数?`,
    'dgu',
  )
}

/** Whether a stretch of the message may stand inside one list, or between a list and its price. */
function isSoft({ sourceText }: Scan, { start, end }: SourceRange): boolean {
  const surface = sourceText.slice(start, end)
  return surface.trim() === '' || hasNoHardBoundary(surface)
}

const hasNoHardBoundary = (surface: string): boolean => (semanticBoundaryStrength(surface) ?? 'weak') === 'weak'

/** The price may stand on either side or on both. Of all plays, only 特码 is played on such a list. */
function isPricedTailPool(scan: Scan, { start, end }: SourceRange): boolean {
  const { scanText, sourceText } = scan
  const before = { start: strongSegmentStart(scanText, start), end: start }
  const behind = scanText.slice(end, strongSegmentEnd(scanText, end))

  const priceBehind = selectLexicalPattern(scanText, PRICE_BEHIND).exec(behind)
  const priceBefore = matchFromLastMarker(scan, before, PRICE_BEFORE)
  const price = priceBehind ?? priceBefore
  if (!price || !priceValue(captured(price, 'amount').text)) return false
  if (priceBehind && !hasNoHardBoundary(sourceText.slice(end, end + priceBehind[0].length))) return false
  if (priceBefore && !hasNoHardBoundary(sourceText.slice(start - priceBefore[0].length, start))) return false

  const gameplay = priceBefore ? lastGameplayIn(scan, before) : gameplayAtEnd(scan, before)
  return gameplay === undefined || gameplay === '特码'
}

const PRICE = `${EACH_MARKER}${DECORATION}*${AMOUNT}`
const PRICE_BEHIND = new LatePattern(`^${DECORATION}*${PRICE}`, 'du')
const PRICE_BEFORE = new LatePattern(`${PRICE}(?:\\s*${UNIT_TEXT})?${DECORATION}*$`, 'duy')

/** The last play that is named in a stretch. 肖 and 生肖 name none, but what is selected. */
function lastGameplayIn({ gameplayMatches }: Scan, { start, end }: SourceRange): string | undefined {
  const last = gameplayMatches.findLast((match) => match.end <= end && !/^生?肖$/u.test(match.surface))
  return last && last.start >= start ? last.gameplay : undefined
}
