import { now } from '../records/clock-and-ids'
import type { Declarant, LedgerOrder } from '../records/order-records'
import { type Outcome, refuse } from '../records/outcome'
import { type Books, unlessChanged, type WorkspaceState } from '../records/workspace-records'
import { acceptedNicknamePricingScope, senderName } from '../workspace/nickname-ownership'
import { operation } from '../workspace/workspace-state'

/** Name and nicknames have operations of their own. */
export type DeclarantPatch = Partial<Omit<Declarant, 'id' | 'name' | 'nicknames'>>

export const updateDeclarant = operation((state, declarantId: string, patch: DeclarantPatch): Outcome => {
  if ('drawImpactEnabled' in patch && typeof patch.drawImpactEnabled !== 'boolean') {
    return refuse(state, '申报人开奖号码影响开关无效')
  }
  const pricing = changesPricing(patch) ? acceptedNicknamePricingScope(state, declarantId) : undefined
  if (pricing?.ok === false) return refuse(state, pricing.reason)

  const declarant = state.declarants.find(({ id }) => id === declarantId)
  if (!declarant) return refuse(state, '申报人不存在')

  const patched = { ...declarant, ...patch }
  const profileIds = [patched.pricingProfileId, ...(patched.allowedPricingProfileIds ?? [])]
  if (!profileIds.every((id) => isOneProfile(state, id))) return refuse(state, '赔率配置不存在或不唯一')

  const changed = patched.multiPricingEnabled
    ? patched
    : { ...patched, allowedPricingProfileIds: [patched.pricingProfileId] }
  const declarants = state.declarants.map((person) => (person === declarant ? changed : person))
  const next = { ...state, declarants }
  return { ok: true, state: pricing ? withOrdersPriced(next, changed, pricing.accepted) : next }
})

const changesPricing = (patch: DeclarantPatch): boolean =>
  'pricingProfileId' in patch || 'allowedPricingProfileIds' in patch || 'multiPricingEnabled' in patch

export const isOneProfile = ({ pricingProfiles }: WorkspaceState, profileId: string): boolean =>
  pricingProfiles.profiles.filter(({ id }) => id === profileId).length === 1

/** The orders of a declarant go by its new odds. Orders under accepted nicknames never have a choice of odds. */
function withOrdersPriced(state: Books, declarant: Declarant, accepted: ReadonlySet<string>): Books {
  const { id: declarantId, pricingProfileId: primary } = declarant
  const isAccepted = ({ nickname }: LedgerOrder) => accepted.has(senderName(nickname))
  const isOwn = (order: LedgerOrder) =>
    order.status === 'active' && order.declarantId === declarantId && !isAccepted(order)

  const sole = soleProfile(declarant, state.ledger.orders.filter(isOwn))
  return repricedOrders(state, (order) => {
    if (isAccepted(order)) return primary
    return sole !== undefined && isOwn(order) ? sole : order.pricingProfileId
  })
}

/** The profile that all own orders must follow. Where several are allowed, orders that were priced apart stay so. */
function soleProfile(declarant: Declarant, ownOrders: readonly LedgerOrder[]): string | undefined {
  if (!declarant.multiPricingEnabled) return declarant.pricingProfileId
  const [profileId, ...others] = declarant.allowedPricingProfileIds
  const isMixed = new Set(ownOrders.map((order) => order.pricingProfileId)).size > 1
  return others.length || isMixed ? undefined : profileId
}

/** Gives each order the odds profile that is named for it. */
export function repricedOrders(state: Books, profileOf: (order: LedgerOrder) => string): Books {
  const updatedAt = now()
  const orders = state.ledger.orders.map((order) => {
    const pricingProfileId = profileOf(order)
    return pricingProfileId === order.pricingProfileId ? order : { ...order, pricingProfileId, updatedAt }
  })
  return { ...state, ledger: { ...state.ledger, orders: unlessChanged(state.ledger.orders, orders) } }
}
