import type { SemanticSelectionGroup } from '../../evidence/roles/bracket-groups'
import type { SelectionKind } from '../../gameplay/capability-rules'
import type { GroupingKind, PricingBasis, PricingTarget } from '../../gameplay/pricing-contracts'
import type { SemanticBankerDragGroup } from '../../terms/banker-drag-facts'
import type { SemanticBankerDragSide } from '../../terms/banker-drag-shapes'
import type { SemanticSelectionPool } from '../../terms/pool-combinations'
import type { SemanticSelectionSource } from '../../terms/selection-operands'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_INTENT_SCHEMA_VERSION = 'semantic-intent-v5'

/** "unresolved": something is missing; "ambiguous": too much is there; "unsupported": recognised but refused. */
export type IntentState = 'resolved' | 'unresolved' | 'ambiguous' | 'unsupported'

interface IntentMembers {
  readonly state: IntentState
  readonly reasonCodes: readonly string[]
}

export interface SemanticSelectionItem {
  /** A number 01 to 49, a zodiac sign, a tail 0 to 9 or an attribute. */
  readonly normalizedValue: string
  readonly sourceTokenIds: readonly string[]
}

export interface SemanticSelectionIntent extends IntentMembers {
  readonly selectionKind: SelectionKind | undefined
  readonly items: readonly SemanticSelectionItem[]
  readonly derivation?: SemanticSelectionDerivation
}

/** How a selection was expanded or structured. */
export type SemanticSelectionDerivation =
  | {
      readonly kind: 'attribute-expansion'
      readonly expandedValues: readonly string[]
      readonly explicitPerNumberPricing: boolean
    }
  | {
      readonly kind: 'attribute-expression'
      readonly canonicalAttributes: readonly string[]
      readonly resolvedValues: readonly string[]
    }
  | {
      readonly kind: 'package-attribute-reference'
      /** 红 for a package of 红波, else the attribute itself. */
      readonly packageSelection: string
    }
  | {
      readonly kind: 'tail-selection'
      readonly tailMode: TailMode
      readonly chooseCount: number
    }
  | {
      readonly kind: 'authority-banker-drag-expansion'
      readonly banker: SemanticBankerDragSide
      readonly drag: SemanticBankerDragSide
    }
  | {
      readonly kind: 'mixed-banker-drag-expansion'
      readonly banker: { readonly sourceNumbers: readonly string[] }
      /** Its numbers without those of the banker. */
      readonly drag: SemanticZodiacSide
    }
  | {
      readonly kind: 'zodiac-banker-drag-expansion'
      readonly banker: SemanticZodiacSide
      readonly drag: SemanticZodiacSide
    }
  | {
      readonly kind: 'parallel-selection-expansion'
      readonly operator: 'parallel-union' | 'inclusive-range' | 'intersection'
      readonly sources: readonly SemanticSelectionSource[]
      readonly expandedValues: readonly string[]
    }
  | ({ readonly kind: 'zodiac-expansion' } & SemanticZodiacSide)

export type TailMode = 'ping-tail' | 'linked-tail-system' | 'linked-tail-fixed'

/** Signs and their numbers. */
interface SemanticZodiacSide {
  readonly sourceZodiacs: readonly string[]
  readonly expandedValues: readonly string[]
}

export interface SemanticGroupingIntent {
  readonly groupingKind: GroupingKind
  readonly groups: readonly SemanticSelectionGroup[]
  readonly bankerDragGroup?: SemanticBankerDragGroup
  /** Ordered pools, as the solver decided them. */
  readonly selectionPools?: readonly SemanticSelectionPool[]
  readonly chooseCount?: number
}

export interface SemanticPricingIntent extends IntentMembers {
  readonly amount: number | undefined
  readonly basis: PricingBasis
  readonly target: PricingTarget
  readonly relationKind?: 'controlled-per-number' | 'explicit-per-number'
}

/** One clause in one region, as the solver decided it. */
export interface SemanticIntentBundle {
  readonly region: string
  readonly isRegionWritten: boolean
  readonly gameplay: string
  /** Of the words of the play, and of what the clause says in terms. */
  readonly knowledgeIds: readonly string[]
  readonly selection: SemanticSelectionIntent
  readonly grouping: SemanticGroupingIntent
  readonly pricing: SemanticPricingIntent
}

/**
 * The record with other or further members. `{ ...record, further }` says the same, but gives each result a hidden
 * class of its own, which slows its making and everybody who reads it.
 */
export const revised = <Original extends object>(record: Original, changes: NoInfer<Partial<Original>>): Original =>
  Object.assign({}, record, changes)
