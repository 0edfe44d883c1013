// Not built yet.
import type { Scan } from '../scan-setup'

/** 01=10; slot noise. */
export function equalityAmounts(scan: Scan): void {}
