// Not built yet.
import type { Scan } from '../scan-setup'
import type { AmountBlocks } from './amount-blocks'

/** 01@10. */
export function atPairs(scan: Scan, found: AmountBlocks): void {}
