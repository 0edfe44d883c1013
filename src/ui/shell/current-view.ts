import type { WorkspaceState } from '../../ledger/records/workspace-records'
import {
  type WorkspaceView,
  type WorkspaceViewSelectors,
  workspaceViewProjection,
} from '../../ledger/views/workspace-view'
import type { Page, ShownView } from './page-state'

/** A view that the worker made, with what it was made for. */
export interface DisplayReceipt {
  readonly state: WorkspaceState
  readonly version: number
  readonly signature: string
  readonly projection: WorkspaceView
}

/** One projection for all screens, until the business changes. */
export function currentWorkspaceView(
  page: Page,
  fresh = false,
  selection?: WorkspaceViewSelectors,
  receipt?: DisplayReceipt,
): ShownView {
  const { state, memory } = page
  const { version } = page.intake.capture()
  if (memory.view?.version === version && !fresh && !selection) return memory.view

  const isFitting =
    receipt?.state === state && receipt.version === version && receipt.signature === signatureOf(selection)
  memory.view = {
    ...(isFitting ? receipt.projection : workspaceViewProjection(state, selection)),
    state,
    version,
    ...(selection?.list && { listSignature: signatureOf(selection.list) }),
    ...(selection?.detail && { detailSignature: signatureOf(selection.detail) }),
  }
  return memory.view
}

/** Two selections are the same when their texts are, and so are two lists or two details. */
export const signatureOf = (selection: object | undefined): string => JSON.stringify(selection ?? null)

export function releaseWorkspaceView(page: Page): void {
  page.memory.view = undefined
}

/** Profile id to profile name. */
export function pricingNameMap(page: Page): ReadonlyMap<string, string> {
  return new Map(currentWorkspaceView(page).pricing.profiles.map(({ id, name }) => [id, name]))
}
