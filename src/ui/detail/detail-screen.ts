/*
 * Sets up the detail of a person or several: it builds the one screen object that the panes share,
 * draws the fixed frame into its section and hands the shell a small port to open, leave and close
 * it. The port's methods pass that screen on to the functions that do the work. Its state starts
 * closed, and the frame's titles and panes start empty.
 */
import { html, render } from 'lit-html'
import { sketchIcon } from '../controls/icons'
import type { DetailPort, OpenDetail, Page } from '../shell/page-state'
import { shareDetail } from './detail-images'
import { ensureDetailPane, openOrderDetailSelection } from './detail-opening'
import { releaseDetailWindows } from './detail-orders'
import { closedDetail, type DetailScreen } from './detail-state'
import { closeDetail, detailTabs } from './detail-tabs'
import { startOrderMenu } from './order-menu'
import { settlementEvents } from './settlement-actions'

export function startDetail(page: Page): DetailPort {
  // The functions in here refer to the screen itself. That works because they run only after the
  // assignment is done.
  const screen: DetailScreen = {
    ...closedDetail(page),
    show: () => ensureDetailPane(screen, screen.activeDetailTab),
    // The default tab is looked up at the time of the call, so it is the one open then.
    reopen: (tab = screen.activeDetailTab) => openOrderDetailSelection(screen, screen.activeDetailIds, tab, true),
    // A getter, because settlementEvents needs the finished screen, which does not exist yet while
    // this object is being built.
    get on() {
      return settlementEvents(screen)
    },
  }
  // The frame is drawn before anything else, so that the elements looked up by id are in the page.
  render(frame(screen), page.section('declarantDetail'))
  const closeOrderGroupActions = startOrderMenu(screen)
  // Closes the row windows and stops the resize observer when the page goes away.
  addEventListener('pagehide', () => releaseDetailWindows(screen))

  return {
    openDetail: () => openDetail(screen),
    openOrderDetailSelection: (...selection) => openOrderDetailSelection(screen, ...selection),
    closeOrderGroupActions,
    // Only the epoch moves; the projection and the open people stay as they are.
    leave: () => {
      screen.detailEpoch += 1
    },
    closeDetail: () => closeDetail(screen),
  }
}

/**
 * Null unless there is a projection and its section is on show. The version is the one the
 * projection was made from, which may be older than the workspace now.
 */
function openDetail(screen: DetailScreen): OpenDetail | null {
  const { detailProjection, activeDetailIds, activeDetailTab } = screen
  if (!detailProjection || !screen.page.section('declarantDetail').classList.contains('show')) return null
  return {
    ids: activeDetailIds,
    tab: activeDetailTab,
    version: detailProjection.version,
    hasScopeOfItsOwn: screen.activeDetailExplicitScope,
  }
}

// Drawn once: what changes in it is written by the files that know it.
const frame = (screen: DetailScreen) => html`
  <header class="header">
    <button class="icon" id="closeDeclarantDetail" aria-label="返回" @click=${() => closeDetail(screen)}>${sketchIcon('back')}</button>
    <h2 id="detailTitle"></h2>
  </header>
  <div class="detail-identity">
    <span class="avatar" id="detailAvatar"></span>
    <div>
      <strong id="detailName"></strong>
      <p id="detailNicknames"></p>
      <p id="detailPricing"></p>
    </div>
    <button
      class="icon"
      id="openDeclarantSettings"
      aria-label="申报人设置"
      @click=${() => screen.page.ports.declarants.openDeclarantSettings()}
    >${sketchIcon('more')}</button>
  </div>
  ${detailTabs(screen)}
  <div class="detail-content" id="detailContent">
    <div class="detail-pane" id="detailSettlement"></div>
    <div class="detail-pane" id="detailOrders"></div>
  </div>
  <div class="actions" id="detailShareActions">
    <span id="detailEditHint">长按编辑/删除订单</span>
    <button class="button" id="shareDetailImage" @click=${(event: Event) => shareDetail(screen, event)}>分享表单图片</button>
  </div>
`
