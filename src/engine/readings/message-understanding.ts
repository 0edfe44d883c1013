import type { SemanticEvidence, SemanticEvidenceCoverage, SemanticEvidenceKind } from '../evidence/evidence-token'
import type { KnowledgeId } from '../language/knowledge-ids'
import { mapped } from '../language/lists'
import { oncePer } from '../language/once-per'
import type { PastedRange, SourceRange } from '../language/source-text'
import { type SlotName, type SlotNormalization, semanticControlledAliasSurfaces } from '../numbers/slot-values'
import {
  buildSemanticCandidateIR,
  candidatesByTokenId,
  type SemanticCandidateIr,
  type SemanticCandidateRole,
} from '../terms/candidate-ir'
import type { ScopedClauseBundle, ScopedSemanticIntent } from './scoped/scoped-intent'
import type { SemanticConstraintPlan } from './solver/constraint-plan'
import { listsByKey } from './solver/message-context'
import { type SemanticSolverSummary, solverSummaries, type ToleranceVerdict } from './solver-summaries'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_MESSAGE_UNDERSTANDING_SCHEMA_VERSION = 'semantic-message-understanding-v3'

interface MessageUnderstandingInput {
  readonly sourceMessageId: string
  /** Where the message starts in the pasted text. */
  readonly sourceOffset: number
  readonly evidence: readonly SemanticEvidence[]
  readonly scoped?: ScopedSemanticIntent
  readonly constraintPlan?: SemanticConstraintPlan
  readonly candidateIR?: SemanticCandidateIr
}

/** A message retold for reviewers and diagnostics. Its ranges lie in the pasted text; only the candidates' do not. */
export interface SemanticMessageUnderstanding {
  readonly schemaVersion: typeof SEMANTIC_MESSAGE_UNDERSTANDING_SCHEMA_VERSION
  readonly sourceMessageId: string
  readonly scanCount: 1
  readonly roleFrame: readonly SemanticRoleFrameEntry[]
  readonly candidateIR: SemanticCandidateIr
  readonly relationGraph: SemanticRelationGraph
  readonly solver: {
    readonly solutions: readonly SemanticSolverSummary[]
    readonly allBusinessBlocksDelayedUntilSolved: true
  }
  readonly contextualTolerance: readonly SemanticToleranceDecision[]
  readonly containsSourceText: false
  readonly readOnly: true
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
  readonly frameId: string
  readonly tokenId: string
  readonly role: SemanticFrameRole
  readonly evidenceKind: SemanticEvidenceKind
  readonly sourceRange: PastedRange
  /** "unresolved-surface" for a token that is still pending. */
  readonly normalizedValue: string
  readonly candidateValues: readonly string[]
  readonly confidence: 'diagnostic' | 'structurally-unique' | 'explicit'
  readonly knowledgeIds: readonly KnowledgeId[]
  readonly roleCandidates: readonly SemanticCandidateRole[]
  readonly coverage: SemanticEvidenceCoverage | undefined
}

interface SemanticRelationGraph {
  readonly nodes: readonly SemanticRelationNode[]
  readonly edges: readonly SemanticRelationEdge[]
}

interface RelationNode<Kind extends string> {
  readonly nodeId: string
  readonly kind: Kind
  readonly sourceRange: PastedRange
}

type SemanticRelationNode =
  | (RelationNode<'evidence'> & { readonly role: SemanticFrameRole; readonly tokenId: string })
  | (RelationNode<'business-block-candidate'> & { readonly bundleId: string })
  | (RelationNode<'scope'> & { readonly scopeId: string })
  | (RelationNode<'selection-group'> & { readonly groupId: string; readonly bundleId: string })
  | (RelationNode<'pricing-target'> & { readonly bundleId: string; readonly value: string })
  | (RelationNode<'default-policy'> & { readonly role: 'region'; readonly value: string })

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
  readonly fromNodeId: string
  readonly toNodeId: string
  readonly evidenceTokenIds: readonly string[]
  readonly confidence: 'explicit' | 'inferred' | 'inherited' | 'default'
  readonly provenance: 'scope' | 'inheritance' | 'evidence' | 'intent' | 'default-policy'
}

/** Whether a normalised value, such as 1O read as 10, holds where it stands. */
interface SemanticToleranceDecision extends ToleranceVerdict {
  readonly sourceRange: PastedRange
  readonly slot: SlotNormalization['slot']
  readonly confidence: SlotNormalization['confidence']
  readonly reasonCode:
    | 'slot-context-graph-accepted'
    | 'slot-context-insufficient'
    | 'slot-role-mismatch'
    | 'cross-slot-normalization-rejected'
  readonly leftRole?: SemanticFrameRole
  readonly rightRole?: SemanticFrameRole
  readonly knowledgeId: string
}

