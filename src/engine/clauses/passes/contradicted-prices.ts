// Not built yet.

import type { CorrectionPass } from '../prefilter/evidence-prefilter'

/** 鼠10二十: a clause that ends where one more amount begins loses its price. */
export const releaseBeforeChineseAmounts: CorrectionPass = (filtered, model) => model

/** 01.02各。03各10: selections whose marker has no amount leave the clause. */
export const splitIncompletePricingPrefixes: CorrectionPass = (filtered, model) => model

/** 10到01: a clause with a range that nobody can mean is open. */
export const rejectInvalidRanges: CorrectionPass = (filtered, model) => model

/** 每组各号10: markers that contradict one another leave the clause unpriced. */
export const rejectCompetingMarkers: CorrectionPass = (filtered, model) => model
