/*
 * Turns the words that link selections into operator terms: ranges such as 01到10, joins such as
 * 01加02, and one 尾 shared by several tails. Ranges are decided from the tokens alone. Joins also
 * need the pricing terms found before, because an operator counts as a union only when both sides
 * share one price and the ruling play takes single numbers; without a per-selection price in the
 * given terms, parallelOperators returns nothing. The questions about marks, labels and breaks are
 * filters over the whole token list, and tokenIndex or holdsAny then narrows them to a range.
 */
import { hasKnowledge, isSelectionToken, SELECTION_KINDS, type SemanticEvidence } from '../evidence/evidence-token'
import { tokenIndex } from '../evidence/token-index'
import { isTailAttribute } from '../evidence/token-questions'
import { tokensWithin } from '../evidence/token-ranges'
import { decimalValue } from '../gameplay/exact-amounts'
import { executableCapability } from '../gameplay/gameplay-capabilities'
import type { KnowledgeId } from '../language/knowledge-ids'
import { oncePer } from '../language/once-per'
import { BEHIND_ALL_TEXT, type SourceRange, STRONG_BOUNDARY_CHARACTER, STRONG_MARK } from '../language/source-text'
import { type FoundTerm, knowledgeOf, type TermPass, termOn, tokensOf } from './canonical-term'

/** 01到10. */
export const ascendingNumberRanges: TermPass = (ordered) => {
  const index = tokenIndex(ordered)
  // The knowledge id must be present besides the operator name, so a 到 without it yields no range.
  return rangeOperators(ordered, 'inclusive-range', 'ontology.selection.number-range')
    .filter(({ start, end }) => {
      const first = index.before(start, '号码')
      const last = index.after(end, '号码')
      // The values are compared, not the spelling, so 9到10 ascends. Equal ends pass as well, and a
      // missing number on either side drops the operator.
      return first && last && decimalValue(first.normalized) <= decimalValue(last.normalized)
    })
    .map((operator) => termOn([operator], 'selection.range-operator', 'inclusive-ascending-range'))
}

/** 10到01: not a range that anybody can mean. */
export const invalidNumberRanges: TermPass = (ordered) =>
  rangeOperators(ordered, 'invalid-inclusive-range', 'ontology.selection.number-range.invalid').map((operator) =>
    termOn([operator], 'selection.range-operator', 'invalid-inclusive-range'),
  )

const rangeOperators = (
  ordered: readonly SemanticEvidence[],
  operator: string,
  knowledgeId: KnowledgeId,
): readonly SemanticEvidence[] =>
  tokensOf(ordered, '介词').filter((token) => token.normalized === operator && hasKnowledge(token, knowledgeId))

/** 01加02, 鼠和牛. */
export const parallelOperators: TermPass = (ordered, terms) => {
  // The kind is not looked at: any token whose trimmed text is one of these signs is a candidate,
  // and joinsSelections decides.
  const operators = ordered.filter(({ raw }) => PARALLEL_OPERATORS.has(raw.trim()))
  if (operators.length === 0) return []

  // Prices per source group are left out, since they do not give each joined selection its own
  // price.
  const prices = terms
    .filter(({ concept }) => concept === 'pricing.per-selection')
    .map(({ sourceRange }) => sourceRange)
  if (prices.length === 0) return []

  // Two orders are needed because the search behind takes the first marker by start, and the
  // search before takes the last marker by end.
  const priceList = {
    byStart: prices.toSorted((a, b) => a.start - b.start),
    byEnd: prices.toSorted((a, b) => a.end - b.end),
  }
  return operators.filter((operator) => joinsSelections(ordered, operator, priceList)).map(parallelUnion)
}

/**
 * A set built from a string holds its single characters, so a longer operator word could not be
 * added to this string.
 */
const PARALLEL_OPERATORS: ReadonlySet<string> = new Set('加+＋和')

