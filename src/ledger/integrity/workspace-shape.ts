// Not built yet.

import type { WorkspaceState } from '../records/workspace-records'

/** The first container that is not whole, in words for the user. */
export function workspaceShapeIssue(state: unknown): string | null {
  return null
}

const reviewNotes = new WeakMap<object, string>()

/** Why stored orders under accepted nicknames need a look. The note stands beside the workspace and is never stored. */
export const acceptedPricingReview = (state: WorkspaceState): string | undefined => reviewNotes.get(state)

export function noteAcceptedPricingReview(state: WorkspaceState, reason: string): WorkspaceState {
  reviewNotes.set(state, reason)
  return state
}
