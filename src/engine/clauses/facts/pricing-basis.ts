import { isSelectionToken, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { countCombinations } from '../../evidence/roles/banker-drag-groups'
import { isOrderPart, isPositiveAmount, isSystemMark } from '../../evidence/token-questions'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { executableCapability, resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { PricingBasis } from '../../gameplay/pricing-contracts'
import { rangeAround } from '../../language/source-text'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { lyingWithin } from '../clause-message'
import type { ScopePricingBasis } from '../clause-scope'
import { changedTerm } from '../equal-copies'
import { canonicalScopePricingBasis } from './selection-rules'

/** What one unit of the amount pays for, by what the play allows. */
export function resolveCapabilityPricingBasis(
  gameplayToken: SemanticEvidence | undefined,
  selections: Tokens,
  canonicalBasis: ScopePricingBasis | undefined,
  systemCombination: boolean,
): ScopePricingBasis | undefined {
  const capability = executableCapability(gameplayToken?.normalized)
  if (!capability) return canonicalBasis

  const { allowedBases } = capability.pricing
  if (systemCombination && allowedBases.includes('per-generated-combination')) return 'per-generated-combination'

  // Complete groups are priced as the play prices them, whatever the marker says.
  const usual = usualBasis(capability)
  if (countSourceGroups(selections.length, capability.grouping.fixedGroupSize) !== undefined) return usual

  if (canonicalBasis && allowsBasis(capability, canonicalBasis)) return canonicalBasis
  // A price for the whole order says the same as one for its only selection.
  if (canonicalBasis === 'per-clause') {
    return usual === 'per-selection' && selections.length === 1 ? usual : canonicalBasis
  }
  return allowedBases.length === 1 ? usual : canonicalBasis
}

/** What an amount pays for where no price word tells it. */
export const usualBasis = ({ pricing: { defaultBasis } }: GameplayCapability): ScopePricingBasis | undefined =>
  defaultBasis && canonicalScopePricingBasis(defaultBasis)

export const allowsBasis = ({ pricing }: GameplayCapability, basis: ScopePricingBasis): boolean =>
  pricing.allowedBases.includes(capabilityBasis(basis))

/** How many ways there are to choose; nothing when there is none or too many. */
export function combinationMultiplicity(total: number, choose: number): number | undefined {
  if (choose === 0) return Number.isInteger(total) && total >= 0 ? 1 : undefined
  const count = countCombinations(total, choose)
  return count > 0 && Number.isSafeInteger(count) ? count : undefined
}

/** 每组各10: several markers that say the same become one; else they stay as they are. */
export function collapseLocallyEquivalentPricingTerms(
  terms: CanonicalEvidenceTerms,
  segmentTokens: Tokens,
  gameplayToken?: SemanticEvidence,
): CanonicalEvidenceTerms {
  const [first, ...others] = terms
  const [amount, ...otherAmounts] = segmentTokens.filter(isPositiveAmount)
  if (!first || others.length === 0 || !amount || otherAmounts.length > 0) return terms

  const span = rangeAround(terms.map(({ sourceRange }) => sourceRange))
  if (span.end > amount.start || lyingWithin(segmentTokens, span.start, span.end).some(isOrderPart)) return terms

  const selections = segmentTokens.filter(isSelectionToken)
  const isSystem = segmentTokens.some(isSystemMark)
  const { fixedGroupSize, chooseCount } = resolveSemanticGameplayCapability(gameplayToken?.normalized)?.grouping ?? {}
  const sourceGroups = countSourceGroups(selections.length, fixedGroupSize)
  const combinations =
    isSystem && chooseCount !== undefined ? combinationMultiplicity(selections.length, chooseCount) : sourceGroups
  // How often each price would be paid; nothing where that is not known.
  const counts: Readonly<Record<ScopePricingBasis, number | undefined>> = {
    'per-clause': 1,
    'per-selection': selections.length || undefined,
    'per-source-group': sourceGroups,
    'per-generated-combination': combinations,
  }
  const bases = terms.map(({ canonicalValue }) => canonicalScopePricingBasis(canonicalValue))
  const multiplicities = new Set(bases.map((basis) => basis && counts[basis]))
  if (multiplicities.size > 1 || multiplicities.has(undefined)) return terms

  const basis = resolveCapabilityPricingBasis(gameplayToken, selections, bases[0], isSystem)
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

/** How many complete groups the selections make. */
function countSourceGroups(selectionCount: number, fixedGroupSize: number | undefined): number | undefined {
  if (!fixedGroupSize || selectionCount === 0 || selectionCount % fixedGroupSize !== 0) return undefined
  return selectionCount / fixedGroupSize
}
