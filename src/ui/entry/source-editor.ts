import { beginsWithSender } from '../../engine/intake/shared-text-cleaner'
import { caretOffset, esc, restoreCaret } from './editor-text'
import type { EntryScreen } from './entry-state'

/** Inserts at the caret; false when the editor did not take it. */
export function insertPlainSourceText(screen: Pick<EntryScreen, 'source' | 'composing'>, text: string): boolean {
  const insertion = insertionOf(screen, text)
  if (screen.composing || !insertion) return false

  const closing = insertion.behind ? '' : closingBreak(insertion.text)
  // As markup it comes in one piece, and can be undone; as text each line would become an element of its own.
  return document.execCommand('insertHTML', false, esc(insertion.text + closing))
}

interface Insertion {
  readonly above: string
  readonly text: string
  readonly behind: string
}

/** A text as it would be inserted, between what stands before and behind the selection. */
export function insertionOf({ source }: Pick<EntryScreen, 'source'>, text: string): Insertion | undefined {
  const selection = getSelection()
  if (!selection?.rangeCount || !source.contains(selection.anchorNode)) return undefined

  const [above, behind] = textAround(source, selection.getRangeAt(0))
  return { above, text: onLinesOfItsOwn(text.replace(/\r\n?/g, '\n'), above, behind), behind }
}

/** What stands before and behind a selection. */
function textAround(source: HTMLElement, selected: Range): readonly [above: string, behind: string] {
  const [above, behind] = [selected.cloneRange(), selected.cloneRange()]
  above.collapse(true)
  above.setStart(source, 0)
  behind.collapse(false)
  behind.setEnd(source, source.childNodes.length)
  return [above.toString(), behind.toString()]
}

/** Within a line the head of a sender would be no head, and the orders below it somebody else's. */
function onLinesOfItsOwn(text: string, above: string, behind: string): string {
  if (!beginsWithSender(text)) return text
  return (/[^\n]$/.test(above) ? '\n' : '') + text + (/^[^\n]/.test(behind) && !text.endsWith('\n') ? '\n' : '')
}

/** The last line break of an editor is never seen, so a text that ends in one needs a second. */
const closingBreak = (text: string): string => (text.endsWith('\n') ? '\n' : '')

/** Draws the text anew, with the mark of the located range. */
export function markSource(screen: Pick<EntryScreen, 'source' | 'locatedRange'>, text: string, keepCaret = true): void {
  const { source } = screen
  const next = source.cloneNode()
  for (const part of markedParts(screen, text)) next.appendChild(part)
  next.normalize()
  if (joined(source).isEqualNode(next)) return

  const write = (): void => {
    source.replaceChildren(...next.childNodes)
    source.before(source) // out and in again: what was done to the old text can't be done again to the new one
  }
  const caret = keepCaret && document.activeElement === source ? caretOffset(screen) : undefined
  if (caret === undefined) write()
  else
    keepingFocus(() => {
      write()
      restoreCaret(screen, caret)
    })
}

function markedParts({ locatedRange }: Pick<EntryScreen, 'locatedRange'>, text: string): readonly Node[] {
  const { start, end } = locatedRange ?? { start: 0, end: 0 }
  const marked = text.slice(start, end)
  if (!marked) return [new Text(text + closingBreak(text))]

  const mark = Object.assign(document.createElement('span'), { className: 'mark-located', title: '已定位原文' })
  mark.textContent = marked
  return [new Text(text.slice(0, start)), mark, new Text(text.slice(end) + closingBreak(text))]
}

/** A copy with the pieces of text joined again that typing has left. */
function joined(source: Node): Node {
  const copy = source.cloneNode(true)
  copy.normalize()
  return copy
}

/** The editor loses the focus and has it back at once. Whoever heard of that would think that the user had left. */
function keepingFocus(rewrite: () => void): void {
  const rewritten = new AbortController()
  for (const type of ['blur', 'focusout', 'focus', 'focusin']) {
    addEventListener(type, (event) => event.stopImmediatePropagation(), { capture: true, signal: rewritten.signal })
  }
  rewrite()
  rewritten.abort()
}

/** The mark goes as soon as the text is edited; its letters stay where they are. */
export function forgetLocatedRange(screen: Pick<EntryScreen, 'source' | 'locatedRange'>): void {
  screen.locatedRange = undefined
  for (const mark of screen.source.querySelectorAll('.mark-located')) {
    mark.removeAttribute('class')
    mark.removeAttribute('title')
  }
}
