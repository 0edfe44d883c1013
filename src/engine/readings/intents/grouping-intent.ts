// Not built yet.

import { evidenceRef, type SemanticGroupingIntent, type SemanticSelectionIntent, value } from './intent-bundle'
import type { PreparedEvidence } from './prepared-evidence'
import type { ShapeFacts } from './shape-facts'

/** The grouping, and what the price must know of how it was found. */
export interface GroupingResult {
  readonly intent: SemanticGroupingIntent
  /** Numbers were cut into groups of a fixed size, or it was tried. */
  readonly fixedBuildRan: boolean
  readonly sixZodiacReasonCodes: readonly string[]
}

export function groupingIntent(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
  selection: SemanticSelectionIntent,
): GroupingResult {
  const intent: SemanticGroupingIntent = {
    intentId: 'grouping-1',
    kind: 'grouping',
    state: 'unresolved',
    groupingKind: value('unresolved', undefined, ['group-boundary-unresolved']),
    groups: [],
    evidence: evidenceRef(prepared.selectionTokens, prepared.scopes),
    reasonCodes: ['group-boundary-unresolved'],
    knowledgeIds: [],
  }
  return { intent, fixedBuildRan: false, sixZodiacReasonCodes: [] }
}
