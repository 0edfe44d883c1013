// Not built yet.
import type { Scan } from '../scan-setup'
import type { RegionPlaces } from './regions'
import type { AnnotationRanges } from './spaced-gameplays'

/** A region behind the price. */
export function postfixRegions(scan: Scan, found: AnnotationRanges & RegionPlaces): void {}
