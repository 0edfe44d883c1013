// Not built yet.
import type { SourceRange } from '../../language/source-text'
import type { Scan } from '../scan-setup'
import type { SharedContext } from './shared-context'
import type { AnnotationRanges } from './spaced-gameplays'

export interface PrefixedAttributes {
  /** 尾数3, 头数2, also where no such head exists. */
  readonly prefixedAttributeRanges: readonly SourceRange[]
}

/** Tail shapes, prefixed heads. */
export function tailAndHeadTokens(scan: Scan, found: SharedContext & AnnotationRanges): PrefixedAttributes {
  return { prefixedAttributeRanges: [] }
}
