// Not built yet.
import type { Scan } from '../scan-setup'

/** Stakes of fixed groups. */
export function fixedGroupStakes(scan: Scan): void {}
