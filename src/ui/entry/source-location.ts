import { plain, restoreCaret, type TextPlace, textPlaces } from './editor-text'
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
  const question = new Range()
  question.setStart(first.node, Math.max(0, start - first.start))
  question.setEnd(last.node, Math.max(0, end - last.start))
  const amountPlace = missingAmountPlace(screen, { start, end })
  if (amountPlace === undefined) selection.setBaseAndExtent(...edgesOf(question))
  else restoreCaret(screen, amountPlace)

  const placed = edgesOf(selection.getRangeAt(0))
  requestAnimationFrame(() => {
    const now = selection.rangeCount ? edgesOf(selection.getRangeAt(0)) : []
    if (placed.every((edge, index) => edge === now[index])) showInSource(screen, question)
  })
  return true
}

/** Behind 特码 11.12 without an amount. Typed over the 12, an amount would leave a sound order for the 11. */
function missingAmountPlace({ viewState }: EntryScreen, { start, end }: TextRange): number | undefined {
  const question = viewState.pending.find(({ review }) =>
    review?.issues?.some(
      ({ code, sourceRange }) => code === 'missing-amount' && sourceRange.start === start && sourceRange.end === end,
    ),
  )
  return question?.end
}

const edgesOf = ({ startContainer, startOffset, endContainer, endOffset }: Range) =>
  [startContainer, startOffset, endContainer, endOffset] as const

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
