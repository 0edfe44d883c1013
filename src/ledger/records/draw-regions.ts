/** The three draws, in the order of every list of them. */
export const REGIONS = ['新澳门六合彩', '香港六合彩', '老澳门六合彩'] as const

export type Region = (typeof REGIONS)[number]

export const isRegion = (value: unknown): value is Region => REGIONS.some((region) => region === value)

/** 香港 and 老澳 by name; all else goes by 新澳, the draw that is meant when none is named. */
export function shortRegionName(region: string): string {
  if (region === '香港六合彩') return '香港'
  return region === '老澳门六合彩' ? '老澳' : '新澳'
}
