/*
 * Draws the settlement pane and produces the text that is copied from it. Rendering takes the
 * projection and the chosen mode from the screen, and redraws the sheets only when the projection
 * or that mode's open water has changed. The content is a notice for orders to review, the sheets,
 * the people held back and, in the regular mode with several sheets, the overall sum. Regular
 * sheets and copied text are both built from the same settlement lines, which keeps them alike.
 */
import { html, nothing, render, type TemplateResult } from 'lit-html'
import { cache } from 'lit-html/directives/cache.js'
import { guard } from 'lit-html/directives/guard.js'
import { amountText } from '../../ledger/facts/amounts'
import type { SettlementDeclarantRow } from '../../ledger/records/settlement-records'
import { type SheetLine, settlementLines, textWithWaterBreakdown } from '../../ledger/settlement/settlement-form'
import { breakable } from '../controls/line-breaks'
import { pageElement } from '../shell/page-state'
import type { DetailProjection, DetailScreen, SettlementDisplay, SettlementRow } from './detail-state'
import {
  formSettlementCard,
  formSettlementLayout,
  profitClass,
  resultLine,
  waterKey,
  waterLine,
  waterParts,
} from './settlement-cards'

/** Each mode keeps what it has drawn until the projection or its own open water changes. */
export function renderSettlementPane(screen: DetailScreen): void {
  const { detailProjection, activeSettlementDisplay: display } = screen
  if (!detailProjection) return
  // Keys are JSON arrays that begin with the mode, such as ["form","a",null], so this prefix picks
  // out the keys of one mode. It depends on waterKey putting the mode first.
  const openWater = Array.from(detailProjection.waterExpanded).filter((key) => key.startsWith(`["${display}"`))
  // The set of open water is changed in place and keeps its identity, so the guard compares the
  // joined keys instead. Anything new that the content depends on must be added to this list, or
  // the old drawing stays.
  const sheets = guard([detailProjection, openWater.join()], () => paneContent(screen, detailProjection, display))
  // The cache directive tells drawings apart by their template, so the two modes need two literals
  // although they differ in one attribute only. Merged into one, they would share their elements
  // and switching would redraw them.
  render(
    html`
      <div class="modes" role="tablist" aria-label="兑奖显示方式">
        ${modeButton(screen, 'regular', '常规兑奖')}${modeButton(screen, 'form', '表单兑奖')}
      </div>
      ${cache(
        display === 'form'
          ? html`<div class="settlement-sheets" data-display="form">${sheets}</div>`
          : html`<div class="settlement-sheets" data-display="regular">${sheets}</div>`,
      )}`,
    pageElement('detailSettlement'),
  )
}

const modeButton = (screen: DetailScreen, mode: SettlementDisplay, label: string): TemplateResult => html`
  <button
    role="tab"
    aria-selected=${mode === screen.activeSettlementDisplay}
    @click=${() => screen.on.displayChosen(mode)}
  >${label}</button>`

function paneContent(
  screen: DetailScreen,
  projection: DetailProjection,
  display: SettlementDisplay,
): readonly unknown[] {
  const { result, settlementRows, settlementBlocked, settlementIssues, invalidOrderCount, settlementGates } = projection
  const review = settlementIssues.length ? reviewSection(screen, invalidOrderCount) : nothing
  // If somebody is held back, the notices below say why, so the general text is only for a pane
  // with neither sheets nor notices.
  if (!settlementRows.length && !settlementBlocked.length) {
    return [review, html`<p class="settlement-sheet">${settlementGates || '暂无兑奖明细'}</p>`]
  }

  const blocked = settlementBlocked.map(
    ({ name, text }) => html`<section class="notice">${name && html`<strong>${name}</strong>`}<p>${text}</p></section>`,
  )
  if (display === 'form') {
    // Measured once per drawing and shared by the cards, so that they all have the same columns.
    const layout = formSettlementLayout()
    return [review, settlementRows.map((row) => formSettlementCard(screen, row, layout)), blocked]
  }
  const isOnly = settlementRows.length === 1
  // One sheet is its own sum. The value is then false, which lit-html would print as a word, hence
  // the change to nothing below.
  const total = settlementRows.length > 1 && settlementAllActionsMarkup(screen, result.declarants, !result.gates.length)
  return [review, settlementRows.map((row) => textSheet(screen, row, isOnly)), blocked, total || nothing]
}

const reviewSection = ({ on }: DetailScreen, count: number): TemplateResult => html`
  <section class="notice">
    <button class="word" @click=${on.integrityReviewed}>查看待核对订单（${count}笔）</button>
  </section>`

const textSheet = (screen: DetailScreen, row: SettlementRow, isOnly: boolean): TemplateResult => html`
  <section class="settlement-sheet">
    ${settlementDisplayMarkup(screen, row)}
    <button class=${isOnly ? 'button next' : 'button'} @click=${() => screen.on.copied(row)}>复制兑奖明细</button>
  </section>`

/** A sheet as it will be pasted into the chat. */
function settlementDisplayMarkup(screen: DetailScreen, row: SettlementRow): TemplateResult {
  const plain = (text: string) => html`<p>${breakable(text)}</p>`
  // One way of drawing for each kind of line. Water and result replace the plain text, the first
  // to be opened by a tap, the second to colour the outcome.
  const shown: Readonly<Record<SheetLine['kind'], (text: string) => TemplateResult>> = {
    name: (text) => html`<h3>${text}</h3>`,
    orders: plain,
    water: () => waterLine(screen, row, 'regular'),
    payout: plain,
    result: (text) => resultLine(text, row.houseProfitLoss),
  }
  return html`${settlementLines(row).map(({ kind, text }) => shown[kind](text))}`
}

/** With the water told line by line where the user opened it. */
export function settlementDisplayText({ detailProjection }: DetailScreen, row: SettlementRow): string {
  // Looks at the regular mode's key whichever mode is shown, so water opened on a card does not
  // lengthen the copied text.
  const isOpen = detailProjection?.waterExpanded.has(waterKey('regular', row)) ?? false
  return textWithWaterBreakdown(settlementLines(row), waterParts(row), isOpen)
}

/** What all sheets come to. It counts people, for the sheets of several odds are rounded each by itself. */
function settlementAllActionsMarkup(
  { on }: DetailScreen,
  declarants: readonly SettlementDeclarantRow[],
  allReady: boolean,
): TemplateResult {
  const profit = declarants.reduce((sum, { houseProfitLoss }) => sum + houseProfitLoss, 0)
  return html`
    <div class="settlement-all">
      <div><small>${allReady ? '总盈亏' : '可兑奖盈亏'}</small><b class=${profitClass(profit)}>${signedMoney(profit)}</b></div>
      <button class="button next" @click=${() => on.copied()}>${allReady ? '复制全部兑奖明细' : '复制可兑奖明细'}</button>
    </div>`
}

function signedMoney(value: number): string {
  // One figure that is not a number spoils the whole sum, and a dash is shown for it.
  if (!Number.isFinite(value)) return '—'
  const sign = value > 0 ? '+' : '-'
  // The sign stands before the currency mark and the amount is made positive: −450 becomes -¥450,
  // and zero has no sign.
  return `${value ? sign : ''}¥${amountText(Math.abs(value))}`
}
