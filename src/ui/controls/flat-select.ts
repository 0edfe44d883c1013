// Not built yet.

/** Dresses every select of the app that lies in no settings card. Call it after options or value changed by code. */
export function syncFlatSelects(): void {}

export function openFlatSelect(select: HTMLSelectElement): void {}

/** True when one was open. */
export function closeFlatSelect(): boolean {
  return false
}
