import type {
  FormalFacts,
  OrderPresentation,
  PendingPresentation,
  PendingReviewIssue,
  ReviewSourceRange,
  UserPreset,
} from '../../engine/orders/wire-records'
import type { DraftContinuation } from './continuation-records'
import type { Region } from './draw-regions'
import type { Declarant, DraftContext, LedgerOrder, RecognisedOrder, SubmissionSource } from './order-records'
import type { PlayThresholds, RiskAdjustment } from './risk-records'
import type { SettlementBatch } from './settlement-records'

export const WORKSPACE_VERSION = 'android-preview-state.v2'
export const LEDGER_CONTRACT = 'android-ledger-facts.v1'
export const DEFAULT_PRICING_PROFILE_ID = 'default-pricing-profile'

/** All that the user's business is. Its members stand in the order of the stored text; unknown ones are kept. */
export interface WorkspaceState {
  readonly version: string
  readonly draft: string
  readonly draftContext: DraftContext | null
  readonly pending: readonly DraftPendingItem[]
  readonly ledger: Ledger
  readonly declarants: readonly Declarant[]
  readonly pricingProfiles: PricingRegistry
  readonly draws: readonly DrawRecord[]
  readonly replacements: readonly ReplacementPreset[]
  readonly riskAdjustments: readonly RiskAdjustment[]
  /** Per region. */
  readonly riskLimits: Readonly<Record<string, number | null>>
  /** Per region. */
  readonly playThresholds: Readonly<Record<string, PlayThresholds>>
  readonly pendingHedgeRounding: HedgeRounding
  readonly settlementHistory: readonly SettlementBatch[]
  readonly drawImpactSettings: DrawImpactSettings
  readonly draftContinuation?: DraftContinuation | null
  readonly draftShareHandoffId?: string | null
  readonly draftCheckpointId?: string | null
  readonly replacementPresetPackVersion?: number
}

/** A workspace that was opened: all of it is whole and of today's form. What is made from books are books. */
export interface Books extends WorkspaceState {
  readonly [OPENED]: true
}

declare const OPENED: unique symbol

/** What belongs to the text in the editor. It moves as one, and is never stored. */
export const DRAFT_FIELDS = [
  'draft',
  'draftContext',
  'pending',
  'draftContinuation',
  'draftShareHandoffId',
  'draftCheckpointId',
] as const

type DraftField = (typeof DRAFT_FIELDS)[number]

export type DraftFields = Pick<WorkspaceState, DraftField>

export interface Ledger {
  readonly contractVersion: string
  readonly orders: readonly LedgerOrder[]
  readonly submissionSources: readonly SubmissionSource[]
}

/**
 * An open question of the draft. The engine's have all members of a `PendingItem`, an order that was sent back has all
 * of its own, and an attachment has little more than its place.
 */
export interface DraftPendingItem {
  readonly id: string
  readonly nickname: string
  readonly start: number
  readonly end: number
  readonly sourceText: string
  readonly reason: string
  readonly reasonCode: string
  readonly processingKind?: string
  readonly suggestion?: string
  readonly groupId?: string
  readonly groupOrderIndex?: number
  readonly sourceRange?: ReviewSourceRange
  readonly sourceGroupRange?: RecognisedOrder['sourceGroupRange']
  readonly sourceGroupText?: string | null
  readonly presentation?: Omit<PendingPresentation, 'segments'> & Partial<Pick<PendingPresentation, 'segments'>>
  readonly review?: DraftPendingReview
  readonly blockedOrderIds?: readonly string[]
  readonly preservedSiblingOrderIds?: readonly string[]
  readonly originalCreatedAt?: string
  /** Only an order has them. */
  readonly formalFacts?: FormalFacts
}

export interface DraftPendingReview {
  readonly code: string
  readonly reason: string
  readonly suggestion?: string
  readonly sourceRange: ReviewSourceRange
  readonly businessSourceRange?: ReviewSourceRange
  readonly issues?: readonly PendingReviewIssue[]
  readonly reviewGroupId?: string
  readonly blockedOrderIds?: readonly string[]
  readonly preservedSiblingOrderIds?: readonly string[]
}

/** A voice or emoji placeholder: kept with the text, and no question to anybody. */
export interface NonBusinessItem extends Omit<DraftPendingItem, 'nickname' | 'reasonCode'> {
  readonly nickname?: string
  readonly reasonCode?: string
  readonly blocking: false
}

/** What one recognition gives to look at. */
export interface RecognitionView {
  readonly orders: readonly RecognisedOrder[]
  readonly pending: readonly DraftPendingItem[]
  /** Absent when leftovers were read with their message. */
  readonly nonBusiness?: readonly NonBusinessItem[]
  readonly presentation: OrderPresentation
}

export interface PricingRegistry {
  readonly version: string
  readonly profiles: readonly PricingProfile[]
}

export interface PricingProfile {
  readonly id: string
  readonly name: string
  readonly version: string
  readonly createdAt: string
  readonly updatedAt: string
  readonly config: PricingConfig
}

interface PricingConfig {
  readonly version: string
  readonly revision: number
  readonly updatedAt: string
  readonly source: string
  /** By bet type. */
  readonly rules: Readonly<Record<string, PricingRule>>
}

export interface PricingRule {
  readonly betType: string
  readonly status: 'configured' | 'pending' | 'tier-selection-required'
  readonly includesPrincipal: boolean
  readonly odds: number | null
  readonly waterPercent: number | null
  /** A profile from a file may lack them. */
  readonly tierOptions?: readonly PricingTierOption[]
}

export interface PricingTierOption {
  readonly odds: number
  readonly waterPercent: number
}

/** The numbers of one evening. */
export interface DrawRecord {
  readonly id: string
  readonly region: Region
  readonly issue: string
  /** The business date, YYYY-MM-DD. */
  readonly drawDate: string
  /** Seven, in the order drawn; the last is the special number. */
  readonly numbers: readonly number[]
  readonly source: string
  readonly refreshOrigin: 'input' | 'manual' | 'automatic'
  readonly updatedAt: string
}

export interface ReplacementPreset extends UserPreset {
  readonly enabled: boolean
}

/** To which multiple hedge amounts are rounded; 1 and null leave them as they are. */
export type HedgeRounding = null | 1 | 10 | 100

/** Whether all seven drawn numbers count for a play, or only the first six. */
export type DrawnNumbers = 'all' | 'regular'

/** Without a value the play's own rule decides. */
export type ImpactScope = DrawnNumbers | undefined

export interface DrawImpactSettings {
  readonly version: 'draw-impact-v1'
  /** By play. */
  readonly scopes: Readonly<Record<string, DrawnNumbers>>
}

/**
 * The record or list as it was, if the next one holds the very same members in the same order. What did not change must
 * stay the same object: whatever was found out about it holds on, and nobody takes it for a change.
 */
export function unlessChanged<Kept extends object>(before: object, after: Kept): Kept {
  return holdsTheSame(before, after) ? before : after
}

function holdsTheSame<Kept extends object>(before: object, after: Kept): before is Kept {
  const [known, next] = [Object.entries(before), Object.entries(after)]
  return (
    known.length === next.length &&
    next.every(([key, value], index) => key === known[index]?.[0] && Object.is(value, known[index]?.[1]))
  )
}
