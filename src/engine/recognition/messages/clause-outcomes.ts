/*
 * Turns analysed messages into a flat list of outcomes, each with its place in the paste, its
 * region, its projection and, where something failed, a diagnostic. Every message is worked
 * through by itself: closed bundles and open clauses become drafts with ranges inside the message,
 * and one shared step shifts these to the paste. Where nothing came out, or unknown words stand
 * before failed clauses, one outcome covers the whole message. The finished list can then be
 * passed on, with the same analyses, to drop sums that look like failed orders. Unknown words are
 * gathered from the analyses directly and do not depend on the outcomes.
 */
import { hasKnowledge, isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isDrawNumber, isPending } from '../../evidence/token-questions'
import { decimalValue } from '../../gameplay/exact-amounts'
import { listsByKey, mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { byPlace, LINE_BREAK_BUT_LONE_CR, type SourceRange } from '../../language/source-text'
import { projectionFailure } from '../../readings/projection/business-structure'
import { baseClauseId, bundleReasonCodes, type ScopedClauseBundle } from '../../readings/scoped/scoped-intent'
import { buildSemanticFailureDiagnostic } from '../diagnostics/failure-diagnostic'
import {
  outcomesOfMessage,
  type SemanticClauseOutcome,
  type SemanticFailureDiagnostic,
  type SemanticMessageAnalysis,
  type SemanticMessageSegment,
  type UnknownSurfaceDiagnostic,
} from '../recognition-records'
import { projectionFailureReasonCodes } from './message-analyses'

/** What became of every clause, in message order. */
export function clauseOutcomesOf(analyses: readonly SemanticMessageAnalysis[]): readonly SemanticClauseOutcome[] {
  return analyses.flatMap(messageOutcomes)
}

function messageOutcomes(analysis: SemanticMessageAnalysis): readonly SemanticClauseOutcome[] {
  // An empty list passes every, so the length is asked first: a message without any token goes on
  // to the steps below and does not vanish like a lone sum.
  const { evidence, scoped } = analysis
  // 共计50 alone sums up other messages.
  if (evidence.length > 0 && evidence.every(({ kind }) => kind === '合计')) return []

  const ofBundles = mapped(analysis.bundleProjections, (closed) => bundleOutcome(analysis, closed))
  const ofOpenClauses = mapped(analysis.openSolutions, (open) => openClauseOutcome(analysis, open))
  // Copies for several regions stand in the order of the regions, however their text lies.
  const outcomes = scoped.regionReplicationOrder
    ? [...ofBundles, ...ofOpenClauses.toSorted(byPlace)]
    : [...ofBundles, ...ofOpenClauses].toSorted(byPlace)

  const [first, second] = outcomes
  if (!first) return [wholeMessageOutcome(analysis)]
  // Folding needs at least two outcomes, none of them ok, and something unknown in front. A single
  // failure keeps its narrower range, and one good clause is enough to keep all of them apart.
  const isLost = second && !outcomes.some(({ projection }) => projection.ok) && failsBeforeSelections(analysis)
  // The first outcome is handed on because the folded one takes over its region and its grouping
  // id.
  return isLost ? [wholeMessageOutcome(analysis, first)] : outcomes
}

/** Something that nobody understands stands before all that is played: it may govern the whole message. */
function failsBeforeSelections({ evidence, text }: SemanticMessageAnalysis): boolean {
  // A 号码 token ends the search only if it is a draw number; selections of other kinds do so at
  // once.
  const selection = evidence.find((token) => isSelectionToken(token) && (token.kind !== '号码' || isDrawNumber(token)))
  // Without a selection the whole text counts as standing in front, so any pending token is
  // enough.
  const selectionStart = selection?.start ?? text.length
  return evidence.some((token) => token.end <= selectionStart && isPending(token))
}

// One outcome

function bundleOutcome(
  analysis: SemanticMessageAnalysis,
  { bundle, projection }: SemanticMessageAnalysis['bundleProjections'][number],
): SemanticClauseOutcome {
  // The outer bundle knows the id, place and state of the clause, the inner one its region and its
  // reason codes.
  const { clauseId, sourceRange, state } = bundle
  const region = bundle.bundle.region
  const reasonCodes = projectionFailureReasonCodes(projection)
  // The diagnostic is left out only if the clause closed and its projection is ok. One of the two
  // alone is not enough, so an outcome with an ok projection can still carry a diagnostic.
  return createOutcome(analysis, {
    clauseId,
    range: sourceRange,
    replicationGroupingId: replicationGroupingId(analysis, bundle),
    region,
    projection,
    readTokenIds: bundle.closedDecision.evidenceTokenIds,
    failureDiagnostic: state === 'closed' && projection.ok ? undefined : bundleFailure(analysis, bundle, reasonCodes),
  })
}

/** What ties the copies of one clause together. */
function replicationGroupingId(
  { scoped: { regionReplicationOrder } }: SemanticMessageAnalysis,
  { closedDecision, parentGroupingId }: ScopedClauseBundle,
): string | undefined {
  // A clause for one region gets no id even in a message that has a replication order, as there is
  // no second copy to tie it to.
  return regionReplicationOrder && closedDecision.regions.length > 1 ? parentGroupingId : undefined
}

function bundleFailure(
  analysis: SemanticMessageAnalysis,
  { clauseId, bundle }: ScopedClauseBundle,
  projectionReasonCodes: readonly string[],
): SemanticFailureDiagnostic {
  const solution = solutionFinder(analysis)(clauseId)
  // The evidence comes without the leftovers that mean nothing, while sourceEvidence holds every
  // token of the message. The solution is left out as a key when none is found.
  return buildSemanticFailureDiagnostic({
    evidence: diagnosticEvidence(analysis),
    sourceEvidence: analysis.evidence,
    scopeIssueCodes: scopeIssueCodes(analysis, clauseId),
    projectionReasonCodes: [...bundleReasonCodes(bundle), ...projectionReasonCodes],
    ...(solution && { constraintSolution: solution }),
  })
}

/** Finds the solution of a clause, also for its copy in a region. */
const solutionFinder = oncePer(({ constraintPlan: { solutions } }: SemanticMessageAnalysis) => {
  const clauseIds = solutions.map(({ clauseId }) => clauseId)
  const byId = new Map(solutions.map((solution) => [solution.clauseId, solution]))
  // A copy has an id of its own, so the lookup goes through the id of the clause that it was made
  // from.
  return (clauseId: string) => byId.get(baseClauseId(clauseId, clauseIds) ?? '')
})

function openClauseOutcome(
  analysis: SemanticMessageAnalysis,
  { solution, projection }: SemanticMessageAnalysis['openSolutions'][number],
): SemanticClauseOutcome {
  const { clauseId } = solution
  const evidence = openClauseEvidence(analysis, clauseId)
  // No region is given, so the outcome says 待确认. If the scope does not know the clause, the range
  // falls back to the whole body, as its evidence falls back to that of the whole message.
  return createOutcome(analysis, {
    clauseId,
    range: clauseOf(analysis, clauseId)?.sourceRange ?? bodyOf(analysis),
    projection,
    failureDiagnostic: buildSemanticFailureDiagnostic({
      evidence,
      sourceEvidence: analysis.evidence,
      scopeIssueCodes: scopeIssueCodes(analysis, clauseId),
      projectionReasonCodes: projection.reasonCodes,
      constraintSolution: solution,
    }),
  })
}

/** The tokens of the clause, and what nobody understands right before it. */
function openClauseEvidence(analysis: SemanticMessageAnalysis, clauseId: string): readonly SemanticEvidence[] {
  const clause = clauseOf(analysis, clauseId)
  if (!clause) return diagnosticEvidence(analysis)

  const index = tokenIndex(diagnosticEvidence(analysis))
  // The index holds only what is left without the meaningless tokens, so a clause that still lists
  // the id of one simply loses it here.
  const owned = clause.evidenceTokenIds.flatMap((id) => index.withId(id) ?? [])
  const before = index.endingAt(clause.sourceRange.start).filter(isPending)
  // A pending token may belong to the clause and also end where it starts; the set keeps it from
  // being told twice.
  const all = before.length > 0 ? [...new Set([...owned, ...before])] : owned
  // Tokens may start at the same place; then their order in the evidence decides.
  return all.toSorted((a, b) => a.start - b.start || index.placeOf(a) - index.placeOf(b))
}

/** A message that is one failure: nothing closed in it, or what did not close governs the rest. */
function wholeMessageOutcome(analysis: SemanticMessageAnalysis, first?: SemanticClauseOutcome): SemanticClauseOutcome {
  const [anyProjection] = analysis.projections
  // A failed projection is preferred, since it has the reasons to tell; the first one serves only
  // if none failed.
  const projection = analysis.projections.find(({ ok }) => !ok) ?? anyProjection
  if (!projection) throw new Error('A message has at least one projection')

  const projectionReasonCodes = projectionFailureReasonCodes(projection)
  // The id is the same for every message and becomes unique by the offset that createOutcome puts
  // before it, as in 6-unresolved-message.
  return createOutcome(analysis, {
    clauseId: 'unresolved-message',
    range: bodyOf(analysis),
    replicationGroupingId: first?.replicationGroupingId,
    region: first?.region,
    projection,
    failureDiagnostic: buildSemanticFailureDiagnostic({
      evidence: diagnosticEvidence(analysis),
      scopeIssueCodes: scopeIssueCodes(analysis),
      projectionReasonCodes,
    }),
  })
}

/** 平特鸡100还是平特狗100: orders that talk turns around are one question, over them and the talk. */
export const turnedOutcome = (analysis: SemanticMessageSegment, range: SourceRange): SemanticClauseOutcome =>
  createOutcome(analysis, {
    clauseId: `turned-${range.start}`,
    range,
    projection: projectionFailure('unknown-business-surface'),
    failureDiagnostic: buildSemanticFailureDiagnostic({
      evidence: [],
      projectionReasonCodes: ['unknown-business-surface'],
    }),
  })

/**
 * What is known of an outcome before it is placed: the range still counts from the start of the
 * message. The diagnostic may be undefined but has to be written out, so each caller must decide
 * on it.
 */
interface OutcomeDraft extends Pick<SemanticClauseOutcome, 'clauseId' | 'projection'> {
  readonly range: SourceRange
  readonly region?: string | undefined
  readonly replicationGroupingId?: string | undefined
  readonly readTokenIds?: readonly string[] | undefined
  readonly failureDiagnostic: SemanticFailureDiagnostic | undefined
}

function createOutcome(analysis: SemanticMessageSegment, draft: OutcomeDraft): SemanticClauseOutcome {
  const { analysisText, sourceOffset, sourceEnd, sourceMessageId } = analysis
  const { replicationGroupingId, projection, readTokenIds, failureDiagnostic } = draft
  // 单双各 above or below 家禽100 is read apart: the order has blanks there, and ends before them.
  const written = analysisText.slice(draft.range.start, draft.range.end)
  // Only an ok projection loses its outer blanks. In a message at 6, a range from 0 to 8 with one
  // blank in front and two behind becomes 7 to 12; a failed one would stay 6 to 14.
  const start = sourceOffset + draft.range.start + (projection.ok ? written.length - written.trimStart().length : 0)
  const end = sourceOffset + draft.range.end - (projection.ok ? written.length - written.trimEnd().length : 0)
  // The offset in the id keeps equal clause ids of different messages apart. Optional values that
  // are missing are left out as keys and not set to undefined.
  return {
    clauseId: `${sourceOffset}-${draft.clauseId}`,
    sourceMessageId,
    sourceMessageGroupId: analysis.sourceMessageGroupId,
    ...(replicationGroupingId && { replicationGroupingId }),
    sourceMessageRange: { start: sourceOffset, end: sourceEnd },
    sourceRange: { start, end },
    region: draft.region ?? '待确认',
    nickname: analysis.nickname,
    projection,
    ...(readTokenIds && { readTokenIds }),
    ...(failureDiagnostic && { failureDiagnostic }),
  }
}

const bodyOf = ({ text }: SemanticMessageAnalysis): SourceRange => ({ start: 0, end: text.length })

const clauseOf = (analysis: SemanticMessageAnalysis, clauseId: string) => clausesById(analysis).get(clauseId)

const clausesById = oncePer(
  ({ scope }: SemanticMessageAnalysis) => new Map(scope.clauses.map((clause) => [clause.clauseId, clause])),
)

/** Issues of the clause and of the whole message; without a clause all there are. */
function scopeIssueCodes(analysis: SemanticMessageAnalysis, clauseId?: string): readonly string[] {
  if (clauseId === undefined) return analysis.scope.issues.map(({ code }) => code)
  const issuesOf = (key: string) => issuesByClause(analysis).get(key) ?? []
  // Each issue carries its place in the scope, so the two lists fall back into one order: general
  // issues at 0 and 2 and one of the clause at 1 come out as 0, 1, 2.
  return [...issuesOf(WHOLE_MESSAGE), ...issuesOf(clauseId)].sort((a, b) => a.place - b.place).map(({ code }) => code)
}

const issuesByClause = oncePer(({ scope }: SemanticMessageAnalysis) =>
  listsByKey(
    scope.issues.map(({ code, clauseIds }, place) => [
      clauseIds.length > 0 ? clauseIds : [WHOLE_MESSAGE],
      { code, place },
    ]),
  ),
)

/** The place of a clause id in issues that name none. */
const WHOLE_MESSAGE = ''

/** Leftovers that proved to mean nothing. */
const isolatedTokenIds = oncePer(
  ({ constraintPlan }: SemanticMessageAnalysis): ReadonlySet<string> =>
    new Set(
      constraintPlan.residualDecisions
        .filter(({ classification }) => classification === 'nonbusiness-isolated')
        .flatMap(({ evidenceTokenIds }) => evidenceTokenIds),
    ),
)

const diagnosticEvidence = oncePer((analysis: SemanticMessageAnalysis): readonly SemanticEvidence[] => {
  const isolated = isolatedTokenIds(analysis)
  return isolated.size > 0 ? analysis.evidence.filter(({ id }) => !isolated.has(id)) : analysis.evidence
})

// What the outcomes of a message tell together

/** 港188 behind the orders of 香港 sums them up and is no order that failed. */
export function withoutTrailingRegionCounts(
  outcomes: readonly SemanticClauseOutcome[],
  analyses: readonly SemanticMessageAnalysis[],
): readonly SemanticClauseOutcome[] {
  // The set holds the outcome objects themselves, so the filter below compares by identity and not
  // by id.
  const counts = new Set(
    analyses.flatMap((analysis) => trailingRegionCount(analysis, outcomesOfMessage(outcomes, analysis)) ?? []),
  )
  return counts.size > 0 ? outcomes.filter((outcome) => !counts.has(outcome)) : outcomes
}

function trailingRegionCount(
  analysis: SemanticMessageAnalysis,
  outcomes: readonly SemanticClauseOutcome[],
): SemanticClauseOutcome | undefined {
  // A second failure ends the search: it might belong to the sum, and then the sum could not be
  // told from an order.
  const [failed, otherFailed] = outcomes.filter(({ projection }) => !projection.ok)
  if (!failed || otherFailed) return undefined

  const region = countedRegion(analysis, failed)
  const summedUp = outcomes.filter(
    (outcome) => outcome !== failed && outcome.sourceRange.end <= failed.sourceRange.start,
  )
  const last = summedUp.at(-1)
  // At least two orders must stand before the sum, all in its region. Where countedRegion found
  // none, the comparison fails for every outcome, so that case ends here, too.
  if (!last || summedUp.length < 2 || summedUp.some((outcome) => outcome.region !== region)) return undefined

  const { text, sourceOffset } = analysis
  // The ranges count from the start of the paste, so the offset is taken off before the message is
  // cut.
  const between = text.slice(last.sourceRange.end - sourceOffset, failed.sourceRange.start - sourceOffset)
  return BLANK_LINE.test(between) ? undefined : failed
}

const BLANK_LINE = new RegExp(`${LINE_BREAK_BUT_LONE_CR}\\s*${LINE_BREAK_BUT_LONE_CR}`, 'u')

/** The region right in front of 188, where the clause says nothing else. */
function countedRegion(
  { evidence, text, sourceOffset }: SemanticMessageAnalysis,
  { sourceRange }: SemanticClauseOutcome,
): string | undefined {
  const start = sourceRange.start - sourceOffset
  const end = sourceRange.end - sourceOffset
  // Exactly one token with business may be left in the clause; a second one makes it more than a
  // sum.
  const [count, more] = evidence.filter(
    (token) => token.start >= start && token.end <= end && !WITHOUT_BUSINESS.has(token.kind),
  )
  // The region may stand before the clause as well as in it, so it is looked up in the evidence of
  // the whole message.
  const region = count && tokenIndex(evidence).before(count.start, '彩种')
  if (!region || count.kind !== '号码' || more) return undefined

  const isShort = hasKnowledge(region, 'ontology.region.contextual-short')
  // Numbers up to 49 may be a selection, so 港 49 stays a failure while 港 188 can be a sum.
  // Fractions are no count.
  const isCount = Number.isInteger(decimalValue(count.normalized)) && decimalValue(count.normalized) > 49
  // Only blanks may lie between the region and the count, and behind the count to the end of the
  // clause.
  const isAlone = `${text.slice(region.end, count.start)}${text.slice(count.end, end)}`.trim() === ''
  // The normalized name is what the regions of the outcomes are compared with, so 港 can match
  // 香港六合彩.
  return isShort && isCount && isAlone ? region.normalized : undefined
}

const WITHOUT_BUSINESS: ReadonlySet<SemanticEvidence['kind']> = new Set(['噪声', '单位', '期数', '彩种'])

/** Words that nobody understands, and whether they keep their message open. */
export function unknownSurfacesOf(analyses: readonly SemanticMessageAnalysis[]): readonly UnknownSurfaceDiagnostic[] {
  const surfaces: UnknownSurfaceDiagnostic[] = []
  for (const analysis of analyses) {
    for (const issue of analysis.scope.issues) {
      if (issue.code !== 'unknown-business-surface') continue
      const index = tokenIndex(analysis.evidence)
      const blocksRecognition = issue.coreRelationFact
      // Each token gives a surface of its own, so an issue with two tokens is told as two places.
      for (const id of issue.evidenceTokenIds) {
        const token = index.withId(id)
        if (token) surfaces.push(unknownSurface(analysis, token, blocksRecognition))
      }
    }
  }
  return surfaces
}

function unknownSurface(
  analysis: SemanticMessageAnalysis,
  { id, start, end }: SemanticEvidence,
  blocksRecognition: boolean,
): UnknownSurfaceDiagnostic {
  // This level counts only for a token that does not block: one that does is told as core-slot,
  // even if it is among the isolated leftovers.
  const harmless = isolatedTokenIds(analysis).has(id) ? 'trailing-noise' : 'auxiliary'
  return {
    level: blocksRecognition ? 'core-slot' : harmless,
    blocksRecognition,
    sourceRange: { start: analysis.sourceOffset + start, end: analysis.sourceOffset + end },
  }
}
