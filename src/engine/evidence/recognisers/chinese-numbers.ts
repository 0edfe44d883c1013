import { decimalText } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { LatePattern, type Pattern } from '../../language/late-pattern'
import { INLINE_SPACE, LAYOUT_SPACE, type SourceRange } from '../../language/source-text'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { normalizeSemanticSlotValue } from '../../numbers/slot-values'
import {
  hasKnowledge,
  pending,
  type SemanticEvidence,
  type SemanticEvidenceCoverage,
  type Tokens,
} from '../evidence-token'
import type { TerminalHanOneConnector } from '../finders/selection-ranges'
import { governedChineseTenNumberPoolSeparators } from '../finders/ten-separators'
import type { Findings } from '../findings'
import { ANY_ZODIAC, CONTROLLED_NUMBER_CANDIDATE_PATTERN } from '../lexicon/attribute-words'
import { matchAllWhen, matchAt, selectLexicalPattern } from '../lexicon/lexical-preflight'
import {
  CONTROLLED_NUMBER_CONTINUED_PRICE_PATTERN,
  CONTROLLED_NUMBER_NEXT_ITEM_PATTERN,
  CONTROLLED_NUMBER_PREVIOUS_ITEM_PATTERN,
  CONTROLLED_NUMBER_TRAILING_PRICING_PATTERN,
  CONTROLLED_NUMBER_TRAILING_UNPRICED_MARKER_PATTERN,
} from '../lexicon/pair-phrases'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT_TEXT, semanticAmountValue } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured, type MarkerRange, overlaps, strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { tokenIndex } from '../token-index'

/** 五,六各10, 05,l5各10: numbers that are not written in digits, where a priced list proves them. */
export function chineseNumbers(scan: Scan, found: Findings): void {
  if (!scan.hasWords) return
  if (found.controlledNumberMatches.length > 0) controlledNumbers(scan, found)
  tensInLists(scan, found)
}

function controlledNumbers(scan: Scan, found: Findings): void {
  const priceEnds = endsOfPrices(scan.amountScanText, found.controlledNumberMatches, NUMBER_LIST)
  const plays = tokenIndex(scan.board.tokens.filter(({ kind }) => kind === '玩法'))
  const otherWords = scan.board.tokens.filter(({ kind }) => kind !== '金额' && kind !== '噪声')
  for (const match of found.controlledNumberMatches) {
    const playsBefore = plays.endingAt(match.start)
    const isTaken = overlaps(match, otherWords)
    controlledNumber(scan, found, { priceEnd: priceEnds.get(match), playsBefore, isTaken, ...match })
  }
}

function controlledNumber(scan: Scan, found: Findings, number: ControlledNumber): void {
  const { board, sourceText } = scan
  const { start, end } = number
  const raw = sourceText.slice(start, end)
  const normalization = normalizeSemanticSlotValue('number', raw)
  const isInvalid = !normalization

  const isHan = isInvalid || normalization.knowledgeId === 'ontology.selection.chinese-number-capability-slot'
  if (isHan && hasOtherMeaning(scan, found, number)) return
  const connector = isHan && found.terminalHanOneConnectors.find(isSamePlace(number))
  if (connector) separatorBeforePrice(scan, connector)
  if (connector || !(isHan ? isPricedHanNumber(scan, found, number) : isPricedLookAlike(scan, number))) return

  if (isHan) withdrawAmount(scan, number)
  board.append({
    kind: '号码',
    start,
    end,
    normalized: normalization?.normalizedValue ?? valueLikeDigits(raw),
    knowledgeIds: [normalization?.knowledgeId ?? 'ontology.selection.number.invalid-atom'],
    coverage: isInvalid ? INVALID_NUMBER : undefined,
  })
}

/** The 一百 of 二中二07 20 一百，08 19各10 may turn out to be the price, like a 100. */
function valueLikeDigits(raw: string): string {
  const value = semanticAmountValue(raw)
  return Number.isFinite(value) ? decimalText(value) : raw
}

