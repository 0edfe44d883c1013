/** A part of an element as it looks on the page. */
export async function elementImage(
  element: HTMLElement,
  part: ImagePart & { readonly width: number },
  scale: number,
): Promise<HTMLCanvasElement> {
  const image = new Image()
  // Not a blob: the canvas could not be read any more.
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(drawing(element, part))}`
  await image.decode()

  const canvas = document.createElement('canvas')
  canvas.width = Math.floor(part.width * scale)
  canvas.height = Math.floor(part.height * scale)
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('图片生成失败')
  pen.fillStyle = '#fff'
  pen.fillRect(0, 0, canvas.width, canvas.height)
  pen.drawImage(image, 0, 0, canvas.width, canvas.height)
  return canvas
}

/** The element with our styles, shifted up to where the part begins. */
function drawing(element: HTMLElement, { width, top, height }: ImagePart & { readonly width: number }): string {
  const body = document.createElement('body')
  const style = document.createElement('style')
  style.textContent = [...Array.from(document.styleSheets).flatMap(rulesOf), rootType()].join('\n')
  body.append(style, element.cloneNode(true))

  const markup = new XMLSerializer().serializeToString(body).replace(NOT_FOR_XML, '')
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 ${top} ${width} ${height}">
    <foreignObject width="${width}" height="${top + height}">${markup}</foreignObject></svg>`
}

/** A rule told as text loses its `font` where variables and a longhand follow; then lines have other heights. */
function rootType(): string {
  const { fontFamily, fontSize, fontWeight, lineHeight } = getComputedStyle(document.documentElement)
  const spacing = Number.parseFloat(lineHeight) / Number.parseFloat(fontSize) || 'normal'
  return `:root { font-family: ${fontFamily}; font-size: ${fontSize}; font-weight: ${fontWeight}; line-height: ${spacing} }`
}

/** A drawing loads nothing, so imported sheets are written out. */
const rulesOf = ({ cssRules }: CSSStyleSheet): readonly string[] =>
  Array.from(cssRules).flatMap((rule) =>
    rule instanceof CSSImportRule ? (rule.styleSheet ? rulesOf(rule.styleSheet) : []) : rule.cssText,
  )

// One of them in a chat text, and nothing is drawn at all.
const NOT_FOR_XML = /(?![\t\n\r])\p{Cc}|\p{Cs}|[\uFFFE\uFFFF]/gu

// Long pictures in parts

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