export const buildSemanticMessageUnderstanding = (input: MessageUnderstandingInput): SemanticMessageUnderstanding =>
  new MessageUnderstanding(input)

/**
 * Graph, verdicts and summaries are worked out when they are first read, and of most messages they never are. A class,
 * for a record with getters of its own takes hundreds of times as long to make, and hundreds of messages have one each.
 */
class MessageUnderstanding implements SemanticMessageUnderstanding {
  readonly schemaVersion = SEMANTIC_MESSAGE_UNDERSTANDING_SCHEMA_VERSION
  readonly scanCount = 1
  readonly containsSourceText = false
  readonly readOnly = true
  readonly sourceMessageId: string
  readonly candidateIR: SemanticCandidateIr
  readonly roleFrame: readonly SemanticRoleFrameEntry[]

  readonly #input: MessageUnderstandingInput
  #relationGraph: SemanticRelationGraph | undefined
  #solver: SemanticMessageUnderstanding['solver'] | undefined
  #contextualTolerance: readonly SemanticToleranceDecision[] | undefined

  constructor(input: MessageUnderstandingInput) {
    const { sourceMessageId, sourceOffset, evidence } = input
    this.#input = input
    this.sourceMessageId = sourceMessageId
    this.candidateIR = input.candidateIR ?? buildSemanticCandidateIR(evidence)
    this.roleFrame = frameEntries(evidence, this.candidateIR, sourceOffset)
  }

  get relationGraph(): SemanticRelationGraph {
    this.#relationGraph ??= buildRelationGraph(this.roleFrame, this.#input.sourceOffset, this.#input.scoped)
    return this.#relationGraph
  }

  get solver(): SemanticMessageUnderstanding['solver'] {
    this.#solver ??= {
      solutions: solverSummaries(this.#input.scoped, this.#input.constraintPlan, this.contextualTolerance),
      allBusinessBlocksDelayedUntilSolved: true,
    }
    return this.#solver
  }

  get contextualTolerance(): readonly SemanticToleranceDecision[] {
    this.#contextualTolerance ??= toleranceDecisions(this.#input.evidence, this.roleFrame, this.relationGraph)
    return this.#contextualTolerance
  }
}

const inPastedText = ({ start, end }: SourceRange, sourceOffset: number): PastedRange => ({
  start: start + sourceOffset,
  end: end + sourceOffset,
})

/** Of several items with one key, the first. */
const firstPerKey = <Item>(entries: readonly (readonly [key: string, item: Item])[]): ReadonlyMap<string, Item> =>
  new Map(entries.toReversed())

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
    return isUnread(this.#token) ? 'unresolved-surface' : this.#token.normalized
  }

  get frameId(): string {
    return `frame:${this.tokenId}`
  }

  get evidenceKind(): SemanticEvidenceKind {
    return this.#token.kind
  }

  get candidateValues(): readonly string[] {
    const provedValue = this.#token.roleHypothesis?.canonicalValue ?? this.normalizedValue
    return provedValue === this.normalizedValue ? [this.normalizedValue] : [this.normalizedValue, provedValue]
  }

  get confidence(): SemanticRoleFrameEntry['confidence'] {
    if (isUnread(this.#token)) return 'diagnostic'
    return this.#token.roleHypothesis ? 'structurally-unique' : 'explicit'
  }

  get knowledgeIds(): readonly KnowledgeId[] {
    return this.#token.knowledgeIds ?? []
  }

  get coverage(): SemanticEvidenceCoverage | undefined {
    return this.#token.coverage
  }
}

const isUnread = ({ coverage }: SemanticEvidence): boolean => coverage?.classification === 'diagnostic-pending'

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
  sourceOffset: number,
  scoped: ScopedSemanticIntent | undefined,
): SemanticRelationGraph {
  const frame = framesByTokenId(roleFrame)
  const bundles = scoped?.scopedBundles ?? []
  const edges = [...bundles.flatMap((bundle) => bundleEdges(bundle, frame))]
  return {
    // A message has thousands of them, and those who look for relations read the edges only.
    get nodes() {
      const firstOfScope = firstPerKey(bundles.map((bundle) => [bundle.parentScopeId, bundle]))
      return [
        ...roleFrame.map(evidenceNode),
        ...bundles.flatMap((bundle) =>
          bundleNodes(bundle, sourceOffset, firstOfScope.get(bundle.parentScopeId) === bundle),
        ),
      ]
    },
    edges: firstOfEachId(edges),
  }
}

function firstOfEachId(edges: readonly SemanticRelationEdge[]): readonly SemanticRelationEdge[] {
  const byId = new Map<string, SemanticRelationEdge>()
  for (const edge of edges) if (!byId.has(edge.edgeId)) byId.set(edge.edgeId, edge)
  return [...byId.values()]
}

