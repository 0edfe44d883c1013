// Not built yet.

import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import type { ClauseMessage } from '../clause-message'

/** The lines of a message; a play word that a line break runs through keeps its lines together. */
export const gameplayAtomicPhysicalLineRanges = oncePer((message: ClauseMessage): readonly SourceRange[] => [
  { start: 0, end: message.sourceText.length },
])
