import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { SEMANTIC_DEFAULT_REGION } from '../../language/draws'
import { joined } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import {
  resolveAttributeFromRegistry,
  resolveAttributeIntersectionFromRegistry,
  resolveZodiacSelectionFromRegistry,
} from '../../numbers/attribute-registry'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type { SemanticPoolCombinationFacts } from '../../terms/pool-combinations'
import {
  revised,
  type SemanticGroupingIntent,
  type SemanticIntentBundle,
  type SemanticSelectionDerivation,
  type SemanticSelectionIntent,
  value,
} from '../intents/intent-bundle'
import { packageAttributeAuthority, packageSelectionValue } from '../intents/packages-and-ranges'
import type { SemanticClosedDecision } from '../solver/constraint-plan'
import type { ClauseMaterial, ScopedMessage } from './clause-material'
import { decidedPricing, isExplicitPerNumber } from './clause-pricing'

/** The bundle of a clause: what is written, with the solver's decision for all that it decides. */
export function overwriteWithDecision(material: ClauseMaterial, message: ScopedMessage): SemanticIntentBundle {
  const { decision, isRegionWritten, knowledgeIds, grouping } = material
  const { selectionPools } = decision.derivationFacts
  const selection = decidedSelection(material, message)
  return {
    region: decision.regions[0] ?? SEMANTIC_DEFAULT_REGION,
    isRegionWritten,
    gameplay: decision.gameplay,
    knowledgeIds,
    selection: selectionPools ? pooledSelection(selection, selectionPools) : selection,
    grouping: selectionPools ? pooledGrouping(material, selectionPools) : grouping,
    pricing: decidedPricing(material),
  }
}

// The selection, with the registry's word for what it stands for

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

const derived = (
  selection: SemanticSelectionIntent,
  derivation: SemanticSelectionDerivation | undefined,
): SemanticSelectionIntent => (derivation ? revised(selection, { derivation }) : selection)

const tokenIdsOf = ({ items }: SemanticSelectionIntent): readonly string[] =>
  joined(items, ({ sourceTokenIds }) => sourceTokenIds)

const valuesOf = ({ items }: SemanticSelectionIntent): readonly string[] =>
  items.map(({ normalizedValue }) => normalizedValue)

/** 1头2头各5, 红波单数各5, 红波各5 */
function attributeDerivation(
  material: ClauseMaterial,
  message: ScopedMessage,
): SemanticSelectionDerivation | undefined {
  const { selection } = material
  const resolutions = valuesOf(selection).map((attribute) => resolveAttributeFromRegistry(attribute))
  const resolved = resolutions.filter((resolution) => resolution.ok)
  const [first, second] = resolved
  if (!first) return undefined

  if (selection.derivation) return undefined
  if (second) return intersectionDerivation(selection, message.canonicalTerms)
  return {
    kind: 'attribute-expansion',
    expandedValues: first.expandedValues,
    explicitPerNumberPricing: isExplicitPerNumber(material, message),
  }
}

function intersectionDerivation(
  selection: SemanticSelectionIntent,
  canonicalTerms: CanonicalEvidenceTerms,
): SemanticSelectionDerivation | undefined {
  const isIntersected = tokenIdsOf(selection).some((id) => intersectedTokenIds(canonicalTerms).has(id))
  if (selection.items.length !== 2 || !isIntersected) return undefined

  const shared = resolveAttributeIntersectionFromRegistry(valuesOf(selection))
  if (!shared.ok) return undefined
  return {
    kind: 'attribute-expression',
    canonicalAttributes: shared.canonicalAttributes,
    resolvedValues: shared.resolvedValues,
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
function zodiacDerivation(selection: SemanticSelectionIntent): SemanticSelectionDerivation | undefined {
  if (selection.derivation) return undefined

  const resolution = resolveZodiacSelectionFromRegistry(valuesOf(selection))
  return resolution.ok ? { kind: 'zodiac-expansion', ...resolution } : undefined
}

/** 包红波100: the attribute as a whole. */
function packageReference(
  { items }: SemanticSelectionIntent,
  { gameplay }: SemanticClosedDecision,
): SemanticSelectionDerivation | undefined {
  const [item, otherItem] = items
  const isPackage = resolveSemanticGameplayCapability(gameplay)?.family === 'package-attribute'
  if (!isPackage || !item || otherItem) return undefined

  const authority = packageAttributeAuthority(item.normalizedValue)
  if (!authority.ok) return undefined
  return {
    kind: 'package-attribute-reference',
    packageSelection: packageSelectionValue(item.normalizedValue),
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
      derivation: { kind: 'tail-selection', tailMode: 'linked-tail-system', chooseCount },
    }),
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
      },
    ],
    reasonCodes: [],
  }
}
