// Not built yet.
import type { Scan } from '../scan-setup'

/** The last small notes. */
export function closingAnnotations(scan: Scan): void {}
