/*
 * Gathers the operations of the ledger into one frozen object, so that callers need a single
 * import. Many are passed through as they are and report a refusal in their answer. Others go
 * through raising or raisingWith, which run the operation, hand back only the useful part of a
 * success and throw on a refusal. The wrappers keep nothing between calls: the workspace goes in
 * as an argument and the next one comes out. They are function declarations because the object
 * calls them while the module loads, above the place where they stand; as constants they would not
 * be initialised yet. Freezing is shallow, so authority is frozen separately.
 */
import { confirmClearLedger, previewClearLedger } from './booked-orders/clear-ledger'
import { confirmDeleteDeclarantsOrders, previewDeleteDeclarantsOrders } from './booked-orders/declarant-removal'
import { previewOrderGroupDeletion, removeOrderGroup } from './booked-orders/group-deletion'
import { editOrderGroup, getOrderGroupEdit } from './booked-orders/group-edit'
import { getOrderInsertion, insertOrderSource } from './booked-orders/group-insertion'
import { confirmImport, exportDeclarants, previewImport } from './booked-orders/order-file'
import { declarantRows } from './declarants/declarant-rows'
import { updateDeclarant } from './declarants/declarant-settings'
import { addDeclarant, renameDeclarant } from './declarants/declarants'
import { assignNickname, nicknameAcceptanceOptions, replaceAcceptedNicknames } from './declarants/nickname-acceptance'
import { updateDraftContinuation } from './drafts/continuation-edits'
import { recognizeSource } from './drafts/continuation-recognition'
import { clearDraw, currentDraw, drawRows, setDraw } from './draws/current-draws'
import { applyDrawRefresh, refreshDraws } from './draws/draw-refresh'
import { gameplayFilterIdentity, gameplayNameLabel, gameplayNameParts } from './engine-access/engine'
import { amountText } from './facts/amounts'
import { DRAW_IMPACT_GROUPS, parseDrawImpactSettings } from './facts/draw-impact'
import { auditOrderIntegrity } from './integrity/integrity-audit'
import { auditLedgerNormalization } from './integrity/normalization-review'
import type { Region } from './records/draw-regions'
import { clone } from './records/frozen-records'
import type { IntegrityIssue, OrderScope } from './records/integrity-records'
import type { HedgeChange } from './records/risk-records'
import type { WorkspaceState } from './records/workspace-records'
import {
  confirmPlayRiskHedges,
  confirmSpecialHedges,
  restorePlayRiskHedges,
  restoreSpecialHedges,
} from './risk/hedge-batches'
import { parseSpecialHedge, previewPlayThresholdHedges, previewSpecialHedges } from './risk/hedge-drafts'
import { previewRiskPage, riskWorkspace } from './risk/risk-pages'
import { riskScopeWarnings } from './risk/risk-scope'
import { statistics } from './risk/special-risk'
import { createIntakeSession } from './session/intake-session'
import { setDrawImpactSettings, setPlayRiskThresholds, setRiskLimit, setRiskRounding } from './settings/common-settings'
import {
  addPricing,
  chooseSpecialTier,
  confirmDeletePricing,
  previewDeletePricing,
  pricingSnapshot,
  renamePricing,
  updatePricing,
} from './settings/pricing-profiles'
import {
  exportPricingProfiles,
  parsePricingProfilesTransfer,
  preparePricingProfilesImport,
} from './settings/pricing-transfer'
import {
  addReplacement,
  deleteReplacement,
  isRetiredReplacementPreset,
  updateReplacement,
} from './settings/user-presets'
import {
  confirmSettlement,
  orderSettlementDetails,
  settlement,
  settlementProjection,
} from './settlement/settlement-projection'
import { submitSource } from './submission/submit-source'
import { gameplayOptions, queryOrders } from './views/order-search'
import { workspaceViewProjection } from './views/workspace-view'
import { createInstallState, prepareReplacementPresetUpgrade } from './workspace/install-workspace'
import { PERSISTENCE, restorePersistedState, restoreState } from './workspace/stored-workspace'
import { createState, serializeState } from './workspace/workspace-state'

