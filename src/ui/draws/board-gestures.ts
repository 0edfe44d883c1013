/*
 * Turns pointer and key events on the draw board into four actions: refresh, unfold, fold and edit
 * a row. One gesture record lives from pointerdown to release, and its distance decides what
 * happens at the end. Holding a row is timed separately by pressAndHold, so the two must call each
 * other off: a pull cancels the hold, and an opened editor ends the pull.
 */
import { isRegion } from '../../ledger/records/draw-regions'
import { pressAndHold } from '../controls/press-and-hold'
import { refreshBoard } from './board-refresh'
import { openDrawEditor } from './draw-editor'
import { type DrawsScreen, expandDrawBoard, isShownCollapsed, setDrawCollapsed, shownDraw } from './draws-board'

/**
 * One press on the board. wasCollapsed is kept from the start because the same pull means unfold
 * on a folded board and refresh on an open one.
 */
interface DrawGesture {
  readonly pointerId: number
  readonly startY: number
  readonly wasCollapsed: boolean
  lastY: number
  /** The board has the pointer for itself as soon as it has moved. */
  captured: boolean
}

const HOLD_MS = 550
const VIBRATION_MS = 20
/**
 * Up to 7 px still count as a press that stands still, so a slightly trembling finger can tap or
 * hold.
 */
const MOVED_PX = 7
const PULL_PX = 54
const SWIPE_UP_PX = -36

/** Pull, swipe, hold. */
export function startBoardGestures(screen: DrawsScreen): void {
  const board = boardPart(screen, '.draw-board')
  const indicator = boardPart(screen, '.draw-pull')
  let gesture: DrawGesture | undefined

  // Also called when no gesture runs; it puts the indicator back to its resting place and text.
  const endGesture = (): void => {
    gesture = undefined
    indicator.hidden = true
    showPull(indicator, 0, isShownCollapsed(screen))
  }
  const press = startRowPresses(screen, board, endGesture)

  board.addEventListener('pointerdown', ({ button, pointerId, clientY }) => {
    if (button !== 0) return
    const wasCollapsed = isShownCollapsed(screen)
    gesture = { pointerId, startY: clientY, lastY: clientY, captured: false, wasCollapsed }
  })
  board.addEventListener('pointermove', ({ pointerId, clientY, buttons }) => {
    // A second finger has another pointerId and must not move or end the first one's pull.
    if (gesture?.pointerId !== pointerId) return
    if (buttons === 0) {
      endGesture() // a mouse was released elsewhere
      return
    }
    gesture.lastY = clientY
    const pull = clientY - gesture.startY
    if (Math.abs(pull) > MOVED_PX && !gesture.captured) {
      gesture.captured = true
      // Cancelled first, or the hold would open the editor in the middle of a pull. With the
      // capture the board gets the moves and the release even when the pointer has left it.
      press.cancel()
      board.setPointerCapture(pointerId)
    }
    indicator.hidden = pull <= 0
    if (pull > 0) showPull(indicator, pull, isShownCollapsed(screen))
  })
  board.addEventListener('pointerup', ({ pointerId }) => {
    if (gesture?.pointerId !== pointerId) return
    const { startY, lastY, wasCollapsed } = gesture
    // Acts before the gesture is ended, so that the indicator is reset with the text for the new
    // state of the board.
    finishPull(screen, lastY - startY, wasCollapsed)
    endGesture()
  })
  board.addEventListener('pointercancel', endGesture)
  endGesture()
}

function finishPull(screen: DrawsScreen, pull: number, wasCollapsed: boolean): void {
  if (pull >= PULL_PX) {
    expandDrawBoard(screen)
    // Not awaited: refreshBoard tells the user about failed fetches itself.
    if (!wasCollapsed) void refreshBoard(screen)
  } else if (pull <= SWIPE_UP_PX && !isShownCollapsed(screen)) {
    setDrawCollapsed(screen, true)
    screen.page.showToast('开奖栏已折叠')
  }
}

function showPull(indicator: HTMLElement, pull: number, isCollapsed: boolean): void {
  const isReady = pull >= PULL_PX
  // Follows the pointer at 0.7 of its way, from 30 px above its place: a pull of 54 gives 37.8 −
  // 30 = 7.8 px, and from about 103 on it stays at 42.
  indicator.style.transform = `translateY(${Math.max(-24, Math.min(72, pull * 0.7)) - 30}px)`
  indicator.classList.toggle('ready', isReady)
  indicator.textContent = `${isReady ? '松开' : '下拉'}${isCollapsed ? '展开' : '刷新'}`
}

/** Any row opens the editor when it is held, an empty one at a tap. */
function startRowPresses(screen: DrawsScreen, board: HTMLElement, endGesture: () => void): { cancel(): void } {
  const open = (row: HTMLElement, onlyEmpty: boolean): void => {
    const region = row.getAttribute('data-region')
    // A tap or key on a row that has a draw does nothing; only a hold changes existing numbers.
    if (!isRegion(region) || (onlyEmpty && shownDraw(screen, region))) return
    // After a hold the finger is still down. Without a gesture its later moves and release are
    // ignored and cannot refresh or fold the board behind the editor.
    endGesture()
    openDrawEditor(screen, region)
  }
  board.addEventListener('keydown', (event) => {
    const row = event.target instanceof HTMLElement && event.target.closest<HTMLElement>('.draw-row')
    if (!row || !(event.key === 'Enter' || event.key === ' ')) return
    event.preventDefault() // or the key would be typed into the editor
    open(row, true)
  })
  return pressAndHold(board, {
    rows: '.draw-row',
    delayMs: HOLD_MS,
    onTap: (row) => open(row, true),
    onHold(row) {
      open(row, false)
      navigator.vibrate?.(VIBRATION_MS)
    },
  })
}

function boardPart({ board }: DrawsScreen, selector: string): HTMLElement {
  const part = board.querySelector<HTMLElement>(selector)
  if (!part) throw new Error(`The board has no ${selector}`)
  return part
}
