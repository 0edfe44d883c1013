/*
 * Draws the board of the evening's numbers and decides which rows are seen and when it folds.
 * `renderDrawBoard` takes the rows, renders from `DrawsScreen` and places the dividers a frame
 * later; the other functions change that shared state and then have `screen.show()` draw it. Three
 * kinds of timers work on it: for empty rows, for the hint and for folding. Each is cancelled
 * before it is set anew, so that an old one cannot cut a new period short. An empty row is seen
 * only while its time in `missing` runs.
 */
import { html, nothing, render, type TemplateResult } from 'lit-html'
import { currentDraw, type DrawRow, issueText } from '../../ledger/draws/current-draws'
import { currentTimeMs } from '../../ledger/records/clock-and-ids'
import { REGIONS, type Region, shortRegionName } from '../../ledger/records/draw-regions'
import { ballClass } from '../controls/icons'
import type { Page } from '../shell/page-state'
import { saveLocal } from '../shell/saving'
import { settingKey } from '../shell/user-switches'

type Timer = ReturnType<typeof setTimeout>

/** What the board remembers. */
export interface DrawsScreen {
  readonly page: Page
  /** Draws itself in `drawBoard`, above the declarants. */
  readonly board: HTMLElement
  /** The draws that are shown. */
  rows: readonly DrawRow[]
  /** Regions whose empty row stays for a while, so that a draw can be typed there. */
  readonly missing: Map<Region, { readonly untilMs: number; readonly timer: Timer }>
  /**
   * Changed through `setDrawRefreshHint`, which keeps it in step with `hintTimer` and draws the
   * board.
   */
  isHintShown: boolean
  hintTimer: Timer | undefined
  autoCollapseTimer: Timer | undefined
  /** The latest refresh while it runs; only this one may write and speak. */
  refreshing: DrawRefreshOperation | undefined
  /** The row in the editor. Every opening makes a new record, which tells one opening from the next. */
  editingDrawRow: { readonly region: Region } | undefined
  /** Ends a refresh of the evening schedule. */
  interruptSchedule(): void
  /** The button in the header. */
  onRefresh(): void
  /** With the draws that count now. */
  show(): void
}

/**
 * A manual refresh disables the button while it runs. An automatic one marks it busy but leaves it
 * usable, so the user can still ask for himself.
 */
export interface DrawRefreshOperation {
  readonly controller: AbortController
  readonly origin: 'manual' | 'automatic'
}

const MISSING_RETENTION_MS = 30_000
const REFRESH_HINT_MS = 10_000
const AUTO_COLLAPSE_MS = 60_000

export function renderDrawBoard(screen: DrawsScreen, rows: readonly DrawRow[]): void {
  // The rows go in first, because the view and its checks of visibility read them from the screen.
  screen.rows = rows
  // A region with a draw is seen without any retention, so its timer has nothing left to do.
  for (const { region } of rows) clearDrawMissingRetention(screen, region)
  render(boardView(screen), screen.board)
  // The labels can be measured once the new content is in the page; the frame lets rendering
  // finish first.
  requestAnimationFrame(() => placeDividers(screen.board))
}

/** An empty board looks collapsed, whatever the user chose. */
export const isShownCollapsed = (screen: DrawsScreen): boolean =>
  screen.page.switches.drawCollapsed || isBoardEmpty(screen)

/**
 * Counts rows that can be seen, not draws: a region that waits for its numbers keeps the board
 * from being empty.
 */
const isBoardEmpty = (screen: DrawsScreen): boolean => !REGIONS.some((region) => isRowVisible(screen, region))

/**
 * The time is compared as well as the entry looked up, so a row that is due is hidden at the next
 * drawing even if its timer comes late.
 */
const isRowVisible = (screen: DrawsScreen, region: Region): boolean =>
  shownDraw(screen, region) !== undefined || (screen.missing.get(region)?.untilMs ?? 0) > currentTimeMs()

/**
 * Reads what was last rendered, which can lag behind the ledger. Where the ledger itself counts,
 * `currentDraw` is asked instead.
 */
