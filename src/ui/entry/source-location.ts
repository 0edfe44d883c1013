import { NO_NAME } from '../../ledger/drafts/continuation-edits'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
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

/**
 * What is to be corrected is selected, so that one can type at once. Where something is missing there is nothing to select:
 * the caret stands where it belongs, beside the marked place.
 */
function selectQuestion(screen: EntryScreen, text: string, question: TextRange): boolean {
  const item = screen.viewState.pending.find((item) => codeOf(item, question))
  const answer = item ? answerPlace(item, question, text) : question
  screen.locatedRange = answer.start === answer.end ? { ...question, label: 'pending' } : undefined
  markSource(screen, text, false)
  const asked = domRange(screen, question)
  const typed = domRange(screen, answer)
  const selection = getSelection()
  if (!asked || !typed || !selection) return false

  screen.source.focus({ preventScroll: true })
  selection.setBaseAndExtent(...edgesOf(typed))
  requestAnimationFrame(() => {
    const now = selection.rangeCount ? edgesOf(selection.getRangeAt(0)) : []
    if (edgesOf(typed).every((edge, index) => edge === now[index])) showInSource(screen, asked)
  })
  return true
}

const codeOf = ({ review }: DraftPendingItem, { start, end }: TextRange): string | undefined =>
  review?.issues?.find(({ sourceRange }) => sourceRange.start === start && sourceRange.end === end)?.code

/**
 * What an answer takes the place of. Where something is missing that is nothing: typed over the 12 of 特码 11.12, an amount
 * would leave a sound order for the 11, and over a whole order its sender or draw would leave nothing to ask about.
 */
export function answerPlace(item: DraftPendingItem, question: TextRange, text: string): TextRange {
  const { start, end } = item
  switch (codeOf(item, question)) {
    case 'missing-amount':
      return { start: end, end }
    case 'invalid-group-size':
      return { start: question.end, end: question.end }
    case 'region-ambiguity':
      return { start, end: start }
    case 'missing-sender': {
      const isLeftOver = text.slice(0, start).endsWith(NO_NAME)
      return isLeftOver ? { start: start - NO_NAME.length, end: start - ':\n'.length } : { start, end: start }
    }
    default:
      return question
  }
}

function domRange(screen: EntryScreen, { start, end }: TextRange): Range | undefined {
  const places = textPlaces(screen)
  const last = places.find((place) => endOf(place) >= end)
  const first = start === end ? last : places.find((place) => endOf(place) > start)
  if (!first || !last) return undefined
  const range = new Range()
  range.setStart(first.node, Math.max(0, start - first.start))
  range.setEnd(last.node, Math.max(0, end - last.start))
  return range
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
