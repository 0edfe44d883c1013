// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 新澳, an unknown word, then orders: a heading that breaks off. */
export const interruptedLeadingRegionHeadingScope: ClauseRecogniser = () => undefined
