/*
 * Reads from the evidence of one clause what is selected, how it is grouped and whether the price
 * is meant for each number. The evidence is prepared once, and shape facts are drawn from that
 * result before the selection, which needs both. Grouping and pricing need the prepared evidence
 * alone.
 */
import { idsOf, type Tokens } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { joined } from '../../language/lists'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type {
  SemanticGroupingIntent,
  SemanticIntentBundle,
  SemanticPricingIntent,
  SemanticSelectionIntent,
} from './intent-bundle'
import { type PreparedEvidence, prepareEvidence } from './prepared-evidence'
import { selectionIntent } from './selection-intent'
import { shapeFacts } from './shape-facts'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_INTENT_BUILDER_LOGIC_VERSION = 'semantic-intent-builder-logic-v35-windows-r1'

/** Region, play and price are those of the solver. */
export interface WrittenIntents extends Pick<SemanticIntentBundle, 'isRegionWritten' | 'knowledgeIds'> {
  readonly selection: SemanticSelectionIntent
  readonly grouping: Pick<SemanticGroupingIntent, 'groups' | 'bankerDragGroup'>
  readonly pricing: Pick<SemanticPricingIntent, 'relationKind'>
}

/** What the evidence of a clause asks for. */
export function writtenIntents(evidence: Tokens, canonicalTerms: CanonicalEvidenceTerms): WrittenIntents {
  const prepared = prepareEvidence(evidence, canonicalTerms)
  const shape = shapeFacts(prepared)
  return {
    isRegionWritten: tokenIndex(prepared.ordered).has('彩种'),
    knowledgeIds: [
      ...joined(prepared.gameplayTokens, ({ knowledgeIds = [] }) => knowledgeIds),
      ...joined(prepared.terms.canonicalTerms, ({ knowledgeIds }) => knowledgeIds),
    ],
    selection: selectionIntent(prepared, shape),
    grouping: writtenGroups(prepared),
    pricing: writtenPricing(prepared),
  }
}

/** All that is selected, as one group; the solver knows better where the play wants several. */
function writtenGroups({
  selectionTokens,
  bankerDragFacts: { bankerDragGroup },
}: PreparedEvidence): WrittenIntents['grouping'] {
  // The group is there even when nothing is selected; 01 and 02 share it.
  if (!bankerDragGroup) return { groups: [{ groupId: 'intent-group-1', selectionTokenIds: idsOf(selectionTokens) }] }
  const { groupId, bankerSelectionTokenIds, dragSelectionTokenIds } = bankerDragGroup
  // The flat list puts bankers before drags: banker 01 with drags 02 and 03 gives the ids of 01,
  // 02, 03. Only bankerDragGroup still tells the two roles apart.
  return {
    bankerDragGroup,
    groups: [{ groupId, selectionTokenIds: [...bankerSelectionTokenIds, ...dragSelectionTokenIds] }],
  }
}

/**
 * Spreading a falsy value adds no key, so relationKind is absent for a plain 01 10. The controlled
 * fact merely picks between the two kinds and has no effect unless the exact one holds.
 */
const writtenPricing = ({ attributeFacts }: PreparedEvidence): WrittenIntents['pricing'] => ({
  ...(attributeFacts.exactEachNumberPricing && {
    relationKind: attributeFacts.controlledEachNumberPricing ? 'controlled-per-number' : 'explicit-per-number',
  }),
})
