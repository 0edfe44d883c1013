// Not built yet.
import type { SourceRange } from '../../language/source-text'
import type { Scan } from '../scan-setup'
import type { PairedAmounts } from './paired-amounts'

/** Where the remaining amounts are sought. */
export interface AmountEvidenceText {
  /** `amountScanText` without its plays and declared totals, at the same offsets. */
  readonly amountEvidenceScanText: string
  readonly pricingMarkerRanges: readonly SourceRange[]
}

/** 每个十; text for the rest. */
export function eachItemAmounts(scan: Scan, found: PairedAmounts): AmountEvidenceText {
  return { amountEvidenceScanText: scan.amountScanText, pricingMarkerRanges: [] }
}
