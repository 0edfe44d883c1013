import { decimalText } from '../../gameplay/exact-amounts'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { rangeOf } from '../../language/late-pattern'
import { oncePer } from '../../language/once-per'
import { DECORATION, type SourceRange } from '../../language/source-text'
import { HAN_DIGITS } from '../../numbers/han-numerals'
import { HOLDS_ZODIAC } from '../../numbers/zodiac-table'
import type { SemanticEvidence } from '../evidence-token'
import { exactPackageAmountRanges } from '../finders/local-price-ranges'
import { exactTailEvidence } from '../finders/tail-relations'
import type { Findings, TypedSystemHeading } from '../findings'
import { ZODIAC_ATTRIBUTE_ALIAS_PATTERN } from '../lexicon/attribute-words'
import { matchAllWhen, matchAt } from '../lexicon/lexical-preflight'
import { PRICE_TEXT, semanticAmountValue } from '../lexicon/written-amounts'
import { gameplayBefore, pricingRangeBegunBefore, type Scan } from '../scan-setup'
import { captured, capturedIfAny, type MarkerRange, overlaps } from '../scan-text'

/** Values that later steps read. */
export function sharedContext(scan: Scan): Partial<Findings> {
  const tailShapes = exactTailEvidence(scan.amountScanText)
  return {
    typedSystemHeadings: typedSystemHeadings(scan),
    tailShapes,
    tailSelectionRanges: tailShapes.flatMap(({ tails }) => tails),
    packageAmounts: exactPackageAmountRanges(scan.amountScanText),
    zodiacAttributeAliasRanges: zodiacAttributeAliasRanges(scan),
  }
}

function typedSystemHeadings(scan: Scan): readonly TypedSystemHeading[] {
  const headings = matchAllWhen(scan.scanText, scan.scanCharacters.has('复'), TYPED_SYSTEM_HEADING).map((match) => ({
    ...rangeOf(match),
    ranks: captured(match, 'ranks'),
  }))
  return headings.filter(
    (heading, index) =>
      !overlapsPlay(scan, heading) &&
      !isPoolWithCount(scan, heading.start, headings[index - 1]) &&
      !isModeOfTailPlay(scan, heading.start),
  )
}

/** 三连尾复2.3.4.5尾: the play has been named, so these are its tails. */
function isModeOfTailPlay(scan: Scan, headingStart: number): boolean {
  const play = gameplayBefore(scan, headingStart)
  return play?.capability?.family === 'linked-tail' && scan.scanText.slice(play.end, headingStart).trim() === ''
}

/** 复三连肖 holds a play. In 复二三肖 the 三肖 looks like one, and is the last of several ranks. */
function overlapsPlay({ gameplayMatches }: Scan, { start, end, ranks }: TypedSystemHeading): boolean {
  const hasSeveralRanks = ranks.end - ranks.start > 1
  const isLastRank = (play: SourceRange): boolean =>
    hasSeveralRanks && play.end === end && play.start === ranks.end - 1 && play.end > ranks.end
  return gameplayMatches.some((play) => play.start < end && play.end > start && !isLastRank(play))
}

/** 6复三 is a pool of six. In 复二三 四复五 the numeral is a rank of the heading before, in 各5复三 a price. */
function isPoolWithCount(scan: Scan, headingStart: number, previous?: TypedSystemHeading): boolean {
  const match = matchAt(scan.scanText, headingStart, COUNT_BEFORE)
  if (!match) return false
  const { start, end } = captured(match, 'count')
  const isRank = previous !== undefined && previous.start <= start && previous.end >= end
  return !isRank && !followsPriceMarker(scan, start)
}

// 尾 behind a numeral makes a tail of it, and 回复 above 36号 asks for a reply.
const TYPED_SYSTEM_HEADING =
  /(?<![回答恢])复\s*(?<ranks>[二三四五2345](?:[二三四五](?!尾)|[\s,、./-]+(?:[二三四五](?!尾)|[2-5](?![\d尾])))*)肖?/dgu

const COUNT_BEFORE = new RegExp(`(?<=(?<count>\\d+|[${HAN_DIGITS}十]+)[^\\S\\n]*)`, 'duy')

