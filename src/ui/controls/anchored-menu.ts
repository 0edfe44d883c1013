// Not built yet.

export interface MenuItem {
  readonly label: string
  readonly danger?: boolean
  action(): void
}

/** The menu of a row that was held. */
export function openContextMenu(target: HTMLElement, items: readonly MenuItem[]): void {}

/** True when there was one to close. */
export function closeContextMenu(): boolean {
  return false
}

/** Places a menu beside its row. */
export function positionAnchoredMenu(menu: HTMLElement, target: HTMLElement): void {}
