// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 01.02.03.04各10复式三中三=40: the title of a pool stands at the end. */
export const singleContentPostfixSystemGameplayScope: ClauseRecogniser = () => undefined
