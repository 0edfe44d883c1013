// Not built yet.

import { oncePer } from '../../../language/once-per'
import type { ClauseRecogniser } from '../../clause-message'

/** A play on each block of lines: every block is built on its own. */
export const explicitGameplayPhysicalBlocksScope: ClauseRecogniser = oncePer(() => undefined)
