/*
 * Turns a message whose lines are orders of their own into one clause scope, or returns undefined
 * to leave it to others. entryGate supplies signs about the message, closeLines says for each
 * scoped line whether it closed, and isLineByLine weighs both before anything is built. After that
 * each line gives a small model: open lines go to openLineModel, closed ones become several fixed
 * groups or a single order. The models are joined in line order under one parent id, and the line
 * number in each clause and binding id keeps them apart.
 */
import { idsOf, type Tokens } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isNoise, isSystemMark } from '../../../evidence/token-questions'
import { spanOf } from '../../../evidence/token-ranges'
import { executableCapability, validateSemanticCapabilitySelectionCount } from '../../../gameplay/gameplay-capabilities'
import { sole } from '../../../language/lists'
import { oncePer } from '../../../language/once-per'
import {
  ANY_LINE_BREAK,
  LINE_END_BUT_CR,
  rangeAround,
  SOFT_SEPARATOR_CHARACTER,
  type SourceRange,
} from '../../../language/source-text'
import { sourceIdsOf, termsOf } from '../../../terms/canonical-term'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, cut, lyingWithin } from '../../clause-message'
import { createClause, createClauseScope, createPricingBinding } from '../../clause-scope'
import { pricingTerms } from '../../facts/clause-primitives'
import { boundaryFromTokens, boundaryTokensBetween } from '../../facts/clause-tokens'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { selectionsOf, sharedParentOf } from './business-lines'
import { localPricingTerms } from './line-classes'
import { type ClosedLine, closeLines, type LineOutcome } from './line-closing'
import {
  isBusinessToken,
  LINE_LOCAL_PARENT_ID,
  type LineModel,
  lineBoundary,
  type NumberedLine,
  openLineModel,
} from './open-lines'
import { entryGate, type PartialClosures, scopedLines } from './scoped-lines'

/** 特码, then 01.02各10 and 03各20 on lines of their own: the usual message. */
export const completeLineLocalBusinessScope: ClauseRecogniser = oncePer((message, build) => {
  // The signs are needed again in isLineByLine, where they can make up for lines that stayed open.
  // Undefined, here or there, declines the whole message; no partial model is returned.
  const signs = entryGate(message)
  if (!signs) return undefined
  const outcomes = closeLines(message, scopedLines(message))
  if (!isLineByLine(outcomes, signs, message)) return undefined

  const lineEnds = message.tokens.filter((token) => isNoise(token) && token.raw.includes('\n'))
  const models = outcomes.map((outcome, place): LineModel => {
    // The first line has nothing above it, so the empty range at 0 stands in.
    const above = outcomes[place - 1]?.line.range ?? { start: 0, end: 0 }
    // The search begins at the start of the line above, not at its end, so that a break token
    // which starts inside that range but reaches its end still counts. The filter then drops
    // breaks that end earlier and so belong within the line above. In 特码\n01各10\n02各20 the break
    // from 8 to 9 is kept for the second order.
    const boundaryTokens = lyingWithin(lineEnds, above.start, outcome.line.range.start).filter(
      ({ end }) => end >= above.end,
    )
    // Numbers count outcomes from 1, not lines of the source: several source lines can be merged
    // into one outcome.
    const at = { number: place + 1, boundaryTokens, ...outcome }
    const { closed } = outcome
    if (!closed) return openLineModel(at, message, build)
    // The order matters: fixedGroups returns undefined unless the line splits into two or more
    // groups, while singleOrder has an answer for any closed line.
    return fixedGroups(at, closed, message) ?? singleOrder(at, closed, message, build)
  })
  return createClauseScope({
    parentScopeId: LINE_LOCAL_PARENT_ID,
    clauses: models.flatMap(({ clauses }) => clauses),
    pricingBindings: models.flatMap(({ pricingBindings }) => pricingBindings),
    issues: models.flatMap(({ issues }) => issues),
  })
})

