// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 买01 and a word that nobody knows. */
export const placedNumberBeforeUnknownSuffixScope: ClauseRecogniser = () => undefined

/** 买01.02, then 03各10: an unpriced start before a priced order. */
export const incompleteRelationPrefixAndPricedSiblingScope: ClauseRecogniser = () => undefined
