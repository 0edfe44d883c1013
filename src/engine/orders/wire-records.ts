import type { TextReplacementResult } from '../intake/replacement-presets'
import type { PastedRange } from '../language/source-text'
import type { NumberAttributeRow } from '../numbers/number-rows'
import type {
  ReviewSourceRange,
  SemanticAmountMarker,
  SemanticOrderMode,
  SourceSelectionSemantics,
} from '../recognition/session-records'

/** All that leaves the engine. Every offset counts in the text that was handed in. */

export type { ReviewSourceRange, SourceSelectionSemantics, TextReplacementResult }

/** Which number belongs to which zodiac, as of one lunar year or one table of the user. */
export interface AttributeContext {
  readonly id: string
  readonly year: number
  readonly sourceFile: string
  readonly sourceSha256: string
  readonly mainZodiac: string | null
  readonly resolverVersion: string
}

export interface GameplayNameParts {
  readonly canonicalPlay: string
  readonly title: string
  readonly categoryTag: '带主肖' | '零尾' | null
  readonly pricingRuleKey: string
}

export interface FormalFacts {
  readonly version: 'android-formal-facts.v1'
  readonly capabilityId: string
  readonly selectionKind: 'package-attribute' | 'tail' | 'zodiac' | 'number'
  /** Only where bankers and drags are told apart. */
  readonly bankerMode?: 'parallel-pools' | 'number-banker'
}

/** An order as the ledger books it. */
export interface FormalOrder {
  readonly id: string
  readonly groupId: string
  readonly groupOrderIndex: number
  readonly groupOrderCount: number
  readonly nickname: string
  readonly region: string
  readonly gameplay: string
  readonly formalFacts: FormalFacts
  readonly attributeContextId: string
  readonly mode: SemanticOrderMode | null
  readonly selections: readonly string[]
  readonly banker: readonly string[]
  readonly drag: readonly string[]
  readonly combinationSize: number | null
  readonly combinationCount: number | null
  readonly generatedCombinations: readonly (readonly string[])[]
  readonly generatedCombinationBetTypes: readonly string[]
  readonly amount: number | null
  readonly totalAmount: number | null
  readonly amountMarker: SemanticAmountMarker | null
  readonly ruleIds: readonly string[]
  readonly start: number
  readonly end: number
  readonly sourceText: string
  readonly sourceGroupText: string | null
  readonly sourceGroupRange: PastedRange | null
  readonly sourceSelectionSemantics: SourceSelectionSemantics | null
  readonly status: string
  readonly warnings: readonly string[]
  readonly errors: readonly string[]
}

export type FormalOrderAudit =
  { readonly ok: true } | { readonly ok: false; readonly reason: string; readonly suggestedGameplay?: string }

export type ProcessingKind = 'order-review' | 'cancellation' | 'gameplay-conflict' | 'unknown' | 'non-text'

export type PendingReviewCode =
  | 'invalid-number'
  | 'missing-amount'
  | 'non-positive-amount'
  | 'amount-scope-conflict'
  | 'missing-selection'
  | 'selection-type-conflict'
  | 'invalid-group-size'
  | 'duplicate-selection'
  | 'region-ambiguity'
  | 'gameplay-ambiguity'
  | 'missing-sender'
  | 'unknown-content'
  | 'cancellation-command'
  | 'non-text-content'
  | 'unbound-declarant'
  | 'formal-eligibility-denied'

/** One question to the user. */
export interface PendingReviewIssue {
  readonly id: string
  readonly code: PendingReviewCode
  readonly reason: string
  readonly suggestion: string
  /** The last of all. */
  readonly sourceRange: ReviewSourceRange
  readonly sourceRanges: readonly ReviewSourceRange[]
}

/** All questions about one item; the first speaks for it. */
export interface PendingReviewContract {
  readonly issues: readonly PendingReviewIssue[]
  readonly code: PendingReviewCode
  readonly reason: string
  readonly suggestion: string
  readonly sourceRange: ReviewSourceRange
  readonly businessSourceRange: ReviewSourceRange
  readonly reviewGroupId?: string
  readonly blockedOrderIds: readonly string[]
  readonly preservedSiblingOrderIds: readonly string[]
}

export interface ReviewTextSegment {
  readonly text: string
  readonly start: number
  readonly end: number
  readonly issueIds: readonly string[]
}

/** The text shown for an item, with its doubtful part. */
export interface ReviewSourcePresentation {
  readonly text: string
  readonly beforeIssue: string
  readonly issueText: string
  readonly afterIssue: string
  readonly segments: readonly ReviewTextSegment[]
}

export interface PendingPresentation extends ReviewSourcePresentation {
  /** Both null when the shown text is not exactly a stretch of the source. */
  readonly sourceRange: PastedRange | null
  readonly issueRange: PastedRange | null
}

export interface PendingItem {
  readonly id: string
  readonly groupId: string
  readonly groupOrderIndex: number
  readonly nickname: string
  readonly start: number
  readonly end: number
  readonly sourceText: string
  readonly presentation: PendingPresentation
  readonly processingKind: ProcessingKind
  readonly reason: string
  readonly reasonCode: PendingReviewCode
  readonly suggestion: string
  readonly sourceRange: ReviewSourceRange
  readonly blockedOrderIds: readonly string[]
  readonly preservedSiblingOrderIds: readonly string[]
  readonly review: PendingReviewContract
}

