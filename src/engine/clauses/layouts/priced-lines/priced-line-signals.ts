/*
 * Collects the signs that the lines of one message are separate orders. signalsOf runs the
 * predicates of LINE_SIGNALS over a layout and keeps the functions that hold, so a caller can ask
 * the set for a particular one. The predicates only read the layout: they question single lines
 * about selections, amounts and pricing words, and compare neighbours through everySibling and the
 * source text between them, which needs the lines in source order. The table is built before the
 * predicates' own place in the file is reached, so they have to stay hoisted function
 * declarations; a const arrow there would throw on load.
 */
import { hasKnowledge, hasKnowledgeOf, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isNoise, isPriceMarker } from '../../../evidence/token-questions'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import type { KnowledgeId } from '../../../language/knowledge-ids'
import { oncePer } from '../../../language/once-per'
import { ANY_LINE_BREAK } from '../../../language/source-text'
import { lyingWithin } from '../../clause-message'
import { canonicalScopePricingBasis } from '../../facts/selection-rules'
import { type BusinessLine, gameplaysOf, positiveAmountsOf, selectionsOf } from '../line-local/business-lines'
import { localPricingTerms } from '../line-local/line-classes'

import { soleSelectionKind, unresolvedSystemCompoundTokens } from '../pools/shared-system-pool'
import { isPairMarker } from '../sequential/priced-amounts'
import { areDrawNumbers } from '../splits/segment-flags'
import { isStrongBoundary } from '../splits/segment-handoffs'
import { boundariesBetween, type IndependentLineBlockLayout, isRepeatedDashBoundary } from './priced-line-cuts'

/** A sign that the lines of a message are orders of their own. There are at least two lines. */
export type LineSignal = (layout: IndependentLineBlockLayout) => boolean

/** One of them is enough. */
const LINE_SIGNALS: readonly LineSignal[] = [
  hasUnownedPricedSourceSiblings,
  hasExplicitGameplayBlocks,
  hasSelfContainedNumberAmountPairLine,
  hasUnpricedPrefixAndExplicitPricedSibling,
  hasRepeatedLocallyPricedSelectionSourceSiblings,
  hasLocallyPricedInvalidAttributeSibling,
  hasPhysicalLocallyPricedSiblings,
  hasObservablePricedPrefix,
  hasPhysicalMultiPricedDirectZodiacSibling,
  hasCapabilityClosedNumericLine,
  hasDirectZodiacWeakPricedSibling,
  sharedHeadingHasLocalPricedAndUnpricedSiblings,
  hasRepeatedDashSeparatedLocalSibling,
  hasIndependentNumberPricingConflict,
  hasUnresolvedParenthesizedPrice,
  hasUnresolvedGroupingAndIndependentNumberSibling,
  hasIncompatibleExplicitNumberSibling,
]

/** The signs that the layout shows. */
export const signalsOf = (layout: IndependentLineBlockLayout): ReadonlySet<LineSignal> =>
  new Set(LINE_SIGNALS.filter((isShown) => isShown(layout)))

/** 甲各10, then 乙各20: a price on every line, and words that nobody knows where selections belong. */
export function hasUnownedPricedSourceSiblings(layout: IndependentLineBlockLayout): boolean {
  const { businessLines, leadingContextLine } = layout
  // Lines with selections may stand among these. The length test below is needed because every
  // holds for an empty list, which would let a message made of ordinary lines through.
  const unowned = businessLines.filter((line) => selectionsOf(line).length === 0)
  // For 甲各10, then 乙各20, neither line has a selection, each has one amount and a word before 各,
  // and a line break parts them. 各20 alone on the second line fails for want of a word, and a
  // heading such as 特码 above rules the signal out.
  return (
    !leadingContextLine &&
    unowned.length > 0 &&
    unowned.every(hasWordBeforePrice) &&
    businessLines.every((line) => amountsOf(line).length === 1 && line.tokens.some(isPriceMarker)) &&
    everySibling(layout, (line, previous) => isStrongBoundary(textBetween(layout, previous, line)))
  )
}

/**
 * Only the first price marker counts, and the word must end at or before it. The word needs a
 * letter of some script, which Chinese characters are, so punctuation and digits do not pass, nor
 * does a word known as an annotation.
 */
