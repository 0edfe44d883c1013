/*
 * Supplies the handlers that hedge 特码 by loss limit, by ratio or by typed text, and that take
 * hedges back. Typing queues an unsaved update of the suggestion, leaving the limit field saves
 * the limit, and confirming works the suggestion out afresh, commits it and clears its field.
 * screen.specialRatioPoints tells which of the two is in force: null leaves it to the limit. As
 * commits are awaited, tickets taken beforehand tell whether a field still holds what was
 * confirmed.
 */
import { typedNumber } from '../../ledger/facts/amounts'
import type { SpecialHedgeDraft } from '../../ledger/records/risk-records'
import { confirmSpecialHedges, type RestoredHedges, restoreSpecialHedges } from '../../ledger/risk/hedge-batches'
import { parseSpecialHedge, previewSpecialHedges } from '../../ledger/risk/hedge-drafts'
import { setRiskLimit } from '../../ledger/settings/common-settings'
import { commit, persistDomain } from '../shell/saving'
import {
  captureRiskInput,
  clearConfirmedRiskInput,
  clearRestoredRiskInput,
  clearSpecialInput,
  deferRiskInput,
  editRiskInput,
  emptyRiskInput,
  fieldOf,
  flushSpecialInput,
  markRiskInput,
  queueSpecialInput,
  type RiskInputId,
  riskAction,
  riskInputCurrent,
  riskInputValue,
  riskStepBack,
} from './risk-inputs'
import { visibleSpecialDraft } from './special-page'
import { RISK_SCOPE, type SpecialPageEvents, type StatisticsScreen } from './statistics-state'

/** Numbers hedged and restored. */
export function specialHedging(screen: StatisticsScreen): SpecialPageEvents {
  const applyLimit = () => deferRiskInput(screen, () => setSpecialLimit(screen, { quiet: true }))
  const applyRatio = () => setSpecialRatio(screen, { quiet: true })
  // The edit is recorded at once, while `apply` is queued: flushSpecialInput can bring it forward
  // and clearSpecialInput can drop it.
  const typed = (id: RiskInputId, apply: () => void) => () => {
    editRiskInput(screen, id)
    queueSpecialInput(screen, apply)
  }
  return {
    limitTyped: typed('specialRiskLimit', applyLimit),
    limitChanged: riskAction(screen, () => () => saveSpecialLimit(screen)),
    limitConfirmed: riskAction(screen, () => () => confirmSpecialLimit(screen)),
    ratioTyped: typed('specialRiskRatio', applyRatio),
    ratioConfirmed: riskAction(
      screen,
      () => async () => setSpecialRatio(screen) && (await confirmSpecialDraft(screen)),
      screen.show,
    ),
    freeHedgeConfirmed: riskAction(screen, () => {
      // Read at the tap, not in the returned function, so that later typing cannot change what is
      // confirmed.
      const text = fieldOf('riskFreeHedge').value
      return () => confirmFreeHedge(screen, text)
    }),
    specialRestored: riskStepBack(screen, () => restoreSpecial(screen, false)),
    allSpecialRestored: riskStepBack(screen, () => restoreSpecial(screen, true)),
  }
}

interface Typing {
  /** While the user types, nobody tells him that he has not finished. */
  readonly quiet?: boolean
}

/** Takes up the limit that its field holds, unsaved; false when it holds none. */
function setSpecialLimit(screen: StatisticsScreen, { quiet = false }: Typing = {}): boolean {
  const { page, selectedRiskRegion } = screen
  // This call does the work of any queued update, which would otherwise run once more afterwards.
  clearSpecialInput(screen)
  const limit = typedNumber(riskInputValue(screen, 'specialRiskLimit'))
  // null comes from an empty field and takes the limit away; 0, negative numbers, NaN and Infinity
  // are refused.
  const isValid = limit === null || (Number.isFinite(limit) && limit > 0)
  markRiskInput('specialRiskLimit', isValid)
  if (!isValid) {
    if (!quiet) page.showToast('请输入有效的风控金额')
    return false
  }
  // An accepted limit, even an empty one, ends the ratio and clears its field, so that only one of
  // them drives the suggestion.
  screen.specialRatioPoints = null
  emptyRiskInput('specialRiskRatio')
  // Changes the state of the page only; saveSpecialLimit stores it with persistDomain.
  page.adoptDomain(setRiskLimit(page.state, selectedRiskRegion, limit).state)
  screen.showSoon()
  return true
}

const saveSpecialLimit = async (screen: StatisticsScreen): Promise<boolean> =>
  setSpecialLimit(screen) && (await persistDomain(screen.page))

