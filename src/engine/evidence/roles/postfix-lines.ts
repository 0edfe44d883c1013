// Not built yet.

import type { SemanticEvidence } from '../evidence-token'

/** Number and amount pairs above a play of fixed groups are the numbers of its groups. */
export function resolvePostfixFixedSourceLineRoles(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  return tokens
}

/** The same pairs above a system are its pool. */
export function resolvePostfixSystemPoolRoles(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  return tokens
}

/** Under 连尾 the pairs of a line are tails. */
export function resolveFixedLinkedTailSelectionLineRoles(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  return tokens
}

/** Groups of zodiacs, each with a bare number behind it: the number is the price. */
export function resolveRepeatedFixedZodiacBareAmountRoles(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  return tokens
}
