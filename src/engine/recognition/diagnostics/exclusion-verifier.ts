// Not built yet.
import type { SourceRange } from '../../language/source-text'
import type { SemanticFormalMessagePipelineResult } from '../../readings/message-pipeline'
import type { PendingExclusionObservation, SemanticFailureDiagnostic } from '../recognition-records'
import type { SemanticPendingExclusionBaseline } from './exclusion-baseline'

/** Reads a failed clause without its unknown characters: does it close, and as the same order? */

export const SEMANTIC_PENDING_EXCLUSION_LIMITS = {
  messageLength: 2048,
  blockLength: 512,
  graphemes: 16,
  candidates: 8,
  trials: 12,
  jointCandidates: 3,
} as const

export interface SemanticPendingExclusionVerifier {
  /** The diagnostic itself, or a copy with its proof. */
  refine(diagnostic: SemanticFailureDiagnostic, originalBlockRange: SourceRange): SemanticFailureDiagnostic
  observation(): PendingExclusionObservation
}

export function createSemanticPendingExclusionVerifier(input: {
  readonly sourceText: string
  readonly baseline: SemanticPendingExclusionBaseline | SemanticFormalMessagePipelineResult
  readonly run: (trialText: string) => SemanticFormalMessagePipelineResult
}): SemanticPendingExclusionVerifier {
  return {
    refine: (diagnostic) => diagnostic,
    observation: () => ({
      trials: 0,
      candidateCount: 0,
      provedBlocks: 0,
      fallbackBlocks: 0,
      limitFallbacks: 0,
      reusedBlocks: 0,
    }),
  }
}
