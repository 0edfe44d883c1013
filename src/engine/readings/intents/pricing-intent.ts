import { mapped } from '../../language/lists'
import type { GroupingResult } from './grouping-intent'
import { type SemanticPricingIntent, uniqueKnowledgeIds } from './intent-bundle'
import { joined } from './lists-and-records'
import type { PreparedEvidence } from './prepared-evidence'
import type { ShapeFacts } from './shape-facts'

/** What the evidence tells of a price. Amount, basis and target are the solver's. */
export type WrittenPricing = Omit<
  SemanticPricingIntent,
  'state' | 'amount' | 'basis' | 'target' | 'scope' | 'evidence' | 'reasonCodes'
>

export function writtenPricing(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
  grouping: GroupingResult,
): WrittenPricing {
  const { attributeFacts, bankerDragFacts } = prepared
  const isPricedByGroup = grouping.fixedBuildRan || shape.system.fixedSystemSyntax
  return {
    intentId: 'pricing-1',
    kind: 'pricing',
    unit: prepared.unitToken?.normalized ?? '元',
    appliesToGroupingIntentIds: [grouping.intent.intentId],
    knowledgeIds: pricingKnowledge(prepared, shape),
    ...(attributeFacts.exactEachNumberPricing && {
      relationKind: attributeFacts.controlledEachNumberPricing ? 'controlled-per-number' : 'explicit-per-number',
    }),
    ...(bankerDragFacts.bankerDragSyntax && { diagnosticCapabilityRefs: ['pricing.per-generated-combination'] }),
    ...(isPricedByGroup && { appliesToGroupIds: mapped(grouping.intent.groups, ({ groupId }) => groupId) }),
  }
}

function pricingKnowledge(prepared: PreparedEvidence, shape: ShapeFacts): readonly string[] {
  const { terms, bankerDragFacts } = prepared
  return uniqueKnowledgeIds(
    joined(terms.canonicalPricingTerms, ({ knowledgeIds }) => knowledgeIds),
    [
      shape.zodiac.explicitZodiacGameplayKnowledgeId,
      bankerDragFacts.bankerDragSyntax ? 'grouping.banker-drag' : undefined,
      bankerDragFacts.zodiacBankerDragRequested ? 'grouping.zodiac-banker-drag' : undefined,
      prepared.packageRequested ? 'gameplay.package-property' : undefined,
      shape.tail.pingTailRequested ? 'gameplay.ping-tail' : undefined,
      shape.tail.linkedTailRequested ? 'structure.linked-tail-fixed-group' : undefined,
      shape.notInRequested ? 'structure.not-in-fixed-group' : undefined,
    ],
  )
}
