// Not built yet.

/** 1号, 平特3: a word of the trade with a number. */
export function isNumberedBusinessHead(value: string): boolean {
  return false
}

/** Words of the trade that may be a name all the same. */
export function isComposedAmbiguousBusinessHead(value: string): boolean {
  return false
}

/** 澳门（新）: owned when the region in brackets is the same one, ambiguous when it is another. */
export function qualifiedOwnedRegionHead(value: string): 'owned' | 'ambiguous' | undefined {
  return undefined
}

export interface ContextualBusinessColonHead {
  /** A known title, not only one that looks like it. */
  readonly registered: boolean
  /** What stands behind the colon on the same line. */
  readonly body?: string
}

/** 澳: 10号20元 may be a region with its order or a sender with his. */
export function contextualBusinessColonHead(line: string): ContextualBusinessColonHead | undefined {
  return undefined
}
