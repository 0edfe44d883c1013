// Not built yet.

import type { GroupingResult } from './grouping-intent'
import { evidenceRef, type SemanticPricingIntent, type SemanticSelectionIntent, value } from './intent-bundle'
import type { PreparedEvidence } from './prepared-evidence'
import type { ShapeFacts } from './shape-facts'

export function pricingIntent(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
  selection: SemanticSelectionIntent,
  grouping: GroupingResult,
): SemanticPricingIntent {
  return {
    intentId: 'pricing-1',
    kind: 'pricing',
    state: 'unresolved',
    amount: value('unresolved', undefined, ['missing-amount']),
    unit: '元',
    basis: value('unresolved', undefined, ['pricing-basis-unresolved']),
    scope: {
      kind: 'intent-bundle',
      scopeIds: prepared.scopes.map((scope) => scope.id),
      clauseIds: [],
      pricingBindingIds: [],
    },
    appliesToGroupingIntentIds: [grouping.intent.intentId],
    evidence: evidenceRef([], prepared.scopes),
    reasonCodes: ['missing-amount', 'pricing-basis-unresolved'],
    knowledgeIds: [],
  }
}
