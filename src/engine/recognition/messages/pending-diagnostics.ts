/*
 * Adds to each failed clause that has a diagnostic the range it owns and, where the search finds
 * one, a proof of what may be left out. Each message with such clauses gets a baseline from its
 * formal pipeline and one task, which is either run at once or handed to the caller. Messages with
 * the same reusableCoreKey share a cache of proofs, so a clause at the same place is searched once
 * among them. Ranges are turned into places within the message before they are looked up or
 * compared.
 */
import type { SourceRange } from '../../language/source-text'
import { runSemanticFormalMessagePipeline } from '../../readings/message-pipeline'
import {
  captureSemanticPendingExclusionBaseline,
  type SemanticPendingExclusionBaseline,
  semanticPendingDiagnosticOwnership,
} from '../diagnostics/exclusion-baseline'
import { createSemanticPendingExclusionVerifier } from '../diagnostics/exclusion-verifier'
import {
  type EvidenceScanner,
  type MessageExclusionObservation,
  type MessageRange,
  outcomesOfMessage,
  type PendingExclusionObservation,
  type PrimaryRecognitionOptions,
  type SemanticClauseOutcome,
  type SemanticExclusionProof,
  type SemanticMessageAnalysis,
  type SemanticPendingDiagnosticTask,
} from '../recognition-records'

/** Looks at failed clauses again, now or when the caller has time. */

/** Proofs of equal messages by the place of the clause; null where the search found none. */
type ExclusionProofCache = Map<string, readonly SemanticExclusionProof[] | null>

/**
 * Holds all that one search needs, since a task may run long after withPendingDiagnostics has
 * returned.
 */
interface PendingDiagnosticInput {
  readonly sourceMessageId: string
  readonly sourceRange: SemanticPendingDiagnosticTask['sourceRange']
  readonly sourceText: string
  readonly baseline: SemanticPendingExclusionBaseline
  readonly outcomes: readonly SemanticClauseOutcome[]
  readonly inheritedRegions?: readonly string[]
  readonly isPlayInDoubt?: boolean
  readonly scanner?: EvidenceScanner
  readonly proofCache?: ExclusionProofCache
  readonly observe?: (observation: MessageExclusionObservation) => void
}

/** The same outcomes; the failed ones know what they own and, unless put off, what may be left out. */
export function withPendingDiagnostics(
  outcomes: readonly SemanticClauseOutcome[],
  analyses: readonly SemanticMessageAnalysis[],
  options: PrimaryRecognitionOptions,
): readonly SemanticClauseOutcome[] {
  const { deferPendingDiagnostics, onPendingExclusionObservation } = options
  // Made anew for each call, but tasks that were put off keep sharing these caches, in whatever
  // order they are run.
  const proofCaches = new Map<string, ExclusionProofCache>()
  // Keyed by the outcome object itself, so the lookup at the end works only while
  // outcomesOfMessage passes on the same objects.
  const refined = new Map<SemanticClauseOutcome, SemanticClauseOutcome>()

  for (const analysis of analyses) {
    const failed = outcomesOfMessage(outcomes, analysis).filter(
      ({ projection, failureDiagnostic }) => !projection.ok && failureDiagnostic,
    )
    // A message with nothing to search still reports zeros at once. One whose task is put off
    // reports only when that task is run.
    if (failed.length === 0) {
      onPendingExclusionObservation?.({ ...rangeOfMessage(analysis), ...NOTHING_SEARCHED })
      continue
    }

    const baseline = captureSemanticPendingExclusionBaseline(analysis.formalPipeline)
    const owned = failed.map((outcome) => withOwnedRange(outcome, baseline))
    const task = pendingDiagnosticTask(taskInput(analysis, baseline, owned, proofCaches, options))
    deferPendingDiagnostics?.(task)
    // When put off, the caller gets outcomes that have their owned range but no new proof; the
    // proofs come from what refine returns later.
    const latest = deferPendingDiagnostics ? owned : task.refine()
    // Both lists keep the order and length of failed, so the same place means the same clause.
    for (const [place, outcome] of failed.entries()) refined.set(outcome, latest[place] ?? outcome)
  }
  return outcomes.map((outcome) => refined.get(outcome) ?? outcome)
}

export const rangeOfMessage = ({ sourceOffset, sourceEnd }: SemanticMessageAnalysis): MessageRange => ({
  sourceStart: sourceOffset,
  sourceEnd,
})

const NOTHING_SEARCHED: PendingExclusionObservation = {
  trials: 0,
  candidateCount: 0,
  provedBlocks: 0,
  fallbackBlocks: 0,
  limitFallbacks: 0,
  reusedBlocks: 0,
}

function withOwnedRange(
  outcome: SemanticClauseOutcome,
  baseline: SemanticPendingExclusionBaseline,
): SemanticClauseOutcome {
  const { failureDiagnostic } = outcome
  if (!failureDiagnostic) return outcome
  const { range } = semanticPendingDiagnosticOwnership(baseline, rangeInMessage(outcome))
  // The spread comes last, so an ownedSourceRange that the diagnostic already has wins over the
  // one worked out here.
  return { ...outcome, failureDiagnostic: { ownedSourceRange: range, ...failureDiagnostic } }
}

