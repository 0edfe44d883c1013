/*
 * Draws the 特码 page from a preview: the table of numbers, the sums before and after hedging, the
 * inputs, the suggested chips and the log. The suggestion first passes visibleSpecialDraft, and
 * table, sums and chips all go by its result. Text in the inputs lives in the DOM alone, whereas
 * the chosen number, the ratio and the requested rounding live on the screen. Handlers come from
 * screen.on, except for choosing a row, which is done here.
 */
import { html, type TemplateResult } from 'lit-html'
import { live } from 'lit-html/directives/live.js'
import { repeat } from 'lit-html/directives/repeat.js'
import type { RiskPagePreview, RiskSummary, SpecialHedgeDraft, SpecialRiskRow } from '../../ledger/records/risk-records'
import type { HedgeRounding } from '../../ledger/records/workspace-records'
import { ballClass } from '../controls/icons'
import { fmtRisk, fmtRiskLogAmount, profitView, riskLog } from './risk-texts'
import type { StatisticsScreen } from './statistics-state'

/** The page of 特码. */
export function specialPage(screen: StatisticsScreen, preview: RiskPagePreview): TemplateResult {
  const { on } = screen
  const { special, specialLogs } = preview.workspace
  const draft = preview.draft && visibleSpecialDraft(preview.draft)
  // Projected rows replace the present ones only when the draft holds at least one change; a
  // refused or empty draft leaves the table as it is.
  const projected = draft?.ok && draft.changes.length ? draft.projectedRows : []
  const isActive = projected.length > 0
  return html`
    <div class="risk-heading">
      <h2>号码盈亏值</h2>
      <span>${isActive ? `预计总额 ${fmtRisk(draft?.adjusted?.total)}` : `总额 ${fmtRisk(special?.totalStake)}`}</span>
    </div>
    ${riskTable(screen, isActive ? projected : (special?.rows ?? []))}
    <div class="risk-buttons">
      <button class="button" @click=${on.tableCopied}>复制号码与金额</button>
      <button class="button" @click=${on.tableImageWanted}>复制盈亏列表图片</button>
    </div>
    <dl class="risk-sums">
      ${sums(['当前总额', '最大亏损', '最大盈利'], draft?.current)}
      ${sums(['调整后总额', '调整后最大亏损', '调整后最大盈利'], draft?.adjusted)}
    </dl>
    ${hedgeControls(screen, draft)}
    ${riskLog(specialLogs, ({ text = '' }) => text, { last: on.specialRestored, all: on.allSpecialRestored })}`
}

/** A suggestion stands only as long as the field that asked for it holds something. */
export function visibleSpecialDraft(draft: SpecialHedgeDraft): SpecialHedgeDraft {
  // A refusal passes even when the field is empty, so that its reason can be shown.
  if (!draft.ok) return draft
  const field = document.querySelector<HTMLInputElement>(
    draft.mode === 'limit' ? '#specialRiskLimit' : '#specialRiskRatio',
  )
  // A field that is not there yet, as on the first draw, counts as empty. With `adjusted` set to
  // `current` and the changes gone, both rows of sums agree and the table shows the present rows.
  return field?.value.trim() ? draft : { ...draft, changes: [], adjusted: draft.current, projectedRows: [] }
}

/**
 * Rows are keyed by number, so a new order moves the existing elements instead of writing other
 * numbers into them.
 */
const riskTable = (screen: StatisticsScreen, rows: readonly SpecialRiskRow[]): TemplateResult => html`
  <div class="risk-table-box">
    <table id="specialRiskTable" aria-label="号码盈亏值">
      <thead>
        <tr><th>号码</th><th>号码金额</th><th>盈亏</th><th>排名</th></tr>
      </thead>
      <tbody>
        ${repeat(
          rows,
          ({ number }) => number,
          (row) => riskRow(screen, row),
        )}
      </tbody>
    </table>
  </div>`

/**
 * `live` is needed because selectRiskNumber sets aria-selected without lit-html. Say 08 was drawn
 * as false and then clicked: once the choice is forgotten, lit-html would compare false with its
 * own last false, write nothing and leave the row marked.
 */
function riskRow(screen: StatisticsScreen, { number, amount, profit, rank, attributes }: SpecialRiskRow) {
  const select = () => selectRiskNumber(screen, number)
  const selectByKey = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return
    event.preventDefault() // the blank would scroll
    select()
  }
  return html`
    <tr
      tabindex="0"
      data-risk-number=${number}
      aria-selected=${live(String(number === screen.selectedRiskNumber))}
      @click=${select}
      @keydown=${selectByKey}
    >
      <td class=${ballClass(attributes.waveColor)}>
        ${attributes.zodiac2026}
        <span class="risk-ball"
          ><svg viewBox="0 0 26.4 26.4" aria-hidden="true"
            ><circle class="draw-ring" cx="13.2" cy="13.2" r="12.2" /></svg
          >${number}</span
        >
      </td>
      <td>${fmtRisk(amount)}</td>
      <td>${profitView(profit)}</td>
      <td>${rank}</td>
    </tr>`
}

