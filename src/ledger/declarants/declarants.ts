// Not built yet.

import type { Declarant } from '../records/order-records'
import { type Outcome, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'

/** Made once for many orders; whoever is created is entered in it. */
export interface DeclarantLookup {
  readonly byNickname: Map<string, Declarant>
  readonly names: Set<string>
}

export function declarantForNickname(state: WorkspaceState, nickname: string): Declarant | undefined {
  return undefined
}

/** Who holds the nickname, created if need be. Nothing when it is somebody's display name and no nickname. */
export function ensureDeclarant(
  state: WorkspaceState,
  nickname: string | undefined,
  lookup?: DeclarantLookup,
): { readonly state: WorkspaceState; readonly declarant: Declarant } | undefined {
  return undefined
}

/** 新增申报人: someone who has no order yet. */
export function addDeclarant(workspace: WorkspaceState, name: string): Outcome<{ declarantId: string }> {
  return refuse(workspace, '尚未实现')
}

export function renameDeclarant(
  workspace: WorkspaceState,
  declarantId: string,
  name: string,
): Outcome<{ unchanged?: true }> {
  return refuse(workspace, '尚未实现')
}
