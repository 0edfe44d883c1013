// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 三中三 01.02拖03.04各10, and more rows, each with its own price. */
export const locallyPricedMultiSourceBankerDragScope: ClauseRecogniser = () => undefined
