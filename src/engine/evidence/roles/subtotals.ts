// Not built yet.

import type { GameplayCapability } from '../../gameplay/capability-rules'
import type { SemanticEvidence } from '../evidence-token'

/** A bare number above nothing: it may turn out to be an amount. */
export function isTerminalBarePositive(token: SemanticEvidence): boolean {
  return (
    (token.kind === '号码' || token.kind === '噪声') &&
    /^\d+(?:\.\d+)?$/.test(token.normalized) &&
    Number(token.normalized) > 0
  )
}

/** How many priced items a subtotal counts; nothing where that cannot be proved. */
export function declaredSubtotalSelectionCount(
  selections: readonly SemanticEvidence[],
  capability: GameplayCapability | undefined,
  marker: SemanticEvidence,
): number | undefined {
  return undefined
}

/** A sum told before the price of a system: the price times its combinations. */
export function resolvePrepriceSystemSubtotalRoles(tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  return tokens
}

/** A bare number behind a priced order that repeats its sum. */
export function resolveSequentialBareSubtotalRoles(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  return tokens
}
