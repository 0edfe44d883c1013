// Not built yet.

import type { SemanticClosureItem } from '../../readings/audit/post-closure-audit'
import type { CompletedPrimaryRecognition } from '../recognition-records'
import type { SemanticOrder } from '../session-records'

/** Business items to orders, with the places of their clauses and ids for the time being. */

export const SEMANTIC_FORMAL_ORDER_MAPPING_VERSION = 'semantic-formal-order-mapping-v15'

export interface SemanticOrderMappingTrace {
  readonly closureIds: readonly string[]
  readonly projection: readonly SemanticClosureItem[]
  readonly adapter: readonly (SemanticClosureItem & {
    readonly resultClosureId: string
    readonly mappedOrderId: string
  })[]
  readonly resultClosureIds: readonly string[]
  readonly mappingResults: readonly (SemanticClosureItem & { readonly mappedOrderId: string })[]
}

export function mapSemanticFormalOrdersWithTrace(
  result: CompletedPrimaryRecognition,
  sourceText: string,
): { readonly orders: readonly SemanticOrder[]; readonly trace: SemanticOrderMappingTrace } {
  return {
    orders: [],
    trace: { closureIds: [], projection: [], adapter: [], resultClosureIds: [], mappingResults: [] },
  }
}

/** What an order says, without its sender and place. */
export function semanticCoreOrderBusinessSignature(order: SemanticOrder): string {
  return ''
}
