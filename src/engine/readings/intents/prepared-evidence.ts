import { isSelectionToken, type Tokens } from '../../evidence/evidence-token'
import {
  projectSemanticCapabilityTailSelections,
  projectSemanticCoreTailSuffixSelections,
} from '../../evidence/roles/selection-checks'
import { byStart, tokenIndex } from '../../evidence/token-index'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import {
  hasResolvedSides,
  resolveSemanticBankerDragFacts,
  type SemanticBankerDragFacts,
} from '../../terms/banker-drag-facts'
import {
  type CanonicalEvidenceTerm,
  type CanonicalEvidenceTerms,
  isPricingTerm,
  termsOf,
} from '../../terms/canonical-term'
import type { SemanticSelectionSourceUnion } from '../../terms/selection-operands'
import {
  resolveSemanticSelectionRelationFacts,
  type SemanticSelectionRelationFacts,
} from '../../terms/selection-relations'
import { resolveSemanticAttributeSelectionFacts, type SemanticAttributeSelectionFacts } from '../facts/attribute-facts'
import { selectionPrices } from '../facts/attribute-syntax'
import { type PackageRequest, packageRequest, rangeResolution } from './packages-and-ranges'

/** The tokens of one clause, sorted out for the intents. Lists keep the order of the text. */
export interface PreparedEvidence extends PackageRequest, WrittenGameplay, Selections, RelationFacts {
  /** Sorted by start. */
  readonly ordered: Tokens
  readonly terms: PreparedTerms
  readonly attributeTokens: Tokens
  readonly zodiacTokens: Tokens
  readonly tailTokens: Tokens
}

export function prepareEvidence(evidence: Tokens, canonicalTerms: CanonicalEvidenceTerms): PreparedEvidence {
  const ordered = byStart(evidence)
  const terms = preparedTerms(ordered, canonicalTerms)
  const packaged = packageRequest(ordered, terms.canonicalTerms)
  const gameplay = writtenGameplay(ordered, terms)
  const selected = selectionsOf(ordered, terms, packaged, gameplay)
  const related = relationFacts(ordered, terms, packaged, gameplay, selected)
  const { selectionTokens } = selected
  // To spread records of this size into a new one takes many times as long.
  return Object.assign(related, packaged, gameplay, selected, {
    ordered,
    terms,
    attributeTokens: selectionTokens.filter(({ kind }) => kind === '属性'),
    zodiacTokens: selectionTokens.filter(({ kind }) => kind === '生肖'),
    tailTokens: selectionTokens.filter(({ kind }) => kind === '尾数'),
  })
}

// Terms

interface PreparedTerms {
  readonly canonicalTerms: CanonicalEvidenceTerms
  readonly onlyPerSelectionPricing: boolean
  readonly systemCombinationTerms: CanonicalEvidenceTerms
  readonly dragBoundaryTerms: CanonicalEvidenceTerms
  readonly rangeOperatorTerms: CanonicalEvidenceTerms
  readonly pingTailTerm: CanonicalEvidenceTerm | undefined
  readonly linkedTailTerm: CanonicalEvidenceTerm | undefined
}

function preparedTerms(ordered: Tokens, given: CanonicalEvidenceTerms): PreparedTerms {
  const index = tokenIndex(ordered)
  const isHere = (id: string): boolean => index.withId(id) !== undefined
  const canonicalTerms = given.filter(({ sourceTokenIds }) => sourceTokenIds.some(isHere))
  // Most clauses say a price and nothing else.
  const otherTerms = canonicalTerms.filter((term) => !isPricingTerm(term))
  const prices = selectionPrices(canonicalTerms)
  return {
    canonicalTerms,
    onlyPerSelectionPricing:
      prices.length > 0 && prices.every(({ canonicalValue }) => canonicalValue === 'per-selection'),
    systemCombinationTerms: termsOf(otherTerms, 'grouping.system-combination'),
    dragBoundaryTerms: termsOf(otherTerms, 'grouping.drag-boundary'),
    rangeOperatorTerms: termsOf(otherTerms, 'selection.range-operator'),
    pingTailTerm: termsOf(otherTerms, 'gameplay.ping-tail')[0],
    linkedTailTerm: termsOf(otherTerms, 'gameplay.linked-tail')[0],
  }
}

// The play

interface WrittenGameplay {
  readonly gameplayTokens: Tokens
  readonly explicitGameplay: string | undefined
  readonly explicitGameplayCapability: GameplayCapability | undefined
}