/** Whether enough lines closed to say that each line is an order. */
function isLineByLine(outcomes: readonly LineOutcome[], signs: PartialClosures, message: ClauseMessage): boolean {
  // A message without outcomes has no order to build.
  const [first, ...others] = outcomes
  if (!first) return false

  const closedCount = outcomes.filter(({ closed }) => closed).length
  // The region sign counts only beside at least one closed line; with none closed, nothing would
  // confirm that lines are orders.
  const regionSeparatedPartialClosure = closedCount > 0 && signs.hasRegionSeparatedPartialClosure
  // An open first line speaks against this layout, so it needs support from the region sign or
  // from the lines below. 鼠 above 01各10 and 02各10 is accepted, since two lines closed; above 01各10
  // alone it is not.
  if (!first.closed && !regionSeparatedPartialClosure && !opensPartialClosure(first, closedCount, signs, message)) {
    return false
  }
  // A single outcome is taken only where the price stands before its numbers or its text runs over
  // a line break, as in 各10：01.02 or 01.02\n03各10. A plain 01.02各10 is declined.
  if (others.length === 0) return first.closed !== undefined && isSingleMergedNumberPool(first, signs, message)

  // 01/10 02/20: the pairs are for another layout.
  const unresolvedPairStream = outcomes.some(
    ({ closed, line }) =>
      !closed &&
      localPricingTerms(line, message).some(({ knowledgeIds }) =>
        knowledgeIds.includes('structure.number-amount-pair'),
      ),
  )
  // At least one line has closed by now, or an earlier check would have returned. An open line
  // with a pair therefore turns the message away only if exactly one line closed and the region
  // sign is missing; two closed lines outweigh it.
  return closedCount > 1 || !unresolvedPairStream || regionSeparatedPartialClosure
}

/** Whether the later lines make up for a first line that stays open. */
function opensPartialClosure(
  { line }: LineOutcome,
  closedCount: number,
  { hasTerminalPricedNumberPoolBoundary, closedNumberBesideInterruptedSource }: PartialClosures,
  message: ClauseMessage,
): boolean {
  // Without a closed line below, neither selections nor a shared parent say that the message goes
  // line by line.
  if (closedCount === 0) return false
  // Selections alone are weak support, so they need a second closed line or one of the two signs.
  // A resolved shared parent needs just the one closed line.
  const leadingSelectionPartialClosure =
    selectionsOf(line).length > 0 &&
    (closedCount > 1 || hasTerminalPricedNumberPoolBoundary || closedNumberBesideInterruptedSource)
  return leadingSelectionPartialClosure || sharedParentOf(line, message)?.state === 'resolved'
}

/** 01.02, then 03.04各10: several lines with one price. */
const isSingleMergedNumberPool = (
  { line }: LineOutcome,
  { hasPrefixPricedNumberPoolBoundary }: PartialClosures,
  { sourceText }: ClauseMessage,
): boolean =>
  hasPrefixPricedNumberPoolBoundary || LINE_END_BUT_CR.test(sourceText.slice(line.range.start, line.range.end))

// Lines that closed

