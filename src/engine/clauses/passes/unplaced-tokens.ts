/*
 * Takes the tokens that still block coverage and aren't explained elsewhere, and finds the clauses
 * near each one. Those are narrowed down to the owners that are really concerned; a token left
 * without owners gets an isolated clause, unless the model has no clauses at all. Each placement
 * adds an issue, and an owner is also offered the token as a residual candidate where an
 * attachment rule allows it. The model passed in isn't changed: the result is a new scope, or the
 * same object if no token needs placing.
 */
import { hasKnowledge, isSelectionToken, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { semanticCoverageBlockingTokens } from '../../evidence/roles/coverage'
import { semanticRoleFreeOpaqueResidualIds } from '../../evidence/roles/role-free-residuals'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { enter, mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { BEHIND_ALL_TEXT, ONLY_INLINE_SPACE, rangeAround } from '../../language/source-text'
import { lyingWithin } from '../clause-message'
import {
  clausesByAmount,
  createBlockingIssue,
  createClause,
  createClauseScope,
  createIsolatedClause,
  createNote,
  namedTokens,
  pricesOf,
  type SemanticClause,
  type SemanticClauseScope,
  type SemanticScopeIssue,
} from '../clause-scope'
import { isStrongBoundary, strongBoundaries } from '../facts/clause-tokens'
import type { CorrectionPass } from '../prefilter/evidence-prefilter'
import {
  boundAmounts,
  hasSelectionPriceGapRelation,
  isClosed,
  isInvalidHeadSiblingOfClosedValidPool,
  isNonCoreLeadingAnnotation,
  isNonCoreTrailingAnnotation,
  isPartedFrom,
  isResolvedSelectionTopology,
  isScopeBoundAmount,
  isTrailingShortControl,
  nearestClauses,
  type PlacingScene,
  readOnlyDeclarationIds,
} from './clause-attachments'
import { freeClauseIds } from './withheld-tokens'

/** Doubtful tokens that no clause owns join one, or stand as clauses of their own. */
export const placeUnownedTokens: CorrectionPass = (filtered, model) => {
  const scene = { model, ...filtered }
  const placements = placeAll(doubtfulTokens(scene), scene)
  // Handing back the same object tells callers that nothing changed.
  if (placements.length === 0) return model

  const candidates = attachmentCandidates(placements, scene)
  // The new clauses are appended before the candidates are given out, so they are served by the
  // same lookup as the old ones.
  const clauses = [...model.clauses, ...placements.flatMap(({ ownClause }) => ownClause ?? [])].map((clause) => {
    const added = candidates.get(clause.clauseId)
    if (!added) return clause
    // The two lists can't overlap, because a token that is already a candidate of some clause was
    // left out as explained.
    const known = clause.residualRelationCandidateTokenIds ?? []
    return createClause({ ...clause, residualRelationCandidateTokenIds: [...known, ...added] })
  })
  return createClauseScope({
    ...model,
    clauses,
    issues: [...model.issues, ...placements.map(issueOf)],
  })
}

/** What keeps a clause from closing, without what is explained already. */
function doubtfulTokens({ message: { tokens }, equivalentPricingEvidenceTokenIds, model }: PlacingScene): Tokens {
  const blocking = semanticCoverageBlockingTokens(tokens)
  if (blocking.length === 0) return []

  const explainedIds = new Set([
    ...equivalentPricingEvidenceTokenIds,
    ...readOnlyDeclarationIds(model),
    ...semanticRoleFreeOpaqueResidualIds(tokens),
    ...model.clauses.flatMap(({ residualRelationCandidateTokenIds = [] }) => residualRelationCandidateTokenIds),
    ...model.clauses.flatMap((clause) => gluedTailIds(tokens, clause)),
  ])
  return blocking.filter(({ id }) => !explainedIds.has(id))
}

/** 二连尾123: each digit is a tail. */
function gluedTailIds(tokens: Tokens, clause: SemanticClause): readonly string[] {
  // Only the first gameplay token decides the family. The pattern below must fit the whole raw
  // text, so 123 counts as glued tails but a single digit doesn't.
  const [gameplay] = namedTokens(tokens, clause.gameplayTokenIds)
  if (resolveSemanticGameplayCapability(gameplay?.normalized)?.family !== 'linked-tail') return []
  return namedTokens(tokens, clause.selectionTokenIds)
    .filter(({ kind, raw }) => (kind === '号码' || kind === '噪声') && /^\d{2,10}$/.test(raw))
    .map(({ id }) => id)
}

/** Where a token was placed. */
interface Placement {
  readonly token: SemanticEvidence
  /** None only when the model has no clauses at all. */
  readonly owners: readonly SemanticClause[]
  /** The clause that was made for the token alone. */
  readonly ownClause: SemanticClause | undefined
  /** It may cancel the order before it. */
  readonly isControl: boolean
}

function placeAll(tokens: Tokens, scene: PlacingScene): readonly Placement[] {
  const { model } = scene
  // One generator serves the whole run, so two tokens that stand alone get different ids, such as
  // -1 and -2.
  const nextId = freeClauseIds(model, 'semantic-diagnostic-clause')
  return mapped(tokens, (token) => {
    const near = clausesNear(token, scene)
    const isControl = near.some((clause) => isTrailingShortControl(token, clause, scene))
    // A possible cancellation gets no owner among the orders, so it ends up in a clause of its own
    // and its issue is charged to that.
    const owners = isControl ? [] : ownersAmong(near, token, scene)
    // Without any clause in the model the token is still reported, only with an empty list of
    // owners.
    if (owners.length > 0 || model.clauses.length === 0) return { token, owners, ownClause: undefined, isControl }

    const { id, start, end } = token
    const ownClause = createIsolatedClause(model, {
      clauseId: nextId(),
      sourceRange: { start, end },
      evidenceTokenIds: [id],
    })
    return { token, owners: [ownClause], ownClause, isControl }
  })
}

/** The clauses that the token prices or touches, or else the nearest one; then those that share their price. */
function clausesNear(token: SemanticEvidence, scene: PlacingScene): readonly SemanticClause[] {
  // The attribute behind a prefix comes first, even if the token lies within another clause.
  // Undefined, not an empty list, lets the search go on to the touching clauses.
  const touched = clauseOfAttributeBehind(token, scene) ?? clausesTouching(token, scene)
  const near = touched.length > 0 ? touched : nearestWithin(token, scene)
  // The siblings by price usually include the near clauses themselves, so the set keeps each
  // clause once.
  return [...new Set([...near, ...pricedAlike(token, near, scene)])]
}

/** 大红波各10 where nobody knows 大: it belongs to the attribute that it touches. */
function clauseOfAttributeBehind(
  token: SemanticEvidence,
  { message: { sourceText, tokens }, model }: PlacingScene,
): readonly SemanticClause[] | undefined {
  if (!hasKnowledge(token, 'ontology.attribute.unresolved-attached-prefix')) return undefined
  const behind = model.clauses.flatMap((clause) => {
    const attributes = namedTokens(tokens, clause.selectionTokenIds).filter(({ kind }) => kind === '属性')
    const { start } = rangeAround(attributes)
    const isBehind = attributes.length > 0 && start >= token.end
    // The text between the two must be inline space only; any word in between means that the
    // prefix doesn't touch this attribute.
    return isBehind && ONLY_INLINE_SPACE.test(sourceText.slice(token.end, start)) ? [{ clause, start }] : []
  })
  // If several clauses qualify, the one whose attributes start first wins.
  const [first] = behind.toSorted((a, b) => a.start - b.start)
  return first && [first.clause]
}

function clausesTouching(token: SemanticEvidence, { model }: PlacingScene): readonly SemanticClause[] {
  const priced = clausesPricedBy(token, model)
  // A price link outranks position, since an amount may lie outside the range of the clause it
  // prices.
  if (priced.length > 0) return priced
  // Ends are exclusive: a token at 4 to 6 doesn't touch a clause at 0 to 4, but it does touch one
  // at 0 to 5.
  return model.clauses.filter(({ sourceRange }) => token.start < sourceRange.end && token.end > sourceRange.start)
}

function clausesPricedBy({ id }: SemanticEvidence, model: SemanticClauseScope): readonly SemanticClause[] {
  if (!boundAmountIds(model).has(id)) return []
  const prices = model.pricingBindings.filter(({ amountSourceTokenId }) => amountSourceTokenId === id)
  // Only the direct target of a binding is matched here, not its child clauses.
  return model.clauses.filter(({ clauseId }) => prices.some(({ targetClauseId }) => targetClauseId === clauseId))
}

const boundAmountIds = oncePer(
  ({ pricingBindings }: SemanticClauseScope): ReadonlySet<string> =>
    new Set(pricingBindings.map(({ amountSourceTokenId }) => amountSourceTokenId)),
)

/** Of two that are equally near, the one behind; but what may be a number or an amount belongs to the first. */
function nearestWithin(token: SemanticEvidence, scene: PlacingScene): readonly SemanticClause[] {
  const nearest = nearestClauses(scene.model, token)
  const following = nearest.find(({ sourceRange }) => sourceRange.start >= token.end)
  // Between two orders 买 goes to the later one, but 5个 between 01 and 02 goes to the earlier, as
  // its 5 may count something there.
  const clause = MAY_COUNT.test(token.raw) ? nearest[0] : (following ?? nearest[0])
  if (!clause) return []

  // Being nearest isn't enough: after 01各10。 the word 每门 is parted from the order and gets a
  // clause of its own, unless it reads as an annotation of that order.
  const mayBelong =
    !isPartedFrom(clause, token, scene.message.tokens) ||
    isNonCoreTrailingAnnotation(token, clause, scene) ||
    isNonCoreLeadingAnnotation(token, clause, scene)
  return mayBelong ? [clause] : []
}

/**
 * The pattern isn't anchored, so one such character anywhere in the token is enough.
 */
const MAY_COUNT = /[0-9零〇一二两三四五六七八九十百千万斤米元]/

/** 买红波，绿波各10, 港要平特蛇鼠各30, 平特蛇鼠各30，不中就算了: a word around orders that share a price belongs to each of them. */
function pricedAlike(
  token: SemanticEvidence,
  near: readonly SemanticClause[],
  scene: PlacingScene,
): readonly SemanticClause[] {
  const { message, model } = scene
  if (token.kind !== '噪声') return []
  const prices = near.flatMap((clause) => pricesOf(model, clause))
  // Clauses are siblings when a price of theirs comes from the same amount token; the near clause
  // is normally among them.
  const siblings = [...new Set(prices.flatMap((price) => clausesByAmount(model).get(price.amountSourceTokenId) ?? []))]
  if (siblings.length < 2) return []
  // A word behind the price of every sibling concerns them all, so what lies between needs no
  // check.
  if (siblings.every((clause) => standsBehindPrices(token, clause, scene))) return siblings

  const pool = rangeAround(siblings.flatMap((clause) => namedTokens(message.tokens, clause.selectionTokenIds)))
  // Before the first selection only plays may stand, and from there on only selections; noise is
  // fine in both places unless it is a strong boundary. In 买红波，绿波各10 the token 买 is followed by
  // 红波, a comma and 绿波, so both clauses own it. An amount on the way would show that another order
  // lies between.
  const isOnePool = lyingWithin(message.tokens, token.end, pool.end).every(
    (other) =>
      (other.start < pool.start ? other.kind === '玩法' : isSelectionToken(other)) ||
      (other.kind === '噪声' && !isStrongBoundary(other)),
  )
  return token.end <= pool.start && isOnePool ? siblings : []
}

/** Those of the near clauses that really are concerned. */
function ownersAmong(
  near: readonly SemanticClause[],
  token: SemanticEvidence,
  scene: PlacingScene,
): readonly SemanticClause[] {
  const headPools = near.filter((clause) => isInvalidHeadSiblingOfClosedValidPool(token, clause, scene))
  if (headPools.length > 0) return headPools
  // An amount that prices a clause stays with it and must not reach the test for leftovers below.
  if (clausesPricedBy(token, scene.model).length > 0) return near

  const isOperand = hasKnowledge(token, 'ontology.amount.unresolved-operand')
  // An unresolved operand can't belong to an order that starts afresh after it, so such clauses
  // are dropped before the rest are judged.
  const reached = isOperand ? near.filter((clause) => !opensBehindBoundary(token, clause, scene)) : near
  // A number behind complete orders is left over: in 01各10 5个 it stands alone, but in 01 5个 各10 it
  // stays with the order. A word without a number, like 每门, stays as well. \p{N} doesn't match 五,
  // though MAY_COUNT does. If no clause was reached, every is true and the result is empty either
  // way.
  const isLeftOver =
    (isOperand || /\p{N}/u.test(token.raw)) && reached.every((clause) => standsBehindPrices(token, clause, scene))
  return isLeftOver ? [] : reached
}

/** The clause begins anew behind the token, with a play of its own. */
function opensBehindBoundary(
  token: SemanticEvidence,
  clause: SemanticClause,
  { message: { tokens } }: PlacingScene,
): boolean {
  if (!isClosed(clause)) return false
  const { start } = rangeAround(namedTokens(tokens, clause.selectionTokenIds))
  // Both a play of the clause and a strong boundary must lie between the token and the first
  // selection. A clause without selections has no such point to measure to, hence the first
  // condition.
  return (
    start !== BEHIND_ALL_TEXT &&
    lyingWithin(namedTokens(tokens, clause.gameplayTokenIds), token.end, start).length > 0 &&
    lyingWithin(strongBoundaries(tokens), token.end, start).length > 0
  )
}

/** The clause was complete before the token. */
function standsBehindPrices(token: SemanticEvidence, clause: SemanticClause, scene: PlacingScene): boolean {
  // A closed clause without bound amounts also counts as complete, since every holds for an empty
  // list. Otherwise the token must start at or after the end of the last amount: one that starts
  // at 5 is behind an amount that ends at 5.
  const amounts = boundAmounts(clause, scene)
  return (
    isClosed(clause) && !clause.selectionTokenIds.includes(token.id) && amounts.every(({ end }) => token.start >= end)
  )
}

/** By clause, the tokens that may still prove to belong to it. */
function attachmentCandidates(
  placements: readonly Placement[],
  scene: PlacingScene,
): ReadonlyMap<string, readonly string[]> {
  const candidates = new Map<string, string[]>()
  for (const { token, owners } of placements) {
    // This depends on the token alone and holds for all its owners, so it is asked once, outside
    // the inner loop.
    const isBetweenSelections = isResolvedSelectionTopology(token, scene)
    const priced = clausesPricedBy(token, scene.model)
    for (const clause of owners) {
      const mayBelong =
        isBetweenSelections ||
        priced.includes(clause) ||
        ATTACHMENTS.some((belongsTo) => belongsTo(token, clause, scene))
      // An owner that fails all the tests is still named in the issue; it just isn't offered the
      // token.
      if (mayBelong) enter(candidates, clause.clauseId, token.id)
    }
  }
  return candidates
}

/**
 * One rule that holds is enough, so their order doesn't affect the result.
 */
const ATTACHMENTS = [
  isScopeBoundAmount,
  isNonCoreTrailingAnnotation,
  isNonCoreLeadingAnnotation,
  hasSelectionPriceGapRelation,
]

/**
 * A possible cancellation blocks its own clause and asks for confirmation by hand; other tokens
 * leave a note that names their owners, which may be none.
 */
const issueOf = ({ token, owners, isControl }: Placement): SemanticScopeIssue =>
  isControl
    ? createBlockingIssue('cancellation-requires-manual-confirmation', [token.id], owners)
    : createNote(
        'unknown-business-surface',
        [token.id],
        owners.map(({ clauseId }) => clauseId),
      )
