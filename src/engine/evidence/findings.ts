import type { AmountBlocks, PoolBlocks } from './recognisers/amount-blocks'
import type { SharedColours } from './recognisers/colour-attributes'
import type { CompactRuns } from './recognisers/compact-attribute-runs'
import type { AmountEvidenceText } from './recognisers/each-item-amounts'
import type { HeadPools } from './recognisers/head-pools'
import type { NumberBounds } from './recognisers/late-pricing-markers'
import type { NumberLookAlikes } from './recognisers/number-look-alikes'
import type { SelectionRangeSpans } from './recognisers/number-ranges'
import type { PairedAmounts } from './recognisers/paired-amounts'
import type { RegionPlaces } from './recognisers/regions'
import type { SharedContext } from './recognisers/shared-context'
import type { DirectZodiacGameplays } from './recognisers/single-zodiac-amounts'
import type { AnnotationRanges } from './recognisers/spaced-gameplays'
import type { PrefixedAttributes } from './recognisers/tail-and-head-tokens'
import type { LayoutFacts } from './repairs/line-layouts'
import type { BareZodiacAmounts } from './repairs/number-labels'

/** What the steps have found in a message beside tokens, for the steps behind them. */
export interface Findings
  extends SharedContext,
    AnnotationRanges,
    RegionPlaces,
    CompactRuns,
    PrefixedAttributes,
    DirectZodiacGameplays,
    HeadPools,
    SharedColours,
    SelectionRangeSpans,
    AmountBlocks,
    PoolBlocks,
    PairedAmounts,
    AmountEvidenceText,
    NumberBounds,
    NumberLookAlikes,
    LayoutFacts,
    BareZodiacAmounts {}

/** Before the first step, and for good where the steps that would find something are left out. */
export const nothingFound = (): Findings => ({
  typedSystemHeadings: [],
  tailShapes: [],
  tailSelectionRanges: [],
  packageAmounts: [],
  zodiacAttributeAliasRanges: [],
  annotationRanges: [],
  hasRegionCandidate: false,
  directRegionRanges: [],
  compactTailCandidateRanges: [],
  compactWaveCandidateRanges: [],
  compactTailRanges: [],
  prefixedAttributeRanges: [],
  gameplayTokensForDirectZodiacAmount: [],
  compactHeadRanges: [],
  sharedColorAttributeRanges: [],
  provenSelectionRangeSpans: [],
  blockedByRole: [],
  hyphenSelectionLists: [],
  groupingSymbolRanges: [],
  protectedTopologyRanges: [],
  blockedBeforePairs: [],
  fixedGroupingSeparatorRanges: [],
  postfixPerSelectionPoolRanges: [],
  explicitSlashPoolRanges: [],
  pairedAmounts: [],
  pairMarkerRanges: [],
  blockedBeforeAmounts: [],
  amountEvidenceScanText: '',
  pricingMarkerRanges: [],
  explicitPricingAmountRanges: [],
  protectedAmountOperandRanges: [],
  terminalHanOneConnectors: [],
  controlledNumberMatches: [],
  contextualOcrNumberRanges: [],
  concatenatedNumberRanges: [],
  quantityNumberRanges: [],
  issueColumnRanges: [],
  fragmentedNumberRanges: [],
  derivedPingTailGameplays: [],
  externalPingTailSelections: [],
  ambiguousCompactAmountIds: new Set(),
  residualBareZodiacAmountIds: new Set(),
})
