// Not built yet.
import type { Scan } from '../scan-setup'
import type { SharedContext } from './shared-context'

/** Explicit tail lists. */
export function tailLists(scan: Scan, found: SharedContext): void {}
