// Not built yet.

import type { ModelPass } from '../clause-message'

/** An unknown word with 买0一个号, then a priced line: the prefix stays apart, as an open clause. */
export const retainUnresolvedZeroPricePrefix: ModelPass = (message, model) => model
