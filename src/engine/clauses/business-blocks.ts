import type { SemanticEvidence, SemanticEvidenceKind } from '../evidence/evidence-token'
import { mapped } from '../language/lists'
import type { SourceRange } from '../language/source-text'
import {
  candidatesByTokenId,
  type SemanticCandidateIr,
  type SemanticCandidateRole,
  type SemanticCandidateRoleName,
  type SemanticCandidateToken,
} from '../terms/candidate-ir'
import {
  isPriceOf,
  namedTokens,
  type PublishedClause,
  type PublishedClauseScope,
  type PublishedControlScope,
  type ScopePricingBasis,
  type ScopePricingBinding,
} from './clause-scope'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_BUSINESS_BLOCK_IR_SCHEMA_VERSION = 'semantic-business-block-ir-v4'

/** The clauses of a message as the solver asks for them. */
export interface SemanticBusinessBlockIr {
  readonly schemaVersion: typeof SEMANTIC_BUSINESS_BLOCK_IR_SCHEMA_VERSION
  /** One for each clause, in clause order. */
  readonly blocks: readonly SemanticBusinessBlock[]
  readonly controlScopes?: readonly PublishedControlScope[]
  readonly readOnly: true
}

export interface SemanticBusinessBlock {
  readonly blockId: string
  readonly clauseId: string
  readonly sourceRange: SourceRange
  readonly selectionAtoms: readonly SemanticSelectionAtom[]
  /** One when there is an atom, else none. */
  readonly selectionGroups: readonly SemanticSelectionGroupIr[]
  readonly pricingTargets: readonly SemanticPricingTarget[]
  readonly amountCandidateTokenIds: readonly string[]
  readonly regionCandidateTokenIds: readonly string[]
  readonly gameplayCandidateTokenIds: readonly string[]
}

interface SemanticSelectionAtom {
  readonly atomId: string
  readonly evidenceTokenId: string
  readonly sourceRange: SourceRange
  readonly candidates: readonly SemanticSelectionCandidate[]
}

interface SemanticSelectionCandidate {
  readonly kind: SemanticEvidenceKind
  readonly value: string
  readonly confidence: SemanticCandidateRole['confidence']
}

type SemanticGroupingKindCandidate = 'banker-drag' | 'system-combination' | 'single-selection-list' | 'fixed-groups'

interface SemanticSelectionGroupIr {
  readonly groupId: string
  readonly atomIds: readonly string[]
  readonly kindCandidates: readonly SemanticGroupingKindCandidate[]
}

interface SemanticPricingTarget {
  readonly pricingTargetId: string
  readonly bindingId: string
  readonly amount: number
  readonly basis: ScopePricingBasis
  readonly targetClauseIds: readonly string[]
  readonly evidenceTokenIds: readonly string[]
}

/** Retells each clause with the roles that its tokens may take. It decides nothing; what an id does not name is left out. */
export function buildSemanticBusinessBlockIR(
  evidence: readonly SemanticEvidence[],
  scope: PublishedClauseScope,
  candidateIR: SemanticCandidateIr,
): SemanticBusinessBlockIr {
  const message: MessageByIds = {
    evidence,
    candidates: candidatesByTokenId(candidateIR),
    bindings: new Map(scope.pricingBindings.map((binding) => [binding.bindingId, binding])),
  }
  return {
    schemaVersion: SEMANTIC_BUSINESS_BLOCK_IR_SCHEMA_VERSION,
    blocks: mapped(scope.clauses, (clause) => new BusinessBlock(clause, message)),
    ...(scope.controlScopes && { controlScopes: scope.controlScopes }),
    readOnly: true,
  }
}

interface MessageByIds {
  readonly evidence: readonly SemanticEvidence[]
  readonly candidates: ReadonlyMap<string, SemanticCandidateToken>
  readonly bindings: ReadonlyMap<string, ScopePricingBinding>
}

/** What the solver asks of each clause is worked out at once, all else when it is first read. */
class BusinessBlock implements SemanticBusinessBlock {
  readonly clauseId: string
  readonly selectionAtoms: readonly SemanticSelectionAtom[]
  readonly pricingTargets: readonly SemanticPricingTarget[]
  readonly regionCandidateTokenIds: readonly string[]
  readonly gameplayCandidateTokenIds: readonly string[]

  readonly #clause: PublishedClause
  readonly #message: MessageByIds

