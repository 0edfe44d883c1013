// Not built yet.

import { type Outcome, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'

/** The nicknames that a declarant may keep or accept. */
export function nicknameAcceptanceOptions(workspace: WorkspaceState, declarantId: string): readonly string[] {
  return []
}

export function assignNickname(
  workspace: WorkspaceState,
  nickname: string,
  declarantId: string,
): Outcome<{ absorbedDeclarantIds: readonly string[] }> {
  return refuse(workspace, '尚未实现')
}

export function replaceAcceptedNicknames(
  workspace: WorkspaceState,
  declarantId: string,
  nicknames: readonly string[],
): Outcome<{ absorbedDeclarantIds: readonly string[]; removedNicknames: readonly string[] }> {
  return refuse(workspace, '尚未实现')
}
