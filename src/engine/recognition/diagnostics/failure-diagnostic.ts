/*
 * Turns the tokens of a clause, the codes of earlier stages and an optional solver result into one
 * diagnostic record. The plays that the solver tried are gathered first, because both special
 * findings, several zodiacs before 拖 and a written count of groups, hold only where a single play
 * is spoken of. Reason codes are then merged without repeats: those of the stages and their
 * results, those of unknown tokens, and last the banker mistake. Token lists are sorted as copies,
 * so the caller's order stays as it was.
 */
import { hasKnowledge, isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { SEMANTIC_MAX_UNIT_PRICE } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import type { SemanticClauseSolution } from '../../readings/solver/constraint-plan'
import { hasResolvedSides, resolveSemanticBankerDragFacts } from '../../terms/banker-drag-facts'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import type {
  SemanticCandidateInterpretation,
  SemanticDiagnosticRole,
  SemanticFailureDiagnostic,
  SemanticRoleObservation,
  SemanticUnknownEvidence,
} from '../recognition-records'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_FAILURE_DIAGNOSTICS_LOGIC_VERSION = 'semantic-failure-diagnostics-logic-v12'

/**
 * Only `evidence` is required. Without a solution there are no interpretations, and the codes that
 * are derived from solver results cannot arise.
 */
interface FailureDiagnosticInput {
  readonly evidence: readonly SemanticEvidence[]
  /** All tokens of the message, where `evidence` holds only those of the clause. */
  readonly sourceEvidence?: readonly SemanticEvidence[]
  readonly scopeIssueCodes?: readonly string[]
  readonly projectionReasonCodes?: readonly string[]
  readonly constraintSolution?: SemanticClauseSolution
}

/** Says what was understood of a clause and why it stays open, without a word of the message. */
export function buildSemanticFailureDiagnostic(input: FailureDiagnosticInput): SemanticFailureDiagnostic {
  // The group count is the one finding sought among all tokens of the message, so its neighbours =
  // and 组 are seen even when the clause does not hold them. Whether the clause owns the count is
  // tested afterwards.
  const { evidence, sourceEvidence = evidence } = input
  const candidateInterpretations = interpretationsOf(input)
  const unknownEvidence = evidence.flatMap(unknownEvidenceOf)
  const multipleZodiacBankers = multipleZodiacBankerDiagnostic(evidence, candidateInterpretations)
  const groupCountTokenId = declaredGroupCountTokenId(sourceEvidence, candidateInterpretations)

  // A Set keeps the first place of a repeated code: two unknown tokens with the same reason give
  // one entry, and a code that a stage already named stays where that stage put it.
  const reasonCodes = [
    ...new Set([
      ...failureCodes(input),
      ...unknownEvidence.map(({ reasonCode }) => reasonCode),
      ...(multipleZodiacBankers ? ['multiple-zodiac-bankers-unsupported'] : []),
    ]),
  ]
  // The first two members are spread in only when found, so otherwise their keys are absent rather
  // than undefined.
  return {
    ...(multipleZodiacBankers && { multipleZodiacBankers }),
    ...(groupCountTokenId !== undefined && { declaredGroupCountTokenId: groupCountTokenId }),
    understoodRoles: observedRoles(evidence),
    candidateInterpretations,
    unknownEvidence,
    reasonCodes,
  }
}

// Reasons

/** What the stages said, and what only their results show. */
function failureCodes(input: FailureDiagnosticInput): readonly string[] {
  const { evidence, scopeIssueCodes = [], projectionReasonCodes = [], constraintSolution } = input
  const candidates = constraintSolution?.candidates ?? []
  const hasRegionConflict = constraintSolution?.minimalConfirmation?.reasonCode === 'region-conflict'
  // `every` is true for an empty list, so the length test keeps a clause without candidates from
  // counting as a pricing conflict. One candidate rejected for other reasons alone is enough to
  // drop the code.
  const hasPricingConflict =
    candidates.length > 0 && candidates.every(({ rejectedBy }) => rejectedBy.includes('pricing-basis-conflict'))
  // The codes of the stages pass through unchanged between the derived ones. An amount whose
  // normalized text is no number becomes NaN, which exceeds nothing.
  return [
    ...(evidence.some(exceedsLimit) ? ['amount-exceeds-limit'] : []),
    ...(hasRegionConflict ? ['region-conflict'] : []),
    ...scopeIssueCodes,
    ...projectionReasonCodes,
    ...(lacksGameplay(input) ? ['missing-gameplay'] : []),
    ...(hasPricingConflict ? ['pricing-basis-conflict'] : []),
  ]
}

// The largest amounts are written with an exponent, 1e+24, so they are read as plain numbers.
const exceedsLimit = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '金额' && Number(normalized) > SEMANTIC_MAX_UNIT_PRICE

function lacksGameplay({ evidence, constraintSolution }: FailureDiagnosticInput): boolean {
  // Without a solution it is unknown whether a play was found, so nothing is claimed.
  if (!constraintSolution || constraintSolution.state === 'closed') return false
  const { candidates } = constraintSolution
  // One candidate without a capability is enough to make the play a guess, even beside others that
  // have one. A written 玩法 token still rules the code out.
  const isGuessed = candidates.length === 0 || candidates.some(({ capabilityId }) => capabilityId === undefined)
  return isGuessed && evidence.every(({ kind }) => kind !== '玩法')
}

/** The entry of a token that nobody understands. */
export function unknownEvidenceOf({ id, start, end, coverage }: SemanticEvidence): readonly SemanticUnknownEvidence[] {
  // A list of none or one lets callers use `flatMap`, which drops the understood tokens.
  if (coverage?.classification !== 'diagnostic-pending') return []
  return [{ tokenId: id, sourceRange: { start, end }, reasonCode: coverage.reasonCode ?? 'unknown-business-surface' }]
}

// What was understood

const observedRoles = (evidence: readonly SemanticEvidence[]): readonly SemanticRoleObservation[] =>
  OBSERVED_ROLES.flatMap(([role, kinds]) => {
    // A kind that stands in no row of `OBSERVED_ROLES`, such as 期数 or 噪声, is not reported here.
    const tokens = evidence.filter(({ kind }) => kinds.includes(kind))
    // Values are made unique but ids are not: 05 written twice gives one value, while both tokens
    // are still pointed to.
    const normalizedValues = [...new Set(tokens.map(({ normalized }) => normalized))]
    const evidenceTokenIds = mapped(tokens, ({ id }) => id)
    return tokens.length > 0 ? [{ role, state: 'observed', normalizedValues, evidenceTokenIds }] : []
  })

/**
 * The order of the rows is the order of the roles in the diagnostic. A kind placed in two rows
 * would be reported under both.
 */
const OBSERVED_ROLES: readonly (readonly [SemanticDiagnosticRole, readonly SemanticEvidence['kind'][]])[] = [
  ['region', ['彩种']],
  ['gameplay', ['玩法']],
  ['selection', ['号码', '生肖', '属性', '尾数']],
  ['pricing', ['金额', '单位', '介词']],
  ['command', ['命令', '撤销', '否定']],
]

// What was tried

/** Each play that was considered, as it was first. */
function interpretationsOf({ constraintSolution }: FailureDiagnosticInput): readonly SemanticCandidateInterpretation[] {
  const interpretations = new Map<string, SemanticCandidateInterpretation>()
  for (const found of solverInterpretations(constraintSolution)) {
    // The first candidate of a play wins, so the rejections and token ids of later ones with the
    // same name are not carried over.
    if (!interpretations.has(found.value)) interpretations.set(found.value, found)
  }
  return [...interpretations.values()]
}

/**
 * A missing amount shows twice, as missing evidence and among the blocks; other rejections show
 * only as blocks.
 */
const solverInterpretations = (
  solution: SemanticClauseSolution | undefined,
): readonly SemanticCandidateInterpretation[] =>
  (solution?.candidates ?? []).map(({ gameplay, rejectedBy, evidenceTokenIds }) => ({
    role: 'gameplay',
    value: gameplay,
    missingEvidence: rejectedBy.includes('missing-amount') ? ['per-selection-pricing-marker'] : [],
    blockedBy: rejectedBy,
    evidenceTokenIds,
  }))

// Two mistakes that have words of their own

/** 二中二牛羊拖马各10: only one zodiac can be the banker. */
function multipleZodiacBankerDiagnostic(
  evidence: readonly SemanticEvidence[],
  candidateInterpretations: readonly SemanticCandidateInterpretation[],
): SemanticFailureDiagnostic['multipleZodiacBankers'] {
  const index = tokenIndex(evidence)
  if (index.ofKind('生肖').length < 2) return undefined

  // Written and tried plays are pooled. If together they name two different plays, there is no
  // single capability to judge by and no banker mistake is reported.
  const capability = capabilityOfOnly([
    ...index.ofKind('玩法').map(({ normalized }) => normalized),
    ...candidateInterpretations.map(({ value }) => value),
  ])
  if (capability?.family !== 'number-combination' || !capability.grouping.allowedKinds.includes('banker-drag')) {
    return undefined
  }

  // Reading order matters twice: the banker facts are resolved from this list, and the first and
  // last banker become the ends of the range.
  const ordered = evidence.toSorted((a, b) => a.start - b.start)
  const selections = ordered.filter(isSelectionToken)
  const terms = canonicalizeEvidenceTerms(ordered)
  const facts = resolveSemanticBankerDragFacts(ordered, selections, terms, capability)
  const bankers = facts.zodiacBankerSourceTokens
  const first = bankers[0]
  const last = bankers.at(-1)
  // With one banker, first and last are the same token, which is no mistake. Sides that could be
  // resolved are none either.
  if (!first || !last || first === last || hasResolvedSides(facts)) return undefined
  return { evidenceTokenIds: bankers.map(({ id }) => id), sourceRange: { start: first.start, end: last.end } }
}

/** 三中三01.02.03.04复式=4组各10: the 4 counts the groups and is no amount. */
export function declaredGroupCountTokenId(
  evidence: readonly SemanticEvidence[],
  candidateInterpretations: readonly SemanticCandidateInterpretation[],
): string | undefined {
  const grouping = capabilityOfOnly(candidateInterpretations.map(({ value }) => value))?.grouping
  if (!grouping?.chooseCount || !grouping.allowedKinds.includes('system-combination')) return undefined

  // Finding a marker and a count is not enough, since the tokens may be those of the whole
  // message. Both must belong to the play, or the count of another clause would be taken for this
  // one.
  const ownedIds = new Set(candidateInterpretations.flatMap(({ evidenceTokenIds }) => evidenceTokenIds))
  const isSystem = systemMarkerIds(evidence).some((id) => ownedIds.has(id))
  return isSystem ? writtenGroupCountIds(evidence).find((id) => ownedIds.has(id)) : undefined
}

/** What the play takes, where only one is spoken of. */
function capabilityOfOnly(gameplays: readonly string[]) {
  // The Set removes repeats, so 二中二 twice is one play and is resolved, while 二中二 beside 三中三 fills
  // the second place and gives undefined.
  const [gameplay, otherGameplay] = new Set(gameplays)
  return otherGameplay === undefined ? resolveSemanticGameplayCapability(gameplay) : undefined
}

/**
 * Depends on the token list alone. Ownership is left to the caller, so the result holds for any
 * clause that is asked about with the same list.
 */
const systemMarkerIds = oncePer((evidence: readonly SemanticEvidence[]): readonly string[] =>
  evidence.filter((token) => hasKnowledge(token, 'grouping.system-combination')).map(({ id }) => id),
)

/** Every 4 of =4组, whatever blanks lie between. */
const writtenGroupCountIds = oncePer((evidence: readonly SemanticEvidence[]): readonly string[] => {
  // Blanks go and the rest is sorted before neighbours are compared, so in "= 4组" the 4 stands
  // directly between = and 组.
  const visible = evidence.filter(({ raw }) => raw.trim() !== '').toSorted((a, b) => a.start - b.start)
  return visible.flatMap(({ id, raw }, place) => {
    // At either end of the list the neighbour is undefined, which fails the tests below instead of
    // throwing.
    const before = visible[place - 1]
    const behind = visible[place + 1]
    const isCount = /^[0-9]+$/.test(raw) && /^[=＝]$/.test(before?.raw ?? '')
    return isCount && behind?.raw === '组' && hasKnowledge(behind, 'ontology.selection.quantifiers') ? [id] : []
  })
})
