// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 三中三 01.02.03, 三中三 04.05.06, 各10: one heading again and again, one price at the end. */
export const repeatedFixedHeadingSharedPriceScope: ClauseRecogniser = () => undefined
