import type { CapabilityId } from '../gameplay/capability-rules'
import type { SemanticIntent, SemanticIntentBundle } from './intents/intent-bundle'
import { baseClauseId, type ScopedClauseBundle, type ScopedSemanticIntent } from './scoped/scoped-intent'
import type {
  ClauseSolutionState,
  SemanticClauseSolution,
  SemanticConstraintCandidate,
  SemanticConstraintPlan,
} from './solver/constraint-plan'
import { listsByKey } from './solver/message-context'

const UNDERSTOOD_ROLES = ['region', 'gameplay', 'selection', 'grouping', 'pricing', 'command'] as const

type UnderstoodRole = (typeof UNDERSTOOD_ROLES)[number]

/** What the solver said of one bundle, or of a clause that did not close. */
export interface SemanticSolverSummary {
  /** "pre-scoped:" and the clause id where there is no bundle. */
  readonly bundleId: string
  readonly clauseId: string
  readonly state: ClauseSolutionState
  readonly selectedCandidateId?: string
  readonly rankedCandidates: readonly SemanticRankedCandidate[]
  readonly rejectedCandidates: readonly SemanticRankedCandidate[]
  readonly projectionBlockers: readonly string[]
  readonly uniqueHighConfidence: boolean
}

interface SemanticRankedCandidate {
  readonly candidateId: string
  readonly bundleId: string
  readonly gameplay: string
  readonly capabilityId?: CapabilityId
  readonly source: 'resolved-intent' | 'capability-constraint'
  /** 0 to 100. */
  readonly score: number
  readonly state: 'viable' | 'rejected'
  readonly satisfiedRoles: readonly UnderstoodRole[]
  readonly rejectedBy: readonly string[]
  readonly missingEvidence: readonly string[]
}

/** Whether a normalised value of a token may stand in its place. */
export interface ToleranceVerdict {
  readonly tokenId: string
  readonly status: 'accepted' | 'rejected'
}

/** With a plan its own answers; without one, what the bundles themselves make likely. */
export function solverSummaries(
  scoped: ScopedSemanticIntent | undefined,
  constraintPlan: SemanticConstraintPlan | undefined,
  tolerance: readonly ToleranceVerdict[],
): readonly SemanticSolverSummary[] {
  const bundles = scoped?.scopedBundles ?? []
  if (!constraintPlan) {
    const verdictsByTokenId = listsByKey(tolerance.map((verdict) => [[verdict.tokenId], verdict]))
    return bundles.map((bundle) => scoredSummary(bundle, verdictsByTokenId))
  }

  const { solutions } = constraintPlan
  const clauseIds = solutions.map(({ clauseId }) => clauseId)
  const bundlesByClause = listsByKey(bundles.map((bundle) => [ownerIds(bundle, clauseIds), bundle]))
  return solutions.flatMap((solution) => {
    const { clauseId } = solution
    const owned = bundlesByClause.get(clauseId)
    return owned
      ? owned.map((bundle) => retold(solution, bundle.clauseId, bundle.bundle.bundleId, resolvedRoles(bundle.bundle)))
      : [retold(solution, clauseId, `pre-scoped:${clauseId}`, UNDERSTOOD_ROLES)]
  })
}

const ownerIds = ({ clauseId }: ScopedClauseBundle, clauseIds: readonly string[]): readonly string[] =>
  [baseClauseId(clauseId, clauseIds) ?? []].flat()

// With a plan

function retold(
  solution: SemanticClauseSolution,
  clauseId: string,
  bundleId: string,
  satisfiedRoles: readonly UnderstoodRole[],
): SemanticSolverSummary {
  const { state, selectedCandidateId } = solution
  const isClosed = state === 'closed'
  const rankedCandidates = solution.candidates.map((candidate) => rankedCandidate(candidate, bundleId, satisfiedRoles))
  return {
    bundleId,
    clauseId,
    state,
    ...(selectedCandidateId !== undefined && { selectedCandidateId }),
    rankedCandidates,
    rejectedCandidates: rankedCandidates.filter(isRejected),
    projectionBlockers: isClosed ? [] : [projectionBlocker(solution)],
    uniqueHighConfidence: isClosed,
  }
}

const rankedCandidate = (
  { candidateId, gameplay, capabilityId, state, rejectedBy }: SemanticConstraintCandidate,
  bundleId: string,
  satisfiedRoles: readonly UnderstoodRole[],
): SemanticRankedCandidate => ({
  candidateId,
  bundleId,
  gameplay,
  ...(capabilityId && { capabilityId }),
  source: capabilityId ? 'capability-constraint' : 'resolved-intent',
  score: state === 'viable' ? 100 : 0,
  state,
  satisfiedRoles,
  rejectedBy,
  missingEvidence: [],
})

const isRejected = ({ state }: SemanticRankedCandidate): boolean => state === 'rejected'

function projectionBlocker({ projectionFailureReasonCode, failureReasonCode }: SemanticClauseSolution): string {
  const code = projectionFailureReasonCode ?? failureReasonCode ?? 'unsupported-structure'
  return BLOCKER_BY_FAILURE.get(code) ?? code
}

const BLOCKER_BY_FAILURE: ReadonlyMap<string, string> = new Map([
  ['selection-incomplete', 'missing-selection'],
  ['pricing-incomplete', 'missing-amount'],
  ['gameplay-unresolved', 'missing-gameplay'],
])

