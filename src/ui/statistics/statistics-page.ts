/*
 * Draws the statistics: region picker, tabs, notice, summary and the page of the open tab.
 * `renderStats` works out a preview for the chosen region and tab and hands it to
 * `screen.showPreview`, which leads to `renderStatsProjection`. The handlers for tab and region
 * change the shared `screen` first and then call `screen.show()`, since drawing reads its choices
 * from there. Input that still waits has to be flushed before those choices are read or replaced.
 */
import { html, noChange, nothing, render, type TemplateResult } from 'lit-html'
import { REGIONS, type Region, shortRegionName } from '../../ledger/records/draw-regions'
import type { RiskPage, RiskPagePreview, RiskWorkspace } from '../../ledger/records/risk-records'
import { previewRiskPage } from '../../ledger/risk/risk-pages'
import { setAuiSelectOpen, toggleAuiSelect } from '../controls/choice-menu'
import { syncFlatSelects } from '../controls/flat-select'
import { sketchIcon } from '../controls/icons'
import { showOrderIntegrity } from '../shell/integrity-dialog'
import { pageElement } from '../shell/page-state'
import { mutationHandler } from '../shell/write-actions'
import { numberPage, pingPage, playTotalOf, zodiacPage } from './play-pages'
import { flushSpecialInput, syncRiskInput } from './risk-inputs'
import { fmtRisk, profitView } from './risk-texts'
import { specialPage } from './special-page'
import { RISK_SCOPE, type StatisticsScreen } from './statistics-state'

/** One page asked for and drawn, while the screen is shown. */
export function renderStats(screen: StatisticsScreen): void {
  // Waiting input goes in before the fields are copied out of `screen` below; a change made later
  // would miss this preview.
  flushSpecialInput(screen)
  // This drawing replaces the one that was scheduled. `frame` is cleared even if the section turns
  // out to be inactive, or `scheduleStatsRender` would take the old id for a drawing still to come
  // and never ask again.
  if (screen.frame !== undefined) cancelAnimationFrame(screen.frame)
  screen.frame = undefined
  const { page, selectedRiskRegion, activeRiskTab, specialRatioPoints } = screen
  if (!page.section('stats').classList.contains('active')) return
  screen.showPreview(previewRiskPage(page.state, selectedRiskRegion, activeRiskTab, RISK_SCOPE, specialRatioPoints))
}

export function scheduleStatsRender(screen: StatisticsScreen): void {
  // Three calls before the next frame lead to one drawing: the first stores an id, and `??=` skips
  // the request for the other two.
  screen.frame ??= requestAnimationFrame(screen.show)
}

/**
 * Draws a preview that is already worked out. An empty section is rendered twice: first with all
 * four pages, then, as on later calls, with the open page alone. An unsound workspace draws no
 * page in the second pass and hides them all.
 */
export function renderStatsProjection(screen: StatisticsScreen, preview: RiskPagePreview): void {
  const section = screen.page.section('stats')
  // All pages once, for the fields of each are read whichever is open.
  if (!section.hasChildNodes())
    render(
      frame(screen, preview, () => true),
      section,
    )

  // Only an explicit `false` counts as unsound; a workspace without `ok` is drawn.
  const isSound = preview.workspace.ok !== false
  if (isSound) syncFields(screen, preview.workspace) // first: a suggestion is shown only while its field holds something
  render(
    frame(screen, preview, (page) => isSound && page === screen.activeRiskTab),
    section,
  )
  if (isSound) syncFlatSelects()
}

function syncFields(screen: StatisticsScreen, { special, thresholds }: RiskWorkspace): void {
  if (screen.activeRiskTab === 'special') syncRiskInput(screen, 'specialRiskLimit', special?.lossLimit ?? null)
  if (screen.activeRiskTab !== 'ping') return
  // `||` turns a threshold of 0 into null, so it counts as not set. The loss limit above uses `??`
  // and keeps its 0.
  syncRiskInput(screen, 'pingTeThreshold', thresholds.pingTe || null)
  syncRiskInput(screen, 'pingTailThreshold', thresholds.pingTail || null)
}

/**
 * Tabs and sections both follow this order. The list never changes, so lit-html updates each
 * section in its own place.
 */
const PAGES = [
  { page: 'special', tab: '特码', title: '特码风控', view: specialPage },
  { page: 'ping', tab: '平特/平尾', title: '平特/平尾风控', view: pingPage },
  { page: 'zodiac', tab: '连肖', title: '连肖风控', view: zodiacPage },
  { page: 'number', tab: '连码', title: '连码风控', view: numberPage },
] as const

/** A page that is not drawn stays as it is, with all that was typed there. */
function frame(screen: StatisticsScreen, preview: RiskPagePreview, isDrawn: (page: RiskPage) => boolean) {
  // Being drawn and being visible are separate here: `hidden` follows the active tab, `isDrawn`
  // decides about the content. `noChange` keeps what stands in a section, where `nothing` would
  // empty it and lose the inputs.
  const { activeRiskTab } = screen
  const isSound = preview.workspace.ok !== false
  return html`
    <header class="header"><h1>统计</h1>${regionPicker(screen)}</header>
    <div class="tabs" role="tablist">
      ${PAGES.map(
        ({ page, tab }) => html`
          <button role="tab" aria-selected=${page === activeRiskTab} @click=${() => setRiskTab(screen, page)}>${tab}</button>`,
      )}
    </div>
    ${scopeWarning(screen, preview)}
    <div id="riskPages" ?hidden=${!isSound}>
      ${isSound ? renderRiskPageSummaries(activeRiskTab, preview.workspace) : nothing}
      ${PAGES.map(
        ({ page, title, view }) => html`
          <section aria-label=${title} ?hidden=${page !== activeRiskTab}>
            ${isDrawn(page) ? view(screen, preview) : noChange}
          </section>`,
      )}
    </div>`
}

