import { isSelectionToken, type SemanticEvidence, type SemanticEvidenceKind } from '../evidence/evidence-token'
import { inTextOrder } from '../evidence/token-index'
import { isPlayOfItsOwn } from '../evidence/token-questions'
import { tokensWithin } from '../evidence/token-ranges'
import type { GameplayCapability } from '../gameplay/capability-rules'
import { decimalText, decimalValue } from '../gameplay/exact-amounts'
import { executableCapability } from '../gameplay/gameplay-capabilities'
import { mapped } from '../language/lists'
import { oncePer } from '../language/once-per'
import { BLANK, LINE_BREAK_BUT_LONE_CR, STRONG_BOUNDARY_CHARACTER } from '../language/source-text'
import { type CanonicalEvidenceTerms, sourceIdsOf } from './canonical-term'

/** Both enter the logic fingerprint of the engine. */
export const SEMANTIC_CANDIDATE_IR_SCHEMA_VERSION = 'semantic-candidate-ir-v1'
export const SEMANTIC_CANDIDATE_IR_LOGIC_VERSION = 'semantic-candidate-ir-logic-v6'

/** The roles that each token of a message may take, and how its plays compete. */
export interface SemanticCandidateIr {
  /** Sorted by start, then end. */
  readonly tokens: readonly SemanticCandidateToken[]
  readonly gameplayRelations: readonly SemanticGameplayCandidateRelation[]
}

export interface SemanticCandidateToken {
  readonly evidenceTokenId: string
  readonly raw: string
  readonly roles: readonly SemanticCandidateRole[]
  readonly surfaceFacts: SemanticCandidateSurfaceFacts
}

/** What each kind of token is there for. Noise has its role from what it says. */
// biome-ignore format: a table
export const ROLE_OF_KIND = {
  彩种: 'region', 玩法: 'gameplay', 介词: 'pricing-basis', 金额: 'amount-value', 单位: 'money-unit',
  号码: 'selection', 生肖: 'selection', 属性: 'selection', 尾数: 'selection',
  命令: 'command', 撤销: 'command', 否定: 'command', 合计: 'metadata', 期数: 'metadata',
} as const satisfies Readonly<Record<Exclude<SemanticEvidenceKind, '噪声'>, string>>

type SemanticCandidateRoleName =
  (typeof ROLE_OF_KIND)[keyof typeof ROLE_OF_KIND] | 'annotation' | 'boundary' | 'unknown'

export interface SemanticCandidateRole {
  readonly role: SemanticCandidateRoleName
  readonly canonicalValue: string
}

export interface SemanticCandidateSurfaceFacts {
  readonly weakSymbol: boolean
  readonly unknownBusinessSurface: boolean
  readonly invalidNumber: boolean
}

/** Two neighbouring plays: side by side, one refining the other, or rivals. */
interface SemanticGameplayCandidateRelation {
  readonly kind: 'explicit-parallel' | 'structural-specialization' | 'local-competition'
  readonly gameplayTokenIds: readonly [left: string, right: string]
  readonly dominantGameplayTokenId?: string
}

export const candidatesByTokenId = oncePer(
  ({ tokens }: SemanticCandidateIr): ReadonlyMap<string, SemanticCandidateToken> =>
    new Map(tokens.map((candidate) => [candidate.evidenceTokenId, candidate])),
)

/** Lists every role that a token may play. It decides nothing. */
export function buildSemanticCandidateIR(
  evidence: readonly SemanticEvidence[],
  canonical: CanonicalEvidenceTerms = [],
): SemanticCandidateIr {
  const ordered = inTextOrder(evidence)
  const tokens = mapped(ordered, (token) => ({
    evidenceTokenId: token.id,
    raw: token.raw,
    roles: candidateRoles(token),
    surfaceFacts: candidateSurfaceFacts(token),
  }))
  return {
    tokens,
    gameplayRelations: buildGameplayCandidateRelations(ordered, canonical),
  }
}

const NONE: readonly never[] = []

/** Each reading once, as it is told first. */
function candidateRoles(token: SemanticEvidence): readonly SemanticCandidateRole[] {
  const { roleCandidates = NONE, roleHypothesis: proved } = token
  const byKind: SemanticCandidateRole = { role: primaryRole(token), canonicalValue: token.normalized }
  const roles = roleCandidates.some((told) => isSameReading(told, byKind)) ? [] : [byKind]
  for (const told of roleCandidates) addRole(roles, told)
  if (proved) addRole(roles, proved)
  if (token.kind === '号码' || token.kind === '金额') for (const role of numeralRoles(token)) addRole(roles, role)
  return roles
}

function addRole(roles: SemanticCandidateRole[], { role, canonicalValue }: SemanticCandidateRole): void {
  const added = { role, canonicalValue }
  if (!roles.some((earlier) => isSameReading(earlier, added))) roles.push(added)
}

const isSameReading = (one: SemanticCandidateRole, other: SemanticCandidateRole): boolean =>
  one.role === other.role && one.canonicalValue === other.canonicalValue

function primaryRole({ kind, coverage, knowledgeIds }: SemanticEvidence): SemanticCandidateRoleName {
  if (kind !== '噪声') return ROLE_OF_KIND[kind]
  if (coverage?.classification === 'approved-annotation') return 'annotation'
  return knowledgeIds?.some((id) => id.includes('boundary')) ? 'boundary' : 'unknown'
}