/** An earlier step may have taken the numeral for a price. */
function withdrawAmount({ board }: Scan, place: SourceRange): void {
  if (board.overlapsAny(place)) board.removeWhere((token) => token.kind === '金额' && isSamePlace(place)(token))
  board.releaseAmount(place)
}

/** 五十五十各5: nobody can say which number it is, and without it the order must not close. */
export const INVALID_NUMBER: SemanticEvidenceCoverage = pending('invalid-number-atom', 'invalid-number-token')

/** Whether a Han numeral is an amount, a part of a longer number or play, or parts the numbers around it. */
function hasOtherMeaning(scan: Scan, found: Findings, number: ControlledNumber): boolean {
  const { scanText } = scan
  const { start, end, playsBefore, isTaken } = number
  const before = scanText.charAt(start - 1)
  const behind = scanText.charAt(end)
  const isNumber = (touches: (other: SourceRange) => boolean) => found.controlledNumberMatches.some(touches)
  return (
    /\d/.test(before + behind) ||
    (playsBefore.length === 0 && JOINED_NUMERAL.test(before) && !isNumber((other) => other.end === start)) ||
    (JOINED_NUMERAL.test(behind) && !isNumber((other) => other.start === end)) ||
    governedChineseTenNumberPoolSeparators(scanText).has(start) ||
    pricesSignBefore(scan, number) ||
    endsNameOfPlay(scanText, number) ||
    overlaps(number, found.protectedAmountOperandRanges) ||
    !playsBefore.every(takesNumbers) ||
    isTaken
  )
}

/** 鼠二十，05.06每个10: the amount touches its sign, and the comma ends it. */
const pricesSignBefore = ({ board, scanText }: Scan, { end, ...number }: ControlledNumber): boolean =>
  /[,;.]/.test(scanText.charAt(end)) &&
  A_ZODIAC.test(scanText.charAt(number.start - 1)) &&
  board.tokens.some(
    (token) =>
      isSamePlace({ end, ...number })(token) && hasKnowledge(token, 'ontology.amount.single-zodiac-local-bare'),
  )

const A_ZODIAC = new RegExp(ANY_ZODIAC, 'u')

/** 三中六 above 30.31各20: a play that nobody knows, and not 三中三 with the number 06. */
const endsNameOfPlay = (scanText: string, { start, end }: SourceRange): boolean =>
  end === start + 1 && scanText.charAt(start - 1) === '中' && /^\s{1,4}\d/.test(scanText.slice(end, end + 5))

const JOINED_NUMERAL = new RegExp(`[${HAN_NUMERALS}亿]`, 'u')

const takesNumbers = ({ normalized }: SemanticEvidence): boolean =>
  resolveSemanticGameplayCapability(normalized)?.selection.acceptedKinds.includes('number') ?? false

/** 12,一各5: 一 leads to the price, like the comma before it. */
function separatorBeforePrice({ board }: Scan, connector: TerminalHanOneConnector): void {
  const { selectionEnd, start, end } = connector
  board.removeWhere((token) => token.kind === '金额' && isSamePlace(connector)(token))
  board.push('噪声', { start, end }, 'selection-separator', ['ontology.boundary.selection-separator'])
  if (selectionEnd < start) {
    const gap = { start: selectionEnd, end: start }
    board.push('噪声', gap, 'selection-separator', ['ontology.boundary.selection-separator'])
  }

  const separator = { start: selectionEnd, end }
  for (const token of board.tokens.filter(({ kind }) => kind === '噪声').filter(isWithin(separator))) {
    const knowledgeIds = ['ontology.boundary.selection-separator'] as const
    board.replace(token, { ...token, normalized: 'selection-separator', knowledgeIds })
  }
}

// Lists and their prices

