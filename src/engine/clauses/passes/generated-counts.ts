// Not built yet.

import type { CorrectionPass } from '../prefilter/evidence-prefilter'

/** 鼠牛10肖: the classifier behind a price joins the clause of that price. */
export const ownPostfixZodiacClassifiers: CorrectionPass = (filtered, model) => model

/** 三中三复式…各10共4组: a declared count joins its clause, with a note where it is wrong. */
export const checkGeneratedCounts: CorrectionPass = (filtered, model) => model
