// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 平特一肖 鼠牛虎各10: every selection is an order of its own. */
export const confirmedIndependentSelectionChildrenScope: ClauseRecogniser = () => undefined
