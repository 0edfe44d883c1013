// Not built yet.

import type { SemanticEvidence } from '../evidence/evidence-token'
import type { TermPass } from './canonical-term'

/** 12=50: whatever stands between number and amount prices the number. */
export const numberAmountPairMarkers: TermPass = () => []

/** 12买50: a verb between selection and amount. */
export const placeOrderPrices: TermPass = () => []

/** 12特码50: the play between number and amount. */
export const specialNumberPrices: TermPass = () => []

/** 12 50元: only the unit tells the amount. */
export const amountsBeforeUnit: TermPass = () => []

/** 鼠、50元: the only selection, a neutral connector, an amount with its unit. */
export const loneSelectionAmount: TermPass = () => []

/** Does a verb or pair connector price each selection or each written group? */
export function governedPlacePricingBasis(
  ordered: readonly SemanticEvidence[],
  marker: SemanticEvidence,
): 'per-selection' | 'per-source-group' {
  return 'per-selection'
}
