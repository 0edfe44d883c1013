// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 三中三 …共4组各5=20, and more tiers like it. */
export const confirmedFixedGroupDeclaredTiersScope: ClauseRecogniser = () => undefined
