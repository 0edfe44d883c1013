import type { SemanticEvidence, SemanticEvidenceCoverage, SemanticEvidenceKind } from '../evidence/evidence-token'
import { isPending } from '../evidence/token-questions'
import type { KnowledgeId } from '../language/knowledge-ids'
import { mapped } from '../language/lists'
import { oncePer } from '../language/once-per'
import type { PastedRange, SourceRange } from '../language/source-text'
import {
  buildSemanticCandidateIR,
  candidatesByTokenId,
  type SemanticCandidateIr,
  type SemanticCandidateRole,
} from '../terms/candidate-ir'
import type { ScopedClauseBundle, ScopedSemanticIntent } from './scoped/scoped-intent'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_MESSAGE_UNDERSTANDING_SCHEMA_VERSION = 'semantic-message-understanding-v3'

interface MessageUnderstandingInput {
  readonly sourceMessageId: string
  /** Where the message starts in the pasted text. */
  readonly sourceOffset: number
  readonly evidence: readonly SemanticEvidence[]
  readonly scoped?: ScopedSemanticIntent
  readonly candidateIR?: SemanticCandidateIr
}

/** A message retold for reviewers and diagnostics. Its ranges lie in the pasted text; only the candidates' do not. */
export interface SemanticMessageUnderstanding {
  readonly sourceMessageId: string
  readonly roleFrame: readonly SemanticRoleFrameEntry[]
  readonly candidateIR: SemanticCandidateIr
  readonly relationGraph: SemanticRelationGraph
}

export type SemanticFrameRole =
  | 'region'
  | 'gameplay'
  | 'amount'
  | 'unit'
  | 'command'
  | 'pricing-basis'
  | 'selection'
  | 'metadata'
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
  readonly confidence: 'diagnostic' | 'structurally-unique' | 'explicit'
  readonly knowledgeIds: readonly KnowledgeId[]
  readonly roleCandidates: readonly SemanticCandidateRole[]
  readonly coverage: SemanticEvidenceCoverage | undefined
}

interface SemanticRelationGraph {
  readonly edges: readonly SemanticRelationEdge[]
}

export interface SemanticRelationEdge {
  readonly edgeId: string
  readonly relation:
    | 'bounded-by'
    | 'inherits'
    | 'belongs-to'
    | 'selects'
    | 'groups'
    | 'prices'
    | 'targets'
    | 'defaults-to'
    | 'applies-to'
  readonly evidenceTokenIds: readonly string[]
  readonly confidence: 'explicit' | 'inferred' | 'inherited' | 'default'
  readonly provenance: 'scope' | 'inheritance' | 'evidence' | 'intent' | 'default-policy'
}

export const buildSemanticMessageUnderstanding = (input: MessageUnderstandingInput): SemanticMessageUnderstanding =>
  new MessageUnderstanding(input)

/**
 * The relations are worked out when they are first read, and of most messages they never are. A class, for a record
 * with a getter of its own takes hundreds of times as long to make, and hundreds of messages have one each.
 */
class MessageUnderstanding implements SemanticMessageUnderstanding {
  readonly sourceMessageId: string
  readonly candidateIR: SemanticCandidateIr
  readonly roleFrame: readonly SemanticRoleFrameEntry[]

  readonly #scoped: ScopedSemanticIntent | undefined
  #relationGraph: SemanticRelationGraph | undefined

  constructor({ sourceMessageId, sourceOffset, evidence, scoped, candidateIR }: MessageUnderstandingInput) {
    this.#scoped = scoped
    this.sourceMessageId = sourceMessageId
    this.candidateIR = candidateIR ?? buildSemanticCandidateIR(evidence)
    this.roleFrame = frameEntries(evidence, this.candidateIR, sourceOffset)
  }

  get relationGraph(): SemanticRelationGraph {
    this.#relationGraph ??= buildRelationGraph(this.roleFrame, this.#scoped)
    return this.#relationGraph
  }
}

const inPastedText = ({ start, end }: SourceRange, sourceOffset: number): PastedRange => ({
  start: start + sourceOffset,
  end: end + sourceOffset,
})

// The role frame

