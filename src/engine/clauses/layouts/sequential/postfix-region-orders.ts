// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 01各10新澳 02各20老澳: a region behind each run of orders. */
export const postfixRegionBusinessSequenceScope: ClauseRecogniser = () => undefined

/** 01.02新澳各10: the region stands before the price. */
export const singlePostfixRegionPricingScope: ClauseRecogniser = () => undefined
