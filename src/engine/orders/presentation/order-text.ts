// Not built yet.
import type { SemanticOrder } from '../../recognition/session-records'

/** One order in words. */

/** What the texts need to know of numbers and plays. */
export interface OrderPresentationDependencies {
  readonly zodiacText: string
  readonly displayPlayName: (betType: string) => string
  readonly formatAmount: (value: number | null) => string
  readonly numbersForZodiac: (zodiac: string) => readonly string[]
  readonly zodiacsForAttribute: (attribute: string) => readonly string[] | null
  readonly defaultPricingBasis: (betType: string) => string | null
}

export interface PresentationLine {
  readonly displayText: string
  readonly canonicalText: string
  /** Null when the line before has the same one. */
  readonly prefixText: string | null
  readonly bodyText: string
}

export interface OrderBodyParts {
  readonly mode: 'per-selection' | 'per-group' | 'total'
  readonly formattedAmount: string
  readonly compactBody: string
  readonly pricing: string
  readonly body: string
}

export function findOriginalAmountMarker(text: string): string {
  return ''
}

export function formatSourceAmount(value: number | null): string {
  return value === null || !Number.isFinite(value) ? '待确认' : String(value)
}

export function orderBodyParts(order: SemanticOrder, dependencies: OrderPresentationDependencies): OrderBodyParts {
  return { mode: 'total', formattedAmount: '', compactBody: '', pricing: '', body: '' }
}

export function formatRecognizedOrderLine(
  order: SemanticOrder,
  dependencies: OrderPresentationDependencies,
): PresentationLine {
  return { displayText: '', canonicalText: '', prefixText: '', bodyText: '' }
}

/** The play in a prefix: 特码单数 shows 特码. */
export function recognizedOrderDisplayPlayName(betType: string): string {
  return betType
}

/** The words of the screen for those of the order. */
export function formatRecognizedOrderDisplayText(text: string, betType: string): string {
  return text
}
