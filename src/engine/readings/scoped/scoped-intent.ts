import type {
  ClauseBoundaryEvidence,
  ClauseBoundaryStrength,
  ContextBindingSource,
  PublishedClauseScope,
  ScopeSharedParent,
} from '../../clauses/clause-scope'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import {
  EvidenceRef,
  intentVerdict,
  SEMANTIC_INTENT_SCHEMA_VERSION,
  type SemanticEvidenceRef,
  type SemanticGameplayIntent,
  type SemanticGroupingIntent,
  type SemanticIntentBundle,
  type SemanticPricingIntent,
  type SemanticSelectionIntent,
} from '../intents/intent-bundle'
import type { SemanticClosedDecision } from '../solver/constraint-plan'

export const SCOPED_SEMANTIC_INTENT_SCHEMA_VERSION = 'scoped-semantic-intent-v1'

/** Every closed clause of a message, retold as the solver decided it. */
export interface ScopedSemanticIntent {
  readonly schemaVersion: typeof SCOPED_SEMANTIC_INTENT_SCHEMA_VERSION
  readonly parentScopeId: string
  readonly sharedParent?: ScopeSharedParent
  /** Present when a clause was copied into several regions of its own. */
  readonly regionReplicationOrder?: true
  /** In clause order; of those under one heading of regions, all of the first region stand first. */
  readonly scopedBundles: readonly ScopedClauseBundle[]
  readonly state: 'complete' | 'partial' | 'ambiguous' | 'incomplete' | 'blocked'
  readonly allClausesClosed: boolean
  readonly candidateEligible: false
  readonly readOnly: true
}

export type ScopedBundleState = 'closed' | 'ambiguous' | 'incomplete'

/** One clause in one region. */
export interface ScopedClauseBundle {
  /** For a copy the id of its clause, "-region-" and the place of the region, from 1. */
  readonly clauseId: string
  readonly parentScopeId: string
  readonly sourceRange: SourceRange
  readonly evidenceTokenIds: readonly string[]
  /** Taken from outside the clause: a region, a heading, a shared price. */
  readonly inheritedEvidenceTokenIds: readonly string[]
  readonly pricingBindingIds: readonly string[]
  readonly sharedParentGroupingId?: string
  readonly parentGroupingId?: string
  readonly contextBindingSource: ContextBindingSource
  readonly boundaryEvidence: ClauseBoundaryEvidence
  readonly boundaryStrength: ClauseBoundaryStrength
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

/** The tokens on which an intent of one clause rests. */
export const clauseEvidenceRef = (tokens: readonly SemanticEvidence[], scopeId: string): SemanticEvidenceRef =>
  new EvidenceRef(
    tokens.map(({ id }) => id),
    [scopeId],
    () => tokens,
  )

type BundleHead = Pick<SemanticIntentBundle, 'bundleId' | 'scopeIds' | 'command' | 'regions'>

/** The bundle with these intents as its only ones, and a verdict on them. */
export function bundleOf(
  { bundleId, scopeIds, command, regions }: BundleHead,
  { gameplay, selection, grouping, pricing }: ClauseIntents,
): SemanticIntentBundle {
  const { completeness, issues, projection } = intentVerdict([
    command,
    ...regions,
    gameplay,
    selection,
    grouping,
    pricing,
  ])
  return {
    schemaVersion: SEMANTIC_INTENT_SCHEMA_VERSION,
    bundleId,
    scopeIds,
    command,
    regions,
    gameplays: [gameplay],
    selections: [selection],
    groupings: [grouping],
    pricings: [pricing],
    completeness,
    issues,
    projection,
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
