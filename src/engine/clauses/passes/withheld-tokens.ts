// Not built yet.

import type { CorrectionPass } from '../prefilter/evidence-prefilter'

/** 01各10, then 元 on the next line: the unit goes back to its amount. */
export const returnCrossLineUnits: CorrectionPass = (filtered, model) => model

/** 01各10 新老: regions that copy every clause join them; others stand apart. */
export const replicatePostfixRegions: CorrectionPass = (filtered, model) => model

/** A last number above 49 is noted as an ignored total. */
export const noteBareDeclarations: CorrectionPass = (filtered, model) => model
