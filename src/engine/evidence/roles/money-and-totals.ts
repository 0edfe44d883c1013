// Not built yet.

import type { SemanticEvidence } from '../evidence-token'

/** Where parentheses without a partner stand. */
export function unmatchedGroupingBoundaryOffsets(sourceText: string): ReadonlySet<number> {
  return new Set()
}

/** A known money unit that stands apart from the one amount of the message. */
export function resolveDetachedKnownMoneyUnit(tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  return tokens
}

/** 等30 behind the orders is a total, when the sum is right. */
export function resolveVerifiedTrailingDeclaredTotal(tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  return tokens
}

/** An unknown word behind the one amount: a unit, or an amount in Han numerals. */
export function inferUnknownMoneyUnit(tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  return tokens
}

/** A closing mark behind complete groups ends them. */
export function resolveCapabilityClosingDelimiter(tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  return tokens
}

/** Marks on both sides of an amount decorate it. */
export function resolvePairedAmountWrappers(tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  return tokens
}
