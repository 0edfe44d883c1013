import { namedTokens } from '../../clauses/clause-scope'
import { hasKnowledge } from '../../evidence/evidence-token'
import {
  hasSemanticExplicitPerNumberPricingRelation,
  semanticPricingTokenIdentity,
} from '../../evidence/roles/per-number-pricing'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { oncePer } from '../../language/once-per'
import {
  resolveAttributeFromRegistry,
  resolveAttributeIntersectionFromRegistry,
  resolveZodiacSelectionFromRegistry,
} from '../../numbers/attribute-registry'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type { SemanticPoolCombinationFacts } from '../../terms/pool-combinations'
import { constrainGameplayIntentByCapabilities } from '../intents/gameplay-narrowing'
import {
  EvidenceRef,
  type SemanticGroupingIntent,
  type SemanticIntentBundle,
  type SemanticPricingIntent,
  type SemanticRegionIntent,
  type SemanticSelectionDerivation,
  type SemanticSelectionIntent,
  uniqueKnowledgeIds,
  value,
} from '../intents/intent-bundle'
import { eachOnce, joined, onlyValue, revised } from '../intents/lists-and-records'
import { packageAttributeAuthority, packageSelectionValue } from '../intents/packages-and-ranges'
import type { SemanticClosedDecision } from '../solver/constraint-plan'
import { perSelectionTokenIds, type ScopedMessage } from './clause-material'
import {
  decidedAmount,
  isDirectZodiac,
  type PricedClause,
  pricingScope,
  semanticPricingUnit,
  withoutDeclaredTotal,
} from './clause-pricing'
import { type ClauseIntents, clauseEvidenceRef, clauseIntents, rebuildBundle } from './scoped-intent'

/** The bundle of a clause with the solver's decision written into selection, price, grouping, play and region. */
export function overwriteWithDecision(priced: PricedClause, message: ScopedMessage): SemanticIntentBundle {
  const { decision, intentScopeId } = priced
  const decided = decision ? decidedClause(priced, decision, message) : priced
  const { selection, grouping, pricing } = decided
  const gameplay = constrainGameplayIntentByCapabilities(
    decided.gameplay,
    selection,
    grouping,
    pricing,
    priced.gateEvidence,
    true,
    decision?.gameplay,
  )
  const bundle = rebuildBundle(priced.baseBundle, { gameplay, selection, grouping, pricing })

  const [region, otherRegion] = decision?.regions ?? []
  const isDecided = region === undefined || otherRegion !== undefined || bundle.regions[0]?.region.value === region
  return isDecided ? bundle : bundleForSolverRegion(bundle, region, intentScopeId)
}

/** The bundle in this region, whatever its words say. */
export function bundleForSolverRegion(
  bundle: SemanticIntentBundle,
  regionValue: string,
  scopeId: string,
): SemanticIntentBundle {
  return inRegion(bundle, decidedRegion(bundle, regionValue, scopeId))
}

export const inRegion = (bundle: SemanticIntentBundle, region: SemanticRegionIntent): SemanticIntentBundle =>
  rebuildBundle({ ...bundle, regions: [region] }, clauseIntents(bundle))

export function decidedRegion(
  bundle: SemanticIntentBundle,
  regionValue: string,
  scopeId: string,
): SemanticRegionIntent {
  const [written = { intentId: 'region-1', evidence: clauseEvidenceRef([], scopeId) }] = bundle.regions
  return {
    ...written,
    kind: 'region',
    state: 'resolved',
    region: value('resolved', regionValue),
    appliesToScopeIds: [scopeId],
    reasonCodes: [],
  }
}

function decidedClause(priced: PricedClause, decision: SemanticClosedDecision, message: ScopedMessage): ClauseIntents {
  const selection = decidedSelection(priced, decision, message)
  const pricing = decidedPricing(priced, decision, message)
  const { selectionPools } = decision.derivationFacts
  return {
    gameplay: priced.gameplay,
    pricing,
    selection: selectionPools ? pooledSelection(selection, selectionPools) : selection,
    grouping: selectionPools ? pooledGrouping(priced, selectionPools) : priced.grouping,
  }
}

// The selection, with the registry's word for what it stands for

interface AuthorisedDerivation {
  readonly derivation: SemanticSelectionDerivation
  readonly knowledgeIds: readonly string[]
}

function decidedSelection(
  priced: PricedClause,
  decision: SemanticClosedDecision,
  message: ScopedMessage,
): SemanticSelectionIntent {
  const { selection } = priced
  if (decision.pricingTarget === 'order') {
    const reference = packageReference(selection, decision)
    return reference
      ? { ...derived(selection, reference), selectionKind: value('resolved', 'package-attribute') }
      : selection
  }
  if (decision.pricingTarget !== 'expanded-selection' || selection.state !== 'resolved') return selection

  switch (selection.selectionKind.value) {
    case 'number-attribute':
      return derived(selection, attributeDerivation(priced, decision, message))
    case 'zodiac':
      return derived(selection, zodiacDerivation(selection))
    default:
      return selection
  }
}

