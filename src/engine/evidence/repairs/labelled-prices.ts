// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { Scan } from '../scan-setup'

/** 12号50: a number, 号 in place of a price marker, and the price. */
export interface ContextualHaoRange {
  readonly selectionStart: number
  readonly selectionEnd: number
  readonly markerStart: number
  readonly markerEnd: number
  readonly amountStart: number
  readonly amountEnd: number
}

export interface ContextualHao {
  readonly contextualHaoRanges: readonly ContextualHaoRange[]
}

/** 号数, 12号50, 各-10. */
export function labelledPrices(
  tokens: readonly SemanticEvidence[],
  scan: Scan,
): ContextualHao & { readonly tokens: readonly SemanticEvidence[] } {
  return { tokens, contextualHaoRanges: [] }
}
