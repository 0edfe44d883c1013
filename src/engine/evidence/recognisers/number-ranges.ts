// Not built yet.
import type { SourceRange } from '../../language/source-text'
import type { Scan } from '../scan-setup'

export interface SelectionRangeSpans {
  /** From the first number of a proven range to its last. */
  readonly provenSelectionRangeSpans: readonly SourceRange[]
}

/** 1到10. */
export function numberRanges(scan: Scan): SelectionRangeSpans {
  return { provenSelectionRangeSpans: [] }
}
