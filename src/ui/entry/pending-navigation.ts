import type { PendingNavigationItem } from '../../engine/orders/wire-records'
import { loadedEngine } from '../../ledger/engine-access/engine'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import { pageElement } from '../shell/page-state'
import { selectComparison } from './comparison-numbers'
import { plain } from './editor-text'
import type { EntryScreen, LocationLabel } from './entry-state'
import { centreIn, locateSourceRange } from './source-location'

/** The way from question to question; an item can ask several. */
export function pendingNavigationTargets(screen: EntryScreen): readonly PendingNavigationItem[] {
  const { sourceRevision: revision, pendingWay: last } = screen
  const { pending } = screen.viewState
  if (!pending.length) return []

  if (last?.pending === pending && last.revision === revision) return last.targets

  const found = loadedEngine().pendingNavigationItems(plain(screen), pending)
  const targets = found.every(isPlaced) ? found : found.map((target, index) => placedByItem(target, index, pending))
  screen.pendingWay = { pending, revision, targets }
  return targets
}

const isPlaced = ({ pendingIndex, issueIndex, start, end }: PendingNavigationItem): boolean =>
  [pendingIndex, issueIndex, start, end].every(Number.isInteger)

function placedByItem(
  target: PendingNavigationItem,
  pendingIndex: number,
  pending: readonly DraftPendingItem[],
): PendingNavigationItem {
  const item = pending[pendingIndex]
  const { start = 0, end = 0 } = item?.presentation?.issueRange ?? item ?? {}
  return { ...target, pendingIndex, issueIndex: 0, start, end }
}

export function syncPendingNavigationState(screen: EntryScreen): void {
  const { pendingCursor, viewState } = screen
  const { length } = pendingNavigationTargets(screen)
  setDisabled('previousPending', !length || pendingCursor <= 0)
  setDisabled('nextPending', !length || pendingCursor >= length - 1)
  const count = pageElement('pendingCount')
  count.textContent = `待确认 ${viewState.pending.length} 笔`
  count.hidden = !length
}

function setDisabled(id: string, isDisabled: boolean): void {
  const button = pageElement(id)
  button.toggleAttribute('disabled', isDisabled)
  button.setAttribute('aria-disabled', String(isDisabled))
}

/** 上一条, 下一条, and every tap on a place in the result. */
export function startPendingNavigation(screen: EntryScreen): void {
  pageElement('previousPending').addEventListener('click', () => stepPending(screen, -1))
  pageElement('nextPending').addEventListener('click', () => stepPending(screen, 1))
  screen.recognized.addEventListener('click', ({ target }) => {
    if (target instanceof Element) followTap(screen, target)
  })
}

function stepPending(screen: EntryScreen, delta: -1 | 1): void {
  const next = screen.pendingCursor + delta
  const target = pendingNavigationTargets(screen)[next]
  if (!target) {
    syncPendingNavigationState(screen)
    return
  }
  moveTo(screen, next)
  locateSourceRange(screen, target.start, target.end, 'pending')
  revealRecognizedPending(screen, next)
}

function moveTo(screen: EntryScreen, index: number): void {
  screen.pendingCursor = index
  screen.pendingAnchor = pendingNavigationTargets(screen)[index]
  syncPendingNavigationState(screen)
}

function followTap(screen: EntryScreen, tapped: Element): void {
  const capsule = tapped.closest('.comparison-capsule')
  if (capsule) {
    selectComparison(screen, Number(capsule.getAttribute('data-number')))
    return
  }
  const place = tapped.closest<HTMLElement>('.place') ?? snippetAround(tapped)
  if (!place) return

  const { start, end, target, location } = place.dataset
  if (target !== undefined) {
    moveTo(screen, Number(target))
    revealRecognizedPending(screen, Number(target))
  }
  locateSourceRange(screen, Number(start), Number(end), isLocationLabel(location) ? location : 'order')
}

/** The empty space of a question leads to its text, but not what has a purpose of its own. */
function snippetAround(tapped: Element): HTMLElement | null {
  if (tapped.closest('button, .attachment-editor')) return null
  return tapped.closest('.pending-row')?.querySelector<HTMLElement>('.place') ?? null
}

const isLocationLabel = (location: string | undefined): location is LocationLabel =>
  location === 'pending' || location === 'order' || location === 'nickname'

function revealRecognizedPending(screen: EntryScreen, index: number): void {
  const { recognized, recognizedPaper } = screen
  const pendingIndex = pendingNavigationTargets(screen)[index]?.pendingIndex
  const rows = [...recognized.querySelectorAll('.pending-row')]
  const row = rows.find((one) => one.getAttribute('data-pending-index') === String(pendingIndex))
  if (!row) return

  requestAnimationFrame(() => {
    if (screen.pendingCursor !== index || !recognized.contains(row)) return
    const [shown, paper] = [row.getBoundingClientRect(), recognizedPaper.getBoundingClientRect()]
    if (shown.top < paper.top || shown.bottom > paper.bottom) centreIn(recognizedPaper, row)
  })
}
