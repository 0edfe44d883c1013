// Not built yet.
import { drawRows } from '../../ledger/draws/draw-rows'
import { AndroidAutoDrawController } from '../../platform/draws/auto-draw-schedule'
import { type DrawsPort, type Page, pageElement } from '../shell/page-state'
import { startBoardGestures } from './board-gestures'
import { abortRefresh, refreshBoard } from './board-refresh'
import { type DrawsScreen, renderDrawBoard } from './draws-board'

export function startDraws(page: Page): DrawsPort {
  const screen: DrawsScreen = {
    page,
    board: pageElement('drawBoard'),
    rows: [],
    show: () => renderDrawBoard(screen),
  }
  const schedule = AndroidAutoDrawController.create({
    refresh: ({ signal }) => refreshBoard(screen, { automatic: true, signal }),
  })
  startBoardGestures(screen)

  return {
    renderDrawsFromDomain: (rows = drawRows(page.state)) => {
      screen.rows = rows
      screen.show()
    },
    scheduleDrawBoardAutoCollapse: () => {},
    setAutoRefresh: schedule.setEnabled,
    syncVisibility: () => schedule.setVisible(!document.hidden && page.device.visible),
    abortRefresh: () => abortRefresh(screen),
  }
}
