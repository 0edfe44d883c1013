// Not built yet.
import type { Scan } from '../scan-setup'
import type { DirectZodiacGameplays } from './single-zodiac-amounts'

/** 鼠10 under 特肖. */
export function directZodiacAmounts(scan: Scan, found: DirectZodiacGameplays): void {}
