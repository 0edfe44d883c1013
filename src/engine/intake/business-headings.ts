// Not built yet.
import { HEADING_VOCABULARY, type HeadingVocabulary } from './heading-surfaces'
import { createOrderStructure, type OrderStructure, type OrderStructureRules } from './order-structure'

export interface HeadingRules extends OrderStructureRules {
  /** Only a text that is a heading as a whole; no period before it, no price word behind it. */
  readonly wholeTextFormsOnly: boolean
}

/** Is this line order text? Each question is about a text as it stands and about nothing else. */
export interface HeadingTests extends Omit<OrderStructure, 'hasExplicitEnvelopeBusinessStructureUncached'> {
  isBusinessSemanticHeader(value: string): boolean
  hasExplicitEnvelopeBusinessStructure(value: string): boolean
  isComposedSelectionHeader(value: string): boolean
  isComposedSystemCombinationHeader(value: string): boolean
  isComposedRegionGameplayHeader(value: string): boolean
  isComposedGameplayHeader(value: string): boolean
  isComposedParallelRegionHeader(value: string): boolean
  /** The heading without the marks at its end. */
  normalizedBusinessHeader(value: string): string
}

/** The tests over a vocabulary, with answers of their own to remember. */
export function createHeadingTests(vocabulary: HeadingVocabulary, rules: HeadingRules): HeadingTests {
  const structure = createOrderStructure(vocabulary, rules)
  return {
    isBusinessSemanticHeader: boundedEnvelopePredicate(() => false),
    hasExplicitEnvelopeBusinessStructure: boundedEnvelopePredicate((value) =>
      structure.hasExplicitEnvelopeBusinessStructureUncached(value, false),
    ),
    isComposedSelectionHeader: boundedEnvelopePredicate(() => false),
    isComposedSystemCombinationHeader: () => false,
    isComposedRegionGameplayHeader: () => false,
    isComposedGameplayHeader: () => false,
    isComposedParallelRegionHeader: () => false,
    normalizedBusinessHeader: (value) => value,
    hasTightNumberLabelPriceRelation: structure.hasTightNumberLabelPriceRelation,
    punctuatedInlineContainsPricedBusiness: structure.punctuatedInlineContainsPricedBusiness,
  }
}

/** The predicate with its latest answers remembered. */
export function boundedEnvelopePredicate(predicate: (value: string) => boolean): (value: string) => boolean {
  return predicate
}

export const HEADING_TESTS = createHeadingTests(HEADING_VOCABULARY, {
  wholeTextFormsOnly: false,
  tightRelations: true,
  priceAfterNumberLabel: true,
})

export const {
  isBusinessSemanticHeader,
  hasExplicitEnvelopeBusinessStructure,
  isComposedSelectionHeader,
  isComposedSystemCombinationHeader,
  isComposedRegionGameplayHeader,
  isComposedGameplayHeader,
  isComposedParallelRegionHeader,
  normalizedBusinessHeader,
  hasTightNumberLabelPriceRelation,
  punctuatedInlineContainsPricedBusiness,
} = HEADING_TESTS
