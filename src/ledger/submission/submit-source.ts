// Not built yet.

import type { WorkspaceState } from '../records/workspace-records'
import { submitFresh } from './fresh-submission'
import type { Submission, SubmissionOptions } from './submission-facts'

/** Books what the text in the editor means, once; what is open stays there. */
export function submitSource(workspace: WorkspaceState, text: string, options: SubmissionOptions = {}): Submission {
  return submitFresh(workspace, text, options)
}