/** Marks the row in place: nothing else depends on it. */
function selectRiskNumber(screen: StatisticsScreen, number: string): void {
  // Stored as well as painted, so that the next full draw repeats the choice.
  screen.selectedRiskNumber = number
  for (const row of document.querySelectorAll<HTMLElement>('#specialRiskTable [data-risk-number]')) {
    const { riskNumber } = row.dataset
    row.setAttribute('aria-selected', String(riskNumber === number))
  }
}

/**
 * Without a summary each figure shows a dash, and the rows keep their place.
 */
const sums = ([total, loss, gain]: readonly [string, string, string], sum: RiskSummary | null | undefined) => html`
  <div><dt>${total}</dt><dd>${fmtRisk(sum?.total)}</dd></div>
  <div><dt>${loss}</dt><dd>${profitView(sum?.minProfit)}</dd></div>
  <div><dt>${gain}</dt><dd>${profitView(sum?.maxProfit)}</dd></div>`

/**
 * No input has its value bound, so a redraw leaves typed text alone, and whoever wants a field
 * empty must clear it in the DOM. The ratio can be confirmed only when one is entered and the
 * draft is not refused.
 */
function hedgeControls(screen: StatisticsScreen, draft: SpecialHedgeDraft | undefined): TemplateResult {
  const { on, specialRatioPoints } = screen
  return html`
    <div class="ask">
      <label for="specialRiskLimit">最大亏损金额</label>
      <input
        class="field" id="specialRiskLimit" inputmode="decimal" autocomplete="off" placeholder=" "
        @input=${on.limitTyped} @change=${on.limitChanged}
      />
      <button class="button" id="confirmSpecialLimit" @click=${on.limitConfirmed}>确认</button>
    </div>
    <div class="ask">
      <input
        class="field" id="specialRiskRatio" inputmode="decimal" autocomplete="off"
        placeholder="输入点数，最大1" aria-label="输入点数，最大1"
        @input=${on.ratioTyped}
      />
      <button
        class="button" id="confirmSpecialRatio"
        ?disabled=${live(specialRatioPoints === null || !draft?.ok)}
        @click=${on.ratioConfirmed}
      >确认</button>
    </div>
    <div class="risk-heading">
      <h2>调单预览</h2>
      ${roundingSwitch(screen, 10, '十整', on.roundTenPressed)}
      ${roundingSwitch(screen, 100, '百整', on.roundHundredPressed)}
    </div>
    <div class="risk-chips">
      ${pendingChips(draft)}
      <button class="word" @click=${on.suggestionCopied}>复制内容</button>
    </div>
    <div class="ask">
      <input
        class="field" id="riskFreeHedge" autocomplete="off"
        placeholder="自由输入调单，例如：1头各200，红单各300···" aria-label="自由输入调单"
      />
      <button class="button" id="confirmFreeHedge" @click=${on.freeHedgeConfirmed}>确认</button>
    </div>`
}

function roundingSwitch(
  screen: StatisticsScreen,
  unit: 10 | 100,
  label: string,
  press: (event: Event) => unknown,
): TemplateResult {
  // Both bindings are `live`, because the tap handlers set aria-checked and disabled directly on
  // the element, where lit-html would not notice. A unit of null equals neither 10 nor 100, so
  // both switches are off.
  return html`
    <button
      class="risk-switch" role="switch" data-rounding-unit=${unit}
      aria-checked=${live(String(shownRounding(screen) === unit))}
      ?disabled=${live(screen.specialRatioPoints !== null)}
      @click=${press}
    >${label}<span class="switch"></span></button>`
}

/** While a tap is being saved, the switches show what it asked for. */
export function shownRounding({ page, requestedRiskRoundingUnit }: StatisticsScreen): HedgeRounding {
  // Either switch being busy counts, whichever was tapped. Outside a save the requested unit may
  // be out of date, so the stored one is shown.
  const isSaving = document.querySelector('[data-rounding-unit][data-mutation-busy]') !== null
  return isSaving ? requestedRiskRoundingUnit : page.state.pendingHedgeRounding
}

function pendingChips(draft: SpecialHedgeDraft | undefined): unknown {
  // A refusal comes first, as it has a reason to give; a missing draft and one without changes
  // then share one line.
  if (draft && !draft.ok) return html`<p class="risk-refused">${draft.reason}</p>`
  if (!draft?.changes.length) return html`<p>暂无自动待抛号码</p>`
  return draft.changes.map(
    ({ number, amount }) => html`<span class="risk-chip">${number}=${fmtRiskLogAmount(amount)}</span>`,
  )
}
