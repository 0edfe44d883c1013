// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 三中三01.02.03 10 04.05.06 20: blocks side by side, each with its amount. */
export const adjacentCapabilityAmountBlocksScope: ClauseRecogniser = () => undefined
