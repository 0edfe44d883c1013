import type { SemanticEvidence } from '../evidence/evidence-token'
import type { OwnershipReview, WechatMessageEnvelope } from '../intake/sender-envelopes'
import { grouped } from '../language/lists'
import { oncePer } from '../language/once-per'
import type { PastedRange, SourceRange } from '../language/source-text'
import type { RuledFromAbove, SemanticFormalMessagePipelineResult } from '../readings/message-pipeline'
import type { SemanticMessageUnderstanding } from '../readings/message-understanding'
import type { ScopedProjectionFailure, ScopedProjectionResult } from '../readings/projection/business-structure'
import type { ScopedClauseBundle } from '../readings/scoped/scoped-intent'
import type { SemanticClauseSolution } from '../readings/solver/constraint-plan'

/**
 * What recognition knows of every message of a pasted text.
 * Ranges inside one message are a `SourceRange`, ranges in the whole text a `PastedRange`.
 */

/** Why a whole message is not business. */
export type SemanticNonBusinessReason =
  'ordinary-chat' | 'reply-symbol' | 'reaction' | 'system-message' | 'non-text' | 'accounting-review-chat'

/** A stretch of a message can also be a plan or a question about betting. */
export type SemanticNonBusinessRangeReason = SemanticNonBusinessReason | 'non-order-command'

export interface ScopedNonBusinessRange extends SourceRange {
  readonly reasonCode: SemanticNonBusinessRangeReason
}

/** A message that only names regions, for the messages of its sender that follow. */
export interface RegionHeading {
  /** The heading as its sender wrote it. */
  readonly body: string
  /** None where nobody can tell whether they are meant for what follows. */
  readonly regions: readonly string[]
  readonly persistence: 'same-nickname' | 'next-business-message'
  /** 香港的: the draws that it may name for the orders before it. */
  readonly regionsOfEarlierOrders?: readonly string[]
}

/** What one message adds to, or takes from, the headings in force; enough to walk them again without reading it. */
export interface MessageHeadingFact {
  readonly sourceRange: PastedRange
  readonly nickname: string
  /** Nobody is known to have sent it. */
  readonly isWithoutSender?: boolean
  /** 香港 above 小吴：05各10, 老澳 above 小李：08各10: it rules all that stands under it. */
  readonly headsList?: boolean
  readonly isBusiness: boolean
  readonly isDenial?: boolean
  readonly heading?: RegionHeading
  /** 以上都是香港 below its orders. */
  readonly closingRemark?: RegionHeading
  /** The plays that it names: in orders, or alone for those around it. */
  readonly plays?: 'of orders' | PlayHeading
}

/** 三中三 alone in a message, as its sender wrote it. */
export interface PlayHeading {
  readonly body: string
}

export interface TurningRemark extends SourceRange {
  readonly turnsOrder: boolean
  /** The 鸡 of 鸡不要了. Without it, a remark speaks of what stands beside it. */
  readonly named?: readonly SemanticEvidence[]
  /** The 鸡 of 只要鸡: an order that plays nothing else stands, and the others are meant. */
  readonly kept?: readonly SemanticEvidence[]
  /** The bet is asked about, but every order of the message stands. */
  readonly leavesOrders?: boolean
}

/** 都是香港的: the draws of the orders above it; none where nobody can tell which of them it means. */
export interface DrawsTold extends SourceRange {
  readonly regions: readonly string[]
  /** 最后一个香港: where the only order begins that it speaks of. */
  readonly from?: number
}

/** One sender's message. */
export interface SemanticMessageSegment {
  readonly text: string
  readonly sourceOffset: number
  readonly sourceEnd: number
  readonly sourceMessageGroupId: string
  readonly sourceMessageId: string
  readonly nickname: string
  readonly ownershipReview?: OwnershipReview
  /** The body with everything blanked that is not business; as long as `text`. */
  readonly analysisText: string
  readonly scopedNonBusinessRanges: readonly ScopedNonBusinessRange[]
  readonly evidence: readonly SemanticEvidence[]
  /** What turns the orders beside it around: 先不写. */
  readonly turningRemarks?: readonly TurningRemark[]
  readonly drawsTold?: readonly DrawsTold[]
  /** Present when the whole message is not business. */
  readonly nonBusinessReasonCode?: SemanticNonBusinessRangeReason
}

/** One business message and what the pipeline made of it. */
export interface SemanticMessageAnalysis
  extends SemanticMessageSegment,
    Omit<RuledFromAbove, 'title'>,
    Pick<SemanticFormalMessagePipelineResult, 'scope' | 'constraintPlan' | 'scoped' | 'gateAudit'> {
  /** Possibly made for an equal message; its offsets are local and fit both. */
  readonly formalPipeline: SemanticFormalMessagePipelineResult
  readonly understanding: SemanticMessageUnderstanding
  /** Shared by all messages with the same text under the same headings; absent when no other message is equal. */
  readonly reusableCoreKey?: string
  readonly bundleProjections: readonly {
    readonly bundle: ScopedClauseBundle
    readonly projection: ScopedProjectionResult
  }[]
  readonly openSolutions: readonly {
    readonly solution: SemanticClauseSolution
    readonly projection: ScopedProjectionFailure
  }[]
  /** Those of the bundles, then those of the open solutions; a single failure when there is neither. */
  readonly projections: readonly ScopedProjectionResult[]
}

export type SemanticDiagnosticRole = 'region' | 'gameplay' | 'selection' | 'grouping' | 'pricing' | 'command'

