// Not built yet.

import type { CorrectionPass } from '../prefilter/evidence-prefilter'

/** An unpriced clause that reaches over a blank line. */
export const reportParagraphCrossings: CorrectionPass = (filtered, model) => model

/** A last line with only a number above 49 is a declared total, no clause. */
export const dropTrailingDeclaration: CorrectionPass = (filtered, model) => model

/** A unit that a blank line parts from its amount stands on its own. */
export const detachParagraphUnits: CorrectionPass = (filtered, model) => model

/** One loose unit and one closed clause belong together. */
export const attachOnlyLooseUnit: CorrectionPass = (filtered, model) => model
