// Not built yet.
import type { SourceRange } from '../../language/source-text'
import type { Scan } from '../scan-setup'
import type { AnnotationRanges } from './spaced-gameplays'

export interface SharedColours {
  /** 红绿单: several colours that share one property. */
  readonly sharedColorAttributeRanges: readonly SourceRange[]
}

/** 红绿单各10. */
export function colourAttributes(scan: Scan, found: AnnotationRanges): SharedColours {
  return { sharedColorAttributeRanges: [] }
}
