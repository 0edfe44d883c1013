// Not built yet.

import type { CorrectionPass } from '../prefilter/evidence-prefilter'

/** 01各10=10 20: restated totals are noted; any other amount that prices nothing leaves its clause open. */
export const placeLooseAmounts: CorrectionPass = (filtered, model) => model
