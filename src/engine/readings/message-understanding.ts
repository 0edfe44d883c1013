import type {
  SemanticEvidence,
  SemanticEvidenceCoverage,
  SemanticEvidenceKind,
  Tokens,
} from '../evidence/evidence-token'
import { isPending } from '../evidence/token-questions'
import type { KnowledgeId } from '../language/knowledge-ids'
import { mapped } from '../language/lists'
import { oncePer } from '../language/once-per'
import type { PastedRange } from '../language/source-text'
import {
  buildSemanticCandidateIR,
  candidatesByTokenId,
  ROLE_OF_KIND,
  type SemanticCandidateIr,
  type SemanticCandidateRole,
} from '../terms/candidate-ir'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_MESSAGE_UNDERSTANDING_SCHEMA_VERSION = 'semantic-message-understanding-v3'

interface MessageUnderstandingInput {
  readonly sourceMessageId: string
  /** Where the message starts in the pasted text. */
  readonly sourceOffset: number
  readonly evidence: Tokens
  readonly candidateIR?: SemanticCandidateIr
}

/** A message retold for reviewers and diagnostics. Its ranges lie in the pasted text; only the candidates' do not. */
export interface SemanticMessageUnderstanding {
  readonly sourceMessageId: string
  readonly roleFrame: readonly SemanticRoleFrameEntry[]
  readonly candidateIR: SemanticCandidateIr
}

export type SemanticFrameRole =
  | Exclude<(typeof ROLE_OF_KIND)[keyof typeof ROLE_OF_KIND], 'amount-value' | 'money-unit'>
  | 'amount'
  | 'unit'
  | 'grouping'
  | 'boundary'
  | 'modifier'

/** One token and its role. */
export interface SemanticRoleFrameEntry {
  readonly tokenId: string
  readonly role: SemanticFrameRole
  readonly evidenceKind: SemanticEvidenceKind
  readonly sourceRange: PastedRange
  /** "unresolved-surface" for a token that is still pending. */
  readonly normalizedValue: string
  readonly knowledgeIds: readonly KnowledgeId[]
  readonly roleCandidates: readonly SemanticCandidateRole[]
  readonly coverage: SemanticEvidenceCoverage | undefined
}

export function buildSemanticMessageUnderstanding({
  sourceMessageId,
  sourceOffset,
  evidence,
  candidateIR = buildSemanticCandidateIR(evidence),
}: MessageUnderstandingInput): SemanticMessageUnderstanding {
  const candidates = candidatesByTokenId(candidateIR)
  const roleFrame = mapped(
    evidence,
    (token) => new RoleFrameEntry(token, candidates.get(token.id)?.roles ?? [], sourceOffset),
  )
  return { sourceMessageId, candidateIR, roleFrame }
}

/** Every frame is asked for its role, but only a few for anything else. */
class RoleFrameEntry implements SemanticRoleFrameEntry {
  readonly role: SemanticFrameRole
  readonly roleCandidates: readonly SemanticCandidateRole[]

  readonly #token: SemanticEvidence
  readonly #sourceOffset: number

  constructor(token: SemanticEvidence, roleCandidates: readonly SemanticCandidateRole[], sourceOffset: number) {
    this.role = roleForToken(token)
    this.roleCandidates = roleCandidates
    this.#token = token
    this.#sourceOffset = sourceOffset
  }

  get tokenId(): string {
    return this.#token.id
  }

  get sourceRange(): PastedRange {
    return { start: this.#token.start + this.#sourceOffset, end: this.#token.end + this.#sourceOffset }
  }

  get normalizedValue(): string {
    return isPending(this.#token) ? 'unresolved-surface' : this.#token.normalized
  }

  get evidenceKind(): SemanticEvidenceKind {
    return this.#token.kind
  }

  get knowledgeIds(): readonly KnowledgeId[] {
    return this.#token.knowledgeIds ?? []
  }

  get coverage(): SemanticEvidenceCoverage | undefined {
    return this.#token.coverage
  }
}

function roleForToken({ kind, knowledgeIds = [] }: SemanticEvidence): SemanticFrameRole {
  if (kind === '金额') return 'amount'
  if (kind === '单位') return 'unit'
  if (kind !== '噪声') return ROLE_OF_KIND[kind]
  if (knowledgeIds.some((id) => /grouping|selection-role/.test(id))) return 'grouping'
  return knowledgeIds.some((id) => /boundary|annotation/.test(id)) ? 'boundary' : 'modifier'
}

export const framesByTokenId = oncePer(
  (roleFrame: readonly SemanticRoleFrameEntry[]): ReadonlyMap<string, SemanticRoleFrameEntry> =>
    new Map(roleFrame.map((entry) => [entry.tokenId, entry])),
)