interface PriceList {
  readonly byStart: readonly SourceRange[]
  readonly byEnd: readonly SourceRange[]
}

function parallelUnion(operator: SemanticEvidence): FoundTerm {
  // The set keeps the relation id from appearing twice when the token already carries it.
  const knowledgeIds = new Set<KnowledgeId>(['ontology.relation.parallel', ...knowledgeOf([operator])])
  return termOn([operator], 'selection.parallel-operator', 'parallel-union', { knowledgeIds: [...knowledgeIds] })
}

/** Does the operator stand between two selections that share one price? */
function joinsSelections(ordered: readonly SemanticEvidence[], operator: SemanticEvidence, prices: PriceList): boolean {
  const index = tokenIndex(ordered)
  const left = index.before(operator.start, ...SELECTION_KINDS)
  const right = index.after(operator.end, ...SELECTION_KINDS)
  if (!left || !right) return false
  // An amount or play between the two selections puts them in different orders: in 01 5+02各10 the
  // 5 belongs to 01 alone.
  const nextPart = index.after(left.end, '金额', '玩法')
  if (nextPart && nextPart.end <= right.start) return false
  // 和 joins two zodiacs only; 01和牛 is not taken as a union.
  if (operator.raw.trim() === '和' && !(left.kind === '生肖' && right.kind === '生肖')) return false

  // The price before is tried only if no marker stands behind at all. A marker behind without
  // exactly one amount still comes back, with amount undefined, and the next line refuses the
  // join.
  const price = priceBehind(ordered, right, prices) ?? priceBefore(ordered, left, prices)
  if (!price?.amount) return false
  // An equals sign anywhere from the left selection to the end of the amount rules the join out,
  // as in 01加02各=10.
  if (holdsAny(equalsSigns(ordered), { start: left.start, end: price.amount.end })) return false
  return (
    gameplaysAround(ordered, operator, left).every(takesSingleNumbers) && takesTails(ordered, operator, right, price)
  )
}

/** A marker and the only amount that it can price with. */
interface SharedPrice extends SourceRange {
  readonly amount: SemanticEvidence | undefined
}

/** 01加02各10 */
function priceBehind(
  ordered: readonly SemanticEvidence[],
  right: SemanticEvidence,
  { byStart }: PriceList,
): SharedPrice | undefined {
  const marker = byStart.find(({ start }) => start >= right.end)
  if (!marker) return undefined
  // The next selection or play opens a new order, so an amount beyond it does not belong to this
  // marker.
  const nextOrder = tokenIndex(ordered).after(marker.end, ...SELECTION_KINDS, '玩法')
  const reach = { start: marker.end, end: nextOrder?.start ?? BEHIND_ALL_TEXT }
  return { ...marker, amount: onlyAmount(ordered, reach) }
}

/** 各10 01加02: the price does not reach over a line or a strong mark. */
function priceBefore(
  ordered: readonly SemanticEvidence[],
  left: SemanticEvidence,
  { byEnd }: PriceList,
): SharedPrice | undefined {
  const marker = byEnd.findLast(({ end }) => end <= left.start)
  const amount = marker && onlyAmount(ordered, { start: marker.end, end: left.start })
  // The breaks are looked for between amount and selection, so 各10 01加02 works on one line but not
  // with a line break after the 10.
  if (!amount || holdsAny(priceBreaks(ordered), { start: amount.end, end: left.start })) return undefined
  return { ...marker, amount }
}

/**
 * Gives the amount only if it is alone in the range. With 各10 20 there is no telling which one is
 * shared, so the result is undefined.
 */
function onlyAmount(ordered: readonly SemanticEvidence[], { start, end }: SourceRange): SemanticEvidence | undefined {
  const index = tokenIndex(ordered)
  const amount = index.after(start, '金额')
  if (!amount || amount.end > end) return undefined
  const second = index.after(amount.end, '金额')
  return second && second.end <= end ? undefined : amount
}