/** The same for the ratio, which is never stored. */
function setSpecialRatio(screen: StatisticsScreen, { quiet = false }: Typing = {}): boolean {
  clearSpecialInput(screen)
  const points = typedNumber(fieldOf('specialRiskRatio').value)
  const isValid = points !== null && points > 0 && points <= 1
  // Kept even when out of range, so that for 1.5 the preview can show its reason in place of
  // chips.
  screen.specialRatioPoints = points
  // An empty field is not marked as wrong, yet the result is still false, so confirming it does
  // nothing.
  markRiskInput('specialRiskRatio', isValid || points === null)
  if (!isValid && points !== null && !quiet) screen.page.showToast('点数须大于0且不超过1')
  screen.showSoon()
  return isValid
}

/** The suggestion as the page shows it. */
export function specialDraft(screen: StatisticsScreen): SpecialHedgeDraft {
  // Without this the draft could lag behind what the field already shows.
  flushSpecialInput(screen)
  const { page, selectedRiskRegion, specialRatioPoints } = screen
  return visibleSpecialDraft(previewSpecialHedges(page.state, selectedRiskRegion, specialRatioPoints, RISK_SCOPE))
}

async function confirmSpecialLimit(screen: StatisticsScreen): Promise<void> {
  // Taken before the first await, so that a limit typed during the saves can be told from the
  // confirmed one.
  const ticket = captureRiskInput(screen, 'specialRiskLimit')
  if (!(await saveSpecialLimit(screen)) || !(await confirmSpecialDraft(screen))) return
  clearConfirmedRiskInput(screen, 'specialRiskLimit', ticket)
}

async function confirmSpecialDraft(screen: StatisticsScreen): Promise<boolean> {
  const { page, selectedRiskRegion: region } = screen
  const ticket = captureRiskInput(screen, 'specialRiskRatio')
  const draft = specialDraft(screen)
  // Read only after specialDraft, whose flush may just have changed the ratio.
  const { specialRatioPoints: points } = screen
  if (!draft.ok) {
    page.showToast(draft.reason)
    return false
  }
  // A hedge by limit uses the limit up; a hedge by ratio leaves the stored limit alone.
  const clearRiskLimit = points === null
  const confirmed = confirmSpecialHedges(page.state, region, draft.changes, RISK_SCOPE, { clearRiskLimit })
  // A refused result goes through `commit` as well; the check of `ok` is what allows `count` to be
  // read below.
  if (!(await commit(page, confirmed)) || !confirmed.ok) return false

  // The ratio is let go only if neither its field nor its points changed during the commit.
  if (riskInputCurrent(screen, 'specialRiskRatio', ticket) && screen.specialRatioPoints === points) {
    screen.specialRatioPoints = null
    clearConfirmedRiskInput(screen, 'specialRiskRatio', ticket)
  }
  screen.show()
  page.showToast(`已抛出 ${confirmed.count} 个号码`)
  return true
}

/** 1头各200 */
async function confirmFreeHedge(screen: StatisticsScreen, text: string): Promise<void> {
  const { page, selectedRiskRegion: region } = screen
  const typed = parseSpecialHedge(text, region, page.state, RISK_SCOPE)
  if (!typed.ok) {
    page.showToast(typed.message)
    return
  }
  const confirmed = confirmSpecialHedges(page.state, region, typed.draft.changes, RISK_SCOPE)
  if (!(await commit(page, confirmed)) || !confirmed.ok) return

  const field = fieldOf('riskFreeHedge')
  // Text changed during the commit is the next hedge and stays.
  if (field.value === text) field.value = ''
  screen.show()
  page.showToast(`已抛出 ${confirmed.count} 个号码`)
}

async function restoreSpecial(screen: StatisticsScreen, all: boolean): Promise<void> {
  flushSpecialInput(screen)
  // Both tickets follow the flush and precede the commit, so they stand for settled input; what is
  // typed while the commit runs can then be told apart.
  const limit = captureRiskInput(screen, 'specialRiskLimit')
  const ratio = captureRiskInput(screen, 'specialRiskRatio')
  const restored = restoreSpecialHedges(screen.page.state, screen.selectedRiskRegion, all, RISK_SCOPE)
  await restoreRiskLog(screen, restored, all, () => {
    clearSpecialInput(screen)
    clearRestoredRiskInput(screen, 'specialRiskLimit', limit)
    clearRestoredRiskInput(screen, 'specialRiskRatio', ratio)
    screen.specialRatioPoints = null
  })
}

/** Saves what was taken back; then `forget` empties the inputs that had asked for it. */
export async function restoreRiskLog(
  screen: StatisticsScreen,
  restored: RestoredHedges,
  all: boolean,
  forget: () => void,
): Promise<void> {
  // When nothing was saved, the inputs and the page stay as they are.
  if (!(await commit(screen.page, restored))) return
  forget()
  screen.show()
  screen.page.showToast(all ? '已恢复全部抛数' : '已恢复上次抛数')
}
