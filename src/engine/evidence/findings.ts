import type { SourceRange } from '../language/source-text'
import type { Tokens } from './evidence-token'
import type { PackageAmount } from './finders/local-price-ranges'
import type { NumberAmountPairCandidate } from './finders/number-amount-pair'
import type { TerminalHanOneConnector } from './finders/selection-ranges'
import type { TailShape } from './finders/tail-relations'
import type { MarkerRange } from './scan-text'

/** 复二三肖: one heading for several ranks. */
export interface TypedSystemHeading extends SourceRange {
  /** The ranks behind 复, with what separates them. */
  readonly ranks: SourceRange
}

/** What the steps have found in a message beside tokens, for the steps behind them. */
export interface Findings {
  readonly typedSystemHeadings: readonly TypedSystemHeading[]
  readonly tailShapes: readonly TailShape[]
  readonly tailSelectionRanges: readonly SourceRange[]
  readonly packageAmounts: readonly PackageAmount[]
  /** 家禽 and its kin, unless a play on number combinations is written there. */
  readonly zodiacAttributeAliasRanges: readonly SourceRange[]

  /** All that had a token when plain chat was settled; never brought up to date. */
  readonly annotationRanges: readonly SourceRange[]

  readonly directRegionRanges: readonly SourceRange[]

  /** 012尾, 红绿波 */
  readonly compactRunRanges: readonly SourceRange[]
  /** Each digit of 012尾 alone. */
  readonly compactTailRanges: readonly SourceRange[]

  /** 尾数3, 头数2, also where no such head exists. */
  readonly prefixedAttributeRanges: readonly SourceRange[]

  /** The plays known before any zodiac was priced, in the order in which they were found. */
  readonly gameplayTokensForDirectZodiacAmount: Tokens

  /** Each digit of 1.2头; the last one with its 头. */
  readonly compactHeadRanges: readonly SourceRange[]

  /** 红绿单: several colours that share one property. */
  readonly sharedColorAttributeRanges: readonly SourceRange[]

  /** From the first number of a proven range to its last. */
  readonly provenSelectionRangeSpans: readonly SourceRange[]

  /** What has another role: annotations, attributes, regions, commands, numbers in front of a priced unit. */
  readonly blockedByRole: readonly SourceRange[]
  readonly hyphenSelectionLists: readonly SourceRange[]
  /** Signs that part fixed groups. */
  readonly groupingSymbolRanges: readonly SourceRange[]
  /** Numbers that the layout of fixed groups proves to be selections. */
  readonly protectedTopologyRanges: readonly SourceRange[]

  /** `blockedByRole`, then the groups and pools below. */
  readonly blockedBeforePairs: readonly SourceRange[]
  /** `groupingSymbolRanges`, then `protectedTopologyRanges`. */
  readonly fixedGroupingSeparatorRanges: readonly SourceRange[]
  readonly postfixPerSelectionPoolRanges: readonly SourceRange[]
  readonly explicitSlashPoolRanges: readonly SourceRange[]

  /** Every number with its own amount; no two share marker and amount. */
  readonly pairedAmounts: readonly NumberAmountPairCandidate[]
  /** `blockedBeforePairs`, then the numbers of the pairs. */
  readonly blockedBeforeAmounts: readonly SourceRange[]

  /** `amountScanText` without its plays and declared totals, at the same offsets. */
  readonly amountEvidenceScanText: string
  /** Its price markers in the order of the text. */
  readonly pricingMarkerRanges: readonly MarkerRange[]

  /** Amounts that directly follow a price marker. */
  readonly explicitPricingAmountRanges: readonly SourceRange[]
  /** These, the amounts of all pairs, and malformed amounts. */
  readonly protectedAmountOperandRanges: readonly SourceRange[]
  readonly terminalHanOneConnectors: readonly TerminalHanOneConnector[]
  /** Numbers in Han numerals or in another registered spelling, outside the names of plays. */
  readonly controlledNumberMatches: readonly MarkerRange[]

  /** Digits that are no plain number, or have been read already. */
  readonly takenDigitRanges: readonly SourceRange[]

  /** 平尾 plays whose name says the tail. */
  readonly derivedPingTailGameplays: Tokens
  /** Tails outside these names. */
  readonly externalPingTailSelections: Tokens
  /** 各1002-…: an amount whose last two digits may be the next number. */
  readonly ambiguousCompactAmountIds: ReadonlySet<string>

  /** Numbers above 49 beside a single zodiac: the final list makes them amounts. */
  readonly residualBareZodiacAmountIds: ReadonlySet<string>
}

/** Before the first step, and for good where the steps that would find something are left out. */
export const nothingFound = (butFor: Partial<Findings> = {}): Findings => ({
  typedSystemHeadings: [],
  tailShapes: [],
  tailSelectionRanges: [],
  packageAmounts: [],
  zodiacAttributeAliasRanges: [],
  annotationRanges: [],
  directRegionRanges: [],
  compactRunRanges: [],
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
  blockedBeforeAmounts: [],
  amountEvidenceScanText: '',
  pricingMarkerRanges: [],
  explicitPricingAmountRanges: [],
  protectedAmountOperandRanges: [],
  terminalHanOneConnectors: [],
  controlledNumberMatches: [],
  takenDigitRanges: [],
  derivedPingTailGameplays: [],
  externalPingTailSelections: [],
  ambiguousCompactAmountIds: new Set(),
  residualBareZodiacAmountIds: new Set(),
  ...butFor,
})
