// Not built yet.
import type { Scan } from '../scan-setup'
import type { SharedContext } from './shared-context'

/** 家禽 as package. */
export function zodiacPackages(scan: Scan, found: SharedContext): void {}
