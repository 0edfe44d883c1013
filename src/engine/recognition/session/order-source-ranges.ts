// Not built yet.
import type { CompletedPrimaryRecognition } from '../recognition-records'
import type { SemanticOrder, SemanticOrderClosureTrace } from '../session-records'
import type { LineResolver } from '../source-positions'

/** The orders for good: each with its own piece of the text, and the id that follows from it. */
export function formalOrders(
  result: CompletedPrimaryRecognition,
  sourceText: string,
  lineNumber: LineResolver,
): {
  readonly orders: readonly SemanticOrder[]
  readonly mappingTrace: Omit<SemanticOrderClosureTrace, 'adapterResults'>
} {
  return {
    orders: [],
    mappingTrace: {
      closureIds: [],
      projection: [],
      adapter: [],
      resultClosureIds: [],
      mappingResults: [],
      formalAdapter: [],
    },
  }
}
