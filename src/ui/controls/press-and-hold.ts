// Not built yet.

export interface PressOptions {
  /** Which elements of the list are its rows. */
  readonly rows: string
  onTap(row: HTMLElement, event: Event): void
  onHold(row: HTMLElement, event: Event): void
  /** While it answers false, a held finger does nothing, but a right click still opens the menu. */
  mayHold?(): boolean
  readonly delayMs?: number
}

/** One gesture for all lists: a tap, or a hold of 500 ms that did not move; never both. */
export function pressAndHold(list: HTMLElement, options: PressOptions): { cancel(): void } {
  return { cancel: () => {} }
}
