// Not built yet.

import type { SourceRange } from '../../language/source-text'
import type { SemanticEvidence } from '../evidence-token'

/** A list of numbers joined by hyphens or plus signs, with its price behind it. */
export interface HyphenSelectionList extends SourceRange {
  /** The numbers as they are written. */
  readonly selections: readonly string[]
}

export interface PackageAmount {
  readonly amount: AmountSurface
  readonly unit?: AmountSurface
}

export interface AmountSurface extends SourceRange {
  readonly raw: string
}

/** 门 at the start of a stretch, as the unit of the price before it. */
export function leadingContextualPostfixPriceUnitRange(
  text: string,
  localStart: number,
  localEnd: number,
): SourceRange | undefined {
  return undefined
}

export function hyphenSelectionListEvidence(
  scanText: string,
  existingEvidence: readonly SemanticEvidence[],
): readonly HyphenSelectionList[] {
  return []
}

/** Where the last pair such as 01/20 ends that a strong break closes. */
export function strongDelimitedSlashPairBoundary(scanText: string): number | undefined {
  return undefined
}

/** The price of a 包. */
export function exactPackageAmountRange(scanText: string): PackageAmount | undefined {
  return undefined
}
