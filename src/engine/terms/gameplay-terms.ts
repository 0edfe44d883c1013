// Not built yet.

import type { TermPass } from './canonical-term'

/** 鼠牛10肖: a classifier behind the price that names the play. */
export const postfixZodiacClassifiers: TermPass = () => []

/** 鼠牛各肖10, 鼠牛肖各10. */
export const eachZodiacMarkers: TermPass = () => []

/** 鼠10: one zodiac with its own bare amount is 特肖. */
export const singleZodiacAmounts: TermPass = () => []

/** 特肖, 平特一肖. */
export const directZodiacGameplays: TermPass = () => []

/** 复式, 复试, 复. */
export const systemCombinationSurfaces: TermPass = () => []

/** 包 plays with the attribute that they take whole. */
export const packageGameplays: TermPass = () => []

/** 包红波: 包 directly before an attribute. */
export const packagePrefixes: TermPass = () => []

/** 平尾, 二连尾. */
export const tailGameplays: TermPass = () => []

/** 平3尾5尾: tails joined to the play that rules them. */
export const tailsUnderGameplay: TermPass = () => []

/** 五不中 to 十二不中. */
export const notInGameplays: TermPass = () => []

/** 胆, 拖, 托, 串. */
export const selectionRoleSurfaces: TermPass = () => []
