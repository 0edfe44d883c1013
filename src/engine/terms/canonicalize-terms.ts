import type { SemanticEvidence } from '../evidence/evidence-token'
import { frozen } from '../numbers/frozen'
import {
  attributeAtoms,
  operatorsBetweenAttributes,
  touchingAttributes,
  zodiacAttributeIntersections,
} from './attribute-terms'
import {
  type CanonicalEvidenceTerm,
  type CanonicalEvidenceTerms,
  collapseEquivalentPricingTerms,
  declarations,
  type FoundTerm,
  pricingConnectorCandidates,
  systemCombinationTokens,
  type TermPass,
} from './canonical-term'
import {
  directZodiacGameplays,
  eachZodiacMarkers,
  notInGameplays,
  packageGameplays,
  packagePrefixes,
  postfixZodiacClassifiers,
  selectionRoleSurfaces,
  singleZodiacAmounts,
  systemCombinationSurfaces,
  tailGameplays,
  tailsUnderGameplay,
} from './gameplay-terms'
import {
  amountsBeforeUnit,
  loneSelectionAmount,
  numberAmountPairMarkers,
  placeOrderPrices,
  specialNumberPrices,
} from './implied-price-terms'
import { ascendingNumberRanges, invalidNumberRanges, joinedTails, parallelOperators } from './operator-terms'
import {
  inferredPricingBases,
  markerKnowledgeBases,
  normalisedPerSelectionMarkers,
  postfixQuantityMarkers,
  singleItemMarkers,
  symbolMarkers,
  writtenPricingSurfaces,
  zodiacNumberMarkers,
} from './written-price-terms'

/** Everything that tokens can say. Later passes refuse where an earlier one has spoken, and ids follow the order. */
const TERM_PASSES: readonly TermPass[] = [
  postfixQuantityMarkers,
  systemCombinationTokens,
  declarations,
  pricingConnectorCandidates,
  inferredPricingBases,
  normalisedPerSelectionMarkers,
  markerKnowledgeBases,
  writtenPricingSurfaces,
  numberAmountPairMarkers,
  placeOrderPrices,
  specialNumberPrices,
  zodiacNumberMarkers,
  singleItemMarkers,
  symbolMarkers,
  postfixZodiacClassifiers,
  eachZodiacMarkers,
  singleZodiacAmounts,
  amountsBeforeUnit,
  directZodiacGameplays,
  systemCombinationSurfaces,
  packageGameplays,
  packagePrefixes,
  tailGameplays,
  tailsUnderGameplay,
  notInGameplays,
  selectionRoleSurfaces,
  attributeAtoms,
  operatorsBetweenAttributes,
  zodiacAttributeIntersections,
  touchingAttributes,
  ascendingNumberRanges,
  invalidNumberRanges,
  parallelOperators,
  joinedTails,
  loneSelectionAmount,
]

/** What the tokens of a message, or of one clause, say about price, play, grouping and selection. */
export function canonicalizeEvidenceTerms(evidence: readonly SemanticEvidence[]): CanonicalEvidenceTerms {
  const ordered = evidence.toSorted((a, b) => a.start - b.start)
  const terms: CanonicalEvidenceTerm[] = []
  for (const pass of TERM_PASSES) {
    for (const found of pass(ordered, terms)) terms.push(numbered(terms.length + 1, found))
  }
  const collapsed = collapseEquivalentPricingTerms(terms, ordered)
  return frozen(collapsed.toSorted((a, b) => a.sourceRange.start - b.sourceRange.start))
}

/** Copies the lists and the range, for they may be those of a token. */
const numbered = (number: number, found: FoundTerm): CanonicalEvidenceTerm => ({
  termId: `canonical-${number}`,
  concept: found.concept,
  canonicalValue: found.canonicalValue,
  sourceTokenIds: [...found.sourceTokenIds],
  knowledgeIds: [...found.knowledgeIds],
  sourceRange: { start: found.sourceRange.start, end: found.sourceRange.end },
})
