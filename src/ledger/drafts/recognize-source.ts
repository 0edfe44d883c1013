import type { WorkspaceState } from '../records/workspace-records'
import { recognizeContinuation } from './continuation-recognition'
import { type Recognition, type RecognitionOptions, recognizeFreshSource } from './fresh-recognition'

/** What the text in the editor means, whether it is new or left over from a message. */
export function recognizeSource(
  state: WorkspaceState,
  source: string,
  { ignoreContinuation = false, ...options }: RecognitionOptions = {},
): Recognition {
  if (state.draftContinuation && !ignoreContinuation) return recognizeContinuation(state, source)
  return recognizeFreshSource(state, source, options)
}
