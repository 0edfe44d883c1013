/*
 * Turns hedging figures and log entries into the text and markup that the pages show. Profits and
 * totals are rounded for display, while amounts in the log go through amountText. riskLog draws
 * the whole log: the caller's `textOf` words each entry, logEntry puts time, total and region
 * around it, and the two buttons call the handlers passed in. playRiskLogText is one such wording,
 * for entries with changes by selection.
 */
import { html, type TemplateResult } from 'lit-html'
import { gameplayNameLabel } from '../../ledger/engine-access/engine'
import { amountText, roundHalfUp } from '../../ledger/facts/amounts'
import { shortRegionName } from '../../ledger/records/draw-regions'
import type { RiskLogEntry } from '../../ledger/records/risk-records'

/** In whole yuan. */
export function fmtRisk(value: number | null | undefined): string {
  return value === null || value === undefined ? '—' : String(roundHalfUp(value))
}

/** What the house wins or loses. Sign and colour go by the exact value: 0.3 is a green +0. */
export function profitView(value: number | null | undefined): TemplateResult {
  // Zero stands in only for sign and colour; fmtRisk gets the value itself, so a missing one shows
  // a dash.
  const profit = value ?? 0
  const colour = profit < 0 ? 'lost' : 'won'
  return html`<span class=${profit === 0 ? '' : colour}>${profit > 0 ? '+' : ''}${fmtRisk(value)}</span>`
}

export const fmtRiskLogAmount = (value: unknown): string => amountText(value)

export function riskLogTime(value: string): string {
  // Unreadable text parses to NaN, on which `format` would throw a RangeError.
  const timeMs = Date.parse(value)
  return Number.isNaN(timeMs) ? '时间未知' : LOG_TIME.format(timeMs)
}

/**
 * Shared by all calls, as a formatter is costly to build. With h23 midnight reads 00, not 24.
 */
const LOG_TIME = new Intl.DateTimeFormat('zh-CN', {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
  second: '2-digit',
  hourCycle: 'h23',
})

/** 平特 虎=180 猴=50 */
export function playRiskLogText({ family, changes }: RiskLogEntry): string {
  const label = gameplayNameLabel(family)
  // Keeps the order of first appearance: 虎 0.1, 猴 50, 虎 0.2 gives 虎 first with 0.3, then 猴.
  const sums = new Map<string, number>()
  for (const { selection = '', amount = Number.NaN } of changes) {
    // One amount that cannot be told spoils the sum for good.
    const told = Number.isFinite(amount) && amount >= 0 ? amount : Number.NaN
    sums.set(selection, (sums.get(selection) ?? 0) + told)
  }
  // Also catches finite amounts whose sum overflows. One bad selection replaces the whole line, so
  // no partial figures appear.
  if (![...sums.values()].every(Number.isFinite)) return `${label} 调单明细待核对`

  const tail = family === '平尾' ? '尾' : ''
  const pairs = Array.from(sums, ([selection, amount]) => `${selection}${tail}=${fmtRiskLogAmount(amount)}`)
  return [label, ...pairs].join(' ')
}

/**
 * Handed to the buttons as bare functions, so an implementation cannot rely on `this`.
 */
interface RestoreEvents {
  last(event: Event): unknown
  all(event: Event): unknown
}

/** 调单日志: what was hedged, and the way back. */
export const riskLog = (
  entries: readonly RiskLogEntry[],
  textOf: (entry: RiskLogEntry) => string,
  restore: RestoreEvents,
): TemplateResult => html`
  <div class="risk-heading"><h2>调单日志</h2><span>${entries.length} 条</span></div>
  ${entries.length ? entries.map((entry) => logEntry(entry, textOf(entry))) : html`<p class="risk-nothing">暂无抛出日志</p>`}
  <div class="risk-buttons">
    <button class="button" @click=${restore.last}>恢复上一次数据</button>
    <button class="button" @click=${restore.all}>全部恢复</button>
  </div>`

const logEntry = ({ confirmedAt, totalAmount, region }: RiskLogEntry, text: string): TemplateResult => html`
  <div class="risk-log-entry">
    <time>${riskLogTime(confirmedAt)}</time><span>总额 ${fmtRiskLogAmount(totalAmount)}</span>
    <p>${shortRegionName(region)}，${text}</p>
  </div>`
