import { buildSemanticClauseScopes } from '../../clauses/build-clause-scopes'
import { buildSemanticBusinessBlockIR } from '../../clauses/business-blocks'
import type { PublishedClauseScope } from '../../clauses/clause-scope'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { buildSemanticCandidateIR } from '../../terms/candidate-ir'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import type { SemanticClosedDecision } from '../solver/constraint-plan'
import { contextOf } from '../solver/contexts-for-tests'
import { solveSemanticMessageConstraints } from '../solver/solve-message'
import { type ClauseMaterial, clauseMaterial, type ScopedMessage, scopedMessage } from './clause-material'

/** Clauses that nobody has decided, one for each note, with what the notes cannot tell. */
export function undecided(notes: readonly string[], changes: Partial<PublishedClauseScope> = {}): ScopedMessage {
  const { writtenSource, evidence, scope, canonicalTerms } = contextOf(notes, changes)
  return scopedMessage(writtenSource, evidence, scope, canonicalTerms, [])
}

/** A message as the solver leaves it, or with its decisions changed. */
export function solved(
  sourceText: string,
  changed: (decision: SemanticClosedDecision) => SemanticClosedDecision = (decision) => decision,
): ScopedMessage {
  const evidence = scanOrderEvidence(sourceText)
  const canonicalTerms = canonicalizeEvidenceTerms(evidence)
  const scope = buildSemanticClauseScopes(sourceText, evidence, canonicalTerms)
  const candidateIR = buildSemanticCandidateIR(evidence, canonicalTerms)
  const businessBlocks = buildSemanticBusinessBlockIR(evidence, scope, candidateIR)
  const { solutions } = solveSemanticMessageConstraints(evidence, scope, {
    candidateIR,
    businessBlocks,
    canonicalTerms,
  })
  const decisions = solutions.flatMap(({ closedDecision }) => closedDecision ?? [])
  return scopedMessage(sourceText, evidence, scope, canonicalTerms, decisions.map(changed))
}

/** What the last clause brings. */
export function lastMaterial(message: ScopedMessage): ClauseMaterial {
  const clause = message.clauseScope.clauses.at(-1)
  if (!clause) throw new Error(`"${message.sourceText}" has no clause`)
  return clauseMaterial(clause, message)
}