function hasWordBeforePrice({ tokens }: BusinessLine): boolean {
  const marker = tokens.find(isPriceMarker)
  return (
    marker !== undefined &&
    tokens.some(
      (token) =>
        isNoise(token) &&
        token.end <= marker.start &&
        /\p{L}/u.test(token.raw) &&
        !hasKnowledgeOf(token, 'ontology.annotation.'),
    )
  )
}

/** 特码01各10三中三02.03.04各20 */
function hasExplicitGameplayBlocks({ businessLines }: IndependentLineBlockLayout): boolean {
  const withSeveral = businessLines.filter((line) => gameplaysOf(line).length > 1)
  // Either every line names a play, or a line with several plays opens with one. 特码01各10三中三02各20,
  // then 03各10, passes the second way although 03 has no play; 01特码02三中三03, then 04, passes
  // neither, as 01 stands before the first play.
  return (
    withSeveral.length > 0 &&
    (businessLines.every((line) => gameplaysOf(line).length > 0) || withSeveral.some(opensWithPlay))
  )
}

/** 01/10 02/20 */
function hasSelfContainedNumberAmountPairLine({ businessLines }: IndependentLineBlockLayout): boolean {
  // The markers must share a line: 01//10 02//20 has two, while 01//10 and 02//20 on separate
  // lines have one each and do not count.
  return businessLines.some(({ tokens }) => tokens.filter(isPairMarker).length > 1)
}

/** 01.02, then 特码03各10 */
export function hasUnpricedPrefixAndExplicitPricedSibling(layout: IndependentLineBlockLayout): boolean {
  const [first] = layout.businessLines
  // The first line must have neither play nor amount, and each later one must name its play before
  // its first selection and carry its own price. After 01, the line 特码02各10 fits; 02特码各10 does
  // not, because 02 comes before the play.
  return (
    first !== undefined &&
    !layout.leadingContextLine &&
    amountsOf(first).length === 0 &&
    gameplaysOf(first).length === 0 &&
    everySibling(
      layout,
      (line, previous) =>
        boundariesBetween(layout, previous, line).some(({ raw }) => isStrongBoundary(raw)) &&
        opensWithPlay(line) &&
        hasLocalPricingRoles(line, layout),
    )
  )
}

/** 鼠各10，牛各20 */
function hasRepeatedLocallyPricedSelectionSourceSiblings(layout: IndependentLineBlockLayout): boolean {
  const { businessLines } = layout
  // Something other than a number must be selected somewhere, so 01各10，02各20 stays out. Plays are
  // tolerated only when every line starts on a written line of its own, which is why 特肖鼠各10，牛各20
  // fails at its comma.
  return (
    businessLines.some((line) => selectionsOf(line).some(({ kind }) => kind !== '号码')) &&
    businessLines.every((line) => hasLocalPricingRoles(line, layout)) &&
    (businessLines.every((line) => gameplaysOf(line).length === 0) || hasOnlyPhysicalLineSiblingBoundaries(layout))
  )
}

/** 5头各10, then 01各10: there is no 5头. */
export function hasLocallyPricedInvalidAttributeSibling({
  message,
  businessLines,
}: IndependentLineBlockLayout): boolean {
  // An invalid attribute stands in for the selection that its line lacks. Each line still needs an
  // amount and exactly one pricing word, so a second line of 01 with a bare 10 fails.
  return (
    businessLines.some(hasInvalidAttributeSource) &&
    businessLines.every(
      (line) =>
        (hasInvalidAttributeSource(line) || selectionsOf(line).length > 0) &&
        amountsOf(line).length > 0 &&
        localPricingTerms(line, message).length === 1,
    )
  )
}

/** 01.02各10, then 03.04 20元 */
function hasPhysicalLocallyPricedSiblings(layout: IndependentLineBlockLayout): boolean {
  // No pricing word is asked for, so 02 20元 passes. Exactly one positive amount is: 02各20 30元 has
  // two and fails.
  return (
    hasOnlyPhysicalLineSiblingBoundaries(layout) &&
    layout.businessLines.every((line) => selectionsOf(line).length > 0 && positiveAmountsOf(line).length === 1)
  )
}

