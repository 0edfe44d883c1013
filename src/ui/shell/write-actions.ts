// Not built yet.
import type { Page } from './page-state'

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
}

/** A press, its values captured, queued. The pressed control is busy until its command ends. */
export function mutationHandler<Command>(page: Page, action: WriteAction<Command>): (event: Event) => Promise<unknown> {
  return async () => {}
}
