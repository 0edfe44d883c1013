// Not built yet.

import type { PastedRange } from '../../engine/language/source-text'
import type { FormalOrder, OrderPresentation, OrderPresentationGroup } from '../../engine/orders/wire-records'

/** Carries a stretch of the text that the engine read back into the text that the user gave. */
export type RangeMap = (start: number, end: number) => PastedRange

/** Display texts of message groups, kept from one recognition to the next. */
export interface PresentationCache {
  /** By display key; at most 4096, the oldest goes first. */
  readonly groups: Map<string, DisplayPattern>
  shell?: Omit<OrderPresentation, 'groups'> | undefined
}

/** The texts of one group, without ids and places. */
export interface DisplayPattern {
  readonly rows: readonly {
    readonly prefix: string
    readonly body: string
    readonly segments: readonly {
      readonly body: string
      readonly sharedPricing: string | null
      readonly items: readonly {
        readonly prefix: string | null
        readonly body: string
        readonly compactBody: string
        readonly displayText?: string
      }[]
    }[]
  }[]
}

/** What decides how a group reads. */
export function displayKey(group: OrderPresentationGroup, orders: readonly FormalOrder[]): string {
  return ''
}

export function displayPattern(group: OrderPresentationGroup): DisplayPattern {
  return { rows: [] }
}

/** The group with the texts of a pattern and its places in the user's text; nothing when the two do not fit. */
export function laidOver(
  group: OrderPresentationGroup,
  pattern: DisplayPattern,
  mapRange: RangeMap,
): OrderPresentationGroup | undefined {
  return undefined
}

export function retainPattern(cache: PresentationCache, key: string, pattern: DisplayPattern): void {}