function taskInput(
  {
    sourceMessageId,
    sourceOffset,
    sourceEnd,
    analysisText,
    inheritedRegions,
    isPlayInDoubt,
    reusableCoreKey,
  }: SemanticMessageAnalysis,
  baseline: SemanticPendingExclusionBaseline,
  outcomes: readonly SemanticClauseOutcome[],
  proofCaches: Map<string, ExclusionProofCache>,
  { evidenceScanner, onPendingExclusionObservation }: PrimaryRecognitionOptions,
): PendingDiagnosticInput {
  // Without a key nothing says which messages are equal, so each clause is searched for itself.
  const proofCache = reusableCoreKey === undefined ? undefined : sharedProofs(proofCaches, reusableCoreKey)
  // Options that are unset, and an isPlayInDoubt of false, leave their key out rather than hold
  // undefined.
  return {
    sourceMessageId,
    sourceRange: { start: sourceOffset, end: sourceEnd },
    sourceText: analysisText,
    baseline,
    outcomes,
    ...(inheritedRegions && { inheritedRegions }),
    ...(isPlayInDoubt && { isPlayInDoubt }),
    ...(evidenceScanner && { scanner: evidenceScanner }),
    ...(proofCache && { proofCache }),
    ...(onPendingExclusionObservation && { observe: onPendingExclusionObservation }),
  }
}

/**
 * Hands out the same Map for the same key, so that what one message writes the next one reads.
 */
function sharedProofs(proofCaches: Map<string, ExclusionProofCache>, coreKey: string): ExclusionProofCache {
  const proofs: ExclusionProofCache = proofCaches.get(coreKey) ?? new Map()
  proofCaches.set(coreKey, proofs)
  return proofs
}

function pendingDiagnosticTask(input: PendingDiagnosticInput): SemanticPendingDiagnosticTask {
  // Let go when the search starts: whoever keeps the task does not keep the message alive.
  let waiting: PendingDiagnosticInput | undefined = input
  return {
    sourceMessageId: input.sourceMessageId,
    sourceRange: input.sourceRange,
    // The input is dropped before the search begins, so a second call returns an empty list, even
    // if the first one threw.
    refine: () => {
      const message = waiting
      waiting = undefined
      return message ? refinedOutcomes(message) : []
    },
  }
}

/**
 * Takes the clauses one by one, from the cache where it can and from the verifier otherwise, and
 * returns them in the same order. The observer is told once, at the end.
 */
function refinedOutcomes(input: PendingDiagnosticInput): readonly SemanticClauseOutcome[] {
  const { sourceRange, sourceText, baseline, scanner, proofCache, observe } = input
  const { inheritedRegions, isPlayInDoubt } = input
  const verifier = createSemanticPendingExclusionVerifier({
    sourceText,
    baseline,
    // A trial text is read under the same regions, doubt and scanner as the message, so that a
    // different result comes from the text and not from the settings.
    run: (trialText) =>
      runSemanticFormalMessagePipeline(trialText, {
        ...(inheritedRegions && { inheritedRegions }),
        ...(isPlayInDoubt && { isPlayInDoubt }),
        ...(scanner && { evidenceScanner: scanner }),
      }),
  })

  // The verifier never sees a reused clause, so these are counted here.
  let reusedProofs = 0
  let reusedFallbacks = 0
  const outcomes = input.outcomes.map((outcome) => {
    const { failureDiagnostic } = outcome
    if (!failureDiagnostic) return outcome

    const range = rangeInMessage(outcome)
    // A clause at 9 to 11 in a message that starts at 9 gives 0:2, and so does one at 6 to 8 in a
    // message that starts at 6.
    const reuseKey = `${range.start}:${range.end}`
    const known = proofCache?.get(reuseKey)
    if (known) {
      reusedProofs += 1
      return { ...outcome, failureDiagnostic: { ...failureDiagnostic, exclusionProof: known } }
    }
    // Null means searched without a proof, undefined means not searched yet. Treating them alike
    // would repeat each fruitless search.
    if (known === null) {
      reusedFallbacks += 1
      return outcome
    }

    const verified = verifier.refine(failureDiagnostic, range)
    // Stored even when nothing was found, as null, for the next equal message.
    proofCache?.set(reuseKey, verified.exclusionProof ?? null)
    return { ...outcome, failureDiagnostic: verified }
  })

  // Read only after all clauses are through, since the searches above are what it reports on.
  const found = verifier.observation()
  // The sums stand behind the spread so that they replace the verifier's own counts: 1 proved
  // block and 1 reused proof give provedBlocks 2 and reusedBlocks 1.
  observe?.({
    sourceStart: sourceRange.start,
    sourceEnd: sourceRange.end,
    ...found,
    provedBlocks: found.provedBlocks + reusedProofs,
    fallbackBlocks: found.fallbackBlocks + reusedFallbacks,
    reusedBlocks: reusedProofs + reusedFallbacks,
  })
  return outcomes
}

/** Where an outcome stands in its message. */
const rangeInMessage = ({ sourceRange, sourceMessageRange }: SemanticClauseOutcome): SourceRange => ({
  start: sourceRange.start - sourceMessageRange.start,
  end: sourceRange.end - sourceMessageRange.start,
})
