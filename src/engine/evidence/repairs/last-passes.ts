// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { Scan } from '../scan-setup'
import { createImmutableSemanticEvidenceSnapshot } from '../token-list'

export interface AttachedPrefixes {
  /** Unknown words glued to the front of an attribute; they are flagged last of all. */
  readonly attachedPrefixIds: ReadonlySet<string>
}

/** 老 behind an order, bare periods, pools. */
export function lastPasses(
  tokens: readonly SemanticEvidence[],
  scan: Scan,
): AttachedPrefixes & { readonly tokens: readonly SemanticEvidence[] } {
  return { tokens, attachedPrefixIds: new Set() }
}

/** A + that lacks its right side, the glued words; then the list is closed. */
export function frozenEvidence(
  tokens: readonly SemanticEvidence[],
  scan: Scan,
  found: AttachedPrefixes,
): readonly SemanticEvidence[] {
  return createImmutableSemanticEvidenceSnapshot(tokens)
}
