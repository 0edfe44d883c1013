// Not built yet.
import type { SourceRange } from '../../language/source-text'
import type { Scan } from '../scan-setup'

export interface AnnotationRanges {
  /** All that had a token when plain chat was settled; never brought up to date. */
  readonly annotationRanges: readonly SourceRange[]
}

/** 三 中 三; plain chat. */
export function spacedGameplays(scan: Scan): AnnotationRanges {
  return { annotationRanges: [] }
}