function setRiskTab(screen: StatisticsScreen, name: RiskPage): void {
  // The tab is set before `show`, which reads it at once. The scroll position is reset after that,
  // when the new page is in place.
  screen.activeRiskTab = name
  screen.show()
  pageElement('riskPages').scrollTop = 0 // each page has its total at the top
}

function scopeWarning({ page, selectedRiskRegion: region }: StatisticsScreen, preview: RiskPagePreview) {
  if (preview.workspace.ok === false) {
    // The region is added to a copy, as `RISK_SCOPE` is frozen and shared.
    const open = () => showOrderIntegrity(page, { ...RISK_SCOPE, region })
    return html`
      <button class="notice" id="riskScopeWarning" @click=${open}>订单待核对，暂不可统计或调单。点击查看</button>`
  }
  // A Set drops repeats and keeps the order of first appearance: reasons A, B, A are shown as A；B.
  // Without warnings the paragraph stays in the page, but hidden.
  const reasons = new Set(preview.warnings.map(({ reason }) => reason))
  return html`<p class="notice" id="riskScopeWarning" ?hidden=${!reasons.size}>${[...reasons].join('；')}</p>`
}

function renderRiskPageSummaries(page: RiskPage, workspace: RiskWorkspace): TemplateResult {
  const { total, profit } = riskPageSummary(page, workspace)
  return html`
    <dl class="risk-summary">
      <div><dt>总额</dt><dd id="riskTotal">${fmtRisk(total)}</dd></div>
      <div><dt>当期盈亏</dt><dd id="riskProfit">${profitView(profit)}</dd></div>
    </dl>`
}

interface RiskPageSummary {
  /**
   * Undefined when the workspace has no `special` part; the other pages have a number, 0 if they
   * have no plays.
   */
  readonly total: number | undefined
  readonly profit: number | null
}

export function riskPageSummary(page: RiskPage, workspace: RiskWorkspace): RiskPageSummary {
  const { special, thresholdPlays, contentPlays } = workspace
  // Without `special` both figures stay unknown instead of becoming 0, which would read as a real
  // result.
  if (page === 'special') return { total: special?.totalStake, profit: special?.actualHousePL ?? null }
  if (page === 'ping') {
    const total = thresholdPlays.reduce((sum, { effectiveTotal }) => sum + effectiveTotal, 0)
    // One missing result makes the whole profit null, and later rows cannot bring it back: 5,
    // null, 3 gives null. No rows at all give 0.
    return { total, profit: profitSum(thresholdPlays.map(({ housePL }) => housePL)) }
  }
  // The zodiac and number pages share this branch, which takes `contentPlays` as they come,
  // whichever of the two is open.
  return { total: playTotalOf(contentPlays), profit: profitSum(contentPlays.map(({ actualHousePL }) => actualHousePL)) }
}

/** Unknown as soon as one part is. */
const profitSum = (profits: readonly (number | null)[]): number | null =>
  profits.reduce((sum, profit) => (sum === null || profit === null ? null : sum + profit), 0)

function regionPicker(screen: StatisticsScreen): TemplateResult {
  const { selectedRiskRegion } = screen
  // Both elements are looked up at the click, because they do not exist yet when this template is
  // put together.
  const toggle = () => toggleAuiSelect(pageElement('riskRegionTrigger'), pageElement('riskRegionMenu'))
  // `aria-expanded` is fixed text and no binding, so drawing again leaves the value it has by
  // then.
  return html`
    <div class="aui-select" id="riskRegionPicker">
      <button
        class="aui-select-trigger" id="riskRegionTrigger"
        aria-label="彩种" aria-haspopup="listbox" aria-expanded="false"
        @click=${toggle}
      >${shortRegionName(selectedRiskRegion)}${sketchIcon('down')}</button>
      <div class="aui-select-menu" id="riskRegionMenu" role="listbox">
        ${REGIONS.map((region) => {
          const isChosen = region === selectedRiskRegion
          return html`
            <button
              class="aui-select-option ${isChosen ? 'selected' : ''}" role="option" aria-selected=${isChosen}
              @click=${chooseRegion(screen, region)}
            >${shortRegionName(region)}</button>`
        })}
      </div>
      <input type="hidden" id="riskRegion" .value=${selectedRiskRegion} />
    </div>`
}

const chooseRegion = (screen: StatisticsScreen, region: Region) =>
  mutationHandler(screen.page, {
    capture: () => region,
    // `renderStats` flushes too, but only after the region has changed, so the flush must also
    // come first here.
    run: () => {
      flushSpecialInput(screen) // what was typed belongs to the region that is left
      screen.selectedRiskRegion = region
      // The chosen number and the ping drafts were made for the old region. They are dropped
      // before `show`, which draws from `screen` at once.
      screen.selectedRiskNumber = null
      screen.pingPendingDrafts = []
      setAuiSelectOpen(pageElement('riskRegionTrigger'), pageElement('riskRegionMenu'), false)
      screen.show()
      screen.page.showToast(`已切换到${shortRegionName(region)}`)
    },
  })
