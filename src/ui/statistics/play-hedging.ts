/*
 * Builds the handlers that set the 平特 and 平尾 thresholds, book their hedges and take them back.
 * Threshold texts go through setPlayRiskThresholds into the page state, and an accepted pair
 * recomputes screen.pingPendingDrafts, the list that a confirmation books. So a confirmation saves
 * first and hedges second. Manual hedges use the same booking step but bring their own change
 * instead of the drafts. Work that waits for a save compares the fields with what they held
 * before, so that later typing is kept.
 */
import { typedNumber } from '../../ledger/facts/amounts'
import type { HedgeChange, ThresholdPlay } from '../../ledger/records/risk-records'
import { confirmPlayRiskHedges, restorePlayRiskHedges } from '../../ledger/risk/hedge-batches'
import { previewPlayThresholdHedges } from '../../ledger/risk/hedge-drafts'
import { setPlayRiskThresholds } from '../../ledger/settings/common-settings'
import { commit, persistDomain } from '../shell/saving'
import {
  captureRiskInput,
  clearConfirmedRiskInput,
  clearRestoredRiskInput,
  deferRiskInput,
  editRiskInput,
  fieldOf,
  riskAction,
  riskInputValue,
  riskStepBack,
} from './risk-inputs'
import { restoreRiskLog } from './special-hedging'
import { type PlayPageEvents, RISK_SCOPE, type StatisticsScreen } from './statistics-state'

/**
 * These ids are also part of the keys under which typed text is remembered, and pingPage draws its
 * fields with the same ids.
 */
const THRESHOLD_INPUTS = { 平特: 'pingTeThreshold', 平尾: 'pingTailThreshold' } as const

const PLAYS = ['平特', '平尾'] as const

/** 平特 and 平尾 hedged and restored. */
export function playHedging(screen: StatisticsScreen): PlayPageEvents {
  return {
    thresholdTyped: (play) => () => {
      // The edit is recorded first, so the typed text is remembered even while a busy store makes
      // the thresholds wait.
      editRiskInput(screen, THRESHOLD_INPUTS[play])
      deferRiskInput(screen, () => {
        if (commitPlayThresholds(screen, { quiet: true })) screen.show()
      })
    },
    thresholdChanged: riskAction(screen, () => () => savePlayThresholds(screen)),
    thresholdConfirmed: (play) => riskAction(screen, () => () => confirmThreshold(screen, play)),
    playChosen: riskAction(screen, () => screen.show),
    manualHedgeConfirmed: riskAction(screen, () => {
      // The fields are read at the press and not when the work runs, so later typing does not
      // change this hedge. Any value but 平尾 counts as 平特.
      const play = fieldOf('pingManualPlay').value === '平尾' ? '平尾' : '平特'
      const selection = fieldOf('pingManualSelection').value
      const amountText = fieldOf('pingManualAmount').value
      return () => confirmManualHedge(screen, { play, selection, amountText })
    }),
    playsRestored: riskStepBack(screen, () => restorePlays(screen, false)),
    allPlaysRestored: riskStepBack(screen, () => restorePlays(screen, true)),
  }
}

/** Takes up both thresholds, unsaved, with the hedges that they ask for. */
function commitPlayThresholds(screen: StatisticsScreen, { quiet = false }: { readonly quiet?: boolean } = {}): boolean {
  const { page, selectedRiskRegion } = screen
  // A confirmed threshold stays in force while its field is blank: riskInputValue then answers
  // with the remembered text, so a confirmed 500 is still read as 500. Where typedNumber finds no
  // number, 0 is taken.
  const thresholdOf = (play: ThresholdPlay) => typedNumber(riskInputValue(screen, THRESHOLD_INPUTS[play])) ?? 0
  // Both thresholds are handed over together, so typing in one field submits the other again with
  // its current value.
  const thresholds = { pingTe: thresholdOf('平特'), pingTail: thresholdOf('平尾') }
  const set = setPlayRiskThresholds(page.state, selectedRiskRegion, thresholds)
  if (!set.ok) {
    if (!quiet) page.showToast(set.reason)
    return false
  }
  // The preview reads page.state, so the new state is adopted before it; the other way round, the
  // drafts would follow the old thresholds.
  page.adoptDomain(set.state)
  previewThresholdHedges(screen)
  return true
}