export const shownDraw = ({ rows }: DrawsScreen, region: Region): DrawRow | undefined =>
  rows.find((row) => row.region === region)

function boardView(screen: DrawsScreen): TemplateResult {
  const { refreshing, isHintShown } = screen
  const isCollapsed = isShownCollapsed(screen)
  return html`
    <header class="header">
      <h1>订单</h1>
      <button
        class="word" id="refreshDraws"
        aria-label=${refreshing ? '正在刷新开奖' : '刷新开奖'}
        aria-busy=${refreshing ? 'true' : 'false'}
        data-mutation-busy=${refreshing ? 'true' : nothing}
        ?disabled=${refreshing?.origin === 'manual'}
        @click=${screen.onRefresh}
      >点击开奖</button>
    </header>
    <section class="draw-board" aria-label="开奖号码，上滑折叠，折叠后下滑展开">
      <p class="draw-pull" hidden></p>
      <button
        class="draw-collapsed-bar" aria-label="展开开奖号码"
        ?hidden=${!isCollapsed} @click=${() => expandDrawBoard(screen)}
      >${isBoardEmpty(screen) ? '开奖号码' : '开奖号码已折叠'}</button>
      <div class="draw-rows" ?hidden=${isCollapsed}>
        ${REGIONS.map((region) => drawRow(region, shownDraw(screen, region), isRowVisible(screen, region)))}
      </div>
      <p class="draw-hint" ?hidden=${!isHintShown}>可下拉刷新开奖  长按手动修改</p>
    </section>`
}

/** An empty row that is seen waits for a tap. */
export function drawRow(region: Region, draw: DrawRow | undefined, isVisible: boolean): TemplateResult {
  const name = shortRegionName(region)
  // A row without a draw is a button that can be reached by keyboard; one with a draw is a plain
  // group to be pressed long.
  const isAsking = isVisible && !draw
  return html`
    <div
      class="draw-row" data-region=${region} ?hidden=${!isVisible}
      role=${isAsking ? 'button' : 'group'} tabindex=${isAsking ? '0' : nothing}
      aria-label="${name}${isAsking ? '开奖号码，点击手动输入' : '开奖号码，长按编辑'}"
    >
      <div class="draw-name"><b>${name}</b><span>${draw ? issueText(draw.issue).slice(-3) : '—'}期</span></div>
      ${Array.from({ length: 7 }, (_, place) => drawBall(draw?.balls[place], place === 6))}
    </div>`
}

function drawBall(ball: DrawRow['balls'][number] | undefined, isSpecial: boolean): TemplateResult {
  // Without a ball, or without its attributes, the label reads --/-- and the ball has no colour,
  // so an empty row keeps seven balls and its layout.
  const { numberElement = '--', zodiac2026 = '--', waveColor } = ball?.attributes ?? {}
  return html`
    ${isSpecial ? html`<span class="draw-plus">+</span>` : nothing}
    <div class="draw-ball ${isSpecial ? 'special' : ''} ${waveColor ? ballClass(waveColor) : ''}">
      <svg viewBox="0 0 26.4 26.4" aria-hidden="true"><circle class="draw-ring" cx="13.2" cy="13.2" r="12.2" /></svg>
      <b>${ball?.number ?? '--'}</b>
      <span class="draw-label">${numberElement}/${zodiac2026}</span>
    </div>`
}

/** Lines between the rows, as wide as the labels of their balls. */
function placeDividers(board: HTMLElement): void {
  // Hidden rows are left out, so that "last" below means the last row that is seen.
  const rows = [...board.querySelectorAll<HTMLElement>('.draw-row:not([hidden])')]
  // Everything is measured before anything is written. Setting styles in between would make the
  // browser lay out the page again for the next row.
  const lines = rows.map((row, place) => {
    const labels = [...row.querySelectorAll('.draw-label')].map((label) => label.getBoundingClientRect())
    const left = labels[0]?.left ?? 0
    // From the left edge of the first label to the right edge of the last: 60 and 340 give a line
    // of 280. The last row gets 0, which means no line.
    const width = place < rows.length - 1 ? (labels.at(-1)?.right ?? left) - left : 0
    // The offset is counted from the row: with the row at 12 and the first label at 60 it is 48.
    return { row, left: left - row.getBoundingClientRect().left, width }
  })
  for (const { row, left, width } of lines) {
    row.style.setProperty('--divider-left', `${left}px`)
    row.style.setProperty('--divider-width', `${width}px`)
  }
}