function zodiacAttributeAliasRanges({ scanText, hasWords, gameplayMatches }: Scan): readonly SourceRange[] {
  const combinations = gameplayMatches.filter(({ capability }) => capability?.family === 'number-combination')
  return matchAllWhen(scanText, hasWords, ZODIAC_ATTRIBUTE_ALIAS)
    .map(rangeOf)
    .filter((alias) => !overlaps(alias, combinations))
}

const ZODIAC_ATTRIBUTE_ALIAS = new RegExp(ZODIAC_ATTRIBUTE_ALIAS_PATTERN, 'gu')

/** A piece of a pattern: 二三四, or single ranks with something between them, as in 2,3. */
export const sharedLinkedSystemOrdinalRunPattern = `(?:[二三四五]{2,4}|[二三四五2345](?:${DECORATION}+[二三四五2345])+)`

/** Whether the text between two ranks holds a sign that parts orders or means more than "and". */
export const blockedLinkedSystemOrdinalSeparator = (separator: string): boolean =>
  /[=+*|()（）{}<>:：;；!！?？#[\]【】×✕✖÷《》「」『』]/u.test(separator)

// What several recognisers ask.

export const isPrice = (value: number): boolean => value > 0 && Number.isFinite(value)

/** The amount of a match, and its money unit. Tells the amount if nothing stood there. */
export function pushPrice(
  { board }: Scan,
  match: RegExpExecArray,
  value: number,
  ...knowledgeIds: KnowledgeId[]
): SemanticEvidence | undefined {
  const unit = capturedIfAny(match, 'unit')
  const price = board.push('金额', captured(match, 'amount'), decimalText(value), knowledgeIds)
  if (unit) board.push('单位', unit, unit.text, ['ontology.amount.money-unit'])
  return price
}

/** The value of a written price as its token tells it; nothing where it is not above zero. */
export function priceValue(surface: string): string | undefined {
  const value = semanticAmountValue(surface)
  return isPrice(value) ? decimalText(value) : undefined
}

/** Whether a price marker ends before a place with nothing but white space between: a number there is its amount. */
export const followsPriceMarker = (scan: Scan, offset: number): boolean =>
  priceMarkerEnds(scan).has(scan.scanText.slice(0, offset).trimEnd().length)

/** 三中三01.02.03各5，鼠10: the play that stands before `from` has its order, and another begins at the place. */
export function followsPricedOrder(scan: Scan, from: number, offset: number): boolean {
  const marker = pricingRangeBegunBefore(scan, offset)
  // A heading on a line of its own rules all lines below it.
  if (!marker || marker.start < from || matchAt(scan.sourceText, from, END_OF_HEADING)) return false

  const price = matchAt(scan.sourceText, marker.end, WHOLE_PRICE)
  if (!price) return false
  const behind = scan.sourceText.slice(marker.end + price[0].length, offset)
  return !HOLDS_ZODIAC.test(behind) || ENDS_SENTENCE.test(behind.slice(-5))
}

const END_OF_HEADING = /[^\p{L}\p{N}\r\n]*[\r\n]/uy
const WHOLE_PRICE = new RegExp(`\\s*${PRICE_TEXT}(?![\\p{L}\\p{N}])`, 'uy')
const ENDS_SENTENCE = /[\r\n。；;]\s*$/u

const priceMarkerEnds = oncePer((scan: Scan) => new Set(scan.lexicalPricingRanges.map(({ end }) => end)))

/** The price markers in the order of the text, without those that are markers only because a play stands before them. */
export const independentPriceMarkers = oncePer((scan: Scan): readonly MarkerRange[] => {
  const besidePlays = new Set(scan.gameplayAdjacentPricingRanges)
  return scan.lexicalPricingRanges.filter((marker) => !besidePlays.has(marker))
})

/** 平尾7尾 above 18 19各20: a number that begins a line is no price where the line goes on as a list. */
export function beginsList(text: string, { start, end }: SourceRange): boolean {
  const amount = text.slice(start, end)
  if (!/^\d{1,2}$/.test(amount) || Number(amount) > 49) return false
  const isNewLine = /[\r\n][ \t]*$/.test(text.slice(Math.max(0, start - 8), start))
  return amount.startsWith('0') || (isNewLine && /^[ \t.,、]*[\d各每]/.test(text.slice(end, end + 8)))
}