/** 01各10，02各20，03 */
function hasObservablePricedPrefix(layout: IndependentLineBlockLayout): boolean {
  const { message, businessLines } = layout
  const [first] = businessLines
  // A line break is enough whatever stands above it; any other boundary counts only behind a line
  // with an amount and a pricing word. 01各10，02 passes with 02 unpriced, but in 01各10；02；03 the
  // gap before 03 follows the unpriced 02 and fails.
  return (
    first !== undefined &&
    hasLocalPricingRoles(first, layout) &&
    everySibling(
      layout,
      (line, previous) =>
        ANY_LINE_BREAK.test(textBetween(layout, previous, line)) ||
        (amountsOf(previous).length > 0 &&
          localPricingTerms(previous, message).length > 0 &&
          boundariesBetween(layout, previous, line).length > 0),
    )
  )
}

/** 特肖鼠10牛20, then 虎30 */
function hasPhysicalMultiPricedDirectZodiacSibling(layout: IndependentLineBlockLayout): boolean {
  const { businessLines } = layout
  // One line must hold several zodiacs and several positive amounts under a direct-zodiac play, as
  // 特肖鼠10元牛20元 does. The others need only a selection and a price, so 虎30元 fits and 虎 alone does
  // not.
  return (
    hasOnlyPhysicalLineSiblingBoundaries(layout) &&
    businessLines.some(
      (line) =>
        firstCapability(line)?.family === 'direct-zodiac' &&
        tokenIndex(line.tokens).ofKind('生肖').length > 1 &&
        positiveAmountsOf(line).length > 1,
    ) &&
    businessLines.every((line) => selectionsOf(line).length > 0 && positiveAmountsOf(line).length > 0)
  )
}

/** 五不中01.02.03.04.05 10, then anything else */
function hasCapabilityClosedNumericLine({ businessLines }: IndependentLineBlockLayout): boolean {
  // The play and the amount must be on the same line. A play that first appears on the next line
  // does not help the amount above it.
  return businessLines.some(
    (line) => gameplaysOf(line).length > 0 && hasAmountKnownAs(line, 'ontology.amount.capability-terminal-bare'),
  )
}

/** 特肖鼠10，01各20 */
function hasDirectZodiacWeakPricedSibling(layout: IndependentLineBlockLayout): boolean {
  // One neighbouring pair is enough. The last line has no successor, so its sibling is undefined
  // and it cannot match as the first of a pair.
  return layout.businessLines.some((line, place) => {
    const sibling = layout.businessLines[place + 1]
    // The gap may hold only commas, apart from spaces around them: ， passes and 。 does not. The
    // sibling needs a pricing word of its own, whereas the first line is recognised by what is
    // known of its amount.
    return (
      sibling !== undefined &&
      firstCapability(line)?.family === 'direct-zodiac' &&
      hasAmountKnownAs(
        line,
        'ontology.amount.compact-zodiac-suffix',
        'ontology.amount.direct-zodiac-role-free-topology',
        'ontology.amount.direct-zodiac-action.context-closed',
      ) &&
      isLocallyPriced(sibling, layout) &&
      boundariesBetween(layout, line, sibling).some(({ raw }) => /^[,，、]+$/.test(raw.trim()))
    )
  })
}

/** 特码, then 01各10 and 02鼠 */
export function sharedHeadingHasLocalPricedAndUnpricedSiblings(layout: IndependentLineBlockLayout): boolean {
  const { message, businessLines, leadingContextLine } = layout
  // The unpriced line must mix kinds of selection, so that no sole kind can be named: 02鼠 does,
  // 02.03 does not. The length test keeps lines without selections from counting as mixed.
  return (
    leadingContextLine !== undefined &&
    businessLines.some((line) => isLocallyPriced(line, layout)) &&
    businessLines.some(
      (line) =>
        selectionsOf(line).length > 0 &&
        soleSelectionKind(selectionsOf(line)) === undefined &&
        localPricingTerms(line, message).length === 0,
    )
  )
}

/** 01.02----03各10 */
function hasRepeatedDashSeparatedLocalSibling(layout: IndependentLineBlockLayout): boolean {
  const [first, second, ...others] = layout.businessLines
  // A third line switches this off. Only the second line has to be priced; nothing is asked of the
  // first beyond the dashes behind it.
  return (
    first !== undefined &&
    second !== undefined &&
    others.length === 0 &&
    boundariesBetween(layout, first, second).some(isRepeatedDashBoundary) &&
    isLocallyPriced(second, layout)
  )
}

