// Not built yet.
import type { SemanticOrder } from '../../recognition/session-records'
import type { OrderPresentationRow } from '../wire-records'
import type { OrderPresentationDependencies, PresentationLine } from './order-text'

/** Orders by sender's message, and those that share a prefix or a price in one row. */

export interface PresentationOrderGroup {
  readonly id: string
  readonly nickname: string
  readonly region: string
  readonly orders: readonly SemanticOrder[]
}

export function groupOrdersForPresentation(orders: readonly SemanticOrder[]): readonly PresentationOrderGroup[] {
  return []
}

export function formatRecognizedOrderGroupLines(
  orders: readonly SemanticOrder[],
  dependencies: OrderPresentationDependencies,
): readonly PresentationLine[] {
  return []
}

export function compactRows(
  orders: readonly SemanticOrder[],
  lines: readonly PresentationLine[],
  dependencies: OrderPresentationDependencies,
): readonly OrderPresentationRow[] {
  return []
}
