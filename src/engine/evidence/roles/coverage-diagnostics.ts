// Not built yet.

import type { GameplayCapability, SelectionKind } from '../../gameplay/capability-rules'
import type { GroupingKind } from '../../gameplay/pricing-contracts'
import type { SemanticEvidence } from '../evidence-token'

/** Punctuation that means nothing on a line whose order is complete. */
export function isRoleFreePunctuationDiagnostic(
  sourceText: string,
  token: SemanticEvidence,
  evidence: readonly SemanticEvidence[],
): boolean {
  return false
}

/** A separator inside the pool of the bankers or of the drags, never between the two. */
export function isGovernedBankerDragNumberSeparator(
  token: SemanticEvidence,
  evidence: readonly SemanticEvidence[],
): boolean {
  return false
}

/** {01 02 03}各10: braces around a pool of single numbers decorate it. */
export function isContextClosedDecorativeNumberPoolBrace(
  sourceText: string,
  token: SemanticEvidence,
  evidence: readonly SemanticEvidence[],
): boolean {
  return false
}

export function isGovernedNeutralConnector(
  sourceText: string,
  token: SemanticEvidence,
  evidence: readonly SemanticEvidence[],
): boolean {
  return false
}

/** What the play calls the kind of this selection. */
export function capabilitySelectionKind(
  token: SemanticEvidence,
  capability: GameplayCapability,
): SelectionKind | undefined {
  return undefined
}

/** How a local stretch is grouped: as banker and drag, as a system, or as the play is by default. */
export function terminalGroupingKind(
  tokens: readonly SemanticEvidence[],
  capability: GameplayCapability,
): GroupingKind | undefined {
  return undefined
}

export function isPerSelectionPricingToken(token: SemanticEvidence | undefined): boolean {
  return false
}
