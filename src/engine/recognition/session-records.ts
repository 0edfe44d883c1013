import type { SelectionKind } from '../gameplay/capability-rules'
import type { PastedRange } from '../language/source-text'
import type { SemanticGateLedgerEntry } from '../readings/audit/gate-audit'
import type { BusinessSelections, ProjectedSourceSelectionSemantics } from '../readings/projection/business-structure'
import type { MessageHeadingFact, MessageRange } from './recognition-records'

/** What a recognition hands on: orders, the groups that they came in, and all that is not an order. */

export type SemanticOrderMode = '复式' | '胆拖'
export type SemanticAmountMarker = '各' | '每组' | '各数'

/** How the text stated the selections. */
export interface SourceSelectionSemantics
  extends Omit<ProjectedSourceSelectionSemantics, 'selectionKind' | 'sourceValues'> {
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
  readonly sourceSelectionKind?: SelectionKind
  readonly pricingTarget: 'order' | 'generated-combinations' | 'selection-items'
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
export interface SemanticOrder extends BusinessSelections {
  readonly id: string
  readonly sourceLine: number
  readonly sourceStart?: number
  readonly sourceEnd?: number
  readonly sourceText: string
  readonly nickname: string
  readonly region: string
  readonly betType: string
  readonly mode?: SemanticOrderMode
  readonly combinationSize?: number
  readonly combinationCount?: number
  readonly amountPerSelection: number | null
  readonly amountMarker?: SemanticAmountMarker
  readonly totalAmount: number | null
  readonly sourceSelectionSemantics?: SourceSelectionSemantics
  readonly warnings: readonly string[]
  readonly errors: readonly string[]
  readonly ruleIds: readonly string[]
  readonly status: '已识别' | '待确认'
  readonly groupId?: string
  readonly groupOrderIndex?: number
  readonly groupOrderCount?: number
  readonly attributeContextId?: string
  readonly declarantPolicySnapshot?: DeclarantPolicySnapshot
}

/** A sender's message, by which its orders belong together. */
export interface SemanticOrderGroup {
  readonly id: string
  readonly sourceStart: number
  readonly sourceEnd: number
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
  readonly candidateInterpretations?: readonly string[]
  readonly conflictingBetTypes?: readonly string[]
}

/** What recognition makes of a text, before an agreement with the declarant changes it. */
export interface AdaptedSession {
  readonly sessionId: string
  readonly sourceText: string
  readonly orders: readonly SemanticOrder[]
  readonly orderGroups: readonly SemanticOrderGroup[]
  readonly classified: readonly ClassifiedMessage[]
  /** One for each sender's message, in text order. */
  readonly semanticMessageHeadings: readonly MessageHeadingFact[]
  /** Messages about which two stages of the engine disagree; none in a sound recognition. */
  readonly contradictoryMessages: readonly MessageRange[]
}

export interface SemanticRecognitionSession extends AdaptedSession {
  readonly attributeContextId: string
  /** Orders lost, added, changed or moved after their clause had closed; none in a sound recognition. */
  readonly postClosureLedger: readonly SemanticGateLedgerEntry[]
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
export function ordersByMessage<Order extends Pick<SemanticOrder, 'id' | 'groupId'>>(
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
