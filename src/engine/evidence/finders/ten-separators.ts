// Not built yet.

/** 05十12各10: every 十 between numbers that is no price of its own. */
export function numericFlankedChineseTenOffsets(text: string): ReadonlySet<number> {
  return new Set()
}

/** Those among them that separate the numbers of a priced pool. */
export function governedChineseTenNumberPoolSeparators(text: string): ReadonlySet<number> {
  return new Set()
}

/** Is this 十 the price ten, with further priced numbers behind it? */
export function followingIndependentChinesePrice(text: string, tenOffset: number, segmentEnd: number): boolean {
  return false
}