/** 01各10 20, then 02各30 */
export function hasIndependentNumberPricingConflict({ message, businessLines }: IndependentLineBlockLayout): boolean {
  // The two some tests cannot be met by the same line, as one wants several amounts and the other
  // exactly one. In 01各10 20元, then 02各30, the first line has two amounts and the second has one
  // with one pricing word. If the second were 02 alone, it would fail for lack of an amount.
  return (
    businessLines.every(
      (line) =>
        gameplaysOf(line).length === 0 &&
        hasOnlyNumbers(line) &&
        amountsOf(line).length > 0 &&
        localPricingTerms(line, message).length > 0,
    ) &&
    businessLines.some((line) => amountsOf(line).length > 1) &&
    businessLines.some((line) => amountsOf(line).length === 1 && localPricingTerms(line, message).length === 1)
  )
}

/** 01(各10, then 02各20 */
function hasUnresolvedParenthesizedPrice(layout: IndependentLineBlockLayout): boolean {
  // The price that did resolve must have a pricing word as well as an amount: with a bare 10 on
  // the other line the signal does not show.
  return (
    hasOnlyPhysicalLineSiblingBoundaries(layout) &&
    layout.businessLines.some(hasUnresolvedBracketPrice) &&
    layout.businessLines.some((line) => hasLocalPricingRoles(line, layout))
  )
}

/** 三中三复X01.02.03.04各10, then 05各20 */
export function hasUnresolvedGroupingAndIndependentNumberSibling(layout: IndependentLineBlockLayout): boolean {
  const { message, businessLines } = layout
  const [first] = businessLines
  const capability = firstLineCapability(layout)
  if (!first || capability?.family !== 'number-combination') return false

  // Terms hang on the message and not on the line, so they are cut to the range of the first line.
  // A 复 in the heading above is therefore not counted here, even when the play is taken from that
  // heading.
  const hasSystemMark = lyingWithin(message.terms, first.range.start, first.range.end).some(
    ({ concept }) => concept === 'grouping.system-combination',
  )
  // A later line with enough numbers for a group could be one more group of the play, so it must
  // hold fewer: with a size of 3, two numbers pass and three do not. A play without a fixed size
  // compares against 0, which no line can be below.
  return (
    hasSystemMark &&
    unresolvedSystemCompoundTokens(first.tokens, message.terms).length > 0 &&
    hasLocalPricingRoles(first, layout) &&
    hasOnlyPhysicalLineSiblingBoundaries(layout) &&
    everySibling(
      layout,
      (line) =>
        isIndependentNumberLine(line, layout) && selectionsOf(line).length < (capability.grouping.fixedGroupSize ?? 0),
    )
  )
}

/** 二连肖鼠牛10, then 01各20 */
export function hasIncompatibleExplicitNumberSibling(layout: IndependentLineBlockLayout): boolean {
  const [first, second] = layout.businessLines
  // Without a known capability both names are undefined, and the comparison with executable then
  // answers false.
  const { support, selection } = firstLineCapability(layout) ?? {}
  // 二连肖 takes zodiacs and no numbers, so 01各20 below it cannot be more of the same bet. Only the
  // first two lines are weighed, though all must begin on written lines. A region such as 老澳 on
  // the second line, or 50, which is no draw number, keeps the signal silent.
  return (
    first !== undefined &&
    second !== undefined &&
    support === 'executable' &&
    selection?.acceptedKinds.includes('zodiac') === true &&
    !selection.acceptedKinds.includes('number') &&
    selectionsOf(first).some(({ kind }) => kind === '生肖') &&
    isIndependentNumberLine(second, layout) &&
    tokenIndex(second.tokens).ofKind('彩种').length === 0 &&
    hasOnlyPhysicalLineSiblingBoundaries(layout)
  )
}

// What is asked of lines

/** A list with one price, and a word that says what it is for. */
const hasLocalPricingRoles = (line: BusinessLine, layout: IndependentLineBlockLayout): boolean =>
  isLocallyPriced(line, layout) && positiveAmountsOf(line).length === 1

