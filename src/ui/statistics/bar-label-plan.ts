interface BarLabelPlan {
  /** Of all labels, clockwise; 0 lies flat. */
  readonly angleDegrees: number
  readonly bandHeight: number
  readonly marginLeft: number
  readonly marginRight: number
  /** How far each label is moved down. */
  readonly offsets: readonly number[]
}

interface LabelSize {
  readonly width: number
  readonly height: number
}

const FLAT_BAND_PX = 16
const CLEARANCE_PX = 4
const STEEPEST = 88
const ANGLES = [45, 60, 75, 80, 85, STEEPEST]

/** Labels that never touch: flat where they fit, else tilted as little as will do, at worst one below the other. */
export function planBarAmountLabels(width: number, labels: readonly LabelSize[], gap: number): BarLabelPlan {
  const offsets = labels.map(() => 0)
  const tallest = Math.max(0, ...labels.map(({ height }) => height))
  const cell = (width - gap * (labels.length - 1)) / labels.length
  if (labels.every((label) => label.width <= cell)) {
    const bandHeight = Math.max(FLAT_BAND_PX, inSteps(tallest))
    return { angleDegrees: 0, bandHeight, marginLeft: 0, marginRight: 0, offsets }
  }

  for (const angle of ANGLES) {
    const { isClear, plan } = tiltedPlan(angle, width, labels, gap, tallest)
    if (isClear) return { ...plan, offsets }
  }
  const { plan } = tiltedPlan(STEEPEST, width, labels, gap, tallest)
  return {
    ...plan,
    bandHeight: plan.bandHeight * labels.length,
    offsets: labels.map((_, index) => index * plan.bandHeight),
  }
}

const inSteps = (height: number): number => Math.ceil(height / 4) * 4

/** Each label hangs by its top left corner from the centre of its column; margins keep the outer ones inside. */
function tiltedPlan(
  angleDegrees: number,
  width: number,
  labels: readonly LabelSize[],
  gap: number,
  tallest: number,
): { readonly isClear: boolean; readonly plan: Omit<BarLabelPlan, 'offsets'> } {
  const sin = Math.sin((angleDegrees * Math.PI) / 180)
  const cos = Math.cos((angleDegrees * Math.PI) / 180)
  let marginLeft = 0
  let marginRight = 0
  let column = 0
  // A wider margin makes the columns narrower, which moves the labels again.
  for (let round = 0; round < 32; round++) {
    column = (width - marginLeft - marginRight - gap * (labels.length - 1)) / labels.length
    const first = marginLeft + column / 2
    const leftmost = first - tallest * sin
    const rightmost = Math.max(...labels.map((label, index) => first + index * (column + gap) + label.width * cos))
    if (leftmost >= 0 && rightmost <= width) break
    marginLeft += Math.ceil(Math.max(0, -leftmost))
    marginRight += Math.ceil(Math.max(0, rightmost - width))
  }

  const bandHeight = inSteps(CLEARANCE_PX + Math.max(...labels.map((label) => label.width * sin + label.height * cos)))
  const isClear = column > 0 && (labels.length === 1 || (column + gap) * sin >= tallest + CLEARANCE_PX)
  return { isClear, plan: { angleDegrees, bandHeight, marginLeft, marginRight } }
}
