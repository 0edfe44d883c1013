// Not built yet.
import type { Scan } from '../scan-setup'

/** Attributes joined to one selection. */
export function attributeOperands(scan: Scan): void {}
