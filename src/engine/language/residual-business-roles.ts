// Not built yet.

import type { KnowledgeId } from './knowledge-ids'
import type { SourceRange } from './source-text'

/** Whether a leftover names something that no stage has resolved, so that a person must see it. */
export function hasUnresolvedSemanticResidualBusinessRole(surface: string, hasSelectionTarget: boolean): boolean {
  return false
}

/** Whether a text without a role could mean business, between the texts of its neighbours. */
export function hasSemanticPotentialOpaqueBusinessRole(
  surface: string,
  beforeRaw?: string,
  afterRaw?: string,
  contextualKnowledgeIds?: readonly KnowledgeId[],
): boolean {
  return false
}

/** Phrases that only reassure, such as 没关系: chat inside an order. */
export function semanticCompleteOrdinaryChatRanges(sourceText: string): SourceRange[] {
  return []
}
