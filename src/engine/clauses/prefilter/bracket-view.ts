// Not built yet.

import { matchedSemanticGroupRanges, type SemanticGroupRangeFacts } from '../../evidence/roles/bracket-groups'
import type { PrefilteredMessage } from './evidence-prefilter'

/** The brackets of the message without those that only decorate it. */
export function explicitGroupTopology(filtered: PrefilteredMessage): SemanticGroupRangeFacts {
  return matchedSemanticGroupRanges(filtered.message.sourceText)
}
