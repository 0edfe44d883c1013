/** The three draws, in the order of every list of them. */
export const REGIONS = ['新澳门六合彩', '香港六合彩', '老澳门六合彩'] as const

export type Region = (typeof REGIONS)[number]

export const isRegion = (value: unknown): value is Region => REGIONS.some((region) => region === value)

/** The draw that is meant when none is named. */
export const DEFAULT_REGION: Region = '新澳门六合彩'

const SHORT_NAMES: Readonly<Record<Region, string>> = { 新澳门六合彩: '新澳', 香港六合彩: '香港', 老澳门六合彩: '老澳' }

/** A damaged order may name no draw. */
export const shortRegionName = (region: string): string => SHORT_NAMES[isRegion(region) ? region : DEFAULT_REGION]
