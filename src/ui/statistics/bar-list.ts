// Not built yet.

export interface Bar {
  readonly label: string
  readonly amount: number
  readonly won: boolean
}

/** Bars, the largest first. */
export function renderBarList(target: HTMLElement, bars: readonly Bar[]): void {}

export function layoutBarAmounts(target: HTMLElement): void {}