function previewThresholdHedges(screen: StatisticsScreen): void {
  const preview = previewPlayThresholdHedges(screen.page.state, screen.selectedRiskRegion, RISK_SCOPE)
  // A refused preview empties the list, so that no drafts of earlier thresholds stay open for
  // confirmation.
  screen.pingPendingDrafts = preview.ok ? preview.changes : []
}

async function savePlayThresholds(screen: StatisticsScreen): Promise<boolean> {
  if (!commitPlayThresholds(screen) || !(await persistDomain(screen.page))) return false
  screen.show()
  return true
}

async function confirmThreshold(screen: StatisticsScreen, play: ThresholdPlay): Promise<void> {
  const id = THRESHOLD_INPUTS[play]
  // Taken before the first await. Whoever types on during the save changes the version, and the
  // field is then not emptied.
  const ticket = captureRiskInput(screen, id)
  // The order matters: saving refreshes the drafts that confirmPingDraft then filters and books. A
  // refused save books nothing.
  if (!(await savePlayThresholds(screen)) || !(await confirmPingDraft(screen, play))) return
  clearConfirmedRiskInput(screen, id, ticket)
}

async function confirmPingDraft(
  screen: StatisticsScreen,
  play: ThresholdPlay,
  manualChanges?: readonly HedgeChange[],
): Promise<boolean> {
  const { page, selectedRiskRegion } = screen
  // A manual change stands in for the drafts; otherwise only the drafts of this play are booked.
  const changes = manualChanges ?? screen.pingPendingDrafts.filter((change) => change.play === play)
  if (!changes.length) {
    page.showToast('暂无待抛内容')
    return false
  }
  const confirmed = confirmPlayRiskHedges(page.state, selectedRiskRegion, changes, RISK_SCOPE)
  // The second test also narrows the type, so that count can be read below.
  if (!(await commit(page, confirmed)) || !confirmed.ok) return false

  // Drafts of the other play stay pending.
  screen.pingPendingDrafts = screen.pingPendingDrafts.filter((change) => change.play !== play)
  screen.show()
  page.showToast(`已抛出 ${confirmed.count} 条`)
  return true
}

interface ManualHedge {
  readonly play: ThresholdPlay
  readonly selection: string
  readonly amountText: string
}

async function confirmManualHedge(screen: StatisticsScreen, { play, selection, amountText }: ManualHedge) {
  const { page } = screen
  const amount = typedNumber(amountText) ?? 0
  if (!selection) {
    page.showToast('暂无可调内容')
    return
  }
  // Text without a number has become 0 above and is refused here, together with negative and
  // infinite amounts.
  if (!Number.isFinite(amount) || amount <= 0) {
    page.showToast('待抛金额须大于0')
    return
  }
  if (!(await confirmPingDraft(screen, play, [{ play, selection, amount }]))) return
  const field = fieldOf('pingManualAmount')
  // Emptied only if it still holds the booked text: a 200 typed while 100 was being saved stays.
  if (field.value === amountText) field.value = ''
}

async function restorePlays(screen: StatisticsScreen, all: boolean): Promise<void> {
  // Both fields are captured before the await, although only the plays named in restored.families
  // are cleared afterwards.
  const tickets = PLAYS.map((play) => ({ play, ticket: captureRiskInput(screen, THRESHOLD_INPUTS[play]) }))
  const restored = restorePlayRiskHedges(screen.page.state, screen.selectedRiskRegion, all, RISK_SCOPE)
  await restoreRiskLog(screen, restored, all, () => {
    for (const { play, ticket } of tickets) {
      if (restored.ok && restored.families.includes(play)) {
        clearRestoredRiskInput(screen, THRESHOLD_INPUTS[play], ticket)
      }
    }
    // The restore changes what is still to be hedged, so the drafts are computed again from the
    // page state.
    previewThresholdHedges(screen)
  })
}