/** The dividers follow the labels, whose width depends on the font. */
export function followLabelSizes({ board }: DrawsScreen): void {
  const place = (): void => {
    requestAnimationFrame(() => placeDividers(board))
  }
  const sizes = new ResizeObserver(place)
  // Observes the elements that exist now, so the board must have been rendered once before. Later
  // renderings use the same templates and keep these elements.
  for (const element of board.querySelectorAll('.draw-board, .draw-label')) sizes.observe(element)
  // A font that arrives late changes the width of the labels, so the lines are placed once more
  // when fonts are ready.
  void document.fonts.ready.then(place)
}

export function setDrawCollapsed(screen: DrawsScreen, value: boolean): void {
  const { page } = screen
  // Must be set before the timer is scheduled below, as scheduling does nothing while the board
  // counts as collapsed.
  page.switches.drawCollapsed = value
  if (value) {
    setDrawRefreshHint(screen, false)
    clearDrawBoardAutoCollapse(screen)
  } else {
    // Without this, a board with no draw would still look collapsed after the tap that opens it.
    armMissingDrawRetention(screen)
    scheduleDrawBoardAutoCollapse(screen)
  }
  void saveLocal(page, settingKey('drawCollapsed'), value ? 'true' : 'false')
  screen.show()
}

export const expandDrawBoard = (screen: DrawsScreen): void => setDrawCollapsed(screen, false)

export function retainMissingDraw(screen: DrawsScreen, region: Region): void {
  // An older timer would delete the new entry: retained at 0 and again at 20 seconds, the row
  // would go at 30 instead of 50.
  clearDrawMissingRetention(screen, region)
  const timer = setTimeout(() => {
    screen.missing.delete(region)
    screen.show()
  }, MISSING_RETENTION_MS)
  // Nothing is drawn here; the row appears when the caller shows the board.
  screen.missing.set(region, { untilMs: currentTimeMs() + MISSING_RETENTION_MS, timer })
}

export function armMissingDrawRetention(screen: DrawsScreen): void {
  for (const region of REGIONS) {
    // Asks the ledger, not the rows on the board, which may not have been refreshed yet.
    if (currentDraw(screen.page.state, region)) clearDrawMissingRetention(screen, region)
    else retainMissingDraw(screen, region)
  }
}

export function clearDrawMissingRetention({ missing }: DrawsScreen, region: Region): void {
  // A region without an entry is fine: clearing an undefined timer does nothing.
  clearTimeout(missing.get(region)?.timer)
  missing.delete(region)
}

/** A board without a draw stays open. */
export function scheduleDrawBoardAutoCollapse(screen: DrawsScreen): void {
  // Comes before the checks, so that a call with the switch turned off also ends a minute that is
  // already running.
  clearDrawBoardAutoCollapse(screen)
  const { state, switches } = screen.page
  if (!switches.drawAutoCollapseEnabled || switches.drawCollapsed) return
  if (!REGIONS.some((region) => currentDraw(state, region))) return
  // Goes the same way as folding by hand, so the collapsed state is stored and the hint is hidden
  // too.
  screen.autoCollapseTimer = setTimeout(() => setDrawCollapsed(screen, true), AUTO_COLLAPSE_MS)
}

function clearDrawBoardAutoCollapse(screen: DrawsScreen): void {
  clearTimeout(screen.autoCollapseTimer)
}

export function setDrawRefreshHint(screen: DrawsScreen, visible: boolean): void {
  // Showing the hint again starts its ten seconds afresh; hiding it early leaves no timer behind.
  clearTimeout(screen.hintTimer)
  screen.isHintShown = visible
  if (visible) screen.hintTimer = setTimeout(() => setDrawRefreshHint(screen, false), REFRESH_HINT_MS)
  screen.show()
}
