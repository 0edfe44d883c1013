// Not built yet.

import { oncePer } from '../../../language/once-per'
import type { ClauseRecogniser } from '../../clause-message'

/** 特码01各10 02.03.04 …: the closed beginning apart, the rest on its own. */
export const closedPrefixThenResidualBusinessScope: ClauseRecogniser = oncePer(() => undefined)