/** The whole text, left open because the engine itself failed. */
interface RuntimeErrorItem {
  readonly id: 'android-semantic-runtime-error'
  readonly nickname: '未注明'
  readonly start: 0
  readonly end: number
  readonly sourceText: string
  readonly reason: string
  readonly reasonCode: 'android-semantic-runtime-error'
  readonly suggestion: string
  readonly sourceRange: ReviewSourceRange
  readonly blockedOrderIds: readonly never[]
  readonly preservedSiblingOrderIds: readonly never[]
  readonly review: {
    readonly code: 'android-semantic-runtime-error'
    readonly reason: string
    readonly suggestion: string
    readonly sourceRange: ReviewSourceRange
    readonly blockedOrderIds: readonly never[]
    readonly preservedSiblingOrderIds: readonly never[]
  }
}

/**
 * What the way from question to question needs of an item. The ledger puts items of its own among the engine's,
 * and these may lack all that is optional here.
 */
export interface NavigablePendingItem {
  readonly nickname?: string
  readonly start: number
  readonly end?: number
  readonly sourceText?: string
  readonly processingKind?: string
  readonly reasonCode?: string
  readonly presentation?: { readonly issueRange?: PastedRange | null }
  readonly review?: {
    readonly issues?: readonly {
      readonly code?: string
      readonly reason?: string
      readonly sourceRange: PastedRange
      readonly sourceRanges?: readonly PastedRange[]
    }[]
  }
}

/** One stop on the way from question to question. */
export interface PendingNavigationItem {
  readonly runtimeKey: string
  readonly sourceIdentity: string
  readonly sourceFingerprint: string
  readonly sourceStart: number
  readonly pendingIndex: number
  readonly issueIndex: number
  readonly start: number
  readonly end: number
}

export interface OrderPresentationItem {
  readonly orderId: string
  /** Null when the line before has the same one. */
  readonly prefix: string | null
  readonly body: string
  readonly compactBody: string
  readonly canonicalText: string
  readonly sourceRange: PastedRange
  /** Only in the style "display". */
  readonly displayText?: string
}

export interface OrderPresentationSegment {
  readonly id: string
  readonly body: string
  readonly sharedPricing: string | null
  readonly canonicalText: string
  readonly items: readonly OrderPresentationItem[]
}

export interface OrderPresentationRow {
  readonly id: string
  readonly prefix: string
  readonly body: string
  readonly canonicalText: string
  readonly sourceRange: PastedRange
  readonly segments: readonly OrderPresentationSegment[]
}

export interface OrderPresentationGroup {
  readonly id: string
  readonly nickname: string
  readonly canonicalText: string
  readonly sourceRange: PastedRange
  readonly rows: readonly OrderPresentationRow[]
}

export interface OrderPresentation {
  readonly version: 'order-presentation.v2'
  readonly groups: readonly OrderPresentationGroup[]
}

export type PresentationStyle = 'canonical' | 'display'

export interface CompletedWireResult {
  readonly contractVersion: 'android-recognition.v1'
  readonly orders: readonly FormalOrder[]
  readonly presentation: OrderPresentation
  readonly pending: readonly PendingItem[]
  readonly rulesVersion: string
  readonly recognitionSignature: string
  readonly engine: 'semantic-primary'
}

/** The engine failed; nothing of the text is lost. */
export interface FailedWireResult {
  readonly contractVersion: 'android-recognition.v1'
  readonly orders: readonly never[]
  readonly pending: readonly RuntimeErrorItem[]
  readonly engine: 'semantic-primary'
  readonly error: string
}

/** `'error' in result` tells the two apart. */
export type RecognitionWireResult = CompletedWireResult | FailedWireResult

export interface IncrementalRecognitionCounts {
  readonly changedMessages: number
  readonly reusedMessages: number
  readonly totalMessages: number
  readonly fullRecognitionFallbacks: number
}

/** Reads a text again and again while it is edited, and only what changed in it. */
export interface IncrementalRecognitionSession {
  recognize(sourceText?: string, contextId?: string, registeredNicknameKeys?: readonly string[]): string
  clear(): void
}

/** A replacement as the user wrote it. */
export interface UserPreset {
  readonly id: string
  readonly source: string
  readonly target: string
  readonly enabled?: boolean
}

/** The engine's one face. Heavy answers are JSON text, light ones records. */
export interface SemanticRecognizer {
  recognize(sourceText?: string, contextId?: string, registeredNicknameKeys?: readonly string[]): string
  createRecognitionSession(options?: {
    readonly onCounts?: (counts: IncrementalRecognitionCounts) => void
  }): IncrementalRecognitionSession
  readonly recognitionIdentity: { readonly rulesVersion: string; readonly recognitionSignature: string }
  presentOrders(ordersJson: string, style?: PresentationStyle): string
  gameplayNameParts(betType: string): GameplayNameParts | null
  gameplayNameLabel(betType: string): string
  gameplayFilterIdentity(betType: string): string
  gameplayDisplayPrefix(prefix: string, betType: string): string
  auditFormalOrder(encoded: string): string
  replaceUserPresets(source: string, presets: readonly UserPreset[]): TextReplacementResult
  pendingNavigationItems(source: string, pending: readonly NavigablePendingItem[]): PendingNavigationItem[]
  pendingNavigationIndex(active: PendingNavigationItem | undefined, nextItems: readonly PendingNavigationItem[]): number
  attributeContexts(): AttributeContext[]
  attributeContextAt(time: number): AttributeContext
  numberAttributes(number: number | string, contextId?: string): NumberAttributeRow | undefined
}
