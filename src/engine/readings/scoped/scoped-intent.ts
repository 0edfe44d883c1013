import type { PublishedClauseScope } from '../../clauses/clause-scope'
import { eachOnce, joined } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import type {
  SemanticGameplayIntent,
  SemanticGroupingIntent,
  SemanticIntentBundle,
  SemanticPricingIntent,
  SemanticSelectionIntent,
} from '../intents/intent-bundle'
import type { SemanticClosedDecision } from '../solver/constraint-plan'

/** Every closed clause of a message, retold as the solver decided it. */
export interface ScopedSemanticIntent {
  /** Present when a clause was copied into several regions of its own. */
  readonly regionReplicationOrder?: true
  /** In clause order; of those under one heading of regions, all of the first region stand first. */
  readonly scopedBundles: readonly ScopedClauseBundle[]
  readonly state: 'complete' | 'partial' | 'ambiguous' | 'incomplete' | 'blocked'
  readonly allClausesClosed: boolean
}

export type ScopedBundleState = 'closed' | 'ambiguous' | 'incomplete'

/** One clause in one region. */
export interface ScopedClauseBundle {
  /** For a copy the id of its clause, "-region-" and the place of the region, from 1. */
  readonly clauseId: string
  readonly sourceRange: SourceRange
  readonly sharedParentGroupingId?: string
  readonly parentGroupingId?: string
  readonly state: ScopedBundleState
  readonly closedDecision: SemanticClosedDecision
  readonly bundle: SemanticIntentBundle
}

/** How far one clause got. Only an order that is told in full is closed, never a query, a plan or a cancellation. */
export function scopedState(bundle: SemanticIntentBundle): ScopedBundleState {
  const { regions, gameplays, selections, groupings, pricings } = bundle
  const states = [regions[0], gameplays[0], selections[0], groupings[0], pricings[0]].map((first) => first?.state)
  if (states.includes('ambiguous')) return 'ambiguous'

  return states.every((state) => state === 'resolved') ? 'closed' : 'incomplete'
}

/** How far a message got. */
export function messageState(
  scopedBundles: readonly ScopedClauseBundle[],
  { clauses, issues, sharedParent }: PublishedClauseScope,
  decidedCount: number,
): Pick<ScopedSemanticIntent, 'state' | 'allClausesClosed'> {
  const states = new Set(scopedBundles.map(({ state }) => state))
  if (states.size === 0) {
    const isCancelled = issues.some(({ code }) => code === 'cancellation-requires-manual-confirmation')
    const withoutBundle = sharedParent?.state === 'ambiguous' ? 'ambiguous' : 'incomplete'
    return { state: isCancelled ? 'blocked' : withoutBundle, allClausesClosed: false }
  }

  const isWhole = decidedCount === clauses.length
  if (isWhole && states.size === 1 && states.has('closed')) return { state: 'complete', allClausesClosed: true }
  if (states.has('closed')) return { state: 'partial', allClausesClosed: false }
  return { state: states.has('ambiguous') ? 'ambiguous' : 'incomplete', allClausesClosed: false }
}

/** What a clause asks for, besides its command and its region. */
export interface ClauseIntents {
  readonly gameplay: SemanticGameplayIntent
  readonly selection: SemanticSelectionIntent
  readonly grouping: SemanticGroupingIntent
  readonly pricing: SemanticPricingIntent
}

export function clauseIntents(bundle: SemanticIntentBundle): ClauseIntents {
  const gameplay = bundle.gameplays[0]
  const selection = bundle.selections[0]
  const grouping = bundle.groupings[0]
  const pricing = bundle.pricings[0]
  if (!gameplay || !selection || !grouping || !pricing) throw new Error('A bundle has one intent of each kind')
  return { gameplay, selection, grouping, pricing }
}

type BundleHead = Pick<SemanticIntentBundle, 'bundleId' | 'command' | 'regions'>

/** The bundle with these intents as its only ones. */
export function bundleOf(
  { bundleId, command, regions }: BundleHead,
  { gameplay, selection, grouping, pricing }: ClauseIntents,
): SemanticIntentBundle {
  const codes = joined([command, ...regions, gameplay, selection, grouping, pricing], ({ reasonCodes }) => reasonCodes)
  return {
    bundleId,
    issues: eachOnce(codes).map((code) => ({ code })),
    command,
    regions,
    gameplays: [gameplay],
    selections: [selection],
    groupings: [grouping],
    pricings: [pricing],
  }
}

/** The clause to which a bundle belongs, be it the clause itself or its copy in a region. */
export function baseClauseId(clauseId: string, knownClauseIds: readonly string[]): string | undefined {
  if (idSet(knownClauseIds).has(clauseId)) return clauseId
  // Few clauses are copies, and a message may have thousands.
  if (!clauseId.includes('-region-')) return undefined
  return knownClauseIds.find((known) => clauseId.startsWith(`${known}-region-`))
}

const idSet = oncePer((ids: readonly string[]): ReadonlySet<string> => new Set(ids))
