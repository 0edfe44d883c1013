// Not built yet.
import type { SourceRange } from '../../language/source-text'
import type { TerminalHanOneConnector } from '../finders/selection-ranges'
import type { Scan } from '../scan-setup'
import type { MarkerRange } from '../scan-text'
import type { AmountEvidenceText } from './each-item-amounts'
import type { PairedAmounts } from './paired-amounts'
import type { AnnotationRanges } from './spaced-gameplays'

/** What the readers of numbers must know about the amounts. */
export interface NumberBounds {
  /** Amounts that directly follow a price marker. */
  readonly explicitPricingAmountRanges: readonly SourceRange[]
  /** These, the amounts of all pairs, and malformed amounts. */
  readonly protectedAmountOperandRanges: readonly SourceRange[]
  readonly terminalHanOneConnectors: readonly TerminalHanOneConnector[]
  /** Numbers in Han numerals or in another registered spelling, outside the names of plays. */
  readonly controlledNumberMatches: readonly MarkerRange[]
}

/** Price markers still uncovered. */
export function latePricingMarkers(
  scan: Scan,
  found: AnnotationRanges & PairedAmounts & AmountEvidenceText,
): NumberBounds {
  return {
    explicitPricingAmountRanges: [],
    protectedAmountOperandRanges: [],
    terminalHanOneConnectors: [],
    controlledNumberMatches: [],
  }
}
