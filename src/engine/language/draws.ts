/** The three draws, by the names that orders carry. */
export const NEW_MACAU = '新澳门六合彩'
export const HONG_KONG = '香港六合彩'
export const OLD_MACAU = '老澳门六合彩'

export const DRAWS: readonly string[] = [NEW_MACAU, HONG_KONG, OLD_MACAU]

/** The draw of an order that names none. */
export const SEMANTIC_DEFAULT_REGION = NEW_MACAU
