// Not built yet.

import type { ModelPass } from '../clause-message'

/** 01各10新老, then another line: the regions belong to the clause of that price. */
export const attachLocalParallelRegionSuffixes: ModelPass = (message, model) => model
