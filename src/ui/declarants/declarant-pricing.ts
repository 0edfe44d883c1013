// Not built yet.
import type { DeclarantsScreen } from './declarant-cards'

export function renderDeclarantPricingChoices(screen: DeclarantsScreen): void {}

/** Which odds? */
export function startDeclarantPricing(screen: DeclarantsScreen): void {}
