// Not built yet.
import type { Scan } from '../scan-setup'
import type { AmountEvidenceText } from './each-item-amounts'
import type { PairedAmounts } from './paired-amounts'

/** 鼠 二十. */
export function localChineseAmounts(scan: Scan, found: PairedAmounts & AmountEvidenceText): void {}