const evidenceNodeId = (tokenId: string): string => `evidence:${tokenId}`
const blockNodeId = ({ bundle }: ScopedClauseBundle): string => `block:${bundle.bundleId}`
const scopeNodeId = ({ parentScopeId }: ScopedClauseBundle): string => `scope:${parentScopeId}`
const groupNodeId = ({ bundle }: ScopedClauseBundle, groupId: string): string =>
  `selection-group:${bundle.bundleId}:${groupId}`
const targetNodeId = ({ bundle }: ScopedClauseBundle, target: string): string =>
  `pricing-target:${bundle.bundleId}:${target}`
const defaultRegionNodeId = ({ bundle }: ScopedClauseBundle): string => `default-policy:${bundle.bundleId}:region`

const evidenceNode = ({ tokenId, role, sourceRange }: SemanticRoleFrameEntry): SemanticRelationNode => ({
  nodeId: evidenceNodeId(tokenId),
  kind: 'evidence',
  sourceRange,
  role,
  tokenId,
})

function bundleNodes(
  scopedBundle: ScopedClauseBundle,
  sourceOffset: number,
  isFirstOfScope: boolean,
): readonly SemanticRelationNode[] {
  const { bundleId, groupings, pricings } = scopedBundle.bundle
  const sourceRange = inPastedText(scopedBundle.sourceRange, sourceOffset)
  const nodes: SemanticRelationNode[] = [
    { nodeId: blockNodeId(scopedBundle), kind: 'business-block-candidate', sourceRange, bundleId },
  ]
  if (isFirstOfScope) {
    nodes.push({ nodeId: scopeNodeId(scopedBundle), kind: 'scope', sourceRange, scopeId: scopedBundle.parentScopeId })
  }
  for (const { groupId, sourceRange: groupRange } of groupings.flatMap(({ groups }) => groups)) {
    nodes.push({
      nodeId: groupNodeId(scopedBundle, groupId),
      kind: 'selection-group',
      sourceRange: inPastedText(groupRange, sourceOffset),
      groupId,
      bundleId,
    })
  }
  for (const { target } of pricings) {
    if (!target) continue
    const nodeId = targetNodeId(scopedBundle, target)
    nodes.push({ nodeId, kind: 'pricing-target', sourceRange, bundleId, value: target })
  }
  const region = defaultRegion(scopedBundle)
  if (region !== undefined) {
    nodes.push({
      nodeId: defaultRegionNodeId(scopedBundle),
      kind: 'default-policy',
      sourceRange: { start: sourceRange.start, end: sourceRange.start },
      role: 'region',
      value: region,
    })
  }
  return nodes
}

/** The region of an order that names none. */
const defaultRegion = ({ bundle }: ScopedClauseBundle): string | undefined =>
  bundle.regions.find(
    ({ roleHypothesis, evidence }) => roleHypothesis?.role === 'region' && evidence.tokenIds.length === 0,
  )?.region.value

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
  fromNodeId,
  toNodeId,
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

// Normalised values in their place

/** What stands around a token and what it is tied to. */
interface TokenContext {
  readonly entry: SemanticRoleFrameEntry
  readonly leftRole: SemanticFrameRole | undefined
  readonly rightRole: SemanticFrameRole | undefined
  readonly isPrice: boolean
  readonly isSelected: boolean
}

function toleranceDecisions(
  evidence: readonly SemanticEvidence[],
  roleFrame: readonly SemanticRoleFrameEntry[],
  { edges }: SemanticRelationGraph,
): readonly SemanticToleranceDecision[] {
  const inQuestion = evidence.filter(({ raw, normalization }) => normalization || CONTROLLED_SLOT_BY_SURFACE.has(raw))
  if (inQuestion.length === 0) return []

  const sorted = roleFrame.toSorted((a, b) => a.sourceRange.start - b.sourceRange.start)
  const rolesToTheLeft = nearestRoles(sorted)
  const rolesToTheRight = nearestRoles(sorted.toReversed())
  const sourcesOf = (relation: SemanticRelationEdge['relation']): ReadonlySet<string> =>
    new Set(edges.filter((edge) => edge.relation === relation).map(({ fromNodeId }) => fromNodeId))
  const prices = sourcesOf('prices')
  const selections = sourcesOf('selects')

  const frame = framesByTokenId(roleFrame)
  return inQuestion.flatMap((token) => {
    const entry = frame.get(token.id)
    if (!entry) return []
    const context: TokenContext = {
      entry,
      leftRole: rolesToTheLeft.get(entry),
      rightRole: rolesToTheRight.get(entry),
      isPrice: prices.has(evidenceNodeId(token.id)),
      isSelected: selections.has(evidenceNodeId(token.id)),
    }
    return token.normalization
      ? [normalizationDecision(token.normalization, context)]
      : slotsNotTaken(token, entry).map((slot) => crossSlotDecision(slot, context))
  })
}

