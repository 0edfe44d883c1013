import type { SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { decimalValue, validateSemanticBoundPriceAmounts } from '../../gameplay/exact-amounts'
import type { PricingBasis, PricingTarget } from '../../gameplay/pricing-contracts'
import { mapped } from '../../language/lists'
import { isPricingBasis } from '../../terms/pricing-aliases'
import type { GroupingResult } from './grouping-intent'
import {
  evidenceRef,
  type IntentState,
  type SemanticDeclaredTotal,
  type SemanticIntentValue,
  type SemanticPricingIntent,
  type SemanticSelectionIntent,
  uniqueKnowledgeIds,
  value,
} from './intent-bundle'
import { eachOnce, joined } from './lists-and-records'
import type { PreparedEvidence } from './prepared-evidence'
import type { ShapeFacts } from './shape-facts'

export function pricingIntent(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
  selection: SemanticSelectionIntent,
  grouping: GroupingResult,
): SemanticPricingIntent {
  const { attributeFacts, bankerDragFacts, scopes, amountTokens } = prepared
  const amount = unitAmount(amountTokens)
  const basis = pricingBasis(prepared, shape, grouping)
  const target = pricingTargetFor(basis.value, isExpanded(prepared, selection))
  const isPricedByGroup = grouping.fixedBuildRan || shape.system.fixedSystemSyntax
  const declaredTotal = declaredTotalValue(prepared.ordered)
  return {
    intentId: 'pricing-1',
    kind: 'pricing',
    state: worstOf(amount.state, basis.state),
    amount,
    unit: prepared.unitToken?.normalized ?? '元',
    basis,
    scope: { kind: 'intent-bundle', scopeIds: prepared.wholeEvidence.scopeIds, clauseIds: [], pricingBindingIds: [] },
    appliesToGroupingIntentIds: [grouping.intent.intentId],
    evidence: evidenceRef(priceTokens(prepared), scopes),
    reasonCodes: amount.reasonCodes.concat(basis.reasonCodes),
    knowledgeIds: pricingKnowledge(prepared, shape),
    ...(target && { target }),
    ...(attributeFacts.exactEachNumberPricing && {
      relationKind: attributeFacts.controlledEachNumberPricing ? 'controlled-per-number' : 'explicit-per-number',
    }),
    ...(bankerDragFacts.bankerDragSyntax && { diagnosticCapabilityRefs: ['pricing.per-generated-combination'] }),
    ...(isPricedByGroup && { appliesToGroupIds: mapped(grouping.intent.groups, ({ groupId }) => groupId) }),
    ...(declaredTotal && { declaredTotal }),
  }
}

const worstOf = (...states: readonly IntentState[]): IntentState =>
  (['ambiguous', 'unsupported', 'unresolved'] as const).find((state) => states.includes(state)) ?? 'resolved'

// The amount

function unitAmount(tokens: readonly SemanticEvidence[]): SemanticIntentValue<number> {
  const amounts = mapped(tokens, ({ normalized }) => decimalValue(normalized))
  const reasonCodes = validateSemanticBoundPriceAmounts(amounts)
  if (reasonCodes.length === 0) return value<number>('resolved', amounts[0])
  return value<number>(amounts.length > 1 ? 'ambiguous' : 'unresolved', undefined, reasonCodes)
}

/** 合计50 */
function declaredTotalValue(ordered: readonly SemanticEvidence[]): SemanticDeclaredTotal | undefined {
  const total = tokenIndex(ordered).ofKind('合计')[0]
  const amount = total && /[0-9]+(?:\.[0-9]+)?/.exec(total.raw)?.[0]
  return total && amount !== undefined ? totalOf(total, amount) : undefined
}

const totalOf = ({ id, normalized }: SemanticEvidence, amount = normalized): SemanticDeclaredTotal => ({
  value: decimalValue(amount),
  informationalOnly: true,
  evidenceTokenIds: [id],
})

// The basis

/** A basis that is in conflict or refused is told all the same. */
function pricingBasis(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
  grouping: GroupingResult,
): SemanticIntentValue<PricingBasis> {
  const { terms, explicitGameplayCapability: capability } = prepared
  const [wordBasis, otherBasis] = eachOnce(mapped(terms.canonicalPricingTerms, ({ canonicalValue }) => canonicalValue))
  const canonicalBasis = !otherBasis && isPricingBasis(wordBasis) ? wordBasis : undefined
  const basis = basisOf(prepared, shape, grouping, canonicalBasis)

  if (otherBasis) return value('ambiguous', basis, ['pricing-basis-conflict'])
  if (!basis) return value('unresolved', undefined, ['pricing-basis-unresolved'])
  const isRefused = capability?.support === 'executable' && !capability.pricing.allowedBases.includes(basis)
  return isRefused ? value('unsupported', basis, ['gameplay-pricing-unsupported']) : value('resolved', basis)
}

/** Most plays are priced in one way only; the others go by the price word. */
function basisOf(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
  { fixedBuildRan }: GroupingResult,
  canonicalBasis: PricingBasis | undefined,
): PricingBasis | undefined {
  const { explicitGameplayCapability, zodiacTokens, amountTokens } = prepared
  if (shape.zodiac.explicitZodiacGameplay) {
    // 特肖鼠10 needs no 各.
    const isOneBet = zodiacTokens.length === 1 && amountTokens.length === 1
    return canonicalBasis === 'per-selection' || isOneBet ? 'per-selection' : undefined
  }
  if (prepared.packageRequested) return prepared.packagePerSelectionPricing ? 'per-selection' : 'per-order'
  if (shape.notIn.notInRequested) return 'per-source-group'
  if (shape.tail.pingTailRequested) return 'per-order'
  if (shape.tail.linkedTailRequested && shape.tail.tailShapeApproved && !shape.system.fixedSystemSyntax)
    return 'per-source-group'
  if (prepared.bankerDragFacts.bankerDragSyntax) return 'per-generated-combination'
  if (shape.system.fixedSystemSyntax) return 'per-generated-combination'
  if (shape.fixed.linkedFixedZodiacSyntax) return 'per-source-group'
  if (shape.fixed.capabilityFixedZodiacSyntax) {
    return explicitGameplayCapability?.pricing.defaultBasis
  }

  return fixedBuildRan ? 'per-source-group' : canonicalBasis
}

// The target

function pricingTargetFor(basis: PricingBasis | undefined, isExpandedSelection: boolean): PricingTarget | undefined {
  switch (basis) {
    case undefined:
      return undefined
    case 'per-selection':
      return isExpandedSelection ? 'expanded-selection' : 'selection-items'
    case 'per-source-group':
      return 'source-groups'
    case 'per-generated-combination':
      return 'generated-combinations'
    case 'per-order':
      return 'order'
    default:
      return basis satisfies never
  }
}

/** 红波各5: the price is paid for each number that the selection stands for. */
const isExpanded = (prepared: PreparedEvidence, { derivation }: SemanticSelectionIntent): boolean =>
  derivation?.pricingTarget === 'expanded-selection' ||
  prepared.relationFacts.notInResolution !== undefined ||
  (prepared.packagePerSelectionPricing && prepared.packageAuthority?.ok === true)

// What it rests on

function priceTokens({ ordered, terms, amountTokens, unitToken }: PreparedEvidence): readonly SemanticEvidence[] {
  const ids = new Set(joined(terms.canonicalPricingTerms, ({ sourceTokenIds }) => sourceTokenIds))
  for (const { id } of amountTokens) ids.add(id)
  return ordered.filter(({ id }) => ids.has(id) || id === unitToken?.id)
}

function pricingKnowledge(prepared: PreparedEvidence, shape: ShapeFacts): readonly string[] {
  const { terms, bankerDragFacts } = prepared
  return uniqueKnowledgeIds(
    joined(terms.canonicalPricingTerms, ({ knowledgeIds }) => knowledgeIds),
    [
      shape.zodiac.explicitZodiacGameplayKnowledgeId,
      bankerDragFacts.bankerDragSyntax ? 'grouping.banker-drag' : undefined,
      bankerDragFacts.zodiacBankerDragRequested ? 'grouping.zodiac-banker-drag' : undefined,
      undefined,
      prepared.packageRequested ? 'gameplay.package-property' : undefined,
      shape.tail.pingTailRequested ? 'gameplay.ping-tail' : undefined,
      shape.tail.linkedTailRequested ? 'structure.linked-tail-fixed-group' : undefined,
      shape.notIn.notInRequested ? 'structure.not-in-fixed-group' : undefined,
    ],
  )
}
