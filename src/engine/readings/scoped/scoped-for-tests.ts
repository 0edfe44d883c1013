/*
 * Takes a source text through scanning, term canonicalization, clause scoping and solving, so
 * tests can start from real decisions. `solved` returns the message with its decisions, and
 * `lastMaterial` turns the last of them into clause material.
 */
import { buildSemanticClauseScopes } from '../../clauses/scopes-for-tests'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { buildSemanticCandidateIR } from '../../terms/candidate-ir'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import type { SemanticClosedDecision } from '../solver/constraint-plan'
import { solveSemanticMessageConstraints } from '../solver/solve-message'
import { type ClauseMaterial, clauseMaterial, type ScopedMessage } from './clause-material'

interface SolvedMessage extends ScopedMessage {
  readonly decisions: readonly SemanticClosedDecision[]
}

/** A message as the solver leaves it, or with its decisions changed. */
export function solved(
  sourceText: string,
  changed: (decision: SemanticClosedDecision) => SemanticClosedDecision = (decision) => decision,
): SolvedMessage {
  const evidence = scanOrderEvidence(sourceText)
  const canonicalTerms = canonicalizeEvidenceTerms(evidence)
  const clauseScope = buildSemanticClauseScopes(sourceText, evidence, canonicalTerms)
  const candidateIR = buildSemanticCandidateIR(evidence, canonicalTerms)
  const { solutions } = solveSemanticMessageConstraints(evidence, clauseScope, {
    candidateIR,
    canonicalTerms,
  })
  // A solution without a closed decision is dropped, so there may be fewer decisions than clauses.
  const decisions = solutions.flatMap(({ closedDecision }) => closedDecision ?? [])
  // The change comes after solving: the solver never sees it, and evidence and scope stay those of
  // the text.
  return { evidence, clauseScope, canonicalTerms, decisions: decisions.map(changed) }
}

/** What the last clause brings. */
export function lastMaterial(message: SolvedMessage): ClauseMaterial {
  // The last decision leads to the clause, not the other way round. If the final clause is
  // undecided, an earlier one is returned.
  const decision = message.decisions.at(-1)
  const clause = message.clauseScope.clauses.find(({ clauseId }) => clauseId === decision?.clauseId)
  if (!clause || !decision) throw new Error('The message has no clause')
  return clauseMaterial(clause, decision, message)
}
