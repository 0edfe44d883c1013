// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 01各10 鼠20 红波各5: every amount closes a segment that stands on its own. */
export const independentlyClosedAmountSegmentsScope: ClauseRecogniser = () => undefined
