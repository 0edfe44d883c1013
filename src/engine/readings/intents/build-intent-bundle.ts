import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { commandIntent, gameplayIntent, regionIntents } from './command-region-gameplay'
import { groupingIntent } from './grouping-intent'
import type {
  SemanticCommandIntent,
  SemanticGameplayIntent,
  SemanticGroupingIntent,
  SemanticIntentScope,
  SemanticRegionIntent,
  SemanticSelectionIntent,
} from './intent-bundle'
import { prepareEvidence } from './prepared-evidence'
import { type WrittenPricing, writtenPricing } from './pricing-intent'
import { selectionIntent } from './selection-intent'
import { shapeFacts } from './shape-facts'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_INTENT_BUILDER_LOGIC_VERSION = 'semantic-intent-builder-logic-v35-windows-r1'

export interface WrittenIntents {
  readonly command: SemanticCommandIntent
  readonly regions: readonly SemanticRegionIntent[]
  readonly gameplay: SemanticGameplayIntent
  readonly selection: SemanticSelectionIntent
  readonly grouping: SemanticGroupingIntent
  readonly pricing: WrittenPricing
}

/** What the evidence of some scopes asks for. Each intent rests on those before it. */
export function writtenIntents(
  evidence: readonly SemanticEvidence[],
  scopes: readonly SemanticIntentScope[],
  canonicalTerms?: CanonicalEvidenceTerms,
): WrittenIntents {
  const prepared = prepareEvidence(evidence, scopes, canonicalTerms)
  const shape = shapeFacts(prepared)
  const selection = selectionIntent(prepared, shape)
  const grouping = groupingIntent(prepared, shape, selection)
  return {
    command: commandIntent(prepared),
    regions: regionIntents(prepared),
    gameplay: gameplayIntent(prepared, shape),
    selection,
    grouping: grouping.intent,
    pricing: writtenPricing(prepared, shape, grouping),
  }
}
