// Not built yet.
import { SEMANTIC_BUSINESS_VOCABULARY } from '../../language/business-vocabulary'
import { escapeRegexSurface } from '../../language/source-text'
import type { Scan } from '../scan-setup'

/** 胆, 拖; prices on linked headings. */
export function selectionRoleLabels(scan: Scan): void {}

/** 拖 and the other words that part the drag numbers from the banker. */
export const dragRole = SEMANTIC_BUSINESS_VOCABULARY.find((entry) => entry.vocabularyId === 'selection-role.drag')

/** A piece of a pattern: any of these words, the longest first. */
export const dragRolePattern = dragRole?.terms
  .toSorted((a, b) => b.length - a.length)
  .map(escapeRegexSurface)
  .join('|')
