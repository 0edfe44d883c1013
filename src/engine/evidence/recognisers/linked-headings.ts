// Not built yet.
import type { Scan } from '../scan-setup'
import type { SharedContext } from './shared-context'

/** 三肖中, 平二连尾. */
export function linkedHeadings(scan: Scan, found: SharedContext): void {}