interface ControlledNumber extends MarkerRange {
  /** Where the price of its list ends, if one follows. */
  readonly priceEnd: number | undefined
  /** The plays whose names end right before it. */
  readonly playsBefore: Tokens
  /** Whether a word that is no price holds a part of it. */
  readonly isTaken: boolean
}

const LABEL = `(?:${LAYOUT_SPACE}*号)?`
const NUMBER_LIST: ListGrammar = {
  between: new RegExp(`^${LABEL}(?:[\\s,，、.*/\\\\-]|\\d${LABEL})*$`, 'u'),
  restAndPrice: CONTROLLED_NUMBER_TRAILING_PRICING_PATTERN,
  price: CONTROLLED_NUMBER_CONTINUED_PRICE_PATTERN,
}

/** 05,l5各10 */
function isPricedLookAlike({ scanText }: Scan, number: MarkerRange): boolean {
  const clause = stretchBetween(scanText, number, ';；\n')
  const behind = scanText.slice(number.end, clause.end)
  return (
    isListed(scanText.slice(clause.start, number.start), behind) &&
    CONTROLLED_NUMBER_TRAILING_PRICING_PATTERN.test(behind)
  )
}

/** 五,六各10, 特码五各10, 各10,五各5. Behind a price the marker proves the number, whatever its amount is. */
function isPricedHanNumber(scan: Scan, found: Findings, number: ControlledNumber): boolean {
  const { board, scanText, sourceText } = scan
  // The 10 of a list in words.
  if (scanText.slice(number.start, number.end) === '拾') return true
  const clauseStart = strongSegmentStart(sourceText, number.start)
  const priceEnd = endOfOwnPrice(scan, number)
  const before = scanText.slice(clauseStart, number.start)
  const behind = scanText.slice(number.end, priceEnd ?? strongSegmentEnd(sourceText, number.end))

  const amountsEnd = clauseStart + startOfSeparators(before, INLINE_SEPARATORS_BEFORE)
  const followsAmount = found.explicitPricingAmountRanges.some(({ end }) => end >= amountsEnd && end < number.start)
  if (priceEnd === undefined) {
    return followsAmount && CONTROLLED_NUMBER_TRAILING_UNPRICED_MARKER_PATTERN.test(behind)
  }

  const headingsEnd = clauseStart + startOfSeparators(before, SEPARATORS_BEFORE)
  const isPlayBefore = ({ kind, start, end }: SemanticEvidence): boolean =>
    kind === '玩法' && start >= clauseStart && end >= headingsEnd && end <= number.start
  return followsAmount || headingsEnd === clauseStart || isListed(before, behind) || board.tokens.some(isPlayBefore)
}

/** The price stands in the clause, or on the next line if this one ends without a price. */
function endOfOwnPrice({ board, scanText, sourceText }: Scan, { end, priceEnd }: ControlledNumber): number | undefined {
  const clauseEnd = strongSegmentEnd(sourceText, end)
  if (priceEnd === undefined || priceEnd <= clauseEnd) return priceEnd
  const mayContinue =
    CONTROLLED_NUMBER_CONTINUED_PRICE_PATTERN.test(scanText.slice(clauseEnd)) ||
    !board.tokens.some((token) => token.kind === '金额' && token.end <= end)
  return mayContinue ? priceEnd : undefined
}

const isListed = (before: string, behind: string): boolean =>
  CONTROLLED_NUMBER_NEXT_ITEM_PATTERN.test(behind) ||
  JOINED_NUMERAL.test(before.slice(-1)) ||
  JOINED_NUMERAL.test(behind.charAt(0)) ||
  matchAt(before, before.length, ITEM_AND_BLANK_BEFORE) !== undefined ||
  CONTROLLED_NUMBER_PREVIOUS_ITEM_PATTERN.test(before)

const ITEM_AND_BLANK_BEFORE = new RegExp(`(?<=(?:\\d|${CONTROLLED_NUMBER_CANDIDATE_PATTERN})号?${LAYOUT_SPACE}+)`, 'uy')

