/*
 * Settles the play of a clause by holding the written or missing play against what selection,
 * grouping and price prove. Without full proof the given play goes back as the same object.
 * Otherwise the solver's choice comes first, then a written play that is already resolved, then a
 * sole executable candidate; what is left stays open with its alternatives. The evidence of the
 * three intents is merged once and handed to whichever of these outcomes applies.
 */
import type { SemanticEvidence } from '../../evidence/evidence-token'
import { isPending } from '../../evidence/token-questions'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import {
  type CapabilityConstraints,
  findSemanticGameplayCapabilityCandidates,
  resolveSemanticGameplayCapability,
} from '../../gameplay/gameplay-capabilities'
import {
  EvidenceRef,
  roleHypothesis,
  type SemanticEvidenceRef,
  type SemanticGameplayCandidateDiagnostic,
  type SemanticGameplayIntent,
  type SemanticGroupingIntent,
  type SemanticPricingIntent,
  type SemanticSelectionIntent,
  value,
} from './intent-bundle'
import { eachOnce, joined, revised } from './lists-and-records'

/** The play, given what selection, grouping and price have proved. The solver's choice comes as `selectedGameplay`. */
export function constrainGameplayIntentByCapabilities(
  gameplay: SemanticGameplayIntent,
  selection: SemanticSelectionIntent | undefined,
  grouping: SemanticGroupingIntent | undefined,
  pricing: SemanticPricingIntent | undefined,
  evidence: readonly SemanticEvidence[],
  allowUniqueResolution: boolean,
  selectedGameplay?: string,
): SemanticGameplayIntent {
  if (!selection || !grouping || !pricing) return gameplay
  const constraints = provenConstraints(selection, grouping, pricing)
  if (!constraints) return gameplay

  const support = supportOf([selection.evidence, grouping.evidence, pricing.evidence], evidence)
  // Stands before the candidate search, so a choice by the solver also replaces a play that was
  // written and resolved.
  if (allowUniqueResolution && selectedGameplay) {
    const capability = resolveSemanticGameplayCapability(selectedGameplay)
    return inferredGameplay(gameplay, selectedGameplay, capability, support)
  }
  const candidates = findSemanticGameplayCapabilityCandidates(constraints)
  // A written play is confirmed or left alone, never swapped for another candidate. Below this
  // line the play is still open.
  if (gameplay.state === 'resolved') return confirmedGameplay(gameplay, candidates, support)

  // More than executable plays can remain: whatever is not ignored stays, so that it can be
  // offered with its reasons. That is why the support is tested again on the next lines.
  const executable = candidates.filter((candidate) => candidate.support !== 'ignored')
  const [candidate, secondCandidate] = executable
  const isOnlyOne = candidate?.support === 'executable' && !secondCandidate
  // Any pending token in the evidence prevents the inference, even one that no intent rests on,
  // since the clause is not fully read. With two candidates, or one that is not executable, the
  // play stays open too.
  return allowUniqueResolution && isOnlyOne && !evidence.some(isPending)
    ? inferredGameplay(gameplay, candidate.canonicalGameplay, candidate, support)
    : openGameplay(gameplay, executable, support)
}

/** What the other intents demand of a play; nothing while one of them is open. */
function provenConstraints(
  selection: SemanticSelectionIntent,
  grouping: SemanticGroupingIntent,
  pricing: SemanticPricingIntent,
): CapabilityConstraints | undefined {
  // The basis is listed beside the pricing because it has its own state: a resolved price with an
  // ambiguous basis proves nothing yet.
  const intents = [selection, grouping, pricing, pricing.basis]
  if (!intents.every(({ state }) => state === 'resolved')) return undefined

  const selectionKind = selection.selectionKind.value
  const groupingKind = grouping.groupingKind.value
  const { value: pricingBasis } = pricing.basis
  const { target: pricingTarget } = pricing
  return { selectionKind, groupingKind, pricingBasis, pricingTarget }
}

/** All that the intents rest on. Ranges stand only for tokens of the given evidence, in its order. */
function supportOf(refs: readonly SemanticEvidenceRef[], evidence: readonly SemanticEvidence[]): SemanticEvidenceRef {
  // Selection and grouping often rest on the same tokens. The set keeps the first mention: 01, 02
  // from both and 10 from the price give 01, 02, 10.
  const tokenIds = new Set(joined(refs, (ref) => ref.tokenIds))
  const scopeIds = eachOnce(joined(refs, (ref) => ref.scopeIds))
  // The filter is passed as a function and does not run here. Ids keep the order of the intents,
  // the filtered tokens that of the evidence.
  return new EvidenceRef([...tokenIds], scopeIds, () => evidence.filter(({ id }) => tokenIds.has(id)))
}

