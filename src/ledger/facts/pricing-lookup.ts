import { gameplayNameParts } from '../engine-access/engine'
import type { RecognisedOrder } from '../records/order-records'
import type { EffectivePricing } from '../records/risk-records'
import { DEFAULT_PRICING_PROFILE_ID, type WorkspaceState } from '../records/workspace-records'
import { canonicalOrderPlay } from './plays'
import { PRICING_GROUP_BY_TYPE, pricingFilterKeys } from './pricing-rows'

/** Odds and water of a bet type; without an id those of the default profile. Nothing when one of the two is not set. */
export function effectivePricing(
  state: Pick<WorkspaceState, 'pricingProfiles'>,
  betType: string,
  profileId: string = DEFAULT_PRICING_PROFILE_ID,
): EffectivePricing | undefined {
  const rules = state.pricingProfiles.profiles.find(({ id }) => id === profileId)?.config?.rules ?? {}
  const ruleKey = RULE_OF_SHORT_NAME.get(betType) ?? betType
  const rule = Object.hasOwn(rules, ruleKey) ? rules[ruleKey] : undefined

  const odds = finite(rule?.odds)
  const waterPercent = finite(rule?.waterPercent)
  if (odds === undefined || odds <= 0 || waterPercent === undefined || waterPercent < 0) return undefined
  return { odds, waterPercent }
}

const RULE_OF_SHORT_NAME: ReadonlyMap<string, string> = new Map([
  ['平特', '平特一肖'],
  ['平特带主肖', '平特一肖带主肖'],
])

const finite = (value: unknown): number | undefined =>
  typeof value === 'number' && Number.isFinite(value) ? value : undefined

/** The bet type under which an order is found. */
export function orderFilterPricingKey(order: RecognisedOrder | undefined): string | undefined {
  const key = order && gameplayNameParts(canonicalOrderPlay(order.gameplay))?.pricingRuleKey
  return key !== undefined && pricingFilterKeys.has(key) ? key : undefined
}

/** The bet types whose water is counted as one: those of a group, but in 其他 each goes alone. */
export function settlementWaterBetType(betType: string): string {
  const group = PRICING_GROUP_BY_TYPE.get(betType) ?? GROUP_OF_SHORT_NAME.get(betType) ?? '其他'
  return group === '其他' ? betType : group
}

const GROUP_OF_SHORT_NAME: ReadonlyMap<string, string> = new Map([
  ['号码', '特码'],
  ['平特', '平特'],
  ['波色', '波色'],
])