/** Where the blanks and light marks begin that end a text. */
function startOfSeparators(text: string, separators: RegExp): number {
  const match = matchAt(text, text.length, separators)
  return match ? captured(match, 'separators').start : text.length
}

const SEPARATORS_BEFORE = /(?<=(?<separators>[\s.,，、:：-]*))/duy
const INLINE_SEPARATORS_BEFORE = /(?<=(?<separators>[\p{Zs}\t.,，、:：-]*))/duy

/** 05,十,20各10: here 十 is the number 10. In 05十，20各10 it is the price of 05. */
function tensInLists({ amountScanText, board, scanCharacters, scanText }: Scan, found: Findings): void {
  for (const { index } of matchAllWhen(amountScanText, scanCharacters.has('十'), TEN_IN_LIST)) {
    const ten = { start: index, end: index + 1 }
    const isBetweenDigits = /^\d.\d/u.test(amountScanText.slice(index - 1, index + 2))
    if (isBetweenDigits || governedChineseTenNumberPoolSeparators(scanText).has(index)) continue
    if (board.isClaimed(ten) || overlaps(ten, found.protectedAmountOperandRanges)) continue

    board.put('号码', ten, '10', ['ontology.number.chinese-ten.contextual-list-slot'])
  }
}

// The list and its price stand in one clause, so white space is white space of the line, and 。 separates nothing.
const LIST_MARK = '[.,，、-]'
const TEN_IN_LIST = new LatePattern(
  `十(?<=\\d${INLINE_SPACE}*(?:${LIST_MARK}+${INLINE_SPACE}*)?十)` +
    `(?=(?:${LIST_MARK}*${INLINE_SPACE}*\\d)+(?:${INLINE_SPACE}|${LIST_MARK})*` +
    `${EACH_MARKER}${INLINE_SPACE}*${AMOUNT_TEXT})`,
  'dgu',
)

// What the readers of numbers share

/** Whether a token or another range lies in the stretch, from edge to edge. */
export const isWithin =
  (stretch: SourceRange) =>
  ({ start, end }: SourceRange): boolean =>
    start >= stretch.start && end <= stretch.end

export const isSamePlace =
  (place: SourceRange) =>
  ({ start, end }: SourceRange): boolean =>
    start === place.start && end === place.end

/** The stretch around a place up to the nearest of some marks on either side. */
export function stretchBetween(text: string, place: SourceRange, marks: string): SourceRange {
  const before = Array.from(marks, (mark) => text.slice(0, place.start).lastIndexOf(mark))
  const behind = Array.from(marks, (mark) => text.indexOf(mark, place.end)).filter((offset) => offset >= 0)
  return { start: Math.max(...before) + 1, end: Math.min(text.length, ...behind) }
}

/** How a list goes on behind one of its members. The patterns are tried at the start of a text. */
export interface ListGrammar {
  /** All that stands between two members. */
  readonly between: RegExp
  readonly restAndPrice: Pattern
  /** Where a member may begin the marker, as in 五,一个10: the price alone. */
  readonly price?: Pattern
}

/**
 * Where the price of each member ends. A list may be long, so it is read only once: what follows a member also
 * follows those before it.
 */
export function endsOfPrices<Member extends SourceRange>(
  text: string,
  members: readonly Member[],
  { between, restAndPrice, price }: ListGrammar,
): ReadonlyMap<Member, number> {
  const ends = new Map<Member, number>()
  const endOf = (pattern: Pattern, offset: number): number | undefined => {
    const match = selectLexicalPattern(text, pattern).exec(text.slice(offset))
    return match ? offset + match[0].length : undefined
  }
  for (const [place, member] of [...members.entries()].reverse()) {
    const next = members[place + 1]
    const isJoined = next && between.test(text.slice(member.end, next.start))
    const end = isJoined ? (ends.get(next) ?? (price && endOf(price, next.start))) : endOf(restAndPrice, member.end)
    if (end !== undefined) ends.set(member, end)
  }
  return ends
}
