// Not built yet.
import type { Scan } from '../scan-setup'
import type { SharedContext } from './shared-context'
import type { AnnotationRanges } from './spaced-gameplays'

/** Plays, spaced amounts. */
export function gameplayTokens(scan: Scan, found: SharedContext & AnnotationRanges): void {}