function writtenGameplay(
  ordered: Tokens,
  { canonicalTerms, pingTailTerm, linkedTailTerm }: PreparedTerms,
): WrittenGameplay {
  const gameplayTokens = tokenIndex(ordered).ofKind('玩法')
  const [zodiacTerm] = termsOf(canonicalTerms, 'gameplay.special-zodiac', 'gameplay.ping-te-zodiac')
  const explicitGameplay = pingTailTerm
    ? '平尾'
    : (gameplayTokens[0]?.normalized ?? linkedTailTerm?.canonicalValue ?? zodiacTerm?.canonicalValue)
  return {
    gameplayTokens,
    explicitGameplay: explicitGameplay || undefined,
    explicitGameplayCapability: resolveSemanticGameplayCapability(explicitGameplay),
  }
}

// Selections

interface Selections {
  readonly selectionTokens: Tokens
  /** 1 2 3尾: single digits were read as tails. */
  readonly inferredTailUnion: boolean
}

function selectionsOf(
  ordered: Tokens,
  terms: PreparedTerms,
  packaged: PackageRequest,
  gameplay: WrittenGameplay,
): Selections {
  const written = writtenSelections(ordered, packaged, gameplay)
  const played = projectSemanticCapabilityTailSelections(written, gameplay.explicitGameplayCapability)
  // 1.2拖3尾: what 拖 parts is no list of tails.
  const { tokens, inferredTailUnion } =
    terms.dragBoundaryTerms.length > 0
      ? { tokens: played, inferredTailUnion: false }
      : projectSemanticCoreTailSuffixSelections(played, terms.canonicalTerms)
  return {
    selectionTokens: packaged.packageAttributeToken ? [packaged.packageAttributeToken] : tokens,
    inferredTailUnion,
  }
}

/** All that may be a selection; under a play of linked tails also a run of digits that nobody else could read. */
function writtenSelections(
  ordered: Tokens,
  { packageTokens }: PackageRequest,
  { explicitGameplayCapability }: WrittenGameplay,
): Tokens {
  const takesDigitRuns = explicitGameplayCapability?.family === 'linked-tail'
  return ordered.filter(
    (token) =>
      (isSelectionToken(token) || (takesDigitRuns && token.kind === '噪声' && /^\d{2,10}$/.test(token.raw))) &&
      !packageTokens.includes(token),
  )
}

// Relations

interface RelationFacts {
  readonly bankerDragFacts: SemanticBankerDragFacts
  readonly attributeFacts: SemanticAttributeSelectionFacts
  readonly relationFacts: SemanticSelectionRelationFacts
  readonly rangeResolution: SemanticSelectionSourceUnion | undefined
}

function relationFacts(
  ordered: Tokens,
  { canonicalTerms, dragBoundaryTerms, rangeOperatorTerms, onlyPerSelectionPricing }: PreparedTerms,
  { packageRequested }: PackageRequest,
  { explicitGameplay, explicitGameplayCapability: capability }: WrittenGameplay,
  { selectionTokens, inferredTailUnion }: Selections,
): RelationFacts {
  const bankerDragFacts = resolveSemanticBankerDragFacts(ordered, selectionTokens, canonicalTerms, capability)
  const attributeFacts = resolveSemanticAttributeSelectionFacts(ordered, selectionTokens, canonicalTerms, {
    packageRequested,
    inferredTailUnion,
    hasResolvedSides: hasResolvedSides(bankerDragFacts),
  })
  const { exactEachNumberPricing, parallelSelectionSyntax, explicitParallelSetUnionSyntax } = attributeFacts
  const ranges =
    rangeOperatorTerms.length > 0 && onlyPerSelectionPricing && exactEachNumberPricing
      ? rangeResolution(ordered, selectionTokens, rangeOperatorTerms)
      : undefined
  return {
    bankerDragFacts,
    attributeFacts,
    relationFacts: resolveSemanticSelectionRelationFacts(ordered, selectionTokens, canonicalTerms, {
      explicitGameplay,
      exactEachNumberPricing,
      parallelSelectionSyntax,
      explicitParallelSetUnionSyntax,
      bankerDragSyntax:
        dragBoundaryTerms.length > 0 && capability?.grouping.allowedKinds.includes('banker-drag') === true,
    }),
    rangeResolution: ranges,
  }
}
