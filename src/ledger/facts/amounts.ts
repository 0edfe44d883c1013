/** An amount as people read it, free of what binary fractions add: 0.1 + 0.2 is 0.3. */
export function amountText(value: unknown): string {
  const amount = Number(Number(value).toPrecision(15))
  return Number.isFinite(amount) ? String(amount) : '—'
}

/** To a whole number, halves upwards, also below zero. */
export function roundHalfUp(value: number): number {
  return Math.floor(value + 0.5)
}

/** Halves go up. 15 at 4.1 are 61.5 and so 62, though as a binary fraction it is a little less. */
export const wholeYuan = (amount: number): number => roundHalfUp(Number(amount.toPrecision(15)))

/** Equal but for what binary fractions add. */
export function sameAmount(left: number, right: number): boolean {
  return Math.abs(left - right) <= 16 * Number.EPSILON * Math.max(1, Math.abs(left), Math.abs(right))
}

/** Null for a blank text, not a number for what cannot be read as one. */
export function typedNumber(text: string): number | null {
  const typed = text.trim()
  if (!typed) return null
  return /^[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?$/i.test(typed) ? Number(typed) : Number.NaN
}
