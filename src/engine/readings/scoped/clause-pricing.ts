import { hasKnowledge } from '../../evidence/evidence-token'
import {
  hasSemanticExplicitPerNumberPricingRelation,
  semanticPricingTokenIdentity,
} from '../../evidence/roles/per-number-pricing'
import { executableCapability, resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { onlyValue } from '../../language/lists'
import { type SemanticPricingIntent, value } from '../intents/intent-bundle'
import type { SemanticClosedDecision } from '../solver/constraint-plan'
import { type ClauseMaterial, perSelectionTokenIds, type ScopedMessage } from './clause-material'

/** The price that the solver bound to the clause. One decision has one amount. */
export function decidedPricing(material: ClauseMaterial): SemanticPricingIntent {
  const { bindings, basis, target } = material.decision.pricing
  const amount = onlyValue(bindings, (binding) => binding.amount)
  const state = amount === undefined ? 'ambiguous' : 'resolved'
  const reasonCodes = amount === undefined ? ['amount-scope-conflict'] : []

  return {
    ...material.pricing,
    state,
    amount: value(state, amount),
    basis: value('resolved', basis),
    target,
    reasonCodes,
    ...(material.decision.pricingTarget === 'expanded-selection' &&
      distributesZodiacs(material) && { relationKind: 'controlled-per-number' }),
  }
}

// What the price is told for

/** 特码 鼠牛各5: the price is for each number of the signs. */
function distributesZodiacs({ selection, localEvidence, decision }: ClauseMaterial): boolean {
  return (
    resolveSemanticGameplayCapability(decision.gameplay)?.family === 'number-single' &&
    selection.selectionKind.value === 'zodiac' &&
    localEvidence.some((token) => token.kind === '介词' && semanticPricingTokenIdentity(token) === '各')
  )
}

/** 红波各数5, 特码鼠牛各5 */
export function isExplicitPerNumber(material: ClauseMaterial, { canonicalTerms }: ScopedMessage): boolean {
  const { localEvidence, selection, decision } = material
  const priceWords = localEvidence.filter(({ id }) => perSelectionTokenIds(canonicalTerms).has(id))
  return (
    hasSemanticExplicitPerNumberPricingRelation(priceWords, selection.selectionKind.value === 'zodiac') ||
    distributesZodiacs(material) ||
    localEvidence.some(
      (token) =>
        hasKnowledge(token, 'ontology.pricing.per-selection.contextual-near-form') ||
        (token.kind === '介词' &&
          (hasKnowledge(token, 'ontology.pricing.distributive-quantity') ||
            (semanticPricingTokenIdentity(token) === '一号' && !isDirectZodiac(decision)))),
    )
  )
}

const isDirectZodiac = ({ gameplay }: SemanticClosedDecision): boolean =>
  executableCapability(gameplay)?.family === 'direct-zodiac'
