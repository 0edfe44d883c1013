/** 12/50: a number with the amount that is played on it. Offsets are those of the text that was searched. */
export interface NumberAmountPairCandidate {
  /** The stretch that the pair claims. */
  readonly start: number
  readonly end: number
  readonly selectionStart: number
  readonly selectionEnd: number
  readonly markerStart: number
  readonly markerEnd: number
  readonly amountStart: number
  readonly amountEnd: number
  readonly amountRaw: string
  /** The money unit behind the amount: all three or none. */
  readonly unitStart?: number
  readonly unitEnd?: number
  readonly unitRaw?: string
  readonly relationDirection?: 'left-content-right-amount'
  /** Absent where the connector itself proves the pair. A weak pair may also be read the other way round. */
  readonly relationConfidence?: 'structural' | 'weak'
}

/** Two finders that answer the same key have found the same pair. */
export const pairId = ({ markerStart, amountStart }: NumberAmountPairCandidate): string =>
  `${markerStart}:${amountStart}`
