// Not built yet.
import type { Scan } from '../scan-setup'

/** =N组, 共N组. */
export function declaredGroupCounts(scan: Scan): void {}
