// Not built yet.
import type { Scan } from '../scan-setup'

/** Region headings, ignored prefixes. */
export function ownedHeadings(scan: Scan): void {}
