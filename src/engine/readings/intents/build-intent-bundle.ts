import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { commandIntent, gameplayIntent, regionIntents } from './command-region-gameplay'
import { groupingIntent } from './grouping-intent'
import {
  intentVerdict,
  SEMANTIC_INTENT_SCHEMA_VERSION,
  type SemanticIntentBundle,
  type SemanticIntentScope,
} from './intent-bundle'
import { prepareEvidence } from './prepared-evidence'
import { pricingIntent } from './pricing-intent'
import { selectionIntent } from './selection-intent'
import { shapeFacts } from './shape-facts'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_INTENT_BUILDER_LOGIC_VERSION = 'semantic-intent-builder-logic-v35-windows-r1'

/** What the evidence of some scopes asks for. Each intent rests on those before it. */
export function buildSemanticIntentBundle(
  evidence: readonly SemanticEvidence[],
  scopes: readonly SemanticIntentScope[],
  canonicalTerms?: CanonicalEvidenceTerms,
): SemanticIntentBundle {
  const prepared = prepareEvidence(evidence, scopes, canonicalTerms)
  const shape = shapeFacts(prepared)

  const command = commandIntent(prepared)
  const regions = regionIntents(prepared)
  const gameplay = gameplayIntent(prepared, shape)
  const selection = selectionIntent(prepared, shape)
  const grouping = groupingIntent(prepared, shape, selection)
  const pricing = pricingIntent(prepared, shape, selection, grouping)

  const { scopeIds } = prepared.wholeEvidence
  const { completeness, issues, projection } = intentVerdict([
    command,
    ...regions,
    gameplay,
    selection,
    grouping.intent,
    pricing,
  ])
  return {
    schemaVersion: SEMANTIC_INTENT_SCHEMA_VERSION,
    bundleId: `semantic-intent-${scopeIds.join('-')}`,
    scopeIds,
    command,
    regions,
    gameplays: [gameplay],
    selections: [selection],
    groupings: [grouping.intent],
    pricings: [pricing],
    completeness,
    issues,
    projection,
  }
}
