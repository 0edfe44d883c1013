import type { Page } from './page-state'
import { saveFeedback } from './saving'

/** An event as it was when the user acted; `value` is what its target held then. */
export interface CapturedEvent {
  readonly type: string
  readonly currentTarget: HTMLElement
  readonly target: HTMLElement
  readonly value: string
}

export interface WriteAction<Command> {
  /** Takes the values at the moment of the press. */
  capture(event: Event): Command
  /** Runs when earlier writes are done, so it reads nothing that may have changed meanwhile. */
  run(command: Command, event: CapturedEvent): unknown
  /** Draws the controls after the command, where one of them may not simply be pressed again. */
  redraw?(): void
}

/** Queues a write; when it fails, the user and the diagnostics are told. Never call it inside a command. */
export async function write(page: Page, run: () => unknown): Promise<unknown> {
  try {
    return await page.store.transact(run)
  } catch (error) {
    console.error(error) // the user is only told that something was not saved
    page.feedback.failure('save', 'write-failed')
    saveFeedback(page, page.store.storageKey, true)
    return undefined
  }
}

/** A press, its values captured, queued. The pressed control is busy until its command ends. */
export function mutationHandler<Command>(page: Page, action: WriteAction<Command>): (event: Event) => Promise<unknown> {
  return async (event) => {
    if (event.type === 'submit') event.preventDefault()
    const control = elementOf(event.currentTarget)
    if (!control || control.getAttribute(BUSY) === 'true') return undefined

    const captured = captureEvent(event, control)
    const command = action.capture(event)
    const hadFocus = document.activeElement === control
    setBusy(control, true)
    const result = await write(page, () => action.run(command, captured))
    setBusy(control, false)
    action.redraw?.()
    if (hadFocus && document.activeElement === document.body) control.focus({ preventScroll: true })
    return result
  }
}

/** An event forgets its `currentTarget` once everybody has heard it. */
function captureEvent({ type, target }: Event, currentTarget: HTMLElement): CapturedEvent {
  const value = target && 'value' in target ? String(target.value) : ''
  return { type, currentTarget, target: elementOf(target) ?? currentTarget, value }
}

/** The element that was touched, or the one that holds it: a button's icon is none of the page's own elements. */
function elementOf(target: EventTarget | null): HTMLElement | null {
  if (target instanceof HTMLElement) return target
  return target instanceof Node ? elementOf(target.parentNode) : null
}

/** Also a form, or a double tap on its button would send it twice. A list that listens for its rows stays free. */
function setBusy(control: HTMLElement, isBusy: boolean): void {
  if (!(control instanceof HTMLButtonElement || control instanceof HTMLFormElement)) return
  if (control instanceof HTMLButtonElement) control.disabled = isBusy
  if (isBusy) control.setAttribute(BUSY, 'true')
  else control.removeAttribute(BUSY)
}

const BUSY = 'data-mutation-busy'
