import type { OrderPresentation } from '../../engine/orders/wire-records'
import type { LedgerOrder } from './order-records'

/** What a draw makes of an order. */
export type OrderOutcome = DecidedOutcome | { readonly ok: false; readonly reason: string }

export interface DecidedOutcome {
  readonly ok: true
  readonly won: boolean
  readonly winningStake: number
  readonly detail: string
  readonly matchedCount: number
  readonly matchedSelections: readonly string[]
  /** Only where an order stands for several combinations. */
  readonly slices?: readonly CombinationOutcome[]
}

/** A combination as an order of its own, with what came of it. */
export interface CombinationOutcome {
  readonly fact: LedgerOrder
  readonly outcome: DecidedOutcome
}

/** The part of an order that one rule of the odds prices. */
export interface PricingSlice {
  readonly betType: string
  readonly validStakeAmount: number
  readonly winningStakeAmount: number
  readonly won: boolean
  readonly pricingProfileId?: string
  readonly effectiveOdds: number | null
  readonly waterRatePercent: number | null
}

/** An order in money. Odds and water are null when a slice has none, and so is all that hangs on them. */
export interface SettlementDetail {
  readonly orderId: string
  readonly parentOrderId: string
  readonly presentation: OrderPresentation
  readonly displayedSelections: readonly string[]
  readonly matchedSelections: readonly string[]
  readonly winningText: string
  readonly betType: string
  readonly validStakeAmount: number
  readonly outcome: 'won' | 'lost'
  readonly won: boolean
  readonly pricingProfileId?: string
  readonly pricingSlices: readonly PricingSlice[]
  readonly winningStakeAmount: number
  readonly effectiveOdds: number | null
  readonly waterRatePercent: number | null
  readonly waterAmount: number | null
  readonly payout: number | null
  readonly payoutAmount: number | null
  readonly profit: number | null
  readonly detail: string
}

/** What keeps an order or a person from being settled. */
export interface Gate {
  readonly code: string
  readonly reason: string
  readonly declarantId?: string | null
  readonly orderId?: string | null
  /** The gates of the orders that hold up a declarant. */
  readonly issues?: readonly Gate[]
}

export interface SettlementOutcome {
  /** Absent only when the workspace is damaged as a whole. */
  readonly orderId?: string
  readonly ok: boolean
  readonly settlementReady?: boolean
  readonly gates: readonly Gate[]
  readonly detail?: SettlementDetail
}

/** All orders of one message. */
export interface ParentSettlement {
  readonly parentOrderId: string
  readonly childLineIds: readonly string[]
  readonly totalAmount: number
  readonly status: 'won' | 'lost' | 'partially-won'
}

export interface WaterRow {
  readonly betType: string
  readonly pricingProfileId: string
  readonly validStakeAmount: number
  readonly waterRatePercent: number
  readonly waterAmount: number
}

export interface PayoutRow {
  readonly betType: string
  readonly effectiveOdds: number
  readonly winningStakeExpression: string
  readonly winningStakeAmount: number
  readonly payoutAmount: number
}

export interface SettlementSheet {
  readonly declarantId: string
  readonly declarantName: string
  readonly parentOrders: readonly ParentSettlement[]
  readonly orderCount: number
  readonly orderAmountExpression: string
  readonly orderTotal: number
  readonly totalWater: number
  readonly waterRows: readonly WaterRow[]
  readonly payoutRows: readonly PayoutRow[]
  readonly totalPayout: number
  readonly houseProfitLoss: number
  readonly details: readonly SettlementDetail[]
  readonly copyLines: readonly string[]
  readonly copyText: string
}

/** The sheet of the orders that one odds profile prices. */
interface PricingGroupSheet extends SettlementSheet {
  readonly pricingProfileId: string
  readonly orderIds: readonly string[]
}

export interface SettlementDeclarantRow extends SettlementSheet {
  readonly pricingGroups: readonly PricingGroupSheet[]
}

export interface SettlementSummary {
  readonly ok: boolean
  readonly gates: readonly Gate[]
  readonly declarants: readonly SettlementDeclarantRow[]
}

/** A settlement that was confirmed. */
export interface SettlementBatch {
  readonly id: string
  readonly createdAt: string
  readonly declarants: readonly SettlementDeclarantRow[]
}