/** Every operation of the ledger by its public name. Where that form is another than the ledger's own, the line says so. */
export const AndroidDomainRuntime = Object.freeze({
  gameplayNameParts,
  gameplayNameLabel,
  gameplayFilterIdentity,
  gameplayOptions,
  authority: Object.freeze({
    runtimeVersion: 'android-independent-preview-runtime-v2.1',
    contractVersion: 'android-domain-preview.v2',
    recognitionSignature: 'from-bundled-semantic-only',
    persistence: PERSISTENCE,
  }),
  createState,
  createInstallState: raising(createInstallState),
  auditOrderIntegrity,
  restoreState,
  restorePersistedState,
  serializeState,
  recognizeSource,
  updateDraftContinuation,
  submitSource,
  queryOrders,
  declarantRows,
  addDeclarant,
  updateDeclarant: raising(updateDeclarant),
  renameDeclarant,
  assignNickname,
  replaceAcceptedNicknames,
  previewClearLedger,
  confirmClearLedger,
  previewDeleteDeclarantsOrders,
  confirmDeleteDeclarantsOrders,
  getOrderGroupEdit,
  editOrderGroup,
  previewOrderGroupDeletion,
  removeOrderGroup,
  exportDeclarants,
  previewImport,
  confirmImport,
  pricingSnapshot,
  parsePricingProfilesTransfer: raisingWith(parsePricingProfilesTransfer, ({ transfer }) => transfer),
  exportPricingProfiles: raisingWith(exportPricingProfiles, ({ transfer }) => transfer),
  preparePricingProfilesImport: raisingWith(preparePricingProfilesImport, ({ ok, ...answer }) => answer),
  addPricing,
  renamePricing,
  previewDeletePricing,
  confirmDeletePricing,
  updatePricing: raising(updatePricing),
  chooseSpecialTier: raising(chooseSpecialTier),
  isRetiredReplacementPreset,
  addReplacement: raising(addReplacement),
  updateReplacement,
  deleteReplacement: raising(deleteReplacement),
  drawRows,
  currentDraw,
  setDraw: raising(setDraw),
  clearDraw,
  refreshDraws,
  applyDrawRefresh: raising(applyDrawRefresh),
  statistics,
  riskWorkspace,
  riskScopeWarnings,
  previewSpecialHedges,
  previewPlayThresholdHedges: thresholdHedgeList,
  setRiskLimit: raising(setRiskLimit),
  setRiskRounding: raising(setRiskRounding),
  parseSpecialHedge,
  confirmSpecialHedges,
  restoreSpecialHedges,
  confirmPlayRiskHedges,
  restorePlayRiskHedges,
  setPlayRiskThresholds,
  settlement,
  orderSettlementDetails,
  confirmSettlement,
  auditLedgerNormalization,
  formatOrderAmount: amountText,
  prepareReplacementPresetUpgrade: raisingWith(prepareReplacementPresetUpgrade, ({ ok, ...answer }) => answer),
  previewRiskPage,
  nicknameAcceptanceOptions,
  getOrderInsertion,
  insertOrderSource,
  createIntakeSession,
  settlementProjection,
  workspaceViewProjection,
  // Copied anew at each call, so a caller who empties the rows of one answer still finds them
  // filled in the next. Handing out the constant itself would share one table among all callers.
  drawImpactGroups: () => clone(DRAW_IMPACT_GROUPS),
  // Takes the whole workspace but reads one field of it. The settings are parsed at each call and
  // the result is not written back to the state.
  drawImpactSettings: (state: WorkspaceState) => parseDrawImpactSettings(state.drawImpactSettings),
  setDrawImpactSettings: raising(setDrawImpactSettings),
})

/**
 * The literal false in ok is what tells a refusal from a success in a union of both.
 */
type Failure = { readonly ok: false; readonly reason: string }
/**
 * Keeps those members of a union whose ok is literally true: of { ok: true, state } | Failure only
 * the first is left. An answer typed with a plain boolean ok would leave never, so operations must
 * declare their two outcomes separately.
 */
type Success<Answer> = Extract<Answer, { readonly ok: true }>

/** Answers the next workspace itself and raises the reason of a refusal. */
function raising<Given extends unknown[]>(
  operation: (...given: Given) => { readonly ok: true; readonly state: WorkspaceState } | Failure,
): (...given: Given) => WorkspaceState {
  // Only the workspace gets through; whatever else a success carries is dropped here. An operation
  // whose callers need more than that has to use raisingWith with its own selection.
  return raisingWith(operation, ({ state }) => state)
}

/**
 * Wraps an operation so that its callers handle an exception instead of an ok flag. Given is
 * inferred from the operation, so the wrapper takes the same arguments, and printed decides what a
 * success looks like outside: { ok: true, transfer } becomes transfer alone, while a rest pattern
 * keeps everything except ok.
 */
function raisingWith<Given extends unknown[], Answer extends { readonly ok: true } | Failure, Printed>(
  operation: (...given: Given) => Answer,
  printed: (answer: Success<Answer>) => Printed,
): (...given: Given) => Printed {
  return (...given) => {
    // Runs synchronously and without a catch, so an exception from the operation itself reaches
    // the caller unchanged, next to those raised below for refusals.
    const answer = operation(...given)
    // Selection happens only after the check, so printed may rely on the fields of a success being
    // there.
    if (succeeded(answer)) return printed(answer)
    // Only the reason travels with the error; other details of a refusal, such as a list of
    // issues, are lost. A refusal that has no reason is still raised, with an empty message.
    throw new Error('reason' in answer ? answer.reason : '')
  }
}

/**
 * Lets the compiler treat the answer as Success<Answer>, which is the type that printed accepts.
 * The compiler does not verify that the body proves the predicate, so the two must be changed
 * together.
 */
function succeeded<Answer extends { readonly ok: boolean }>(answer: Answer): answer is Success<Answer> {
  return answer.ok
}

/** A list that is marked when the orders need a look first. */
type MarkedHedges = readonly HedgeChange[] & { readonly ok?: false; readonly issues?: readonly IntegrityIssue[] }

/**
 * A refusal is not raised here but comes back as an empty list with marks on it, so callers can
 * loop over the answer in both cases. To tell a refusal from a list that is merely empty they must
 * compare ok with false: on a success the wrapper adds no mark, so testing for a truthy ok would
 * not do.
 */
function thresholdHedgeList(state: WorkspaceState, region: Region, scope?: OrderScope): MarkedHedges {
  const draft = previewPlayThresholdHedges(state, region, scope)
  // The marks go onto a new array for each refusal, so they cannot stick to a list that somebody
  // else holds. Issues fall back to an empty list, which spares callers a check once they have
  // seen ok: false. A success hands on the list of the draft itself, not a copy.
  return draft.ok ? draft.changes : Object.assign([], { ok: false as const, issues: draft.issues ?? [] })
}
