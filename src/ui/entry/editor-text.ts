import type { EntryScreen } from './entry-state'

/** A text node of the editor, and where it begins in the plain text. */
export interface TextPlace {
  readonly node: Text
  readonly start: number
}

/** The editor's text; every offset of the system counts in it. */
export function plain({ source }: Pick<EntryScreen, 'source'>): string {
  const isOnlyText = !source.firstElementChild // nearly always, and much the fastest to read
  const text = isOnlyText ? source.textContent : readEditor(source).text
  return text.endsWith('\n') ? text.slice(0, -1) : text
}

/** The editor's text nodes in order, to find an offset of the plain text on the screen. */
export const textPlaces = ({ source }: Pick<EntryScreen, 'source'>): readonly TextPlace[] => readEditor(source).places

function readEditor(source: HTMLElement): { readonly text: string; readonly places: readonly TextPlace[] } {
  const places: TextPlace[] = []
  let text = ''
  const breakLine = (): void => {
    if (!text.endsWith('\n')) text += '\n'
  }
  const read = (node: Node): void => {
    if (node instanceof Text) {
      places.push({ node, start: text.length })
      text += node.data
      return
    }
    if (node instanceof HTMLBRElement) text += '\n'
    const isBlock = node instanceof HTMLDivElement || node instanceof HTMLParagraphElement
    if (isBlock && text) breakLine()
    node.childNodes.forEach(read)
    if (isBlock) breakLine()
  }
  source.childNodes.forEach(read)
  return { text, places }
}

/** The text as markup that shows it. */
export function esc(value: unknown): string {
  return String(value ?? '').replace(/[&<>"']/g, (sign) => ENTITIES.get(sign) ?? sign)
}

const ENTITIES = new Map([
  ['&', '&amp;'],
  ['<', '&lt;'],
  ['>', '&gt;'],
  ['"', '&quot;'],
  ["'", '&#39;'],
])

/** Nothing when the selection lies elsewhere. */
export function caretOffset(screen: Pick<EntryScreen, 'source'>): number | undefined {
  const { anchorNode = null, anchorOffset = 0 } = getSelection() ?? {}
  if (!anchorNode || !screen.source.contains(anchorNode)) return undefined

  const places = textPlaces(screen)
  const own = places.find(({ node }) => node === anchorNode)
  if (own) return own.start + anchorOffset

  const caret = new Range()
  caret.setStart(anchorNode, anchorOffset)
  return places.find(({ node }) => caret.comparePoint(node, 0) > 0)?.start ?? plain(screen).length
}

/** In an editor that has not got the focus this gives it the focus. */
export function restoreCaret(screen: Pick<EntryScreen, 'source'>, offset: number): void {
  const { source } = screen
  const place = textPlaces(screen).find(({ node, start }) => start + node.length >= offset)
  if (place) getSelection()?.collapse(place.node, Math.max(0, offset - place.start))
  else getSelection()?.collapse(source, source.childNodes.length)
}
