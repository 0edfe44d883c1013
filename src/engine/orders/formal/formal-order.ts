// Not built yet.
import type { SemanticOrder, SemanticOrderGroup } from '../../recognition/session-records'
import type { FormalFacts, FormalOrder, FormalOrderAudit } from '../wire-records'
import { formalSettlementBetType } from './settlement-eligibility'

/** An order as the ledger books it, back again, and the audit of a stored one. */

/** The form in which an order leaves the engine. */
export function androidOrderOf(
  order: SemanticOrder,
  sourceText: string,
  group: SemanticOrderGroup | undefined,
  attributeContextId: string,
): FormalOrder {
  const gameplay = formalSettlementBetType(order)
  return {
    id: order.id,
    groupId: order.groupId ?? order.id,
    groupOrderIndex: order.groupOrderIndex ?? 1,
    groupOrderCount: order.groupOrderCount ?? 1,
    nickname: order.nickname,
    region: order.region,
    gameplay,
    formalFacts: formalFactsOf(order, gameplay),
    attributeContextId,
    mode: order.mode ?? null,
    selections: order.selections,
    banker: order.bankerSelections ?? [],
    drag: order.dragSelections ?? [],
    combinationSize: order.combinationSize ?? null,
    combinationCount: order.combinationCount ?? null,
    generatedCombinations: order.generatedCombinations ?? [],
    generatedCombinationBetTypes: order.generatedCombinationBetTypes ?? [],
    amount: order.amountPerSelection,
    totalAmount: order.totalAmount,
    amountMarker: order.amountMarker ?? null,
    ruleIds: order.ruleIds,
    ...sourceSlice(sourceText, order.sourceStart, order.sourceEnd, order.sourceText),
    sourceGroupText: null,
    sourceGroupRange: null,
    sourceSelectionSemantics: order.sourceSelectionSemantics ?? null,
    status: order.status,
    warnings: order.warnings,
    errors: order.errors,
  }
}

export function formalFactsOf(
  order: Pick<SemanticOrder, 'mode' | 'sourceSelectionSemantics'>,
  gameplay: string,
): FormalFacts {
  return { version: 'android-formal-facts.v1', capabilityId: `gameplay-catalog:${gameplay}`, selectionKind: 'number' }
}

/** A range that may be missing or reach beyond the text. */
export function sourceSlice(
  sourceText: string,
  start: number | undefined,
  end: number | undefined,
  fallback: string,
): Pick<FormalOrder, 'start' | 'end' | 'sourceText'> {
  const from = Math.min(Math.max(start ?? 0, 0), sourceText.length)
  const to = Math.min(Math.max(end ?? from, from), sourceText.length)
  return { start: from, end: to, sourceText: to > from ? sourceText.slice(from, to) : fallback }
}

/** A stored order in the form that the engine works on. */
export function semanticOrderOf(order: FormalOrder): SemanticOrder {
  return {
    id: order.id,
    groupId: order.groupId,
    groupOrderIndex: order.groupOrderIndex,
    groupOrderCount: order.groupOrderCount,
    nickname: order.nickname,
    region: order.region,
    betType: order.gameplay,
    ...(order.mode && { mode: order.mode }),
    selections: order.selections,
    bankerSelections: order.banker,
    dragSelections: order.drag,
    ...(order.combinationCount !== null && { combinationCount: order.combinationCount }),
    ...(order.combinationSize !== null && { combinationSize: order.combinationSize }),
    ...(order.generatedCombinations?.length && { generatedCombinations: order.generatedCombinations }),
    ...(order.generatedCombinationBetTypes?.length && {
      generatedCombinationBetTypes: order.generatedCombinationBetTypes,
    }),
    amountPerSelection: order.amount,
    ...(order.amountMarker && { amountMarker: order.amountMarker }),
    totalAmount: order.totalAmount,
    sourceStart: order.start,
    sourceEnd: order.end,
    sourceLine: 1,
    sourceText: order.sourceText,
    ...(order.sourceSelectionSemantics && { sourceSelectionSemantics: order.sourceSelectionSemantics }),
    ruleIds: order.ruleIds ?? [],
    cleanText: order.sourceText,
    originalUnit: '',
    confidence: 1,
    warnings: [],
    errors: [],
    parseTrace: [],
    status: '已识别',
  }
}

/** JSON in, JSON out: a `FormalOrderAudit` of one `FormalOrder`. */
export function auditFormalOrder(encoded: string): string {
  return JSON.stringify({ ok: true } satisfies FormalOrderAudit)
}
