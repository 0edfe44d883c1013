// Not built yet.

import { oncePer } from '../../../language/once-per'
import type { ClauseRecogniser } from '../../clause-message'

/** 特码, then 01.02各10 and 03各20 on lines of their own: the usual message. */
export const completeLineLocalBusinessScope: ClauseRecogniser = oncePer(() => undefined)