/** For each entry the role of the nearest one before it that means business. */
function nearestRoles(
  entries: readonly SemanticRoleFrameEntry[],
): ReadonlyMap<SemanticRoleFrameEntry, SemanticFrameRole | undefined> {
  let nearest: SemanticFrameRole | undefined
  return new Map(
    entries.map((entry) => {
      const before = nearest
      if (entry.role !== 'modifier' && entry.role !== 'boundary') nearest = entry.role
      return [entry, before]
    }),
  )
}

/** 1O各10: the O is a zero only where the order uses the number. */
function normalizationDecision(
  { slot, confidence, knowledgeId }: SlotNormalization,
  context: TokenContext,
): SemanticToleranceDecision {
  const { entry, leftRole, rightRole, isPrice, isSelected } = context
  const hasRole = takesSlot(entry, slot)
  const isUsed = slot === 'amount' ? isPrice : isSelected
  const isSupported = neighborSupportsSlot(slot, leftRole) || neighborSupportsSlot(slot, rightRole)
  const isAccepted = hasRole && !isPending(entry) && isUsed && (confidence === 'high' || isSupported)

  const refusal = hasRole ? 'slot-context-insufficient' : 'slot-role-mismatch'
  return decision(context, {
    slot,
    status: isAccepted ? 'accepted' : 'rejected',
    confidence,
    reasonCode: isAccepted ? 'slot-context-graph-accepted' : refusal,
    knowledgeId,
  })
}

const crossSlotDecision = (slot: SlotName, context: TokenContext): SemanticToleranceDecision =>
  decision(context, {
    slot,
    status: 'rejected',
    confidence: 'medium',
    reasonCode: 'cross-slot-normalization-rejected',
    knowledgeId: `ontology.normalization.${slot}.context-required`,
  })

type Verdict = Pick<SemanticToleranceDecision, 'slot' | 'status' | 'confidence' | 'reasonCode' | 'knowledgeId'>

const decision = (
  { entry, leftRole, rightRole }: TokenContext,
  { slot, status, confidence, reasonCode, knowledgeId }: Verdict,
): SemanticToleranceDecision => ({
  tokenId: entry.tokenId,
  sourceRange: entry.sourceRange,
  slot,
  status,
  confidence,
  reasonCode,
  ...(leftRole && { leftRole }),
  ...(rightRole && { rightRole }),
  knowledgeId,
})

/** The places of an order where the written text has a second meaning that the token does not have here. */
const slotsNotTaken = ({ raw }: SemanticEvidence, entry: SemanticRoleFrameEntry): readonly SlotName[] =>
  (CONTROLLED_SLOT_BY_SURFACE.get(raw) ?? []).filter((slot) => isPending(entry) || !takesSlot(entry, slot))

const isPending = ({ confidence }: SemanticRoleFrameEntry): boolean => confidence === 'diagnostic'

const takesSlot = (entry: SemanticRoleFrameEntry, slot: SlotName): boolean =>
  entry.role === expectedRoleForSlot(slot) && evidenceKindMatchesSlot(entry, slot)

const expectedRoleForSlot = (slot: SlotName): SemanticFrameRole => (slot === 'amount' ? 'amount' : 'selection')

const evidenceKindMatchesSlot = ({ evidenceKind }: SemanticRoleFrameEntry, slot: SlotName): boolean =>
  evidenceKind === (KIND_OF_SLOT.get(slot) ?? '属性')

const KIND_OF_SLOT: ReadonlyMap<SlotName, SemanticEvidenceKind> = new Map([
  ['amount', '金额'],
  ['number', '号码'],
  ['zodiac', '生肖'],
])

const neighborSupportsSlot = (slot: SlotName, role: SemanticFrameRole | undefined): boolean =>
  role !== undefined && (slot === 'amount' ? AROUND_AMOUNTS : AROUND_SELECTIONS).has(role)

const AROUND_AMOUNTS: ReadonlySet<SemanticFrameRole> = new Set(['selection', 'pricing-basis', 'unit', 'grouping'])

const AROUND_SELECTIONS: ReadonlySet<SemanticFrameRole> = new Set([
  'selection',
  'gameplay',
  'pricing-basis',
  'amount',
  'grouping',
])

const NORMALIZATION_SLOTS = ['number', 'amount', 'zodiac', 'attribute'] as const

/** Written forms that are read as something else in these places. */
const CONTROLLED_SLOT_BY_SURFACE: ReadonlyMap<string, readonly SlotName[]> = listsByKey(
  NORMALIZATION_SLOTS.map((slot) => [semanticControlledAliasSurfaces(slot), slot]),
)
