// Not built yet.
import type { Scan } from '../scan-setup'

/** (…10), negative amounts. */
export function bracketedPrices(scan: Scan): void {}
