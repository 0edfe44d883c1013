/*
 * Draws the pages for 平特 and 平尾, 连肖 and 连码 as lit-html templates. The risk figures come from the
 * preview handed in and the pending drafts from the screen, while the play chosen for a manual
 * hedge is read back from the DOM. Fields and buttons of the first page call the handlers in
 * screen.on. Rows of the other two pages lead straight to the orders behind them, through a query
 * for the same region and scope.
 */
import { html, type TemplateResult } from 'lit-html'
import { ref } from 'lit-html/directives/ref.js'
import { repeat } from 'lit-html/directives/repeat.js'
import { declarantRows } from '../../ledger/declarants/declarant-rows'
import { gameplayNameLabel } from '../../ledger/engine-access/engine'
import type {
  ContentPlayRisk,
  ContentPlayRow,
  RiskPagePreview,
  ThresholdPlay,
  UnresolvedRiskOrder,
} from '../../ledger/records/risk-records'
import { queryOrders } from '../../ledger/views/order-search'
import { breakable } from '../controls/line-breaks'
import { type Bar, renderBarList } from './bar-list'
import { fmtRisk, fmtRiskLogAmount, playRiskLogText, riskLog } from './risk-texts'
import { RISK_SCOPE, type StatisticsScreen } from './statistics-state'

/**
 * renderBarList fills the element itself, so it is called through a ref. The callback is a new
 * function at each drawing, which makes lit call it again with the new bars; a function kept
 * between drawings would run only once for the same element. The instanceof test is needed because
 * lit also calls a replaced or removed ref with undefined.
 */
const barList = (bars: readonly Bar[]): TemplateResult =>
  html`<div ${ref((target) => target instanceof HTMLElement && renderBarList(target, bars))}></div>`

/** 平特 and 平尾. */
export function pingPage(screen: StatisticsScreen, preview: RiskPagePreview): TemplateResult {
  const { on, pingPendingDrafts } = screen
  const chips = pingPendingDrafts.map(
    ({ play, selection, amount }) =>
      html`<span class="risk-chip">${gameplayNameLabel(play)} ${selection}=${fmtRiskLogAmount(amount)}</span>`,
  )
  return html`
    ${thresholdChart(screen, preview, '平特', 'pingTeThreshold')}
    ${thresholdChart(screen, preview, '平尾', 'pingTailThreshold')}
    <div class="risk-heading">
      <h2>调单预览</h2>
      <button class="word" @click=${on.thresholdHedgesCopied}>复制全部</button>
    </div>
    <div class="risk-chips">${chips.length ? chips : html`<p>暂无手动待抛内容</p>`}</div>
    ${manualHedge(screen, preview)}
    ${riskLog(preview.workspace.playLogs, playRiskLogText, { last: on.playsRestored, all: on.allPlaysRestored })}`
}

/**
 * Undefined when the workspace holds no entry for the play; both callers put empty values in its
 * place.
 */
const playRisk = ({ workspace }: RiskPagePreview, play: ThresholdPlay) =>
  workspace.thresholdPlays.find((risk) => risk.play === play)

function thresholdChart(screen: StatisticsScreen, preview: RiskPagePreview, play: ThresholdPlay, fieldId: string) {
  const { on } = screen
  // A play without an entry is drawn with no bars and a total of 0, and its threshold can still be
  // typed.
  const { selections = [], effectiveTotal = 0 } = playRisk(preview, play) ?? {}
  const label = gameplayNameLabel(play)
  // The input has no value binding, so a redraw leaves the typed text alone. Stored or remembered
  // text is put in separately, by syncRiskInput.
  return html`
    <div class="risk-heading"><h2>${label}</h2><span>${fmtRisk(effectiveTotal)}</span></div>
    ${barList(selections.map(({ selection, effectiveStake, won }) => ({ label: selection, amount: effectiveStake, won })))}
    <div class="ask">
      <input
        class="field" id=${fieldId} inputmode="decimal" autocomplete="off"
        placeholder="${label}风控金额" aria-label="${label}风控金额"
        @input=${on.thresholdTyped(play)} @change=${on.thresholdChanged}
      />
      <button class="button" @click=${on.thresholdConfirmed(play)}>确认</button>
    </div>`
}

