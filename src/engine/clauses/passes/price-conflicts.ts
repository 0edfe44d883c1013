/*
 * Handles prices that do not fit what they stand with. The first pass finds clauses with a number
 * combination whose text asks a price for each number. It blocks them, unlinks their relations and
 * sets their price bindings to the per-selection basis. The second pass cuts the tokens at strong
 * boundaries and turns each segment with a marked price that nobody owns into an open clause with
 * a blocking issue. Both hand back the very same model when they find nothing to change.
 */
import {
  hasKnowledge,
  hasKnowledgeOf,
  idsOf,
  isSelectionToken,
  type SemanticEvidence,
} from '../../evidence/evidence-token'
import {
  isSemanticExplicitPerNumberPricingSurface,
  semanticPricingTokenIdentity,
} from '../../evidence/roles/per-number-pricing'
import { isPending, isSystemMark } from '../../evidence/token-questions'
import { spanOf } from '../../evidence/token-ranges'
import type { ClauseMessage, ModelPass } from '../clause-message'
import {
  createBlockingIssue,
  createOpenClause,
  idsOfPrice,
  namedTokens,
  type SemanticClause,
  type SemanticClauseScope,
  withClauses,
} from '../clause-scope'
import { numberCombinationOf } from './clause-normalisation'

/** 三中三 01.02.03每个号10: a price for each number under a play that has none. */
export const markPricingTargetConflicts: ModelPass = (message, model) => {
  // Keyed by the clause object itself, so the lookups below work only with the objects of this
  // model's clauses and not with copies.
  const conflicts = new Map<SemanticClause, readonly SemanticEvidence[]>()
  for (const clause of model.clauses) {
    const markers = misdirectedMarkers(message, clause)
    if (markers.length > 0) conflicts.set(clause, markers)
  }
  if (conflicts.size === 0) return model

  // A binding may be listed by several clauses. It is rewritten once by its id, so a clause
  // without a conflict that shares it sees the new basis too.
  const bindingIds = new Set([...conflicts.keys()].flatMap(({ pricingBindingIds }) => pricingBindingIds))
  const issues = [...conflicts].map(([{ clauseId, selectionTokenIds, gameplayTokenIds }, markers]) =>
    createBlockingIssue(
      'pricing-basis-conflict',
      [...selectionTokenIds, ...gameplayTokenIds, ...idsOf(markers)],
      [clauseId],
    ),
  )
  // With two or more children under one parent the ranges stay as they are. Otherwise the range
  // shrinks to what the clause itself has written.
  const keepsRanges = (model.parentGrouping?.childClauseIds.length ?? 0) > 1
  return {
    ...model,
    clauses: model.clauses.map((clause) => {
      if (!conflicts.has(clause)) return clause
      const sourceRange = keepsRanges ? clause.sourceRange : writtenRange(message, clause)
      return { ...clause, sourceRange, relationsLinked: false }
    }),
    pricingBindings: model.pricingBindings.map((binding) =>
      bindingIds.has(binding.bindingId) ? { ...binding, basis: 'per-selection' } : binding,
    ),
    issues: [...model.issues, ...issues],
  }
}

/** The words that ask a price for each number where the play has no such price. */
function misdirectedMarkers(message: ClauseMessage, clause: SemanticClause): readonly SemanticEvidence[] {
  // Without a number combination or without selected numbers there is nothing that the marker
  // could contradict.
  if (!numberCombinationOf(message, clause) || clause.selectionTokenIds.length === 0) return []

  const local = namedTokens(message.tokens, clause.evidenceTokenIds)
  const markers = local.filter(asksPriceForEachNumber)
  if (markers.length === 0) return []

  // Under a system mark 每个 counts the combinations, so it is no conflict. A marker that names the
  // number, such as 每个号, remains one.
  const isSystem = local.some(isSystemMark)
  return markers.filter((marker) => !(isSystem && isEachItem(marker)))
}

/**
 * The wording is tried as written and by its pricing identity, and one match is enough. A word
 * known as a distributive quantity is exempt unless its text holds 数, 号 or 码.
 */
function asksPriceForEachNumber(token: SemanticEvidence): boolean {
  if (token.kind !== '介词') return false
  const isExplicit = [token.raw, semanticPricingTokenIdentity(token)].some(isSemanticExplicitPerNumberPricingSurface)
  const isQuantity = hasKnowledge(token, 'ontology.pricing.distributive-quantity') && !/[数号码]/.test(token.raw)
  return isExplicit && !isQuantity
}

