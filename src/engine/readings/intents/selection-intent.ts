// Not built yet.

import { evidenceRef, type SemanticSelectionIntent, value } from './intent-bundle'
import type { PreparedEvidence } from './prepared-evidence'
import { selectionDerivation } from './selection-derivation'
import type { ShapeFacts } from './shape-facts'

export function selectionIntent(prepared: PreparedEvidence, shape: ShapeFacts): SemanticSelectionIntent {
  const derivation = selectionDerivation(prepared, shape)
  return {
    intentId: 'selection-1',
    kind: 'selection',
    state: 'unresolved',
    selectionKind: value('unresolved', undefined, ['missing-selection']),
    items: [],
    ...(derivation && { derivation }),
    duplicatePolicy: 'preserve',
    evidence: evidenceRef(prepared.selectionTokens, prepared.scopes),
    reasonCodes: ['missing-selection'],
    knowledgeIds: [],
  }
}
