import { namedTokens, type PublishedClauseScope, type SemanticClause } from '../../clauses/clause-scope'
import {
  hasKnowledge,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type Tokens,
} from '../../evidence/evidence-token'
import { semanticRoleFreeOpaqueResidualIds } from '../../evidence/roles/role-free-residuals'
import { tokenIndex } from '../../evidence/token-index'
import { isOrderPart } from '../../evidence/token-questions'
import { DRAWS } from '../../language/draws'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { languageOntologyEntries, resolveSemanticBusinessLanguageTerm } from '../../language/language-ontology'
import { distinctRegions, handedOnRegions } from '../../terms/region-replication'
import { everyPair } from '../../terms/selection-operands'

/** Enters the logic fingerprint of the engine; stands for the rules here and in region-context. */
export const SEMANTIC_REGION_CONTEXT_SCHEMA_VERSION = 'semantic-region-context-v36'

/** How a region reaches a clause. */
export type RegionSource = 'explicit' | 'inherited' | 'default'

/** One region context of one clause. Two or three regions mean that the clause is played in each of them. */
export interface SemanticRegionContextCandidate {
  /** In the order in which they are written. */
  readonly regions: readonly string[]
  readonly source: RegionSource
  readonly evidenceTokenIds: readonly string[]
  /** "conflict" names one of several regions that contradict one another. */
  readonly state: 'viable' | 'conflict'
}

/** 老新 特码01各10. Without a set of leftovers, it takes those of the evidence alone. */
export function semanticGovernedParallelRegionHeadingCandidate(
  evidence: Tokens,
  roleFreeResidualIds?: ReadonlySet<string>,
): SemanticRegionContextCandidate | undefined {
  const business = evidence.find(
    (token) => !isApprovedAnnotation(token) && (isOrderPart(token) || token.kind === '介词'),
  )
  if (!business) return undefined

  const heading = regionsEndingBy(evidence, business.start)
  if (!isGovernedSemanticParallelRegionPrefix(heading)) return undefined
  if (hasSemanticParallelRegionPrefixOverride(evidence, business.start)) return undefined

  const others = evidence.filter(
    (token) => token.end <= business.start && token.kind !== '彩种' && !isApprovedAnnotation(token),
  )
  if (others.length > 0) {
    const roleFreeIds = roleFreeResidualIds ?? semanticRoleFreeOpaqueResidualIds(evidence)
    if (!others.every(({ id }) => roleFreeIds.has(id))) return undefined
  }
  return regionContext(distinctRegions(heading), 'explicit', heading)
}

/** 特码01各10 老新. */
export function semanticGovernedParallelRegionSuffixCandidate(
  evidence: Tokens,
  { clauses }: PublishedClauseScope,
): SemanticRegionContextCandidate | undefined {
  const regionTokens = tokenIndex(evidence).ofKind('彩种')
  if (clauses.length === 0 || !isGovernedSemanticParallelRegionPrefix(regionTokens)) return undefined

  const isReached = ({ selectionTokenIds, pricingBindingIds, residualRelationCandidateTokenIds }: SemanticClause) =>
    selectionTokenIds.length > 0 &&
    pricingBindingIds.length === 1 &&
    regionTokens.every(({ id }) => residualRelationCandidateTokenIds?.includes(id))
  return clauses.every(isReached) ? parallelSuffixContext(regionTokens) : undefined
}

/** Regions behind the business: each token counts, so that a name told twice stays visible. */
export const parallelSuffixContext = (regionTokens: Tokens): SemanticRegionContextCandidate =>
  regionContext(
    regionTokens.map(({ normalized }) => normalized),
    'explicit',
    regionTokens,
  )

export const regionContext = (
  regions: readonly string[],
  source: RegionSource,
  tokens: Tokens,
): SemanticRegionContextCandidate => ({
  regions,
  source,
  evidenceTokenIds: tokens.map(({ id }) => id),
  state: 'viable',
})

/** The regions that clauses own because they stand behind their price. */
export function semanticOwnedPostfixRegionTokenIds(
  evidence: Tokens,
  { clauses }: PublishedClauseScope,
): ReadonlySet<string> {
  const owned = clauses
    .filter((clause) => isLinkedWithOnePrice(clause) && clause.selectionTokenIds.length > 0)
    .flatMap((clause) => parallelRegionsBehindPrice(evidence, clause))
  return new Set(owned.map(({ id }) => id))
}

/** 01各10老新: the regions that a clause names behind its price, when they are meant side by side; else none. */
export function parallelRegionsBehindPrice(
  evidence: Tokens,
  { residualRelationCandidateTokenIds }: SemanticClause,
): Tokens {
  // 01各10香港, then 老澳 on a line above 02各20: it is the heading of what follows. 01 02老新各10 names them in front.
  const isBehind = ({ line, start, end }: SemanticEvidence): boolean => {
    const before = tokenIndex(evidence).before(start, '金额', ...SELECTION_KINDS)
    return before?.kind === '金额' && (before.line === line || tokenIndex(evidence).after(end, '金额') === undefined)
  }
  const handedOn = handedOnRegions(evidence)
  const regions = regionsNamed(evidence, residualRelationCandidateTokenIds)
    .filter((region) => isBehind(region) && !handedOn.has(region))
    .toSorted((a, b) => a.start - b.start)
  return isGovernedSemanticParallelRegionPrefix(regions) ? regions : []
}