/** 复式…每个10: each combination. */
const isEachItem = (marker: SemanticEvidence): boolean =>
  hasKnowledge(marker, 'ontology.pricing.per-selection') && /^[各每][一1]?个$/.test(marker.raw)

/** From the first to the last token of the clause, without a heading that it only inherits. */
function writtenRange({ tokens }: ClauseMessage, clause: SemanticClause): SemanticClause['sourceRange'] {
  const { evidenceTokenIds, gameplayTokenIds, contextBindingSource } = clause
  // An inherited play may stand far above the clause. Counting it would stretch the range over
  // text that belongs to others.
  const heading = new Set(contextBindingSource === 'inherited-parent' ? gameplayTokenIds : [])
  const written = namedTokens(tokens, evidenceTokenIds).filter(({ id }) => !heading.has(id))
  return spanOf(written.toSorted((a, b) => a.start - b.start))
}

/** 各10 alone: a price that no clause owns becomes an open clause. */
export const addUnownedPriceClauses: ModelPass = ({ tokens }, model) => {
  // A model with control scopes is left alone entirely.
  if (model.controlScopes?.length) return model

  const owned = ownedTokenIds(model)
  const added = strongSegments(tokens).flatMap((segment) => {
    if (!isUnownedPrice(segment, owned)) return []
    // Regions and settled noise do not count, while pending noise stays so that unknown words
    // remain in the evidence of the new clause.
    const core = segment.filter((token) => (token.kind === '噪声' ? isPending(token) : token.kind !== '彩种'))
    const sourceRange = spanOf(core)
    // Segments do not overlap, so their offsets make distinct ids: 各10 at the start of the text
    // gives the suffix 0:3.
    const clauseId = `semantic-unowned-price-clause:${sourceRange.start}:${sourceRange.end}`
    return createOpenClause(model, clauseId, sourceRange, core)
  })
  if (added.length === 0) return model

  const issues = added.map(({ clauseId, evidenceTokenIds }) =>
    createBlockingIssue('amount-scope-conflict', evidenceTokenIds, [clauseId]),
  )
  return withClauses(model, added, issues)
}

/** A price that stands in no clause is still owned when all who share it are whole. */
function ownedTokenIds({ clauses, pricingBindings }: SemanticClauseScope): ReadonlySet<string> {
  const byId = new Map(clauses.map((clause) => [clause.clauseId, clause]))
  const shared = pricingBindings.filter(
    ({ kind, bindingId, targetChildClauseIds = [] }) =>
      kind === 'shared-parent' &&
      targetChildClauseIds.length > 0 &&
      targetChildClauseIds.every((id) => {
        // One child that is missing, unlinked, without selections or not bound to this price is
        // enough to leave the shared price unowned, unless a clause lists its tokens itself.
        const child = byId.get(id)
        return (
          child?.relationsLinked && child.selectionTokenIds.length > 0 && child.pricingBindingIds.includes(bindingId)
        )
      }),
  )
  return new Set([
    ...clauses.flatMap((clause) => [...clause.evidenceTokenIds, ...(clause.residualRelationCandidateTokenIds ?? [])]),
    ...shared.flatMap(idsOfPrice),
  ])
}

function strongSegments(tokens: readonly SemanticEvidence[]): readonly (readonly SemanticEvidence[])[] {
  // The list starts with one empty segment, so there is always a last one to push to. The boundary
  // token goes into no segment, and two boundaries in a row leave an empty one that isUnownedPrice
  // rejects.
  const segments: SemanticEvidence[][] = [[]]
  for (const token of tokens) {
    if (token.kind === '噪声' && hasKnowledge(token, 'ontology.boundary.strong')) segments.push([])
    else segments.at(-1)?.push(token)
  }
  return segments
}

/** A marked price, and nothing in the segment that belongs to a clause. */
function isUnownedPrice(segment: readonly SemanticEvidence[], owned: ReadonlySet<string>): boolean {
  // Only amounts and selections are checked for an owner. 各10 passes, a bare 10 fails for want of
  // a pricing word, and 01各10 fails as soon as the 01 or the 10 is owned.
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
