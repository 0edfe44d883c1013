/*
 * Reduces a built segment to three flags, each worked out independently of the others. The amount
 * conflict is read from the segment's tokens and the issues of its model, while the two block
 * flags need a closed segment without a shared parent and then test every clause. The drag check
 * relies on the capability of the segment, whereas the group check resolves the play of each
 * clause anew. A price counts in both only if it is the single one of its clause and above zero.
 */
import { hasKnowledge, type SemanticEvidence } from '../../../evidence/evidence-token'
import {
  isSemanticExplicitPerNumberPricingSurface,
  semanticPricingTokenIdentity,
} from '../../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct } from '../../../evidence/token-questions'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import {
  resolveSemanticGameplayCapability,
  validateSemanticCapabilitySelectionCount,
} from '../../../gameplay/gameplay-capabilities'
import { resolveSemanticBankerDragFacts } from '../../../terms/banker-drag-facts'
import type { ClauseMessage } from '../../clause-message'
import {
  namedTokens,
  pricesOf,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
  termsOfClause,
} from '../../clause-scope'
import { isDrawNumber, sole } from '../../facts/clause-primitives'
import { amountTokens, selectionTokens } from '../../facts/message-facts'
import { isWholeNumberGroup } from '../line-local/business-lines'
import { systemTerms, termsOf } from '../pools/shared-system-pool'
import { isGroupingTerm } from './segment-handoffs'

/** What a segment leaves behind: by it the next one knows whether a plain list of numbers stands on its own. */
export interface PrecedingSegment {
  /**
   * Does not depend on isClosed or isLast, so an open segment can set it as well.
   */
  readonly precedingFixedNumberAmountConflict: boolean
  readonly precedingNumberDragBlockClosed: boolean
  /**
   * Unlike the drag flag, this one may also be set for the last segment.
   */
  readonly precedingFixedNumberBlockClosed: boolean
}

export const NO_PRECEDING_SEGMENT: PrecedingSegment = {
  precedingFixedNumberAmountConflict: false,
  precedingNumberDragBlockClosed: false,
  precedingFixedNumberBlockClosed: false,
}

/** A segment that has been built and judged. */
export interface JudgedSegment {
  /** Of which it is a part. */
  readonly message: ClauseMessage
  /** The segment as a message of its own. */
  readonly local: ClauseMessage
  readonly model: SemanticClauseScope
  /** What the play takes that is in force at its end. */
  readonly capability: GameplayCapability | undefined
  readonly isLast: boolean
  readonly isClosed: boolean
}

export function precedingSegment(segment: JudgedSegment): PrecedingSegment {
  return {
    precedingFixedNumberAmountConflict: isGroupWithTwoAmounts(segment),
    precedingNumberDragBlockClosed: isNumberDragBlock(segment),
    precedingFixedNumberBlockClosed: areNumberGroups(segment),
  }
}

/** 三中三01.02.03每组10 20 */
const isGroupWithTwoAmounts = ({ local, model, capability }: JudgedSegment): boolean =>
  isWholeNumberGroup(capability, selectionTokens(local)) &&
  model.issues.some(({ code }) => code === 'amount-scope-conflict') &&
  amountTokens(local).some((token) => hasKnowledge(token, 'ontology.amount.competing-unpriced-followup'))

/** 二中二01拖02.03每组10 */
function isNumberDragBlock(segment: JudgedSegment): boolean {
  const { local, model, capability, isLast, isClosed } = segment
  // The family test also narrows `capability`, which isNumberDrag needs as a defined value. The
  // price may have any basis here, as long as it is the clause's only one and positive. With no
  // clauses `every` holds, and the conditions before it decide alone.
  return (
    !isLast &&
    isClosed &&
    !model.sharedParent &&
    capability?.family === 'number-combination' &&
    termsOf(local.terms, 'grouping.drag-boundary').length > 0 &&
    !hasPerNumberMarker(local) &&
    model.clauses.every((clause) => onlyPrice(model, clause) && isNumberDrag(local, clause, capability))
  )
}

