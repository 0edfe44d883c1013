// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 三中三 01.02.03/04.05.06: groups that nobody priced. */
export const unpricedFixedSourceTopologyScope: ClauseRecogniser = () => undefined
