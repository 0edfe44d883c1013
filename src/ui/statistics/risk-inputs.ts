import type { RiskWorkspace } from '../../ledger/records/risk-records'
import { riskWorkspace } from '../../ledger/risk/risk-pages'
import { pageElement } from '../shell/page-state'
import { mutationHandler, write } from '../shell/write-actions'
import { RISK_SCOPE, type RiskInputMemory, type StatisticsScreen } from './statistics-state'

export type RiskInputId = 'specialRiskLimit' | 'specialRiskRatio' | 'pingTeThreshold' | 'pingTailThreshold'

/** An input at one moment; it tells later whether the user typed on. */
interface RiskInputTicket {
  readonly key: string
  readonly version: number
  readonly text: string
}

export const fieldOf = (id: string): HTMLInputElement => pageElement(id) as HTMLInputElement

const riskInputKey = ({ selectedRiskRegion }: StatisticsScreen, id: RiskInputId): string =>
  `${selectedRiskRegion}:${id}`

/** The user has typed. */
export function editRiskInput(screen: StatisticsScreen, id: RiskInputId): void {
  const { riskInputVersions, riskInputDrafts, clearedRiskInputs } = screen.typed
  const key = riskInputKey(screen, id)
  riskInputVersions.set(key, (riskInputVersions.get(key) ?? 0) + 1)
  clearedRiskInputs.delete(key)
  riskInputDrafts.set(key, fieldOf(id).value)
}

export function captureRiskInput(screen: StatisticsScreen, id: RiskInputId): RiskInputTicket {
  const key = riskInputKey(screen, id)
  return { key, version: screen.typed.riskInputVersions.get(key) ?? 0, text: fieldOf(id).value }
}

export function riskInputCurrent(screen: StatisticsScreen, id: RiskInputId, ticket: RiskInputTicket): boolean {
  const { key, version, text } = captureRiskInput(screen, id)
  return key === ticket.key && version === ticket.version && text === ticket.text
}

export function riskInputValue(screen: StatisticsScreen, id: RiskInputId): string {
  return fieldOf(id).value || (screen.typed.clearedRiskInputs.get(riskInputKey(screen, id)) ?? '')
}

export function markRiskInput(id: RiskInputId, isValid: boolean): void {
  if (isValid) fieldOf(id).removeAttribute('aria-invalid')
  else fieldOf(id).setAttribute('aria-invalid', 'true')
}

/** After a page was drawn: shows what was typed for this region, else what is stored. */
export function syncRiskInput(screen: StatisticsScreen, id: RiskInputId, stored: number | null): void {
  const { riskInputDrafts, clearedRiskInputs } = screen.typed
  const key = riskInputKey(screen, id)
  const draft = riskInputDrafts.get(key)
  const storedText = stored === null ? '' : String(stored)
  if (draft !== undefined) showText(id, draft)
  else if (clearedRiskInputs.has(key)) {
    clearedRiskInputs.set(key, id === 'specialRiskLimit' ? '' : storedText)
    showText(id, '')
  } else if (document.activeElement !== fieldOf(id)) showText(id, storedText)
}

function showText(id: RiskInputId, text: string): void {
  const field = fieldOf(id)
  if (field.value === text) return // the caret would jump
  field.value = text
  markRiskInput(id, true)
}

/** Empties an input that was confirmed, unless the user typed on. A threshold stays in force. */
export function clearConfirmedRiskInput(screen: StatisticsScreen, id: RiskInputId, ticket: RiskInputTicket): void {
  if (!riskInputCurrent(screen, id, ticket)) return
  const { riskInputDrafts, clearedRiskInputs } = screen.typed
  // An empty field may have been confirmed for the threshold that it still stood for.
  clearedRiskInputs.set(ticket.key, id === 'specialRiskLimit' ? '' : riskInputValue(screen, id))
  riskInputDrafts.delete(ticket.key)
  emptyRiskInput(id)
}

