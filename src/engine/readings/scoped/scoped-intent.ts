import type { PublishedClauseScope } from '../../clauses/clause-scope'
import { eachOnce, joined } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import type { SemanticIntentBundle } from '../intents/intent-bundle'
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
  /** What ties the copies of clauses under one heading of regions together. */
  readonly parentGroupingId?: string
  readonly state: ScopedBundleState
  readonly closedDecision: SemanticClosedDecision
  readonly bundle: SemanticIntentBundle
}

/** How far one clause got. Only an order that is told in full is closed, never a query, a plan or a cancellation. */
export function scopedState(bundle: SemanticIntentBundle): ScopedBundleState {
  const states = decidedIntents(bundle).map(({ state }) => state)
  if (states.includes('ambiguous')) return 'ambiguous'

  return states.every((state) => state === 'resolved') ? 'closed' : 'incomplete'
}

const decidedIntents = ({ selection, pricing }: SemanticIntentBundle) => [selection, pricing]

/** What keeps a clause open, each reason once. */
export const bundleReasonCodes = (bundle: SemanticIntentBundle): readonly string[] =>
  eachOnce(joined(decidedIntents(bundle), ({ reasonCodes }) => reasonCodes))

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

/** The clause to which a bundle belongs, be it the clause itself or its copy in a region. */
export function baseClauseId(clauseId: string, knownClauseIds: readonly string[]): string | undefined {
  if (idSet(knownClauseIds).has(clauseId)) return clauseId
  // Few clauses are copies, and a message may have thousands.
  if (!clauseId.includes('-region-')) return undefined
  return knownClauseIds.find((known) => clauseId.startsWith(`${known}-region-`))
}

const idSet = oncePer((ids: readonly string[]): ReadonlySet<string> => new Set(ids))