/**
 * Overwrites state, value, evidence and reasons together, so that no missing-gameplay stays behind
 * on a resolved play. What is not named here, such as the knowledge ids, carries over from the
 * given play.
 */
function inferredGameplay(
  gameplay: SemanticGameplayIntent,
  name: string,
  capability: GameplayCapability | undefined,
  support: SemanticEvidenceRef,
): SemanticGameplayIntent {
  return revised(gameplay, {
    state: 'resolved',
    gameplay: value('resolved', name),
    evidenceMode: 'structurally-inferred',
    candidateDiagnostics: [fittingGameplay(name, capability, support)],
    candidateBlockedBy: [],
    evidence: support,
    reasonCodes: [],
    roleHypothesis: roleHypothesis('gameplay', name, support.tokenIds),
    ...(capability && { capability }),
  })
}

/** A play that fits is proved by more than its word. One that does not fit is not judged here. */
function confirmedGameplay(
  gameplay: SemanticGameplayIntent,
  candidates: readonly GameplayCapability[],
  support: SemanticEvidenceRef,
): SemanticGameplayIntent {
  const capability = gameplay.capability ?? resolveSemanticGameplayCapability(gameplay.gameplay.value)
  // Compared by id, so the capability on the play and the one from the search need not be the same
  // object.
  const fits = candidates.some(({ capabilityId }) => capabilityId === capability?.capabilityId)
  // A play that already has a role hypothesis is returned as it is, so a second pass does not pile
  // more evidence onto it.
  if (capability?.support !== 'executable' || !fits || gameplay.roleHypothesis) return gameplay

  // The play's own words go first, then what supports them: for 特码 01 10 that order exactly.
  const tokenIds = gameplay.evidence.tokenIds.concat(support.tokenIds)
  return revised(gameplay, { roleHypothesis: roleHypothesis('gameplay', capability.canonicalGameplay, tokenIds) })
}

/** The plays that fit, for the user to choose from. */
function openGameplay(
  gameplay: SemanticGameplayIntent,
  candidates: readonly GameplayCapability[],
  support: SemanticEvidenceRef,
): SemanticGameplayIntent {
  // One candidate, or none, is not a matter of choice and gets no such code.
  const undecided = candidates.length > 1 ? ['gameplay-not-uniquely-determined'] : []
  // The shared code goes in front of the capability's own codes, because the alternatives below
  // take the first code as their reason. For 特码, 平码 and 正码特 that is
  // gameplay-not-uniquely-determined.
  const candidateDiagnostics = candidates.map((capability) =>
    fittingGameplay(
      capability.canonicalGameplay,
      capability,
      support,
      eachOnce(undecided.concat(capability.diagnosticReasonCodes)),
    ),
  )
  const alternatives = candidateDiagnostics.map((candidate) => ({
    value: candidate.gameplay,
    reasonCode: candidate.candidateBlockedBy[0] ?? 'missing-gameplay',
    evidenceTokenIds: support.tokenIds,
  }))
  // State and reason codes stay those of the given play. Without candidates all three lists are
  // empty, which says that nothing fits.
  return {
    ...gameplay,
    gameplay: revised(gameplay.gameplay, { alternatives }),
    candidateDiagnostics,
    candidateBlockedBy: eachOnce(joined(candidateDiagnostics, (candidate) => candidate.candidateBlockedBy)),
  }
}

/**
 * Describes a play taken as fitting, hence no missing evidence. What still speaks against it goes
 * into candidateBlockedBy, which an inferred play leaves empty. Capability id and support are left
 * out where no capability is known.
 */
const fittingGameplay = (
  gameplay: string,
  capability: GameplayCapability | undefined,
  support: SemanticEvidenceRef,
  candidateBlockedBy: readonly string[] = [],
): SemanticGameplayCandidateDiagnostic => ({
  gameplay,
  requiredEvidence: [
    'capability-selection-compatible',
    'capability-grouping-compatible',
    'capability-pricing-compatible',
  ],
  missingEvidence: [],
  evidenceTokenIds: support.tokenIds,
  contextInheritanceAllowed: false,
  candidateBlockedBy,
  ...(capability && { capabilityId: capability.capabilityId, capabilitySupport: capability.support }),
})
