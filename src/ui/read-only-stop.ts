import { html } from 'lit-html'
import { workspaceShapeIssue } from '../ledger/integrity/workspace-shape'
import type { WorkspaceState } from '../ledger/records/workspace-records'
import type { Device } from '../platform/bridge/device'
import type { WorkspaceStore } from '../platform/store/workspace-store'
import { showIntegrityCard } from './shell/integrity-dialog'
import { pageElement } from './shell/page-state'

/** Why the page must not work with this ledger; nothing when it may. In a browser a second page may at least read. */
export function readOnlyReason(
  { isNative }: Device,
  { writable, reason }: WorkspaceStore,
  state: WorkspaceState,
): string | undefined {
  return workspaceShapeIssue(state) ?? (isNative && !writable ? reason : undefined)
}

/** A broken or locked ledger: shows why, and starts nothing that could write. */
export function stopReadOnly(device: Device, reason: string): void {
  for (const part of document.querySelectorAll<HTMLElement>('.screen, .nav')) {
    part.inert = true
    part.ariaDisabled = 'true'
  }
  revealBoot() // first, for nothing hidden takes the focus
  showIntegrityCard(pageElement('orderIntegrityModal'), {
    title: '数据需核对',
    summary: '数据需核对，暂不可修改。请核对后重新打开。',
    content: html`<p class="integrity-reason">${reason}</p>`,
    close: { label: '重新检查', press: () => location.reload() },
  })
  device.ready()
}

/** The page starts hidden, so that nobody touches it half-made. */
export function revealBoot(): void {
  document.querySelector('.preview-shell')?.removeAttribute('hidden')
  document.documentElement.removeAttribute('data-app-booting')
}
