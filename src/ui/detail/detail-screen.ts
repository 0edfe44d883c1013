import { html, render } from 'lit-html'
import { sketchIcon } from '../controls/icons'
import { startImageSharing } from '../images/image-sharing'
import type { DetailPort, OpenDetail, Page } from '../shell/page-state'
import { startDetailImages } from './detail-images'
import { ensureDetailPane, openOrderDetailSelection, renderDeclarantIntro } from './detail-opening'
import { closedDetail, type DetailScreen } from './detail-state'
import { closeDetail, startDetailTabs } from './detail-tabs'
import { startOrderDeletion } from './order-deletion'
import { startOrderEditor } from './order-editor'
import { closeOrderGroupActions, startOrderMenu } from './order-menu'
import { startSettlementActions } from './settlement-actions'

/** All that listens on the declarant detail. */
const LISTENERS: readonly ((screen: DetailScreen) => void)[] = [
  startDetailTabs,
  startSettlementActions,
  startDetailImages,
  ({ page }) => startImageSharing(page),
  startOrderMenu,
  startOrderEditor,
  startOrderDeletion,
]

export function startDetail(page: Page): DetailPort {
  render(frame(), page.section('declarantDetail'))
  const screen: DetailScreen = closedDetail(page, {
    show: () => ensureDetailPane(screen, screen.activeDetailTab),
    reopen: (tab = screen.activeDetailTab) => openOrderDetailSelection(screen, screen.activeDetailIds, tab, true),
  })
  for (const start of LISTENERS) start(screen)

  return {
    openDetail: () => openDetail(screen),
    openOrderDetailSelection: (...selection) => openOrderDetailSelection(screen, ...selection),
    renderDeclarantIntro: (person) => renderDeclarantIntro(screen, person),
    closeOrderGroupActions: () => closeOrderGroupActions(screen),
    leave: () => {
      screen.detailEpoch += 1
    },
    forgetAfterClear: () => closeDetail(screen),
  }
}

function openDetail(screen: DetailScreen): OpenDetail | null {
  const { detailProjection, activeDetailIds, activeDetailPeople, activeDetailTab, detailEpoch } = screen
  if (!detailProjection || !screen.page.section('declarantDetail').classList.contains('show')) return null
  return {
    ids: activeDetailIds,
    tab: activeDetailTab,
    version: detailProjection.version,
    epoch: detailEpoch,
    people: activeDetailPeople,
    hasScopeOfItsOwn: screen.activeDetailExplicitScope,
  }
}

// Drawn once: what changes in it is written by the files that know it.
const frame = () => html`
  <header class="header">
    <button class="icon" id="closeDeclarantDetail" aria-label="返回">${sketchIcon('back')}</button>
    <h2 id="detailTitle"></h2>
  </header>
  <div class="detail-identity">
    <span class="avatar" id="detailAvatar"></span>
    <div>
      <strong id="detailName"></strong>
      <p id="detailNicknames"></p>
      <p id="detailPricing"></p>
    </div>
    <button class="icon" id="openDeclarantSettings" aria-label="申报人设置">${sketchIcon('more')}</button>
  </div>
  <div class="tabs" role="tablist">
    <button role="tab" data-detail-tab="settlement">订单兑奖</button>
    <button role="tab" data-detail-tab="orders">订单详情</button>
  </div>
  <div class="detail-tools">
    <div class="modes" id="detailOrderModes" role="tablist">
      <button role="tab" data-detail-order-mode="default">默认详情</button>
      <button role="tab" data-detail-order-mode="original">原单详情</button>
    </div>
    <form class="search" id="detailSearchForm" role="search">
      ${sketchIcon('search')}
      <input class="field" id="detailSearch" placeholder="搜索" aria-label="搜索订单" />
      <button class="word" type="button" id="clearDetailSearch" aria-label="清除搜索" hidden>×</button>
    </form>
  </div>
  <div class="detail-content" id="detailContent">
    <div class="detail-pane" id="detailSettlement"></div>
    <div class="detail-pane" id="detailOrders"></div>
  </div>
  <div class="actions" id="detailShareActions">
    <span id="detailEditHint">长按编辑/删除订单</span>
    <button class="button" id="shareDetailImage">分享表单图片</button>
  </div>
`
