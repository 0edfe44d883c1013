import { hasKnowledge, isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { countCombinations } from '../../evidence/roles/banker-drag-groups'
import { isOrderPart, isPositiveAmount } from '../../evidence/token-questions'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { PricingBasis } from '../../gameplay/pricing-contracts'
import type { SourceRange } from '../../language/source-text'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { lyingWithin } from '../clause-message'
import type { ScopePricingBasis } from '../clause-scope'
import { changedTerm } from '../equal-copies'
import { canonicalScopePricingBasis } from './selection-rules'

/** What one unit of the amount pays for, by what the play allows. */
export function resolveCapabilityPricingBasis(
  gameplayToken: SemanticEvidence | undefined,
  selections: readonly SemanticEvidence[],
  canonicalBasis: ScopePricingBasis | undefined,
  systemCombination: boolean,
): ScopePricingBasis | undefined {
  const capability = resolveSemanticGameplayCapability(gameplayToken?.normalized)
  if (capability?.support !== 'executable') return canonicalBasis

  const { allowedBases, defaultBasis } = capability.pricing
  const { fixedGroupSize, chooseCount } = capability.grouping
  if (systemCombination && allowedBases.includes('per-generated-combination')) return 'per-generated-combination'

  // Complete groups are priced as the play prices them, whatever the marker says.
  const sourceGroups = countSourceGroups(selections.length, fixedGroupSize)
  const usualBasis = defaultBasis && canonicalScopePricingBasis(defaultBasis)
  if (sourceGroups !== undefined && defaultBasis) return usualBasis

  if (canonicalBasis && allowedBases.includes(capabilityBasis(canonicalBasis))) return canonicalBasis
  if (canonicalBasis === 'per-clause') {
    // A price for the whole order says the same as the usual one where that counts once.
    const combinations = chooseCount === undefined ? undefined : combinationMultiplicity(selections.length, chooseCount)
    const counts = { selections: selections.length, sourceGroups, combinations }
    return usualBasis && multiplicityOf(usualBasis, counts) === 1 ? usualBasis : 'per-clause'
  }
  const [onlyBasis, ...otherBases] = allowedBases
  return onlyBasis && otherBases.length === 0 ? canonicalScopePricingBasis(onlyBasis) : canonicalBasis
}

/** How many ways there are to choose; nothing when there is none or too many. */
export function combinationMultiplicity(total: number, choose: number): number | undefined {
  if (choose === 0) return Number.isInteger(total) && total >= 0 ? 1 : undefined
  const count = countCombinations(total, choose)
  return count > 0 && Number.isSafeInteger(count) ? count : undefined
}

/** 每组各10: several markers that say the same become one; else they stay as they are. */
export function collapseLocallyEquivalentPricingTerms(
  terms: CanonicalEvidenceTerms,
  segmentTokens: readonly SemanticEvidence[],
  gameplayToken?: SemanticEvidence,
): CanonicalEvidenceTerms {
  const [first, ...others] = terms
  const [amount, ...otherAmounts] = segmentTokens.filter(isPositiveAmount)
  if (!first || others.length === 0 || !amount || otherAmounts.length > 0) return terms

  const span = spanOfTerms(terms)
  if (span.end > amount.start || lyingWithin(segmentTokens, span.start, span.end).some(isOrderPart)) return terms

  const selections = segmentTokens.filter(isSelectionToken)
  const isSystem = segmentTokens.some((token) => hasKnowledge(token, 'grouping.system-combination'))
  const { fixedGroupSize, chooseCount } = resolveSemanticGameplayCapability(gameplayToken?.normalized)?.grouping ?? {}
  const sourceGroups = countSourceGroups(selections.length, fixedGroupSize)
  const combinations =
    isSystem && chooseCount !== undefined ? combinationMultiplicity(selections.length, chooseCount) : sourceGroups
  const counts = { selections: selections.length, sourceGroups, combinations }
  const multiplicities = new Set(
    terms.map(({ canonicalValue }) => multiplicityOf(canonicalScopePricingBasis(canonicalValue), counts)),
  )
  if (multiplicities.size > 1 || multiplicities.has(undefined)) return terms

  const firstBasis = canonicalScopePricingBasis(first.canonicalValue)
  const basis = resolveCapabilityPricingBasis(gameplayToken, selections, firstBasis, isSystem)
  if (!basis) return terms

  const canonicalValue = capabilityBasis(basis)
  const earliest = terms.find(({ sourceRange }) => sourceRange.start === span.start) ?? first
  const merged = changedTerm(earliest, {
    concept: `pricing.${canonicalValue}`,
    canonicalValue,
    sourceTokenIds: [...new Set(terms.flatMap(({ sourceTokenIds }) => sourceTokenIds))],
    knowledgeIds: [...new Set(terms.flatMap(({ knowledgeIds }) => knowledgeIds))],
    sourceRange: span,
  })
  return [merged]
}

/** Plays call the price of a whole clause the price of an order. */
const capabilityBasis = (basis: ScopePricingBasis): PricingBasis => (basis === 'per-clause' ? 'per-order' : basis)

/** How often a price would be paid; nothing where that is not known. */
interface PricedCounts {
  readonly selections: number
  readonly sourceGroups: number | undefined
  readonly combinations: number | undefined
}

function multiplicityOf(basis: ScopePricingBasis | undefined, counts: PricedCounts): number | undefined {
  switch (basis) {
    case 'per-clause':
      return 1
    case 'per-selection':
      return counts.selections || undefined
    case 'per-source-group':
      return counts.sourceGroups
    case 'per-generated-combination':
      return counts.combinations
    case undefined:
      return undefined
    default:
      return basis satisfies never
  }
}

/** How many complete groups the selections make. */
function countSourceGroups(selectionCount: number, fixedGroupSize: number | undefined): number | undefined {
  if (!fixedGroupSize || selectionCount === 0 || selectionCount % fixedGroupSize !== 0) return undefined
  return selectionCount / fixedGroupSize
}

const spanOfTerms = (terms: CanonicalEvidenceTerms): SourceRange =>
  terms
    .map(({ sourceRange }) => sourceRange)
    .reduce(({ start, end }, range) => ({ start: Math.min(start, range.start), end: Math.max(end, range.end) }))
