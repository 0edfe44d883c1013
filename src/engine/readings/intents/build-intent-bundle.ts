import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { commandIntent, gameplayIntent, regionIntent } from './command-region-gameplay'
import { groupingIntent } from './grouping-intent'
import type {
  SemanticCommandIntent,
  SemanticGameplayIntent,
  SemanticGroupingIntent,
  SemanticPricingIntent,
  SemanticRegionIntent,
  SemanticSelectionIntent,
} from './intent-bundle'
import { type PreparedEvidence, prepareEvidence } from './prepared-evidence'
import { selectionIntent } from './selection-intent'
import { shapeFacts } from './shape-facts'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_INTENT_BUILDER_LOGIC_VERSION = 'semantic-intent-builder-logic-v35-windows-r1'

export interface WrittenIntents {
  readonly command: SemanticCommandIntent
  readonly region: SemanticRegionIntent
  readonly gameplay: SemanticGameplayIntent
  readonly selection: SemanticSelectionIntent
  readonly grouping: SemanticGroupingIntent
  readonly pricing: WrittenPricing
}

/** What the evidence tells of a price. All else is the solver's. */
type WrittenPricing = Pick<SemanticPricingIntent, 'relationKind'>

/** What the evidence of a clause asks for. Each intent rests on those before it. */
export function writtenIntents(
  evidence: readonly SemanticEvidence[],
  clauseEnd: number,
  canonicalTerms: CanonicalEvidenceTerms,
): WrittenIntents {
  const prepared = prepareEvidence(evidence, canonicalTerms)
  const shape = shapeFacts(prepared)
  const selection = selectionIntent(prepared, shape)
  return {
    command: commandIntent(prepared),
    region: regionIntent(prepared, clauseEnd),
    gameplay: gameplayIntent(prepared, shape),
    selection,
    grouping: groupingIntent(prepared, shape, selection),
    pricing: writtenPricing(prepared),
  }
}

const writtenPricing = ({ attributeFacts }: PreparedEvidence): WrittenPricing => ({
  ...(attributeFacts.exactEachNumberPricing && {
    relationKind: attributeFacts.controlledEachNumberPricing ? 'controlled-per-number' : 'explicit-per-number',
  }),
})
