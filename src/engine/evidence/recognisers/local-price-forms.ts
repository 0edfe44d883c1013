// Not built yet.
import type { Scan } from '../scan-setup'

/** 字, 号打, 个, 数. */
export function localPriceForms(scan: Scan): void {}
