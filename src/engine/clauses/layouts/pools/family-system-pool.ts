// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 二连鼠牛10 三连虎兔龙5 复式…各10: priced linked lines, then one pool for several plays. */
export const confirmedFamilyRunsAndSharedSystemPoolScope: ClauseRecogniser = () => undefined
