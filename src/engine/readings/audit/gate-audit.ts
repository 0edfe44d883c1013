import {
  namedTokens,
  type PublishedClause,
  type PublishedClauseScope,
  type PublishedScopeIssue,
  pricesOf,
  type ScopeResidualRelationGap,
  type ScopeResidualRelationProof,
  semanticClauseHasLinkedRelations,
  semanticScopeIssueIsCoreFact,
} from '../../clauses/clause-scope'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CoverageRiskObservation } from '../../evidence/roles/coverage'
import { semanticCountedAmount } from '../../gameplay/exact-amounts'
import { mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { resolveZodiacSelectionFromRegistry } from '../../numbers/attribute-registry'
import type { SemanticCandidateIr, SemanticCandidateToken } from '../../terms/candidate-ir'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type { SemanticIntentBundle } from '../intents/intent-bundle'
import { joined } from '../intents/lists-and-records'
import type { NormalizedScopedBusinessStructure, ScopedProjectionResult } from '../projection/business-structure'
import {
  baseClauseId,
  type ScopedBundleState,
  type ScopedClauseBundle,
  type ScopedSemanticIntent,
} from '../scoped/scoped-intent'
import {
  type ClauseSolutionState,
  SEMANTIC_MESSAGE_CONSTRAINT_SOLVER_LOGIC_VERSION,
  type SemanticClauseSolution,
  type SemanticClosedDecision,
  type SemanticConstraintPlan,
  type SemanticResidualDecision,
} from '../solver/constraint-plan'
import { listsByKey } from '../solver/message-context'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_RECOGNITION_GATE_AUDIT_VERSION = 'semantic-recognition-gate-audit-v12'

/** The stages of recognition in their order. */
const SEMANTIC_GATE_STAGES = [
  'evidence',
  'canonical',
  'candidate-ir',
  'scope',
  'solver',
  'intent-builder',
  'projection',
  'adapter',
  'facade',
  'declarant-policy',
  'submission',
] as const

export type SemanticGateStage = (typeof SEMANTIC_GATE_STAGES)[number]

export type SemanticGateCategory =
  | 'candidate-generator-fallback' // readings were dropped and the clause may still have closed
  | 'safety-hard-gate' // the clause was kept from closing
  | 'false-secondary-gate' // the projection judged a closed clause again
  | 'layer-contract-conflict' // two stages disagree about a decided clause

/** One gate that removed a reading or stopped a clause. */
export interface SemanticGateLedgerEntry {
  readonly clauseId: string
  readonly stage: SemanticGateStage
  readonly category: SemanticGateCategory
  readonly reasonCode: string
  readonly blocking: boolean
}

export interface SemanticGateAuditInput {
  readonly evidence: readonly SemanticEvidence[]
  readonly canonical: CanonicalEvidenceTerms
  readonly scope: PublishedClauseScope
  readonly candidateIR: SemanticCandidateIr
  readonly constraintPlan: SemanticConstraintPlan
  readonly scoped: ScopedSemanticIntent
  /** One for each scoped bundle. */
  readonly projections: readonly ScopedProjectionResult[]
}

/** How far each clause of a message came, and what stopped it. Ids, states and codes, never text. */
export interface SemanticGateAudit {
  readonly schemaVersion: typeof SEMANTIC_RECOGNITION_GATE_AUDIT_VERSION
  readonly ledger: readonly SemanticGateLedgerEntry[]
  readonly counts: Readonly<Record<SemanticGateCategory, number>>
  readonly falseGateCount: number
  readonly contractConflictCount: number
  /** Clauses, not entries. */
  readonly closedProjectionDenialCount: number
  readonly closedProjectionContractFailureCount: number
  readonly readOnly: true
  readonly containsSourceText: false
  readonly funnel: readonly SemanticGateFunnelEntry[]
}

interface SemanticGateFunnelEntry {
  readonly clauseId: string
  readonly evidenceCore: { readonly gameplay: boolean; readonly selection: boolean; readonly amount: boolean }
  readonly canonicalTermCount: number
  readonly candidateIR: {
    readonly tokenCount: number
    readonly roleCount: number
    readonly hasSelectionRole: boolean
    readonly hasAmountRole: boolean
  }
  readonly scopeRelationsLinked: boolean
  readonly riskTrace: readonly SemanticGateRiskTrace[]
  readonly generatedCandidateCount: number
  readonly viableCandidateCount: number
  readonly solverState: ClauseSolutionState
  readonly intentState: ScopedBundleState | 'missing'
  readonly projectionState: 'succeeded' | 'failed' | 'missing'
  readonly earliestBlockingStage?: SemanticGateStage
}

/** What became of a doubtful token. */
interface SemanticGateRiskTrace {
  readonly observationId: string
  readonly evidenceTokenId: string
  readonly origin: CoverageRiskObservation['origin']
  readonly sourceRule: string
  readonly relationProofIds: readonly string[]
  readonly relationGapIds: readonly string[]
  readonly firstRiskEscalationStage?: 'scope' | 'solver'
  readonly observedRelationLoss: boolean
  readonly residualDecisionId?: string
  readonly finalClassification?: SemanticResidualDecision['classification']
  readonly approvedBy?: SemanticResidualDecision['authority']
  readonly authorityVersion: typeof SEMANTIC_MESSAGE_CONSTRAINT_SOLVER_LOGIC_VERSION
  readonly candidateEliminationReasons: readonly string[]
}

export const auditSemanticRecognitionGates = (input: SemanticGateAuditInput): SemanticGateAudit => new GateAudit(input)

/** The counts go into every recognition; the funnel is worked out when it is first read. */
class GateAudit implements SemanticGateAudit {
  readonly schemaVersion = SEMANTIC_RECOGNITION_GATE_AUDIT_VERSION
  readonly readOnly = true
  readonly containsSourceText = false
  readonly ledger: readonly SemanticGateLedgerEntry[]
  readonly counts: Readonly<Record<SemanticGateCategory, number>>
  readonly falseGateCount: number
  readonly contractConflictCount: number
  readonly closedProjectionDenialCount: number
  readonly closedProjectionContractFailureCount: number

  readonly #input: SemanticGateAuditInput
  readonly #materializedByClause: MaterializedByClause
  #funnel: readonly SemanticGateFunnelEntry[] | undefined

  constructor(input: SemanticGateAuditInput) {
    this.#input = input
    this.#materializedByClause = materializedBundles(input)
    const ledger = scopeIssueGates(input.scope)
    for (const solution of input.constraintPlan.solutions) {
      enterSolutionGates(ledger, solution, this.#materializedByClause.get(solution.clauseId) ?? [])
    }

    const counts = {
      'candidate-generator-fallback': 0,
      'safety-hard-gate': 0,
      'false-secondary-gate': 0,
      'layer-contract-conflict': 0,
    }
    for (const { category } of ledger) counts[category] += 1
    this.ledger = ledger
    this.counts = counts
    this.falseGateCount = counts['false-secondary-gate']
    this.contractConflictCount = counts['layer-contract-conflict']
    this.closedProjectionDenialCount = blockedClauseCount(ledger, ({ category }) => category === 'false-secondary-gate')
    this.closedProjectionContractFailureCount = blockedClauseCount(
      ledger,
      ({ reasonCode }) => reasonCode === 'solver-closed-projection-contract-failure',
    )
  }

  get funnel(): readonly SemanticGateFunnelEntry[] {
    this.#funnel ??= funnelEntries(this.#input, this.#materializedByClause, this.ledger)
    return this.#funnel
  }
}

const blockedClauseCount = (
  ledger: readonly SemanticGateLedgerEntry[],
  counts: (gate: SemanticGateLedgerEntry) => boolean,
): number => new Set(ledger.filter((gate) => gate.blocking && counts(gate)).map(({ clauseId }) => clauseId)).size

/** A bundle and the business items that became of it. */
interface MaterializedBundle {
  readonly scoped: ScopedClauseBundle
  readonly projection: ScopedProjectionResult | undefined
}

type MaterializedByClause = ReadonlyMap<string, readonly MaterializedBundle[]>

function materializedBundles({
  scope,
  scoped: { scopedBundles },
  projections,
}: SemanticGateAuditInput): MaterializedByClause {
  const byClause = new Map<string, MaterializedBundle[]>()
  for (const { clauseId } of scope.clauses) byClause.set(clauseId, [])
  const clauseIds = mapped(scope.clauses, ({ clauseId }) => clauseId)
  scopedBundles.forEach((scoped, place) => {
    const ofClause = byClause.get(scoped.clauseId) ?? byClause.get(baseClauseId(scoped.clauseId, clauseIds) ?? '')
    ofClause?.push({ scoped, projection: projections[place] })
  })
  return byClause
}

// The ledger

/**
 * What the clause scope found. An issue that names no clause concerns all of them; what hundreds of unknown words say of
 * hundreds of clauses is entered once.
 */
function scopeIssueGates({ clauses, issues }: PublishedClauseScope): SemanticGateLedgerEntry[] {
  if (issues.length === 0) return []

  const clauseIds = clauses.map(({ clauseId }) => clauseId)
  const saidOfAll = new Set<string>()
  return issues.flatMap((issue) => {
    if (issue.clauseIds.length > 0) return issueGates(issue, issue.clauseIds)

    const key = `${issue.code} ${issue.factScope}`
    if (saidOfAll.has(key)) return []
    saidOfAll.add(key)
    return issueGates(issue, clauseIds)
  })
}

function issueGates(issue: PublishedScopeIssue, clauseIds: readonly string[]): readonly SemanticGateLedgerEntry[] {
  const blocking = semanticScopeIssueIsCoreFact(issue)
  const category = scopeIssueCategory(blocking)
  return clauseIds.map((clauseId) => ({ clauseId, stage: 'scope', category, reasonCode: issue.code, blocking }))
}

const scopeIssueCategory = (coreFact: boolean): SemanticGateCategory =>
  coreFact ? 'safety-hard-gate' : 'candidate-generator-fallback'

/** What the solver struck out, and where a later stage does not follow it. */
function enterSolutionGates(
  ledger: SemanticGateLedgerEntry[],
  solution: SemanticClauseSolution,
  materialized: readonly MaterializedBundle[],
): void {
  const { clauseId, state, candidates, rejectedLedger, failureReasonCode } = solution
  const blocking = state !== 'closed'
  const category = blocking ? 'safety-hard-gate' : 'candidate-generator-fallback'
  for (const { reasonCodes } of rejectedLedger) {
    for (const reasonCode of reasonCodes) ledger.push({ clauseId, stage: 'solver', category, reasonCode, blocking })
  }
  if (candidates.length === 0) {
    const reasonCode = failureReasonCode ?? 'no-candidate-generated'
    ledger.push({ clauseId, stage: 'solver', category: 'candidate-generator-fallback', reasonCode, blocking })
  }
  if (state === 'closed' && materialized.length === 0) {
    ledger.push(blockingConflict(clauseId, 'intent-builder', 'solver-closed-intent-missing'))
  }
  for (const bundle of materialized) {
    for (const gatesOf of BUNDLE_CHECKS) ledger.push(...gatesOf(solution, bundle))
  }
}

const BUNDLE_CHECKS = [materializationGates, projectionGates, intentGates, itemGates]

/** Two stages disagree about a clause. */
const conflict = (clauseId: string, stage: SemanticGateStage, reasonCode: string): SemanticGateLedgerEntry => ({
  clauseId,
  stage,
  category: 'layer-contract-conflict',
  reasonCode,
  blocking: false,
})

const blockingConflict = (clauseId: string, stage: SemanticGateStage, reasonCode: string): SemanticGateLedgerEntry => ({
  ...conflict(clauseId, stage, reasonCode),
  blocking: true,
})

function materializationGates(
  { clauseId, state }: SemanticClauseSolution,
  { scoped }: MaterializedBundle,
): readonly SemanticGateLedgerEntry[] {
  if (state !== 'closed') return [conflict(clauseId, 'intent-builder', 'unselected-solver-clause-materialized')]
  if (scoped.state === 'closed') return []
  return [blockingConflict(clauseId, 'intent-builder', 'solver-closed-intent-not-closed')]
}

function projectionGates(
  { clauseId, state }: SemanticClauseSolution,
  { scoped, projection }: MaterializedBundle,
): readonly SemanticGateLedgerEntry[] {
  if (!projection) return []
  if (projection.ok) {
    return state === 'closed' ? [] : [conflict(clauseId, 'projection', 'projection-succeeded-without-solver-closure')]
  }

  const { internalContractFailure, reasonCodes } = projection
  if (internalContractFailure) return [blockingConflict(clauseId, 'projection', internalContractFailure.code)]
  if (scoped.state !== 'closed') return []
  return reasonCodes.map((reasonCode) => ({
    clauseId,
    stage: 'projection',
    category: 'false-secondary-gate',
    reasonCode,
    blocking: true,
  }))
}

/** Where the intents say something else than the solver decided. */
function intentGates(
  { clauseId, closedDecision }: SemanticClauseSolution,
  { scoped }: MaterializedBundle,
): readonly SemanticGateLedgerEntry[] {
  if (!closedDecision || scoped.state !== 'closed') return []
  const found = INTENT_MISMATCHES.filter(({ differs }) => differs(scoped.bundle, closedDecision))
  return mapped(found, ({ reasonCode }) => conflict(clauseId, 'intent-builder', reasonCode))
}

/** Where the business items do. */
function itemGates(
  { clauseId, closedDecision }: SemanticClauseSolution,
  { projection }: MaterializedBundle,
): readonly SemanticGateLedgerEntry[] {
  if (!closedDecision || !projection?.ok) return []
  const found = ITEM_MISMATCHES.filter(({ differs }) => differs(projection.structure, closedDecision))
  return mapped(found, ({ reasonCode }) => conflict(clauseId, 'projection', reasonCode))
}

interface Mismatch<Restated> {
  readonly reasonCode: string
  readonly differs: (restated: Restated, decision: SemanticClosedDecision) => boolean
}

const INTENT_MISMATCHES: readonly Mismatch<SemanticIntentBundle>[] = [
  {
    reasonCode: 'solver-closed-materialized-selection-token-mismatch',
    differs: ({ selections }, { selection }) => {
      const decidedIds = new Set(selection.sourceTokenIds)
      return selections.some(({ items }) =>
        items.some(({ sourceTokenIds }) => sourceTokenIds.some((id) => !decidedIds.has(id))),
      )
    },
  },
  {
    reasonCode: 'solver-closed-materialized-selection-value-mismatch',
    differs: ({ selections }, { selection }) =>
      selection.resolution === 'source-values' &&
      !selections.some(({ derivation }) => derivation) &&
      !areSameValues(
        joined(selections, ({ items }) => mapped(items, ({ normalizedValue }) => normalizedValue)),
        selection.resolvedValues,
      ),
  },
  {
    reasonCode: 'solver-closed-materialized-grouping-mismatch',
    differs: ({ groupings }, decision) =>
      groupings.some(({ groupingKind }) => groupingKind.value !== decision.groupingKind),
  },
  {
    reasonCode: 'solver-closed-materialized-pricing-mismatch',
    differs: ({ pricings }, { pricing }) =>
      pricings.some(
        ({ basis, target, amount }) =>
          basis.value !== pricing.basis ||
          target !== pricing.target ||
          amount.value === undefined ||
          !pricing.amountValues.includes(amount.value),
      ),
  },
]

const ITEM_MISMATCHES: readonly Mismatch<NormalizedScopedBusinessStructure>[] = [
  {
    reasonCode: 'solver-closed-direct-selection-projection-mismatch',
    differs: (structure, { groupingKind, pricingTarget, selection }) =>
      groupingKind === 'single-selection-list' &&
      selection.kind === 'number' &&
      pricingTarget === 'selection-items' &&
      selection.resolution === 'source-values' &&
      !areSameValues(selectionsOf(structure), selection.resolvedValues),
  },
  {
    reasonCode: 'solver-closed-zodiac-expansion-mismatch',
    differs: (structure, { groupingKind, pricingTarget, selection, pricing }) =>
      groupingKind === 'single-selection-list' &&
      pricingTarget === 'expanded-selection' &&
      selection.kind === 'zodiac' &&
      !isZodiacExpansion(structure, selection.sourceValues, pricing.amountValues),
  },
]

/** Whether the items are the numbers of the signs, each at the one price, and the totals are right to the last digit. */
function isZodiacExpansion(
  structure: NormalizedScopedBusinessStructure,
  sourceZodiacs: readonly string[],
  [amount, ...otherAmounts]: readonly number[],
): boolean {
  const expansion = resolveZodiacSelectionFromRegistry(sourceZodiacs)
  if (!expansion.ok || amount === undefined || otherAmounts.length > 0) return false

  const selections = selectionsOf(structure)
  const isPricedFor = (
    { childBusinessCount, totalAmount }: Pick<NormalizedScopedBusinessStructure, 'childBusinessCount' | 'totalAmount'>,
    count: number,
  ): boolean => childBusinessCount === count && totalAmount === semanticCountedAmount(amount, count)
  return (
    areSameValues(selections, expansion.expandedValues) &&
    structure.businessItems.every((item) => item.amount === amount && isPricedFor(item, item.selections.length)) &&
    isPricedFor(structure, selections.length)
  )
}

const selectionsOf = ({ businessItems }: NormalizedScopedBusinessStructure): readonly string[] =>
  joined(businessItems, ({ selections }) => selections)

const areSameValues = (values: readonly string[], others: readonly string[]): boolean =>
  values.length === others.length && values.every((value, place) => value === others[place])

// The funnel

/** What is looked up for the tokens of each clause. */
interface AuditedMessage {
  readonly termIdsByToken: ReadonlyMap<string, readonly string[]>
  readonly candidatesByToken: ReadonlyMap<string, readonly SemanticCandidateToken[]>
  readonly risksByToken: ReadonlyMap<string, readonly PlacedRisk[]>
  /** Only issues that name their clauses. */
  readonly issuesByClause: ReadonlyMap<string, readonly PublishedScopeIssue[]>
  readonly proofsByClause: ReadonlyMap<string, readonly ScopeResidualRelationProof[]>
  readonly gapsByToken: ReadonlyMap<string, readonly ScopeResidualRelationGap[]>
  readonly residualsByClause: ReadonlyMap<string, readonly SemanticResidualDecision[]>
}

interface PlacedRisk {
  readonly observation: CoverageRiskObservation
  readonly place: number
}

function funnelEntries(
  input: SemanticGateAuditInput,
  materializedByClause: MaterializedByClause,
  ledger: readonly SemanticGateLedgerEntry[],
): readonly SemanticGateFunnelEntry[] {
  const clauseById = new Map(input.scope.clauses.map((clause) => [clause.clauseId, clause]))
  const gatesByClause = listsByKey(ledger.map((gate) => [[gate.clauseId], gate]))
  return input.constraintPlan.solutions.map((solution) => {
    const { clauseId } = solution
    const materialized = materializedByClause.get(clauseId) ?? []
    return funnelEntry(solution, clauseById.get(clauseId), materialized, gatesByClause.get(clauseId) ?? [], input)
  })
}

const auditedMessage = oncePer(
  ({ canonical, scope, candidateIR, constraintPlan }: SemanticGateAuditInput): AuditedMessage => {
    const { issues, riskObservations, residualRelationProofs, residualRelationGaps } = scope
    return {
      termIdsByToken: listsByKey(canonical.map(({ sourceTokenIds, termId }) => [sourceTokenIds, termId])),
      candidatesByToken: listsByKey(candidateIR.tokens.map((token) => [[token.evidenceTokenId], token])),
      risksByToken: listsByKey(
        riskObservations.map((observation, place) => [[observation.evidenceTokenId], { observation, place }]),
      ),
      issuesByClause: listsByKey(issues.map((issue) => [issue.clauseIds, issue])),
      proofsByClause: listsByKey(residualRelationProofs.map((proof) => [[proof.clauseId], proof])),
      gapsByToken: listsByKey(residualRelationGaps.map((gap) => [gap.evidenceTokenIds, gap])),
      residualsByClause: listsByKey(
        constraintPlan.residualDecisions.map((decision) => [[decision.clauseId], decision]),
      ),
    }
  },
)

/** What needs a walk over the tokens of the clause is worked out when it is read. */
function funnelEntry(
  solution: SemanticClauseSolution,
  clause: PublishedClause | undefined,
  materialized: readonly MaterializedBundle[],
  gatesOfClause: readonly SemanticGateLedgerEntry[],
  input: SemanticGateAuditInput,
): SemanticGateFunnelEntry {
  const { clauseId, candidates, viableCandidateCount, state } = solution
  const earliestBlockingStage = earliestStage(gatesOfClause)
  return {
    clauseId,
    evidenceCore: {
      gameplay: hasMembers(clause?.gameplayTokenIds) || candidates.some(({ gameplay }) => gameplay !== ''),
      selection: hasMembers(clause?.selectionTokenIds),
      amount: clause !== undefined && pricesOf(input.scope, clause).length > 0,
    },
    get canonicalTermCount() {
      return termCount(clauseTokenIds(clause), input)
    },
    get candidateIR() {
      return candidateCounts(clauseTokenIds(clause), auditedMessage(input))
    },
    scopeRelationsLinked: clause !== undefined && semanticClauseHasLinkedRelations(clause),
    get riskTrace() {
      return riskTraces(solution, clause, clauseTokenIds(clause), auditedMessage(input))
    },
    generatedCandidateCount: candidates.length,
    viableCandidateCount,
    solverState: state,
    intentState: intentState(materialized),
    projectionState: projectionState(materialized),
    ...(earliestBlockingStage && { earliestBlockingStage }),
  }
}

function termCount(tokenIds: ReadonlySet<string>, input: SemanticGateAuditInput): number {
  const { termIdsByToken } = auditedMessage(input)
  return new Set(namedTokens(input.evidence, [...tokenIds]).flatMap(({ id }) => termIdsByToken.get(id) ?? [])).size
}

function candidateCounts(
  tokenIds: ReadonlySet<string>,
  { candidatesByToken }: AuditedMessage,
): SemanticGateFunnelEntry['candidateIR'] {
  const tokens = [...tokenIds].flatMap((id) => candidatesByToken.get(id) ?? [])
  const roles = tokens.flatMap((token) => token.roles.map(({ role }) => role))
  return {
    tokenCount: tokens.length,
    roleCount: roles.length,
    hasSelectionRole: roles.includes('selection'),
    hasAmountRole: roles.includes('amount-value'),
  }
}

/** The first stage that stopped something. */
const earliestStage = (gates: readonly SemanticGateLedgerEntry[]): SemanticGateStage | undefined =>
  SEMANTIC_GATE_STAGES.find((stage) => gates.some((gate) => gate.blocking && gate.stage === stage))

const clauseTokenIds = (clause: PublishedClause | undefined): ReadonlySet<string> =>
  new Set(clause ? [...clause.evidenceTokenIds, ...clause.gameplayTokenIds, ...clause.selectionTokenIds] : [])

const hasMembers = (ids: readonly string[] = []): boolean => ids.length > 0

function intentState(materialized: readonly MaterializedBundle[]): SemanticGateFunnelEntry['intentState'] {
  const states = new Set(materialized.map(({ scoped }) => scoped.state))
  if (states.size === 0) return 'missing'
  if (states.size === 1 && states.has('closed')) return 'closed'
  return states.has('ambiguous') ? 'ambiguous' : 'incomplete'
}

function projectionState(materialized: readonly MaterializedBundle[]): SemanticGateFunnelEntry['projectionState'] {
  if (materialized.some(({ projection }) => projection?.ok === false)) return 'failed'
  return materialized.length > 0 && materialized.every(({ projection }) => projection) ? 'succeeded' : 'missing'
}

/** Every doubtful token of the clause or of an issue that names it. */
function riskTraces(
  solution: SemanticClauseSolution,
  clause: PublishedClause | undefined,
  tokenIds: ReadonlySet<string>,
  message: AuditedMessage,
): readonly SemanticGateRiskTrace[] {
  const issues = message.issuesByClause.get(solution.clauseId) ?? []
  const concerned = new Set([...tokenIds, ...issues.flatMap(({ evidenceTokenIds }) => evidenceTokenIds)])
  const risks = [...concerned].flatMap((id) => message.risksByToken.get(id) ?? [])
  if (risks.length === 0) return []

  const candidateEliminationReasons = [...new Set(solution.rejectedLedger.flatMap(({ reasonCodes }) => reasonCodes))]
  const observedRelationLoss =
    clause !== undefined &&
    hasMembers(clause.selectionTokenIds) &&
    hasMembers(clause.pricingBindingIds) &&
    !semanticClauseHasLinkedRelations(clause)
  const proofs = byToken(message.proofsByClause.get(solution.clauseId))
  const residuals = byToken(message.residualsByClause.get(solution.clauseId))
  const coreFacts = byToken(issues.filter(semanticScopeIssueIsCoreFact))
  return risks
    .toSorted((a, b) => a.place - b.place)
    .map(({ observation: { observationId, evidenceTokenId, origin, sourceRule } }) => {
      const [residual] = residuals.get(evidenceTokenId) ?? []
      const isCoreFact = coreFacts.has(evidenceTokenId)
      const isUnresolved = residual?.classification === 'unresolved-business'
      return {
        observationId,
        evidenceTokenId,
        origin,
        sourceRule,
        relationProofIds: (proofs.get(evidenceTokenId) ?? []).map(({ proofId }) => proofId),
        relationGapIds: (message.gapsByToken.get(evidenceTokenId) ?? []).map(({ gapId }) => gapId),
        ...((isCoreFact || isUnresolved) && { firstRiskEscalationStage: isCoreFact ? 'scope' : 'solver' }),
        observedRelationLoss,
        ...(residual && { residualDecisionId: residual.decisionId, finalClassification: residual.classification }),
        ...(residual?.classification === 'nonbusiness-isolated' && { approvedBy: residual.authority }),
        authorityVersion: SEMANTIC_MESSAGE_CONSTRAINT_SOLVER_LOGIC_VERSION,
        candidateEliminationReasons,
      }
    })
}

const byToken = <Fact extends { readonly evidenceTokenIds: readonly string[] }>(
  facts: readonly Fact[] = [],
): ReadonlyMap<string, readonly Fact[]> => listsByKey(facts.map((fact) => [fact.evidenceTokenIds, fact]))
