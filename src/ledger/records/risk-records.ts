import type { NumberAttributeRow } from '../../engine/numbers/number-rows'
import type { Zodiac } from '../../engine/numbers/zodiac-table'
import type { Region } from './draw-regions'
import type { IntegrityIssue } from './integrity-records'

/** The plays that are hedged above a threshold. */
export type ThresholdPlay = '平特' | '平尾'

export type HedgeFamily = 'special' | ThresholdPlay

export type RiskPage = 'special' | 'ping' | 'zodiac' | 'number'

/** An amount to pass on: of a special number, or of a selection of 平特 or 平尾. */
export interface HedgeChange {
  readonly number?: string
  readonly play?: ThresholdPlay
  readonly selection?: string
  readonly amount: number
  /** Binds a suggestion to the data that it was made from; an amount that the user typed has none. */
  readonly draftToken?: string
}

/** A hedge as it was confirmed. Old records may lack the amount. */
export interface RiskChange {
  readonly number?: string
  readonly selection?: string
  readonly amount?: number
  readonly beforeEffectiveStakeAmount?: number
  readonly afterEffectiveStakeAmount?: number
}

/** What a hedge took from one selection of one order. */
export interface RiskAllocation {
  readonly orderId: string
  readonly selectionIndex: number
  readonly selection: string
  readonly amount: number
  readonly family: HedgeFamily
}

/** A confirmed batch of hedges. Without allocations it is an old record that no order can be held against. */
export interface RiskAdjustment {
  readonly id: string
  readonly region: Region
  readonly family: HedgeFamily
  readonly changes: readonly RiskChange[]
  readonly allocations?: readonly RiskAllocation[]
  readonly orderIds?: readonly string[]
  /** Each order's JSON text when the hedge was confirmed. */
  readonly orderSnapshots?: Readonly<Record<string, string>>
  readonly confirmedAt: string
  readonly text?: string
}

export type RiskLogEntry = RiskAdjustment & { readonly totalAmount: number }

export interface RiskWarning {
  readonly code: 'legacy-adjustment-scope' | 'adjustment-conflict'
  readonly adjustmentId: string
  readonly reason: string
}

/** Odds and water that count for an order. */
export interface EffectivePricing {
  readonly odds: number
  readonly waterPercent: number
}

export interface SpecialRiskRow {
  readonly number: string
  readonly amount: number
  readonly profit: number | null
  /** The first is the number that would cost the house most. */
  readonly rank: number
  readonly attributes: NumberAttributeRow
}

export interface SpecialRisk {
  readonly totalStake: number
  readonly pricing: EffectivePricing | null
  readonly lossLimit: number | null
  readonly rows: readonly SpecialRiskRow[]
  readonly pending: readonly HedgeChange[]
  readonly actualHousePL: number | null
}

export interface ThresholdPlayRisk {
  readonly play: ThresholdPlay
  readonly selections: readonly { readonly selection: string; readonly effectiveStake: number; readonly won: boolean }[]
  readonly effectiveTotal: number
  readonly housePL: number | null
  readonly profitUnavailableReason: string | null
}

export interface ContentPlayRow {
  readonly selections: readonly string[]
  readonly contentStake: number
  readonly orderIds: readonly string[]
  readonly won: boolean
}

/** An order whose combinations cannot be verified. */
export interface UnresolvedRiskOrder {
  readonly orderId: string
  readonly selections: readonly string[]
  readonly totalAmount: number
  readonly reason: string
}

export interface ContentPlayRisk {
  readonly betType: string
  readonly rows: readonly ContentPlayRow[]
  readonly unresolvedOrders: readonly UnresolvedRiskOrder[]
  readonly playTotal: number
  readonly actualHousePL: number | null
}

export interface LinkedZodiacFrequency {
  readonly zodiac: Zodiac
  readonly includedStake: number
  readonly won: boolean
}

export interface PlayThresholds {
  readonly pingTe: number
  readonly pingTail: number
}

export interface RiskWorkspace {
  readonly special: SpecialRisk | null
  readonly thresholds: PlayThresholds
  readonly thresholdPlays: readonly ThresholdPlayRisk[]
  readonly contentPlays: readonly ContentPlayRisk[]
  readonly linkedZodiacFrequencies: readonly LinkedZodiacFrequency[]
  readonly specialLogs: readonly RiskLogEntry[]
  readonly playLogs: readonly RiskLogEntry[]
  /** Set once the orders were audited. */
  readonly ok?: boolean
  readonly diagnosticOnly?: true
  readonly issues?: readonly IntegrityIssue[]
}

export interface RiskSummary {
  readonly total: number
  readonly minProfit: number | null
  readonly maxProfit: number | null
}

export type SpecialHedgeDraft =
  | {
      readonly ok: true
      readonly mode: 'limit' | 'ratio'
      readonly changes: readonly HedgeChange[]
      readonly current: RiskSummary
      readonly adjusted: RiskSummary
      readonly projectedRows: readonly SpecialRiskRow[]
    }
  | {
      readonly ok: false
      readonly reason: string
      readonly current: RiskSummary | null
      readonly adjusted: null
      readonly changes: readonly never[]
      readonly issues?: readonly IntegrityIssue[]
    }

export interface RiskPagePreview {
  readonly workspace: RiskWorkspace
  readonly warnings: readonly RiskWarning[]
  /** Only for the page of the special numbers. */
  readonly draft?: SpecialHedgeDraft
}
