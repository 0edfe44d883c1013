import { canonicalPlayName } from '../../gameplay/play-names'
import { eachOnce, joined, mapped, onlyValue } from '../../language/lists'
import { type AttributeFamily, resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import type { SemanticPricingIntent, SemanticSelectionIntent } from '../intents/intent-bundle'
import { revised } from '../intents/intent-bundle'
import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import type {
  NormalizedBusinessItem,
  ProjectedSourceSelectionSemantics,
  ScopedProjectionResult,
} from './business-structure'

/** Tells each item how its selections were written, and settles the name of its play. */
export function attachStructuredSourceSelectionSemantics(
  projection: ScopedProjectionResult,
  scopedBundle: ScopedClauseBundle,
): ScopedProjectionResult {
  if (!projection.ok) return projection

  const sourceSelectionSemantics = selectionSemantics(scopedBundle)
  const { structure } = projection
  const { isRegionWritten, knowledgeIds } = scopedBundle.bundle
  const businessItems = mapped(structure.businessItems, (item) =>
    revised(item, {
      gameplay: canonicalProjectedGameplay(item, sourceSelectionSemantics, knowledgeIds, isRegionWritten),
      sourceSelectionSemantics,
    }),
  )
  const gameplay = onlyValue(businessItems, (item) => item.gameplay) ?? structure.gameplay
  return { ok: true, structure: { ...structure, gameplay, businessItems } }
}

function selectionSemantics({
  bundle: { selection, grouping, pricing },
}: ScopedClauseBundle): ProjectedSourceSelectionSemantics {
  const { selectionKind, items } = selection
  return {
    sourceValues: writtenValues(selection),
    sourceTokenIds: eachOnce(joined(items, ({ sourceTokenIds }) => sourceTokenIds)),
    groupingKind: grouping.groupingKind,
    pricingBasis: pricing.basis,
    ...(grouping.selectionPools && {
      selectionPools: grouping.selectionPools.map(({ sourceKind, sourceValues, take }) => ({
        sourceKind,
        sourceSelections: [...sourceValues],
        take,
      })),
    }),
    ...(selectionKind && { selectionKind }),
    ...perNumberPricing(selection, pricing),
  }
}

function writtenValues({ items, derivation }: SemanticSelectionIntent): readonly string[] {
  if (derivation?.kind === 'attribute-expression') return derivation.canonicalAttributes
  if (derivation?.kind === 'parallel-selection-expansion') {
    return derivation.sources.flatMap(({ sourceValues }) => sourceValues)
  }
  return mapped(items, ({ normalizedValue }) => normalizedValue)
}

/** 单数各数10: the price is told for every number. */
function perNumberPricing(
  { derivation }: SemanticSelectionIntent,
  { relationKind }: SemanticPricingIntent,
): Pick<ProjectedSourceSelectionSemantics, 'explicitPerNumberPricing' | 'controlledPerNumberPricing'> {
  const isExplicit = derivation?.kind === 'attribute-expansion' && derivation.explicitPerNumberPricing
  if (relationKind === 'controlled-per-number')
    return { explicitPerNumberPricing: true, controlledPerNumberPricing: true }
  return isExplicit || relationKind ? { explicitPerNumberPricing: true } : {}
}

/** 特码01.02各10 is booked as 号码, 单数各数10 as 特码单数. The first rule that fits decides. */
function canonicalProjectedGameplay(
  { kind, gameplay }: NormalizedBusinessItem,
  { sourceValues, selectionKind, pricingBasis, explicitPerNumberPricing }: ProjectedSourceSelectionSemantics,
  knowledgeIds: readonly string[],
  isRegionWritten: boolean,
): string {
  const isNumberHeading =
    gameplay === '特码' &&
    !knowledgeIds.includes('structure.special-number-amount') &&
    (knowledgeIds.includes('ontology.gameplay.basic') || isRegionWritten)
  const isAllWritten = (pattern: RegExp): boolean => sourceValues.every((value) => pattern.test(value))

  const isNumberList = kind === 'selection-list' || (kind === 'parallel-selection-expansion' && isAllWritten(/^\d\d$/))
  if (isNumberList && selectionKind === 'number' && (gameplay === PLAIN_NUMBERS || isNumberHeading)) {
    return PLAIN_NUMBERS
  }
  if (kind === 'zodiac-expansion' && isNumberHeading && pricingBasis === 'per-selection') return PLAIN_NUMBERS

  // 包红单各5 prices each number, like 包红波各5.
  if (kind === 'attribute-expression' && gameplay.startsWith('包')) return PLAIN_NUMBERS

  const mayHoldTails = kind === 'attribute-expansion' || kind === 'parallel-selection-expansion'
  if (mayHoldTails && sourceValues.length > 0 && isAllWritten(/^\d尾$/)) return PLAIN_NUMBERS

  const [attribute, otherAttribute] = sourceValues
  if (kind !== 'attribute-expansion' || !attribute || otherAttribute) return gameplay
  return explicitPerNumberPricing ? pricedNumberPlay(attribute) : attributePlay(attribute)
}

const PLAIN_NUMBERS = '号码'

/** 单数 is a play of its own; 3头 and the like are only numbers. */
function pricedNumberPlay(attribute: string): string {
  const known = resolveAttributeFromRegistry(attribute)
  return known.ok && FAMILIES_WITH_PLAYS.has(known.attributeFamily)
    ? canonicalPlayName(known.canonicalAttribute)
    : PLAIN_NUMBERS
}

const FAMILIES_WITH_PLAYS: ReadonlySet<AttributeFamily> = new Set([
  'number-parity',
  'number-size',
  'digit-sum-parity',
  'zodiac-attribute',
])

const attributePlay = (attribute: string): string => (/^[红绿蓝]波$/.test(attribute) ? PLAIN_NUMBERS : attribute)
