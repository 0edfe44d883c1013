import { isSelectionToken, type Tokens } from '../evidence/evidence-token'
import { isPositiveAmount } from '../evidence/token-questions'
import { mapped } from '../language/lists'
import type { ClauseMessage } from './clause-message'
import {
  type ClauseBoundaryEvidence,
  createClauseScope,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
} from './clause-scope'
import { selectionTokens } from './facts/message-facts'

/** How the caller of a nested build names what comes back. */
export interface NestedModelFrame {
  /** Where the stretch begins in the message of the caller. */
  readonly offset: number
  readonly parentScopeId: string
  /** By the id that the nested build gave, and the place in its list. */
  clauseId(nestedId: string, index: number): string
  bindingId(nestedId: string, index: number): string
  /** What parts the stretch from the text before it, where its first clause must not touch that text. */
  readonly strongBoundary?: ClauseBoundaryEvidence | undefined
}

/**
 * The answer of a nested build under the ids and offsets of its caller. Ids that it does not know stay. Its shared
 * parent, its grouping and its controls stay behind: they say something of the stretch as a whole.
 */
export function adoptNestedModel(model: SemanticClauseScope, frame: NestedModelFrame): SemanticClauseScope {
  const { offset, parentScopeId } = frame
  const newClauseId = renaming(
    mapped(model.clauses, ({ clauseId }) => clauseId),
    frame.clauseId,
  )
  const newBindingId = renaming(
    mapped(model.pricingBindings, ({ bindingId }) => bindingId),
    frame.bindingId,
  )

  const adoptClause = (clause: SemanticClause, index: number): SemanticClause => {
    const opening = index === 0 ? frame.strongBoundary : undefined
    return {
      ...clause,
      clauseId: newClauseId(clause.clauseId),
      parentScopeId,
      sourceRange: { start: clause.sourceRange.start + offset, end: clause.sourceRange.end + offset },
      pricingBindingIds: mapped(clause.pricingBindingIds, newBindingId),
      ...(opening && { boundaryEvidence: opening, boundaryStrength: 'strong' }),
    }
  }
  const adoptBinding = (binding: ScopePricingBinding): ScopePricingBinding => {
    const { targetClauseId, targetChildClauseIds } = binding
    return {
      ...binding,
      bindingId: newBindingId(binding.bindingId),
      ...(targetClauseId !== undefined && { targetClauseId: newClauseId(targetClauseId) }),
      ...(targetChildClauseIds && { targetChildClauseIds: targetChildClauseIds.map(newClauseId) }),
    }
  }

  return createClauseScope({
    parentScopeId,
    clauses: mapped(model.clauses, adoptClause),
    pricingBindings: mapped(model.pricingBindings, adoptBinding),
    issues: mapped(model.issues, (issue) => ({ ...issue, clauseIds: issue.clauseIds.map(newClauseId) })),
  })
}

/** Whether the model leaves nothing open: whoever takes a nested answer as it is asks this first. */
export function isClosedModel({ tokens }: ClauseMessage, model: SemanticClauseScope): boolean {
  const { clauses, pricingBindings, issues } = model
  if (clauses.length === 0 || !clauses.every(({ relationsLinked }) => relationsLinked)) return false
  if (issues.some(({ coreRelationFact }) => coreRelationFact)) return false

  const selected = new Set(clauses.flatMap(({ selectionTokenIds }) => selectionTokenIds))
  const priced = new Set(pricingBindings.map(({ amountSourceTokenId }) => amountSourceTokenId))
  return tokens.every((token) => {
    if (isSelectionToken(token)) return selected.has(token.id)
    return !isPositiveAmount(token) || priced.has(token.id)
  })
}

/** Selections that no clause holds and that are no amount either. */
export function unplacedSelections(message: ClauseMessage, { clauses, pricingBindings }: SemanticClauseScope): Tokens {
  const placed = new Set([
    ...clauses.flatMap(({ selectionTokenIds }) => selectionTokenIds),
    ...pricingBindings.map(({ amountSourceTokenId }) => amountSourceTokenId),
  ])
  return selectionTokens(message).filter(({ id }) => !placed.has(id))
}

function renaming(ids: readonly string[], newId: (id: string, index: number) => string): (id: string) => string {
  const newIds = new Map(ids.map((id, index) => [id, newId(id, index)]))
  return (id) => newIds.get(id) ?? id
}