/** A number may be a stake and a stake a number. */
function numeralRoles({ normalized }: SemanticEvidence): readonly SemanticCandidateRole[] {
  const value = decimalValue(normalized)
  if (!Number.isFinite(value) || value <= 0) return NONE

  const text = decimalText(value)
  const amount: SemanticCandidateRole = { role: 'amount-value', canonicalValue: text }
  const isNumber = Number.isInteger(value) && value <= 49
  return isNumber ? [amount, { role: 'selection', canonicalValue: text.padStart(2, '0') }] : [amount]
}

function candidateSurfaceFacts(token: SemanticEvidence): SemanticCandidateSurfaceFacts {
  const { kind, raw, normalized, coverage, roleCandidates } = token
  return {
    weakSymbol:
      roleCandidates?.some(({ confidence }) => confidence === 'weak') || (kind === '介词' && raw !== normalized),
    unknownBusinessSurface:
      coverage?.reasonCode === 'unknown-business-surface' || coverage?.reason === 'unknown-business-surface',
    invalidNumber: coverage?.reasonCode === 'invalid-number-token',
  }
}

/** More plays in a row are a list of plays, no order. Without a limit, a thousand of them fill the memory. */
const MOST_RIVALS = 8

/** Pairs of plays with no selection, no price and no end of an order between them. */
function buildGameplayCandidateRelations(
  ordered: readonly SemanticEvidence[],
  canonical: CanonicalEvidenceTerms,
): readonly SemanticGameplayCandidateRelation[] {
  const gameplays = ordered.filter(({ kind }) => kind === '玩法')
  if (gameplays.length < 2) return NONE

  const systemTokenIds = sourceIdsOf(canonical.filter(({ concept }) => concept === 'grouping.system-combination'))
  const isSystem = ({ id, raw }: SemanticEvidence): boolean => raw.includes('复式') || systemTokenIds.has(id)
  const firstOperand = ordered.find(isOperand)

  const relations: SemanticGameplayCandidateRelation[] = []
  for (const [place, left] of gameplays.entries()) {
    const isHeading = !firstOperand || firstOperand.start >= left.start
    for (const right of gameplays.slice(place + 1, place + 1 + MOST_RIVALS)) {
      const between = tokensWithin(ordered, { start: left.end, end: right.start })
      if (between.some(partsGameplays) && !(isHeading && isSingleLineBreak(between))) break

      const dominantGameplayTokenId = isPlayOfItsOwn(left, right) ? undefined : structuralSpecialization(left, right)
      const otherKind = dominantGameplayTokenId === undefined ? 'local-competition' : 'structural-specialization'
      relations.push({
        kind: isSystem(left) && isSystem(right) ? 'explicit-parallel' : otherKind,
        gameplayTokenIds: [left.id, right.id],
        ...(dominantGameplayTokenId !== undefined && { dominantGameplayTokenId }),
      })
    }
  }
  return relations
}

const isOperand = (token: SemanticEvidence): boolean => token.kind === '金额' || isSelectionToken(token)

const partsGameplays = (token: SemanticEvidence): boolean =>
  token.kind === '彩种' || isOperand(token) || (token.kind === '噪声' && STRONG_BOUNDARY.test(token.raw))

const STRONG_BOUNDARY = new RegExp(STRONG_BOUNDARY_CHARACTER, 'u')

/** A heading on a line of its own goes with the play below it. */
const isSingleLineBreak = ([only, ...others]: readonly SemanticEvidence[]): boolean =>
  others.length === 0 && only?.kind === '噪声' && SINGLE_LINE_BREAK.test(only.raw)

const SINGLE_LINE_BREAK = new RegExp(`^${BLANK}*${LINE_BREAK_BUT_LONE_CR}${BLANK}*$`, 'u')

/** 三中三 beside 特码: the play that fixes how many selections make a bet refines the one that takes any list. */
function structuralSpecialization(left: SemanticEvidence, right: SemanticEvidence): string | undefined {
  const leftPlay = executableCapability(left.normalized)
  const rightPlay = executableCapability(right.normalized)
  if (!leftPlay || !rightPlay || [left, right].some(mayCountZodiacs) || isCountByPreset(left, right)) return undefined

  const rightKinds = rightPlay.selection.acceptedKinds
  if (!leftPlay.selection.acceptedKinds.some((kind) => rightKinds.includes(kind))) return undefined
  if (refines(leftPlay, rightPlay)) return left.id
  return refines(rightPlay, leftPlay) ? right.id : undefined
}

/** 特肖三肖鼠牛虎各10: three signs, each played alone, or all three linked. */
const mayCountZodiacs = ({ raw }: SemanticEvidence): boolean => /^[二两三四五六2-6]肖$/u.test(raw)

/** 特肖两肖, 平特六肖: the same, after the user's presets have written 二连 and 六肖中特 for the count. */
const isCountByPreset = (left: SemanticEvidence, right: SemanticEvidence): boolean =>
  left.end === right.start && /^(?:特肖二连|(?:特肖|平特一肖)六肖中特)$/u.test(left.normalized + right.raw)

function refines(specific: GameplayCapability, broad: GameplayCapability): boolean {
  const { cardinality } = specific.selection
  const { cardinality: broadCardinality } = broad.selection
  const { defaultKind } = specific.grouping
  if (cardinality.mode !== 'exact') return false
  if (defaultKind !== 'fixed-groups') return false
  if (broad.grouping.defaultKind !== 'single-selection-list') return false
  return broadCardinality.mode === 'one-or-more' || broadCardinality.mode === 'exact'
}
