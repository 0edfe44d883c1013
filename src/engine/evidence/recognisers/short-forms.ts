// Not built yet.
import type { Scan } from '../scan-setup'

/** #期, 🀄, X, keycaps. */
export function shortForms(scan: Scan): void {}