/** Empties an input whose hedge was taken back, unless the user typed on. */
export function clearRestoredRiskInput(screen: StatisticsScreen, id: RiskInputId, ticket: RiskInputTicket): void {
  if (!riskInputCurrent(screen, id, ticket)) return
  const { riskInputVersions, riskInputDrafts, clearedRiskInputs } = screen.typed
  riskInputVersions.set(ticket.key, ticket.version + 1)
  riskInputDrafts.delete(ticket.key)
  clearedRiskInputs.delete(ticket.key)
  emptyRiskInput(id)
}

export function emptyRiskInput(id: RiskInputId): void {
  fieldOf(id).value = ''
  markRiskInput(id, true)
}

/** Typing costs one drawing per frame, and only the latest input is applied. */
export function queueSpecialInput(screen: StatisticsScreen, apply: () => void): void {
  const memory = screen.typed
  memory.pendingSpecialInput = apply
  memory.specialInputFrame ??= requestAnimationFrame(screen.show)
}

/** Applies what was typed since the last frame. Everything that reads the risk does this first. */
export function flushSpecialInput(screen: StatisticsScreen): void {
  const { pendingSpecialInput } = screen.typed
  clearSpecialInput(screen)
  pendingSpecialInput?.()
}

export function clearSpecialInput(screen: StatisticsScreen): void {
  const memory = screen.typed
  if (memory.specialInputFrame !== undefined) cancelAnimationFrame(memory.specialInputFrame)
  memory.specialInputFrame = undefined
  memory.pendingSpecialInput = undefined
}

/** Runs a change that comes from typing: at once, or when the store is free again, and then only the latest. */
export function deferRiskInput(screen: StatisticsScreen, operation: () => void): void {
  const { page, selectedRiskRegion: region } = screen
  if (!page.store.busy) {
    operation()
    return
  }
  const memory = screen.typed
  memory.deferredRiskInput = () => {
    if (screen.selectedRiskRegion === region) operation() // else the fields show another region by now
  }
  if (!memory.riskInputQueued) void runDeferredInput(screen, memory)
}

async function runDeferredInput(screen: StatisticsScreen, memory: RiskInputMemory): Promise<void> {
  let isAdmitted = false
  memory.riskInputQueued = true
  await write(screen.page, () => {
    isAdmitted = true
    const { deferredRiskInput } = memory
    memory.deferredRiskInput = undefined
    deferredRiskInput?.()
  })
  memory.riskInputQueued = false
  // What the store refuses is not tried again: the text stays in its field, and leaving the field saves it.
  if (!isAdmitted) memory.deferredRiskInput = undefined
  else if (memory.deferredRiskInput) await runDeferredInput(screen, memory)
}

/**
 * A write for the region that the user sees. `press` takes the values and answers with the work, which is left out when
 * an earlier press has led to another region meanwhile.
 */
export const riskAction = (
  screen: StatisticsScreen,
  press: (event: Event) => () => unknown,
  redraw?: () => void,
): ((event: Event) => unknown) =>
  mutationHandler(screen.page, {
    capture: (event) => ({ region: screen.selectedRiskRegion, work: press(event) }),
    run: ({ region, work }) => (region === screen.selectedRiskRegion ? work() : undefined),
    ...(redraw && { redraw }),
  })

/** Takes a double tap for one: whoever goes a step back with it wants one step, not two. */
export function riskStepBack(screen: StatisticsScreen, goBack: () => unknown): (event: Event) => unknown {
  let lastTap = Number.NEGATIVE_INFINITY
  return riskAction(screen, ({ timeStamp }) => {
    const isSecondTap = timeStamp - lastTap < DOUBLE_TAP_MS
    lastTap = timeStamp
    return isSecondTap ? () => undefined : goBack
  })
}

const DOUBLE_TAP_MS = 600

/** All pages of the chosen region, after an audit. */
export function riskData(screen: StatisticsScreen): RiskWorkspace {
  flushSpecialInput(screen)
  return riskWorkspace(screen.page.state, screen.selectedRiskRegion, RISK_SCOPE)
}