const derived = (selection: SemanticSelectionIntent, authorised?: AuthorisedDerivation): SemanticSelectionIntent =>
  authorised
    ? revised(selection, {
        derivation: authorised.derivation,
        knowledgeIds: uniqueKnowledgeIds(selection.knowledgeIds ?? [], authorised.knowledgeIds),
      })
    : selection

const tokenIdsOf = ({ items }: SemanticSelectionIntent): readonly string[] =>
  joined(items, ({ sourceTokenIds }) => sourceTokenIds)

const valuesOf = ({ items }: SemanticSelectionIntent): readonly string[] =>
  items.map(({ normalizedValue }) => normalizedValue)

/** 1头2头各5, 红波单数各5, 红波各5 */
function attributeDerivation(
  priced: PricedClause,
  decision: SemanticClosedDecision,
  message: ScopedMessage,
): AuthorisedDerivation | undefined {
  const { selection } = priced
  const resolutions = valuesOf(selection).map((attribute) => resolveAttributeFromRegistry(attribute))
  const resolved = resolutions.filter((resolution) => resolution.ok)
  const [first, second] = resolved
  if (!first) return undefined

  const expansion = (canonicalAttribute: string, expandedValues: readonly string[]): SemanticSelectionDerivation => ({
    kind: 'attribute-expansion',
    canonicalAttribute,
    sourceTokenIds: tokenIdsOf(selection),
    authorityRef: first.authorityRef,
    expandedValues,
    pricingTarget: 'expanded-selection',
    explicitPerNumberPricing: isExplicitPerNumber(priced, decision, message),
  })

  if (selection.derivation) return undefined
  if (second) return intersectionDerivation(selection, message.canonicalTerms)
  return {
    derivation: expansion(first.canonicalAttribute, first.expandedValues),
    knowledgeIds: [first.authorityRef.resolver],
  }
}

function intersectionDerivation(
  selection: SemanticSelectionIntent,
  canonicalTerms: CanonicalEvidenceTerms,
): AuthorisedDerivation | undefined {
  const sourceTokenIds = tokenIdsOf(selection)
  const isIntersected = sourceTokenIds.some((id) => intersectedTokenIds(canonicalTerms).has(id))
  if (selection.items.length !== 2 || !isIntersected) return undefined

  const shared = resolveAttributeIntersectionFromRegistry(valuesOf(selection))
  if (!shared.ok) return undefined
  const authorityRefs = shared.operands.map(({ authorityRef }) => authorityRef)
  return {
    derivation: {
      kind: 'attribute-expression',
      operator: 'intersection',
      operands: shared.operands.map(({ canonicalAttribute, authorityRef }) => ({
        canonicalAttribute,
        sourceTokenIds:
          selection.items.find(({ normalizedValue }) => normalizedValue === canonicalAttribute)?.sourceTokenIds ?? [],
        canonicalTermIds: [],
        authorityRef,
      })),
      sourceTokenIds,
      canonicalTermIds: [],
      operatorCanonicalTermIds: [],
      authorityRefs,
      resolvedValues: shared.resolvedValues,
      pricingTarget: 'expanded-selection',
    },
    knowledgeIds: authorityRefs.map(({ resolver }) => resolver),
  }
}

const intersectedTokenIds = oncePer(
  (terms: CanonicalEvidenceTerms): ReadonlySet<string> =>
    new Set(
      terms
        .filter((term) => term.concept === 'selection.attribute-operator' && term.canonicalValue === 'intersection')
        .flatMap(({ sourceTokenIds }) => sourceTokenIds),
    ),
)

/** 鼠牛各数5: the numbers of the signs. */
function zodiacDerivation(selection: SemanticSelectionIntent): AuthorisedDerivation | undefined {
  if (selection.derivation) return undefined

  const resolution = resolveZodiacSelectionFromRegistry(valuesOf(selection))
  if (!resolution.ok) return undefined
  const { sourceZodiacs, authorityRef, expandedValues } = resolution
  return {
    derivation: {
      kind: 'zodiac-expansion',
      sourceZodiacs,
      sourceTokenIds: tokenIdsOf(selection),
      authorityRef,
      expandedValues,
      pricingTarget: 'expanded-selection',
    },
    knowledgeIds: [authorityRef.resolver],
  }
}

/** 包红波100: the attribute as a whole. */
function packageReference(
  { items }: SemanticSelectionIntent,
  { gameplay }: SemanticClosedDecision,
): AuthorisedDerivation | undefined {
  const [item, otherItem] = items
  const isPackage = resolveSemanticGameplayCapability(gameplay)?.family === 'package-attribute'
  if (!isPackage || !item || otherItem) return undefined

  const sourceAttribute = item.normalizedValue
  const authority = packageAttributeAuthority(sourceAttribute)
  if (!authority.ok) return undefined
  return {
    derivation: {
      kind: 'package-attribute-reference',
      sourceAttribute,
      packageSelection: packageSelectionValue(sourceAttribute),
      sourceTokenIds: item.sourceTokenIds,
      authorityRefs: authority.authorityRefs,
      pricingTarget: 'order',
    },
    knowledgeIds: authority.authorityRefs.map(({ resolver }) => resolver),
  }
}

