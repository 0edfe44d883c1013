import type { SemanticEvidence } from '../../evidence/evidence-token'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import { type PreparedEvidence, prepareEvidence } from './prepared-evidence'

/** A clause with the terms that its own tokens tell. */
export const prepared = (tokens: readonly SemanticEvidence[]): PreparedEvidence =>
  prepareEvidence(tokens, canonicalizeEvidenceTerms(tokens))
