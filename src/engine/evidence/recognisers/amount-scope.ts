// Not built yet.
import type { Scan } from '../scan-setup'
import type { SharedContext } from './shared-context'

/** 各5ab2, 各1,00: amounts that run on into letters or commas. */
export function amountScope(scan: Scan): void {}

/** 各5 10: a second amount behind a priced one. */
export function followUpAmounts(scan: Scan, found: SharedContext): void {}