/** The plays that rule the two selections: the heading right before them, else all that stand in their sentence. */
function gameplaysAround(
  ordered: readonly SemanticEvidence[],
  operator: SemanticEvidence,
  left: SemanticEvidence,
): readonly SemanticEvidence[] {
  // Plays before the previous amount belong to an order already priced: in 三中三 5 01加02各10 the play
  // no longer rules 01 and 02.
  const previousPrice = tokenIndex(ordered).before(left.start, '金额')?.start ?? 0
  // The window runs between the nearest breaks on either side of the operator, so a play written
  // after the price can rule the selections too.
  const gameplaysBetween = (breaks: readonly SemanticEvidence[]): readonly SemanticEvidence[] =>
    tokensWithin(tokenIndex(ordered).ofKind('玩法'), {
      start: Math.max(previousPrice, tokenIndex(breaks).before(operator.start)?.end ?? 0),
      end: tokenIndex(breaks).after(operator.end)?.start ?? BEHIND_ALL_TEXT,
    })

  const gameplays = gameplaysBetween(segmentBreaks(ordered))
  const heading = gameplays.findLast(({ end }) => end <= operator.start)
  // A heading wins over other plays in the window: 特码 01加02各10 三中三 is judged by 特码 alone.
  if (heading && isRightBeforeSelection(ordered, heading, operator)) return [heading]
  // The wider search finds a play on the line above, since a line break ends a segment but not a
  // sentence. If it finds none either, the list is empty and the check on plays passes.
  return gameplays.length > 0 ? gameplays : gameplaysBetween(sentenceBreaks(ordered))
}

/** 特码：01加02 */
function isRightBeforeSelection(
  ordered: readonly SemanticEvidence[],
  gameplay: SemanticEvidence,
  operator: SemanticEvidence,
): boolean {
  // The first selection behind the play must come before the operator, with only blanks or colons
  // in between.
  const selection = tokenIndex(ordered).after(gameplay.end, ...SELECTION_KINDS)
  if (!selection || selection.end > operator.start) return false
  const between = tokensWithin(ordered, { start: gameplay.end, end: selection.start })
  return between.every(({ raw }) => /^[\s:：]*$/.test(raw))
}

function takesSingleNumbers(gameplay: SemanticEvidence): boolean {
  // A play without an executable capability fails here, so it blocks the join.
  const capability = executableCapability(gameplay.normalized)
  return (
    capability?.family === 'number-single' &&
    capability.selection.acceptedKinds.includes('number') &&
    capability.grouping.allowedKinds.includes('single-selection-list')
  )
}

/** 3尾加5尾各数10: tails are joined only where the words say that their numbers are meant. */
function takesTails(
  ordered: readonly SemanticEvidence[],
  operator: SemanticEvidence,
  right: SemanticEvidence,
  price: SourceRange,
): boolean {
  const tails = tokenIndex(tailAttributes(ordered))
  // If the price stands before the selections, this tail is not behind the operator, and only the
  // last two lines of the method decide.
  const lastTail = tails.before(price.start)
  if (lastTail && lastTail.start >= operator.end) {
    // In 01加3 5尾各10 the operator is followed by a list that ends in a tail and holds nothing but
    // tails and single digits. Such a list joins without a word like 各数.
    const isTailList =
      right !== lastTail &&
      tokenIndex(ordered).before(price.start, ...SELECTION_KINDS) === lastTail &&
      !holdsAny(selectionsButTails(ordered), { start: operator.end, end: price.start })
    if (isTailList) return true

    // In 01加12 3 5尾各10 the number 12 spoils the list, while the label 尾 already unites 3 and 5.
    // With more than one tail behind the operator, the join is refused.
    const isUnionAlready = holdsAny(tailLabels(ordered), { start: lastTail.end, end: price.start })
    if (isUnionAlready && tails.after(operator.end) !== lastTail) return false
  }
  const isTail = right.kind === '尾数' || isTailAttribute(right)
  // The range reaches to the end of the price marker, because the marker itself may be the word:
  // 3尾加5尾各数10 joins, 3尾加5尾各10 does not.
  return !isTail || holdsAny(numberWords(ordered), { start: right.end, end: price.end })
}

