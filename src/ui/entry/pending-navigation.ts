import type { PendingNavigationItem } from '../../engine/orders/wire-records'
import { loadedEngine } from '../../ledger/engine-access/engine'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import { pageElement } from '../shell/page-state'
import { plain } from './editor-text'
import type { EntryScreen } from './entry-state'
import type { SourcePlace } from './recognised-pieces'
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

/** 上一条, 下一条. */
export function stepPending(screen: EntryScreen, delta: -1 | 1): void {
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

/** What a tap in the result leads to. From a question on the way goes on. */
export function showPlace(screen: EntryScreen, { start, end, label, target }: SourcePlace): void {
  if (target !== undefined) {
    moveTo(screen, target)
    revealRecognizedPending(screen, target)
  }
  locateSourceRange(screen, start, end, label)
}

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