function resolvedRoles(bundle: SemanticIntentBundle): readonly UnderstoodRole[] {
  const { regions, gameplays, selections, groupings, pricings, command } = bundle
  const isOrder = command.state === 'resolved' && command.action.value === 'place-order'
  const isResolved: Readonly<Record<UnderstoodRole, boolean>> = {
    region: isOneResolved(regions),
    gameplay: isOneResolved(gameplays),
    selection: isOneResolved(selections),
    grouping: isOneResolved(groupings),
    pricing: isOneResolved(pricings),
    command: isOrder,
  }
  return UNDERSTOOD_ROLES.filter((role) => isResolved[role])
}

const isOneResolved = (intents: readonly SemanticIntent[]): boolean =>
  intents.length === 1 && intents[0]?.state === 'resolved'

// Without a plan

/** How likely each play is, from 0 to 100. Only an order without any open question reaches 100 and closes. */
function scoredSummary(
  scopedBundle: ScopedClauseBundle,
  verdictsByTokenId: ReadonlyMap<string, readonly ToleranceVerdict[]>,
): SemanticSolverSummary {
  const { clauseId, state, bundle, evidenceTokenIds, inheritedEvidenceTokenIds } = scopedBundle
  const tokenIds = new Set([...evidenceTokenIds, ...inheritedEvidenceTokenIds])
  const verdicts = [...tokenIds].flatMap((id) => verdictsByTokenId.get(id) ?? [])
  const reviewCodes = bundle.issues.filter(({ reviewRequired }) => reviewRequired).map(({ code }) => code)
  const hasRejected = verdicts.some(({ status }) => status === 'rejected')
  const blockers = eachOnce([...reviewCodes, ...(hasRejected ? ['unsupported-structure'] : [])])

  const isClosed = state === 'closed' && blockers.length === 0
  const openReason = state === 'ambiguous' ? 'gameplay-not-uniquely-determined' : 'unsupported-structure'
  const resolved = resolvedCandidate(bundle, isClosed, blockers.length > 0 ? blockers : [openReason], verdicts)
  const rankedCandidates = ranked([resolved, ...alternatives(bundle, isClosed)])

  const issueCodes = bundle.issues.map(({ code }) => code)
  const openCodes = issueCodes.length > 0 ? issueCodes : [openReason]
  return {
    bundleId: bundle.bundleId,
    clauseId,
    state: isClosed || state === 'ambiguous' ? state : 'incomplete',
    ...(isClosed && { selectedCandidateId: resolved.candidateId }),
    rankedCandidates,
    rejectedCandidates: rankedCandidates.filter(isRejected),
    projectionBlockers: isClosed ? [] : eachOnce([...blockers, ...openCodes]),
    uniqueHighConfidence: isClosed,
  }
}

/** The play that the bundle speaks of. */
function resolvedCandidate(
  bundle: SemanticIntentBundle,
  isClosed: boolean,
  rejectedBy: readonly string[],
  verdicts: readonly ToleranceVerdict[],
): SemanticRankedCandidate {
  const { bundleId, gameplays } = bundle
  const capability = gameplays[0]?.capability
  const satisfiedRoles = resolvedRoles(bundle)
  const adjustment = verdicts.reduce((sum, { status }) => sum + (status === 'accepted' ? 2 : -10), 0)
  const score = 15 * satisfiedRoles.length + (capability?.support === 'executable' ? 10 : 0) + adjustment
  return {
    candidateId: `candidate:${bundleId}:resolved`,
    bundleId,
    gameplay: gameplays[0]?.gameplay.value ?? '',
    ...(capability && { capabilityId: capability.capabilityId }),
    source: 'resolved-intent',
    score: isClosed ? 100 : Math.min(99, Math.max(0, score)),
    state: isClosed ? 'viable' : 'rejected',
    satisfiedRoles,
    rejectedBy: isClosed ? [] : rejectedBy,
    missingEvidence: UNDERSTOOD_ROLES.filter((role) => !satisfiedRoles.includes(role)),
  }
}

/** The other plays that were considered; while the order is open, also the one that it names. */
function alternatives(bundle: SemanticIntentBundle, isClosed: boolean): readonly SemanticRankedCandidate[] {
  const { bundleId, gameplays } = bundle
  const [named] = gameplays
  const satisfiedRoles = resolvedRoles(bundle).filter((role) => role !== 'gameplay')
  const considered = named?.candidateDiagnostics ?? []
  return considered
    .filter(({ gameplay }) => !isClosed || gameplay !== named?.gameplay.value)
    .map(({ gameplay, capabilityId, missingEvidence, candidateBlockedBy }) => {
      const isUnexplained = candidateBlockedBy.length === 0 && missingEvidence.length === 0
      return {
        candidateId: `candidate:${bundleId}:capability:${capabilityId ?? gameplay}`,
        bundleId,
        gameplay,
        ...(capabilityId && { capabilityId }),
        source: 'capability-constraint',
        score: Math.max(0, 70 - 15 * missingEvidence.length - 20 * candidateBlockedBy.length),
        state: 'rejected',
        satisfiedRoles,
        rejectedBy: isUnexplained ? ['gameplay-not-uniquely-determined'] : eachOnce(candidateBlockedBy),
        missingEvidence,
      }
    })
}

/** The likeliest first; of several with one id only the first counts. */
function ranked(candidates: readonly SemanticRankedCandidate[]): readonly SemanticRankedCandidate[] {
  const ids = candidates.map(({ candidateId }) => candidateId)
  return candidates
    .filter(({ candidateId }, place) => ids.indexOf(candidateId) === place)
    .toSorted((a, b) => b.score - a.score || (a.candidateId < b.candidateId ? -1 : 1))
}

const eachOnce = (codes: readonly string[]): readonly string[] => [...new Set(codes)]
