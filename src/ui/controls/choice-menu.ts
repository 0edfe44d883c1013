// Not built yet.

/** The ids of a select and of the parts that stand for it. */
export interface ChoiceParts {
  readonly select: string
  readonly trigger: string
  readonly label: string
  readonly menu: string
}

/** The select of the settings cards. */
export function bindAuiSingleSelect(parts: ChoiceParts): void {}

export function syncAuiSingleSelect(parts: ChoiceParts): void {}

export function setAuiSelectOpen(trigger: HTMLElement, menu: HTMLElement, open: boolean): void {}

export function toggleAuiSelect(trigger: HTMLElement, menu: HTMLElement): void {}

/** True when one was open. */
export function closeAllAuiSelects(except?: HTMLElement): boolean {
  return false
}
