// Not built yet.
import type { Scan } from '../scan-setup'

/** 打 as price word. */
export function controlledPlayPrices(scan: Scan): void {}
