// Not built yet.
import type { WorkspaceState } from '../ledger/records/workspace-records'
import type { Device } from '../platform/bridge/device'
import type { WorkspaceStore } from '../platform/store/workspace-store'

/** Why the page must not work with this ledger; nothing when it may. */
export function readOnlyReason(device: Device, store: WorkspaceStore, state: WorkspaceState): string | undefined {
  return undefined
}

/** A broken or locked ledger: shows why, and starts nothing that could write. */
export function stopReadOnly(device: Device, reason: string): void {}

/** The page starts hidden, so that nobody touches it half-made. */
export function revealBoot(): void {
  document.querySelector('.preview-shell')?.removeAttribute('hidden')
  document.documentElement.removeAttribute('data-app-booting')
}
