/** A stretch of a long picture, in pixels of the page. */
export interface ImagePart {
  readonly top: number
  readonly height: number
}

interface Cut {
  readonly parts: readonly ImagePart[]
  readonly scale: number
}

/** Where a long picture is cut, and how sharp it can be; never through a row whose lower edge is given. */
export function imageParts(
  size: { readonly width: number; readonly height: number },
  rowEdges: readonly number[],
): Cut {
  const { width, height } = size
  let count = 1
  while (count < PREFERRED_PARTS && scaleOf(width, Math.ceil(height / count)) < GOOD_SCALE) count++

  for (; ; count++) {
    const parts = partsAtRows(height, count, rowEdges)
    const scale = scaleOf(width, Math.max(...parts.map((part) => part.height)))
    if (scale >= 1) return { parts, scale }
  }
}

const PREFERRED_PARTS = 3
const GOOD_SCALE = 1.5

// What the drawing surface of a phone and its share sheet accept.
const LONGEST_EDGE = 16_000
const MOST_PIXELS = 12_000_000

const scaleOf = (width: number, height: number): number =>
  Math.min(3, LONGEST_EDGE / height, Math.sqrt(MOST_PIXELS / (width * height)))

function partsAtRows(height: number, count: number, rowEdges: readonly number[]): readonly ImagePart[] {
  const cuts = Array.from({ length: count + 1 }, (_, index) => {
    const ideal = Math.round((height * index) / count)
    return index === 0 || index === count ? ideal : nearestEdge(rowEdges, ideal, height / count / 2)
  })
  return cuts.slice(1).map((end, index) => {
    const top = cuts[index] ?? 0
    return { top, height: end - top }
  })
}

/** An edge further away than half a part belongs to another cut; so the cuts stay in order. */
function nearestEdge(rowEdges: readonly number[], ideal: number, reach: number): number {
  let nearest: number | undefined
  for (const edge of rowEdges) {
    const distance = Math.abs(edge - ideal)
    if (distance < reach - 1 && distance < Math.abs((nearest ?? Number.POSITIVE_INFINITY) - ideal)) nearest = edge
  }
  return nearest ?? ideal
}
