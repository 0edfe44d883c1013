import { withTokens } from '../../clauses/clause-message'
import { type PublishedClauseScope, pricesOf, type SemanticClause } from '../../clauses/clause-scope'
import { clausesOf } from '../../clauses/passes/clauses-for-tests'
import { publishClauseScope } from '../../clauses/passes/publish-clause-scope'
import { UNKNOWN_SURFACE } from '../../evidence/evidence-token'
import { buildSemanticCandidateIR } from '../../terms/candidate-ir'
import { clauseEvidence } from './clause-evidence'
import type { CoreCandidateDecision, RawClauseSolution } from './constraint-plan'
import { type MessageContext, messageContext } from './message-context'

interface NotTold extends Partial<PublishedClauseScope> {
  /** What nobody could explain. */
  readonly pending?: readonly string[]
}

/** Clauses as the solver meets them, one for each note, with what the notes cannot tell. */
export function contextOf(notes: readonly string[], { pending = [], ...changes }: NotTold = {}): MessageContext {
  const { message: told, model } = clausesOf(...notes)
  const message = withTokens(
    told,
    told.tokens.map((token) => (pending.includes(token.raw) ? { ...token, coverage: UNKNOWN_SURFACE } : token)),
  )
  const scope = { ...publishClauseScope(message, model), ...changes }
  const candidateIR = buildSemanticCandidateIR(message.tokens, message.terms)
  return messageContext(message.tokens, scope, { candidateIR, canonicalTerms: message.terms })
}

/** What the message says at some ids. */
export const rawsOf = ({ evidenceTokenById }: MessageContext, ids: Iterable<string>): string =>
  [...ids].map((id) => `〈${evidenceTokenById.get(id)?.raw}〉`).join('')

interface SolvedClauses {
  readonly solutions: readonly RawClauseSolution[]
  /** Clauses that set something aside on a premise. */
  readonly onPremise: ReadonlySet<string>
}

/** Every clause closed as a list of numbers, but for those that are named and those without selections. */
export function solved(message: MessageContext, ...open: readonly string[]): SolvedClauses {
  const clauses = message.scope.clauses.map((clause) => clauseEvidence(clause, message))
  return {
    solutions: clauses.map(({ clause, nonBlockingEvidenceIds }) => {
      const isClosed = clause.selectionTokenIds.length > 0 && !open.includes(clause.clauseId)
      return {
        clauseId: clause.clauseId,
        state: isClosed ? 'closed' : 'incomplete',
        ...(isClosed && { coreCandidateDecision: numberList(clause, message) }),
        candidates: [],
        viableCandidateCount: isClosed ? 1 : 0,
        provisionalResidualIds: [...nonBlockingEvidenceIds],
      }
    }),
    onPremise: new Set(
      clauses.filter((clause) => clause.restsOnPeripheralPremise).map(({ clause }) => clause.clauseId),
    ),
  }
}

function numberList(clause: SemanticClause, message: MessageContext): CoreCandidateDecision {
  const { clauseId, selectionTokenIds, pricingBindingIds, evidenceTokenIds } = clause
  const prices = pricesOf(message.scope, clause)
  return {
    clauseId,
    regions: ['新澳门六合彩'],
    gameplay: '号码',
    selection: { sourceValues: [], resolvedValues: [], sourceTokenIds: selectionTokenIds, resolution: 'source-values' },
    grouping: { kind: 'single-selection-list' },
    pricing: {
      amountValues: prices.map(({ amount }) => amount),
      basis: 'per-selection',
      target: 'selection-items',
      bindings: prices,
    },
    derivationFacts: { canonicalTerms: [] },
    pricingBindingIds,
    evidenceTokenIds,
    businessSignature: '{}',
  }
}
