// Not built yet.
import type { Scan } from '../scan-setup'

/** A price told by 注, 组 or its place. */
export function impliedPrices(scan: Scan): void {}