// What the price is told for

/** 特码 鼠牛各5: the price is for each number of the signs. */
function distributesZodiacs({ selection, localEvidence }: PricedClause, { gameplay }: SemanticClosedDecision): boolean {
  return (
    resolveSemanticGameplayCapability(gameplay)?.family === 'number-single' &&
    selection.selectionKind.value === 'zodiac' &&
    localEvidence.some((token) => token.kind === '介词' && semanticPricingTokenIdentity(token) === '各')
  )
}

function isExplicitPerNumber(
  priced: PricedClause,
  decision: SemanticClosedDecision,
  { canonicalTerms }: ScopedMessage,
): boolean {
  const { localEvidence, selection, gameplayCapability } = priced
  const priceWords = localEvidence.filter(({ id }) => perSelectionTokenIds(canonicalTerms).has(id))
  return (
    hasSemanticExplicitPerNumberPricingRelation(priceWords, selection.selectionKind.value === 'zodiac') ||
    distributesZodiacs(priced, decision) ||
    localEvidence.some(
      (token) =>
        hasKnowledge(token, 'ontology.pricing.per-selection.contextual-near-form') ||
        (token.kind === '介词' &&
          (hasKnowledge(token, 'ontology.pricing.distributive-quantity') ||
            (semanticPricingTokenIdentity(token) === '一号' && !isDirectZodiac(gameplayCapability)))),
    )
  )
}

// The price

/** The price of the decision; where it has several amounts or none, the clause's own stays with its reasons. */
function decidedPricing(
  priced: PricedClause,
  decision: SemanticClosedDecision,
  { evidence }: ScopedMessage,
): SemanticPricingIntent {
  const { bindings, basis, target } = decision.pricing
  const amount = decidedAmount(decision)
  if (amount === undefined) return priced.pricing

  const withUnit = bindings.filter(({ unitSourceTokenId }) => unitSourceTokenId !== undefined)
  const unitTokenId = onlyValue(withUnit, (binding) => binding.unitSourceTokenId)
  const unit = semanticPricingUnit(evidence, unitTokenId, priced.pricing.unit)
  const kind = onlyValue(bindings, (binding) => binding.kind) ?? 'local-clause'
  const sourceRole = onlyValue(bindings, (binding) => binding.sourceRole)
  const tokenIds = joined(bindings, ({ amountSourceTokenId, unitSourceTokenId }) =>
    unitSourceTokenId === undefined ? [amountSourceTokenId] : [amountSourceTokenId, unitSourceTokenId],
  )
  return revised(withoutDeclaredTotal(priced.pricing), {
    state: 'resolved',
    amount: value('resolved', amount),
    basis: value('resolved', basis),
    target,
    scope: pricingScope(priced, kind, bindings, sourceRole),
    evidence: new EvidenceRef(eachOnce(tokenIds), [priced.intentScopeId], () => namedTokens(evidence, tokenIds)),
    reasonCodes: [],
    ...(unit && { unit }),
    ...(decision.pricingTarget === 'expanded-selection' &&
      distributesZodiacs(priced, decision) && { relationKind: 'controlled-per-number' }),
  })
}

// Pools, exactly as the solver cut them: the projection refuses any other

function pooledSelection(
  { derivation, ...selection }: SemanticSelectionIntent,
  { kind, pools, chooseCount }: SemanticPoolCombinationFacts,
): SemanticSelectionIntent {
  return {
    ...selection,
    state: 'resolved',
    selectionKind: value('resolved', kind),
    items: pools.flatMap(({ values, sourceTokenIds }) =>
      values.map((normalizedValue) => ({ normalizedValue, sourceTokenIds })),
    ),
    ...(kind === 'tail' && {
      derivation: {
        kind: 'tail-selection',
        tailMode: 'linked-tail-system',
        chooseCount,
        sourceTokenIds: pools.flatMap(({ sourceTokenIds }) => sourceTokenIds),
        pricingTarget: 'generated-combinations',
      },
    }),
    duplicatePolicy: 'reject',
    reasonCodes: [],
  }
}

function pooledGrouping(
  { clause, grouping: { bankerDragGroup, ...grouping } }: PricedClause,
  { pools, chooseCount }: SemanticPoolCombinationFacts,
): SemanticGroupingIntent {
  return {
    ...grouping,
    state: 'resolved',
    groupingKind: value('resolved', 'system-combination'),
    selectionPools: pools,
    chooseCount,
    groups: [
      {
        groupId: `pool-group:${clause.clauseId}`,
        selectionTokenIds: pools.flatMap(({ sourceTokenIds }) => sourceTokenIds),
        boundaryKind: 'separator',
        sourceRange: clause.sourceRange,
      },
    ],
    reasonCodes: [],
  }
}
