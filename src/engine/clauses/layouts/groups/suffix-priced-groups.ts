// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 三中三 01.02.03 04.05.06 各10: groups, and one price at the end. */
export const confirmedFixedGroupsWithSharedSuffixScope: ClauseRecogniser = () => undefined
