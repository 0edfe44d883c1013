// Not built yet.

/** Whether an order could be settled, tried on a draw that nobody made. */

export type SettlementCode = 'pending-order' | 'invalid-order' | 'unsupported-play'

export type FormalSettlementEligibility =
  | { readonly eligible: true; readonly betType: string }
  | { readonly eligible: false; readonly betType: string; readonly code: SettlementCode; readonly reason: string }

/** Takes anything: stored orders may be damaged. */
export function evaluateFormalOrderSettlementEligibility(order: unknown): FormalSettlementEligibility {
  return { eligible: true, betType: formalSettlementBetType(order) }
}

/** The play that an order is settled as. */
export function formalSettlementBetType(order: unknown): string {
  const hasBetType = typeof order === 'object' && order !== null && 'betType' in order
  return hasBetType && typeof order.betType === 'string' ? order.betType : ''
}
