import { lyingWithin } from '../../clauses/clause-message'
import { hasKnowledge, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isPending } from '../../evidence/token-questions'
import { listsByKey } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { rangeAround, type SourceRange } from '../../language/source-text'
import type { SemanticFormalMessagePipelineResult } from '../../readings/message-pipeline'
import { baseClauseId } from '../../readings/scoped/scoped-intent'
import type { ClauseSolutionState } from '../../readings/solver/constraint-plan'

/** What a message meant before anything was left out of it. Every range counts in the unchanged message. */

interface PendingExclusionFact {
  readonly selections: readonly { readonly range: SourceRange; readonly value: string }[]
  readonly prices: readonly SourceRange[]
  readonly key: string
  readonly state: ClauseSolutionState
  /** Closed with one reading, every projection made, nothing against it in the gate audit. */
  readonly complete: boolean
  readonly business: string
}

/** Nothing else of a run is kept: a search that is put off does not keep the whole message alive. */
export interface SemanticPendingExclusionBaseline {
  readonly evidence: readonly SemanticEvidence[]
  /** Only clauses that stayed open. */
  readonly clauses: readonly {
    readonly clauseId: string
    readonly sourceRange: SourceRange
    readonly residualRelationCandidateTokenIds?: readonly string[]
  }[]
  /** Only leftovers that may be business. */
  readonly residualDecisions: readonly {
    readonly clauseId: string
    readonly neighboringClauseIds: readonly string[]
    readonly evidenceTokenIds: readonly string[]
  }[]
  /** None where the message has nothing that may be left out. */
  readonly facts: readonly PendingExclusionFact[]
}

/** A run on a changed text, with the way back to places in the message. */
export interface ExclusionTrial {
  readonly pipeline: SemanticFormalMessagePipelineResult
  readonly originalRange: (trialRange: SourceRange) => SourceRange
}

export function captureSemanticPendingExclusionBaseline(
  pipeline: SemanticFormalMessagePipelineResult,
): SemanticPendingExclusionBaseline {
  const { evidence, scope, constraintPlan } = pipeline
  const open = constraintPlan.solutions.filter(({ state }) => state !== 'closed')
  const openClauseIds = new Set(open.map(({ clauseId }) => clauseId))
  return {
    evidence,
    clauses: scope.clauses
      .filter(({ clauseId }) => openClauseIds.has(clauseId))
      .map(({ clauseId, sourceRange, residualRelationCandidateTokenIds }) => ({
        clauseId,
        sourceRange,
        ...(residualRelationCandidateTokenIds && { residualRelationCandidateTokenIds }),
      })),
    residualDecisions: constraintPlan.residualDecisions
      .filter(({ classification }) => classification === 'unresolved-business')
      .map(({ clauseId, neighboringClauseIds, evidenceTokenIds }) => ({
        clauseId,
        neighboringClauseIds,
        evidenceTokenIds,
      })),
    facts: evidence.some(isExcludableWord)
      ? pendingExclusionFacts(pipeline, ({ start, end }) => ({ start, end }), evidence)
      : [],
  }
}

/** Noise with letters or emoji in it, of which nothing is known but that a number hangs on it. */
export const isExcludableWord = ({ kind, raw, knowledgeIds = [] }: SemanticEvidence): boolean =>
  kind === '噪声' &&
  EXCLUDABLE_CHARACTER.test(raw) &&
  knowledgeIds.every((id) => id === 'ontology.pricing.unknown-numeric-relation')

const EXCLUDABLE_CHARACTER = /[\p{Script=Latin}\p{M}\p{Extended_Pictographic}]/u

/** The clause, widened by the unknown words that belong to it and to no clause outside. */
export function semanticPendingDiagnosticOwnership(
  { clauses, residualDecisions, evidence }: SemanticPendingExclusionBaseline,
  originalBlockRange: SourceRange,
): { readonly range: SourceRange; readonly ownedUnknown: readonly SemanticEvidence[] } {
  const ownedClauses = lyingWithin(clauses, originalBlockRange.start, originalBlockRange.end)
  const ownedClauseIds = new Set(ownedClauses.map(({ clauseId }) => clauseId))
  const ownedResiduals = [...ownedClauseIds]
    .flatMap((id) => decisionsByClause(residualDecisions).get(id) ?? [])
    .filter(({ neighboringClauseIds }) => neighboringClauseIds.every((id) => ownedClauseIds.has(id)))
  const residualIds = new Set([
    ...ownedResiduals.flatMap(({ evidenceTokenIds }) => evidenceTokenIds),
    ...ownedClauses.flatMap(({ residualRelationCandidateTokenIds = [] }) => residualRelationCandidateTokenIds),
  ])

  const index = tokenIndex(evidence)
  const ownedUnknown = [...residualIds]
    .flatMap((id) => index.withId(id) ?? [])
    .filter(isPending)
    .toSorted((a, b) => index.placeOf(a) - index.placeOf(b))
  return { range: rangeAround([originalBlockRange, ...ownedUnknown]), ownedUnknown }
}

/** Each open clause asks for its own. */
const decisionsByClause = oncePer((decisions: SemanticPendingExclusionBaseline['residualDecisions']) =>
  listsByKey(decisions.map((decision) => [[decision.clauseId], decision])),
)