function frameEntries(
  evidence: readonly SemanticEvidence[],
  candidateIR: SemanticCandidateIr,
  sourceOffset: number,
): readonly SemanticRoleFrameEntry[] {
  const candidates = candidatesByTokenId(candidateIR)
  return mapped(evidence, (token) => new RoleFrameEntry(token, candidates.get(token.id)?.roles ?? [], sourceOffset))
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
    return inPastedText(this.#token, this.#sourceOffset)
  }

  get normalizedValue(): string {
    return isPending(this.#token) ? 'unresolved-surface' : this.#token.normalized
  }

  get evidenceKind(): SemanticEvidenceKind {
    return this.#token.kind
  }

  get confidence(): SemanticRoleFrameEntry['confidence'] {
    if (isPending(this.#token)) return 'diagnostic'
    return this.#token.roleHypothesis ? 'structurally-unique' : 'explicit'
  }

  get knowledgeIds(): readonly KnowledgeId[] {
    return this.#token.knowledgeIds ?? []
  }

  get coverage(): SemanticEvidenceCoverage | undefined {
    return this.#token.coverage
  }
}

function roleForToken({ kind, knowledgeIds = [] }: SemanticEvidence): SemanticFrameRole {
  switch (kind) {
    case '彩种':
      return 'region'
    case '玩法':
      return 'gameplay'
    case '金额':
      return 'amount'
    case '单位':
      return 'unit'
    case '命令':
    case '撤销':
    case '否定':
      return 'command'
    case '介词':
      return 'pricing-basis'
    case '号码':
    case '生肖':
    case '属性':
    case '尾数':
      return 'selection'
    case '合计':
    case '期数':
      return 'metadata'
    case '噪声':
      if (knowledgeIds.some((id) => /grouping|selection-role/.test(id))) return 'grouping'
      return knowledgeIds.some((id) => /boundary|annotation/.test(id)) ? 'boundary' : 'modifier'
    default:
      return kind satisfies never
  }
}

// The relation graph

type FrameByTokenId = ReadonlyMap<string, SemanticRoleFrameEntry>

export const framesByTokenId = oncePer(
  (roleFrame: readonly SemanticRoleFrameEntry[]): FrameByTokenId =>
    new Map(roleFrame.map((entry) => [entry.tokenId, entry])),
)

function buildRelationGraph(
  roleFrame: readonly SemanticRoleFrameEntry[],
  scoped: ScopedSemanticIntent | undefined,
): SemanticRelationGraph {
  const frame = framesByTokenId(roleFrame)
  const byId = new Map<string, SemanticRelationEdge>()
  for (const edge of (scoped?.scopedBundles ?? []).flatMap((bundle) => bundleEdges(bundle, frame))) {
    if (!byId.has(edge.edgeId)) byId.set(edge.edgeId, edge)
  }
  return { edges: [...byId.values()] }
}

const evidenceNodeId = (tokenId: string): string => `evidence:${tokenId}`
const blockNodeId = ({ bundle }: ScopedClauseBundle): string => `block:${bundle.bundleId}`
const scopeNodeId = ({ parentScopeId }: ScopedClauseBundle): string => `scope:${parentScopeId}`
const groupNodeId = ({ bundle }: ScopedClauseBundle, groupId: string): string =>
  `selection-group:${bundle.bundleId}:${groupId}`
const targetNodeId = ({ bundle }: ScopedClauseBundle, target: string): string =>
  `pricing-target:${bundle.bundleId}:${target}`
const defaultRegionNodeId = ({ bundle }: ScopedClauseBundle): string => `default-policy:${bundle.bundleId}:region`

/** The region of an order that names none. */
const defaultRegion = ({ bundle }: ScopedClauseBundle): string | undefined =>
  bundle.regions.find(({ evidence }) => evidence.tokenIds.length === 0)?.region.value

function bundleEdges(scopedBundle: ScopedClauseBundle, frame: FrameByTokenId): readonly SemanticRelationEdge[] {
  const { boundaryEvidence, boundaryStrength, evidenceTokenIds, inheritedEvidenceTokenIds } = scopedBundle
  const { command, regions, gameplays, groupings, pricings } = scopedBundle.bundle
  const block = blockNodeId(scopedBundle)
  const inherited = new Set(inheritedEvidenceTokenIds)
  const isFramed = (tokenId: string): boolean => frame.has(tokenId)

  const edges = [
    edge(
      'bounded-by',
      block,
      scopeNodeId(scopedBundle),
      boundaryEvidence.tokenIds,
      boundaryStrength === 'strong' ? 'explicit' : 'inferred',
    ),
  ]
  for (const id of [...evidenceTokenIds, ...inheritedEvidenceTokenIds].filter(isFramed)) {
    edges.push(
      inherited.has(id)
        ? edge('inherits', evidenceNodeId(id), block, [id], 'inherited')
        : edge('belongs-to', evidenceNodeId(id), block, [id], 'explicit'),
    )
  }
  for (const { groupId, selectionTokenIds } of groupings.flatMap(({ groups }) => groups)) {
    const group = groupNodeId(scopedBundle, groupId)
    for (const id of selectionTokenIds.filter(isFramed)) {
      edges.push(edge('selects', evidenceNodeId(id), group, [id], 'explicit'))
    }
    edges.push(edge('groups', group, block, selectionTokenIds, 'inferred'))
  }
  for (const { target, evidence } of pricings) {
    if (!target) continue
    const priced = targetNodeId(scopedBundle, target)
    for (const id of evidence.tokenIds.filter(isFramed)) {
      const isAmount = frame.get(id)?.evidenceKind === '金额'
      edges.push(edge('prices', evidenceNodeId(id), priced, [id], isAmount ? 'explicit' : 'inferred'))
    }
    edges.push(edge('targets', priced, block, evidence.tokenIds, 'inferred'))
  }
  if (defaultRegion(scopedBundle) !== undefined) {
    edges.push(edge('defaults-to', defaultRegionNodeId(scopedBundle), block, [], 'default'))
  }
  for (const id of [...regions, ...gameplays, command].flatMap(({ evidence }) => evidence.tokenIds)) {
    const kind = frame.get(id)?.evidenceKind
    if (kind && GOVERNING_KINDS.has(kind)) edges.push(edge('applies-to', evidenceNodeId(id), block, [id], 'explicit'))
  }
  return edges
}

/** Words that say where, what and whether to play. */
const GOVERNING_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['彩种', '玩法', '命令', '撤销', '否定'])

const edge = (
  relation: SemanticRelationEdge['relation'],
  fromNodeId: string,
  toNodeId: string,
  evidenceTokenIds: readonly string[],
  confidence: SemanticRelationEdge['confidence'],
): SemanticRelationEdge => ({
  edgeId: `${relation}:${fromNodeId}:${toNodeId}`,
  relation,
  evidenceTokenIds: [...new Set(evidenceTokenIds)],
  confidence,
  provenance: PROVENANCE[relation],
})

const PROVENANCE: Readonly<Record<SemanticRelationEdge['relation'], SemanticRelationEdge['provenance']>> = {
  'bounded-by': 'scope',
  inherits: 'inheritance',
  'belongs-to': 'evidence',
  selects: 'intent',
  groups: 'intent',
  prices: 'intent',
  targets: 'intent',
  'defaults-to': 'default-policy',
  'applies-to': 'evidence',
}
