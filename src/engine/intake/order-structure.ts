// Not built yet.
import type { HeadingVocabulary } from './heading-surfaces'

/** 10, 1.5, 二十: an amount as part of a pattern. */
export const COMPACT_ORDER_AMOUNT = '(?!)'

/** A whole text that is one amount, with or without its unit. */
export const COMPLETE_ENVELOPE_AMOUNT_PATTERN = /(?!)/u

export interface OrderStructureRules {
  /** 48号85 counts as order. */
  readonly tightRelations: boolean
  /** A number behind a leading 号 may be a price. */
  readonly priceAfterNumberLabel: boolean
}

export interface OrderStructure {
  /** Whether selections, relations and amounts make up the text. Behind a draw period less is enough. */
  hasExplicitEnvelopeBusinessStructureUncached(value: string, explicitPeriodContext: boolean): boolean
  /** 澳门48号85: region words, then number, label and price. */
  hasTightNumberLabelPriceRelation(surface: string): boolean
  /** Something to bet on and a price for each, anywhere in the text. */
  punctuatedInlineContainsPricedBusiness(value: string): boolean
}

/** Walks selections, relations, amounts. */
export function createOrderStructure(vocabulary: HeadingVocabulary, rules: OrderStructureRules): OrderStructure {
  return {
    hasExplicitEnvelopeBusinessStructureUncached: () => false,
    hasTightNumberLabelPriceRelation: () => false,
    punctuatedInlineContainsPricedBusiness: () => false,
  }
}
