// Not built yet.
import type { SourceRange } from '../../language/source-text'
import type { Scan } from '../scan-setup'

export interface PriceUnitRanges {
  /** Every 门 that only closes a price: 01各10门. */
  readonly contextualPostfixPriceUnitRanges: readonly SourceRange[]
}

/** What 门 means. */
export function doorRoles(scan: Scan): PriceUnitRanges {
  return { contextualPostfixPriceUnitRanges: [] }
}
