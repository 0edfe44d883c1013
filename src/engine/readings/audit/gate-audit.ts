import type { PublishedClauseScope, SemanticScopeIssue } from '../../clauses/clause-scope'
import { semanticCountedAmount } from '../../gameplay/exact-amounts'
import { joined, mapped } from '../../language/lists'
import { resolveZodiacSelectionFromRegistry } from '../../numbers/attribute-registry'
import type { SemanticIntentBundle } from '../intents/intent-bundle'
import type { NormalizedScopedBusinessStructure, ScopedProjectionResult } from '../projection/business-structure'
import { baseClauseId, type ScopedClauseBundle, type ScopedSemanticIntent } from '../scoped/scoped-intent'
import type { SemanticClauseSolution, SemanticClosedDecision, SemanticConstraintPlan } from '../solver/constraint-plan'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_RECOGNITION_GATE_AUDIT_VERSION = 'semantic-recognition-gate-audit-v12'

export type SemanticGateStage =
  'scope' | 'solver' | 'intent-builder' | 'projection' | 'adapter' | 'facade' | 'declarant-policy' | 'submission'

type SemanticGateCategory =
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
  readonly scope: PublishedClauseScope
  readonly constraintPlan: SemanticConstraintPlan
  readonly scoped: ScopedSemanticIntent
  /** One for each scoped bundle. */
  readonly projections: readonly ScopedProjectionResult[]
}

/** What stopped the clauses of a message. Ids, states and codes, never text. */
export interface SemanticGateAudit {
  readonly ledger: readonly SemanticGateLedgerEntry[]
  readonly counts: Readonly<Record<SemanticGateCategory, number>>
  /** Clauses, not entries. */
  readonly closedProjectionDenialCount: number
}

export function auditSemanticRecognitionGates(input: SemanticGateAuditInput): SemanticGateAudit {
  const materializedByClause = materializedBundles(input)
  const ledger = scopeIssueGates(input.scope)
  for (const solution of input.constraintPlan.solutions) {
    enterSolutionGates(ledger, solution, materializedByClause.get(solution.clauseId) ?? [])
  }

  const counts = {
    'candidate-generator-fallback': 0,
    'safety-hard-gate': 0,
    'false-secondary-gate': 0,
    'layer-contract-conflict': 0,
  }
  for (const { category } of ledger) counts[category] += 1
  const denials = ledger.filter(({ blocking, category }) => blocking && category === 'false-secondary-gate')
  return {
    ledger,
    counts,
    closedProjectionDenialCount: new Set(denials.map(({ clauseId }) => clauseId)).size,
  }
}

/** A bundle and the business items that became of it. */
interface MaterializedBundle {
  readonly scoped: ScopedClauseBundle
  readonly projection: ScopedProjectionResult | undefined
}

function materializedBundles({
  scope,
  scoped: { scopedBundles },
  projections,
}: SemanticGateAuditInput): ReadonlyMap<string, readonly MaterializedBundle[]> {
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

    const key = `${issue.code} ${issue.coreRelationFact}`
    if (saidOfAll.has(key)) return []
    saidOfAll.add(key)
    return issueGates(issue, clauseIds)
  })
}

function issueGates(issue: SemanticScopeIssue, clauseIds: readonly string[]): readonly SemanticGateLedgerEntry[] {
  const blocking = issue.coreRelationFact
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
  const { clauseId, state, candidates, failureReasonCode } = solution
  const blocking = state !== 'closed'
  const category = blocking ? 'safety-hard-gate' : 'candidate-generator-fallback'
  for (const { rejectedBy } of candidates) {
    for (const reasonCode of rejectedBy) ledger.push({ clauseId, stage: 'solver', category, reasonCode, blocking })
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
