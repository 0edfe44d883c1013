// Not built yet.
import type { Scan } from '../scan-setup'
import type { NumberBounds } from './late-pricing-markers'

/** Han numbers, 十 in lists. */
export function chineseNumbers(scan: Scan, found: NumberBounds): void {}
