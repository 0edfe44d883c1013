// Not built yet.
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import {
  type WorkspaceView,
  type WorkspaceViewSelectors,
  workspaceViewProjection,
} from '../../ledger/views/workspace-view'
import type { Page } from './page-state'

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
): WorkspaceView {
  return workspaceViewProjection(page.state, selection)
}

export function releaseWorkspaceView(page: Page): void {}

/** Profile id to profile name. */
export function pricingNameMap(page: Page): ReadonlyMap<string, string> {
  return new Map()
}
