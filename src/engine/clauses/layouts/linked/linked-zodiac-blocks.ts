// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 二连肖 鼠牛 虎兔 各10 三连肖…各5 01各10: runs of linked zodiacs, with numbers behind them. */
export const linkedZodiacBusinessBlocksScope: ClauseRecogniser = () => undefined
