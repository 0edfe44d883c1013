/*
 * Turns the price bindings of a solver decision into the pricing intent of a clause. What was
 * written in the clause is the base, and the decision's state, reasons, amount, basis and target
 * are laid over it. Play, signs and the word 各 then settle whether the price is marked as one for
 * each number.
 */
import { semanticPricingTokenIdentity } from '../../evidence/roles/per-number-pricing'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { onlyValue } from '../../language/lists'
import type { SemanticPricingIntent } from '../intents/intent-bundle'
import type { ClauseMaterial } from './clause-material'

/** The price that the solver bound to the clause. One decision has one amount. */
export function decidedPricing(material: ClauseMaterial): SemanticPricingIntent {
  const { bindings, basis, target } = material.decision.pricing
  // Bindings that agree count as one: 10 and 10 give 10, while 10 and 20 give undefined and so an
  // ambiguous price.
  const amount = onlyValue(bindings, (binding) => binding.amount)
  // The written pricing must be spread first, or it would hide the decision. Without a sole
  // amount, basis and target are still set. A written `relationKind` survives when the last
  // condition fails.
  return {
    ...material.pricing,
    ...(amount === undefined
      ? { state: 'ambiguous', reasonCodes: ['amount-scope-conflict'] }
      : { state: 'resolved', reasonCodes: [] }),
    amount,
    basis,
    target,
    ...(target === 'expanded-selection' && distributesZodiacs(material) && { relationKind: 'controlled-per-number' }),
  }
}

/** 特码 鼠牛各5: the price is for each number of the signs. */
function distributesZodiacs({ selection, localEvidence, decision }: ClauseMaterial): boolean {
  return (
    resolveSemanticGameplayCapability(decision.gameplay)?.family === 'number-single' &&
    selection.selectionKind === 'zodiac' &&
    localEvidence.some((token) => token.kind === '介词' && semanticPricingTokenIdentity(token) === '各')
  )
}
