/*
 * Merges what a clause says with what the solver decided into one intent bundle. Region, play and
 * price follow the decision, while the written selection and grouping are kept unless the decision
 * carries pools. The price target chooses how the selection is completed: a price for the order
 * may make it a package reference, and a price for the expanded selection may add the numbers
 * behind an attribute or signs. Pools come last and replace items, derivation and groups.
 */
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { SEMANTIC_DEFAULT_REGION } from '../../language/draws'
import { resolveAttributeFromRegistry, resolveZodiacSelectionFromRegistry } from '../../numbers/attribute-registry'
import type { SemanticPoolCombinationFacts } from '../../terms/pool-combinations'
import {
  revised,
  type SemanticGroupingIntent,
  type SemanticIntentBundle,
  type SemanticSelectionDerivation,
  type SemanticSelectionIntent,
} from '../intents/intent-bundle'
import { packageAttributeAuthority, packageSelectionValue } from '../intents/packages-and-ranges'
import type { SemanticClosedDecision } from '../solver/constraint-plan'
import type { ClauseMaterial } from './clause-material'
import { decidedPricing } from './clause-pricing'

/** The bundle of a clause: what is written, with the solver's decision for all that it decides. */
export function overwriteWithDecision(material: ClauseMaterial): SemanticIntentBundle {
  const { decision, isRegionWritten, knowledgeIds, grouping } = material
  const { selectionPools } = decision.derivationFacts
  const selection = decidedSelection(material)
  // Only the first decided region is used, with the default when there is none. `isRegionWritten`
  // still tells what the clause itself said, so a default region is not taken for a written one.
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

function decidedSelection({ selection, decision }: ClauseMaterial): SemanticSelectionIntent {
  if (decision.pricing.target === 'order') {
    const reference = packageReference(selection, decision)
    // `derived` changes only the derivation, so the kind has to be set here as well.
    return reference ? { ...derived(selection, reference), selectionKind: 'package-attribute' } : selection
  }
  // A selection that is not resolved keeps its state and gets no numbers, since its items are not
  // settled.
  if (decision.pricing.target !== 'expanded-selection' || selection.state !== 'resolved') return selection

  switch (selection.selectionKind) {
    case 'number-attribute':
      return derived(selection, attributeDerivation(selection))
    case 'zodiac':
      return derived(selection, zodiacDerivation(selection))
    default:
      return selection
  }
}

/**
 * Without a derivation the selection comes back untouched, so a helper that returns undefined
 * leaves the written derivation in place.
 */
const derived = (
  selection: SemanticSelectionIntent,
  derivation: SemanticSelectionDerivation | undefined,
): SemanticSelectionIntent => (derivation ? revised(selection, { derivation }) : selection)

/** 红波2.5元: no word says that the price is for each number, but such a sum buys no package. */
function attributeDerivation({ items, derivation }: SemanticSelectionIntent): SemanticSelectionDerivation | undefined {
  const [item, otherItem] = items
  const resolution = resolveAttributeFromRegistry(item?.normalizedValue ?? '')
  // Undefined here means "leave it as it is". A derivation that was already read wins, and two
  // attributes or an unknown one are not expanded.
  if (derivation || otherItem || !resolution.ok) return undefined
  return {
    kind: 'attribute-expansion',
    expandedValues: resolution.expandedValues,
    explicitPerNumberPricing: false,
  }
}

/** 鼠牛各数5: the numbers of the signs. */
function zodiacDerivation({ items, derivation }: SemanticSelectionIntent): SemanticSelectionDerivation | undefined {
  if (derivation) return undefined

  // All signs are resolved together, so 鼠牛 gives one expansion, and one failed resolution leaves
  // the whole selection without it.
  const resolution = resolveZodiacSelectionFromRegistry(items.map(({ normalizedValue }) => normalizedValue))
  return resolution.ok ? { kind: 'zodiac-expansion', ...resolution } : undefined
}

/** 包红波100: the attribute as a whole. */
function packageReference(
  { items }: SemanticSelectionIntent,
  { gameplay }: SemanticClosedDecision,
): SemanticSelectionDerivation | undefined {
  const [item, otherItem] = items
  const isPackage = resolveSemanticGameplayCapability(gameplay)?.family === 'package-attribute'
  // A price for the whole order is not enough: the play must be of the package family and there
  // must be exactly one item. Otherwise the selection stays as written.
  if (!isPackage || !item || otherItem) return undefined

  // The authority serves only as a gate; the value stored below is made from the item itself.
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
  // The written derivation is left out above, so it cannot contradict the pools; only tails get a
  // new one. For 1拖2.3拖4 the items are 1, 2, 3 and 4 in pool order, and 2 and 3 both carry all
  // source tokens of their pool.
  return {
    ...selection,
    state: 'resolved',
    selectionKind: kind,
    items: pools.flatMap(({ values, sourceTokenIds }) =>
      values.map((normalizedValue) => ({ normalizedValue, sourceTokenIds })),
    ),
    ...(kind === 'tail' && {
      derivation: { kind: 'tail-selection', tailMode: 'linked-tail-system', chooseCount },
    }),
    reasonCodes: [],
  }
}

/**
 * The banker-drag group is dropped, because the pools now say how the selection is divided.
 */
function pooledGrouping(
  { clause, grouping: { bankerDragGroup, ...grouping } }: ClauseMaterial,
  { pools, chooseCount }: SemanticPoolCombinationFacts,
): SemanticGroupingIntent {
  // The pools' `chooseCount` must come after the spread to replace the written one. However many
  // pools there are, one group named after the clause holds the tokens of them all.
  return {
    ...grouping,
    groupingKind: 'system-combination',
    selectionPools: pools,
    chooseCount,
    groups: [
      {
        groupId: `pool-group:${clause.clauseId}`,
        selectionTokenIds: pools.flatMap(({ sourceTokenIds }) => sourceTokenIds),
      },
    ],
  }
}
