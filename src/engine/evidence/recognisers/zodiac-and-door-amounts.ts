// Not built yet.
import type { Scan } from '../scan-setup'
import type { AnnotationRanges } from './spaced-gameplays'

/** Zodiac signs, N门, 件, 号加. */
export function zodiacAndDoorAmounts(scan: Scan, found: AnnotationRanges): void {}
