/*
 * Cuts the message at its strong boundaries and turns a segment that holds a marked but unowned
 * price into an open clause, with an amount-scope-conflict issue for it. Ownership is gathered
 * once from the clauses and from the prices they share, before the segments are looked at. A model
 * with nothing to add is returned as the same object.
 */
import {
  hasKnowledge,
  hasKnowledgeOf,
  isSelectionToken,
  type SemanticEvidence,
  type Tokens,
} from '../../evidence/evidence-token'
import { isPending } from '../../evidence/token-questions'
import { spanOf } from '../../evidence/token-ranges'
import type { ModelPass } from '../clause-message'
import { createOpenClause, idsOfPrice, issueWithEach, type SemanticClauseScope, withClauses } from '../clause-scope'

/** 各10 alone: a price that no clause owns becomes an open clause. */
export const addUnownedPriceClauses: ModelPass = ({ tokens }, model) => {
  if (model.controlScopes?.length) return model

  const owned = ownedTokenIds(model)
  const added = strongSegments(tokens).flatMap((segment) => {
    if (!isUnownedPrice(segment, owned)) return []
    // Noise stays only while it is pending, and 彩种 tokens go: 新澳, a blank, 02, 各 and 5 leave 02 各
    // 5, so the range starts at 02. The core can't be empty, since an unowned price has an amount.
    const core = segment.filter((token) => (token.kind === '噪声' ? isPending(token) : token.kind !== '彩种'))
    const sourceRange = spanOf(core)
    const clauseId = `semantic-unowned-price-clause:${sourceRange.start}:${sourceRange.end}`
    return createOpenClause(model, clauseId, sourceRange, core)
  })
  return added.length > 0 ? withClauses(model, added, issueWithEach(added, 'amount-scope-conflict')) : model
}

/** A price that stands in no clause is still owned when all who share it are whole. */
function ownedTokenIds({ clauses, pricingBindings }: SemanticClauseScope): ReadonlySet<string> {
  const byId = new Map(clauses.map((clause) => [clause.clauseId, clause]))
  const shared = pricingBindings.filter(
    ({ kind, bindingId, targetChildClauseIds = [] }) =>
      kind === 'shared-parent' &&
      targetChildClauseIds.length > 0 &&
      targetChildClauseIds.every((id) => {
        // An id without a clause gives undefined and fails the test, so one lost child leaves the
        // price unowned.
        const child = byId.get(id)
        return (
          child?.relationsLinked && child.selectionTokenIds.length > 0 && child.pricingBindingIds.includes(bindingId)
        )
      }),
  )
  // Tokens that are merely offered to a clause count as owned too, or the same price would turn up
  // twice.
  return new Set([
    ...clauses.flatMap((clause) => [...clause.evidenceTokenIds, ...(clause.residualRelationCandidateTokenIds ?? [])]),
    ...shared.flatMap(idsOfPrice),
  ])
}

function strongSegments(tokens: Tokens): readonly Tokens[] {
  // Starting with one empty segment gives the first token a place to go. A boundary itself lands
  // in no segment.
  const segments: SemanticEvidence[][] = [[]]
  for (const token of tokens) {
    if (token.kind === '噪声' && hasKnowledge(token, 'ontology.boundary.strong')) segments.push([])
    else segments.at(-1)?.push(token)
  }
  return segments
}

/** A marked price, and nothing in the segment that belongs to a clause. */
function isUnownedPrice(segment: Tokens, owned: ReadonlySet<string>): boolean {
  // One owned amount or selection rules out the whole segment: in 01各10 各5 without a boundary
  // between them, the 10 is owned, so the 5 makes no clause.
  const business = segment.filter((token) => token.kind === '金额' || isSelectionToken(token))
  return (
    business.some(({ kind }) => kind === '金额') &&
    !business.some(({ id }) => owned.has(id)) &&
    segment.some((token) => token.kind === '介词' && tellsPrice(token))
  )
}

const tellsPrice = (token: SemanticEvidence): boolean =>
  hasKnowledgeOf(token, 'pricing.') ||
  hasKnowledgeOf(token, 'ontology.pricing.') ||
  hasKnowledge(token, 'structure.number-amount-pair')
