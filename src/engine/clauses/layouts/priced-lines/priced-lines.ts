// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** Lines that each have their own price, and may each have their own play. */
export const independentExplicitPricedLineBlocksScope: ClauseRecogniser = () => undefined
