import { plain, type TextPlace, textPlaces } from './editor-text'
import type { EntryScreen, LocationLabel, TextRange } from './entry-state'
import { markSource } from './source-editor'

/** A place shown in the source. */
export function locateSourceRange(screen: EntryScreen, start: number, end: number, label: LocationLabel): void {
  const text = plain(screen)
  const within = (offset: number): number => Math.min(Math.max(offset, 0), text.length)
  const range = { start: within(start), end: within(end) }
  const isShown =
    range.start < range.end &&
    (label === 'pending' ? selectQuestion(screen, text, range) : markPlace(screen, text, { ...range, label }))
  if (!isShown) screen.page.showToast('未找到对应原文')
}

/** What is to be corrected is selected, so that one can type at once; a mark would stand in the way. */
function selectQuestion(screen: EntryScreen, text: string, { start, end }: TextRange): boolean {
  const { source } = screen
  screen.locatedRange = undefined
  markSource(screen, text, false)
  const places = textPlaces(screen)
  const first = places.find((place) => endOf(place) > start)
  const last = places.find((place) => endOf(place) >= end)
  const selection = getSelection()
  if (!first || !last || !selection) return false

  source.focus({ preventScroll: true })
  const [from, to] = [Math.max(0, start - first.start), Math.max(0, end - last.start)]
  selection.setBaseAndExtent(first.node, from, last.node, to)
  requestAnimationFrame(() => {
    const { anchorNode, anchorOffset, focusNode, focusOffset, isCollapsed } = selection
    const isSame = anchorNode === first.node && anchorOffset === from && focusNode === last.node && focusOffset === to
    if (isSame && !isCollapsed) showInSource(screen, selection.getRangeAt(0))
  })
  return true
}

const endOf = ({ node, start }: TextPlace): number => start + node.length

/** All else is only looked at: the keyboard stays down. */
function markPlace(screen: EntryScreen, text: string, range: NonNullable<EntryScreen['locatedRange']>): boolean {
  const { source } = screen
  source.blur()
  screen.locatedRange = range
  markSource(screen, text, false)
  const selection = getSelection()
  if (source.contains(selection?.anchorNode ?? null)) selection?.removeAllRanges()
  requestAnimationFrame(() => {
    const mark = source.querySelector('.mark-located')
    if (mark) showInSource(screen, mark)
  })
  return true
}

function showInSource(screen: EntryScreen, place: Element | Range): void {
  centreIn(screen.sourcePaper, place)
  screen.locatedScrollTop = screen.sourcePaper.scrollTop
}

/** Scrolls until the place stands in the middle, as far as there is anything to scroll. */
export function centreIn(paper: HTMLElement, place: Element | Range): void {
  const { top, height } = place.getBoundingClientRect()
  paper.scrollTop += top - paper.getBoundingClientRect().top - (paper.clientHeight - height) / 2
}
