/*
 * Sets up the draw board for a page and returns the port through which the rest of the app reaches
 * it. It ties together one `DrawsScreen`, the automatic schedule, the gestures and the browser's
 * page events. Automatic and manual refreshes both go through `refreshBoard` with that same
 * screen, and `show` reads the current rows from the ledger at the time of drawing.
 */
import { currentDrawRows } from '../../ledger/draws/current-draws'
import { AndroidAutoDrawController } from '../../platform/draws/auto-draw-schedule'
import { type DrawsPort, type Page, pageElement } from '../shell/page-state'
import { startBoardGestures } from './board-gestures'
import { abortRefresh, refreshBoard } from './board-refresh'
import { type DrawsScreen, followLabelSizes, renderDrawBoard, scheduleDrawBoardAutoCollapse } from './draws-board'

export function startDraws(page: Page): DrawsPort {
  const schedule = AndroidAutoDrawController.create({
    // `screen` is declared further down, because it needs `schedule.interrupt`. This works as long
    // as the callback is not run before `screen` exists.
    refresh: ({ signal }) => refreshBoard(screen, { automatic: true, signal }),
  })
  const screen: DrawsScreen = {
    page,
    board: pageElement('drawBoard'),
    rows: [],
    missing: new Map(),
    isHintShown: false,
    hintTimer: undefined,
    autoCollapseTimer: undefined,
    refreshing: undefined,
    editingDrawRow: undefined,
    interruptSchedule: schedule.interrupt,
    onRefresh: () => void refreshBoard(screen),
    show: () => renderDrawBoard(screen, currentDrawRows(page.state)),
  }
  // Has to come before the label sizes are followed, since the observer needs elements that are
  // already in the page.
  screen.show()
  followLabelSizes(screen)
  startBoardGestures(screen)

  const syncVisibility = (): void => {
    // Both must agree: the document can count as visible while the device says that the app is
    // not.
    schedule.setVisible(!document.hidden && page.device.visible)
    screen.show() // a new evening may have begun while nobody looked
  }
  document.addEventListener('visibilitychange', syncVisibility)
  addEventListener('pageshow', syncVisibility)
  // The schedule stops first, then the refresh that is under way is aborted. `pageshow` takes up
  // the schedule again if the page comes back.
  addEventListener('pagehide', () => {
    schedule.setVisible(false)
    abortRefresh(screen)
  })

  return {
    // A caller that already has the rows can hand them over; otherwise they are read at each call.
    renderDrawsFromDomain: (rows = currentDrawRows(page.state)) => renderDrawBoard(screen, rows),
    scheduleDrawBoardAutoCollapse: () => scheduleDrawBoardAutoCollapse(screen),
    setAutoRefresh: schedule.setEnabled,
    syncVisibility,
    abortRefresh: () => abortRefresh(screen),
  }
}