function manualHedge({ on }: StatisticsScreen, preview: RiskPagePreview): TemplateResult {
  // Reads the select as it stands before this drawing. After a change, playChosen redraws and this
  // line picks up the new play. At the first drawing there is no select yet, and 平特 agrees with
  // the first option in PLAYS.
  const chosen = document.querySelector<HTMLSelectElement>('#pingManualPlay')?.value === '平尾' ? '平尾' : '平特'
  // An empty list leads to one disabled option with an empty value, which confirmManualHedge
  // refuses with a toast.
  const selections = playRisk(preview, chosen)?.selections.map(({ selection }) => selection) ?? []
  // By its text, so that the chosen one stays chosen when others come or go.
  const options = repeat(
    selections.length ? selections : [''],
    (selection) => selection,
    (selection) => html`<option value=${selection} ?disabled=${!selection}>${selection || '暂无'}</option>`,
  )
  return html`
    <div class="ask">
      <select id="pingManualPlay" aria-label="玩法" @change=${on.playChosen}>
        ${PLAYS.map((play) => html`<option value=${play}>${gameplayNameLabel(play)}</option>`)}
      </select>
      <select id="pingManualSelection" aria-label="内容">${options}</select>
      <input
        class="field" id="pingManualAmount" inputmode="decimal" autocomplete="off" placeholder="金额" aria-label="金额"
      />
      <button class="button" id="confirmManualHedge" @click=${on.manualHedgeConfirmed}>确认</button>
    </div>`
}

/**
 * The order counts: the first entry is what the select shows before a choice, and manualHedge
 * falls back to the same play. Standing below its users is fine, since they run only after the
 * module has loaded.
 */
const PLAYS: readonly ThresholdPlay[] = ['平特', '平尾']

/** 连肖. */
export function zodiacPage(screen: StatisticsScreen, preview: RiskPagePreview): TemplateResult {
  // The bars are handed on in the order of this list; nothing is sorted here.
  const zodiacs = preview.workspace.linkedZodiacFrequencies
  return html`
    <div class="risk-cells">
      ${['二连肖', '三连肖', '四连肖', '五连肖'].map((type) => contentCell(screen, preview, type, ''))}
    </div>
    <div class="risk-heading"><h2>高金额生肖</h2><span>按金额降序</span></div>
    ${barList(zodiacs.map(({ zodiac, includedStake, won }) => ({ label: zodiac, amount: includedStake, won })))}`
}

/** 连码. */
export const numberPage = (screen: StatisticsScreen, preview: RiskPagePreview): TemplateResult => html`
  <div class="risk-cells">
    ${['二中二', '三中三'].map((type) => contentCell(screen, preview, type, '总额 '))}
  </div>`

function contentCell(screen: StatisticsScreen, { workspace }: RiskPagePreview, type: string, totalName: string) {
  // Several plays may share one bet type, so totals are added up and rows joined: plays with
  // totals of 30 and 20 give a heading of 50. Without a match the section is still drawn, with a
  // total of 0 and no rows.
  const plays = workspace.contentPlays.filter(({ betType }) => betType === type)
  // Unresolved orders of all matching plays come after all the ordinary rows.
  return html`
    <section aria-label=${type}>
      <div class="risk-cell-heading"><h2>${type}</h2><span>${totalName}${fmtRisk(playTotalOf(plays))}</span></div>
      ${plays.flatMap(({ rows }) => rows).map((row) => contentRow(screen, row))}
      ${plays.flatMap(({ unresolvedOrders }) => unresolvedOrders).map((order) => unresolvedRow(screen, order))}
    </section>`
}

/**
 * The start value 0 gives an empty list a total of 0; without it, reduce would throw there.
 */
export const playTotalOf = (plays: readonly ContentPlayRisk[]): number =>
  plays.reduce((sum, { playTotal }) => sum + playTotal, 0)

/**
 * One row can stand for several orders, and a click hands over all their ids. Selections 01 and 02
 * are shown as 01-02.
 */
const contentRow = (screen: StatisticsScreen, { selections, contentStake, orderIds, won }: ContentPlayRow) => html`
  <button class="row" @click=${() => openOrdersBehind(screen, orderIds)}>
    <span class="risk-combination">${breakable(selections.join('-'))}</span>
    ${won ? html`<span class="tag winning">中奖</span>` : ''}
    <b>${fmtRisk(contentStake)}</b>
  </button>`

/**
 * An unresolved order has a row of its own with the reason and its total amount, so the click
 * passes a list with a single id.
 */
const unresolvedRow = (
  screen: StatisticsScreen,
  { orderId, selections, totalAmount, reason }: UnresolvedRiskOrder,
) => html`
  <button class="row risk-refused" @click=${() => openOrdersBehind(screen, [orderId])}>
    <span class="risk-combination">${breakable(selections.join('-'))}<small>待核对：${reason}</small></span>
    <b>总额 ${fmtRisk(totalAmount)}</b>
  </button>`

function openOrdersBehind({ page, selectedRiskRegion: region }: StatisticsScreen, ids: readonly string[]): void {
  // The ids pass through the order search together with region and scope, and from here on only
  // the ids that it answers with are used.
  const { orderIds } = queryOrders(page.state, '', { ...RISK_SCOPE, region, orderIds: ids })
  // The people are derived from those same ids, so the declarants and the orders in the detail
  // belong together.
  const people = declarantRows(page.state, { orderIds }, { includeDetails: false }).map(({ id }) => id)
  page.ports.detail.openOrderDetailSelection(people, 'orders', false, { orderIds })
}
