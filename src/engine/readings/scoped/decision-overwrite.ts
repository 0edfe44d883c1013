import type { GameplayCapability } from '../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { oncePer } from '../../language/once-per'
import {
  resolveAttributeFromRegistry,
  resolveAttributeIntersectionFromRegistry,
  resolveZodiacSelectionFromRegistry,
} from '../../numbers/attribute-registry'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type { SemanticPoolCombinationFacts } from '../../terms/pool-combinations'
import {
  EvidenceRef,
  roleHypothesis,
  type SemanticGameplayCandidateDiagnostic,
  type SemanticGameplayIntent,
  type SemanticGroupingIntent,
  type SemanticIntentBundle,
  type SemanticRegionIntent,
  type SemanticSelectionDerivation,
  type SemanticSelectionIntent,
  uniqueKnowledgeIds,
  value,
} from '../intents/intent-bundle'
import { eachOnce, joined, revised } from '../intents/lists-and-records'
import { packageAttributeAuthority, packageSelectionValue } from '../intents/packages-and-ranges'
import type { SemanticClosedDecision } from '../solver/constraint-plan'
import type { ClauseMaterial, ScopedMessage } from './clause-material'
import { decidedPricing, isExplicitPerNumber } from './clause-pricing'
import { bundleOf, type ClauseIntents, clauseEvidenceRef, clauseIntents } from './scoped-intent'

/** The bundle of a clause with the solver's decision written into selection, price, grouping, play and region. */
export function overwriteWithDecision(material: ClauseMaterial, message: ScopedMessage): SemanticIntentBundle {
  const { decision, intentScopeId } = material
  const { selectionPools } = decision.derivationFacts
  const selection = decidedSelection(material, message)
  const intents = {
    pricing: decidedPricing(material, message),
    selection: selectionPools ? pooledSelection(selection, selectionPools) : selection,
    grouping: selectionPools ? pooledGrouping(material, selectionPools) : material.grouping,
  }
  const head = {
    bundleId: `semantic-intent-${intentScopeId}`,
    scopeIds: [intentScopeId],
    command: material.command,
    regions: material.regions,
  }
  const bundle = bundleOf(head, { ...intents, gameplay: decidedGameplay(material, intents) })

  const [region, otherRegion] = decision.regions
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

const inRegion = (bundle: SemanticIntentBundle, region: SemanticRegionIntent): SemanticIntentBundle =>
  bundleOf({ ...bundle, regions: [region] }, clauseIntents(bundle))

function decidedRegion(bundle: SemanticIntentBundle, regionValue: string, scopeId: string): SemanticRegionIntent {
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

// The play

/** The play of the decision, where selection, grouping and price bear it. */
function decidedGameplay(
  { gameplay, gateEvidence, decision }: ClauseMaterial,
  { selection, grouping, pricing }: Omit<ClauseIntents, 'gameplay'>,
): SemanticGameplayIntent {
  const intents = [selection, grouping, pricing]
  if (![...intents, pricing.basis].every(({ state }) => state === 'resolved')) return gameplay

  const name = decision.gameplay
  const capability = resolveSemanticGameplayCapability(name)
  const tokenIds = new Set(joined(intents, ({ evidence }) => evidence.tokenIds))
  const scopeIds = eachOnce(joined(intents, ({ evidence }) => evidence.scopeIds))
  const evidence = new EvidenceRef([...tokenIds], scopeIds, () => gateEvidence.filter(({ id }) => tokenIds.has(id)))
  return revised(gameplay, {
    state: 'resolved',
    gameplay: value('resolved', name),
    evidenceMode: 'structurally-inferred',
    candidateDiagnostics: [fittingGameplay(name, capability, evidence.tokenIds)],
    candidateBlockedBy: [],
    evidence,
    reasonCodes: [],
    roleHypothesis: roleHypothesis('gameplay', name, evidence.tokenIds),
    ...(capability && { capability }),
  })
}

const fittingGameplay = (
  gameplay: string,
  capability: GameplayCapability | undefined,
  evidenceTokenIds: readonly string[],
): SemanticGameplayCandidateDiagnostic => ({
  gameplay,
  requiredEvidence: [
    'capability-selection-compatible',
    'capability-grouping-compatible',
    'capability-pricing-compatible',
  ],
  missingEvidence: [],
  evidenceTokenIds,
  contextInheritanceAllowed: false,
  candidateBlockedBy: [],
  ...(capability && { capabilityId: capability.capabilityId, capabilitySupport: capability.support }),
})

// The selection, with the registry's word for what it stands for

interface AuthorisedDerivation {
  readonly derivation: SemanticSelectionDerivation
  readonly knowledgeIds: readonly string[]
}

function decidedSelection(material: ClauseMaterial, message: ScopedMessage): SemanticSelectionIntent {
  const { selection, decision } = material
  if (decision.pricingTarget === 'order') {
    const reference = packageReference(selection, decision)
    return reference
      ? { ...derived(selection, reference), selectionKind: value('resolved', 'package-attribute') }
      : selection
  }
  if (decision.pricingTarget !== 'expanded-selection' || selection.state !== 'resolved') return selection

  switch (selection.selectionKind.value) {
    case 'number-attribute':
      return derived(selection, attributeDerivation(material, message))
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
function attributeDerivation(material: ClauseMaterial, message: ScopedMessage): AuthorisedDerivation | undefined {
  const { selection } = material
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
    explicitPerNumberPricing: isExplicitPerNumber(material, message),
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
  { clause, grouping: { bankerDragGroup, ...grouping } }: ClauseMaterial,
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
