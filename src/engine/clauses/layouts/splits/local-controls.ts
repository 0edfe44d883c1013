// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 01各10 02不要: what is cancelled stands apart, the rest goes on. */
export const locallyIsolatedControlScope: ClauseRecogniser = () => undefined
