// Not built yet.

import type { WorkspaceState } from '../records/workspace-records'

/** Names by which the engine may tell that a line is a sender's head. */
export function registeredSenderKeys(state: WorkspaceState): readonly string[] {
  return []
}
