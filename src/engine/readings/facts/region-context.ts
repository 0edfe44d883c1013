// Not built yet.

import type { PublishedClause } from '../../clauses/clause-scope'
import { SEMANTIC_DEFAULT_REGION, type SemanticEvidence } from '../../evidence/evidence-token'
import { type SemanticRegionContextCandidate, semanticGovernedParallelRegionHeadingCandidate } from './parallel-regions'

export interface RegionContextOptions {
  /** The parallel regions of the message; with `headingIndexed` also their absence counts. */
  readonly parallelHeading?: SemanticRegionContextCandidate | undefined
  readonly headingIndexed?: boolean
  readonly postfixRegionTokenIds?: ReadonlySet<string>
}

/** A clause and the regions around it. */
interface ClauseSurroundings {
  readonly evidence: readonly SemanticEvidence[]
  readonly clause: PublishedClause
  readonly parallelHeading: SemanticRegionContextCandidate | undefined
  readonly postfixRegionTokenIds: ReadonlySet<string>
}

/** Answers when the place of the region words decides the clause; several answers contradict one another. */
type RegionStep = (place: ClauseSurroundings) => readonly SemanticRegionContextCandidate[] | undefined

/** Every way in which a clause comes by its region. The first answer holds. */
const REGION_STEPS: readonly RegionStep[] = [
  ownedPostfixRegion,
  parallelRegionsBehindClause,
  parallelRegionsOfMessage,
  parallelRegionsOfEarlierHeading,
  onlyRegionBehindPrice,
  regionsInsideClause,
  onlyRegionOfMessage,
  parallelRegionsInDoorBrackets,
  defaultWhereRegionsFollow,
  regionDirectlyBefore,
  regionBehindFirstPricedRun,
  regionClosingPricedRun,
  regionClosingPostfixClause,
  regionClosingMessage,
  regionEarlierOnLine,
  defaultBehindPostfixRegion,
  regionOfEarlierHeading,
  defaultRegion,
]

/** The region context of one clause: one that holds, or one for each of several that contradict one another. */
export function resolveSemanticRegionContextCandidates(
  evidence: readonly SemanticEvidence[],
  clause: PublishedClause,
  options: RegionContextOptions = {},
): readonly SemanticRegionContextCandidate[] {
  const place: ClauseSurroundings = {
    evidence,
    clause,
    parallelHeading: options.headingIndexed
      ? options.parallelHeading
      : semanticGovernedParallelRegionHeadingCandidate(evidence),
    postfixRegionTokenIds: options.postfixRegionTokenIds ?? new Set(),
  }
  for (const step of REGION_STEPS) {
    const candidates = step(place)
    if (candidates) return candidates
  }
  return defaultRegion()
}

type Candidates = readonly SemanticRegionContextCandidate[] | undefined

/** 01各10香港: the one region that the clause owns behind its price. */
function ownedPostfixRegion(place: ClauseSurroundings): Candidates {
  return undefined
}

/** 01各10老新. */
function parallelRegionsBehindClause(place: ClauseSurroundings): Candidates {
  return undefined
}

/** 老新 特码01各10: the parallel regions of the whole message. */
function parallelRegionsOfMessage(place: ClauseSurroundings): Candidates {
  return undefined
}

/** A run of regions before the clause that are meant side by side. */
function parallelRegionsOfEarlierHeading(place: ClauseSurroundings): Candidates {
  return undefined
}

/** Exactly one region closes the business, with nothing between. */
function onlyRegionBehindPrice(place: ClauseSurroundings): Candidates {
  return undefined
}

/** Regions written in the clause itself; the only step that can find a contradiction. */
function regionsInsideClause(place: ClauseSurroundings): Candidates {
  return undefined
}

/** A region that leads or trails all business of the message. */
function onlyRegionOfMessage(place: ClauseSurroundings): Candidates {
  return undefined
}

/** （老新门）特码01各10. */
function parallelRegionsInDoorBrackets(place: ClauseSurroundings): Candidates {
  return undefined
}

/** Where regions stand behind each run, a run without one takes the default. */
function defaultWhereRegionsFollow(place: ClauseSurroundings): Candidates {
  return undefined
}

function regionDirectlyBefore(place: ClauseSurroundings): Candidates {
  return undefined
}

function regionBehindFirstPricedRun(place: ClauseSurroundings): Candidates {
  return undefined
}

function regionClosingPricedRun(place: ClauseSurroundings): Candidates {
  return undefined
}

function regionClosingPostfixClause(place: ClauseSurroundings): Candidates {
  return undefined
}

/** Nothing but regions and noise follows. */
function regionClosingMessage(place: ClauseSurroundings): Candidates {
  return undefined
}

function regionEarlierOnLine(place: ClauseSurroundings): Candidates {
  return undefined
}

/** The region before belongs to the business before. */
function defaultBehindPostfixRegion(place: ClauseSurroundings): Candidates {
  return undefined
}

function regionOfEarlierHeading(place: ClauseSurroundings): Candidates {
  return undefined
}

function defaultRegion(): readonly SemanticRegionContextCandidate[] {
  return [
    {
      regions: [SEMANTIC_DEFAULT_REGION],
      source: 'default',
      evidenceTokenIds: [],
      state: 'viable',
      reasonCodes: ['default-region'],
    },
  ]
}
