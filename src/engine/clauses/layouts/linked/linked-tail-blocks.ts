// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 二连尾 3.5各10 三连尾 1.2.3各5: a block for each linked tail play. */
export const repeatedExplicitLinkedTailBlocksScope: ClauseRecogniser = () => undefined

/** 二连尾35/46各10: tails written as runs of digits. */
export const compactLinkedTailBusinessBlocksScope: ClauseRecogniser = () => undefined
