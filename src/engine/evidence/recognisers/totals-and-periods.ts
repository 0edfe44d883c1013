// Not built yet.
import type { Scan } from '../scan-setup'

/** 合计, 期数. */
export function totalsAndPeriods(scan: Scan): void {}
