import type { ClauseFacts } from './clause-facts'
import type { RawClauseSolution, SemanticConstraintCandidate } from './constraint-plan'
import type { MessageContext } from './message-context'
import type { EnumeratedCandidates } from './rejection-checks'

/** Closed when exactly one business reading is left. Nothing is ranked: a reading stands or it does not. */
export function closeClause(
  clause: ClauseFacts,
  { candidates: enumerated, decisionByCandidateId }: EnumeratedCandidates,
  message: MessageContext,
): RawClauseSolution {
  const candidates = withoutDominated(enumerated, clause, message)
  const viable = candidates.filter(({ state }) => state === 'viable')
  const signatures = new Set(viable.map(({ businessSignature }) => businessSignature))

  const selected = signatures.size === 1 ? viable[0] : undefined
  const coreCandidateDecision = selected && decisionByCandidateId.get(selected.candidateId)
  return {
    clauseId: clause.clause.clauseId,
    state: selected ? 'closed' : signatures.size > 1 ? 'ambiguous' : 'incomplete',
    candidates,
    provisionalResidualIds: [...clause.nonBlockingEvidenceIds],
    viableCandidateCount: signatures.size,
    ...(coreCandidateDecision && { coreCandidateDecision }),
    ...(!selected && whyOpen(clause, candidates)),
  }
}

/** 三中三 beside 特码: where the reading of the specific play stands, the broad one falls. */
function withoutDominated(
  candidates: readonly SemanticConstraintCandidate[],
  { localTokenIds }: ClauseFacts,
  { candidateIR, evidenceTokenById }: MessageContext,
): readonly SemanticConstraintCandidate[] {
  if (candidates.length < 2) return candidates

  const standing = new Set(candidates.filter(({ state }) => state === 'viable').map(({ gameplay }) => gameplay))
  if (standing.size < 2) return candidates

  const playOf = (id = ''): string => evidenceTokenById.get(id)?.normalized ?? ''
  const dominated = new Set(
    candidateIR.gameplayRelations
      .filter(
        ({ kind, dominantGameplayTokenId, gameplayTokenIds }) =>
          kind === 'structural-specialization' &&
          gameplayTokenIds.every((id) => localTokenIds.has(id)) &&
          standing.has(playOf(dominantGameplayTokenId)),
      )
      .map(({ dominantGameplayTokenId, gameplayTokenIds }) =>
        playOf(gameplayTokenIds.find((id) => id !== dominantGameplayTokenId)),
      ),
  )
  return candidates.map((candidate) =>
    candidate.state === 'viable' && dominated.has(candidate.gameplay)
      ? { ...candidate, rejectedBy: ['dominated-by-structural-specialization'], state: 'rejected' }
      : candidate,
  )
}

type WhyOpen = Pick<RawClauseSolution, 'minimalConfirmation' | 'failureReasonCode' | 'projectionFailureReasonCode'>

/** What to ask the reviewer, and what to report, about a clause without exactly one reading. */
function whyOpen(clause: ClauseFacts, candidates: readonly SemanticConstraintCandidate[]): WhyOpen {
  const selectionFailure = commonReason(SELECTION_FAILURES, candidates)
  const pricingFailure = commonReason(clause.boundPriceReasons, candidates)
  const failureReasonCode = selectionFailure
    ? 'selection-incomplete'
    : pricingFailure
      ? 'pricing-incomplete'
      : isGameplayOpen(clause)
        ? 'gameplay-unresolved'
        : 'unsupported-structure'

  const firstRejected = candidates.find(({ state }) => state === 'rejected')
  const lacksRegion = clause.regions.length === 0 || clause.unresolvedPostfixRegions
  const reasonCode = lacksRegion
    ? 'region-conflict'
    : (selectionFailure ?? pricingFailure ?? (firstRejected && reasonToConfirm(firstRejected, candidates)))
  return {
    failureReasonCode,
    projectionFailureReasonCode: projectionFailure(clause, selectionFailure, pricingFailure) ?? failureReasonCode,
    ...(reasonCode !== undefined && {
      minimalConfirmation: {
        reasonCode,
        evidenceTokenIds: firstRejected?.evidenceTokenIds ?? clause.clause.evidenceTokenIds,
      },
    }),
  }
}

const SELECTION_FAILURES: readonly string[] = [
  'selection-incomplete',
  'invalid-number-selection',
  'tail-shape-unsupported',
  'explicit-zodiac-gameplay-selection-mismatch',
  'duplicate-selection-in-group',
]

/** The first of the codes that speaks against every reading. */
const commonReason = (
  codes: readonly string[],
  candidates: readonly SemanticConstraintCandidate[],
): string | undefined =>
  candidates.length > 0
    ? codes.find((code) => candidates.every(({ rejectedBy }) => rejectedBy.includes(code)))
    : undefined

/** A fault of the selection that only some readings have says nothing about the clause. */
function reasonToConfirm(
  { rejectedBy }: SemanticConstraintCandidate,
  candidates: readonly SemanticConstraintCandidate[],
): string | undefined {
  const [earliest = ''] = rejectedBy
  if (!SELECTION_FAILURES.includes(earliest)) return earliest
  return commonReason(rejectedBy, candidates) ?? 'unsupported-structure'
}

/** Nothing names the play, and it is not plain numbers that were meant. */
const isGameplayOpen = ({ gameplays, tokens }: ClauseFacts): boolean =>
  gameplays.length === 0 ||
  (gameplays.some((gameplay) => gameplay !== '号码') && !tokens.some(({ kind }) => kind === '玩法'))

/** The reason that is shown where it says more than the failure itself. */
function projectionFailure(
  clause: ClauseFacts,
  selectionFailure: string | undefined,
  pricingFailure: string | undefined,
): string | undefined {
  const hasUnknownWord =
    clause.hasUnresolvedUnknown || clause.hasCoreUnknownScopeFact || clause.hasAttachedUnknownSurface
  if (hasUnknownWord) return 'unknown-business-surface'
  if (selectionFailure === 'selection-incomplete') return selectionFailure
  return pricingFailure || clause.localBindings.length === 0 ? 'pricing-incomplete' : undefined
}
