// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 各10 01.02 03.04: a price in front of two lists, of which it may mean one. */
export const ambiguousPrefixPricingParallelSelectionScope: ClauseRecogniser = () => undefined
