/*
 * Compares what the solver decided about each clause with what later stages made of it, and
 * returns a reason code for each contradiction. Scoped bundles are first paired with their
 * projections by place and gathered under their clause. Each solution then passes through the
 * bundle checks, which look at the states, the projection's outcome, the intents and finally the
 * business items. The last two run tables of mismatch predicates against the closed decision and
 * stay silent without one. Nothing is corrected or thrown here; the result is only a list of
 * entries.
 */
import type { PublishedClauseScope } from '../../clauses/clause-scope'
import { semanticCountedAmount } from '../../gameplay/exact-amounts'
import { joined, mapped } from '../../language/lists'
import { resolveZodiacSelectionFromRegistry } from '../../numbers/attribute-registry'
import type { SemanticIntentBundle } from '../intents/intent-bundle'
import type { NormalizedScopedBusinessStructure, ScopedProjectionResult } from '../projection/business-structure'
import { baseClauseId, type ScopedClauseBundle, type ScopedSemanticIntent } from '../scoped/scoped-intent'
import type { SemanticClauseSolution, SemanticClosedDecision, SemanticConstraintPlan } from '../solver/constraint-plan'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_RECOGNITION_GATE_AUDIT_VERSION = 'semantic-recognition-gate-audit-v12'

/** Two stages disagree about a clause, or the projection judged a closed one again. */
export interface SemanticGateLedgerEntry {
  readonly clauseId: string
  readonly reasonCode: string
}

export interface SemanticGateAuditInput {
  readonly scope: PublishedClauseScope
  readonly constraintPlan: SemanticConstraintPlan
  readonly scoped: ScopedSemanticIntent
  /** One for each scoped bundle, in its order. */
  readonly projections: readonly ScopedProjectionResult[]
}

/** Where the stages of a message contradict each other, which is a fault of the engine. Ids and codes, never text. */
export function auditSemanticRecognitionGates(input: SemanticGateAuditInput): readonly SemanticGateLedgerEntry[] {
  const materializedByClause = materializedBundles(input)
  return input.constraintPlan.solutions.flatMap((solution) => {
    const { clauseId, state } = solution
    const materialized = materializedByClause.get(clauseId) ?? []
    // The checks run once for each bundle, so a closed solution without any bundle would pass
    // unnoticed and needs a code of its own. An unclosed solution without bundles gives no entry.
    const reasonCodes =
      state === 'closed' && materialized.length === 0
        ? ['solver-closed-intent-missing']
        : materialized.flatMap((bundle) => BUNDLE_CHECKS.flatMap((faultsOf) => faultsOf(solution, bundle)))
    // Equal codes from several bundles of a clause stay separate entries.
    return reasonCodes.map((reasonCode) => ({ clauseId, reasonCode }))
  })
}

/** A bundle and the business items that became of it. */
interface MaterializedBundle {
  readonly scoped: ScopedClauseBundle
  /**
   * Undefined when there are fewer projections than bundles; the checks that read it then report
   * nothing.
   */
  readonly projection: ScopedProjectionResult | undefined
}

function materializedBundles({
  scope,
  scoped: { scopedBundles },
  projections,
}: SemanticGateAuditInput): ReadonlyMap<string, readonly MaterializedBundle[]> {
  const byClause = new Map<string, MaterializedBundle[]>()
  // Each published clause starts with an empty list, so a bundle can only be filed under a clause
  // of the scope.
  for (const { clauseId } of scope.clauses) byClause.set(clauseId, [])
  const clauseIds = mapped(scope.clauses, ({ clauseId }) => clauseId)
  scopedBundles.forEach((scoped, place) => {
    // The id is tried as it stands, and only then traced back to a base clause. Several bundles
    // can therefore share one clause, as with an order for two regions. A bundle for which no list
    // is found is passed over.
    const ofClause = byClause.get(scoped.clauseId) ?? byClause.get(baseClauseId(scoped.clauseId, clauseIds) ?? '')
    // The place counts through all scoped bundles, not through those of one clause, so the
    // projections must keep exactly that order.
    ofClause?.push({ scoped, projection: projections[place] })
  })
  return byClause
}

/** Why a bundle contradicts what the solver said of its clause. */
type BundleCheck = (solution: SemanticClauseSolution, bundle: MaterializedBundle) => readonly string[]

/**
 * This order is also the order of the codes for a bundle, which the tests compare. Naming the
 * functions above their declarations works because function declarations are hoisted; the mismatch
 * tables below are constants and are read only when a check is called.
 */
const BUNDLE_CHECKS: readonly BundleCheck[] = [materializationFaults, projectionFaults, intentFaults, itemFaults]

function materializationFaults({ state }: SemanticClauseSolution, { scoped }: MaterializedBundle): readonly string[] {
  // A bundle under a clause that the solver left open is already the contradiction, whatever state
  // the bundle claims.
  if (state !== 'closed') return ['unselected-solver-clause-materialized']
  return scoped.state === 'closed' ? [] : ['solver-closed-intent-not-closed']
}

