// Not built yet.
import type { Scan } from '../scan-setup'

/** 12二十元; attribute unions. */
export function compactChinesePairs(scan: Scan): void {}