/** The same, where other amounts may stand beside the price. */
const isLocallyPriced = (line: BusinessLine, { message }: IndependentLineBlockLayout): boolean =>
  selectionsOf(line).length > 0 && positiveAmountsOf(line).length > 0 && localPricingTerms(line, message).length === 1

/** Numbers with a price for each, and no play. */
const isIndependentNumberLine = (line: BusinessLine, layout: IndependentLineBlockLayout): boolean =>
  hasLocalPricingRoles(line, layout) &&
  gameplaysOf(line).length === 0 &&
  areDrawNumbers(selectionsOf(line)) &&
  localPricingTerms(line, layout.message).every(
    ({ canonicalValue }) => canonicalScopePricingBasis(canonicalValue) === 'per-selection',
  )

/** 5头, 12尾: a class of numbers that does not exist. */
export const hasInvalidAttributeSource = ({ tokens }: BusinessLine): boolean =>
  tokens.some((token) =>
    hasKnowledge(token, 'ontology.attribute.number-head.invalid', 'ontology.attribute.number-tail.invalid'),
  )

export const hasUnresolvedBracketPrice = ({ tokens }: BusinessLine): boolean =>
  tokens.some((token) => hasKnowledge(token, 'ontology.pricing.parenthesized-price.unresolved'))

const hasAmountKnownAs = (line: BusinessLine, ...ids: readonly KnowledgeId[]): boolean =>
  amountsOf(line).some((amount) => hasKnowledge(amount, ...ids))

/**
 * Also true for a line without selections, since every holds for an empty list; a caller that
 * needs a number has to ask for it separately.
 */
const hasOnlyNumbers = (line: BusinessLine): boolean => selectionsOf(line).every(({ kind }) => kind === '号码')

/**
 * Only the first play and the first selection are compared, and a line lacking either is no
 * opening. The two may touch: in 特码01 the play ends at 2, where the selection starts.
 */
function opensWithPlay(line: BusinessLine): boolean {
  const [gameplay] = gameplaysOf(line)
  const [selection] = selectionsOf(line)
  return gameplay !== undefined && selection !== undefined && gameplay.end <= selection.start
}

/**
 * Counts amount tokens whatever their value, where positiveAmountsOf narrows them. Tests for a
 * line with no amount at all rely on this one.
 */
const amountsOf = ({ tokens }: BusinessLine): readonly SemanticEvidence[] => tokenIndex(tokens).ofKind('金额')

const firstCapability = (line: BusinessLine): GameplayCapability | undefined =>
  resolveSemanticGameplayCapability(gameplaysOf(line)[0]?.normalized)

/** Of the play on the first line, or else of the heading above it. */
function firstLineCapability({
  businessLines: [first],
  leadingContextLine,
}: IndependentLineBlockLayout): GameplayCapability | undefined {
  // A play on the first line wins over the heading even when both name one. With neither, the
  // result is undefined and the predicates that ask for it do not hold.
  const line = first && gameplaysOf(first).length > 0 ? first : leadingContextLine
  return line && firstCapability(line)
}

// What is asked of the gaps between them

/** Every line begins on a written line of its own. */
const hasOnlyPhysicalLineSiblingBoundaries = oncePer((layout: IndependentLineBlockLayout): boolean =>
  everySibling(layout, (line, previous) => ANY_LINE_BREAK.test(textBetween(layout, previous, line))),
)

/** Whether the test holds for every line but the first, beside the one before it. */
function everySibling(
  { businessLines }: IndependentLineBlockLayout,
  holds: (line: BusinessLine, previous: BusinessLine) => boolean,
): boolean {
  // The first line has no predecessor, so the lookup at -1 gives undefined and it passes unasked.
  // A layout with a single line would therefore satisfy any test.
  return businessLines.every((line, place) => {
    const previous = businessLines[place - 1]
    return !previous || holds(line, previous)
  })
}

/**
 * The earlier line comes first here, while everySibling hands its callback the later line first.
 * Swapped arguments would slice from a later offset to an earlier one and give an empty string, in
 * which no line break is found.
 */
const textBetween = (
  { message }: IndependentLineBlockLayout,
  previous: BusinessLine,
  { range }: BusinessLine,
): string => message.sourceText.slice(previous.range.end, range.start)
