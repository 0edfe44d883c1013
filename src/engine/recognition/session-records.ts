import type { SelectionKind } from '../gameplay/capability-rules'
import type { PastedRange } from '../language/source-text'
import type { SemanticClosureItem, SemanticPostClosureAudit } from '../readings/audit/post-closure-audit'
import type { ProjectedSourceSelectionSemantics } from '../readings/projection/business-structure'
import type { MessageHeadingFact, SemanticMessageDiagnostic } from './recognition-records'

/** What a recognition hands on: orders, the groups that they came in, and all that is not an order. */

export type SemanticOrderMode = '复式' | '胆拖'
export type SemanticAmountMarker = '各' | '每组' | '各数'

/** How the text stated the selections. */
export interface SourceSelectionSemantics {
  readonly kind:
    | 'zodiac'
    | 'attribute-expression'
    | 'attribute'
    | 'fixed-group'
    | 'system-combination'
    | 'banker-drag'
    | 'package'
    | 'number'
  readonly sourceSelections: readonly string[]
  readonly selectionPools?: NonNullable<ProjectedSourceSelectionSemantics['selectionPools']>
  readonly sourceSelectionKind?: SelectionKind
  readonly groupingKind: ProjectedSourceSelectionSemantics['groupingKind']
  readonly pricingTarget: 'order' | 'generated-combinations' | 'selection-items'
  readonly pricingBasis: ProjectedSourceSelectionSemantics['pricingBasis']
  readonly sourceTokenIds: readonly string[]
  readonly explicitPerNumberPricing?: true
  readonly controlledPerNumberPricing?: true
}

export interface OrderTraceStep {
  readonly stage: string
  readonly message: string
  readonly ruleId: string
}

/** How a declarant wants orders on bare zodiacs booked. */
export interface DeclarantPolicySnapshot {
  readonly declarantId: string
  readonly nicknameBindingId: string
  readonly bareZodiacOrderMode: 'zodiac' | 'expanded-numbers'
  readonly policyVersion: string
}

/** Which nickname belongs to whom, and what was agreed with them. */
export interface DeclarantContext {
  readonly nicknameBindings: readonly {
    readonly id: string
    readonly nickname: string
    readonly declarantId: string
  }[]
  readonly declarants: readonly {
    readonly id: string
    readonly name: string
    /** Any text but the two modes counts as not yet decided. */
    readonly bareZodiacOrderMode?: string
    readonly version?: string
  }[]
}

/** One order. Review drafts have the same form, with amounts of null and places that may be missing. */
export interface SemanticOrder {
  readonly id: string
  readonly sourceLine: number
  readonly sourceStart?: number
  readonly sourceEnd?: number
  readonly sourceText: string
  readonly cleanText: string
  readonly nickname: string
  readonly region: string
  readonly betType: string
  readonly mode?: SemanticOrderMode
  readonly selections: readonly string[]
  readonly bankerSelections?: readonly string[]
  readonly dragSelections?: readonly string[]
  readonly combinationSize?: number
  readonly combinationCount?: number
  readonly generatedCombinations?: readonly (readonly string[])[]
  readonly generatedCombinationBetTypes?: readonly string[]
  readonly amountPerSelection: number | null
  readonly amountMarker?: SemanticAmountMarker
  readonly totalAmount: number | null
  readonly sourceSelectionSemantics?: SourceSelectionSemantics
  readonly originalUnit: string
  readonly confidence: number
  readonly warnings: readonly string[]
  readonly errors: readonly string[]
  readonly parseTrace: readonly OrderTraceStep[]
  readonly ruleIds: readonly string[]
  readonly status: '已识别' | '待确认'
  readonly groupId?: string
  readonly groupOrderIndex?: number
  readonly groupOrderCount?: number
  readonly attributeContextId?: string
  readonly declarantPolicySnapshot?: DeclarantPolicySnapshot
}

/** The orders of one sender's message. */
export interface SemanticOrderGroup {
  readonly id: string
  readonly sourceLine: number
  readonly sourceStart: number
  readonly sourceEnd: number
  readonly sourceText: string
  readonly nickname: string
  readonly region: string
  readonly childOrderIds: readonly string[]
  readonly childOrderCount: number
  readonly totalAmount: number | null
  readonly status: '已识别' | '待确认'
  readonly declarantPolicySnapshot?: DeclarantPolicySnapshot
}

