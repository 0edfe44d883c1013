import type { PublishedClauseScope } from '../../clauses/clause-scope'
import type { Tokens } from '../../evidence/evidence-token'
import { mapped } from '../../language/lists'
import { clauseEvidence } from './clause-evidence'
import { clauseFacts } from './clause-facts'
import { closeClause } from './close-clause'
import type {
  RawClauseSolution,
  SemanticClauseSolution,
  SemanticConstraintPlan,
  SemanticResidualDecision,
} from './constraint-plan'
import { byClause, type MessageContext, messageContext, type SolverOptions } from './message-context'
import { enumerateCandidates } from './rejection-checks'
import { residualDecisions } from './residual-decisions'

/** Whether each clause of a message has exactly one business reading. Refusals are states and codes, never errors. */
export function solveSemanticMessageConstraints(
  evidence: Tokens,
  clauseScope: PublishedClauseScope,
  options: SolverOptions,
): SemanticConstraintPlan {
  const message = messageContext(evidence, clauseScope, options)
  const onPremise = new Set<string>()
  const rawSolutions = mapped(clauseScope.clauses, (clause) => {
    const parted = clauseEvidence(clause, message)
    if (parted.restsOnPeripheralPremise) onPremise.add(clause.clauseId)
    const facts = clauseFacts(parted, message)
    return closeClause(facts, enumerateCandidates(facts, message), message)
  })
  return constraintPlan(rawSolutions, onPremise, message)
}

/** The plan, from what each clause says by itself. */
export function constraintPlan(
  rawSolutions: readonly RawClauseSolution[],
  peripheralPremiseClauseIds: ReadonlySet<string>,
  message: MessageContext,
): SemanticConstraintPlan {
  const decisions = residualDecisions(rawSolutions, peripheralPremiseClauseIds, message)
  const proofsByClause = byClause(decisions.filter(({ classification }) => classification === 'nonbusiness-isolated'))
  const decisionsByClause = byClause(decisions)

  const solutions = rawSolutions
    .filter(({ clauseId }) => !proofsByClause.get(clauseId)?.some(({ diagnosticOnly }) => diagnosticOnly))
    .map((raw) => {
      // A note on the whole message speaks for every clause.
      const isProven = message.hasMessageNote || proofsByClause.has(raw.clauseId)
      const isUnproven = peripheralPremiseClauseIds.has(raw.clauseId) && !isProven
      return raw.state === 'closed' && isUnproven
        ? reopened(raw, message)
        : published(raw, decisionsByClause.get(raw.clauseId) ?? [])
    })
  return { solutions, residualDecisions: decisions }
}

function published(raw: RawClauseSolution, residuals: readonly SemanticResidualDecision[]): SemanticClauseSolution {
  const { coreCandidateDecision, provisionalResidualIds, ...solution } = raw
  if (raw.state !== 'closed' || !coreCandidateDecision) return solution
  // The decision stands last: behind a leading spread, each new member takes 5 µs.
  return Object.assign(solution, { closedDecision: { residualDecisions: residuals, ...coreCandidateDecision } })
}

/** The reading holds only if a leftover beside it means nothing, and nobody could prove that. */
function reopened(raw: RawClauseSolution, message: MessageContext): SemanticClauseSolution {
  const { coreCandidateDecision, provisionalResidualIds, ...solution } = raw
  return {
    ...solution,
    state: 'incomplete',
    minimalConfirmation: {
      reasonCode: 'unknown-business-surface',
      evidenceTokenIds: message.peripheralIdsByClause.get(raw.clauseId) ?? [],
    },
    failureReasonCode: 'unsupported-structure',
    projectionFailureReasonCode: 'unknown-business-surface',
  }
}
