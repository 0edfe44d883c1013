// Not built yet.

import type { ClauseMessage, ClauseRecogniser } from './clause-message'

/** What a row asks of a message before its layout is tried. */
export type MessageCondition = (message: ClauseMessage) => boolean

/** The layout, tried only where the condition holds. */
export function when(condition: MessageCondition, recogniser: ClauseRecogniser): ClauseRecogniser {
  return (message, build) => (condition(message) ? recogniser(message, build) : undefined)
}

/** The layouts in their order; the first that answers wins. */
export function firstOf(...recognisers: readonly ClauseRecogniser[]): ClauseRecogniser {
  return (message, build) => {
    for (const recogniser of recognisers) {
      const model = recogniser(message, build)
      if (model) return model
    }
    return undefined
  }
}

export const allowsAtomicGraph: MessageCondition = (message) => message.allowCapabilityAtomicGraph

export const allowsPrefixSplit: MessageCondition = (message) => message.allowClosedPrefixSplit

// What rows of the cascade ask

/** A cancel, a negation, a query, or a modifier that nobody could read. */
export const hasControl: MessageCondition = () => false

/** 三中三01.02.03 10 04.05.06 特码5: the only play stands between amounts, with selections in front of it. */
export const hasTitleBehindPrice: MessageCondition = () => false

/** 1. 鼠牛 2. 虎兔: the numbers of a list of groups. The closed prefix may be split off. */
export const splitsNumberedList: MessageCondition = () => false

/** Two amounts, and a token that may part a selection from its price; no period, cancel or count of combinations. */
export const hasPriceBoundaryCandidate: MessageCondition = () => false

/** Two positive amounts and a doubtful token, without a play. */
export const hasDoubtfulPricesWithoutPlay: MessageCondition = () => false

/** 鼠特肖10: every play takes single zodiacs, and one stands behind its zodiac. */
export const hasPlayBehindZodiac: MessageCondition = () => false

/** Two positive amounts under the only play, whose selections may each be an order. */
export const hasSeveralPricesForSingles: MessageCondition = () => false

/** A line with selections and no amount. */
export const hasUnpricedLine: MessageCondition = () => false

/** 复式 somewhere. */
export const hasSystemCombination: MessageCondition = () => false

/** 复式 somewhere, and selections on a line below an amount. */
export const hasSystemAbovePricedLines: MessageCondition = () => false

/** No line is a play alone, without selection and amount. */
export const hasNoHeadingLine: MessageCondition = () => false

/** 鼠牛10特肖: the only play takes single zodiacs, and stands behind selections and amounts. */
export const endsWithZodiacPlay: MessageCondition = () => false

/** More than two 拖 under the only play, which draws one from each of its pools. */
export const dragsThroughPools: MessageCondition = () => false

/** 拖 under the only play, which takes two. */
export const dragsForPairs: MessageCondition = () => false

/** 拖 somewhere. */
export const hasDrag: MessageCondition = () => false

/** 鼠10平: a play as suffix of a zodiac. */
export const hasCompactZodiacSuffix: MessageCondition = () => false

// What the routing asks besides; where it may split

/** 复式 and a leftover word in one token, and no control. */
export const hasUnresolvedSystemCompound: MessageCondition = () => false

/** Selections without an amount, then on a later line their title and price. */
export const hasPostfixTitleLine: MessageCondition = () => false

/** Numbers behind a price marker, the first of three amounts, and more selections; or a numbered list of groups. */
export const hasPricedListBeforeOthers: MessageCondition = () => false

/** (10): a price in brackets of which nobody knows what it pays for. */
export const hasUnresolvedBracketPrice: MessageCondition = () => false
