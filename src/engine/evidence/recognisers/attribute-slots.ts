// Not built yet.
import type { Scan } from '../scan-setup'
import type { SharedColours } from './colour-attributes'
import type { CompactRuns } from './compact-attribute-runs'
import type { PriceUnitRanges } from './door-roles'
import type { HeadPools } from './head-pools'
import type { RegionPlaces } from './regions'
import type { SharedContext } from './shared-context'
import type { AnnotationRanges } from './spaced-gameplays'
import type { PrefixedAttributes } from './tail-and-head-tokens'

/** 平尾 chains, single attributes. */
export function attributeSlots(
  scan: Scan,
  found: SharedContext &
    PriceUnitRanges &
    AnnotationRanges &
    RegionPlaces &
    CompactRuns &
    PrefixedAttributes &
    HeadPools &
    SharedColours,
): void {}
