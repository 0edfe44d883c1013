// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { resolveSemanticBankerDragFacts, type SemanticBankerDragFacts } from '../../terms/banker-drag-facts'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import type { SemanticSelectionSourceUnion } from '../../terms/selection-operands'
import {
  resolveSemanticSelectionRelationFacts,
  type SemanticSelectionRelationFacts,
} from '../../terms/selection-relations'
import { resolveSemanticAttributeSelectionFacts, type SemanticAttributeSelectionFacts } from '../facts/attribute-facts'
import type { SemanticIntentScope } from './intent-bundle'
import type { PackageAuthority } from './packages-and-ranges'

/** The tokens of one scope, sorted out for the intents. Lists keep the order of the text. */
export interface PreparedEvidence {
  readonly scopes: readonly SemanticIntentScope[]
  /** As the caller gave it. */
  readonly evidence: readonly SemanticEvidence[]
  /** Sorted by start. */
  readonly ordered: readonly SemanticEvidence[]
  /** The text that the tokens cover, at their offsets, with blanks between. */
  readonly sourceText: string

  readonly canonicalTerms: CanonicalEvidenceTerms
  readonly canonicalPricingTerms: CanonicalEvidenceTerms
  readonly onlyPerSelectionPricing: boolean
  readonly systemCombinationTerms: CanonicalEvidenceTerms
  readonly bankerBoundaryTerms: CanonicalEvidenceTerms
  readonly dragBoundaryTerms: CanonicalEvidenceTerms
  readonly parallelOperatorTerms: CanonicalEvidenceTerms
  readonly rangeOperatorTerms: CanonicalEvidenceTerms
  readonly pingTailTerm?: CanonicalEvidenceTerms[number]
  readonly linkedTailTerm?: CanonicalEvidenceTerms[number]
  readonly packageTerm?: CanonicalEvidenceTerms[number]

  /** Noise that may mean something; a zodiac list is then not expanded. */
  readonly hasUnsafeUnconsumedNoise: boolean
  readonly hasUnresolvedAttributeSlotSurface: boolean

  readonly packageRequested: boolean
  readonly packageGameplay?: string
  readonly packageAttributeToken?: SemanticEvidence
  readonly packageAuthority?: PackageAuthority
  readonly packagePerSelectionPricing: boolean

  readonly gameplayTokens: readonly SemanticEvidence[]
  readonly explicitGameplay?: string
  readonly explicitGameplayCapability?: GameplayCapability

  /** 5复4 before the selections. */
  readonly fiveChooseFour: boolean
  readonly cancellationTokens: readonly SemanticEvidence[]
  readonly queryTokens: readonly SemanticEvidence[]
  readonly placeOrderTokens: readonly SemanticEvidence[]
  readonly regionTokens: readonly SemanticEvidence[]
  /** 某某彩: it looks like a region and is none that we know. */
  readonly unregisteredRegionTokens: readonly SemanticEvidence[]

  readonly amountTokens: readonly SemanticEvidence[]
  readonly unitToken?: SemanticEvidence
  readonly selectionTokens: readonly SemanticEvidence[]
  readonly attributeTokens: readonly SemanticEvidence[]
  readonly zodiacTokens: readonly SemanticEvidence[]
  readonly tailTokens: readonly SemanticEvidence[]

  readonly bankerDragFacts: SemanticBankerDragFacts
  readonly attributeFacts: SemanticAttributeSelectionFacts
  readonly relationFacts: SemanticSelectionRelationFacts
  readonly rangeResolution?: SemanticSelectionSourceUnion
}

/** Terms that are given, even none, are used; otherwise they are read from the evidence. */
export function prepareEvidence(
  evidence: readonly SemanticEvidence[],
  scopes: readonly SemanticIntentScope[],
  canonicalTerms: CanonicalEvidenceTerms = canonicalizeEvidenceTerms(evidence),
): PreparedEvidence {
  const ordered = evidence.toSorted((left, right) => left.start - right.start)
  return {
    scopes,
    evidence,
    ordered,
    sourceText: '',
    canonicalTerms,
    canonicalPricingTerms: [],
    onlyPerSelectionPricing: false,
    systemCombinationTerms: [],
    bankerBoundaryTerms: [],
    dragBoundaryTerms: [],
    parallelOperatorTerms: [],
    rangeOperatorTerms: [],
    hasUnsafeUnconsumedNoise: false,
    hasUnresolvedAttributeSlotSurface: false,
    packageRequested: false,
    packagePerSelectionPricing: false,
    gameplayTokens: [],
    fiveChooseFour: false,
    cancellationTokens: [],
    queryTokens: [],
    placeOrderTokens: [],
    regionTokens: [],
    unregisteredRegionTokens: [],
    amountTokens: [],
    selectionTokens: [],
    attributeTokens: [],
    zodiacTokens: [],
    tailTokens: [],
    bankerDragFacts: resolveSemanticBankerDragFacts(ordered, [], canonicalTerms),
    attributeFacts: resolveSemanticAttributeSelectionFacts(ordered, [], canonicalTerms, {
      packageRequested: false,
      inferredTailUnion: false,
      authorityBankerDragShapeApproved: false,
    }),
    relationFacts: resolveSemanticSelectionRelationFacts(ordered, [], canonicalTerms, {
      exactEachNumberPricing: false,
      parallelSelectionSyntax: false,
      explicitParallelSetUnionSyntax: false,
    }),
  }
}