/** 三中三01.02.03/04.05.06每组10: an order for each group. */
function fixedGroups({ number }: NumberedLine, closed: ClosedLine, message: ClauseMessage): LineModel | undefined {
  const { gameplay, groupingContext, pricing, selections, unit, region } = closed
  // A play without a fixed group size, or no play at all, leaves this undefined and sends the line
  // to singleOrder.
  const groupSize = executableCapability(gameplay?.normalized)?.grouping.fixedGroupSize
  const isSystem = groupingContext.some(isSystemMark)
  // One group or less is no list of groups. With size 3, 07.08.09 has 3 selections and stops here,
  // while 01.02.03，04.05.06 has 6 and goes on. A system mark also keeps the selections together.
  if (!gameplay || !groupSize || groupSize >= selections.length || isSystem) return undefined
  if (pricing.basis !== 'per-source-group' || !isClosedFixedGameplay(closed)) return undefined

  const { sourceText, tokens } = message
  // The separators in the source have to show where the groups part. If they don't settle it,
  // there are no runs and the line stays one order with all its selections.
  const runs = resolveFixedGroupSeparatorTopology(sourceText, selections, groupSize, tokens)?.groups ?? []
  if (runs.length < 2) return undefined

  const orders = runs.map((run, place) => {
    const clauseId = `semantic-line-local-fixed-${number}-${place + 1}`
    const bindingId = `semantic-line-local-fixed-pricing-${number}-${place + 1}`
    const range = spanOf(run)
    const separators = boundaryTokensBetween(tokens, range.start, range.end)
    // Undefined for the first run, which has no group before it. Later runs are parted by the
    // tokens between the end of the run before and their own start.
    const previousEnd = runs[place - 1]?.at(-1)?.end
    const clause = createClause({
      clauseId,
      parentScopeId: LINE_LOCAL_PARENT_ID,
      sourceRange: range,
      evidenceTokenIds: idsOf([gameplay, ...run, ...separators, ...groupingContext, pricing.amount, unit, region]),
      residualRelationCandidateTokenIds: idsOf(separators),
      gameplayTokenIds: [gameplay.id],
      selectionTokenIds: idsOf(run),
      pricingBindingIds: [bindingId],
      boundaryEvidence:
        previousEnd === undefined
          ? boundaryFromTokens(number === 1 ? 'parent-start' : 'independent-strong-boundary', [])
          : boundaryFromTokens('shared-child-boundary', boundaryTokensBetween(tokens, previousEnd, range.start)),
      boundaryStrength: number === 1 && place === 0 ? 'weak' : 'strong',
      contextBindingSource: 'explicit-local',
      relationsLinked: true,
    })
    // The price is written once but counts for each group, so every run gets a binding of its own
    // to the same amount. 三中三01.02.03，04.05.06每组10 gives two orders of 10 each.
    const binding = createPricingBinding({
      bindingId,
      kind: 'local-clause',
      targetClauseId: clauseId,
      ...pricing,
      unit,
      sourceRole: 'shared-parent-suffix',
    })
    return { clause, binding }
  })
  return {
    clauses: orders.map(({ clause }) => clause),
    pricingBindings: orders.map(({ binding }) => binding),
    issues: [],
  }
}

function singleOrder(at: NumberedLine, closed: ClosedLine, message: ClauseMessage, build: ClauseBuilders): LineModel {
  const { range, gameplay, groupingContext, pricing, selections, unit, region } = closed
  const business = businessTokens(closed, message)
  const inherited = gameplay && gameplay.start < range.start ? gameplay : undefined
  const isFirst = at.number === 1
  const clause = createClause({
    clauseId: `semantic-line-local-clause-${at.number}`,
    parentScopeId: LINE_LOCAL_PARENT_ID,
    sourceRange: standaloneRange(closed, message, build) ?? orderRange(closed),
    evidenceTokenIds: idsOf([...business, ...groupingContext, pricing.amount, unit, region, inherited]),
    gameplayTokenIds: idsOf([gameplay]),
    selectionTokenIds: idsOf(selections),
    pricingBindingIds: [`semantic-line-local-pricing-${at.number}`],
    boundaryEvidence: isFirst ? boundaryFromTokens('parent-start', []) : lineBoundary(at),
    boundaryStrength: isFirst ? 'weak' : 'strong',
    contextBindingSource: gameplay ? 'explicit-local' : 'none',
    relationsLinked: true,
  })
  // The id has to equal the one listed in pricingBindingIds above, or clause and price lose each
  // other.
  const binding = createPricingBinding({
    bindingId: `semantic-line-local-pricing-${at.number}`,
    kind: 'local-clause',
    targetClauseId: clause.clauseId,
    ...pricing,
    unit,
    sourceRole: 'contextual-terminal-amount',
  })
  return { clauses: [clause], pricingBindings: [binding], issues: [] }
}

/** Whether the selections are groups of the size that the play asks for. */
function isClosedFixedGameplay({ gameplay, selections }: ClosedLine): boolean {
  // Two conditions: the play allows fixed groups, and the number of selections is valid for them.
  // Without a play there is no capability, and the answer is false.
  const capability = executableCapability(gameplay?.normalized)
  if (!capability?.grouping.allowedKinds.includes('fixed-groups')) return false
  return validateSemanticCapabilitySelectionCount(capability, selections.length, 'fixed-groups').ok
}