function projectionFaults(
  { state }: SemanticClauseSolution,
  { scoped, projection }: MaterializedBundle,
): readonly string[] {
  if (!projection) return []
  if (projection.ok) return state === 'closed' ? [] : ['projection-succeeded-without-solver-closure']

  const { internalContractFailure, reasonCodes } = projection
  // This code replaces the ordinary reasons, which are not reported beside it.
  if (internalContractFailure) return [internalContractFailure.code]
  // A closed bundle should not be judged again by the projection, so its refusals are entries.
  // Refusals of a bundle that is not closed follow from its state and are left out.
  return scoped.state === 'closed' ? reasonCodes : []
}

/** Where the intents say something else than the solver decided. */
function intentFaults({ closedDecision }: SemanticClauseSolution, { scoped }: MaterializedBundle): readonly string[] {
  // Without a closed decision there is nothing to compare with, and a bundle that is not closed is
  // left to the check of the states.
  if (!closedDecision || scoped.state !== 'closed') return []
  const found = INTENT_MISMATCHES.filter(({ differs }) => differs(scoped.bundle, closedDecision))
  return mapped(found, ({ reasonCode }) => reasonCode)
}

/** Where the business items do. */
function itemFaults({ closedDecision }: SemanticClauseSolution, { projection }: MaterializedBundle): readonly string[] {
  if (!closedDecision || !projection?.ok) return []
  const found = ITEM_MISMATCHES.filter(({ differs }) => differs(projection.structure, closedDecision))
  return mapped(found, ({ reasonCode }) => reasonCode)
}

/**
 * One comparison of a later stage's restatement, an intent bundle or a business structure, with
 * the solver's decision. True from the predicate means that they disagree.
 */
interface Mismatch<Restated> {
  readonly reasonCode: string
  readonly differs: (restated: Restated, decision: SemanticClosedDecision) => boolean
}

const INTENT_MISMATCHES: readonly Mismatch<SemanticIntentBundle>[] = [
  {
    reasonCode: 'solver-closed-materialized-selection-token-mismatch',
    differs: ({ selection: { items } }, { selection }) => {
      const decidedIds = new Set(selection.sourceTokenIds)
      // This looks one way only: a token that the solver did not decide on is a mismatch, while a
      // decided token that no item uses is not reported here.
      return items.some(({ sourceTokenIds }) => sourceTokenIds.some((id) => !decidedIds.has(id)))
    },
  },
  {
    reasonCode: 'solver-closed-materialized-selection-value-mismatch',
    // Values are compared only where the solver took them straight from the source and the bundle
    // derived nothing. Elsewhere the two lists need not match item by item.
    differs: ({ selection: { derivation, items } }, { selection }) =>
      selection.resolution === 'source-values' &&
      !derivation &&
      !areSameValues(
        mapped(items, ({ normalizedValue }) => normalizedValue),
        selection.resolvedValues,
      ),
  },
  {
    reasonCode: 'solver-closed-materialized-grouping-mismatch',
    differs: (bundle, { grouping }) => bundle.grouping.groupingKind !== grouping.kind,
  },
  {
    reasonCode: 'solver-closed-materialized-pricing-mismatch',
    // The decision may hold several amounts, and the bundle's amount need only be one of them. A
    // missing amount is a mismatch, even if basis and target agree.
    differs: ({ pricing: { basis, target, amount } }, { pricing }) =>
      basis !== pricing.basis ||
      target !== pricing.target ||
      amount === undefined ||
      !pricing.amountValues.includes(amount),
  },
]

const ITEM_MISMATCHES: readonly Mismatch<NormalizedScopedBusinessStructure>[] = [
  {
    reasonCode: 'solver-closed-direct-selection-projection-mismatch',
    // All the conditions before the comparison limit it to plain number lists priced by item.
    // Other groupings may arrange their numbers differently, so they are not judged here.
    differs: (structure, { grouping, pricing, selection }) =>
      grouping.kind === 'single-selection-list' &&
      selection.kind === 'number' &&
      pricing.target === 'selection-items' &&
      selection.resolution === 'source-values' &&
      !areSameValues(selectionsOf(structure), selection.resolvedValues),
  },
  {
    reasonCode: 'solver-closed-zodiac-expansion-mismatch',
    differs: (structure, { grouping, pricing, selection }) =>
      grouping.kind === 'single-selection-list' &&
      pricing.target === 'expanded-selection' &&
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
  // A sign that cannot be resolved, no amount, or more than one amount all count as a mismatch,
  // since the one price for every number would then be unknown.
  if (!expansion.ok || amount === undefined || otherAmounts.length > 0) return false

  const selections = selectionsOf(structure)
  // The same test serves for a single item and for the whole structure. With 0.57 for five numbers
  // the total must be 2.85; the plain product 0.57 * 5 ends in other digits and fails the strict
  // comparison.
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

/**
 * Order and repetition count: 01 02 is not the same as 02 01, nor as 01 02 02.
 */
const areSameValues = (values: readonly string[], others: readonly string[]): boolean =>
  values.length === others.length && values.every((value, place) => value === others[place])
