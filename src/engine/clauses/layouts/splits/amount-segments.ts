/*
 * Turns a message of several priced lists into one scope. The message is split at its amounts, the
 * segments are built in order because each build hands a context to the next, and each model then
 * moves to its place under one common parent with new ids. Regions are settled in two steps that
 * must keep their order: a segment first claims the region behind its own price, and only in the
 * merged scope can that region spread back to earlier lists. If the split or a single segment
 * fails, there is no scope at all.
 */
import { idsOf, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { LINE_BREAK_CHARACTER } from '../../../language/source-text'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import {
  createClause,
  createClauseScope,
  namedTokens,
  pricesOf,
  type SemanticClause,
  type SemanticClauseScope,
} from '../../clause-scope'
import { sole } from '../../facts/clause-primitives'
import { boundaryFromTokens } from '../../facts/clause-tokens'
import { adoptNestedModel } from '../../nested-models'
import { buildAmountSegment, FIRST_SEGMENT } from './segment-build'
import {
  type AmountSegment,
  amountSegments,
  isPunctuationGap,
  opensRegion,
  type SegmentedMessage,
} from './segment-handoffs'

/** 01.02各10, then 03.04各20: every amount closes a segment that stands on its own. */
export const independentlyClosedAmountSegmentsScope: ClauseRecogniser = (message, build) => {
  const split = amountSegments(message)
  const models = split && buildSegments(split, build)
  if (!models || models.some(({ sharedParent }) => sharedParent)) return undefined
  // A scope has room for one parentGrouping, and the find below would silently drop a second one.
  if (models.filter(({ parentGrouping }) => parentGrouping).length > 1) return undefined

  const parts = models.flatMap((model, place) => {
    const segment = split.segments[place]
    return segment ? [placedSegment(message, segment, model, place)] : []
  })
  const merged = createClauseScope({
    parentScopeId: PARENT_ID,
    clauses: parts.flatMap(({ clauses }) => clauses),
    pricingBindings: parts.flatMap(({ pricingBindings }) => pricingBindings),
    parentGrouping: parts.find(({ parentGrouping }) => parentGrouping)?.parentGrouping,
    issues: parts.flatMap(({ issues }) => issues),
  })
  return createClauseScope({ ...merged, clauses: withSpreadRegions(message, merged) })
}

const PARENT_ID = 'semantic-amount-segment-parent-1'

/** The model of each segment; nothing when one of them does not close. */
function buildSegments(split: SegmentedMessage, build: ClauseBuilders): readonly SemanticClauseScope[] | undefined {
  const models: SemanticClauseScope[] = []
  let context = FIRST_SEGMENT
  for (const place of split.segments.keys()) {
    const built = buildAmountSegment(split, build, place, context)
    if (!built) return undefined
    models.push(built.model)
    context = built.context
  }
  return models
}

/** The model of a segment at its place in the message. */
function placedSegment(
  message: ClauseMessage,
  segment: AmountSegment,
  model: SemanticClauseScope,
  place: number,
): SemanticClauseScope {
  // The segment number goes into clause, pricing and grouping ids, so equal ids in two nested
  // models do not clash after the merge.
  const family = `semantic-amount-segment-${place + 1}`
  const { boundaryTokens } = segment
  const placed = adoptNestedModel(withoutParentPrices(model), {
    offset: segment.start,
    parentScopeId: PARENT_ID,
    clauseId: (_, index) => `${family}-clause-${index + 1}`,
    bindingId: (_, index) => `${family}-pricing-${index + 1}`,
    groupingId: (id) => `${family}-${id}`,
    strongBoundary: place > 0 ? boundaryFromTokens('independent-strong-boundary', boundaryTokens) : undefined,
  })

  const region = closingRegion(message, segment)
  const clauses = placed.clauses.map((clause, index) => {
    // An open clause, or one with several prices, leaves the region unowned.
    const ownsRegion = region && clause.relationsLinked && clause.pricingBindingIds.length === 1
    // What parts the segment from the one before it is recorded once, on the first clause, even
    // when the segment has several.
    const residuals = index === 0 ? idsOf(boundaryTokens) : []
    // Both lists are taken out of members because members is spread last below and would otherwise
    // overwrite the new values.
    const { ownedPostfixRegionTokenIds: regionIds, residualRelationCandidateTokenIds: candidates, ...members } = clause
    return createClause({
      ownedPostfixRegionTokenIds: ownsRegion ? [...(regionIds ?? []), region.id] : regionIds,
      residualRelationCandidateTokenIds: residuals.length > 0 ? [...(candidates ?? []), ...residuals] : candidates,
      ...members,
    })
  })
  return createClauseScope({ ...placed, clauses })
}

/** A price that clauses share names them; the parent that it named has gone with the segment. */
function withoutParentPrices(model: SemanticClauseScope): SemanticClauseScope {
  const pricingBindings = model.pricingBindings.map((binding) => {
    const { targetClauseId = '', ...untargeted } = binding
    return model.childScopeIds.includes(targetClauseId) ? binding : untargeted
  })
  return createClauseScope({ ...model, pricingBindings })
}

/** 01.02各10，老澳: the only region of the segment, behind its price and on the same line. */
function closingRegion(message: ClauseMessage, { start, end, amount }: AmountSegment): SemanticEvidence | undefined {
  const { sourceText, tokens } = message
  const region = sole(lyingWithin(tokenIndex(tokens).ofKind('彩种'), start, end))
  if (!region || region.start < amount.end || region.line !== amount.line || opensRegion(message, region)) {
    return undefined
  }
  const tail = sourceText.slice(region.end, end)
  // In 02各20，老澳 only a comma stands between amount and region and nothing follows, so 老澳 closes
  // the list. In 02各20。老澳 the full stop starts a new sentence and the region is not claimed.
  const isClosing =
    !NEW_SENTENCE.test(sourceText.slice(amount.end, region.start)) && !/[:：]/.test(tail) && isPunctuationGap(tail)
  return isClosing ? region : undefined
}

const NEW_SENTENCE = new RegExp(`[。；;:]|${LINE_BREAK_CHARACTER}`, 'u')

/** 01各10，02各20，老澳: the region holds for the lists of the same play directly before it, too. */
function withSpreadRegions(message: ClauseMessage, model: SemanticClauseScope): readonly SemanticClause[] {
  const clauses: SemanticClause[] = []
  // Working from the back means that next already has any region it took over, so in three joined
  // lists 老澳 passes from the third to the second and on to the first. From the front it would
  // reach only the direct neighbour.
  for (const clause of model.clauses.toReversed()) {
    const [next] = clauses
    const regionIds = next?.ownedPostfixRegionTokenIds
    const takesRegion = next && regionIds?.length === 1 && isJoined(message, model, clause, next)
    clauses.unshift(takesRegion ? createClause({ ...clause, ownedPostfixRegionTokenIds: regionIds }) : clause)
  }
  return clauses
}

/** Lists of one play, with nothing but commas between them, and the first without a region of its own. */
function isJoined(
  message: ClauseMessage,
  model: SemanticClauseScope,
  clause: SemanticClause,
  next: SemanticClause,
): boolean {
  const { sourceText, tokens } = message
  const gameplay = numberRunGameplay(message, model, clause)
  const [price] = pricesOf(model, clause)
  const priceIds = [price?.amountSourceTokenId, price?.unitSourceTokenId].flatMap((id) => id ?? [])
  // The gap starts behind the clause or its amount and unit, whichever ends last, so that price
  // text is not mistaken for something between the lists. In 01各10，02各20 that end is 5 and the
  // next clause starts at 6, which leaves just the comma.
  const end = namedTokens(tokens, priceIds).reduce(
    (latest, token) => Math.max(latest, token.end),
    clause.sourceRange.end,
  )
  const { start } = next.sourceRange
  // Two undefined plays must not count as equal, hence the first test. The whitespace in the
  // pattern includes line breaks, so lists on separate lines can be joined, while a full stop
  // parts them.
  return (
    gameplay !== undefined &&
    gameplay === numberRunGameplay(message, model, next) &&
    !clause.ownedPostfixRegionTokenIds?.length &&
    lyingWithin(tokenIndex(tokens).ofKind('彩种'), clause.sourceRange.start, start).length === 0 &&
    /^[\s,，、]*$/.test(sourceText.slice(end, start))
  )
}

/** The play of a clause that prices each of its numbers; numbers without a play are 号码. */
function numberRunGameplay(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  clause: SemanticClause,
): string | undefined {
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  // An open clause, a second price, another basis or a selection of another kind ends the run. In
  // 鼠各10，01各20，老澳 the region therefore stays with the second list.
  const isNumberRun =
    clause.relationsLinked &&
    sole(clause.pricingBindingIds) !== undefined &&
    pricesOf(model, clause)[0]?.basis === 'per-selection' &&
    selections.length > 0 &&
    selections.every(({ kind }) => kind === '号码')
  if (!isNumberRun || clause.gameplayTokenIds.length > 1) return undefined

  const [gameplay] = namedTokens(tokens, clause.gameplayTokenIds)
  // This shared value makes two runs without a play compare equal in isJoined.
  if (!gameplay) return '号码'
  const { grouping, selection, pricing, canonicalGameplay } =
    resolveSemanticGameplayCapability(gameplay.normalized) ?? {}
  // A play without a known capability leaves these members undefined, so it fails here and its
  // clause neither passes a region on nor receives one. Comparing by canonicalGameplay lets
  // different wordings of one play match.
  const isList =
    grouping?.defaultKind === 'single-selection-list' &&
    selection?.acceptedKinds.includes('number') &&
    pricing?.defaultBasis === 'per-selection'
  return isList ? canonicalGameplay : undefined
}
