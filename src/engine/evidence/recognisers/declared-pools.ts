// Not built yet.
import type { Scan } from '../scan-setup'

/** N个号, 共N组. */
export function declaredPools(scan: Scan): void {}
