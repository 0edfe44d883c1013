// Not built yet.

import { defaultDrawImpactSettings } from '../facts/draw-impact'
import { createDefaultProfile } from '../facts/pricing-rows'
import type { FormalIssues } from '../integrity/integrity-audit'
import type { IntegrityReport } from '../records/integrity-records'
import { LEDGER_CONTRACT, WORKSPACE_VERSION, type WorkspaceState } from '../records/workspace-records'

export function createState(): WorkspaceState {
  return {
    version: WORKSPACE_VERSION,
    draft: '',
    draftContext: null,
    pending: [],
    ledger: { contractVersion: LEDGER_CONTRACT, orders: [], submissionSources: [] },
    declarants: [],
    pricingProfiles: { version: 'android-pricing-registry.v1', profiles: [createDefaultProfile()] },
    draws: [],
    replacements: [],
    riskAdjustments: [],
    riskLimits: {},
    playThresholds: {},
    pendingHedgeRounding: null,
    settlementHistory: [],
    drawImpactSettings: defaultDrawImpactSettings(),
  }
}

/** A whole workspace, whatever was stored. Whoever has audited it already hands on what was found. */
export function normalizeState(
  value: unknown,
  formalIssues?: FormalIssues,
  preparedHealth?: IntegrityReport,
): WorkspaceState {
  return typeof value === 'object' ? { ...createState(), ...value } : createState()
}

/** The workspace without what belongs to the text in the editor. */
export function discardUnsubmittedIntake(state: WorkspaceState): WorkspaceState {
  return {
    ...state,
    draft: '',
    draftContext: null,
    pending: [],
    draftContinuation: null,
    draftShareHandoffId: null,
    draftCheckpointId: null,
  }
}

/** The text that is stored: always the same for the same workspace. */
export function serializeState(state: WorkspaceState): string {
  return JSON.stringify(normalizeState(discardUnsubmittedIntake(state)))
}