/** All that says something, and the separators of the list. */
function businessTokens({ range, tokens, selections }: ClosedLine, { terms }: ClauseMessage): Tokens {
  const local = lyingWithin(terms, range.start, range.end)
  const joining = sourceIdsOf(termsOf(local, 'selection.parallel-operator', 'selection.attribute-operator'))
  // Only what lies between the first and the last selection is searched, so separators before or
  // behind the list don't become evidence.
  const list = lyingWithin(tokens, selections[0]?.end ?? 0, selections.at(-1)?.start ?? 0)
  const separators = new Set(list.filter(({ raw }) => ONLY_SEPARATORS.test(raw)))
  // Filtering the tokens, rather than joining the three sources, keeps the evidence in the order
  // of the tokens.
  return tokens.filter((token) => isBusinessToken(token) || joining.has(token.id) || separators.has(token))
}

/**
 * The whole token has to consist of blanks, slashes or soft separators; one other character, as in
 * /好, rules it out.
 */
const ONLY_SEPARATORS = new RegExp(`^(?:[\\s/／]|${SOFT_SEPARATOR_CHARACTER})*$`, 'u')

/** From the first to the last part of the order. A group under its play is only as long as its selections. */
function orderRange(closed: ClosedLine): SourceRange {
  const { range, tokens, gameplay, pricing, selections, unit } = closed
  const [first] = selections
  const last = selections.at(-1)
  if (!first || !last) return range

  const regions = tokenIndex(tokens).ofKind('彩种')
  const isGroup = isClosedFixedGameplay(closed)
  // A play in front of its group is left out of the range: 三中三01.02.03每组10元 gives 01.02.03.
  const opensGroup = isGroup && gameplay !== undefined && gameplay.end <= first.start
  const own = gameplay && gameplay.start >= range.start && !opensGroup ? [gameplay] : []
  // The outermost parts set the ends, whichever way round they stand. In 好 01.02各10元香港 好 the range
  // runs from 01 at 2 to the end of 香港 at 13, and 好 falls away on both sides.
  const { start } = rangeAround([first, pricing.amount, ...regions, ...own])
  const { end } = isGroup ? last : rangeAround([unit ?? pricing.amount, ...selections, ...regions])
  return { start, end }
}

/** The place that the order has when its line is read alone, where that reading is the same. */
function standaloneRange(closed: ClosedLine, message: ClauseMessage, build: ClauseBuilders): SourceRange | undefined {
  const { range, tokens, gameplay, pricing, selections } = closed
  const { amount } = pricing
  const hasOwnGameplay = gameplay !== undefined && gameplay.start >= range.start
  const isPricedLast = amount.start >= (selections.at(-1)?.end ?? 0)
  const hasWordBehind = pricingTerms(message.terms, amount.end, range.end).length > 0
  // Reading the line alone is tried only if it names its own play and has the price behind the
  // selections, or if a pricing term follows the amount. Other lines keep orderRange.
  if (!(hasOwnGameplay && isPricedLast) && !hasWordBehind) return undefined

  const alone = cut({ ...message, tokens }, range)
  // An outcome merged from several source lines is not a line that could be read alone.
  if (ANY_LINE_BREAK.test(alone.sourceText)) return undefined
  // A message of one line would build itself again.
  const isWhole = alone.sourceText.length === message.sourceText.length && alone.tokens.length === message.tokens.length
  // Text and tokens are both compared: a cut of the same length with fewer tokens is a different
  // message and may still be built.
  if (isWhole) return undefined

  const { clauses, pricingBindings, issues } = build.internal(alone)
  const clause = sole(clauses)
  // The nested reading counts as the same if it has one linked clause, one price on the very same
  // amount token and no issue about a core relation. Comparing ids relies on cut leaving the token
  // ids as they are.
  const isSame =
    clause?.relationsLinked === true &&
    sole(pricingBindings)?.amountSourceTokenId === amount.id &&
    !issues.some(({ coreRelationFact }) => coreRelationFact)
  if (!isSame) return undefined
  const { start, end } = clause.sourceRange
  // The cut starts at 0, so its range is moved back into the message. For the second line of
  // 好特码01各10\n好特码02各5, 0 to 7 becomes 9 to 16.
  return { start: start + range.start, end: end + range.start }
}