// Facts

/** What each clause selects, pays and comes to, told so that two runs can be compared. */
export function pendingExclusionFacts(
  pipeline: SemanticFormalMessagePipelineResult,
  originalRange: ExclusionTrial['originalRange'],
  baselineEvidence: readonly SemanticEvidence[],
): readonly PendingExclusionFact[] {
  const { evidence, constraintPlan } = pipeline
  const index = tokenIndex(evidence)
  const projectionsByClause = projectionsOfClauses(pipeline)
  const stoppedClauses = stoppedClauseIds(pipeline)

  return constraintPlan.solutions.map((solution) => {
    const { clauseId, state, candidates, viableCandidateCount, closedDecision } = solution
    const candidateSignatures = candidates.map(({ businessSignature }) => businessSignature)
    const selectionIds = closedDecision?.selection.sourceTokenIds ?? candidates.flatMap((one) => one.selectionTokenIds)
    const selections = [...new Set(selectionIds)]
      .flatMap((id) => index.withId(id) ?? [])
      .map((token) => retainedSelection(token, pipeline, originalRange, baselineEvidence))
      .map(({ range, value }) => ({ range, value }))
      .toSorted((a, b) => a.range.start - b.range.start)
    const priceTokens = (closedDecision?.pricing.bindings ?? []).flatMap(
      ({ amountSourceTokenId }) => index.withId(amountSourceTokenId) ?? [],
    )

    const projections = projectionsByClause.get(clauseId) ?? []
    const structures = projections.flatMap((projection) => (projection.ok ? [projection.structure] : []))
    const isProjected = projections.length > 0 && structures.length === projections.length
    return {
      selections,
      prices: priceTokens.map(originalRange),
      key: JSON.stringify(selections.map(({ range, value }) => [exclusionRangeKey(range), value])),
      state,
      complete: state === 'closed' && viableCandidateCount === 1 && isProjected && !stoppedClauses.has(clauseId),
      business: businessJson({
        candidate: closedDecision?.businessSignature,
        projections: structures,
        failures:
          state === 'closed'
            ? undefined
            : [solution.failureReasonCode, solution.projectionFailureReasonCode, ...candidateSignatures],
      }),
    }
  })
}

/** Copies of a clause in several regions count for the clause. */
function projectionsOfClauses({ constraintPlan, scoped, projections }: SemanticFormalMessagePipelineResult) {
  const clauseIds = constraintPlan.solutions.map(({ clauseId }) => clauseId)
  return listsByKey(
    scoped.scopedBundles.flatMap(({ clauseId }, place) => {
      const projection = projections[place]
      const baseId = baseClauseId(clauseId, clauseIds)
      return projection && baseId !== undefined ? [[[baseId], projection] as const] : []
    }),
  )
}

/** Clauses that an issue blocks, or that two stages disagree about. An issue that names no clause blocks all. */
const stoppedClauseIds = ({ scope, gateAudit }: SemanticFormalMessagePipelineResult): ReadonlySet<string> => {
  const blocking = scope.issues.filter(({ coreRelationFact }) => coreRelationFact)
  const isAllBlocked = blocking.some(({ clauseIds }) => clauseIds.length === 0)
  return new Set([
    ...gateAudit.map(({ clauseId }) => clauseId),
    ...blocking.flatMap(({ clauseIds }) => clauseIds),
    ...(isAllBlocked ? scope.clauses.map(({ clauseId }) => clauseId) : []),
  ])
}

export interface RetainedSelection {
  readonly range: SourceRange
  readonly value: string
  readonly kind: SemanticEvidence['kind']
}

/** A token as the unchanged message had it: 3尾 may be one token there, and two as soon as the price behind it is read. */
export function retainedSelection(
  token: SemanticEvidence,
  { evidence }: SemanticFormalMessagePipelineResult,
  originalRange: ExclusionTrial['originalRange'],
  baselineEvidence: readonly SemanticEvidence[],
): RetainedSelection {
  const range = originalRange(token)
  const suffixes = token.kind === '尾数' ? tokenIndex(evidence).startingAt(token.end).filter(isCompactTailSuffix) : []
  const whole = tokenIndex(baselineEvidence)
    .startingAt(range.start)
    .find(
      ({ kind, end, raw }) =>
        (kind === '尾数' || kind === '属性') &&
        end > range.end &&
        suffixes.some((suffix) => `${token.raw}${suffix.raw}` === raw && originalRange(suffix).end === end),
    )
  return whole
    ? { range: { start: whole.start, end: whole.end }, value: whole.normalized, kind: whole.kind }
    : { range, value: token.normalized, kind: token.kind }
}

const isCompactTailSuffix = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' &&
  token.coverage?.classification === 'consumed' &&
  hasKnowledge(token, 'structure.compact-ping-tail')

export const exclusionRangeKey = ({ start, end }: SourceRange): string => `${start}:${end}`

/** A value without the ids that a run gives anew; equal texts are equal business. */
export const businessJson = (value: object): string =>
  JSON.stringify(value, (name, member) => (/Ids?$/.test(name) || name === 'pricingSourceRole' ? undefined : member))
