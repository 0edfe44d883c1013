// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 三中三每组10, then a group on each line. */
export const prefixPricedGroupedLinesScope: ClauseRecogniser = () => undefined
