// Not built yet.

export interface BarLabelPlan {
  /** Of all labels, clockwise; 0 lies flat. */
  readonly angleDegrees: number
  readonly bandHeight: number
  readonly marginLeft: number
  readonly marginRight: number
  /** How far each label is moved down. */
  readonly offsets: readonly number[]
}

/** Labels that never touch. */
export function planBarAmountLabels(
  width: number,
  labels: readonly { readonly width: number; readonly height: number }[],
  gap: number,
): BarLabelPlan {
  return { angleDegrees: 0, bandHeight: 16, marginLeft: 0, marginRight: 0, offsets: labels.map(() => 0) }
}
