// Not built yet.

import { oncePer } from '../../../language/once-per'
import type { ClauseRecogniser } from '../../clause-message'

/** 二中二 01拖02 03拖04各10: bankers that stand for one another. */
export const confirmedBankerDragPairsScope: ClauseRecogniser = oncePer(() => undefined)
