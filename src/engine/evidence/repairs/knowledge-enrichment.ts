// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { PairedAmounts } from '../recognisers/paired-amounts'
import type { Scan } from '../scan-setup'
import type { ContextualHao } from './labelled-prices'

/** Ontology ids put on tokens. */
export function knowledgeEnrichment(
  tokens: readonly SemanticEvidence[],
  scan: Scan,
  found: PairedAmounts & ContextualHao,
): readonly SemanticEvidence[] {
  return tokens
}
