// Not built yet.

import type { ModelPass } from '../clause-message'

/** 特肖鼠牛各10: each zodiac becomes a clause of its own. */
export const splitZodiacSelections: ModelPass = (message, model) => model