// Which regions are meant side by side

/** 老新, 新香: these regions are meant side by side, before or behind the business. */
export function isGovernedSemanticParallelRegionPrefix(regionTokens: Tokens): boolean {
  if (regionTokens.length < 2) return false

  const regions = distinctRegions(regionTokens)
  const governed = new Set(distinctRegions(regionTokens.filter(mayStandBesideOthers)))
  return (
    isApprovedParallelRegionSequence(regions) &&
    governed.size === regions.length &&
    duplicateRegionFragmentsAreGoverned(regionTokens)
  )
}

/** Two or three regions, none twice. */
function isApprovedParallelRegionSequence(regions: readonly string[]): boolean {
  return regions.length === 2 || regions.length === 3
}

/** Words that name a region by themselves: 新澳门, 老澳, 香港. */
const DIRECT_REGION_KNOWLEDGE_IDS: ReadonlySet<KnowledgeId> = new Set(
  languageOntologyEntries('region', 'direct')
    .filter(({ normalizedValue }) => DRAWS.includes(normalizedValue))
    .map(({ knowledgeId }) => knowledgeId),
)

const mayStandBesideOthers = (region: SemanticEvidence): boolean =>
  hasKnowledge(
    region,
    'ontology.region.parallel-old-new',
    'ontology.region.contextual-short',
    ...DIRECT_REGION_KNOWLEDGE_IDS,
  )

/** 新|澳门: a region that stands twice is one name cut into touching pieces. */
export function duplicateRegionFragmentsAreGoverned(regionTokens: Tokens): boolean {
  return distinctRegions(regionTokens).every((region) => {
    const pieces = regionTokens.filter(({ normalized }) => normalized === region)
    return pieces.length === 1 || areOneName(pieces, region)
  })
}

function areOneName(pieces: Tokens, region: string): boolean {
  const written = pieces.toSorted((a, b) => a.start - b.start)
  return (
    everyPair(written, (left, right) => left.end === right.start && left.line === right.line) &&
    isFullName(written.map(({ raw }) => raw).join(''), region)
  )
}

function isFullName(surface: string, region: string): boolean {
  const word = resolveSemanticBusinessLanguageTerm(surface, 'region')
  return word?.matchPolicy === 'direct' && word.normalizedValue === region
}

/** 新澳特码 新澳特码 01各10: one heading written twice before the first selection. */
export function duplicateEquivalentRegionGameplayPrefixesAreGoverned(regionTokens: Tokens, evidence: Tokens): boolean {
  if (regionTokens.length < 2 || distinctRegions(regionTokens).length > 1) return false

  const words = tokenIndex(evidence.filter(({ kind }) => kind !== '噪声'))
  const gameplays = regionTokens.flatMap(({ end }) => words.after(end) ?? [])
  const [first] = gameplays
  const isRepeated =
    gameplays.length === regionTokens.length &&
    gameplays.every(({ kind, normalized }) => kind === '玩法' && normalized === first?.normalized)
  const headingEnd = gameplays.reduce((latest, { end }) => Math.max(latest, end), 0)
  return (
    isRepeated &&
    !evidence.some((token) => token.end <= headingEnd && (isSelectionToken(token) || token.kind === '金额'))
  )
}

/** A full region name on a later line takes the place of the parallel heading. */
export function hasSemanticParallelRegionPrefixOverride(evidence: Tokens, firstBusinessStart: number): boolean {
  const regions = regionsEndingBy(evidence, firstBusinessStart)
  const heading = regions.slice(0, -1)
  const [lastOfHeading, explicit] = regions.slice(-2)
  return (
    lastOfHeading !== undefined &&
    explicit !== undefined &&
    explicit.line > lastOfHeading.line &&
    heading[0]?.line === lastOfHeading.line &&
    isFullName(explicit.raw, explicit.normalized) &&
    isGovernedSemanticParallelRegionPrefix(heading)
  )
}

// What region-context shares

/** The regions among the tokens that a clause names. */
const regionsNamed = (evidence: Tokens, ids: readonly string[] = []): Tokens =>
  namedTokens(evidence, ids).filter(({ kind }) => kind === '彩种')

const regionsEndingBy = (evidence: Tokens, offset: number): Tokens =>
  tokenIndex(evidence)
    .ofKind('彩种')
    .filter(({ end }) => end <= offset)

export const isApprovedAnnotation = ({ coverage }: SemanticEvidence): boolean =>
  coverage?.classification === 'approved-annotation'

export const isLinkedWithOnePrice = (clause: SemanticClause): boolean =>
  clause.relationsLinked && clause.pricingBindingIds.length === 1
