// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 01各1002各5: an amount that runs into the next number. */
export const ambiguousCompactAmountBoundaryScope: ClauseRecogniser = () => undefined

/** 01各10 02各20 03各30: one priced selection after another. */
export const completeSequentialLocalPricingScope: ClauseRecogniser = () => undefined
