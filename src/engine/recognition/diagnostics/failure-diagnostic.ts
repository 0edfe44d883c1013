// Not built yet.
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { SemanticIntentBundle } from '../../readings/intents/intent-bundle'
import type { SemanticClauseSolution } from '../../readings/solver/constraint-plan'
import type { SemanticFailureDiagnostic } from '../recognition-records'

/** Says what was understood of a clause, what it lacks and what to ask. */

export const SEMANTIC_FAILURE_DIAGNOSTICS_LOGIC_VERSION = 'semantic-failure-diagnostics-logic-v12'

export interface FailureDiagnosticInput {
  readonly evidence: readonly SemanticEvidence[]
  /** All tokens of the message, where `evidence` holds only those of the clause. */
  readonly sourceEvidence?: readonly SemanticEvidence[]
  readonly bundle?: SemanticIntentBundle
  readonly scopeIssueCodes?: readonly string[]
  readonly projectionReasonCodes?: readonly string[]
  readonly constraintSolution?: SemanticClauseSolution
  readonly relationSignatures?: readonly string[]
}

export function buildSemanticFailureDiagnostic(input: FailureDiagnosticInput): SemanticFailureDiagnostic {
  const capabilityGapFingerprint = 'semantic-gap-00000000'
  const reasonCodes = input.projectionReasonCodes ?? []
  return {
    understoodRoles: [],
    candidateInterpretations: [],
    missingEvidence: [],
    conflictRelations: [],
    unknownEvidence: [],
    counterfactualCandidates: [],
    capabilityGapFingerprint,
    regressionTestDraft: {
      schemaVersion: 'semantic-regression-test-draft-v2',
      generatedFrom: 'failure-snapshot',
      capabilityGapFingerprint,
      fixtureSchemaVersion: 'semantic-regression-fixture-v2',
      inputShape: {
        roleStates: [],
        candidateRoles: [],
        capabilityIds: [],
        relationSignatures: [],
        groupingCardinality: [],
        pricingContracts: [],
        regionSources: [],
        unknownEvidenceCount: 0,
      },
      requiredEvidenceKinds: [],
      minimalMutation: { missingRoles: [], conflictRoles: [] },
      expected: { projection: 'blocked', reasonCodes },
      autoWriteRule: false,
      containsSourceText: false,
      canWriteFormalData: false,
      readOnly: true,
    },
    minimumConfirmationQuestion: '',
    reasonCodes,
    containsSourceText: false,
    readOnly: true,
  }
}