export interface SemanticRoleObservation {
  readonly role: SemanticDiagnosticRole
  readonly state: string
  readonly normalizedValues: readonly string[]
  readonly evidenceTokenIds: readonly string[]
}

export interface SemanticCandidateInterpretation {
  readonly role: 'gameplay'
  readonly value: string
  readonly missingEvidence: readonly string[]
  readonly blockedBy: readonly string[]
  readonly evidenceTokenIds: readonly string[]
}

export interface SemanticUnknownEvidence {
  readonly tokenId: string
  readonly sourceRange: SourceRange
  readonly reasonCode: string
}

/** Characters without which the clause would close. */
export interface SemanticExclusionProof {
  readonly sourceRange: SourceRange
  readonly prompt: string
}

/** Why a clause stays open. Every range is local to the message. */
export interface SemanticFailureDiagnostic {
  readonly multipleZodiacBankers?: { readonly evidenceTokenIds: readonly string[]; readonly sourceRange: SourceRange }
  readonly declaredGroupCountTokenId?: string
  readonly understoodRoles: readonly SemanticRoleObservation[]
  readonly candidateInterpretations: readonly SemanticCandidateInterpretation[]
  readonly unknownEvidence: readonly SemanticUnknownEvidence[]
  readonly reasonCodes: readonly string[]
  /** The clause with the unknown words that belong to it. */
  readonly ownedSourceRange?: SourceRange
  readonly exclusionProof?: readonly SemanticExclusionProof[]
}

/** What became of one clause. Its ranges lie in the whole text, those of its diagnostic in the message. */
export interface SemanticClauseOutcome {
  readonly clauseId: string
  readonly sourceMessageId: string
  readonly sourceMessageGroupId: string
  readonly replicationGroupingId?: string
  readonly sourceMessageRange: PastedRange
  readonly sourceRange: PastedRange
  readonly region: string
  readonly nickname: string
  readonly projection: ScopedProjectionResult
  /** By which tokens it was read, wherever they stand. An open clause tells its own in the diagnostic. */
  readonly readTokenIds?: readonly string[]
  readonly failureDiagnostic?: SemanticFailureDiagnostic
}

/** The outcomes of one message, in their order. */
export const outcomesOfMessage = (
  outcomes: readonly SemanticClauseOutcome[],
  { sourceMessageId }: Pick<SemanticMessageSegment, 'sourceMessageId'>,
): readonly SemanticClauseOutcome[] => outcomeIndex(outcomes).get(sourceMessageId) ?? []

const outcomeIndex = oncePer((outcomes: readonly SemanticClauseOutcome[]) =>
  grouped(outcomes, (outcome) => outcome.sourceMessageId),
)

/** The search for characters that may be left out, put off until someone has time for it. Runs once. */
export interface SemanticPendingDiagnosticTask {
  readonly sourceMessageId: string
  readonly sourceRange: PastedRange
  refine(): readonly SemanticClauseOutcome[]
}

/** What that search cost and found. */
export interface PendingExclusionObservation {
  readonly trials: number
  readonly candidateCount: number
  readonly provedBlocks: number
  readonly fallbackBlocks: number
  readonly limitFallbacks: number
  readonly reusedBlocks: number
}

export interface MessageExclusionObservation extends PendingExclusionObservation, MessageRange {}

export interface UnknownSurfaceDiagnostic {
  readonly level: 'core-slot' | 'trailing-noise' | 'auxiliary'
  readonly blocksRecognition: boolean
  readonly sourceRange: PastedRange
}

export interface MessageRange {
  readonly sourceStart: number
  readonly sourceEnd: number
}

export interface SemanticMessageEnvelopeEntry
  extends Pick<WechatMessageEnvelope, 'envelopeId' | 'text' | 'nickname' | 'ownershipReview'> {
  readonly sourceRange: PastedRange
}

export interface SemanticNonBusinessEntry {
  readonly sourceMessageId: string
  readonly sourceRange: PastedRange
  readonly nickname: string
  readonly reasonCode: SemanticNonBusinessRangeReason
}

/** What orders and questions are made of. */
export interface SemanticRecognitionPipeline {
  readonly unknownSurfaces: readonly UnknownSurfaceDiagnostic[]
  /** Messages about which two stages disagree. */
  readonly contradictoryMessages: readonly MessageRange[]
  /** Also of the messages that are no business. */
  readonly understood: readonly SemanticMessageUnderstanding[]
  readonly messageEnvelopes: readonly SemanticMessageEnvelopeEntry[]
  readonly messageHeadings: readonly MessageHeadingFact[]
  readonly nonBusiness: readonly SemanticNonBusinessEntry[]
  readonly clauses: readonly SemanticClauseOutcome[]
}

/** Also what `runSemanticPrimaryRecognition` says of itself, which nobody needs behind it. */
export interface CompletedPrimaryRecognition {
  readonly status: 'completed'
  readonly pipeline: SemanticRecognitionPipeline
}

/** Turns messages into tokens, all together. */
export type EvidenceScanner = (texts: readonly string[]) => readonly (readonly SemanticEvidence[])[]

export interface PrimaryRecognitionOptions {
  readonly evidenceScanner?: EvidenceScanner
  readonly registeredNicknameKeys?: readonly string[]
  readonly originalConfirmationReplyRanges?: readonly PastedRange[]
  readonly deferPendingDiagnostics?: (task: SemanticPendingDiagnosticTask) => void
  readonly onPendingExclusionObservation?: (observation: MessageExclusionObservation) => void
}
