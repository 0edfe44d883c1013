// Not built yet.
import type { Scan } from '../scan-setup'

/** 平 with zodiacs. */
export function compactPingOrders(scan: Scan): void {}