  constructor(clause: PublishedClause, message: MessageByIds) {
    this.#clause = clause
    this.#message = message
    this.clauseId = clause.clauseId
    this.selectionAtoms = selectionAtomsOf(clause, message)
    this.pricingTargets = pricingTargetsOf(clause, message)
    this.regionCandidateTokenIds = this.#idsWithRole('region')
    this.gameplayCandidateTokenIds = this.#idsWithRole('gameplay')
  }

  get blockId(): string {
    return `business-block-ir:${this.clauseId}`
  }

  get sourceRange(): SourceRange {
    return this.#clause.sourceRange
  }

  get selectionGroups(): readonly SemanticSelectionGroupIr[] {
    return this.selectionAtoms.length > 0 ? [selectionGroup(this.#clause, this.selectionAtoms, this.#message)] : []
  }

  get amountCandidateTokenIds(): readonly string[] {
    return this.#idsWithRole('amount-value')
  }

  #idsWithRole(role: SemanticCandidateRoleName): readonly string[] {
    const { candidates } = this.#message
    return this.#clause.evidenceTokenIds.filter((id) => candidates.get(id)?.roles.some((held) => held.role === role))
  }
}

const selectionAtomsOf = (
  { clauseId, selectionTokenIds }: PublishedClause,
  { evidence, candidates }: MessageByIds,
): readonly SemanticSelectionAtom[] =>
  namedTokens(evidence, selectionTokenIds).flatMap((token) => {
    const candidate = candidates.get(token.id)
    return candidate ? [new SelectionAtom(clauseId, token, candidate)] : []
  })

class SelectionAtom implements SemanticSelectionAtom {
  readonly evidenceTokenId: string

  readonly #clauseId: string
  readonly #token: SemanticEvidence
  readonly #candidate: SemanticCandidateToken

  constructor(clauseId: string, token: SemanticEvidence, candidate: SemanticCandidateToken) {
    this.evidenceTokenId = token.id
    this.#clauseId = clauseId
    this.#token = token
    this.#candidate = candidate
  }

  get atomId(): string {
    return `selection-atom:${this.#clauseId}:${this.evidenceTokenId}`
  }

  get sourceRange(): SourceRange {
    const { start, end } = this.#token
    return { start, end }
  }

  get candidates(): readonly SemanticSelectionCandidate[] {
    const { kind } = this.#token
    const selections = this.#candidate.roles.filter(({ role }) => role === 'selection')
    return selections.map(({ canonicalValue, confidence }) => ({ kind, value: canonicalValue, confidence }))
  }
}

function selectionGroup(
  { clauseId, evidenceTokenIds }: PublishedClause,
  atoms: readonly SemanticSelectionAtom[],
  { evidence }: MessageByIds,
): SemanticSelectionGroupIr {
  const knowledgeIds = namedTokens(evidence, evidenceTokenIds).flatMap((token) => token.knowledgeIds ?? [])
  return {
    groupId: `selection-group-ir:${clauseId}`,
    atomIds: atoms.map(({ atomId }) => atomId),
    kindCandidates: groupingKinds(knowledgeIds),
  }
}

function groupingKinds(knowledgeIds: readonly string[]): readonly SemanticGroupingKindCandidate[] {
  if (knowledgeIds.some((id) => id.includes('banker'))) return ['banker-drag']
  if (knowledgeIds.some((id) => id.includes('system-combination'))) return ['system-combination']
  return ['single-selection-list', 'fixed-groups']
}

function pricingTargetsOf(
  { clauseId, pricingBindingIds }: PublishedClause,
  { bindings }: MessageByIds,
): readonly SemanticPricingTarget[] {
  return pricingBindingIds.flatMap((bindingId) => {
    const binding = bindings.get(bindingId)
    if (!binding || !isPriceOf(binding, clauseId)) return []

    const { amount, basis, targetClauseId, targetChildClauseIds, amountSourceTokenId, unitSourceTokenId } = binding
    return {
      pricingTargetId: `pricing-target:${clauseId}:${bindingId}`,
      bindingId,
      amount,
      basis,
      targetClauseIds: targetChildClauseIds ?? [targetClauseId].filter((id) => id !== undefined),
      evidenceTokenIds: [amountSourceTokenId, unitSourceTokenId].filter((id) => id !== undefined),
    }
  })
}
