import { bookedOrderForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { chooseSpecialTier } from '../settings/pricing-profiles'
import { createState } from '../workspace/workspace-state'

/** 特码 at 47 without water. */
export function workspaceOf(...orders: Partial<LedgerOrder>[]): WorkspaceState {
  const state = chooseSpecialTier(createState(), 'default-pricing-profile', { odds: 47, waterPercent: 0 }).state
  const profile = { pricingProfileId: 'default-pricing-profile', allowedPricingProfileIds: [] }
  const declarants = [{ id: 'declarant-甲', name: '甲', nicknames: ['甲'], ...profile }]
  const booked = orders.map((order, index) => bookedOrderForTests({ id: `${index}`, ...order }))
  return { ...state, declarants, ledger: { ...state.ledger, orders: booked } } as unknown as WorkspaceState
}
