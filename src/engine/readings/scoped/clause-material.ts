import {
  idsOfPrice,
  namedTokens,
  type PublishedClauseScope,
  pricesOf,
  type ScopePricingBinding,
  type SemanticClause,
} from '../../clauses/clause-scope'
import {
  createEvidenceToken,
  isSelectionToken,
  type SemanticEvidence,
  type Tokens,
} from '../../evidence/evidence-token'
import { projectSemanticCapabilityTailSelections } from '../../evidence/roles/selection-checks'
import { byStart, tokenIndex } from '../../evidence/token-index'
import { decimalText, decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { joined, mapped } from '../../language/lists'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { type WrittenIntents, writtenIntents } from '../intents/build-intent-bundle'
import type { SemanticGroupingIntent } from '../intents/intent-bundle'
import type { SemanticClosedDecision } from '../solver/constraint-plan'

/** What all clauses of a message share while their bundles are made. */
export interface ScopedMessage {
  /** Sorted by start. */
  readonly evidence: Tokens
  readonly clauseScope: PublishedClauseScope
  readonly canonicalTerms: CanonicalEvidenceTerms
}

/** What one clause brings: exactly the evidence that its decision stands on, and the intents that it gives. */
export interface ClauseMaterial extends WrittenIntents {
  readonly grouping: SemanticGroupingIntent
  readonly clause: SemanticClause
  readonly decision: SemanticClosedDecision
  readonly localEvidence: Tokens
}

export function clauseMaterial(
  clause: SemanticClause,
  decision: SemanticClosedDecision,
  message: ScopedMessage,
): ClauseMaterial {
  const keptBindings = bindingsOfClause(clause, message, decision)
  const inheritedTokenIds = inheritedIds(clause, message, keptBindings)

  const explained = explainedTokenIds(decision)
  const namedIds = clause.evidenceTokenIds.concat(inheritedTokenIds).filter((id) => !explained.has(id))
  const localEvidence = readInContext(namedTokens(message.evidence, namedIds), message, keptBindings)

  const intents = writtenIntents(decidedEvidence(localEvidence, decision), decision.derivationFacts.canonicalTerms)
  return {
    ...intents,
    clause,
    decision,
    localEvidence,
    grouping: decidedGrouping(intents.grouping, decision),
  }
}

// Evidence

/** Leftovers of which the solver has proved what they are. */
const explainedTokenIds = ({ residualDecisions }: SemanticClosedDecision): ReadonlySet<string> =>
  new Set(
    joined(residualDecisions, ({ classification, evidenceTokenIds }) =>
      classification === 'unresolved-business' ? [] : evidenceTokenIds,
    ),
  )

/** The prices of the clause on which the decision rests. */
const bindingsOfClause = (
  clause: SemanticClause,
  { clauseScope }: ScopedMessage,
  { pricingBindingIds }: SemanticClosedDecision,
): readonly ScopePricingBinding[] =>
  pricesOf(clauseScope, clause).filter(
    (binding) => pricingBindingIds.includes(binding.bindingId) && isOwnedBy(binding, clause),
  )

/** A shared price names the clause; any other is written in it. */
const isOwnedBy = (binding: ScopePricingBinding, { clauseId, evidenceTokenIds }: SemanticClause): boolean =>
  binding.kind === 'shared-parent'
    ? (binding.targetChildClauseIds?.includes(clauseId) ?? false)
    : binding.targetClauseId === clauseId && evidenceTokenIds.includes(binding.amountSourceTokenId)

/** What holds for the clause and stands outside it: a region, a heading, a play and a price for several clauses. */
function inheritedIds(
  clause: SemanticClause,
  { evidence, clauseScope: { sharedParent } }: ScopedMessage,
  keptBindings: readonly ScopePricingBinding[],
): readonly string[] {
  const { evidenceTokenIds, boundaryEvidence, sourceRange } = clause
  const region = regionBefore(evidence, sourceRange.start)
  const takesRegion =
    region !== undefined &&
    boundaryEvidence.kind !== 'region-postfix-boundary' &&
    !namedTokens(evidence, evidenceTokenIds).some(({ kind }) => kind === '彩种')

  const sharedIds =
    sharedParent?.state === 'resolved' ? [sharedParent.gameplayTokenId, ...joined(keptBindings, idsOfPrice)] : []
  const ownIds = new Set(evidenceTokenIds)
  const headingIds = clause.gameplayTokenIds.filter((id) => !ownIds.has(id))
  return [takesRegion ? region.id : undefined, ...headingIds, ...sharedIds].filter((id) => id !== undefined)
}

const regionBefore = (evidence: Tokens, offset: number): SemanticEvidence | undefined =>
  tokenIndex(evidence)
    .ofKind('彩种')
    .findLast(({ end }) => end <= offset)

/** The tokens as the clause reads them: a bare number behind the selections is its price. */
function readInContext(
  tokens: Tokens,
  { clauseScope: { sharedParent } }: ScopedMessage,
  keptBindings: readonly ScopePricingBinding[],
): Tokens {
  const bareAmounts = keptBindings.filter(({ sourceRole }) => sourceRole !== 'canonical-pricing-marker')
  const amountIds = new Set(bareAmounts.map(({ amountSourceTokenId }) => amountSourceTokenId))
  const sharedGameplay = sharedParent?.canonicalGameplay
  return byStart(
    mapped(tokens, (token) => {
      if (amountIds.has(token.id)) {
        return createEvidenceToken(token, { kind: '金额', normalized: decimalText(decimalValue(token.normalized)) })
      }
      return sharedGameplay && token.id === sharedParent.gameplayTokenId
        ? createEvidenceToken(token, { normalized: sharedGameplay })
        : token
    }),
  )
}

/** Only the play and the selections of the decision; under a play of tails with the tails that it found. */
function decidedEvidence(localEvidence: Tokens, { gameplay, selection }: SemanticClosedDecision): Tokens {
  const { kind, sourceTokenIds, sourceValues } = selection
  const selectedIds = new Set(sourceTokenIds)
  const isDecided = (token: SemanticEvidence): boolean =>
    token.kind === '玩法' ? token.normalized === gameplay : !isSelectionToken(token) || selectedIds.has(token.id)
  if (kind !== 'tail') return localEvidence.filter(isDecided)

  const tailsById = new Map(sourceTokenIds.map((id, place) => [id, sourceValues[place]]))
  return projectSemanticCapabilityTailSelections(localEvidence, resolveSemanticGameplayCapability(gameplay))
    .filter(isDecided)
    .map((token) => {
      const tail = tailsById.get(token.id)
      return tail === undefined ? token : createEvidenceToken(token, { kind: '尾数', normalized: tail })
    })
}

// The grouping

const decidedGrouping = (
  { groups, bankerDragGroup }: WrittenIntents['grouping'],
  { grouping: { kind, chooseCount }, derivationFacts: { fixedSourceGroups } }: SemanticClosedDecision,
): SemanticGroupingIntent => ({
  groupingKind: kind,
  groups: fixedSourceGroups ?? groups,
  ...(bankerDragGroup && { bankerDragGroup }),
  ...(chooseCount !== undefined && { chooseCount }),
})
