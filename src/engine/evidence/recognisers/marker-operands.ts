// Not built yet.
import type { Scan } from '../scan-setup'

/** What stands behind a price marker. */
export function markerOperands(scan: Scan): void {}

/** Where a price ends that runs on into a list of numbers: 各5,01,02各3. */
export interface CommaPriceBoundary {
  /** Offset of the comma that ends the price. */
  readonly separator: number
  readonly ownedAmount: string
}

/** The comma between the price at `start` and the numbers that the marker at `markerStart` prices. */
export function commaPriceOperandBoundary(
  scan: Scan,
  start: number,
  markerStart: number,
  commaFreePool = false,
): CommaPriceBoundary | undefined {
  return undefined
}
