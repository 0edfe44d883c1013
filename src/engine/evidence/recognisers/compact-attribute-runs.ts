// Not built yet.
import type { SourceRange } from '../../language/source-text'
import type { Scan } from '../scan-setup'
import type { SharedContext } from './shared-context'

export interface CompactRuns {
  /** 012尾, digits and suffix. */
  readonly compactTailCandidateRanges: readonly SourceRange[]
  /** 红绿波 */
  readonly compactWaveCandidateRanges: readonly SourceRange[]
  /** Each digit of 012尾 alone. */
  readonly compactTailRanges: readonly SourceRange[]
}

/** Tail and wave lists. */
export function compactAttributeRuns(scan: Scan, found: SharedContext): CompactRuns {
  return { compactTailCandidateRanges: [], compactWaveCandidateRanges: [], compactTailRanges: [] }
}
