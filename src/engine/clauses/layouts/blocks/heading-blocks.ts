// Not built yet.

import { oncePer } from '../../../language/once-per'
import type { ClauseRecogniser } from '../../clause-message'

/** 特码01各10 平特一肖鼠20: a block behind each heading. */
export const explicitPrefixGameplayBlocksScope: ClauseRecogniser = oncePer(() => undefined)