/** 3.5.7尾: one 尾 for several tails. */
export const joinedTails: TermPass = (ordered) => {
  const tails = tailAttributes(ordered)
  const [, secondTail] = tails
  // One tail has nothing to be joined with, so 3尾数各10 ends here.
  if (!secondTail) return []

  // This is the first tail without the compact mark. If it stands behind a label, all tails before
  // that label are compact.
  const looseTail = tails.find((tail) => !hasKnowledge(tail, 'structure.compact-multiple-tails'))
  const markers = tokenIndex(ordered.filter(isEachMarker))
  return tailLabels(ordered)
    .filter((operator) => {
      const marker = markers.after(operator.end)
      // At least two tails must end before the label, and an each marker must follow it.
      if (!marker || secondTail.end > operator.start) return false
      // 尾数 or 数字各 is clear enough by itself. A plain 尾 needs compact tails before it and a marker
      // such as 各数, so 3 5尾各10 gives no union here.
      if (operator.raw === '尾数' || marker.raw === '数字各') return true

      const isCompact = !looseTail || looseTail.end > operator.start
      return isCompact && EACH_NUMBER.has(marker.raw)
    })
    .map((operator) => termOn([operator], 'selection.parallel-operator', 'parallel-union'))
}

const isEachMarker = ({ kind, raw, normalized }: SemanticEvidence): boolean =>
  kind === '介词' && (normalized === '各' || raw === '数字各' || EACH_NUMBER.has(raw))

const EACH_NUMBER: ReadonlySet<string> = new Set(['各数', '各号', '数各', '号各'])

// What is asked for every operator of a message: the tokens of one sort.

const tailAttributes = tokensWhere(isTailAttribute)
/**
 * The whole text must match, so a tail token such as 3尾 is not itself a label.
 */
const tailLabels = tokensWhere(({ raw }) => raw === '尾' || raw === '尾数')
/** 3 before 5尾 is a tail too. */
const selectionsButTails = tokensWhere(
  (token) => isSelectionToken(token) && !isTailAttribute(token) && !(token.kind === '号码' && /^\d$/.test(token.raw)),
)
/**
 * Matched at the start only: 各数 and 数字各 count, a plain 各 does not.
 */
const numberWords = tokensWhere(({ raw }) => /^\s*(?:数字|数各|各数)/.test(raw))
const equalsSigns = tokensWhere(({ raw }) => raw.includes('='))
const segmentBreaks = noiseWith(new RegExp(STRONG_BOUNDARY_CHARACTER))
const sentenceBreaks = noiseWith(new RegExp(STRONG_MARK))
const priceBreaks = noiseWith(/[\n;；。]/)

function noiseWith(mark: RegExp): (ordered: readonly SemanticEvidence[]) => readonly SemanticEvidence[] {
  // The marks are expressions without flags, so test keeps no position between tokens and one
  // expression can serve the whole list.
  return tokensWhere(({ kind, raw }) => kind === '噪声' && mark.test(raw))
}

function tokensWhere(
  holds: (token: SemanticEvidence) => boolean,
): (ordered: readonly SemanticEvidence[]) => readonly SemanticEvidence[] {
  return oncePer((ordered) => ordered.filter(holds))
}

/**
 * Looks at the first token from start onwards and asks whether it ends within the range; a token
 * that runs past the end does not count.
 */
function holdsAny(tokens: readonly SemanticEvidence[], { start, end }: SourceRange): boolean {
  const next = tokenIndex(tokens).after(start)
  return next !== undefined && next.end <= end
}