export type ReviewKind = '无法识别' | '撤销待人工核查' | '玩法冲突待人工核查' | '彩种关联待人工核查'
export type NonBusinessKind = '图片占位' | '彩种提示' | '确认消息' | '聊天消息'

/** A place in the pasted text and the line that it begins on. */
export interface ReviewSourceRange extends PastedRange {
  readonly line: number
}

/** A stretch that is no order: a question to the user, or chat. */
export interface ClassifiedMessage {
  readonly line: number
  readonly sourceStart?: number
  readonly sourceEnd?: number
  readonly nickname: string
  readonly text: string
  readonly kind: ReviewKind | NonBusinessKind
  readonly reviewStatus?: '待人工核查'
  readonly reviewReasonCode?: string
  readonly reviewDetailReasonCodes?: readonly string[]
  readonly reviewReason?: string
  readonly issueText?: string
  readonly issueSourceStart?: number
  readonly issueSourceEnd?: number
  readonly businessSourceRange?: ReviewSourceRange
  readonly reviewGroupId?: string
  readonly linkedOrderIds?: readonly string[]
  readonly linkedOrderSourceText?: string
  readonly candidateInterpretations?: readonly string[]
  readonly conflictingBetTypes?: readonly string[]
  readonly declarantPolicySnapshot?: DeclarantPolicySnapshot
}

/** Orders lost, added, changed or moved after their clause had closed; all 0 in a sound recognition. */
export type PostClosureCounts = Omit<SemanticPostClosureAudit, 'ledger'>

export interface SemanticRecognitionDiagnostics extends PostClosureCounts {
  readonly sourceScanCount: number
  readonly candidateTokenCount: number
  readonly roleCandidateCount: number
  readonly generatedConstraintCandidateCount: number
  readonly rejectedConstraintCandidateCount: number
  readonly closedClauseCount: number
  readonly closedProjectionDenialCount: number
  readonly falseGateCount: number
  readonly layerContractConflictCount: number
  readonly earliestFailureStage?: 'evidence' | 'scope' | 'solver' | 'projection'
  readonly pendingReasons: readonly string[]
}

export interface SemanticRecognitionSession {
  readonly sessionId: string
  readonly createdAt: string
  readonly appVersion: string
  readonly rulesVersion: string
  readonly recognitionSignature: string
  readonly recognitionEngine: 'semantic-primary'
  readonly sourceText: string
  readonly cleanText: string
  readonly orders: readonly SemanticOrder[]
  readonly orderGroups: readonly SemanticOrderGroup[]
  readonly classified: readonly ClassifiedMessage[]
  readonly semanticMessageDiagnostics?: readonly SemanticMessageDiagnostic[]
  /** One for each sender's message, in text order. */
  readonly semanticMessageHeadings?: readonly MessageHeadingFact[]
  readonly semanticDiagnostics?: SemanticRecognitionDiagnostics
  readonly attributeContextId?: string
  readonly businessContextSignature?: string
}

/** Every order at each of its stations, for the audit that nothing changed on the way. */
export interface SemanticOrderClosureTrace {
  readonly closureIds: readonly string[]
  readonly projection: readonly SemanticClosureItem[]
  readonly adapter: readonly (SemanticClosureItem & {
    readonly resultClosureId: string
    readonly adapterOrderId: string
  })[]
  readonly resultClosureIds: readonly string[]
  readonly mappingResults: readonly SemanticClosureItem[]
  readonly formalAdapter: readonly SemanticClosureItem[]
  readonly adapterResults: readonly SemanticClosureItem[]
}

/** A closer look at the failed clauses of one message, put off until someone has time for it. Runs once. */
export interface DeferredDiagnosticTask {
  readonly sourceRange: PastedRange
  run(): DeferredDiagnosticResult | undefined
}

export interface DeferredDiagnosticResult {
  readonly sourceRange: PastedRange
  readonly reviewGroupIds: readonly string[]
  readonly classified: readonly ClassifiedMessage[]
}

/** The orders of each message by its id, both in their order. An order without a message stands alone. */
export function ordersByMessage<Order extends SemanticOrder>(
  orders: readonly Order[],
): ReadonlyMap<string, readonly [Order, ...Order[]]> {
  const messages = new Map<string, [Order, ...Order[]]>()
  for (const order of orders) {
    const id = order.groupId ?? order.id
    const known = messages.get(id)
    if (known) known.push(order)
    else messages.set(id, [order])
  }
  return messages
}
