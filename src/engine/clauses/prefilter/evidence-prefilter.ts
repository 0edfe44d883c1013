// Not built yet.

import type { SemanticPostfixRegionReplicationFact } from '../../terms/region-replication'
import type { ClauseMessage } from '../clause-message'
import type { SemanticClauseScope } from '../clause-scope'
import type { PricedMarker } from './priced-markers'

/** A message, and what of it the layouts see. Worked out once; no pass refreshes it. */
export interface PrefilteredMessage {
  /** Every token and term. Connectors that a price proves are annotations here. */
  readonly message: ClauseMessage
  /** The tokens and terms that the model is built from. */
  readonly core: ClauseMessage
  readonly postfixRegionReplication?: SemanticPostfixRegionReplicationFact
  /** A last number above 49, which only declares a total. */
  readonly bareDeclarationTokenIds: ReadonlySet<string>
  /** Price markers with the amounts that they directly price. */
  readonly pricedMarkers: readonly PricedMarker[]
  /** Markers that share an amount and contradict one another. */
  readonly incompatibleSharedAmountPricing: readonly PricedMarker[]
  /** A price said twice: markers and amounts of the repetition. */
  readonly equivalentPricingEvidenceTokenIds: ReadonlySet<string>
  /** Units that open a line, by the amount at the end of the line before. */
  readonly crossLineLeadingUnitOwnerByUnitId: ReadonlyMap<string, string>
}

/** Puts right what the layouts made of the core, with a look at the whole message. */
export type CorrectionPass = (filtered: PrefilteredMessage, model: SemanticClauseScope) => SemanticClauseScope

export function prefilterMessage(message: ClauseMessage): PrefilteredMessage {
  return {
    message,
    core: message,
    bareDeclarationTokenIds: new Set(),
    pricedMarkers: [],
    incompatibleSharedAmountPricing: [],
    equivalentPricingEvidenceTokenIds: new Set(),
    crossLineLeadingUnitOwnerByUnitId: new Map(),
  }
}
