import type { SemanticClause } from '../../clauses/clause-scope'
import { joined } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { semanticOwnedPostfixRegionTokenIds } from '../facts/parallel-regions'
import { resolveSemanticRegionContextCandidates } from '../facts/region-context'
import { revised, type SemanticIntentBundle } from '../intents/intent-bundle'
import type { SemanticClosedDecision } from '../solver/constraint-plan'
import { type ClauseMaterial, clauseMaterial, type ScopedMessage } from './clause-material'
import { overwriteWithDecision } from './decision-overwrite'
import { messageState, type ScopedClauseBundle, type ScopedSemanticIntent, scopedState } from './scoped-intent'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_SCOPED_INTENT_BUILDER_VERSION = 'semantic-scoped-intent-builder-v35'

/** The closed clauses of a message as bundles, one for each region in which they are played. */
export function buildScopedSemanticIntentBundles(
  message: ScopedMessage,
  decisions: readonly SemanticClosedDecision[],
): ScopedSemanticIntent {
  const { clauseScope } = message
  const decisionsByClauseId = new Map(decisions.map((decision) => [decision.clauseId, decision]))
  const materials = clauseScope.clauses.flatMap((clause) => {
    const decision = decisionsByClauseId.get(clause.clauseId)
    return decision ? clauseMaterial(clause, decision, message) : []
  })

  const scopedBundles = groupsInRegionOrder(joined(materials, (material) => copiesOfClause(material, message)))
  const { state, allClausesClosed } = messageState(scopedBundles, clauseScope, materials.length)
  return {
    scopedBundles,
    state,
    allClausesClosed,
    ...(scopedBundles.some(isInOwnRegions) && { regionReplicationOrder: true }),
  }
}

/** The clause as it stands, in the region of its bundle. */
function scopedBundle(material: ClauseMaterial, message: ScopedMessage): ScopedClauseBundle {
  const { clause } = material
  const bundle = overwriteWithDecision(material)
  const { sharedParent } = message.clauseScope
  return {
    clauseId: clause.clauseId,
    sourceRange: clause.sourceRange,
    state: scopedState(bundle),
    bundle,
    closedDecision: material.decision,
    ...(sharedParent?.state === 'resolved' && { sharedParentGroupingId: sharedParent.groupingId }),
  }
}

const copyInRegion = (
  original: ScopedClauseBundle,
  place: number,
  parentGroupingId: string,
  bundle: SemanticIntentBundle,
): ScopedClauseBundle =>
  revised(original, {
    clauseId: `${original.clauseId}-region-${place + 1}`,
    parentGroupingId,
    state: scopedState(bundle),
    bundle,
  })

// One clause in several regions

/** The clause once for each region that the solver gave it. */
function copiesOfClause(material: ClauseMaterial, message: ScopedMessage): readonly ScopedClauseBundle[] {
  const original = scopedBundle(material, message)
  const {
    clause,
    decision: { regions },
  } = material
  if (regions.length < 2) return [original]

  const groupingId = `semantic-inherited-region-replication-${regionTokenIds(clause, regions, message) || clause.clauseId}`
  return regions.map((region, place) => copyInRegion(original, place, groupingId, { ...original.bundle, region }))
}

const isInOwnRegions = ({ parentGroupingId }: ScopedClauseBundle): boolean => parentGroupingId !== undefined

/** The ids of the region words; clauses under one heading share them. */
function regionTokenIds(
  clause: SemanticClause,
  regions: readonly string[],
  message: ScopedMessage,
): string | undefined {
  const postfixRegionTokenIds = regionsBehindPrices(message)
  return resolveSemanticRegionContextCandidates(message.evidence, clause, { postfixRegionTokenIds })
    .find((context) => context.state === 'viable' && context.regions.join() === regions.join())
    ?.evidenceTokenIds.join('-')
}

const regionsBehindPrices = oncePer(({ evidence, clauseScope }: ScopedMessage) =>
  semanticOwnedPostfixRegionTokenIds(evidence, clauseScope),
)

/** Clauses under one heading of regions stand together: all in the first region, then all in the next. */
function groupsInRegionOrder(scopedBundles: readonly ScopedClauseBundle[]): readonly ScopedClauseBundle[] {
  if (!scopedBundles.some(isInOwnRegions)) return scopedBundles

  const firstPlaces = new Map<string | undefined, number>()
  return scopedBundles
    .map((bundle, ownPlace) => {
      if (!isInOwnRegions(bundle)) return { bundle, place: ownPlace, region: 0 }
      const place = firstPlaces.get(bundle.parentGroupingId) ?? ownPlace
      firstPlaces.set(bundle.parentGroupingId, place)
      return { bundle, place, region: Number(/-region-(\d+)$/.exec(bundle.clauseId)?.[1]) }
    })
    .toSorted((a, b) => a.place - b.place || a.region - b.region)
    .map(({ bundle }) => bundle)
}
