// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 三中三01.02.03 10: one play, one amount, one order. */
export const resolveCapabilityAtomicGraphScope: ClauseRecogniser = () => undefined
