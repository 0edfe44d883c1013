// Not built yet.
import type { Scan } from '../scan-setup'

/** 鼠平10. */
export function compactPingPrices(scan: Scan): void {}
