import { lyingWithin } from '../../clauses/clause-message'
import { hasKnowledge, hasKnowledgeOf, isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { overlaps } from '../../evidence/scan-text'
import { tokenIndex } from '../../evidence/token-index'
import type { SourceRange } from '../../language/source-text'
import { isWithin } from '../../language/source-text'
import type { SemanticFormalMessagePipelineResult } from '../../readings/message-pipeline'
import type {
  PendingExclusionObservation,
  SemanticExclusionProof,
  SemanticFailureDiagnostic,
  SemanticUnknownEvidence,
} from '../recognition-records'
import {
  businessJson,
  captureSemanticPendingExclusionBaseline,
  type ExclusionTrial,
  exclusionRangeKey,
  isExcludableWord,
  pendingExclusionFacts,
  type RetainedSelection,
  retainedSelection,
  type SemanticPendingExclusionBaseline,
  semanticPendingDiagnosticOwnership,
} from './exclusion-baseline'
import { unknownEvidenceOf } from './failure-diagnostic'

/** Reads a failed clause without its unknown characters: does it close, and as the same order? */

const SEMANTIC_PENDING_EXCLUSION_LIMITS = {
  messageLength: 2048,
  blockLength: 512,
  graphemes: 16,
  candidates: 8,
  trials: 12,
  jointCandidates: 3,
} as const

const LIMITS = SEMANTIC_PENDING_EXCLUSION_LIMITS

interface SemanticPendingExclusionVerifier {
  /** The diagnostic itself, or a copy with its proof. */
  refine(diagnostic: SemanticFailureDiagnostic, originalBlockRange: SourceRange): SemanticFailureDiagnostic
  observation(): PendingExclusionObservation
}

/** Made for one message, whose clauses share its trials. */
export function createSemanticPendingExclusionVerifier(input: {
  readonly sourceText: string
  readonly baseline: SemanticPendingExclusionBaseline | SemanticFormalMessagePipelineResult
  /** It may fail; then that text proves nothing. */
  readonly run: (trialText: string) => SemanticFormalMessagePipelineResult
}): SemanticPendingExclusionVerifier {
  const { sourceText, baseline, run } = input
  const message: VerifiedMessage = {
    sourceText,
    baseline: 'facts' in baseline ? baseline : captureSemanticPendingExclusionBaseline(baseline),
    trials: createTrials(sourceText, run),
  }
  const found = { candidateCount: 0, provedBlocks: 0, fallbackBlocks: 0, limitFallbacks: 0 }

  function proofFor(diagnostic: SemanticFailureDiagnostic, originalBlockRange: SourceRange): ExclusionProof | Verdict {
    const block = unknownBlock(message, diagnostic, originalBlockRange)
    if (typeof block === 'string') return block
    const candidates = candidatesFor(message, block)
    if (typeof candidates === 'string') return candidates
    found.candidateCount += candidates.length
    return proofAmong(message, block.range, candidates)
  }

  return {
    refine: (diagnostic, originalBlockRange) => {
      const exclusionProof = proofFor(diagnostic, originalBlockRange)
      if (exclusionProof === 'nothing-unknown') return diagnostic
      if (typeof exclusionProof === 'string') {
        found.fallbackBlocks += 1
        if (exclusionProof === 'over-limit') found.limitFallbacks += 1
        return diagnostic
      }
      found.provedBlocks += 1
      return { ...diagnostic, exclusionProof }
    },
    observation: () => ({ trials: message.trials.count(), ...found, reusedBlocks: 0 }),
  }
}

interface VerifiedMessage {
  readonly sourceText: string
  readonly baseline: SemanticPendingExclusionBaseline
  readonly trials: ExclusionTrials
}

type ExclusionProof = readonly SemanticExclusionProof[]

/** Why a diagnostic stays as it is. */
type Verdict = 'nothing-unknown' | 'unproven' | 'over-limit'

// What may be left out

interface UnknownBlock {
  readonly range: SourceRange
  readonly unknownEvidence: readonly SemanticUnknownEvidence[]
}

/** The clause with all that nobody understands in it or around it. */
function unknownBlock(
  { sourceText, baseline }: VerifiedMessage,
  { unknownEvidence }: SemanticFailureDiagnostic,
  originalBlockRange: SourceRange,
): UnknownBlock | Verdict {
  if (sourceText.length > LIMITS.messageLength || isTooLong(originalBlockRange)) return 'over-limit'

  const { range, ownedUnknown } = semanticPendingDiagnosticOwnership(baseline, originalBlockRange)
  const listedIds = new Set(unknownEvidence.map(({ tokenId }) => tokenId))
  const unlisted = ownedUnknown.filter(({ id }) => !listedIds.has(id)).flatMap(unknownEvidenceOf)
  if (unknownEvidence.length + unlisted.length === 0) return 'nothing-unknown'
  return isTooLong(range) ? 'over-limit' : { range, unknownEvidence: [...unknownEvidence, ...unlisted] }
}

const isTooLong = ({ start, end }: SourceRange): boolean => end - start > LIMITS.blockLength

/** The runs of letters and emoji in unknown words, in the order of the text. */
function candidatesFor(
  { sourceText, baseline }: VerifiedMessage,
  { range, unknownEvidence }: UnknownBlock,
): readonly SourceRange[] | Verdict {
  const index = tokenIndex(baseline.evidence)
  const unknownWords = unknownEvidence
    .filter(({ reasonCode }) => reasonCode === 'unknown-business-surface')
    .flatMap(({ tokenId }) => index.withId(tokenId) ?? [])
    .filter((token) => isWithin(token, range) && isExcludableWord(token))
  if (unknownWords.length === 0) return []

  // Made only now: the first one takes the time of a whole recognition.
  const segmenter = new Intl.Segmenter('und', { granularity: 'grapheme' })
  const candidates = new Map<string, SourceRange>()
  for (const { start, end, graphemeCount } of unknownWords.flatMap((token) => excludableRuns(token, segmenter))) {
    if (graphemeCount > LIMITS.graphemes) return 'over-limit'
    // 1a2 without the letter is another number.
    const before = sourceText.slice(Math.max(0, start - 2), start)
    const isBetweenDigits = /\p{N}$/u.test(before) && /^\p{N}/u.test(sourceText.slice(end, end + 2))
    if (isBetweenDigits) return 'unproven'
    candidates.set(exclusionRangeKey({ start, end }), { start, end })
  }
  return candidates.size > LIMITS.candidates
    ? 'over-limit'
    : [...candidates.values()].toSorted((a, b) => a.start - b.start)
}

interface ExcludableRun extends SourceRange {
  readonly graphemeCount: number
}

function excludableRuns({ raw, start }: SemanticEvidence, segmenter: Intl.Segmenter): readonly ExcludableRun[] {
  const runs: ExcludableRun[] = []
  for (const { segment, index } of segmenter.segment(raw)) {
    if (!isExcludable(segment)) continue
    const from = start + index
    const end = from + segment.length
    const previous = runs.at(-1)
    if (previous?.end === from) runs.splice(-1, 1, { ...previous, end, graphemeCount: previous.graphemeCount + 1 })
    else runs.push({ start: from, end, graphemeCount: 1 })
  }
  return runs
}

const isExcludable = (grapheme: string): boolean =>
  !/[\p{N}\p{Script=Han}]/u.test(grapheme) &&
  (/^[\p{Script=Latin}\p{M}]+$/u.test(grapheme) || /\p{Extended_Pictographic}/u.test(grapheme))

// Trials

interface ExclusionTrials {
  /** The message without the ranges; nothing when it cannot be read or no trial is left. */
  deleting(ranges: readonly SourceRange[]): ExclusionTrial | undefined
  /** The same with blanks in their place. */
  masking(ranges: readonly SourceRange[]): ExclusionTrial | undefined
  hasLeft(count: number): boolean
  count(): number
}

function createTrials(
  sourceText: string,
  run: (trialText: string) => SemanticFormalMessagePipelineResult,
): ExclusionTrials {
  const outcomes = new Map<string, SemanticFormalMessagePipelineResult | undefined>()
  let count = 0

  function outcomeOf(trialText: string): SemanticFormalMessagePipelineResult | undefined {
    if (outcomes.has(trialText) || count >= LIMITS.trials) return outcomes.get(trialText)
    count += 1
    const outcome = resultOrNothing(run, trialText)
    outcomes.set(trialText, outcome)
    return outcome
  }

  function runTrial(ranges: readonly SourceRange[], replacement: '' | ' '): ExclusionTrial | undefined {
    const { trialText, originalRange } = changedText(sourceText, ranges, replacement)
    const pipeline = outcomeOf(trialText)
    return pipeline && { pipeline, originalRange }
  }

  return {
    deleting: (ranges) => runTrial(ranges, ''),
    masking: (ranges) => runTrial(ranges, ' '),
    hasLeft: (wanted) => count + wanted <= LIMITS.trials,
    count: () => count,
  }
}

/** A text that nobody sent may break the run; the message itself was read, so this is no failure of it. */
function resultOrNothing<Result>(run: (trialText: string) => Result, trialText: string): Result | undefined {
  try {
    return run(trialText)
  } catch {
    return undefined
  }
}

function changedText(sourceText: string, ranges: readonly SourceRange[], replacement: '' | ' ') {
  const originalPlaces: number[] = []
  let trialText = ''
  for (let place = 0; place < sourceText.length; place += 1) {
    const unit = overlaps({ start: place, end: place + 1 }, ranges) ? replacement : sourceText.charAt(place)
    if (unit === '') continue
    trialText += unit
    originalPlaces.push(place)
  }

  const originalPlace = (trialPlace: number): number => originalPlaces[trialPlace] ?? sourceText.length
  const originalRange = ({ start, end }: SourceRange): SourceRange => ({
    start: originalPlace(start),
    end: end > start ? Math.min(originalPlace(end - 1) + 1, sourceText.length) : originalPlace(start),
  })
  return { trialText, originalRange }
}

// Proofs

/** The one way to make the clause close by leaving something out; two ways prove neither. */
function proofAmong(
  message: VerifiedMessage,
  range: SourceRange,
  candidates: readonly SourceRange[],
): ExclusionProof | Verdict {
  const { trials } = message
  if (candidates.length === 0) return 'unproven'
  if (!trials.hasLeft(2 * candidates.length)) return 'over-limit'

  const [proved, otherProved] = candidates.filter((candidate) => isProved(message, range, [candidate]))
  if (otherProved) return 'unproven'
  if (proved) return [{ sourceRange: proved, prompt: promptFor(message, proved) }]

  if (candidates.length < 2 || candidates.length > LIMITS.jointCandidates) return 'unproven'
  if (!trials.hasLeft(2)) return 'over-limit'
  return isProved(message, range, candidates)
    ? candidates.map((sourceRange) => ({ sourceRange, prompt: '这些字符需确认' }))
    : 'unproven'
}

function promptFor({ trials }: VerifiedMessage, candidate: SourceRange): string {
  const trial = trials.deleting([candidate])
  const endsAmount = trial?.pipeline.evidence.some(
    (token) => token.kind === '金额' && trial.originalRange(token).end === candidate.start,
  )
  return endsAmount ? '金额后有不明字符' : '中间文字需确认'
}

/** The clause closes without the characters, and it is the same order whether its rest moves together or not. */
function isProved(message: VerifiedMessage, range: SourceRange, excluded: readonly SourceRange[]): boolean {
  const { baseline, trials } = message
  const deletion = trials.deleting(excluded)
  const business = deletion && verifiedFacts(baseline, deletion, range)
  if (!deletion || business === undefined) return false

  const [only, other] = excluded
  if (only && !other && hasRetainedPriceBoundary(message, only, deletion)) return true
  const masking = trials.masking(excluded)
  return masking !== undefined && verifiedFacts(baseline, masking, range) === business
}

/** What the clause comes to, when it closes with all that it says and nothing else in the message changes. */
function verifiedFacts(
  baseline: SemanticPendingExclusionBaseline,
  trial: ExclusionTrial,
  range: SourceRange,
): string | undefined {
  const targetKeys = new Set(
    baseline.facts
      .filter(({ state, selections }) => state !== 'closed' && selections.length > 0)
      .filter(({ selections }) => selections.every((selection) => isWithin(selection.range, range)))
      .map(({ key }) => key),
  )
  if (targetKeys.size === 0) return undefined

  const tokens = lyingWithin(baseline.evidence, range.start, range.end)
  const wanted = tokens.filter(isSelectionToken).map((token) => selectionKey({ range: token, value: token.normalized }))
  const facts = pendingExclusionFacts(trial.pipeline, trial.originalRange, baseline.evidence)
  const targets = facts.filter(
    ({ selections }) =>
      selections.length > 0 && selections.every((selection) => wanted.includes(selectionKey(selection))),
  )
  const selected = targets.flatMap(({ selections }) => selections.map(selectionKey))
  const isWholeOrder =
    businessJson(selected.toSorted()) === businessJson(wanted.toSorted()) &&
    targets.every(
      ({ complete, prices }) => complete && prices.length > 0 && prices.every((price) => isWithin(price, range)),
    )
  if (!isWholeOrder) return undefined

  const othersBefore = baseline.facts.filter(({ key }) => !targetKeys.has(key))
  const others = facts.filter((fact) => !targets.includes(fact))
  const isAllElseEqual = businessJson(others) === businessJson(othersBefore)
  const isAccountedFor = isAllElseEqual && keepsTokens(trial, tokens, baseline) && !hasOpenLeftover(trial, range)
  return isAccountedFor ? businessJson(targets) : undefined
}

const selectionKey = ({ range, value }: Pick<RetainedSelection, 'range' | 'value'>): string =>
  `${exclusionRangeKey(range)} ${value}`

/** Whatever had a meaning still has it. */
function keepsTokens(
  { pipeline, originalRange }: ExclusionTrial,
  tokens: readonly SemanticEvidence[],
  { evidence }: SemanticPendingExclusionBaseline,
): boolean {
  const retainedKey = (token: RetainedSelection): string => `${token.kind} ${selectionKey(token)}`
  const retained = new Set(
    pipeline.evidence.map((token) => retainedKey(retainedSelection(token, pipeline, originalRange, evidence))),
  )
  return tokens
    .filter(({ kind }) => kind !== '噪声')
    .every((token) => retained.has(retainedKey({ range: token, value: token.normalized, kind: token.kind })))
}

function hasOpenLeftover({ pipeline, originalRange }: ExclusionTrial, range: SourceRange): boolean {
  const { evidence, constraintPlan } = pipeline
  const openIds = constraintPlan.residualDecisions
    .filter(({ classification }) => classification === 'unresolved-business')
    .flatMap(({ evidenceTokenIds }) => evidenceTokenIds)
  return openIds
    .flatMap((id) => tokenIndex(evidence).withId(id) ?? [])
    .some((token) => overlaps(originalRange(token), [range]))
}

/**
 * 各abc10: the letters stick to an amount that stands alone without them, behind a price marker that stays. Then blanks
 * in their place would prove nothing more.
 */
function hasRetainedPriceBoundary(
  { sourceText, baseline }: VerifiedMessage,
  candidate: SourceRange,
  { pipeline, originalRange }: ExclusionTrial,
): boolean {
  const noise = baseline.evidence.find((token) => token.kind === '噪声' && isWithin(candidate, token))
  if (!noise) return false

  const endsMessage = candidate.end === sourceText.length
  const amountKeys = [
    ...(candidate.start === noise.start ? [exclusionRangeKey({ start: candidate.end, end: noise.end })] : []),
    ...(candidate.end === noise.end && endsMessage
      ? [exclusionRangeKey({ start: noise.start, end: candidate.start })]
      : []),
  ]
  const consumed = pipeline.evidence.filter(({ coverage }) => coverage?.classification === 'consumed')
  const amount = consumed.find(
    (token) => token.kind === '金额' && amountKeys.includes(exclusionRangeKey(originalRange(token))),
  )
  const [binding, otherBinding] = pipeline.constraintPlan.solutions
    .flatMap(({ closedDecision }) => closedDecision?.pricing.bindings ?? [])
    .filter(({ amountSourceTokenId }) => amountSourceTokenId === amount?.id)
  if (binding?.kind !== 'local-clause' || otherBinding) return false
  if (endsMessage) return true

  const endsClause = noise.end === sourceText.length || /[\r\n,，;；]/.test(sourceText.charAt(noise.end))
  const markerKeys = tokenIndex(baseline.evidence)
    .endingAt(candidate.start)
    .filter(isPriceMarker)
    .map(exclusionRangeKey)
  return (
    endsClause &&
    consumed.some(
      (token) =>
        token.kind === '介词' &&
        hasKnowledgeOf(token, 'pricing.') &&
        markerKeys.includes(exclusionRangeKey(originalRange(token))),
    )
  )
}

const isPriceMarker = (token: SemanticEvidence): boolean =>
  (token.kind === '介词' && hasKnowledgeOf(token, 'pricing.')) ||
  hasKnowledge(token, 'ontology.pricing.explicit-connector-candidate')
