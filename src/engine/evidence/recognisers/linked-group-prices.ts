// Not built yet.
import type { Scan } from '../scan-setup'

/** 二连 鼠牛各10 虎兔各20. */
export function linkedGroupPrices(scan: Scan): void {}
