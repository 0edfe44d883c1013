// Not built yet.
import type { Scan } from '../scan-setup'
import type { CompactRuns } from './compact-attribute-runs'
import type { HeadPools } from './head-pools'
import type { NumberBounds } from './late-pricing-markers'
import type { NumberLookAlikes } from './number-look-alikes'
import type { AnnotationRanges } from './spaced-gameplays'
import type { PrefixedAttributes } from './tail-and-head-tokens'

/** Units, numbers, zodiac aliases. */
export function plainNumbers(
  scan: Scan,
  found: AnnotationRanges & CompactRuns & PrefixedAttributes & HeadPools & NumberBounds & NumberLookAlikes,
): void {}
