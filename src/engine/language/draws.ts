/** The three draws, by the names that orders carry. */
export const NEW_MACAU = '新澳门六合彩'
export const HONG_KONG = '香港六合彩'
export const OLD_MACAU = '老澳门六合彩'

export const DRAWS: readonly string[] = [NEW_MACAU, HONG_KONG, OLD_MACAU]

/** Part of a pattern: 香港, 老澳, 澳门, 港. Other names have become one of these before a rule reads them. */
export const DRAW_SAID = '(?:香港|[新老]?(?:港|澳门?))'

/** The draw of an order that names none. */
export const SEMANTIC_DEFAULT_REGION = NEW_MACAU
