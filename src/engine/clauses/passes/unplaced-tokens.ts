// Not built yet.

import type { CorrectionPass } from '../prefilter/evidence-prefilter'

/** Doubtful tokens that no clause owns join one, or stand as clauses of their own. */
export const placeUnownedTokens: CorrectionPass = (filtered, model) => model
