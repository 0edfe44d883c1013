// Not built yet.
import type { Scan } from '../scan-setup'
import type { AmountEvidenceText } from './each-item-amounts'
import type { PairedAmounts } from './paired-amounts'

/** 元10; any amount still open. */
export function patternAmounts(scan: Scan, found: PairedAmounts & AmountEvidenceText): void {}
