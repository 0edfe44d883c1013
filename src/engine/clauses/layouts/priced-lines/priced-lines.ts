/*
 * Splits a message into lines that are priced independently, builds each line on its own and joins
 * the results under one parent scope. It declines unless there are at least two business lines,
 * with sources the layout accepts and at least one signal that they are separate orders. The lines
 * are built in order, because each one gets the line built before it, and the running counts
 * number its clauses and bindings. The first line must also be able to stand alone, or the whole
 * message is given up.
 */
import type { SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { oncePer } from '../../../language/once-per'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import { createClauseScope, type SemanticClauseScope } from '../../clause-scope'
import { sole } from '../../facts/clause-primitives'
import { positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { selectionsOf } from '../line-local/business-lines'
import { ignoredTotals } from '../pools/shared-system-pool'
import { clausesOfLine, PRICED_LINES_PARENT_ID } from './priced-line-clauses'
import { type IndependentLineBlockLayout, independentLineBlocks } from './priced-line-cuts'
import { type BuiltLine, buildLine, isolateUnownedPriceBeforeHeading } from './priced-line-models'
import {
  hasIncompatibleExplicitNumberSibling,
  hasIndependentNumberPricingConflict,
  hasInvalidAttributeSource,
  hasLocallyPricedInvalidAttributeSibling,
  hasUnownedPricedSourceSiblings,
  hasUnpricedPrefixAndExplicitPricedSibling,
  hasUnresolvedBracketPrice,
  hasUnresolvedGroupingAndIndependentNumberSibling,
  type LineSignal,
  sharedHeadingHasLocalPricedAndUnpricedSiblings,
  signalsOf,
} from './priced-line-signals'

/** 特码01各10，三中三02.03.04各20: each line is built on its own, so what closes in it stays closed. */
export const independentExplicitPricedLineBlocksScope: ClauseRecogniser = oncePer((message, build) => {
  if (isPricedAsWhole(message)) return undefined
  const layout = independentLineBlocks(message)
  const { businessLines } = layout
  if (businessLines.length < 2) return undefined

  // A line without a selection still counts when it holds an invalid attribute. If some line has
  // neither, the layout must show priced siblings that nobody owns, as in 甲各10 above 乙各20.
  const haveSources = businessLines.every((line) => selectionsOf(line).length > 0 || hasInvalidAttributeSource(line))
  if (!haveSources && !hasUnownedPricedSourceSiblings(layout)) return undefined

  const signals = signalsOf(layout)
  // Several lines are not enough: 01 above 02 has no sign of separate orders and is left to other
  // readings.
  return signals.size > 0 ? composeIndependentPricedLineBlocks(layout, signals, build) : undefined
})

/** 三中三每组10：01.02.03, and 04.05.06 on the next line: the only price stands before all groups. */
function isPricedAsWhole(message: ClauseMessage): boolean {
  const price = sole(positiveAmounts(message))
  const [first] = selectionTokens(message)
  // With two prices, or with no selection, this is false and the lines go on to be split. In
  // 三中三每组10 01.02.03 the 10 ends before 01 starts, so it is true.
  return price !== undefined && first !== undefined && price.end <= first.start
}

/** Builds the lines one after the other; nothing when the first does not stand on its own. */
function composeIndependentPricedLineBlocks(
  layout: IndependentLineBlockLayout,
  signals: ReadonlySet<LineSignal>,
  build: ClauseBuilders,
): SemanticClauseScope | undefined {
  const { message, businessLines } = layout
  const models: SemanticClauseScope[] = []
  let clauseCount = 0
  let bindingCount = 0
  let previous: BuiltLine | undefined
  for (const businessLine of businessLines) {
    const isolated = previous?.locallyClosed ? isolateUnownedPriceBeforeHeading(message, businessLine) : undefined
    for (const line of isolated ?? [businessLine]) {
      const built = buildLine({ layout, build }, line, previous)
      // Only the first built line has to pass; for later ones previous is set and the check is
      // skipped.
      if (!previous && !mayStandFirst(built, layout, signals)) return undefined

      // The counts cover the lines before this one, so ids go on across lines. With one clause
      // above, the first clause of the second line ends in 2. The counts may therefore rise only
      // after this call.
      const model = clausesOfLine(built, { layout, previous, number: models.length + 1, clauseCount, bindingCount })
      models.push(model)
      clauseCount += model.clauses.length
      bindingCount += model.pricingBindings.length
      previous = built
    }
  }
  return joined(models, layout)
}

/** These show by themselves that the first line is an order of its own, though something in it is open. */
const SIGNALS_OF_OPEN_FIRST_LINE: readonly LineSignal[] = [
  hasUnownedPricedSourceSiblings,
  hasUnpricedPrefixAndExplicitPricedSibling,
  hasUnresolvedGroupingAndIndependentNumberSibling,
  hasIncompatibleExplicitNumberSibling,
  hasLocallyPricedInvalidAttributeSibling,
  sharedHeadingHasLocalPricedAndUnpricedSiblings,
  hasIndependentNumberPricingConflict,
]

function mayStandFirst(
  { line, locallyClosed }: BuiltLine,
  { message, businessLines }: IndependentLineBlockLayout,
  signals: ReadonlySet<LineSignal>,
): boolean {
  // The checks run from the line itself to the whole layout; the first that holds is enough.
  if (locallyClosed || hasUnresolvedBracketPrice(line)) return true
  if (SIGNALS_OF_OPEN_FIRST_LINE.some((signal) => signals.has(signal))) return true

  const secondStart = businessLines[1]?.range.start ?? line.range.end
  const between = (tokens: readonly SemanticEvidence[]) => lyingWithin(tokens, line.range.end, secondStart)
  // A region named between the first two lines also parts them. In 香港01各10老澳 it lies outside the
  // first line, but in 01各10老澳 it belongs to that line and does not help.
  return between(tokenIndex(message.tokens).ofKind('彩种')).length > 0
}

/** The lines as one model. */
function joined(models: readonly SemanticClauseScope[], { message }: IndependentLineBlockLayout): SemanticClauseScope {
  // This first scope is needed for its childScopeIds, which the issues for the totals below have
  // to name.
  const model = createClauseScope({
    parentScopeId: PRICED_LINES_PARENT_ID,
    clauses: models.flatMap(({ clauses }) => clauses),
    pricingBindings: models.flatMap(({ pricingBindings }) => pricingBindings),
    issues: models.flatMap(({ issues }) => issues),
  })
  // Lines without a grouping drop out here. Exactly one must remain to be handed to the parent;
  // with two, neither is kept.
  const groupings = models.flatMap(({ parentGrouping }) => parentGrouping ?? [])
  // Totals are read from the whole message and not per line, so 共30 behind two orders is reported
  // once, against both clauses.
  const totals = ignoredTotals(tokenIndex(message.tokens).ofKind('合计'))
  return createClauseScope({
    ...model,
    parentGrouping: sole(groupings),
    issues: [...model.issues, ...totals.map((issue) => ({ ...issue, clauseIds: model.childScopeIds }))],
  })
}
