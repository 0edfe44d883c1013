/*
 * Handles taps on the two rounding switches. A tap is painted at once, then the worker prepares
 * the new state, which is saved, adopted and drawn from the projection that came with it.
 * mutationHandler drives these steps through capture, run and redraw. The wish of the latest tap
 * stays in screen.requestedRiskRoundingUnit, so that a redraw during a save can repeat it.
 */
import type { HedgeRounding } from '../../ledger/records/workspace-records'
import { isCurrentCapture } from '../../platform/worker/intake-context'
import { adoptKeepingDraft, saveWorkspace } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'
import { flushSpecialInput } from './risk-inputs'
import { shownRounding } from './special-page'
import { RISK_SCOPE, type RoundingEvents, type StatisticsScreen } from './statistics-state'

/** 十整 and 百整, through the worker. */
export function roundingSwitches(screen: StatisticsScreen): RoundingEvents {
  return {
    roundTenPressed: bindRiskRoundingSwitch(screen, 10),
    roundHundredPressed: bindRiskRoundingSwitch(screen, 100),
  }
}

/** Both switches show at once what the latest tap asks for, and in the end what is stored. */
const bindRiskRoundingSwitch = (screen: StatisticsScreen, unit: 10 | 100) =>
  mutationHandler(screen.page, {
    capture: ({ currentTarget }) => {
      // Goes by what is painted, not by what is stored: a second tap on the same switch during a
      // save turns it off again.
      const isOn = (currentTarget as HTMLElement).getAttribute('aria-checked') === 'true'
      screen.requestedRiskRoundingUnit = isOn ? null : unit
      paintRiskRoundingSwitches(screen.requestedRiskRoundingUnit)
      return screen.requestedRiskRoundingUnit
    },
    run: (requested) => setRiskRounding(screen, requested),
    redraw: () => syncRiskRoundingSwitches(screen),
  })

/** The figures were drawn with the save, and are not worked out a second time. */
function syncRiskRoundingSwitches(screen: StatisticsScreen): void {
  // Outside a save this paints the stored unit, which also takes back the paint of a failed tap.
  paintRiskRoundingSwitches(shownRounding(screen))
  // A ratio locks both switches. The template has the same rule, but this path touches the DOM
  // without rendering it.
  for (const control of switches()) control.disabled = screen.specialRatioPoints !== null
}

const switches = () => document.querySelectorAll<HTMLButtonElement>('[data-rounding-unit]')

function paintRiskRoundingSwitches(unit: HedgeRounding): void {
  for (const control of switches()) {
    const { roundingUnit } = control.dataset
    // For null neither switch matches, as no unit reads "null", and both go off.
    control.setAttribute('aria-checked', String(roundingUnit === String(unit)))
  }
}

async function setRiskRounding(screen: StatisticsScreen, unit: HedgeRounding): Promise<void> {
  const { recognition, feedback, ports, showToast } = screen.page
  // Applies input still queued from typing, so that the ratio and state read next are current.
  flushSpecialInput(screen)
  // Asked before the save, because the save itself ends the recognition.
  const dropsRecognition = recognition.isBusy()
  try {
    await saveRiskRounding(screen, unit)
  } catch (error) {
    console.error(error) // the user is only told to try again
    feedback.failure('risk-rounding', 'operation-failed')
    showToast('处理未完成，请重试')
  }
  // The worker leaves a recognition for this, and nobody else would ask for it again.
  if (dropsRecognition) ports.entry.recognizeNow()
}

async function saveRiskRounding(screen: StatisticsScreen, unit: HedgeRounding): Promise<void> {
  // Region, tab and ratio are kept from the start, as the user may change them during the awaits.
  const { page, selectedRiskRegion: region, activeRiskTab, specialRatioPoints: ratioPoints } = screen
  const startedAt = performance.now()
  // Context and baseline are both taken before the first await, so they belong to the same state.
  const context = page.intake.capture()
  const baseline = page.store.prepareBaseline()
  const { prepared, projection, reason } = await page.recognition.prepareRiskRounding(
    { state: context.state, context, revision: page.ports.entry.sourceRevision() },
    { unit, region, page: activeRiskTab, scope: RISK_SCOPE, ratioPoints },
  )
  if (!prepared) {
    page.showToast(reason)
    return
  }
  // A result prepared for a capture that is no longer current is dropped without a word.
  if (!isCurrentCapture(context)) return

  const saved = await saveWorkspace(page, { prepared, expected: context.state, baseline }, 'risk-rounding')
  if (!saved.ok) {
    page.showToast(saved.reason)
    return
  }

  adoptKeepingDraft(page, saved.state)
  // The saved state is adopted in any case; drawing and the metric are left out when another
  // section is open.
  if (!page.section('stats').classList.contains('active')) return

  const renderingAt = performance.now()
  // The projection fits only the region, tab and ratio it was made for; otherwise the page is
  // worked out anew. Object.is lets a NaN ratio count as unchanged, which === would not.
  const isSamePage =
    screen.selectedRiskRegion === region &&
    screen.activeRiskTab === activeRiskTab &&
    Object.is(screen.specialRatioPoints, ratioPoints)
  if (projection && isSamePage) screen.showPreview(projection)
  else screen.show()
  const now = performance.now()
  page.feedback.metric({
    link: 'risk-rounding',
    stage: 'complete',
    milliseconds: now - startedAt,
    orders: context.state.ledger.orders.length,
    timings: { renderMs: now - renderingAt },
  })
}
