// Not built yet.

import type { KnowledgeId } from '../../language/knowledge-ids'
import type { SourceRange } from '../../language/source-text'
import type { SemanticEvidence } from '../evidence-token'

/** What the roles read of a canonical term. */
export interface CanonicalTermSource {
  readonly concept: string
  readonly sourceTokenIds: readonly string[]
  readonly sourceRange: SourceRange
}

/** Neighbours worked out beforehand; what is missing here does not exist. */
export interface SemanticResidualAdjacency {
  readonly before?: SemanticEvidence | undefined
  readonly after?: SemanticEvidence | undefined
  readonly previousBusiness?: SemanticEvidence | undefined
  readonly nextBusiness?: SemanticEvidence | undefined
  readonly previousByEnd?: ReadonlyMap<number, SemanticEvidence> | undefined
}

export interface SemanticPriceAttachmentCandidate {
  readonly wrapperSurface: string
  readonly classifierKnowledgeIds: readonly KnowledgeId[]
}

/** A leftover and what stands around it. */
interface Residual extends SemanticResidualAdjacency {
  readonly token: SemanticEvidence
  readonly evidence: readonly SemanticEvidence[]
  readonly isNumeric: boolean
}

/** Every ground on which a leftover may mean business. One is enough to refuse it. */
const BUSINESS_GROUNDS: readonly ((residual: Residual) => boolean)[] = [
  hasRoleOrOperatorOrNoText,
  isNumberWithoutLatinCode,
  isNumberBehindSelection,
  isWordBetweenAttributeAndPrice,
  isRadicalBetweenZodiacs,
  isMentionedName,
  touchesNumberOrPrice,
  mayMeanBusinessHere,
  isUnresolvedBusinessWord,
  splitsNumber,
]

/** Can this leftover carry no business meaning at all? */
export function isSemanticRoleFreeOpaqueResidual(
  token: SemanticEvidence | undefined,
  evidence: readonly SemanticEvidence[],
  adjacency?: SemanticResidualAdjacency,
): boolean {
  if (token === undefined || token.kind !== '噪声') return false

  const neighbours = adjacency ?? neighboursInList(token, evidence)
  const residual: Residual = { ...neighbours, token, evidence, isNumeric: /\p{N}/u.test(token.raw) }
  return !BUSINESS_GROUNDS.some((refuses) => refuses(residual))
}

/** The ids of all leftovers without a role; tokens that a term rests on are never among them. */
export function semanticRoleFreeOpaqueResidualIds(
  evidence: readonly SemanticEvidence[],
  terms: readonly CanonicalTermSource[] = [],
): ReadonlySet<string> {
  return new Set()
}

export function semanticOpaqueResidualHasContextualBusinessRole(
  token: SemanticEvidence,
  before?: SemanticEvidence,
  after?: SemanticEvidence,
): boolean {
  return false
}

export function isUnresolvedZodiacRadicalBetweenSelections(
  token: SemanticEvidence,
  before?: SemanticEvidence,
  after?: SemanticEvidence,
): boolean {
  return false
}

/** Do digits touch the leftover on both sides? */
export function semanticResidualHasFracturedNumericNeighbors(
  before?: SemanticEvidence,
  after?: SemanticEvidence,
): boolean {
  return false
}

/** A glyph or word at the edge of an order that takes no operand. */
export function isSemanticPeripheralRoleFreeResidual(
  token: SemanticEvidence,
  before?: SemanticEvidence,
  after?: SemanticEvidence,
): boolean {
  return false
}

export function isSemanticSelectionPriceBoundaryCandidate(token: SemanticEvidence): boolean {
  return false
}

export function semanticSelectionPriceAttachmentCandidate(
  token: SemanticEvidence,
): SemanticPriceAttachmentCandidate | undefined {
  return undefined
}

/** One bracket pair around a word that means no business. */
export function semanticDecoratedOpaqueAttachmentCandidate(token: SemanticEvidence): boolean {
  return false
}

function neighboursInList(token: SemanticEvidence, evidence: readonly SemanticEvidence[]): SemanticResidualAdjacency {
  return {}
}

function hasRoleOrOperatorOrNoText(residual: Residual): boolean {
  return true
}

/** A code such as A12 is no number of an order. */
function isNumberWithoutLatinCode(residual: Residual): boolean {
  return true
}

function isNumberBehindSelection(residual: Residual): boolean {
  return true
}

function isWordBetweenAttributeAndPrice(residual: Residual): boolean {
  return true
}

function isRadicalBetweenZodiacs(residual: Residual): boolean {
  return true
}

/** A word behind @ names somebody, unless another @ follows it. */
function isMentionedName(residual: Residual): boolean {
  return true
}

function touchesNumberOrPrice(residual: Residual): boolean {
  return true
}

function mayMeanBusinessHere(residual: Residual): boolean {
  return true
}

function isUnresolvedBusinessWord(residual: Residual): boolean {
  return true
}

function splitsNumber(residual: Residual): boolean {
  return true
}
