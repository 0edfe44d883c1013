// Not built yet.

import { oncePer } from '../../../language/once-per'
import type { ClauseRecogniser } from '../../clause-message'

/** 三中三 01.02拖03.04, more rows like it, and one price for all. */
export const multiSourceBankerDragScope: ClauseRecogniser = oncePer(() => undefined)
