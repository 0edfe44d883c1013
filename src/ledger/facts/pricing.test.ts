/*
 * Checks the starting profile, the odds and water found in a chosen profile, the name under which
 * water is counted, and the key by which an order is filtered. The profiles are plain data built
 * by pricedAt. Only the last test needs an engine; it connects one itself, and afterEach resets
 * it.
 */
import { afterEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { engineForTests, orderForTests } from '../engine-access/engine-for-tests'
import type { PricingRule } from '../records/workspace-records'
import {
  createDefaultProfile,
  effectivePricing,
  orderFilterPricingKey,
  PRICING_GROUP_BY_TYPE,
  PRICING_GROUPS,
  settlementWaterBetType,
} from './pricing'

test('every bet type of the default profile stands in a group', () => {
  const betTypes = Object.keys(createDefaultProfile().config.rules)
  // The set admits undefined in its type because the lookup may give it. It never holds it, so a
  // bet type without a group would show up in the list.
  const groups = new Set<string | undefined>(PRICING_GROUPS)

  expect(betTypes.filter((betType) => !groups.has(PRICING_GROUP_BY_TYPE.get(betType)))).toEqual([])
})

test('what has no odds waits for the user, and 特码 for a choice between three', () => {
  const { 特码, 特串, 平特一肖带主肖 } = createDefaultProfile().config.rules

  expect(JSON.stringify(特码)).toBe(
    '{"betType":"特码","status":"tier-selection-required","includesPrincipal":true,"odds":null,"waterPercent":null,' +
      '"tierOptions":[{"odds":45,"waterPercent":8},{"odds":46,"waterPercent":6},{"odds":47,"waterPercent":4}]}',
  )
  expect(特串).toMatchObject({ status: 'pending', odds: null, waterPercent: null, tierOptions: [] })
  expect(平特一肖带主肖).toMatchObject({ status: 'configured', odds: 1.76, waterPercent: 5 })
})

afterEach(() => connectEngine(undefined))

const standard = createDefaultProfile()

/** The standard odds, with others for 特码 in a second profile. */
function pricedAt(rule: Partial<Record<keyof PricingRule, unknown>>) {
  // The given members are laid over the standard 特码, whose odds and water are null: { odds: 47 }
  // alone therefore leaves the water null.
  const { 特码, ...others } = standard.config.rules
  const rules = { ...others, 特码: { ...特码, ...rule } as PricingRule }
  const other = { ...standard, id: 'other', config: { ...standard.config, rules } }
  return { pricingProfiles: { version: '', profiles: [standard, other] } }
}

// The status stays tier-selection-required in each row, so the first shows that it plays no part.
// Water of 0 counts as set, odds of 0 do not.
test.each([
  ['both set, whatever the status', { odds: 47, waterPercent: 0 }, { odds: 47, waterPercent: 0 }],
  ['no water', { odds: 47 }, undefined],
  ['odds of nothing', { odds: 0, waterPercent: 4 }, undefined],
  ['odds as text, from a file', { odds: '47', waterPercent: 4 }, undefined],
])('odds and water count together: %s', (_what, rule, pricing) => {
  expect(effectivePricing(pricedAt(rule), '特码', 'other')).toEqual(pricing)
})

test('without a profile the default one counts; names that are no bet type have no odds', () => {
  const workspace = pricedAt({ odds: 47, waterPercent: 4 })

  // The 47 stands only in the profile called other; the default one still has no odds for 特码.
  expect(effectivePricing(workspace, '特码')).toBeUndefined()
  // 平特 has no rule of its own and is read as 平特一肖.
  expect(effectivePricing(workspace, '平特')).toEqual({ odds: 2, waterPercent: 5 })
  expect(effectivePricing(workspace, '平特带主肖')).toEqual({ odds: 1.76, waterPercent: 5 })
  // Plain objects inherit a member of this name, which the check for own keys keeps out.
  expect(effectivePricing(workspace, 'constructor')).toBeUndefined()
  // An unknown profile does not fall back to the default one.
  expect(effectivePricing(workspace, '平特', 'gone')).toBeUndefined()
})

// 六肖中特 belongs to 其他 and so stays alone, and a name that nobody knows is treated likewise. 号码 is
// no bet type but reaches 特码 as a short name.
test.each([
  ['特肖带主肖', '特肖'],
  ['三中二全中', '连码'],
  ['六肖中特', '六肖中特'],
  ['号码', '特码'],
  ['没有的玩法', '没有的玩法'],
])('the water of %s is counted with %s', (betType, group) => expect(settlementWaterBetType(betType)).toBe(group))

test('an order is found under its bet type, if there is one', () => {
  connectEngine(engineForTests())
  // The first name becomes 二连肖 before the engine is asked; the second leads to none of the 60 bet
  // types.
  const found = ['平特二连肖', '特码单数'].map((gameplay) => orderFilterPricingKey(orderForTests({ gameplay })))
  expect(found).toEqual(['二连肖', undefined])
})
