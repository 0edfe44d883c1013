import type { ImagePart } from './image-parts'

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
