import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { type GroupingKind, type PricingTarget, resolveSemanticPricingContract } from '../../gameplay/pricing-contracts'
import { listsByKey } from '../../language/lists'
import type { SemanticGroupingIntent, SemanticSelectionIntent } from '../intents/intent-bundle'
import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import { projectionFailure, type ResolvedBundle, type ScopedProjectionResult } from './business-structure'
import { projectExpansion } from './expansion-items'
import { projectGroups } from './grouped-items'

/** Enters the logic fingerprint of the engine; stands for selection-semantics too. */
export const SEMANTIC_SCOPED_INTENT_PROJECTION_VERSION = 'semantic-scoped-intent-projection-v24'

/** One bundle as business items, or exactly one reason why not. */
export function projectScopedSemanticIntent(scopedBundle: ScopedClauseBundle): ScopedProjectionResult {
  const projection = projectScopedSemanticIntentFromBundle(scopedBundle)
  if (projection.ok) return projection
  return { ...projection, internalContractFailure: { code: 'solver-closed-projection-contract-failure' } }
}

function projectScopedSemanticIntentFromBundle(scopedBundle: ScopedClauseBundle): ScopedProjectionResult {
  const resolved = resolveBundle(scopedBundle)
  if (typeof resolved === 'string') return projectionFailure(resolved)
  return projectExpansion(resolved) ?? projectGroups(resolved)
}

/** Every slot of the bundle, or the first reason why one is not settled. */
function resolveBundle(scopedBundle: ScopedClauseBundle): ResolvedBundle | string {
  const { selection, grouping, pricing, gameplay: decidedGameplay } = scopedBundle.bundle
  const selectionReason = firstReason(selection.reasonCodes, SELECTION_REASONS)
  if (selectionReason) return selectionReason
  if (selection.state !== 'resolved' || selection.items.length === 0) return 'selection-incomplete'

  const { groupingKind } = grouping
  const [group] = grouping.groups
  if (!group) return 'grouping-incomplete'
  if (!arePoolsAgreed(scopedBundle, selection, grouping)) return 'invalid-selection-group'

  const { amount, basis, target } = pricing
  if (pricing.state !== 'resolved' || amount === undefined) {
    return selection.selectionKind === 'number-attribute' ? 'attribute-pricing-unresolved' : 'pricing-incomplete'
  }

  const gameplay = normalizedGameplay(decidedGameplay)
  const gameplayReason = gameplayRefusal(gameplay, selection, groupingKind, target)
  if (gameplayReason) return gameplayReason
  const contract = resolveSemanticPricingContract(groupingKind, basis, target)
  if (!contract) return 'pricing-basis-mismatch'

  return {
    scopedBundle,
    selection,
    grouping,
    group,
    gameplay,
    amount,
    groupingKind,
    basis: contract.basis,
    target: contract.target,
    selectionsByToken: selectionsByToken(selection),
  }
}

/** Of the first row that has any of the codes, the one that the intent names first. */
function firstReason(codes: readonly string[], rows: readonly (readonly string[])[]): string | undefined {
  if (codes.length === 0) return undefined
  return rows.map((row) => codes.find((code) => row.includes(code))).find((code) => code !== undefined)
}

const SELECTION_REASONS = [
  ['explicit-zodiac-gameplay-selection-mismatch', 'special-zodiac-main-classification-unsupported'],
  ['attribute-expression-scope-conflict'],
  ['attribute-mixed-scope-unresolved'],
  ['attribute-expansion-unavailable'],
  ['package-attribute-authority-missing'],
  ['tail-shape-unsupported'],
  [
    'attribute-expression-operator-unresolved',
    'attribute-expression-operator-unsupported',
    'attribute-expression-authority-missing',
    'attribute-expression-empty-intersection',
  ],
]

/** 三中三 01拖02拖03.04: selection, grouping and decision tell the same pools, or none of them has any. */
function arePoolsAgreed(
  { closedDecision }: ScopedClauseBundle,
  { selectionKind, items }: SemanticSelectionIntent,
  { groupingKind, selectionPools, chooseCount }: SemanticGroupingIntent,
): boolean {
  const decided = closedDecision.derivationFacts.selectionPools
  if (!decided || !selectionPools) return !decided && !selectionPools

  const values = selectionPools.flatMap((pool) => pool.values)
  return (
    groupingKind === 'system-combination' &&
    selectionKind === decided.kind &&
    selectionPools.length === chooseCount &&
    chooseCount === decided.chooseCount &&
    selectionPools.every((pool) => pool.values.length > 0) &&
    new Set(values).size === values.length &&
    JSON.stringify(selectionPools) === JSON.stringify(decided.pools) &&
    JSON.stringify(values) === JSON.stringify(items.map(({ normalizedValue }) => normalizedValue))
  )
}

/** 二连 is 二连肖. */
const normalizedGameplay = (gameplay: string): string => (/^[二三四五]连$/.test(gameplay) ? `${gameplay}肖` : gameplay)

function gameplayRefusal(
  gameplay: string,
  { selectionKind, derivation }: SemanticSelectionIntent,
  groupingKind: GroupingKind,
  target: PricingTarget,
): string | undefined {
  const capability = resolveSemanticGameplayCapability(gameplay)
  if (capability?.grouping.dragRequiresOrderedPools && groupingKind === 'banker-drag') {
    return 'banker-drag-structure-conflict'
  }
  const needsNumbers =
    capability?.family === 'number-single' && selectionKind === 'zodiac' && target === 'expanded-selection'
  return needsNumbers && derivation?.kind !== 'zodiac-expansion' ? 'attribute-expansion-unavailable' : undefined
}

const selectionsByToken = ({ items }: SemanticSelectionIntent): ReadonlyMap<string, readonly string[]> =>
  listsByKey(items.map(({ sourceTokenIds, normalizedValue }) => [sourceTokenIds, normalizedValue]))
