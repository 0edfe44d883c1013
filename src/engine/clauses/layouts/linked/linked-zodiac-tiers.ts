// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 二连肖 10 鼠牛 20 虎兔: each amount stands before its groups. */
export const prefixLinkedZodiacLocalAmountsScope: ClauseRecogniser = () => undefined

/** 二连肖鼠牛10 三连肖虎兔龙20: tiers of linked plays. */
export const multiTierLinkedZodiacScope: ClauseRecogniser = () => undefined
