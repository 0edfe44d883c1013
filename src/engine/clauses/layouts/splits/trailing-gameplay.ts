// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 01各10 三中三: a play at the end that has no order. */
export const trailingUnboundGameplayScope: ClauseRecogniser = () => undefined
