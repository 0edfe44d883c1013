// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import { resolveSemanticEvidenceRoles } from '../roles/resolve-roles'
import type { Scan } from '../scan-setup'
import type { ContextualHao } from './labelled-prices'

export interface ResolvedRoles {
  /** The tokens as the roles left them, before any correction. */
  readonly resolvedEvidence: readonly SemanticEvidence[]
}

/** Calls the roles, corrects them. */
export function afterRoleResolution(
  tokens: readonly SemanticEvidence[],
  scan: Scan,
  found: ContextualHao,
): ResolvedRoles & { readonly tokens: readonly SemanticEvidence[] } {
  const resolvedEvidence = resolveSemanticEvidenceRoles(scan.sourceText, tokens)
  return { tokens: resolvedEvidence, resolvedEvidence }
}
