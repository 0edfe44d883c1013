// Not built yet.

import type { TermPass } from './canonical-term'

/** 01到10. */
export const ascendingNumberRanges: TermPass = () => []

/** 10到01: not a range that anybody can mean. */
export const invalidNumberRanges: TermPass = () => []

/** 01加02, 鼠和牛. */
export const parallelOperators: TermPass = () => []

/** 3.5.7尾: one 尾 for several tails. */
export const joinedTails: TermPass = () => []