function isNumberDrag(local: ClauseMessage, clause: SemanticClause, capability: GameplayCapability): boolean {
  // Pool facts settle the question where the clause has them, and the banker and drag resolver is
  // then not consulted.
  const { poolCombinationFacts: pools } = clause
  if (pools) {
    const { kind, reasonCodes } = pools.facts
    // The pool must have been read for the very play in force and without a single reason code;
    // one of another play does not count.
    return pools.gameplay === capability.canonicalGameplay && kind === 'number' && reasonCodes.length === 0
  }
  // Tokens and selections are narrowed to those the clause owns, so numbers of a neighbouring
  // clause cannot slip into its banker or drag side.
  const ownedIds = new Set(clause.evidenceTokenIds)
  const selectedIds = new Set(clause.selectionTokenIds)
  const facts = resolveSemanticBankerDragFacts(
    local.tokens.filter(({ id }) => ownedIds.has(id)),
    selectionTokens(local).filter(({ id }) => selectedIds.has(id)),
    termsOfClause(local.terms, clause),
    capability,
  )
  // Finding a group is not enough: one that comes with a reason code is rejected.
  return facts.bankerDragGroup !== undefined && facts.bankerDragReasonCodes.length === 0
}

/** 三中三01.02.03每组10: every clause is one group, or one pool under 复式, with its price. */
function areNumberGroups(segment: JudgedSegment): boolean {
  const { message, local, model, isClosed } = segment
  // Decided once for the segment, then applied to every clause, where it picks both the count rule
  // and the expected price basis.
  const isSystem = systemTerms(local).length > 0
  // Comparing the counts rejects grouping words other than system terms: without any it is 0
  // against 0, but a 拖 beside one 复 makes 2 against 1. A parent grouping is accepted only together
  // with a system term.
  return (
    isClosed &&
    !model.sharedParent &&
    (!model.parentGrouping || isSystem) &&
    local.terms.filter(isGroupingTerm).length === systemTerms(local).length &&
    !hasPerNumberMarker(local) &&
    model.clauses.every((clause) => isPricedNumberGroup(message, model, clause, isSystem))
  )
}

function isPricedNumberGroup(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  clause: SemanticClause,
  isSystem: boolean,
): boolean {
  // Ids are looked up in the whole message, so a play or number that lies outside the segment is
  // still found. Only the first play token of the clause is used.
  const [gameplay] = namedTokens(tokens, clause.gameplayTokenIds)
  const capability = resolveSemanticGameplayCapability(gameplay?.normalized)
  if (capability?.family !== 'number-combination') return false

  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const groupingKind = isSystem ? 'system-combination' : 'fixed-groups'
  // For 三中三 with 01, 02, 03 and no 复, three numbers must suit fixed groups and the price must be
  // per source group. With 复 and 04 added, the four are checked as a system combination, priced
  // per generated combination. A missing, second or zero price makes onlyPrice undefined, which
  // equals neither basis.
  return (
    areDrawNumbers(selections) &&
    areDistinct(selections) &&
    validateSemanticCapabilitySelectionCount(capability, selections.length, groupingKind).ok &&
    onlyPrice(model, clause)?.basis === (isSystem ? 'per-generated-combination' : 'per-source-group')
  )
}

// What the judgement of a segment asks, too.

/** 每个号: the price is meant for each number. */
export const hasPerNumberMarker = ({ tokens }: ClauseMessage): boolean =>
  tokenIndex(tokens)
    .ofKind('介词')
    .some((token) => [token.raw, semanticPricingTokenIdentity(token)].some(isSemanticExplicitPerNumberPricingSurface))

/**
 * An empty list passes, so a caller that needs numbers has to check the count as well.
 */
export const areDrawNumbers = (selections: readonly SemanticEvidence[]): boolean =>
  selections.every((token) => token.kind === '号码' && isDrawNumber(token))

/** The only price of a model, if it is one. */
export const solePrice = ({ pricingBindings }: SemanticClauseScope): ScopePricingBinding | undefined =>
  ifPositive(sole(pricingBindings))

/** The only price that the clause lists, if it is one. */
const onlyPrice = (model: SemanticClauseScope, clause: SemanticClause): ScopePricingBinding | undefined =>
  clause.pricingBindingIds.length === 1 ? ifPositive(sole(pricesOf(model, clause))) : undefined

/**
 * An amount of 0 is treated like no price at all, for solePrice and onlyPrice alike.
 */
const ifPositive = (price: ScopePricingBinding | undefined): ScopePricingBinding | undefined =>
  price && price.amount > 0 ? price : undefined
