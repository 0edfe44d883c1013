import { longestFirst } from '../numbers/surface-order'
import {
  buildCapability,
  type CapabilityGrouping,
  type GameplayCapability,
  type SelectionCardinality,
} from './capability-rules'
import { GAMEPLAY_CATALOG } from './gameplay-catalog'
import type { GroupingKind } from './pricing-contracts'

/** One capability for each play of the catalog, in its order. */
export const SEMANTIC_GAMEPLAY_CAPABILITIES: readonly GameplayCapability[] = GAMEPLAY_CATALOG.map(buildCapability)

/** The play that is called exactly so. */
export function resolveSemanticGameplayCapability(surface?: string): GameplayCapability | undefined {
  return surface ? CAPABILITY_BY_SURFACE.get(surface) : undefined
}

const CAPABILITY_BY_SURFACE: ReadonlyMap<string, GameplayCapability> = indexSurfaces(SEMANTIC_GAMEPLAY_CAPABILITIES)

/** A name that two plays share belongs to the first. */
function indexSurfaces(capabilities: readonly GameplayCapability[]): ReadonlyMap<string, GameplayCapability> {
  const index = new Map<string, GameplayCapability>()
  for (const capability of capabilities) {
    for (const surface of [capability.catalogName, capability.canonicalGameplay, ...capability.aliases]) {
      if (!index.has(surface)) index.set(surface, capability)
    }
  }
  return index
}

/** Every name of every play, longest first. */
export function semanticGameplayCapabilityTerms(): string[] {
  return longestFirst(CAPABILITY_BY_SURFACE.keys())
}

/** Whether a play takes so many selections. The kind of grouping itself is not judged here. */
export function validateSemanticCapabilitySelectionCount(
  capability: GameplayCapability,
  selectionCount: number,
  groupingKind?: GroupingKind,
): { readonly ok: boolean } {
  const { cardinality } = capability.selection
  switch (cardinality.mode) {
    case 'pending':
      return { ok: false }
    case 'one-or-more':
      return { ok: selectionCount >= 1 }
    case 'same-as-base': {
      const base = resolveSemanticGameplayCapability(cardinality.baseGameplay)
      if (!base) return { ok: false }
      return validateSemanticCapabilitySelectionCount(base, selectionCount, groupingKind)
    }
    case 'exact':
      return { ok: takesExactly(cardinality, capability.grouping, selectionCount, groupingKind) }
    default:
      return cardinality satisfies never
  }
}

function takesExactly(
  { count, appliesPerGroup }: Extract<SelectionCardinality, { mode: 'exact' }>,
  { chooseCount = count, systemMaximumSelectionCount = Number.POSITIVE_INFINITY }: CapabilityGrouping,
  selectionCount: number,
  groupingKind?: GroupingKind,
): boolean {
  if (groupingKind === 'system-combination') {
    return selectionCount >= chooseCount && selectionCount <= systemMaximumSelectionCount
  }
  if (groupingKind === 'banker-drag') return selectionCount >= chooseCount
  return appliesPerGroup ? selectionCount >= count && selectionCount % count === 0 : selectionCount === count
}

/** The play of this name, where it can be ordered. */
export function executableCapability(surface: string | undefined): GameplayCapability | undefined {
  const capability = resolveSemanticGameplayCapability(surface)
  return capability?.support === 'executable' ? capability : undefined
}
