/*
 * Reads a list of tokens into numbered terms by running a fixed chain of passes over it. The
 * passes share one growing list of terms, so a later pass can see what earlier ones found and hold
 * back, and moving a pass changes both results and ids. After the last pass, price terms that
 * repeat each other are merged and the list is put in text order.
 */
import type { SemanticEvidence, SemanticEvidenceKind } from '../evidence/evidence-token'
import { attributeAtoms, operatorsBetweenAttributes, zodiacAttributeIntersections } from './attribute-terms'
import {
  type CanonicalEvidenceTerm,
  type CanonicalEvidenceTerms,
  collapseEquivalentPricingTerms,
  declarations,
  type FoundTerm,
  pricingConnectorCandidates,
  systemCombinationTokens,
  type TermPass,
  tokensOf,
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
  where('命令', placeOrderPrices),
  where('玩法', specialNumberPrices),
  where('生肖', zodiacNumberMarkers),
  singleItemMarkers,
  symbolMarkers,
  postfixZodiacClassifiers,
  where('生肖', eachZodiacMarkers),
  where('生肖', singleZodiacAmounts),
  where('单位', amountsBeforeUnit),
  where('玩法', directZodiacGameplays),
  systemCombinationSurfaces,
  where('属性', packageGameplays),
  where('属性', packagePrefixes),
  where('玩法', tailGameplays),
  where('玩法', notInGameplays),
  selectionRoleSurfaces,
  where('属性', attributeAtoms),
  where('属性', operatorsBetweenAttributes),
  where('属性', zodiacAttributeIntersections),
  ascendingNumberRanges,
  invalidNumberRanges,
  parallelOperators,
  where('属性', joinedTails),
  where('单位', loneSelectionAmount),
]

/** A pass that finds nothing without a token of this kind. */
function where(kind: SemanticEvidenceKind, pass: TermPass): TermPass {
  // The guard may wrap a pass only if the pass can find nothing without a token of this kind;
  // otherwise its terms would be lost silently.
  return (ordered, terms) => (tokensOf(ordered, kind).length > 0 ? pass(ordered, terms) : [])
}

/** What the tokens of a message, or of one clause, say about price, play, grouping and selection. */
export function canonicalizeEvidenceTerms(evidence: readonly SemanticEvidence[]): CanonicalEvidenceTerms {
  // The passes rely on tokens sorted by start. The sort works on a copy, so the caller's array
  // keeps its order; tokens with the same start stay in the order given.
  const ordered = evidence.toSorted((a, b) => a.start - b.start)
  const terms: CanonicalEvidenceTerm[] = []
  for (const pass of TERM_PASSES) {
    // The pass gets the live list, but its own terms are added after it returns, so it sees the
    // finds of earlier passes and not its own.
    const found = pass(ordered, terms)
    // Numbers run on across passes: if the first finds two terms, canonical-1 and canonical-2, the
    // next pass starts at canonical-3.
    if (found.length > 0) for (const term of found) terms.push(numbered(terms.length + 1, term))
  }
  // Merging waits for the last pass, since several may price the same marker. A merged term keeps
  // the id of its first part, so the ids can have gaps afterwards.
  const collapsed = collapseEquivalentPricingTerms(terms, ordered)
  // The merge puts prices behind all other terms, so text order must be restored. At equal starts
  // the other terms stay before the prices.
  return collapsed.toSorted((a, b) => a.sourceRange.start - b.sourceRange.start)
}

/** Copies the lists and the range, for they may be those of a token. */
const numbered = (number: number, found: FoundTerm): CanonicalEvidenceTerm => ({
  termId: `canonical-${number}`,
  concept: found.concept,
  canonicalValue: found.canonicalValue,
  sourceTokenIds: found.sourceTokenIds.slice(),
  knowledgeIds: found.knowledgeIds.slice(),
  sourceRange: { start: found.sourceRange.start, end: found.sourceRange.end },
})
