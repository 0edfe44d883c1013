// Not built yet.

import type { SourceRange } from '../../language/source-text'
import type { AmountSurface } from './local-price-ranges'

/** A complete order on tails: its digits, its play and its one amount. */
export interface TailShape {
  readonly kind: 'ping' | 'linked'
  readonly relationRange: SourceRange
  /** The word for 平尾, where it stands close to its tails. */
  readonly gameplayRange?: SourceRange
  /** One digit each. */
  readonly selectionRanges: readonly SourceRange[]
  /** The one 尾 behind the digits. */
  readonly selectionSuffixRange?: SourceRange
  /** Or the 尾 behind each of them. */
  readonly selectionSuffixRanges?: readonly SourceRange[]
  readonly amountRange: AmountSurface
  readonly unitRange?: AmountSurface
}

/** Every such order of a text, in text order. */
export function exactTailEvidence(text: string): readonly TailShape[] {
  return []
}

/** 平3尾各10. */
export function compactPingTailEvidence(text: string): TailShape | undefined {
  return undefined
}

export function localExactTailEvidence(text: string): TailShape | undefined {
  return undefined
}
