import type { ScopePricingBinding } from '../../clauses/clause-scope'
import { hasKnowledge, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { validateSemanticBoundPriceAmounts } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { PricingBasis, PricingTarget } from '../../gameplay/pricing-contracts'
import { mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import type { CanonicalEvidenceTerm, CanonicalEvidenceTerms } from '../../terms/canonical-term'
import {
  type SemanticPricingIntent,
  type SemanticPricingScope,
  type SemanticSelectionIntent,
  value,
} from '../intents/intent-bundle'
import { joined, onlyValue, revised } from '../intents/lists-and-records'
import { mappedBindingBasis } from '../solver/candidate-readings'
import type { SemanticClosedDecision } from '../solver/constraint-plan'
import { type ClauseMaterial, isGenerated, type ScopedMessage } from './clause-material'
import { clauseEvidenceRef } from './scoped-intent'

/** A clause with the price that its own bindings give, as its play demands it; a plain list of numbers has a play. */
export interface PricedClause extends ClauseMaterial {
  /** Of the play that the clause names. */
  readonly gameplayCapability: GameplayCapability | undefined
}

export function priceClause(material: ClauseMaterial, { canonicalTerms }: ScopedMessage): PricedClause {
  const { gameplay, selection } = material
  const gameplayCapability = gameplay.capability ?? resolveSemanticGameplayCapability(gameplay.gameplay.value)

  const written = localPricingIntent(material, canonicalTerms)
  const pricing = isDirectZodiac(gameplayCapability) ? directZodiacPricing(written, selection) : written
  const priced = { gameplayCapability, ...material, pricing }
  // The play of a decision is written over this one.
  return priced
}

export const isDirectZodiac = (capability?: GameplayCapability): boolean =>
  capability?.support === 'executable' && capability.family === 'direct-zodiac'

// The price of the clause's own bindings

function localPricingIntent(material: ClauseMaterial, canonicalTerms: CanonicalEvidenceTerms): SemanticPricingIntent {
  const [binding, otherBinding] = material.keptBindings
  if (binding && !otherBinding) return boundPricing(material, binding, canonicalTerms)

  const { declaredTotal, target, ...open } = material.pricing
  const state = binding ? 'ambiguous' : 'unresolved'
  const [amountCode, basisCode] = binding
    ? ['amount-scope-conflict', 'pricing-basis-conflict']
    : ['missing-amount', 'pricing-basis-unresolved']
  return {
    ...open,
    state,
    amount: value(state, undefined, [amountCode]),
    basis: value(state, undefined, [basisCode]),
    scope: pricingScope(material, 'local-clause', material.keptBindings),
    evidence: pricingEvidence(material, canonicalTerms),
    reasonCodes: [amountCode, basisCode],
  }
}

function boundPricing(
  material: ClauseMaterial,
  binding: ScopePricingBinding,
  canonicalTerms: CanonicalEvidenceTerms,
): SemanticPricingIntent {
  const { pricing, grouping, localEvidence, decision } = material
  const unit = semanticPricingUnit(localEvidence, binding.unitSourceTokenId, pricing.unit)
  const refusals = validateSemanticBoundPriceAmounts([binding.amount])
  if (refusals.length > 0) {
    return {
      ...pricing,
      state: 'unsupported',
      amount: value('unsupported', undefined, refusals),
      ...(unit && { unit }),
      reasonCodes: refusals,
    }
  }

  const basis = isGenerated(grouping) ? 'per-generated-combination' : mappedBindingBasis(binding.basis)
  const isExpanded = basis === 'per-selection' && pricing.target === 'expanded-selection'
  return revised(withoutDeclaredTotal(pricing), {
    state: 'resolved',
    amount: value('resolved', binding.amount),
    basis: value('resolved', basis),
    target: isExpanded ? 'expanded-selection' : pricingTargetFor(basis),
    scope: pricingScope(material, binding.kind, material.keptBindings, binding.sourceRole),
    // That of a decided price is written over this one.
    evidence: decidedAmount(decision) === undefined ? pricingEvidence(material, canonicalTerms) : pricing.evidence,
    reasonCodes: [],
    ...(unit && { unit }),
  })
}

/** The one amount of the decision; nothing where it has several or none. */
export function decidedAmount(decision: SemanticClosedDecision | undefined): number | undefined {
  const amount = onlyValue(decision?.pricing.bindings ?? [], (binding) => binding.amount)
  return amount
}

/** A total is told of the message, not of a price that is bound. */
export function withoutDeclaredTotal(pricing: SemanticPricingIntent): SemanticPricingIntent {
  if (!pricing.declaredTotal) return pricing
  const { declaredTotal, ...told } = pricing
  return told
}

function pricingTargetFor(basis: PricingBasis): PricingTarget {
  switch (basis) {
    case 'per-selection':
      return 'selection-items'
    case 'per-source-group':
      return 'source-groups'
    case 'per-generated-combination':
      return 'generated-combinations'
    case 'per-order':
      return 'order'
    default:
      return basis satisfies never
  }
}

export const pricingScope = (
  { clause, intentScopeId }: ClauseMaterial,
  kind: SemanticPricingScope['kind'],
  bindings: readonly Pick<ScopePricingBinding, 'bindingId'>[],
  sourceRole?: SemanticPricingScope['sourceRole'],
): SemanticPricingScope => ({
  kind,
  scopeIds: [intentScopeId],
  clauseIds: [clause.clauseId],
  parentScopeId: clause.parentScopeId,
  pricingBindingIds: mapped(bindings, ({ bindingId }) => bindingId),
  ...(sourceRole && { sourceRole }),
})

/** The tokens of amount, unit and price word. */
function pricingEvidence(
  { keptBindings, localEvidence, intentScopeId }: ClauseMaterial,
  canonicalTerms: CanonicalEvidenceTerms,
): SemanticPricingIntent['evidence'] {
  const ids = new Set(
    joined(keptBindings, ({ amountSourceTokenId, unitSourceTokenId, canonicalTermId }) => [
      amountSourceTokenId,
      unitSourceTokenId,
      ...(termsById(canonicalTerms).get(canonicalTermId)?.sourceTokenIds ?? []),
    ]),
  )
  return clauseEvidenceRef(
    localEvidence.filter(({ id }) => ids.has(id)),
    intentScopeId,
  )
}

const termsById = oncePer(
  (terms: CanonicalEvidenceTerms): ReadonlyMap<string | undefined, CanonicalEvidenceTerm> =>
    new Map(terms.map((term) => [term.termId, term])),
)

/** The unit behind an amount; a word that counts selections is no unit of money. */
export function semanticPricingUnit(
  tokens: readonly SemanticEvidence[],
  unitTokenId: string | undefined,
  fallbackUnit: string | undefined,
): string | undefined {
  const unit = unitTokenId === undefined ? undefined : tokenIndex(tokens).withId(unitTokenId)
  if (!unit) return fallbackUnit
  const isMoney = hasKnowledge(unit, 'ontology.amount.money-unit', 'ontology.amount.controlled-each-item-unit')
  return hasKnowledge(unit, 'ontology.selection.quantifiers') && !isMoney ? '元' : unit.normalized
}

// What the play demands

/** 特肖鼠10 is a price for the one sign; 特肖鼠牛10 leaves open for what it is. */
function directZodiacPricing(
  pricing: SemanticPricingIntent,
  { state, selectionKind, items }: SemanticSelectionIntent,
): SemanticPricingIntent {
  if (state !== 'resolved' || selectionKind.value !== 'zodiac') return pricing
  if (pricing.basis.value === 'per-selection') return pricing
  if (pricing.basis.value === 'per-order' && items.length === 1) {
    return { ...pricing, basis: value('resolved', 'per-selection'), target: 'selection-items' }
  }

  const { target, ...open } = pricing
  const undecided = 'pricing-basis-unresolved'
  return {
    ...open,
    state: 'unresolved',
    basis: value('unresolved', undefined, [undecided]),
    reasonCodes: [...new Set([...pricing.reasonCodes, undecided])],
  }
}

// Numbers without a play
