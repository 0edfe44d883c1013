// Not built yet.
import type { Scan } from '../scan-setup'
import type { AnnotationRanges } from './spaced-gameplays'

/** 撤销, 否定, 命令. */
export function controlWords(scan: Scan, found: AnnotationRanges): void {}
